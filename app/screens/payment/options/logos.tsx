/*
 * Turns file names and card schemes into pictures for the payment options. Logos of banks, apps
 * and wallets are loaded from the image CDN by file name, while the known card schemes are drawn
 * from bundled icons. SchemeLogo joins the two: it looks the scheme up in the table and falls back
 * to a loaded default picture.
 */
import type { ComponentType } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import {
  IC_CARD_AMERICAN,
  IC_CARD_MASTER,
  IC_CARD_RUPAY,
  IC_CARD_VISA,
} from "../../../assets/icons/cards";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { CdnPaths } from "../../../config/cdnPaths";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { paymentStyles as look } from "../styles";

/**
 * The file is appended to the CDN path as it is, so it must include its extension. Passing a style
 * replaces the default logo style and does not add to it, so it has to set the size too.
 */
type LogoProps = { file: string; style?: StyleProp<ViewStyle> };

/** The mark of a bank, an app or a wallet, by its file. */
export const Logo = ({ file, style = look.logo }: LogoProps) => (
  <Picture
    source={`${CdnPaths.imageCdn}${CdnPaths.iconSubPath}${file}`}
    fit="contain"
    style={style}
  />
);

/** Lies over the corner of a chosen logo. */
export const ChosenMark = () => (
  <View style={styles.chosen}>
    <Icon name="IC_TICK" size={12} color={themeColors.white} />
  </View>
);

/**
 * Several spellings lead to the same icon, since scheme names reach this table from different
 * sources. The lookup is exact, including case.
 */
const SCHEMES: Record<string, ComponentType<{ width: number; height: number }>> = {
  MASTER: IC_CARD_MASTER,
  [UIStrings.MASTER]: IC_CARD_MASTER,
  [UIStrings.MASTAR_CARD_1]: IC_CARD_MASTER,
  [UIStrings.VISA]: IC_CARD_VISA,
  [UIStrings.RUPAY]: IC_CARD_RUPAY,
  [UIStrings.AMEX]: IC_CARD_AMERICAN,
};

export function SchemeLogo({ scheme }: { scheme: string }) {
  // Undefined for a scheme missing from the table, though the Record type doesn't say so. The test
  // below keeps React from being given an undefined component.
  const Drawing = SCHEMES[scheme];
  if (!Drawing) return <Logo file={`${UIStrings.BANK_LOGO}${UIStrings.CARD_TYPE_DEFAULT}.png`} />;
  return <Drawing width={36} height={24} />;
}

/** Stands in the field of the card's number. One logo lacks its name, which is written below it. */
export const CardImage = ({ scheme }: { scheme: string }) => (
  <View style={styles.card}>
    <SchemeLogo scheme={scheme} />
    {SCHEMES[scheme] === IC_CARD_MASTER && <Text style={styles.name}>mastercard</Text>}
  </View>
);

/**
 * The chosen mark is taken out of the layout and hangs 5 units beyond the top and end edges of the
 * view around it, so marking a logo doesn't shift its neighbours. Using end instead of right makes
 * it change sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  card: { alignItems: "center" },
  name: { ...look.note, fontSize: 8, lineHeight: 9 },
  chosen: {
    position: "absolute",
    top: -5,
    end: -5,
    padding: 2,
    borderRadius: 8,
    backgroundColor: themeColors.textSuccess,
  },
});
