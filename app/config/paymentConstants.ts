import { BrandTable } from "./brands";

export const PaymentConstants = {
  /** Checkout and payment run under the marketplace, whatever brand is selected. */
  PAYMENT_AND_CHECKOUT_SHOP_ID: BrandTable.ULMORA.shop_id,

  // Modes of the payment-process request, and how the shopper proves to be the payer
  PAYMENT_MODE_CREDIT_CARD_TEXT: "CREDIT_CARD",
  PAYMENT_MODE_DEBIT_CARD_TEXT: "DEBIT_CARD",
  PAYMENT_MODE_WALLET_TEXT: "WALLET",
  PAYMENT_MODE_UPI_TEXT: "UPI",
  PAYMENT_MODE_UPI_INTENT: "UPI_INTENT",
  PAYMENT_MODE_NET_BANKING_TEXT: "NET_BANKING",
  PAYMENT_REQUEST_MODE: "NATIVE",
  PAYMENT_AUTH_MODE_OTP: "otp",
  PAYMENT_AUTH_MODE_USRPWD: "USRPWD",

  // The payment options answer and the payment SDK
  CARD: "CARD",
  NB: "NB",
  UPI: "UPI",
  WALLET: "WALLET",
  FREE_ORDER: "freeorder",
  PAY: "PAY",
  COLLECT: "COLLECT",
  /** A hand-over to an application; any other UPI transaction asks a UPI id to pay. */
  UPI_PAY: "UPI_PAY",
  INTENT_SMALL: "intent",
  COLLECT_SMALL: "collect",
  JUSPAY: "juspay",
  LIST: "list",
  /** The banks that are offered as logos. */
  PRIMARY_LIST: "primaryList",
  PAYMENT_METHOD: "paymentMethod",
  DOWN: "DOWN",
  CHARGED: "CHARGED",
  INVALID: "INVALID",
  ORDER_CONFIRMATION: "orderconfirmation",
  INDIA: "INDIA",

  // Result codes of the older payment service: paid, then three that mean "pending". Others are failures.
  PAYMENT_STATUS_SUCCESS_CODE_01: "01",
  PAYMENT_STATUS_SUCCESS_CODE_402: "402",
  PAYMENT_STATUS_PENDING_CODE_400: "400",
  PAYMENT_STATUS_NO_RECORD_FOUND_CODE_331: "331",

  // Sections and choices of the payment screen
  PAYMENT_NET_BANKING: "netBanking",
  PAYMENT_NET_WALLET: "wallet",
  PREFERRED_OPTIONS: "Preferred Payment Options",
  OTHER_UPI: "Other UPI",
  PAYMENT_MODE_UPI: "UPI",
  PAYMENT_MODE_WALLET: "Wallet",
  PAYMENT_MODE_NET_BANKING: "Net Banking",
  /** Bank logos by payment method. */
  NB_IMG_LIST: {
    NB_HDFC: "HDFC",
    NB_ICICI: "ICICI",
    NB_SBI: "SBI",
    NB_KOTAK: "KOTAK",
    NB_AXIS: "AXIS",
  },

  // UPI applications: as the SDK names them, as they are shown, and their packages
  GPAY_UPINAME: "GooglePay",
  GPAY_UPINAME_ANDROID: "GPay",
  PHONEPE_UPINAME: "PhonePe",
  PAYTM_UPINAME: "Paytm",
  PAYTM_UPINAME_CAPS: "PayTM",
  GOOGLE_PAY: "Google Pay",
  PHONE_PE: "Phone Pe",
  PAYTM: "Paytm",
  GPAY_PACKAGE_NAME: "com.google.android.apps.nbu.paisa.user",
  PHONEPE_PACKAGE_NAME: "com.phonepe.app",
  PAYTM_PACKAGE_NAME: "net.one97.paytm",

  // Refunds
  RETURN_METHOD_CREDITS: "credits",
  RETURN_METHOD_ORIGINAL_MODE: "originalMode",

  // Texts
  FIND_UPI_ID: "How to find UPI ID?",
  GPAY_INFO:
    "1. Open Google Pay app\n2. Tap on your profile picture on top right corner of the \n3.You will find your UPI ID below your phone number",
  PHONE_PE_INFO:
    "1. Open PhonePe app \n2. Tap on your profile picture on top left corner of the screen\n3. Tap on My UPI ID to find your UPI ID",
  PAYTM_INFO:
    "1. Open Paytm app\n2. Tap on your profile picture on top left corner of the screen\n3. You will find your UPI ID below your name",
  BHIM_INFO: "1. Open BHIM app\n2. You will find your UPI ID on top left corner of the screen",
  EGV_INFO: "Our Gift Vouchers are only powered by",
  INTERNATIONAL_CARD_NOT_SUPPORTED:
    "International cards are not supported on our app. Please use different card to proceed with the payment.",
  CARD_NOT_SUPPORTED:
    "Your card is not supported by our payment gateway. Please use a different card.",
  OOS: "Sorry, a few products are out of stock. Please wishlist or remove them from your cart and proceed",
} as const;
