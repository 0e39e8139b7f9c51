/*
 * Handles the employee offer with the back end: checks the id, verifies or resends the one-time
 * password, and applies the offer. A first-time employee passes through these in that order.
 * Answers are read into one record shape, and failures come back as text for the shopper. Applying
 * also stores the details and the time in the cart state, from which recentEmployee later decides
 * whether the password can be skipped.
 */
import * as v from "valibot";
import type { ApiResponse } from "../../../api/http";
import { listOf, recordOf, text } from "../../../api/reading";
import { UIStrings } from "../../../config/uiStrings";
import { dispatch, getState } from "../../../store/holder";
import {
  employeeApplyPromo,
  employeeResendOtp,
  employeeValidate,
  employeeVerifyOtp,
} from "../../../store/requests/sharedRequests";
import { shopOf } from "../../../utils/catalogue/product";
import { parseErrfromList } from "../../../utils/text/messages";
import { isMinutesDifference } from "../../../utils/text/times";
import { setEmployeeCouponDetail } from "../../bag/state/cartSlice";
import { changePurchase, type PricedPurchase, rowsIn } from "../../payment/state/purchase";

/**
 * The two flags may arrive as any type, as they are only tested for being truthy.
 */
const recordReader = recordOf({
  errorStatus: v.unknown(),
  employeeExists: v.unknown(),
  msg: text,
  vantiroId: text,
  mobileNo: text,
  affliatecode: text,
  affliationCode: text,
  organization: text,
});
export type EmployeeValidationRecord = v.InferOutput<typeof recordReader>;

/**
 * An empty list gives an empty record, so callers can read its fields without a check.
 */
const firstIn = (answer: ApiResponse): EmployeeValidationRecord =>
  v.parse(listOf(recordReader), answer.results)[0] ?? {};

/**
 * The part shared by validating, verifying and resending. The profile's mobile number goes first,
 * and the core user's is used only when that is null or undefined.
 */
function request(vantiroId: string) {
  const { BrandReducer, ProfileReducer, CoreUserReducer } = getState();
  return {
    vantiroId,
    discountType: UIStrings.EMPLOYEE_QUOTA,
    brandName: BrandReducer.selectedBrandConfig.brandName ?? "",
    storeCode: UIStrings.STORECODE,
    organization: UIStrings.ORGANIZATION,
    mobileNo: ProfileReducer.userInfo.customer_mobile ?? CoreUserReducer.mobileNo,
  };
}

/** Has the id checked and a one-time password sent. Gives the employee, or why not. */
export async function validateEmployee(
  vantiroId: string,
): Promise<EmployeeValidationRecord | string> {
  const answer = await employeeValidate(request(vantiroId));
  // An answer that refuses blames the id, while no answer at all gets a text of its own.
  if (!answer?.success) return answer ? UIStrings.ERROR_VANTIRO_ID : UIStrings.VANTIRO_ERROR;
  const record = firstIn(answer);
  // A successful answer can still carry an error inside its record, so both levels are checked.
  // The back end's message is used only for an employee who exists; otherwise, or if it is empty,
  // the general text is given.
  if (!record.errorStatus) return record;
  return (record.employeeExists ? parseErrfromList(record.msg) : "") || UIStrings.ERROR_VANTIRO_ID;
}

/** Gives why the password isn't accepted, if it isn't. */
export async function verifyEmployee(vantiroId: string, customerOTP: string) {
  const answer = await employeeVerifyOtp({ ...request(vantiroId), customerOTP });
  if (!answer?.success) return answer ? UIStrings.OTP_ERROR : UIStrings.SOMETHIN_WENT_GRONG;
  const { errorStatus, msg } = firstIn(answer);
  // Undefined means that the password was accepted, which OtpStep relies on to go on to applying.
  return errorStatus ? parseErrfromList(msg) || UIStrings.OTP_ERROR : undefined;
}

export const resendEmployeeOtp = (vantiroId: string) => employeeResendOtp(request(vantiroId));

/**
 * The customer id must be a number, so details stored without one don't pass and the password is
 * asked for.
 */
const detailReader = v.object({
  data: v.intersect([recordReader, v.object({ customerId: v.number() })]),
  appliedDate: v.number(),
});

/** For ten minutes after they applied it, the same shopper needs no new password for the same id. */
export function recentEmployee(vantiroId: string) {
  const { CartReducers, CoreUserReducer } = getState();
  const { success, output } = v.safeParse(detailReader, CartReducers.employeeCouponDetail);
  // The id is compared exactly, including upper and lower case, and the customer id keeps one
  // shopper's details from serving another on the same device.
  const isSame =
    success &&
    output.data.vantiroId === vantiroId &&
    output.data.customerId === CoreUserReducer.customerId;
  return isSame && isMinutesDifference(output.appliedDate, Date.now()) ? output.data : undefined;
}

/** Gives why the offer wasn't applied, if it wasn't. */
export async function applyEmployeePromoCall(
  purchase: PricedPurchase,
  vantiroId: string,
  record: EmployeeValidationRecord,
) {
  const { cartId, customerId } = getState().CoreUserReducer;
  // The code can come under either of two field names; an empty string is sent when neither is
  // there.
  const values = {
    promocode: UIStrings.EMPLOYEE,
    affliatecode: record.affliatecode ?? record.affliationCode ?? "",
    organization: record.organization ?? "",
    buyNow: purchase.buyNow,
    cartId,
    customerId,
  };
  // The id and customer id have to be in `data`, or detailReader and recentEmployee would not
  // recognise it. The affiliate code and organization are read back from it when the offer is
  // applied again.
  dispatch(setEmployeeCouponDetail({ data: { ...values, vantiroId }, appliedDate: Date.now() }));
  // The shop of the first row stands for the whole cart.
  const brandId = shopOf(rowsIn(purchase.cart)[0]);
  const answer: (ApiResponse & { recalcResults?: unknown[] }) | null = await changePurchase(
    purchase,
    () => employeeApplyPromo({ ...values, brand: undefined, brandId }),
  );
  // Success is judged by a non-empty recalcResults, not by the success flag. No answer, no list
  // and an empty list all count as refusals.
  if (!answer?.recalcResults?.length)
    return parseErrfromList(answer?.msg) || UIStrings.SOMETHIN_WENT_GRONG;
}
