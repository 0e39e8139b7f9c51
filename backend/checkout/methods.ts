/**
 * Holds the tables of payment methods that the payment routes hand out or look up. The lists in
 * GATEWAY are built from a name and a label, and the code follows from the name: NB_HDFC loses its
 * NB_ and becomes JP_HDFC, while VISA becomes JP_VISA. The outage entry is written by hand, so its
 * names must match what the list yields for that bank. MODES is keyed by method type and also
 * knows freeorder, which GATEWAY doesn't list.
 */
const listOf = (methods: Record<string, string>) =>
  Object.entries(methods).map(([name, description]) => ({
    name,
    description,
    code: `JP_${name.replace("NB_", "")}`,
  }));

/** The ways to pay, their limits, and what is down just now. */
export const GATEWAY = {
  pg_name: "juspay",
  pg_id: 1,
  paymentMethods: [
    {
      UPI: { display_name: "UPI", max_amount: 99_999, list: listOf({ UPI: "UPI" }) },
      CARD: {
        display_name: "Cards",
        max_amount: 0,
        list: listOf({ VISA: "Visa", MASTERCARD: "Mastercard", RUPAY: "RuPay", AMEX: "Amex" }),
      },
      NB: {
        display_name: "Net Banking",
        max_amount: 499_999,
        list: listOf({
          NB_HDFC: "HDFC Bank",
          NB_ICICI: "ICICI Bank",
          NB_SBI: "State Bank of India",
          NB_KOTAK: "Kotak Bank",
          NB_AXIS: "Axis Bank",
          NB_COAST: "Coastal Bank",
          NB_DECCAN: "Deccan Co-operative Bank",
          NB_GANGA: "Ganga Grameen Bank",
          NB_NILGIRI: "Nilgiri Bank",
        }),
      },
      WALLET: { display_name: "Wallet", max_amount: 0, list: listOf({ PAYTM: "Paytm Wallet" }) },
    },
  ],
  outage: [
    {
      status: "DOWN",
      payment_method_type: "NB",
      payment_method: "NB_NILGIRI",
      juspay_bank_code: "JP_NILGIRI",
      issuer_name: "Nilgiri Bank",
    },
  ],
};

/** As the shopper reads it in an order. */
export const MODES: Record<string, string> = {
  UPI: "UPI",
  CARD: "Card",
  NB: "Net Banking",
  WALLET: "Wallet",
  freeorder: "Free order",
};
