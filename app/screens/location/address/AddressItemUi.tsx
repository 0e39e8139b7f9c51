/*
 * Renders the name, address lines and phone number of an address, for both the address card and
 * the delete question. Empty parts are filtered out before joining, so a partly filled address
 * leaves no blank lines. The isDeleteAddress flag picks the tighter style and hides the type
 * badge.
 */
import { Text, View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { SavedAddress } from "../state/addressSlice";

type Props = {
  addressData: Partial<SavedAddress>;
  /** Closer lines, and no badge. */
  isDeleteAddress?: boolean;
};

/** An address as on a parcel. */
export function AddressItemUi({ addressData, isDeleteAddress = false }: Props) {
  const styles = addressItemUiStyles(isDeleteAddress);
  // The defaults keep "undefined" out of the name and phone texts when those parts are missing.
  // The address type needs none, as the badge is skipped when it is empty.
  const { firstname = "", lastname = "", address_type, phone_mobile = "" } = addressData;
  const { address1, address2, address3, address4, city, postcode, state, landmark } = addressData;
  // City "Pune" and postcode "411001" give "Pune - 411001"; with just one of them there is no
  // dash, and with neither the result is "", which the next filter drops.
  const town = [city, postcode].filter(Boolean).join(" - ");
  // The order here is the order on screen, one part to a line.
  const lines = [address1, address2, address3, address4, town, state, landmark].filter(Boolean);
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text style={styles.textName}>{`${firstname} ${lastname}`}</Text>
        {!isDeleteAddress && !!address_type && <Text style={styles.textType}>{address_type}</Text>}
      </View>
      <Text style={styles.textAddress}>{lines.join("\n")}</Text>
      <Text style={styles.textAddress}>{`+${UIStrings.NINTY_ONE} ${phone_mobile}`}</Text>
    </View>
  );
}

/**
 * A function of the flag, since the line height of the address text depends on it: 20 in the
 * delete question, 24 on the card.
 */
const addressItemUiStyles = sheet((isDeleteAddress: boolean) => ({
  block: { gap: 6 },
  head: { flexDirection: "row", alignItems: "center", gap: 10 },
  textName: {
    flexShrink: 1,
    fontFamily: themeFonts.heebo_bold,
    fontSize: 16,
    color: themeColors.textBlack1,
  },
  textType: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: "hidden",
    backgroundColor: themeColors.residental_address,
    fontFamily: themeFonts.heebo_bold,
    fontSize: 11,
    color: themeColors.textOrange,
    textTransform: "uppercase",
  },
  textAddress: {
    fontFamily: themeFonts.heebo,
    fontSize: 16,
    lineHeight: isDeleteAddress ? 20 : 24,
    color: themeColors.textBlack2,
  },
}));
