/*
 * Pairs a wishlist button with a delete button and passes each press on to the parent, which
 * decides what rows are meant. Nothing is changed or confirmed here.
 */
import { StyleSheet, View } from "react-native";
import { IconButton } from "../../components/IconButton";
import { WishlistButton } from "../../components/product/WishlistButton";
import { UIStrings } from "../../config/uiStrings";
import { themeColors } from "../../theme/palette";

/**
 * With isRow the two stand side by side. Otherwise they are stacked, and flex-start keeps the
 * stack from stretching across its parent.
 */
type Props = { onWish: () => void; onRemove: () => void; isRow?: boolean };

/** The heart and the bin, of one row or of a whole section. */
export const RowActions = ({ onWish, onRemove, isRow }: Props) => (
  <View style={isRow ? styles.row : styles.column}>
    <WishlistButton size={40} defaultColor={themeColors.textGray2} onStatucChange={onWish} />
    <IconButton
      icon="IC_DELETE"
      label={UIStrings.REMOVE}
      area={40}
      color={themeColors.textGray2}
      onPress={onRemove}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  column: { alignSelf: "flex-start" },
});
