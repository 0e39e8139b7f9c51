/*
 * Pairs an input with its label and its mistake, so that the help forms look alike. `Field` takes
 * out its own two props and passes the rest to `Input`.
 */
import { StyleSheet, Text, type TextInputProps, View } from "react-native";
import { Input } from "../../../components/inputs/Input";
import { UIStrings } from "../../../config/uiStrings";
import { ErrorLine } from "../../orders/shared/pieces";
import { orderStyles } from "../../orders/shared/styles";

/** What is wrong with the field above. */
export const Mistake = ({ text }: { text?: string | false }) => (
  <ErrorLine text={text && `${UIStrings.STAR} ${text}`} />
);

type Props = TextInputProps & { label?: string; placeholder: string; error?: string };

/**
 * An undefined or empty `error` goes on as it is, so no star appears without a message.
 */
export const Field = ({ label, error, ...input }: Props) => (
  <View style={styles.field}>
    {!!label && <Text style={orderStyles.inputLabel}>{label}</Text>}
    <Input {...input} />
    <Mistake text={error} />
  </View>
);

const styles = StyleSheet.create({ field: { gap: 4 } });
