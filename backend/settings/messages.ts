/** A text for every code that an answer may carry. The app fetches them and shows them in place of the codes. */
export const MESSAGES = {
  NOT_FOUND: "We could not find that.",
  TRY_AGAIN: "Something went wrong. Please try again.",

  // Device and session
  INVALID_HASH: "This device could not be registered.",
  INVALID_SESSION: "Your session has ended. Please sign in again.",
  LOGIN_REQUIRED: "Please sign in first.",

  // Signing in
  INVALID_CAPTCHA: "Invalid captcha. Retry or refresh.",
  INVALID_MOBILE: "Please enter a valid mobile number.",
  MOBILE_NUMBER_INACTIVE: "This account is inactive. Please {contact us} to use it again.",
  MOBILE_ALREADY_REGISTERED: "This mobile number is already registered.",
  MOBILE_NOT_REGISTERED: "This mobile number is not registered yet.",
  OTP_EXCEED: "You have asked for too many codes. Please try again in ten minutes.",
  INCORRECT_OTP: "That is not the code that we sent.",
  OTP_EXP: "This code has expired. Please ask for a new one.",
  OTP_NOT_VERIFIED: "Please verify the code that we sent first.",
  SOCIAL_LOGIN_FAILED: "We could not verify that account. Please use your mobile number.",

  // Wedding stories
  WEDDING_PHOTO_INVALID: "Please choose a JPG or PNG photo of up to 2 MB.",
  WEDDING_STORY_INCOMPLETE: "Please complete all required fields.",
  WEDDING_STORY_TOO_LONG: "Please keep your story to 200 characters.",

  // The sixes game
  ALREADY_SUBMITTED: "You have already made your prediction for this match.",
  GAME_CLOSED: "Predictions for this match are closed.",
  INVALID_PREDICTION: "Please choose a number from the list.",

  // Profile and addresses
  EMAIL_EXISTS: "This email address belongs to another account.",
  VALID_REGISTRATION: "Please check your details.",
  DOB_LOCKED: "Your date of birth can be changed only once in 365 days.",
  EMAIL_LINK_SENT: "We have sent a link to your email address.",
  EMAIL_LINK_INVALID: "This link is no longer valid.",
  INVALID_ADDRESS: "Please check the address.",
  STORE_NOT_FOUND: "We couldn't find this store.",
  PINCODE_NO_RESULTS: "We do not know this PIN code.",

  // Orders
  ORDER_NOT_FOUND: "We could not find this order.",
  CANCEL_NOT_POSSIBLE: "This order can no longer be cancelled.",
  RETURN_ALREADY_REQUESTED: "You have already asked to return or exchange this item.",
  RETURN_NOT_POSSIBLE: "This item can no longer be returned or exchanged.",
  NO_PICKUP: "We cannot pick anything up at this address.",
  PHOTO_REQUIRED: "Please add a picture of the product.",
  NOTHING_TO_PAY: "There is nothing left to pay for this order.",
  FEW_PRODUCTS_OUT_OF_STOCK: "Some products are out of stock.",

  // Scanned tags
  UNKNOWN_TAG: "We don't know this tag, so it earns no points.",
  TAG_ALREADY_CLAIMED: "You already have the points for this tag.",
  TOO_MANY_SCANS: "Three scans a day earn points. Come back tomorrow!",
  NO_LOYALTY_PROGRAMME: "This brand has no loyalty points yet.",
  LOYALTY_FRAUD_CUSTOMER: "This account can't claim points.",

  // Customer care
  PICTURE_REFUSED: "Please attach a photo of less than 2 MB.",

  // Wishlist
  PRODUCT_ALREADY_EXIST_IN_WISHLIST: "This is in your wishlist already.",

  // Products
  PRODUCT_NOT_FOUND: "This product is no longer available.",
  NO_SIZE_GUIDE: "There is no size guide for this product yet.",

  // Bag
  EMPTY_CART: "Your bag is empty.",
  COUPON_INVALID: "This coupon does not hold for your bag.",
  NOT_ENOUGH_STOCK: "There are not enough pieces of this size left.",
  INVALID_CART_SESSION: "Your bag has changed. Please try again.",

  // Offers and paying
  EMPLOYEE_NOT_VERIFIED: "Please verify your Vantiro ID first.",
  EMPLOYEE_INACTIVE: "This Vantiro ID has no offer at present.",
  NOTHING_TO_REDEEM: "There is nothing left that this could pay for.",
  NOT_OF_THIS_BRAND: "Credits and points only pay for products of their own brand.",
  EGV_INVALID: "Please check the voucher's number and PIN.",
  EGV_EMPTY: "This voucher has been used up.",
  ADDRESS_REQUIRED: "Please choose a delivery address.",
  ORDER_CLOSED: "This order can't be paid any more.",
  ORDER_NOT_PAID: "This order has not been paid.",
  PAYMENT_OPEN: "A payment for this bag is still open. Please follow it up where you started it.",
  PRICE_CHANGED: "The price of your order has changed. Please check it before you pay.",
  VPA_INVALID: "We could not find this UPI ID.",
} as const;

/**
 * The union of the keys above, so a new code exists as soon as it has a text, and renaming or
 * removing one makes typed uses of the old name fail to compile. This rests on MESSAGES having no
 * wider annotation: as a Record<string, string> its keys would be plain strings, and a misspelt
 * code would pass. The type is gone at run time, so a code that arrives as ordinary text has to be
 * looked up in MESSAGES before it can count as one of these.
 */
export type MessageCode = keyof typeof MESSAGES;
