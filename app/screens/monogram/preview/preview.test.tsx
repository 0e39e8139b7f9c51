/*
 * Checks how a design is turned into request fields and how it ends up in the bag. The first test
 * calls the field builder directly; the others start an app with a test back end, add through the
 * real thunks and compare the resulting rows. Each case starts its own app, so no bag carries
 * over.
 */
import { catalogue, type Product } from "../../../../backend/catalogue/catalogue";
import { productRecord } from "../../../../backend/catalogue/record";
import { startWithBackEnd } from "../../../../test/backEnd";
import { ensureRegistered } from "../../../store/session/device";
import type { ProductSize } from "../../../utils/catalogue/product";
import { bagSettled } from "../../bag/state/bagQueue";
import { addToBag } from "../../productPage/buy/useAddToBag";
import { getTNBProductPreviewImage } from "../state/previewService";
import { _onAdd, designOf } from "./design";
import { monogramRequestFields, type PreviewParams } from "./fields";

// Jest lifts these calls above the imports, so the modules under test already load with the mocks.
jest.mock("../../../utils/device/toast");
jest.mock("../../../utils/logging/log");

const record = (id: number) => productRecord(catalogue.byId(id) as Product);
const [SHIRT, T_SHIRT] = [record(190001), record(190011)];
const UPLOAD = "/monogram/productImageUpload";
/**
 * The common design, from which each case overrides what it is about. Its pattern 2 has no font
 * name, so its number is expected as the text "2".
 */
const DESIGN: PreviewParams = {
  pdpData: SHIRT,
  previewImageOutputData: "",
  txtString: "RK",
  pattern: 2,
  color: "navy",
  placement: "1",
  monogramStyle: "Embroidery",
};

// The same placement number has a name for each garment: "2" is the left cuff on the shirt and the
// left sleeve on the T-shirt.
test.each<[string, Partial<PreviewParams>, font: string, placement: string]>([
  ["a font that brands share", { pattern: 4 }, "Nolan", "LEFT CHEST"],
  ["the font without a name", { pattern: 2 }, "2", "LEFT CHEST"],
  ["a shirt's other place", { pattern: 9, placement: "2" }, "Libre Bodoni", "LEFT CUFF"],
  [
    "a T-shirt's",
    { pdpData: T_SHIRT, pattern: 5, placement: "2" },
    "Medici Script",
    "LEFT SLEEVES",
  ],
])("the six fields: %s", (_, more, monogramFont, monogramPlacement) => {
  expect(monogramRequestFields({ ...DESIGN, ...more }, "stored")).toEqual({
    monogramInitials: "RK",
    monogramStyle: "Embroidery",
    monogramFont,
    monogramColor: "navy",
    monogramPlacement,
    monogramImgUrl: "stored",
  });
});

async function start() {
  const app = await startWithBackEnd();
  await app.store.dispatch(ensureRegistered());
  const purchase = (size: number) => ({ pdpData: SHIRT, size: SHIRT.Sizes[size] as ProductSize });
  return {
    ...app,
    addPlain: () => app.store.dispatch(addToBag(purchase(0))),
    // Follows the preview's own path: fetch the picture, build the design, dispatch the add. A new
    // design each time means that no stored upload is reused between two adds.
    async add(color: string, { size = 0, buyNow = 0 as 0 | 1 } = {}) {
      const asked = { sku: SHIRT.StyleCode, text: "RK", Pattern: 2, color, placement: "1" };
      const image = await getTNBProductPreviewImage({ ...asked, type: 3 });
      const design = designOf({ ...DESIGN, color, previewImageOutputData: image ?? "" });
      return app.store.dispatch(_onAdd(design, { ...purchase(size), buyNow }));
    },
    async rows() {
      // Changes to the bag are queued, so the rows are read after the queue has settled.
      await bagSettled();
      return app.store.getState().CartReducers.cartData[0]?.products ?? [];
    },
  };
}
type Shop = Awaited<ReturnType<typeof start>>;

// Each case prepares the bag, then gold is added in size 0. The last column lists the thread
// colours expected afterwards, in row order. Navy in the same size gives way to gold, while navy
// in size 1 and the plain row, whose colour is empty, remain.
test.each<[string, (shop: Shop) => Promise<unknown>, string[]]>([
  ["the same design stays one piece", (shop) => shop.add("gold"), ["gold"]],
  ["another design is replaced", (shop) => shop.add("navy"), ["gold"]],
  ["another size stays", (shop) => shop.add("navy", { size: 1 }), ["gold", "navy"]],
  ["a plain row stays", (shop) => shop.addPlain(), ["gold", ""]],
])("add or update: %s", async (_, before, threads) => {
  const shop = await start();
  await before(shop);
  expect(await shop.add("gold")).toBe(true);
  const rows = await shop.rows();
  // The quantity is compared too: adding the same design twice must leave 1, not 2.
  expect(rows.map((row) => [row.monogram_color, row.quantity])).toEqual(
    threads.map((thread) => [thread, 1]),
  );
  // The picture must have changed along with the colour, or an updated row would show the former
  // thread.
  expect(rows[0]).toMatchObject({
    monogram_font: "2",
    monogram_placement: "LEFT CHEST",
    monogram_imageurl: expect.stringContaining("-gold-1-RK"),
  });
});

test("buy now leaves the design in the bag alone", async () => {
  const shop = await start();
  await shop.add("navy");
  // For buy now the thunk looks at no rows, so gold becomes a row of its own although navy lies
  // there in the same size.
  await shop.add("gold", { buyNow: 1 });
  const rows = await shop.rows();
  expect(rows.map((row) => [row.monogram_color, row.buy_now])).toEqual([
    ["gold", 1],
    ["navy", 0],
  ]);
});

// One failure is made good by the second try, so the gold picture arrives. After two the fields go
// without a picture, and the row must then have none instead of keeping navy's.
test.each([
  [1, /-gold-/],
  [2, /^$/],
])("after %i failed uploads a row never shows the former design", async (failures, picture) => {
  const shop = await start();
  await shop.add("navy");
  let left = failures;
  // Set after navy is in, so that only gold's uploads fail. With 2, the first call lowers the
  // count to 1 and the second to 0; that one still fails, and later calls would reach the back end
  // again.
  shop.answer(UPLOAD, () => {
    if (--left === 0) shop.passOn();
    return { success: false };
  });
  await shop.add("gold");
  const [row] = await shop.rows();
  expect(row?.monogram_color).toBe("gold");
  // A missing address counts as empty, so either form satisfies the case without a picture.
  expect(row?.monogram_imageurl ?? "").toMatch(picture);
});
