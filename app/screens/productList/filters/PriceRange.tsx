import { RangeSlider } from "@react-native-assets/slider";
import { useEffect, useState } from "react";
import { Text, View } from "react-native";
import type { FacetBucket } from "../../../api/productLists";
import { Input } from "../../../components/inputs/Input";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { onlyDigits } from "../../../utils/text/inputs";
import { useFilterStyles } from "../styles";

type Range = [low: number, high: number];

/** A choice of prices as filters carry it, in rupees. */
const asKey = (range: Range) => range.join(" TO ");

/** The panel has come to rest by then. */
const RESTS_AFTER = 500;

type Props = {
  /** What the products cost, in hundredths. */
  bounds: FacetBucket;
  chosen?: string;
  onPriceChange: (key: string) => void;
};

/** Two prices to type, and a slider for both. */
export function PriceRange({ bounds, chosen, onPriceChange }: Props) {
  const { colors } = useBrandTheme();
  const { selectedApp, styles, frame } = useFilterStyles();
  const limits = [bounds.min ?? 0, bounds.max ?? 0].map((price) => Math.floor(price / 100));
  const [lowest, highest] = limits as Range;
  const [dragged, setDragged] = useState<Range>();
  // On phones @react-native-assets/slider 11 counts touches from where it was first drawn, and the panel may still have
  // been sliding in. So it is drawn anew once the panel rests. Until then it takes no drag, which would break off.
  const [isAtRest, setAtRest] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setAtRest(true), RESTS_AFTER);
    return () => clearTimeout(timer);
  }, []);
  /** A field that was cleared to type anew. Until then its bound counts. */
  const [emptied, setEmptied] = useState<number>();
  const [, from = lowest, to = highest] = /^(\d+) TO (\d+)$/.exec(chosen ?? "") ?? [];
  const range: Range = dragged ?? [Number(from), Number(to)];

  const type = (at: 0 | 1) => (text: string) => {
    if (!/^\p{Nd}*$/u.test(text)) return;
    setEmptied(text ? undefined : at);
    const value = text ? Number(onlyDigits(text)) : limits[at];
    onPriceChange(asKey(at === 0 ? [value ?? 0, range[1]] : [range[0], value ?? 0]));
  };
  const field = (label: string, at: 0 | 1) => (
    <View style={styles.counterTextHead}>
      <Text style={styles.counterText}>{label}</Text>
      <Input
        placeholder={`${UIStrings.INR} ${label.toLowerCase()}`}
        value={emptied === at ? "" : String(range[at])}
        onChangeText={type(at)}
        onBlur={() => setEmptied(undefined)}
        keyboardType="number-pad"
        maxLength={7}
      />
    </View>
  );
  const within = (price: number) => Math.min(Math.max(price, lowest), highest);
  const low = Math.min(within(range[0]), within(range[1]));
  const drag = (prices: Range) => prices.map(Math.floor) as Range;
  return (
    <View style={frame.renderPriceMainContainer}>
      <View style={styles.priceHead}>
        {field(UIStrings.MIN, 0)}
        {field(UIStrings.MAX, 1)}
      </View>
      {highest > lowest && (
        <RangeSlider
          key={String(isAtRest)}
          enabled={isAtRest}
          range={[low, Math.max(low, within(range[1]))]}
          minimumValue={lowest}
          maximumValue={highest}
          inboundColor={colors.priceSliderClr}
          outboundColor={themeColors.lightGray2}
          thumbTintColor={colors.priceSliderClr}
          thumbStyle={selectedApp === "znr" && styles.customMarkerZNR}
          trackHeight={3}
          thumbSize={20}
          onValueChange={(prices) => setDragged(drag(prices))}
          onSlidingComplete={(prices) => {
            setDragged(undefined);
            onPriceChange(asKey(drag(prices)));
          }}
          style={frame.renderPriceMultiSlider}
        />
      )}
    </View>
  );
}
