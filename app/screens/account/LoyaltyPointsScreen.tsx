/*
 * Shows loyalty cards by brand and a short list of transactions. Two loads, both tied to the cart
 * id, fill the store, and the page draws from there. The brand filter works on the transactions
 * already loaded, so changing it sends no request.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { Text } from "react-native";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { BrandFilter } from "../../components/shopperPage/BrandFilter";
import { Loaded, useCustomerLoad } from "../../components/shopperPage/Loaded";
import { loyaltyReports } from "../../components/shopperPage/pageReports";
import { pageStyles } from "../../components/shopperPage/styles";
import type { BrandKey } from "../../config/brandKeys";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService } from "../../navigation/service";
import { shopBrand } from "../../navigation/shopBrand";
import { useAppDispatch, useCoreUserState, useUserLoyaltyState } from "../../store/accessors";
import { brandOptions } from "./rewards/entries";
import { isActiveCard, LoyaltyCardItem, LoyaltyHistoryItem } from "./rewards/LoyaltyItems";
import { RewardsLayout } from "./rewards/RewardsLayout";
import { getUserLoyaltyProgressbarApi, getUserLoyaltyTransactionsApi } from "./state/loyaltyCalls";
import type { LoyaltyCard } from "./state/loyaltySlice";

const loyaltyBrandOptions = brandOptions("loyalityPoints");
/**
 * Applies after the brand filter, so it limits what is shown for the chosen brand, not what is
 * searched.
 */
const MOST_ENTRIES = 10;
const NOTES = [
  `1 Loyalty point is equivalent to ${UIStrings.INR}0.50.`,
  UIStrings.NOTELIST_WITHDRAW_CASH,
  UIStrings.FAQ_CHECK,
];

/** The shopper's tier and points with each brand, and the latest transactions. */
export function LoyaltyPointsScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { cartId } = useCoreUserState();
  const { loyaltyList, transactionLogList, threshold } = useUserLoyaltyState();
  // 0 stands for all brands.
  const [shopId, setShopId] = useState(0);
  // The cart id goes into the request and is also the hook's second argument, so that the load
  // belongs to the current cart. An answer that is missing or without success counts as a failure.
  const cards = useCustomerLoad(
    async (id) => !!(await dispatch(getUserLoyaltyProgressbarApi(id, cartId)))?.success,
    cartId,
  );
  const history = useCustomerLoad(
    async (id) => !!(await dispatch(getUserLoyaltyTransactionsApi(id, cartId)))?.success,
    cartId,
  );
  // Given to the outer `Loaded` instead of the cards' own reload, so that a retry there renews the
  // transactions too.
  const reload = () => {
    cards.reload();
    history.reload();
  };
  // The cast is for the compiler alone: nothing checks at run time that the card's key is a known
  // brand.
  const shopNowClick = ({ brandKey }: LoyaltyCard) => {
    shopBrand(navigation, brandKey as BrandKey);
    loyaltyReports.press("loyalty shop now cta", "shop now");
  };
  // Filtering must come before cutting. If 12 of 30 entries belong to the chosen brand, 10 of them
  // show; cut first, the list might hold just a few of them or none. `slice` takes entries from
  // the front, so these are the latest only if the list comes newest first.
  const entries = transactionLogList
    .filter(({ shop_id }) => !shopId || shop_id === shopId)
    .slice(0, MOST_ENTRIES);

  // The thresholds decide whether the cards are known, since each card is drawn against them. One
  // inactive card is enough for the warning; with no cards at all `every` is true, and no warning
  // shows.
  return (
    <AccountPage title={UIStrings.LOYALITY_POINT} reports={loyaltyReports}>
      <Loaded load={{ ...cards, reload }} isKnown={threshold.length > 0} isCovered>
        <RewardsLayout
          hint={UIStrings.EARN_LOYALTY}
          cards={loyaltyList.map((card) => (
            <LoyaltyCardItem
              key={card.shop_id}
              data={card}
              threshold={threshold}
              onOpenDetail={() => shopNowClick(card)}
            />
          ))}
          warning={loyaltyList.every(isActiveCard) ? "" : UIStrings.LOYALTY_OFFER_STATUS_DISABLE}
          heading={UIStrings.RECENT_TRANSATION}
          filter={<BrandFilter options={loyaltyBrandOptions} value={shopId} onChange={setShopId} />}
          help={{
            text: UIStrings.FAQ_TITLE_QUES,
            button: UIStrings.FAQ,
            onPress: () => NavigationService.navigate(navigation, ROUTE_NAMES.FAQ),
          }}
          notes={NOTES}
        >
          <Loaded load={history} isKnown={transactionLogList.length > 0} isCovered>
            {entries.map((entry, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id, and no state
              <LoyaltyHistoryItem key={at} data={entry} />
            ))}
            {entries.length === 0 && (
              <Text style={pageStyles.nothing}>{UIStrings.NO_TRANSACTION}</Text>
            )}
          </Loaded>
        </RewardsLayout>
      </Loaded>
    </AccountPage>
  );
}
