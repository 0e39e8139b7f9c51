/*
 * Draws one saved address as a card, with edit and delete buttons above the address and, unless it
 * is already the default, a checkbox to make it so. Edit and delete just hand the whole address to
 * the owner. Ticking the checkbox shows the tick at once, waits for onMarkDefault and then keeps
 * or takes back the tick by its answer. The lasting default flag comes from data, while the tick
 * is the card's own state.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { Checkbox } from "../../../components/inputs/Checkbox";
import { Gradient } from "../../../components/media/Gradient";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { addressFormTexts } from "../state/addressFormTexts";
import type { SavedAddress } from "../state/addressSlice";
import { AddressItemUi } from "./AddressItemUi";

type Props = {
  data: SavedAddress;
  onEditClick: (address: SavedAddress) => void;
  onDeleteClick: (address: SavedAddress) => void;
  /** Tells whether it has become the default. */
  onMarkDefault: (address: SavedAddress) => Promise<boolean>;
};

/** A card of the address book. */
export function AddressItem({ data, onEditClick, onDeleteClick, onMarkDefault }: Props) {
  // Local to this card and separate from data.default_address: it covers the time between the
  // press and the owner handing in fresh data.
  const [isTicked, setTicked] = useState(false);
  // Decides two things together: the default card gets a border, and its checkbox is left out, so
  // a default address can't be unticked here.
  const isDefault = data.default_address === 1;
  const tick = async () => {
    // A ticked box ignores further presses. That holds while the request runs and after it
    // succeeded, so one tick doesn't lead to a second request and can't be undone by pressing
    // again.
    if (isTicked) return;
    setTicked(true);
    // An answer of true leaves the tick, while false clears it, which also opens the guard above
    // for another try.
    setTicked(await onMarkDefault(data));
  };
  return (
    <View role="listitem" style={[styles.mainContainer, isDefault && styles.mainContainerActive]}>
      <Gradient colors={themeColors.orderItemHeader} angle={98} style={styles.headerContainer}>
        <IconButton icon="IC_EDIT" label="Edit" size={20} onPress={() => onEditClick(data)} />
        <IconButton icon="IC_DELETE" label="Delete" size={20} onPress={() => onDeleteClick(data)} />
      </Gradient>
      <View style={styles.block}>
        <AddressItemUi addressData={data} />
      </View>
      {!isDefault && (
        <View style={[styles.block, styles.setDefault]}>
          <Checkbox
            label={addressFormTexts.ACCESSIBILITY_TEXT}
            isChecked={isTicked}
            text={UIStrings.SET_DEFAULT_ADDRESS}
            textStyle={styles.textSetDefault}
            onPress={tick}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  mainContainer: {
    marginHorizontal: 15,
    marginVertical: 10,
    borderRadius: 15,
    backgroundColor: themeColors.white,
    boxShadow: "0px 1px 4px rgba(0, 0, 0, 0.22)",
  },
  mainContainerActive: { borderWidth: 1.5, borderColor: themeColors.addressBorder },
  headerContainer: {
    flexDirection: "row",
    justifyContent: "flex-end",
    paddingHorizontal: 10,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
  },
  block: {
    paddingVertical: 15,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: themeColors.profileDivider,
  },
  setDefault: { flexDirection: "row", alignItems: "center", gap: 10 },
  textSetDefault: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack },
});
