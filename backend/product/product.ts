/*
 * Answers the app's questions about a single product: its page, a scanned code, prices and sizes,
 * the size guide, points and stock notices. Handlers look the product up from the request's
 * fields, take its catalogue record and wrap it in the nested hits shape. The product page also
 * adds media and the customer's own state, and it is the one route here that changes anything,
 * namely the list of viewed products.
 */
import { Hono } from "hono";
import type { ProductRecord } from "../../app/utils/catalogue/product";
import { scannedRecord } from "../account/scans";
import { catalogue, type Product } from "../catalogue/catalogue";
import { productRecord } from "../catalogue/record";
import { type Asker, askingCustomer, byAnyone, type Fields } from "../http/callers";
import { ok, refuse } from "../http/envelope";
import { origin } from "../http/origin";
import { pointsFor } from "../orders/points";
import { sizeDetails, sizeGuide } from "./sizeGuide";

const hits = (_source: ProductRecord) => ({ body: { hits: { hits: [{ _source }] } } });

/** Satin has to be seen in motion. */
function withVideo(product: Product, server: string): ProductRecord {
  const record = productRecord(product);
  // Other cloths get the record as it is. Satin gets a copy, so the object from productRecord is
  // left unchanged.
  if (product.cloth !== "satin") return record;
  const video = { Path: `${server}/cms/media/silk.mp4`, Position: 2, SFO: 1 };
  return { ...record, Media: { ...record.Media, Videos: [video] } };
}

/** Every third design has a story, told in pictures as high as the app shows them. */
function withStory(record: ProductRecord, product: Product, server: string): ProductRecord {
  // The lowest id among the colours decides, so that all colours of a design agree. A lowest id of
  // 190002 divides by 3 and has a story; 190001 has none.
  if (Math.min(...product.colours) % 3) return record;
  const AplusContentMobileImages = ["hanger", "flatlay", "stack"]
    .map((scene) => `${server}/images/scene/${product.brand}/${scene}/${product.cut}/10x11/1.webp`)
    .join();
  return { ...record, Features: { ...record.Features, AplusContentMobileImages } };
}

/**
 * A missing id becomes NaN instead of throwing, and the handlers deal with a product that isn't
 * found.
 */
const asked = ({ productId }: Fields) => catalogue.byId(Number(productId));

/** A store has a few pieces of some sizes; of every ninth product none. */
const inStore = (productId: number, at: number, pieces: number) =>
  productId % 9 === 0 || (productId + at) % 3 === 0 ? 0 : Math.min(pieces, 4);

export const product = new Hono<Asker>()
  .get("/product", byAnyone, (c) => {
    const found = asked(c.var.fields);
    // Refusals are told in the body: no status is passed, so the HTTP answer is still 200.
    if (!found) return c.json(refuse("PRODUCT_NOT_FOUND"));
    const server = origin(c);
    const record = withStory(withVideo(found, server), found, server);
    const customer = askingCustomer(c);
    // A Set keeps the first of two equal ids, so a product seen again moves to the front: viewing
    // 3 after [1, 2, 3] leaves [3, 1, 2]. Only the latest 20 remain. Without a customer nothing is
    // noted.
    if (customer)
      customer.viewed = [...new Set([found.id, ...(customer.viewed ?? [])])].slice(0, 20);
    const wishes = customer?.wishlist ?? [];
    const IsWishlisted = wishes.some(({ productId }) => productId === found.id);
    return c.json(ok(hits({ ...record, IsWishlisted })));
  })
  .get("/product/ean", byAnyone, (c) => {
    const record = scannedRecord(c.var.fields.productEAN);
    if (!record) return c.json(refuse("PRODUCT_NOT_FOUND"));
    const fraudcustomer = !!askingCustomer(c)?.isFraud;
    return c.json(
      ok({ productInfo: hits(record), fraudcustomer }, { surveyurl: `${origin(c)}/survey` }),
    );
  })
  .post("/product/priceSize", byAnyone, (c) => {
    const found = asked(c.var.fields);
    if (!found) return c.json(refuse("PRODUCT_NOT_FOUND"));
    const { Sizes } = productRecord(found);
    // A storeId switches to the store's quantities. For product 10 the third size has none,
    // because 10 + 2 divides by 3, and the others show at most 4 pieces. The sizes are copied, not
    // altered.
    return c.json(
      ok(
        hits({
          Sizes: c.var.fields.storeId
            ? Sizes.map((size, at) => ({ ...size, Quantity: inStore(found.id, at, size.Quantity) }))
            : Sizes,
        }),
      ),
    );
  })
  .get("/product/size", byAnyone, (c) => {
    const found = asked(c.var.fields);
    const guide = found && sizeGuide(found);
    // An unknown product and one without a guide get the same refusal.
    return c.json(guide ? ok(guide) : refuse("NO_SIZE_GUIDE"));
  })
  .post("/product/loyalty", byAnyone, (c) => {
    const found = asked(c.var.fields);
    if (!found) return c.json(refuse("PRODUCT_NOT_FOUND"));
    const { SellingPrice } = productRecord(found);
    return c.json(ok({ productLoyalityPoints: pointsFor(found.shopId, SellingPrice) }));
  })
  .post("/product/notify", byAnyone, (c) => {
    const { productAttributeId, emailId, mobile } = c.var.fields;
    const found = asked(c.var.fields);
    const sizes = found ? productRecord(found).Sizes : [];
    // The size must belong to the product asked for. An unknown product has an empty list here and
    // so ends in the same refusal; of the two contacts one is enough.
    const isSize = sizes.some(({ ID }) => ID === Number(productAttributeId));
    return c.json(isSize && (emailId || mobile) ? ok({}) : refuse("TRY_AGAIN"));
  });

/**
 * Whatever follows size_details_ in the name, the content is the same.
 */
export const sizeFiles = new Hono().get("/:file{size_details_\\w+\\.json}", (c) =>
  c.json(sizeDetails()),
);
