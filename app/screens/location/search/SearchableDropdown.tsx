/*
 * Lists places in a scrolling box and hands the pressed one back to the caller. Saved addresses
 * and suggestions share the same rows: name, phone and postcode are drawn only where a place has
 * them. Without places nothing is drawn.
 */
import { Keyboard, ScrollView, StyleSheet, Text } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { capitalizeFirstLetter } from "../../../utils/text/texts";
import { listed, type Place } from "../state/places";

type Props = {
  /**
   * Rows are keyed by `id_address`, or else by `placeId`, so each place needs one of them, unique
   * within the list.
   */
  data: readonly Place[];
  _onSubmit: (place: Place) => void;
  maxHeight?: number;
  shopId?: number;
};

/**
 * The country tells the two kinds apart: with it the parts of the address are joined, and without
 * it the city stands alone.
 */
const linesOf = ({ address1, address2, city, country, state }: Place) =>
  country ? listed(address1, address2, city, country, state) : capitalizeFirstLetter(city ?? "");

/** Saved addresses or suggestions, under the field in which a place is named. */
export function SearchableDropdown({ data, _onSubmit, maxHeight = 200, shopId }: Props) {
  const { colors, fonts, selectedApp } = useBrandTheme(shopId);
  // Stands after the hook, which has to run in every render.
  if (data.length === 0) return null;
  const text = {
    fontFamily: fonts.font2,
    fontSize: selectedApp === "znr" ? 12 : 14,
    color: colors.localStoreName,
  };
  // Only the font and the size differ from the other lines: "ql" gets a name of 16 over lines of
  // 14, "znr" one of 14 over 12, and the rest 14 for both.
  const name = { ...text, fontFamily: fonts.font1, fontSize: selectedApp === "ql" ? 16 : 14 };
  return (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="always"
      style={[styles.searchContainer, { maxHeight }]}
    >
      {data.map((place) => (
        <Touch
          key={place.id_address ?? place.placeId}
          style={styles.row}
          onPress={() => {
            // The list lets a press through while the keyboard is up, so the keyboard stays unless
            // it is put away here.
            Keyboard.dismiss();
            _onSubmit(place);
          }}
        >
          {!!place.firstname && <Text style={name}>{place.firstname}</Text>}
          {!!place.phone_mobile && <Text style={text}>{place.phone_mobile}</Text>}
          <Text numberOfLines={3} style={text}>
            {linesOf(place)}
          </Text>
          {!!place.postcode && <Text style={text}>{place.postcode}</Text>}
        </Touch>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  searchContainer: {
    flexGrow: 0,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: themeColors.grey3,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: themeColors.white,
  },
  row: {
    gap: 2,
    marginHorizontal: 14,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: themeColors.faintGray,
  },
});
