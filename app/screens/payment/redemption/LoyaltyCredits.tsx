/*
 * Shows the shopper's loyalty points and credits in two panels, where balances are applied or
 * removed for one brand or all together. LoyaltyCredits works out the balances from the lists in
 * the store and the applied amounts from the cart, then hands both to Panel with the matching
 * calls. Panel doesn't know which kind it shows: a press goes back through `apply` or `remove`,
 * and the marks change once the cart does. The state held here is just which panel is open and
 * whether its list is shown in full.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useSelector } from "react-redux";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import type { RootState } from "../../../store/store";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { rupeesOrDash, toIndianCurrency } from "../../../utils/catalogue/prices";
import { shopOf } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { text } from "../../bag/commonStyles";
import { cartAmounts } from "../../bag/state/cartAmounts";
import { Option } from "../parts";
import { type PricedPurchase, rowsIn } from "../state/purchase";
import {
  applyCreditPoint,
  applyLoyaltyPoint,
  type Balance,
  creditBalances,
  deleteCreditPoint,
  deleteLoyaltyPoint,
  loyaltyBalances,
} from "../state/redemptions";
import { paymentStyles as look } from "../styles";

/** So many brands show before "View more". */
const FIRST = 3;

type Props = {
  icon: IconName;
  title: string;
  note?: string;
  /** What its balances are counted in. */
  unit: string;
  /**
   * Shown in place of the option and the brands when `balances` is empty.
   */
  empty: string;
  balances: Balance[];
  /** What a brand's balance takes off; undefined while it isn't applied. */
  appliedOf: (shopId: number) => number | undefined;
  /**
   * Gets the offered balances from the main option, or a single one from its own row.
   */
  apply: (balances: Balance[]) => void;
  /**
   * Gets the whole list from the main option, including balances that aren't applied.
   */
  remove: (balances: Balance[]) => void;
  /**
   * Kept by the parent, so that opening one panel can close the other.
   */
  isOpen: boolean;
  onToggle: () => void;
};

/**
 * The main option is on as soon as one balance is applied, and a press then removes instead of
 * applying the rest. It is disabled only while it is off and nothing is offered, so what was
 * applied can still be taken off after its offer has ended.
 */
function Panel(props: Props) {
  const { icon, title, note, unit, empty, balances, appliedOf, apply, remove, isOpen } = props;
  // Panel stays mounted while its list is closed, so a list shown in full is still full when
  // reopened. Of five balances three show at first; then slice(0, undefined) takes all five.
  const [isExpanded, setExpanded] = useState(false);
  // Compared with undefined and not tested for truth, since an applied amount of 0 still counts as
  // on.
  const isOn = balances.some(({ shopId }) => appliedOf(shopId) !== undefined);
  // It may be less than the balances: each pays only for its own brand.
  const taken = balances.reduce((sum, { shopId }) => sum + (appliedOf(shopId) ?? 0), 0);
  // Also compared with the full list below: if it is shorter, the opened panel says that some
  // balances are unavailable.
  const offered = balances.filter(({ isOffered }) => isOffered);
  // Sums the balances that aren't offered as well, so the figure beside the option can exceed what
  // a press applies.
  const total = (field: "points" | "rupees") =>
    balances.reduce((sum, balance) => sum + balance[field], 0);

  return (
    <View style={[look.block, look.rule, styles.panel]}>
      <View style={look.row}>
        <Icon name={icon} size={22} />
        <View style={look.grow}>
          <Text style={look.title}>{title}</Text>
          {!!note && <Text style={look.note}>{note}</Text>}
        </View>
      </View>
      {balances.length === 0 ? (
        <Text style={[look.note, styles.box, styles.empty]}>{empty}</Text>
      ) : (
        <View style={look.ends}>
          <Option
            isChosen={isOn}
            disabled={!isOn && offered.length === 0}
            onPress={() => (isOn ? remove(balances) : apply(offered))}
          >
            <Text style={look.note}>
              <Text style={look.strong}>{`${rupeesOrDash(total("rupees"))} `}</Text>
              {`(${toIndianCurrency(total("points"))} ${unit})`}
            </Text>
          </Option>
          <Touch hitSlop={12} onPress={props.onToggle} style={look.row}>
            <Text style={styles.viewBrandsTxt}>{isOpen ? "View less" : "View brands"}</Text>
            {isOpen && <Icon name="IC_UP" size={14} color={themeColors.redLine} />}
          </Touch>
        </View>
      )}
      {isOn && taken < total("rupees") && (
        <Text style={look.good}>{`${rupeesOrDash(taken)} ${UIStrings.APPLIED}`}</Text>
      )}
      {isOpen && balances.length > 0 && (
        <View style={[styles.box, styles.collapseBodySpace]}>
          {offered.length < balances.length && (
            <Text style={styles.offerStatusText}>{UIStrings.LOYALTY_UNAVAILABLE_MSG}</Text>
          )}
          {balances.slice(0, isExpanded ? undefined : FIRST).map((balance) => {
            // Once applied, the amount taken off replaces the brand's own balance in the label.
            // The points under it stay those of the balance.
            const applied = appliedOf(balance.shopId);
            const isApplied = applied !== undefined;
            return (
              <Option
                key={balance.shopId}
                role="checkbox"
                isChosen={isApplied}
                disabled={!balance.isOffered && !isApplied}
                onPress={() => (isApplied ? remove : apply)([balance])}
              >
                <Text style={[look.grow, styles.brandLoyalty1]}>
                  {`${balance.brand} ${rupeesOrDash(applied ?? balance.rupees)} `}
                  <Text style={isApplied ? look.good : look.link}>
                    {isApplied ? UIStrings.APPLIED : UIStrings.APPLY}
                  </Text>
                  {`\n${toIndianCurrency(balance.points)} ${unit}`}
                </Text>
              </Option>
            );
          })}
          {balances.length > FIRST && (
            <Touch hitSlop={12} onPress={() => setExpanded(!isExpanded)}>
              <Text style={styles.viewMoreTxt}>{isExpanded ? "- View less" : "+ View more"}</Text>
            </Touch>
          )}
        </View>
      )}
    </View>
  );
}

/** The shopper's points and credits. What is applied is read from the cart, and kept nowhere else. */
export function LoyaltyCredits({ purchase }: { purchase: PricedPurchase }) {
  const loyaltyList = useSelector((state: RootState) => state.UserLoyaltyReducer.loyaltyList);
  const creditList = useSelector((state: RootState) => state.UserCreditReducer.creditList);
  // One value for both panels, so at most one is open, and undefined closes both.
  const [open, setOpen] = useState<"loyalty" | "credits">();
  // In buy now the shop of the first row decides which credits are listed; for the bag the credits
  // aren't filtered by shop.
  const rows = rowsIn(purchase.cart);
  // loyaltyOf and creditsOf answer for one shop each and become the panels' `appliedOf`. When
  // `payable` is 0, applying more loyalty points shows a toast and sends nothing.
  const { loyaltyOf, creditsOf, payable } = cartAmounts(purchase.cart);
  const toggled = (list: typeof open) => ({
    isOpen: open === list,
    // Pressing the open panel closes it; pressing the other one replaces the value, which closes
    // the first.
    onToggle: () => setOpen(open === list ? undefined : list),
  });

  return (
    <>
      <Panel
        icon="IC_STAR"
        title={UIStrings.MY_LOYALTY}
        note={UIStrings.LP_99_TEXT}
        unit={UIStrings.LOYALITY_POINT}
        empty={UIStrings.NO_LOYALTY_POINTS}
        balances={loyaltyBalances(loyaltyList, rows)}
        appliedOf={loyaltyOf}
        apply={(balances) =>
          payable === 0
            ? showToast(UIStrings.LOYALTY_ERR, "error")
            : applyLoyaltyPoint(purchase, balances)
        }
        remove={(balances) => deleteLoyaltyPoint(purchase, balances)}
        {...toggled("loyalty")}
      />
      <Panel
        icon="IC_WALLET"
        title={UIStrings.USE_CREDITS}
        unit={UIStrings.CREDITS}
        empty={UIStrings.NO_CREDITS}
        balances={creditBalances(creditList).filter(
          ({ shopId }) => !purchase.buyNow || shopId === shopOf(rows[0]),
        )}
        appliedOf={creditsOf}
        apply={(balances) => applyCreditPoint(purchase, balances)}
        remove={(balances) => deleteCreditPoint(purchase, balances)}
        {...toggled("credits")}
      />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 4, paddingVertical: 12 },
  box: {
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: themeColors.cream,
  },
  collapseBodySpace: { width: "70%" },
  brandLoyalty1: { ...text(12, themeFonts.heebo, themeColors.textBlack2), lineHeight: 18 },
  offerStatusText: text(10, themeFonts.heebo, themeColors.textFailed),
  viewBrandsTxt: text(12, themeFonts.heebo_medium, themeColors.redLine),
  viewMoreTxt: text(14, themeFonts.heebo_medium, themeColors.redLine),
  empty: { marginTop: 6, backgroundColor: themeColors.lightcream },
});
