/*
 * Draws sample landing pages for two brands through the app's own PageBlock. The selected app
 * picks a pair from PAGES, a table of components and a list of blocks, and LandingBlocks draws
 * each block with that table. The pages are built once, on import, from one shared entry of
 * content.
 */
import { AemConstants as T } from "../app/cms/aemConstants";
import { PageBlock } from "../app/cms/page/PageList";
import { blocksOf, type PageTable } from "../app/cms/pageProvider";
import { CampaignFestivalProvider } from "../app/screens/campaigns/brenvikPages";
import { PageNotFoundprovider } from "../app/screens/pageNotFound/notFoundPage";
import { useBrandState } from "../app/store/accessors";
import type { AemComponent } from "../app/utils/cms";
import { PICTURE } from "./sample";

const component = {
  showSection: T.SHOW,
  title: "The season of lights",
  contentText: "Silk, shine and a little more colour.",
  sectionHeader: "Try these instead",
  ctaLabel: "Shop now",
  learnMore: "Find a store",
  appImage: PICTURE,
  image: PICTURE,
  collectionId: 1,
  componentSelection: T.PRODUCT_LIST,
};
const tiles = ["Tees", "Hoodies", "Jeans", "Caps"].map((title) => ({ title, appImage: PICTURE }));

/**
 * The entries are keyed by type, so a type given twice yields one block.
 */
const page = (data: AemComponent["data"], ...types: string[]) =>
  blocksOf(Object.fromEntries(types.map((type) => [type, { ...component, ":type": type, data }])));

/**
 * "bn" takes its types from the provider's keys, so a component added there shows here too; "znr"
 * names its two by hand.
 */
const PAGES: Record<string, [PageTable, ReturnType<typeof page>]> = {
  bn: [CampaignFestivalProvider, page(tiles.slice(0, 1), ...Object.keys(CampaignFestivalProvider))],
  znr: [PageNotFoundprovider, page(tiles, T.AEM_FASHION_SEASON, T.AEM_SHOP_BY_CATEGORY)],
};

/** Pages to which no link leads: Brenvik's festival, and the one that Zennor doesn't find. */
export function LandingBlocks() {
  const { selectedApp = "" } = useBrandState();
  // An app without an entry gets an empty table and no blocks, so nothing is drawn.
  const [table = {}, blocks = []] = PAGES[selectedApp] ?? [];
  return blocks.map((block, position) => (
    <PageBlock
      key={block.id}
      block={block}
      position={position}
      table={table}
      inputs={{ selectedApp }}
    />
  ));
}
