/*
 * Chooses the component that draws a category block, by the selected brand and the kind of block.
 * `SHOPS` is the whole decision: a new brand or kind needs an entry there, and `CLShopProduct`
 * passes the remaining props on to whatever it finds.
 */
import type { ComponentType } from "react";
import { useBrandState } from "../../../store/accessors";
import type { AemComponent } from "../../../utils/cms";
import { ShopBySize } from "./ShopBySize";
import { ShopCategoriesDV, ShopCollectionDV, ShopOccasionsDV } from "./ShopProductDV";
import { ShopCollectionGR, ShopCollectionsGR } from "./ShopProductGR";
import { type Place, ShopTilesGR } from "./ShopTilesGR";
import { TitleHeader } from "./Titles";

type Kind = "title" | "tiles" | "categories" | "occasions" | "collections" | "collection" | "sizes";
type BlockProps = { data: AemComponent; place?: Place };

/**
 * Spread into `dv` and used as it is by `bn`, so a block added here appears for both.
 */
const usual = {
  categories: ShopCategoriesDV,
  collection: ShopCollectionDV,
  occasions: ShopOccasionsDV,
};

const SHOPS: { readonly [brand: string]: { readonly [K in Kind]?: ComponentType<BlockProps> } } = {
  bn: usual,
  dv: { ...usual, sizes: ShopBySize },
  gr: {
    title: ({ data }) => <TitleHeader title={data.title} />,
    tiles: ShopTilesGR,
    collections: ShopCollectionsGR,
    collection: ShopCollectionGR,
  },
};

/** A component in the block that the brand has for its `kind`. Without such a block nothing shows. */
export function CLShopProduct({ kind, ...block }: BlockProps & { kind: Kind }) {
  // An unset brand is looked up as "", which has no entry, and ends like an unknown brand or kind:
  // nothing is drawn.
  const Block = SHOPS[useBrandState().selectedApp ?? ""]?.[kind];
  return Block ? <Block {...block} /> : null;
}
