/*
 * Renders the inputs for first and last name from one table, so both are wired to the person form
 * alike: text from `person`, typing through `type`, complaint from `mistakes`. It keeps no state
 * and adds no wrapper, so the form and the layout belong to the caller.
 */
import type { ComponentType } from "react";
import type { StyleProp, TextInputProps, TextStyle } from "react-native";
import { LoginTextInput } from "../../../components/inputs/LoginTextInput";
import { UIStrings } from "../../../config/uiStrings";
import type { usePersonForm } from "../state/personForm";

const { FIRST_NAME, FIRST_NAME_PLACEHOLDER, LAST_NAME, LAST_NAME_PLACEHOLDER } = UIStrings;
/**
 * `as const` keeps "firstName" and "lastName" as literal types; as plain strings they couldn't
 * index `form.person` and `form.mistakes`.
 */
const FIELDS = [
  ["firstName", FIRST_NAME, FIRST_NAME_PLACEHOLDER, "given-name"],
  ["lastName", LAST_NAME, LAST_NAME_PLACEHOLDER, "family-name"],
] as const;

type Props = {
  form: ReturnType<typeof usePersonForm>;
  /** Stands behind the labels. */
  mark?: string;
  labelStyle?: StyleProp<TextStyle>;
  Input?: ComponentType<
    Omit<TextInputProps, "style"> & {
      label: string;
      error?: string;
      labelStyle?: Props["labelStyle"];
    }
  >;
};

export const NameFields = ({ form, mark = "", labelStyle, Input = LoginTextInput }: Props) =>
  FIELDS.map(([field, label, placeholder, autoComplete]) => (
    <Input
      key={field}
      label={label + mark}
      labelStyle={labelStyle}
      placeholder={placeholder}
      autoComplete={autoComplete}
      value={form.person[field]}
      onChangeText={form.type(field)}
      error={form.mistakes[field]}
    />
  ));
