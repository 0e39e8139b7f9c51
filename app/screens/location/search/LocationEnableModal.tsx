/*
 * Shows a strip when the shopper's location is blocked, and a sheet that tells how to turn it on
 * again. The two don't call each other: they meet in the store, where the strip's button asks for
 * the instructions and closing the sheet withdraws both. Several copies of the sheet can be
 * mounted at once, so they share a set of ids at module level, by which a copy finds out whether
 * it is the one to open.
 */
import { useEffect, useId, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { IconButton } from "../../../components/buttons/IconButton";
import { ModalView } from "../../../components/overlays/ModalView";
import { SpokenView } from "../../../components/texts/Spoken";
import type { AnyBrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { PLATFORM } from "../../../platform/device";
import { openSettings } from "../../../platform/links";
import { useAppDispatch, useLocationModalState } from "../../../store/accessors";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { startLocInsModal, stopLocationModal, stopLocInsModal } from "../state/locationModalSlice";

type CloseLook = readonly [fill: string, ink: string];
/**
 * A brand without an entry here gets USUAL_CLOSE.
 */
const CLOSE_LOOKS: Partial<Record<AnyBrandKey, CloseLook>> = {
  bn: [themeColors.bn_yellow, themeColors.bn_night_blue],
  nq: [themeColors.nq_green, themeColors.white],
};
const USUAL_CLOSE: CloseLook = [themeColors.black, themeColors.gr_gold];

const LOCATION_ENABLE_MSG = "Location access blocked. Enable through Application Settings.";
/**
 * `openSettings` is tested as a value: where there is no such function the lines explain the
 * browser instead, and the button of the sheet merely closes it.
 */
const LocationInstruction = openSettings
  ? ["Open the settings, tap ‘Location’ or ‘Permissions’, and turn location on."]
  : [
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
  const { colors, selectedBrand } = useBrandTheme();
  if (!showLocationModal) return null;
  // Without a selected brand the empty object leaves the font undefined, and the text falls back
  // to the system's.
  const { fontFamily } = selectedBrand?.brand_style.homepage.carouselItemName ?? {};
  const explain = () => dispatch(startLocInsModal());
  const closeAndExplain = () => {
    if (PLATFORM === "ios") setPincodeModal?.();
    explain();
  };
  return (
    <SpokenView
      style={[styles.strip, { backgroundColor: colors.errorColor }, onScreen && styles[onScreen]]}
    >
      <Text style={[styles.message, { fontFamily }]}>{LOCATION_ENABLE_MSG}</Text>
      <IconButton
        icon="IC_FAQ"
        label={UIStrings.LOCATION_ENABLE_ACCESS}
        color={themeColors.white}
        onPress={setPincodeModal ? closeAndExplain : explain}
      />
    </SpokenView>
  );
}

/** The screens and sheets that could show the instructions, in the order in which they came. */
const hosts = new Set<string>();

/** Stands once on each screen that has the strip. Of those that lie on one another only the uppermost opens. */
export function EnableInstructionModal() {
  const dispatch = useAppDispatch();
  const { showLocInsModal } = useLocationModalState();
  const { selectedApp } = useBrandTheme();
  const [backgroundColor, color] = (selectedApp && CLOSE_LOOKS[selectedApp]) || USUAL_CLOSE;
  const id = useId();
  const [isOpen, setOpen] = useState(false);
  // Must stand before the next effect: effects of a component run in the order written, so the id
  // is in the set by the time the last one is looked up. Removing it on unmount hands the last
  // place back to the copy mounted before.
  useEffect(() => {
    hosts.add(id);
    return () => void hosts.delete(id);
  }, [id]);
  // A Set keeps the order of insertion. With the ids "a" and "b" in it, a raised flag opens the
  // sheet of "b" and leaves that of "a" shut.
  useEffect(() => setOpen(showLocInsModal && [...hosts].at(-1) === id), [showLocInsModal, id]);
  // Two flags go down together, one for the sheet and one for the strip. This happens however the
  // sheet is closed, whether or not location has been turned on.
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
      <ButtonHighlight
        label={openSettings ? "OPEN SETTINGS" : UIStrings.CLOSE}
        onPress={() => {
          // Closed first, so that the shopper doesn't come back from the settings to an open
          // sheet.
          close();
          openSettings?.();
        }}
        style={[styles.modalCloseBtn, { backgroundColor }]}
        textStyle={[styles.closeBtnText, { color }]}
      />
    </ModalView>
  );
}

/**
 * `StoreLocator` and `addressScreen` are spelt like the values of `onScreen`, by which the strip
 * picks its extra style, so they can only be renamed together.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 49,
    marginTop: 10,
    paddingStart: 20,
  },
  StoreLocator: { minHeight: 22, marginTop: 0 },
  addressScreen: { alignSelf: "stretch", borderRadius: 4, backgroundColor: themeColors.red },
  message: { flex: 1, fontSize: 10, lineHeight: 21, color: themeColors.white },
  lines: {
    gap: 10,
    marginHorizontal: 20,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: themeColors.lightGray2,
  },
  modalCloseBtn: { height: 44, justifyContent: "center", margin: 20, borderRadius: 6 },
  closeBtnText: { fontFamily: themeFonts.interBold, fontSize: 13 },
  line: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack },
});
