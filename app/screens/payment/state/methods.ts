/*
 * The payments service's gateway list, once read by `gatewayReader`, becomes a `PaymentOffer`: the
 * methods by type, and what is down by type. Outages are stored under text keys that `downIn`
 * builds and `outageOf` builds again for lookup, so the two must change together. The rest works
 * on that offer, checking limits and wording messages, or supplies amounts in words and the names
 * of UPI apps.
 */
import * as v from "valibot";
import { asSent, listOf, maybe, numeric, text, textOrEmpty } from "../../../api/reading";
import { PaymentConstants as P } from "../../../config/paymentConstants";

const optionalText = maybe(text);

const methodType = v.looseObject({
  display_name: optionalText,
  max_amount: maybe(numeric),
  list: listOf(v.looseObject({ name: text, description: optionalText })),
});

const outage = v.looseObject({
  status: text,
  payment_method_type: text,
  payment_method: optionalText,
  juspay_bank_code: optionalText,
  description: optionalText,
  issuer_name: optionalText,
  txn_type: optionalText,
  sub_details: listOf(
    v.looseObject({ status: textOrEmpty, upi_app: optionalText, upi_handle: optionalText }),
  ),
});

export const gatewayReader = v.looseObject({
  pg_name: text,
  pg_id: maybe(asSent),
  paymentMethods: listOf(v.record(v.string(), maybe(methodType))),
  outage: listOf(outage),
});
type PaymentGatewayEntry = v.InferOutput<typeof gatewayReader>;

/** By type: "UPI", "CARD", "NB", "WALLET". A type without methods is missing. */
export type PaymentMethodGroups = Partial<Record<string, v.InferOutput<typeof methodType>>>;

/** By type: a line that lists what is down, and each one's name by the key under which it is looked up. */
export type PaymentOutageList = Partial<
  Record<string, { message: string; down: Record<string, string> }>
>;

/** What the payments service offers just now. */
export type PaymentOffer = {
  pgId?: number | string;
  paymentMethods: PaymentMethodGroups;
  outageList: PaymentOutageList;
};

type Outage = v.InferOutput<typeof outage>;

/**
 * `name` is given when this one thing is looked up; `listed` is its wording in the type's summary
 * line and falls back to `name`.
 */
type Down = { key: string; name: string; listed?: string };

function downIn(row: Outage): Down[] {
  const { payment_method: method, juspay_bank_code: bank, issuer_name = "" } = row;
  if (row.payment_method_type === P.CARD) {
    // A card is looked up by bank and scheme together, so a row that lacks either could never be
    // found and is skipped.
    if (!bank || !method) return [];
    const name = `${issuer_name} ${method}`.trim();
    const listed = `${issuer_name} ${row.description ?? ""}`.trim();
    // With bank JP_A, method VISA, issuer A and description Visa, the key is "JP_A VISA", the name
    // "A VISA" and the listed text "A Visa".
    return [{ key: `${bank} ${method}`, name, listed }];
  }
  // The bank code stands in only when the row names no method.
  const key = method || bank;
  if (!key) return [];
  if (row.payment_method_type !== P.UPI) return [{ key, name: issuer_name }];

  // Any `txn_type` other than `UPI_PAY`, a missing one included, counts as collect. The mode is
  // part of the key because an app or handle can be down in one way and up in the other.
  const mode = row.txn_type === P.UPI_PAY ? P.INTENT_SMALL : P.COLLECT_SMALL;
  return row.sub_details.flatMap(({ status, upi_app, upi_handle }) => {
    const name = upi_app || upi_handle;
    // The row being down is not enough: each detail must be down itself and name an app or a
    // handle. A UPI row without details adds nothing.
    return status === P.DOWN && name ? [{ key: `${mode} ${name}`, name }] : [];
  });
}

function getOutageList(rows: readonly Outage[]) {
  const list: PaymentOutageList = {};
  for (const row of rows.filter(({ status }) => status === P.DOWN)) {
    const type = row.payment_method_type;
    const { message = "", down = {} } = list[type] ?? {};
    const found = downIn(row);
    // Several rows of one type add up: "A" and then "C" give "A, C". The filter drops the empty
    // message that the first row starts from, which would otherwise leave a leading comma. If a
    // key comes twice, the later name stays.
    list[type] = {
      message: [message, ...found.map(({ name, listed = name }) => listed)]
        .filter(Boolean)
        .join(", "),
      down: { ...down, ...Object.fromEntries(found.map(({ key, name }) => [key, name])) },
    };
  }
  return list;
}

export function getFilterPaymentMethods(list: readonly PaymentGatewayEntry[]): PaymentOffer {
  // Should the gateway be listed more than once, the last entry counts. If it is missing, the
  // offer has no `pgId`, no methods and no outages.
  const gateway = list.findLast(({ pg_name }) => pg_name === P.JUSPAY);
  const types = Object.entries(gateway?.paymentMethods[0] ?? {});
  // Types that are null or have an empty list are dropped here, so a type that is present has at
  // least one method.
  return {
    pgId: gateway?.pg_id,
    paymentMethods: Object.fromEntries(types.filter(([, type]) => type?.list.length)),
    outageList: getOutageList(gateway?.outage ?? []),
  };
}

/** The ways in which something that is down is looked up. Each gives its name, or nothing while it is up. */
export const outageOf = {
  bank: (list: PaymentOutageList, bank: string) => list[P.NB]?.down[bank],
  wallet: (list: PaymentOutageList, wallet: string) => list[P.WALLET]?.down[wallet],
  card: (list: PaymentOutageList, bank?: string, scheme?: string) =>
    list[P.CARD]?.down[`${bank} ${scheme}`],
  app: (list: PaymentOutageList, packageName: string) =>
    list[P.UPI]?.down[`${P.INTENT_SMALL} ${packageName}`],
  // Only the part after the "@" matters: " a@ybl " is looked up as the collect mode followed by
  // "ybl". Trimming keeps a trailing space out of the key.
  upiId: (list: PaymentOutageList, vpa: string) =>
    list[P.UPI]?.down[`${P.COLLECT_SMALL} ${vpa.trim().split("@")[1]}`],
};

export const downMessage = (names: string, type: string) =>
  `${names} payments are currently experiencing issues. Please use other ${
    type === P.CARD ? "cards" : "banks"
  }/payment modes or try again later.`;

/** Tells of all that is down in a type; nothing while all is up. */
export function getServerDownMessage(list: PaymentOutageList, type: string) {
  const names = list[type]?.message;
  return names && downMessage(names, type);
}

/** Wallets have no limit. */
export function checkIsFinalAmountExceed(groups: PaymentMethodGroups, type: string, payable = 0) {
  const limit = groups[type]?.max_amount;
  // The limit itself may still be paid, and a missing or zero limit means none.
  return type !== P.WALLET && !!limit && payable > limit;
}

/**
 * The empty first entry makes each word's index its number, so `UNITS[1]` is "One" and `TENS[2]`
 * is "Twenty".
 */
const words = (all: string) => ["", ...all.split(" ")];
const UNITS = words(
  "One Two Three Four Five Six Seven Eight Nine Ten Eleven Twelve Thirteen Fourteen Fifteen Sixteen Seventeen Eighteen Nineteen",
);
const TENS = words("Ten Twenty Thirty Forty Fifty Sixty Seventy Eighty Ninety");
/**
 * Must run from large to small, since `numberToWords` takes each count from what the entry before
 * it leaves over.
 */
const SCALE = [
  [10_000_000, "Crore"],
  [100_000, "Lakh"],
  [1000, "Thousand"],
  [100, "Hundred"],
  [1, ""],
] as const;

/**
 * `??` and not `||`, because `UNITS[0]` is an empty string that must be kept. For 20, `UNITS` has
 * no entry, so "Twenty" and an empty unit are joined and trimmed.
 */
const convertChunk = (count: number) =>
  UNITS[count] ?? `${TENS[Math.floor(count / 10)]} ${UNITS[count % 10]}`.trim();

/** On the Indian scale, below a hundred crores. */
export function numberToWords(amount: number) {
  const parts = SCALE.flatMap(([size, name], at) => {
    // For 99,999 the counts are 0 crore, 0 lakh, 99 thousand, 9 hundred and 99; zeros are left
    // out. The first entry has none before it, and a remainder by `Infinity` leaves the amount
    // whole. Fractions of a rupee are dropped.
    const count = Math.floor((amount % (SCALE[at - 1]?.[0] ?? Infinity)) / size);
    return count ? [`${convertChunk(count)} ${name}`] : [];
  });
  return parts.join(" ").trim() || "Zero";
}

type UpiAppNames = { label: string; inHistory: string; packageName: string; logo: string };

/**
 * Shared because the SDK has two names for this app, and both must lead to the same entry.
 */
const GOOGLE_PAY = {
  label: P.GOOGLE_PAY,
  inHistory: P.GOOGLE_PAY,
  packageName: P.GPAY_PACKAGE_NAME,
  logo: "gpay.png",
};

/** The UPI apps that are offered, by the names that the SDK gives them. Others are reached by a UPI id. */
export const upiModes: Partial<Record<string, UpiAppNames>> = {
  [P.GPAY_UPINAME]: GOOGLE_PAY,
  [P.GPAY_UPINAME_ANDROID]: GOOGLE_PAY,
  [P.PHONEPE_UPINAME]: {
    label: P.PHONE_PE,
    inHistory: P.PHONEPE_UPINAME,
    packageName: P.PHONEPE_PACKAGE_NAME,
    logo: "phonepe-app-image.svg",
  },
  [P.PAYTM_UPINAME]: {
    label: P.PAYTM,
    inHistory: P.PAYTM_UPINAME_CAPS,
    packageName: P.PAYTM_PACKAGE_NAME,
    logo: "paytm.png",
  },
};
