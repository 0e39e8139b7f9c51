import { useEffect, useId, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { BrandButton } from "../../../components/buttons/BrandButton";
import { IconButton } from "../../../components/buttons/IconButton";
import { ModalView } from "../../../components/overlays/ModalView";
import { UIStrings } from "../../../config/uiStrings";
import { PLATFORM } from "../../../platform/device";
import { useAppDispatch, useLocationModalState } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { delayOpenModal } from "../../../utils/timing";
import { startLocInsModal, stopLocationModal, stopLocInsModal } from "../state/locationModalSlice";

const LOCATION_ENABLE_MSG = "Location access blocked. Enable through Application Settings.";
const LocationInstruction = [
  "1. Access the ‘settings’ function of your browser",
  "2. Tap ‘Site Settings’ and then ‘Location",
  "3. Turn location from off to on",
];

type Props = {
  onScreen?: "StoreLocator" | "addressScreen";
  /** Closes the sheet in which the strip stands: iOS shows no second one beside it. */
  setPincodeModal?: () => void;
};

/** A strip that tells why the shopper's place isn't known. Its mark explains what to do. */
export function LocationEnableModal({ onScreen, setPincodeModal }: Props) {
  const dispatch = useAppDispatch();
  const { showLocationModal } = useLocationModalState();
  if (!showLocationModal) return null;
  const explain = () => dispatch(startLocInsModal());
  const closeAndExplain = () => {
    if (PLATFORM === "ios") setPincodeModal?.();
    delayOpenModal(explain);
  };
  return (
    <View role="alert" style={[styles.strip, onScreen && styles[onScreen]]}>
      <Text style={styles.message}>{LOCATION_ENABLE_MSG}</Text>
      <IconButton
        icon="IC_FAQ"
        label={UIStrings.LOCATION_ENABLE_ACCESS}
        color={themeColors.white}
        onPress={setPincodeModal ? closeAndExplain : explain}
      />
    </View>
  );
}

/** The screens and sheets that could show the instructions, in the order in which they came. */
const hosts = new Set<string>();

/** Stands once on each screen that has the strip. Of those that lie on one another only the uppermost opens. */
export function EnableInstructionModal() {
  const dispatch = useAppDispatch();
  const { showLocInsModal } = useLocationModalState();
  const id = useId();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    hosts.add(id);
    return () => void hosts.delete(id);
  }, [id]);
  useEffect(() => setOpen(showLocInsModal && [...hosts].at(-1) === id), [showLocInsModal, id]);
  const close = () => {
    dispatch(stopLocInsModal());
    dispatch(stopLocationModal());
  };
  return (
    <ModalView
      isCommon
      visibility={isOpen}
      onChangeVisibility={close}
      title={UIStrings.LOCATION_ENABLE_ACCESS}
    >
      <View style={styles.lines}>
        {LocationInstruction.map((line) => (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
      <BrandButton label={UIStrings.CLOSE} onPress={close} />
    </ModalView>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: 10,
    paddingStart: 20,
    backgroundColor: themeColors.textError,
  },
  StoreLocator: { marginTop: 0 },
  addressScreen: { alignSelf: "stretch", borderRadius: 4 },
  message: { flex: 1, fontFamily: themeFonts.heebo, fontSize: 12, color: themeColors.white },
  lines: {
    gap: 10,
    marginHorizontal: 20,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: themeColors.lightGray2,
  },
  line: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack },
});
