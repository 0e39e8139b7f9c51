/*
 * Draws the pairs of icon and text that say a made-to-order item can't be returned, exchanged or
 * cancelled. Each pair goes through one small component, so that the gap and the look of the text
 * are set in one place, and the caller's text style reaches them all. What the caller puts inside
 * becomes a further item of the same row.
 */
import type { ReactNode } from "react";
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { getIconSrc } from "../../utils/catalogue/images";
import { Icon } from "../media/Icon";
import { SvgUriView } from "../media/SvgUriView";

type MarkProps = { text: string; textStyle?: StyleProp<TextStyle>; children: ReactNode };

/**
 * `textStyle` stands last in the list, so a caller can change the size or colour alone and keep
 * the rest.
 */
const Mark = ({ text, textStyle, children }: MarkProps) => (
  <View style={styles.mark}>
    {children}
    <Text style={[styles.text, textStyle]}>{text}</Text>
  </View>
);

type Props = {
  /** Leaves out that it can't be cancelled. */
  isShort?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Follows the marks. */
  children?: ReactNode;
};

/** What is made for one shopper can't be given back. The marks stand in a row that wraps. */
export const NoReturnMarks = ({ isShort = false, style, textStyle, children }: Props) => (
  <View style={[styles.marks, style]}>
    <Mark text={UIStrings.NO_RETURN} textStyle={textStyle}>
      <SvgUriView uri={getIconSrc("non-returnable.svg")} width={18} height={18} />
    </Mark>
    <Mark text={UIStrings.NO_EXCHANGE} textStyle={textStyle}>
      <SvgUriView uri={getIconSrc("non-exhangeable.svg")} width={18} height={18} />
    </Mark>
    {!isShort && (
      <Mark text={UIStrings.NO_CANCELLATION} textStyle={textStyle}>
        <Icon name="IC_CROSS" size={18} />
      </Mark>
    )}
    {children}
  </View>
);

/**
 * The gap of 4 ties an icon to its own text, while 12 parts neighbours; `rowGap` counts only once
 * the row has wrapped.
 */
const styles = StyleSheet.create({
  marks: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 12, rowGap: 6 },
  mark: { flexDirection: "row", alignItems: "center", gap: 4 },
  text: { fontFamily: themeFonts.heebo, fontSize: 12, color: themeColors.textBlack1 },
});
