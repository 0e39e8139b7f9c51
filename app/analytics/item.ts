import type { ProductRecord } from "../utils/catalogue/product";

// The back ends deliver ids and amounts as numbers or as texts, and any field may be missing.
type Fields<Name extends string> = { readonly [name in Name]?: unknown };

type ProductField =
  | "ProductID"
  | "ShopID"
  | "Name"
  | "Description"
  | "ShortDescription"
  | "LinkRewrite"
  | "GenericNameOfProduct"
  | "DefaultCategoryName"
  | "DefaultCategoryID"
  | "ParentCategoryName"
  | "MetaTitle"
  | "StyleCode"
  | "Color"
  | "Gender"
  | "Quantity"
  | "Price"
  | "SellingPrice"
  | "Subbrand"
  | "hasSizeChart"
  | "personalisation";

type BagLineField =
  | "id_product"
  | "id_product_attribute"
  | "id_shop"
  | "shopId"
  | "id_store"
  | "name"
  | "brand"
  | "subbrand"
  | "categoryname"
  | "category_name"
  | "categoryid"
  | "default_categoryId"
  | "producttype"
  | "color"
  | "size"
  | "gender"
  | "stylecode"
  | "description"
  | "brandfit"
  | "linkrewrite"
  | "id_image"
  | "image_extension"
  | "quantity"
  | "productQuantity"
  | "outofstock"
  | "shopname"
  | "unitproductprice"
  | "mrpproductPrice"
  | "totalproductprice"
  | "totalproductmrp"
  | "totalproductleveldiscount"
  | "price_after_discounts"
  | "finalproductprice"
  | "reduction_percent"
  | "discounttype"
  | "is_discounted"
  | "monogram_initials"
  | "monogram_font"
  | "monogram_color"
  | "monogram_style"
  | "monogram_placement";

type OrderLineField =
  | "productId"
  | "ProductName"
  | "DefaultCategoryname"
  | "productCategory"
  | "ColorName"
  | "GenderName"
  | "totalPrice"
  | "unitPrice"
  | "originalPrice"
  | "sellingprice"
  | "priceUniqueId"
  | "ActualAmount"
  | "totalProductDiscount"
  | "discountAmount"
  | "discountPercent"
  | "strProductFit"
  | "strProductPattern"
  | "imagePath"
  | "Personalization"
  | "orderNo"
  | "OrderNo"
  | "orderStatus"
  | "paymentMode"
  | "cod_charges"
  | "trackingUrl"
  | "trackingNumber";

type Discount = Fields<"Type" | "Amount">;

export type Size = Fields<"Name" | "Quantity" | "Price" | "SellingPrice"> & {
  readonly Discount?: Discount | null;
};

/** A product, a line of the bag or a line of an order: reports take any of them. */
export type Item = Fields<ProductField | BagLineField | OrderLineField> & {
  readonly Features?: Fields<
    "ProductType" | "Color" | "Style" | "Subbrand" | "Brand" | "Restriction"
  > | null;
  readonly features?: Fields<"Color" | "Pattern" | "Collar" | "Fit"> | null;
  readonly Sizes?: readonly Size[] | null;
  readonly availablesizes?: readonly Fields<"Name">[] | null;
  readonly Media?: { readonly Images?: readonly Fields<"ID" | "Extension">[] | null } | null;
  readonly Discount?: Discount | null;
  readonly priceDrop?: Fields<"priceAlready" | "priceLatest" | "priceDiff"> | null;
  readonly deliveryMode?: Fields<"deliveryType" | "deliveryTypeTag" | "estimated_delivery"> | null;
  readonly Monogram?: Fields<"Personalisation"> | null;
  readonly monogramValues?: Fields<
    "initials" | "fontStyle" | "fontcolor" | "monogramstyle" | "placement"
  > | null;
  /** The page that reports it, when that is the bag, checkout or buy-now. */
  readonly adobeCallFrom?: string;
  /** In an entry of the wishlist, where the product lies. */
  readonly productDetails?: { readonly _source?: Item | null } | null;
};

export const productOf = (item: Item): Item => item.productDetails?._source ?? item;

/** A product as the only item of an event of app analytics. */
export const singleItem = (product: ProductRecord) => ({
  item_id: product.ProductID,
  index: 0,
  item_category: product.DefaultCategoryName,
  item_name: product.Name,
  item_brand: product.Features?.Brand,
  item_category2: product.Quantity,
  item_variant: product.Color,
  item_category4: product.Gender,
  item_category5: product.StyleCode,
  price: product.Price,
  quantity: product.Quantity,
});
