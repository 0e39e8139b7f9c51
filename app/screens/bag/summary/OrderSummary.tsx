/*
 * Puts together the bag's price list, the loyalty notice and the coupon widget under one heading.
 * The price list and the coupons work from the same cart object, built here from two parts of the
 * cart state. The loyalty props are only passed through to the notice.
 */
import { Text, View } from "react-native";
import { lazyWidget } from "../../../components/loading/lazyWidget";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { useCartActionsState, useCartState } from "../../../store/accessors";
import { PENDING } from "../commonStyles";
import { bagSettled } from "../state/bagQueue";
import { analyticsPress } from "../state/bagReports";
import { CartProductLoyalty, type LoyaltyProps } from "./CartProductLoyalty";
import { OrderSummaryPriceSection } from "./OrderSummaryPriceSection";
import { orderSummaryStyles as styles } from "./styles";

/**
 * The import sits in a function, so the coupon module isn't loaded along with this one.
 */
const CouponCode = lazyWidget(() => import("../../checkout/coupons/CouponCode"), "CouponCode", 56);

type Props = LoyaltyProps & { cartCount: number; onLogin: () => void };

export function OrderSummary({ cartCount, onLogin, ...loyalty }: Props) {
  // The spread below puts mainCartData in the place of results and keeps the other fields of
  // mainCompleteCartData. The coupon reports use the products of the first row, or an empty list
  // when there are no rows.
  const { mainCartData, mainCompleteCartData } = useCartState();
  // After a refusal the rows on show are those of the answer before.
  const cart = { ...mainCompleteCartData, results: mainCartData };
  // Just the price list is marked as busy; the points and the coupons keep their normal look.
  const { isOutdated } = useCartActionsState();
  return (
    <View style={styles.container}>
      <View style={styles.titleContainer}>
        <Icon name="IC_ORDERS" size={24} />
        <Text role="heading" style={styles.titleText}>
          {UIStrings.ORDER_SUMMARY}
        </Text>
      </View>
      <View aria-busy={isOutdated} style={isOutdated && PENDING}>
        <OrderSummaryPriceSection cartCount={cartCount} cart={cart} />
      </View>
      <View style={styles.dividerstyles} />
      <CartProductLoyalty {...loyalty} />
      <View style={styles.dividerstyles} />
      <CouponCode
        purchase={{ buyNow: 0, cart, readCart: bagSettled }}
        onLogin={onLogin}
        analyticsPress={(name, kind, code) =>
          analyticsPress(name, mainCartData[0]?.products ?? [], kind, code)
        }
      />
    </View>
  );
}
