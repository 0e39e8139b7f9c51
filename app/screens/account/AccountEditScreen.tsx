/*
 * Lets the shopper edit name, gender and date of birth, and shows the mobile number and email
 * beside them. The screen asks for the user info and leaves it to `Loaded` when the form appears.
 * One object from `useAccountForm` feeds the fields, takes their changes and does the saving, so
 * Save sees what each field last set. Email takes another path: its field is read-only and opens a
 * modal, which gets the mobile number but none of the form's setters. The date of birth has its
 * own lock, read from the stored user info.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../components/buttons/ListButton";
import { Touch } from "../../components/buttons/Touch";
import { FieldError } from "../../components/inputs/LoginTextInput";
import { loginInputStyles } from "../../components/inputs/loginInputStyles";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { Loaded, useCustomerLoad } from "../../components/shopperPage/Loaded";
import { ProfileTextInput } from "../../components/shopperPage/ProfileTextInput";
import { pageStyles } from "../../components/shopperPage/styles";
import { TextButton } from "../../components/shopperPage/TextButton";
import { SpokenText } from "../../components/texts/Spoken";
import { UIStrings } from "../../config/uiStrings";
import { openContactScreen } from "../../navigation/openers";
import { NavigationService } from "../../navigation/service";
import { useAppDispatch, useProfileState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { renderDobFormat } from "../../utils/text/birthday";
import { useOnce } from "../../utils/useOnce";
import { usePassingText } from "../../utils/usePassingText";
import { EditMark } from "../login/fields/BirthdayField";
import { GenderChoice } from "../login/fields/GenderChoice";
import { NameFields } from "../login/fields/NameFields";
import { DateField } from "./details/DateField";
import { EditDob } from "./details/EditDob";
import { UpdateMailModal } from "./details/UpdateMailModal";
import { useAccountForm } from "./details/useAccountForm";
import { ensureUserInfo } from "./state/profileCalls";

/** Where shoppers change what the shop knows about them. */
export function AccountEditScreen() {
  const dispatch = useAppDispatch();
  // A customer id in the stored user info is the sign that the details have come. `!!` makes a
  // missing or empty id count as not known.
  const isKnown = !!useProfileState().userInfo.id_customer;
  // The hook supplies the customer id, and gets back whatever the dispatch returns.
  const load = useCustomerLoad((customerId) => dispatch(ensureUserInfo(customerId)));
  return (
    <AccountPage title={UIStrings.PERSONAL_INFO}>
      <Loaded load={load} isKnown={isKnown}>
        <AccountForm />
      </Loaded>
    </AccountPage>
  );
}

/**
 * Stands apart from the screen so that its hooks first run when `Loaded` renders it, not while the
 * screen is still waiting for the user info.
 */
function AccountForm() {
  const navigation = useNavigation();
  const form = useAccountForm();
  const [isMailOpen, setMailOpen] = useState(false);
  // Save runs through `once` and is disabled while `isSaving`, so that an impatient second press
  // doesn't send the details twice.
  const [once, isSaving] = useOnce();
  // Leaves without calling `form.save`, so edits made in the fields aren't sent.
  const cancelButtonClck = () => NavigationService.goBack(navigation);
  const saveButtonClck = async () => {
    // Focus is checked after the save has finished, not before: the shopper may have left in the
    // meantime, and going back then would close some other screen. If the save gives a falsy
    // result, the form stays open, where the fields can show `form.mistakes`.
    if ((await form.save()) && navigation.isFocused()) NavigationService.goBack(navigation);
  };
  const showEmailUpdate = () => setMailOpen(true);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={pageStyles.content}>
      <View style={[pageStyles.panel, myAccountEditStyles.form]}>
        <NameFields form={form.names} Input={ProfileTextInput} />
        <View>
          <Text style={[loginInputStyles.inputLabel, myAccountEditStyles.label]}>
            {UIStrings.GENDER}
          </Text>
          <GenderChoice value={form.gender} onChange={form.setGender} />
          <FieldError text={form.mistakes.gender} />
        </View>
        <Birthday value={form.dateOfBirth} onChange={form.setDateOfBirth} />
        <ProfileTextInput
          label={UIStrings.MOBILE_LABEL}
          placeholder={UIStrings.ENTER_MOB_NUMBER}
          textColor={themeColors.textGray3}
          editable={false}
          value={form.mobileNo}
          error={form.mistakes.mobile}
        />
        <Touch
          label={`Edit the email address ${form.names.person.email}`}
          onPress={showEmailUpdate}
        >
          <ProfileTextInput
            label={UIStrings.EMAIL_LABEL}
            placeholder={UIStrings.EMAIL_PLACEHOLDER}
            usage="mailbox"
            editable={false}
            value={form.names.person.email}
            error={form.mistakes.email}
            containerStyle={myAccountEditStyles.untouchable}
          />
          <EditMark />
        </Touch>
        <Text style={pageStyles.text}>
          {UIStrings.PLEASE_ACCOUNT}
          <Text
            role="link"
            style={myAccountEditStyles.link}
            onPress={() => openContactScreen(navigation)}
          >
            {` ${UIStrings.CONTACT_US} `}
          </Text>
          {UIStrings.CHANGE_MOBILE}
        </Text>
      </View>
      <View style={pageStyles.buttons}>
        <ListButton
          mode="filled"
          buttonText={UIStrings.SAVE}
          disabled={isSaving}
          onPress={() => once(saveButtonClck)}
        />
        <TextButton text={UIStrings.CANCEL} onPress={cancelButtonClck} />
      </View>
      <UpdateMailModal
        visibility={isMailOpen}
        onChangeVisibility={setMailOpen}
        mobileNumber={form.mobileNo}
      />
    </ScrollView>
  );
}

/**
 * Shows the date in a pressable field and passes a new one up through `onChange`. The value itself
 * belongs to the form; kept here are just the state of the dialog and the passing notice.
 */
function Birthday({ value, onChange }: { value: string; onChange: (day: string) => void }) {
  // Unlocked just for `false` or the text "false", as `String` makes both the same. Anything else
  // locks the date: `true`, "true", and also a missing value, which becomes "undefined".
  const isLocked = String(useProfileState().userInfo.dob_updated) !== "false";
  const [isOpen, setOpen] = useState(false);
  const [notice, showNotice] = usePassingText(3000);
  // A locked field still answers a press, with a notice that tells why it doesn't open. Disabling
  // it would leave the shopper without a reason.
  const handleDobEdit = () =>
    isLocked ? showNotice({ text: UIStrings.DOB_ONCE_A_YEAR }) : setOpen(true);
  return (
    <View>
      <Text style={[loginInputStyles.inputLabel, myAccountEditStyles.label]}>{UIStrings.DOB}</Text>
      <Touch label={`Edit the date of birth ${renderDobFormat(value)}`} onPress={handleDobEdit}>
        <DateField value={value} isLocked={isLocked} />
        <EditMark color={isLocked ? themeColors.textGray3 : themeColors.black} />
      </Touch>
      {!!notice && (
        <SpokenText style={[pageStyles.hint, myAccountEditStyles.dobEditMsg]}>{notice}</SpokenText>
      )}
      <EditDob visible={isOpen} setVisible={setOpen} dob={value} setDob={onChange} />
    </View>
  );
}

/**
 * `untouchable` matters for behaviour, not just looks: with `pointerEvents` set to "none", a press
 * on the email input falls through to the `Touch` around it, which opens the modal. Without it the
 * input could take the press itself.
 */
const myAccountEditStyles = StyleSheet.create({
  form: { gap: 4 },
  label: { marginTop: 8, color: themeColors.textBlack },
  untouchable: { marginBottom: 0, pointerEvents: "none" },
  link: { color: themeColors.textOrange, textTransform: "lowercase" },
  dobEditMsg: {
    alignSelf: "flex-end",
    paddingVertical: 4,
    paddingHorizontal: 8,
    color: themeColors.white,
    backgroundColor: themeColors.black,
  },
});
