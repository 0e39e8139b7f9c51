/*
 * Keeps the shopper's way to pay as one tagged value and turns it into a transaction. A press on a
 * section header replaces the value through `choiceAfterPress`, and `requestFor` gives either a
 * request or the choice again, with what is wrong noted on it. Requests have no `kind`, which
 * tells the two results apart. A new card must first pass the card form's own rules.
 */
import { PaymentConstants as P } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { type CardForm, cvvError, NO_CARD, withAllErrors } from "./cardForm";
import type { SavedCard } from "./savedCards";
import type { UpiApp } from "./sdkSession";
import type { TransactionRequest } from "./transaction";

export type Section = "preferred" | "UPI" | "CARD" | "NB" | "WALLET";

/** How the shopper wants to pay. There is only ever one, so nothing chosen earlier can pay in its place. */
export type Choice = { error?: string } & (
  | { kind: "none" }
  | { kind: "app"; app: UpiApp }
  | { kind: "upiId"; vpa: string }
  | { kind: "card"; card: CardForm }
  | { kind: "savedCard"; card: SavedCard; cvv: string }
  | { kind: "bank"; bank?: string }
  | { kind: "wallet"; wallet?: string }
);

export const NO_CHOICE: Choice = { kind: "none" };

/** A section opens empty. Only a typed UPI id outlasts presses on its own header. */
export function choiceAfterPress(section: Section, choice: Choice, hasApps: boolean): Choice {
  switch (section) {
    case "UPI":
      if (choice.kind === "upiId") return choice;
      // With apps to pick from, the header alone chooses nothing; without them, an empty UPI id is
      // the choice at once.
      return hasApps ? NO_CHOICE : { kind: "upiId", vpa: "" };
    case "CARD":
      return { kind: "card", card: NO_CARD };
    case "NB":
      return { kind: "bank" };
    case "WALLET":
      return { kind: "wallet" };
    default:
      return NO_CHOICE;
  }
}

export const handleUpiSuffix = (vpa: string, suffix: string) => vpa.split("@")[0] + suffix;

/** The transaction for a choice; or the choice with what it still lacks. */
export function requestFor(choice: Choice): TransactionRequest | Choice {
  const lacking = (error: string) => ({ ...choice, error });
  switch (choice.kind) {
    case "app": {
      const { appName: upi, packageName } = choice.app;
      return { paymentMethod: P.UPI, upi, isIntent: true, packageName };
    }
    case "upiId": {
      const upi = choice.vpa.trim();
      // The handle has to begin with a letter, so "asha@" is refused. The trimmed id is both
      // tested and sent, so spaces around it do no harm.
      if (!/^[\w.-]+@[a-z][a-z\d.]*$/i.test(upi)) return lacking(UIStrings.INVALID_UPI_ID);
      return { paymentMethod: P.UPI, upi, isIntent: false };
    }
    case "card": {
      const card = withAllErrors(choice.card);
      // Without `info` the SDK has not answered for this number, and the card waits even if no
      // field has an error. The freshly judged card goes back, so its fields can show what they
      // lack.
      if (!card.info || Object.values(card.errors).some(Boolean)) {
        // An expiry begun but not finished, such as "12" or "12/3", gets an error for the whole
        // choice. Other faults stay with their fields, and undefined clears an older message.
        const isCut = card.expiry !== "" && card.expiry.length < "MM/YY".length;
        return { ...choice, card, error: isCut ? UIStrings.CARD_EXPIRED : undefined };
      }
      const [cardExpMonth = "", cardExpYear = ""] = card.expiry.split("/");
      // `cannotSave` outweighs the shopper's wish: the card still pays, but is neither tokenized
      // nor saved.
      const tokenize = card.tokenize && !card.cannotSave;
      return {
        paymentMethod: P.CARD,
        card: { cardNumber: card.number, cardExpMonth, cardExpYear, saveToLocker: tokenize },
        cardType: card.info.type,
        cardScheme: card.info.brand,
        bankCode: card.info.juspayBankCode,
        cardSecurityCode: card.cvv,
        tokenize,
      };
    }
    case "savedCard": {
      const { card, cvv } = choice;
      // A card without a token needs its code too. Where none is needed, a typed code is neither
      // judged nor sent.
      const needsCvv = !card.token?.cvv_less_support;
      const error = needsCvv && cvvError(cvv, card.card_brand, UIStrings.VALID_CVV);
      if (error) return lacking(error);
      return {
        paymentMethod: P.CARD,
        card: { cardToken: card.card_token },
        cardType: card.card_type,
        cardScheme: card.card_brand,
        bankCode: card.juspay_bank_code,
        cardSecurityCode: needsCvv ? cvv : undefined,
        tokenize: !!card.tokenize_support,
      };
    }
    case "bank":
      return choice.bank
        ? { paymentMethod: P.NB, selectedNbBank: choice.bank }
        : lacking(UIStrings.SELECT_BANK);
    case "wallet":
      return choice.wallet
        ? { paymentMethod: P.WALLET, walletCode: choice.wallet }
        : lacking(UIStrings.SELECT_WALLET);
    default:
      return choice;
  }
}

/** A security code serves one transaction. */
export function withoutCode(choice: Choice): Choice {
  // The rest of the card stays, so a further try asks for the code alone; `requestFor` refuses an
  // empty one wherever a code is needed.
  if (choice.kind === "savedCard") return { ...choice, cvv: "" };
  return choice.kind === "card" ? { ...choice, card: { ...choice.card, cvv: "" } } : choice;
}
