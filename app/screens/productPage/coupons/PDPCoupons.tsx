import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { adobeLoadPopUp } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { ModalView } from "../../../components/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { whenIdle } from "../../../platform/idle";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { Block } from "../Block";
import { usePage } from "../page";
import { commonAnalytics } from "../reports";
import { couponClick, PDPCouponsItem } from "./PDPCouponsItem";

const { COUPON, MORE_OFFER } = UIStrings;

/** Reports once that there are offers; that somebody looked for some, always. */
function useCouponReports(isAny: boolean) {
  const { product } = usePage();
  const looked = useEffectEvent(() => commonAnalytics(product, "coupon onload", "pdp"));
  useEffect(() => looked(), []);
  useEffect(() => {
    if (!isAny) return;
    const { COUPON_POP_UP, PDP } = ADOBE_PAGE_NAME;
    whenIdle(() => adobeLoadPopUp(COUPON_POP_UP, PDP, ADOBE_PAGE_CHANNEL.PRODUCT));
  }, [isAny]);
}

/** The first offer that holds for the product, and the way to the others. */
export function PDPCoupons() {
  const { product } = usePage();
  const { productCouponList: coupons } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const [isOpen, setOpen] = useState(false);
  const [first] = coupons;
  useCouponReports(!!first);
  if (!first) return null;

  const showAll = () => {
    setOpen(true);
    commonAnalytics(product, "coupon more offers cta", "pdp");
    couponClick(MORE_OFFER);
  };
  return (
    <Block>
      <Text role="heading" style={pdp_style.pdp.couponSectionHeading}>
        {COUPON}
      </Text>
      <PDPCouponsItem couponData={first} pdpData={product} />
      {coupons.length > 1 && (
        <Text
          role="button"
          onPress={showAll}
          style={[
            styles.more,
            { color: colors.pdpMoreOffersText },
            pdp_style.pdpCoupons.moreOffersText,
          ]}
        >
          {MORE_OFFER}
        </Text>
      )}
      <ModalView visibility={isOpen} onChangeVisibility={setOpen} title={COUPON}>
        <ScrollView>
          <View style={styles.list}>
            {coupons.map((coupon, at) => (
              <PDPCouponsItem
                key={coupon.coupon_code ?? at}
                couponData={coupon}
                setModalVisibility={setOpen}
              />
            ))}
          </View>
        </ScrollView>
      </ModalView>
    </Block>
  );
}

const styles = StyleSheet.create({
  more: {
    alignSelf: "flex-end",
    marginTop: 12,
    paddingVertical: 4,
    fontSize: 16,
    lineHeight: 21,
    textDecorationLine: "underline",
  },
  list: { gap: 14, paddingHorizontal: 20, paddingBottom: 10 },
});
