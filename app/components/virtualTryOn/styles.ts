/*
 * Holds the text, colour and layout styles that the try-on shares; the colours come from
 * vtrConfig, not from the selected brand.
 */
import { StyleSheet } from "react-native";
import { themeFonts } from "../../theme/fonts";
import { vtrConfig } from "./vtrConfig";

/**
 * Two more hex digits add the alpha: "#282c3f" becomes "#282c3feb", about 92% opaque. This works
 * only while text_color has the six-digit form.
 */
export const DARK = `${vtrConfig.text_color}eb`;
export const GRADIENT = [vtrConfig.orange, vtrConfig.primary_color];

const { heebo, heebo_medium, heebo_bold } = themeFonts;

export const vtrStyles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  centred: { alignItems: "center", justifyContent: "center" },
  text: { fontFamily: heebo, fontSize: 14, color: vtrConfig.text_color },
  note: { fontFamily: heebo, fontSize: 12, color: vtrConfig.text_color_3 },
  label: { fontFamily: heebo_medium, fontSize: 14, color: vtrConfig.text_color },
  title: { fontFamily: heebo_bold, fontSize: 22, color: vtrConfig.text_color },
  action: { fontFamily: heebo_bold, fontSize: 14, color: vtrConfig.primary_color },
  onDark: { color: vtrConfig.white },
  faint: { color: vtrConfig.text_color_2 },
  orange: { color: vtrConfig.orange },
});
