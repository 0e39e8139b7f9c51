/*
 * Builds the choices of the style-up as a tree of garment, cloth and colour, and keeps each
 * finished tree in memory. Empty branches are cut from the leaves upwards, so no choice leads to a
 * dead end.
 */
import type { BrandKey } from "../../app/config/brandKeys";
import { catalogue } from "../catalogue/catalogue";
import { findWords } from "../engine/search";

const GARMENTS = ["Shirts", "Trousers", "Jackets", "Polos", "Dresses", "Blazers"];
const CLOTHS = ["Cotton", "Linen", "Wool", "Silk"];
const COLOURS = ["Navy", "White", "Blue", "Green", "Black", "Beige", "Grey"];

function treeOf(brand: BrandKey, words: readonly string[]) {
  // All the words are searched as one phrase, such as "sale Shirts Linen Navy" for the extra word
  // "sale".
  const finds = (...chosen: string[]) =>
    findWords(catalogue.byBrand(brand), [...words, ...chosen].join(" ")).length > 0;
  const option = (label: string) => ({ label, value: label.toLowerCase() });
  return GARMENTS.map((garment) => ({
    ...option(garment),
    ichildItems: CLOTHS.map((cloth) => ({
      ...option(cloth),
      childItems: COLOURS.filter((colour) => finds(garment, cloth, colour)).map(option),
    })).filter(({ childItems }) => childItems.length > 0),
  })).filter(({ ichildItems }) => ichildItems.length > 0);
}

/**
 * One tree takes 6 × 4 × 7 = 168 searches, hence the cache.
 */
const trees = new Map<string, ReturnType<typeof treeOf>>();

/** Garment, cloth and colour: only what finds products of the brand, also with the words that a page adds. */
export function styleUpTree(brand: BrandKey, ...words: string[]) {
  // The order of the words counts: the same words in another order build a second tree. Callers
  // with the same key share one object, so they must not alter it.
  const key = [brand, ...words].join();
  const tree = trees.get(key) ?? treeOf(brand, words);
  trees.set(key, tree);
  return tree;
}
