/*
 * Draws upper garments as lists of pieces, on a sheet where x = 200 is the middle and heights are
 * counted down from TOP. top puts the spec, needle, dice and view into one Body and hands it to a
 * function for each part; the list it returns runs from what lies behind to what lies in front.
 * Many shapes are worked out for the side with x above 200 and passed to symmetric, mirror or
 * other for the rest. The parts lean on shared measures, above all the neckline and the hem curve,
 * so a change there moves several of them.
 */
import type { Needle, Piece } from "../drawing";
import { across, join, mapPath, mirror, type Point, reverse, strip, symmetric } from "../outline";
import { type Dice, dice, drapes, fold, other, ribLines, tubeFolds, type View } from "./sewing";

/**
 * Measured along its own slanting middle line, not straight down the sheet.
 */
interface Sleeve {
  /**
   * Above 200 it counts as long; the 200 of blouse is still short.
   */
  length: number;
  /** Half the width at its end, and how far it stands off the body (degrees). */
  end: number;
  stand: number;
  /**
   * Left out, it means "hem": a line of stitches and no separate cuff.
   */
  cuff?: "shirt" | "rib" | "hem" | "jacket";
  /**
   * Added to the half width between the ends; it is greatest at about 0.45 of the length and gone
   * by 0.91.
   */
  puff?: number;
}

/**
 * Horizontal measures count from the middle line. What is left out is either not drawn or falls
 * back to a default where it is used.
 */
export interface TopSpec {
  seed: number;
  /** Half widths at shoulder, chest, waist and hem; where the hem lies. */
  shoulder: number;
  chest: number;
  waist: number;
  hem: number;
  /**
   * The height at the sides; the middle hangs 7 lower, or 33 with a tail.
   */
  bottom: number;
  /**
   * "rib" adds the band of ribHem, "joined" is for a bodice that goes on into a skirt, and both
   * leave out the hem stitches.
   */
  hemline?: "straight" | "tail" | "rib" | "joined";
  neck: keyof typeof NECKS;
  /** The kind of a shirt collar that was chosen. */
  leaves?: keyof typeof LEAVES;
  /** Deeper or shallower than the neck usually is. */
  dip?: number;
  /**
   * Without one the armhole seams go too, and a rim around the neck is narrow.
   */
  sleeve?: Sleeve;
  front?: "buttons" | "halfButtons" | "zip" | "halfZip";
  pocket?: "chest" | "flaps" | "kangaroo" | "hip" | "welt";
  /**
   * 0.5 when left out; sleeves take 0.7 of it.
   */
  crumple?: number;
  /**
   * Gives fewer and wider folds.
   */
  heavy?: boolean;
  /** What the whole surface looks like: quilted with down, or knitted in cables. */
  surface?: keyof typeof SURFACES;
  print?: keyof typeof PRINTS;
  /** The edge of an overlapping front. */
  overlap?: string;
}

/**
 * The height where the neckline meets the shoulder. dress counts its waistline from here as well.
 */
export const TOP = 86;

/** Half the width of the neckline, how deep it dips in front, and whether it runs to a point. */
const NECKS = {
  crew: { width: 37, dip: 24 },
  vee: { width: 37, dip: 72, pointed: true },
  scoop: { width: 48, dip: 50 },
  boat: { width: 62, dip: 16 },
  collar: { width: 38, dip: 42 },
  camp: { width: 38, dip: 70, pointed: true },
  polo: { width: 37, dip: 38 },
  band: { width: 34, dip: 24 },
  turtle: { width: 36, dip: 20 },
  hood: { width: 42, dip: 44 },
  stand: { width: 38, dip: 26 },
  lapels: { width: 38, dip: 170, pointed: true },
} satisfies Record<string, { width: number; dip: number; pointed?: boolean }>;

/** Where the left leaf of a collar has its point, below the shoulder. */
const LEAVES = {
  spread: [161, 58],
  cutaway: [141, 33],
  buttonDown: [178, 76],
} satisfies Record<string, Point>;

/**
 * Relief as a function of the place on the sheet, so the pattern runs on from torso to sleeves
 * without a shift.
 */
const SURFACES = {
  // Drops to 0 at every multiple of 33, where the quilting lines lie, and swells to 9 between. abs
  // must come before the power, since a negative base would give NaN.
  quilted: (_: number, y: number) => 9 * Math.abs(Math.sin((y * Math.PI) / 33)) ** 0.45,
  cables: (x: number, y: number) => {
    // The place within a column 38 wide, from -19 up to 19, with one column centred on x = 200.
    // The second + 38 is for the left side, where % gives a negative rest: x = 170 gives -11, then
    // 27, then 8. The name hides the imported across in here.
    const across = ((((x - 200 + 19) % 38) + 38) % 38) - 19;
    // The two strands swing 6 to either side in opposite directions and cross every 15 down the
    // sheet.
    const swing = 6 * Math.sin((y * Math.PI) / 15);
    const strand = (at: number) => 4.2 * Math.exp(-((across - at) ** 2) / 11);
    // More than 15 from the middle of a column lies the flat strip between cables; elsewhere the
    // higher strand wins, so the two don't add up where they cross.
    return Math.abs(across) > 15 ? 1.6 : Math.max(strand(swing), strand(-swing));
  },
};

/** What is printed on the chest of a T-shirt, around 0 0 and 90 wide. */
const PRINTS = {
  sun: (a: string, b: string) =>
    `<circle cy="-8" r="34" fill="${a}"/><g stroke="${b}" stroke-width="5" fill="none"><path d="M-46 12C-30 2 -16 2 0 12C16 22 30 22 46 12"/><path d="M-46 26C-30 16 -16 16 0 26C16 36 30 36 46 26"/><path d="M-34 40C-22 32 -10 32 0 40C10 48 22 48 34 40"/></g>`,
  peaks: (a: string, b: string) =>
    `<path d="M-50 34L-16 -26L2 4L16 -14L50 34Z" fill="${a}"/><path d="M-16 -26L-4 -6L-14 0L-22 -6L-28 -4ZM16 -14L25 -2L16 2L9 -4Z" fill="${b}"/><path d="M-50 42H50M-36 50H36" stroke="${a}" stroke-width="3"/>`,
  blocks: (a: string, b: string) =>
    `<path d="M-48 -30H-2V-4H-48Z" fill="${a}"/><path d="M4 -30H48V22H4Z" fill="${b}"/><circle cx="-25" cy="22" r="21" fill="${b}"/><path d="M4 28H48V44H4Z" fill="${a}"/>`,
  // Takes one colour, though torso passes two; the second is ignored.
  college: (a: string) =>
    `<path d="M-52 6C-30 -14 30 -14 52 6L48 18C28 0 -28 0 -48 18Z" fill="${a}"/><path d="M-22 14H22V24H-10V30H16V40H-10V48H-22Z" fill="${a}"/>`,
};

/**
 * What the parts of one top share. The same roll goes to sleeves first and to torso after it, so
 * their order can affect the folds.
 */
interface Body {
  spec: TopSpec;
  n: Needle;
  roll: Dice;
  view: View;
}

/** The right half of the neckline from its lowest point to the shoulder, or a line beside it. */
function neckline({ spec, view }: Pick<Body, "spec" | "view">, beside = 0): string {
  // The wider type is needed because only some rows of NECKS have pointed.
  const {
    width,
    dip: deep,
    pointed,
  }: { width: number; dip: number; pointed?: boolean } = NECKS[spec.neck];
  // The back dips by 7 whatever the spec says. ?? lets a dip of 0 stand.
  const dip = view === "front" ? (spec.dip ?? deep) : 7;
  const w = width + beside;
  // A line beside a pointed neck goes down 1.5 times as far, because a slanting strip needs more
  // height to look equally wide.
  const low = TOP + dip + beside * (pointed ? 1.5 : 1);
  const end = `${200 + w} ${TOP + beside * 0.34}`;
  // The first control point lies above the lowest point, so the two halves meet in a point.
  if (pointed && view === "front") {
    return `M200 ${low}C${200 + w * 0.45} ${low - dip * 0.42} ${200 + w * 0.98} ${TOP + dip * 0.34} ${end}`;
  }
  // Here the first control point is level with the lowest point, so the halves meet in a round
  // curve. A crew neck runs from 200 110 to 237 86 in front.
  return `M200 ${low}C${200 + w * 0.55} ${low} ${200 + w * 0.96} ${TOP + dip * 0.55 + beside * 0.6} ${end}`;
}

function sleeves({ spec, n, roll }: Body): Piece[] {
  const { sleeve, shoulder, chest } = spec;
  if (!sleeve) return [];
  const turn = (sleeve.stand * Math.PI) / 180;
  // A step of length 1 down the sleeve. Turned by a right angle it gives the direction across,
  // which edge uses for the width.
  const along: Point = [Math.sin(turn), Math.cos(turn)];
  const long = sleeve.length > 200;
  // Half the width at the top: 28 for a chest of 100, and 29 for the 104 of men.
  const half = 28 + (chest - 100) * 0.25;
  const start: Point = [200 + shoulder + 2, TOP + 44];
  // A point on the outer (1) or inner (-1) edge at share t of the length. For a men's shirt the
  // middle line starts at 300 130 and, 290 long at 8 degrees, ends near 340 417. t may go past 1:
  // the form asks for 1.3.
  const edge = (t: number, side: 1 | -1): Point => {
    // Narrows from half to end and adds the puff. Math.min holds the sine at the end of its arch,
    // for beyond it the value would be negative and the power NaN.
    const w =
      half +
      (sleeve.end - half) * t ** 0.9 +
      (sleeve.puff ?? 0) * Math.sin(Math.PI * Math.min(1, t * 1.1)) ** 0.7;
    // Pushes both edges of a long sleeve outwards, by 7 halfway down.
    const bow = long ? 7 * Math.sin(Math.PI * t) : 0;
    return [
      start[0] + along[0] * sleeve.length * t + side * w * along[1] + bow,
      start[1] + along[1] * sleeve.length * t - side * w * along[0],
    ];
  };
  const at = (t: number, side: 1 | -1, dx = 0, dy = 0) => {
    const [x, y] = edge(t, side);
    return `${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}`;
  };
  const sag = sleeve.end * 0.34;
  const tip = 200 + shoulder;
  const cap = `M${tip - 12} ${TOP + 18}C${tip + 10} ${TOP + 25} ${at(0, 1, -5, -8)} ${at(0.1, 1)}`;
  // Leads back to points inside the torso, which comes later in the list and covers the raw join.
  const inner = `L${200 + chest - 22} ${TOP + 130}L${tip - 28} ${TOP + 60}Z`;
  // Goes down the outer edge, across the sagging end and up the inner one; end sets how far down
  // it goes.
  const body = (end: number, drop: number) =>
    `${cap}C${at(0.35, 1)} ${at(0.7, 1)} ${at(end, 1)}Q${at(end, 1, -sleeve.end, sag + drop)} ${at(end, -1)}C${at(0.75, -1)} ${at(0.5, -1)} ${at(0.22, -1)}${inner}`;
  // Its trims depend on the cuff and are filled in below, which must happen before other takes the
  // piece in the last line.
  const main: Piece = {
    outline: body(1, 2),
    form: body(1.3, 2),
    puff: 17,
    round: 18,
    relief: spec.surface && SURFACES[spec.surface],
    lie: -sleeve.stand,
    grain: -sleeve.stand,
    crumple: (spec.crumple ?? 0.5) * 0.7,
    folds: [
      ...tubeFolds(
        roll,
        edge,
        long
          ? { from: 0.25, to: 0.93, count: spec.heavy ? 7 : 9, width: spec.heavy ? 7 : 4.8 }
          : { from: 0.4, to: 0.8, count: 2, depth: 2.6, width: 6 },
      ),
      fold([tip - 2, TOP + 30], edge(long ? 0.4 : 0.9, 1), 8, 3, -4),
      fold([tip + 4, TOP + 52], edge(long ? 0.36 : 0.85, -1), 7, -3.5, 4),
    ],
  };
  // A cuff from the share from to just past the end, so that no sliver of sleeve shows below it.
  // wider moves both edges out, or in when negative, as for the rib.
  const band = (from: number, wider: number): string => {
    const low = (side: 1 | -1) => at(1.005, side, side * wider);
    const high = (side: 1 | -1) => at(from, side, side * wider);
    return `M${high(1)}L${low(1)}Q${at(1.005, 1, -sleeve.end, sag + 2)} ${low(-1)}L${high(-1)}Q${at(from, 1, -sleeve.end, sag + 2)} ${high(1)}Z`;
  };
  const { cuff = "hem" } = sleeve;
  const pieces = [main];
  // A point on the inner edge near the end, from which buttons and ribs are placed.
  const [x, y] = edge(0.93, -1);
  if (cuff === "shirt") {
    pieces.push({
      outline: band(0.925, 1.4),
      puff: 3,
      round: 5,
      lie: 90 - sleeve.stand,
      trims:
        n.stitch(mapPath(band(0.94, 0), (a, b) => [a, b - 2.5])) + n.button(x + 9, y + 14, 2.5),
    });
  } else if (cuff === "rib") {
    pieces.push({
      outline: band(0.92, -1.5),
      puff: 4,
      round: 6,
      plain: true,
      tone: -0.05,
      trims: ribLines(n, x - 6, x + sleeve.end * 2 + 8, y - 14, y + 46, along[0] * 50),
    });
  } else if (cuff === "jacket") {
    // Three buttons in steps of 8 upwards, moved sideways by the slant so that they follow the
    // sleeve.
    main.trims = [0, 8, 16]
      .map((up) => n.button(x + 8 - up * along[0], y + 8 - up, 2.4, "#2b2622"))
      .join("");
  } else {
    // The share that lies 9 before the end, whatever the length: 0.97 for 290 and 0.89 for 82.
    const up = 1 - 9 / sleeve.length;
    main.trims = n.stitch(`M${at(up, 1)}Q${at(up, 1, -sleeve.end, sag + 2)} ${at(up, -1)}`);
  }
  return [...pieces.map(other), ...pieces];
}

/** The middle of a monogram, how it leans (degrees), and how wide it may be. */
export type Spot = { x: number; y: number; turn: number; room: number };

/** On the wearer's left: the chest, or else the cuff or the end of a short sleeve. */
export function monogramSpot({ shoulder, chest, sleeve }: TopSpec, onChest: boolean): Spot {
  // A top without sleeves falls back to the chest. For men that is x = 248.9 and y = 180, which is
  // 18 above the edge of the chest pocket.
  if (onChest || !sleeve) return { x: 200 + chest * 0.47, y: TOP + 94, turn: 0, room: 40 };
  const hasCuff = sleeve.cuff === "shirt";
  // 0.98 lands on the shirt cuff, which band draws from 0.925 to 1.005.
  const down = sleeve.length * (hasCuff ? 0.98 : 0.58);
  // This and the sums below repeat the start and the slant from sleeves, so the two must be
  // changed together.
  const turn = (sleeve.stand * Math.PI) / 180;
  return {
    x: 202 + shoulder + Math.sin(turn) * down + (hasCuff ? 4 : 5),
    y: TOP + 44 + Math.cos(turn) * down,
    turn: -sleeve.stand,
    room: hasCuff ? 18 : 28,
  };
}

/**
 * Goes on from the hem corner to the middle and starts with C, so the path before it must already
 * end at that corner. drop moves the whole curve down, or up when negative.
 */
function hemCurve({ hem, bottom, hemline = "straight" }: TopSpec, drop = 0): string {
  const x = (share: number) => 200 + hem * share;
  const y = bottom + drop;
  return hemline === "tail"
    ? `C${x(0.96)} ${y + 14} ${x(0.72)} ${y + 18} ${x(0.5)} ${y + 25}C${x(0.3)} ${y + 31} ${x(0.12)} ${y + 33} 200 ${y + 33}`
    : `C${x(0.7)} ${y + 5} ${x(0.3)} ${y + 7} 200 ${y + 7}`;
}

function torso(body: Body): Piece {
  const { spec, n, roll, view } = body;
  const { shoulder, chest, waist, hem, bottom } = spec;
  const x = (half: number) => 200 + half;
  // The height of the bottom of the armhole, 208; the folds and the side are placed from it.
  const pit = TOP + 122;
  // The length of the side below the armhole: 440 - 208 = 232 for men.
  const fall = bottom - pit;
  const armhole = `C${x(shoulder - 9)} ${TOP + 46} ${x(shoulder - 13)} ${TOP + 88} ${x(chest)} ${pit}`;
  // Half the body, from the neckline's lowest point over shoulder, armhole and waist to the middle
  // of the hem; symmetric completes it. The form uses a hem 80 lower.
  const shape = (drop: number) =>
    symmetric(
      `${neckline(body)}L${x(shoulder)} ${TOP + 22}${armhole}C${x(chest - 2)} ${pit + fall * 0.2} ${x(waist)} ${pit + fall * 0.3} ${x(waist)} ${pit + fall * 0.46}C${x(waist)} ${pit + fall * 0.62} ${x(hem)} ${pit + fall * 0.75} ${x(hem)} ${bottom + drop}${hemCurve(spec, drop)}`,
    );
  // Uses the same armhole curve as the outline, so the seam lies exactly on the edge of the torso.
  const seam = `M${x(shoulder - 0.5)} ${TOP + 22}${armhole}`;
  const inside = mapPath(seam, (a, b) => [a - 4, b]);
  const hem1 = `M${x(hem)} ${bottom - 8}${hemCurve(spec, -8)}`;
  const soft = spec.heavy ? 1.5 : 1;
  const [left, right] = [x(-chest), x(chest)];
  // Quilting gets no folds. The pair below the waist needs a side longer than 160, so the bodice
  // of a dress, with 52 for a bottom at 260, goes without. Print and overlap appear in front only.
  return {
    outline: shape(0),
    form: shape(80),
    puff: 34,
    round: 46,
    relief: spec.surface && SURFACES[spec.surface],
    crumple: spec.crumple ?? 0.5,
    folds:
      spec.surface === "quilted"
        ? []
        : [
            fold([left + 4, pit - 6], [x(-chest * 0.3), pit - 48], 8 * soft, -5, 6),
            fold([left + 3, pit + 12], [x(-chest * 0.2), pit - 10], 8 * soft, 3.6, 5),
            fold([left + 2, pit + 26], [x(-chest * 0.35), pit + 74], 9 * soft, -3.6, -6),
            fold([right - 4, pit - 4], [x(chest * 0.34), pit - 50], 8 * soft, -5, -6),
            fold([right - 3, pit + 14], [x(chest * 0.25), pit - 14], 8 * soft, 3.6, -5),
            fold([right - 2, pit + 32], [x(chest * 0.36), pit + 84], 9 * soft, -3.6, 6),
            ...(fall > 160
              ? [
                  fold([x(-waist - 4), pit + 108], [x(-waist * 0.2), pit + 140], 10 * soft, -3, 8),
                  fold([x(waist + 4), pit + 116], [x(waist * 0.15), pit + 150], 10 * soft, -3, -8),
                ]
              : []),
            ...drapes(roll, {
              left: x(-hem + 14),
              right: x(hem - 14),
              top: pit,
              bottom: bottom + 10,
              count: spec.heavy ? 4 : 6,
              width: 11 * soft,
              depth: 4.4,
            }),
          ],
    trims: [
      spec.sleeve ? n.seam(seam) + n.seam(mirror(seam)) : "",
      spec.print && view === "front"
        ? `<g transform="translate(200 ${TOP + 142})">${PRINTS[spec.print](n.print[0], n.print[1])}</g>`
        : "",
      spec.overlap && view === "front" ? n.edge(spec.overlap) : "",
      n.stitch(inside) + n.stitch(mirror(inside)),
      spec.hemline === "rib" || spec.hemline === "joined"
        ? ""
        : n.stitch(hem1) + n.stitch(mirror(hem1)),
    ].join(""),
  };
}

/** Where a standing collar ends at the side of the neck: half its width there, and its height. */
const COLLAR_ENDS: Partial<Record<TopSpec["neck"], [number, number]>> = {
  collar: [32, 13],
  camp: [32, 11],
  polo: [31, 12],
  band: [35, 11],
  stand: [34, 19],
};

/** The back of the neck, seen from the front through the opening. */
function inside(body: Body, tone = -0.2): Piece {
  const { n, spec } = body;
  const { width } = NECKS[spec.neck];
  // Necks without a standing collar end 2 outside the neckline with no height: crew gives 39 and
  // 0, while collar gives 32 and 13.
  const [half, tall] = COLLAR_ENDS[spec.neck] ?? [width + 2, 0];
  const y = TOP - tall;
  const band = `M200 ${TOP + 1}C${200 + width * 0.5} ${TOP} ${200 + width * 0.8} ${TOP + 2} ${200 + width} ${TOP + 6}`;
  // The lower edge is the neckline moved 2 outwards, so it tucks under the torso and leaves no gap
  // at the opening.
  return {
    outline: strip(
      `M200 ${y - 8}C${200 + half * 0.55} ${y - 8} ${200 + half * 0.92} ${y - 6} ${200 + half} ${y}`,
      neckline(body, 2),
    ),
    tone,
    puff: -5,
    round: 12,
    lift: 0,
    lie: 90,
    trims: `${n.seam(across(band), 1, 0.5)}<g transform="translate(200 ${TOP + 4})"><rect x="-9" width="18" height="9" rx=".8" fill="#f1ede4"/><rect x="-5.500" y="3.200" width="11" height="1" fill="#333"/><rect x="-3" y="5.600" width="6" height=".7" fill="#777"/></g>`,
  };
}

/**
 * Makes both leaves from one. more is spread last, so it can replace the lift and even the
 * stitches.
 */
const leaf = (body: Body, outline: string, edge: string, more: Partial<Piece> = {}): Piece[] => {
  const one: Piece = {
    outline,
    tone: 0.03,
    puff: 4.5,
    round: 8,
    lift: 0.45,
    lie: 58,
    trims: body.n.stitch(edge),
    ...more,
  };
  return [one, other(one)];
};

function chosenCollar(body: Body, kind: keyof typeof LEAVES): Piece[] {
  const [x, drop] = LEAVES[kind];
  const y = (v: number) => TOP + v;
  // The free edge of the leaf: from the side of the neck to the point, then to the middle, drawn
  // in by by. It has no M because the outline enters it as the end of a curve; the stitches, 3
  // further in, add their own.
  const edge = (by: number) =>
    `${148 + by} ${y(8)}Q${(148 + x) / 2 - 3 + by} ${y(drop * 0.62)} ${x + by * 0.4} ${y(drop - by)}Q${(x + 200) / 2} ${y((drop + 36) / 2 - 3 - by)} ${200 - by} ${y(36 - by * 0.6)}`;
  // Sits 11 above the point of the leaf, at 177.5 151.
  const button = kind === "buttonDown" ? body.n.button(x - 0.5, y(drop - 11), 2.8, "#4a4038") : "";
  return leaf(
    body,
    `M168 ${y(-13)}C158 ${y(-9)} 152 ${y(-2)} ${edge(0)}C186 ${y(26)} 174 ${y(10)} 168 ${y(-13)}Z`,
    "",
    { lift: 0.6, trims: body.n.stitch(`M${edge(3)}`) + button },
  );
}

/**
 * The part of a collar that lies on top of the torso. In front view, what is seen through the
 * opening comes from inside or hood instead.
 */
function collar(body: Body): Piece[] {
  const { spec, n, view } = body;
  const y = (v: number) => TOP + v;
  if (view === "back") {
    // From behind, these necks share one band and differ in its height alone.
    if (["collar", "polo", "camp", "band", "stand", "turtle"].includes(spec.neck)) {
      const tall =
        spec.neck === "turtle" ? 34 : spec.neck === "band" || spec.neck === "stand" ? 17 : 13;
      return [
        {
          outline: strip(
            `M200 ${y(-tall)}C221 ${y(-tall)} 233 ${y(4 - tall)} 242 ${y(3)}`,
            `M200 ${y(15)}C222 ${y(15)} 238 ${y(11)} 246 ${y(6)}`,
          ),
          tone: 0.03,
          puff: 3,
          round: 9,
          lift: 0.35,
          lie: 90,
          trims: n.stitch(across(`M200 ${y(12)}C221 ${y(12)} 234 ${y(9)} 242 ${y(4)}`)),
        },
      ];
    }
    if (spec.neck === "hood") return hood(body);
    return [rim(body)];
  }
  // Comes before the switch, so a chosen leaf shape wins over the one that goes with the neck; the
  // neck still sets the opening.
  if (spec.leaves) return chosenCollar(body, spec.leaves);
  switch (spec.neck) {
    case "collar":
      return leaf(
        body,
        `M168 ${y(-13)}C158 ${y(-9)} 152 ${y(-2)} 148 ${y(8)}C151 ${y(28)} 161 ${y(50)} 173 ${y(65)}C181 ${y(54)} 191 ${y(44)} 200 ${y(36)}C186 ${y(26)} 174 ${y(10)} 168 ${y(-13)}Z`,
        `M151 ${y(9)}C154 ${y(27)} 163 ${y(47)} 173 ${y(61)}C181 ${y(51)} 189 ${y(43)} 197 ${y(36)}`,
      );
    case "camp":
      return leaf(
        body,
        `M168 ${y(-11)}C156 ${y(-6)} 149 ${y(0)} 144 ${y(9)}C146 ${y(24)} 150 ${y(36)} 156 ${y(46)}L172 ${y(38)}L164 ${y(56)}C174 ${y(66)} 186 ${y(76)} 200 ${y(84)}C190 ${y(60)} 172 ${y(26)} 168 ${y(-11)}Z`,
        `M147 ${y(10)}C149 ${y(24)} 152 ${y(34)} 157 ${y(42)}L176 ${y(33)}`,
      );
    case "polo":
      return leaf(
        body,
        `M169 ${y(-12)}C160 ${y(-8)} 154 ${y(-1)} 150 ${y(7)}C154 ${y(24)} 162 ${y(39)} 172 ${y(50)}C182 ${y(45)} 192 ${y(39)} 200 ${y(33)}C187 ${y(24)} 175 ${y(10)} 169 ${y(-12)}Z`,
        `M153 ${y(8)}C157 ${y(23)} 164 ${y(36)} 173 ${y(46)}C182 ${y(42)} 190 ${y(37)} 197 ${y(32)}`,
        { plain: true },
      );
    case "band":
    case "stand": {
      const tall = spec.neck === "stand" ? 20 : 12;
      // The curve of the neck raised by up, leaning inwards as it rises. It starts at 201, which
      // leaves a slit 2 wide between the two halves.
      const half = (up: number) =>
        `M201 ${y(26 - up)}C${219 - up * 0.3} ${y(25 - up)} ${233 - up * 0.2} ${y(13 - up)} ${236 - up * 0.1} ${y(1 - up)}`;
      // Closed from the raised curve and, backwards, one 2 below the base. On a garment with a
      // ribbed hem a stand is plain.
      const right: Piece = {
        outline: `${join(half(tall), reverse(half(-2)))}Z`,
        puff: 3,
        round: 6,
        lift: 0.35,
        lie: 80,
        plain: spec.neck === "stand" && spec.hemline === "rib",
        trims: n.stitch(half(tall - 3)),
      };
      return [other(right), right];
    }
    case "turtle":
      // The dark opening comes first and the roll, which overlaps its lower edge, after it.
      return [
        {
          outline: `M168 ${y(-30)}C176 ${y(-37)} 224 ${y(-37)} 232 ${y(-30)}C226 ${y(-22)} 174 ${y(-22)} 168 ${y(-30)}Z`,
          tone: -0.3,
          puff: -3,
          round: 5,
          lift: 0,
        },
        {
          outline: strip(
            `M200 ${y(-24)}C216 ${y(-24)} 228 ${y(-27)} 232 ${y(-31)}`,
            `M200 ${y(22)}C220 ${y(21)} 236 ${y(14)} 241 ${y(2)}`,
          ),
          puff: 9,
          round: 12,
          lift: 0.4,
          plain: true,
          folds: [
            fold([166, y(-8)], [234, y(-6)], 7, 4, -5),
            fold([168, y(4)], [236, y(2)], 5, -4, -7),
          ],
          trims: ribLines(n, 160, 244, y(-40), y(30)),
        },
      ];
    case "hood":
      return hoodFront(body);
    // Nothing is drawn for lapels here, and top leaves out the inside of the neck for them too.
    case "lapels":
      return [];
    default:
      // Crew, vee, scoop and boat end up here.
      return [rim(body)];
  }
}

/** The bound edge of a round or pointed neck. */
function rim(body: Body): Piece {
  const { spec, n } = body;
  // A narrow binding of 4.5 without ribs; other necks get 9 with ribs.
  const thin = !spec.sleeve || spec.neck === "boat" || spec.neck === "scoop";
  const size = thin ? 4.5 : 9;
  return {
    outline: strip(neckline(body, 0), neckline(body, size)),
    puff: 2.4,
    round: 4,
    lift: 0.3,
    plain: true,
    tone: -0.03,
    trims: thin ? "" : ribLines(n, 140, 262, TOP - 10, TOP + 110),
  };
}

function hood(body: Body): Piece[] {
  const y = (v: number) => TOP + v;
  const { n, view } = body;
  // The outside of the hood. It hangs down to 72 from behind but stops at 40 in front.
  const back: Piece = {
    outline: symmetric(
      `M200 ${y(-50)}C236 ${y(-50)} 262 ${y(-30)} 264 ${y(6)}C264 ${y(26)} 250 ${y(44)} 232 ${y(58)}L200 ${y(view === "back" ? 72 : 40)}`,
    ),
    puff: 16,
    round: 20,
    lift: 0.4,
    crumple: 0.5,
    folds: [
      fold([150, y(-10)], [196, y(40)], 8, -4, 5),
      fold([250, y(-14)], [204, y(44)], 8, 4, -5),
    ],
    trims: n.stitch(`M200 ${y(-50)}V${y(72)}`),
  };
  if (view === "back") return [back];
  // The front view adds the hollow with the label; its puff is negative where the outside has a
  // positive one.
  return [
    back,
    {
      outline: symmetric(
        `M200 ${y(-34)}C224 ${y(-34)} 242 ${y(-18)} 243 ${y(6)}C243 ${y(24)} 226 ${y(42)} 200 ${y(60)}`,
      ),
      tone: -0.26,
      puff: -14,
      round: 18,
      lift: 0,
      plain: true,
      trims: `<g transform="translate(200 ${y(2)})"><rect x="-9" width="18" height="10" rx="1" fill="#f1ede4"/><rect x="-5.500" y="4" width="11" height="1.200" fill="#333"/></g>`,
    },
  ];
}

/** The hood's edges, wrapped around the neck, and its cords. */
function hoodFront(body: Body): Piece[] {
  const y = (v: number) => TOP + v;
  const edge: Piece = {
    outline: `M246 ${y(-22)}C266 ${y(-8)} 266 ${y(22)} 250 ${y(42)}C236 ${y(60)} 214 ${y(76)} 194 ${y(84)}L188 ${y(66)}C206 ${y(56)} 226 ${y(42)} 234 ${y(24)}C240 ${y(8)} 240 ${y(-8)} 236 ${y(-18)}Z`,
    puff: 8,
    round: 10,
    lift: 0.45,
    lie: 30,
    folds: [fold([256, y(-8)], [220, y(60)], 4, -4, -8)],
    trims: body.n.stitch(
      `M239 ${y(-16)}C243 ${y(-6)} 243 ${y(10)} 237 ${y(25)}C229 ${y(44)} 209 ${y(59)} 191 ${y(69)}`,
    ),
  };
  // Has a colour of its own instead of leaving it to the garment.
  const cord: Piece = {
    outline: `M216 ${y(66)}C222 ${y(92)} 214 ${y(116)} 219 ${y(144)}L223.500 ${y(143)}C219 ${y(116)} 227 ${y(92)} 220.500 ${y(64)}Z`,
    colour: "#efece5",
    plain: true,
    puff: 2,
    round: 2,
    lift: 0.5,
  };
  return [other(edge), edge, other(cord), cord];
}

function front(body: Body): Piece[] {
  const { spec, n } = body;
  // Starts 4 above the lowest point of the neckline, so that no gap shows there: 86 + 42 - 4 = 124
  // for a shirt collar.
  const from = TOP + (spec.dip ?? NECKS[spec.neck].dip) - 4;
  // The hem at the middle. The 33 and 7 are the drops in hemCurve and must stay equal to them.
  const low = spec.bottom + (spec.hemline === "tail" ? 33 : 7);
  const band = (to: number, half: number): Piece => ({
    outline: `M${200 - half} ${from}H${200 + half}V${to}H${200 - half}Z`,
    puff: 1.2,
    round: 2.5,
    lift: 0.16,
    plain: spec.neck === "polo",
    trims: n.stitch(`M${202.5 - half} ${from}V${to - 3}H${197.5 + half}V${from}`),
  });
  // Places a button at first and then at each gap as long as last isn't passed. A shirt has 146,
  // 439 and 47, so floor(293 / 47) + 1 = 7 buttons, the lowest at 428. If last lies above first,
  // none are drawn.
  const buttons = (first: number, last: number, gap: number) =>
    Array.from({ length: Math.floor((last - first) / gap) + 1 }, (_, i) =>
      n.button(200, first + i * gap),
    ).join("");
  switch (spec.front) {
    case "buttons": {
      const piece = band(low - 0.4, 7.5);
      return [{ ...piece, trims: piece.trims + buttons(from + 22, low - 34, 47) }];
    }
    case "halfButtons": {
      const piece = band(from + 74, 7.5);
      // Three buttons: 46 / 23 = 2 gaps.
      return [{ ...piece, trims: piece.trims + buttons(from + 16, from + 62, 23) }];
    }
    case "zip":
    case "halfZip": {
      // A full zip goes 18 past the hem to run through the ribbed band: with a bottom of 440 it
      // ends at 465, and the band at 466 in the middle.
      const to = spec.front === "zip" ? low + 18 : from + 84;
      // Reaches up into the standing collar: 94 for a stand, whose top edge is at 92 in the
      // middle.
      const top = from - 14;
      return [
        {
          outline: `M196 ${top}H204V${to}H196Z`,
          plain: true,
          tone: -0.25,
          puff: 0.8,
          round: 2,
          lift: 0.3,
          trims: `<path d="M200 ${top}V${to}" stroke="#c9c7c2" stroke-width="3.400" stroke-dasharray="1.300 1.100"/><g transform="translate(200 ${top + 8})"><rect x="-2.200" width="4.400" height="6" rx="1" fill="#dcdad5" stroke="#77736c" stroke-width=".5"/><rect x="-1.300" y="5" width="2.600" height="12" rx="1.200" fill="#c2bfb8" stroke="#77736c" stroke-width=".5"/></g>`,
        },
      ];
    }
    default:
      return [];
  }
}

/**
 * Called for the front view alone. Chest pockets hang from y, the others are measured up from the
 * bottom.
 */
function pockets({ spec, n }: Body): Piece[] {
  const y = TOP + 112;
  switch (spec.pocket) {
    case "chest":
      // A single pocket at x above 200, on the wearer's left.
      return [
        {
          outline: `M229 ${y}H267V${y + 38}L248 ${y + 47}L229 ${y + 38}Z`,
          puff: 1,
          round: 2,
          lift: 0.15,
          trims: n.stitch(
            `M229 ${y + 6}H267M231.500 ${y}V${y + 37}L248 ${y + 44.5}L264.500 ${y + 37}V${y}`,
          ),
        },
      ];
    case "flaps": {
      const pocket: Piece = {
        outline: `M228 ${y}H268V${y + 46}H228Z`,
        puff: 1.6,
        round: 3,
        lift: 0.2,
        trims: n.stitch(`M230.500 ${y}V${y + 43.5}H265.500V${y}`),
      };
      const flap: Piece = {
        outline: `M226 ${y - 4}H270V${y + 12}L248 ${y + 20}L226 ${y + 12}Z`,
        puff: 1.6,
        round: 3,
        lift: 0.4,
        trims:
          n.stitch(`M228.500 ${y - 4}V${y + 10}L248 ${y + 17.5}L267.500 ${y + 10}V${y - 4}`) +
          n.button(248, y + 12, 2.6),
      };
      // Both flaps come after the pockets, so they lie over the upper edges.
      return [pocket, other(pocket), flap, other(flap)];
    }
    case "kangaroo": {
      // Ends 6 above the bottom and so clears the ribbed band, which starts 3 above it.
      const low = spec.bottom - 6;
      return [
        {
          outline: symmetric(`M200 ${low - 84}H246L272 ${low - 30}V${low}H200`),
          puff: 4,
          round: 8,
          lift: 0.3,
          crumple: 0.4,
          trims:
            n.stitch(`M249 ${low - 84}L275 ${low - 30}M151 ${low - 84}L125 ${low - 30}`) +
            n.stitch(symmetric(`M200 ${low - 81}H244L269 ${low - 28}V${low}H200`)),
        },
      ];
    }
    case "hip": {
      const low = spec.bottom - 30;
      const one: Piece = {
        outline: `M222 ${low - 62}H274V${low}C256 ${low + 5} 238 ${low + 5} 222 ${low}Z`,
        puff: 2,
        round: 3,
        lift: 0.25,
        trims: n.stitch(
          `M224.500 ${low - 62}V${low - 2}M271.500 ${low - 62}V${low - 2}M222 ${low - 55}H274`,
        ),
      };
      return [one, other(one)];
    }
    case "welt": {
      const low = spec.bottom - 42;
      const one: Piece = {
        outline: `M262 ${low - 58}L270 ${low - 56}L256 ${low}L248 ${low - 2}Z`,
        puff: 1.5,
        round: 2,
        lift: 0.35,
        tone: -0.05,
      };
      return [one, other(one)];
    }
    default:
      return [];
  }
}

function ribHem({ spec, n }: Body): Piece[] {
  if (spec.hemline !== "rib") return [];
  const { hem, bottom } = spec;
  const half = (y: number, w: number) =>
    `M200 ${y + 7}C${200 + w * 0.3} ${y + 7} ${200 + w * 0.7} ${y + 5} ${200 + w} ${y}`;
  // Reaches from 3 above the bottom to 19 below it, so a ribbed garment is longer than its bottom
  // says. The lower edge is drawn in by 8.
  return [
    {
      outline: strip(half(bottom - 3, hem + 0.5), half(bottom + 19, hem - 8)),
      puff: 5,
      round: 9,
      lift: 0.2,
      plain: true,
      tone: -0.04,
      trims: ribLines(n, 200 - hem, 200 + hem, bottom - 6, bottom + 30),
    },
  ];
}

export function top(spec: TopSpec, n: Needle, view: View): Piece[] {
  // One dice for the whole garment, started from its seed.
  const body: Body = { spec, n, roll: dice(spec.seed), view };
  const hooded = spec.neck === "hood";
  // From behind there is no opening, front or pocket to draw.
  if (view === "back") return [...sleeves(body), torso(body), ...ribHem(body), ...collar(body)];
  // The order makes the layers: what shows through the neck, then sleeves, then the torso over
  // their joins, and on it the hem band, the front, the pockets and, last, the collar.
  return [
    ...(spec.neck === "lapels" ? [] : hooded ? hood(body) : [inside(body)]),
    ...sleeves(body),
    torso(body),
    ...ribHem(body),
    ...front(body),
    ...pockets(body),
    ...collar(body),
  ];
}
