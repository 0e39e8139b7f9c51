/*
 * Checks the order of the feed for a linked collection, and the limit on pieces of one size in the
 * bag. The first test works on plain data, the second runs the real thunk against a started back
 * end and looks at the requests sent.
 */
import { catalogue } from "../../../backend/catalogue/catalogue";
import { productRecord } from "../../../backend/catalogue/record";
import { startWithBackEnd } from "../../../test/backEnd";
import type { ProductRecord, ProductSize } from "../../utils/catalogue/product";
import { bagRows } from "../bag/state/addToCart";
import { callAddToBagClick } from "./state/addFromReel";
import { inFeedOrder, reelsOf } from "./state/reels";

/**
 * Ids as number and as text, one missing, and a null entry, which the expected orders leave out.
 */
const items = [
  { collectionId: 1, collectionName: "a" },
  { collectionId: "2", collectionName: "b" },
  null,
  { collectionName: "c" },
  { collectionId: 2, collectionName: "d" },
];

// For "2" both b and d come first, since the number 2 is read as the text "2"; a and c follow in
// their old order.
test.each([
  [undefined, "abcd"],
  ["", "abcd"],
  ["2", "bdac"],
  ["9", "abcd"],
])("a link to the collection %p gives the order %s", (id, order) => {
  const reels = inFeedOrder(reelsOf({ video_look: { items: items as never } }), id);
  expect(reels.map(({ collectionName }) => collectionName).join("")).toBe(order);
});

test("a sixth piece of one size isn't asked for, another size is", async () => {
  const app = await startWithBackEnd();
  await app.signIn();
  // More than 6 of each size in stock, so the refusal of the sixth piece can't come from a lack of
  // stock.
  const plenty = catalogue.byBrand("bn").find(({ stock }) => stock.every((count) => count > 6));
  const product = productRecord(plenty as NonNullable<typeof plenty>) as ProductRecord;
  const [small, medium] = product.Sizes as [ProductSize, ProductSize];
  const add = async (size: ProductSize) => {
    const before = app.sent.length;
    await app.store.dispatch(callAddToBagClick(product, size));
    await app.settled();
    return app.sent.slice(before).some(({ path }) => path.startsWith("/cart"));
  };
  const asked = [];
  // One after another, as each call checks the bag that the one before has left.
  for (const size of [small, small, small, small, small, small, medium])
    asked.push(await add(size));
  expect(asked).toEqual([true, true, true, true, true, false, true]);
  expect(
    bagRows(app.store.getState())
      ?.map(({ quantity }) => Number(quantity))
      .sort(),
  ).toEqual([1, 5]);
});
