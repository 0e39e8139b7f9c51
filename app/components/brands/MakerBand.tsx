import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { MakerMark } from "../../assets/logos/maker";
import { themeColors } from "../../theme/palette";

const ROOM = 10;

/** Closes every screen at its foot, so that no screen needs to keep clear of the phone's own bar. */
export function MakerBand() {
  const { bottom } = useSafeAreaInsets();
  return (
    <View aria-hidden style={[styles.bgStyle, { paddingBottom: Math.max(bottom, ROOM) }]}>
      <MakerMark height={10} width={90} />
    </View>
  );
}

const styles = StyleSheet.create({
  bgStyle: { alignItems: "center", paddingTop: ROOM, backgroundColor: themeColors.black },
});
