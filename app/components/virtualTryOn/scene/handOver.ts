/*
 * Turns the scene's props and the current outfit into the handlers and flags for its bag and
 * wishlist controls. The floating actions report to the opener through logEvent, while the heart
 * and the cart button log through the service. The wishlist payload is built once per call and
 * held by the handlers, so call this again whenever the outfit or the props change.
 */
import { reporterOf, type SceneProps } from "../sceneProps";
import { bagPayload, isOnSale, type Outfit, wishlistPayload } from "../state/outfit";
import { callLogEventTNB } from "../state/service";
import { vtrConfig } from "../vtrConfig";
import type { FloatingAction } from "./FloatingActions";

type Hooks = { onAdd: () => void; onSoldOut: () => void };

/** The ways in which the product goes to the opener's bag and wishlist. The scene stays open. */
export function handOver(
  props: SceneProps,
  outfit: Outfit | undefined,
  { onAdd, onSoldOut }: Hooks,
) {
  const { uuid, styleid } = props;
  const report = reporterOf(props);
  const wish = wishlistPayload(outfit, styleid);

  const add_to_bag: FloatingAction = {
    text: "ADD TO BAG ",
    icon: "IC_BAG",
    onPress() {
      // Copies the wishlist payload with its recommended sizes emptied; the shared object must
      // stay whole for the wishlist handlers.
      const payload = { ...wish, recommendedSizes: {} };
      // A size that is not on sale never reaches the opener's bag, yet the click is still reported
      // and onAdd still runs, after onSoldOut.
      if (isOnSale(wish.selectedItem, props.available_sizes)) props.addToBag?.(payload);
      else onSoldOut();
      report("ADD_TO_BAG_CLICK", JSON.stringify(payload));
      onAdd();
    },
  };
  const add_to_wishlist: FloatingAction = {
    text: "ADD TO WISHLIST",
    icon: "IC_HEART",
    onPress() {
      report("ADD_TO_WISHLIST_CLICK", JSON.stringify(wish));
      props.addToWishList?.(wish);
    },
  };
  const go_to_wishlist: FloatingAction = {
    text: "GO TO WISHLIST",
    icon: "IC_HEART_FILLED",
    onPress() {
      report("GO_TO_WISHLIST_CLICK");
      props.goToWishlist?.();
    },
  };

  return {
    actions: [
      ...(props.addToBagDisabled ? [] : [add_to_bag]),
      props.isWishlisted ? go_to_wishlist : add_to_wishlist,
    ],
    isWished: props.addToWishListCallback === "success" || !!props.available_in_wishlist,
    onHeartPress() {
      props.addToWishList?.(wish);
      callLogEventTNB(uuid, vtrConfig.ADD_TO_WISHLIST, styleid);
    },
    performCartAction() {
      // A product already in the bag turns the button into a way there, with nothing added, logged
      // or passed to onAdd.
      if (props.addToBagCallback === "success" || props.available_in_bag) return props.goToBag?.();
      props.addToBag?.(bagPayload(outfit, styleid));
      callLogEventTNB(uuid, vtrConfig.ADD_TO_BAG, styleid);
      onAdd();
    },
  };
}
