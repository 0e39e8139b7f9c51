/*
 * Checks which text `checkValidaion` gives each field, by changing single details of a person who
 * is otherwise in order.
 */
import { UIStrings } from "../../../config/uiStrings";
import { checkValidaion, type Person } from "./personForm";

const ravi = { firstName: "Ravi", lastName: "Iyer", email: "ravi@mail.example" };

// "Al" has 2 letters, fewer than the 3 required. "Ra1" is long enough, so its digit is what fails,
// with the text for a missing name.
test.each<[Partial<Person>, Partial<Record<keyof Person, keyof typeof UIStrings>>]>([
  [{}, {}],
  [
    { firstName: "", lastName: "", email: "" },
    { firstName: "ENTER_FIRST_NAME", lastName: "ENTER_LAST_NAME", email: "NOTIFY_EMAIL" },
  ],
  [
    { firstName: "Al", lastName: "Io" },
    { firstName: "FIRST_NAME_ERROR_MIN_CHAR", lastName: "LAST_NAME_ERROR_MIN_CHAR" },
  ],
  [
    { firstName: "Ra1", email: "ravi@mail" },
    { firstName: "ENTER_FIRST_NAME", email: "EMAIL_ERROR" },
  ],
])("of %p is said: %p", (change, expected) => {
  const texts = Object.entries(expected).map(([field, key]) => [field, UIStrings[key]]);
  // `toEqual` ignores undefined values, so fields without a mistake needn't be listed.
  expect(checkValidaion({ ...ravi, ...change })).toEqual(Object.fromEntries(texts));
});
