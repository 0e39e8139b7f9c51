import type { StyleProp, ViewStyle } from "react-native";
import type { IconName } from "../../assets/icons/registry";
import { Icon } from "../media/Icon";
import { Touch } from "./Touch";

type Props = {
  icon: IconName;
  label: string;
  onPress?: () => void;
  /** Of the drawing. The area to press is larger. */
  size?: number;
  color?: string;
  /** Width and height of the area to press. */
  area?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const IconButton = ({ icon, size, color, area = 44, style, ...rest }: Props) => (
  <Touch
    {...rest}
    style={[{ width: area, height: area, alignItems: "center", justifyContent: "center" }, style]}
  >
    <Icon name={icon} size={size} color={color} />
  </Touch>
);
