import { useEffect, useEffectEvent, useState } from "react";
import { Modal, ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ButtonHighlight } from "../../components/ButtonHighlight";
import { Loader } from "../../components/Loader";
import { MakerBand } from "../../components/MakerBand";
import { ToastHost } from "../../components/ToastHost";
import { Touch } from "../../components/Touch";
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
import { setProfileValPopUp } from "../../store/loginSlice";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { toId } from "../../utils/ids";
import { showToast } from "../../utils/toast";
import { updateUserProfileApi } from "../account/accountDetailsCalls";
import { UpdateMailModal } from "../account/UpdateMailModal";
import { BirthdayField, EditMark } from "./BirthdayField";
import { GenderChoice } from "./GenderChoice";
import { LoginTextInput } from "./LoginTextInput";
import { NameFields } from "./NameFields";
import { usePersonForm } from "./personForm";
import { styles } from "./styles";
import { useOnce } from "./useOnce";

/** Asks a customer whose details don't satisfy the back end to correct them before anything is bought. */
export function ProfileVerification() {
  const { profileValPopUp, isProfileVerified } = useLoginState();
  const { colors, selectedBrand } = useBrandTheme();
  const { top } = useSafeAreaInsets();
  const isVisible = profileValPopUp && !isProfileVerified;
  const frame = { paddingTop: top, backgroundColor: selectedBrand && colors.statusBar };
  return (
    <Modal visible={isVisible} statusBarTranslucent navigationBarTranslucent animationType="fade">
      {isVisible && (
        <View style={[own.window, frame]}>
          <View style={[own.page, { width: W }]}>
            <ProfileForm />
          </View>
          <MakerBand />
        </View>
      )}
      <ToastHost />
    </Modal>
  );
}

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
  const [gender, setGender] = useState(toId(userInfo.id_gender));
  const [dateOfBirth, setDateOfBirth] = useState(userInfo.birthday ?? "");
  const [isMailOpen, setMailOpen] = useState(false);
  const [once, isBusy] = useOnce();
  const person = { ...form.person, email: updateEmail || form.person.email };
  const mobileNo = userInfo.customer_mobile ?? "";
  const customerId = toId(userInfo.id_customer);
  const owner = { mobileNo, custId: customerId, cartId };

  const judgeFirst = useEffectEvent(() => form.ask(owner, person));
  useEffect(() => {
    judgeFirst();
  }, []);

  const close = () => dispatch(setProfileValPopUp(false));
  const update = () =>
    once(async () => {
      const { wrong, isKnown } = await form.check(owner, person);
      if (wrong || !isKnown) return;
      const change = { ...person, customerId, gender, dateOfBirth, profileVerified: 1 };
      const answer = await dispatch(updateUserProfileApi(change));
      if (!answer) return showToast();
      close();
      if (answer.success) showToast(UIStrings.PROFILE_UPDATE_SUCCESS);
      else showToast(UIStrings.PROFILE_UPDATE_ERROR, "error");
    });

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={own.content}>
        <Text role="heading" style={[styles.title, own.start]}>
          {UIStrings.UPDATE_INFORMATION}
        </Text>
        <Text style={own.reason}>{UIStrings.INCORRECT_INFO}</Text>
        <NameFields form={form} />
        <Text style={own.label}>{UIStrings.GENDER}</Text>
        <GenderChoice value={gender} onChange={setGender} />
        <BirthdayField
          value={dateOfBirth}
          isOpen={userInfo.dob_updated === "false"}
          onChange={setDateOfBirth}
        />
        <LoginTextInput label={UIStrings.PRIMARY_MOBILE_NUMBER} value={mobileNo} editable={false} />
        <Touch label="Edit the email address" onPress={() => setMailOpen(true)}>
          <View pointerEvents="none">
            <LoginTextInput
              label={UIStrings.EMAIL_ID}
              placeholder={UIStrings.EMAIL_ID_PLACEHOLDER}
              readOnly
              value={person.email}
              error={form.mistakes.email}
            />
          </View>
          <EditMark />
        </Touch>
        <Text style={own.contact}>
          Please{" "}
          <Text
            role="link"
            style={own.contactLink}
            onPress={() => {
              close();
              openContactScreen(navigationRef);
            }}
          >
            contact us
          </Text>{" "}
          to change your number
        </Text>
      </ScrollView>
      <View style={own.footer}>
        <ButtonHighlight
          label={UIStrings.UPDATE}
          onPress={update}
          style={own.button}
          textStyle={[styles.buttonText, own.buttonText]}
          underlayColor={themeColors.black1}
        />
      </View>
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

const own = StyleSheet.create({
  window: { flex: 1 },
  page: { flex: 1, alignSelf: "center", backgroundColor: themeColors.white },
  content: { paddingTop: 30, paddingBottom: 20, paddingHorizontal: 30 },
  start: { marginBottom: 10, textAlign: "left" },
  reason: {
    marginBottom: 10,
    fontFamily: themeFonts.heebo,
    fontSize: 13,
    color: themeColors.updateinfo,
  },
  label: {
    marginTop: 8,
    fontFamily: themeFonts.heebo,
    fontSize: 12,
    color: themeColors.textGray2,
    textTransform: "uppercase",
  },
  contact: {
    marginVertical: 10,
    fontFamily: themeFonts.heebo,
    fontSize: 13,
    color: themeColors.black,
  },
  contactLink: { color: themeColors.updateinfo, textDecorationLine: "underline" },
  footer: { padding: 20, boxShadow: "0px -2px 4px rgba(0, 0, 0, 0.15)" },
  button: {
    paddingVertical: 14,
    borderRadius: 10,
    backgroundColor: themeColors.black,
    overflow: "hidden",
  },
  buttonText: { color: themeColors.white },
});
