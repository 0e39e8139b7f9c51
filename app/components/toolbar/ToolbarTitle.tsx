/*
 * Draws a bar with a centred title, an optional Back button and, under the wishlist title, a bag
 * with its count. Back reports the press and then picks its path by `from`: run a callback, return
 * to the orders, offer a choice of brand, or step back in the history. The choice is a modal
 * beside the bar, opened by local state that the modal can change through the setter it is given.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { AppConstants } from "../../config/appConstants";
import { UIStrings } from "../../config/uiStrings";
import { openCartScreen, returnToOrders } from "../../navigation/openers";
import { NavigationService } from "../../navigation/service";
import { useBrandState, useHomeState } from "../../store/accessors";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { ContinueShoppingModal } from "../brands/ContinueShoppingModal";
import { IconButton } from "../buttons/IconButton";
import { Label } from "../texts/Label";
import { CountButton } from "./CountButton";

type Props = {
  title?: string;
  showBack?: boolean;
  /** From where the shopper came, which decides where Back leads. */
  from?: string;
  /** Run before going back. */
  handleBackClick?: () => void;
  analyticsPress?: (control: "back") => void;
  /** All that Back does in the buy-now checkout. */
  buynowBackFn?: () => void;
  /** Tells the checkout that nothing has to load anew. */
  skipRefresh?: { current: boolean };
};

/** The plain bar of account, order, help and policy screens. */
export function ToolbarTitle({
  title = "",
  showBack = false,
  from = "",
  handleBackClick,
  analyticsPress,
  buynowBackFn,
  skipRefresh,
}: Props) {
  const navigation = useNavigation();
  const { colors } = useBrandTheme(useBrandState().storeId);
  // While `cartMetaInfo` is absent the bag counts 0.
  const productCount = useHomeState().cartCount.cartMetaInfo?.productCount ?? 0;
  const [isChoosing, setChoosing] = useState(false);

  const back = () => {
    analyticsPress?.("back");
    switch (from) {
      case AppConstants.BUY_NOW:
        // No step back follows, so without the callback the press has no effect beyond the report.
        buynowBackFn?.();
        break;
      case UIStrings.EXCHANGE_ITEM:
        returnToOrders(navigation);
        break;
      case UIStrings.THANKS:
        // The shopper stays on this screen, and leaving it is up to the modal.
        setChoosing(!isChoosing);
        break;
      case UIStrings.CHECKOUT_LABEL:
        // Marked before the step back, so that the flag is already set when the checkout comes to
        // the front. Writing to the object draws nothing anew.
        if (skipRefresh) skipRefresh.current = true;
        NavigationService.goBack(navigation);
        break;
      default:
        // `handleBackClick` runs in this branch alone, which also serves an absent `from`.
        handleBackClick?.();
        NavigationService.goBack(navigation);
    }
  };

  return (
    <>
      <View style={styles.bar}>
        <Label role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Label>
        {showBack && <IconButton icon="IC_BACK" label="Back" area={50} onPress={back} />}
        {title === UIStrings.WISHLIST && (
          <View style={styles.bag}>
            <CountButton
              icon="IC_BAG"
              label="Bag"
              count={productCount}
              colors={colors}
              color={themeColors.black}
              onPress={() => openCartScreen(navigation)}
            />
          </View>
        )}
      </View>
      <ContinueShoppingModal modalVisible={isChoosing} setModalVisible={setChoosing} />
    </>
  );
}

/**
 * The title is taken out of the row and kept 50 from both edges, the same as the Back button's
 * area. It stays centred with or without the button, and a long title is cut at one line instead
 * of running under it.
 */
const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 0.5,
    borderBottomColor: themeColors.darkBlue1,
    boxShadow: "0px 1px 1.41px rgba(0, 0, 0, 0.1)",
    backgroundColor: themeColors.white,
  },
  title: {
    position: "absolute",
    start: 50,
    end: 50,
    textAlign: "center",
    fontFamily: themeFonts.heebo_bold,
    fontSize: 16,
    lineHeight: 26,
    color: themeColors.textBlack3,
  },
  bag: { position: "absolute", end: 6 },
});
