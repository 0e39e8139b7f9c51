/*
 * Draws a pressable label that takes its look from the shared text style, while the caller's style
 * goes to the touch area around it; disabling it also fades the label to half opacity.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Label } from "../../../components/texts/Label";
import { primaryButtonView } from "./styles";

type Props = {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The plain text button of sheets, alike in all brands. */
export const PrimaryButtonView = ({ text, onPress, disabled = false, style }: Props) => (
  <Touch onPress={onPress} disabled={disabled} style={style}>
    <Label style={[primaryButtonView.textStyle, disabled && { opacity: 0.5 }]}>{text}</Label>
  </Touch>
);
