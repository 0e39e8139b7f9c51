import { type StyleProp, View, type ViewStyle } from "react-native";
import { themeColors } from "../../theme/palette";
import { Touch } from "../buttons/Touch";
import { Icon } from "../media/Icon";

type Props = {
  isActive?: boolean;
  /** Asks for the opposite; the owner decides. */
  onStatucChange: (isActive: boolean) => void;
  /** Of the button. The heart leaves room around it. */
  size?: number;
  defaultColor?: string;
  activeColor?: string;
  style?: StyleProp<ViewStyle>;
  /** "monogram": the owner shows a text of its own beside it. */
  from?: string;
  disabled?: boolean;
};

export const WishlistButton = ({
  isActive = false,
  onStatucChange,
  size = 30,
  defaultColor = themeColors.black,
  activeColor = themeColors.red,
  style,
  from = "",
  disabled = false,
}: Props) => (
  <Touch
    label={isActive ? "Remove from wishlist" : "Add to wishlist"}
    aria-pressed={isActive}
    disabled={disabled}
    hitSlop={Math.max(44 - size, 0) / 2}
    onPress={() => onStatucChange(!isActive)}
    style={style}
  >
    {from !== "monogram" && (
      <View style={{ width: size, height: size, alignItems: "center", justifyContent: "center" }}>
        <Icon
          name={isActive ? "IC_HEART_FILLED" : "IC_HEART"}
          size={size * 0.66}
          color={isActive ? activeColor : defaultColor}
        />
      </View>
    )}
  </Touch>
);
