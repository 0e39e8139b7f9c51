/*
 * Lists the worn garments down the end side of the scene, one thumbnail per entry with a label on
 * a hanger above it. The thumbnails lead: each is matched by position to an entry of
 * outfit.garments, which supplies the size and the key.
 */
import { StyleSheet, Text, View } from "react-native";
import { Gradient } from "../../media/Gradient";
import { Icon } from "../../media/Icon";
import { Picture } from "../../media/Picture";
import { NO_SIZE, type Outfit, sizeLabel } from "../state/outfit";
import { pictureUri } from "../state/service";
import { GRADIENT, vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";

/** What the model wears, each on a hanger under its size, or under a child's age. */
export const GarmentList = ({ outfit, age }: { outfit: Outfit; age?: string }) => (
  <View style={styles.list}>
    {outfit.thumbData.map((thumb, at) => {
      // There may be more thumbnails than garments. The empty object then gives a worn size of ""
      // and no code, so the position serves as key.
      const { code, worn = "" } = outfit.garments[at] ?? {};
      // An age replaces the size on every garment, even NO_SIZE.
      const label = age ?? (worn === NO_SIZE ? "No Fit" : sizeLabel(worn));
      return (
        <View key={code || at} style={styles.garment}>
          <Gradient colors={GRADIENT} angle={90} style={styles.pill}>
            <Text style={[vtrStyles.label, styles.size]}>{label}</Text>
          </Gradient>
          <Icon name="IC_HANGER" color={vtrConfig.text_color_3} style={styles.hanger} />
          <Picture
            source={pictureUri(thumb)}
            fit="contain"
            placeholder={<View />}
            style={styles.thumb}
          />
        </View>
      );
    })}
  </View>
);

/**
 * The list lies over the stage, so it lets touches through to what is beneath. The negative
 * margins pull the hanger up against the pill and the picture up over the hanger's foot.
 */
const styles = StyleSheet.create({
  list: { position: "absolute", top: 64, end: 0, gap: 10, pointerEvents: "none" },
  garment: { width: 100, alignItems: "center" },
  pill: { minWidth: 52, paddingHorizontal: 9, paddingVertical: 2, borderRadius: 12 },
  size: { fontSize: 12, textAlign: "center", color: vtrConfig.white },
  hanger: { marginTop: -4, marginBottom: -11 },
  thumb: { width: 50, height: 40 },
});
