import { useState } from "react";
import { adobeClickAddCart } from "../../analytics/pages/clicks";
import { dispatch, getState } from "../../store/holder";
import { underLoader } from "../../store/requests/underLoader";
import { getCartCountAPI } from "../../store/session/cart";
import { showLoginModal } from "../../store/signIn/loginSlice";
import type { ProductRecord, ProductSize } from "../../utils/catalogue/product";
import { showToast } from "../../utils/device/toast";
import { parseErrfromList } from "../../utils/text/messages";
import { useOnce } from "../../utils/useOnce";
import { isProfileReady } from "../bag/state/checkout";
import { readCart } from "../payment/state/purchase";
import { resetPaymentSlices } from "../payment/state/purchaseSlice";
import { type AddressInfo, getInitData } from "./buyNowAddress";

/**
 * The way from BUY NOW to its sheet: sign-in, profile, the adding, the address. `add` puts the product into the cart
 * as the one that is bought at once, and says whether it is there.
 */
export function useBuyNow(pdpData: ProductRecord, add: (size: ProductSize) => Promise<boolean>) {
  const [once] = useOnce();
  const [modalVisible, setModalVisible] = useState(false);
  const [addressInfo, setAddressInfo] = useState<AddressInfo>();

  /** `defaultAddressId`: what the address form has just saved, with its pin on the map confirmed. */
  const updateBuyNow = (isOpen: boolean, defaultAddressId?: number | string) => {
    if (defaultAddressId)
      setAddressInfo((info) => info && { ...info, defaultAddressId, showMap: false });
    setModalVisible(isOpen);
    if (!isOpen) getCartCountAPI();
  };

  const buy = async (size: ProductSize) => {
    dispatch(resetPaymentSlices());
    if (!(await isProfileReady()) || !(await add(size))) return;
    const cart = await readCart(1);
    if (!cart?.success) return showToast(parseErrfromList(cart?.msg), "error");
    await getInitData({ cart, openSheet: updateBuyNow, setAddressInfo });
  };

  const handleBuyNowClick = (size: ProductSize) => {
    adobeClickAddCart(true, size, pdpData);
    const doAction = () => once(() => dispatch(underLoader(() => buy(size))));
    if (getState().CoreUserReducer.isLoggedIn) doAction();
    else dispatch(showLoginModal({ page: "pdp", doAction }));
  };

  /** What `BuyNow` takes; nothing while it is closed. */
  const sheet =
    modalVisible && addressInfo
      ? { pdpData, addressInfo, setModalVisibility: updateBuyNow }
      : undefined;
  return { handleBuyNowClick, sheet };
}
