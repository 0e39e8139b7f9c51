/*
 * Draws the marks that tell a shopper what can't be done with a personalised product, and the tag
 * for its picture. hasWholeMonogram stands apart from them: it decides from a row's fields whether
 * a complete monogram is there.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../../components/Icon";
import { SvgUriView } from "../../../components/SvgUriView";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { getIconSrc } from "../../../utils/images";

/**
 * Both the row's type and the check in hasWholeMonogram come from this list, so a part added here
 * is demanded in both. One missing or empty part is enough for a no.
 */
const PARTS = ["color", "initials", "font", "placement", "style"] as const;

/** Of a row of the bag, or a line of an order. */
export const hasWholeMonogram = (row: { [part in `monogram_${(typeof PARTS)[number]}`]?: unknown }) =>
  PARTS.every((part) => row[`monogram_${part}`]);

const Mark = ({ text, children }: { text: string; children: ReactNode }) => (
  <View style={styles.mark}>
    {children}
    <Text style={styles.customizeSymbolText}>{text}</Text>
  </View>
);

const drawing = (file: string) => <SvgUriView uri={getIconSrc(file)} width={16} height={16} />;

/**
 * Left out, canCancel counts as false, so the mark against cancelling shows unless a caller says
 * otherwise.
 */
type Props = {
  canCancel?: boolean;
  /** Follow the marks. */
  children?: ReactNode;
};

/** What is made for one shopper can't be given back. */
export const NoReturnMarks = ({ canCancel, children }: Props) => (
  <View style={styles.marks}>
    <Mark text={UIStrings.NO_RETURN}>{drawing("non-returnable.svg")}</Mark>
    <Mark text={UIStrings.NO_EXCHANGE}>{drawing("non-exhangeable.svg")}</Mark>
    {!canCancel && (
      <Mark text={UIStrings.NO_CANCELLATION}>
        <Icon name="IC_CHECKBOX" size={15} />
      </Mark>
    )}
    {children}
  </View>
);

/** As wide as the picture that it stands under. */
export const PersonalisedTag = () => <Text style={styles.personalizedText}>PERSONALISED</Text>;

/**
 * The components above read this only when they render, after the module has run. The tag needs
 * overflow hidden because iOS doesn't clip a text's background to its rounded corners otherwise.
 */
const styles = StyleSheet.create({
  marks: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 10 },
  mark: { flexDirection: "row", alignItems: "center", gap: 4, paddingVertical: 3 },
  customizeSymbolText: { fontFamily: themeFonts.heebo, fontSize: 12, color: themeColors.textBlack1 },
  personalizedText: {
    paddingVertical: 3,
    borderRadius: 3,
    overflow: "hidden",
    fontFamily: themeFonts.heebo_medium,
    fontSize: 9,
    textAlign: "center",
    color: themeColors.screenBgGray,
    backgroundColor: themeColors.exchangeOrange,
  },
});
