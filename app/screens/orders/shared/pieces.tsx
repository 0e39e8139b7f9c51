/*
 * Holds the small texts, links, buttons and sections from which the order screens are built. They
 * keep no state: they draw their props and hand presses back through `onPress`. `Fact`, `Line` and
 * `ErrorLine` draw nothing for an empty value, so callers can pass optional fields unchecked,
 * whereas `ValueLabel` keeps its row. Shared looks come from `orderStyles`, with the caller's
 * style applied after them in most parts.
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
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Label } from "../../../components/texts/Label";
import { SpokenText } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { orderStyles } from "./styles";

/**
 * For `Fact` the number 0 counts as no value, so "Qty: 0" never shows; `ValueLabel` does print a
 * 0. `style` reaches both label and value in `Fact`, but only the value in `ValueLabel`.
 */
type FactProps = { label: string; value?: string | number; style?: StyleProp<TextStyle> };

/** "Size: 40". Nothing without a value. */
export const Fact = ({ label, value, style }: FactProps) =>
  value ? (
    <Text style={[orderStyles.text, style]}>
      {`${label}: `}
      <Text style={[orderStyles.bold, style]}>{value}</Text>
    </Text>
  ) : null;

/** A label and its value at the two ends of a row. */
export const ValueLabel = ({ label, value, style }: FactProps) => (
  <View style={orderStyles.spread}>
    <Text style={orderStyles.text}>{`${label}:`}</Text>
    <Text style={[orderStyles.bold, style]}>{value}</Text>
  </View>
);

/** A text that may be empty, and then takes no room. */
export const Line = ({ text, style }: { text?: string | false; style?: StyleProp<TextStyle> }) =>
  text ? <Text style={[orderStyles.text, style]}>{text}</Text> : null;

/**
 * Takes "" and false as no error, so the result of a check such as `commentError` can be passed
 * straight in.
 */
export const ErrorLine = ({ text }: { text?: string | false }) =>
  text ? <SpokenText style={orderStyles.errorMessage}>{text}</SpokenText> : null;

/**
 * `InlineLink` takes these on a Text and not on a Touch, because a nested Text flows and wraps
 * with the sentence around it.
 */
type Pressed = { text: string; onPress: () => void };

/** A link within a sentence. */
export const InlineLink = ({
  text,
  onPress,
  style,
}: Pressed & { style?: StyleProp<TextStyle> }) => (
  <Text role="link" onPress={onPress} style={[orderStyles.underlined, style]}>
    {text}
  </Text>
);

/**
 * `disabled` both reaches the touch and dims the link. `textStyle` is applied before the orange
 * style, so it can change the font or size but not what the orange style sets.
 */
type LinkProps = Pressed & {
  disabled?: boolean;
  hasArrow?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The orange link that stands on its own. */
export const BorderedLink = ({ text, hasArrow, style, textStyle, ...touch }: LinkProps) => (
  <Touch {...touch} hitSlop={12} style={[styles.link, touch.disabled && styles.dim, style]}>
    <Text style={[orderStyles.heading, textStyle, orderStyles.orange]}>{text}</Text>
    {hasArrow && <Icon name="IC_NEXT_LARGE" size={13} color={themeColors.textOrange} />}
  </Touch>
);

/** An order's number, which leads to its details. */
export const OrderNumberLink = (link: Pressed) => (
  <BorderedLink {...link} hasArrow textStyle={[orderStyles.bold, styles.orderItemId]} />
);

/**
 * Grows to fill its row, so two side by side share the width equally and one alone takes it all.
 */
export const OutlinedButton = ({ text, icon, onPress }: Pressed & { icon: IconName }) => (
  <Touch onPress={onPress} style={styles.buttonTouchRect}>
    <Icon name={icon} size={18} />
    <Label style={orderStyles.heading}>{text}</Label>
  </Touch>
);

export const HelpLink = ({ onPress }: Pick<Pressed, "onPress">) => (
  <Touch onPress={onPress} style={[orderStyles.ruled, styles.help]}>
    <Text style={[orderStyles.heading, orderStyles.underlined]}>{UIStrings.HELP}</Text>
  </Touch>
);

/**
 * Keeps to the end side of the page, which is the left in a right-to-left layout.
 */
export const NeedHelp = ({ onPress }: Pick<Pressed, "onPress">) => (
  <Touch onPress={onPress} style={styles.needHelpButton}>
    <Icon name="IC_FAQ" size={20} />
    <Text style={orderStyles.heading}>{UIStrings.NEED_HELP}</Text>
  </Touch>
);

/**
 * An empty title counts as none. The `!!` turns "" into false, since React Native wants strings
 * inside a Text and not directly in a View.
 */
export const Section = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={[orderStyles.section, orderStyles.ruled]}>
    {!!title && (
      <Text role="heading" style={orderStyles.heading}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

/**
 * `minHeight` on the outlined button, rather than a fixed height, leaves room for a label that
 * wraps or is enlarged.
 */
const styles = StyleSheet.create({
  link: {
    flexDirection: "row",
    alignItems: "center",
    gap: 2,
    borderBottomWidth: 1,
    borderBottomColor: themeColors.textOrange,
  },
  orderItemId: { lineHeight: 20, textTransform: "none" },
  dim: { opacity: 0.5 },
  buttonTouchRect: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 40,
    borderWidth: 1,
    borderColor: themeColors.textBlack4,
    borderRadius: 10,
  },
  help: { height: 45, alignItems: "center", justifyContent: "center" },
  needHelpButton: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-end",
    gap: 6,
    height: 44,
    paddingHorizontal: 20,
  },
});
