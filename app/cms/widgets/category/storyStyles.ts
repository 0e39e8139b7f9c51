/*
 * Styles for blocks made of a picture or video with a title, text and button. The keys are the
 * slots that StoryBlock is handed, such as container, media, caption, title, contentText and cta;
 * odd keys like videoView or imageText are taken out by the component before it passes the rest
 * on. Media sizes are worked out from the screen width W, so pictures keep their shape on any
 * phone.
 */
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { boldFace, themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import {
  box,
  button,
  buttonGRIW,
  capitalised,
  centred,
  onFoot,
  shoutKLV,
  upper,
} from "../parts/shapes";

/**
 * A button with a border and no fill. It is a plain function rather than a sheet, so that two
 * sheets below can spread it among their own styles.
 */
const outlined = (colors: BrandColors, fonts: BrandFonts) => ({
  cta: {
    ...button(undefined, 0),
    marginTop: 27,
    marginHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.mainText,
  },
  ctaText: centred(boldFace(fonts.font2), 12, colors.mainText),
});

/**
 * One layout for two brands. At a width of 400, isBN gives an edge-to-edge picture of 400 by 532;
 * the other is inset by 20 on both sides, 360 by about 202, with its own rounding.
 */
const textsUnder = sheet((colors: BrandColors, fonts: BrandFonts, isBN: boolean) => ({
  container: { marginBottom: 40 },
  media: isBN ? box(W, W * 1.33) : { ...box(W - 40, (W - 40) * 0.56, 12), alignSelf: "center" },
  caption: { paddingHorizontal: 20 },
  title: centred(fonts.font1, 16, colors.mainText, { marginTop: isBN ? 24 : 14 }),
  contentText: centred(fonts.font2, 14, colors.mainText, { marginTop: 8, lineHeight: 20 }),
  cta: { ...button(colors.themeBlue, 6), marginTop: 12 },
  ctaText: centred(fonts.font2, 12, c.white),
}));

/**
 * No media size is set, so the component has to give the media a ratio.
 */
const titleOn = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  container: { marginVertical: 20 },
  ...outlined(colors, fonts),
}));

/**
 * Media only: the title is laid over it with bannerTitle from parts.
 */
const tall = sheet(() => ({ media: box(W, W * 1.4) }));

/**
 * Pieces that FullMediaText places itself. The coloured area is out of the flow and 172 high at a
 * width of 400; as the media starts 30 down, the colour shows above it and beside its upper part.
 */
const parts = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  bannerVideoContainer: { paddingTop: 30 },
  mainBackground: {
    position: "absolute",
    top: 0,
    width: W,
    height: W * 0.43,
    backgroundColor: colors.themeBlue,
  },
  lines: { marginHorizontal: 29, borderRadius: 3, overflow: "hidden" },
  bannerTitle: centred(fonts.font1, 14, c.white, onFoot(20)),
  // Clear of the video's control for the sound.
  titleLink: { position: "absolute", start: 60, end: 60, bottom: 0, height: 120 },
}));

/**
 * Not a sheet itself: it gathers one sheet per brand under the names that the switch in
 * FullMediaText uses, plus the shared parts.
 */
export const fullMediaText = (colors: BrandColors, fonts: BrandFonts) => ({
  nq: textsUnder(colors, fonts, false),
  bn: textsUnder(colors, fonts, true),
  gr: titleOn(colors, fonts),
  griw: tall(),
  parts: parts(colors, fonts),
});

/**
 * Two heights for one widget: at a width of 400 the plain form is 560 high and the overlay strip
 * 140.
 */
export const shopNowZNR = sheet(() => ({
  container: { marginVertical: 20 },
  videoView: box(W, W * 1.4),
  media: box(W, W * 0.35),
  caption: { justifyContent: "flex-end", alignItems: "center", paddingBottom: 16 },
  cta: { ...button(c.white, 50), minHeight: 30 },
  ctaText: centred(f.din_nextlt_pro_medium, 10, c.znr_black, upper),
}));

/**
 * imageText is for the title drawn on the picture; the spread adds the outlined button below it.
 */
export const textOnImageCLPContainer = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  container: { marginTop: 10, marginBottom: 40 },
  media: box(W, W * 0.82),
  imageText: centred(fonts.font1, 18, c.white, onFoot(14)),
  ...outlined(colors, fonts),
}));

/**
 * Full size runs edge to edge. Otherwise the media is W - 16 wide to match the container's margins
 * of 8, and taller: at a width of 400, 384 by 524 against 400 by 322. videoContent takes the place
 * of caption when there is a video.
 */
export const discoverMore = sheet((isFull: boolean) => ({
  container: { marginHorizontal: isFull ? 0 : 8, marginBottom: 16 },
  media: isFull ? box(W, W * 0.805) : box(W - 16, W * 1.31, 8),
  caption: { justifyContent: "center", paddingHorizontal: 20 },
  videoContent: { justifyContent: "flex-end", paddingBottom: 50 },
  ...shoutKLV(c.white, "center"),
  ctas: { alignItems: "center", marginTop: 16 },
}));

/**
 * The minimum height keeps a short text from shrinking the panel, 241 at a width of 400, while a
 * longer one can still stretch it.
 */
export const mensSports = sheet((colors: BrandColors) => ({
  caption: {
    minHeight: W * 0.66 - 23,
    justifyContent: "center",
    padding: 25,
    backgroundColor: colors.selected,
  },
  title: centred(f.interBold, 21, colors.primary),
  contentText: centred(f.interRegular, 14, colors.primary, { marginTop: 12, lineHeight: 22 }),
  cta: { ...button(colors.primary, 10), marginTop: 22 },
  ctaText: centred(f.interMedium, 12, c.white),
}));

export const mensSportsQL = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  caption: { padding: 25, paddingBottom: 40, backgroundColor: colors.primary },
  title: centred(fonts.font1, 24, colors.secondary, capitalised),
  contentText: centred(fonts.font3, 16, colors.secondary, { marginTop: 10, lineHeight: 22 }),
  cta: { ...button(colors.selectedBrand, 8), alignSelf: "center", marginTop: 20 },
  ctaText: centred(fonts.font1, 16, colors.primary, upper),
}));

/**
 * The picture keeps a shape of 16 to 13, which is 400 by 325 at a width of 400.
 */
export const mediaAndDescriptionGRIWStyle = sheet(() => ({
  container: { marginVertical: 20 },
  media: box(W, (W * 13) / 16),
  title: centred(f.oswaldRegular, 18, c.black, {
    marginTop: 20,
    marginHorizontal: 46,
    lineHeight: 26,
  }),
  description: { marginTop: 8, marginHorizontal: 20 },
  ...buttonGRIW,
}));

/**
 * The button has a bottom border and no fill or padding, so it reads as underlined text.
 */
export const mediaVideoDiscover = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  container: { marginVertical: 20 },
  media: box(W, W * 1.33),
  caption: { padding: 20 },
  title: centred(fonts.font1, 21, colors.mainText),
  contentText: centred(fonts.font2, 14, colors.mainText, { marginTop: 8, lineHeight: 25.65 }),
  cta: {
    alignSelf: "center",
    marginTop: 14,
    borderBottomWidth: 1,
    borderColor: colors.expressContainer,
  },
  ctaText: centred(fonts.font1, 14, colors.mainText, { letterSpacing: 0.5 }),
}));
