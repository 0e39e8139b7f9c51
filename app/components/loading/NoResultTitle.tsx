/*
 * Shows a heading and a text where a list or search has nothing to offer, with looks that depend
 * on the selected app. NoResultTitle turns the app into a suffix and uses it to pick a pair of
 * styles from resultStyles, which builds them from the brand's colours and fonts. The sheet is
 * exported and holds more styles than this component picks.
 */
import { Text, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import type { BrandColors, BrandFonts } from "../../theme/brands";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { htmlDecode } from "../../utils/text/texts";

/**
 * With type left out, no dividing line is drawn; that needs an explicit "".
 */
type Props = {
  componentData: { title?: string; contentText?: string };
  /** On the page for a search without a result: "" when nothing was found, "empty" for an empty list. */
  type?: "" | "empty";
};

/** Says sorry where products were expected. */
export function NoResultTitle({ componentData, type }: Props) {
  const { colors, fonts, selectedApp } = useBrandTheme();
  const styles = resultStyles(colors, fonts);
  // The suffix completes the style names: "ql" leads to sorryQL and descriptionQL, an app without
  // a look of its own to plain sorry and description. A new suffix needs both styles in the sheet.
  const look = selectedApp === "ql" ? "QL" : selectedApp === "znr" ? "ZNR" : "";
  // The two fall back differently: an empty title is kept and only a missing one becomes SORRY,
  // whereas a text that is empty after decoding is replaced too.
  const { title, contentText } = componentData;
  return (
    <View>
      <Text role="heading" style={styles[`sorry${look}`]}>
        {title ?? UIStrings.SORRY}
      </Text>
      <Text style={styles[`description${look}`]}>
        {htmlDecode(contentText) || UIStrings.SORRY_KLV_CONTENT}
      </Text>
      {type === "" && !look && <View style={styles.view} />}
    </View>
  );
}

/** The page for a search without a result has titles of its own in two brands. */
export const resultStyles = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // The const assertions here and below keep values such as "center" as literal types; widened to
  // string, they wouldn't fit the style types once spread.
  const centred = { alignSelf: "center", textAlign: "center" } as const;
  const heading = { ...centred, color: colors.mainText, textTransform: "uppercase" } as const;
  const text = { ...centred, fontFamily: fonts.font2, color: colors.mainText } as const;
  // Its colour stands after the spread of heading and so replaces the brand's main text colour.
  // The uppercase of heading stays unless a style sets textTransform again, as sorryTLM does.
  const titleTLM = {
    ...heading,
    width: "70%",
    marginBottom: 10,
    fontFamily: fonts.font4,
    color: themeColors.tlm_navy_blue,
  } as const;
  // The side margins of 10% leave the text 80% of the width.
  const small = { ...text, marginHorizontal: "10%", fontSize: 13, lineHeight: 18 } as const;
  // NoResultTitle reaches the pairs without suffix, with QL and with ZNR; its suffix is never TLM
  // or KLV.
  return {
    sorry: { ...heading, marginTop: 22, fontFamily: fonts.font1, fontSize: 21, lineHeight: 28 },
    description: {
      ...text,
      marginTop: 10,
      marginHorizontal: 20,
      fontSize: 14,
      color: themeColors.textGray2,
    },
    view: { height: 1, marginTop: 40, backgroundColor: themeColors.faintGray },

    sorryQL: {
      ...heading,
      marginTop: 42,
      fontFamily: fonts.font1,
      fontSize: 26,
      lineHeight: 32,
      textShadowColor: "rgba(0, 0, 0, 0.25)",
      textShadowOffset: { width: 0, height: 4 },
      textShadowRadius: 4,
    },
    descriptionQL: {
      ...text,
      width: "65%",
      marginTop: 20,
      marginBottom: 30,
      fontSize: 12,
      textTransform: "uppercase",
    },

    sorryZNR: {
      ...heading,
      marginTop: 50,
      fontFamily: fonts.specialfont,
      fontSize: 24,
      lineHeight: 32,
      letterSpacing: 5,
    },
    descriptionZNR: { ...text, width: "60%", marginTop: 10, marginBottom: 40, fontSize: 14 },

    sorryImageStyle: { width: 200, height: 100, marginTop: 30, alignSelf: "center" },
    titleTLM: { ...titleTLM, marginTop: 40, fontSize: 24, lineHeight: 32 },
    sorryTLM: { ...titleTLM, fontSize: 16, lineHeight: 24, textTransform: "capitalize" },
    descriptionTLM: { ...small, marginBottom: 50 },

    titleKLV: {
      width: "70%",
      marginHorizontal: 20,
      marginBottom: 10,
      fontFamily: fonts.font4,
      fontSize: 24,
      lineHeight: 32,
      textTransform: "capitalize",
    },
    sorryKLV: {
      ...heading,
      width: "70%",
      marginTop: 35,
      marginBottom: 20,
      fontFamily: fonts.font1,
      fontSize: 40,
      lineHeight: 50,
      color: themeColors.klv_navy_blue,
    },
    descriptionKLV: { ...small, marginBottom: 60 },
  };
});
