/*
 * Shows a purchase's applied and best coupons in place and opens a bottom sheet for the others,
 * for typing a code and for the employee offer. One set of handlers serves both places: a press
 * calls the coupon action, and its outcome appears in the open sheet or else as a toast. The list
 * in the store is cleared and loaded again whenever this comes into view with a shopper logged in.
 * Without a login there is just a button that asks for one.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { Keyboard, StyleSheet, Text, View } from "react-native";
import { adobeLoadCouponPromotion } from "../../../analytics/pages/loads";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { RootLoader } from "../../../components/loading/RootLoader";
import { Icon } from "../../../components/media/Icon";
import { BottomSheet } from "../../../components/overlays/Sheet";
import { UIStrings } from "../../../config/uiStrings";
import { handleDeepLinking } from "../../../navigation/deepLinks";
import { openCouponTnCScreen, openHomeScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { useAppDispatch, useCartState, useCoreUserState } from "../../../store/accessors";
import { setFromUrlFlag } from "../../../store/brand/brandSlice";
import { changeAppBrand } from "../../../store/brand/brandThunks";
import { getState } from "../../../store/holder";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { isSameId, toId } from "../../../utils/ids";
import { clickInBag } from "../../bag/state/bagReports";
import { setCouponData } from "../../bag/state/cartSlice";
import { getCouponList } from "../../bag/state/offersAndPicks";
import { Button } from "../../payment/parts";
import type { PricedPurchase } from "../../payment/state/purchase";
import { paymentStyles as look } from "../../payment/styles";
import { CouponChoice } from "./CouponChoice";
import { type CouponHandlers, CouponList } from "./CouponRow";
import {
  appliedIn,
  applyTypedCode,
  brandKeyOf,
  type Coupon,
  type CouponOutcome,
  couponActions,
  couponLists,
  isEmployeeOffer,
} from "./couponActions";
import { EmployeeView } from "./EmployeeView";

/**
 * In milliseconds.
 */
const NOTICE_FOR = 3000;
const LOG_IN = "login to apply coupon cta";

/** What the sheet of coupons shows; nothing while it is closed. */
export const useCouponSheet = () => useState<"coupons" | "employee">();
/**
 * The pair of value and setter, so that an owner can call the hook and pass its result on whole.
 */
export type CouponSheet = ReturnType<typeof useCouponSheet>;

type Props = {
  /** Kept by an owner that unmounts this while a coupon's terms are read, so that the sheet is still open then. */
  couponSheet?: CouponSheet;
  purchase: PricedPurchase;
  /**
   * Handed to the login modal as its doAction.
   */
  onLogin?: () => void;
  analyticsPress: (clickName: string, kind: "click" | "screen", couponCode?: string) => void;
};

/** Bag and buy now share the one list, so whoever comes into view loads their own. */
function useCoupons({ cart, buyNow }: PricedPurchase) {
  // The focus hook stands first in the condition below, so it runs whether or not the shopper is
  // logged in, as hooks must.
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useCoreUserState();
  const isShown = useIsFocused() && isLoggedIn;
  // The load depends on this object's identity, so a replaced cart record fetches the coupons
  // again. A cart without results loads nothing.
  const record = cart?.results?.[0];
  // Clears what another purchase may have left. It has to stay above the loading effect, because
  // effects run in the order they are written, and it leaves out the record so that a changed cart
  // doesn't blank the list.
  useEffect(() => {
    if (isShown) dispatch(setCouponData({}));
  }, [dispatch, isShown]);
  useEffect(() => {
    if (isShown && record) dispatch(getCouponList(record, !!buyNow));
  }, [dispatch, isShown, record, buyNow]);
  return useCartState().couponData.eligiblePromotions;
}

/** The coupons of a purchase: the applied and the best ones in place, all others in a sheet. */
export function CouponCode({ purchase, couponSheet, onLogin, analyticsPress }: Props) {
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useCoreUserState();
  const eligible = useCoupons(purchase);
  // Called even when the owner passes its own sheet, since a hook may not be conditional; it then
  // goes unused.
  const ownSheet = useCouponSheet();
  const [view, setView] = couponSheet ?? ownSheet;
  const [outcome, setOutcome] = useState<CouponOutcome>({});
  // Kept here and not in the sheet's content, so the code is still there after the sheet was
  // closed or showed the employee view.
  const [code, setCode] = useState("");

  // After three seconds the notice goes and the note stays: { note: "A", notice: "B" } becomes {
  // note: "A" }. That new object has no notice, so no further timer starts, and an outcome that
  // arrives earlier cancels the running one.
  useEffect(() => {
    if (!outcome.notice) return;
    const timer = setTimeout(() => setOutcome({ note: outcome.note }), NOTICE_FOR);
    return () => clearTimeout(timer);
  }, [outcome]);

  // Has to follow the hooks above, or logging in would change how many of them run.
  if (!isLoggedIn) {
    const logIn = () => {
      analyticsPress(LOG_IN, "click");
      clickInBag(ADOBE_LINK_NAME.LOGIN_TO_APPLY_COUPON);
      dispatch(showLoginModal({ doAction: onLogin }));
    };
    return (
      <View style={look.block}>
        <Button isOutlined label={UIStrings.LOG_IN_COUPONS} onPress={logIn} />
      </View>
    );
  }

  const close = () => setView(undefined);
  // Drops the outcome of an earlier visit but keeps the typed code.
  const open = () => {
    setOutcome({});
    setView("coupons");
    adobeLoadCouponPromotion(getState().CoreReducers.currentRouteName);
    analyticsPress(LOG_IN, "screen");
  };
  // A coupon handled without error puts its code into the field, on removal as well as on
  // applying; a typed code comes without a coupon and leaves the field as it is. With no sheet
  // open, an error goes before a notice, and a note is not shown.
  const tell = (told: CouponOutcome, coupon?: Coupon) => {
    if (!told.error && coupon?.coupon_code) setCode(coupon.coupon_code);
    if (view) setOutcome(told);
    else if (told.error) showToast(told.error, "error");
    else if (told.notice) showToast(told.notice);
  };

  const handlers: CouponHandlers = {
    cart: purchase.cart,
    // An employee offer isn't applied by the press itself; it opens the employee view, which
    // closes the sheet when done.
    async onApply(coupon) {
      analyticsPress("apply coupon", "click", coupon.coupon_code);
      if (isEmployeeOffer(coupon)) setView("employee");
      else tell(await couponActions(purchase, coupon, "apply"), coupon);
    },
    async onRemove(coupon) {
      analyticsPress("remove coupon", "click", coupon.coupon_code);
      tell(await couponActions(purchase, coupon, "remove"), coupon);
    },
    // The sheet closes before the terms open. The callback holds the view from before closing, so
    // it can bring back the same one; for a coupon pressed in place, view is undefined and there
    // is nothing to reopen.
    onTerms(coupon) {
      close();
      openCouponTnCScreen(
        navigationRef,
        coupon.coupon_code,
        brandKeyOf(coupon),
        toId(coupon.shop_id),
        view && (() => setView(view)),
      );
    },
    // The switch to the coupon's brand is dispatched ahead of the navigation. A coupon without a
    // link leads to the home screen.
    onShopNow(coupon, link) {
      close();
      dispatch(changeAppBrand(brandKeyOf(coupon)));
      dispatch(setFromUrlFlag(false));
      if (link) handleDeepLinking(link);
      else openHomeScreen(navigationRef);
    },
  };

  // The employee word is compared exactly and opens its view instead of being sent as a code. This
  // works for typed text because the field passes codes on in capitals.
  const onEnterPress = async () => {
    analyticsPress("enter coupon", "click", code);
    Keyboard.dismiss();
    if (code === UIStrings.EMPLOYEE) setView("employee");
    else tell(await applyTypedCode(purchase, code));
  };

  const applied = appliedIn(purchase.cart);
  // An applied employee offer takes over the block: the link to more coupons is hidden and the
  // offer is the one row left.
  const employee = applied.find(isEmployeeOffer);
  const { best } = couponLists(eligible);
  // Applied coupons that the lists don't have: without a row here they couldn't be taken off.
  const unlisted = applied.filter(
    ({ id_cart_rule }) => !eligible?.some(({ offer_id }) => isSameId(offer_id, id_cart_rule)),
  );

  // With A and X applied, A among the best and X in no list, the rows are A and X. A isn't
  // doubled, as the unlisted ones leave out whatever is eligible.
  return (
    <View style={look.block}>
      {!employee && (
        <Touch
          hitSlop={12}
          onPress={open}
          style={[look.row, best.length > 0 ? styles.more : styles.view]}
        >
          <Text style={look.title}>
            {best.length > 0 ? UIStrings.MORE_COUPONS : UIStrings.VIEW_COUPONS}
          </Text>
          <Icon name="IC_FORWARD" size={18} />
        </Touch>
      )}
      <CouponList
        isUnderBill
        coupons={employee ? [employee] : [...best, ...unlisted]}
        {...handlers}
      />
      {view && (
        <BottomSheet
          visible
          onClose={close}
          style={styles.sheet}
          header={
            <View style={[look.ends, styles.header]}>
              <Text role="heading" style={look.heading}>
                {UIStrings.COUPON}
              </Text>
              <IconButton icon="IC_CROSS" label="Close" onPress={close} />
            </View>
          }
        >
          {view === "employee" ? (
            <EmployeeView purchase={purchase} onApplied={close} />
          ) : (
            <CouponChoice
              outcome={outcome}
              code={code}
              onType={(typed) => {
                // A message about the previous code would mislead beside a new one, so typing
                // clears it, and with it the notice's timer.
                setOutcome({});
                setCode(typed);
              }}
              onEnterPress={onEnterPress}
              {...handlers}
            />
          )}
          <RootLoader />
        </BottomSheet>
      )}
    </View>
  );
}

/**
 * A fixed share of the height keeps the sheet from resizing as its lists fill or its view changes.
 */
const styles = StyleSheet.create({
  more: { justifyContent: "flex-end" },
  view: { justifyContent: "center" },
  sheet: { height: "90%", backgroundColor: themeColors.white },
  header: { minHeight: 60, paddingStart: 16, paddingEnd: 5 },
});
