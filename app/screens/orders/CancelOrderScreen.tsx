/*
 * Lets the shopper cancel an order, giving a reason and accepting the policy. `OrderForm` does the
 * loading and hands the line, its sibling lines and the reasons to `CancelForm`, which keeps the
 * answers in local state. A press checks them all, sends one request for the order and, if that
 * succeeds, locks the form and reports every line. Errors appear on a press and go away field by
 * field as the shopper edits.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { Text, View } from "react-native";
import { CTOrderCancelled } from "../../analytics/crm/orders";
import { ListButton } from "../../components/buttons/ListButton";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../navigation/service";
import { useAppDispatch, useBrandState, useCoreUserState } from "../../store/accessors";
import { useOnce } from "../../utils/useOnce";
import { Consent, ReasonField } from "./actions/fields";
import { type FormProps, OrderForm } from "./actions/OrderForm";
import { CommentBox, commentError } from "./shared/CommentBox";
import { OrderBand, StatusPill } from "./shared/OrderBand";
import { OrderProductItem } from "./shared/OrderProductItem";
import { BorderedLink, Fact, InlineLink, Section } from "./shared/pieces";
import { orderStyles } from "./shared/styles";
import { paise, paiseAsRupees } from "./state/amounts";
import { orderCancelApi } from "./state/changeCalls";
import type { Reason } from "./state/orderSlices";
import { isCancelled } from "./status/statusWords";

/** What the last press found amiss, until the shopper has changed it. */
type Errors = Partial<Record<"reason" | "comment" | "policy", string | false>>;

function CancelForm({ line, lines, reasons }: FormProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const { selectedApp } = useBrandState();
  const [reason, setReason] = useState<Reason>();
  const [comment, setComment] = useState("");
  const [isAccepted, setAccepted] = useState(false);
  const [errors, setErrors] = useState<Errors>({});
  const [isSent, setSent] = useState(false);
  const [once, isBusy] = useOnce();
  // True either when this form has just cancelled or when the order came in already cancelled.
  // `isSent` is needed because nothing here changes the loaded `line`.
  const isDone = isSent || isCancelled(line.groupbystatus);

  const cancelItemClick = async () => {
    // Each entry is a message or something falsy, so all faults show after one press. A comment
    // counts only if the reason demands one: three spaces get the "input" message, other text goes
    // through `commentError`.
    const faults = {
      reason: !reason && UIStrings.MSG_SELECT_CANCEL_REASON,
      comment:
        !!reason?.isCommentMandatory &&
        (comment.trim() ? commentError(comment) : UIStrings.MSG_INPUT_CANCEL_OTHER_REASON),
      policy: !isAccepted && UIStrings.MSG_CANCEL_POLICY,
    };
    setErrors(faults);
    // `some(Boolean)` already covers a missing reason; testing `reason` by itself also tells
    // TypeScript that it is set below.
    if (!reason || Object.values(faults).some(Boolean)) return;
    // A comment typed for an earlier reason stays in state while its box is hidden. It isn't sent,
    // because a reason without a mandatory comment goes out under its own name.
    const reasonText = reason.isCommentMandatory ? comment : reason.name;
    const request = { customerId, orderId: line.OrderId, reasonId: reason.id, reasonText };
    // A falsy answer leaves the form filled in and open for another press, and nothing is
    // reported.
    if (!(await dispatch(orderCancelApi(request)))) return;
    setSent(true);
    // One event per line: an order of three lines sends three, all with the same reason.
    for (const cancelled of lines) CTOrderCancelled(cancelled, line, reason, selectedApp);
  };

  // Adds up in paise and turns the sum into rupees once, at display. A line without a usable
  // amount counts as 0, so it can't spoil the total.
  const refund = lines.reduce((sum, { totalPrice }) => sum + (paise(totalPrice) ?? 0), 0);
  return (
    <View style={orderStyles.raised}>
      <OrderBand line={line}>
        <Fact label={UIStrings.REFUND} value={paiseAsRupees(refund)} />
        {isDone && <StatusPill isFailed text={UIStrings.STATUS_CANCELLED} />}
      </OrderBand>
      {lines.map((one, index) => (
        <Section key={one.uniqueId ?? one.orderItemId}>
          <OrderProductItem productData={one} index={index} />
        </Section>
      ))}
      <Section>
        <ReasonField
          label={UIStrings.CANCEL_REASON}
          reasons={reasons}
          reason={reason}
          onChange={(chosen) => {
            setReason(chosen);
            // Drops the reason and comment errors together, since the new reason may not need a
            // comment, but keeps the policy error, which this choice doesn't settle.
            setErrors({ policy: errors.policy });
          }}
          error={errors.reason}
        />
        {reason?.isCommentMandatory && (
          <CommentBox
            label={UIStrings.OTHER_REASONS}
            maxLength={80}
            height={170}
            value={comment}
            onChange={(text) => {
              setComment(text);
              setErrors({ ...errors, comment: "" });
            }}
            error={errors.comment}
          />
        )}
      </Section>
      <Section>
        <Consent
          label={UIStrings.I_HAVE_READ + UIStrings.CANCEL_POLICY}
          isGiven={isAccepted}
          onChange={(accepts) => {
            setAccepted(accepts);
            setErrors({ ...errors, policy: "" });
          }}
          error={errors.policy}
        >
          {UIStrings.I_HAVE_READ}
          <InlineLink
            text={UIStrings.CANCEL_POLICY}
            onPress={() => NavigationService.navigate(navigation, ROUTE_NAMES.RETURN_CANCEL_POLICY)}
          />
          <Text>.</Text>
        </Consent>
        <Text style={orderStyles.small}>{UIStrings.FREE_GIFT_MESSAGE}</Text>
        <ListButton
          mode="filled"
          buttonText={UIStrings.CANCEL_ITEM}
          disabled={isBusy || isDone}
          onPress={() => once(cancelItemClick)}
        />
        <BorderedLink
          text={UIStrings.DONT_CANCEL}
          disabled={isDone}
          onPress={() => NavigationService.goBack(navigation)}
          style={orderStyles.wayOut}
        />
      </Section>
    </View>
  );
}

/** Cancels a whole order. */
export const CancelOrderScreen = ({ route }: ScreenProps<typeof ROUTE_NAMES.MY_ORDER_CANCEL>) => (
  <OrderForm title={UIStrings.CANCEL_ITEM} fetchData={route.params.fetchData} reasonType="cancel">
    {(loaded) => <CancelForm {...loaded} />}
  </OrderForm>
);
