/*
 * Stacks two layers in a Pressable: an empty frame, shifted right and down, and the labelled layer
 * at rest above it. Holding the button gives the upper layer the same shift, so that it lands on
 * the frame. The styles of both come from `coreStyleSheet`, which gets the colours, mode and sizes
 * at each render. They follow `buttonStyle` in the lists and so win over it.
 */
import {
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { Label } from "../texts/Label";

type Props = {
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of each layer. */
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  buttonColor: ColorValue;
  buttonTextColor: ColorValue;
  /**
   * "outlined" gives the upper layer a white ground instead of a clear one, as the frame would
   * otherwise show through it.
   */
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
  if (!label) return null;
  const styles = coreStyleSheet(buttonColor, buttonTextColor, mode, buttonDistance, borderWidth);
  return (
    <Pressable role="button" onPress={onPress} disabled={disabled} style={containerStyle}>
      {({ pressed }) => (
        <View>
          <View style={[buttonStyle, styles.backgroundButton]} />
          <View style={[buttonStyle, styles.topButton, pressed && styles.topButtonPress]}>
            <Label style={[{ textAlign: "center" }, textStyle, styles.topButtonTextStyle]}>
              {label}
            </Label>
          </View>
        </View>
      )}
    </Pressable>
  );
}

const coreStyleSheet = sheet(
  (
    buttonColor: ColorValue,
    buttonTextColor: ColorValue,
    mode: Props["mode"],
    buttonDistance: number,
    borderWidth: number,
  ) => {
    // Shared by both layers, because they cover each other exactly only with equal borders and
    // corners.
    const frame = { borderColor: buttonColor, borderWidth, borderRadius: 0 };
    // With a distance of 5 the frame rests at (5, 5) and the upper layer goes from (0, 0) to (5,
    // 5) when held. A transform moves no neighbours, so the frame reaches 5 beyond the space the
    // layout gives the button.
    const pushed = { transform: [{ translateX: buttonDistance }, { translateY: buttonDistance }] };
    // The frame is sized by its four edges, so the automatic sizes and the zero margin undo what
    // `buttonStyle` may have set before.
    return {
      backgroundButton: {
        ...StyleSheet.absoluteFill,
        width: "auto",
        height: "auto",
        margin: 0,
        backgroundColor: themeColors.transparent,
        ...frame,
        ...pushed,
      },
      topButton: {
        ...frame,
        backgroundColor: mode === "filled" ? buttonColor : themeColors.white,
      },
      topButtonPress: pushed,
      topButtonTextStyle: { color: buttonTextColor },
    };
  },
);
