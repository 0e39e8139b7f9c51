/*
 * Fetches products like a given one and keeps them with the state of the sheet that shows them.
 * `open` sends the request through the store, stores the result and shows the sheet; `close`
 * reports the click and hides it. The owner must render the returned `sheet` for `open` to show
 * anything.
 */
import { useState } from "react";
import { buttonClick } from "../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { recommendationDataEngineApi } from "../../api/engine";
import { BrandConstants } from "../../config/brandConstants";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch } from "../../store/accessors";
import { runRequest } from "../../store/requests/request";
import { getBrandNameAndShopIdForSimilarProduct } from "../../utils/brands";
import type { ProductRecord } from "../../utils/catalogue/product";
import {
  createWidgetObject,
  getRecommendationData,
  getRecommendationProductListData,
  type RecomWidget,
} from "../../utils/catalogue/recommendations";
import { showToast } from "../../utils/device/toast";
import { NoResultTitle } from "../loading/NoResultTitle";
import { ModalView } from "../overlays/ModalView";
import { SimilarProducts } from "./SimilarProducts";

const NOTHING_SIMILAR = {
  title: UIStrings.SORRY,
  contentText: UIStrings.SIMILAR_PRODUCT_NO_PRODUCT_FOUND,
};

/** The sheet with products like a given one, for whoever has a button that opens it. */
export function useSimilarSheet({ from }: { from?: string } = {}) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  // Undefined until the first answer, and so is the sheet. It outlasts closing, after which the
  // modal stays rendered with `visibility` false.
  const [similar, setSimilar] = useState<RecomWidget>();
  // The shop of the product last asked about. It decides the look of the sheet, whichever brand is
  // selected in the app.
  const [shop, setShop] = useState(0);

  /** Gives what the sheet shows; nothing when no answer came. */
  async function open({ ProductID: productId, ShopID: shopId = 0 }: ProductRecord) {
    const { brandName: brand } = getBrandNameAndShopIdForSimilarProduct(shopId);
    const answer = await dispatch(
      runRequest({
        slice: "SimilarIcon",
        thunk: "recommendationDataEngineApi",
        loader: { type: "nonmodal" },
        call: () =>
          recommendationDataEngineApi({ productId, brand, pageName: "similarProducts", shopId }),
      }),
    );
    // `void` turns the toast's result into undefined, which tells the caller that there was no
    // answer. The state is left as it was.
    if (!answer) return void showToast();
    const found = getRecommendationData(createWidgetObject(answer.results));
    // An empty result is stored too: the sheet then opens with the "nothing found" text.
    setSimilar(found);
    setShop(Number(shopId));
    setOpen(true);
    // Read from `found`, because `similar` keeps its old value in this call until the next render.
    return getRecommendationProductListData(found);
  }
  function close() {
    // A call while the sheet is shut must not report a click on its close button.
    if (!isOpen) return;
    const page = ADOBE_PAGE_NAME.SIMILAR_PRODUCTS;
    buttonClick("close-similar products", page, ADOBE_PAGE_CHANNEL.PRODUCT, {});
    setOpen(false);
  }

  // Most of a list's cards are never asked, and need no sheet.
  const sheet = similar && (
    <ModalView title={UIStrings.SIMILAR_PRODUCT} visibility={isOpen} onChangeVisibility={close}>
      {getRecommendationProductListData(similar).length === 0 ? (
        <NoResultTitle componentData={NOTHING_SIMILAR} />
      ) : (
        <SimilarProducts
          isHorizontal
          similarProducts={similar}
          brand={BrandConstants.BRAND_ID_MAPPING[shop]}
          similarProductModalClose={close}
          from={from}
        />
      )}
    </ModalView>
  );
  return { open, close, sheet };
}
