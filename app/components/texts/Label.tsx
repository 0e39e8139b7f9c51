import { Text, type TextProps } from "react-native";

/** Text on a button, tab, bar or chip. With the system's largest letters it would outgrow its place. */
export const Label = (props: TextProps) => <Text maxFontSizeMultiplier={1.3} {...props} />;
