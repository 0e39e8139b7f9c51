/*
 * Shows a row of swatches, the product on view first and its other colours after it. Pressing
 * another swatch opens that product through the opener the page supplies, or the usual one, and
 * then reports the click. The swatch pictures also come from the page's options, so the row can
 * serve pages that open products in their own way.
 */
import { ScrollView, Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import { openPDPScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { usePdpTheme } from "../../../theme/brandTheme";
import { type ProductRecord, shopOf } from "../../../utils/catalogue/product";
import { Block } from "../Block";
import { pdpColorSelectorStyles } from "../coupons/styles";
import { usePage } from "../page";

/** The colours in which the style is made. Each is a product of its own. */
export function PDPColorSelector() {
  const { pdpData, options } = usePage();
  const { selectedPdpApp } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const styles = pdpColorSelectorStyles(colors);
  const { openColour = openPDPScreen } = options;
  const { Color, ColorWayData = [] } = pdpData;
  // Stands after the hooks, so that their order stays the same between renders. A product without
  // a colour name gets no row, even if it has other colours.
  if (!Color) return null;

  const open = (colour: ProductRecord) => {
    // Without an id there is nothing to open, and no click is reported.
    if (!colour.ProductID) return;
    // A colour that names no shop is opened in the shop of the product on view.
    openColour(navigationRef, colour.ProductID, shopOf(colour) || shopOf(pdpData));
    // The route is read from the store at the press, so a change of route doesn't render the row
    // again.
    const { pageName, channel } = getCurrentPage(getState().CoreReducers.currentRouteName);
    buttonClick(ADOBE_LINK_NAME.PRODUCT_CLICK, pageName, channel, { pfm: "pdp" });
  };
  return (
    <Block style={styles.container}>
      <View style={styles.titleContainer}>
        <Text style={pdp_style.pdp.sizeSelectedLabel}>{`${UIStrings.COLOR}: `}</Text>
        <Text style={pdp_style.pdp.sizeSelectedValue}>{Color}</Text>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.flatList}
      >
        {[pdpData, ...ColorWayData].map((colour) => {
          // Ids may be numbers or strings. Compared as strings, 123 and "123" are the same
          // product, and its swatch is marked and can't be pressed.
          const isShown = String(colour.ProductID) === String(pdpData.ProductID);
          return (
            <Touch
              key={colour.ProductID}
              label={`${UIStrings.COLOR} ${colour.Color ?? ""}`}
              aria-selected={isShown}
              disabled={isShown}
              onPress={() => open(colour)}
              style={isShown ? styles.colorItemContainerActive : styles.colorItemContainer}
            >
              <Picture
                source={options.swatchOf(colour, selectedPdpApp)}
                style={styles.colorItemImage}
              />
            </Touch>
          );
        })}
      </ScrollView>
    </Block>
  );
}
