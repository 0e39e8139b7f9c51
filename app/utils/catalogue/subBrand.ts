/*
 * Tells which sub-brand a product belongs to, whichever of several fields carries it. A product
 * counts as innerwear by its shop's id or, failing that, by the name of its range.
 */
import { BrandTable } from "../../config/brands";
import { toId } from "../ids";

type SubBrandFields = {
  ShopID?: unknown;
  id_shop?: unknown;
  subbrand?: unknown;
  Subbrand?: unknown;
  Features?: { Subbrand?: unknown } | null;
};

const { GR, GRIW } = BrandTable;
/**
 * In lower case, because isGRIWProduct lowers the product's range before it looks it up here.
 */
const INNERWEAR_RANGES = ["innerwear", "intimates"].map(
  (range) => `${GR.brandTitle.toLowerCase()} ${range}`,
);

/**
 * An empty text counts as missing, so the next field is tried. The cast checks nothing at run
 * time.
 */
export const getProductSubBrand = (product?: SubBrandFields | null) =>
  (product?.subbrand || product?.Subbrand || product?.Features?.Subbrand || undefined) as
    | string
    | undefined;

/** Gravell's innerwear has a shop of its own, but some of it is sold in Gravell's. */
export const isGRIWProduct = (product?: SubBrandFields | null) =>
  [product?.ShopID, product?.id_shop].some((shop) => toId(shop) === GRIW.shop_id) ||
  [product?.subbrand, product?.Subbrand, product?.Features?.Subbrand].some((range) =>
    INNERWEAR_RANGES.includes(String(range).toLowerCase()),
  );
