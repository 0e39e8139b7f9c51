/*
 * Shows a full window in which customers correct their personal details, and saves them as
 * verified. Two flags in the store decide whether the window is open, and the form inside is built
 * anew for each opening. The form starts from the stored profile, is judged once as it appears and
 * again before it is saved. The email is the exception: it is changed in a modal of its own and
 * comes back through the store. Closing means clearing the flag, whether by the back button, after
 * an answer or on the way to the contact screen.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { KeyboardAvoidingView, ScrollView, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { MakerBand } from "../../components/brands/MakerBand";
import { ButtonHighlight } from "../../components/buttons/ButtonHighlight";
import { Touch } from "../../components/buttons/Touch";
import { FieldError, LoginTextInput } from "../../components/inputs/LoginTextInput";
import { ModalWindow } from "../../components/layout/ModalWindow";
import { Loader } from "../../components/loading/Loader";
import { ToastHost } from "../../components/overlays/ToastHost";
import { UIStrings } from "../../config/uiStrings";
import { openContactScreen } from "../../navigation/openers";
import { navigationRef } from "../../navigation/service";
import {
  useAccountDetailsState,
  useAppDispatch,
  useCoreUserState,
  useLoginState,
  useProfileState,
} from "../../store/accessors";
import { setProfileValPopUp } from "../../store/signIn/loginSlice";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { showToast } from "../../utils/device/toast";
import { toId } from "../../utils/ids";
import { useOnce } from "../../utils/useOnce";
import { UpdateMailModal } from "../account/details/UpdateMailModal";
import { updateUserProfileApi } from "../account/state/accountDetailsCalls";
import { BirthdayField, EditMark } from "./fields/BirthdayField";
import { GenderChoice } from "./fields/GenderChoice";
import { NameFields } from "./fields/NameFields";
import { ReadOnlyBox } from "./fields/ReadOnlyBox";
import { profileVerifystyle } from "./profileStyles";
import { usePersonForm } from "./state/personForm";

/** Asks a customer whose details don't satisfy the back end to correct them before anything is bought. */
export function ProfileVerification() {
  const dispatch = useAppDispatch();
  const { profileValPopUp, isProfileVerified } = useLoginState();
  const { colors, selectedBrand } = useBrandTheme();
  const { top } = useSafeAreaInsets();
  const styles = profileVerifystyle();
  // A verified profile keeps the window shut even if the popup flag is still set.
  const isVisible = profileValPopUp && !isProfileVerified;
  const frame = { paddingTop: top, backgroundColor: selectedBrand && colors.statusBar };
  // The form is mounted only while the window is visible, so an abandoned edit is gone at the next
  // opening. The window has a ToastHost of its own because a native modal lies above the rest of
  // the app and would cover toasts drawn beneath it.
  return (
    <ModalWindow
      transparent={false}
      visible={isVisible}
      onRequestClose={() => dispatch(setProfileValPopUp(false))}
    >
      {isVisible && (
        <View style={[styles.safeAreaContainer, frame]}>
          <KeyboardAvoidingView behavior="padding" style={styles.parentcontainer}>
            <ProfileForm />
          </KeyboardAvoidingView>
          <MakerBand />
        </View>
      )}
      <ToastHost />
    </ModalWindow>
  );
}

/**
 * Lives only as long as the window is open, so its state and its first judgement belong to one
 * opening.
 */
function ProfileForm() {
  const dispatch = useAppDispatch();
  const { userInfo } = useProfileState();
  const { cartId } = useCoreUserState();
  const { updateEmail } = useAccountDetailsState();
  const form = usePersonForm({
    firstName: userInfo.firstname ?? "",
    lastName: userInfo.lastname ?? "",
    email: userInfo.email ?? "",
  });
  // Gender and birthday take their first value from the profile when the form mounts. A later
  // change of userInfo doesn't touch them.
  const [gender, setGender] = useState(toId(userInfo.id_gender));
  const [dateOfBirth, setDateOfBirth] = useState(userInfo.birthday ?? "");
  const [isMailOpen, setMailOpen] = useState(false);
  const [once, isBusy] = useOnce();
  // An email changed in the modal arrives as updateEmail and wins over the one in the form, while
  // an empty updateEmail leaves the form's own. The merged person is therefore handed to ask and
  // check explicitly, and is also what gets displayed and saved.
  const person = { ...form.person, email: updateEmail || form.person.email };
  const mobileNo = userInfo.customer_mobile ?? "";
  const customerId = toId(userInfo.id_customer);
  const owner = { mobileNo, custId: customerId, cartId };

  // An effect event sees the latest owner and person without being a dependency. The effect below
  // can so keep its empty list and run on mount alone, rather than judging again with each
  // keystroke.
  const judgeFirst = useEffectEvent(() => form.ask(owner, person));
  useEffect(() => {
    judgeFirst();
  }, []);

  // Clearing the flag makes the window invisible, which unmounts the form and drops its unsaved
  // values.
  const close = () => dispatch(setProfileValPopUp(false));
  const update = () =>
    once(async () => {
      const { wrong, isKnown } = await form.check(owner, person);
      // Saving needs both: no wrong field, and a check that came to a result. Otherwise the form
      // stays open with everything typed still in place.
      if (wrong || !isKnown) return;
      // The flag travels with the details, so the save that corrects them also marks the profile
      // as verified.
      const change = { ...person, customerId, dateOfBirth, profileVerified: 1 };
      // A gender of 0 or none is sent as an empty string.
      const answer = await dispatch(updateUserProfileApi({ ...change, gender: gender || "" }));
      // Leaves before the window is closed, so after a missing answer the customer can press again
      // without retyping.
      if (!answer) return showToast();
      // Any answer closes the window, a refusal too. Only the toast tells the two apart.
      close();
      if (answer.success) showToast(UIStrings.PROFILE_UPDATE_SUCCESS);
      else showToast(UIStrings.PROFILE_UPDATE_ERROR, "error");
    });

  const styles = profileVerifystyle();
  // The birthday can be edited only when dob_updated is false, and comparing it as a string
  // accepts both the boolean and the text "false". A missing value becomes "undefined" and keeps
  // it shut. The email modal reports its mistake into the same object as the name fields, and the
  // spread there keeps their mistakes.
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.signmodalView}>
        <Text role="heading" style={styles.logInstyle}>
          {UIStrings.UPDATE_INFORMATION}
        </Text>
        <Text style={styles.contentText}>{UIStrings.INCORRECT_INFO}</Text>
        <View style={styles.mainContainer}>
          <NameFields form={form} labelStyle={styles.boldlabel} />
          <Text style={styles.inputLabel}>{UIStrings.GENDER}</Text>
          <GenderChoice value={gender} onChange={setGender} />
          <BirthdayField
            value={dateOfBirth}
            isOpen={String(userInfo.dob_updated) === "false"}
            onChange={setDateOfBirth}
          />
          <LoginTextInput
            label={UIStrings.PRIMARY_MOBILE_NUMBER}
            labelStyle={styles.boldlabel}
            value={mobileNo}
            editable={false}
          />
          <Text style={styles.inputLabel}>{UIStrings.EMAIL_ID}</Text>
          <Touch label={`Edit the email address ${person.email}`} onPress={() => setMailOpen(true)}>
            <View style={styles.dateContainer}>
              <ReadOnlyBox
                value={person.email}
                placeholder={UIStrings.EMAIL_ID_PLACEHOLDER}
                style={[styles.textInput, Boolean(form.mistakes.email) && styles.textInputError]}
              />
            </View>
            <FieldError text={form.mistakes.email} />
            <EditMark />
          </Touch>
          <Text style={styles.contactUs}>
            Please{" "}
            <Text
              role="link"
              style={styles.updateInfo}
              onPress={() => {
                // The window must go first, or it would still lie over the contact screen.
                close();
                openContactScreen(navigationRef);
              }}
            >
              contact us
            </Text>{" "}
            to change your number
          </Text>
        </View>
        <View style={styles.lineshadow} />
        <ButtonHighlight
          label={UIStrings.UPDATE}
          onPress={update}
          style={styles.buttonView}
          textStyle={styles.buttonText}
          underlayColor={themeColors.black1}
        />
      </ScrollView>
      <Loader loading={isBusy} type="nonmodal" />
      <UpdateMailModal
        visibility={isMailOpen}
        onChangeVisibility={setMailOpen}
        mobileNumber={mobileNo}
        from="profileverify"
        setInputEmailError={(email) => form.setMistakes({ ...form.mistakes, email })}
      />
    </>
  );
}
