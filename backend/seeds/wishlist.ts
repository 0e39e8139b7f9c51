/*
 * Picks products from the catalogue by their state and turns them into wishes in a fixed order.
 * Picks that find no product simply drop out of the list.
 */
import type { Wish } from "../account/wishlist";
import { catalogue, type Product } from "../catalogue/catalogue";
import { monogramPath } from "../pictures/personal/monogram";

const SOLD = ["bn", "nq", "dv", "tlm", "gr", "klv", "ql"] as const;

const isStocked = ({ stock }: Product) => stock.some(Boolean);
/**
 * Returns a list of one or none, so callers can spread it without checking whether a product was
 * found.
 */
const wish = (product?: Product, own?: Partial<Wish>): Wish[] =>
  product ? [{ productId: product.id, monogram: {}, ...own }] : [];

/** The wishlist of a customer who has been here for long: all that time does to one, on three pages. */
export function oldWishlist(): Wish[] {
  // Walks the brands within each share, so neighbours come from different brands. With 10 stocked
  // products, the shares pick indexes 3, 5 and 8.
  const plain = [0.3, 0.55, 0.8].flatMap((share) =>
    SOLD.flatMap((brand) => {
      const stocked = catalogue.byBrand(brand).filter(isStocked);
      return wish(stocked[Math.floor(stocked.length * share)]);
    }),
  );
  const soldOut = catalogue.all.filter((it) => !isStocked(it) && it.brand !== "znr");
  // Wished for below at its full price, so it has become cheaper since.
  const reduced = catalogue.byBrand("nq").findLast((it) => isStocked(it) && it.discount >= 30);
  const popular = catalogue.byBrand("bn").findLast((it) => isStocked(it) && it.sold15 >= 20);
  const [stitched, blank] = catalogue.personal.filter((it) => it.personal?.kind === "MONOGRAM");
  // The same design as in monogram, in the form monogramPath takes; change both together.
  const design = { initials: "AR", pattern: 4, colour: "navy", placement: "1" };
  const monogram = {
    monogram_initials: "AR",
    monogram_style: "Straight",
    monogram_font: "4",
    monogram_color: "navy",
    monogram_placement: "1",
    monogram_imageurl: monogramPath("preview", { ...design, productId: stitched?.id ?? 0 }),
  };
  return [
    ...wish(reduced, { price: reduced?.price }),
    ...wish(popular),
    ...wish(stitched, { monogram }),
    ...wish(blank),
    ...wish(soldOut[0]),
    ...plain.slice(0, 12),
    ...wish(catalogue.byBrand("znr").find(isStocked)),
    ...wish(soldOut.at(-1)),
    ...plain.slice(12, 18),
  ];
}
