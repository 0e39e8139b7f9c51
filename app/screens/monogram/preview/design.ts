import { createContext, useContext } from "react";
import type { AppThunk } from "../../../store/store";
import { bagSettled } from "../../bag/state/bagQueue";
import { addToBag, type Purchase } from "../../productPage/buy/useAddToBag";
import { getMonogramCartImageUpload, getMonogramProdImageUpload } from "../state/imageUploads";
import { monogramRequestFields, type PreviewParams, rowFor } from "./fields";

/** The fields wait for the upload of the picture. After a failure they try it once more, then go without. */
function storedWith(upload: typeof getMonogramCartImageUpload, params: PreviewParams) {
  const send = () => upload(params.pdpData, params.previewImageOutputData);
  let stored: ReturnType<typeof send> | undefined;
  const start = () => {
    stored ??= send();
    return stored;
  };
  const fields = async () => {
    if (!(await start())) stored = send();
    return monogramRequestFields(params, (await stored) ?? "");
  };
  return { start, fields };
}

/** One design, with the copies of its picture that the back end keeps. */
export const designOf = (params: PreviewParams) => ({
  params,
  forWishlist: storedWith(getMonogramProdImageUpload, params),
  forBag: storedWith(getMonogramCartImageUpload, params),
});
type ShownDesign = ReturnType<typeof designOf>;

export const DesignContext = createContext<ShownDesign | undefined>(undefined);

export function useDesign() {
  const design = useContext(DesignContext);
  if (!design) throw new Error("Only sections of the preview know its design");
  return design;
}

/** Puts the product into the bag with the design, or gives the design to its row there. Buy now changes no row. */
export const _onAdd =
  ({ params, forBag }: ShownDesign, purchase: Purchase): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const [design] = await Promise.all([forBag.fields(), bagSettled()]);
    const rows = purchase.buyNow ? [] : getState().CartReducers.cartData[0]?.products;
    const { row, hasDesign } = rowFor(rows, params, purchase.size.Name);
    if (hasDesign) return true;
    const monogramValues = {
      initials: design.monogramInitials,
      fontStyle: design.monogramFont,
      fontcolor: design.monogramColor,
      monogramstyle: design.monogramStyle,
      placement: design.monogramPlacement,
    };
    const pdpData = { ...purchase.pdpData, monogramValues };
    const update = row && {
      cartOperation: "update" as const,
      oldAttributeId: purchase.pdpData.ProductID, // the product, as when it is added
      id_cart_product: row.id_cart_product,
      quantity: row.quantity,
    };
    const fields = { ...design, ...update };
    return dispatch(addToBag({ ...purchase, pdpData, fields, reported: { addToCart: 1 } }));
  };
