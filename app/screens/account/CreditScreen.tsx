/*
 * Shows credit balances by brand above a log of transactions that can be narrowed to one brand.
 * Balances and log load separately, so choosing another brand needs a new log but leaves the
 * balances alone. Both loads put their results in the store, from which the cards and `History`
 * read. `History` fetches further pages itself, with the same brand as the first.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { Text } from "react-native";
import { ListButton } from "../../components/buttons/ListButton";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { BrandFilter } from "../../components/shopperPage/BrandFilter";
import { Loaded, useCustomerLoad } from "../../components/shopperPage/Loaded";
import { creditReports } from "../../components/shopperPage/pageReports";
import { pageStyles } from "../../components/shopperPage/styles";
import { UIStrings } from "../../config/uiStrings";
import { openContactScreen } from "../../navigation/openers";
import { useAppDispatch, useCoreUserState, useUserCreditState } from "../../store/accessors";
import { showToast } from "../../utils/device/toast";
import { CreditCardItem, CreditHistoryItem } from "./rewards/CreditItems";
import { brandOptions } from "./rewards/entries";
import { RewardsLayout } from "./rewards/RewardsLayout";
import { getUserCreditApi, getUserCreditHistoryApi, HISTORY_PAGE } from "./state/creditCalls";

/**
 * Built once when the module loads, as it doesn't depend on the shopper.
 */
const creditBrandOptions = brandOptions("credits");
const NOTES = [
  UIStrings.NOTELIST_CREDIT,
  UIStrings.NOTELIST_WITHDRAW_CASH,
  UIStrings.NOTELIST_GIFTCARD,
  UIStrings.FAQ_CHECK,
];

/** The shopper's credits with each brand, and how they came and went. */
export function CreditScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { creditList } = useUserCreditState();
  const [brandShopId, setBrandShopId] = useState(0);
  const balances = useCustomerLoad(
    async (customerId) => !!(await dispatch(getUserCreditApi(customerId)))?.success,
  );
  // The brand is used twice: in the request, and as the hook's second argument, which ties the
  // load to the chosen brand.
  const history = useCustomerLoad(
    (customerId) => dispatch(getUserCreditHistoryApi({ customerId, brandShopId })),
    brandShopId,
  );
  // The outer `Loaded` gets this in place of the balances' own reload, so one retry renews both.
  // Its status still comes from the balances: a failed log shows in the inner `Loaded` and doesn't
  // take the whole page with it.
  const reload = () => {
    balances.reload();
    history.reload();
  };
  const contact = () => {
    openContactScreen(navigation);
    creditReports.press("contact us cta", "contact us cta");
  };

  // Cards can be in the list before their balances are, so the page looks for a card with
  // `a_points`. Comparing with `undefined` lets a balance of 0 count as known; an empty list
  // doesn't.
  return (
    <AccountPage title={UIStrings.MY_CREDITS} reports={creditReports}>
      <Loaded
        load={{ ...balances, reload }}
        isKnown={creditList.some(({ a_points }) => a_points !== undefined)}
        isCovered
      >
        <RewardsLayout
          hint={UIStrings.CREDIT_DESCRIPTION}
          cards={creditList.map((card) => <CreditCardItem key={card.shop_id} data={card} />)}
          heading={UIStrings.TRANSITION_LOG}
          filter={
            <BrandFilter
              options={creditBrandOptions}
              value={brandShopId}
              onChange={setBrandShopId}
            />
          }
          help={{
            text: `${UIStrings.CREDIT_QUESTION}\n${UIStrings.HERE_TO_HELP}`,
            button: UIStrings.CONTACT_US,
            onPress: contact,
          }}
          notes={NOTES}
        >
          {/* The former rows stay under the loader, so that the page keeps its place. */}
          <Loaded load={history} isKnown={history.status === "loading"}>
            <History brandShopId={brandShopId} isLoading={history.status === "loading"} />
          </Loaded>
        </RewardsLayout>
      </Loaded>
    </AccountPage>
  );
}

function History({ brandShopId, isLoading }: { brandShopId: number; isLoading: boolean }) {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const { transactionLogList: entries, transactionCount } = useUserCreditState();
  // Asks for the page after those already in the store. A falsy result brings up a toast, and the
  // button can be pressed again.
  const viewMore = async () => {
    creditReports.press("view more cta", "view more");
    // Pages count from 0, so the number of pages loaded is also the number of the next. With 10
    // entries a page, 20 entries give page 2, the third. Rounding up counts a partly filled page
    // as loaded: 25 entries give 3.
    const pageNo = Math.ceil(entries.length / HISTORY_PAGE);
    if (!(await dispatch(getUserCreditHistoryApi({ customerId, brandShopId, pageNo }))))
      showToast();
  };
  // While the log is loading, nothing is shown rather than a claim that there are no transactions.
  if (entries.length === 0) {
    return !isLoading && <Text style={pageStyles.nothing}>{UIStrings.NO_TRANSACTION}</Text>;
  }
  // The button stays for as long as the store holds fewer entries than the total count.
  return (
    <>
      {entries.map((entry, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id, and only ever follow each other
        <CreditHistoryItem key={at} data={entry} />
      ))}
      {entries.length < transactionCount && (
        <ListButton
          mode="filled"
          buttonText={UIStrings.VIEW_MORE}
          onPress={viewMore}
          containerStyle={{ width: "50%", alignSelf: "center", marginTop: 12 }}
        />
      )}
    </>
  );
}
