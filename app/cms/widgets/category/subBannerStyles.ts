/*
 * Styles for banners with smaller banners or collections below them, in the looks of several
 * brands. Some widgets need a sheet for the head and another for the items, so these come in pairs
 * that must line up. Widths derive from W less the side margins, and a few heights from the screen
 * height H. Text colours that depend on the content come in as arguments.
 */
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { H, W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import {
  box,
  button,
  capitalised,
  centred,
  headingTLM,
  rail,
  shoutKLV,
  text,
  textTLM,
  upper,
} from "../parts/shapes";

/**
 * Shared by two sheets below. "center" needs as const, since in a plain function it would widen to
 * string and no longer fit the style type.
 */
const buttonTLM = (fonts: BrandFonts) => ({
  cta: { ...button(c.tlm_navy_blue, 5), alignSelf: "center" as const, marginTop: 20 },
  ctaText: centred(fonts.font3, 12, c.white),
});

export const subBannersHead = sheet(() => ({
  container: { marginVertical: 20 },
  title: headingTLM,
  contentText: textTLM,
}));

/**
 * The media's W - 50 matches the container's margins of 25 on both sides, so change them together.
 * Its height follows the screen's: 800 gives about 457.
 */
export const subBannersStyleCLP = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  container: { marginHorizontal: 25, marginBottom: 14 },
  media: box(W - 50, H / 1.75),
  title: centred(fonts.font3, 18, colors.mainText, { marginTop: 18 }),
  contentText: centred(fonts.font2, 14, colors.mainText, { marginTop: 8, lineHeight: 20 }),
  ...buttonTLM(fonts),
  dotStyleTLM: { marginBottom: 14, backgroundColor: c.grey },
  activestyleTLM: { width: 25, backgroundColor: c.tlm_medium_blue },
}));

/**
 * subbView is a band across the top, out of the flow and 168 high at a width of 400. The list
 * starts 32 down, and its pictures are 172 by about 200, so they reach beyond the band's lower
 * edge. The title repeats the picture's width so that it wraps beneath it.
 */
export const subBannerStyle = sheet((color: string) => ({
  container: { marginBottom: 16, paddingBottom: 32, backgroundColor: c.klv_navy_blue },
  subbView: {
    position: "absolute",
    top: 0,
    width: W,
    height: W * 0.42,
    backgroundColor: c.klv_red,
  },
  list: { ...rail(12), marginTop: 32 },
  picture: box(W * 0.43, W * 0.43 * 1.16, 8),
  title: text(f.neue_plak_bold, 14, color, { width: W * 0.43, marginTop: 8 }),
}));

/**
 * Takes the same kind of colour argument as subBannerStyle, so that the head and the items can
 * match.
 */
export const subBannerHead = sheet((color: string) => ({
  container: { marginTop: W * 0.13, marginHorizontal: 20 },
  media: box(W - 40, (W - 40) * 0.84, 8),
  caption: { marginTop: 24 },
  ...shoutKLV(color),
  ctas: { alignItems: "flex-start", marginTop: 24 },
}));

/**
 * The media is W - 40 wide to fit the padding of 20. On newText, overflow is hidden because iOS
 * otherwise paints a text's background past its rounded corners.
 */
export const imageBannersStyle = sheet(() => ({
  list: { backgroundColor: c.screenBgGray },
  container: { padding: 20 },
  media: box(W - 40, (W - 40) * 0.75, 12),
  newText: centred(f.lato_bold, 10, c.nq_green2, {
    alignSelf: "center",
    minWidth: 40,
    marginTop: 14,
    borderRadius: 6,
    lineHeight: 26,
    overflow: "hidden",
    backgroundColor: c.nq_red,
  }),
  title: centred(f.cabin_bold, 16, c.black, { marginTop: 10, lineHeight: 28 }),
  contentText: centred(f.lato_regular, 14, c.black, { lineHeight: 22 }),
  cta: { ...button(c.nq_dark_blue, 6), marginTop: 14 },
  ctaText: centred(f.lato_bold, 12, c.nq_green2, { ...upper, letterSpacing: 1 }),
}));

/**
 * A minimum height instead of a fixed one lets a long promotion grow the banner. The title styles
 * set just the font and upper case, and leave size and colour to whoever uses them.
 */
export const promoStipBannerStyle = sheet(() => ({
  container: { height: "auto", minHeight: W / 2, paddingVertical: 30, paddingHorizontal: 10 },
  titleDiscountBanner: { fontFamily: f.oswaldRegular, ...upper },
  title: { fontFamily: f.oswaldLight, ...upper },
  endsIn: text(f.oswaldLight, 14, c.white),
}));

export const collectionStyleCLP = sheet(
  (colors: BrandColors, fonts: BrandFonts, hasCard: boolean) => {
    // A little under two thirds of the screen, about 253 of 400, so part of the next tile shows.
    const width = (W * 12) / 19;
    // Applies to both title and text: centred with a card, or else left-aligned.
    const textAlign = hasCard ? "center" : "left";
    // When hasCard is true the spread gets false, which adds nothing, so the title is capitalised
    // only without a card.
    return {
      container: { marginTop: 20, marginBottom: 40 },
      heading: headingTLM,
      text: textTLM,
      list: { ...rail(15, 25), marginTop: 20 },
      tile: { width },
      picture: box(width, H / 2.5),
      title: text(fonts.font3, 16, colors.mainText, {
        ...(!hasCard && capitalised),
        marginTop: 12,
        textAlign,
      }),
      contentText: text(fonts.font2, 14, colors.mainText, { marginTop: 4, textAlign }),
      ...buttonTLM(fonts),
    };
  },
);

/**
 * The media has a height but no width, so it fills the space between the side margins: 460 high at
 * a width of 400. The caption is pushed to the foot, and the button hugs the left edge instead of
 * stretching.
 */
export const collectionCardStyleCLP = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  container: { marginHorizontal: 25 },
  media: { height: W * 0.9 + 100, backgroundColor: colors.productImageBackground },
  caption: { justifyContent: "flex-end", paddingHorizontal: 20, paddingBottom: 25 },
  title: text(f.avenir_next_lt_pro_bold, 18, c.white),
  contentText: text(f.avenir_next_lt_pro_medium, 14, c.white, { marginTop: 6, lineHeight: 20 }),
  cta: { ...button(c.white, 5), alignSelf: "flex-start", marginTop: 14 },
  ctaText: centred(fonts.font3, 12, c.tlm_navy_blue),
}));
