import { StyleSheet, Text, View } from "react-native";
import { BrandButton } from "../../../components/buttons/BrandButton";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { StoreDetail } from "../state/stores";

type Props = {
  store: StoreDetail;
  /** For what the shopper searched; the list of all stores goes on from there. */
  searchValue: string;
};

export function NearestStore({ store, searchValue }: Props) {
  const { fonts } = useBrandTheme();
  const text = [styles.text, { fontFamily: fonts.font2 }];
  const name = [styles.name, { fontFamily: fonts.font1 }];
  return (
    <View style={styles.card}>
      <Text role="heading" style={text}>
        {UIStrings.NEAREST_STORE}
      </Text>
      <Text style={name}>{store.store_name?.trim()}</Text>
      <Text style={text}>{[store.address?.trim(), store.pincode].filter(Boolean).join(", ")}</Text>
      <View style={styles.buttons}>
        <BrandButton
          label={UIStrings.STORE_DETAILS}
          style={styles.button}
          onPress={() =>
            NavigationService.navigate(navigationRef, ROUTE_NAMES.STORE_DETAILS, { item: store })
          }
        />
        <ButtonHighlight
          label={UIStrings.SEE_MORE_STORES}
          style={[styles.button, styles.outlined]}
          textStyle={name}
          onPress={() =>
            NavigationService.navigate(navigationRef, ROUTE_NAMES.NEAREST_STORE, {
              item: searchValue,
            })
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 6,
    padding: 14,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: themeColors.white,
  },
  name: { fontSize: 14, color: themeColors.textBlack },
  text: { fontSize: 12, lineHeight: 18, color: themeColors.textBlack3 },
  buttons: { flexDirection: "row", alignItems: "stretch", gap: 10, marginTop: 8 },
  button: { flex: 1, marginHorizontal: 0, marginVertical: 0 },
  outlined: { justifyContent: "center", borderWidth: 1, borderRadius: 4 },
});
