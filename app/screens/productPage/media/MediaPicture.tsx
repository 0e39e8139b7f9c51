import { StyleSheet, View } from "react-native";
import { Picture } from "../../../components/Picture";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { getProductImagePath } from "../../../utils/images";
import type { ProductImage, ProductRecord } from "../../../utils/product";

type Props = { product: ProductRecord; image: ProductImage; isFirst: boolean };

/** A large picture; until it comes, the one that lists have shown already. */
export function MediaPicture({ product: { ProductID, Name }, image, isFirst }: Props) {
  const { selectedPdpApp } = usePDPState();
  const { colors } = usePdpTheme();
  const address = (width?: number) =>
    getProductImagePath(ProductID, image.ID, image.Extension, selectedPdpApp, width);
  return (
    <View style={[styles.box, { backgroundColor: colors.productImageBackground }]}>
      <Picture
        source={address(1000)}
        placeholder={<Picture source={address()} style={StyleSheet.absoluteFill} />}
        priority={isFirst ? "high" : "normal"}
        label={Name}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1 } });
