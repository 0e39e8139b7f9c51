/*
 * Builds one half of a body from four half widths and draws it twice, the second time mirrored
 * about x = 0.
 */
import { Ellipse, Path, Svg } from "../../../platform/svg";
import { vtrConfig } from "../vtrConfig";

/** Half the width of shoulders, chest, waist and hips, by body shape. */
const Shapes: Record<string, [number, number, number, number]> = {
  1: [21, 18, 17, 19],
  2: [21, 21, 24, 21],
  3: [18, 15, 15, 25],
  4: [22, 21, 12, 23],
  5: [27, 22, 15, 16],
  man: [27, 22, 18, 19],
};

/** A body's outline; nothing for a shape that there isn't. */
export function Figure({ shape }: { shape: string }) {
  const widths = Shapes[shape];
  if (!widths) return null;
  const [shoulder, chest, waist, hip] = widths;
  // Keeps the arm clear of the body: shape 3 gives 25 + 12 = 37. The farthest hand is at 39,
  // inside the 50 units on either side.
  const hand = Math.max(shoulder, waist, hip) + 12;
  // Left open at the middle, so that no line is stroked where the halves meet.
  const half = `M0 28H4V33Q8 37 ${shoulder - 5} 39Q${shoulder + 1} 40 ${shoulder + 3} 52L${hand} 106Q${hand - 1} 114 ${hand - 5} 107L${chest} 57C${chest} 68 ${waist} 70 ${waist} 80C${waist} 90 ${hip} 92 ${hip} 106C${hip} 124 15 136 14 150L10 188L14 196H3L3 150L0 114`;
  const ink = { fill: "#ffe9ee", stroke: vtrConfig.primary_color, strokeWidth: 0.8 };
  return (
    <Svg width="100%" height={220} viewBox="-50 0 100 200">
      <Path d={half} {...ink} />
      <Path d={half} transform="scale(-1 1)" {...ink} />
      <Ellipse cx={0} cy={17} rx={10} ry={13} {...ink} />
    </Svg>
  );
}
