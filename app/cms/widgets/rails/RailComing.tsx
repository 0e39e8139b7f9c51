import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Room } from "../../../components/layout/Room";
import { Shimmer } from "../../../components/loading/Shimmer";
import { createWidgetObject } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";

const TEXT = "Of average length";
const PRODUCT = { _source: { Name: `${TEXT} ${TEXT}`, DefaultCategoryName: TEXT } };

/** What the engine may be about to answer for a component. */
export function usualRails(component: AemComponent) {
  const { items, title } = component;
  const lists = items?.length ? items : [{ title }];
  const products = lists.map((list) => ({
    ...component,
    strategyMessage: list.title || TEXT,
    hits: [PRODUCT, PRODUCT, PRODUCT],
  }));
  return createWidgetObject({ products });
}

/** Keeps the room of a rail, which is drawn with `usualRails`. */
export const RailComing = ({ children }: { children: ReactNode }) => (
  <View>
    <Room isAwaited>{children}</Room>
    <Shimmer style={styles.shimmer} />
  </View>
);

const styles = StyleSheet.create({
  shimmer: { position: "absolute", top: 40, bottom: 40, start: 20, end: 20 },
});
