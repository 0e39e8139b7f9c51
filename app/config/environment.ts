import { getBundleId } from "../platform/device";
import { getReduxStore } from "../store/holder";
import { BRANDS, type BrandName } from "./brandKeys";
import {
  type BrandDefaults,
  type BrandEntry,
  type BrandRecord,
  BrandTable,
  withBrandDefaults,
} from "./brands";
import { type BuildMode, SETTINGS } from "./settings";

export const ENV = SETTINGS.buildMode;
export const BUILD_VERSION = 29;

const selectable = (): BrandEntry[] =>
  BRANDS.map((key) => BrandTable[key.toUpperCase() as BrandName]);

const BUILD_KINDS = ["", ".dev", ".beta", ".sit", ".preprod"];

/** The brand whose own app this is; empty in the app with all brands. */
export function getBuildBrandInfo(installed = getBundleId()): Partial<BrandEntry> {
  const own = selectable().find(({ bundleId }) =>
    BUILD_KINDS.some((kind) => installed === `${bundleId}${kind}`),
  );
  return own ?? {};
}

/** A brand's record, or only the shared defaults while no brand is known. */
export type MaybeBrandRecord = BrandDefaults & Partial<BrandEntry>;

/** The build's own brand; in the app with all brands there is none. */
export const getAppBrandConfig = (): MaybeBrandRecord => ({
  ...BrandTable.DEFAULT,
  ...getBuildBrandInfo(),
});

export const getBrandConfigData = (): BrandRecord[] => selectable().map(withBrandDefaults);

const config = () => getReduxStore()?.getState()?.ConfigReducer;

export const GET_BUILD_MODE = (): BuildMode => config()?.BUILD_MODE || ENV;
export const GET_BUILD_VERSION = () => config()?.BUILD_VERSION;
export const GET_APP_BRAND_CONFIG = () => config()?.AppBrandConfig;
export function GET_APP_CONFIG() {
  const settings = config()?.AppConfig;
  return settings && Object.keys(settings).length > 0 ? settings : undefined;
}
