/*
 * Shows the personal and the contact details of the account page as two sections, each with an
 * edit button that calls back to the parent. Values come from the profile passed in, except that a
 * freshly changed email address is taken from the account details state. The contact section also
 * runs the email verification: it marks the address as verified or offers a link, and decides when
 * the dialog is open.
 */
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { InfoRow, Section } from "../../../components/shopperPage/Section";
import { pageStyles } from "../../../components/shopperPage/styles";
import { genderList } from "../../../config/selectionLists";
import { UIStrings } from "../../../config/uiStrings";
import { useAccountDetailsState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { toId } from "../../../utils/ids";
import { renderDobFormat } from "../../../utils/text/birthday";
import type { UserInfo } from "../state/profileSlice";
import { EmailVerificationModal } from "./EmailVerificationModal";

type Props = { userInfo: UserInfo; editButtonClick: () => void };

/**
 * Stands in for a missing gender or birthday. As it isn't empty, it keeps the row, which `Detail`
 * would otherwise drop.
 */
const UNKNOWN = "-";

/**
 * The label carries the section title after the word for editing, because the visible text is the
 * same in both sections and a screen reader couldn't tell the buttons apart.
 */
const EditButton = ({ of, onPress }: { of: string; onPress: () => void }) => (
  <Touch label={`${UIStrings.EDIT}: ${of}`} hitSlop={12} onPress={onPress} style={styles.beside}>
    <Icon name="IC_EDIT" size={16} />
    <Text style={pageStyles.label}>{UIStrings.EDIT}</Text>
  </Touch>
);

/** Without a value there is no row. */
const Detail = (row: Parameters<typeof InfoRow>[0]) =>
  row.value || row.children ? <InfoRow labelWidth="40%" {...row} /> : null;

export function MyAccountPersonalInfo(props: Props & { fullName: string }) {
  const { id_gender, birthday, facebooklogin_id } = props.userInfo;
  const title = UIStrings.PERSONAL_INFO;
  // The id is normalised before it is compared with the list. An id that isn't listed gives
  // undefined, and the row shows "-".
  const gender = genderList.find(({ id }) => id === toId(id_gender))?.name;
  return (
    <Section title={title} action={<EditButton of={title} onPress={props.editButtonClick} />}>
      <Detail label={UIStrings.NAME_T} value={props.fullName} />
      <Detail label={UIStrings.GENDER} value={gender ?? UNKNOWN} />
      <Detail label={UIStrings.DOB} value={renderDobFormat(birthday) || UNKNOWN} />
      <Detail label={UIStrings.FB_HANDLE} value={facebooklogin_id && `@${facebooklogin_id}`} />
    </Section>
  );
}

export function MyAccountContactInfo({ userInfo, editButtonClick }: Props) {
  const { customer_mobile, email, emailVerified } = userInfo;
  // Shown in place of the profile's address once a change is made, as `userInfo` may still hold
  // the old one. The row itself still depends on the profile having an address.
  const { updateEmail } = useAccountDetailsState();
  // A screen can stay mounted while another covers it, so focus is part of the dialog's condition.
  // Leaving the screen hides the dialog without dismissing it, and an offer not yet dismissed is
  // back on return.
  const isFocused = useIsFocused();
  // The offer to verify the address opens by itself once a visit, and then only by a press.
  const [isDismissed, setDismissed] = useState(false);
  // The flag is compared as text, so only "false" asks for verification. With an address at hand,
  // the tick and the verify link exclude each other.
  const isUnverified = !!email && emailVerified === "false";
  const title = UIStrings.CONTACT_INFO;
  // The dialog stands beside the section and stays mounted while hidden, which keeps its memory of
  // a sent link. Closing it sets `isDismissed`, and pressing the verify text resets that and opens
  // it again.
  return (
    <>
      <Section title={title} action={<EditButton of={title} onPress={editButtonClick} />}>
        <Detail
          label={UIStrings.MOBILE_LABEL}
          value={customer_mobile && `+91 ${customer_mobile}`}
        />
        {!!email && (
          <Detail label={UIStrings.EMAIL_LABEL}>
            <View style={styles.beside}>
              <Text numberOfLines={2} style={[pageStyles.strong, styles.email]}>
                {updateEmail || email}
              </Text>
              {!isUnverified && (
                <View accessible role="img" aria-label="Verified" style={styles.verified}>
                  <Icon name="IC_TICK" size={11} color={themeColors.white} />
                </View>
              )}
            </View>
            {isUnverified && (
              <Touch hitSlop={10} onPress={() => setDismissed(false)}>
                <Text style={[pageStyles.text, styles.verifyText]}>Verify your email</Text>
              </Touch>
            )}
          </Detail>
        )}
      </Section>
      <EmailVerificationModal
        isVisible={isUnverified && isFocused && !isDismissed}
        onClose={() => setDismissed(true)}
      />
    </>
  );
}

/**
 * `flexShrink` on the address lets a long one wrap within the row instead of pushing the tick out
 * of it.
 */
const styles = StyleSheet.create({
  beside: { flexDirection: "row", alignItems: "center", gap: 5 },
  email: { flexShrink: 1 },
  verified: { padding: 2, borderRadius: 8, backgroundColor: themeColors.greenshade },
  verifyText: { marginTop: 4, color: themeColors.redLine, textDecorationLine: "underline" },
});
