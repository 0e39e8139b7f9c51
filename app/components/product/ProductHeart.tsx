import { type ComponentProps, useRef } from "react";
import { useSelector } from "react-redux";
import { adobeClickWishlist } from "../../analytics/pages/clicks";
import { setUpdateWishlist } from "../../screens/wishlist/state/productWishlistSlice";
import { addWishlistApi, deleteFromWishlistApi } from "../../screens/wishlist/state/wishlistCalls";
import { useAppDispatch } from "../../store/accessors";
import { showLoginModal } from "../../store/signIn/loginSlice";
import type { AppThunk, RootState } from "../../store/store";
import { useAppTheme } from "../../theme/brandTheme";
import type { ProductRecord } from "../../utils/catalogue/product";
import { WishlistButton } from "./WishlistButton";

type Wish = {
  /** The shop to buy from when the product doesn't name its own. */
  brandShopId?: number | string;
  from?: string;
  onAdded?: () => void;
  /** Reports the wish before it is sent, in place of the usual report of its success. */
  report?: (isAdded: boolean) => void;
  /** The same once it has succeeded. */
  reportDone?: (isAdded: boolean) => void;
};

const toggleWish =
  (
    product: ProductRecord,
    isWished: boolean,
    { brandShopId, from, onAdded, report, reportDone }: Wish,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { ProductID: productId = "" } = product;
    const { customerId } = getState().CoreUserReducer;
    report?.(!isWished);
    const answer = await dispatch(
      isWished
        ? deleteFromWishlistApi({ customerId, productId, product })
        : addWishlistApi({
            product,
            customerId,
            brandShopId: product.ShopID ?? brandShopId ?? product.id_shop,
            productId,
            productName: product.Name,
            genderId: product.GenderID,
            categoryId: product.DefaultCategoryID,
            sellingPrice: product.SellingPrice,
            from,
          }),
    );
    if (!answer?.success) return;
    if (!isWished) {
      // The back end had it already, wished on another device.
      if (!getState().ProductWishlistReducer.productWishList[productId])
        dispatch(setUpdateWishlist({ ProductID: productId }));
      onAdded?.();
    }
    reportDone?.(!isWished);
    if (report || reportDone) return;
    adobeClickWishlist(!isWished, product, { name: getState().CoreReducers.currentRouteName });
  };

type Props = Omit<ComponentProps<typeof WishlistButton>, "isActive" | "onStatucChange" | "from"> &
  Wish & {
    product: ProductRecord;
    /** Closes the modal that the card lies in, before the login prompt opens. */
    closeModal?: () => void;
    /** The page that the login prompt reports. */
    page?: string;
    /** Run at each press. */
    onPress?: () => void;
  };

/** The heart of a card: it follows the shopper's wishlist, and changes it once they are signed in. */
export function ProductHeart({
  product,
  brandShopId,
  from,
  onAdded,
  report,
  reportDone,
  closeModal,
  page,
  onPress,
  ...button
}: Props) {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const isLoggedIn = useSelector((state: RootState) => state.CoreUserReducer.isLoggedIn);
  const isWished = useSelector(
    (state: RootState) => !!state.ProductWishlistReducer.productWishList[product.ProductID ?? ""],
  );
  // The product whose wish is being changed. No mere flag: long lists reuse a card for other products.
  const changing = useRef<ProductRecord["ProductID"]>(undefined);
  const toggle = async () => {
    changing.current = product.ProductID;
    const wish = { brandShopId, from, onAdded, report, reportDone };
    await dispatch(toggleWish(product, isWished, wish)).finally(() => {
      changing.current = undefined;
    });
  };
  const press = () => {
    if (changing.current && changing.current === product.ProductID) return;
    onPress?.();
    if (isLoggedIn) return toggle();
    closeModal?.();
    dispatch(showLoginModal({ page, doAction: toggle }));
  };
  return (
    <WishlistButton
      defaultColor={colors.btnWhishlistDefault}
      activeColor={colors.btnWhishlistActive}
      {...button}
      isActive={isWished}
      onStatucChange={press}
    />
  );
}
