/*
 * Checks the name and address fields that a form posts and answers with a list of errors, one for
 * each field that fails. The rules are tables from field name to a check, which gives a message or
 * undefined. The handler picks a table, runs its checks over the sent fields and passes the list
 * to ok, even when it holds errors.
 */
import { Hono } from "hono";
import type { FieldError } from "../../app/store/signIn/profileValidation";
import { type Asker, byDevice } from "../http/callers";
import { ok } from "../http/envelope";

type Check = (text: string) => string | undefined;

const atLeast =
  (length: number, message: string): Check =>
  (text) =>
    text.trim().length < length ? message : undefined;
const like =
  (pattern: RegExp, message: string): Check =>
  (text) =>
    pattern.test(text.trim()) ? undefined : message;

export const nameError = like(/^[a-z][a-z ]{2,}$/i, "Please enter at least 3 letters.");
export const emailError = like(
  /^[^\s@]+@[^\s@]+\.[^\s@.]{2,}$/,
  "Please enter a valid email address.",
);

const CHECKS: Record<string, Check> = {
  firstname: nameError,
  lastname: nameError,
  email: emailError,
  address1: atLeast(5, "Please enter the house number and street."),
  postcode: like(/^[1-9]\d{5}$/, "Please enter a 6-digit PIN code."),
  city: atLeast(2, "Please enter the city."),
};

/** A parcel may be for somebody who goes by an initial. */
const ADDRESS_CHECKS = {
  ...CHECKS,
  lastname: like(/^[a-z][a-z ]*$/i, "Please enter the last name."),
};

/** Says what is wrong with each of the fields that were sent. */
export const validation = new Hono<Asker>().post("/validatePost", byDevice, (c) => {
  // The mere presence of address1 picks the table, even if it is empty. A last name "K" then
  // passes, while nameError wants three characters.
  const checks = "address1" in c.var.fields ? ADDRESS_CHECKS : CHECKS;
  const errors: FieldError[] = Object.entries(checks).flatMap(([field, check]) => {
    const value = c.var.fields[field];
    // A field that wasn't sent gives no error; one sent empty does reach its check and fails.
    const message = value === undefined ? undefined : check(String(value));
    return message ? [{ instancePath: `/${field}`, message }] : [];
  });
  return c.json(ok(errors));
});
