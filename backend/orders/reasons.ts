/*
 * Lists the reasons a shopper can choose from when cancelling or returning a piece.
 */
import { UIStrings } from "../../app/config/uiStrings";

/**
 * Ids follow the position, so a new reason in the middle renumbers those after it. Only the last
 * one demands a comment, and must stay last.
 */
export const CANCEL_REASONS = [
  "I ordered the wrong size or colour",
  "I found a better price",
  "It would arrive too late",
  "I want to change the address",
  "Another reason",
].map((cancelReason, at, all) => ({
  idCancelReason: at + 1,
  cancelReason,
  isCommentMandatory: at === all.length - 1 ? 1 : 0,
}));

/** `image`: it takes a photo. */
export const RETURN_REASONS = [
  { idReturnReason: 1, returnReason: UIStrings.SIZE_TOO_LARGE, image: 0 },
  { idReturnReason: 2, returnReason: UIStrings.SIZE_TOO_SMALL, image: 0 },
  { idReturnReason: 3, returnReason: "I don't like it after all", image: 0 },
  { idReturnReason: 4, returnReason: "It arrived damaged", image: 1 },
  { idReturnReason: 5, returnReason: "I got another product", image: 1 },
];
