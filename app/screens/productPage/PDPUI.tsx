import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from "react";
import { KeyboardAvoidingView, ScrollView, StyleSheet } from "react-native";
import { AudioPlayer } from "../../components/AudioPlayer";
import { DragDownModal } from "../../components/DragDownModal";
import { errScreen } from "../../components/ErrScreen";
import { BrandConstants } from "../../config/brandConstants";
import { CdnPaths } from "../../config/cdnPaths";
import { UIStrings } from "../../config/uiStrings";
import type { ParamsOf } from "../../navigation/params";
import { ROUTE_NAMES } from "../../navigation/routes";
import { useAppDispatch, usePDPState, useRootLoaderState } from "../../store/accessors";
import { usePdpTheme } from "../../theme/brandTheme";
import { themeStyles } from "../../theme/themeStyles";
import { getBrandKeyById } from "../../utils/brands";
import { getProductImagePath } from "../../utils/images";
import type { ProductRecord } from "../../utils/product";
import { showCricketItems } from "../../utils/screens";
import { PromotionHeadline } from "../home/PromotionHeadline";
import { AddToBagPopUp } from "./buy/AddToBagPopUp";
import { PDPHlOutOfStockToast } from "./buy/PDPHlOutOfStockToast";
import { StickyFooter } from "./buy/StickyFooter";
import { useAddToBag } from "./buy/useAddToBag";
import { PageSkeleton } from "./PageSkeleton";
import { ORDINARY, PageContext, type ProductPage } from "./page";
import { getRecommendationApi, productCouponEligibileApi } from "./productCalls";
import { useProductReports } from "./reports";
import { type PageVariant, PDPProvider } from "./sections";
import { usePlaces } from "./usePlaces";

type Id = number | string;

const { cdn, audioSubPath } = CdnPaths;
const CHEERS = `${cdn}${audioSubPath}NQ_Cricket/cheers_sound.wav`;

type Later = { shopId: number; storeId?: Id; visit: number; isWanted: boolean };

/** What lies far down is loaded when the shopper begins to scroll, or at once when they came for it. */
function useLaterParts({ shopId, storeId, visit, isWanted }: Later) {
  const dispatch = useAppDispatch();
  const { ProductID: productId } = usePDPState().pdpData;
  const asked = useRef(0);
  const ask = () => {
    if (asked.current === visit || !productId) return;
    asked.current = visit;
    const brandName = getBrandKeyById(shopId);
    dispatch(productCouponEligibileApi({ productId, brandId: shopId, brandName }));
    dispatch(getRecommendationApi({ productId, storeId, brandShopId: shopId }));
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

/** What the pop-up shows of a product. */
function pictureOf({ ProductID, Name, Media }: ProductRecord, brandKey?: string) {
  const image = Media?.Images?.[0];
  const imageUri = image && getProductImagePath(ProductID, image.ID, image.Extension, brandKey);
  return { imageUri, Name };
}

type Props = {
  params: ParamsOf<typeof ROUTE_NAMES.PDP>;
  shopId: number;
  storeId: Id | undefined;
  visit: number;
  refresh: () => void;
};

/** The product on show, around one scroll view. It begins anew for each product. */
export function PDPUI({ params, shopId, storeId, visit, refresh }: Props) {
  const { urlParams, isQrProduct: isScanned = false, isScrollToSimilar = false } = params;
  const { pdpData, pdpError, errorMessage, productSize, isLoading, openingBuyNow, selectedPdpApp } =
    usePDPState();
  const { colors } = usePdpTheme();
  const { scroller, places, measure, scrollTo } = usePlaces();
  const [postcode, setPostcode] = useState<Id>();
  const { add, isBusy, added, forget } = useAddToBag({ product: pdpData, storeId, postcode });
  const sound = useRef<ComponentRef<typeof AudioPlayer>>(null);
  const hasSound =
    showCricketItems && !isScanned && selectedPdpApp === BrandConstants.BRAND_KEY_NORQUAY;
  const loadLaterParts = useLaterParts({ shopId, storeId, visit, isWanted: isScrollToSimilar });
  useProductReports({ urlParams, isScanned });

  const scrollToSimilar = useEffectEvent(() => scrollTo("similar"));
  useEffect(() => {
    if (isScrollToSimilar && places.similar) scrollToSimilar();
  }, [isScrollToSimilar, places.similar]);

  const cheer = () => sound.current?.onPlay();
  const page: ProductPage = {
    product: pdpData,
    shopId,
    storeId,
    isScanned,
    options: ORDINARY,
    visit,
    addToBag: (size) => {
      cheer();
      add(size);
    },
    setPostcode,
    cheer,
    places,
    measure,
    scrollTo,
  };
  const variant: PageVariant = isScanned ? (pdpError ? "unknown" : "scanned") : "ordinary";
  const hasFailed = !!errorMessage && !isScanned && productSize.length === 0;
  const isThere = !!pdpData.ProductID || variant === "unknown";
  return (
    <PageContext value={page}>
      <KeyboardAvoidingView
        behavior="padding"
        style={[themeStyles.flex, openingBuyNow && styles.waiting]}
      >
        <PromotionHeadline />
        <ScrollView
          ref={scroller}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={400}
          onScroll={loadLaterParts}
          style={{ backgroundColor: colors.homepageBackground }}
        >
          {hasFailed ? (
            errScreen(refresh)
          ) : isThere ? (
            <PDPProvider variant={variant} />
          ) : (
            <PageSkeleton />
          )}
        </ScrollView>
        {!hasFailed && !isScanned && (
          <>
            <StickyFooter isBusy={isBusy} />
            {!isLoading && <PDPHlOutOfStockToast isHyperlocalMode={storeId !== undefined} />}
          </>
        )}
        <AddToBagPopUp
          isvisible={!!added}
          productImage={added && pictureOf(added, selectedPdpApp)}
          onClose={forget}
        />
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

const styles = StyleSheet.create({ waiting: { pointerEvents: "none" } });
