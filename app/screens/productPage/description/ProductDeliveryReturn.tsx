/*
 * Tells how a product is delivered and whether and how it can go back, using the deliveryContent
 * that comes with the product. Delivery and returns are two halves under the same kind of heading,
 * an icon beside a title. The page's options can bring a ReturnNotice that takes the place of the
 * returns half.
 */
import type { ReactNode } from "react";
import { type StyleProp, Text, type TextStyle, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { getBrandNameByKey } from "../../../utils/brands";
import { htmlDecode } from "../../../utils/text/texts";
import { usePage } from "../page";
import { ProductDetailCollapsable } from "./ProductDetailCollapsable";
import { pdpProductDeliveryStyles } from "./styles";

const { DELIVERY, DELIVERY_RETURN, NON_RETURNABLE, RETURN } = UIStrings;
/**
 * Headed indents by this plus 10, the gap between icon and title in the styles. The resulting 42
 * puts the texts right below the title, so the three values have to change together.
 */
const ICON = 32;
/** Brands whose texts stand below the title; elsewhere they begin at the edge. */
const INDENTED = ["gr", "bn"];

/**
 * Brand and colours both shape these styles, so the two components below get them through this one
 * hook. The default is there because selectedPdpApp may be undefined and the sheet takes a string.
 */
function useStyles() {
  const { selectedPdpApp = "" } = usePDPState();
  const { colors } = usePdpTheme();
  return pdpProductDeliveryStyles(selectedPdpApp, colors);
}

type HeadedProps = { icon: IconName; title: string; children: ReactNode };

/**
 * For brands outside INDENTED the style expression is false, which React Native ignores.
 */
function Headed({ icon, title, children }: HeadedProps) {
  const { selectedPdpApp = "" } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const styles = useStyles();
  return (
    <>
      <View style={styles.returnItemContainer}>
        <Icon name={icon} size={ICON} color={colors.pdpReturnHeadIcon} />
        <Text style={[pdp_style.pdp.returnItemTitle, styles.return]}>{title}</Text>
      </View>
      <View style={INDENTED.includes(selectedPdpApp) && { paddingStart: ICON + 10 }}>
        {children}
      </View>
    </>
  );
}

export const openPolicy = () =>
  NavigationService.navigate(navigationRef, ROUTE_NAMES.RETURN_CANCEL_POLICY);

/** How the product comes, and how it goes back. */
export function ProductDeliveryReturn() {
  const {
    pdpData,
    options: { ReturnNotice },
  } = usePage();
  const { IsReturnable, deliveryContent } = pdpData;
  const { selectedPdpApp } = usePDPState();
  const { returnItemDesc, returnItemDescBold, returnItemDescLink } = usePdpTheme().pdp_style.pdp;
  const styles = useStyles();
  // A missing deliveryContent, or a missing half of it, becomes an empty object, so that the keys
  // can be counted and the messages read without further checks.
  const { delivery = {}, Returns = {} } = deliveryContent ?? {};
  const hasDelivery = Object.keys(delivery).length > 0;
  const hasReturns = Object.keys(Returns).length > 0;
  // A ReturnNotice alone doesn't keep this part on the page; at least one half must have content.
  if (!hasDelivery && !hasReturns) return null;

  // The comparison is strict: a missing flag, 0 or true all lead to the text for products that
  // can't be returned.
  const isReturnable = IsReturnable === 1;
  const bold = [returnItemDesc, returnItemDescBold];
  // Pairs of text and look in the order in which they are drawn, bold lines taking turns with
  // plain ones. Missing or empty messages are skipped when the list is drawn, and the text serves
  // as key, so no two should be equal.
  const notes = [
    [delivery.msg1, bold],
    [delivery.msg2, [returnItemDesc, styles.collectionStre]],
    [delivery.msg3, bold],
    [delivery.msg4, [returnItemDesc, styles.standardDelivery]],
  ] satisfies [text?: string, look?: StyleProp<TextStyle>][];
  // A missing message becomes an empty string so that replace can run. With a string as pattern
  // only the first {BRAND_NAME} is filled in. The name goes in before htmlDecode, which therefore
  // works on it too.
  const rules = (Returns.msg1 ?? "").replace("{BRAND_NAME}", getBrandNameByKey(selectedPdpApp));
  return (
    <ProductDetailCollapsable title={isReturnable ? DELIVERY_RETURN : RETURN}>
      {hasDelivery && (
        <View style={styles.delivery}>
          <Headed icon="IC_PDP_DELIVERY" title={DELIVERY}>
            {notes.map(
              ([text, look]) =>
                !!text && (
                  <Text key={text} style={look}>
                    {text}
                  </Text>
                ),
            )}
          </Headed>
        </View>
      )}
      {hasDelivery && (hasReturns || ReturnNotice) && <View style={styles.listSeparator} />}
      {ReturnNotice && <ReturnNotice />}
      {!ReturnNotice && hasReturns && (
        <View style={styles.returndelivery}>
          <Headed icon="IC_RETURN_CANCEL_POLICY" title={RETURN}>
            <Text style={returnItemDesc}>{isReturnable ? htmlDecode(rules) : NON_RETURNABLE}</Text>
            {isReturnable && !!Returns.msg4 && (
              <Text
                role="link"
                onPress={openPolicy}
                style={[returnItemDesc, returnItemDescLink, styles.returnItemDescLink]}
              >
                {Returns.msg4}
              </Text>
            )}
          </Headed>
        </View>
      )}
    </ProductDetailCollapsable>
  );
}
