import { DAY } from "../../app/utils/text/times";
import { catalogue, type Product } from "../catalogue/catalogue";
import { productRecord, sellingPrice } from "../catalogue/record";
import type { BagLine, Cart } from "../state";

type Size = { product: Product; sizeId: number; pieces: number; type: string };

const sizes = (): Size[] =>
  (["bn", "nq", "klv"] as const).flatMap((brand) =>
    catalogue
      .byBrand(brand)
      .slice(0, 60)
      .flatMap((product) =>
        productRecord(product).Sizes.map(({ ID, Quantity, deliveryMode }) => ({
          product,
          sizeId: ID,
          pieces: Quantity,
          type: deliveryMode.deliveryType,
        })),
      ),
  );

const isPlain = ({ pieces, type, product }: Size) =>
  pieces > 5 && type === "standard" && product.id % 7 !== 0;

/** Cost its full price when it went into the bag. */
const isReduced = ({ brand, discount }: Product) => brand === "nq" && discount > 0;

/** What time does to a bag: something is as it was, cheaper, sold out, back again, or no longer delivered fast. */
const KINDS: ((size: Size) => boolean)[] = [
  isPlain,
  (size) => isPlain(size) && isReduced(size.product),
  ({ pieces, type }) => pieces === 0 && type === "standard",
  ({ pieces, type, product }) => pieces > 5 && type === "standard" && product.id % 7 === 0,
  ({ pieces, type }) => pieces > 5 && type === "express",
];

/** The bag of a customer who hasn't been here for a while. */
export function oldBag(id: number): Cart {
  const all = sizes();
  const lines = KINDS.flatMap((holds, at): BagLine[] => {
    const found = all.find(holds);
    if (!found) return [];
    const { product, sizeId } = found;
    return [
      {
        id: id * 100 + at,
        productId: product.id,
        sizeId,
        quantity: 1,
        storeId: 0,
        isStandard: false,
        personalisation: "",
        monogram: {},
        addedOn: Date.now() - 12 * DAY,
        price: isReduced(product) ? product.price : sellingPrice(product),
      },
    ];
  });
  return { id, lines };
}
