/*
 * Drives the store through the product, size, wishlist and bag calls against a test back end, and
 * checks what is left in the page's state. A test starts its own app, opens a product, waits for
 * settled(), then reads page() or advice(). answer() replaces what one path returns, and passOn()
 * comes before the steps that need the ordinary answers again. What is expected of the chosen size
 * follows the order in settledSize: the shopper's own, then the link's, then the advised one.
 */
import { catalogue, type Product } from "../../../../backend/catalogue/catalogue";
import { noConnection, startWithBackEnd } from "../../../../test/backEnd";
import { toast } from "../../../platform/toast";
import { isInStock, type ProductSize } from "../../../utils/catalogue/product";
import { addWishlistApi } from "../../wishlist/state/wishlistCalls";
import { addToBag } from "../buy/useAddToBag";
import { resetPDPDataChange, setSelectedUserSize } from "./pdpSlice";
import { resetPrimeAiData } from "./primeAiSlice";
import { productDetailAPI } from "./productCalls";

/**
 * More than two entries in stock leave the size tests two different sizes to choose from: a stock
 * of [3, 0, 2, 5] counts three and passes, [0, 4, 1] counts two and doesn't.
 */
const inStock = catalogue
  .byBrand("bn")
  .filter(({ stock, colours, id }) => stock.filter(Boolean).length > 2 && colours[0] === id);
const [first, second] = inStock as [Product, Product];

async function start() {
  const app = await startWithBackEnd();
  const { dispatch, getState } = app.store;
  return {
    ...app,
    // A function, not a value: the state is replaced on each change, so a copy taken at the start
    // would stay as it was then.
    page: () => getState().PDPReducers,
    advice: () => getState().PrimeAiReducer,
    open(productId: number, more = {}) {
      // useProductPage dispatches the same two resets when another product takes the page over. A
      // test that needs the earlier state to survive dispatches productDetailAPI itself.
      dispatch(resetPDPDataChange());
      dispatch(resetPrimeAiData());
      return dispatch(productDetailAPI({ productId, brandShopId: 2, ...more }));
    },
    /** Holds back what the path answers until the returned function is called. */
    hold(path: string) {
      // A promise runs its executor at once, so release is already the resolver when it is
      // returned. The empty function only gives the variable a value to start with.
      let release = () => {};
      const gate = new Promise<void>((resolve) => {
        release = resolve;
      });
      app.answer(path, () => gate);
      return release;
    },
  };
}
/**
 * Dropping the last digit of a size's ID leaves the id of its product: 1010013 / 10 is 101001.3,
 * which is floored to 101001.
 */
const idsOf = (sizes: readonly ProductSize[]) => sizes.map(({ ID }) => Math.floor(Number(ID) / 10));

test.each(["/product", "/product/priceSize"])(
  "a late answer of %s never reaches the next product",
  async (path) => {
    const app = await start();
    const release = app.hold(path);
    // Not awaited, since its answer is held back until release() is called.
    app.open(first.id);
    // Gives the first product's requests time to reach the gate before the ordinary answers
    // return.
    await new Promise((resolve) => setTimeout(resolve, 20));
    // Has to come before the second open, or that product would be held by the same gate.
    app.passOn();
    await app.open(second.id);
    release();
    await app.settled();
    expect(app.page().pdpData.ProductID).toBe(second.id);
    // Comparing sets also rules out an empty list: there must be sizes, and none may be of the
    // first product.
    expect(new Set(idsOf(app.page().productSize))).toEqual(new Set([second.id]));
    expect(app.page()).toMatchObject({ isLoading: false, pdpSizeLoading: false });
  },
);

test("the shopper's size outlives a reload, and late advice", async () => {
  const app = await start();
  await app.open(first.id, { proposedSize: undefined });
  await app.settled();
  const sizes = app.page().productSize.filter(isInStock);
  const [own, other] = sizes as [ProductSize, ProductSize];
  app.store.dispatch(setSelectedUserSize(own));

  // The advice and the reload's proposal both name the other size, so the shopper's own one has to
  // win against each.
  app.answer("/sizes/size/getsizerecommendation.php", () => other.Name);
  await app.store.dispatch(
    productDetailAPI({ productId: first.id, brandShopId: 2, proposedSize: other.Name }),
  );
  await app.settled();
  expect(app.page().selectedUserSize).toEqual(own);
});

test("a link's size is chosen, else the one that is advised", async () => {
  const app = await start();
  await app.open(first.id);
  await app.settled();
  const [one, two] = app.page().productSize.filter(isInStock) as [ProductSize, ProductSize];

  app.answer("/sizes/size/getsizerecommendation.php", () => two.Name);
  await app.open(first.id, { proposedSize: one.Name });
  await app.settled();
  expect(app.page().selectedUserSize.Name).toBe(one.Name);
  expect(app.advice()).toMatchObject({ primeAiRecomSize: two.Name, primeAiSizeOutOfStock: false });

  // The reset in open() drops the size chosen before, and no link proposes one now, so the advice
  // decides.
  await app.open(first.id);
  await app.settled();
  expect(app.page().selectedUserSize.Name).toBe(two.Name);
});

test("what a store lacks comes from the warehouse", async () => {
  const app = await start();
  const nowhere = catalogue
    .byBrand("bn")
    .find(({ id, stock }) => id % 9 === 0 && stock.some(Boolean));
  await app.open(nowhere?.id ?? 0, { storeId: 12 });
  await app.settled();
  expect(app.page().isHyperlocalProductOutOfStock).toBe(true);
  expect(app.page().productSize.some(isInStock)).toBe(true);
});

test("a product that can't be loaded says so", async () => {
  const app = await start();
  await app.open(1);
  expect(toast).toHaveBeenCalledWith("error", "PRODUCT NOT FOUND");
  expect(app.page()).toMatchObject({ isLoading: false, pdpError: true });
  expect(app.page().errorMessage).not.toBe("");
  // pdpError is for a product that is known to be missing. A lost connection or an answer that
  // isn't data proves nothing of the kind.
  for (const lost of [noConnection, () => "an error page"]) {
    app.answer("/product", lost);
    await app.open(1);
    expect(app.page().pdpError).toBe(false); // it may well exist
  }
  app.passOn();
  await app.open(0, { ean: "8900000000000" });
  expect(app.page().pdpError).toBe(true);
});

test("without its sizes a product can't be bought, so it is loaded again", async () => {
  const app = await start();
  app.answer("/product/priceSize", () => ({ success: false }));
  await app.open(first.id);
  await app.settled();
  expect(app.page().errorMessage).not.toBe("");

  app.passOn();
  // Dispatched without the resets of open(), so that the second load itself has to clear the
  // message the first one left.
  await app.store.dispatch(productDetailAPI({ productId: first.id, brandShopId: 2 }));
  await app.settled();
  expect(app.page()).toMatchObject({ errorMessage: "", pdpSizeLoading: false });
  expect(app.page().productSize).not.toEqual([]);
});

test("a wished product leaves the wishlist for the bag; a row that changes there keeps its wish", async () => {
  const app = await start();
  await app.signIn();
  await app.open(first.id);
  await app.settled();
  const { pdpData, productSize } = app.page();
  const size = productSize.find(isInStock) ?? {};
  const isWished = async (cartOperation: "add" | "update") => {
    const { customerId } = app.store.getState().CoreUserReducer;
    // Wished anew on each call, because adding to the bag has just taken the wish away.
    await app.store.dispatch(addWishlistApi({ customerId, productId: first.id }));
    await app.store.dispatch(addToBag({ pdpData, size, fields: { cartOperation } }));
    await app.settled();
    return app.store.getState().ProductWishlistReducer.productWishList[first.id];
  };
  expect(await isWished("add")).toBe(false);
  expect(await isWished("update")).toBe(true);
});

test("only a real size gets into the bag, and a refusal is told", async () => {
  const app = await start();
  await app.open(first.id);
  await app.settled();
  const { pdpData, productSize } = app.page();
  const size = productSize.find(isInStock) ?? {};
  const add = (chosen: ProductSize) => app.store.dispatch(addToBag({ pdpData, size: chosen }));

  // A size with a name but no ID is turned down before a request is sent, as the next check shows.
  expect(await add({ Name: "M" })).toBe(false);
  expect(app.sent.some(({ path }) => path === "/cart/add")).toBe(false);

  expect(await add(size)).toBe(true);
  await app.settled();
  const [bag] = app.store.getState().CartReducers.cartData;
  // toMatchObject compares the length of an array too, so the bag holds this one product and no
  // other.
  expect(bag?.products).toMatchObject([{ id_product: first.id, size: size.Name, quantity: 1 }]);

  // The refusal comes as a list of codes, and the toast shows the code with blanks for
  // underscores.
  app.answer("/cart/add", () => ({ success: false, msg: ["NOT_ENOUGH_STOCK"] }));
  expect(await add(size)).toBe(false);
  expect(toast).toHaveBeenLastCalledWith("error", "NOT ENOUGH STOCK");
});
