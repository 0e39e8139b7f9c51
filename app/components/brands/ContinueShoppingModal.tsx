/*
 * Offers the grid of brands in a modal and, once one is chosen, switches the app to it and opens
 * the home screen. The owner holds the visibility. Closing the modal without a choice changes
 * neither the brand nor the screen.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import type { BrandKey } from "../../config/brandKeys";
import { UIStrings } from "../../config/uiStrings";
import { openHomeScreen } from "../../navigation/openers";
import { useAppDispatch } from "../../store/accessors";
import { setFromUrlFlag } from "../../store/brand/brandSlice";
import { changeAppBrand } from "../../store/brand/brandThunks";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { ModalView } from "../overlays/ModalView";
import { BrandLogos } from "./BrandLogos";

/**
 * `setModalVisible` is handed to the modal for its own closing and called with `false` after a
 * choice.
 */
type Props = { modalVisible: boolean; setModalVisible: (visible: boolean) => void };

/** After an order: in which brand to go on shopping. */
export function ContinueShoppingModal({ modalVisible, setModalVisible }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // The brand change is dispatched before the home screen opens, but its result isn't awaited: the
  // modal closes and navigation starts without waiting for any asynchronous work in it.
  const choose = (brandKey: BrandKey) => {
    dispatch(changeAppBrand(brandKey));
    dispatch(setFromUrlFlag(false));
    // Lowered explicitly, since the visibility is the owner's state and isn't left to the
    // navigation to reset.
    setModalVisible(false);
    openHomeScreen(navigation);
  };
  // No `selected` is passed to the grid, so no brand is marked as the current one.
  return (
    <ModalView
      isCommon
      visibility={modalVisible}
      title={UIStrings.CONTINUE_SHOPPING}
      onChangeVisibility={setModalVisible}
    >
      <View style={styles.content}>
        <Text style={styles.text}>{UIStrings.CHOOSE_BRAND}</Text>
        <BrandLogos columns={3} color={themeColors.textBlack1} onChoose={choose} />
      </View>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 20 },
  text: {
    textAlign: "center",
    fontSize: 14,
    fontFamily: themeFonts.heebo,
    color: themeColors.textBlack3,
  },
});
