import { StyleSheet, View } from "react-native";
import { themeColors } from "../../../theme/palette";
import { getIconStatusMapping, getIconStatusMappingAssets } from "./statusWords";

type Props = { status?: string; line?: { personalisation?: string } };

/** A status as a drawing on a disc of its colour. Nothing for a word that has no drawing. */
export function StatusIcon({ status, line }: Props) {
  const { icon: Drawing, iconStatus } = getIconStatusMapping(status, line);
  if (!Drawing) return null;
  const { iconBgColor } = getIconStatusMappingAssets(iconStatus);
  return (
    <View style={[styles.statusIcon, { backgroundColor: iconBgColor }]}>
      <Drawing width={30} height={30} fill={themeColors.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  statusIcon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
  },
});
