/*
 * Draws vectors with the browser's own elements: a view takes the size and style, and the drawing
 * fills it, hidden from screen readers. The shapes are mere tag names, which JSX accepts as
 * components.
 */
import type { ReactNode } from "react";
import { type DimensionValue, type StyleProp, View, type ViewStyle } from "react-native";

type Props = {
  width?: DimensionValue;
  height?: DimensionValue;
  viewBox?: string;
  fill?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const Svg = ({ width, height, style, ...drawing }: Props) => (
  <View style={[{ width, height }, style]}>
    <svg {...drawing} width="100%" height="100%" aria-hidden />
  </View>
);
export const Circle = "circle";
export const Ellipse = "ellipse";
export const Path = "path";
