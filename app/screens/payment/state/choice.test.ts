/*
 * Follows typed text all the way to what the payments service and the SDK are told. Input goes
 * through the card form's functions, `requestFor` makes a request of the choice or hands the
 * choice back, and `transactionFields` splits a request into a body and SDK parameters. A result
 * that still has `kind` is a choice that can't pay yet. The expiry cases depend on the fixed
 * clock.
 */
import { PaymentConstants } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import {
  isValidCardNumber,
  NO_CARD,
  onChangeCredit,
  onChangeCvv,
  onChangeExpiry,
  withCardInfo,
} from "./cardForm";
import { type Choice, choiceAfterPress, handleUpiSuffix, requestFor } from "./choice";
import { transactionFields } from "./transaction";

const { VALID_MONTH, VALID_YEAR, PAYMENT_FIELD } = UIStrings;
// Months count from 0 here, so today is 15 June 2030. That is why 05/30 is past, 06/30 still holds
// and 12/29 fails by its year.
beforeAll(() => jest.useFakeTimers({ now: new Date(2030, 5, 15) }));
afterAll(() => jest.useRealTimers());

// The twelve zeros have a valid sum and fail by length alone, while 4242424242424241 is long
// enough but sums to 79.
test.each([
  ["4242424242424242", true],
  ["378282246310005", true],
  ["4242424242424241", false],
  ["000000000000", false],
])("the number %s is valid: %s", (number, isValid) =>
  expect(isValidCardNumber(number)).toBe(isValid),
);

// "123" is read as month 12 and year 3, which is below 30, so a half-typed year already counts as
// wrong.
test.each([
  ["", "", PAYMENT_FIELD],
  ["0", "0", VALID_MONTH],
  ["13", "13", VALID_MONTH],
  ["12/", "12", undefined],
  ["123", "12/3", VALID_YEAR],
  ["0530", "05/30", VALID_MONTH],
  ["0630", "06/30", undefined],
  ["1229", "12/29", VALID_YEAR],
])("the expiry %j shows as %j", (typed, shown, error) =>
  expect(onChangeExpiry(NO_CARD, typed)).toMatchObject({
    expiry: shown,
    errors: { expiry: error },
  }),
);

/**
 * DINERS is left out, for the row below that expects an unsupported card.
 */
const METHODS = { CARD: { list: [{ name: "VISA" }, { name: "AMEX" }] } };

function cardOf({
  brand = "VISA",
  country = "INDIA",
  expiry = "1239",
  cvv = "123",
  tokenizeSupport = true,
}) {
  const typed = onChangeCvv(
    onChangeExpiry(onChangeCredit(NO_CARD, "4242 4242 4242 4242"), expiry),
    cvv,
  );
  const event = {
    event: "process_result",
    payload: { brand, country, type: "CREDIT", tokenizeSupport },
  };
  // The SDK's answer goes in last, since it judges the code already typed by the brand. `tokenize`
  // is on, so a false `tokenizeSupport` is what keeps a card from being saved.
  return withCardInfo({ ...typed, tokenize: true }, event, METHODS);
}

// The French AMEX card passes the country test and fails by its code instead: "123" is one digit
// short for that brand.
test.each([
  [{ country: "FRANCE" }, { number: PaymentConstants.INTERNATIONAL_CARD_NOT_SUPPORTED }],
  [{ brand: "DINERS" }, { number: PaymentConstants.CARD_NOT_SUPPORTED }],
  [
    { brand: "AMEX", country: "FRANCE" },
    { number: undefined, cvv: "Please enter a valid 4-digit CVV" },
  ],
  [{ cvv: "1234" }, { cvv: "Please enter a valid 3-digit CVV" }],
  [{ expiry: "12" }, { expiry: VALID_YEAR }],
])("a card with %j pays nothing", (own, errors) =>
  expect(requestFor({ kind: "card", card: cardOf(own) })).toMatchObject({
    kind: "card",
    card: { errors },
  }),
);

// This error belongs to the whole choice and comes on top of the one at the expiry field.
test("an expiry without a year is a payment error too", () => {
  const choice: Choice = { kind: "card", card: cardOf({ expiry: "12" }) };
  expect(requestFor(choice)).toHaveProperty("error", UIStrings.CARD_EXPIRED);
});

test("what was known of a number doesn't hold for the next", () => {
  // The new number is long enough to raise no error of its own. The card is held back because its
  // `info` is gone.
  const card = onChangeCredit(cardOf({}), "5555555555554444");
  expect(requestFor({ kind: "card", card })).toHaveProperty("kind");
});

const SAVED = { card_token: "t", card_number: "X-4242", card_brand: "VISA", card_type: "DEBIT" };
const SAVED_PARAMS = { action: "cardTxn", paymentMethod: "VISA", cardToken: "t", tokenize: false };

// One choice is named differently on the two sides: a wallet is WALLET in the body but PAYTM for
// the SDK, and a card goes by its type in the body and by its brand in the parameters.
test.each<[Choice, object, object]>([
  [
    { kind: "app", app: { appName: "GPay", packageName: "own.package" } },
    { paymentMethod: "UPI", txnType: "UPI_PAY", upiApp: PaymentConstants.GPAY_PACKAGE_NAME },
    { action: "upiTxn", payWithApp: "own.package", upiSdkPresent: true },
  ],
  [
    { kind: "upiId", vpa: " a@ybl " },
    { paymentMethod: "UPI", txnType: "UPI_COLLECT", upiVpa: "a@ybl" },
    { action: "upiTxn", custVpa: "a@ybl", upiSdkPresent: false },
  ],
  [
    { kind: "bank", bank: "NB_SBI" },
    { paymentMethod: "NB_SBI" },
    { action: "nbTxn", paymentMethod: "NB_SBI" },
  ],
  [
    { kind: "wallet", wallet: "PAYTM" },
    { paymentMethod: "WALLET" },
    { action: "walletTxn", paymentMethod: "PAYTM" },
  ],
  [
    { kind: "savedCard", card: SAVED, cvv: "123" },
    { paymentMethod: "DEBIT" },
    { ...SAVED_PARAMS, cardSecurityCode: "123" },
  ],
  [
    { kind: "savedCard", card: { ...SAVED, token: { cvv_less_support: true } }, cvv: "" },
    { paymentMethod: "DEBIT" },
    SAVED_PARAMS,
  ],
  [
    { kind: "card", card: cardOf({ tokenizeSupport: false }) },
    { paymentMethod: "CREDIT" },
    {
      action: "cardTxn",
      paymentMethod: "VISA",
      cardNumber: "4242424242424242",
      cardExpMonth: "12",
      cardExpYear: "39",
      cardSecurityCode: "123",
      saveToLocker: false,
      tokenize: false,
    },
  ],
])("what the service and the SDK are told of choice %#", (choice, body, SDKParams) => {
  const request = requestFor(choice);
  // An unfinished choice is compared as it is, so a failing row shows its errors. `toEqual` treats
  // an undefined key as absent, which matters for the saved card that needs no code.
  expect("kind" in request ? request : transactionFields(request)).toEqual({ body, SDKParams });
});

test.each<Choice>([
  { kind: "upiId", vpa: "asha@" },
  { kind: "savedCard", card: SAVED, cvv: "12" },
  { kind: "bank" },
  { kind: "wallet" },
])("an unfinished $kind says what it lacks", (choice) =>
  expect(requestFor(choice)).toHaveProperty("error"),
);

test("a UPI id outlasts its own header only, and takes another handle", () => {
  // The second "@" shows that a new handle replaces everything from the first one on.
  const typed: Choice = { kind: "upiId", vpa: "a@b@c" };
  expect(choiceAfterPress("UPI", typed, true)).toBe(typed);
  // Pressing CARD puts an empty card in place of the typed id, so coming back to UPI finds nothing
  // to keep. Without apps, the id field opens at once.
  expect(choiceAfterPress("UPI", choiceAfterPress("CARD", typed, false), false)).toEqual({
    kind: "upiId",
    vpa: "",
  });
  expect(handleUpiSuffix(typed.vpa, "@ybl")).toBe("a@ybl");
});
