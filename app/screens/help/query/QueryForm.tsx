/*
 * Draws the part that the query forms share and ties it to `query`, which holds the text, the
 * picture, the lock and the reply. It checks nothing itself: `onSubmit` and `queryError` come from
 * the form around it, which decides what may be sent.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { UIStrings } from "../../../config/uiStrings";
import { ErrorLine } from "../../orders/shared/pieces";
import { Field } from "./Field";
import { PhotoField } from "./PhotoField";
import type { Query } from "./useQuery";

/**
 * Exported because the forms around this one do the check. The upper limit is kept by the input
 * itself, through `maxLength`.
 */
export const SHORTEST_QUERY = 5;
const LONGEST_QUERY = 500;

type Props = {
  query: Query;
  label?: string;
  queryError?: string;
  onSubmit: () => void;
  /** More fields, above the button. */
  children?: ReactNode;
};

/**
 * Also the default label, used when a caller passes none or undefined.
 */
export const queryLabel = ({ reason }: Query) => `${UIStrings.YOUR_QUERY}: ${reason}`;

/** What every query has: its text, a picture, and the button with what came of it. */
export const QueryForm = ({
  query,
  label = queryLabel(query),
  queryError,
  onSubmit,
  children,
}: Props) => (
  <>
    <Field
      label={label}
      placeholder={UIStrings.ENTER_DETAILS}
      multiline
      maxLength={LONGEST_QUERY}
      editable={!query.isLocked}
      value={query.queryText}
      onChangeText={query.setQueryText}
      error={queryError}
      style={formStyles.bigTextInput}
    />
    <PhotoField photo={query.productImage} disabled={query.isLocked} onChange={query.setImage} />
    {children}
    <ListButton
      mode="filled"
      buttonText={UIStrings.SUBMIT_BUTTON}
      disabled={query.isLocked}
      containerStyle={[formStyles.button, formStyles.submit]}
      onPress={onSubmit}
    />
    <ErrorLine text={query.replyMessage} />
  </>
);

export const formStyles = StyleSheet.create({
  form: { gap: 14 },
  bigTextInput: { height: 335, paddingVertical: 10, textAlignVertical: "top" },
  button: { borderRadius: 5 },
  submit: { width: 120 },
  link: { alignSelf: "flex-start", paddingVertical: 8 },
});
