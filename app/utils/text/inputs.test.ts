/*
 * Runs the functions behind the form fields on whole texts, on single key presses and on edits of
 * a full field, and checks the latest birthday at a fixed day.
 */
import { latestBirthday } from "./birthday";
import { isEmail, typedDecimal, typedEmail, typedMobile, typedName, typedPincode } from "./inputs";

// No held text is passed here, so each one is read as if pasted into an empty field.
// "911123456789" has twelve digits: 91 goes, and the rest begins with 1, which no mobile number
// does.
test.each([
  ["98765abc", "98765"],
  ["+91 98765 43210", "9876543210"],
  ["09876543210", "9876543210"],
  ["919876543210", "9876543210"],
  ["911123456789", ""], // a landline
  ["91987654321", "987654321"], // lacks a digit
  ["5123", ""],
  ["९८७६५०", "987650"],
  ["৯৮৭৬৫০", "987650"],
  ["𝟗𝟴𝟳𝟲𝟱𝟬", "987650"],
])("a field takes the number %p as %p", (text, number) => {
  expect(typedMobile(text)).toBe(number);
});

/** The texts that a field hands over while keys are pressed. */
const typeKeys = (keys: string) =>
  [...keys].reduce((text, key) => typedMobile(text + key, text), "");

// In the first row ten keys give "9198765432". The eleventh makes "91987654321", where 91 now
// counts as the country's code, leaving "987654321"; the twelfth completes the number.
test.each([
  ["919876543210", "9876543210"],
  ["+91 98765 43210", "9876543210"],
  ["09876543210", "9876543210"],
  ["919198765432", "9198765432"],
  ["9198765432", "9198765432"],
  ["98765432109", "9876543210"],
  ["91123456789", "9112345678"],
])("the keys %p make the number %p", (keys, number) => {
  expect(typeKeys(keys)).toBe(number);
});

test("a digit typed into a full field pushes none out", () => {
  // The 9 was typed in the middle, so the eleven digits no longer begin with the held ones.
  expect(typedMobile("98765943210", "9876543210")).toBe("9876543210");
  expect(typedMobile("91987565432", "9198765432")).toBe("9198765432");
  // Twelve digits are more than one key can add, so this replaces the held number.
  expect(typedMobile("+91 91234 56780", "9876543210")).toBe("9123456780"); // pasted over it
  expect(typedPincode("5650038", "560038")).toBe("560038");
  expect(typedPincode("400 050", "560038")).toBe("400050");
});

test.each([
  ["56.5", "56.5"],
  ["56,5", "56.5"],
  ["५६.५", "56.5"],
  ["۵۶٫۵", "56.5"],
])("a weight may be typed as %p", (typed, weight) => {
  expect(typedDecimal(typed)).toBe(weight);
});

test("names keep letters and blanks, addresses neither blanks nor pictures", () => {
  // The blank at the end stays, as another word may follow it.
  expect(typedName(" Anna Maria 2!")).toBe("Anna Maria ");
  expect(typedName("x".repeat(25))).toHaveLength(20);
  expect(typedEmail(" a b@mail.example 😀\u00a0")).toBe("ab@mail.example");
});

test.each([
  ["a.b+c@mail.example", true],
  ["a@b.co.in", true],
  ["a@mail", false],
  ["a@.example", false],
  ["a b@mail.example", false],
])("%p is an e-mail address: %p", (text, expected) => {
  expect(isEmail(text)).toBe(expected);
});

test("shoppers are at least eighteen", () => {
  expect(latestBirthday(new Date(2026, 0, 5))).toBe("2008-01-05");
  // 2010 has no 29 February, so the day is cut to the 28th.
  expect(latestBirthday(new Date(2028, 1, 29))).toBe("2010-02-28");
});
