import type { StyleProp, ViewStyle } from "react-native";
import { Picture } from "./Picture";

type Props = {
  uri: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

/** A vector picture from an address, with no grey box before it has come. As a picture it can run nothing. */
export const SvgUriView = ({ uri, width, height, style }: Props) => (
  <Picture
    source={uri}
    fit="contain"
    style={[{ width, height, backgroundColor: "transparent" }, style]}
  />
);
