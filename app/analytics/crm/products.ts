/*
 * Describes products and bag lines to the CRM, and gives the order events their links, pictures
 * and grouping by brand. A product event unwraps its item, finds the product's brand, builds the
 * properties and sends them to that brand's account, though the property names often bear the shop
 * in which the shopper is. Product records and bag lines name the same things differently, so the
 * helpers try one name and then the other. Size advice is compared with the last advice known to
 * the product page, which makes the order of calls matter there.
 */
import { locationStoreData, type Position } from "../../api/maps";
import { BrandConstants } from "../../config/brandConstants";
import type { AnyBrandName } from "../../config/brandKeys";
import { GET_APP_CONFIG } from "../../config/environment";
import type { Fields } from "../../platform/sdks/interfaces";
import { getProductImagePath } from "../../utils/catalogue/images";
import { isGRIWProduct } from "../../utils/catalogue/subBrand";
import { getPdpPageUrlGeneration } from "../../utils/text/links";
import { type Item, productOf, type Size } from "../item";
import { advisedSize } from "../productPage";
import { checkProductBrand, cleverTapFunction, getBrandName } from "./engine";
import { type Brand, type EventKey, report, send } from "./events";
import { common, ofBrand, ofMaker, plain } from "./names";
import { CLEVERTAP_EVENT_NAME } from "./vocabulary";

type Id = number | string;

/** The page of a product in the brand's web shop. */
export function productUrl(brand: Brand, id: unknown, name: unknown) {
  // The shops are keyed by brand in capitals. Without a brand, a configured shop or a path the
  // result is undefined, so the event goes out without a link rather than with a broken one.
  const shop = GET_APP_CONFIG()?.WebUrl?.[(brand ?? "").toUpperCase() as AnyBrandName];
  const path = getPdpPageUrlGeneration({ ProductID: id as Id, Name: name as string });
  return shop && path ? `${shop}/${path}` : undefined;
}

export function productImage(item: Item, brand: Brand) {
  // Number and extension are taken as a pair from one source: the line's own image if it has one,
  // else the first of the product's media. Mixing them could name a picture that doesn't exist.
  const [image] = item.Media?.Images ?? [];
  const [id, extension] = item.id_image
    ? [item.id_image, item.image_extension]
    : [image?.ID, image?.Extension];
  const product = (item.id_product ?? item.ProductID) as Id;
  return id ? getProductImagePath(product, id as Id, extension as string, brand) : undefined;
}

/**
 * What events tell of products and bag lines alike. Links lead to the shop in which the shopper is, pictures come from
 * the product's brand.
 */
const describe = (item: Item, shop: Brand, brand: Brand) => ({
  Category: item.categoryname ?? item.DefaultCategoryName,
  SubCategory: item.categoryname ?? item.DefaultCategoryName,
  ProductType: item.producttype ?? item.Features?.ProductType,
  ProductName: item.name ?? item.Name,
  Colour: item.color ?? item.Features?.Color,
  ProductURL: productUrl(
    shop,
    item.id_product ?? item.ProductID,
    item.linkrewrite ?? item.LinkRewrite,
  ),
  ProductImageURL: productImage(item, brand),
  ProductID: item.id_product ?? item.ProductID,
  SubCategoryID: item.id_product_attribute ?? item.DefaultCategoryID,
  Tags: item.MetaTitle ?? item.shopname,
});

/**
 * getBrandName counts innerwear as its parent brand, so this mark is what still tells the two
 * apart in an event. Some lines name their shop shopId, which is copied to id_shop for the check.
 * Other items give an empty record, so that spreading the result adds nothing.
 */
export const innerwearMark = (item: Item) =>
  isGRIWProduct({ ...item, id_shop: item.id_shop ?? item.shopId })
    ? { SubBrand: BrandConstants.BRAND_KEY_GRAVELL_INNERWEAR }
    : {};

/**
 * Gives text with two decimals: 499 becomes "499.00", and a missing amount "0.00".
 */
const rupees = (amount: unknown) => Number(amount ?? 0).toFixed(2);

/**
 * Takes a product, one of its sizes or a bag line. A Price of 1000 with a SellingPrice of 750 and
 * a Discount of 25 percent gives Price "750.00", ActualPrice "1000.00", DiscountedPrice 750,
 * Discount 250 and DiscountPercentage 25. Price is thus what the shopper pays, and ActualPrice the
 * price before the reduction.
 */
function calculatePriceAndDiscount(record: Item | Size) {
  const item: Item = record;
  const { Price, SellingPrice, Discount } = item;
  const selling = SellingPrice ?? item.totalproductprice ?? 0;
  // An empty Discount record is no discount. If nothing marks the item as discounted, amount and
  // percentage are both sent as 0, even where the two prices differ.
  const isDiscounted =
    Number(item.is_discounted) > 0 || (Discount && Object.keys(Discount).length > 0);
  // A flat amount off is no percentage.
  const isFlat = Discount?.Type && Discount.Type !== "percentage";
  // With a flat amount, say 200 off, the percentage comes from reduction_percent, or is 0 without
  // one. A Discount without a Type counts as a percentage.
  const percentage = (isFlat ? undefined : Discount?.Amount) ?? item.reduction_percent ?? 0;
  // Both prices are needed for a subtraction; bag lines lack them and bring their discount
  // ready-made.
  const difference =
    Price && SellingPrice
      ? Number(Price) - Number(SellingPrice)
      : item.totalproductleveldiscount || 0;
  return {
    Price: rupees(selling),
    ActualPrice: rupees(Price ?? item.totalproductmrp),
    DiscountedPrice: selling,
    Discount: isDiscounted ? difference : 0,
    DiscountPercentage: isDiscounted ? percentage : 0,
  };
}

/**
 * Names are compared as text, so a size 32 finds "32". Without a name or a match the item itself
 * is returned, and its own prices are used instead of a size's.
 */
const sizeOf = (item: Item, name?: unknown) =>
  (name && item.Sizes?.find((size) => String(size.Name) === String(name))) || item;
const allSizes = (item: Item) => item.Sizes?.map(({ Name }) => Name);
/**
 * Undefined when the item has no list of sizes, empty when all are sold out; filterObject drops
 * the property in both cases. Otherwise it joins the names with commas.
 */
const sizesInStock = (item: Item) =>
  item.Sizes?.filter(({ Quantity }) => Number(Quantity) > 0).map(({ Name }) => Name);

/**
 * The shop is where the shopper is and gives links and property names; the brand is the product's
 * own and gives pictures and the account. They differ when a product is seen in another brand's
 * shop.
 */
type Build = (item: Item, shop: Brand, brand: Brand, size?: unknown) => Fields;

/** An event about one product, for the account of the product's brand. */
const productEvent = (operation: string, event: EventKey, build: Build, changesLists = true) =>
  report(operation, (given: Item, shop: Brand, size?: unknown) => {
    const item = productOf(given);
    const brand = checkProductBrand(item, shop);
    // The id is for the customer's product lists, which change only when the event goes through
    // the installed app's SDK.
    const productId = changesLists ? (item.id_product ?? item.ProductID) : undefined;
    // The innerwear mark comes last and is added to every product event, so the builders needn't
    // think of it.
    const properties = { ...build(item, shop, brand, size), ...ofBrand(shop, innerwearMark(item)) };
    send(event, brand, properties, productId);
  });

/**
 * The description bears the shop's name in its properties, while the prices use the common names.
 */
export const CTProductViewed = productEvent(
  "CTProductViewed",
  "ProductViewed",
  (product, shop, brand) => ({
    ...ofBrand(shop, {
      ...describe(product, shop, brand),
      Size: allSizes(product),
      ProductDetails: product.Description,
    }),
    ...common(calculatePriceAndDiscount(product)),
  }),
);

export const CTProductShared = productEvent(
  "CTProductShared",
  "ProductShared",
  (product, shop, brand, size) => {
    // Colour is taken out of the description so that it isn't sent a second time under its usual
    // name.
    const { Colour, ...description } = describe(product, shop, brand);
    return {
      ...ofBrand(shop, {
        ...description,
        Color: Colour, // only this event spells it so
        Size: allSizes(product),
        ProductDetails: product.Description,
        CorvellCodeStyle: product.Features?.Style ?? product.StyleCode,
      }),
      ...ofBrand(shop, calculatePriceAndDiscount(sizeOf(product, size))),
    };
  },
  false,
);

/**
 * The chosen size comes first, then the item's own, then all sizes in stock. The prices follow the
 * chosen size only; without one they are those of the item.
 */
const wishlistEvent = (
  operation: string,
  event: EventKey,
  colour: (item: Item) => unknown = (item) => item.Features?.Color,
) =>
  productEvent(operation, event, (item, shop, brand, size) => ({
    ...common({
      ...describe(item, shop, brand),
      Colour: colour(item),
      Size: size || item.size || sizesInStock(item),
      ProductDetails: item.Description ?? item.ShortDescription ?? item.description,
    }),
    ...plain({ Personalisation: item.personalisation }),
    ...ofBrand(shop, calculatePriceAndDiscount(sizeOf(item, size))),
  }));
/**
 * Looks at the item's own colour fields before the product features, which the default alone would
 * read.
 */
export const CTAddWishlist = wishlistEvent(
  "CTAddWishlist",
  "AddWishlist",
  (item) => item.color ?? item.Color ?? item.Features?.Color,
);
/** Takes an entry of the wishlist too. */
export const CTRemoveWishlist = wishlistEvent("CTRemoveWishlist", "RemoveWishlist");

export const CTAddedCart = productEvent("CTAddedCart", "AddCart", (product, shop, brand, size) => ({
  ...ofBrand(shop, {
    ...describe(product, shop, brand),
    Size: size || sizesInStock(product),
    ProductDetails: product.Description ?? product.ShortDescription,
    Personalisation: product.personalisation,
  }),
  ...ofBrand(shop, calculatePriceAndDiscount(sizeOf(product, size))),
}));

/**
 * Works on a bag line, so the prices are the line's own and no size is looked up. A line without a
 * size lists the names of those available.
 */
export const CTRemovedCart = productEvent("CTRemovedCart", "RemoveCart", (line, shop, brand) => ({
  ...common({
    ...describe(line, shop, brand),
    Size: line.size || line.availablesizes?.map(({ Name }) => Name),
    ProductDetails: line.description || shop,
  }),
  ...plain({ Personalisation: line.personalisation }),
  ...common(calculatePriceAndDiscount(line)),
}));

type Place = { pincode?: string; city?: string; state?: string };

/**
 * A builder has no parameter for the place, so a reporter is made around each place. It gives no
 * product id, since moving a line changes none of the profile's lists.
 */
const movedToStandard = (place: Place) =>
  productEvent(
    "CTExpressItemsMovedGlobal",
    "ExpressItemMoved",
    (line, shop, brand) => {
      const { ProductName, ProductURL, ProductImageURL, ProductID } = describe(line, shop, brand);
      return {
        ...ofBrand(shop, {
          ProductName,
          Size: line.size,
          ProductDetails: line.description || line.brand,
          ProductURL,
          ProductImageURL,
          ProductID,
          Brand: line.brand,
          PinCode: place.pincode,
          City: place.city,
          State: place.state,
          Area: place.city,
        }),
        ...ofBrand(shop, calculatePriceAndDiscount(line)),
      };
    },
    false,
  );

/** Lines that a store would have delivered, and that now come from the warehouse. */
export const CTExpressItemsMovedGlobal = report(
  "CTExpressItemsMovedGlobal",
  async ({ latitude = "", longitude = "" }: Partial<Position>, lines: Item[], shop: Brand) => {
    // The place is looked up once for all the lines, before the first event goes out.
    const moved = movedToStandard(await locationStoreData({ latitude, longitude }));
    for (const line of lines) moved(line, shop);
  },
);

/** @public */
export const CTCurrentCartStatus = report(
  "CTCurrentCartStatus",
  (items: unknown, line: Item, shop: Brand) => {
    // The account follows the line's brand, while the property names below bear the shop's.
    const brand = checkProductBrand(line, shop);
    const { ProductName, ProductID, ProductImageURL, ProductType, ProductURL } = describe(
      line,
      shop,
      brand,
    );
    send(
      "CartStatus",
      brand,
      ofBrand(shop, {
        Items: items,
        ItemCount: line.quantity,
        ProductDetails: line.description || line.brand,
        ProductName,
        ProductID,
        ProductImageURL,
        ProductType,
        ProductURL,
        ...innerwearMark(line),
      }),
    );
  },
);

/** The lines of each brand that has an account, in the order of the brands' first lines. */
export function linesByBrand<Line extends Item>(lines: readonly Line[] | null | undefined) {
  // Lines without a brand are left out, and innerwear joins its parent: a line of the parent, one
  // of the marketplace and one of innerwear make a single group of two. A missing list gives an
  // empty map.
  const groups = new Map<string, Line[]>();
  for (const line of lines ?? []) {
    const brand = getBrandName(line.shopId || line.id_shop);
    if (brand) groups.set(brand, [...(groups.get(brand) ?? []), line]);
  }
  return groups;
}

/**
 * Links lead to the line's own brand here, not to the shop in which the shopper is. The prices are
 * read straight from the bag's fields.
 */
const bagPageLine = (line: Item, brand: string) => ({
  ...describe(line, brand, brand),
  Brand: line.brand,
  Size: line.size,
  ProductDetails: line.description,
  Price: rupees(line.totalproductprice),
  ActualPrice: rupees(line.totalproductmrp),
  DiscountedPrice: line.totalproductprice ?? 0,
  Discount: line.totalproductleveldiscount ?? 0,
  DiscountPercentage: line.reduction_percent ?? 0,
  Personalisation: line.personalisation,
});

/** One event for each brand in the bag; each value lists those of the brand's lines. */
export const CTBagPage = report("CTBagPage", (lines: readonly Item[]) => {
  for (const [brand, ofThisBrand] of linesByBrand(lines)) {
    const all = ofThisBrand.map((line) => bagPageLine(line, brand));
    // bagPageLine gives each line the same keys, undefined values included, so the first line's
    // names serve for all.
    const names = Object.keys(all[0] ?? {}) as (keyof ReturnType<typeof bagPageLine>)[];
    // Sizes "M" and "L" become "M,L". A missing value leaves its place empty, as in "M,", so the
    // positions still match from one property to the next.
    const values = Object.fromEntries(
      names.map((name) => [name, all.map((line) => line[name]).join(",")]),
    );
    send("BagPage", brand, ofMaker({ ...values, ...innerwearMark(ofThisBrand[0] ?? {}) }));
  }
});

const stockEvent = (
  operation: string,
  event: EventKey,
  more: (line: Item) => Fields = () => ({}),
) =>
  report(operation, (line: Item) => {
    // No shop is given, so for a line that leads to no brand the app's selected one is used. That
    // brand then serves for links, pictures and account alike.
    const brand = checkProductBrand(line);
    const { ProductName, Category, SubCategory, ProductURL, ProductImageURL, SubCategoryID } =
      describe(line, brand, brand);
    send(
      event,
      brand,
      plain({
        ProductName,
        Category,
        ProductURL,
        SubCategory,
        Brand: line.brand,
        ProductImageURL,
        Size: line.size,
        SubCategoryID,
        CategoryID: line.categoryid,
        ...more(line),
        Personalisation: line.personalisation,
        ...innerwearMark(line),
      }),
    );
  });
export const CTBackInStock = stockEvent("CTBackInStock", "BackInStock");
/**
 * Without a priceDrop record the three prices are undefined and are left out of the event.
 */
export const CTPriceDrop = stockEvent("CTPriceDrop", "PriceDrop", ({ priceDrop }) => ({
  PriceChange: priceDrop?.priceDiff,
  PreviousPrice: priceDrop?.priceAlready,
  CurrentPrice: priceDrop?.priceLatest,
}));

// Size advice

const adviceEvent = <Details extends unknown[]>(
  operation: string,
  event: EventKey,
  values: (product: Item, ...details: Details) => Parameters<typeof common>[0],
) =>
  report(operation, (product: Item, ...details: Details) =>
    cleverTapFunction(
      CLEVERTAP_EVENT_NAME[event],
      common(values(product, ...details)),
      getBrandName(product.ShopID),
    ),
  );

const advisedProduct = (product: Item) => ({
  ProductID: product.ProductID,
  Category: product.ParentCategoryName,
  SubCategory: product.DefaultCategoryName,
  ProductDetails: product.Description,
});
export const CTFindMySize = adviceEvent("CTFindMySize", "FindMySize", advisedProduct);
export const CTPrimeAiRecomSize = adviceEvent("CTPrimeAiRecomSize", "RecomSize", advisedProduct);
/**
 * Serves two taps: a chosen size is reported by its name, while an empty or missing one means that
 * the chart itself was opened.
 */
export const CTPrimeAiViewSizeChart = adviceEvent(
  "CTPrimeAiViewSizeChart",
  "ViewedSizeCart",
  (_product, size?: Size | "") => (size ? { Size: size.Name } : { ChartClick: true }),
);

/**
 * Unlike adviceEvent, takes the brand ready-made, because only the size is told and there is no
 * product to read it from.
 */
const adviceGiven = (operation: string, event: EventKey) =>
  report(operation, (size: unknown, brand: Brand) =>
    cleverTapFunction(CLEVERTAP_EVENT_NAME[event], common({ Size: size }), brand),
  );
const CTPrimeReco = adviceGiven("CTPrimeReco", "PrimeReco");
const CTPrimeAiReRecomSize = adviceGiven("CTPrimeAiReRecomSize", "ReRecomSize");

/** To be called before the new advice replaces the last one. */
export const CTPrimeAiSizeRecom = report("CTPrimeAiSizeRecom", (size: unknown, product: Item) => {
  // Read before anything is sent; if the new advice were already stored, the two would be equal
  // and no event would go out.
  const before = advisedSize();
  const brand = getBrandName(product.ShopID);
  // An empty value or -1, as number or text, means there was no advice yet. So "" followed by "M"
  // is a first recommendation, "M" followed by "L" a changed one, and "M" followed by "M" sends
  // nothing.
  if (before === "" || String(before) === "-1") CTPrimeReco(size, brand);
  // Advice for two measures is a record.
  else if (JSON.stringify(before) !== JSON.stringify(size)) CTPrimeAiReRecomSize(size, brand);
});
