/*
 * Shows the thanks dialog, whose visibility is held by the caller. There are two ways out: the
 * dialog's own close request only hides it, while the button hides it and then calls `onDone`, if
 * there is one.
 */
import { StyleSheet, Text } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { Icon } from "../../../components/media/Icon";
import { BareDialog } from "../../../components/overlays/Dialog";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

type Props = {
  visibility?: boolean;
  onChangeVisibility: (visible: boolean) => void;
  /** Called when the button closes this, but not when Back does. */
  onDone?: () => void;
};

/** Thanks for a query that customer care has received. */
export function QuerySubmittedModal({ visibility = false, onChangeVisibility, onDone }: Props) {
  // Nothing is hidden here directly: the caller must set `visibility` to false in answer, or the
  // dialog stays.
  const close = () => onChangeVisibility(false);
  return (
    <BareDialog visible={visibility} onClose={close} isInsistent style={styles.box}>
      <Icon name="IC_MAIL" size={60} />
      <Text role="heading" style={[styles.text, styles.message]}>
        {UIStrings.QUERY_SUBMIT_MESSAGE}
      </Text>
      <Text style={[styles.text, styles.description]}>{UIStrings.QUERY_SUBMIT_DESC}</Text>
      <ListButton
        mode="filled"
        buttonText={UIStrings.CLOSE}
        containerStyle={styles.button}
        onPress={() => {
          // Hiding comes first because `onDone` may take away the component that holds this
          // dialog, as it does in the query chooser, where it clears the reason.
          close();
          onDone?.();
        }}
      />
    </BareDialog>
  );
}

const styles = StyleSheet.create({
  box: {
    width: "95%",
    alignItems: "center",
    gap: 16,
    paddingHorizontal: 45,
    paddingVertical: 40,
    borderWidth: 2,
    backgroundColor: themeColors.white,
  },
  text: { fontFamily: themeFonts.heebo, textAlign: "center", color: themeColors.black },
  message: { fontSize: 21 },
  description: { fontSize: 16, textTransform: "uppercase" },
  button: { width: 120 },
});
