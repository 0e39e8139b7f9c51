import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { PaymentConstants } from "../../config/paymentConstants";
import { UIStrings } from "../../config/uiStrings";
import { usePaymentAttemptState, usePaymentState, usePurchaseState } from "../../store/accessors";
import { dispatch } from "../../store/holder";
import { underLoader } from "../../store/requests/underLoader";
import { parseErrfromList } from "../../utils/text/messages";
import { useOnce } from "../../utils/useOnce";
import { onAdobePaymentSelect, reportPaymentInitiated } from "./reports";
import type { PaymentHost } from "./state/attempt";
import { isRunning } from "./state/attemptSlice";
import { type CardForm, isValidCardNumber, withCardInfo, withNumberError } from "./state/cardForm";
import {
  type Choice,
  choiceAfterPress,
  NO_CHOICE,
  requestFor,
  type Section,
  withoutCode,
} from "./state/choice";
import { outageOf, upiModes } from "./state/methods";
import { handlePaymentError } from "./state/paymentSlice";
import { verifyVPA } from "./state/paymentsClient";
import { type Purchase, payableIn, rowsIn } from "./state/purchase";
import {
  askCardInfo,
  backToBag,
  initiateTransaction,
  offerPayment,
  passesAddressGate,
} from "./state/startPayment";
import { limitWarning, type TransactionRequest } from "./state/transaction";

type Options = Omit<PaymentHost, "buyNow" | "addressId"> & {
  purchase: Purchase;
  /** Nothing is prepared without one. */
  addressId?: number | string;
  analyticsPress: (clickName: string) => void;
};

/** What reports call each section: in a press, and as a link. */
const REPORTED: Record<Section, [click: string, link: string]> = {
  preferred: ["", PaymentConstants.PREFERRED_OPTIONS],
  UPI: ["upi payment option cta", PaymentConstants.UPI],
  CARD: ["card payment option cta", "credit card/ debit card"],
  NB: ["netbanking payment option cta", PaymentConstants.PAYMENT_NET_BANKING],
  WALLET: ["wallet payment option cta", PaymentConstants.PAYMENT_NET_WALLET],
};

function modeOf(request: TransactionRequest) {
  if (request.paymentMethod === "UPI") return request.isIntent ? request.upi : UIStrings.VERIFY_UPI;
  const { SUBMIT_CREDIT: CARD, SUBMIT_NETBANK: NB } = UIStrings;
  return { CARD, NB, WALLET: PaymentConstants.PAYMENT_MODE_WALLET, freeorder: "freeorder" }[
    request.paymentMethod
  ];
}

/** What a screen needs to offer paying: the open section, the shopper's choice, and the one way to pay with it. */
export function usePayment({ purchase, addressId, analyticsPress, ...host }: Options) {
  const { buyNow } = purchase;
  const isFocused = useIsFocused();
  const { attempt } = usePaymentAttemptState();
  const { offer, availableUpiApps } = usePaymentState();
  const payable = payableIn(usePurchaseState(), buyNow);
  const [section, setSection] = useState<Section | undefined>("preferred");
  const [choice, setShownChoice] = useState(NO_CHOICE);
  // For answers that come after the shopper has typed on.
  const latest = useRef(choice);
  const [once] = useOnce();
  const [complaints, setComplaints] = useState(0);

  const setChoice = (next: Choice) => {
    latest.current = next;
    setShownChoice(next);
  };
  /** Answers may have changed the card since it was drawn. */
  const changeCard = (change: (card: CardForm) => CardForm) => {
    const now = latest.current;
    if (now.kind === "card") setChoice({ kind: "card", card: change(now.card) });
  };
  const open = (next?: Section) => {
    setSection(next);
    setChoice(NO_CHOICE);
  };

  const offerAt = useEffectEvent((addressId: number | string, buyNow: 0 | 1) =>
    offerPayment({ ...host, addressId, buyNow }),
  );
  useEffect(
    () => (isFocused && addressId ? offerAt(addressId, buyNow) : undefined),
    [isFocused, addressId, buyNow],
  );

  // The bag was emptied on another device. In other phases the payment itself may have emptied it.
  const isReady = isFocused && attempt.phase === "ready";
  const isEmptied = !buyNow && isReady && !!purchase.cart && !rowsIn(purchase.cart).length;
  useEffect(() => {
    if (isEmptied) backToBag();
  }, [isEmptied]);

  // A browser would otherwise load the pages after a payment when the money has moved, and may be offline by then.
  useEffect(() => {
    const pages = [import("./PaymentPollingPage"), import("../orderPlaced/Thankyou")];
    Promise.all(pages).catch(() => {}); // they are tried again when they open
  }, []);

  const startAfresh = useEffectEvent(() => open("preferred"));
  useEffect(() => {
    if (attempt.hasFailed) startAfresh();
  }, [attempt.hasFailed]);

  const upiApps = availableUpiApps.filter(({ appName }) => upiModes[appName]);

  const toggleExpand = (pressed: Section) => {
    const [click, link] = REPORTED[pressed];
    if (click) analyticsPress(click);
    if (section !== pressed) onAdobePaymentSelect(link);
    setChoice(choiceAfterPress(pressed, choice, upiApps.length > 0));
    setSection(section === pressed ? undefined : pressed);
  };

  /** Has the SDK say what card it is. An answer for another number than the one in the field is dropped. */
  const validateCard = async () => {
    const asked = latest.current;
    if (asked.kind !== "card" || asked.card.info || !asked.card.number) return;
    const { number } = asked.card;
    if (!isValidCardNumber(number)) {
      return setChoice({ ...asked, card: withNumberError(asked.card, UIStrings.VALID_CARD) });
    }
    // A modal would take the keyboard from the field to which the shopper has gone on.
    const event = await dispatch(underLoader(() => askCardInfo(number), { type: "nonmodal" }));
    const now = latest.current;
    if (now.kind !== "card" || now.card.number !== number) return;
    if (!event) dispatch(handlePaymentError(UIStrings.MSG_SOMETHING_WENT_WRONG));
    setChoice({ ...now, card: withCardInfo(now.card, event, offer?.paymentMethods ?? {}) });
  };

  const isKnownUpiId = async (asked: Choice, vpa: string) => {
    const answer = await dispatch(underLoader(() => verifyVPA(vpa)));
    if (answer?.success && answer.results?.status !== PaymentConstants.INVALID) return true;
    const error = answer
      ? parseErrfromList(answer.msg) || UIStrings.INVALID_UPI_ID
      : UIStrings.MSG_SOMETHING_WENT_WRONG;
    if (latest.current === asked) setChoice({ ...asked, error });
    return false;
  };

  const complain = (message: string) => {
    dispatch(handlePaymentError(message));
    setComplaints(complaints + 1);
  };

  /** Nothing when the shopper was told what is missing, or has changed their mind meanwhile. */
  const checkedRequest = async (): Promise<TransactionRequest | undefined> => {
    if (payable === 0) return { paymentMethod: "freeorder" };
    // The same warning stands in place of the form, but that may be out of view.
    const warning = section && limitWarning(offer?.paymentMethods ?? {}, section, payable);
    if (warning) return void complain(warning);
    if (!section || choice.kind === "none") {
      complain(UIStrings.COMPLETE_OREDER);
      if (section === "preferred") open(undefined);
      return undefined;
    }
    if (choice.kind === "card") await validateCard();
    const asked = latest.current;
    const request = requestFor(asked);
    if ("kind" in request) {
      if (request.kind === "card") dispatch(handlePaymentError(request.error));
      return void setChoice(request);
    }
    if (asked.kind === "upiId" && !(await isKnownUpiId(asked, asked.vpa.trim()))) return undefined;
    return latest.current === asked ? request : undefined;
  };

  const pay = (button: string = UIStrings.PLACE_ORDER) =>
    once(async () => {
      if (!passesAddressGate()) return;
      Keyboard.dismiss();
      analyticsPress(`${button.toLowerCase()} cta`);
      const request = await checkedRequest();
      if (!request) return;
      await initiateTransaction(request, () => {
        reportPaymentInitiated(button, modeOf(request), purchase.cart);
        setChoice(withoutCode(latest.current));
      });
    });

  const isHandleDown =
    section === "UPI" &&
    choice.kind === "upiId" &&
    !!offer &&
    !!outageOf.upiId(offer.outageList, choice.vpa);

  return {
    purchase,
    attempt,
    /** Unknown while the cart changes. */
    payable,
    /** How often the shopper was told that this way of paying won't do. */
    complaints,
    isRunning: isRunning(attempt),
    canPay: attempt.phase === "ready" && payable !== undefined && !isHandleDown,
    section,
    choice,
    upiApps,
    setChoice,
    changeCard,
    toggleExpand,
    closeSections: () => open(undefined),
    validateCard,
    pay,
    analyticsPress,
  };
}

export type PaymentForm = ReturnType<typeof usePayment>;
