import type { BrandKey } from "../../../../app/config/brandKeys";
import { DEPARTMENTS, type DepartmentKey } from "../../../catalogue/assortment";
import { catalogue, type Product } from "../../../catalogue/catalogue";
import { CUT_FACTS } from "../../../catalogue/wear";
import { list } from "../../components";

/** Something that a page can show a tile of: a department, or a kind of garment in one. */
export type Aisle = {
  name: string;
  cut: Product["cut"];
  link: string;
  department: DepartmentKey;
  /** Its picture can hang on a rail. */
  hangs: boolean;
};

/** What a category page is about. */
export type Topic = ReturnType<typeof topicOf>;

type Holds = (department: (typeof DEPARTMENTS)[DepartmentKey], key: DepartmentKey) => boolean;

const everything: Holds = ({ group }) => group !== "Innerwear";

/** The departments of each word that a link can end in. */
export const WORDS = {
  men: ({ gender, group }) => gender === "Men" && group !== "Innerwear",
  women: ({ gender }) => gender === "Women",
  kids: ({ gender }) => gender === "Boys" || gender === "Girls",
  innerwear: ({ group }) => group === "Innerwear",
  jeans: (_, key) => key === "men-jeans" || key === "women-bottoms",
  products: everything,
  icons: everything,
} satisfies Record<string, Holds>;

const innerwearFor =
  (who?: string): Holds =>
  ({ gender, group }) =>
    group === "Innerwear" && gender === (who ?? gender);

/** The same on the innerwear line's site. */
export const INNERWEAR_WORDS: Record<string, Holds> = {
  men: innerwearFor("Men"),
  women: innerwearFor("Women"),
  boys: innerwearFor(),
  girls: innerwearFor(),
};

function firstOfEach(products: Product[], kind: (product: Product) => string) {
  const seen = new Set<string>();
  return products.filter((product) => !seen.has(kind(product)) && seen.add(kind(product)));
}

function aisleOf({ cut, department }: Product, name: string, link: string): Aisle {
  return { name, cut, link, department, hangs: DEPARTMENTS[department].group === "Clothing" };
}

/** The departments; where they are few, the garments in them follow. */
function aislesOf(products: Product[]) {
  const departments = firstOfEach(products, ({ department }) => department).map((product) =>
    aisleOf(product, DEPARTMENTS[product.department].name, list(product.department)),
  );
  if (departments.length >= 5) return departments;
  const garments = firstOfEach(products, ({ cut }) => CUT_FACTS[cut].type).map((product) => {
    const { type } = CUT_FACTS[product.cut];
    const words = `${DEPARTMENTS[product.department].gender} ${type}`.toLowerCase();
    return aisleOf(product, type, `/c/search?search_query=${encodeURIComponent(words)}`);
  });
  const names = departments.map(({ name }) => name);
  return [...departments, ...garments.filter(({ name }) => !names.includes(name))];
}

const stockOf = (brand: BrandKey, holds: Holds) =>
  catalogue.byBrand(brand).filter(({ department }) => holds(DEPARTMENTS[department], department));

/** The words of which a brand has a page: those of which it stocks something. */
export const wordsOf = (brand: BrandKey) =>
  Object.entries(WORDS).filter(([, holds]) => stockOf(brand, holds).length > 0);

export function topicOf(brand: BrandKey, word: string, holds: Holds) {
  const own = holds === everything ? [] : stockOf(brand, holds);
  const aisles = aislesOf(own.length > 0 ? own : stockOf(brand, everything));
  const departments = [...new Set(own.map(({ department }) => department))];
  const category = catalogue.category({ brand, linkRewrite: word });
  const isCategory = own.length > 0 && category?.products.length === own.length;
  const categories = isCategory ? [word] : departments;
  return {
    brand,
    word,
    title:
      own.length > 0 || word === "icons" ? word.replace(/./, (a) => a.toUpperCase()) : "Everything",
    who: own.length > 0 && (word === "women" || word === "kids") ? word : "men",
    aisles,
    /** The categories to which the page's rails keep; undefined for all. */
    categories: categories.length > 0 ? categories : undefined,
    link: `/c/${categories[0] ?? "allproducts"}`,
  } as const;
}
