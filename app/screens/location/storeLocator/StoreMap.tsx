/*
 * Draws the legend of a brand's store services above a map with a marker for each store that has a
 * position. The selected app picks one record that holds both the marker colour and the legend, so
 * the two can't get out of step. The legend depends on the brand alone, not on the stores passed
 * in.
 */
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../../components/media/Icon";
import type { AnyBrandKey } from "../../../config/brandKeys";
import { storeLegendsData } from "../../../config/selectionLists";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import { positionOf } from "../../../utils/device/location";
import { LazyMap } from "../search/LazyMap";
import type { StoreDetail } from "../state/stores";
import { useLocatorStyles } from "./locatorStyles";

/**
 * Taken out by their exact keys when the module loads, so a key renamed in storeLegendsData has to
 * be renamed here too.
 */
const {
  "Personal Shopper": SHOPPER,
  "Alteration Service": ALTERATION,
  "Express Shipping": EXPRESS,
  "Parking Available": PARKING,
} = storeLegendsData;

const TAILORS = [SHOPPER, ALTERATION, EXPRESS];
const READY_MADE = [SHOPPER, EXPRESS];
/**
 * The fallback for a brand without an entry below, and also the shape of those entries through
 * `typeof`. `as string` keeps `marker` wide enough for the other brands' colours.
 */
const OTHERS = { marker: c.klv_red as string, legend: [...TAILORS, PARKING] };

/** The colour of a brand's markers, and the services that its stores have. */
const BRAND_MAPS: Partial<Record<AnyBrandKey, typeof OTHERS>> = {
  bn: { marker: c.bn_night_blue, legend: TAILORS },
  dv: { marker: c.dv_copper_gold, legend: TAILORS },
  nq: { marker: c.nq_green, legend: TAILORS },
  gr: { marker: c.black, legend: TAILORS },
  tlm: { marker: c.tlm_navy_blue, legend: [ALTERATION, EXPRESS, PARKING] },
  klv: { marker: c.klv_red, legend: READY_MADE },
  znr: { marker: c.znr_black, legend: READY_MADE },
  ql: { marker: c.ql_orange, legend: READY_MADE },
};

/** The legend, and the map around the first store. */
export function StoreMap({ stores }: { stores: readonly StoreDetail[] }) {
  const styles = useLocatorStyles();
  const { colors, selectedApp } = useBrandTheme();
  // With no app selected, or none listed, the whole fallback record is used. So `gr` gets black
  // and three services, and an unlisted brand gets klv_red and all four.
  const { marker, legend } = (selectedApp && BRAND_MAPS[selectedApp]) || OTHERS;
  // A store without a position yields an empty array, which flatMap drops. Of three stores with
  // the middle one unplaced, two markers remain, in the stores' order.
  const markers = stores.flatMap((store) => {
    const position = positionOf(store);
    return position ? [{ ...position, title: store.address ?? "" }] : [];
  });
  // The map is centred on the first marker, so a first store without a position is passed over. It
  // fills its parent by absoluteFill, which is why mapStyle has to give a height.
  return (
    <>
      <View style={styles.legendMainContainer}>
        <Text style={styles.legend}>{`${UIStrings.LEGEND} :`}</Text>
        <View style={styles.legendList}>
          {legend.map(({ id, icon, title }) => (
            <View key={id} style={styles.legendContainer}>
              <Icon name={icon} size={22} color={colors.activecolor} />
              <Text style={styles.legendTitle}>{title}</Text>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.mapStyle}>
        <LazyMap
          label="Map of the stores"
          center={positionOf(markers[0])}
          zoom={12}
          markers={markers}
          markerColor={marker}
          showsMyLocationButton
          style={StyleSheet.absoluteFill}
        />
      </View>
    </>
  );
}
