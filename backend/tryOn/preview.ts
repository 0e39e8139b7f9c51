/*
 * Dresses a model for one try-on request. `preview` settles on a top and trousers, builds the body
 * of an adult or a child, works out the sizes around that body, and draws the pictures in
 * parallel. `items` holds the garments, top first, and the reply's lists of codes, types, labels
 * and sizes are all taken from it, so the same index means the same garment in each.
 */
import type { vtrPreviewRequest } from "../../app/components/virtualTryOn/state/service";
import { DEPARTMENTS, SIZES } from "../catalogue/assortment";
import { catalogue } from "../catalogue/catalogue";
import { type Ease, isWearable } from "../pictures/tryOn/clothes";
import { type Face, LIPSTICKS, MEN_HAIR, SKINS, WOMEN_HAIR } from "../pictures/tryOn/figure";
import { garmentThumb, modelPicture, PLACE, shadowPicture } from "../pictures/tryOn/model";
import { girthsOf } from "../product/sizeGuide";
import { adultOf, childOf } from "./bodies";
import { sizesAround } from "./sizes";

/**
 * Both the prefix by which trousers are recognised and the code that is worn when the outfit names
 * none.
 */
const TROUSERS = "T100";
/**
 * The labels double as girths in inches, so each has to be readable as a number.
 */
const WAISTS = ["24", "26", ...SIZES.waist, "42", "44", "46"];
/** Men's size guides measure the garment, which is this much wider than its wearer. */
const ROOM = 4;

/** Ids count from 1; an unknown one gets the usual choice. */
const pick = <T>(list: T[], id: unknown, usual: number) =>
  (list[Number(id) - 1] ?? list[usual - 1]) as T;

/**
 * Skin and hair have a usual choice, but lips don't: a missing or unknown id leaves `lips`
 * undefined.
 */
export const faceOf = (isMale: boolean, skin?: unknown, hair?: unknown, lips?: unknown): Face => ({
  skin: pick(SKINS, skin, 3),
  hair: isMale ? pick(MEN_HAIR, hair, 1) : pick(WOMEN_HAIR, hair, 6),
  lips: LIPSTICKS[Number(lips) - 1],
  hasLashes: !isMale,
});

/**
 * The ending of a code asks for a tighter or looser fit: "T100-plus" gives 1, "T100" gives 0.
 */
const easeOf = (code: string): Ease =>
  code.endsWith("-minus") ? -1 : code.endsWith("-plus") ? 1 : 0;
const isTrousers = (code: string) => code.startsWith(TROUSERS);

/** Puts `P1` on in place of its like in the last outfit. Nothing for a garment that the service doesn't know. */
export async function preview({ P1, P2, P3, P4, P6, P7, P10, P14 }: Partial<vtrPreviewRequest>) {
  // `P1` stands first, so `find` prefers it to its like in `P6`. With `P1` "T100-plus" and `P6`
  // "123,T100", the trousers are "T100-plus" and the top stays "123".
  const codes = [String(P1), ...String(P6 ?? "").split(",")];
  const topCode = codes.find((code) => !isTrousers(code)) ?? "";
  const trousersCode = codes.find(isTrousers) ?? TROUSERS;
  // The catalogue knows the garment without its fit ending.
  const product = catalogue.byId(topCode.split("-")[0] ?? "");
  if (!product || !isWearable(product.cut)) return undefined;

  // "1" and "2" are male, "2" and "3" are children; any other value means a grown woman.
  const isMale = P10 === "1" || P10 === "2";
  const isDressForm = String(P14) === "1";
  // For a child, `P7` is the age range, held between 1 and 5, with 1 for unreadable input. For an
  // adult, the same field is the model string that `adultOf` reads.
  const age = Math.min(5, Math.max(1, Math.round(Number(P7)) || 1));
  const adult = P10 === "2" || P10 === "3" ? undefined : adultOf(String(P7 ?? ""), isMale);
  const build = adult?.build ?? childOf(age);
  const { sizes: kind, name } = DEPARTMENTS[product.department];
  const childSize = pick([...SIZES.kids], age, 1);

  // The top has to come first: a dress form keeps just the first item.
  const items = [
    {
      code: topCode,
      type: "top",
      label: name,
      sizes: SIZES[kind],
      fits: adult
        ? sizesAround(SIZES[kind], girthsOf(product), adult.chest + (isMale ? ROOM : 0))
        : childSize,
      garment: {
        cut: product.cut,
        cloth: product.cloth,
        colour: product.colour.hex,
        ease: easeOf(topCode),
      },
    },
    {
      code: trousersCode,
      type: "bottom",
      label: "Trousers",
      sizes: adult ? WAISTS : SIZES.kids,
      fits: adult ? sizesAround(WAISTS, WAISTS.map(Number), adult.waist) : childSize,
      garment: {
        cut: "trousers",
        cloth: "plain",
        colour: "#4b515e",
        ease: easeOf(trousersCode),
      } as const,
    },
  ].slice(0, isDressForm ? 1 : 2);

  const clothes = items.map(({ garment }) => garment);
  const model = { build, face: faceOf(isMale, P2, P3, P4), clothes, isDressForm };
  // The three full pictures go before the thumbs, because the results are unpacked by position and
  // the rest becomes `thumb`.
  const pictures = await Promise.all([
    modelPicture(model, "front"),
    modelPicture(model, "back"),
    shadowPicture(),
    ...clothes.map((garment) => garmentThumb({ ...garment, build, side: "front" })),
  ]);
  const [fImage, bImage, sImage, ...thumb] = pictures.map((picture) => picture.toString("base64"));
  return {
    fImage,
    bImage,
    sImage,
    thumb,
    itemList: items.map(({ code }) => code).join(","),
    itemTypeList: items.map(({ type }) => type),
    itemTypes: items.map(({ type }) => type).join(","),
    itemCat: items.map(({ label }) => label),
    itemAllSizes: items.flatMap(({ code, sizes }) => {
      // The fit ending is dropped here too: "T100-plus" in size 32 becomes "T100_32".
      const [SKU] = code.split("-");
      return sizes.map((Size) => ({ SKU, Size, SKUSizeID: `${SKU}_${Size}` }));
    }),
    sizeDetails: items.map(({ fits }) => fits),
    modelSize: adult?.modelSize ?? "",
    modelHeight: `${PLACE.height}%`,
    modelMargin: `${PLACE.margin}%`,
  };
}
