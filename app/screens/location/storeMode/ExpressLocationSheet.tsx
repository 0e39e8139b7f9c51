/*
 * Lets a place be picked from the saved addresses, from a search or by locating the device, and
 * stores it once `servedPlace` has returned one. The field and the selection move together:
 * picking a row writes its address into the field, and typing drops the selection. Locating and
 * saving both go through `waitFor`, which shows a problem or hands the place on. Each new
 * selection or wait takes a new turn from `begin`, so a late answer to an earlier one is ignored.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { adobeLoadCommon } from "../../../analytics/pages/loads";
import { ADOBE_LINK_NAME, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { Touch } from "../../../components/buttons/Touch";
import { RadioMark } from "../../../components/inputs/RadioMark";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { useBrandTheme } from "../../../theme/brandTheme";
import { useNewest } from "../../../utils/newest";
import { EnableInstructionModal, LocationEnableModal } from "../search/LocationEnableModal";
import { Search } from "../search/Search";
import { stopLocationModal } from "../state/locationModalSlice";
import { mayLocate } from "../state/mayLocate";
import { getAddress, type Place, PROBLEMS } from "../state/places";
import { SHORTEST_SEARCH, usePlaceSearch } from "../state/usePlaceSearch";
import { storeExpressDeliveryAddress } from "../state/userLocation";
import { useSavedAddresses } from "../state/useSavedAddresses";
import { getCurrLocation, servedPlace } from "./expressPlace";
import { usePanelStyles } from "./styles";

const { ADD_DELIVERY_LOCATION, CHANGE_DELIVERY_LOCATION, SAVE_LOCATION } = UIStrings;

/**
 * `id_address` goes before `placeId`. The result is a string, so that 501 and "501" mark the same
 * row as chosen; it also serves as the row's key.
 */
const idOf = (place?: Place) => String(place?.id_address ?? place?.placeId ?? "");

/** Asks where express deliveries should go. Only a place that orders reach is kept. */
export function ExpressLocationSheet({ from, onClose }: { from?: string; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { selectedApp } = useBrandTheme();
  const styles = usePanelStyles();
  const stored: Place = useCoreUserState().expressDeliveryAddress;
  const isSet = Boolean(stored.city && stored.postcode);
  const saved = useSavedAddresses();
  const search = usePlaceSearch({ saved }, getAddress(stored));
  // The stored place starts out chosen only if the search starts with a text. Otherwise nothing is
  // chosen, and Save asks for a choice.
  const [selection, setSelection] = useState(search.text ? stored : undefined);
  const [isBusy, setBusy] = useState(false);
  const begin = useNewest();

  const { pageName: parentPage, channel } = getCurrentPage(from);
  // The postcode reported is the one stored so far, not that of the place being picked.
  const click = (link: string) =>
    buttonClick(link, ADOBE_PAGE_NAME.DELIVERY_LOCATION, channel, {
      parentPage,
      pincode: stored.postcode,
    });
  // As an effect event it reads current values while the effect below keeps an empty dependency
  // list. A save that changes the stored address therefore doesn't report the opening again.
  const reportOpening = useEffectEvent(() => {
    const name = isSet ? CHANGE_DELIVERY_LOCATION : ADD_DELIVERY_LOCATION.toLowerCase();
    adobeLoadCommon(name, channel, { parentPage, pageType: `${selectedApp}-${parentPage}` });
  });
  useEffect(() => reportOpening(), []);

  // A successful save ends here as well, so it reports its own click and then the one for closing.
  const _closeAll = () => {
    dispatch(stopLocationModal());
    click(ADOBE_LINK_NAME.CLOSE);
    onClose();
  };
  /** What was under way for the last selection no longer counts. */
  const select = (place?: Place) => {
    // Taking a turn makes a running `waitFor` return before it reaches its own `setBusy(false)`.
    // The button must be freed here, or it would stay disabled.
    begin();
    setBusy(false);
    setSelection(place);
  };
  const pick = (place: Place) => {
    select(place);
    // The rows on show are passed along with the new text, so that another of them can still be
    // picked.
    search.settle(getAddress(place), search.rows);
  };
  const type = (text: string) => {
    // Even one changed letter drops the selection, since the text no longer stands for that place.
    select();
    if (text) search.type(text);
    else search.settle("");
  };
  // `work` is a promise already under way, so a newer turn can't stop it but only ignore its
  // result. A result without a problem sets "", which clears an earlier message.
  const waitFor = async (work: ReturnType<typeof servedPlace>, onPlace: (place: Place) => void) => {
    const isNewest = begin();
    setBusy(true);
    const { place, problem = "" } = await work;
    if (!isNewest()) return;
    setBusy(false);
    search.setProblem(problem);
    if (place) onPlace(place);
  };
  const locateMe = async () => {
    click(ADOBE_LINK_NAME.LOCATE_ME);
    // Permission comes first. Without it nothing is looked up, and the present selection stands.
    if (await mayLocate()) waitFor(getCurrLocation(), pick);
  };
  const saveLocation = () => {
    // A problem already on show is more exact than the general request to choose, so it is kept.
    if (!selection) return search.setProblem(search.problem || PROBLEMS.notChosen);
    click(SAVE_LOCATION.toLowerCase());
    // What gets stored is the place that the check returns, not the selection that went in.
    waitFor(servedPlace(selection), (place) => {
      storeExpressDeliveryAddress(place);
      if (place.city) _closeAll();
    });
  };

  const isTyping = Boolean(search.text) && !selection;
  const isTooShort = search.text.length < SHORTEST_SEARCH;
  // While a text is being typed, an empty result stays empty and the saved addresses don't stand
  // in for it. With no rows and two saved addresses, an empty field lists two and a half-typed
  // text lists none.
  const rows: readonly Place[] = search.rows.length > 0 || isTyping ? search.rows : saved;
  return (
    <ModalView
      visibility
      onChangeVisibility={_closeAll}
      title={isSet ? CHANGE_DELIVERY_LOCATION : ADD_DELIVERY_LOCATION}
      titleStyle={styles.expressTitle}
    >
      <View style={styles.panel}>
        <Text style={styles.expressHeading}>{UIStrings.SEARCH_BAR_HEADING}</Text>
        <Search
          placeholder={UIStrings.EXPRESS_DELIVERY_PLACEHOLDER}
          value={search.text}
          problem={search.problem}
          onChangeText={type}
          onFocus={() => isTyping && search.lookUp()}
          onSubmitEditing={() => isTyping && search.lookUp()}
          onClear={() => type("")}
          onLocateMe={locateMe}
        />
        <LocationEnableModal />
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.listContainer}>
          {rows.map((place) => {
            const name = [place.firstname, place.lastname].filter(Boolean).join(" ");
            const isChosen = idOf(place) === idOf(selection);
            return (
              <Touch
                key={idOf(place)}
                role="radio"
                aria-checked={isChosen}
                onPress={() => pick(place)}
                style={styles.choice}
              >
                <RadioMark isChosen={isChosen} />
                <View style={styles.flexContainer}>
                  {!!name && <Text style={styles.addresHeading}>{name}</Text>}
                  <Text style={styles.address}>{getAddress(place)}</Text>
                </View>
              </Touch>
            );
          })}
          {isTyping &&
            rows.length === 0 &&
            (isTooShort || search.problem === PROBLEMS.notFound) && (
              <Text style={styles.noData}>{UIStrings.NO_RESULT_FOUND}</Text>
            )}
        </ScrollView>
        <ButtonHighlight
          label={SAVE_LOCATION}
          disabled={isBusy}
          onPress={saveLocation}
          style={styles.saveButton}
          textStyle={styles.saveButtonText}
        />
      </View>
      <EnableInstructionModal />
    </ModalView>
  );
}
