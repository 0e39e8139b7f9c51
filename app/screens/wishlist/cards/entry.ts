/*
 * Reads a wishlist entry's product record, stock and monogram state.
 */
import { UIStrings } from "../../../config/uiStrings";
import { isInStock, type ProductRecord } from "../../../utils/catalogue/product";
import type { WishlistItem } from "../state/productWishlistSlice";

/**
 * A missing entry or missing details give an empty record, so callers can read fields without
 * checks.
 */
export const wishedProduct = (entry?: WishlistItem): ProductRecord =>
  entry?.productDetails?._source ?? {};

/**
 * Without Sizes, an entry counts as unavailable.
 */
export const isAvailable = (entry: WishlistItem) => !!wishedProduct(entry).Sizes?.some(isInStock);

export const takesMonogram = (entry: WishlistItem) =>
  wishedProduct(entry).personalisation === UIStrings.MONOGRAM_CAPS;

export const hasMonogram = (entry: WishlistItem) =>
  [
    entry.monogram_color,
    entry.monogram_initials,
    entry.monogram_font,
    entry.monogram_placement,
    entry.monogram_style,
  ].every(Boolean);
