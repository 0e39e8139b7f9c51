/*
 * Answers the search box while somebody types. The route settles the brand, finds the products
 * that fit the text and makes terms out of their cuts, cloths and colours, so a suggestion comes
 * from things that the brand has. With an empty text there are no terms, and trending searches and
 * occasions are sent beside the empty list.
 */
import { Hono } from "hono";
import type { BrandKey } from "../../app/config/brandKeys";
import { catalogue } from "../catalogue/catalogue";
import { CLOTH_FACTS, CUT_FACTS } from "../catalogue/wear";
import { ok } from "../http/envelope";
import { origin } from "../http/origin";
import { brandOf } from "./brandOf";
import { findWords } from "./search";

const TRENDING: Record<BrandKey, string[]> = {
  bn: ["linen shirts", "navy suits", "striped shirts", "chinos", "floral dresses"],
  tlm: ["breton t-shirts", "shirt dresses", "linen shirts", "white sneakers", "knitwear"],
  znr: ["oversized t-shirts", "wide leg jeans", "hoodies", "graphic t-shirts"],
  dv: ["tuxedos", "bandhgala", "velvet blazers", "derby shoes", "silk ties"],
  nq: ["polo t-shirts", "checked shirts", "cable knit", "chinos", "fair isle"],
  klv: ["polos", "college sweatshirts", "puffer jackets", "white sneakers"],
  ql: ["cargo trousers", "trucker jackets", "graphic t-shirts", "running shoes"],
  gr: ["formal shirts", "leather jackets", "trunks", "two-piece suits", "overcoats"],
};

/**
 * The subject goes into the picture's address and the search into the link, as it stands and
 * unescaped, so keep it to one plain word.
 */
const OCCASIONS: [name: string, subject: string, search: string][] = [
  ["Work week", "men", "formal"],
  ["Festive evenings", "kurta", "festive"],
  ["Weekend away", "resortShirt", "linen"],
  ["Date night", "blazer", "party"],
];

const finds = (brand: BrandKey) => (text: string) =>
  findWords(catalogue.byBrand(brand), text).length > 0;

/** Terms that lead somewhere: kinds of things, with the cloths and colours that exist. */
function suggest(brand: BrandKey, typed: string): string[] {
  const counts = new Map<string, number>();
  const find = (text: string) => findWords(catalogue.byBrand(brand), text);
  // An empty text finds nothing, and neither does the second try for a single unknown word, since
  // cutting off the last word leaves nothing to look for.
  const found = find(typed);
  // On the way to "polo shirt", "polo sh" still is about polos.
  const products = found.length ? found : find(typed.replace(/\S+\s*$/, ""));
  for (const { cut, cloth, colour } of products) {
    const thing = CUT_FACTS[cut].noun;
    for (const term of [
      thing,
      `${colour.family.name} ${thing}`,
      `${CLOTH_FACTS[cloth].word} ${thing}`,
    ]) {
      // A cloth with an empty word would leave a space in front and make a second entry for the
      // same thing.
      const clean = term.trim();
      // The plain thing weighs double, so it comes before its colours and cloths when they are
      // equally like the text: three navy polos give it at least 6 and the navy term 3.
      counts.set(clean, (counts.get(clean) ?? 0) + (clean === thing ? 2 : 1));
    }
  }
  const asked = typed.toLowerCase().split(/\s+/).filter(Boolean);
  // The space in front lets a typed word match only where a word of the term begins: "po" counts
  // for "Polo T-Shirt", "shirt" doesn't.
  const likeness = (term: string) =>
    asked.filter((word) => ` ${term.toLowerCase()}`.includes(` ${word}`)).length;
  return [...counts]
    .sort(([a, often], [b, oftenB]) => likeness(b) - likeness(a) || oftenB - often)
    .slice(0, 8)
    .map(([term]) => term);
}

/** What is proposed before anything is typed. Not every brand has something for each occasion. */
const proposals = (brand: BrandKey, address: string) => ({
  trending: TRENDING[brand].filter(finds(brand)).map((name) => ({ name })),
  occasion: OCCASIONS.filter(([, , search]) => finds(brand)(search)).map(
    ([name, subject, search]) => ({
      name,
      imageURL: `${address}/images/scene/${brand}/hanger/${subject}/80x62/1.webp?w=240`,
      collectionURL: `/c/search?search_query=${search}`,
    }),
  ),
});

export const searchWords = new Hono().post("/autoSearchcomplete", async (c) => {
  const { searchword = "", brand: named, shopId } = await c.req.json();
  const brand = brandOf(named, shopId);
  const results = suggest(brand, `${searchword}`).map((terms) => ({ terms }));
  return c.json(
    ok(results, searchword ? undefined : { searchWordsData: proposals(brand, origin(c)) }),
  );
});
