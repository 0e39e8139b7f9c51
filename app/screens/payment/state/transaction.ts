/*
 * Turns the chosen way of paying into fields for the payments service and for the SDK, and works
 * out beforehand what stands in its way. Requests are told apart by paymentMethod, which also
 * settles what other fields they carry. obstacleTo runs its checks in a fixed order and ends with
 * limitWarning, so a caller gets one message or undefined. Nothing is stored or sent here.
 */
import type { Fields } from "../../../api/httpClient";
import { PaymentConstants as P } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import {
  checkIsFinalAmountExceed,
  downMessage,
  numberToWords,
  outageOf,
  type PaymentMethodGroups,
  type PaymentOffer,
  type PaymentOutageList,
  upiModes,
} from "./methods";

type NewCard = {
  cardNumber: string;
  cardExpMonth: string;
  cardExpYear: string;
  saveToLocker: boolean;
};

/** How an order is to be paid. */
export type TransactionRequest =
  | { paymentMethod: "freeorder" }
  | { paymentMethod: "UPI"; upi: string; isIntent: false }
  | { paymentMethod: "UPI"; upi: string; isIntent: true; packageName: string }
  | { paymentMethod: "NB"; selectedNbBank: string }
  | { paymentMethod: "WALLET"; walletCode: string }
  | {
      paymentMethod: "CARD";
      card: NewCard | { cardToken: string };
      cardType?: string;
      cardScheme?: string;
      bankCode?: string;
      cardSecurityCode?: string;
      tokenize: boolean;
    };

/** What the payments service is told of the method, and what the SDK. A card's data goes to the SDK alone. */
export function transactionFields(request: TransactionRequest): {
  body: Fields;
  SDKParams: Fields;
} {
  switch (request.paymentMethod) {
    case P.UPI: {
      const { upi, isIntent } = request;
      // Testing request.isIntent, not the copy taken from it, is what narrows the type so that
      // packageName may be read. An app missing from upiModes gives an undefined upiApp, while the
      // SDK still gets the package name.
      const [told, handed] = request.isIntent
        ? [{ upiApp: upiModes[upi]?.packageName }, { payWithApp: request.packageName }]
        : [{ upiVpa: upi }, { custVpa: upi }];
      return {
        body: {
          ...told,
          paymentMethod: P.UPI,
          txnType: `${P.UPI}_${isIntent ? P.PAY : P.COLLECT}`,
        },
        SDKParams: { ...handed, action: "upiTxn", upiSdkPresent: isIntent },
      };
    }
    case P.NB: {
      const bank = { paymentMethod: request.selectedNbBank };
      return { body: bank, SDKParams: { ...bank, action: "nbTxn" } };
    }
    case P.CARD: {
      const { card, cardType, cardScheme, cardSecurityCode, tokenize } = request;
      // A new card spreads its four fields and a saved one just its token. An empty security code
      // spreads to nothing, so the key is then absent rather than blank.
      return {
        body: { paymentMethod: cardType },
        SDKParams: {
          paymentMethod: cardScheme,
          ...card,
          ...(cardSecurityCode && { cardSecurityCode }),
          tokenize,
          action: "cardTxn",
        },
      };
    }
    case P.WALLET:
      return {
        body: { paymentMethod: P.WALLET },
        SDKParams: { action: "walletTxn", paymentMethod: request.walletCode },
      };
    default:
      return { body: { paymentMethod: P.FREE_ORDER }, SDKParams: {} };
  }
}

/** Two lines that say why the amount is too large for a type; none while it isn't. */
export function limitWarning(groups: PaymentMethodGroups, type: string, payable?: number) {
  if (!checkIsFinalAmountExceed(groups, type, payable)) return undefined;
  const { display_name: name = type, max_amount = 0 } = groups[type] ?? {};
  // Names the first whole amount above the limit: a max_amount of 5000 is put into words as 5001.
  const words = numberToWords(max_amount + 1);
  const { PAYMENT_EXCEED_WARN, NPCI_NORMS, TNX_SET, CONTACT_PAYMENT_EXCEED } = UIStrings;
  return `${name} ${PAYMENT_EXCEED_WARN} ${words}\n${NPCI_NORMS} ${name} ${TNX_SET} ${words} ${CONTACT_PAYMENT_EXCEED}`;
}

/**
 * A free order matches no case and gives undefined, which obstacleTo reads as no outage.
 */
function outageFor(request: TransactionRequest, list: PaymentOutageList) {
  switch (request.paymentMethod) {
    case P.UPI:
      return request.isIntent
        ? outageOf.app(list, request.packageName)
        : outageOf.upiId(list, request.upi);
    case P.NB:
      return outageOf.bank(list, request.selectedNbBank);
    case P.CARD:
      return outageOf.card(list, request.bankCode, request.cardScheme);
    case P.WALLET:
      return outageOf.wallet(list, request.walletCode);
  }
}

/** Why the amount can't be paid in this way, if it can't. */
export function obstacleTo(request: TransactionRequest, payable: number, offer: PaymentOffer) {
  const type = request.paymentMethod;
  // A free order and a sum of zero must go together. CARD with 0 compares false with true and
  // stops here, as does freeorder with 499; CARD with 499 goes on.
  if ((type === P.FREE_ORDER) !== (payable === 0)) return UIStrings.COMPLETE_OREDER;
  const down = outageFor(request, offer.outageList);
  if (down !== undefined) return downMessage(down, type).trim();
  return limitWarning(offer.paymentMethods, type, payable);
}
