import { getImageSrc } from "../../utils/catalogue/images";
import type { ProductRecord } from "../../utils/catalogue/product";

/** What speaks for a product, each point with its drawing in the brand's style. */
export const sellingPoints = ({ Features }: ProductRecord, brandFolder = "") =>
  (Features?.USP?.split(",") ?? []).map((text) => ({
    text,
    icon: getImageSrc(`usp/${brandFolder}/${text.replace(/\s/g, "").toLowerCase()}.svg`),
  }));
