import type { vtrPreviewReply } from "./service";

export const NO_SIZE = "NA";

/** What a garment's code ends with when it is worn tight, as recommended, or loose. */
const FITS = ["-minus", "", "-plus"] as const;
export type Fit = (typeof FITS)[number];
const RECOMMENDED = 1;

const placeOf = (code: string) => FITS.indexOf(FITS.find((fit) => fit && code.endsWith(fit)) ?? "");
const bare = (code: string) => code.replace(/-(plus|minus)$/, "");

export type Garment = {
  /** Without its fit. */
  code: string;
  /** One size, or the tight, the recommended and the loose one. */
  sizes: string[];
  worn: string;
  caption: string;
};

/** What the model wears, after `asked` (a code with its fit) was put on. */
export function outfitOf(reply: vtrPreviewReply, asked: string) {
  const {
    itemList = [],
    sizeDetails = [],
    itemCat,
    thumb: thumbData = [],
    itemAllSizes = [],
    modelSize,
  } = reply;
  const garments = sizeDetails.map((entry, at): Garment => {
    const code = itemList[at] ?? "";
    const sizes = entry.split(";");
    const worn = sizes.length > 1 ? (sizes[placeOf(code)] ?? "") : entry;
    return { code: bare(code), sizes, worn, caption: itemCat?.[at] ?? "" };
  });
  const sizes = garments[Math.max(0, itemList.indexOf(asked))]?.sizes ?? [];
  const hasFits = sizes.length > 1;
  const place = hasFits ? placeOf(asked) : 0;
  // A size that isn't made gives way to the next larger one, then to the next smaller.
  const nearest = [place, place + 1, place - 1].find((at) => sizes[at] !== NO_SIZE) ?? -1;
  return {
    garments,
    /** The pictures of all garments, also of those without sizes. */
    thumbData,
    /** The tight, the recommended and the loose size of the garment that was put on last. */
    fits: hasFits ? sizes : [],
    selectedSize: sizes[nearest] ?? "",
    lacksRecommendation: hasFits && sizes[RECOMMENDED] === NO_SIZE,
    itemAllSizes,
    modelSize,
  };
}

export type Outfit = ReturnType<typeof outfitOf>;

export const fitOf = ({ sizes }: Garment, size: string): Fit =>
  sizes.length > 1 ? (FITS[sizes.indexOf(size)] ?? "") : "";

export const sizeLabel = (size: string) => size.replace("Short", "Reg").replace("Long", "Reg");

export type vtrWishlistPayload = { skuid: string; selectedItem: string };
export type vtrBagPayload = vtrWishlistPayload & {
  recommendedSizes: Partial<Record<"tightFit" | "recommendedFit" | "looseFit", string>>;
};

export function wishlistPayload(outfit: Outfit | undefined, styleid: string): vtrWishlistPayload {
  const { selectedSize = "", itemAllSizes = [] } = outfit ?? {};
  const entry = itemAllSizes.find(
    ({ SKU, Size }) => SKU.includes(styleid) && Size === selectedSize,
  );
  return { skuid: entry?.SKUSizeID ?? "", selectedItem: selectedSize };
}

export function bagPayload(outfit: Outfit | undefined, styleid: string): vtrBagPayload {
  const { skuid, selectedItem } = wishlistPayload(outfit, styleid);
  const [tightFit = "", recommendedFit = "", looseFit = ""] = outfit?.fits ?? [];
  return {
    skuid: skuid || selectedItem,
    recommendedSizes: { tightFit, recommendedFit, looseFit },
    selectedItem,
  };
}

/** A product that names no sizes has them all. */
export const isOnSale = (size: string, onSale: readonly string[] = []) =>
  onSale.length === 0 || onSale.includes(size);
