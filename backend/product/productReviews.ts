/*
 * Serves product reviews that are computed afresh for each request from the design's number, its
 * sales and a fixed list of opinions. Because the same product leads to the same review ids, a
 * customer's marks can be kept apart from the reviews and added when these are shown. The marks
 * live in this process's memory and are all that is stored here. A reaction changes them, and the
 * next listing counts them in.
 */
import { Hono } from "hono";
import { howItFitArr } from "../../app/config/selectionLists";
import type {
  ProductRatingsData,
  ProductReview,
} from "../../app/screens/productPage/state/pdpSlice";
import { DAY } from "../../app/utils/text/times";
import { DEPARTMENTS, SIZES } from "../catalogue/assortment";
import { catalogue, type Product } from "../catalogue/catalogue";
import { OPINIONS, REVIEWERS } from "../catalogue/opinions";
import { IMAGE_VIEWS } from "../catalogue/record";
import { type Asker, askingCustomer, byAnyone, byCustomer } from "../http/callers";
import { stamp } from "../http/dates";
import { ok, refuse } from "../http/envelope";
import { origin } from "../http/origin";
import type { Customer } from "../state";

type Review = Required<Omit<ProductReview, "customer_helpful" | "customer_flag">>;
type Kind = "helpful" | "flag";

const PAGE = 20;

/**
 * Wraps around at the end of the list, which must not be empty: place 7 in a list of 5 is the
 * entry at 2.
 */
const at = <T>(list: readonly T[], place: number) => list[place % list.length] as T;

/** All colours of a design share their reviews. */
const designOf = ({ colours }: Product) => Math.min(...colours);

/** How many bought it in sixty days, in whatever colour, says how many wrote about it. */
const soldOf = ({ colours }: Product) =>
  colours.reduce((sum, id) => sum + (catalogue.byId(id)?.sold60 ?? 0), 0);

/** Close-ups, as shoppers take them. */
function photos({ id }: Product, server: string, seed: number) {
  // Three in seven reviews have photos: a remainder of 0 gives all three views, 2 gives the cloth
  // alone and 5 gives cloth and neck.
  const views = ["cloth", "neck", "hem"].slice(0, [3, 0, 1, 0, 0, 2, 0][seed % 7]);
  // File numbers start at 1, in the order of IMAGE_VIEWS, so the views named above have to occur
  // there.
  const file = (view: string) => `${id}-${IMAGE_VIEWS.indexOf(view as "hem") + 1}.jpg?w=800`;
  return views.map((view) => `${server}/images/img/app/product/${String(id)[0]}/${file(view)}`);
}

function reviewsOf(product: Product, server: string): Review[] {
  const design = designOf(product);
  const { group, sizes } = DEPARTMENTS[product.department];
  const opinions = OPINIONS[group];
  // The square root flattens big sellers: 100 sold make 11 reviews. The cap keeps a design from
  // repeating an opinion. It must not exceed 24, since review_helpful takes a remainder by 24 - i.
  const count = Math.min(opinions.length, Math.round(Math.sqrt(soldOf(product)) * 1.1));
  return Array.from({ length: count }, (_, i) => {
    // Everything that varies hangs on this number or on i, so a review stays the same between
    // requests. For design 190001 the third review has id 19000102 and seed 190015. Dates count
    // back from now, with the first review the newest: 5 days old for this design, the next 16.
    const seed = design + i * 7;
    const [star_rating, fit, title, comment] = at(opinions, i + (design % 5));
    const [firstname = "", lastname = ""] = at(REVIEWERS, seed).split(" ");
    return {
      customer_rating_id: design * 100 + i,
      star_rating,
      fit,
      title,
      comment,
      firstname,
      lastname,
      size_purchased: at(SIZES[sizes], (seed % 3) + 1),
      created_date: stamp(Date.now() - (3 + i * 11 + (design % 9)) * DAY),
      review_helpful: (seed * 13) % (24 - i),
      flag: Number(star_rating === 1),
      path: photos(product, server, design + i).join(),
    };
  });
}

/** The reviews that each customer marked. Forgotten together with the customer. */
const marks = new WeakMap<Customer, Set<string>>();
/**
 * The id is a number in a review but may arrive as text in a request; as part of a string both
 * give the same key.
 */
const markOf = (kind: Kind, reviewId: unknown) => `${kind} ${reviewId}`;

/**
 * Dates are compared as text, which relies on stamp writing the larger units first.
 */
const SORTS: Record<string, (one: Review, other: Review) => number> = {
  "Most Recent": (one, other) => other.created_date.localeCompare(one.created_date),
  Oldest: (one, other) => one.created_date.localeCompare(other.created_date),
  "Highest Rated": (one, other) => other.star_rating - one.star_rating,
  "Lowest Rated": (one, other) => one.star_rating - other.star_rating,
};

function withMarks(review: Review, customer?: Customer): ProductReview {
  const own = customer && marks.get(customer);
  // Without a customer or any marks this is 0, so the sums below leave the counts as they were.
  const mark = (kind: Kind) => Number(own?.has(markOf(kind, review.customer_rating_id)) ?? 0);
  const [customer_helpful, customer_flag] = [mark("helpful"), mark("flag")];
  return {
    ...review,
    review_helpful: review.review_helpful + customer_helpful,
    flag: review.flag + customer_flag,
    customer_helpful,
    customer_flag,
  };
}

/** The fit that most chose, and their share. */
function commonFit(reviews: readonly Review[]) {
  const votes = howItFitArr.map(({ id }) => ({
    id,
    count: reviews.filter(({ fit }) => fit === id).length,
  }));
  // Equal counts keep the order of howItFitArr, as sorting is stable. With no votes the result is
  // empty, which also avoids dividing by zero; 7 of 11 reviews give 64%.
  const [most] = votes.sort((one, other) => other.count - one.count);
  return most?.count
    ? {
        highestRatedFit: most.id,
        percentageOfTruetoSize: `${Math.round((most.count * 100) / reviews.length)}%`,
      }
    : {};
}

export const productReviews = new Hono<Asker>()
  .get("/review/product", byAnyone, (c) => {
    const { productId, product_rating, size_purchased, sort, pageNo } = c.var.fields;
    const product = catalogue.byId(Number(productId));
    if (!product) return c.json(refuse("PRODUCT_NOT_FOUND"));
    const all = reviewsOf(product, origin(c));
    // An unknown sort passes undefined to sort, which then compares the objects as equal strings
    // and leaves them newest first. Filtering has made a new array, so all keeps its order.
    const found = all
      .filter(({ star_rating }) => !product_rating || star_rating === Number(product_rating))
      .filter((review) => !size_purchased || review.size_purchased === size_purchased)
      .sort(SORTS[String(sort)]);
    // Pages count from 1, and a missing or zero number means the first. Page 3 starts at 40; a
    // page past the end is empty.
    const first = ((Number(pageNo) || 1) - 1) * PAGE;
    // Average and common fit are taken from all reviews, so filters don't move them. Only
    // no_of_reviews and the listed page follow the filters.
    const stars = all.reduce((sum, { star_rating }) => sum + star_rating, 0);
    const results: ProductRatingsData = {
      ...commonFit(all),
      ratingcount: {
        overallrating: all.length > 0 ? (stars / all.length).toFixed(1) : "",
        // Many leave stars and no words.
        ratings: Math.round(all.length * 2.4),
        no_of_reviews: found.length,
        all_reviews: found
          .slice(first, first + PAGE)
          .map((review) => withMarks(review, askingCustomer(c))),
      },
    };
    return c.json(ok(results));
  })
  .post("/review/reaction", byCustomer, (c) => {
    const { customer, fields } = c.var;
    const { reviewId, type, reaction } = fields;
    // Also narrows type to a Kind, so no other word can get into a key.
    if (type !== "helpful" && type !== "flag") return c.json(refuse("TRY_AGAIN"));
    const own = marks.get(customer) ?? new Set();
    marks.set(customer, own);
    // Repeating a reaction doesn't count twice, since a Set holds each key once. Zero, a negative
    // or a missing reaction takes the mark away.
    if (Number(reaction) > 0) own.add(markOf(type, reviewId));
    else own.delete(markOf(type, reviewId));
    return c.json(ok({}));
  });
