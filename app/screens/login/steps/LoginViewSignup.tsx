/*
 * Draws the registration form and sends it. The fields start from what the social account or
 * userInfo already gives, and live in local state until the shopper saves. Saving checks the form,
 * sends userRegister and then goes one of four ways: signed in, a mistake shown at the e-mail
 * field, back to the number step with the reason in a toast, or just a toast when no answer came.
 * The e-mail can't be edited while userInfo holds one.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { DatePicker } from "../../../components/inputs/DatePicker";
import { LoginTextInput } from "../../../components/inputs/LoginTextInput";
import { Icon } from "../../../components/media/Icon";
import { genderList } from "../../../config/selectionLists";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch } from "../../../store/accessors";
import { underLoader } from "../../../store/requests/underLoader";
import { userRegister } from "../../../store/signIn/signInRequests";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { getDOB, latestBirthday, renderDobFormat } from "../../../utils/text/birthday";
import { parseErrfromList, parseErrorMsg } from "../../../utils/text/messages";
import { useOnce } from "../../../utils/useOnce";
import { GenderChoice } from "../fields/GenderChoice";
import { NameFields } from "../fields/NameFields";
import { ReadOnlyBox } from "../fields/ReadOnlyBox";
import { usePersonForm } from "../state/personForm";
import { adobeBtnEventSignUp, analyticsPress } from "../state/reports";
import type { SignIn } from "../state/useSignIn";
import { signupstyle } from "../styles";

const OTHERS = 3;
/** Where the sheet is scrolled to for a field with a mistake. */
const OFFSETS = { firstName: 60, lastName: 120, email: 160 };

/**
 * Keyed by the text that parseErrorMsg takes from an answer; the value is what the e-mail field
 * then shows. A refusal listed here keeps the shopper on the form.
 */
const REFUSALS: Record<string, string> = {
  [UIStrings.EMAIL_EXISTS]: UIStrings.EMAIL_ALREADY_USE,
  [UIStrings.VALID_REGISTRATION]: UIStrings.VALID_REGISTRATION_MSG,
};

/**
 * Without a name the choice starts at OTHERS, 3. A name that genderList has gives that entry's id,
 * and one it lacks gives 0.
 */
const getGender = (name?: string) =>
  name ? (genderList.find((gender) => gender.name === name)?.id ?? 0) : OTHERS;

/**
 * The offset counts from the top of everything the sheet scrolls, not from the top of this form.
 */
type Props = { signIn: SignIn; scrollToTop: (offset: number) => void };

/** Registers the owner of a new number. What is already known of them is filled in. */
export function LoginViewSignup({ signIn, scrollToTop }: Props) {
  const { mobileNumber: mobileNo, userInfo, socialLoginData, place, words } = signIn;
  const dispatch = useAppDispatch();
  // With || an empty string falls through as well: a social account without a first name leaves ""
  // there, and userInfo's first name is used instead.
  const form = usePersonForm({
    firstName: socialLoginData?.firstName || userInfo?.firstname || "",
    lastName: socialLoginData?.lastName || userInfo?.lastname || "",
    email: socialLoginData?.email || userInfo?.email || "",
  });
  // Read on the first render only, as is the gender below: a later change of userInfo doesn't
  // overwrite what the shopper chose.
  const [dob, setDob] = useState(getDOB(userInfo?.dob));
  const [genderKey, setGenderKey] = useState<number>(getGender(userInfo?.gender));
  const [once] = useOnce();

  const saveBtnClick = async () => {
    const { wrong } = await form.check({ mobileNo });
    if (wrong) return scrollToTop(OFFSETS[wrong]);
    // Taken before the request goes out, because after a successful one the store no longer knows
    // what the sign-in was for. It is called on success alone.
    const finish = signIn.whenSignedIn(false);
    const { firstName, lastName, email } = form.person;
    const answer = await dispatch(
      userRegister({
        mobileNo,
        firstName: firstName.trim(),
        lastName: lastName.trim(),
        emailId: email,
        dob,
        genderKey,
        socialLoginData,
        svoId: toId(userInfo?.svo_customer_id),
        profileVerified: 1,
      }),
    );
    // Without an answer nothing is reported, and the form stays as it is for another try.
    if (!answer) return showToast();
    // Runs before the branches below, so a refusal is reported as well as a success.
    adobeBtnEventSignUp(place, {
      isDone: answer.success === true,
      error: answer.success ? "" : parseErrfromList(answer.msg),
    });
    if (answer.success) {
      analyticsPress("register cta");
      finish();
      return showToast(UIStrings.REGISTER_COMPLETE);
    }
    const code = parseErrorMsg(answer.msg) ?? "";
    const reason = parseErrfromList(code);
    // The table goes first, then the pattern: a code such as "Invalid Mail" isn't in the table but
    // matches, so its own reason goes to the field. An empty code doesn't match the pattern.
    const mistake = REFUSALS[code] ?? (/mail/i.test(code) ? reason : undefined);
    if (!mistake) {
      // An earlier try whose answer was lost may have made the account: then the number signs in to it.
      showToast(reason, "error");
      return signIn.startAgain();
    }
    form.setMistakes({ email: mistake });
    scrollToTop(OFFSETS.email);
  };
  // The button and the keyboard's submit key both come through here, so they share one guard and
  // one loader.
  const save = () => once(() => dispatch(underLoader(saveBtnClick)));

  const styles = signupstyle();
  // An empty mark stays empty, so that the labels get no trailing space.
  const mark = words.mark && ` ${words.mark}`;
  return (
    <View style={styles.mainContainer}>
      <NameFields form={form} mark={mark} />
      <LoginTextInput
        label={UIStrings.EMAIL_ID_LABEL + mark}
        placeholder={UIStrings.EMAIL_ID_PLACEHOLDER}
        inputMode="email"
        autoComplete="email"
        autoCapitalize="none"
        maxLength={200}
        editable={!userInfo?.email}
        value={form.person.email}
        onChangeText={form.type("email")}
        onSubmitEditing={save}
        error={form.mistakes.email}
      />
      {userInfo?.email && <Text style={styles.signuptext}>{UIStrings.SIGNUP_EDIT_EMAIL_TXT}</Text>}
      <Text style={styles.signuptext}>{UIStrings.SIGNUP_TEXT}</Text>
      <Text style={styles.inputLabel}>{UIStrings.DOB}</Text>
      <DatePicker
        label={UIStrings.DOB}
        value={dob}
        maximum={latestBirthday()}
        onChange={setDob}
        style={styles.dateContainer}
      >
        <ReadOnlyBox
          value={renderDobFormat(dob)}
          placeholder={UIStrings.DOB_PLACEHOLDER}
          style={styles.textInput}
        />
        <View style={styles.calendar}>
          <Icon name="IC_CALENDAR" />
        </View>
      </DatePicker>
      <Text style={styles.signuptext}>{UIStrings.DOB_RESTRICTION}</Text>
      <Text style={styles.inputLabel}>{UIStrings.GENDER}</Text>
      <GenderChoice value={genderKey} onChange={setGenderKey} />
      <ButtonHighlight
        label={UIStrings.SAVE}
        onPress={save}
        style={styles.buttonView}
        textStyle={styles.buttonText}
        underlayColor={themeColors.black1}
      />
    </View>
  );
}
