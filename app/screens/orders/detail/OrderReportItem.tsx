/*
 * Collects a reason, a comment and an optional photo about one order line and sends them as a
 * support case. A press runs the checks, then the request, and after that either an error line or
 * the confirmation. The analytics event follows a case that was accepted, not a mere attempt.
 * Closing the confirmation is passed to the parent, which owns the visibility of the whole form.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";
import { CTContactUs } from "../../../analytics/crm/account";
import { ListButton } from "../../../components/buttons/ListButton";
import { UIStrings } from "../../../config/uiStrings";
import type { PickedImage } from "../../../platform/imagePicker";
import { getState } from "../../../store/holder";
import { reportOrderItem } from "../../../store/requests/supportCase";
import { useOnce } from "../../../utils/useOnce";
import { PhotoField } from "../../help/query/PhotoField";
import { QuerySubmittedModal } from "../../help/query/QuerySubmittedModal";
import { QuestionsDropDown } from "../../help/query/QuestionsDropDown";
import { caseOf, refusalOf } from "../../help/state/cases";
import type { ContactReason } from "../../help/state/contactUsCalls";
import { CommentBox, commentError } from "../shared/CommentBox";
import { ErrorLine } from "../shared/pieces";
import type { OrderListItem } from "../state/orderLine";

type Props = { line: OrderListItem; setReportVisible: (visible: boolean) => void };

/** The form with which the shopper tells customer care what is wrong with an item. */
export function OrderReportItem({ line, setReportVisible }: Props) {
  const [query, setQuery] = useState<ContactReason>();
  const [details, setDetails] = useState("");
  const [productImage, setPhoto] = useState<PickedImage>();
  // `details` belongs to the comment box and `submit` to the line below the button, which shows a
  // missing reason as well as a refused request.
  const [errors, setErrors] = useState<{ details?: string; submit?: string }>({});
  // Opens the confirmation and also keeps the button disabled, so an accepted case can't be sent a
  // second time from this form.
  const [isSent, setSent] = useState(false);
  const [once, isBusy] = useOnce();

  const submit = async () => {
    // The comment is checked before the reason, so with both missing the shopper sees the
    // comment's message first. Empty text is tested separately from `commentError`, and both cases
    // end in the same message.
    if (!details || commentError(details))
      return setErrors({ details: UIStrings.MSG_ADD_QUERY_DETAIL });
    if (!query) return setErrors({ submit: UIStrings.PLEASE_SELECT_QUERY });
    setErrors({});
    // `refusalOf` turns the reply into a message, and an empty or missing one counts as success.
    // The spread comes first, so the fields listed after it win over any of the same name.
    const refusal = refusalOf(
      await reportOrderItem({
        ...caseOf(query.name, details, line),
        productShipmentId: line.shipmentId,
        deviceType: "mobile",
        productImage,
      }),
    );
    if (refusal) return setErrors({ submit: refusal });
    setSent(true);
    // The store is read once the case is accepted, so the event carries the user and brand of that
    // moment and the form needs no subscription to them.
    const { CoreUserReducer, BrandReducer } = getState();
    CTContactUs(
      CoreUserReducer.userDetail,
      String(line.OrderId),
      details,
      BrandReducer.selectedApp,
    );
  };

  return (
    <>
      <QuestionsDropDown
        orderReport
        customProduct={line.personalisation === UIStrings.CUSTOM_SELECTION}
        chosen={query}
        onChoose={(reason) => {
          setQuery(reason);
          // A new reason clears the message below the button but leaves the comment's, which goes
          // away when the text is edited.
          setErrors({ ...errors, submit: "" });
        }}
      />
      <CommentBox
        label={UIStrings.YOUR_QUERY}
        placeholder={UIStrings.ENTER_DETAILS}
        maxLength={500}
        height={150}
        value={details}
        error={errors.details}
        onChange={(text) => {
          setDetails(text);
          setErrors({ ...errors, details: "" });
        }}
      />
      <PhotoField photo={productImage} onChange={setPhoto} />
      <ListButton
        mode="filled"
        buttonText="Submit"
        disabled={isBusy || isSent}
        containerStyle={styles.submitButtonContainer}
        onPress={() => once(submit)}
      />
      <ErrorLine text={errors.submit} />
      <QuerySubmittedModal visibility={isSent} onChangeVisibility={setReportVisible} />
    </>
  );
}

const styles = StyleSheet.create({
  submitButtonContainer: { width: 120, borderRadius: 5 },
});
