/*
 * Draws two kinds of check box on Touch: a square one with an optional text beside it, and a round
 * colour swatch. Neither holds state: a press only calls `onPress`, and the tick appears once the
 * owner passes a new `isChecked`. Both share one style sheet and the tick icon.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import type { AnyBrandKey } from "../../config/brandKeys";
import { themeColors } from "../../theme/palette";
import { Touch } from "../buttons/Touch";
import { Icon } from "../media/Icon";

type Props = {
  isChecked?: boolean;
  onPress?: () => void;
  label?: string;
};

/**
 * The text is hidden from screen readers because the box already carries the name; otherwise it
 * would be read twice.
 */
type BoxProps = Props & {
  /** Stands beside the box and takes its press, too. Screen readers say it as the `label`, unless that is another. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Of the checked box. */
  backgroundColor?: string;
  /** Of its tick. */
  fill?: string;
  /**
   * Changes the look for "znr" and "bn" only; other keys look as if none was given.
   */
  selectedApp?: AnyBrandKey;
};

/** A square box. Its owner keeps whether it is checked. */
export function Checkbox({
  isChecked = false,
  onPress,
  text,
  textStyle,
  label = text,
  backgroundColor = themeColors.black,
  fill = themeColors.white,
  selectedApp,
}: BoxProps) {
  // Both keys have sharp corners once checked, where others get a radius of 4. Unchecked, each box
  // keeps the 2 of `styles.box`. Only "znr" is faded, to 0.8 when checked and 0.6 when not.
  const isZennor = selectedApp === "znr";
  const isSquare = isZennor || selectedApp === "bn";
  return (
    <>
      <Touch role="checkbox" aria-checked={isChecked} label={label} hitSlop={13} onPress={onPress}>
        <View
          style={[
            styles.box,
            isChecked
              ? {
                  backgroundColor,
                  borderColor: backgroundColor,
                  borderRadius: isSquare ? 0 : 4,
                  opacity: isZennor ? 0.8 : 1,
                }
              : { opacity: isZennor ? 0.6 : 1 },
          ]}
        >
          {isChecked && <Icon name="IC_TICK" size={13} color={fill} />}
        </View>
      </Touch>
      {!!text && (
        <Text aria-hidden onPress={onPress} style={textStyle}>
          {text}
        </Text>
      )}
    </>
  );
}

/**
 * Colours on which the tick is black. Entries must be in lower case, as the swatch's colour is
 * lowered before the search: "#FFFED7" is found as "#fffed7". The comparison is of texts, so the
 * same colour written in another notation gets a white tick.
 */
const LIGHT = [themeColors.white, "#fffed7"];

/** A colour to choose. The ring around it is its owner's. */
export const RadioCheckbox = ({
  isChecked = false,
  onPress,
  label,
  bgColor,
}: Props & { bgColor: string }) => (
  <Touch
    role="checkbox"
    aria-checked={isChecked}
    label={label ?? bgColor}
    hitSlop={13}
    onPress={onPress}
    style={[styles.swatch, { backgroundColor: bgColor }]}
  >
    {isChecked && (
      <Icon
        name="IC_TICK"
        size={10}
        color={LIGHT.includes(bgColor.toLowerCase()) ? themeColors.black : themeColors.white}
      />
    )}
  </Touch>
);

/**
 * The sizes are small, and `hitSlop` makes up for it: 17 + 2 × 13 gives the box 43 to press each
 * way, the swatch 42.
 */
const styles = StyleSheet.create({
  box: {
    width: 17,
    height: 17,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: themeColors.black,
    borderRadius: 2,
  },
  swatch: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: "center",
    justifyContent: "center",
  },
});
