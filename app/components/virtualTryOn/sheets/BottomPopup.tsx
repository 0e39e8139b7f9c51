/*
 * Shows a sheet with tabs for the model's looks and, below them, a row of tiles for the open tab.
 * The parent owns both the open tab and the chosen looks: a press goes out through onTabPress or
 * onChoose, and the result comes back through headerIndex and fitting. The sheet itself holds just
 * a handle on the tile row, for scrolling it.
 */
import { useRef } from "react";
import { type ScrollView, StyleSheet, Text, View } from "react-native";
import { Touch } from "../../buttons/Touch";
import { TileRow } from "../controls";
import { type Fitting, shadesOf, wornLooks } from "../state/fitting";
import type { Tab } from "../state/flows";
import type { Options } from "../state/service";
import { vtrStyles } from "../styles";
import { vtrConfig } from "../vtrConfig";
import { DarkPanel } from "./DarkPanel";

type Props = {
  fitting: Fitting;
  options?: Options;
  /** The open tab. */
  headerIndex: number;
  onTabPress: (index: number) => void;
  onChoose: (tab: Tab, id: string) => void;
  onCrossPress: () => void;
};

/** Skin, hair, lips and backdrop. */
export function BottomPopup({
  fitting,
  options,
  headerIndex,
  onTabPress,
  onChoose,
  onCrossPress,
}: Props) {
  const row = useRef<ScrollView>(null);
  // The shorter list is used while there is no sz, if the flow has one. headerIndex counts within
  // the list picked here, so the same number can mean another tab once sz is set.
  const tabs = (!fitting.sz && fitting.flow.tabsWithoutBody) || fitting.flow.tabs;
  // An index beyond the list gives undefined: the tabs stay, none is marked open, and the tile row
  // is left out.
  const open = tabs[headerIndex];
  const header = (
    <View role="tablist" style={styles.tabs}>
      {tabs.map((tab, at) => (
        <Touch
          key={tab.title}
          role="tab"
          aria-selected={tab === open}
          onPress={() => {
            // The same row serves all tabs, so without this the next tab would open at the old
            // tab's scroll offset.
            row.current?.scrollTo({ x: 0 });
            onTabPress(at);
          }}
          style={[styles.tab, tab === open && styles.openTab]}
        >
          <Text style={[vtrStyles.label, tab === open ? styles.openTitle : styles.title]}>
            {tab.title}
          </Text>
        </Touch>
      ))}
    </View>
  );
  // Lips take their tiles from shadesOf where it yields any list, and otherwise from the loaded
  // options like the other tabs. Until options arrive the row gets undefined.
  return (
    <DarkPanel header={header} onCrossPress={onCrossPress}>
      <View style={styles.separator} />
      {open && (
        <TileRow
          ref={row}
          title={open.title}
          options={(open.look === "lips" && shadesOf(fitting)) || options?.[open.list]}
          value={wornLooks(fitting)[open.look]}
          onChange={(id) => onChoose(open, id)}
        />
      )}
    </DarkPanel>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: "row", gap: 14 },
  tab: {
    height: 42,
    justifyContent: "center",
    borderBottomWidth: 1,
    borderColor: vtrConfig.secondary_color,
  },
  openTab: { borderBottomWidth: 2, borderColor: vtrConfig.primary_color },
  title: { fontSize: 13, color: vtrConfig.white },
  openTitle: { fontSize: 15, color: vtrConfig.orange },
  separator: {
    height: StyleSheet.hairlineWidth,
    marginTop: -4,
    backgroundColor: vtrConfig.text_color_3,
  },
});
