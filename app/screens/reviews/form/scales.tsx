/*
 * Draws two radio scales, one for the fit and one for the delivery. Each marks the value it is
 * given and reports a tap through onChange, so the mark moves only when the caller passes the new
 * value back. When disabled, the same scales serve to show a stored answer.
 */
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { pageStyles, raised } from "../../../components/shopperPage/styles";
import { howItFitArr } from "../../../config/selectionLists";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";

/**
 * The fit uses a string id and the delivery a number, and the type parameter keeps value and
 * onChange in step.
 */
type Props<Value> = { value: Value; onChange: (value: Value) => void; disabled: boolean };

/**
 * Gradient colours that mark the chosen option on both scales.
 */
const CHOSEN = ["#e18c48", "#bc2729"];
/**
 * The index runs from 0 to 9 and gains one, giving 1 to 10. A draft's 0 matches none of them, so
 * no circle is marked until a rate is chosen.
 */
const RATES = Array.from({ length: 10 }, (_, at) => at + 1);

/** How a piece fits, from loose to tight. */
export const ReviewFitProgress = ({ value, onChange, disabled }: Props<string>) => (
  <View role="radiogroup" aria-label={UIStrings.HOW_IT_FITS} style={styles.scale}>
    {howItFitArr.map((fit) => (
      <Touch
        key={fit.id}
        role="radio"
        label={fit.id}
        aria-checked={fit.id === value}
        disabled={disabled}
        onPress={() => onChange(fit.id)}
        style={styles.cell}
      >
        <View style={styles.bar} />
        <View style={styles.handleRoom}>
          {fit.id === value && <Gradient colors={CHOSEN} angle={134} style={styles.handle} />}
        </View>
        <Text style={[pageStyles.hint, styles.fitText]}>{"text" in fit && fit.text}</Text>
      </Touch>
    ))}
  </View>
);

/** How the delivery was, by numbers. */
export const ReviewDeliveryRateProgress = ({ value, onChange, disabled }: Props<number>) => (
  <View role="radiogroup" aria-label={UIStrings.RATE_DELIVERY_EXPERIENCE} style={styles.scale}>
    {RATES.map((rate) => (
      <Touch
        key={rate}
        role="radio"
        aria-checked={rate === value}
        disabled={disabled}
        hitSlop={{ top: 10, bottom: 10 }}
        onPress={() => onChange(rate)}
        style={styles.cell}
      >
        <Gradient colors={rate === value ? CHOSEN : "#eeeeee"} angle={134} style={styles.circle}>
          <Text style={[pageStyles.hint, rate === value && styles.chosen]}>{rate}</Text>
        </Gradient>
      </Touch>
    ))}
  </View>
);

/**
 * These numbers depend on each other. The bar starts at 13 and is 4 high, so its middle lies at
 * 15, which is also the middle of the 30 high handleRoom where the handle is centred. Each radius
 * is half its size, 12 for 24 and 12.5 for 25, which makes circles.
 */
const styles = StyleSheet.create({
  scale: { flexDirection: "row" },
  cell: { flex: 1, alignItems: "center" },
  bar: {
    position: "absolute",
    top: 13,
    start: 1,
    end: 1,
    height: 4,
    backgroundColor: themeColors.lightGray2,
  },
  handleRoom: { height: 30, justifyContent: "center" },
  handle: {
    boxShadow: raised.boxShadow,
    width: 24,
    height: 24,
    borderRadius: 12,
    overflow: "hidden",
  },
  fitText: { fontSize: 11, textAlign: "center" },
  circle: {
    width: 25,
    height: 25,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12.5,
    overflow: "hidden",
  },
  chosen: { color: themeColors.white },
});
