/*
 * Draws one coupon card with its title, price, saving, terms, code and a link to the products it
 * holds for. What differs between pages, such as the field used as title and the way presses are
 * reported, is read from the page's options. The brand's record supplies the site that the
 * collection link is checked against and also decides the ink of the card. The handlers that leave
 * the page close the surrounding sheet first, if there is one.
 */
import { Text, View } from "react-native";
import { adobeClickPopUp } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { Icon } from "../../../components/media/Icon";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { openCouponTnCScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { usePdpTheme } from "../../../theme/brandTheme";
import { rupeesOrZero } from "../../../utils/catalogue/prices";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { copyTextToClipboard } from "../../../utils/device/contact";
import { usePage } from "../page";
import { pageClick, useCommonAnalytics } from "../reports";
import type { EligiblePromotion } from "../state/pdpSlice";
import { collectionLink } from "./collectionLink";
import { pdpCouponsStyles } from "./styles";

const { COPY_COUPON_CODE, ELLIGIBLE_PRODUCT, SAVE, TERM_CONDITION } = UIStrings;

/** A press on something of a coupon, for page analytics. */
export function couponClick(linkName: string, popUp: string = ADOBE_PAGE_NAME.COUPON_POP_UP) {
  // Read from the store at the moment of the press, so this also works outside a component.
  const { pageName, channel } = getCurrentPage(getState().CoreReducers.currentRouteName);
  adobeClickPopUp(popUp, pageName, channel, {}, linkName);
}

/**
 * PDPCoupons gives `pdpData` to the card on the page and `setModalVisibility` to the cards in the
 * sheet, so either may be missing.
 */
type Props = {
  couponData: EligiblePromotion;
  /** Named in the report that the code was copied. */
  pdpData?: ProductRecord;
  /** Closes the sheet that the card lies in, before another page opens. */
  setModalVisibility?: (visible: boolean) => void;
};

/** One offer, with its code to be copied. */
export function PDPCouponsItem({ couponData, pdpData = {}, setModalVisibility }: Props) {
  const commonAnalytics = useCommonAnalytics();
  const { options } = usePage();
  const { selectedPdpApp, selectedPdpBrandConfig } = usePDPState();
  const { brandName, shop_id, host_url } = selectedPdpBrandConfig;
  const { colors, pdp_style } = usePdpTheme();
  const look = pdp_style.pdpCoupons;
  // The brand goes along because the ink depends on its `shop_id`.
  const styles = pdpCouponsStyles(colors, selectedPdpBrandConfig);
  const { coupon_code = "", offer_description, product_price, product_offer_savings } = couponData;
  // Undefined when the coupon has no collection address or when that leads to another origin than
  // `host_url`; the link is then left out. A bare path such as "/sale" is resolved against
  // `host_url` and passes.
  const collection = collectionLink(host_url, couponData.collection_url);

  // In the sheet no product was given, so the first report gets an empty record.
  const copy = () => {
    commonAnalytics(pdpData, "coupon copy cta");
    copyTextToClipboard(coupon_code);
    couponClick(COPY_COUPON_CODE);
  };
  const openTerms = () => {
    // Does nothing on the page itself, where no setter is passed.
    setModalVisibility?.(false);
    openCouponTnCScreen(navigationRef, coupon_code, brandName, shop_id);
    // Whichever reporter is picked gets the link name alone, so `couponClick` falls back to the
    // coupon pop-up as its place.
    (options.coupons.areTermsInPopUp ? couponClick : pageClick)(TERM_CONDITION);
  };
  const openCollection = () => {
    setModalVisibility?.(false);
    // `collection` is set here, since the link that calls this is rendered only with one.
    handleAEMNavigation(navigationRef, collection);
    // If the options name no products page, the default of `couponClick` applies.
    couponClick(ELLIGIBLE_PRODUCT, options.coupons.productsPage);
  };
  // The `!!` before price and saving matters: a saving of 0 would otherwise be rendered as a bare
  // number outside a Text, which React Native rejects. The terms link lies inside the
  // description's Text, so it flows on in the same line. In the style arrays the theme's entry
  // comes last and wins over the card's own.
  return (
    <Gradient
      colors={colors.pdpCouponBg}
      angle={colors.pdpCouponBgAngle}
      style={[styles.cardView, look.cardView]}
    >
      <View style={styles.saveContainer}>
        <Text style={[styles.buyNow, look.buyNow]}>
          {couponData[options.coupons.title]}
          {!!product_price && (
            <Text style={[styles.price, look.price]}>{` ${rupeesOrZero(product_price, 2)}`}</Text>
          )}
        </Text>
        {!!product_offer_savings && (
          <Text style={[styles.saveAmount, look.saveAmount]}>
            {`${SAVE} ${rupeesOrZero(product_offer_savings, -1)}`}
          </Text>
        )}
      </View>
      <Text style={[styles.couponDesc, look.couponDesc]}>
        {`${offer_description ?? ""} `}
        <Text role="link" onPress={openTerms} style={[styles.tcLink, look.tcLink]}>
          {TERM_CONDITION}
        </Text>
      </Text>
      <View style={styles.bottomContainer}>
        <View style={styles.couponContainer}>
          <Text numberOfLines={1} style={[styles.couponCodeText, look.couponCodeText]}>
            {coupon_code}
          </Text>
          <IconButton
            icon="IC_COPY"
            label={`${COPY_COUPON_CODE} ${coupon_code}`}
            size={18}
            area={35}
            color={
              selectedPdpApp === BrandConstants.BRAND_KEY_ZNR
                ? colors.pdpCouponCodeBg
                : colors.pdpCouponCodeCopyIcon
            }
            onPress={copy}
            style={styles.couponCopyIcon}
          />
        </View>
        {!!collection && (
          <Touch role="link" onPress={openCollection} style={styles.eligibleWrapper}>
            <Text style={[styles.eligibileProducts, look.eligibileProducts]}>
              {ELLIGIBLE_PRODUCT}
            </Text>
            <Icon name="IC_NEXT_LARGE" size={16} color={styles.eligibleArrow.color} />
          </Touch>
        )}
      </View>
    </Gradient>
  );
}
