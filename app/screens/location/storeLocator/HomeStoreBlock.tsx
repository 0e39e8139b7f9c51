/*
 * Turns a typed place into one store card within a CMS section. The text lives in HomeStoreBlock,
 * the stores and the error in useNearestStore; editing the text resets the latter, so a shown
 * store belongs to the text in the field. The button or the keyboard's search key starts a search,
 * and the first store found takes the place of button and error. The pin can fill an empty field
 * from the phone's location, but it doesn't search.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { pickByBrand } from "../../../cms/pageProvider";
import { buttonPressed, COLLECTION, HOME, press } from "../../../cms/press";
import { usable } from "../../../cms/sections";
import { BannerText } from "../../../cms/widgets/parts/BannerText";
import { SectionGate } from "../../../cms/widgets/parts/SectionGate";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { IconButton } from "../../../components/buttons/IconButton";
import { Input } from "../../../components/inputs/Input";
import { Picture } from "../../../components/media/Picture";
import { RidingPicture } from "../../../components/media/RidingPicture";
import { SpokenText } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useBrandState } from "../../../store/accessors";
import { getState } from "../../../store/holder";
import { storeApi } from "../../../store/requests/sharedRequests";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import { getIconSrc } from "../../../utils/catalogue/images";
import type { AemComponent } from "../../../utils/cms";
import { checkLocPermission } from "../../../utils/device/location";
import { useNewest } from "../../../utils/newest";
import { EnableInstructionModal, LocationEnableModal } from "../search/LocationEnableModal";
import { findMyCoordinates } from "../state/findMyCoordinates";
import { startLocationModal } from "../state/locationModalSlice";
import type { StoreDetail } from "../state/stores";
import { homeStoreBlockStyles, inkOf } from "./homeStoreBlockStyles";
import { NearestStore } from "./NearestStore";

/**
 * The two extra fields come from the CMS: a line above the search box, and a picture beside the
 * button that ql and znr leave out.
 */
type Props = {
  data: AemComponent & { fieldLabel?: string; bannerImageApp?: string };
  /** The page on which it stands. */
  type: "homepage" | "collection";
  /** Brings it into view again once it shows a store. */
  scrollHandler?: () => void;
};

const { ADDRESS_PLACEHOLDER_HOME, LOCATION_ADDRESS_ERROR, LOCATION_PLACEHOLDER, SHOW_ME } =
  UIStrings;
/**
 * Letters that a place needs, counted without the blanks around it: " ab " has two and is refused,
 * "Pune" has four and is searched for.
 */
const FEWEST = 3;

/** The stores near a place that the shopper names. The latest search counts. */
function useNearestStore() {
  const { selectedApp } = useBrandState();
  const begin = useNewest();
  const [stores, setStores] = useState<readonly StoreDetail[]>([]);
  const [error, setError] = useState("");
  // Calling begin here makes a search under way outdated, so its late answer can't bring back
  // stores or an error after the shopper has moved on. With a reason it also serves to refuse a
  // text.
  const reset = (reason = "") => {
    begin();
    setStores([]);
    setError(reason);
  };
  // Old stores and errors go first, then a begin of its own yields the check for this request. The
  // order matters: a reset after that begin would outdate the very search that is starting.
  const search = async (searchWord: string) => {
    reset();
    const isNewest = begin();
    const answer = await storeApi({
      searchWord,
      latitude: 0,
      longitude: 0,
      isStoreMode: 3,
      brand: selectedApp,
    });
    // With "Pune" and then "Mumbai" asked, the reply to "Pune" ends here, whether it comes first
    // or last.
    if (!isNewest()) return;
    // A missing answer and one without results both become an empty list; the error below still
    // tells them apart. An answer without stores blames the place, no answer at all gets the
    // general failure text.
    const found = answer?.results ?? [];
    setStores(found);
    if (found.length === 0) {
      setError(answer ? LOCATION_ADDRESS_ERROR : UIStrings.SOMETHIN_WENT_GRONG);
    }
  };
  // Only the first store of the answer is handed out; it is undefined while there is none, which
  // callers use as the sign that nothing was found yet.
  return { store: stores[0], error, reset, search };
}

/** Finds the nearest store of the brand. */
export function HomeStoreBlock({ data, type, scrollHandler }: Props) {
  const dispatch = useAppDispatch();
  const { selectedApp = "" } = useBrandState();
  const { colors } = useAppTheme();
  const [text, setText] = useState("");
  const { store, error, reset, search } = useNearestStore();
  const s = homeStoreBlockStyles(colors, selectedApp);
  const isQL = selectedApp === "ql";
  const [titleText, subTitleText] = pickByBrand(
    selectedApp,
    {
      nq: [s.titleTextNQ, s.subTitleTextNQ],
      bn: [s.titleTextBN, s.subTitleTextBN],
      ql: [s.titleTextQL, s.subTitleTextQL],
    },
    [s.titleTextZNR, s.subTitleTextznr],
  );

  // Each edit drops the shown store and any error, as they belong to the former text.
  const change = (next: string) => {
    setText(next);
    reset();
  };
  // Serves both the button and the keyboard's search key. The press is reported for refused texts
  // too, under the page that type names. Without a scrollHandler, then gets undefined, which a
  // promise ignores.
  const showMe = () => {
    if (text.trim().length < FEWEST) reset(LOCATION_PLACEHOLDER);
    else search(text.trim()).then(scrollHandler);
    press(buttonPressed(SHOW_ME, { on: type === "homepage" ? HOME : COLLECTION }));
  };
  const locate = async () => {
    // Ends a running search, whose answer could otherwise appear while the phone is being located.
    reset();
    // Must finish first: the postcode is read afterwards through getState, because values held by
    // this render would date from before the phone was located.
    await dispatch(findMyCoordinates());
    if (await checkLocPermission()) dispatch(startLocationModal());
    // Finding the place takes a while: the shopper may have begun to type.
    setText((typed) => typed || (getState().hyperlocalReducer.locationPlaces.post_code ?? ""));
  };
  const ink = inkOf(selectedApp);
  // Used twice: as a text style of the field and, spread, as the color prop of its icons. It turns
  // black with a store, since the box then turns white.
  const action = { color: store ? c.textBlack : ink };
  // With a store shown, the first press of Clear only takes the store away and keeps the text, so
  // the place can be searched for again; the next press empties the field. The pin appears only
  // while the field is empty.
  return (
    <SectionGate of={data}>
      <View style={[s.container, type === "homepage" ? s.mainContainerView : s.mainContainerView1]}>
        {isQL && (
          <RidingPicture
            source={getIconSrc("scooter-black.png")}
            width={100}
            height={100}
            seconds={5}
          />
        )}
        <BannerText isHeading style={titleText}>
          {data.title}
        </BannerText>
        <BannerText style={subTitleText}>{data.subTitle}</BannerText>
        <BannerText style={s.fieldLabelText}>{data.fieldLabel}</BannerText>
        <View
          style={[
            s.searchBox,
            !!error && { borderBottomWidth: 3, borderBottomColor: colors.errorColor },
            store && styles.joined,
          ]}
        >
          <Input
            role="searchbox"
            placeholder={ADDRESS_PLACEHOLDER_HOME}
            placeholderTextColor={store ? c.textGray2 : ink}
            value={text}
            onChangeText={change}
            onSubmitEditing={showMe}
            returnKeyType="search"
            style={[s.field, action]}
          />
          {text ? (
            <IconButton
              {...action}
              icon="IC_PDP_CROSS"
              label="Clear"
              onPress={() => (store ? reset() : change(""))}
            />
          ) : (
            <IconButton {...action} icon="IC_PIN" label={UIStrings.LOCATE_ME} onPress={locate} />
          )}
        </View>
        <LocationEnableModal />
        {store ? (
          <NearestStore store={store} searchValue={text} />
        ) : (
          <>
            {!!error && <SpokenText style={s.storeerror}>{error}</SpokenText>}
            <View style={styles.foot}>
              <ButtonHighlight
                label={SHOW_ME}
                style={s.showmeStyle}
                textStyle={s.showMe}
                underlayColor={c.fullTransparent}
                underlayStyle={{ opacity: 0.7 }}
                underlayTextColor={ink}
                onPress={showMe}
              />
              {!isQL && selectedApp !== "znr" && (
                <Picture source={usable(data.bannerImageApp)} fit="contain" style={s.logoImage} />
              )}
            </View>
          </>
        )}
      </View>
      <EnableInstructionModal />
    </SectionGate>
  );
}

/**
 * The entry joined comes last in the box's style list and so overrides its background and lower
 * corners, which lets the box meet the card beneath.
 */
const styles = StyleSheet.create({
  /** With the store below it. */
  joined: {
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    backgroundColor: c.white,
  },
  foot: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between" },
});
