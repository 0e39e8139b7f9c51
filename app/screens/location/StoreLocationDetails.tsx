/*
 * Shows one store that the route hands over: its picture, address, known facts, a call-back block
 * and a way to get directions. Nothing about the store is fetched here, so the page shows what the
 * caller passed along. Facts that are not given leave out their title as well. The only state is
 * the starting point typed for the directions, which is used when the button is pressed.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { ScrollView, Text, View } from "react-native";
import { CTStoreClicked } from "../../analytics/crm/delivery";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import { ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { DiscoverOverlayQL } from "../../cms/namedWidgets/home";
import { BrandButton } from "../../components/buttons/BrandButton";
import { Input } from "../../components/inputs/Input";
import { Icon } from "../../components/media/Icon";
import { Picture } from "../../components/media/Picture";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { PLATFORM } from "../../platform/device";
import { openUrl } from "../../platform/links";
import { useBrandTheme } from "../../theme/brandTheme";
import { logError } from "../../utils/logging/log";
import { type StoreDetail, storeKey } from "./state/stores";
import { CallMeBack } from "./storeLocator/CallMeBack";
import { directionsLink } from "./storeLocator/directions";
import { useLocatorStyles } from "./storeLocator/locatorStyles";
import { adobeClick, CHANNEL } from "./storeLocator/reports";
import { isGiven, OpeningHours, StoreNumbers } from "./storeLocator/StoreFacts";

const PAGE = ADOBE_PAGE_NAME.STORE_DETAILS;
/**
 * Takes the place of the store when the route brings none, so the page can read its fields without
 * checking for a missing object.
 */
const NO_STORE: StoreDetail = { storeId: "" };

/** The page of one store. */
export function StoreLocationDetails({ route }: ScreenProps<typeof ROUTE_NAMES.STORE_DETAILS>) {
  // The story comes along from the caller too, and is shown at the bottom for one brand only.
  const { item: store = NO_STORE, bottomStory } = route.params ?? {};
  const { colors, selectedApp, selectedBrand, selectedStoreId } = useBrandTheme();
  const styles = useLocatorStyles();
  // Directions can be asked for while this is still empty; the page doesn't insist on a starting
  // point.
  const [origin, setOrigin] = useState("");

  // Sends the visit to both analytics services once, when the page is mounted. As an effect event
  // it can read the store and the brand without making the effect run again when they change.
  const report = useEffectEvent(() => {
    // A page opened without a store must not count as a visit to one.
    if (!store.storeId) return;
    CTStoreClicked(store, selectedApp);
    adobeLoadCommon(PAGE, CHANNEL, { storeDetails: storeKey(store) });
  });
  useEffect(() => report(), []);

  // The link is built at the press from the store, the starting point as typed so far and the
  // platform. Opening it may fail, for instance when the device has nothing to handle it, so the
  // rejection is caught and logged. The click is reported without waiting for the outcome, which
  // means it counts presses and not opened maps.
  const _mapDirection = () => {
    openUrl(directionsLink(store, origin, PLATFORM)).catch((error) =>
      logError(error, "StoreLocationDetails"),
    );
    adobeClick("directions", PAGE);
  };
  // A plain function that returns elements, not a component. A component defined inside the render
  // would be a new type each time, and React would mount its content again on every keystroke in
  // the field below.
  const fact = (title: string, content: ReactNode) => (
    <View>
      <Text style={styles.contactText}>{title}</Text>
      {content}
    </View>
  );

  // Category and phone number depend on isGiven, while the express line needs express_delivery to
  // be exactly 1, so a missing value hides it. The opening hours get the whole store without a
  // condition here. The address falls back to an empty text in the destination line, since a
  // template string would otherwise print the word undefined.
  return (
    <View style={styles.page}>
      <HomeTitle shopId={selectedStoreId} />
      <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <Picture source={store.store_image} priority="high" style={styles.imageContainer} />
        <View style={styles.section}>
          <Text role="heading" style={styles.headStoreName}>
            {store.store_name}
          </Text>
          <Text style={styles.text}>{store.address}</Text>
        </View>
        <View style={[styles.section, styles.facts]}>
          {isGiven(store.gender) &&
            fact(UIStrings.STORE_CATEGORY, <Text style={styles.genderText}>{store.gender}</Text>)}
          {store.express_delivery === 1 &&
            fact(
              UIStrings.SEVICE,
              <View style={styles.contact}>
                <Icon
                  name="IC_EXPRESS"
                  size={20}
                  color={selectedApp === "ql" ? colors.secondary : colors.callMe}
                />
                <Text style={styles.small}>{UIStrings.EXPRESS_SERVICE}</Text>
              </View>,
            )}
          {isGiven(store.phone_number) &&
            fact(
              UIStrings.STORE_CONTACT,
              <StoreNumbers store={store} textStyle={styles.personalTelText} />,
            )}
          <OpeningHours store={store} textStyle={styles.small} />
        </View>
        <CallMeBack />
        <View style={[styles.section, styles.last]}>
          <Text style={styles.directionText}>{UIStrings.GET_DIRECTION}</Text>
          <Input
            placeholder={UIStrings.PLACEHOLDER_ADDRESS}
            value={origin}
            onChangeText={setOrigin}
            style={styles.inputTextStyle}
          />
          <Text style={selectedBrand?.pdp_style.pdp.descriptionText}>
            {`${UIStrings.STORE_DESTINATION} ${store.address ?? ""}`}
          </Text>
        </View>
        <BrandButton
          label={UIStrings.DIRECTIONS}
          onPress={_mapDirection}
          color={selectedApp === "ql" ? colors.black : undefined}
          style={styles.mapDirection}
        />
        {selectedApp === "ql" && bottomStory && <DiscoverOverlayQL data={bottomStory} />}
      </ScrollView>
    </View>
  );
}
