/*
 * Computes the frames of the brands' carousels: the wrapper's size and background, the dots and,
 * for some brands, the arrow buttons. A height is either a scale times the page width `W` or
 * derived from the screen height `H`. The small helpers return plain style objects, which the
 * exported builders nest or spread and hand to `sheet`.
 */
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import type { BrandColors } from "../../../theme/brands";
import { H, W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { FromPage } from "../../pageProvider";

// The frames of the brands' carousels. The slides are as high as the `wrapper`.

const { TLM_HOME_HERO_BANNER_SCALE, TLM_HOME_HERO_BANNER_SCALE_1 } = AppConstants;
/**
 * Scales multiply the width: at W = 400, 1.104 gives a height of 441.6.
 */
const BNHomePageSlideScale = 1.104;
const znrHomePageSlideScale = 1.466;
const znrCatBannerScale = 1.33;

/** The height of a picture across the page, by its scale. */
export const getImgHeight = (scale = 1) => W * scale;

const frame = (height: number, backgroundColor: string) => ({ width: W, height, backgroundColor });
/** As high as bars and tabs leave the screen. */
const tall = () => H - 250;

const dot = (width: number, height: number) => ({ width, height });
/** The arrows are white and lie on dark discs, as some pictures are light. */
const arrows = (distance: number, size: number, hasRing = false) => {
  // Half the size as radius turns the square into a disc. Without a ring the spread of `false`
  // adds no border.
  const button = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: themeColors.transparentBlack6,
    ...(hasRing && { borderWidth: 1, borderColor: themeColors.white }),
  };
  return {
    previousButton: { ...button, left: distance },
    nextButton: { ...button, right: distance },
  };
};

export const homePageBannerTLM = sheet(({ placeholder }: BrandColors) => ({
  wrapper: frame(getImgHeight(TLM_HOME_HERO_BANNER_SCALE_1), placeholder),
  bannerStyle: { marginBottom: 20 },
  dotStyleTLM: dot(8, 8),
  activestyleTLM: dot(25, 8),
  dotContainer: { bottom: 20 },
}));

export const homePageBannerQL = sheet(({ placeholder }: BrandColors) => ({
  wrapper: frame(getImgHeight(TLM_HOME_HERO_BANNER_SCALE), placeholder),
  wrapperCLP: frame(getImgHeight(1.05), placeholder),
  bannerStyle: { marginBottom: 20 },
  dotStyleQL: dot(8, 8),
  activeStyleQL: dot(30, 6),
  dotContainer: { bottom: 20 },
  ...arrows(10, 50, true),
}));

/** Norquay's, which Gravell and Dravemont share but for the height. */
export const homePageBanner = sheet(({ placeholder }: BrandColors) => ({
  wrapper: frame(getImgHeight(1.66), placeholder),
  dvWrapper: frame(getImgHeight(1.16), placeholder),
  bannerContainer: { marginBottom: 30 },
  bannerVideoMainView: { marginBottom: 10 },
  dotStyleNQ: dot(16, 5),
  activestylesNQ: dot(40, 5),
  dotStyleGR: dot(8, 8),
  dotContainer: { bottom: 30 },
  ...arrows(18, 44),
}));

/**
 * The page is checked before the brand, so the microsite height holds for all brands: with H = 825
 * it is 575 / 1.15 = 500. A missing brand is treated like one that isn't znr, and only znr has a
 * scale of its own for categories.
 */
function slideHeight(from: FromPage, brand?: string) {
  if (from === "MicrositeProvider") return tall() / 1.15;
  if (brand !== BrandConstants.BRAND_KEY_ZNR) return getImgHeight(BNHomePageSlideScale);
  return getImgHeight(from === "CategoryLanding" ? znrCatBannerScale : znrHomePageSlideScale);
}

/**
 * Takes the page and brand instead of colours, as the height depends on both and the background on
 * the page.
 */
export const homePageBannerBN = sheet((from: FromPage, brand?: string) => ({
  wrapper: frame(
    slideHeight(from, brand),
    from === "MicrositeProvider" ? themeColors.white : themeColors.placeholder,
  ),
  dotBN: dot(16, 5),
  activestyleBN: dot(25, 5),
  dotContainer: { bottom: 30 },
  ...arrows(15, 44, true),
}));

/**
 * Both heights follow the screen and not the width, so the slide's proportions vary with the
 * device.
 */
export const homePageBannerKlv = sheet(() => ({
  wrapper: frame(tall(), themeColors.white),
  wrapperShortBanner: frame(H * 0.43, themeColors.white),
  bannerStyle: { marginVertical: 8 },
  dotBN: dot(8, 8),
  activestyleBN: dot(17.5, 6),
  dotContainer: { bottom: 22 },
}));
