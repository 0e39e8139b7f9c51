/*
 * Holds the styles shared by the map step and the form step of the address flow. A few plain
 * fragments for text, rows, raised boxes and notices are spread into the named styles, so a change
 * to a fragment reaches each style built on it. In a spread the later key wins, which is why the
 * fragments come first and the differences after them.
 */
import { StyleSheet } from "react-native";
import { PLATFORM } from "../../../platform/device";
import { themeFonts } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";

/**
 * "as const" keeps values such as "row" as literal types; widened to string, they would not fit
 * the style types once spread.
 */
const text = { fontFamily: themeFonts.heebo, fontSize: 14, color: c.textBlack } as const;
/**
 * Replaces just the font family, so size and colour still follow the base text.
 */
const medium = { ...text, fontFamily: themeFonts.heebo_medium } as const;
const row = { flexDirection: "row", alignItems: "center" } as const;
/**
 * The look of things floating over the map: the search box and both locate buttons.
 */
const raised = { backgroundColor: c.white, boxShadow: "0px 1px 4px rgba(0, 0, 0, 0.25)" } as const;
/**
 * Leaves out the background, which each of the two notices adds for itself.
 */
const notice = { ...row, gap: 8, marginTop: 10, padding: 15, borderRadius: 4 } as const;

/**
 * In markerView, absoluteFill must come before bottom, or its own bottom of 0 would win and the
 * marker would drop to the map's lower edge. On a map 600 high the box covers the top 300, and
 * "flex-end" puts the marker's foot at 300, the centre. Its pointerEvents "none" lets drags
 * through to the map; "box-none" on controls does so just between the buttons. The save button's
 * margin of -10 against the page padding of 30 leaves 20 on each side.
 */
export const addAddressStyle = StyleSheet.create({
  container: { flex: 1, backgroundColor: c.white },

  // The map step
  mapContainer: { flex: 1, backgroundColor: c.faintGray },
  /** The upper half of the map: the pin's tip is on its centre. */
  markerView: {
    ...StyleSheet.absoluteFill,
    bottom: "50%",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 5,
    pointerEvents: "none",
  },
  markerSubView: {
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: c.black,
  },
  markerSubViewText: { ...medium, fontSize: 12, color: c.white, textAlign: "center" },
  markerSubViewText2: { ...medium, fontSize: 10, color: c.white, textAlign: "center" },
  search: { position: "absolute", top: 16, start: 24, end: 24 },
  searchBox: { ...raised, height: 36, borderColor: c.greyshadeb9 },
  controls: {
    position: "absolute",
    bottom: 14,
    start: 24,
    end: 24,
    alignItems: "center",
    gap: 10,
    pointerEvents: "box-none",
  },
  locateOnMap: { ...row, ...raised, alignSelf: "stretch", gap: 8, padding: 14, borderRadius: 8 },
  locateIcnTxt: { ...text, flexShrink: 1, fontFamily: themeFonts.heebo_bold, fontSize: 12 },
  locateMeButton: {
    ...row,
    ...raised,
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 18,
  },
  mapFoot: { gap: 6, padding: 15 },
  locationIconView: { ...row, gap: 6, minHeight: 24 },
  locationIconViewText1: { ...medium, flex: 1, color: c.redLine },
  locationIconViewText2: { ...medium, flex: 1 },
  locationAddressText: { ...text, minHeight: 40, fontSize: 12, lineHeight: 18 },
  dimmed: { opacity: 0.4 },
  currentLocationButton: {
    width: "88%",
    height: 40,
    alignSelf: "center",
    justifyContent: "center",
    marginVertical: PLATFORM === "ios" ? 13 : 0,
    borderRadius: 4,
    backgroundColor: c.black,
  },
  mapLabelContainer: { ...text, fontSize: 16, color: c.white, textTransform: "uppercase" },

  // The form step
  page: { paddingHorizontal: 30, paddingTop: 6, paddingBottom: 48 },
  popupView: { ...notice, backgroundColor: c.redOrange },
  popupText: { flex: 1, fontFamily: themeFonts.interRegular, fontSize: 12, color: c.colorHex },
  expressWarning: { ...notice, backgroundColor: c.bgOrange },
  expressWarningTxt: { ...text, flex: 1, fontSize: 13, color: c.expressWarning },
  backLink: { ...row, gap: 4, minHeight: 48 },
  cnfirmdeliverytext: medium,
  guideLineBox: {
    ...text,
    marginBottom: 10,
    padding: 12,
    borderRadius: 4,
    backgroundColor: c.whitetail,
    fontSize: 12,
    lineHeight: 18,
    textAlign: "center",
  },
  textHelpline: { ...text, lineHeight: 24 },
  divider: { height: 1, marginVertical: 16, backgroundColor: c.profileDivider },
  inputLabel: { ...medium, fontSize: 12, textTransform: "uppercase" },
  addressTypes: { ...row, flexWrap: "wrap", justifyContent: "space-between", marginTop: 6 },
  addressType: { ...row, gap: 8, minHeight: 44 },
  radioText: { ...medium, textTransform: "capitalize" },
  setDefaultContainer: { ...row, gap: 10 },
  textSetDefault: { ...text, lineHeight: 24 },
  buttonStyle: { marginHorizontal: -10, marginTop: 40, marginBottom: 10, paddingVertical: 13 },
  cancelButton: {
    ...medium,
    padding: 12,
    color: c.textOrange,
    textAlign: "center",
    textTransform: "uppercase",
    textDecorationLine: "underline",
  },
});
