import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { Icon } from "../../../components/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { getBrandNameByKey } from "../../../utils/brands";
import { htmlDecode } from "../../../utils/texts";
import { usePage } from "../page";
import { ProductDetailCollapsable } from "./ProductDetailCollapsable";

const { DELIVERY, DELIVERY_RETURN, NON_RETURNABLE, RETURN } = UIStrings;
const ICON = 32;
/** Brands whose texts stand below the title; elsewhere they begin at the edge. */
const INDENTED = ["gr", "bn"];

type HeadedProps = { icon: IconName; title: string; children: ReactNode };

function Headed({ icon, title, children }: HeadedProps) {
  const { selectedPdpApp = "" } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  return (
    <View style={styles.headed}>
      <View style={styles.head}>
        <Icon name={icon} size={ICON} color={colors.pdpReturnHeadIcon} />
        <Text style={[{ color: colors.pdpReturnHeadText }, pdp_style.pdp.returnItemTitle]}>
          {title}
        </Text>
      </View>
      <View style={INDENTED.includes(selectedPdpApp) && styles.indented}>{children}</View>
    </View>
  );
}

const openPolicy = () =>
  NavigationService.navigate(navigationRef, ROUTE_NAMES.RETURN_CANCEL_POLICY);

/** How the product comes, and how it goes back. */
export function ProductDeliveryReturn() {
  const { IsReturnable, deliveryContent } = usePage().product;
  const { selectedPdpApp } = usePDPState();
  const { returnItemDesc, returnItemDescBold, returnItemDescLink } = usePdpTheme().pdp_style.pdp;
  const { delivery = {}, Returns = {} } = deliveryContent ?? {};
  const hasDelivery = Object.keys(delivery).length > 0;
  const hasReturns = Object.keys(Returns).length > 0;
  if (!hasDelivery && !hasReturns) return null;

  const isReturnable = IsReturnable === 1;
  const { msg1, msg2, msg3, msg4 } = delivery;
  const rules = (Returns.msg1 ?? "").replace("{BRAND_NAME}", getBrandNameByKey(selectedPdpApp));
  return (
    <ProductDetailCollapsable title={isReturnable ? DELIVERY_RETURN : RETURN}>
      {hasDelivery && (
        <Headed icon="IC_PDP_DELIVERY" title={DELIVERY}>
          {[msg1, msg2, msg3, msg4].map(
            (text, at) =>
              !!text && (
                <Text key={text} style={[returnItemDesc, at % 2 === 0 && returnItemDescBold]}>
                  {text}
                </Text>
              ),
          )}
        </Headed>
      )}
      {hasDelivery && hasReturns && <View style={styles.line} />}
      {hasReturns && (
        <Headed icon="IC_RETURN_CANCEL_POLICY" title={RETURN}>
          <Text style={returnItemDesc}>{isReturnable ? htmlDecode(rules) : NON_RETURNABLE}</Text>
          {isReturnable && !!Returns.msg4 && (
            <Text
              role="link"
              onPress={openPolicy}
              style={[returnItemDesc, returnItemDescLink, styles.link]}
            >
              {Returns.msg4}
            </Text>
          )}
        </Headed>
      )}
    </ProductDetailCollapsable>
  );
}

const styles = StyleSheet.create({
  headed: { paddingVertical: 4 },
  head: { flexDirection: "row", alignItems: "center", gap: 10 },
  indented: { paddingStart: ICON + 10 },
  line: { height: 1, marginVertical: 8, backgroundColor: themeColors.lightGray2 },
  link: { color: themeColors.black, textDecorationLine: "underline" },
});
