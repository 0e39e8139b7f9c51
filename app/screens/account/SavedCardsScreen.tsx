/*
 * Lists the shopper's saved cards and deletes one after a confirmation. The cards are kept in this
 * component rather than read from the store. A press on delete goes through `ask`, which opens the
 * modal, and confirming there leads to `deleteCardConfirm`, which drops the row and then loads the
 * list again.
 */
import { useState } from "react";
import { ScrollView, Text } from "react-native";
import { API_CONSTANTS } from "../../api/constants";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { Loaded, useCustomerLoad } from "../../components/shopperPage/Loaded";
import { savedCardReports } from "../../components/shopperPage/pageReports";
import { pageStyles } from "../../components/shopperPage/styles";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../store/accessors";
import { customerRequest } from "../../store/requests/customerRequest";
import { showToast } from "../../utils/device/toast";
import { parseErrfromList } from "../../utils/text/messages";
import { deleteSavedCardsApi, loadSavedCards, type SavedCard } from "../payment/state/savedCards";
import { CardDeleteConfirmModal, PaymentCardItem } from "./cards/PaymentCardItem";

/** The cards that the payments service keeps for the shopper. */
export function SavedCardsScreen() {
  // As the key, the customer id makes React build `SavedCards` anew for another customer, so no
  // cards of the former one stay in its state.
  const { customerId } = useCoreUserState();
  return (
    <AccountPage title={UIStrings.TITLE_CARD} reports={savedCardReports}>
      <SavedCards key={customerId} />
    </AccountPage>
  );
}

function SavedCards() {
  const dispatch = useAppDispatch();
  // `undefined` means not loaded yet; an empty array means that there are no cards, and shows the
  // text saying so.
  const [cards, setCards] = useState<SavedCard[]>();
  const [chosen, setChosen] = useState<SavedCard>();
  const [isAsking, setAsking] = useState(false);
  // A failed load leaves the former cards in place. An empty list is truthy and so counts as a
  // success.
  const fetchSavedCardList = async () => {
    const found = await loadSavedCards(API_CONSTANTS.MY_ACCOUNT);
    if (found) setCards(found);
    return !!found;
  };
  const load = useCustomerLoad(fetchSavedCardList);

  const ask = (card: SavedCard) => {
    savedCardReports.adobeClick("delete", { accountPaymentMethod: card.cardScheme });
    // Closing the modal doesn't clear the chosen card, so the modal stays mounted and keeps its
    // content while it goes.
    setChosen(card);
    setAsking(true);
  };
  const deleteCardConfirm = async ({ card_token: cardToken }: SavedCard) => {
    const answer = await dispatch(
      customerRequest({
        slice: "savedCards",
        thunk: "deleteSavedCardsApi",
        loader: { common: true },
        call: () => deleteSavedCardsApi({ cardToken }),
      }),
    );
    // The card stays listed when the service refuses or gives no answer.
    if (!answer?.success) return showToast(parseErrfromList(answer?.msg), "error");
    // Works on the list as it is now, not as it was when the request began. The row goes at once,
    // and the reload then brings the service's own list.
    setCards((before) => before?.filter(({ card_token }) => card_token !== cardToken));
    load.reload();
  };

  return (
    <Loaded load={load} isKnown={!!cards}>
      <ScrollView contentContainerStyle={pageStyles.content}>
        {cards?.length === 0 && <Text style={pageStyles.nothing}>{UIStrings.CARD_LIST}</Text>}
        {cards?.map((card) => (
          <PaymentCardItem key={card.card_token} data={card} onDeleteClick={() => ask(card)} />
        ))}
      </ScrollView>
      {chosen && (
        <CardDeleteConfirmModal
          visibility={isAsking}
          onChangeVisibility={setAsking}
          data={chosen}
          onConfirm={() => deleteCardConfirm(chosen)}
        />
      )}
    </Loaded>
  );
}
