/*
 * Finds by flowOfLine which configurator a bag line belongs to, and takes the row of steps, the
 * chips and the target of the edit button from that flow. Pressing the button loads the line into
 * the flow's slice and then opens the flow's screen. The row of steps is for display here: all
 * steps are passed as done, and no press handler is given.
 */
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSelector } from "react-redux";
import { buttonClick } from "../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { NoReturnMarks } from "../../components/madeToOrder/NoReturnMarks";
import { Picture } from "../../components/media/Picture";
import { ModalView } from "../../components/overlays/ModalView";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, navigationRef } from "../../navigation/service";
import { useAppDispatch, useConfigState } from "../../store/accessors";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { getProductFileImage } from "../../utils/catalogue/images";
import { PriceLine } from "../bag/rows/PriceLine";
import type { CartItem } from "../bag/state/cartRecords";
import { CSStickyFooter } from "./frame/CSStickyFooter";
import { CSSelectedFilters, CSType } from "./frame/CSType";
import { frameStyles } from "./frame/styles";
import { stateOf } from "./state/configuratorThunks";
import { flowOfLine, SHIRT } from "./state/flows";
import { reportStep } from "./state/reports";

/** What was chosen for a line of the bag, and the way back into its configurator. */
export function CSCartModal({ line, onClose }: { line: CartItem; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { id_shop: shopId, productimage } = line;
  // The fonts follow the shop of the line itself.
  const { fonts } = useBrandTheme(shopId);
  const [styles, frame] = [CSCartModalStyles, frameStyles(fonts)];
  const isTesting = ["SIT", "DEV"].includes(useConfigState().BUILD_MODE);
  const flow = flowOfLine(line);
  // Read for jeans as well, because a hook may not be called conditionally; the value is used only
  // when the line is a shirt.
  const { step } = useSelector(stateOf(SHIRT));

  const handleEditCustom = () => {
    // The sheet is visible for as long as it is mounted, so it is up to the parent to take it away
    // when onClose is called.
    onClose();
    buttonClick("edit customisation", "customization page", ADOBE_PAGE_CHANNEL.CART, {
      parentPage: ADOBE_PAGE_NAME.CART_PAGE,
    });
    // The line goes into the slice before the navigation, so the configurator finds it there when
    // it opens.
    dispatch(flow.slice.actions.setProductFromCart(line));
    // The step reported is one past the last, which is the preview's index: with four steps, 0 to
    // 3, it is 4.
    reportStep(flow, flow.steps.length, line);
    // Whatever is not the shirt flow goes to the jeans screen, so a third flow would need its own
    // route here.
    const route = flow === SHIRT ? ROUTE_NAMES.CS_MAIN_PAGE : ROUTE_NAMES.BN_CUSTOM_MAIN_PAGE;
    NavigationService.navigate(navigationRef, route);
  };
  return (
    <ModalView visibility onChangeVisibility={onClose} title={UIStrings.CUSTOM_SELECTION}>
      <ScrollView contentContainerStyle={frame.column}>
        <View style={[styles.top, frame.inset]}>
          <Picture
            source={productimage && getProductFileImage(productimage, isTesting)}
            fit="contain"
            style={styles.picture}
          />
          <View style={styles.facts}>
            <Text style={styles.name}>{line.name}</Text>
            <PriceLine row={line} styles={styles} style={styles.prices} />
            <NoReturnMarks />
          </View>
        </View>
        <CSType
          shopId={shopId}
          steps={flow.steps}
          done={flow.steps.length}
          current={flow === SHIRT ? step : undefined}
        />
        <CSSelectedFilters shopId={shopId} choices={flow.choicesOf(line)} />
      </ScrollView>
      <CSStickyFooter
        isInSheet
        fonts={fonts}
        main={{ label: "EDIT CUSTOMISATION", onPress: handleEditCustom }}
      />
    </ModalView>
  );
}

const text = (fontFamily: string, fontSize: number, color: string) => ({
  fontFamily,
  fontSize,
  color,
});
/**
 * PriceLine is handed this sheet whole, besides the prices style for its row. The three price
 * styles are not used by name in this component, so check PriceLine before renaming or removing
 * them.
 */
const CSCartModalStyles = StyleSheet.create({
  top: { flexDirection: "row", gap: 15, marginBottom: 6 },
  picture: { width: 110, height: 165 },
  facts: { flex: 1, gap: 12 },
  name: text(themeFonts.heebo_bold, 14, themeColors.textBlack),
  prices: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: 12 },
  sellingPrice: {
    ...text(themeFonts.heebo, 12, themeColors.textGray1),
    textDecorationLine: "line-through",
  },
  costPrice: text(themeFonts.heebo_bold, 12, themeColors.textBlack),
  discountPrice: text(themeFonts.heebo, 14, themeColors.lightred),
});
