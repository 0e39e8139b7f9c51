/*
 * Reports the life of an order to the CRM, from checkout and payment to confirmation, tracking,
 * cancellation and return. Where a whole bag or order is given, its lines decide the accounts:
 * checkout sends an event for a line, while payments and purchases first group the lines by brand.
 * Events about a single ordered line find their account through checkProductBrand, with the
 * selected brand as fallback. A purchase carries a list of items, so it calls the SDK or the relay
 * itself instead of going through send.
 */
import { PLATFORM } from "../../platform/device";
import type { Fields } from "../../platform/sdks/interfaces";
import { sdks } from "../../platform/sdks/sdks";
import { toId } from "../../utils/ids";
import { getformattedAddress } from "../../utils/text/texts";
import type { Item } from "../item";
import {
  checkProductBrand,
  cleverTapCrossBrandCall,
  cleverTapFunction,
  filterObject,
  getBrandName,
  installedApp,
  userProfileProperties,
} from "./engine";
import { type Brand, type EventKey, InstalledApp, report, send } from "./events";
import { common, dateAndTime, ofMaker, plain, type Values } from "./names";
import { innerwearMark, linesByBrand, productImage, productUrl } from "./products";
import { CLEVERTAP_EVENT_NAME } from "./vocabulary";

/**
 * A missing list counts as an empty one: linesByBrand then gives no groups, and no event is sent.
 */
type Lines = readonly Item[] | null | undefined;
type Address = { [field: string]: unknown };

/**
 * Cuts off the fraction without rounding: "149.90" gives 149. Null and text that is no number give
 * 0, so the sum in orderedLine can't become NaN.
 */
const whole = (amount: unknown) => Math.trunc(Number(amount ?? 0)) || 0;

/**
 * Missing parts still take their place between the spaces, so without an address the result is
 * three spaces, not an empty string.
 */
const addressLines = (address?: Address | null) =>
  [1, 2, 3, 4].map((line) => address?.[`address${line}`] ?? "").join(" ");

/**
 * Reads the field names of bag lines, such as name and id_product; orderedLine does the same work
 * for lines of a placed order, which name their fields differently. A reduction of 0 percent sets
 * Discount to 0 whatever amount the line bears.
 */
const checkoutLine = (line: Item, brand: string, address?: Address, loyaltyPoints?: unknown) =>
  common({
    Address: addressLines(address),
    Category: line.categoryname,
    SubCategory: line.categoryname,
    ProductType: line.producttype,
    ProductName: line.name,
    Size: line.size,
    Colour: line.color,
    ProductDetails: line.description,
    ProductDeclaration: line.brandfit || 0,
    ProductURL: productUrl(brand, line.id_product, line.linkrewrite),
    Price: line.unitproductprice ?? 0,
    DiscountedPrice: line.unitproductprice ?? 0,
    ActualPrice: line.mrpproductPrice ?? 0,
    Discount: Number(line.reduction_percent) === 0 ? 0 : Number(line.totalproductleveldiscount),
    DiscountPercentage: Number(line.reduction_percent),
    ProductImageURL: productImage(line, brand),
    ProductID: line.id_product,
    SubCategoryID: line.id_product_attribute,
    Tags: line.shopname,
    PinCode: address?.postcode,
    City: address?.city,
    State: address?.state,
    LoyaltyPoints: loyaltyPoints,
    Status: "initiated",
  });

export const CTCheckoutInitiated = report(
  "CTCheckoutInitiated",
  (
    lines: readonly Item[],
    loyalty: readonly { loyalty_point?: unknown }[] | null | undefined,
    addresses: readonly Address[] | null | undefined,
    selected: Brand,
    _source?: string,
  ) => {
    // The selected brand, not the line's own, decides the event's name, so all lines of one bag go
    // out under the same event.
    const event = selected === "gr" ? "CheckoutInitiate" : "CheckoutInitiated";
    for (const line of lines) {
      // A line of the marketplace has no brand and so no account; it is skipped, and the other
      // lines still go out.
      const brand = getBrandName(line.shopId || line.id_shop);
      if (!brand) continue;
      // Only the first address and the first loyalty entry count, and they are repeated in the
      // event of every line.
      send(event, brand, {
        ...checkoutLine(line, brand, addresses?.[0], loyalty?.[0]?.loyalty_point),
        ...plain({ Personalisation: line.personalisation, ...innerwearMark(line) }),
      });
    }
  },
);

/** One event for each brand in the bag. */
function sendPayment(event: EventKey, lines: Lines, values: Values) {
  // The brands come from the lines alone, which is why the payment reporters take the selected
  // brand but don't use it. The values are spread last and would win over the source, date and
  // time.
  for (const brand of linesByBrand(lines).keys()) {
    send(event, brand, ofMaker({ Source: PLATFORM, ...dateAndTime(), ...values }));
  }
}

export const CTPaymentInitiated = report(
  "CTPaymentInitiated",
  (
    mode: string,
    cart: { id_cart?: unknown } | null | undefined,
    _count: unknown,
    _selected: Brand,
    lines: Lines,
  ) =>
    sendPayment("PaymentInitiated", lines, {
      PaymentMode: mode,
      OrderNumber: cart?.id_cart,
      Status: "payment initiated",
    }),
);

/** @public */
export const CTPaymentFailed = report(
  "CTPaymentFailed",
  (orderNumber: unknown, reason: string, _selected: Brand, lines: Lines) =>
    sendPayment("PaymentFailed", lines, { OrderNumber: orderNumber, Reason: reason }),
);

/** The order itself when nothing had to be paid, else the payment service's answer. */
type PaymentResult = {
  /**
   * Set when the result is the order itself. CTPaymentSuccesful tries this level first and turns
   * to data.results only if the field here is null or undefined; an empty string would be kept.
   */
  payment?: unknown;
  id_order?: unknown;
  data?: { results?: { body?: { paymentMode?: unknown }; orderId?: unknown } };
};

export const CTPaymentSuccesful = report(
  "CTPaymentSuccesful",
  (lines: Lines, paid: PaymentResult, _selected: Brand) =>
    sendPayment("PaymentSucessful", lines, {
      PaymentMode: paid.payment ?? paid.data?.results?.body?.paymentMode,
      OrderNumber: paid.id_order ?? paid.data?.results?.orderId,
    }),
);

/** What several events tell about a line of an order. */
const orderedLine = (line: Item, brand: Brand) => ({
  ProductName: line.ProductName,
  Size: String(line.size ?? ""),
  Colour: line.ColorName,
  Price: Number(line.totalPrice),
  ProductURL: productUrl(brand, line.productId, line.ProductName),
  ActualPrice: whole(line.totalProductDiscount) + whole(line.unitPrice),
  DiscountedPrice: Number(line.unitPrice),
  Discount: Number(line.totalProductDiscount),
  ProductImageURL: line.imagePath,
  DiscountPercentage: Number(line.discountPercent),
  ProductID: String(line.productId ?? ""),
});

/**
 * One entry of a discount list. Coupons are matched to lines by shop_id, while the other lists are
 * only summed up, with the first voucher's code sent beside its sum.
 */
type Reduction = { value_tax_incl?: unknown; coupon_code?: unknown; shop_id?: unknown };
type Order = {
  order?: {
    id_order?: unknown;
    orderNo?: unknown;
    payment?: unknown;
    cod_charges?: unknown;
    discounts?: Partial<
      Record<"loyalty" | "credits" | "egv" | "coupons", readonly Reduction[] | null>
    > | null;
  };
  address?: Parameters<typeof getformattedAddress>[0];
  productDetails?: Lines;
};

/**
 * Without a list the result is undefined and the property is dropped, whereas an empty list gives
 * 0, which filterObject keeps. An amount that is no number counts as 0: "50", null and 20 make 70.
 */
const total = (reductions?: readonly Reduction[] | null) =>
  reductions?.reduce((sum, { value_tax_incl }) => sum + (Number(value_tax_incl) || 0), 0);

/**
 * The coupon is the first one whose shop is the line's own, with both ids put through toId before
 * they are compared. Each line of that shop therefore bears the same code; a line without a match
 * gets an empty one.
 */
const chargedItem = (line: Item, brand: string, coupons?: readonly Reduction[] | null) => ({
  ...common({
    ...orderedLine(line, brand),
    Category: line.DefaultCategoryname,
    ProductDetails: line.ProductName || line.strProductFit || line.strProductPattern || "",
    CouponCode:
      coupons?.find(({ shop_id }) => toId(shop_id) === toId(line.shopId))?.coupon_code ?? "",
  }),
  ...plain({
    Personalisation: line.personalisation || line.Personalization || "",
    ...innerwearMark(line),
  }),
});

/** One purchase for each brand of the order, with that brand's lines and sum. */
export const CTOrderConfirmed = report(
  "CTOrderConfirmed",
  ({ results }: { results?: Order | null }, _selected?: Brand) => {
    // Every level may be missing. Without results there are no lines either, so the loop below
    // doesn't run and nothing is sent.
    const { order, address, productDetails } = results ?? {};
    const { loyalty, credits, egv, coupons } = order?.discounts ?? {};
    // Shared by the purchases of all brands in the order: loyalty points, credits and vouchers are
    // those of the whole order, not a brand's share. COD becomes "true" for any charge other than
    // zero, so "40" gives "true", and "0" or a missing charge "false".
    const details = {
      ...common({
        OrderID: order?.id_order,
        PaymentType: order?.payment,
        OrderNumber: order?.orderNo,
        COD: String(Boolean(Number(order?.cod_charges ?? 0))),
        PinCode: address?.postcode,
        City: address?.city,
        State: address?.state,
        Address: getformattedAddress(address),
        LoyaltyPoints: total(loyalty),
        credits: total(credits),
        VoucherCodeValue: total(egv),
        VoucherCode: egv?.[0]?.coupon_code,
        Status: "Order Placed",
      }),
      ...InstalledApp,
    };
    // Innerwear lines fall into their parent brand's group, so both make one purchase with one
    // sum.
    for (const [brand, lines] of linesByBrand(productDetails)) {
      const items = lines.map((line) => chargedItem(line, brand, coupons));
      // The conversion matters where prices are text: "499" and "300" add up to 799, but without
      // it they would be strung together as "0499300".
      const TotalAmountPaid = lines.reduce((sum, line) => sum + Number(line.totalPrice), 0);
      // Filtered here because neither branch below passes through cleverTapFunction, which does it
      // for other events.
      const data = filterObject({ ...details, ...common({ TotalAmountPaid }) });
      const event = CLEVERTAP_EVENT_NAME.Charged;
      if (brand === installedApp) {
        // The SDK takes the items as a list of their own, beside the purchase's flat properties.
        sdks.crm.recordChargedEvent(data, items);
        // The profile lists take one id at a time. For this event each id joins the charged
        // products and leaves the cart list, as the SDK branch of cleverTapFunction would
        // otherwise see to.
        for (const { productId } of lines) userProfileProperties(event, productId);
      } else {
        // The items are added after the filtering on purpose: filterObject would flatten the list
        // to text and lose their fields. The call isn't awaited, so the uploads for several brands
        // overlap; it logs a failed upload itself.
        cleverTapCrossBrandCall({
          event_name: event,
          event_data: { ...data, Items: items },
          brandNow: brand,
        });
      }
    }
  },
);

export const CTOrderCancelled = report(
  "CTOrderCancelled",
  (
    line: Item,
    order: { OrderId?: unknown; orderId?: unknown } | null | undefined,
    reason: { name?: string } | null | undefined,
    selected: Brand,
  ) => {
    // The line's shop or brand title decides; the selected brand serves only when neither leads to
    // a brand.
    const brand = checkProductBrand(line, selected);
    // Called directly and not through send, so this event has no InstalledApp property. COD is
    // "true" here only for a value of exactly 1, unlike in CTOrderConfirmed, where any charge
    // counts.
    cleverTapFunction(
      CLEVERTAP_EVENT_NAME.OrderCancelled,
      {
        ...common({
          ...orderedLine(line, brand),
          OrderNumber: line.orderNo || line.OrderNo,
          Reason: reason?.name,
          COD: String(Number(line.cod_charges) === 1),
          Category: line.ParentCategoryName,
          ProductDetails: line.strProductFit,
          Status: line.orderStatus,
        }),
        ...plain({
          OrderID: order?.OrderId || order?.orderId,
          PaymentMode: line.paymentMode,
          Personalisation: line.personalisation,
        }),
      },
      brand,
    );
  },
);

type Tracking = {
  orderLevelData: Item & { orderCurrentStatus?: unknown };
  addressAndDeliveryDate?: { address1?: unknown; expectedDeliveryDate?: unknown } | null;
  orderDetaildata?: { trackingUrl?: unknown; trackingNumber?: unknown; returnId?: unknown } | null;
};

/**
 * Address and number are joined with nothing between them, so the address must already end where
 * the number belongs. A missing half is left out, and with both missing the result is empty.
 */
const trackingPage = (at?: { trackingUrl?: unknown; trackingNumber?: unknown } | null) =>
  `${at?.trackingUrl ?? ""}${at?.trackingNumber ?? ""}`;

/**
 * The part that the delivery and return trackers share. Each adds its own status, date and link,
 * since those go by different names in the two events.
 */
const trackedOrder = ({ orderLevelData: order, addressAndDeliveryDate: delivery }: Tracking) => ({
  OrderNumber: order.orderNo,
  ProductName: order.ProductName,
  ProductImageURL: order.imagePath,
  Amount: order.totalPrice,
  Address: delivery?.address1,
});

export const CTOrderPlacedTracker = report(
  "CTOrderPlacedTracker",
  (tracking: Tracking, selected: Brand) => {
    // The link is sent only when both its halves are there; with one missing it is empty, and the
    // property is dropped.
    const { orderLevelData, addressAndDeliveryDate, orderDetaildata } = tracking;
    const { trackingUrl, trackingNumber } = orderDetaildata ?? {};
    send("OrderPlacedTrack", checkProductBrand(orderLevelData, selected), {
      ...common({
        ...trackedOrder(tracking),
        ExpectedDeliveryDate: addressAndDeliveryDate?.expectedDeliveryDate,
        OrderURL: trackingUrl && trackingNumber ? trackingPage(orderDetaildata) : "",
      }),
      ...plain({ OrderStatus: orderLevelData.orderStatus }),
    });
  },
);

export const CTOrderReturnedTracker = report(
  "CTOrderReturnedTracker",
  (tracking: Tracking, selected: Brand) => {
    const { orderLevelData, addressAndDeliveryDate, orderDetaildata } = tracking;
    // The same delivery record serves a return, so its expected date is sent as the pickup date.
    // orderStatus tells the state of the return here, and orderCurrentStatus that of the order.
    send(
      "OrderReturnTrack",
      checkProductBrand(orderLevelData, selected),
      common({
        ...trackedOrder(tracking),
        Status: orderLevelData.orderCurrentStatus,
        ReturnStatus: orderLevelData.orderStatus,
        ExpectedPickupDate: addressAndDeliveryDate?.expectedDeliveryDate,
        OrderURL: trackingPage(orderDetaildata),
        ReturnID: orderDetaildata?.returnId,
      }),
    );
  },
);

/**
 * The address is that of the pickup, put together from its numbered lines as at checkout.
 */
export const CTOrderReturned = report(
  "CTOrderReturned",
  (line: Item, pickup: Address | null | undefined, selected: Brand) =>
    send(
      "OrderReturn",
      checkProductBrand(line, selected),
      common({
        OrderNumber: line.orderNo,
        ProductName: line.ProductName,
        ProductURL: trackingPage(line),
        ProductImageURL: line.imagePath,
        Status: line.orderStatus,
        Amount: line.totalPrice,
        Address: addressLines(pickup),
        CategoryName: line.productCategory,
        SubCategoryName: line.productCategory,
      }),
    ),
);

/** @public */
export const CTPaytmCallBackResponse = report("CTPaytmCallBackResponse", (answer: Fields) =>
  sdks.crm.recordEvent(CLEVERTAP_EVENT_NAME.PaytmCallBackResponse, answer),
);
