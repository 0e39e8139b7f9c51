/*
 * Lets the shopper choose a delivery point by moving the map, searching for a place or asking to
 * be located, and then confirm it. The form is passed in, and each of these ways reports to the
 * owner, which answers with a new form; search text and rows live in usePlaceSearch instead.
 * PinPlace shows what came of it, the place or the problem, and is used by the form page as well.
 * Confirming is possible just when there is a pin with no problem and nothing is pending.
 */
import { StyleSheet, Text, View } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { SpokenText } from "../../../components/texts/Spoken";
import { BrandConstants } from "../../../config/brandConstants";
import { UIStrings } from "../../../config/uiStrings";
import type { Point } from "../../../platform/mapShapes";
import { themeColors } from "../../../theme/palette";
import { LazyMap } from "../search/LazyMap";
import { LocationEnableModal } from "../search/LocationEnableModal";
import { Search } from "../search/Search";
import { SearchableDropdown } from "../search/SearchableDropdown";
import { type Form, placeLines } from "../state/addressForm";
import { addressFormTexts as t } from "../state/addressFormTexts";
import { getAddress, PROBLEMS } from "../state/places";
import { usePlaceSearch } from "../state/usePlaceSearch";
import { addAddressStyle as styles } from "./addAddressStyle";

/** The form looks alike in all brands, so its search always takes this brand's look. */
const SEARCH_LOOK = BrandConstants.ID_BRAND_MAPPING.dv;

/** The pin's place, or why it won't do. */
export function PinPlace({ form, onRetry }: { form: Form; onRetry?: () => void }) {
  // A problem takes the place of the title, and without a pin the hint stands there. The text
  // below stays visible but is dimmed while there is a problem or the place is still being named
  // or sought, as it may not belong to the pin yet. The "Try again" button shows for the noMap
  // problem alone.
  const { title, text } = placeLines(form);
  const { pin, pinProblem } = form;
  return (
    <>
      <View style={styles.locationIconView}>
        <Icon name="IC_PIN" size={20} />
        {pinProblem ? (
          <SpokenText style={styles.locationIconViewText1}>{pinProblem}</SpokenText>
        ) : (
          <Text style={styles.locationIconViewText2}>{pin ? title : t.PIN_HINT}</Text>
        )}
        {pinProblem === PROBLEMS.noMap && (
          <IconButton icon="IC_REFRESH" label="Try again" onPress={onRetry} />
        )}
      </View>
      <Text
        numberOfLines={2}
        style={[
          styles.locationAddressText,
          (!!pinProblem || form.isNaming || form.isSeeking) && styles.dimmed,
        ]}
      >
        {text}
      </Text>
    </>
  );
}

type Props = {
  /**
   * Read-only here: changes are asked for through the callbacks below.
   */
  form: Form;
  /**
   * Called by the map with its new point, and also by "Try again" with the unchanged pin, so the
   * owner must not skip a point because it equals the last one.
   */
  onMoved: (pin: Point) => void;
  /**
   * Gets "" when the chosen place has no id, so the owner has to cope with an empty one.
   */
  onSuggestion: (placeId: string) => void;
  onSearchFocus: () => void;
  /**
   * Shared by two buttons: the wide one that appears along with the hint, and "Locate Me", which
   * is always there.
   */
  onLocateMe: () => void;
  onConfirm: () => void;
};

/** The map moves under a pin that stays in its middle. */
export function MapStep({ form, onMoved, onSuggestion, onLocateMe, ...props }: Props) {
  // These drive both the hint over the marker and the confirm button. For example, a pin with
  // isNaming true keeps the button disabled until the naming ends, even if pinProblem is empty.
  const { pin, showsHint, pinProblem, isNaming, isSeeking } = form;
  // Keeps the search box apart from the form: typing changes search alone, and the form hears of
  // it when a suggestion is picked.
  const search = usePlaceSearch();
  return (
    <>
      <View style={styles.mapContainer}>
        <LazyMap
          label="Map"
          center={pin}
          zoom={16}
          onMoved={onMoved}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.markerView}>
          {showsHint && (
            <View style={styles.markerSubView}>
              <Text style={styles.markerSubViewText}>{t.PIN_CAPTION}</Text>
              <Text style={styles.markerSubViewText2}>{t.PIN_HINT}</Text>
            </View>
          )}
          <Icon name="IC_MAP_MARKER" size={42} color={themeColors.textOrange} />
        </View>
        <View style={styles.controls}>
          <LocationEnableModal onScreen="addressScreen" />
          {showsHint && (
            <Touch onPress={onLocateMe} style={styles.locateOnMap}>
              <Icon name="IC_PIN" size={20} />
              <Text style={styles.locateIcnTxt}>{UIStrings.LOCATE_ON_MAP}</Text>
            </Touch>
          )}
          <Touch onPress={onLocateMe} style={styles.locateMeButton}>
            <Icon name="IC_LOCATE" size={18} />
            <Text style={styles.locateIcnTxt}>Locate Me</Text>
          </Touch>
        </View>
        <View style={styles.search}>
          <Search
            from="pinpoint"
            shopId={SEARCH_LOOK}
            placeholder={t.SEARCH_PLACEHOLDER}
            value={search.text}
            problem={search.problem}
            containerStyle={styles.searchBox}
            onChangeText={search.type}
            onSubmitEditing={() => search.lookUp()}
            onClear={() => search.settle("")}
            onFocus={() => {
              // Focusing asks for a lookup just as submitting does, so suggestions don't have to
              // wait for a change of the text.
              search.lookUp();
              props.onSearchFocus();
            }}
          />
          <SearchableDropdown
            shopId={SEARCH_LOOK}
            maxHeight={280}
            data={search.rows}
            _onSubmit={(place) => {
              // Puts the address of the chosen place in the box, through the same settle call that
              // clearing uses with an empty text. The owner then gets the id, not the address, to
              // find the point.
              search.settle(getAddress(place));
              onSuggestion(place.placeId ?? "");
            }}
          />
        </View>
      </View>
      <View style={styles.mapFoot}>
        <PinPlace form={form} onRetry={() => pin && onMoved(pin)} />
        <ButtonHighlight
          label={UIStrings.CONFIRM_DELIVERY_LOCATION}
          style={styles.currentLocationButton}
          textStyle={styles.mapLabelContainer}
          disabled={!pin || !!pinProblem || isNaming || isSeeking}
          onPress={props.onConfirm}
        />
      </View>
    </>
  );
}
