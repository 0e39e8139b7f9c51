import { StyleSheet, View, type ViewProps } from "react-native";
import { themeColors } from "../../../theme/palette";

/** A part of the description, below a thin line. */
export const Part = (props: Pick<ViewProps, "onLayout" | "children">) => (
  <View {...props} style={styles.part} />
);

const styles = StyleSheet.create({
  part: {
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: themeColors.lightGray2,
    backgroundColor: themeColors.white,
  },
});
