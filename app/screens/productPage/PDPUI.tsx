import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from "react";
import { KeyboardAvoidingView, ScrollView } from "react-native";
import { AudioPlayer } from "../../components/AudioPlayer";
import { DragDownModal } from "../../components/DragDownModal";
import { errScreen } from "../../components/ErrScreen";
import { lazyWidget } from "../../components/lazyWidget";
import { BrandConstants } from "../../config/brandConstants";
import { CdnPaths } from "../../config/cdnPaths";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { useAppDispatch, usePDPState, useRootLoaderState } from "../../store/accessors";
import { usePdpTheme } from "../../theme/brandTheme";
import { themeStyles } from "../../theme/themeStyles";
import { getBrandKeyById } from "../../utils/brands";
import { showCricketItems } from "../../utils/screens";
import { useBuyNow } from "../buyNow/useBuyNow";
import { PromotionHeadline } from "../home/PromotionHeadline";
import { HyperlocalStore } from "../location/storeMode/HyperlocalStore";
import { AddToBagPopUp } from "./buy/AddToBagPopUp";
import { PDPHlOutOfStockToast } from "./buy/PDPHlOutOfStockToast";
import { StickyFooter } from "./buy/StickyFooter";
import { addToBag, useAddToBag } from "./buy/useAddToBag";
import { PageSkeleton } from "./PageSkeleton";
import { ORDINARY, PageContext, type ProductPage } from "./page";
import { getRecommendationApi, productCouponEligibileApi } from "./productCalls";
import { useProductReports } from "./reports";
import { type PageVariant, PDPProvider } from "./sections";
import { usePositions } from "./usePositions";
import type { PdpRouteParams } from "./useProductPage";

type Id = number | string;

const { cdn, audioSubPath } = CdnPaths;
const CHEERS = `${cdn}${audioSubPath}NQ_Cricket/cheers_sound.wav`;

const BuyNow = lazyWidget(() => import("../buyNow/BuyNow"), "BuyNow");

type Later = { brandShopId: number; storeId?: Id; visit: number; isWanted: boolean };

/** What lies far down is loaded when the shopper begins to scroll, or at once when they came for it. */
function useLaterParts({ brandShopId, storeId, visit, isWanted }: Later) {
  const dispatch = useAppDispatch();
  const { ProductID: productId } = usePDPState().pdpData;
  const asked = useRef(0);
  const ask = () => {
    if (asked.current === visit || !productId) return;
    asked.current = visit;
    const brandName = getBrandKeyById(brandShopId);
    dispatch(productCouponEligibileApi({ productId, brandId: brandShopId, brandName }));
    dispatch(getRecommendationApi({ productId, storeId, brandShopId }));
  };
  const askAtOnce = useEffectEvent(ask);
  useEffect(() => {
    if (isWanted && productId) askAtOnce();
  }, [isWanted, productId]);
  return ask;
}

function DeliverySheet() {
  const { deliveryOpts } = useRootLoaderState();
  if (!deliveryOpts) return null;
  const [title, context] =
    deliveryOpts === UIStrings.FREE_DELIVERY
      ? [UIStrings.FREE_DELIVERY_DETAILS, UIStrings.FREE_DELIVERY_ANS]
      : [UIStrings.RETURN_EX, UIStrings.RETURN_EXCHANGE_ANS];
  return <DragDownModal visible title={title} context={context} />;
}

type Props = {
  params: PdpRouteParams;
  brandShopId: number;
  storeId: Id | undefined;
  visit: number;
  refresh: () => void;
};

/** Where the product would go. */
type Place = { pdpPostCode?: Id; isExpressReached: boolean };

/** The product on show, around one scroll view. It begins anew for each product. */
export function PDPUI({ params, brandShopId, storeId, visit, refresh }: Props) {
  const { urlParams, isQrProduct = false, isScrollToSimilar = false } = params;
  const { pdpData, pdpError, errorMessage, productSize, isLoading, selectedPdpApp } = usePDPState();
  const { colors } = usePdpTheme();
  const { scrollViewRef, positions, measure, scrollTo } = usePositions();
  const [{ pdpPostCode, isExpressReached }, setPlace] = useState<Place>({ isExpressReached: true });
  const bag = useAddToBag({ pdpData, storeId, pdpPostCode });
  const dispatch = useAppDispatch();
  const buyNow = useBuyNow(pdpData, (size) =>
    dispatch(addToBag({ pdpData, size, storeId, pdpPostCode, buyNow: 1 })),
  );
  const sound = useRef<ComponentRef<typeof AudioPlayer>>(null);
  const hasSound =
    showCricketItems && !isQrProduct && selectedPdpApp === BrandConstants.BRAND_KEY_NORQUAY;
  const isWanted = isScrollToSimilar;
  const loadLaterParts = useLaterParts({ brandShopId, storeId, visit, isWanted });
  useProductReports({ urlParams, isQrProduct });

  const { viewSimilarPosition } = positions;
  const scrollToSimilar = useEffectEvent(() => scrollTo("viewSimilarPosition"));
  useEffect(() => {
    if (isScrollToSimilar && viewSimilarPosition) scrollToSimilar();
  }, [isScrollToSimilar, viewSimilarPosition]);

  const setplayBackgroundAudio = () => sound.current?.onPlay();
  const page: ProductPage = {
    pdpData,
    brandShopId,
    storeId,
    isQrProduct,
    options: ORDINARY,
    visit,
    _onAddtoBag: (size) => {
      setplayBackgroundAudio();
      bag.add(size);
    },
    _onChangePostCode: (postcode, isReached) =>
      setPlace({ pdpPostCode: postcode, isExpressReached: isReached }),
    isExpressReached,
    setplayBackgroundAudio,
    positions,
    measure,
    scrollTo,
  };
  const variant: PageVariant = isQrProduct ? (pdpError ? "unknown" : "scanned") : "ordinary";
  const hasFailed = !!errorMessage && !isQrProduct && productSize.length === 0;
  const isThere = !!pdpData.ProductID || variant === "unknown";
  return (
    <PageContext value={page}>
      <KeyboardAvoidingView behavior="padding" style={themeStyles.flex}>
        <PromotionHeadline />
        <ScrollView
          ref={scrollViewRef}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={400}
          onScroll={loadLaterParts}
          style={{ backgroundColor: colors.homepageBackground }}
        >
          {!isQrProduct && <HyperlocalStore shopId={brandShopId} />}
          {hasFailed ? (
            errScreen(refresh)
          ) : isThere ? (
            <PDPProvider variant={variant} />
          ) : (
            <PageSkeleton />
          )}
        </ScrollView>
        {!hasFailed && !isQrProduct && (
          <>
            <StickyFooter isBusy={bag.isBusy} onBuyNow={buyNow.handleBuyNowClick} />
            {!isLoading && <PDPHlOutOfStockToast isHyperlocalMode={storeId !== undefined} />}
          </>
        )}
        <AddToBagPopUp {...bag.bnPopUp} />
        {buyNow.sheet && <BuyNow {...buyNow.sheet} />}
        <DeliverySheet />
        {hasSound && (
          <AudioPlayer
            ref={sound}
            uri={CHEERS}
            brandName={BrandConstants.BRAND_KEY_NORQUAY}
            screenName={ROUTE_NAMES.PDP}
          />
        )}
      </KeyboardAvoidingView>
    </PageContext>
  );
}
