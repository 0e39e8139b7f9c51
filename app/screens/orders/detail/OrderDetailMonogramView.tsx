/*
 * Lists the choices made for a personalised item beside its picture. `type` picks one of two sets,
 * shirt values or monogram values, and the same loop draws either as "label : value" rows. The
 * picture and the no-return marks follow the same choice.
 */
import { StyleSheet, Text, View } from "react-native";
import { NoReturnMarks } from "../../../components/madeToOrder/NoReturnMarks";
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { fontLabel } from "../../monogram/state/monogramFonts";
import { PersonalisedTag } from "../shared/PersonalisedTag";
import type { OrderListItem } from "../state/orderLine";
import { MonogramMarks } from "./MonogramPolicy";

/**
 * Lowering the text first is what tames all-capitals input: "NAVY BLUE" becomes "navy blue" and
 * then "Navy Blue". A hyphen starts a new word too, so "semi-slim" gives "Semi-Slim". The default
 * covers undefined, not null.
 */
const capitalised = (text = "") => text.toLowerCase().replace(/\b\w/g, (it) => it.toUpperCase());

/**
 * The keys are the labels on screen, and their order here is the order of the rows. Size skips
 * `capitalised`, which would turn "XL" into "Xl".
 */
const shirtValues = (line: OrderListItem) => ({
  Color: capitalised(line.ColorName),
  Collar: capitalised(line.productCollar),
  Size: line.size,
  Fit: capitalised(line.productFit),
});

/**
 * Initials are put in capitals throughout, whereas the font goes through `fontLabel` first and is
 * then capitalised.
 */
const monogramValues = (line: OrderListItem) => ({
  Monogram: capitalised(line.monogram_placement),
  Initials: line.monogram_initials?.toUpperCase(),
  "Font Style": capitalised(fontLabel(line.monogram_font)),
  Color: capitalised(line.monogram_color),
});

/** What the shopper chose for a monogrammed item or, with `type` "CUSTOM SELECTION", for a custom shirt. */
export function OrderDetailMonogramView({ data, type }: { data: OrderListItem; type?: string }) {
  // Anything other than the custom selection label, a missing `type` included, is treated as a
  // monogram.
  const isShirt = type === UIStrings.CUSTOM_SELECTION;
  const values = isShirt ? shirtValues(data) : monogramValues(data);
  // A monogrammed item shows its own preview, or the product picture if the preview's address is
  // empty. A shirt goes straight to the product picture. A value that is missing still keeps its
  // row, with nothing after the colon.
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <Picture
          source={(!isShirt && data.monogram_imageurl) || data.imagePath}
          fit="contain"
          style={styles.image}
        />
        <PersonalisedTag />
      </View>
      <View style={styles.values}>
        <Text style={[styles.text, styles.name]}>{data.ProductName}</Text>
        {isShirt && <Text style={styles.text}>Custom Selection</Text>}
        {Object.entries(values).map(([label, value]) => (
          <Text key={label} style={styles.text}>
            {`${label} : `}
            <Text style={styles.name}>{value}</Text>
          </Text>
        ))}
        {isShirt ? <NoReturnMarks isShort /> : <MonogramMarks />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 14 },
  left: { gap: 4 },
  image: { width: 150, height: 150, borderWidth: 1, borderColor: themeColors.faintGray },
  values: { flex: 1, gap: 2 },
  text: { fontFamily: themeFonts.heebo, fontSize: 13, color: themeColors.lightGray5 },
  name: { fontFamily: themeFonts.heebo_medium, color: themeColors.textBlack1 },
});
