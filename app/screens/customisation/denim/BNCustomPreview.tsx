/*
 * Shows the finished jeans: a large picture, thumbnails that switch it, and a table of what was
 * chosen. The index of the picture on show is the only local state; the product and the picks come
 * from the flow's state.
 */
import { useState } from "react";
import { View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { NoReturnMarks } from "../../../components/madeToOrder/NoReturnMarks";
import { Picture } from "../../../components/media/Picture";
import { Details, Heading } from "../frame/parts";
import { frameStyles } from "../frame/styles";
import { addressOf, denimImages, imagesOf } from "../pictures";
import { JEANS } from "../state/flows";
import { useConfigurator } from "../state/useConfigurator";
import { denimStyles } from "./styles";

export function BNCustomPreview() {
  const { fonts, product, overAllFilters } = useConfigurator(JEANS);
  const styles = denimStyles(fonts);
  const [shown, setShown] = useState(0);
  // Has to stay below the hooks, which React needs in the same order at each render.
  if (!product) return null;
  const { patterned } = denimImages(product);
  // The patterned picture moves to the front, so index 0 shows it first. When it is the first
  // argument the comparison gives 0 - 1 = -1; for two other pictures it gives 0, which keeps their
  // order. The filter makes a new array, so the sort does not disturb the product's own.
  const images = imagesOf(product)
    .filter(({ SFO }) => SFO === 1)
    .sort((one, other) => Number(other === patterned) - Number(one === patterned));
  // Denim and pattern are read from the product, but the size only exists as the shopper's pick at
  // sizeStep.
  const rows = {
    Denim: product.Color,
    Size: overAllFilters[JEANS.sizeStep]?.key,
    Pattern: product.Features?.Pattern,
  };
  return (
    <>
      <Heading fonts={fonts} text="Your Customised jeans is ready!" />
      <Picture source={addressOf(product, images[shown])} fit="contain" style={styles.jeans} />
      <NoReturnMarks isShort style={frameStyles(fonts).marks} />
      <View style={styles.thumbnails}>
        {images.map((image, at) => (
          <Touch
            key={image.ID}
            label={`Picture ${at + 1}`}
            onPress={() => setShown(at)}
            style={[styles.thumbnail, at === shown && styles.chosen]}
          >
            <Picture source={addressOf(product, image, 160)} style={styles.fill} />
          </Touch>
        ))}
      </View>
      <Details fonts={fonts} product={product} rows={rows} />
    </>
  );
}
