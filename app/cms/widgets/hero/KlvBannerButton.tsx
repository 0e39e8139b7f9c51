/*
 * Wraps `ButtonKLV` in one fixed look; the fixed props follow the spread, so they win over
 * whatever a caller passes under the same names.
 */
import { StyleSheet } from "react-native";
import { ButtonKLV } from "../../../components/buttons/ButtonKLV";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

type Props = { label: string; onPress: () => void };

/** Kelvo's white button on pictures and panels. */
export const KlvBannerButton = (props: Props) => (
  <ButtonKLV
    {...props}
    buttonStyle={styles.ivButton}
    textStyle={styles.ivBtnText}
    buttonColor={themeColors.white}
    buttonTextColor={themeColors.klv_navy_blue}
  />
);

/**
 * Declared below its use, which works because the component reads it only on render, after the
 * module has loaded.
 */
const styles = StyleSheet.create({
  ivButton: { minWidth: 150, paddingVertical: 10, paddingHorizontal: 20 },
  ivBtnText: {
    fontFamily: themeFonts.neue_plak_extrablack,
    fontSize: 16,
    letterSpacing: 0.43,
    textTransform: "uppercase",
  },
});
