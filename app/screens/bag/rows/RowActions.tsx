/*
 * Draws the wishlist and remove buttons side by side or stacked, as the given style says, and
 * leaves what a press does to the caller.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { WishlistButton } from "../../../components/product/WishlistButton";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";

type Props = {
  onWish: () => void;
  onRemove: () => void;
  /**
   * Serves as the heart's size and as the bin's area, so one number sets both.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** The heart and the bin, of one row or of a whole section. */
export const RowActions = ({ onWish, onRemove, size = 40, style }: Props) => (
  <View style={style}>
    <WishlistButton size={size} defaultColor={themeColors.textGray2} onStatucChange={onWish} />
    <IconButton
      icon="IC_DELETE"
      label={UIStrings.REMOVE}
      area={size}
      color={themeColors.textGray2}
      onPress={onRemove}
    />
  </View>
);
