import type { BrandKey } from "../../app/config/brandKeys";
import type { AemComponent } from "../../app/utils/cms";

/** One page of the CMS. */
export type Page = {
  /** Without ".model.json". */
  path: string;
  /** None for a page that all brands share. */
  brand?: BrandKey;
  /** Written anew for each request: what shows today depends on the date. */
  components: () => readonly AemComponent[];
  /** The page names under which the app asks the engine for this page's rails and banners. */
  engineNames?: readonly string[];
  /** The words of the categories that its rails keep to; without them, the one that the request names. */
  categories?: readonly string[];
};
