/*
 * Checks which addresses from coupons, descriptions and plain text become links, and which of them
 * a press really opens. What was opened is read from the calls of the mocked `openUrl`.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../test/show";
import { LinkedText } from "../../components/texts/LinkedText";
import { openUrl } from "../../platform/links";
import { collectionLink } from "./coupons/collectionLink";
import { PDPDescription } from "./description/PDPDescription";
import { ORDINARY, PageContext, type ProductPage } from "./page";

/**
 * Ends with a slash, so a path that begins with one must be joined without doubling it.
 */
const SITE = "https://www.brenvik.example/";
// A path or a full address on the brand's site is kept. Another host, plain http, a script or an
// empty path gives undefined.
test.each([
  ["/c/new-arrivals", `${SITE}c/new-arrivals`],
  [`${SITE}c/shirts?page=2`, `${SITE}c/shirts?page=2`],
  ["//other.example/c/shirts", undefined],
  ["http://www.brenvik.example/c/shirts", undefined],
  ["javascript:alert(1)", undefined],
  ["", undefined],
])("the products of a coupon lie on its brand's site: %s", (path, link) => {
  expect(collectionLink(SITE, path)).toBe(link);
});

test("a description's links open pages, and nothing else", () => {
  const Description =
    `<p>Linen<script>steal()</script></p><a href="javascript:alert(1)">Run</a> ` +
    `<a href="file:///data/app">Start</a> <a href="https://care.example/">Care</a>`;
  // Only what the description needs is filled in, hence the casts.
  const page = { pdpData: { Description }, options: ORDINARY } as Partial<ProductPage>;
  show(
    <PageContext value={page as ProductPage}>
      <PDPDescription />
    </PageContext>,
    { brand: "klv" },
  );
  expect(screen.queryByText(/steal/)).toBeNull();
  for (const name of ["Run", "Start", "Care"]) fireEvent.press(screen.getByRole("link", { name }));
  // All three links can be pressed, but just the https one reaches `openUrl`.
  expect(jest.mocked(openUrl).mock.calls).toEqual([["https://care.example/"]]);
});

test("addresses in plain text can be pressed", () => {
  show(<LinkedText text="See https://care.example/wash, or www.brenvik.example." />);
  for (const link of screen.getAllByRole("link")) fireEvent.press(link);
  // Looks at the last two addresses, so that calls left from an earlier test do not count. The
  // comma and the full stop stay outside the links, and the address without a scheme gains https.
  expect(jest.mocked(openUrl).mock.calls.flat().slice(-2)).toEqual([
    "https://care.example/wash",
    "https://www.brenvik.example",
  ]);
});
