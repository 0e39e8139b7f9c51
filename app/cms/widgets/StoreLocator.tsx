/*
 * Lets a shopper type a place, or fill the field from their location, and shows the first store
 * the search returns. `useStoreSearch` holds the results and the error, while the component holds
 * the typed text. Every edit of the text resets the search, so a store on display belongs to the
 * words in the field. `showMe` starts a search from the button or the keyboard, and `locate` only
 * fills the field. Colours and fonts come from a table by brand.
 */
import { useRef, useState } from "react";
import { StyleSheet, Text, type TextStyle, View } from "react-native";
import { ButtonHighlight } from "../../components/ButtonHighlight";
import { IconButton } from "../../components/IconButton";
import { Input } from "../../components/Input";
import { Picture } from "../../components/Picture";
import { RidingPicture } from "../../components/RidingPicture";
import { UIStrings } from "../../config/uiStrings";
import { findMyCoordinates } from "../../screens/location/findMyCoordinates";
import {
  EnableInstructionModal,
  LocationEnableModal,
} from "../../screens/location/LocationEnableModal";
import { startLocationModal } from "../../screens/location/locationModalSlice";
import { NearestStore, type StoreDetail } from "../../screens/location/storeLocator/NearestStore";
import { useAppDispatch, useBrandState } from "../../store/accessors";
import { storeApi } from "../../store/commonCalls";
import { getState } from "../../store/holder";
import { useAppTheme } from "../../theme/brandTheme";
import { themeFonts as f } from "../../theme/fonts";
import { W } from "../../theme/metrics";
import { themeColors as c } from "../../theme/palette";
import type { AemComponent } from "../../utils/cms";
import { getIconSrc } from "../../utils/images";
import { checkLocPermission } from "../../utils/location";
import { buttonPressed, COLLECTION, HOME, press } from "../press";
import { usable } from "../sections";
import { BannerText } from "./BannerText";
import { SectionGate } from "./SectionGate";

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
 * Counted after trimming: " ab " has 2 characters and is refused without a request, while "abc" is
 * searched.
 */
const FEWEST = 3;

/**
 * `surface` is the only optional part; a look without it takes the theme's `containerColor` where
 * the component reads the look.
 */
type Look = { surface?: string; ink: string; title: TextStyle; subTitle: TextStyle };
/**
 * The line height is the size plus 7, so 21 gives 28 and 26 gives 33.
 */
const face = (fontFamily: string, fontSize = 21): TextStyle => ({
  fontFamily,
  fontSize,
  lineHeight: fontSize + 7,
});
const others: Look = {
  ink: c.white,
  title: { ...face(f.din_nextlt_pro_bold), textTransform: "uppercase" },
  subTitle: face(f.din_nextlt_pro_medium),
};
/**
 * `bn` spells out every field and takes nothing from `others`, so a change there does not reach
 * it. `nq` and `ql` set no surface and use the theme's.
 */
const LOOKS: { readonly [brand: string]: Look } = {
  bn: {
    surface: c.bn_yellow,
    ink: c.bn_night_blue,
    title: face(f.interBold),
    subTitle: face(f.cabin),
  },
  nq: { ...others, title: face(f.cabin_bold), subTitle: face(f.cabin) },
  ql: { ...others, title: face(f.akshar_bold, 26), subTitle: face(f.akshar_bold, 26) },
  dv: { ...others, surface: c.black },
  gr: { ...others, surface: c.black },
  klv: { ...others, surface: c.klv_navy_blue },
};

/** The stores near a place that the shopper names. The latest search counts. */
function useStoreSearch() {
  const { selectedApp } = useBrandState();
  // A ref rather than state, because a search that is still waiting must read the present value,
  // not the one from the render that started it.
  const latest = useRef("");
  const [stores, setStores] = useState<readonly StoreDetail[]>([]);
  const [error, setError] = useState("");
  // Emptying `latest` also cancels a search under way: its answer will no longer match and is
  // dropped. The optional reason is shown as the error in place of a store.
  const reset = (reason = "") => {
    latest.current = "";
    setStores([]);
    setError(reason);
  };
  const search = async (searchWord: string) => {
    // Must run before `latest` is set. The other way round it would wipe the new word, and the
    // answer would be discarded as outdated.
    reset();
    latest.current = searchWord;
    const answer = await storeApi<StoreDetail>({
      searchWord,
      latitude: 0,
      longitude: 0,
      isStoreMode: 3,
      brand: selectedApp,
    });
    // If "Paris" is still loading when "Rome" is searched, `latest` holds "Rome" and the answer
    // for "Paris" stops here. Typing during a search has the same effect through `reset`.
    if (latest.current !== searchWord) return;
    const found = answer?.results ?? [];
    setStores(found);
    // An answer with no stores means the place was not matched and gives the address error; no
    // answer at all gives the general one.
    if (found.length === 0) {
      setError(answer ? LOCATION_ADDRESS_ERROR : UIStrings.SOMETHIN_WENT_GRONG);
    }
  };
  // Only the first result is handed out, so the order of the answer decides which store is shown.
  return { store: stores[0], error, reset, search };
}

/** Finds the nearest store of the brand. */
export function StoreLocator({ data, type, scrollHandler }: Props) {
  const dispatch = useAppDispatch();
  const { selectedApp = "" } = useBrandState();
  const { colors, fonts } = useAppTheme();
  const [text, setText] = useState("");
  const { store, error, reset, search } = useStoreSearch();
  // The default for `surface` applies both to brands in the table without one and to those that
  // fall back to `others`.
  const { surface = colors.containerColor, ink, title, subTitle } = LOOKS[selectedApp] ?? others;
  const isQL = selectedApp === "ql";

  // Shared by typing, clearing and `locate`, so the text never changes without the old store and
  // error going too.
  const change = (next: string) => {
    setText(next);
    reset();
  };
  const showMe = () => {
    // Text that is too short also removes a store on display, because the hint is set through
    // `reset`.
    if (text.trim().length < FEWEST) reset(LOCATION_PLACEHOLDER);
    else search(text.trim()).then(scrollHandler);
    press(buttonPressed(SHOW_ME, { on: type === "homepage" ? HOME : COLLECTION }));
  };
  // The steps wait for each other: the coordinates are looked up first, then the permission
  // decides whether the location modal opens. The postcode is read with `getState` after the
  // waits, since values from the render that created this function could be out of date. Without a
  // postcode the field is emptied. No search starts here; `showMe` has to follow.
  const locate = async () => {
    await dispatch(findMyCoordinates());
    if (await checkLocPermission()) dispatch(startLocationModal());
    change(getState().hyperlocalReducer.locationPlaces.post_code ?? "");
  };
  // Follows the box's background: once a store is found, `styles.joined` makes the box white, and
  // the icons and typed text switch from the brand's ink to dark.
  const action = { color: store ? c.textBlack : ink };
  const small = { fontFamily: fonts.font2, color: ink };
  // Clearing takes two presses when a store is shown: the first removes the store and keeps the
  // words, the second empties the field, after which the pin button returns. `!!error` turns an
  // empty message into false, so that no bare string is rendered inside a `View`.
  return (
    <SectionGate of={data}>
      <View style={[styles.container, { backgroundColor: surface }, isQL && styles.withScooter]}>
        {isQL && (
          <RidingPicture
            source={getIconSrc("scooter-black.png")}
            width={100}
            height={100}
            seconds={5}
          />
        )}
        <BannerText isHeading style={[title, { color: ink }]}>
          {data.title}
        </BannerText>
        <BannerText style={[subTitle, { color: ink }]}>{data.subTitle}</BannerText>
        <BannerText style={[styles.fieldLabelText, small]}>{data.fieldLabel}</BannerText>
        <View
          style={[
            styles.searchBox,
            { borderColor: ink },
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
            style={[styles.field, { color: action.color }]}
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
            {!!error && (
              <Text role="alert" style={[styles.storeerror, small]}>
                {error}
              </Text>
            )}
            <View style={styles.foot}>
              <ButtonHighlight
                label={SHOW_ME}
                style={[styles.showmeStyle, { borderColor: ink }]}
                textStyle={[styles.showMe, small]}
                underlayColor={c.fullTransparent}
                underlayStyle={{ opacity: 0.7 }}
                underlayTextColor={ink}
                onPress={showMe}
              />
              {!isQL && selectedApp !== "znr" && (
                <Picture
                  source={usable(data.bannerImageApp)}
                  fit="contain"
                  style={[styles.logoImage, { width: W / 3.5, height: W / 2.8 }]}
                />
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
 * The negative margins of `logoImage` cancel the container's bottom padding of 30 and side padding
 * of 20, which brings the picture to the block's edge; change them together. `joined` flattens the
 * lower corners so that the box meets the store beneath it.
 */
const styles = StyleSheet.create({
  container: { paddingTop: 44, paddingBottom: 30, paddingHorizontal: 20 },
  withScooter: { paddingTop: 0 },
  fieldLabelText: { paddingTop: 24, fontSize: 12 },
  searchBox: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 50,
    marginTop: 10,
    borderWidth: 1,
    borderRadius: 8,
  },
  /** With the store below it. */
  joined: {
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    backgroundColor: c.white,
  },
  field: { flex: 1, borderWidth: 0, backgroundColor: c.fullTransparent, outlineWidth: 0 },
  storeerror: { marginTop: 6, fontSize: 12, lineHeight: 21 },
  foot: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between" },
  showmeStyle: { marginTop: 16, paddingVertical: 3, borderBottomWidth: 1 },
  showMe: { fontSize: 12, letterSpacing: 0.6 },
  // In the corner of the block.
  logoImage: { marginTop: 16, marginBottom: -30, marginEnd: -20, borderTopLeftRadius: 8 },
});
