/*
 * Lists the UPI apps in payment.upiApps, followed by a row for typing an id by hand. Which row is
 * open follows from payment.choice: kind "app" with the same appName, or kind "upiId", whose vpa
 * is also the text of the field. Each open row has its own PlaceOrder, which passes nothing to
 * pay, so the app or id has to be in the choice before the press. UpiModeButton is exported and
 * behaves the same wherever it is listed, since it holds no state.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { ModalView } from "../../../components/overlays/ModalView";
import { PaymentConstants as P } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { Field, Link, Option } from "../parts";
import { handleUpiSuffix } from "../state/choice";
import { outageOf, upiModes } from "../state/methods";
import type { UpiApp } from "../state/sdkSession";
import { paymentStyles as look } from "../styles";
import { Logo } from "./logos";
import { MethodSection, PlaceOrder, type SectionProps, useOutages } from "./MethodSection";

/**
 * Offered as chips in this order. The text doubles as the React key, so a repeated entry would
 * clash.
 */
const SUFFIXES = ["@oksbi", "@okicici", "@okaxis", "@okhdfcbank", "@ybl", "@paytm"];

/**
 * Each key is a logo file that is passed to Logo, and each value is the help text next to it. The
 * order here is the order in the dialog, so renaming a key changes which picture is loaded.
 */
const HELP = {
  "phonepe-app-image.svg": P.PHONE_PE_INFO,
  "gpay.png": P.GPAY_INFO,
  "paytm.png": P.PAYTM_INFO,
  "bhim.png": P.BHIM_INFO,
};

const FindUpiModal = ({ onClose }: { onClose: () => void }) => (
  <ModalView isCommon visibility title={P.FIND_UPI_ID} onChangeVisibility={onClose}>
    <ScrollView contentContainerStyle={look.block}>
      {Object.entries(HELP).map(([file, steps]) => (
        <View key={file} style={look.row}>
          <View style={styles.app}>
            <Logo file={file} style={styles.appLogo} />
          </View>
          <Text style={[look.note, styles.steps]}>{steps}</Text>
        </View>
      ))}
    </ScrollView>
  </ModalView>
);

/** A UPI app on this phone. */
export function UpiModeButton({ payment, app }: SectionProps & { app: UpiApp }) {
  const { choice, setChoice } = payment;
  // An app that upiModes doesn't know still gets a row that can be chosen, but without a label.
  const { label, logo = "" } = upiModes[app.appName] ?? {};
  // The chosen row is found by appName, while the outage below is looked up by packageName. Both
  // must be present on the app.
  const isChosen = choice.kind === "app" && choice.app.appName === app.appName;
  const isDown = !!outageOf.app(useOutages(), app.packageName);
  // Reports the click, then stores the choice. There is no guard for a row that is already chosen,
  // so pressing it again reports another click.
  const choose = () => {
    const { CHECKOUT_PAYMENT_METHOD } = ADOBE_PAGE_NAME;
    buttonClick(`upi-${app.appName}`, CHECKOUT_PAYMENT_METHOD, ADOBE_PAGE_CHANNEL.CHECKOUT);
    setChoice({ kind: "app", app });
  };
  return (
    <>
      <Option isChosen={isChosen} disabled={isDown} onPress={choose}>
        <Text style={[look.body, look.grow]}>{label}</Text>
        <View style={styles.box}>
          <Logo file={logo} style={styles.boxLogo} />
        </View>
      </Option>
      {isChosen && <PlaceOrder payment={payment} style={styles.placeOrderUpi} />}
    </>
  );
}

/**
 * Fully controlled: the id is held in payment.choice and comes in as vpa. Choosing another row
 * therefore drops the typed id, while opening the help dialog leaves it alone.
 */
function UpiId({ payment, vpa }: SectionProps & { vpa: string }) {
  const [showFindUpi, setShowFindUpi] = useState(false);
  // The field and the chips both go through here. The choice is replaced as a whole without an
  // error, so a message about the previous id disappears at the next change.
  const type = (text: string) => payment.setChoice({ kind: "upiId", vpa: text });
  // Spaces alone count as empty. The chips stay disabled and grey until there is something for a
  // suffix to follow.
  const isEmpty = !vpa.trim();
  const ink = isEmpty ? themeColors.gray1 : themeColors.black;
  return (
    <>
      <Text style={look.note}>{UIStrings.UPI_ID_NOTE}</Text>
      <Field
        placeholder={UIStrings.UPI_TEXTINPUT_PLACEHOLDER}
        inputMode="email"
        autoCapitalize="none"
        value={vpa}
        onChangeText={type}
        error={payment.choice.error}
      />
      <Link label={P.FIND_UPI_ID} onPress={() => setShowFindUpi(true)} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {SUFFIXES.map((suffix) => (
          <Touch
            key={suffix}
            disabled={isEmpty}
            onPress={() => type(handleUpiSuffix(vpa, suffix))}
            style={[styles.chip, { borderColor: ink }]}
          >
            <Text style={[look.note, { color: ink, fontSize: 11 }]}>{suffix}</Text>
          </Touch>
        ))}
      </ScrollView>
      <PlaceOrder payment={payment} style={styles.placeOrderUpi} />
      {showFindUpi && <FindUpiModal onClose={() => setShowFindUpi(false)} />}
    </>
  );
}

export function RenderUpiView({ payment }: SectionProps) {
  const { choice, setChoice, upiApps } = payment;
  // Also guards the press on the row: once chosen, pressing again does nothing. Otherwise it would
  // set vpa back to an empty string and lose the typed id.
  const isOther = choice.kind === "upiId";
  return (
    <MethodSection payment={payment} section="UPI" icon="IC_UPI" title={UIStrings.UPI_FEILD}>
      {upiApps.map((app) => (
        <UpiModeButton key={app.packageName} payment={payment} app={app} />
      ))}
      <Option isChosen={isOther} onPress={() => isOther || setChoice({ kind: "upiId", vpa: "" })}>
        <Text style={look.body}>{P.OTHER_UPI}</Text>
      </Option>
      {isOther && <UpiId payment={payment} vpa={choice.vpa} />}
    </MethodSection>
  );
}

const styles = StyleSheet.create({
  app: { width: "25%", alignItems: "center" },
  appLogo: { width: 45, height: 45 },
  steps: {
    flex: 1,
    paddingStart: 12,
    borderStartWidth: 1,
    borderStyle: "dashed",
    borderColor: themeColors.darkGrey,
    fontSize: 11,
    lineHeight: 18,
  },
  box: { borderWidth: 1, borderColor: themeColors.creamishgrey, borderRadius: 4 },
  boxLogo: { width: 35, height: 35 },
  placeOrderUpi: { width: "40%", paddingHorizontal: 5 },
  chips: { gap: 8 },
  chip: {
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderWidth: 1,
    borderRadius: 20,
  },
});
