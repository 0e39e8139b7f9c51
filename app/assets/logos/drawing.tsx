import type { StyleProp, ViewStyle } from "react-native";
import { Path, Svg } from "../../platform/svg";
import type { Artwork } from "./brandMarks";

type Props = {
  width?: number | string;
  height?: number | string;
  /** Takes the place of all colours that the drawing has. */
  fill?: string;
  style?: StyleProp<ViewStyle>;
};

/** A drawing of filled shapes that fits into whatever size it gets. */
export const drawing =
  (...[width, height, shapes]: Artwork) =>
  ({ fill, ...size }: Props) => (
    <Svg viewBox={`0 0 ${width} ${height}`} {...size}>
      {shapes.map(([path, color]) => (
        <Path key={path} d={path} fill={fill ?? color} />
      ))}
    </Svg>
  );

export type LogoDrawing = ReturnType<typeof drawing>;
