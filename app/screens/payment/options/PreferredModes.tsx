/*
 * Builds the section of shortcuts from two sources: UPI apps matched to the offer's upiIntents,
 * and the saved cards in the payment state. A press on a row stores it through setChoice, and the
 * row then finds itself in payment.choice and opens its own button. For a saved card the same
 * choice also carries the typed CVV and its error, so switching to another row discards them.
 */
import { StyleSheet, Text, View } from "react-native";
import { SpokenText } from "../../../components/texts/Spoken";
import { PaymentConstants } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { usePaymentState } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { onlyDigits } from "../../../utils/text/inputs";
import { text } from "../../bag/commonStyles";
import { Field, Option } from "../parts";
import { cvvError, cvvLength } from "../state/cardForm";
import { checkIsFinalAmountExceed, outageOf, upiModes } from "../state/methods";
import type { SavedCard } from "../state/savedCards";
import { paymentStyles as look } from "../styles";
import { SchemeLogo } from "./logos";
import { MethodSection, PlaceOrder, type SectionProps, useOutages } from "./MethodSection";
import { UpiModeButton } from "./RenderUpiView";

/**
 * Pressing the card that is already chosen does nothing. Without that guard a second press would
 * store a new choice with an empty CVV and wipe what was typed.
 */
function SavedCardOption({ payment, card }: SectionProps & { card: SavedCard }) {
  const { choice, setChoice } = payment;
  // Keeps the choice itself rather than a flag, so that its cvv and error can be read below. Cards
  // are matched by card_token, not by object identity.
  const chosen =
    choice.kind === "savedCard" && choice.card.card_token === card.card_token ? choice : undefined;
  const isDown = outageOf.card(useOutages(), card.juspay_bank_code, card.card_brand) !== undefined;
  // Runs at each change of the field and replaces the whole choice. The filtered text is both
  // checked and stored, so the error belongs to the CVV beside it, and an old error goes away once
  // the check no longer returns one.
  const onChangeSavedCardCvv = (typed: string) => {
    const cvv = onlyDigits(typed);
    const error = cvvError(cvv, card.card_brand, UIStrings.VALID_CVV);
    setChoice({ kind: "savedCard", card, cvv, error });
  };
  // Takes what follows the last dash: "1111-2222-3333" gives "3333". A number without dashes comes
  // through whole.
  const lastDigits = card.card_number.split("-").at(-1);
  // Missing parts are dropped before joining, so no double spaces appear. Issuer "First" and type
  // "CREDIT" give "First credit card", and with neither the name is just "card".
  const name = [card.card_issuer, card.card_type?.toLowerCase(), "card"].filter(Boolean).join(" ");

  return (
    <>
      <Option
        isChosen={!!chosen}
        disabled={isDown}
        onPress={() => chosen || setChoice({ kind: "savedCard", card, cvv: "" })}
      >
        <Text style={[look.body, look.grow]}>{name}</Text>
        {!chosen && <Text style={look.note}>{`•••• ${lastDigits}`}</Text>}
      </Option>
      {chosen && (
        <View style={[look.block, styles.openCont]}>
          <View style={look.row}>
            <SchemeLogo scheme={card.card_brand} />
            <Text
              style={styles.paymentcardStyle}
            >{`${card.card_brand}    ${"*".repeat(12)}${lastDigits}`}</Text>
          </View>
          {!card.token?.cvv_less_support && (
            <Field
              placeholder={UIStrings.CVV}
              inputMode="numeric"
              autoComplete="cc-csc"
              secureTextEntry
              maxLength={cvvLength(card.card_brand)}
              value={chosen.cvv}
              onChangeText={onChangeSavedCardCvv}
              style={styles.placeholderStyle}
            />
          )}
          {!!chosen.error && <SpokenText style={styles.savedCardErrr}>{chosen.error}</SpokenText>}
          <PlaceOrder payment={payment} style={styles.cardSubmitButton} />
        </View>
      )}
    </>
  );
}

/** The UPI apps of the shopper's last payments, and their saved cards. */
export function PreferredModes({ payment }: SectionProps) {
  const { offer, savedCardList } = usePaymentState();
  if (!offer?.upiIntents.length) return null;
  // Over the UPI limit only the apps are left out. The saved cards stay, since this check concerns
  // UPI alone.
  const hideUpiMode = checkIsFinalAmountExceed(
    offer.paymentMethods,
    PaymentConstants.UPI,
    payment.payable,
  );
  // The Set removes repeats, which would otherwise give two rows the same key. The order of
  // upiIntents is kept, and a past app that is not among payment.upiApps becomes an empty list
  // that flatMap drops. With history a, b, a and only b present, one row is left.
  const apps = [...new Set(hideUpiMode ? [] : offer.upiIntents)].flatMap(
    (used) => payment.upiApps.find(({ appName }) => upiModes[appName]?.inHistory === used) ?? [],
  );
  // Checked after the filtering, because a history with no usable app and no saved card would
  // leave a header over an empty body.
  if (apps.length + savedCardList.length === 0) return null;

  return (
    <MethodSection
      payment={payment}
      section="preferred"
      icon="IC_STAR"
      title={PaymentConstants.PREFERRED_OPTIONS}
    >
      {apps.map((app) => (
        <UpiModeButton key={app.packageName} payment={payment} app={app} />
      ))}
      {savedCardList.map((card) => (
        <SavedCardOption key={card.card_token} payment={payment} card={card} />
      ))}
    </MethodSection>
  );
}

const styles = StyleSheet.create({
  paymentcardStyle: text(16, themeFonts.babasNeueRegular),
  placeholderStyle: { width: 100 },
  savedCardErrr: text(14, themeFonts.babasNeueRegular, themeColors.textOrange),
  cardSubmitButton: { width: "30%", minWidth: 110, paddingHorizontal: 5 },
  openCont: { padding: 12, borderRadius: 6, backgroundColor: themeColors.checkoutPaymentBg },
});
