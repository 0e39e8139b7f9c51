/*
 * Draws a size chart as a table that scrolls sideways, with a heading row and one pressable row
 * for each size. Whether onChoose is given decides the layout: with it a radio column comes first
 * and shifts the text columns by one, without it the rows are disabled. The chosen size is held by
 * the caller, so a press only reports a name and the mark moves once chosen changes.
 */
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { showSizeText } from "../../../utils/catalogue/facets";
import { sizeChartModalStyles } from "./chartStyles";
import type { productSizeChart } from "./productSizeChart";

/** A few columns share the width of the sheet. */
const WIDTHS: Record<number, readonly number[] | undefined> = {
  2: [60, 320],
  3: [60, 175, 175],
  4: [60, 117, 117, 117],
};
/**
 * The last width repeats for the columns beyond it, so five columns become 60, 87, 87, 87 and 87.
 */
const MANY = [60, 87];

type Props = {
  chart: ReturnType<typeof productSizeChart>;
  /**
   * Compared exactly with the row's raw name, not with the text that showSizeText makes of it.
   */
  chosen: string;
  /** Without it the table only informs. */
  onChoose?: (name: string) => void;
};

export function SizeTable({ chart, chosen, onChoose }: Props) {
  const { colors, pdp_style } = usePdpTheme();
  const look = pdp_style.sizeChart;
  const styles = sizeChartModalStyles(colors);
  const first = onChoose ? 1 : 0;
  // Counts the radio column too: three headings with onChoose make four columns, 60 + 117 + 117 +
  // 117, and without it three, 60 + 175 + 175.
  const widths = WIDTHS[first + chart.headings.length] ?? MANY;
  const widthAt = (column: number) => ({ width: widths[column] ?? widths.at(-1) });
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.scrollViewContentContainer}
    >
      <View role="table">
        <View role="row" style={styles.tableHeaderStyle}>
          {onChoose && <View style={widthAt(0)} />}
          {chart.headings.map((heading, at) => (
            <Text
              key={heading}
              style={[
                look.sizeTableHeaderTextStyle,
                styles.tableHeaderTextStyle,
                widthAt(first + at),
              ]}
            >
              {heading}
            </Text>
          ))}
        </View>
        {chart.rows.map(({ name, isInStock, cells }) => {
          const isChosen = name === chosen;
          // The size goes before the cells, so that each index matches chart.headings, whose first
          // entry is the size's own heading. The label and the keys below rely on this.
          const row = [showSizeText(name), ...cells];
          const text = isChosen ? look.sizeTableRowTextStyleActive : look.sizeTableRowTextStyle;
          return (
            <Touch
              key={name}
              role="radio"
              label={row.map((cell, at) => `${chart.headings[at]} ${cell}`).join(", ")}
              aria-checked={isChosen}
              disabled={!isInStock || !onChoose}
              onPress={() => onChoose?.(name)}
              style={[
                styles.tableRowStyle,
                isChosen && styles.tableRowStyleActive,
                !isInStock && { opacity: 0.5 },
              ]}
            >
              {onChoose && (
                <View style={[styles.tdRadioTouch, widthAt(0)]}>
                  <View style={local.ring}>{isChosen && <View style={local.dot} />}</View>
                </View>
              )}
              {row.map((cell, at) => (
                <Text
                  key={chart.headings[at]}
                  style={[text, styles.tableRowTextStyle, widthAt(first + at)]}
                >
                  {cell}
                </Text>
              ))}
            </Touch>
          );
        })}
      </View>
    </ScrollView>
  );
}

/**
 * Border and padding take 5 on each side of the ring, which leaves 10 for the dot; its radius of 6
 * is more than half of that, so it is round.
 */
const local = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    padding: 4,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: themeColors.black,
  },
  dot: { flex: 1, borderRadius: 6, backgroundColor: themeColors.black },
});
