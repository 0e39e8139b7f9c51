import { ScrollView, StyleSheet, Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { Picture } from "../../../components/Picture";
import { Touch } from "../../../components/Touch";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { openPDPScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { type ProductRecord, shopOf } from "../../../utils/product";
import { Block } from "../Block";
import { usePage } from "../page";

/** The colours in which the style is made. Each is a product of its own. */
export function PDPColorSelector() {
  const { product, options } = usePage();
  const { selectedPdpApp } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const { Color, ColorWayData = [] } = product;
  if (!Color) return null;

  const open = (colour: ProductRecord) => {
    if (!colour.ProductID) return;
    openPDPScreen(navigationRef, colour.ProductID, shopOf(colour) || shopOf(product));
    const { pageName, channel } = getCurrentPage(getState().CoreReducers.currentRouteName);
    buttonClick(ADOBE_LINK_NAME.PRODUCT_CLICK, pageName, channel, { pfm: "pdp" });
  };
  return (
    <Block style={styles.block}>
      <Text style={styles.title}>
        <Text style={pdp_style.pdp.sizeSelectedLabel}>{`${UIStrings.COLOR}: `}</Text>
        <Text style={pdp_style.pdp.sizeSelectedValue}>{Color}</Text>
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View style={styles.row}>
          {[product, ...ColorWayData].map((colour) => {
            const isShown = String(colour.ProductID) === String(product.ProductID);
            return (
              <Touch
                key={colour.ProductID}
                label={`${UIStrings.COLOR} ${colour.Color ?? ""}`}
                aria-selected={isShown}
                disabled={isShown}
                onPress={() => open(colour)}
                style={[styles.frame, isShown && { borderColor: colors.pdpColorBorderActive }]}
              >
                <Picture
                  source={options.swatchOf(colour, selectedPdpApp)}
                  style={[styles.picture, { backgroundColor: colors.productImageBackground }]}
                />
              </Touch>
            );
          })}
        </View>
      </ScrollView>
    </Block>
  );
}

const WIDTH = 70;
const styles = StyleSheet.create({
  block: { paddingHorizontal: 0 },
  title: { marginHorizontal: 20, marginBottom: 10 },
  row: { flexDirection: "row", gap: 8, paddingHorizontal: 20 },
  frame: {
    width: WIDTH,
    borderWidth: 2,
    borderRadius: 5,
    borderColor: themeColors.white,
    overflow: "hidden",
  },
  picture: { width: "100%", height: WIDTH * AppConstants.PRODUCT_IMAGE_SCALE },
});
