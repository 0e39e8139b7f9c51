import type { ReactNode } from "react";
import { StyleSheet, Text, type TextInputProps, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { Input } from "../../../components/inputs/Input";
import { UIStrings } from "../../../config/uiStrings";
import { ErrorLine } from "../../orders/shared/pieces";
import { orderStyles } from "../../orders/shared/styles";
import { PhotoField } from "./PhotoField";
import type { Query } from "./useQuery";

export const SHORTEST_QUERY = 5;
const LONGEST_QUERY = 500;

type FieldProps = TextInputProps & { label?: string; placeholder: string; error?: string };

export const Field = ({ label, error, ...input }: FieldProps) => (
  <View style={formStyles.field}>
    {!!label && <Text style={orderStyles.inputLabel}>{label}</Text>}
    <Input {...input} />
    <ErrorLine text={error} />
  </View>
);

type Props = {
  query: Query;
  queryError?: string;
  onSubmit: () => void;
  /** More fields, above the button. */
  children?: ReactNode;
};

/** What every query has: its text, a picture, and the button with what came of it. */
export const QueryForm = ({ query, queryError, onSubmit, children }: Props) => (
  <>
    <Field
      label={`${UIStrings.YOUR_QUERY}: ${query.reason}`}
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
  field: { gap: 4 },
  bigTextInput: { height: 180, paddingVertical: 10, textAlignVertical: "top" },
  button: { borderRadius: 5 },
  submit: { width: 120 },
  link: { alignSelf: "flex-start", paddingVertical: 8 },
});
