import type { StyleProp, ViewStyle } from "react-native";
import { type Drawing, type IconName, iconRegistry } from "../../assets/icons/registry";
import { Path, Svg } from "../../platform/svg";
import { themeColors } from "../../theme/palette";

type Props = {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** A mark without a meaning of its own to a screen reader: what is pressed or shown with it carries the label. */
export function Icon({ name, size = 24, color = themeColors.black, style }: Props) {
  const { line, fill }: Drawing = iconRegistry[name];
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={style}>
      {fill && <Path d={fill} fill={color} />}
      {line && (
        <Path
          d={line}
          stroke={color}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
}
