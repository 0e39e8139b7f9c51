import { ScrollView, Text, View } from "react-native";
import { useSelector } from "react-redux";
import { buttonClick } from "../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { Picture } from "../../components/media/Picture";
import { ModalView } from "../../components/overlays/ModalView";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, navigationRef } from "../../navigation/service";
import { useAppDispatch, useConfigState } from "../../store/accessors";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { getProductFileImage } from "../../utils/catalogue/images";
import { PriceLine } from "../bag/rows/PriceLine";
import type { CartItem } from "../bag/state/cartRecords";
import { NoReturnMarks } from "../monogram/madeToOrder/NoReturnMarks";
import { CSStickyFooter } from "./frame/CSStickyFooter";
import { CSSelectedFilters, CSType } from "./frame/CSType";
import { type Fonts, frameStyles } from "./frame/styles";
import { stateOf } from "./state/configuratorThunks";
import { flowOfLine, SHIRT } from "./state/flows";
import { reportStep } from "./state/reports";

/** What was chosen for a line of the bag, and the way back into its configurator. */
export function CSCartModal({ line, onClose }: { line: CartItem; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { id_shop: shopId, productimage } = line;
  const { fonts } = useBrandTheme(shopId);
  const [styles, frame] = [CSCartModalStyles(fonts), frameStyles(fonts)];
  const isTesting = ["SIT", "DEV"].includes(useConfigState().BUILD_MODE);
  const flow = flowOfLine(line);
  const { step } = useSelector(stateOf(SHIRT));

  const handleEditCustom = () => {
    onClose();
    buttonClick("edit customisation", "customization page", ADOBE_PAGE_CHANNEL.CART, {
      parentPage: ADOBE_PAGE_NAME.CART_PAGE,
    });
    dispatch(flow.slice.actions.setProductFromCart(line));
    reportStep(flow, flow.steps.length, line);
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
            <PriceLine row={line} styles={frame} style={frame.prices} />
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

const CSCartModalStyles = sheet(({ font2 }: Fonts) => ({
  top: { flexDirection: "row", gap: 14, marginBottom: 6 },
  picture: { width: 110, height: 165 },
  facts: { flex: 1, gap: 12 },
  name: { fontFamily: font2, fontSize: 15, color: themeColors.black },
}));
