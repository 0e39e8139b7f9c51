/*
 * Lists, shows, adds and deletes the reviews that a customer holds in customer.reviews, newest
 * first as they are added. Requests pass byCustomer, then read the customer and the sent fields
 * from c.var. Pictures are kept as uploads beside the review, so a review leaves the list through
 * dropReview, which drops its uploads too.
 */
import { Hono } from "hono";
import { type Asker, byCustomer, byDevice, type Fields } from "./asker";
import { ok, refuse } from "./envelope";
import { type Customer, newId, type Review } from "./state";
import { dropUpload, keepUpload } from "./uploads";

/**
 * A file field left empty can arrive as text or as a file of no bytes; neither counts.
 */
const isPicture = (file: unknown): file is Blob => file instanceof Blob && file.size > 0;
const text = (value: unknown) => String(value ?? "").trim();

/**
 * One picture, several or none all become a flat list. A rating that isn't a number stays NaN
 * here, for the range check in /review/add to refuse.
 */
const reviewOf = (fields: Fields): Review => ({
  id: newId(),
  rating: Number(fields.star_rating),
  title: text(fields.title),
  comment: text(fields.comment),
  fit: text(fields.fit),
  delivery: Number(fields.delivery_exp) || 0,
  pictures: [fields.reviewImage ?? []].flat().filter(isPicture).map(keepUpload),
  productId: Number(fields.productId),
  shopId: Number(fields.brandShopId),
  orderId: Number(fields.orderId) || 0,
  orderItemId: text(fields.orderItemId),
  uniqueId: text(fields.uniqueId),
  size: text(fields.size_purchased),
  orderDate: text(fields.orderDate),
});

function dropReview(customer: Customer, matches: (review: Review) => boolean) {
  // Has to run before the list is filtered, or the reviews whose uploads should go could no longer
  // be found.
  for (const { pictures } of customer.reviews.filter(matches)) pictures.forEach(dropUpload);
  customer.reviews = customer.reviews.filter((review) => !matches(review));
}

const row = (review: Review) => ({
  reviewid: review.id,
  reviewrating: review.rating,
  orderNo: String(review.orderId),
  orderid: review.orderId,
  orderItemId: review.orderItemId,
  uniqueId: review.uniqueId,
  orderPlacedDate: review.orderDate,
  id_shop: review.shopId,
  productid: review.productId,
  size: review.size,
});

export const reviews = new Hono<Asker>()
  .post("/review/list", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // 0 and empty text mean no filter by shop or by order.
    const [shop, order] = [Number(fields.brandShopId) || 0, text(fields.searchOrderId)];
    const [offset, limit] = [Number(fields.offSet) || 0, Number(fields.limit) || 10];
    const found = customer.reviews.filter(
      ({ shopId, orderId }) => (!shop || shopId === shop) && (!order || String(orderId) === order),
    );
    return c.json(ok(found.slice(offset, offset + limit).map(row)));
  })
  .post("/review/details", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const review = customer.reviews.find(({ id }) => id === Number(fields.reviewId));
    if (!review) return c.json(refuse("NOT_FOUND"));
    return c.json(
      ok({
        product_rating: review.rating,
        title: review.title,
        product_review: review.comment,
        delivery_exp: review.delivery,
        fit: review.fit,
        media: review.pictures.map((path) => ({ path })),
        rating_approved: 1,
      }),
    );
  })
  // An item has one review: a new one takes the place of the last, and its pictures when it brings none.
  .post("/review/add", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const review = reviewOf(fields);
    // Asked this way round because NaN fails both comparisons and is refused too.
    if (!(review.rating >= 1 && review.rating <= 5)) return c.json(refuse("TRY_AGAIN"));
    const last = customer.reviews.find(
      ({ id, orderId, orderItemId }) =>
        id === Number(fields.reviewId) ||
        (orderId === review.orderId && orderItemId === review.orderItemId),
    );
    if (last) review.id = last.id;
    // splice empties the old list as it hands the paths over. Were they merely copied, dropReview
    // below would drop the uploads that the new review now points to.
    if (last && review.pictures.length === 0) review.pictures = last.pictures.splice(0);
    // Without an earlier review, last is undefined and matches nothing.
    dropReview(customer, (other) => other === last);
    customer.reviews.unshift(review);
    return c.json(ok({ review_id: review.id }));
  })
  .post("/review/delete", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // An unknown id removes nothing and is answered with ok as well.
    dropReview(customer, ({ id }) => id === Number(fields.reviewId));
    return c.json(ok({}));
  })
  .post("/review/appRating", byDevice, (c) => c.json(ok({})));
