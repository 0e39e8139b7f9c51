import { UIStrings } from "../../../config/uiStrings";
import type { PickedImage } from "../../../platform/imagePicker";
import type { OrderListItem } from "../../orders/state/orderLine";
import type { UserReview } from "./reviewSlices";

export const LONGEST = { title: 100, comment: 1000 };
export const MOST_PHOTOS = 5;
const SHORTEST = 5;

/** A review as the form holds it. */
export type Draft = {
  rating: number;
  title: string;
  comment: string;
  fit: string;
  /** 1 to 10; 0 until one is chosen. */
  deliveryRate: number;
  /** Those picked here, the latest first. */
  photos: PickedImage[];
};

export const draftOf = (line: OrderListItem, stored: UserReview = {}): Draft => ({
  rating: stored.product_rating ?? line.reviewrating ?? 0,
  title: stored.title ?? "",
  comment: stored.product_review ?? "",
  fit: stored.fit ?? "true to size",
  deliveryRate: stored.delivery_exp ?? 0,
  photos: [],
});

/** Letters of any script, digits and ordinary punctuation, with the quotes and dashes that keyboards put in. */
export const isReviewText = (text: string) =>
  /^[\p{L}\p{M}\p{N}\s.,;:!?'"()/&%+@#*₹_‘’“”…–—-]*$/u.test(text);

function textMistake(text: string, longest: number, invalid: string) {
  if (!text) return undefined;
  if (text.trim().length < SHORTEST) return UIStrings.ATLEAST_FIVE_CHARACTERS;
  return text.length > longest || !isReviewText(text) ? invalid : undefined;
}

export type Mistakes = Partial<Record<keyof Draft, string>>;

export const checkValidaion = ({ rating, title, comment }: Draft): Mistakes => ({
  rating: rating ? undefined : UIStrings.RATING_MANDATORY,
  title: textMistake(title, LONGEST.title, UIStrings.VALID_TITLE_ERROR),
  comment: textMistake(comment, LONGEST.comment, UIStrings.VALID_COMMENT_ERROR),
});
