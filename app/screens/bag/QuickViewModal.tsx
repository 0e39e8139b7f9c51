/*
 * Shows a bag row's product in a bottom sheet, with its pictures in a sideways strip, brand, name,
 * larger prices and a button to the full product page. The sheet is visible for as long as it is
 * mounted, so the parent closes it by no longer rendering it when onClose is called.
 */
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ButtonHighlight } from "../../components/ButtonHighlight";
import { IconButton } from "../../components/IconButton";
import { Picture } from "../../components/Picture";
import { BottomSheet } from "../../components/Sheet";
import { AppConstants } from "../../config/appConstants";
import { themeFonts } from "../../theme/fonts";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { checkBrandRemoved } from "../../utils/brands";
import { getProductImagePath } from "../../utils/images";
import { shopOf } from "../../utils/product";
import { htmlDecode } from "../../utils/texts";
import type { CartItem } from "./cartRecords";
import { PriceLine } from "./PriceLine";
import { bagStyles } from "./styles";

/**
 * onClose is called for each way out, including the one to the product page. onProduct is called
 * only from the button and does the opening itself.
 */
type Props = { row: CartItem; onClose: () => void; onProduct: () => void };

/** A row's product, larger, with all its pictures. */
export function QuickViewModal({ row, onClose, onProduct }: Props) {
  // Pictures whose SFO is 0 are left out, be it the number or the text "0". A missing SFO becomes
  // NaN, which differs from 0, so that picture stays. A row without Media gives an empty strip.
  const images = (row.Media?.Images ?? []).filter(({ SFO }) => Number(SFO) !== 0);
  const header = (
    <IconButton icon="IC_CROSS" label="Close" onPress={onClose} style={styles.close} />
  );
  // Closes first, so the sheet doesn't remain over the product page. The parent's onProduct must
  // therefore not depend on the sheet still being open.
  const openProduct = () => {
    onClose();
    onProduct();
  };
  // Each picture is half of W wide, so about two fit side by side. The button is disabled for a
  // shop whose brand has been removed, though the rest of the sheet still shows.
  return (
    <BottomSheet visible onClose={onClose} header={header} dim={0.2}>
      <View style={styles.content}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
          {images.map(({ ID }) => (
            <Picture
              key={ID}
              source={getProductImagePath(row.id_product, ID, row.image_extension)}
              fit="stretch"
              style={[styles.picture, { width: W / 2 }]}
            />
          ))}
        </ScrollView>
        <Text style={bagStyles.brand}>{htmlDecode(row.brand)}</Text>
        {!!row.name && <Text style={styles.name}>{htmlDecode(row.name)}</Text>}
        <PriceLine row={row} isLarge />
        <ButtonHighlight
          label="View product details"
          disabled={checkBrandRemoved(shopOf(row))}
          onPress={openProduct}
          style={styles.button}
          textStyle={styles.label}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * aspectRatio is width divided by height, hence the inverted scale: with a scale of 1.5, a picture
 * 200 wide would be 300 high.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", paddingHorizontal: 16 },
  close: { alignSelf: "flex-end" },
  strip: { flexGrow: 0, alignSelf: "stretch", marginBottom: 20 },
  picture: { aspectRatio: 1 / AppConstants.PRODUCT_IMAGE_SCALE, marginEnd: 8 },
  name: {
    marginVertical: 8,
    fontFamily: themeFonts.heebo,
    fontSize: 18,
    textAlign: "center",
    color: themeColors.textBlack,
  },
  button: {
    marginTop: 16,
    marginBottom: 30,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColors.viewProductBorder,
  },
  label: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack },
});
