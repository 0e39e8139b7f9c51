import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

type Point = { x: number; y: number };

type Props = {
  /** One colour is drawn plain. */
  colors: string | readonly string[];
  /** In degrees: 0 runs upwards, 90 to the right, 180 down. */
  angle?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Both ends on the edge of the box, in fractions of it. */
function endsOf(angle: number): { start: Point; end: Point } {
  const turn = (angle * Math.PI) / 180;
  const [x, y] = [Math.sin(turn), -Math.cos(turn)];
  const half = (Math.abs(x) + Math.abs(y)) / 2;
  return {
    start: { x: 0.5 - x * half, y: 0.5 - y * half },
    end: { x: 0.5 + x * half, y: 0.5 + y * half },
  };
}

export function Gradient({ colors, angle = 180, ...rest }: Props) {
  const [first, second, ...more] = typeof colors === "string" ? [colors] : colors;
  if (!first || !second) return <View {...rest} style={[rest.style, { backgroundColor: first }]} />;
  return <LinearGradient colors={[first, second, ...more]} {...endsOf(angle)} {...rest} />;
}

type ViewProps = Omit<Props, "colors"> & {
  colors: readonly string[];
  start?: Point;
  end?: Point;
  /** Without it the gradient runs from `start` to `end`. */
  useAngle?: boolean;
};

const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };
const toDegrees = (start: Point, end: Point) =>
  (Math.atan2(end.x - start.x, start.y - end.y) * 180) / Math.PI;

export const LinearGradientView = ({
  start = TOP,
  end = BOTTOM,
  useAngle = false,
  angle = 0,
  ...rest
}: ViewProps) => <Gradient {...rest} angle={useAngle ? angle : toDegrees(start, end)} />;
