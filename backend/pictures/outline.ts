/** Outlines are absolute SVG paths on a canvas of 400 × 600, of M, L, H, V, C, Q and Z. */
const CANVAS = { width: 400, height: 600 };

export type Point = [number, number];
export type Move = (x: number, y: number) => Point;
type Segment = { op: "M" | "L" | "C" | "Q" | "Z"; points: Point[] };

function parse(d: string): Segment[] {
  let last: Point = [0, 0];
  return [...d.matchAll(/([MLHVCQZ])([^MLHVCQZ]*)/g)].flatMap(([, op, rest]) => {
    const numbers = (rest ?? "").match(/-?\d*\.?\d+(?:e-?\d+)?/g)?.map(Number) ?? [];
    if (op === "H" || op === "V") {
      last = op === "H" ? [numbers[0] ?? 0, last[1]] : [last[0], numbers[0] ?? 0];
      return [{ op: "L" as const, points: [last] }];
    }
    const points: Point[] = [];
    for (let i = 0; i + 1 < numbers.length; i += 2) {
      points.push([numbers[i] ?? 0, numbers[i + 1] ?? 0]);
    }
    last = points.at(-1) ?? last;
    const size = { M: 1, L: 1, Q: 2, C: 3, Z: 0 }[op as Segment["op"]];
    if (!size) return [{ op: "Z" as const, points }];
    const segments: Segment[] = [];
    for (let i = 0; i < points.length; i += size) {
      segments.push({ op: op as Segment["op"], points: points.slice(i, i + size) });
    }
    return segments;
  });
}

const round = (n: number) => Math.round(n * 100) / 100;

export function mapPath(d: string, move: Move): string {
  return parse(d)
    .map(
      ({ op, points }) =>
        op +
        points
          .map((p) =>
            move(...p)
              .map(round)
              .join(" "),
          )
          .join(" "),
    )
    .join("");
}

/** Moves everything in a piece of SVG that is placed by paths or by `translate`. */
export const mapSvg = (svg: string, move: Move) =>
  svg
    .replace(/ d="([^"]+)"/g, (_, d) => ` d="${mapPath(d, move)}"`)
    .replace(
      /translate\((\S+) (\S+)\)/g,
      (_, x, y) => `translate(${move(+x, +y).map(round).join(" ")})`,
    );

/** The same outline on the other side of the body's middle. */
export const mirror = (d: string, middle = CANVAS.width / 2) =>
  mapPath(d, (x, y) => [2 * middle - x, y]);

/** The same open line, drawn from its other end. */
export function reverse(d: string): string {
  const segments = parse(d).filter(({ op }) => op !== "Z");
  const points = segments.flatMap((s) => s.points).reverse();
  let at = 0;
  const back = segments
    .slice(1)
    .reverse()
    .map(({ op, points: { length } }) => {
      at += length;
      return (
        op +
        points
          .slice(at - length + 1, at + 1)
          .map((p) => p.map(round).join(" "))
          .join(" ")
      );
    });
  return `M${points[0]?.map(round).join(" ")}${back.join("")}`;
}

/** One line after the other, joined by a straight piece. */
export const join = (...lines: string[]) =>
  lines.map((line, i) => (i ? line.replace("M", "L") : line)).join("");

/** Closes the right half of a symmetric outline, given from its top middle to its bottom middle. */
export const symmetric = (half: string) => `${join(half, reverse(mirror(half)))}Z`;

/** A line from left to right, given its right half from the middle outwards. */
export const across = (half: string) => join(reverse(mirror(half)), half);

/** The strip between two such lines. */
export const strip = (upper: string, lower: string) =>
  `${join(across(upper), reverse(across(lower)))}Z`;

/** Nothing that hangs is symmetric: a slow drift that moves seams, edges and buttons together. */
export function drift(seed: number, size: number): Move {
  const a = seed * 1.7;
  return (x, y) => [
    x + size * (Math.sin(y / 61 + a) + 0.6 * Math.sin(x / 43 + y / 37 + a * 2.1)),
    y + size * (Math.sin(x / 57 + a * 1.3) + 0.5 * Math.sin(x / 29 - y / 71 + a)),
  ];
}

/** The outline as straight pieces, for the rasteriser. */
export function flatten(d: string): Point[][] {
  const rings: Point[][] = [];
  let ring: Point[] = [];
  for (const { op, points } of parse(d)) {
    const from = ring.at(-1) ?? [0, 0];
    if (op === "M") {
      ring = [...points];
      rings.push(ring);
    } else if (op === "L") ring.push(...points);
    else if (op !== "Z") {
      const [a, b, c] = points as [Point, Point, Point?];
      for (let i = 1; i <= 12; i++) {
        const t = i / 12;
        const s = 1 - t;
        const at = (k: 0 | 1) =>
          c
            ? s * s * s * from[k] + 3 * s * s * t * a[k] + 3 * s * t * t * b[k] + t * t * t * c[k]
            : s * s * from[k] + 2 * s * t * a[k] + t * t * b[k];
        ring.push([at(0), at(1)]);
      }
    }
  }
  return rings;
}
