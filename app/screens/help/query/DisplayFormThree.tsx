/*
 * Collects a query that has no order behind it: name, email and mobile from a guest, then the
 * text, picture and brand from everyone. `GUEST_FIELDS` drives both the drawing and the checking
 * of the guest's fields, so the two can't drift apart. On submit, `checkedCase` goes to
 * `query.send` as a function, and either returns the finished case or notes the mistakes and
 * returns undefined.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { DropDown } from "../../../components/inputs/DropDown";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import { useCoreUserState } from "../../../store/accessors";
import { isEmail, isMobile, isName, typedEmail, typedMobile } from "../../../utils/text/inputs";
import { orderStyles } from "../../orders/shared/styles";
import { caseOf } from "../state/cases";
import { Field, Mistake } from "./Field";
import { QueryForm, queryLabel, SHORTEST_QUERY } from "./QueryForm";
import type { Query } from "./useQuery";

/**
 * The title serves as label and as value, so it is the title that goes into the case.
 */
const BRANDS = BrandConstants.SELECTED_BRAND.brand.map(({ title }) => ({
  label: title,
  value: title,
}));
/**
 * Taken by position: the configured headers must stay in the order name, email, mobile.
 */
const [NAME, EMAIL, MOBILE] = BrandConstants.TEXTINPUT_HEADER.headers;

/** What a customer's profile tells. */
const GUEST_FIELDS = [
  {
    key: "name",
    header: NAME,
    input: { autoComplete: "name", autoCorrect: false },
    // Only leading spaces go. Trimming the end as well would remove the space between two names as
    // soon as it was typed.
    typed: (text: string) => text.trimStart(),
    isValid: isName,
    missing: UIStrings.PLS_ENTER_NAME,
    invalid: UIStrings.VALID_NAME,
  },
  {
    key: "email",
    header: EMAIL,
    input: {
      autoComplete: "email",
      inputMode: "email",
      autoCapitalize: "none",
      autoCorrect: false,
    },
    typed: typedEmail,
    isValid: isEmail,
    missing: UIStrings.PLS_ENTER_EMAIL,
    invalid: UIStrings.VALID_EMAIL,
  },
  {
    key: "mobile",
    header: MOBILE,
    input: { autoComplete: "tel", inputMode: "numeric" },
    typed: typedMobile,
    isValid: isMobile,
    missing: UIStrings.VALID_MOBILE_NO,
    invalid: UIStrings.VALID_TEN_DIGIT_NO,
  },
] as const;

/**
 * The keys come from `GUEST_FIELDS`, so a field added there can have a mistake without a change
 * here.
 */
type Mistakes = Partial<Record<(typeof GUEST_FIELDS)[number]["key"] | "query" | "brand", string>>;

/** A query that concerns no order. */
export function DisplayFormThree({ query }: { query: Query }) {
  const { isLoggedIn } = useCoreUserState();
  const [guest, setGuest] = useState({ name: "", email: "", mobile: "" });
  const [brand, setBrand] = useState<string>();
  const [mistakes, setMistakes] = useState<Mistakes>({});
  // For a customer the list is empty, which skips both the fields on the screen and their checks
  // below.
  const fields = isLoggedIn ? [] : GUEST_FIELDS;

  // Makes the change handler of one field. The cleaner gets the new text together with the held
  // one, read inside the updater so that it is the latest.
  const type =
    (key: keyof typeof guest, typed: (text: string, held: string) => string) => (text: string) =>
      setGuest((others) => ({ ...others, [key]: typed(text, others[key]) }));

  const checkedCase = () => {
    const found: Mistakes = {};
    for (const { key, isValid, missing, invalid } of fields) {
      // An empty field gets the `missing` message, a filled one that fails its check gets
      // `invalid`.
      if (!isValid(guest[key])) found[key] = guest[key] ? invalid : missing;
    }
    // Spaces at the ends don't count: "  hi  " has two characters and is refused, "hello" has five
    // and passes.
    if (query.queryText.trim().length < SHORTEST_QUERY) found.query = UIStrings.ATLEAST_FIVE_ERROR;
    if (!brand) found.brand = UIStrings.PLS_SELECT_BRAND;
    // Set even when nothing was found, which clears the messages of an earlier try.
    setMistakes(found);
    if (Object.keys(found).length > 0) return undefined;
    // For a customer the spread of `false` adds nothing. A guest's fields come after those of
    // `caseOf` and win over any of the same name.
    return {
      ...caseOf(query.reason, query.queryText),
      ...(!isLoggedIn && guest),
      productSubBrand: brand,
      productBrand: brand,
    };
  };

  // A guest sees the reason above the personal fields, and a shorter label at the text. For a
  // customer the label is left undefined, so that `QueryForm` falls back to the one with the
  // reason.
  return (
    <>
      <View>
        <Text style={orderStyles.heading}>{UIStrings.TITLE_ONE}</Text>
        <Text style={orderStyles.grey}>{UIStrings.TITLE_TWO}</Text>
      </View>
      {!isLoggedIn && <Text style={orderStyles.inputLabel}>{queryLabel(query)}</Text>}
      {fields.map(({ key, header, input, typed }) => (
        <Field
          key={key}
          {...input}
          label={header.name}
          placeholder={header.placeholder}
          editable={!query.isLocked}
          value={guest[key]}
          onChangeText={type(key, typed)}
          error={mistakes[key]}
        />
      ))}
      <QueryForm
        query={query}
        label={isLoggedIn ? undefined : UIStrings.YOUR_QUERY}
        queryError={mistakes.query}
        onSubmit={() => query.send(checkedCase)}
      >
        <DropDown
          data={BRANDS}
          value={brand}
          onChange={setBrand}
          placeholder={UIStrings.BRANDS}
          disabled={query.isLocked}
          position="top"
          style={styles.dropDownButton}
          textStyle={styles.brand}
          placeholderStyle={styles.brand}
        />
        <Mistake text={mistakes.brand} />
      </QueryForm>
    </>
  );
}

const styles = StyleSheet.create({
  dropDownButton: { width: 140, borderRadius: 5 },
  brand: { textTransform: "uppercase" },
});
