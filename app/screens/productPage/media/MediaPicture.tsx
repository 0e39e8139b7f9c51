import { StyleSheet, View } from "react-native";
import { Picture } from "../../../components/Picture";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { getProductImagePath } from "../../../utils/images";
import type { ProductImage, ProductRecord } from "../../../utils/product";

type Props = { product: ProductRecord; image: ProductImage; isFirst: boolean };

/** A large picture. Beneath lies the one that lists have shown already: it bridges loading and decoding. */
export function MediaPicture({ product: { ProductID, Name }, image, isFirst }: Props) {
  const { selectedPdpApp } = usePDPState();
  const { colors } = usePdpTheme();
  const address = (width?: number) =>
    getProductImagePath(ProductID, image.ID, image.Extension, selectedPdpApp, width);
  return (
    <View style={[styles.box, { backgroundColor: colors.productImageBackground }]}>
      <Picture source={address()} style={StyleSheet.absoluteFill} />
      <Picture
        source={address(1000)}
        priority={isFirst ? "high" : "normal"}
        label={Name}
        style={[StyleSheet.absoluteFill, styles.clear]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  clear: { backgroundColor: themeColors.transparent },
});
