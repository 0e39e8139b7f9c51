/*
 * Shows a saved payment card as a row with a delete button, and asks for confirmation before it is
 * removed. Both views draw the card through the same inner component, so the network logo and the
 * masked number look alike in the list and in the question. Nothing is deleted here: the row
 * reports a press, the parent opens the modal, and the modal calls back once the shopper confirms.
 */
import { StyleSheet, Text, View } from "react-native";
import {
  IC_CARD_AMERICAN,
  IC_CARD_MASTER,
  IC_CARD_RUPAY,
  IC_CARD_VISA,
} from "../../../assets/icons/cards";
import { IconButton } from "../../../components/buttons/IconButton";
import { ListButton } from "../../../components/buttons/ListButton";
import { Picture } from "../../../components/media/Picture";
import { ModalView } from "../../../components/overlays/ModalView";
import { pageStyles, raised } from "../../../components/shopperPage/styles";
import { TextButton } from "../../../components/shopperPage/TextButton";
import { CdnPaths } from "../../../config/cdnPaths";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import type { SavedCard } from "../../payment/state/savedCards";
import { maskedCardNumber } from "../masks";

/**
 * Several spellings of one network lead to the same icon: three for Master and two for American
 * Express. The lookup is exact, so a brand name in another case or spelling isn't found and gets
 * the default picture.
 */
const NETWORKS = new Map<string, typeof IC_CARD_VISA>([
  [UIStrings.VISA, IC_CARD_VISA],
  [UIStrings.MASTAR_CARD, IC_CARD_MASTER],
  [UIStrings.MASTAR_CARD_1, IC_CARD_MASTER],
  [UIStrings.MASTER, IC_CARD_MASTER],
  [UIStrings.RUPAY, IC_CARD_RUPAY],
  [UIStrings.AMERICAN_EXPRESS, IC_CARD_AMERICAN],
  [UIStrings.AMEX, IC_CARD_AMERICAN],
]);
/**
 * The picture for a card whose network has no icon above. It comes from the CDN, so unlike the
 * icons it has to be loaded.
 */
const ANY_NETWORK = `${CdnPaths.imageCdn}${CdnPaths.iconSubPath}${UIStrings.BANK_LOGO}${UIStrings.CARD_TYPE_DEFAULT}.png`;

function PaymentCardUi({ cardInfo: { card_brand, card_number } }: { cardInfo: SavedCard }) {
  // Undefined for an unlisted brand, which selects the default picture below. The brand name is
  // still read out, as the label stands on the view around both.
  const Network = NETWORKS.get(card_brand);
  return (
    <View style={paymentCardUiStyles.cardContainer}>
      <View accessible role="img" aria-label={card_brand}>
        {Network ? (
          <Network width={60} height={60} />
        ) : (
          <Picture source={ANY_NETWORK} fit="contain" style={paymentCardUiStyles.cardImage} />
        )}
      </View>
      <Text style={pageStyles.strong}>{maskedCardNumber(card_number)}</Text>
    </View>
  );
}

type ItemProps = { data: SavedCard; onDeleteClick: () => void };

/**
 * The label of the delete button ends with the last four characters of the masked number, so a
 * screen reader can tell the buttons of several cards apart.
 */
export const PaymentCardItem = ({ data, onDeleteClick }: ItemProps) => (
  <View style={[pageStyles.apart, myPaymentCardItemStyles.container]}>
    <PaymentCardUi cardInfo={data} />
    <IconButton
      icon="IC_DELETE"
      label={`${UIStrings.DELETE_CARD} ${maskedCardNumber(data.card_number).slice(-4)}`}
      onPress={onDeleteClick}
    />
  </View>
);

type ConfirmProps = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  data: SavedCard;
  onConfirm: () => void;
};

/**
 * The parent owns the visibility: `visibility` and `onChangeVisibility` pass through to the modal
 * in `modal`, and closing only asks the parent to change it.
 */
export const CardDeleteConfirmModal = ({ data, onConfirm, ...modal }: ConfirmProps) => (
  <ModalView isCommon title={UIStrings.DELETE_CARD} {...modal}>
    <View style={deleteCardConfirmStyles.container}>
      <Text style={pageStyles.text}>{UIStrings.REMOVE_CARD}</Text>
      <PaymentCardUi cardInfo={data} />
      <View style={paymentCardUiStyles.cardContainer}>
        <ListButton
          mode="filled"
          buttonText={UIStrings.DELETE}
          onPress={() => {
            // `onConfirm` isn't awaited, so the modal closes at once and the parent has to report
            // how the deletion went.
            onConfirm();
            modal.onChangeVisibility(false);
          }}
          containerStyle={deleteCardConfirmStyles.deleteButton}
        />
        <TextButton text={UIStrings.CANCEL} onPress={() => modal.onChangeVisibility(false)} />
      </View>
    </View>
  </ModalView>
);

const paymentCardUiStyles = StyleSheet.create({
  cardContainer: { flexDirection: "row", alignItems: "center", gap: 20 },
  cardImage: { width: 60, height: 60 },
});

const myPaymentCardItemStyles = StyleSheet.create({
  container: {
    ...raised,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 8,
    paddingStart: 16,
    borderWidth: 1,
    borderColor: themeColors.mercury,
    borderRadius: 10,
  },
});

const deleteCardConfirmStyles = StyleSheet.create({
  container: { gap: 12, paddingHorizontal: 16, paddingBottom: 8 },
  deleteButton: { width: 175 },
});
