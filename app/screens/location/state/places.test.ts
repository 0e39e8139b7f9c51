/*
 * Checks the names that places get in one line and in the search for stores, with one address and
 * one suggestion as the material.
 */
import { getAddress, type Place, searchWordOf } from "./places";

const home: Place = { address1: "14, 2nd Cross", city: "Bengaluru", country: "India" };
const suggestion = {
  placeId: "s",
  address1: "Saket",
  city: "Saket, Delhi",
  item: { description: "Saket, Delhi" },
};

// `14, 2nd Cross` gets `, India` added, while a line already ending so doesn't; a suggestion's
// description wins even over full address lines.
test.each<[string, Place, string]>([
  ["a saved address", home, "14, 2nd Cross, India"],
  ["where the phone is", { ...home, address1: "M. G. Road, India" }, "M. G. Road, India"],
  ["a place without lines", { city: "Pune", postcode: 411001 }, "Pune, 411001"],
  ["a suggestion", suggestion, "Saket, Delhi"],
  ["a suggestion that was looked up", { ...suggestion, ...home }, "Saket, Delhi"],
  ["nothing", {}, ""],
])("what %s is called", (_name, place, text) => {
  expect(getAddress(place)).toBe(text);
});

// Without `isSaved`, the same address shrinks to its city.
test("the search for stores gets a saved address whole, and the name of any other place", () => {
  expect(searchWordOf({ ...home, isSaved: true })).toBe("14, 2nd Cross, Bengaluru, India");
  expect(searchWordOf(home)).toBe("Bengaluru");
  expect(searchWordOf({ address: "M. G. Road" })).toBe("M. G. Road");
});
