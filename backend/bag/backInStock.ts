import { DAY } from "../../app/utils/text/times";
import type { BagLine } from "../state";

/** Some products were sold out for a while, lately. */
export const soldOutOn = (productId: number) =>
  productId % 7 === 0 ? Date.now() - 3 * DAY : undefined;

/** It was sold out since it came into the bag. Nobody pays for it before they have put it back. */
export const isBackInStock = ({ productId, addedOn }: BagLine) =>
  (soldOutOn(productId) ?? 0) > addedOn;
