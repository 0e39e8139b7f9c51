/*
 * Draws a pressable label as two stacked boxes of equal size: an empty frame shifted to the lower
 * right, and a face above it that slides onto the frame while pressed. The frame is positioned
 * absolutely, so the face and its label alone decide how large both are.
 */
import {
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { themeColors } from "../theme/palette";

type Props = {
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of each layer. */
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  buttonColor: ColorValue;
  buttonTextColor: ColorValue;
  mode?: "filled" | "outlined";
  /** How far the frame behind stands out. */
  buttonDistance?: number;
  borderWidth?: number;
  onPress?: () => void;
  disabled?: boolean;
};

/** A button with a frame behind it, into which it is pushed. */
export function ButtonKLV({
  label,
  containerStyle,
  buttonStyle,
  textStyle,
  buttonColor,
  buttonTextColor,
  mode = "filled",
  buttonDistance = 5,
  borderWidth = 1.5,
  onPress,
  disabled = false,
}: Props) {
  // An empty string counts as no label too.
  if (!label) return null;
  // Comes after `buttonStyle` in both layers, so a `borderColor`, `borderWidth` or `borderRadius`
  // given there has no effect.
  const frame = { borderColor: buttonColor, borderWidth, borderRadius: 0 };
  const backgroundColor = mode === "filled" ? buttonColor : themeColors.white;
  // With the default of 5 the frame sits 5 points right and 5 down, and the pressed face gets the
  // same shift and covers it. A transform leaves the layout alone, so neighbours don't move, but
  // the frame also reaches past the measured box by that distance.
  const pushed = { transform: [{ translateX: buttonDistance }, { translateY: buttonDistance }] };
  return (
    <Pressable role="button" onPress={onPress} disabled={disabled} style={containerStyle}>
      {({ pressed }) => (
        <View>
          <View style={[buttonStyle, frame, styles.frame, pushed]} />
          <View style={[buttonStyle, frame, { backgroundColor }, pressed && pushed]}>
            <Text style={[styles.label, textStyle, { color: buttonTextColor }]}>{label}</Text>
          </View>
        </View>
      )}
    </Pressable>
  );
}

/**
 * `frame` follows `buttonStyle` in the list, so the automatic size and zero margin undo what the
 * caller set for the face and let the absolute fill stretch it.
 */
const styles = StyleSheet.create({
  frame: {
    ...StyleSheet.absoluteFill,
    width: "auto",
    height: "auto",
    margin: 0,
    backgroundColor: themeColors.transparent,
  },
  label: { textAlign: "center" },
});
