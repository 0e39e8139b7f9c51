/*
 * Draws the engine's rails in the order in which the store's record lists them, or grey tiles
 * while none has come and loading goes on. A rail of similar products is wrapped in a landmark, so
 * that other parts of the page can scroll to it.
 */
import { StyleSheet, View } from "react-native";
import { Shimmer } from "../../../components/loading/Shimmer";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import { Block } from "../Block";
import { Landmark } from "../Landmark";
import { PDPProductListCarousel } from "./PDPProductListCarousel";

/**
 * Lowercased once here, as the headings are below, so that the comparison ignores case.
 */
const SIMILAR = [UIStrings.SIMILAR, UIStrings.MORE_LIKE].map((text) => text.toLowerCase());

const isOfSimilar = ({ strategyMessage = "" }: RecomWidget) =>
  SIMILAR.some((text) => strategyMessage.toLowerCase().includes(text));

/** The rails of the engine. Until they were asked for, their place is held. */
export function Recommendations() {
  const { recomProductsData, pdpRecomLoading } = usePDPState();
  const rails = Object.entries(recomProductsData);
  // Both conditions matter: rails already there stay visible during a new load, and a load that
  // ends without rails leaves no tiles behind.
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
  return rails.map(([name, rail]) => {
    const carousel = <PDPProductListCarousel key={name} productData={rail} />;
    return isOfSimilar(rail) ? (
      <Landmark key={name} position="viewSimilarPosition">
        {carousel}
      </Landmark>
    ) : (
      carousel
    );
  });
}

/**
 * Three tiles of 198 with two gaps of 10 take 614 in width; what does not fit on the screen is cut
 * off.
 */
const styles = StyleSheet.create({
  waiting: { flexDirection: "row", gap: 10, overflow: "hidden" },
  tile: { gap: 10 },
  picture: { width: 198, height: 297 },
  line: { width: 140, height: 14 },
});
