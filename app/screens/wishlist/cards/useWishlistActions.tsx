/*
 * Gives wishlist screens their actions for adding to the bag and for removal, plus the size sheet
 * to draw. Adding only remembers the entry and opens the sheet; the request is sent once a size is
 * chosen there. Removal sends its request at once and marks the entry as leaving until the answer
 * comes. A caller must render the returned sheet, or adding shows nothing.
 */
import { useState } from "react";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { underLoader } from "../../../store/requests/underLoader";
import type { ProductRecord, ProductSize } from "../../../utils/catalogue/product";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { addToCartApi, isAtLimit } from "../../bag/state/addToCart";
import { monogramOf } from "../../bag/state/cartOperation";
import { WishlistAddBagSizeModal } from "../../productPage/notify/WishlistAddBagSizeModal";
import type { Id, WishlistItem } from "../state/productWishlistSlice";
import { deleteFromWishlistApi } from "../state/wishlistCalls";
import { wishedProduct } from "./entry";

/** The two ways out of the wishlist, into the bag and away, with the sheet that asks for the size. */
export function useWishlistActions(from?: "wishlist") {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  // Stays set after the sheet closes, so the sheet remains mounted and isAsking alone hides it.
  const [chosen, setChosen] = useState<WishlistItem>();
  const [isAsking, setAsking] = useState(false);
  const [leaving, setLeaving] = useState<readonly Id[]>([]);

  async function addInSize(productData: ProductRecord, sizeData: ProductSize) {
    // Reads the store at the moment of choice, not the values of the last render.
    if (isAtLimit(getState(), productData, sizeData)) {
      return showToast(UIStrings.CART_QUANTITY_EXCEEDED_ERROR, "error");
    }
    const addition = addToCartApi({
      productData,
      sizeData,
      ...monogramOf(chosen ?? {}),
      parentCategoryName: productData.ParentCategoryName,
      shopid: productData.ShopID,
      page: "wishlist",
      from,
    });
    const answer = await dispatch(underLoader(() => dispatch(addition)));
    if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
  }

  return {
    addToBag(entry: WishlistItem) {
      setChosen(entry);
      setAsking(true);
    },
    async remove(product: WishlistItem) {
      const productId = product.id_product;
      // Several removals can overlap, so each update starts from the latest list: with 7 and 9
      // leaving, the end of 7 keeps 9.
      setLeaving((ids) => [...ids, productId]);
      const answer = await dispatch(deleteFromWishlistApi({ customerId, productId, product }));
      // Runs after a refusal too, which makes the card usable again.
      setLeaving((ids) => ids.filter((id) => id !== productId));
      if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
    },
    isLeaving: ({ id_product }: WishlistItem) => leaving.includes(id_product),
    sizeSheet: chosen && (
      <WishlistAddBagSizeModal
        visibility={isAsking}
        onChangeVisibility={setAsking}
        productData={wishedProduct(chosen)}
        onSizeSelected={addInSize}
      />
    ),
  };
}
