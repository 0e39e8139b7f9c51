/*
 * Sends one review with two pictures, then checks the form parts that left and the line that the
 * reloaded list shows for it.
 */
import { startWithBackEnd } from "../../../../test/backEnd";
import { addProductReviewApi, getReviewListApi } from "./reviewCalls";

const ID = 1001;

test("a review travels with its texts trimmed and one part for each picture", async () => {
  const { store, signIn } = await startWithBackEnd();
  await signIn();
  const append = jest.spyOn(FormData.prototype, "append");
  const picture = (fileName: string) => ({ uri: `file:///${fileName}`, fileName });
  await store.dispatch(
    addProductReviewApi({
      customerId: ID,
      productId: 5,
      orderItemId: 1070012001,
      orderId: "not a number",
      star_rating: 4,
      title: " Fits well ",
      brandShopId: 2,
      reviewImage: [picture("one.jpg"), picture("two.jpg")],
    }),
  );
  const parts = append.mock.calls.map(([name, value]) => [name, value]);
  expect(parts).toContainEqual(["title", "Fits well"]);
  // Number turns this order id into NaN, and the form falls back to 0, written as text.
  expect(parts).toContainEqual(["orderId", "0"]);
  // Pictures share one part name and are told apart only by counting.
  expect(parts.filter(([name]) => name === "reviewImage")).toHaveLength(2);
  const { reviewId } = store.getState().UserReviewDetailReducer;
  await store.dispatch(getReviewListApi({ customerId: ID }));
  // The list carries the review's id as text, so the stored one is converted before comparing.
  expect(store.getState().UserReviewReducer.userReviewList[0]).toMatchObject({
    reviewid: String(reviewId),
    reviewrating: 4,
  });
});
