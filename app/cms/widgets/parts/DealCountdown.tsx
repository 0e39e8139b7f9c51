/*
 * Draws a label and a counter for a deal while its timer is switched on and its dates are valid,
 * otherwise nothing. The counter receives the enclosing gate's end function, so when it runs out
 * the gate hides all its content, not just this row.
 */
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { themeStyles } from "../../../theme/themeStyles";
import { type AemComponent, checkValidity } from "../../../utils/cms";
import { type CounterLook, MultipleCounter } from "../home/MultipleCounter";
import { useEndSection } from "./SectionGate";

type Props = CounterLook & {
  of: AemComponent;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The time that a deal has left, if its component counts it. With it ends the whole `SectionGate` around. */
export function DealCountdown({
  of: { enablePromoTimer, startDate, endDate },
  label = `${UIStrings.ENDS_IN} : `,
  labelStyle,
  style,
  ...look
}: Props) {
  // A hook, so it must stand before the early return. Outside any gate it yields the context's
  // default, a function that does nothing.
  const endSection = useEndSection();
  if (!enablePromoTimer || !checkValidity(startDate, endDate)) return null;
  return (
    <View style={[themeStyles.rowCenter, style]}>
      {!!label && <Text style={labelStyle}>{label}</Text>}
      <MultipleCounter {...look} startDate={startDate} endDate={endDate} onTimerEnds={endSection} />
    </View>
  );
}
