/*
 * Leads a shopper who has scanned a tag through the intro, the claim for points and the tiles of
 * services. The page's product and error come from shared state; what is open is kept here. A
 * pressed tile either runs its action at once or waits as the pending tile of useClaim while the
 * shopper is asked to sign in. useClaim and useTileActions depend on each other: the first is
 * given run, which reaches the actions, and the second asks the claim what the loyalty tile should
 * do.
 */
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { buttonClick } from "../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { usePageScroll } from "../../cms/pageScroll";
import { UIStrings } from "../../config/uiStrings";
import type { UrlParams } from "../../navigation/params";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService } from "../../navigation/service";
import { useAppDispatch, useCoreUserState, usePDPState } from "../../store/accessors";
import { underLoader } from "../../store/requests/underLoader";
import { claimLoyaltyPoints } from "../account/state/loyaltyCalls";
import { usePage } from "../productPage/page";
import { Intro } from "./Intro";
import { BenefitsButton, ClaimNotice, ServiceSheet, TileBar } from "./overlayViews";
import { QrLoginModal } from "./QrLoginModal";
import { useClaim } from "./state/useClaim";
import { loaderOf, useTileActions } from "./state/useTileActions";
import {
  FOR_MEMBERS,
  overlayHeight,
  overlayHeightForErr,
  type StoreService,
  type Tile,
  tilesFor,
} from "./tiles";

const report = (linkName: string) =>
  buttonClick(linkName, ADOBE_PAGE_NAME.INTERMEDIATE, ADOBE_PAGE_CHANNEL.INTERMEDIATE);

/** Lies on the page of a garment whose tag was scanned in a store: welcome, points and the store's services. */
export function EanView({ urlParams }: { urlParams?: UrlParams }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { pdpData, brandShopId } = usePage();
  const { pdpError, isLoading, isFraudCustomer } = usePDPState();
  const { isLoggedIn, customerId } = useCoreUserState();
  const [isIntroDone, setIntroDone] = useState(false);
  const [isListOpen, setListOpen] = useState(true);
  const [asksToSignIn, setAsksToSignIn] = useState(true);
  const [service, setService] = useState<StoreService>();

  // The page forgets its error while it asks again; the bar waits for the answer.
  const [isUnknown, setUnknown] = useState(false);
  // Set while rendering, so React renders again before anything outdated is drawn; the comparison
  // ends the loop after one round. On a reload pdpError turns false while isLoading is true, and
  // isUnknown stays true until the answer is in.
  if (!isLoading && isUnknown !== pdpError) setUnknown(pdpError);

  // The product's fields are empty strings until it has loaded, which is why the claim waits for
  // the end of loading.
  const tag = {
    customerId,
    productEan: urlParams?.ean ?? "",
    code: urlParams?.code ?? "",
    productId: pdpData.ProductID ?? "",
    styleCode: pdpData.StyleCode ?? "",
    productDescription: pdpData.Description ?? "",
  };
  // The actions are declared further down, because they need the claim. So run may be called from
  // handlers and effects, but not while this component is still rendering.
  const run = (tile: Tile): void => void actions[tile.action](tile);
  // A link that has only a code never gets ready here, since an ean is required.
  const claim = useClaim({
    isReady: isIntroDone && !isLoading && !!urlParams?.ean,
    isUnknown,
    claim: () =>
      dispatch(
        underLoader(
          () => dispatch(claimLoyaltyPoints(tag, { shopid: brandShopId })),
          loaderOf(brandShopId),
        ),
      ),
    run,
  });
  const actions = useTileActions({
    isUnknown,
    showService: (tile) => setService(tile.service),
    // The loyalty tile makes the claim as long as none was attempted, and leads to the points
    // afterwards.
    onLoyalty: () =>
      claim.isAttempted
        ? NavigationService.navigate(navigation, ROUTE_NAMES.LOYALTY_POINTS)
        : claim.claimAgain(),
  });

  const triggerAction = (tile: Tile) => {
    const mustSignIn = !isLoggedIn && FOR_MEMBERS.includes(tile.action);
    // Any other press clears the tile that was waiting, so an earlier wish doesn't run after a
    // later one.
    claim.setPending(mustSignIn ? tile : undefined);
    if (mustSignIn) setAsksToSignIn(true);
    else run(tile);
    report(tile.name);
  };
  const openList = () => {
    setListOpen(true);
    report(UIStrings.VIEW_BENEFITS);
  };
  usePageScroll(() => {
    // Scrolling folds the list into the button, but not during the intro, under an open service
    // sheet, or for an unknown tag, whose bar has to stay.
    if (isFocused && isIntroDone && !isUnknown && !service) setListOpen(false);
  });
  // The question starts out as wanted even for a shopper who is signed in. The intro is drawn
  // first and the modal isn't, so this effect has withdrawn the question by then.
  useEffect(() => {
    if (isLoggedIn) setAsksToSignIn(false);
  }, [isLoggedIn]);

  const height = isUnknown ? overlayHeightForErr : overlayHeight;
  // Stands below all the hooks: one added after this return would be skipped during the intro and
  // break their order.
  if (!isIntroDone)
    return <Intro brandShopId={brandShopId} barHeight={height} onDone={() => setIntroDone(true)} />;
  return (
    <>
      {isListOpen || isUnknown ? (
        <TileBar
          tiles={tilesFor({
            isUnknown,
            isFraud: isFraudCustomer || claim.isFraud,
            isAttempted: claim.isAttempted,
          })}
          height={height}
          disabled={claim.isHeld}
          onPress={triggerAction}
          onClose={isUnknown ? undefined : () => setListOpen(false)}
        />
      ) : (
        <BenefitsButton onPress={openList} />
      )}
      {service && <ServiceSheet service={service} onClose={() => setService(undefined)} />}
      {claim.notice && <ClaimNotice notice={claim.notice} />}
      <QrLoginModal
        qrLoginModalVisible={asksToSignIn && isFocused}
        onclose={() => setAsksToSignIn(false)}
      />
    </>
  );
}
