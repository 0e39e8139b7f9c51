/*
 * Draws what the customisation screens show inside their frame: a heading, a row of size boxes in
 * a shirt or a jeans look, and a table of choices with the price. Nothing here keeps state. Each
 * piece gets its fonts and data from the caller and turns the fonts into styles through
 * frameStyles. A tapped size goes out through onChoose, and the box fills only when the caller
 * hands that size back as chosen.
 */
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import type { Fonts } from "../../../components/madeToOrder/look";
import { themeColors } from "../../../theme/palette";
import { capitalizeWords } from "../../../utils/text/texts";
import { PriceLine } from "../../bag/rows/PriceLine";
import type { CustomProduct, Option } from "../state/readers";
import { frameStyles } from "./styles";

export const Heading = ({ fonts, text }: { fonts: Fonts; text: string }) => (
  <Text role="heading" style={frameStyles(fonts).heading}>
    {text}
  </Text>
);

const { black, white, brightyellow, bn_night_blue, gray1 } = themeColors;
/**
 * An open box takes its border from line. The chosen one takes border and background from fill,
 * and its text from ink.
 */
const SIZE_LOOKS = {
  shirt: { line: black, fill: black, ink: white, borderRadius: 0 },
  jeans: { line: gray1, fill: brightyellow, ink: bn_night_blue, borderRadius: 5 },
};

type SizesProps = {
  fonts: Fonts;
  look: keyof typeof SIZE_LOOKS;
  sizes: Option[];
  chosen?: Option;
  onChoose: (size: Option) => void;
};

export function SizeBoxes({ fonts, look, sizes, chosen, onChoose }: SizesProps) {
  const styles = frameStyles(fonts);
  const { line, fill, ink, borderRadius } = SIZE_LOOKS[look];
  return (
    <View role="radiogroup" style={styles.sizes}>
      {sizes.map((size) => {
        // Compared by key, since the chosen option need not be the same object as the one in the
        // list.
        const isChosen = size.key === chosen?.key;
        const box = isChosen ? { borderColor: fill, backgroundColor: fill } : { borderColor: line };
        return (
          <Touch
            key={size.key}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(size)}
            style={[styles.size, box, { borderRadius }]}
          >
            <Text style={[styles.sizeText, isChosen && { color: ink }]}>{size.key}</Text>
          </Touch>
        );
      })}
    </View>
  );
}

type DetailsProps = {
  fonts: Fonts;
  product: CustomProduct;
  /**
   * An undefined value still gets its row, with the name beside it. Rows appear in the order in
   * which the caller wrote the keys.
   */
  rows: Record<string, string | undefined>;
};

/** What a preview says of its product: the choices by their names, and the price. */
export function Details({ fonts, product: { Price, SellingPrice, Discount }, rows }: DetailsProps) {
  const styles = frameStyles(fonts);
  const percent = Discount?.Amount ?? 0;
  // With a Discount of 20, a Price of 2000 and a SellingPrice of 1600, the row gets 2000 and 1600.
  // Without a discount both are 1600, whatever Price says.
  const prices = {
    mrpproductPrice: percent > 0 ? (Price ?? SellingPrice) : SellingPrice,
    totalproductprice: SellingPrice,
    reduction_percent: percent,
  };
  return (
    <View style={styles.details}>
      {Object.entries(rows).map(([name, value]) => (
        <View key={name} style={styles.detail}>
          <Text style={styles.detailName}>{name}</Text>
          <Text style={styles.detailValue}>{capitalizeWords(value)}</Text>
        </View>
      ))}
      <View style={styles.detail}>
        <Text style={styles.detailName}>Price</Text>
        <PriceLine row={prices} styles={styles} style={styles.prices} />
      </View>
    </View>
  );
}
