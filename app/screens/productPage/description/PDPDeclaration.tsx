/*
 * Lists a product's declaration as rows of title and text inside a part that opens and closes. The
 * rows come from the product's own declaration or, failing that, from a fixed set of its fields.
 * HTML in a text is turned into plain text just before it is drawn.
 */
import { Text, View } from "react-native";
import { LinkedText } from "../../../components/texts/LinkedText";
import { UIStrings } from "../../../config/uiStrings";
import { usePdpTheme } from "../../../theme/brandTheme";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { htmlToPlainText } from "../../../utils/text/texts";
import { usePage } from "../page";
import { ProductDetailCollapsable } from "./ProductDetailCollapsable";
import { pdpDeclarationstyle as styles } from "./styles";

/** What the law wants told of a product that brings no declaration of its own. */
const FIELDS = [
  ["GenericNameOfProduct", UIStrings.PRODUCT_TYPE],
  ["NetQuantity_1", UIStrings.NET_QUANTITY],
  ["MonthAndYearOfManufacturer", UIStrings.MANUFACTURE_DATE],
  ["CountryOfOrigin", UIStrings.CountryOfOrigin],
  ["ManufacturerInfo", UIStrings.MANUFACTURE_BY],
  ["CustomerCareDetails", UIStrings.CUSTOMER_DETAIL],
] as const;

/**
 * The two sources are not mixed: a single entry in productDeclaration is enough to leave all of
 * FIELDS out.
 */
function declaration(pdpData: ProductRecord): [title: string, text: string][] {
  const own = Object.entries(pdpData.productDeclaration ?? {});
  if (own.length > 0) return own;
  return FIELDS.flatMap(([field, title]) => {
    const text = pdpData[field];
    // An empty array vanishes in flatMap, so a missing, empty or zero field makes no row, while a
    // quantity of 1 becomes the text "1".
    return text ? [[title, String(text)]] : [];
  });
}

export function PDPDeclaration() {
  const { declarationItemTitle, declarationItemDesc } = usePdpTheme().pdp_style.pdp;
  const rows = declaration(usePage().pdpData);
  // Without this an empty declaration would still show a title that opens onto nothing.
  if (rows.length === 0) return null;
  return (
    <ProductDetailCollapsable title={UIStrings.PRODUCT_DECLARATION}>
      {rows.map(([title, text]) => (
        <View key={title} style={styles.declarationItemContainer}>
          <Text style={[declarationItemTitle, styles.declarationItemTitle]}>{`${title} :`}</Text>
          <LinkedText
            text={htmlToPlainText(text)}
            style={[declarationItemDesc, styles.declarationItemDesc]}
          />
        </View>
      ))}
    </ProductDetailCollapsable>
  );
}
