import { StyleSheet } from "react-native";
import { themeColors } from "./palette";

/** Layouts that screens share in every brand. */
export const themeStyles = StyleSheet.create({
  safeAreaView: { flex: 1 },
  viewcontainer: { flexDirection: "row", justifyContent: "space-evenly" },
  flex: { flex: 1, backgroundColor: themeColors.white },
  row: { flexDirection: "row" },
  column: { flexDirection: "column" },
  rowCenter: { flexDirection: "row", alignItems: "center" },
  width100: { width: "100%" },
  aemPage: { flex: 1, backgroundColor: themeColors.white },
  buttonShadow: { boxShadow: "0px 2px 3.84px rgba(0, 0, 0, 0.25)" },
});
