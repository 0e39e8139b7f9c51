/*
 * Shows one row's product in a bottom sheet: its pictures side by side in a horizontal scroller,
 * then brand, name, prices and a button to the product page. All of it comes from the row that is
 * passed in, so nothing is fetched for the texts. The sheet is visible while mounted, and both the
 * cross and the button go through `onClose`.
 */
import { ScrollView, Text, View } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { IconButton } from "../../../components/buttons/IconButton";
import { Picture } from "../../../components/media/Picture";
import { BottomSheet } from "../../../components/overlays/Sheet";
import { AppConstants } from "../../../config/appConstants";
import { W } from "../../../theme/metrics";
import { checkBrandRemoved } from "../../../utils/brands";
import { getProductImagePath } from "../../../utils/catalogue/images";
import { shopOf } from "../../../utils/catalogue/product";
import { htmlDecode } from "../../../utils/text/texts";
import type { CartItem } from "../state/cartRecords";
import { PriceLine } from "./PriceLine";
import { quickViewModalstyles as styles } from "./styles";

type Props = { item: CartItem; onClose: () => void; onProductClick: () => void };

/** A row's product, larger, with all its pictures. */
export function QuickViewModal({ item, onClose, onProductClick }: Props) {
  // Leaves out pictures whose SFO is 0, "0" or null, as `Number` makes 0 of each. A picture
  // without the field gives NaN, which isn't 0, and stays. A row without `Media` ends up with an
  // empty scroller.
  const images = (item.Media?.Images ?? []).filter(({ SFO }) => Number(SFO) !== 0);
  // With W at 400 a picture is 200 wide, and 200 times the scale high.
  const size = { width: W / 2, height: (W / 2) * AppConstants.PRODUCT_IMAGE_SCALE };
  const header = (
    <View style={styles.closeContainer}>
      <IconButton icon="IC_CROSS" label="Close" onPress={onClose} />
    </View>
  );
  // Closing first takes the sheet away before the product page opens. The parent's click handler
  // holds the row itself, so clearing the viewed row loses nothing.
  const openProduct = () => {
    onClose();
    onProductClick();
  };
  return (
    <BottomSheet visible onClose={onClose} header={header} dim={0.2}>
      <View style={styles.Modal}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={{ alignSelf: "stretch" }}
        >
          {images.map(({ ID }) => (
            <Picture
              key={ID}
              source={getProductImagePath(item.id_product, ID, item.image_extension)}
              fit="stretch"
              style={[styles.productImage, size]}
            />
          ))}
        </ScrollView>
        <Text style={styles.title}>{htmlDecode(item.brand)}</Text>
        {!!item.name && <Text style={styles.productDescription}>{htmlDecode(item.name)}</Text>}
        <PriceLine row={item} styles={styles} style={styles.priceeContainer} isQuickView />
        <ButtonHighlight
          label="View product details"
          disabled={checkBrandRemoved(shopOf(item))}
          onPress={openProduct}
          style={styles.btn}
          textStyle={styles.txt}
        />
      </View>
    </BottomSheet>
  );
}
