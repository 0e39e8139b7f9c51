/*
 * Lets the shopper pick a size of the chosen denim, either from the boxes or in the size chart.
 * Both ways end in the same select call with an option made from the size's name. The chart reads
 * its data from the product page's state, which useSizeGuide fills; its link appears once a size
 * is chosen.
 */
import { useState } from "react";
import { Text } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { useAppDispatch } from "../../../store/accessors";
import { isInStock } from "../../../utils/catalogue/product";
import { SizeChartModal } from "../../productPage/sizes/SizeChartModal";
import { setSelectedUserSize } from "../../productPage/state/pdpSlice";
import { Heading, SizeBoxes } from "../frame/parts";
import { addressOf, denimImages } from "../pictures";
import { JEANS, option } from "../state/flows";
import { useConfigurator } from "../state/useConfigurator";
import { denimStyles } from "./styles";
import { useSizeGuide } from "./useSizeGuide";

export function BNCustomSize() {
  const dispatch = useAppDispatch();
  const { fonts, product, shopId, chosen, select } = useConfigurator(JEANS);
  const styles = denimStyles(fonts);
  const [showsChart, setShowsChart] = useState(false);
  useSizeGuide(product, shopId);
  // Comes after useSizeGuide, since a return before a hook would change the number of hooks
  // between renders.
  if (!product) return null;

  // Sizes out of stock get no box. The chart is given the whole product, so a size confirmed there
  // is checked for stock again before it is selected.
  const sizes = product.Sizes.filter(isInStock).map(({ Name }) => option(Name));
  const viewSizeChart = () => {
    // The chosen size is put into the product page's state before the chart opens, so both start
    // from the same size.
    dispatch(setSelectedUserSize({ Name: chosen?.key }));
    setShowsChart(true);
  };
  return (
    <>
      <Picture
        source={addressOf(product, denimImages(product).plain)}
        fit="contain"
        style={styles.jeans}
      />
      <Heading fonts={fonts} text="SELECT SIZE:" />
      <SizeBoxes fonts={fonts} look="jeans" sizes={sizes} chosen={chosen} onChoose={select} />
      {chosen && (
        <Touch onPress={viewSizeChart} style={styles.chartLink}>
          <Icon name="IC_SIZE_CHART" />
          <Text style={[styles.caption, styles.underlined]}>VIEW SIZE CHART</Text>
        </Touch>
      )}
      <SizeChartModal
        pdpData={product}
        visibility={showsChart}
        onChangeVisibility={setShowsChart}
        onlyConfirms
        isQuiet
        _onAddtoBag={(size) => isInStock(size) && select(option(size.Name))}
      />
    </>
  );
}
