/*
 * Tells the shopper about the seal tag, first in a sentence with a link and then in a dialog. The
 * dialog merely informs, or, when given a gate, stands before a step such as a return or an
 * exchange. Its visibility belongs to the caller, so each button reports back through `onClose`,
 * and only the main one goes on to the gate's step.
 */
import { StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { Picture } from "../../../components/media/Picture";
import { Dialog } from "../../../components/overlays/Dialog";
import { CdnPaths } from "../../../config/cdnPaths";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { InlineLink } from "./pieces";
import { orderStyles } from "./styles";

/**
 * The name is appended unchanged, so it may carry a query such as "?auto=format".
 */
const picture = (file: string) => CdnPaths.imageCdn + CdnPaths.iconSubPath + file;

/** Tells that the item goes back only with its seal tag on. */
export const TagLoop = ({ onPress, isCentred }: { onPress: () => void; isCentred?: boolean }) => (
  <View style={[styles.sealTagContainer, isCentred && styles.centred]}>
    <Picture source={picture("tag-icon-2x.png")} fit="contain" style={styles.tagLoopIcon} />
    <Text style={[styles.sealTagOverAllText, isCentred && orderStyles.centred]}>
      {`${UIStrings.TAG_LOOP_TXT_1.trim()} `}
      <InlineLink text={UIStrings.TAG_LOOP_TXT_2} onPress={onPress} style={styles.sealTagTxt} />
      {` ${UIStrings.TAG_LOOP_TXT_3}`}
    </Text>
  </View>
);

/**
 * `text` labels the main button and `proceed` runs when it is pressed. Going back or closing the
 * dialog doesn't run it.
 */
export type SealTagGate = { text: string; proceed: () => void };

type Props = {
  visible: boolean;
  onClose: () => void;
  /** The step to which the sheet leads on. Without one it only informs. */
  gate?: SealTagGate;
};

/**
 * With a gate there are two buttons, the gate's own and one to go back. Without it a single "okay"
 * closes the dialog.
 */
export const TagLoopModal = ({ visible, onClose, gate }: Props) => (
  <Dialog visible={visible} onClose={onClose} title={UIStrings.TAG_LOOP_TITLE}>
    <View style={styles.content}>
      <Text style={styles.modalContent}>{UIStrings.TAG_LOOP_CONTENT}</Text>
      <View style={styles.imageCont}>
        <Picture
          source={picture("seal-tag-icon-2x.png?auto=format")}
          fit="contain"
          style={orderStyles.fill}
        />
      </View>
      <ListButton
        mode="filled"
        buttonText={gate?.text ?? UIStrings.OKAY}
        onPress={() => {
          // Closing is asked for first, so the dialog is already on its way out when `proceed`
          // leads to another screen.
          onClose();
          gate?.proceed();
        }}
      />
      {gate && <ListButton buttonText={UIStrings.GO_BACK} onPress={onClose} />}
    </View>
  </Dialog>
);

/**
 * `flexShrink` lets the sentence wrap beside the icon instead of running out of the row. The
 * icon's top margin of 4 centres its 12 points on the first text line, which is 20 high.
 */
const styles = StyleSheet.create({
  sealTagContainer: { flexDirection: "row", gap: 6 },
  centred: { justifyContent: "center" },
  tagLoopIcon: { width: 12, height: 12, marginTop: 4 },
  sealTagOverAllText: {
    flexShrink: 1,
    fontFamily: themeFonts.heebo_medium,
    fontSize: 13,
    lineHeight: 20,
    color: themeColors.textBlack1,
  },
  sealTagTxt: {
    fontSize: 14,
    color: themeColors.textOrange,
    textDecorationColor: themeColors.redLine,
  },
  modalContent: {
    fontFamily: themeFonts.heebo,
    fontSize: 10,
    lineHeight: 15,
    color: themeColors.black,
  },
  content: { gap: 12, paddingHorizontal: 20 },
  imageCont: {
    height: 160,
    padding: 24,
    borderRadius: 4,
    backgroundColor: themeColors.tag_loop_img,
  },
});
