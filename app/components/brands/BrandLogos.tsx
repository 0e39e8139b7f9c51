/*
 * Lays out the logos of `BrandSwitcherLogos` in centred rows. The width of a tile is settled first
 * and the grid is made just wide enough for `columns` of them, so wrapping gives the rows. The
 * tiles are buttons when there is an `onChoose`, otherwise plain images.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { BrandKey } from "../../config/brandKeys";
import { W } from "../../theme/metrics";
import { getBrandNameByKey } from "../../utils/brands";
import { Touch } from "../buttons/Touch";
import { BrandSwitcherLogos, logoTile } from "./brandSwitcherLogos";

type Props = {
  color: string;
  /** Without it the logos are only shown. */
  onChoose?: (brandKey: BrandKey) => void;
  columns: number;
  /** May set the width and the margin of a tile. */
  cell?: StyleProp<ViewStyle>;
  selected?: BrandKey;
  /**
   * Applied last, so it wins over `cell`; a width or margin set here isn't counted in the width of
   * the grid.
   */
  selectedCell?: StyleProp<ViewStyle>;
};

/** The grid of brands that a shopper can switch to. */
export function BrandLogos({ color, onChoose, columns, cell, selected, selectedCell }: Props) {
  // Flattened so that width and margin can be read for the sums below. They must be numbers: "30%"
  // would become `NaN`.
  const tile = StyleSheet.flatten(cell) ?? {};
  const margin = Number(tile.margin ?? GAP);
  // In a window of 390, three columns leave 390 / 3 - 16 = 114, capped at 100 by `logoTile`, and
  // the grid is 3 * 116 = 348 wide. Five columns leave 62 a tile and fill all 390.
  const width = Number(tile.width ?? Math.min(logoTile(), W / columns - 2 * margin));
  return (
    <View style={[styles.grid, { width: columns * (width + 2 * margin) }]}>
      {BrandSwitcherLogos.map(({ id, svg: Logo }) => (
        <Touch
          key={id}
          label={getBrandNameByKey(id)}
          role={onChoose ? "button" : "img"}
          aria-selected={id === selected}
          disabled={!onChoose}
          onPress={() => onChoose?.(id)}
          style={[styles.cell, { width }, cell, id === selected && selectedCell]}
        >
          <Logo width={width - 20} height={width - 20} fill={color} />
        </Touch>
      ))}
    </View>
  );
}

/**
 * Both the default margin in the sums and the one drawn by `cell`; they have to agree or the rows
 * would break in the wrong place.
 */
const GAP = 8;

/**
 * Centring also holds for a last row that isn't full: seven brands in three columns leave one
 * tile, in the middle.
 */
const styles = StyleSheet.create({
  grid: {
    maxWidth: "100%",
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    alignSelf: "center",
  },
  cell: {
    height: 80,
    alignItems: "center",
    justifyContent: "center",
    margin: GAP,
    borderRadius: 8,
    overflow: "hidden",
  },
});
