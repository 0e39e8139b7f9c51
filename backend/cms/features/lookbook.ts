/*
 * Makes the look-book pages: a default one for every brand in LOOK_BRANDS, and a second one for
 * the brands that have an entry in NAMED_BOOKS. A book holds only texts and places in the brand's
 * list of looks; the looks themselves are fetched when a page's components are requested. Both
 * kinds of book go through the same components function, which adds what single brands have of
 * their own.
 */
import { AemConstants as T } from "../../../app/cms/aemConstants";
import type { BrandKey } from "../../../app/config/brandKeys";
import type { AemComponent } from "../../../app/utils/cms";
import { componentsOf, list } from "../components";
import { LOOK_BRANDS } from "../looks";
import type { Page } from "../page";

type Book = {
  title: string;
  subTitle: string;
  text: string;
  /** Places in the brand's list of looks. */
  looks: readonly number[];
};

// biome-ignore format: a table
const INTRODUCTIONS: { readonly [Key in BrandKey]?: readonly [subTitle: string, text: string] } = {
  bn: ["The lookbook", "Outfits for nine to five, and for whatever comes after."],
  dv: ["Portraits of an evening", "What our tailors would wear, were they invited."],
  gr: ["Dressed for it", "Softer tailoring for the man of few words &amp; many meetings"],
  klv: ["Crew looks", "On the water and off it."],
  nq: ["Looks for the season", "From the first mist to the last over."],
  ql: ["Street files", "Shot on the block, worn by the block."],
  tlm: ["A weekend by the sea", "Nine outfits that fit in one bag."],
};

/** Look-books beside a brand's default one. Each has a look that is nowhere else. */
export const NAMED_BOOKS: { readonly [Key in BrandKey]?: Book & { name: string } } = {
  dv: {
    name: "wedding-season",
    title: "Wedding Looks",
    subTitle: "Three days, five changes",
    text: "From the turmeric to the last carriage.",
    looks: [9, 1, 8, 0, 5],
  },
  nq: {
    name: "match-day",
    title: "Match Day Looks",
    subTitle: "From the toss to stumps",
    text: "What to wear on either side of the rope.",
    looks: [9, 6, 4, 1, 2],
  },
};

function components(brand: BrandKey, book: Book): AemComponent[] {
  const c = componentsOf(brand);
  // A place beyond the end of the brand's list yields an empty array, which flatMap drops, so a
  // short list makes a shorter book and leaves no gap. The order of the places is the order of the
  // looks.
  const looks = book.looks.flatMap((at) => c.lookEntries("1x1")[at] ?? []);
  // Only "bn" sorts its looks under headings: with all nine found, the first five go to "At work"
  // and the other four to "After hours". Reordering its looks therefore moves them between the
  // headings.
  const items =
    brand === "bn"
      ? [
          { categoryTitle: "All", ichildItems: [] },
          { categoryTitle: "At work", ichildItems: looks.slice(0, 5) },
          { categoryTitle: "After hours", ichildItems: looks.slice(5) },
        ]
      : [{ categoryTitle: book.title, ichildItems: looks }];
  // A function, so that the banner is built for "ql" alone.
  const banner = () =>
    c.overlay(
      "Make your own",
      "Everything that landed this week.",
      ["rail", "men", 8],
      [["Shop the drop", list("new-arrivals")]],
    );
  return [
    { ":type": T.AEM_LOOKBOOK_TITLE, text: book.title },
    c.title(book.subTitle, book.text),
    { ":type": T.AEM_LOOKBOOK, items },
    ...(brand === "ql" ? [banner()] : []),
  ];
}

export const lookbookPages = LOOK_BRANDS.flatMap((brand): Page[] => {
  // A brand without an introduction still gets its page, with these defaults for the texts.
  const [subTitle = "", text = ""] = INTRODUCTIONS[brand] ?? [];
  const named = NAMED_BOOKS[brand];
  const page = (path: string, book: Book) => ({
    path: `/${brand}/${path}`,
    brand,
    components: () => components(brand, book),
  });
  // The default book takes places 0 to 8. Place 9, with which both named books begin, is thus
  // outside it.
  return [
    page("look-book", { title: "Lookbook", subTitle, text, looks: [...Array(9).keys()] }),
    ...(named ? [page(`looks/${named.name}`, named)] : []),
  ];
});
