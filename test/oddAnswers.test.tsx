import { act } from "@testing-library/react-native";
import { ROUTE_NAMES } from "../app/navigation/routes";
import { complaints, open, start, textsOnShow } from "./wholeApp/start";
import { VISITS, type Visit } from "./wholeApp/visits";

// A field may come as null, in another form or not at all. The screen may lack something then, but it stands.

const SCREENS = [
  "HOME",
  "PLP",
  "PDP",
  "CART_SCREEN",
  "CHECKOUT",
  "MY_WISHLIST",
  "MY_ORDER_DETAIL",
  "MY_ACCOUNT",
] as const;
const QUARTERS = [0, 1, 2, 3];

const WAYS = [
  () => null,
  () => undefined,
  (value: unknown) => (typeof value === "object" ? "odd" : {}),
];
/** Fields that stay as they are: without them an answer would count as a failed one, and an entry wouldn't be drawn. */
const FRAME = /^(success|results|root|container|:.*)$|(^|_)id(_|$)|I[dD]$/;

/** Spoils the same quarter of all fields in every run: their names decide. In a list, each entry has it another way. */
const spoiler = (quarter: number) =>
  function spoilt(value: unknown, at = 0): unknown {
    if (Array.isArray(value)) return value.map((entry, i) => spoilt(entry, i));
    if (typeof value !== "object" || value === null) return value;
    const fields = Object.entries(value).map(([name, field]) => {
      const code = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
      const isOdd = code % QUARTERS.length === quarter && !FRAME.test(name);
      return [name, isOdd ? WAYS[(code + at) % WAYS.length]?.(field) : spoilt(field, at)];
    });
    return Object.fromEntries(fields);
  };

const visits = SCREENS.flatMap((name) => QUARTERS.map((quarter) => ({ name, quarter })));

test.each(visits)("$name stands with quarter $quarter spoilt", async ({ name, quarter }) => {
  const route = ROUTE_NAMES[name];
  const visit: Visit = VISITS[route];
  const app = await start({
    ...visit,
    async before(started) {
      await visit.before?.(started);
      started.change(spoiler(quarter));
    },
  });
  await open(app, route, visit);
  await act(app.settled);
  const texts = textsOnShow();
  expect(texts).not.toEqual([]);
  const broken = /Back to Homepage|undefined|null|NaN|\[object Object\]/;
  expect(texts.filter((text) => broken.test(text))).toEqual([]);
  // The app may complain of an unreadable answer. All else is a fault, also where a widget's own boundary hides it.
  expect(complaints.filter((complaint) => !complaint.startsWith("ValiError"))).toEqual([]);
});
