/*
 * Shows the first coupon as a card on the page and, when there are more, a link to a sheet that
 * lists them with the first one included. The coupons come from the store, the product from the
 * page. Reporting is kept in a hook that runs before the early return, so the look for offers is
 * reported even when none are found.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, Text } from "react-native";
import { adobeLoadPopUp } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { whenIdle } from "../../../platform/idle";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { Block } from "../Block";
import { usePage } from "../page";
import { useCommonAnalytics } from "../reports";
import { couponClick, PDPCouponsItem } from "./PDPCouponsItem";
import { pdpCouponsStyles } from "./styles";

const { COUPON, MORE_OFFER } = UIStrings;

/** Reports that offers were looked for and, if there are any, that they show. */
function useCouponReports(isAny: boolean) {
  const { pdpData, options } = usePage();
  const commonAnalytics = useCommonAnalytics();
  // An effect event reads the product of the latest render, so the effect can keep an empty
  // dependency list and not report again when the product data changes.
  const looked = useEffectEvent(() => commonAnalytics(pdpData, "coupon onload", "pdp"));
  useEffect(() => looked(), []);
  const { isFull } = options.reports;
  // Coupons may arrive after the first render. The effect runs again when `isAny` turns true, and
  // the report then waits for an idle moment.
  useEffect(() => {
    if (!isAny || !isFull) return;
    const { COUPON_POP_UP, PDP } = ADOBE_PAGE_NAME;
    whenIdle(() => adobeLoadPopUp(COUPON_POP_UP, PDP, ADOBE_PAGE_CHANNEL.PRODUCT));
  }, [isAny, isFull]);
}

/** The first offer that holds for the product, and the way to the others. */
export function PDPCoupons() {
  const { pdpData } = usePage();
  const { productCouponList: coupons } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const [isOpen, setOpen] = useState(false);
  const commonAnalytics = useCommonAnalytics();
  // Undefined for an empty list, which the code below takes as no offers.
  const [first] = coupons;
  useCouponReports(!!first);
  if (!first) return null;
  const styles = pdpCouponsStyles(colors);

  // The press is reported twice, once with the product and once as a click on the coupon pop-up.
  const showAll = () => {
    setOpen(true);
    commonAnalytics(pdpData, "coupon more offers cta", "pdp");
    couponClick(MORE_OFFER);
  };
  return (
    <Block style={styles.container}>
      <Text role="heading" style={pdp_style.pdp.couponSectionHeading}>
        {COUPON}
      </Text>
      <PDPCouponsItem couponData={first} pdpData={pdpData} />
      {coupons.length > 1 && (
        <Touch onPress={showAll} hitSlop={10} style={styles.moreOffersView}>
          <Text style={[styles.moreOffersText, pdp_style.pdpCoupons.moreOffersText]}>
            {MORE_OFFER}
          </Text>
        </Touch>
      )}
      <ModalView visibility={isOpen} onChangeVisibility={setOpen} title={COUPON}>
        <ScrollView contentContainerStyle={styles.modalContainer}>
          {coupons.map((coupon, at) => (
            <PDPCouponsItem
              key={coupon.coupon_code ?? at}
              couponData={coupon}
              setModalVisibility={setOpen}
            />
          ))}
        </ScrollView>
      </ModalView>
    </Block>
  );
}
