/*
 * The monogram editor. TNBView holds the design and the errors shown for it; the choices and the
 * initials field change that state, and a request built from it feeds the preview picture. Proceed
 * checks the design, waits for a final picture and only then moves on. MonogramUI adds the
 * toolbar, the back button and the page report, and gives TNBView a key so that another product or
 * another opening design discards the state.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { Keyboard, ScrollView, Text, View } from "react-native";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { Touch } from "../../components/buttons/Touch";
import { NoReturnMarks } from "../../components/madeToOrder/NoReturnMarks";
import { Picture } from "../../components/media/Picture";
import { OldPrice } from "../../components/texts/OldPrice";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { type Navigation, NavigationService, type ScreenProps } from "../../navigation/service";
import { useBackButton } from "../../navigation/useBackButton";
import { useAppDispatch } from "../../store/accessors";
import { useBrandTheme } from "../../theme/brandTheme";
import { H } from "../../theme/metrics";
import { buttonLook } from "./buttonLook";
import { RenderFontColor, RenderFontStyle, RenderPlacement } from "./editor/Choices";
import {
  cleared,
  type Design,
  hasChoice,
  initialsError,
  MONOGRAM_STYLE,
  type MonogramEditorParams,
  missingIn,
  openingDesign,
  optionsOf,
  placed,
  requestOf,
  rulesFor,
  validateToProceed,
} from "./editor/design";
import { getUpdatedPreviewImage, proceedToPrev } from "./editor/proceed";
import { RenderInitalView } from "./editor/RenderInitalView";
import { styles } from "./editor/styles";
import { useZoomImage } from "./editor/useZoomImage";
import { monogramTexts } from "./monogramTexts";
import { PersonalizeToolbar } from "./PersonalizeToolbar";
import { setIsBackLoad } from "./state/monogramSlice";

/**
 * Fixed texts only: the price reads as the currency sign followed by 0, next to the struck-out old
 * price.
 */
const IntroOfferBorderView = () => (
  <View style={styles.offer}>
    <Text role="heading" style={styles.large}>
      {UIStrings.MONOGRAM}
    </Text>
    <Text style={styles.badge}>{UIStrings.INT_OFFER}</Text>
    <Text style={[styles.large, styles.free]}>{`${UIStrings.INR}0`}</Text>
    <OldPrice price={monogramTexts.INTRO_OFFER_PRICE} style={[styles.large, styles.struck]} />
  </View>
);

/**
 * Edits one design from start to end. The fields below are controlled, so a change shows only
 * after it has gone through choose or write into the state.
 */
function TNBView({ navigation, params }: { navigation: Navigation; params: MonogramEditorParams }) {
  const dispatch = useAppDispatch();
  const screen = useNavigation();
  const { pdpData, shopId } = params;
  const { backgroundColor, color } = buttonLook(useBrandTheme(shopId).selectedApp);
  const options = optionsOf(pdpData);
  // The same rules go to the initials field and to the checks in proceed, so typing and going on
  // are judged by the same limits.
  const rules = rulesFor(pdpData);
  const column = useRef<ScrollView>(null);
  // The function runs on mount only. Later params reach the design solely through a new key from
  // MonogramUI.
  const [design, setDesign] = useState(() => openingDesign(params));
  /** What the shopper is told, until it is mended. */
  const [errors, setErrors] = useState<Partial<Record<keyof Design | "refused", boolean>>>({});
  // Also switches off "Clear selection", as there is nothing to clear.
  const isBlank = !hasChoice(design) && !design.initials;
  // A request is passed for a blank design and for one with a choice. Initials alone give false
  // instead: with "AB" typed and nothing chosen, hasChoice and isBlank are both false.
  const zoom = useZoomImage((hasChoice(design) || isBlank) && requestOf(params, design));

  const showTop = () => column.current?.scrollTo({ y: 0 });
  // Changes one part of the design and drops the error of that part alone. Kind ties the value to
  // its field, so a placement must come as the object made by placed, not as a bare title. The
  // column scrolls up because the preview that shows the result is at the top.
  const choose = <Kind extends keyof Design>(kind: Kind, value: Design[Kind]) => {
    if (kind !== "placement") Keyboard.dismiss();
    setDesign({ ...design, [kind]: value });
    setErrors({ ...errors, [kind]: false });
    showTop();
  };
  // Accepted text ends a refusal but leaves errors.initials as it is. The field works out its
  // message again from the current text, so that message goes by itself once the initials satisfy
  // the rules.
  const write = (initials: string) => {
    setDesign({ ...design, initials });
    setErrors({ ...errors, refused: false });
  };
  // The order matters: the errors are set before the check can return, or the shopper would stay
  // here without being told why.
  const proceed = async () => {
    // The fresh findings replace all the earlier flags. A refusal is kept only while there are
    // initials: in an empty field it would hide the message that they are missing, since the field
    // shows a refusal first.
    setErrors({ ...missingIn(design, rules), refused: errors.refused && !!design.initials });
    // The field lies far above the button.
    if (initialsError(design.initials, rules)) showTop();
    if (!validateToProceed(design, rules)) return;
    // The picture is made for the design of this press. The same design is handed on below, even
    // if the shopper changes a choice during the wait, so picture and design still belong
    // together.
    const image = await dispatch(getUpdatedPreviewImage(params, design));
    // Without a picture the shopper stays in the editor. The focus check covers leaving during the
    // wait: a late answer must not move the shopper on from another screen.
    if (image && screen.isFocused()) proceedToPrev(navigation, params, design, image);
  };
  const enlarge = () =>
    NavigationService.navigate(navigation, ROUTE_NAMES.MONOGRAM_PDP_MEDIA_GALLERY, {
      productId: pdpData.ProductID,
      previewImage: zoom.image,
    });

  return (
    <ScrollView ref={column} keyboardShouldPersistTaps="handled">
      <Touch
        label="Enlarge the preview"
        onPress={enlarge}
        style={[styles.preview, { height: H * 0.4 }]}
      >
        <Picture source={zoom.image} fit="contain" label="Your monogram" style={styles.zoom} />
      </Touch>
      <View style={styles.panel}>
        <IntroOfferBorderView />
        <View style={styles.row}>
          <RenderInitalView
            initials={design.initials}
            rules={rules}
            isRefused={errors.refused}
            isAsked={errors.initials}
            onRefuse={() => setErrors({ ...errors, refused: true })}
            onChange={write}
            onLeave={zoom.refresh}
          />
          <Text style={[styles.title, styles.style]}>
            {UIStrings.STY} <Text style={styles.text}>{MONOGRAM_STYLE}</Text>
          </Text>
        </View>
        <RenderFontStyle
          options={options.fonts}
          chosen={design.pattern}
          isAsked={errors.pattern}
          onChoose={(pattern) => choose("pattern", pattern)}
        />
        <RenderFontColor
          options={options.colours}
          chosen={design.colour}
          isAsked={errors.colour}
          onChoose={(colour) => choose("colour", colour)}
        />
        <RenderPlacement
          options={options.placements}
          chosen={design.placement.title}
          isAsked={errors.placement}
          isTShirt={pdpData.ParentCategoryName === "T-Shirts"}
          onChoose={(title) => choose("placement", placed(title))}
        />
        <Touch disabled={isBlank} onPress={() => setDesign(cleared(design))} style={styles.clear}>
          <Text style={[styles.title, styles.underlined, isBlank && styles.faded]}>
            Clear selection
          </Text>
        </Touch>
        <NoReturnMarks style={styles.marks} />
        <View style={styles.actions}>
          <Touch
            onPress={() => NavigationService.goBack(navigation)}
            style={[styles.button, styles.back]}
          >
            <Text style={styles.buttonText}>{UIStrings.BACK}</Text>
          </Touch>
          <Touch onPress={proceed} style={[styles.button, { backgroundColor }]}>
            <Text style={[styles.buttonText, { color }]}>{UIStrings.PROCEED}</Text>
          </Touch>
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * Milliseconds for which the flag stays true after a transition.
 */
const SETTLING = 1000;

/** Tells the product page each time the editor has come or gone. */
function useBackLoad() {
  const dispatch = useAppDispatch();
  const screen = useNavigation();
  // addListener returns its own unsubscribe function, and the effect passes that on as its
  // clean-up. The event name is cast because the type of useNavigation doesn't list events of the
  // stack.
  useEffect(
    () =>
      screen.addListener("transitionEnd" as never, () => {
        // The flag is a pulse: true now, false after SETTLING. The timer isn't tied to the
        // component, because a closing editor may unmount before the second has passed, and the
        // flag has to return to false even then.
        dispatch(setIsBackLoad({ data: true }));
        setTimeout(() => dispatch(setIsBackLoad({ data: false })), SETTLING);
      }),
    [dispatch, screen],
  );
}

/** Where the shopper designs a monogram and sees it on the garment. */
export function MonogramUI({
  navigation,
  route: { params },
}: ScreenProps<typeof ROUTE_NAMES.MONOGRAM_UI_SCREEN>) {
  useBackLoad();
  useBackButton(true, () => NavigationService.goBack(navigation));
  // The empty list reports the page once for each mount of the screen, not again when a new key
  // restarts the editor inside it.
  useEffect(() => {
    adobeLoadCommon(ADOBE_PAGE_NAME.MONOGRAM_SELECTION_PAGE, ADOBE_PAGE_CHANNEL.PRODUCT);
  }, []);
  // Another product or line starts anew.
  const opening = JSON.stringify([params.pdpData.ProductID, openingDesign(params)]);
  // The key is text, so it compares by content. New params with the same product and the same
  // opening design keep the shopper's work, whereas a difference in either mounts a new TNBView
  // with fresh state.
  return (
    <View style={styles.page}>
      <PersonalizeToolbar shopId={params.shopId} />
      <View style={styles.page}>
        <TNBView key={opening} navigation={navigation} params={params} />
      </View>
    </View>
  );
}
