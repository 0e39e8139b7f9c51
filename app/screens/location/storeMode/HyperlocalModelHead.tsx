/*
 * Leads from finding a store to entering it, through one modal whose panel is set by `next`: unset
 * means the search. On opening it starts a fresh read of the bag and repeats the search for the
 * last place known. Proceed waits for that bag and lets `selectedSearchStore` decide whether items
 * must be dealt with first. If so, a warning panel comes before the store's own; confirming there
 * moves the items and goes on. The brand's store changes only when the last panel is confirmed, so
 * closing earlier leaves it as it was.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { buttonClick } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { adobeLoadCommon } from "../../../analytics/pages/loads";
import { ADOBE_LINK_NAME, ADOBE_PAGE_NAME, EVENT_NAME } from "../../../analytics/pages/vocabulary";
import { ModalView } from "../../../components/overlays/ModalView";
import { BrandConstants } from "../../../config/brandConstants";
import type { BrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreState, useHyperlocalState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { loadBag } from "../../bag/state/cartThunks";
import { findMyCoordinates } from "../state/findMyCoordinates";
import type { BrandStoreSelection, ChosenPlace } from "../state/hyperlocalSlice";
import { mayLocate } from "../state/mayLocate";
import { PROBLEMS, placeOfLocation } from "../state/places";
import { enterStore } from "../state/storeChoice";
import { STORE_SEARCH, type StoreDetail, searchTypeOf, storeKey } from "../state/stores";
import { type SearchedPlace, useStoreSearch } from "../state/useStoreSearch";
import { moveToCartProduct, type Next, selectedSearchStore } from "./expressItems";
import { FindStore } from "./FindStore";
import { AddreessChangeStore, ChangeStore, ShoppingStore } from "./panels";
import { usePanelStyles } from "./styles";

const { SHOP_DETAILS, STORE_RESULT_PAGE } = ADOBE_PAGE_NAME;

const TITLES = {
  find: UIStrings.FIND_A_STORE,
  addressChange: UIStrings.CHANGE_DELIVERY_ADDRESS,
  storeChange: UIStrings.CHANGE_STORE,
  store: "DIGITAL SHOPPING EXPERIENCE",
};

/** Each panel's button stands where the last one's stood, and mustn't get the other half of a double press. */
const DOUBLE_PRESS = 350;

/** The ids are those of this very place: the checkout finds its address by them. */
function chosenPlace(place?: SearchedPlace): ChosenPlace {
  // Without a place the ids and the postcode become "" and the rest undefined. A suggestion that
  // has just `placeId` "a" gets an `id_address` of "", so no id of an earlier address can linger
  // beside it.
  const {
    address,
    id_address = "",
    placeId = "",
    postcode = "",
    latitude,
    longitude,
  } = place ?? {};
  return { address, id_address, placeId, postcode, latitude, longitude };
}

/** The store chooser. For a brand that has a store, it changes that store. */
export function HyperlocalModelHead({ brand, onClose }: { brand: BrandKey; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const shopId = Number(BrandConstants.ID_BRAND_MAPPING[brand]);
  const styles = usePanelStyles(shopId);
  const { brandStoreData, storeData } = useHyperlocalState();
  // An entry without a store counts as none, which makes this a first choice and not a change.
  const current = brandStoreData[brand]?.store ? brandStoreData[brand] : undefined;
  const finder = useStoreSearch({ brand, isStoreMode: STORE_SEARCH.storeMode }, PROBLEMS.noStore);
  const { search, stores, place } = finder;
  const [next, setNext] = useState<Next & { store: StoreDetail }>();
  const [isBusy, setBusy] = useState(false);
  const [isLocated, setLocated] = useState(false);
  const bagRead = useRef<Promise<unknown>>(undefined);

  const { pageName: parentPage, channel } = getCurrentPage(useCoreState().currentRouteName);
  const storeSearchType = searchTypeOf(search.text, isLocated);
  const click = (link: string, page: string, context: object) =>
    buttonClick(link, page, channel, { parentPage, ...context });

  // The brand's own last place goes before the one shared by all brands. The promise of the bag is
  // kept, so that `proceed` can wait for it without holding up the search.
  const open = useEffectEvent(() => {
    dispatch(findMyCoordinates());
    bagRead.current = dispatch(loadBag(false));
    const last: Omit<BrandStoreSelection, "enabled"> = current ?? storeData;
    const { address, id_address, placeId, postcode, latitude, longitude } = last;
    if (address || postcode) {
      const ids = { id_address, placeId };
      // Without a store of its own, the brand borrows the region from any brand whose selection
      // has exactly this address.
      const region = (
        current ?? Object.values(brandStoreData).find((one) => one.address === address)
      )?.store?.regionId;
      // A place known by its postcode alone is searched by it: 560038 goes in as the address
      // "560038".
      finder._locationStoreApi({
        ...ids,
        address: address || String(postcode),
        postcode,
        region,
        latitude,
        longitude,
      });
    }
    // The report below is for a first choice; changing a store doesn't send it.
    if (current) return;
    adobeLoadCommon(UIStrings.FIND_A_STORE, channel, {
      parentPage,
      pageType: `${brand}-${parentPage}`,
    });
  });
  useEffect(() => open(), []);

  const isResultReported = useRef(false);
  const reportResult = useEffectEvent((count: number) => {
    // Sent once for as long as the chooser is open, with the first count that isn't zero. Counts
    // of 0, 3 and 5 in turn report `event82=3`.
    if (count === 0 || isResultReported.current) return;
    isResultReported.current = true;
    const events = { [EVENT_NAME.EVENTS_AMP]: `event82=${count}` };
    adobeLoadCommon(STORE_RESULT_PAGE, channel, { parentPage, storeSearchType, ...events });
  });
  useEffect(() => reportResult(stores.length), [stores.length]);

  const locateMe = async () => {
    // The turn is taken before the first wait, so that typing or another search made meanwhile
    // wins over the located place.
    const isNewest = finder.begin();
    setLocated(true);
    const isGranted = await mayLocate();
    await dispatch(findMyCoordinates());
    if (!isNewest()) return;
    // Read from the store itself, as the values of this render date from before the waits. If no
    // address was found, a problem is shown only where permission was given.
    const here = getState().hyperlocalReducer.locationPlaces;
    if (here.address) finder._locationStoreApi(placeOfLocation(here));
    else if (isGranted) search.setProblem(PROBLEMS.noMap);
  };

  // Expects the caller to have set busy. The panel changes at once, but its button stays disabled
  // for another 350 ms.
  const show = (panel: NonNullable<typeof next>) => {
    setNext(panel);
    setTimeout(() => setBusy(false), DOUBLE_PRESS);
  };
  const proceed = async (store: StoreDetail) => {
    setBusy(true);
    // Rows read before the bag has loaded could miss items that the new store affects. A missing
    // bag counts as one without rows.
    await bagRead.current;
    const rows = getState().CartReducers.mainCartData[0]?.products ?? [];
    const lastAddress = storeData.address;
    const step = selectedSearchStore({
      brand,
      store,
      place: chosenPlace(place),
      current,
      lastAddress,
      rows,
    });
    // A warning panel in between isn't reported as proceeding.
    if (step.panel === "store") {
      click("proceed", STORE_RESULT_PAGE, { storeSearchType, storeDetails: storeKey(store) });
    }
    show({ ...step, store });
  };

  const _closeAll = () => {
    // The search and both warnings are reported as the result page. Closing before any store was
    // found reports nothing.
    const page = next?.panel === "store" ? SHOP_DETAILS : STORE_RESULT_PAGE;
    if (stores.length > 0) click(ADOBE_LINK_NAME.CLOSE, page, { storeSearchType });
    onClose();
  };

  const panelOf = ({ panel, store, items }: NonNullable<typeof next>) => {
    if (panel === "store") {
      const enter = () => {
        dispatch(enterStore(brand, store, chosenPlace(place), place?.region));
        onClose();
        click(ADOBE_LINK_NAME.ENTER_STORE, SHOP_DETAILS, { storeDetails: storeKey(store) });
      };
      return <ShoppingStore shopId={shopId} data={store} isBusy={isBusy} onConfirm={enter} />;
    }
    // If the move fails, the panel stays and its button is freed at once for another try. If it
    // succeeds, the button stays busy until `show` releases it.
    const onConfirm = async () => {
      setBusy(true);
      if (await moveToCartProduct(items, brand, current))
        show({ panel: "store", store, items: [] });
      else setBusy(false);
    };
    const move = { shopId, cartData: items, isBusy, onClose: _closeAll, onConfirm };
    return panel === "storeChange" ? (
      <ChangeStore {...move} data={store} current={current} />
    ) : (
      <AddreessChangeStore {...move} />
    );
  };

  return (
    <ModalView
      visibility
      onChangeVisibility={_closeAll}
      title={TITLES[next?.panel ?? "find"]}
      titleStyle={styles.modalHeadTxt}
    >
      {next ? (
        panelOf(next)
      ) : (
        <FindStore
          shopId={shopId}
          finder={finder}
          currentStoreId={current?.store?.storeId}
          isBusy={isBusy}
          onType={(text) => {
            // Typed text replaces a located place, so the search type in later reports must no
            // longer count as located.
            setLocated(false);
            finder.type(text, Boolean(current));
          }}
          onLocateMe={locateMe}
          onProceed={proceed}
        />
      )}
    </ModalView>
  );
}
