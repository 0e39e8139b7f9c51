/*
 * Runs the thunks of both flows against the project's own back end, with some answers replaced by
 * failures, empty results or late replies. The helper open starts the app, registers the device
 * and starts a flow, then returns the store with shortcuts to pick, confirm and read. The tests
 * check that the bag gets what the chips say, that a line of the bag can be edited, that choices
 * narrow and are kept or cleared, and that failures and outdated answers do no harm to the state.
 */
import { catalogue, type Product } from "../../../../backend/catalogue/catalogue";
import { productRecord } from "../../../../backend/catalogue/record";
import { dice } from "../../../../backend/pictures/cuts/sewing";
import { noConnection, startWithBackEnd } from "../../../../test/backEnd";
import { ensureRegistered } from "../../../store/session/device";
import { showToast } from "../../../utils/device/toast";
import type { CartItem } from "../../bag/state/cartRecords";
import { addToBagApi, confirmStep, jumpTo, leave, start, stateOf } from "./configuratorThunks";
import { type Flow, flowOfLine, JEANS, option, SHIRT } from "./flows";
import type { Option } from "./readers";

jest.mock("../../../utils/device/toast");
jest.mock("../../../utils/logging/log");

const SEARCH = "/engine/fetchProducts";
/**
 * A search that succeeds and finds no product, unlike noConnection, which fails.
 */
const nothing = () => ({ success: true, results: { products: { hits: [] }, aggregations: {} } });

async function open(flow: Flow) {
  const app = await startWithBackEnd();
  const { dispatch, getState } = app.store;
  await dispatch(ensureRegistered());
  await dispatch(start(flow));
  const state = () => stateOf(flow)(getState());
  const pick = (picked: Option) => dispatch(flow.slice.actions.picked(picked));
  return {
    ...app,
    dispatch,
    state,
    pick,
    // In lower case, because the back end may write a name with other capitals than the option
    // has.
    chips: () => state().overAllFilters.map(({ value }) => value.toLowerCase()),
    adds: () => app.sent.filter(({ path }) => path === "/cart/add").map(({ body }) => body),
    // Each option is confirmed before the next is picked, since a pick belongs to the step on
    // show.
    async choose(...options: Option[]) {
      for (const one of options) {
        pick(one);
        await dispatch(confirmStep(flow));
      }
    },
    /** What the step on show offers. */
    offered(): Option[] {
      // Shirts read the options of the step's facet. Jeans take theirs from the products found,
      // then from the sizes and the first customisation of the product. In the preview both give
      // an empty list.
      const { step, found, product } = state();
      if (flow === SHIRT) return found.options[flow.steps[step]?.facet ?? ""] ?? [];
      const denims = found.products.map((one) => ({ key: `${one.ProductID}`, value: one.Color }));
      const sizes = product?.Sizes.map(({ Name }) => option(Name));
      return [denims, sizes, [option(product?.Customisations[0]?.FeatureValueName)]][step] ?? [];
    },
  };
}

const A_SHIRT = ["Mid blue", "Button Down", "40", "Slim Fit"].map((key) => option(key));
const JEANS_PAIR = [{ key: "190202", value: "Mid Blue" }, option("30"), option("Ripped")];
const BOTH = [
  ["shirt", SHIRT, A_SHIRT],
  ["jeans", JEANS, JEANS_PAIR],
] as const;

test.each(BOTH)(
  "%s: whatever is tapped and whatever fails, what is added is what the chips say",
  async (_, flow) => {
    const app = await open(flow);
    const roll = dice(7);
    // The upper bound stays just below the length, so the index can't run past the end: for three
    // items, 2.999 still gives 2.
    const anyOf = <T>(list: readonly T[]) => list[Math.floor(roll(0, list.length - 0.001))] as T;
    for (let move = 0; move < 400; move++) {
      // Lets requests through again, so that a failure lasts for one move at most.
      app.passOn();
      if (roll() < 0.15) app.answer(SEARCH, anyOf([noConnection, nothing]));
      // Below 0.3 an offered option is picked, and up to 0.4 the flow jumps. A low roll with
      // nothing on offer falls through to the jump. Everything else confirms the step or, in the
      // preview, adds to the bag.
      const luck = roll();
      if (luck < 0.3 && app.offered().length) app.pick(anyOf(app.offered()));
      else if (luck < 0.4) await app.dispatch(jumpTo(flow, anyOf([...flow.steps.keys()])));
      else if (app.state().step < flow.steps.length) {
        // An empty answer can leave a step without options, and going back to the first step gets
        // the walk moving again.
        if (app.offered().length) await app.dispatch(confirmStep(flow));
        else await app.dispatch(jumpTo(flow, 0));
      } else {
        await app.dispatch(addToBagApi(flow));
        // What was bought is read from the request and looked up in the back end's catalogue, not
        // in the app's state, so the two sides are compared independently.
        const { productId, productAttributeId } = app.adds().at(-1) ?? {};
        const { Features, Sizes } = productRecord(catalogue.byId(Number(productId)) as Product);
        const size = Sizes.find(({ ID }) => ID === productAttributeId)?.Name;
        const { Color, Collar, Fit, Pattern } = Features;
        // In the order of the flow's steps, as the chips are.
        const bought = flow === SHIRT ? [Color, Collar, size, Fit] : [Color, size, Pattern];
        expect(bought.map((word) => word?.toLowerCase())).toEqual(app.chips());
        await app.dispatch(jumpTo(flow, 0));
      }
    }
    // Guards against a walk that passes because it hardly ever reached the bag.
    expect(new Set(app.adds().map((add) => add.productAttributeId)).size).toBeGreaterThan(5);
  },
  30_000,
);

test.each(BOTH)(
  "%s: a line of the bag comes back as its choices, or else as a fresh start",
  async (_, flow, choices) => {
    const app = await open(flow);
    await app.choose(...choices);
    const chips = app.chips();
    await app.dispatch(addToBagApi(flow));
    await app.settled();
    const line = app.store.getState().CartReducers.mainCartData[0]?.products?.[0] as CartItem;
    expect(flowOfLine(line)).toBe(flow);
    const edit = (edited: CartItem) => {
      // The line has to be in the state before start runs, because start reads it from there.
      app.dispatch(flow.slice.actions.setProductFromCart(edited));
      return app.dispatch(start(flow));
    };

    app.dispatch(leave(flow));
    await edit(line);
    expect(app.chips()).toEqual(chips);
    expect(app.state()).toMatchObject({
      step: choices.length,
      product: { ProductID: line.id_product },
    });

    // No product comes in this size, so the line can't be restored and the flow opens at its first
    // step.
    await edit({ ...line, size: "99" });
    expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(/restore/), "error");
    expect(app.state()).toMatchObject({ step: 0, overAllFilters: [], productFromCart: undefined });
    expect(app.offered().length).toBeGreaterThan(4);
  },
);

test("choices narrow; the same colour again keeps the later ones, another clears them", async () => {
  const app = await open(SHIRT);
  await app.choose(option("Mid blue"));
  expect(app.offered().map(({ key }) => key)).toEqual(["Spread", "Button Down"]);
  await app.choose(...A_SHIRT.slice(1));
  // The last search carries all four choices, joined in the order of the steps.
  expect(app.sent.at(-1)?.body).toMatchObject({
    fp: "Color_fq:Mid blue|Collar_fq:Button Down|Sizes_fq:40|Fit_fq:Slim Fit",
    pageName: "customization",
    brand: "Brenvik",
  });
  // The first round must leave all four choices in place, so that the second one has later choices
  // to clear.
  for (const [colour, kept] of [
    ["Mid blue", 4],
    ["White", 1],
  ] as const) {
    await app.dispatch(jumpTo(SHIRT, 0));
    await app.choose(option(colour));
    expect(app.chips()).toHaveLength(kept);
  }
});

test("no stock keeps the step, a refused add says why, a failed load can be tried again", async () => {
  const app = await open(SHIRT);
  // Cutaway isn't among the collars for this colour. It is picked all the same, to make the search
  // come back without a product.
  await app.choose(option("Mid blue"), option("Cutaway"));
  expect(app.state().step).toBe(1);
  expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(/^SELECT OTHER/), "error");

  await app.choose(...A_SHIRT.slice(1));
  app.answer("/cart/add", () => ({ success: false, msg: ["NOT_ENOUGH_STOCK"] }));
  await app.dispatch(addToBagApi(SHIRT));
  expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(/not enough/i), "error");
  expect(app.state().isAdded).toBe(false);

  app.answer(SEARCH, noConnection);
  await app.dispatch(start(SHIRT));
  expect(app.state().status).toBe("failed");
  app.passOn();
  await app.dispatch(start(SHIRT));
  expect(app.state().status).toBe("ready");
});

test("an answer that comes after a reset changes nothing", async () => {
  const app = await open(SHIRT);
  // Holds back the answer to the first search until arrive is called.
  let arrive = () => {};
  const late = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  app.answer(SEARCH, () => {
    // Only the first search waits. The one that start sends goes to the back end as usual.
    app.passOn();
    return late;
  });
  // Not awaited here: the restart has to overtake it while its search is still open.
  const choosing = app.choose(option("Sky"));
  await app.dispatch(start(SHIRT));
  arrive();
  await choosing;
  expect(app.state()).toMatchObject({ step: 0, overAllFilters: [] });
});
