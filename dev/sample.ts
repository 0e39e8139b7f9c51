/*
 * Makes one picture and four products, and packs them into data addresses that answer without a
 * server. The products leave here twice: as objects in hits, and as JSON inside API_HOST, in the
 * shape of a search's answer.
 */
import type { ProductHit } from "../app/utils/catalogue/product";

/**
 * The "#" of each colour has to be encoded before this goes into an address, or the picture's data
 * would end at the first one.
 */
const garment =
  "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 200 300'><rect width='200' height='300' fill='#e9e4dc'/>" +
  "<path d='M70 60l30 12 30-12 45 30-18 34-17-9v125H60V115l-17 9-18-34z' fill='#315470'/></svg>";

/** Whatever is asked for, this picture comes: the rest of the address is a fragment. */
export const IMAGE_HOST = `data:image/svg+xml,${encodeURIComponent(garment)}#`;
export const PICTURE = `${IMAGE_HOST}sample`;

const discount = { Amount: 30, StartDate: "2020-01-01", EndDate: "2099-01-01" };
/**
 * The spread comes last, so more wins over the defaults even with undefined: product 4 loses its
 * category and media that way, and JSON.stringify then leaves both keys out.
 */
const product = (id: number, more: ProductHit["_source"]): ProductHit => ({
  _id: id,
  _source: {
    ProductID: id,
    ShopID: 2,
    Name: "Slim Fit Washed Linen Shirt",
    DefaultCategoryName: "Casual Shirts",
    Price: 2499,
    SellingPrice: 1749,
    Color: "Navy",
    ColorHex: "#315470",
    Media: { Images: [{ ID: 1, Extension: "jpg", SFO: 1 }] },
    ...more,
  },
});

const colours = ["#c0332d", "#c59a37", "#00734a", "#eeeeee", "#111111", "#7b4e16", "#fa0783"];

export const hits: ProductHit[] = [
  product(1, { Discount: discount, productLabel: "Best Seller" }),
  product(2, {
    productLabel: "Just In",
    ColorWayData: colours.map((ColorHex, i) => ({ ProductID: 20 + i, ColorHex })),
  }),
  product(3, {
    Name: "A very long name that goes on over more lines than there is room for on a product tile of any width",
    productLabel: "Last Few Left",
    Discount: discount,
  }),
  product(4, { DefaultCategoryName: undefined, Media: undefined, productLabel: "Trending" }),
];

const collection = JSON.stringify({ success: true, results: { products: { hits } } });
/** In the same way, whatever collection is asked for has these products. */
export const API_HOST = `data:application/json,${encodeURIComponent(collection)}#`;
