/*
 * Registers a new customer with name, email, birthday and gender. The fields start from a social
 * identity or an existing record where there is one, and saving first runs the checks of the form,
 * then sends the whole person to the back end. Depending on the answer the sign-in finishes,
 * starts again or stays here with a mistake under the email. A mistake also scrolls the sheet to
 * its field.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ButtonHighlight } from "../../components/ButtonHighlight";
import { DateField } from "../../components/DateField";
import { genderList } from "../../config/selectionLists";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch } from "../../store/accessors";
import { NOBODY_SIGNED_IN, userRegister } from "../../store/signInRequests";
import { underLoader } from "../../store/underLoader";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { knownDay, latestBirthday } from "../../utils/birthday";
import { toId } from "../../utils/ids";
import { parseErrfromList, parseErrorMsg } from "../../utils/messages";
import { showToast } from "../../utils/toast";
import { GenderChoice } from "./GenderChoice";
import { LoginTextInput } from "./LoginTextInput";
import { NameFields } from "./NameFields";
import { usePersonForm } from "./personForm";
import { reportPress, reportRegistration } from "./reports";
import { styles } from "./styles";
import { useOnce } from "./useOnce";
import type { SignIn } from "./useSignIn";

const OTHERS = 3;
/** Where the sheet is scrolled to for a field with a mistake. */
const OFFSETS = { firstName: 60, lastName: 120, email: 160 };

/**
 * Refusals that get a clearer text under the email field. For example, EMAIL_EXISTS is shown as
 * EMAIL_ALREADY_USE, while a code that isn't listed goes through parseErrfromList.
 */
const REFUSALS: Record<string, string> = {
  [UIStrings.EMAIL_EXISTS]: UIStrings.EMAIL_ALREADY_USE,
  [UIStrings.VALID_REGISTRATION]: UIStrings.VALID_REGISTRATION_MSG,
};

/**
 * No name gives OTHERS, so 3. A name from genderList gives the id found there, and a name the list
 * doesn't have gives 0.
 */
const genderOf = (name?: string) =>
  name ? (genderList.find((gender) => gender.name === name)?.id ?? 0) : OTHERS;

type Props = { signIn: SignIn; scrollTo: (offset: number) => void };

/** Makes a customer of whom a new number belongs to. What is known from elsewhere is filled in. */
export function LoginViewSignup({ signIn, scrollTo }: Props) {
  const { mobileNumber: mobileNo, record, identity, place } = signIn;
  const dispatch = useAppDispatch();
  // The social identity goes before the record. The operator is || rather than ??, because an
  // identity may carry an empty name, as when Google gives no family name, and the record should
  // then fill the gap.
  const form = usePersonForm({
    firstName: identity?.firstName || record?.firstname || "",
    lastName: identity?.lastName || record?.lastname || "",
    email: identity?.email || record?.email || "",
  });
  // This and the gender are read from the record on the first render only. A record that changes
  // later doesn't overwrite what the customer has chosen.
  const [dob, setDob] = useState(knownDay(record?.dob));
  const [genderKey, setGenderKey] = useState<number>(genderOf(record?.gender));
  const [once] = useOnce();

  const register = async () => {
    const { wrong } = await form.check({ mobileNo });
    // The name of the wrong field is also the key of its offset: a mistake in lastName scrolls to
    // 120. Nothing has been sent at this point, so a new field in the check needs an entry in
    // OFFSETS too.
    if (wrong) return scrollTo(OFFSETS[wrong]);
    // Asked for before the request and called only after a success, as in the check of the
    // one-time code.
    const finish = signIn.whenSignedIn();
    const { firstName, lastName, email } = form.person;
    // The names lose their surrounding blanks only here, so the fields keep what was typed. The
    // identity is undefined for somebody who didn't come from a social account.
    const answer = await dispatch(
      userRegister({
        mobileNo,
        firstName: firstName.trim(),
        lastName: lastName.trim(),
        emailId: email,
        dob,
        genderKey,
        socialLoginData: identity,
        svoId: toId(record?.svo_customer_id),
        profileVerified: 1,
      }),
    );
    // A missing answer leaves before the report, so a registration is reported as failed only when
    // the back end really refused it.
    if (!answer) return showToast();
    reportRegistration(place, { isDone: answer.success === true });
    if (answer.success) {
      reportPress("register cta");
      finish();
      return showToast(UIStrings.REGISTER_COMPLETE);
    }
    const code = parseErrorMsg(answer.msg) ?? "";
    // This refusal is about the sign-in rather than a field, and correcting the form wouldn't
    // help. It has to be caught before the lines below, which would put it under the email.
    if (code === NOBODY_SIGNED_IN) {
      showToast(code, "error");
      return signIn.startAgain();
    }
    // Whatever else is refused appears under the email, the one field this view blames for an
    // answer of the back end.
    form.setMistakes({ email: REFUSALS[code] ?? parseErrfromList(code) });
    scrollTo(OFFSETS.email);
  };
  // The button and the submit key of the email field both come through here, so they share one
  // guard and one loader.
  const save = () => once(() => dispatch(underLoader(register)));

  return (
    <View style={styles.step}>
      <NameFields form={form} mark=" *" />
      <LoginTextInput
        label={`${UIStrings.EMAIL_ID_LABEL} *`}
        placeholder={UIStrings.EMAIL_ID_PLACEHOLDER}
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        maxLength={200}
        editable={!record?.email}
        value={form.person.email}
        onChangeText={form.type("email")}
        onSubmitEditing={save}
        error={form.mistakes.email}
      />
      {record?.email && <Text style={own.note}>{UIStrings.SIGNUP_EDIT_EMAIL_TXT}</Text>}
      <Text style={own.note}>{UIStrings.SIGNUP_TEXT}</Text>
      <Text style={own.label}>{UIStrings.DOB}</Text>
      <DateField
        label={UIStrings.DOB}
        value={dob}
        maximum={latestBirthday()}
        onChange={setDob}
        style={own.date}
      />
      <Text style={own.note}>{UIStrings.DOB_RESTRICTION}</Text>
      <Text style={own.label}>{UIStrings.GENDER}</Text>
      <GenderChoice value={genderKey} onChange={setGenderKey} />
      <ButtonHighlight
        label={UIStrings.SAVE}
        onPress={save}
        style={styles.button}
        textStyle={styles.buttonText}
        underlayColor={themeColors.black1}
      />
    </View>
  );
}

const own = StyleSheet.create({
  date: { paddingHorizontal: 15, borderColor: themeColors.black, borderRadius: 5 },
  label: {
    marginTop: 8,
    marginBottom: 8,
    fontFamily: themeFonts.heebo,
    fontSize: 12,
    color: themeColors.textGray2,
    textTransform: "uppercase",
  },
  note: {
    marginTop: 3,
    marginBottom: 8,
    fontFamily: themeFonts.heebo,
    fontSize: 13,
    color: themeColors.textGray2,
  },
});
