import { StyleSheet, Text, View } from "react-native";
import { HtmlText } from "../../../components/HtmlText";
import { SvgUriView } from "../../../components/SvgUriView";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandState, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { htmlDecode } from "../../../utils/texts";
import { Block } from "../Block";
import { usePage } from "../page";
import { sellingPoints } from "../sellingPoints";
import { Part } from "./Part";
import { PDPDeclaration } from "./PDPDeclaration";
import { ProductDeliveryReturn } from "./ProductDeliveryReturn";
import { ProductDetailList } from "./ProductDetailList";

const { CARE_INSTRUCTIONS, PRODUCT_DESC } = UIStrings;

/** One storefront shows the text as it was set; the others keep to their own type. */
function Description({ html }: { html: string }) {
  const { selectedApp } = useBrandState();
  const { descriptionText } = usePdpTheme().pdp_style.pdp;
  return selectedApp === BrandConstants.BRAND_KEY_KELVO ? (
    <HtmlText
      html={html}
      baseStyle={[descriptionText, styles.html]}
      tagsStyles={{ h1: { fontFamily: descriptionText.fontFamily } }}
    />
  ) : (
    <Text style={descriptionText}>{htmlDecode(html)}</Text>
  );
}

function SellingPoints() {
  const { selectedPdpBrandConfig } = usePDPState();
  const { pdp } = usePdpTheme().pdp_style;
  return (
    <View style={styles.points}>
      {sellingPoints(usePage().product, selectedPdpBrandConfig.aem_key).map(({ text, icon }) => (
        <View key={text} style={styles.point}>
          <SvgUriView uri={icon} width={40} height={40} />
          <Text style={[pdp.uspItemName, styles.shrink]}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

function ProductCareInstruction() {
  const { WashCare } = usePage().product.Features ?? {};
  const { pdp } = usePdpTheme().pdp_style;
  if (!WashCare) return null;
  return (
    <Part>
      <Text role="heading" style={pdp.collapseSectionHeading}>
        {CARE_INSTRUCTIONS}
      </Text>
      <Text style={[pdp.featureItemValue, styles.care]}>{WashCare}</Text>
    </Part>
  );
}

/** Everything that is told about the product, in parts that lie side by side on the page. */
export function PDPDescription() {
  const { product, isScanned } = usePage();
  const { pdp } = usePdpTheme().pdp_style;
  return (
    <>
      <Block>
        {!!product.Description && (
          <>
            <Text role="heading" style={pdp.collapseSectionHeading}>
              {PRODUCT_DESC}
            </Text>
            <Description html={product.Description} />
          </>
        )}
        <SellingPoints />
      </Block>
      <ProductCareInstruction />
      <ProductDetailList />
      <PDPDeclaration />
      {!isScanned && <ProductDeliveryReturn />}
    </>
  );
}

const styles = StyleSheet.create({
  html: { fontSize: 14, lineHeight: 22 },
  points: { flexDirection: "row", flexWrap: "wrap", rowGap: 10, paddingTop: 10 },
  point: { width: "50%", flexDirection: "row", alignItems: "center", gap: 10, paddingEnd: 10 },
  shrink: { flexShrink: 1 },
  care: { paddingBottom: 14 },
});
