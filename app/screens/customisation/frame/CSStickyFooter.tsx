/*
 * Draws one or two buttons in a row at the foot of a screen or sheet. On a screen the bottom safe
 * area is added as a margin; in a sheet it is left out.
 */
import { Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Touch } from "../../../components/buttons/Touch";
import type { Fonts } from "../../../components/madeToOrder/look";
import { frameStyles } from "./styles";

type Button = { label: string; onPress: () => void; disabled?: boolean };

type Props = { fonts: Fonts; main: Button; second?: Button; isInSheet?: boolean };

/** The main button, and another at its left. */
export function CSStickyFooter({ fonts, main, second, isInSheet = false }: Props) {
  const { bottom } = useSafeAreaInsets();
  const styles = frameStyles(fonts);
  // The label is split off and the rest goes to Touch, so disabled both blocks the press and fades
  // the button.
  const button = ({ label, ...press }: Button, isMain: boolean) => (
    <Touch
      {...press}
      style={[styles.button, isMain && styles.filled, press.disabled && styles.faded]}
    >
      <Text style={[styles.buttonText, isMain && styles.light]}>{label}</Text>
    </Touch>
  );
  return (
    <View style={[styles.footer, !isInSheet && { marginBottom: bottom }]}>
      {second && button(second, false)}
      {button(main, true)}
    </View>
  );
}
