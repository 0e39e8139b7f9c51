/*
 * Runs the wishlist button from press to report. A press goes through the sign-in if needed, then
 * waits for the design's fields, sends the product, and ends in an error toast or an analytics
 * click. Whether the product is on the list is read by one selector, used both for the label and
 * at the moment of sending.
 */
import { useSelector } from "react-redux";
import { adobeClickWishlist } from "../../../analytics/pages/clicks";
import { dispatch, getState } from "../../../store/holder";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import type { RootState } from "../../../store/store";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { useOnce } from "../../../utils/useOnce";
import { usePage } from "../../productPage/page";
import { addWishlistApi, isAlreadyWished } from "../../wishlist/state/wishlistCalls";
import type { MonogramFields } from "../preview/fields";

/** Puts the page's product on the wishlist or updates it there, with a design if there is one. Guests sign in first. */
export function useWish(design?: () => Promise<MonogramFields>) {
  const { pdpData: product, brandShopId } = usePage();
  const [once, isBusy] = useOnce();
  const isOnList = ({ ProductWishlistReducer }: RootState) =>
    !!ProductWishlistReducer.productWishList[product.ProductID ?? ""];
  const isWished = useSelector(isOnList);

  const updateWishlist = async () => {
    // With a design this can wait for the upload of its picture. Without one the fields are
    // undefined, and spreading them below adds nothing.
    const fields = await design?.();
    // The customer id is read at each send, so someone who has just signed in is sent with the new
    // id and not with that of the render before.
    const send = (alreadyWishlisted: boolean) =>
      dispatch(
        addWishlistApi({
          product,
          customerId: getState().CoreUserReducer.customerId,
          brandShopId,
          productId: product.ProductID,
          productName: product.Name,
          genderId: product.GenderID,
          categoryId: product.DefaultCategoryID,
          sellingPrice: product.SellingPrice,
          ...fields,
          alreadyWishlisted,
        }),
      );
    // Read from the store again, because `isWished` belongs to the render in which the button was
    // pressed and may be outdated after the sign-in or the upload.
    const wasWished = isOnList(getState());
    let answer = await send(wasWished);
    // It was wished before, which the app may not know right after the sign-in. Only an update changes the design.
    if (!wasWished && answer?.success && isAlreadyWished(answer)) answer = await send(true);
    if (!answer?.success) return showToast(parseErrfromList(answer?.msg), "error");
    adobeClickWishlist(!wasWished, product, { name: getState().CoreReducers.currentRouteName });
  };
  const onWishlistClick = () => {
    // The same closure serves both branches: a signed-in user runs it at once, a guest's is handed
    // to the login dialog.
    const doAction = () => void once(updateWishlist);
    if (getState().CoreUserReducer.isLoggedIn) doAction();
    else dispatch(showLoginModal({ page: "pdp", doAction }));
  };
  const label = isWished ? "UPDATE WISHLIST" : "ADD TO WISHLIST";
  return { isWished, isBusy, label, onWishlistClick };
}
