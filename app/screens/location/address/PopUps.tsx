/*
 * Builds the three pop-ups of the address flow on one shared dialog: location permission, delivery
 * date warning and pincode mismatch. Each one supplies its texts and a map from button label to
 * handler, which PopUp turns into buttons. The dialog is visible as long as it is rendered, so the
 * owner shows it by mounting it and hides it by unmounting it when showModal(false) arrives.
 */
import { StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { Dialog } from "../../../components/overlays/Dialog";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

/**
 * The parameter type is the literal false: a pop-up can ask to be hidden but can't ask to be
 * shown.
 */
type Closing = { showModal: (isShown: false) => void };
type Props = Closing & {
  title: string;
  message: string;
  /** The first one is filled. */
  buttons: Record<string, () => void>;
};

/**
 * Object.entries keeps string labels in the order written, which decides the filled button. A
 * label made of digits alone would jump to the front, and two equal labels would merge into one
 * button. Pressing a button runs its handler without calling showModal, so hiding the dialog after
 * a choice is up to the handler.
 */
const PopUp = ({ title, message, buttons, showModal }: Props) => (
  <Dialog visible isInsistent title={title} onClose={() => showModal(false)} style={styles.card}>
    <View style={styles.body}>
      <Text style={styles.message}>{message}</Text>
      {Object.entries(buttons).map(([label, onPress], at) => (
        <ListButton
          key={label}
          buttonText={label}
          mode={at === 0 ? "filled" : "outlined"}
          containerStyle={styles.button}
          onPress={() => onPress()}
        />
      ))}
    </View>
  </Dialog>
);

export const LocationPermission = (props: Closing & { requestPermision: () => void }) => (
  <PopUp
    showModal={props.showModal}
    title="Location permission is off"
    message="Enable your location permission for a smoother browsing and delivery experience"
    buttons={{ "Enable Location Permission": props.requestPermision }}
  />
);

/**
 * Has a single button, for going ahead; closing the dialog leaves updateAddress uncalled.
 */
export const DeliveryDateChangeModal = (props: Closing & { updateAddress: () => void }) => (
  <PopUp
    showModal={props.showModal}
    title="Delivery Date May Be Affected!"
    message="Updating the address may impact the estimated delivery date. Would you like to proceed with the change?"
    buttons={{ "Yes, Update Address": props.updateAddress }}
  />
);

type MismatchProps = Closing & {
  /** It lies over the form, not over the map. */
  atFormEdit: boolean;
  /**
   * Serves both wordings of the first button, "EDIT ON MAP" over the form and "USE MAP LOCATION"
   * over the map, so the owner has to tell the two cases apart.
   */
  onMapLocation: () => void;
  onProceedClick: () => void;
};

/**
 * The flag changes the message and the first label, while the handlers and their order stay the
 * same. The map choice comes first and is therefore the filled button.
 */
export const PincodeMismatchModal = ({ atFormEdit, ...props }: MismatchProps) => (
  <PopUp
    showModal={props.showModal}
    title="Pincode Mismatch Detected!"
    message={
      atFormEdit
        ? "The selected/saved address is set as your delivery location. However, the entered/saved pincode doesn’t match the one detected on the map. Please double-check to ensure accurate delivery. "
        : "Oops! The pincode you entered doesn't match the one detected on the map. Please double-check to ensure the accurate delivery."
    }
    buttons={{
      [atFormEdit ? "EDIT ON MAP" : "USE MAP LOCATION"]: props.onMapLocation,
      [UIStrings.PROCEED]: props.onProceedClick,
    }}
  />
);

const styles = StyleSheet.create({
  card: { width: "90%" },
  body: { gap: 14, paddingHorizontal: 20 },
  message: {
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    lineHeight: 21,
    color: themeColors.textBlack1,
  },
  button: { borderRadius: 5 },
});
