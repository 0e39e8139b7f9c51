/*
 * Shows the no-return marks of a monogrammed item with an info button that opens the policy in a
 * modal. The policy is a list of bullet points followed by the contacts of customer care, all
 * taken from the settings. Whether the modal is open is the one piece of state, and it is held
 * next to the button.
 */
import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { NoReturnMarks } from "../../../components/madeToOrder/NoReturnMarks";
import { CustomModal } from "../../../components/overlays/CustomModal";
import { SETTINGS } from "../../../config/settings";
import { UIStrings } from "../../../config/uiStrings";
import { openContactScreen } from "../../../navigation/openers";
import { themeFonts } from "../../../theme/fonts";
import { openLink } from "../../../utils/device/contact";

/**
 * The lead sits inside the same outer Text as the content, so both flow as one paragraph and wrap
 * together beside the bullet.
 */
const Point = ({ lead, children }: { lead?: string; children: ReactNode }) => (
  <View style={styles.point}>
    <Text style={[styles.text, styles.bold]}>•</Text>
    <Text style={[styles.text, styles.fill]}>
      {!!lead && <Text style={styles.bold}>{lead}</Text>}
      {children}
    </Text>
  </View>
);

function RenderMonogramPolicy() {
  const navigation = useNavigation();
  const { supportEmail, supportPhone, contactUrl } = SETTINGS;
  // `as const` keeps each entry a tuple. Without it the three parts would share one union type,
  // and `open` couldn't be passed as a press handler. The contact form shows its web address but
  // opens a screen of the app.
  const contacts = [
    ["Email: ", supportEmail, () => openLink(UIStrings.MAIL_TO + supportEmail)],
    ["Call: ", supportPhone, () => openLink(`tel:${supportPhone}`)],
    ["Contact Form: ", contactUrl, () => openContactScreen(navigation)],
  ] as const;
  // The strings are trimmed so that blanks at their ends don't shift the text after the bullet.
  // The leads double as keys and must stay distinct.
  return (
    <View style={styles.policy}>
      <Text style={styles.text}>{UIStrings.MONOGRAM_POLICY_MSG}</Text>
      <Point lead={UIStrings.NO_RETURNS}>{UIStrings.MONOGRAM_POLICY_CONTENT}</Point>
      <Point>{UIStrings.MONOGRAM_POLICY_CONTENT_2.trim()}</Point>
      <Point>{UIStrings.SUPPORT_TEAM.trim()}</Point>
      <View style={styles.contacts}>
        {contacts.map(([lead, text, open]) => (
          <Point key={lead} lead={lead}>
            <Text role="link" onPress={open} style={styles.link}>
              {text}
            </Text>
          </Point>
        ))}
      </View>
    </View>
  );
}

/** The marks of a monogrammed item, with the way to the policy behind them. */
export function MonogramMarks() {
  // Set by the info button and cleared by the modal's own close request, so it starts closed
  // whenever the marks are mounted.
  const [isOpen, setOpen] = useState(false);
  return (
    <NoReturnMarks>
      <IconButton
        icon="IC_ABOUT_US"
        label={UIStrings.MONOGRAM_POLICY}
        size={18}
        area={30}
        onPress={() => setOpen(true)}
      />
      <CustomModal
        ScrollEnabled
        heading={UIStrings.MONOGRAM_POLICY}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
      >
        <RenderMonogramPolicy />
      </CustomModal>
    </NoReturnMarks>
  );
}

/**
 * Bold text switches to another font family instead of setting a weight. `fill` gives the text the
 * width left by the bullet, so long points wrap instead of running off the row.
 */
const styles = StyleSheet.create({
  policy: { gap: 10, padding: 20 },
  point: { flexDirection: "row", gap: 8 },
  contacts: { gap: 8, marginStart: 16 },
  fill: { flex: 1 },
  text: { fontFamily: themeFonts.heebo, fontSize: 14, lineHeight: 21, color: "#727272" },
  bold: { fontFamily: themeFonts.heebo_bold },
  link: { textDecorationLine: "underline" },
});
