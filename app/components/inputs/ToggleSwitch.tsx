/*
 * Draws a switch from a gradient track and a round knob, with an optional text on either side. It
 * keeps no state: a press hands the opposite of `isActive` to `onValueChange`, and the knob moves
 * only when the owner passes the new value. When disabled, the track is drawn without its
 * pressable wrapper.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { useBrandState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { Touch } from "../buttons/Touch";
import { Gradient } from "../media/Gradient";

type Props = {
  isActive: boolean;
  onValueChange: (isActive: boolean) => void;
  /** Of the track when on. */
  gradientColor: string | readonly string[];
  /** Of the track when off. */
  defaultColor: string | readonly string[];
  gradientAngle?: number;
  disabled?: boolean;
  /** Said by screen readers where no text stands beside the switch. */
  label?: string;
  /**
   * Shown in lower case, but spoken as given: "CM" and "IN" appear as "cm" and "in", while the
   * default label is "CM or IN". An empty side drops out of the label.
   */
  switchLeftText?: string;
  switchRightText?: string;
  switchLeftTextStyle?: StyleProp<TextStyle>;
  switchRightTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * The room in which the knob moves, without the margin of 3 around it. At 40 with a knob of 18,
   * the knob shifts by 22.
   */
  switchWidth?: number;
  buttonSize?: number;
};

const Side = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) =>
  text && <Text style={[toggleStyles.sideText, style]}>{text.toLowerCase()}</Text>;

/** The switch that the screens show: drawn by us, on a track in the brand's gradient. */
export function ToggleSwitch({
  isActive,
  onValueChange,
  gradientColor,
  defaultColor,
  gradientAngle = 90,
  disabled = false,
  switchLeftText = "",
  switchRightText = "",
  label = [switchLeftText, switchRightText].filter(Boolean).join(" or "),
  switchLeftTextStyle,
  switchRightTextStyle,
  style,
  switchWidth = 40,
  buttonSize = 18,
}: Props) {
  // The brand decides only whether the track has a thin white frame. Its colours come from the
  // props.
  const { selectedApp } = useBrandState();
  // Built once for both branches below, so a disabled switch looks the same as one that can be
  // pressed.
  const track = (
    <Gradient
      colors={isActive ? gradientColor : defaultColor}
      angle={gradientAngle}
      style={[{ borderRadius: buttonSize * 2 }, selectedApp === "znr" && toggleStyles.framed]}
    >
      <View style={[toggleStyles.track, { width: switchWidth }, isActive && toggleStyles.on]}>
        <View style={[toggleStyles.knob, { width: buttonSize, height: buttonSize }]} />
      </View>
    </Gradient>
  );
  return (
    <View style={[toggleStyles.viewContainer, style]}>
      <Side text={switchLeftText} style={switchLeftTextStyle} />
      {/* What lies around a disabled switch takes the press. */}
      {disabled ? (
        track
      ) : (
        <Touch
          role="switch"
          aria-checked={isActive}
          label={label}
          hitSlop={10}
          onPress={() => onValueChange(!isActive)}
        >
          {track}
        </Touch>
      )}
      <Side text={switchRightText} style={switchRightTextStyle} />
    </View>
  );
}

/**
 * `on` must follow `track` in the style list: both set `alignItems`, and the later one puts the
 * knob at the end.
 */
const toggleStyles = StyleSheet.create({
  viewContainer: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  sideText: { marginHorizontal: 5 },
  framed: { borderWidth: 0.5, borderColor: themeColors.white },
  track: { margin: 3, alignItems: "flex-start" },
  on: { alignItems: "flex-end" },
  knob: { borderRadius: 100, backgroundColor: themeColors.white },
});
