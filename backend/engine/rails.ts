import { AemConstants } from "../../app/cms/aemConstants";
import { BRANDS, type BrandKey } from "../../app/config/brandKeys";
import type { AemComponent } from "../../app/utils/cms";
import { catalogue, type Product } from "../catalogue/catalogue";
import { hitsOf } from "./hits";
import { search } from "./search";

const LENGTH = 16;

interface Widget {
  componentName: string;
  componentSelection?: string;
  componentPosition?: AemComponent["componentPosition"];
  strategyMessage: string;
  placement: string;
}

const widget = (about: Widget, products: Product[]) => ({
  ...about,
  shopId: products[0]?.shopId,
  ...hitsOf(products.slice(0, LENGTH)),
});

/** A rail looks poor with one design in all its colours: the first of each design only. */
const mixed = (products: Product[]) => {
  const seen = new Set<number | undefined>();
  return products.filter(({ colours: [design] }) => !seen.has(design) && seen.add(design));
};

const bestOf = (brand: BrandKey, categoryName?: string, sorting = "popular:asc", storeId = 0) =>
  mixed(search({ brand, categoryName, sorting, storeId, limit: 120 }).products);

/** Where a kind of rail takes its products from when its page has no category, and their order. */
const STRATEGIES: Record<string, [category: string | undefined, sorting: string]> = {
  [AemConstants.NEW_ARRIVAL]: ["new-arrivals", "position:desc"],
  [AemConstants.FLASH_DEAL]: ["sale", "discount:desc"],
  [AemConstants.DESIGNER_PICKS]: [undefined, "price:desc"],
};

/** What all rails of a page keep to. */
type Scope = { categories?: readonly string[]; storeId?: number };

const categoryIn = (link = "") => /\/c\/([\w-]+)/.exec(link)?.[1];

const RAILS: (string | undefined)[] = [
  AemConstants.AEM_RECOMMENDATION,
  AemConstants.AEM_DESIGNER_PICKS,
];

/** One list for each rail of a page, and one more for each of its tabs. */
export function railsOfPage(
  brand: BrandKey,
  components: readonly AemComponent[],
  { categories, storeId }: Scope = {},
) {
  const rails = components.filter((component) => RAILS.includes(component[":type"]));
  return rails.flatMap((component) => {
    const { componentSelection = "", componentPosition, title = "", items = [] } = component;
    const [source, sorting] = STRATEGIES[componentSelection] ?? [];
    const products = (categories ?? [source]).flatMap((name) =>
      bestOf(brand, name, sorting, storeId),
    );
    const about = {
      componentName: component[":type"] ?? "",
      componentSelection,
      componentPosition,
      placement: `home_page.${componentSelection}_${componentPosition}_app`,
    };
    const tabs = items.map((tab) =>
      widget(
        { ...about, strategyMessage: tab.title ?? "" },
        bestOf(brand, categoryIn(tab.targetLink), "position:desc", storeId),
      ),
    );
    // The last list of a name is the one that a rail without tabs shows.
    return [...tabs, widget({ ...about, strategyMessage: title }, products)];
  });
}

/** Same kind of garment, nearest in price first. */
function similar(product: Product): Product[] {
  const same = catalogue
    .byBrand(product.brand)
    .filter(
      ({ id, department }) => department === product.department && !product.colours.includes(id),
    );
  const far = (other: Product) =>
    (other.cut === product.cut ? 0 : 400) + Math.abs(other.price - product.price);
  return mixed(same.sort((a, b) => far(a) - far(b)));
}

function similarToAll(products: Product[]) {
  const lists = products.map(similar);
  const inTurns = Array.from({ length: LENGTH }, (_, at) =>
    lists.flatMap((list) => list[at] ?? []),
  );
  return mixed(inTurns.flat()).filter(
    ({ id }) => !products.some(({ colours }) => colours.includes(id)),
  );
}

/** Rails that the pages of bag and orders show for each brand, by their place on the page. */
const BAG_PAGES: Record<string, string[]> = {
  cart: ["recs_1_app", "recs_2_app"],
  order: ["recs_1_app"],
  emptyCart: ["recs_2_empty_cart_app"],
};

export interface RailRequest {
  brand: BrandKey;
  pageName: string;
  /** Only the rails of these shops are wanted. */
  shops?: number[];
  /** Products similar to these are wanted, to each in turn. */
  productIds?: number[];
  categoryId?: number;
}

/** What a page without components of its own asks for. */
export function railsFor({ brand, pageName, shops, productIds = [], categoryId }: RailRequest) {
  const places = BAG_PAGES[pageName];
  if (places) {
    // The withdrawn brand's products can't be bought any more.
    const isWanted = (key: BrandKey) =>
      key !== "znr" &&
      (!shops || catalogue.byBrand(key).some(({ shopId }) => shops.includes(shopId)));
    return BRANDS.filter(isWanted).flatMap((key) =>
      places.map((place, i) =>
        widget(
          {
            componentName: AemConstants.DEFAULT_STATIC_COMPONENT_TYPE,
            strategyMessage: i ? "Top picks for you" : "You may also like",
            placement: `${pageName}.${place}`,
          },
          bestOf(key, i ? "new-arrivals" : undefined).slice(0, 6),
        ),
      ),
    );
  }
  const given = productIds.flatMap((id) => catalogue.byId(id) ?? []);
  const category = categoryId && categoryId > 0 ? catalogue.category(categoryId) : undefined;
  const products = given.length ? similarToAll(given) : bestOf(brand, category?.linkRewrite);
  return [
    widget(
      {
        componentName: AemConstants.DEFAULT_STATIC_COMPONENT_TYPE,
        strategyMessage: given.length ? "Similar products" : "Top sellers for you",
        placement: `${pageName}.recs_1_app`,
      },
      products,
    ),
  ];
}
