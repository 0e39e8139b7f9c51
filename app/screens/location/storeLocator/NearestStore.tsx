/*
 * Shows one store as a card with two ways on: to the store's own page, which receives the whole
 * store object, or to the list of stores, which receives the search text. It keeps no state and
 * asks for nothing; colours, fonts and the kind of the second button follow from the brand.
 */
import { StyleSheet, Text, View } from "react-native";
import { BrandButton } from "../../../components/buttons/BrandButton";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import type { AnyBrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import type { StoreDetail } from "../state/stores";

type Props = {
  store: StoreDetail;
  /** What the shopper searched for. The list of all stores opens with it. */
  searchValue: string;
};

/**
 * Brands whose second button departs from the usual night blue. One that is missing here gets that
 * default.
 */
const SEE_MORE_INKS: Partial<Record<AnyBrandKey, string>> = {
  ql: themeColors.ql_black,
  znr: themeColors.znr_black,
};

export function NearestStore({ store, searchValue }: Props) {
  const { colors, fonts, selectedApp } = useBrandTheme();
  const ink = (selectedApp && SEE_MORE_INKS[selectedApp]) ?? themeColors.bn_night_blue;
  const isQL = selectedApp === "ql";
  const color = colors.localStoreName;
  const name = { fontFamily: fonts.font1, fontSize: isQL ? 16 : 14, color };
  // Later entries win: for ql the font changes and the size goes from 12 to 14, while the line
  // height of 18 stays. For other brands the entry is false, which React Native skips.
  const address = [styles.address, isQL && styles.addressQL, { color }];
  // Shared by both forms of the second button, so that dv's differs in looks only.
  const seeMore = () =>
    NavigationService.navigate(navigationRef, ROUTE_NAMES.NEAREST_STORE, { item: searchValue });
  // Address and pincode are joined after empty parts are dropped: with both there is a comma
  // between them, with only one it stands alone without a stray comma.
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.heading}>
        {UIStrings.NEAREST_STORE}
      </Text>
      <Text style={name}>{store.store_name?.trim()}</Text>
      <Text style={address}>
        {[store.address?.trim(), store.pincode].filter(Boolean).join(", ")}
      </Text>
      <View style={styles.buttons}>
        <BrandButton
          label={UIStrings.STORE_DETAILS}
          style={styles.button}
          onPress={() =>
            NavigationService.navigate(navigationRef, ROUTE_NAMES.STORE_DETAILS, { item: store })
          }
        />
        {selectedApp === "dv" ? (
          <BrandButton label={UIStrings.SEE_MORE_STORES} style={styles.button} onPress={seeMore} />
        ) : (
          <ButtonHighlight
            label={UIStrings.SEE_MORE_STORES}
            style={[styles.button, styles.outlined, { borderColor: ink }]}
            textStyle={[styles.seeMoreDetails, { fontFamily: fonts.font1, color: ink }]}
            onPress={seeMore}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Only the lower corners are round, because the search box sits directly on top with its own lower
 * corners squared. Both buttons have flex 1 and no margins, so they share the row equally and the
 * gap of 10 alone parts them.
 */
const styles = StyleSheet.create({
  card: {
    gap: 6,
    padding: 14,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: themeColors.white,
  },
  heading: {
    fontFamily: themeFonts.cabin_bold,
    fontSize: 12,
    color: themeColors.textBlack1,
  },
  address: { fontFamily: themeFonts.interRegular, fontSize: 12, lineHeight: 18 },
  addressQL: { fontFamily: themeFonts.roboto_condensed_regular, fontSize: 14 },
  buttons: { flexDirection: "row", alignItems: "stretch", gap: 10, marginTop: 8 },
  button: { flex: 1, marginHorizontal: 0, marginVertical: 0 },
  outlined: { justifyContent: "center", borderWidth: 0.8, borderRadius: 6 },
  seeMoreDetails: { fontSize: 12, textTransform: "uppercase" },
});
