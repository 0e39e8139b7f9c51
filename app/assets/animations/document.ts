/** A Lottie document, made of plain shapes that move. */
export type AnimationDocument = {
  v: string;
  nm: string;
  fr: number;
  /**
   * The running time in seconds is `op` minus `ip`, divided by `fr`: frames 0 to 50 at 25 last two
   * seconds.
   */
  ip: number;
  op: number;
  w: number;
  h: number;
  ddd: 0;
  assets: never[];
  layers: object[];
};

type Value = number | readonly number[];
/** One value throughout, or a value for each of some frames. */
type Track = Value | readonly (readonly [frame: number, value: Value])[];

/**
 * Keyframes hold their value as a list, even a single number: 50 becomes [50].
 */
const list = (value: Value) => (typeof value === "number" ? [value] : value);
/**
 * The first entry decides: [100, 100] is one value that stays, [[0, 0], [25, 100]] goes from 0 to
 * 100 in 25 frames.
 */
const isMoving = (track: Track): track is readonly (readonly [number, Value])[] =>
  Array.isArray(track) && Array.isArray(track[0]);

function animated(track: Track) {
  if (!isMoving(track)) return { a: 0, k: track };
  // The curve is flat at both ends, so a movement starts and stops gently at each keyframe.
  const ease = { i: { x: [0.6], y: [1] }, o: { x: [0.4], y: [0] } };
  return { a: 1, k: track.map(([t, value]) => ({ t, s: list(value), ...ease })) };
}

/**
 * Turns "#rrggbb" into shares of 1: "#ff8000" gives 1, about 0.5 and 0. All six digits are needed;
 * "#fff" would leave the last channel NaN.
 */
const channels = (hex: string) =>
  [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255);

/**
 * These constants are shared by reference among the shapes and layers built below, so changing one
 * in place would change them all.
 */
const still = { a: 0, k: 0 };
const origin = { a: 0, k: [0, 0] };
const whole = { a: 0, k: 100 };
const end = { ty: "tr", p: origin, a: origin, s: { a: 0, k: [100, 100] }, r: still, o: whole };

/**
 * Each group ends with the same neutral transform: not moved, turned, scaled or faded.
 */
const group = (...parts: object[]) => ({ ty: "gr", it: [...parts, end] });
const paint = (color: string) => ({ ty: "fl", c: { a: 0, k: [...channels(color), 1] }, o: whole });
const pen = (color: string, width: number) => ({
  ty: "st",
  c: { a: 0, k: [...channels(color), 1] },
  o: whole,
  w: { a: 0, k: width },
  lc: 2,
  lj: 2,
});
const at = (x: number, y: number) => ({ a: 0, k: [x, y] });

type Point = readonly [x: number, y: number];

/** Shapes lie around the middle of their layer. */
export const disc = (size: number, color: string, x = 0, y = 0) =>
  group({ ty: "el", p: at(x, y), s: at(size, size) }, paint(color));
export const box = (width: number, height: number, color: string, x = 0, y = 0, r = 0) =>
  group({ ty: "rc", p: at(x, y), s: at(width, height), r: { a: 0, k: r } }, paint(color));
/**
 * `share` is the percentage of the line that is drawn, counted from its first point; a track from
 * 0 to 100 draws it bit by bit. Without it the whole line shows. The zero tangents keep the
 * stretches between points straight.
 */
export const line = (color: string, width: number, points: readonly Point[], share?: Track) =>
  group(
    {
      ty: "sh",
      ks: {
        a: 0,
        k: { c: false, v: points, i: points.map(() => [0, 0]), o: points.map(() => [0, 0]) },
      },
    },
    ...(share ? [{ ty: "tm", s: still, e: animated(share), o: still, m: 1 }] : []),
    pen(color, width),
  );

type Layer = {
  shapes: object[];
  at: Track;
  scale?: Track;
  turn?: Track;
  opacity?: Track;
};

/**
 * The scene is a square of `size`. `from` skips the beginning without shifting the tracks: with
 * 10, playing starts at what they hold for frame 10.
 */
type Scene = { name: string; size: number; from?: number; until: number; layers: Layer[] };

/** 25 frames a second. The first layer lies on top. */
export const animation = ({ name, size, from = 0, until, layers }: Scene): AnimationDocument => ({
  v: "4.8.0",
  nm: name,
  fr: 25,
  ip: from,
  op: until,
  w: size,
  h: size,
  ddd: 0,
  assets: [],
  layers: layers.map(({ shapes, at: place, scale = [100, 100], turn = 0, opacity = 100 }, i) => ({
    ddd: 0,
    ind: i + 1,
    ty: 4,
    nm: `${name} ${i + 1}`,
    sr: 1,
    ks: {
      o: animated(opacity),
      r: animated(turn),
      p: animated(place),
      a: origin,
      s: animated(scale),
    },
    ao: 0,
    shapes,
    ip: 0,
    op: until,
    st: 0,
    bm: 0,
  })),
});
