import { StyleSheet, View } from "react-native";
import { Shimmer } from "../../components/loading/Shimmer";
import { W } from "../../theme/metrics";

/** Holds the place of a product that is on its way. */
export const PageSkeleton = () => (
  <View style={styles.page}>
    <Shimmer style={styles.picture} />
    <Shimmer style={styles.name} />
    <Shimmer style={styles.price} />
  </View>
);

/**
 * For a W of 400 the picture takes 340 by 510.
 */
const styles = StyleSheet.create({
  page: { gap: 14 },
  picture: { width: W * 0.85, height: W * 0.85 * 1.5 },
  name: { width: "70%", height: 22, marginStart: 20 },
  price: { width: "40%", height: 18, marginStart: 20 },
});
