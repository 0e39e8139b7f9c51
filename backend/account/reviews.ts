/*
 * Lets customers review the items they have received, with pictures. The received helper limits
 * both the list of reviewable items and what /review/add accepts. Review entries and their
 * uploaded files are kept in step: dropReview removes both, and /review/add moves picture names
 * from the old review to the new one where they must survive.
 */
import { Hono } from "hono";
import { type Asker, byCustomer, byDevice, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { origin } from "../http/origin";
import { dropUpload, keepUpload } from "../http/uploads";
import { boughtBy, lineOf } from "../orders/line";
import { isOrder } from "../orders/store";
import { type Customer, newId, type Review } from "../state";

/**
 * A file field left blank in a form can arrive as an empty file, hence the check of the size.
 */
const isPicture = (file: unknown): file is Blob => file instanceof Blob && file.size > 0;
/**
 * A missing field becomes an empty text, not the word "undefined".
 */
const text = (value: unknown) => String(value ?? "").trim();

/**
 * Builds a review with an id of its own, which /review/add replaces when the item already had one.
 * The image field may be missing, one file or several; wrapping and flattening it makes a list of
 * all three. The pictures are stored as part of building.
 */
const reviewOf = (fields: Fields): Review => ({
  id: newId(),
  rating: Number(fields.star_rating),
  title: text(fields.title),
  comment: text(fields.comment),
  fit: text(fields.fit),
  delivery: Number(fields.delivery_exp) || 0,
  pictures: [fields.reviewImage ?? []].flat().filter(isPicture).map(keepUpload),
  orderItemId: text(fields.orderItemId),
  approval: 1,
});

/**
 * Drops the files first, because their names are known only from the entries that the second step
 * removes. When nothing matches, nothing changes.
 */
function dropReview(customer: Customer, matches: (review: Review) => boolean) {
  for (const { pictures } of customer.reviews.filter(matches)) pictures.forEach(dropUpload);
  customer.reviews = customer.reviews.filter((review) => !matches(review));
}

/** What can be reviewed: all that has ever reached the customer. */
const received = (customer: Customer) =>
  boughtBy(customer).filter(({ piece }) => piece.deliveredOn);

/** An upload's name, or the path of a picture of the shop's own. */
const addressOf = (server: string, picture: string) =>
  `${server}/images/${picture.includes("/") ? "" : "review/"}${picture}`;

export const reviews = new Hono<Asker>()
  .post("/review/list", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // Zero for the shop and an empty order number both mean "no filter" in the condition below.
    const [shop, number] = [Number(fields.brandShopId) || 0, text(fields.searchOrderId)];
    const [offset, limit] = [Number(fields.offSet) || 0, Number(fields.limit) || 10];
    const found = received(customer).filter(
      ({ order, piece }) => (!shop || piece.shopId === shop) && (!number || isOrder(number)(order)),
    );
    return c.json(ok(found.slice(offset, offset + limit).map((it) => lineOf(it, origin(c)))));
  })
  .post("/review/details", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // The ids are numbers while the field may be text. An unreadable one becomes NaN, which equals
    // no id.
    const review = customer.reviews.find(({ id }) => id === Number(fields.reviewId));
    if (!review) return c.json(refuse("NOT_FOUND"));
    return c.json(
      ok({
        product_rating: review.rating,
        title: review.title,
        product_review: review.comment,
        delivery_exp: review.delivery,
        fit: review.fit,
        media: [{ path: review.pictures.map((it) => addressOf(origin(c), it)).join() }],
        rating_approved: review.approval,
      }),
    );
  })
  // An item has one review: a new one takes the place of the last, and its pictures when it brings none.
  .post("/review/add", byCustomer, (c) => {
    const { customer, fields } = c.var;
    // Checked before reviewOf, so that no picture is stored for an item that isn't the customer's.
    const isOwn = received(customer).some(({ piece }) => piece.id === Number(fields.orderItemId));
    if (!isOwn) return c.json(refuse("ORDER_NOT_FOUND"));
    const review = reviewOf(fields);
    // Written as a negated range so that NaN is refused too: a test for below 1 or above 5 would
    // let it through.
    if (!(review.rating >= 1 && review.rating <= 5)) return c.json(refuse("TRY_AGAIN"));
    const last = customer.reviews.find(({ orderItemId }) => orderItemId === review.orderItemId);
    // The review keeps its id through a rewrite, so an id that a client holds goes on working.
    if (last) review.id = last.id;
    // splice empties the old list while handing over its names. With a plain assignment,
    // dropReview on the next line would delete the files that the new review still shows.
    if (last && review.pictures.length === 0) review.pictures = last.pictures.splice(0);
    // Runs before the new review is added. Without an earlier one, last is undefined and no entry
    // matches.
    dropReview(customer, (other) => other === last);
    // Puts the newest review at the front.
    customer.reviews.unshift(review);
    return c.json(ok({ review_id: review.id }));
  })
  .post("/review/delete", byCustomer, (c) => {
    const { customer, fields } = c.var;
    dropReview(customer, ({ id }) => id === Number(fields.reviewId));
    return c.json(ok({}));
  })
  .post("/review/appRating", byDevice, (c) => c.json(ok({})));
