/*
 * Asks for stores that offer alterations for the brands in a placed order and shows them as cards
 * with a link to directions. The order confirmation supplies both ends of this: its coordinates
 * and shop ids go into the request, and its address becomes the starting point of the route.
 * Stores live in local state, filled once the answer has been read.
 */
import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import * as v from "valibot";
import { asSent, listOf, recordOf, text } from "../../api/reading";
import { Touch } from "../../components/buttons/Touch";
import { BrandConstants } from "../../config/brandConstants";
import type { BrandKey } from "../../config/brandKeys";
import { UIStrings } from "../../config/uiStrings";
import { PLATFORM } from "../../platform/device";
import { storeApi } from "../../store/requests/sharedRequests";
import { brandLogos } from "../../theme/brands";
import { themeColors } from "../../theme/palette";
import { openWebPage } from "../../utils/device/contact";
import { toId } from "../../utils/ids";
import { capitalizeWords } from "../../utils/text/texts";
import type { OrderConfirmation } from "../payment/state/mainCalls";
import { paymentStyles as look } from "../payment/styles";

/**
 * Answers are parsed with this before they reach the state, so the cards work with checked
 * records.
 */
const storeReader = recordOf(
  { id_brand: asSent, address: text },
  { latitude: asSent, longitude: asSent },
);
type Store = v.InferOutput<typeof storeReader>;
type Source = OrderConfirmation["address"];

function openGoogleMapsDirections(source: Source, store: Store) {
  // Encoding keeps an ampersand or a space in the address from breaking the query: "12 Hill Road"
  // with postcode 560001 becomes 12%20Hill%20Road%2C560001. Missing parts turn into empty text
  // around the comma.
  const from = encodeURIComponent(`${source?.address1 ?? ""},${source?.postcode ?? ""}`);
  // Coordinates come first and the address follows a slash, all encoded as one value.
  const to = encodeURIComponent(`${store.latitude},${store.longitude}/${store.address ?? ""}`);
  // Apple Maps and Google Maps name the two ends differently. Every platform but iOS, the web
  // included, gets the Google form.
  openWebPage(
    PLATFORM === "ios"
      ? `https://maps.apple.com/?saddr=${from}&daddr=${to}`
      : `https://www.google.com/maps/dir/?api=1&origin=${from}&destination=${to}`,
  );
}

function AlterationCardItem({ item, sourceAddress }: { item: Store; sourceAddress: Source }) {
  // The store names its brand by id, while logos and the test below go by key. A brand without a
  // logo leaves the dark header empty but at its full height. Stores of znr and ql show no
  // address, yet their map link still uses it.
  const brand = BrandConstants.BRAND_ID_MAPPING[toId(item.id_brand)];
  const Logo = brandLogos[brand as BrandKey];
  return (
    <View style={styles.card}>
      <View style={styles.headLogoContainer}>
        {Logo && <Logo width={100} height={65} fill={themeColors.white} />}
      </View>
      {brand !== "znr" && brand !== "ql" && (
        <Text numberOfLines={4} style={styles.addressTextStyle}>
          {capitalizeWords(item.address)}
        </Text>
      )}
      <Touch role="link" hitSlop={10} onPress={() => openGoogleMapsDirections(sourceAddress, item)}>
        <Text style={[look.note, styles.mapView]}>{UIStrings.VIEW_ON_MAP}</Text>
      </Touch>
    </View>
  );
}

/** The stores near the order's address that alter what was bought. Nothing when there are none. */
export function AlterationScreen({ results }: { results: OrderConfirmation }) {
  const [stores, setStores] = useState<Store[]>([]);

  // Runs again whenever another results object is passed in. Until the answer comes the list is
  // empty and nothing is drawn.
  useEffect(() => {
    // An order without an address still sends the request, with both coordinates undefined.
    const { latitude, longitude } = results.address ?? {};
    // Several lines may come from one shop, so ids are made unique first: 3, 3 and 7 are sent as
    // "3,7".
    const brandShopIds = [...new Set(results.userOrderDetails.map(({ shopId }) => shopId))].join();
    // The brand sent is a constant and doesn't follow the brand selected in the app; the shops are
    // told apart by brandShopIds.
    const brand = BrandConstants.BRAND_KEY_ULMORA;
    storeApi({
      searchWord: "",
      latitude,
      longitude,
      isStoreMode: 1,
      brand,
      brandShopIds,
      services: "alteration_1",
    }).then((answer) => setStores(v.parse(listOf(storeReader), answer?.results)));
  }, [results]);

  // Keeps the heading and the note from showing without any card between them.
  if (stores.length === 0) return null;
  return (
    <View style={look.block}>
      <Text role="heading" style={styles.freeText}>
        {UIStrings.FREE_ALTERATIONS}
      </Text>
      <View style={styles.grid}>
        {stores.map((store) => (
          <AlterationCardItem
            key={`${store.id_brand} ${store.address}`}
            item={store}
            sourceAddress={results.address}
          />
        ))}
      </View>
      <Text style={styles.endViewText}>{UIStrings.ALTERATIONS_NOTE}</Text>
    </View>
  );
}

/**
 * Two cards of 48% fill a row and leave 4% between them. The address grows to take up spare
 * height, which keeps the map links of a row level at the bottom, and the hidden overflow clips
 * the dark header to the card's rounded corners.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 12 },
  card: {
    width: "48%",
    gap: 8,
    paddingBottom: 12,
    borderWidth: 1,
    borderColor: themeColors.lightGray2,
    borderRadius: 10,
    overflow: "hidden",
  },
  headLogoContainer: {
    height: 73,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: themeColors.veryDarkBlue,
  },
  addressTextStyle: {
    ...look.note,
    flexGrow: 1,
    paddingHorizontal: 8,
    color: themeColors.midBlue,
    fontSize: 11,
    lineHeight: 16,
    textAlign: "center",
  },
  mapView: {
    color: themeColors.midBlue,
    textAlign: "center",
    textDecorationLine: "underline",
    textTransform: "lowercase",
  },
  freeText: { ...look.strong, fontSize: 20 },
  endViewText: {
    ...look.body,
    color: themeColors.veryDarkBlue,
    lineHeight: 21,
    textAlign: "center",
  },
});
