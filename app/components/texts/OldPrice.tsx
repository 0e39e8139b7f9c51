import { type StyleProp, Text, type TextStyle } from "react-native";

type Props = { price: string; style?: StyleProp<TextStyle> };

/** A price that holds no more. Screen readers don't tell of the line through it. */
export const OldPrice = ({ price, style }: Props) => (
  <Text aria-label={`was ${price}`} style={style}>
    {price}
  </Text>
);
