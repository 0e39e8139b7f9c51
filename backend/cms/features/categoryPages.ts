/*
 * Makes the list of category pages: one for each brand and word that the brand stocks, then those
 * of the innerwear line, which belong to the brand gr but have their own paths and recipe.
 */
import type { BrandKey } from "../../../app/config/brandKeys";
import type { Page } from "../page";
import { innerwear, RECIPES, type Recipe } from "./category/recipes";
import { INNERWEAR_WORDS, type Topic, topicOf, wordsOf } from "./category/topics";
import { writersOf } from "./category/writers";

/**
 * Each kind is joined to the word, so "clp" and "men" give the engine name "clp_men".
 */
const page = (path: string, topic: Topic, recipe: Recipe, kinds: readonly string[]): Page => ({
  path,
  brand: topic.brand,
  // The recipe runs on each call; the topic was worked out when the list was made.
  components: () => recipe(writersOf(topic)).filter((component) => component !== false),
  engineNames: kinds.map((kind) => `${kind}_${topic.word}`),
  categories: topic.categories,
});

export const categoryPages = [
  ...(Object.entries(RECIPES) as [BrandKey, Recipe][]).flatMap(([brand, recipe]) =>
    wordsOf(brand).map(([word, holds]) =>
      page(`/${brand}/category-pages/${word}`, topicOf(brand, word, holds), recipe, [
        "clp",
        "landingPage",
      ]),
    ),
  ),
  ...Object.entries(INNERWEAR_WORDS).map(([word, holds]) =>
    page(`/gr/griw/category-pages/griw-${word}`, topicOf("gr", word, holds), innerwear, [
      "griwClp",
      "griwLandingPage",
    ]),
  ),
];
