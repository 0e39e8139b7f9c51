/*
 * Registers devices and signs customers in by one-time password. What a device has achieved is
 * kept on it between requests: verifiedMobile lets /user/register follow /otp/verify, and
 * emailChange collects the two confirmations that /user/updateEmail needs. An e-mail change
 * therefore runs in a fixed order: /otp and /otp/verify for the number, /user/emailOtp and
 * /user/emailOtpVerify for the address, then /user/updateEmail. signIn is the one way in for known
 * and new customers alike.
 */
import { createHash } from "node:crypto";
import { Hono } from "hono";
import type { DeviceSessionResults } from "../../app/store/session/coreSlice";
import type { LoginRecord } from "../../app/store/signIn/coreUserSlice";
import { takeOverBag } from "../bag/bag";
import { type Asker, byCustomer, byDevice, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { MESSAGES } from "../settings/messages";
import {
  addCustomer,
  addDevice,
  type Customer,
  cartOwner,
  type Device,
  findCustomer,
  removeDevice,
} from "../state";
import { isCaptchaRight, newCaptcha } from "./captcha";
import { checkOtp, sendOtp } from "./otp";
import { emailError, nameError } from "./validation";

/** A mobile number or e-mail address in the form in which it is compared. */
const plain = (text: unknown) =>
  String(text ?? "")
    .trim()
    .toLowerCase();
const byMobile = (mobile: unknown) => findCustomer((customer) => customer.mobile === plain(mobile));
/**
 * A customer may have no address yet, so an empty one must find nobody instead of the first
 * customer without one.
 */
const byEmail = (email: unknown) =>
  plain(email) ? findCustomer((customer) => plain(customer.email) === plain(email)) : undefined;

const sessionOf = (device: Device): DeviceSessionResults => ({
  deviceToken: device.token,
  hash: device.hash,
  cartId: cartOwner(device).cartId,
  popUpConfiguration: [
    { type: "Close Button", app: 1 },
    { type: "Captcha", app: 1 },
  ],
  latlongConfiguration: { express: true, hyperlocal: true, standard: false },
  expressDelivery: true,
  cricketCampaign: true,
});

/**
 * Any other number, such as the 0 of a customer who gave no gender, has an empty title.
 */
export const genderTitle = (gender: number) => ({ 1: "Mr.", 2: "Ms." })[gender] ?? "";

/**
 * Ties the device to the customer, lets the customer take over the device's bag and builds the
 * record for the app. Clearing verifiedMobile means that one verification can't be used for a
 * second registration. The cart id is read after the bag has moved.
 */
function signIn(device: Device, customer: Customer): LoginRecord {
  device.customerId = customer.id;
  device.verifiedMobile = undefined;
  takeOverBag(device, customer);
  return {
    isLoggedIn: true,
    customerId: customer.id,
    cartId: customer.cartId,
    capillary_user_id: 700_000 + customer.id,
    firstName: customer.firstName,
    lastName: customer.lastName,
    profileImage: customer.picture,
    email: customer.email,
    mobileNo: customer.mobile,
    gender: genderTitle(customer.gender),
    registeredBrands: customer.brands,
  };
}

/** A new e-mail address counts after two one-time passwords: one to the number, one to the address. */
const changesEmail = (fields: Fields) => (fields.mode ?? fields.type) === "emailUpdate";

export const session = new Hono<Asker>()
  .post("/user/device", async (c) => {
    // The hash covers the body exactly as it was sent. Parsing it first and writing it out again
    // could change spaces or order, and the hash would no longer match.
    const text = await c.req.text();
    if (createHash("md5").update(text).digest("hex") !== c.req.header("hash")) {
      return c.json(refuse("INVALID_HASH"));
    }
    return c.json(ok(sessionOf(addDevice(String(JSON.parse(text).deviceId)))));
  })
  .get("/messages", (c) =>
    c.json(
      ok(Object.entries(MESSAGES).map(([message_code, message]) => ({ message_code, message }))),
    ),
  )

  // Another of the maker's apps names the session of the first: both devices then belong to its customer.
  .post("/user/session", byDevice, (c) => {
    const { device, fields } = c.var;
    const newId = fields.newDeviceId;
    // Without a new id, or with the device's own, the present session is returned and no device is
    // added.
    const isOther = newId && newId !== device.id;
    const own = isOther
      ? addDevice(String(newId), { customerId: device.customerId, cartId: device.cartId })
      : device;
    return c.json(ok(sessionOf(own)));
  })
  .post("/user/captcha", byDevice, async (c) => c.json(ok(await newCaptcha())))

  .post("/user/exist", byDevice, (c) => {
    const { mobileoremail, inputType } = c.var.fields;
    // Nothing but digits is taken for a mobile number, everything else for an e-mail address.
    const isMobile = /^\d+$/.test(plain(mobileoremail));
    const customer = isMobile ? byMobile(mobileoremail) : byEmail(mobileoremail);
    // An unknown customer is a success with id 0, not a refusal.
    if (!customer) return c.json(ok([{ customer_id: 0, svo_customer_id: 0 }]));
    if (!customer.isActive) return c.json(refuse("MOBILE_NUMBER_INACTIVE"));
    // Only an empty inputType is refused here; a missing one is undefined and goes on to the
    // greeting.
    if (isMobile && inputType === "") return c.json(refuse("MOBILE_ALREADY_REGISTERED"));
    // Anybody may ask, so only what the greeting needs.
    const found = { customer_id: customer.id, svo_customer_id: 0, firstname: customer.firstName };
    // For an address, the answer is a success that carries EMAIL_EXISTS as its message.
    return c.json({ ...ok([found]), msg: isMobile ? [] : ["EMAIL_EXISTS"] });
  })

  .post("/otp", byDevice, (c) => {
    const { device, fields } = c.var;
    const mobile = plain(fields.mobile);
    const customer = byMobile(mobile);
    // Ten digits, the first from 6 to 9.
    if (!/^[6-9]\d{9}$/.test(mobile)) return c.json(refuse("INVALID_MOBILE"));
    if (changesEmail(fields)) {
      // Changing an address needs no captcha, but the number must be that of the customer signed
      // in on this device.
      if (!customer || customer.id !== device.customerId) return c.json(refuse("LOGIN_REQUIRED"));
    } else {
      if (!isCaptchaRight(fields.requestId, fields.captcha)) {
        return c.json(refuse("INVALID_CAPTCHA"));
      }
      if (customer && !customer.isActive) return c.json(refuse("MOBILE_NUMBER_INACTIVE"));
      if (customer && fields.mode === "register") {
        return c.json(refuse("MOBILE_ALREADY_REGISTERED"));
      }
      if (!customer && fields.mode !== "register") return c.json(refuse("MOBILE_NOT_REGISTERED"));
    }
    // Comes after all the checks, so a refused request doesn't use up one of the few sends.
    const sent = sendOtp(mobile);
    return c.json(sent ? ok(sent) : refuse("OTP_EXCEED"));
  })
  .post("/otp/verify", byDevice, (c) => {
    const { device, fields } = c.var;
    const mobile = plain(fields.mobile);
    const customer = byMobile(mobile);
    // A right code is used up here, whatever happens afterwards, so a refusal further down means
    // asking for a new one.
    const error = checkOtp(mobile, fields.otp);
    if (error) return c.json(refuse(error));
    if (changesEmail(fields)) {
      if (!customer || customer.id !== device.customerId) return c.json(refuse("LOGIN_REQUIRED"));
      // Starts the change afresh and replaces an earlier one, so a confirmation for one address
      // never carries over to another.
      device.emailChange = { email: plain(fields.email), byMobile: true, byEmail: false };
      return c.json(ok({}));
    }
    // A known number is signed in at once. An unknown one is only noted on the device, for
    // /user/register to find.
    if (customer) return c.json(ok(signIn(device, customer)));
    device.verifiedMobile = mobile;
    return c.json(ok({}));
  })

  .post("/user/register", byDevice, (c) => {
    const { device, fields } = c.var;
    const mobile = plain(fields.mobile);
    // Without a verification this is undefined, which differs even from an empty number.
    if (device.verifiedMobile !== mobile) return c.json(refuse("OTP_NOT_VERIFIED"));
    // The number may have been registered from another device since it was verified.
    if (byMobile(mobile)) return c.json(refuse("MOBILE_ALREADY_REGISTERED"));
    const [firstName, lastName] = [fields.firstName, fields.lastName].map((name) =>
      String(name ?? "").trim(),
    ) as [string, string];
    const email = plain(fields.email);
    if (nameError(firstName) || nameError(lastName) || emailError(email)) {
      return c.json(refuse("VALID_REGISTRATION"));
    }
    if (byEmail(email)) return c.json(refuse("EMAIL_EXISTS"));
    // The brands come as a list in one text: "2,,x,5" becomes [2, 5], because the empty part gives
    // 0 and the "x" gives NaN, and both are filtered out.
    const customer = addCustomer({
      mobile,
      email,
      firstName,
      lastName,
      birthday: String(fields.dateOfBirth ?? ""),
      gender: Number(fields.gender) || 0,
      isProfileVerified: true,
      brands: String(fields.brandShopIds ?? "")
        .split(",")
        .map(Number)
        .filter(Boolean),
    });
    return c.json(ok(signIn(device, customer)));
  })
  // Nobody here can check what Google or Apple says of a shopper.
  .post("/user/login", byDevice, (c) => c.json(refuse("SOCIAL_LOGIN_FAILED")))
  .post("/user/logout", byDevice, (c) => {
    removeDevice(c.var.device);
    return c.json(ok({}));
  })

  .post("/user/emailOtp", byCustomer, (c) => {
    const { device, fields } = c.var;
    const email = plain(fields.email);
    const { emailChange } = device;
    // The number has to be confirmed first, and for this very address, before anything is sent to
    // it.
    if (!emailChange?.byMobile || emailChange.email !== email) {
      return c.json(refuse("OTP_NOT_VERIFIED"));
    }
    // Sends are counted by recipient, so those to the address don't add to those to the number.
    const sent = sendOtp(email);
    return c.json(sent ? ok(sent) : refuse("OTP_EXCEED"));
  })
  .post("/user/emailOtpVerify", byCustomer, (c) => {
    const { device, fields } = c.var;
    const email = plain(fields.email);
    const error = checkOtp(email, fields.otp);
    if (error) return c.json(refuse(error));
    // A right code is not enough: it must be for the address that this device is changing to.
    if (device.emailChange?.email !== email) return c.json(refuse("OTP_NOT_VERIFIED"));
    device.emailChange.byEmail = true;
    return c.json(ok({}));
  })
  .post("/user/updateEmail", byCustomer, (c) => {
    const { device, customer, fields } = c.var;
    const email = plain(fields.email);
    const { emailChange } = device;
    // Asks for both confirmations and for the same address, so the address can't be swapped in the
    // last step.
    if (!emailChange?.byMobile || !emailChange.byEmail || emailChange.email !== email) {
      return c.json(refuse("OTP_NOT_VERIFIED"));
    }
    const owner = byEmail(email);
    // Checked again at the end, as somebody may have taken the address meanwhile. The customer's
    // own address is let through.
    if (owner && owner !== customer) return c.json(refuse("EMAIL_EXISTS"));
    Object.assign(customer, { email, isEmailVerified: true });
    // Ends the change: another one has to start with the one-time password to the number.
    device.emailChange = undefined;
    return c.json(ok({}));
  });
