/*
 * Puts together what the product page tells about a product, from the description text down to
 * delivery and returns. Product data and page options come from usePage, the look of the texts
 * from the brand's theme. Care, attributes, declaration and delivery return nothing when they have
 * no data, so the component at the end decides mainly on order and on what the page's options or a
 * scanned product rule out.
 */
import { Text, View } from "react-native";
import { SvgUriView } from "../../../components/media/SvgUriView";
import { TnCHtmlText } from "../../../components/texts/TnCHtmlText";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandState, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { htmlDecode } from "../../../utils/text/texts";
import { Block } from "../Block";
import { usePage } from "../page";
import { sellingPoints } from "../sellingPoints";
import { PDPDeclaration } from "./PDPDeclaration";
import { ProductDeliveryReturn } from "./ProductDeliveryReturn";
import { ProductDetailList } from "./ProductDetailList";
import {
  pdpDescriptionStyles,
  productDetailCollapsableStyle,
  productDetailListstyle,
} from "./styles";

const { CARE_INSTRUCTIONS, PRODUCT_DESC } = UIStrings;

/** One storefront shows the text as it was set; the others keep to their own type. */
function Description({ html }: { html: string }) {
  // The choice goes by selectedApp of the brand state, not by the selectedPdpApp that the delivery
  // part reads.
  const { selectedApp } = useBrandState();
  const { descriptionText } = usePdpTheme().pdp_style.pdp;
  // The HTML view takes only these two from the theme and has its size and line height fixed
  // below; the plain text takes the whole style.
  const { fontFamily, color } = descriptionText;
  return selectedApp === BrandConstants.BRAND_KEY_KELVO ? (
    <TnCHtmlText
      html={html}
      fontFamily={fontFamily}
      textColor={color}
      fontSize={14}
      lineHeight={22}
      from="pdp"
    />
  ) : (
    <Text style={descriptionText}>{htmlDecode(html)}</Text>
  );
}

/**
 * Cells are half as wide as the row and wrap, so the points stand in pairs. The text is the key of
 * its cell and has to be unique among the points. flexShrink lets a long text wrap beside its icon
 * instead of running out of the cell.
 */
function SellingPoints() {
  const { selectedPdpBrandConfig } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  const styles = pdpDescriptionStyles;
  return (
    <View style={styles.flatList}>
      {sellingPoints(usePage().pdpData, selectedPdpBrandConfig.aem_key).map(({ text, icon }) => (
        <View key={text} style={styles.uspItemContainer}>
          <SvgUriView uri={icon} {...styles.uspItemImage} />
          <Text style={[pdp.uspItemName, { flexShrink: 1 }]}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Borrows the container, heading and divider of the collapsible parts so that it lines up with
 * them, but its text is always open.
 */
function ProductCareInstruction() {
  // The fallback to an empty object lets a product without Features reach the check below instead
  // of failing here.
  const { WashCare } = usePage().pdpData.Features ?? {};
  const { pdp } = usePdpTheme().pdp_style;
  const styles = productDetailCollapsableStyle();
  if (!WashCare) return null;
  return (
    <>
      <View style={productDetailListstyle().divider} />
      <View style={styles.container}>
        <Text role="heading" style={pdp.collapseSectionHeading}>
          {CARE_INSTRUCTIONS}
        </Text>
        <Text style={[pdp.featureItemValue, styles.body]}>{WashCare}</Text>
      </View>
    </>
  );
}

/** Everything that is told about the product, in parts that lie side by side on the page. */
export function PDPDescription() {
  const { pdpData, isQrProduct, options } = usePage();
  const { pdp } = usePdpTheme().pdp_style;
  // The double negation matters for an empty description: a bare string must not end up among a
  // View's children, as React Native wants text inside Text.
  return (
    <>
      <Block style={pdpDescriptionStyles.container}>
        {!!pdpData.Description && (
          <>
            <Text role="heading" style={pdp.collapseSectionHeading}>
              {PRODUCT_DESC}
            </Text>
            <Description html={pdpData.Description} />
          </>
        )}
        <SellingPoints />
      </Block>
      {options.hasCare && <ProductCareInstruction />}
      <ProductDetailList />
      <PDPDeclaration />
      {!isQrProduct && <ProductDeliveryReturn />}
    </>
  );
}
