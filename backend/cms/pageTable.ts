import type { BrandKey } from "../../app/config/brandKeys";
import { airPages } from "./features/air";
import { brandStoryPages } from "./features/brandStories";
import { campaignPages } from "./features/campaigns";
import { categoryPages } from "./features/categoryPages";
import { cricketPages } from "./features/cricket";
import { customisationPages } from "./features/customisation";
import { fallbackPages } from "./features/fallbacks";
import { helpPages } from "./features/helpPages";
import { homePages } from "./features/home";
import { lookbookPages } from "./features/lookbook";
import { microsites } from "./features/microsites";
import { monogramPages } from "./features/monogram";
import { orderPages } from "./features/orders";
import { reelPages } from "./features/reels";
import { salePages } from "./features/salePages";
import { storeLocatorPages } from "./features/storeLocator";
import { weddingPages } from "./features/wedding";
import type { Page } from "./page";

/** All pages of the CMS. Each feature has a module in `features/` and a line here, in the order of their names. */
export const PAGES: readonly Page[] = [
  // One on each line, so that they merge.
  ...airPages,
  ...brandStoryPages,
  ...campaignPages,
  ...categoryPages,
  ...cricketPages,
  ...customisationPages,
  ...fallbackPages,
  ...helpPages,
  ...homePages,
  ...lookbookPages,
  ...microsites,
  ...salePages,
  ...monogramPages,
  ...reelPages,
  ...storeLocatorPages,
  ...weddingPages,
  ...orderPages,
];

export const pageAt = (path: string) => PAGES.find((page) => page.path === path);

/** The page that the app means when it asks the engine under a name. */
export const pageNamed = (brand: BrandKey, name: string) =>
  PAGES.find((page) => (page.brand ?? brand) === brand && page.engineNames?.includes(name));
