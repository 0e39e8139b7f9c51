/*
 * Shows the form for a new card inside the CARD section. The form's data lives in
 * payment.choice.card, not here: the fields pass edits to changeCard, which gets a function from
 * the current form to the next, and the new card comes back down as a prop. The card's info, once
 * known, drives the scheme logo, the CVV length and the outage check. The only state kept locally
 * is whether the explanation about saving cards is open.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { Icon } from "../../../components/media/Icon";
import { ModalView } from "../../../components/overlays/ModalView";
import { PaymentConstants } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { usePaymentState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { ErrorLine, Field, Link, Notice, Option } from "../parts";
import {
  type CardForm,
  cvvLength,
  onChangeCredit,
  onChangeCvv,
  onChangeExpiry,
  shownNumber,
} from "../state/cardForm";
import { downMessage, outageOf } from "../state/methods";
import { paymentStyles as look } from "../styles";
import { CardImage, SchemeLogo } from "./logos";
import { MethodSection, PlaceOrder, type SectionProps, useOutages } from "./MethodSection";

/**
 * The logos appear in this order above the number field. The names also serve as React keys, so
 * they must differ from one another.
 */
const SCHEMES = [UIStrings.MASTER, UIStrings.VISA, UIStrings.AMEX, UIStrings.RUPAY];

/**
 * Has two faces, chosen by card.cannotSave: a warning with a link, or a checkbox with a help
 * button. Both open the same dialog, whose title and text follow the same flag, so the explanation
 * matches what the shopper sees.
 */
function SaveCard({ card, onToggle }: { card: CardForm; onToggle: () => void }) {
  // The dialog is mounted only while this is true. It is handed the setter itself, so it closes by
  // reporting false.
  const [isExplained, setExplained] = useState(false);
  const { cannotSave } = card;
  const explain = () => setExplained(true);
  return (
    <View style={look.ends}>
      {cannotSave ? (
        <>
          <Icon name="IC_WARNING" size={20} color={themeColors.textError} />
          <Text style={[look.body, look.grow]}>{UIStrings.SAVE_CARD_INFO_ERR}</Text>
          <Link label="LEARN MORE" onPress={explain} />
        </>
      ) : (
        <>
          <Option role="checkbox" isChosen={card.tokenize} onPress={onToggle}>
            <Text style={look.body}>{UIStrings.SAVE_CARD_INFO}</Text>
          </Option>
          <IconButton icon="IC_FAQ" label={UIStrings.LRN_MORE} size={20} onPress={explain} />
        </>
      )}
      {isExplained && (
        <ModalView
          isCommon
          visibility
          onChangeVisibility={setExplained}
          title={cannotSave ? UIStrings.GUIDELINES_ERR1 : UIStrings.GUIDELINES}
        >
          <View style={look.block}>
            <Text style={look.body}>
              {cannotSave ? UIStrings.GUIDELINES_ERR2 : UIStrings.GUIDLINES2}
            </Text>
            {!cannotSave && <Text style={look.note}>{UIStrings.GUIDLINES3}</Text>}
          </View>
        </ModalView>
      )}
    </View>
  );
}

/**
 * With saved cards present the outage is told as a general notice about cards. Without them it
 * becomes an error line that names the failing party and points to other cards or ways to pay.
 */
const CardSchemeOutage = ({ down, hasSavedCards }: { down: string; hasSavedCards: boolean }) =>
  hasSavedCards ? (
    <Notice text={downMessage(down, PaymentConstants.CARD)} />
  ) : (
    <ErrorLine
      text={`Please use other cards/payment modes as entered ${down} are currently experiencing issues.`}
    />
  );

/**
 * Edits are functions of the form passed in as now, not of the card prop, so they don't rest on
 * the value captured by this render. A handler that spread card instead could undo an edit made in
 * between.
 */
function NewCard({ payment, card }: SectionProps & { card: CardForm }) {
  const { changeCard } = payment;
  // Undefined until the card's info is known. The field then has no logo, and cvvLength is asked
  // without a scheme.
  const scheme = card.info?.brand;
  const hasSavedCards = usePaymentState().savedCardList.length > 0;
  // Serves as both flag and text: when set, it blocks the button and is also the name written into
  // the outage message.
  const down = outageOf.card(useOutages(), card.info?.juspayBankCode, scheme);
  // A number error comes first: while it stands, the outage message is held back, so the two don't
  // appear together. Either one disables the button.
  const numberError = card.errors.number;

  return (
    <>
      <View style={look.ends}>
        <Text style={[look.note, look.grow]}>{UIStrings.BANK_CARD_NUMBER}</Text>
        {SCHEMES.map((name) => (
          <SchemeLogo key={name} scheme={name} />
        ))}
      </View>
      <Field
        placeholder={UIStrings.SIXTY_DIGIT_CODE}
        inputMode="numeric"
        autoComplete="cc-number"
        value={shownNumber(card.number)}
        onChangeText={(text) => changeCard((now) => onChangeCredit(now, text))}
        onBlur={payment.validateCard}
        error={numberError}
        mark={scheme ? <CardImage scheme={scheme} /> : undefined}
      />
      {!numberError && !!down && <CardSchemeOutage down={down} hasSavedCards={hasSavedCards} />}
      <View style={styles.pair}>
        <Field
          label={UIStrings.EXPIRY_DATE_MONTH}
          placeholder={UIStrings.EXPIRY_DATE_MONTH}
          inputMode="numeric"
          autoComplete="cc-exp"
          maxLength={5}
          value={card.expiry}
          onChangeText={(text) => changeCard((now) => onChangeExpiry(now, text))}
          error={card.errors.expiry}
          style={look.grow}
        />
        <Field
          label={UIStrings.CVV}
          placeholder={UIStrings.CVV}
          inputMode="numeric"
          autoComplete="cc-csc"
          secureTextEntry
          maxLength={cvvLength(scheme)}
          value={card.cvv}
          onChangeText={(text) => changeCard((now) => onChangeCvv(now, text))}
          error={card.errors.cvv}
          style={look.grow}
        />
      </View>
      <SaveCard
        card={card}
        onToggle={() => changeCard((now) => ({ ...now, tokenize: !now.tokenize }))}
      />
      <PlaceOrder payment={payment} disabled={!!numberError || !!down} />
    </>
  );
}

/**
 * The kind must be tested here, since only a "card" choice has a card to pass on. While the
 * section is open with another kind of choice, the form is not mounted.
 */
export const RenderCreditCardView = ({ payment }: SectionProps) => (
  <MethodSection
    payment={payment}
    section="CARD"
    icon="IC_CARD"
    title={UIStrings.CREEDIT_AND_DEBIT}
  >
    {payment.choice.kind === "card" && <NewCard payment={payment} card={payment.choice.card} />}
  </MethodSection>
);

const styles = StyleSheet.create({ pair: { flexDirection: "row", gap: 12 } });
