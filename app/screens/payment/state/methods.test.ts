/*
 * One raw gateway list is read by `gatewayReader` and turned into `offer`, which the first two
 * tests then share without changing it. They check what is offered, which outages are told, and
 * which of them stop a given payment. The last two tables cover amounts in words and the verdict
 * in a gateway's address.
 */
import { parse } from "valibot";
import { verdictIn } from "../gateway/verdict";
import {
  gatewayReader,
  getFilterPaymentMethods,
  getServerDownMessage,
  numberToWords,
} from "./methods";
import { obstacleTo, type TransactionRequest } from "./transaction";

const down = (payment_method_type: string, own: object) => ({
  status: "DOWN",
  payment_method_type,
  ...own,
});
/**
 * Each entry stands for a case: a second gateway to be passed over, a limit sent as text, a type
 * with an empty list and one that is null, a bank that only fluctuates, and one known by its bank
 * code alone. The two UPI rows differ in `txn_type`, so the app is down for intent payments and
 * the handle for typed UPI ids.
 */
const offer = getFilterPaymentMethods([
  parse(gatewayReader, { pg_name: "other", pg_id: 9 }),
  parse(gatewayReader, {
    pg_name: "juspay",
    pg_id: 1,
    paymentMethods: [
      {
        UPI: { display_name: "UPI", max_amount: "99999", list: [{ name: "UPI" }] },
        NB: { list: [{ name: "NB_A" }, { name: "NB_B" }] },
        WALLET: { max_amount: 10, list: [{ name: "W" }] },
        CARD: { list: [] },
        EMI: null,
      },
    ],
    outage: [
      down("NB", { payment_method: "NB_A", issuer_name: "A" }),
      { ...down("NB", { payment_method: "NB_B" }), status: "FLUCTUATE" },
      down("NB", { juspay_bank_code: "JP_C", issuer_name: "C" }),
      down("CARD", {
        juspay_bank_code: "JP_A",
        payment_method: "VISA",
        issuer_name: "A",
        description: "Visa",
      }),
      down("UPI", {
        payment_method: "UPI",
        txn_type: "UPI_PAY",
        sub_details: [{ status: "DOWN", upi_app: "an.app" }],
      }),
      down("UPI", { payment_method: "UPI", sub_details: [{ status: "DOWN", upi_handle: "ybl" }] }),
    ],
  }),
]);

test("only the one gateway's types that have methods are offered", () => {
  expect([offer.pgId, ...Object.keys(offer.paymentMethods)]).toEqual([1, "UPI", "NB", "WALLET"]);
  // NB_B fluctuates and is therefore not in the line.
  expect(getServerDownMessage(offer.outageList, "NB")).toMatch(/^A, C payments .* other banks\//);
  // The list uses the description "Visa", whereas the obstacle for a single card below uses the
  // scheme "VISA". CARD has outages here although it has no methods to offer.
  expect(getServerDownMessage(offer.outageList, "CARD")).toMatch(/^A Visa payments/);
  expect(getFilterPaymentMethods([]).paymentMethods).toEqual({});
});

const id = (upi: string): TransactionRequest => ({ paymentMethod: "UPI", upi, isIntent: false });
/**
 * The bank is fixed, so the scheme alone decides whether the card is down.
 */
const card = (cardScheme: string): TransactionRequest => ({
  paymentMethod: "CARD",
  card: { cardToken: "t" },
  bankCode: "JP_A",
  cardScheme,
  tokenize: false,
});

// An undefined third value means that nothing stands in the way. 99,999 is exactly the UPI limit
// and passes; one rupee more does not. RUPAY passes although the same bank's VISA is down, and the
// wallet passes at 500 despite its `max_amount` of 10.
test.each<[TransactionRequest, number, RegExp?]>([
  [id("a@oksbi"), 99_999, undefined],
  [id("a@oksbi"), 100_000, /Rupees One Lakh\n/],
  [id("a@ybl"), 5, /^ybl payments/],
  [{ paymentMethod: "UPI", upi: "GPay", isIntent: true, packageName: "an.app" }, 5, /^an.app/],
  [{ paymentMethod: "NB", selectedNbBank: "NB_A" }, 5, /^A payments/],
  [{ paymentMethod: "NB", selectedNbBank: "NB_B" }, 5, undefined],
  [card("VISA"), 5, /^A VISA .* other cards/],
  [card("RUPAY"), 5, undefined],
  [{ paymentMethod: "WALLET", walletCode: "W" }, 500, undefined],
])("%j for %i", (request, amount, obstacle) =>
  expect(obstacleTo(request, amount, offer)).toEqual(obstacle && expect.stringMatching(obstacle)),
);

// These cover zero, round tens without a trailing space, and empty places in the middle, which
// must leave no word behind.
test.each([
  [0, "Zero"],
  [20, "Twenty"],
  [110, "One Hundred Ten"],
  [99_999, "Ninety Nine Thousand Nine Hundred Ninety Nine"],
  [100_001, "One Lakh One"],
  [10_000_000, "One Crore"],
])("%i in words", (amount, words) => expect(numberToWords(amount)).toBe(words));

// The verdict is the last part of the path. A trailing slash is allowed, but the same word in the
// query, in the host or before a further part does not count.
test.each([
  ["https://pay.example/a/pgSuccess/", "pgSuccess"],
  ["https://pay.example/pgFailure?next=/pgSuccess", "pgFailure"],
  ["https://pay.example/pgSuccess/more", undefined],
  ["https://pgSuccess.example", undefined],
  ["about:blank", undefined],
])("a gateway's address %s says %s", (url, verdict) => expect(verdictIn(url)).toBe(verdict));
