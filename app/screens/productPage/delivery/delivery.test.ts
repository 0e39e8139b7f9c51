/*
 * Checks the wording and timing of a delivery promise, the split that sets its day apart, and the
 * dropping of answers that come too late. The first two call pure functions with plain values. The
 * last runs against a store and a test back end, and holds one answer back so that two requests
 * overlap in a known order.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { resetPDPDataChange } from "../state/pdpSlice";
import { deliveryPromise, splitAtDay } from "./promise";
import { onCallService } from "./useDelivery";

const usual = { pincode: 302001, timelines: { timeline: "Delivery by Wed, Dec 30" } };
const fast = { pincode: 560038, timelines: { timeline: "Next Day Delivery" } };
const express = { deliveryType: "express", estimated_delivery: 1 };
const STANDARD = "Free standard delivery";

// A row holds its name, the fields that differ from the base question, and the text and time
// expected.
test.each([
  ["nobody knows where to", { pincode: 0 }, "Express delivery available in select cities", ""],
  ["the usual way", { estimates: { postcode: usual } }, STANDARD, "Delivery by Wed, Dec 30"],
  [
    "express",
    { mode: express, estimates: { postcode: usual, expressTimeline: fast } },
    "Next-day delivery available",
    "Next Day Delivery",
  ],
  [
    "express that doesn't reach the pincode",
    { mode: express, estimates: { postcode: usual } },
    STANDARD,
    "Delivery by Wed, Dec 30",
  ],
  [
    "a monogram, however fast its size is",
    {
      mode: express,
      timeline: "monogramTimeline" as const,
      estimates: { expressTimeline: fast, monogramTimeline: usual },
    },
    "Monogrammed items take a few days longer",
    "Delivery by Wed, Dec 30",
  ],
  [
    "from a store",
    { isInStore: true, estimates: { postcode: usual, expressTimeline: fast } },
    "Express delivery",
    "Next Day Delivery",
  ],
  [
    "from a store that has none",
    { isInStore: true, isStoreOut: true, estimates: { postcode: usual, expressTimeline: fast } },
    "This product isn't available for express delivery from this store.",
    "Delivery by Wed, Dec 30",
  ],
])("the promise: %s", (_, more, text, when) => {
  // The row's fields are spread last so that they win: { pincode: 0 } replaces 560038 and leads to
  // the text for an unknown place.
  const question = { pincode: 560038, isInStore: false, isStoreOut: false, ...more };
  expect(deliveryPromise(question)).toMatchObject({ text, when });
});

test("the day stands out", () => {
  // With 4 days the marker is "by ", and the cut falls right after it, at index 12.
  expect(splitAtDay("Delivery by Wed, Dec 30", 4)).toEqual(["Delivery by ", "Wed, Dec 30"]);
  expect(splitAtDay("Can be delivered today", 0)).toEqual(["Can be delivered ", "today"]);
  // There is no "by " in this text, so the whole of it counts as the day.
  expect(splitAtDay("Next Day Delivery", 1)).toEqual(["", "Next Day Delivery"]);
});

test.each(["pincode", "product"])("a late estimate for another %s is dropped", async (other) => {
  const { store, answer, passOn } = await startWithBackEnd();
  // A promise runs its executor at once, so release already holds the real resolve when the
  // request is sent.
  let release = () => {};
  const gate = new Promise<void>((resolve) => {
    release = resolve;
  });
  answer("/service", () => gate);
  const late = store.dispatch(onCallService({ pincode: 302001 }));
  // The pause gives the first request time to arrive at the gate before passOn() is called.
  await new Promise((resolve) => setTimeout(resolve, 20));
  passOn();
  if (other === "product") store.dispatch(resetPDPDataChange());
  // This is awaited before release(), so the second request has to finish while the first still
  // hangs.
  const estimates = await store.dispatch(onCallService({ pincode: 560038 }));
  release();
  expect(estimates?.results?.expressTimeline?.pincode).toBe(560038);
  expect(await late).toBeNull();
});
