/*
 * Puts a product page together from a page kind, which names its sections, headline, footer and
 * options, and from the product in the store. PDPUI shares the product, the positions and the
 * actions with the sections through PageContext. The post code that a section reports goes back
 * into both ways of buying. Coupons and recommendations are held back until scrolling begins,
 * unless the kind or the route wants them sooner. Error, product and skeleton take turns inside
 * one scroll view, with footer and pop-ups beside it.
 */
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { pageScrolled } from "../../cms/pageScroll";
import { errScreen } from "../../components/loading/ErrScreen";
import { lazyWidget } from "../../components/loading/lazyWidget";
import { AudioPlayer } from "../../components/media/AudioPlayer";
import { DragDownModal } from "../../components/overlays/DragDownModal";
import { BrandConstants } from "../../config/brandConstants";
import { showCricketItems } from "../../config/campaigns";
import { CdnPaths } from "../../config/cdnPaths";
import { ROUTE_NAMES } from "../../navigation/routes";
import { useAppDispatch, usePDPState } from "../../store/accessors";
import { usePdpTheme } from "../../theme/brandTheme";
import { themeStyles } from "../../theme/themeStyles";
import { brandConfigData } from "../../utils/brands";
import { useBuyNow } from "../buyNow/useBuyNow";
import { overlayHeight } from "../qr/tiles";
import { AddToBagPopUp } from "./buy/AddToBagPopUp";
import { PDPHlOutOfStockToast } from "./buy/PDPHlOutOfStockToast";
import { addToBag, useAddToBag } from "./buy/useAddToBag";
import { PageSkeleton } from "./PageSkeleton";
import { PageContext, type ProductPage } from "./page";
import { useProductReports } from "./reports";
import { type PageKind, PDPProvider, usualKind } from "./sections";
import { getRecommendationApi, productCouponEligibileApi } from "./state/productCalls";
import type { PdpRouteParams } from "./state/useProductPage";
import { usePositions } from "./usePositions";

type Id = number | string;

const { cdn, audioSubPath } = CdnPaths;
const CHEERS = `${cdn}${audioSubPath}NQ_Cricket/cheers_sound.wav`;

/**
 * These three are imported when they are first drawn, so an ordinary visit doesn't load the code
 * for buying now, scanning or a missing product.
 */
const BuyNow = lazyWidget(() => import("../buyNow/BuyNow"), "BuyNow");
const EanView = lazyWidget(() => import("../qr/EanView"), "EanView");
const NoProduct = lazyWidget(() => import("./NoProduct"), "NoProduct");

/** Asks once for each visit: when the shopper begins to scroll, or at once when it is wanted. */
function useLaterPart(visit: number, isWanted: boolean, load: (productId: Id) => void) {
  const { ProductID: productId } = usePDPState().pdpData;
  // The visit that was last asked for. With visit 1 the first scroll finds 0, stores 1 and loads;
  // later scrolls return early until visit 2. The numbers must therefore start above 0, or the
  // first visit would look as if it had been asked for.
  const asked = useRef(0);
  const ask = () => {
    // Without a product id the visit isn't marked, so scrolling before the product has come
    // doesn't use up its one request.
    if (asked.current === visit || !productId) return;
    asked.current = visit;
    load(productId);
  };
  // Lets the effect call the newest ask without listing it as a dependency; ask is a new function
  // on each render and would run the effect each time.
  const askAtOnce = useEffectEvent(ask);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was asked before the page was left may have been dropped
  useEffect(() => {
    if (isWanted && productId) askAtOnce();
  }, [isWanted, productId, visit]);
  return ask;
}

type Later = { brandShopId: number; storeId?: Id; visit: number; isWanted: boolean };

/** Loads what lies far down on the page. */
function useLaterParts({ options, sections }: PageKind, later: Later) {
  const { brandShopId, storeId, visit, isWanted } = later;
  const dispatch = useAppDispatch();
  // Coupons are wanted at once unless the kind marks them as late. The option coupons.brand names
  // the field of the brand's settings that is sent as its name.
  const loadCoupons = useLaterPart(visit, isWanted || !options.coupons.isLate, (productId) => {
    const brandName = brandConfigData(brandShopId)[options.coupons.brand] ?? "";
    dispatch(productCouponEligibileApi({ productId, brandId: brandShopId, brandName }));
  });
  // Rails wait for the scroll unless the shopper was sent straight to similar products. A kind
  // without a Recommendations section sends nothing, though the visit still counts as asked.
  const loadRails = useLaterPart(visit, isWanted, (productId) => {
    if (sections.Recommendations)
      dispatch(getRecommendationApi({ productId, storeId, brandShopId }));
  });
  // Runs on every scroll event; each loader's own check of the visit turns the repeats into
  // no-ops.
  return () => {
    loadCoupons();
    loadRails();
  };
}

type Props = {
  params: PdpRouteParams;
  /** Left out, the page is the ordinary or the scanned one. */
  kind?: PageKind;
  brandShopId: number;
  storeId: Id | undefined;
  visit: number;
  refresh: () => void;
};

/** Where the product would go. */
type Place = { pdpPostCode?: Id; isExpressReached: boolean };

/** The product on show, around one scroll view. It begins anew for each product. */
export function PDPUI({ params, kind: ownKind, brandShopId, storeId, visit, refresh }: Props) {
  const { urlParams, isQrProduct = false, isScrollToSimilar = false } = params;
  const state = usePDPState();
  const { pdpData, pdpError, errorMessage, productSize, isLoading, selectedPdpApp } = state;
  // A scanned code whose product couldn't be loaded. It gets a page kind and its sections instead
  // of an error.
  const isUnknown = isQrProduct && pdpError;
  const kind = ownKind ?? usualKind(isQrProduct, isUnknown);
  // A kind may bring its own add action. The bag and buying now both use it, so they go through
  // the same call and differ by the buyNow flag.
  const { options, sections, Headline, Lead, Footer, add = addToBag } = kind;
  const { colors } = usePdpTheme();
  const { scrollViewRef, contentRef, positions, locate, scrollTo, guide } = usePositions();
  // Express delivery counts as possible until a post code says otherwise. Post code and answer are
  // set together, so they can't come from different entries.
  const [{ pdpPostCode, isExpressReached }, setPlace] = useState<Place>({ isExpressReached: true });
  const bag = useAddToBag({ pdpData, storeId, pdpPostCode }, add);
  const dispatch = useAppDispatch();
  const buyNow = useBuyNow(pdpData, (size) =>
    dispatch(add({ pdpData, size, storeId, pdpPostCode, buyNow: 1 })),
  );
  const sound = useRef<ComponentRef<typeof AudioPlayer>>(null);
  const hasSound =
    showCricketItems && kind.hasSound && selectedPdpApp === BrandConstants.BRAND_KEY_NORQUAY;
  const isWanted = isScrollToSimilar;
  const loadLaterParts = useLaterParts(kind, { brandShopId, storeId, visit, isWanted });
  useProductReports({ urlParams, isQrProduct, ...options.reports });

  const { viewSimilarPosition } = positions;
  // The target has no position until it has been laid out, so the effect below waits for one. It
  // scrolls again if that position changes, for instance when content above it arrives late.
  const scrollToSimilar = useEffectEvent(() => scrollTo("viewSimilarPosition"));
  useEffect(() => {
    if (isScrollToSimilar && viewSimilarPosition) scrollToSimilar();
  }, [isScrollToSimilar, viewSimilarPosition]);

  // The player is mounted just when hasSound holds; otherwise the ref is null and this does
  // nothing.
  const setplayBackgroundAudio = () => sound.current?.onPlay();
  const page: ProductPage = {
    pdpData,
    brandShopId,
    storeId,
    isQrProduct,
    options,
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
    locate,
    scrollTo,
  };
  // An error alone isn't enough: if the product already has sizes, the page stays up. With an
  // error and no sizes an ordinary page gives way to NoProduct or to a screen that can refresh,
  // while a scanned one never counts as failed.
  const hasFailed = !!errorMessage && !isQrProduct && productSize.length === 0;
  // An unknown scanned product has no ProductID but still draws its sections; without the second
  // test it would stay on the skeleton.
  const isThere = !!pdpData.ProductID || isUnknown;
  return (
    <PageContext value={page}>
      {/* The welcome after a scan covers the title bar too. */}
      <View style={[themeStyles.flex, isQrProduct && { zIndex: 2 }]}>
        {Headline && <Headline />}
        <ScrollView
          ref={scrollViewRef}
          {...guide}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={400}
          onScroll={() => {
            loadLaterParts();
            if (isQrProduct) pageScrolled();
          }}
          style={{ backgroundColor: colors.homepageBackground }}
        >
          <View ref={contentRef} collapsable={false}>
            {Lead && <Lead shopId={brandShopId} />}
            {hasFailed ? (
              pdpError ? (
                <NoProduct />
              ) : (
                errScreen(refresh)
              )
            ) : isThere ? (
              <PDPProvider sections={sections} />
            ) : (
              <PageSkeleton />
            )}
            {isQrProduct && <View style={{ height: overlayHeight + 100 }} />}
          </View>
        </ScrollView>
        {isQrProduct && <EanView urlParams={urlParams} />}
        {!hasFailed && Footer && (
          <>
            <Footer isBusy={bag.isBusy} onBuyNow={buyNow.handleBuyNowClick} />
            {!isLoading && <PDPHlOutOfStockToast isHyperlocalMode={storeId !== undefined} />}
          </>
        )}
        <AddToBagPopUp {...bag.bnPopUp} />
        {buyNow.sheet && <BuyNow {...buyNow.sheet} />}
        <DragDownModal />
        {hasSound && (
          <AudioPlayer
            ref={sound}
            uri={CHEERS}
            brandName={BrandConstants.BRAND_KEY_NORQUAY}
            screenName={ROUTE_NAMES.PDP}
          />
        )}
      </View>
    </PageContext>
  );
}
