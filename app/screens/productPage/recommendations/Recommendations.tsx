import { StyleSheet, View } from "react-native";
import { Shimmer } from "../../../components/loading/Shimmer";
import { usePDPState } from "../../../store/accessors";
import { Block } from "../Block";
import { usePage } from "../page";
import { PDPProductListCarousel } from "./PDPProductListCarousel";

/** The rails of the engine. Until they were asked for, their place is held. */
export function Recommendations() {
  const { measure } = usePage();
  const { recomProductsData, pdpRecomLoading } = usePDPState();
  const rails = Object.entries(recomProductsData);
  if (rails.length === 0 && pdpRecomLoading) {
    return (
      <Block style={styles.waiting}>
        {[0, 1, 2].map((at) => (
          <View key={at} style={styles.tile}>
            <Shimmer style={styles.picture} />
            <Shimmer style={styles.line} />
          </View>
        ))}
      </Block>
    );
  }
  return rails.map(([name, rail]) => (
    <PDPProductListCarousel
      key={name}
      productData={rail}
      setViewSimilarPosition={(layout) => measure("viewSimilarPosition", layout)}
    />
  ));
}

const styles = StyleSheet.create({
  waiting: { flexDirection: "row", gap: 10, overflow: "hidden" },
  tile: { gap: 10 },
  picture: { width: 198, height: 297 },
  line: { width: 140, height: 14 },
});
