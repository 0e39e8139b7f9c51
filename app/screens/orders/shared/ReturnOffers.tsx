import { useState } from "react";
import { Text, View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import type { OrderListItem } from "../state/orderLine";
import { offersFor } from "../status/offers";
import { OutlinedButton } from "./pieces";
import { orderStyles } from "./styles";
import { type SealTagGate, TagLoop, TagLoopModal } from "./TagLoop";

type Props = {
  line: OrderListItem;
  onReturn: () => void;
  onExchange: () => void;
  /** In the list, where the buttons come first and the lines below them stand in the middle. */
  isOnCard?: boolean;
};

/** Return and exchange, for as long as a line offers them. A seal tag is mentioned before either. */
export function ReturnOffers({ line, onReturn, onExchange, isOnCard }: Props) {
  const { canReturn, canExchange, hasSealTag, windowText } = offersFor(line);
  // Closing keeps `gate`, or the sheet's button would change while it fades out.
  const [sheet, setSheet] = useState<{ visible: boolean; gate?: SealTagGate }>({ visible: false });
  if (!canReturn) return null;
  const openTagSealModal = (text: string, proceed: () => void) =>
    hasSealTag ? () => setSheet({ visible: true, gate: { text, proceed } }) : proceed;
  const buttons = (
    <View style={orderStyles.row}>
      <OutlinedButton
        icon="IC_RETURN_CANCEL_POLICY"
        text={UIStrings.RETURN_ITEM}
        onPress={openTagSealModal(UIStrings.CONTINUE_TO_RETURN, onReturn)}
      />
      {canExchange && (
        <OutlinedButton
          icon="IC_EXCHANGE"
          text={UIStrings.EXCHANGE_ITEM}
          onPress={openTagSealModal(UIStrings.CONTINUE_TO_EXCHANGE, onExchange)}
        />
      )}
    </View>
  );
  return (
    <>
      {isOnCard && buttons}
      <Text style={[orderStyles.windowText, isOnCard && orderStyles.centred]}>{windowText}</Text>
      {hasSealTag && canExchange && (
        <TagLoop isCentred={isOnCard} onPress={() => setSheet({ visible: true })} />
      )}
      {!isOnCard && buttons}
      {hasSealTag && (
        <TagLoopModal {...sheet} onClose={() => setSheet({ ...sheet, visible: false })} />
      )}
    </>
  );
}
