/*
 * Toggles a whole look in the wishlist with one button. The store says whether all its products
 * are wished, and that answer picks the label, the icon and whether a press adds or removes. A
 * customer who isn't signed in gets the login modal first, with the adding as its follow-up
 * action. While a change runs, the button is disabled.
 */
import { useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { useSelector } from "react-redux";
import { Icon } from "../../../components/media/Icon";
import { Label } from "../../../components/texts/Label";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { underLoader } from "../../../store/requests/underLoader";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import type { RootState } from "../../../store/store";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { getWishlistHomeApi } from "../../wishlist/state/wishlistCalls";
import type { BrandLook } from "../brandLooks";
import { updateWishlistData } from "../state/lookCalls";

type Props = { products: readonly ProductRecord[]; look: BrandLook["wish"] };

/** Wishes all products of a look, or takes them all out again. */
export function WishLookButton({ products, look }: Props) {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const { isLoggedIn } = useCoreUserState();
  // The length check matters because every() is true for an empty list, which would show a look
  // without products as wished.
  const isWishlistAdded = useSelector(
    ({ ProductWishlistReducer: { productWishList } }: RootState) =>
      products.length > 0 && products.every(({ ProductID = "" }) => productWishList[ProductID]),
  );
  const [wasPressed, setPressed] = useState(false);
  const [isBusy, setBusy] = useState(false);

  // Both ways wait for the work to end before the button is freed; a quiet brand just goes without
  // the shared loader.
  async function run(work: () => Promise<void>) {
    setBusy(true);
    await (look.isQuiet ? work() : dispatch(underLoader(work)));
    setBusy(false);
  }
  // What the customer wishes already is known only after the sign-in.
  async function addAfterSignIn() {
    // Must finish before the update, which compares the products with the wishlist in the store.
    // The customer id is read from the store at this moment, since values from the render before
    // the sign-in would be out of date.
    await dispatch(getWishlistHomeApi(getState().CoreUserReducer.customerId));
    // The false is fixed: after a sign-in the look is only ever added. If all of it is wished
    // already, the update ends without a call.
    await dispatch(updateWishlistData(false, products));
  }
  function press() {
    if (!isLoggedIn) return dispatch(showLoginModal({ doAction: () => run(addAfterSignIn) }));
    setPressed(true);
    // The flag is the one from the render that was pressed: a partly wished look is completed, a
    // fully wished one is removed.
    run(() => dispatch(updateWishlistData(isWishlistAdded, products)));
  }

  // A look that was already wished on opening keeps the unfilled style until the button is
  // pressed, unless the brand fills it at once.
  const filled = isWishlistAdded && (wasPressed || look.filled?.atOnce) ? look.filled : undefined;
  // The ink of the filled state comes first, then the brand's heart colour, then the theme's.
  const heart = isWishlistAdded
    ? (filled?.ink ?? look.heart?.on ?? colors.btnWhishlistActive)
    : (look.heart?.off ?? colors.btnWhishlistDefault);
  const disabled = isBusy || products.length === 0;
  // Later styles win, so the underlay of a press covers the filled background.
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [
        styles.row,
        look.box,
        filled && { backgroundColor: filled.color },
        pressed && (look.underlay ? { backgroundColor: look.underlay } : styles.faded),
        disabled && styles.faded,
      ]}
    >
      <Icon name={isWishlistAdded ? "IC_HEART_FILLED" : "IC_HEART"} color={heart} />
      <Label style={[look.label, !!filled?.ink && { color: filled.ink }]}>
        {isWishlistAdded ? UIStrings.REMOVE_WISHLIST : UIStrings.WISHLIST_LOOKBOOK}
      </Label>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 44,
    margin: 14,
    marginBottom: 6,
    borderWidth: 1,
    borderColor: themeColors.black,
  },
  faded: { opacity: 0.6 },
});
