import { latestBirthday } from "./birthday";
import { isEmail, typedEmail, typedMobile, typedName } from "./inputs";

test.each([
  ["98765abc", "98765"],
  ["+91 98765 43210", "9876543210"],
  ["09876543210", "9876543210"],
  ["91987654321", "9198765432"], // a number of its own, typed one digit too far
  ["5123", ""],
  ["९८७६५०", "987650"],
  ["৯৮৭৬৫০", "987650"],
  ["𝟗𝟴𝟳𝟲𝟱𝟬", "987650"],
])("a field takes the number %p as %p", (text, number) => {
  expect(typedMobile(text)).toBe(number);
});

test("names keep letters and blanks, addresses neither blanks nor pictures", () => {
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
  expect(latestBirthday(new Date(2028, 1, 29))).toBe("2010-02-28");
});
