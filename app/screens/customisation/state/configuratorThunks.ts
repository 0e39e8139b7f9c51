/*
 * Moves a flow through its steps: it loads the catalogue, confirms a choice, jumps back, restores
 * a line of the bag and adds the finished product. Choices become a filter query for the engine,
 * and productOf finds the product they make in the answer. Every move takes a turn for its flow,
 * and after waiting it checks that the turn is still the newest before it writes to the slice.
 * Callers go through start first, since the searches use the shop and category that it stores.
 */
import { API_CONSTANTS } from "../../../api/constants";
import type { Reply } from "../../../api/http";
import { getProductsFromPlpEngine } from "../../../api/productLists";
import { PLP_CONSTANTS } from "../../../config/plpConstants";
import { UIStrings } from "../../../config/uiStrings";
import { runRequest } from "../../../store/requests/request";
import { underLoader } from "../../../store/requests/underLoader";
import type { AppDispatch, AppThunk, RootState } from "../../../store/store";
import { getBrandNameById } from "../../../utils/brands";
import { isSoldOut } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { toId } from "../../../utils/ids";
import { turnTaker } from "../../../utils/newest";
import { parseErrfromList, parseErrorMsg } from "../../../utils/text/messages";
import { changeBag } from "../../bag/state/bagQueue";
import { getCart } from "../../bag/state/cartOperation";
import type { CartItem } from "../../bag/state/cartRecords";
import type { Flow } from "./flows";
import { type Category, type CustomProduct, type Found, foundReader, type Option } from "./readers";
import { reportAdd, reportAdded, reportStep } from "./reports";

const slice = "Configurator";
const NO_STOCK = "SELECT OTHER OPTIONS! NOT ENOUGH STOCK";
/**
 * A reply with this message is answered with the general error, not with the one about stock.
 */
const NOT_ABOUT_STOCK = "User Id should be set to use personalization";
const NOT_RESTORED = "We couldn't restore your selection. Please choose again.";

export const stateOf = (flow: Flow) => (state: RootState) => state[flow.slice.name];

/** Begins a move. What it gives says whether that is still the newest, which alone may change the state. */
const takeTurn = turnTaker<Flow>();

/**
 * Mid blue and Button Down give Color_fq:Mid blue|Collar_fq:Button Down. A step without a facet
 * adds nothing to the query. For a line of the bag, a step's lineFacet is used where it has one.
 */
const getFilterQueryString = ({ steps }: Flow, choices: Option[], isLine = false) =>
  choices
    .flatMap(({ key }, at) => {
      const facet = (isLine && steps[at]?.lineFacet) || steps[at]?.facet;
      return facet ? `${facet}${PLP_CONSTANTS._FQ}:${key}` : [];
    })
    .join("|");

type Query = { shopId?: number; category?: Category; fp?: string };

/** What the engine has, or else what to tell the shopper. */
async function fetchCSProducts(dispatch: AppDispatch, { shopId, category, fp = "" }: Query) {
  const answer = await dispatch(
    runRequest<Found>({
      slice,
      thunk: "fetchCSProducts",
      reader: foundReader,
      call: () =>
        getProductsFromPlpEngine({
          ...category,
          brand: getBrandNameById(shopId),
          searchWord: "",
          pageNo: 1,
          fp,
          pageName: UIStrings.CUSTOMIZATION,
          sorting: "popular:asc",
          storeId: 0,
        }) as Promise<Reply<never> | null>,
    }),
  );
  // A failed reply that names any other reason is told as a lack of stock. With no reason at all,
  // the general message is used.
  const reason = parseErrorMsg(answer?.msg);
  return {
    found: answer?.success ? answer.results : undefined,
    failure: reason && reason !== NOT_ABOUT_STOCK ? NO_STOCK : UIStrings.MSG_SOMETHING_WENT_WRONG,
  };
}

async function wholeCatalogue(dispatch: AppDispatch, flow: Flow, shopId?: number) {
  const answer = await dispatch(
    runRequest<Category>({
      slice,
      thunk: "getCategoryInfoApi",
      reader: flow.categoryReader,
      call: () => flow.askCategory(shopId) as Promise<Reply<never> | null>,
    }),
  );
  const category = answer?.success ? answer.results : undefined;
  // The search needs the category, so it is skipped when that failed. Either failure makes the
  // whole result undefined.
  const found = category && (await fetchCSProducts(dispatch, { shopId, category })).found;
  return category && found && { category, found };
}

/**
 * Undefined if no size is chosen yet, if the product lacks it or if it is sold out.
 */
const sizeOf = ({ sizeStep }: Flow, { Sizes }: CustomProduct, choices: Option[]) =>
  Sizes.find((size) => size.Name === choices[sizeStep]?.key && !isSoldOut(size));

/** The product that the choices make, if it can be had in the chosen size. */
function productOf(flow: Flow, { products }: Found, choices: Option[]) {
  // Before a size is chosen, all products pass. Afterwards only those that have it in stock do.
  const inSize = products.filter((one) => !choices[flow.sizeStep] || sizeOf(flow, one, choices));
  return flow.productAmong(inSize, choices);
}

/** A line of the bag as choices again; nothing when it can't be made any more. */
async function editReverseCall(dispatch: AppDispatch, flow: Flow, line: CartItem, shopId?: number) {
  const choices = flow.choicesOf(line);
  // A line that lacks one of the choices can't be rebuilt, so no search is sent.
  if (choices.some(({ key }) => !key)) return;
  const category = flow.categoryOf(line);
  const fp = getFilterQueryString(flow, choices, true);
  const { found } = await fetchCSProducts(dispatch, { shopId, category, fp });
  const product = found && productOf(flow, found, choices);
  return found && product && { category, found, choices, product };
}

/** Starts anew: at the first step, or in the preview of a line that the bag has handed over. */
export const start =
  (flow: Flow): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { actions } = flow.slice;
    const isNewest = takeTurn(flow);
    const before = stateOf(flow)(getState());
    const line = before.productFromCart;
    // The line's own shop goes first, then the one from the last start, then the selected store.
    // The snapshot in before keeps the line although started removes it from the state.
    const shopId = toId(line?.id_shop) || before.shopId || getState().BrandReducer.selectedStoreId;
    dispatch(actions.started(shopId));
    // A fresh opening or a restart from a later step counts as a visit to the first step. Trying
    // again while still there isn't reported twice, and neither is the edit of a line.
    if (!line && (!before.shopId || before.step > 0)) reportStep(flow, 0);
    return dispatch(
      underLoader(async () => {
        // Both run side by side. The whole catalogue is wanted even for a restored line, so that
        // its first step can offer the other choices.
        const [restored, whole] = await Promise.all([
          line && editReverseCall(dispatch, flow, line, shopId),
          wholeCatalogue(dispatch, flow, shopId),
        ]);
        if (!isNewest()) return;
        if (line && !restored) showToast(NOT_RESTORED, "error");
        // If the catalogue failed but the line was restored, the line's category and products are
        // enough to go on.
        const { category, found } = whole ?? restored ?? {};
        if (!category || !found) return void dispatch(actions.failed());
        dispatch(actions.loaded({ category, found }));
        // The denims on offer must hold the restored one.
        if (restored) {
          const holdsIt = productOf(flow, found, restored.choices);
          // Comes after loaded, since it sets the step past the last choice and so opens the
          // preview.
          dispatch(actions.confirmed({ ...restored, found: holdsIt ? found : restored.found }));
        }
      }),
    );
  };

export const leave =
  (flow: Flow): AppThunk =>
  (dispatch) => {
    // Outdates any search still under way, so that its answer can't write into the cleared state.
    takeTurn(flow);
    dispatch(flow.slice.actions.clearAll());
  };

/** Searches under the loader. Nothing when that failed, which the shopper is told, or is outdated. */
const searchFor =
  (flow: Flow, choices: Option[]): AppThunk<Promise<Found | undefined>> =>
  async (dispatch, getState) => {
    const isNewest = takeTurn(flow);
    const { shopId, category } = stateOf(flow)(getState());
    const query = { shopId, category, fp: getFilterQueryString(flow, choices) };
    const { found, failure } = await dispatch(underLoader(() => fetchCSProducts(dispatch, query)));
    // An outdated search ends without a toast, as the shopper has already moved on.
    if (!isNewest()) return;
    if (!found) showToast(failure, "error");
    return found;
  };

/** Takes this step's pick and goes on, if there is such a product. Says whether it did. */
export const confirmStep =
  (flow: Flow): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { step, pick, overAllFilters: confirmed, found: held } = stateOf(flow)(getState());
    // With nothing tapped, the earlier choice stands. After a jump back to a confirmed Mid blue,
    // going on confirms Mid blue again.
    const choice = pick ?? confirmed[step];
    if (!choice) return false;
    // Later choices are left out of the search. The reducer decides whether they stay in the
    // state.
    const choices = [...confirmed.slice(0, step), choice];
    // A step without a facet sends no search, so the turn is taken here to outdate older moves in
    // that case too.
    takeTurn(flow);
    const found = flow.steps[step]?.facet ? await dispatch(searchFor(flow, choices)) : held;
    if (!found) return false;
    const product = productOf(flow, found, choices);
    if (!product) {
      showToast(NO_STOCK, "error");
      return false;
    }
    dispatch(flow.slice.actions.confirmed({ choices, product, found }));
    reportStep(flow, choices.length, product);
    return true;
  };

/** Goes to a step that has been confirmed. */
export const jumpTo =
  (flow: Flow, step: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { overAllFilters: choices, found: held, step: from } = stateOf(flow)(getState());
    // The preview has no choice of its own, so it can't be reached this way either.
    if (!choices[step]) return;
    takeTurn(flow);
    // Searches with the choices before this step only, so that it offers its alternatives again.
    // For step 0 the filter is empty.
    const found = flow.narrows ? await dispatch(searchFor(flow, choices.slice(0, step))) : held;
    if (!found) return;
    dispatch(flow.slice.actions.jumped({ step, found }));
    if (step !== from) reportStep(flow, step);
  };

/** Puts what the preview shows into the bag, as a line of its own. Says whether the bag took it. */
export const addToBagApi =
  (flow: Flow): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { shopId, step, product, overAllFilters } = stateOf(flow)(getState());
    const size = product && sizeOf(flow, product, overAllFilters);
    // Outside the preview, or without a size in stock, nothing is sent and no toast appears.
    if (step < flow.steps.length || !product || !size) return false;
    const isNewest = takeTurn(flow);
    const add = () =>
      getCart({
        cartOperation: API_CONSTANTS.ADD,
        productId: product.ProductID,
        productAttributeId: size.ID,
        chi: product.DefaultCategoryID,
        page: flow.page,
        buyNow: 0,
        personalization: UIStrings.CUSTOM_SELECTION,
      });
    const answer = await dispatch(underLoader(() => changeBag(add)));
    // Reported whether or not the bag took it. The report further down is for success alone.
    reportAdd(flow, product);
    if (!answer?.success) {
      showToast(parseErrfromList(answer?.msg), "error");
      return false;
    }
    reportAdded(flow, product, size.Name, shopId);
    // If the shopper has moved on, the flag is left alone, but the result is still true because
    // the bag has the line.
    if (isNewest()) dispatch(flow.slice.actions.added());
    return true;
  };
