import { type StyleProp, Text, type ViewStyle } from "react-native";
import { Touch } from "../buttons/Touch";
import { pageStyles } from "./styles";

type Props = {
  text: string;
  onPress: () => void;
  /** Said by screen readers where the text alone is too little. */
  label?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** An underlined word in the middle of its line, unless the style says otherwise. */
export const TextButton = ({ text, style, ...rest }: Props) => (
  <Touch hitSlop={12} {...rest} style={[{ alignSelf: "center" }, style]}>
    <Text style={pageStyles.link}>{text}</Text>
  </Touch>
);
