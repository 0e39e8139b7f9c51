import { Picture } from "../../../components/media/Picture";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { getProductImagePath } from "../../../utils/catalogue/images";
import type { ProductImage, ProductRecord } from "../../../utils/catalogue/product";

type Props = { product: ProductRecord; image: ProductImage; isFirst: boolean };

/** A product's picture in the width that lists show too, so that the first one is there at once. */
export function MediaPicture({ product: { ProductID, Name }, image, isFirst }: Props) {
  const { selectedPdpApp } = usePDPState();
  const { colors } = usePdpTheme();
  return (
    <Picture
      source={getProductImagePath(ProductID, image.ID, image.Extension, selectedPdpApp)}
      priority={isFirst ? "high" : "normal"}
      label={Name}
      style={{ flex: 1, backgroundColor: colors.productImageBackground }}
    />
  );
}
