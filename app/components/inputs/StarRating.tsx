/*
 * Draws five stars, each as an empty star under a filled one that is cut to a width. `StarRating`
 * works out each star's share of the rating. With `onChange` the same stars become radio buttons
 * that report whole numbers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { themeColors } from "../../theme/palette";
import { Touch } from "../buttons/Touch";
import { Icon } from "../media/Icon";

type Props = {
  /** Of 5. A rating that is only shown may have parts of a star. */
  rating: number;
  /** Left out, the rating is only shown. */
  onChange?: (rating: number) => void;
  size?: number;
  color?: string;
  emptyColor?: string;
  style?: StyleProp<ViewStyle>;
};

const STARS = [1, 2, 3, 4, 5];

/**
 * `share` is the filled part, and may lie outside 0 to 1: `Star` limits it.
 */
type StarProps = { share: number; size: number; color: string; emptyColor: string };

const Star = ({ share, size, color, emptyColor }: StarProps) => (
  <View style={{ width: size, height: size }}>
    <Icon name="IC_STAR_FILLED" size={size} color={emptyColor} />
    <View style={[styles.filled, { width: size * Math.min(Math.max(share, 0), 1) }]}>
      <Icon name="IC_STAR_FILLED" size={size} color={color} />
    </View>
  </View>
);

export function StarRating({
  rating,
  onChange,
  size = 18,
  color = themeColors.gr_gold,
  emptyColor = themeColors.lightGray2,
  style,
}: Props) {
  // A rating of 3.6 gives the third star 1.6, cut to 1, the fourth 0.6, so 10.8 of 18 wide, and
  // the fifth -0.4, raised to 0.
  const star = (at: number) => (
    <Star key={at} share={rating - at + 1} size={size} color={color} emptyColor={emptyColor} />
  );
  if (!onChange) {
    return (
      <View accessible role="img" aria-label={`${rating} of 5 stars`} style={[styles.row, style]}>
        {STARS.map(star)}
      </View>
    );
  }
  // The check needs an exact match, so at 3.6 no radio is checked.
  return (
    <View role="radiogroup" style={[styles.row, style]}>
      {STARS.map((at) => (
        <Touch
          key={at}
          role="radio"
          aria-checked={at === rating}
          label={at === 1 ? "1 star" : `${at} stars`}
          hitSlop={8}
          onPress={() => onChange(at)}
        >
          {star(at)}
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 3 },
  filled: { position: "absolute", overflow: "hidden" },
});
