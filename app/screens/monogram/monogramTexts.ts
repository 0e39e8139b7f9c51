/**
 * Fixed wording for the monogram and its offer, typed as read-only literals by as const.
 */
export const monogramTexts = {
  MONOGRAM: "Monogram",
  EDIT_MONOGRAM: "Edit Monogram",
  INTRO_OFFER:
    "A monogram emphasizes that your garment was custom made – just for you! Choose from several styles, colors,and positions. Personalise your garment for a little extra!",
  INTRO_OFFER_PRICE: "₹200.00",
  FREE_OFFER: "FREE INTRODUCTORY OFFER",
} as const;
