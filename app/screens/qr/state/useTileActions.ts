/*
 * Maps each tile's action to what a press does: scroll within the page, open another screen, show
 * a service, or leave for chat and survey. The handlers take their data from the page and the
 * store, and hand back to the overlay what it must show itself. The way through returns and
 * exchanges is the long one, as it looks for a matching order first and falls back on the general
 * text.
 */
import { useNavigation } from "@react-navigation/native";
import { UIStrings } from "../../../config/uiStrings";
import { pushPDPScreen } from "../../../navigation/openers";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { useAppDispatch, useCoreUserState, usePDPState } from "../../../store/accessors";
import { underLoader } from "../../../store/requests/underLoader";
import { openWebPage } from "../../../utils/device/contact";
import { showToast } from "../../../utils/device/toast";
import { useOnce } from "../../../utils/useOnce";
import { openChatBot } from "../../help/chat/openChatBot";
import { orderProduct } from "../../orders/state/listCalls";
import { type Position, usePage } from "../../productPage/page";
import { setPdpVisibility } from "../../productPage/state/pdpSlice";
import type { Action, Tile } from "../tiles";

/** The details have unfolded or folded by then, and the page has its new length. */
const SCROLL_AFTER = 100;

/**
 * showService must cope with the tiles of two actions, modal and returnExchange, and both carry a
 * service in the list of tiles.
 */
type Overlay = { isUnknown: boolean; showService: (tile: Tile) => void; onLoyalty: () => void };

/** The garment's brand asks the shopper to wait, and the tiles can be pressed meanwhile. */
export const loaderOf = (brandshopid: number) => ({ type: "nonmodal", brandshopid }) as const;

/** What each tile does. */
export function useTileActions({
  isUnknown,
  showService,
  onLoyalty,
}: Overlay): Record<Action, (tile: Tile) => unknown> {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { pdpData, brandShopId, scrollTo } = usePage();
  const { surveyurl } = usePDPState();
  const { customerId, cartId } = useCoreUserState();
  const [once] = useOnce();
  // Without product data the id is 0, so the handlers that pass it on get a number in any case.
  const productId = pdpData.ProductID ?? 0;

  // The details are unfolded for their own position and folded for the other, which moves
  // everything below them. Scrolling at once would aim at the old layout, so it waits until the
  // page has settled.
  const goTo = (position: Position) => {
    dispatch(setPdpVisibility(position === "pdpDetailsPosition"));
    setTimeout(() => scrollTo(position), SCROLL_AFTER);
  };

  const actionReturnExchange = async (tile: Tile) => {
    // Asks with the first size of the product; without sizes the attribute id is undefined.
    const query = { customerId, cartId, productId, productAttributeId: pdpData.Sizes?.[0]?.ID };
    const answer = await dispatch(
      underLoader(() => dispatch(orderProduct(query)), loaderOf(brandShopId)),
    );
    const lines = answer?.success ? answer.results : undefined;
    // Takes the first order line that can be exchanged or returned: if the first allows neither
    // and the second can be returned, the second is opened.
    const line = lines?.find(
      ({ exchangeenabled, isReturnable }) => exchangeenabled || isReturnable,
    );
    // A failed call, no answer and no suitable line all end here, with the general text on returns
    // instead of an error.
    if (!line) return showService(tile);
    NavigationService.navigate(navigation, ROUTE_NAMES.MY_ORDER, {
      orderId: String(line.OrderId),
      from: ROUTE_NAMES.PDP,
    });
  };

  // The Record type makes the compiler ask for a handler when a new Action is added.
  return {
    viewPdpDetails: () => goTo("pdpDetailsPosition"),
    viewSocialMedia: () => goTo("viewSocialMediaPosition"),
    viewSimilar: () => pushPDPScreen(navigation, productId, brandShopId, "", {}, false, true),
    viewloyalty: onLoyalty,
    modal: showService,
    // An unknown product has no order to look for, so the service text is shown without a call.
    returnExchange: (tile) =>
      isUnknown ? showService(tile) : once(() => actionReturnExchange(tile)),
    chatbot: () => openChatBot(ROUTE_NAMES.PDP),
    // A falsy result from openWebPage means that the survey didn't open, and the toast says so.
    feedback: async () =>
      (await openWebPage(surveyurl)) || showToast(UIStrings.SOMETHIN_WENT_GRONG, "error"),
  };
}
