/*
 * Asks the shopper to confirm the removal of an address, or, when it is the default one, shows
 * another text and offers no delete button. The component keeps no state: the owner holds
 * visibility and is told through onChangeVisibility when to hide it. Both buttons and the modal's
 * own visibility change run through closeAfter, which calls the matching callback and then asks
 * for the close.
 */
import { StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { Touch } from "../../../components/buttons/Touch";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import type { SavedAddress } from "../state/addressSlice";
import { AddressItemUi } from "./AddressItemUi";

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  title: string;
  /**
   * May be left out; the empty object used instead counts as an address that isn't the default.
   */
  data?: Partial<SavedAddress>;
  onConfirm?: () => void;
  onCancel?: () => void;
};

/** Asks before an address goes. The default address stays. */
export function AddressDeleteConfirmModal(props: Props) {
  const { visibility, onChangeVisibility, title, data = {}, onConfirm, onCancel } = props;
  // Builds a press handler that runs the action first and then closes. The action isn't awaited,
  // so a confirm that starts a request doesn't keep the modal open.
  const closeAfter = (action?: () => void) => () => {
    action?.();
    onChangeVisibility(false);
  };
  // Number() lets both 1 and "1" count as default. A missing flag gives NaN, which equals nothing,
  // so the delete button is then shown.
  const isDefault = Number(data.default_address) === 1;
  return (
    <ModalView
      isCommon
      visibility={visibility}
      onChangeVisibility={closeAfter(onCancel)}
      title={title}
    >
      <View style={styles.body}>
        <Text style={styles.questionText}>
          {isDefault ? UIStrings.DEFAULT_ADDRESS : UIStrings.REMOVE_ADDRESS}
        </Text>
        {!isDefault && <AddressItemUi addressData={data} isDeleteAddress />}
        <View style={styles.buttons}>
          {!isDefault && (
            <ListButton
              mode="filled"
              buttonText={UIStrings.DELETE}
              containerStyle={styles.deleteButton}
              onPress={closeAfter(onConfirm)}
            />
          )}
          <Touch hitSlop={12} onPress={closeAfter(onCancel)}>
            <Text style={styles.cancelButton}>{UIStrings.CANCEL}</Text>
          </Touch>
        </View>
      </View>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, paddingHorizontal: 20, paddingBottom: 10 },
  questionText: {
    fontFamily: themeFonts.heebo,
    fontSize: 16,
    lineHeight: 26,
    color: themeColors.textBlack2,
  },
  buttons: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-evenly",
    marginTop: 8,
  },
  deleteButton: { width: 175 },
  cancelButton: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 16,
    color: themeColors.textOrange,
    textDecorationLine: "underline",
  },
});
