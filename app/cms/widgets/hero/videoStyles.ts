import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { themeFonts as f } from "../../../theme/fonts";
import { H } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { above, banner, bannerKLV, bannerNQ, bannerTLM } from "./slideStyles";

// Texts and buttons on each brand's videos, which keep the middle free for their play button.

export const videoStyles = sheet((colors: BrandColors, fonts: BrandFonts) => {
  const { textBanner: title, ctaHeaderWrapper, ctaTouch, discover } = banner(colors, fonts);
  const tlm = bannerTLM(colors, fonts);
  return {
    title,
    ctaHeaderWrapper,
    ctaTouch,
    discover,
    ctaWrapper: {
      marginBottom: 24,
      paddingVertical: 12,
      paddingHorizontal: 80,
      borderRadius: 50,
      backgroundColor: c.white,
    },
    ctaStyle: {
      fontFamily: f.din_nextlt_pro_bold,
      fontSize: 14,
      textTransform: "uppercase",
      color: colors.black,
    },
    titleTLM: { ...title, bottom: 150, fontFamily: fonts.specialfont, lineHeight: 35 },
    ctaTouchTLM: tlm.ctaTouch,
    ctaTouchTLM2: tlm.ctaTouch2,
    discoverTLM: tlm.discover,
  };
});

export const videoStylesNQ = sheet((colors: BrandColors) => {
  const slide = bannerNQ(colors);
  return { ...slide, textTitle: { ...slide.textTitle, fontFamily: f.lato_bold } };
});

export const videoKlvStyles = sheet((colors: BrandColors) => {
  const slide = bannerKLV(colors);
  return {
    ...slide,
    bannerContainer: slide.containerBN,
    // Lower on short phones: below the slide's middle, half of the play button and the texts take 188. With less than 60
    // the tab bar would cut the button off.
    contentContainer: {
      ...above(Math.max(60, Math.min(109, (H - 250) / 2 - 188))),
      marginHorizontal: 16,
    },
    ivButtonContainer: { ...slide.ivButtonContainer, marginTop: 20 },
  };
});
