/*
 * Stands in for a bank's pages: while testBank holds a visit, a dialog shows the amount and the
 * order and ends the visit with the outcome pressed. Closing the dialog is an outcome of its own,
 * apart from declining.
 */
import { useSyncExternalStore } from "react";
import { Text, View } from "react-native";
import { ModalView } from "../../components/overlays/ModalView";
import { testBank } from "../../platform/sdks/testBank";
import { rupeesOrDash } from "../../utils/catalogue/prices";
import { Button } from "./parts";
import { paymentStyles as look } from "./styles";

/** The pages that a real payment SDK brings itself. Nothing opens it in a phone's release build. */
export function TestBank({ amount }: { amount?: number }) {
  // React compares snapshots by identity, so visit has to return the same object until something
  // changes, or rendering would loop. Both functions are passed detached and can't rely on "this".
  const visit = useSyncExternalStore(testBank.subscribe, testBank.visit);
  if (!visit) return null;
  return (
    <ModalView isCommon visibility title="Test bank" onChangeVisibility={() => visit.end("close")}>
      <View style={look.block}>
        <Text style={look.heading}>{`${rupeesOrDash(amount)} for order ${visit.orderId}`}</Text>
        <Text style={look.note}>No money moves here. Choose what the bank does.</Text>
        <Button label="Pay" onPress={() => visit.end("pay")} />
        <Button isOutlined label="Decline" onPress={() => visit.end("decline")} />
        <Button isOutlined label="Leave pending" onPress={() => visit.end("pending")} />
      </View>
    </ModalView>
  );
}
