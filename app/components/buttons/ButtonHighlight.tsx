/*
 * Draws a text button on React Native's Pressable, whose pressed state is read twice: for the box
 * and for the text in it. The held look stands last in both style lists, so it covers whatever the
 * caller gave for rest. Nothing is stored here.
 */
import type { ReactNode } from "react";
import {
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from "react-native";
import { themeColors } from "../../theme/palette";
import { Label } from "../texts/Label";

type Props = {
  /** Without a label there is no button. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The look while held. */
  underlayStyle?: StyleProp<ViewStyle>;
  underlayColor?: ColorValue;
  underlayTextColor?: ColorValue;
  onPress?: () => void;
  disabled?: boolean;
  /** More text, after the label. */
  children?: ReactNode;
};

/** The usual text button. */
export function ButtonHighlight({
  label,
  style,
  textStyle,
  underlayStyle,
  underlayColor = themeColors.black,
  underlayTextColor = themeColors.white,
  onPress,
  disabled = false,
  children,
}: Props) {
  // An empty string counts as no label, and `children` alone don't bring up a button.
  if (!label) return null;
  return (
    <Pressable
      role="button"
      hitSlop={10}
      onPress={onPress}
      disabled={disabled}
      style={({ pressed }) => [
        disabled && styles.disabled,
        style,
        pressed && [{ backgroundColor: underlayColor }, underlayStyle],
      ]}
    >
      {({ pressed }) => (
        <Label style={[styles.label, textStyle, pressed && { color: underlayTextColor }]}>
          {label}
          {children}
        </Label>
      )}
    </Pressable>
  );
}

/**
 * This fade comes first in the box's list, so a caller's own opacity replaces it, as the 0.3 of
 * ListButton does.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.6 },
  label: { textAlign: "center" },
});
