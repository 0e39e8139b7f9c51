/*
 * Builds briefs, bras and socks as lists of pieces, later ones on top of earlier ones. Briefs and
 * bras are centred on x = 200 and largely written for the right side alone; symmetric, mirror and
 * other supply the left, so an edit reaches both. Socks are placed by an x offset instead. The
 * view decides which layers exist and how many socks are drawn.
 */
import type { Needle, Piece } from "../drawing";
import { mirror, strip, symmetric } from "../outline";
import { fold, other, ribLines, type View } from "./sewing";

export interface BriefSpec {
  /** Length of the leg below the crotch; negative for a high cut. */
  leg: number;
  loose?: boolean;
  /** Without the front pouch. */
  plain?: boolean;
}

/**
 * Height of the waist. brief() measures its heights from here, so a change moves the garment as a
 * whole.
 */
const Y = 180;

export function brief({ leg, loose, plain }: BriefSpec, n: Needle, view: View): Piece[] {
  // Right half of a waist curve that hangs 9 lower in the middle than at the side: half(194, 100)
  // goes from (200, 203) to (300, 194).
  const half = (y: number, w: number) =>
    `M200 ${y + 9}C${200 + w * 0.5} ${y + 9} ${200 + w * 0.85} ${y + 5} ${200 + w} ${y}`;
  // Height of the hem at the outer side: a leg of 30 gives 180 + 128 + 30 = 338. The crotch is at
  // Y + 140 = 320 and the inner end of the hem at low + 3, so the leg passes the crotch only when
  // it is longer than 9.
  const low = Y + 128 + Math.max(0, leg);
  // Both shapes start and end on x = 200, as symmetric gets just the right half. The high cut
  // curves from the hip to the crotch; the other goes down to the hem and back up, leaving a gap
  // between the legs that is 16 wide at the hem and 3 at the crotch.
  const right =
    leg < 0
      ? `M200 ${Y + 10}H298C300 ${Y + 30} 299 ${Y + 44} 296 ${Y + 62}C258 ${Y + 74} 232 ${Y + 104} 218 ${Y + 142}H200`
      : `M200 ${Y + 10}H${loose ? 302 : 299}C${loose ? 312 : 306} ${Y + 60} ${loose ? 322 : 308} ${low - 50} ${loose ? 326 : 304} ${low}Q${262} ${low + 9} 208 ${low + 3}L201.500 ${Y + 140}H200`;
  const pouch = symmetric(
    `M200 ${Y + 24}C214 ${Y + 24} 224 ${Y + 26} 230 ${Y + 30}C240 ${Y + 70} 234 ${Y + 112} 214 ${Y + 140}H200`,
  );
  // The first curve repeats the leg edge of the high cut in `right`, so the two must change
  // together. The way back runs 7 to 8 units inside the cloth.
  const cuff =
    leg < 0
      ? `M296 ${Y + 62}C258 ${Y + 74} 232 ${Y + 104} 218 ${Y + 142}L211 ${Y + 142}C226 ${Y + 98} 252 ${Y + 68} 297 ${Y + 54}Z`
      : "";
  const body: Piece = {
    outline: symmetric(right),
    puff: 26,
    round: 40,
    crumple: loose ? 0.7 : 0.25,
    folds: [
      fold([204, Y + 128], [270, Y + 96], 7, -4, -5),
      fold([196, Y + 128], [130, Y + 98], 7, -4, 5),
      fold([206, Y + 140], [276, Y + 132], 7, 3, -5),
      fold([194, Y + 140], [124, Y + 134], 7, 3, 5),
    ],
    trims:
      leg < 0
        ? ""
        : n.stitch(`M${loose ? 326 : 305} ${low - 8}Q262 ${low + 1} 208 ${low - 5}`) +
          n.stitch(mirror(`M${loose ? 326 : 305} ${low - 8}Q262 ${low + 1} 208 ${low - 5}`)),
  };
  const edges: Piece[] = cuff
    ? [{ outline: cuff, puff: 1.6, round: 3, lift: 0.2, tone: -0.08, plain: true }]
    : [];
  // The order sets what hides what. The far side of the waist comes first and shows above the
  // body, in the front view only; the waistband comes last to cover the body's straight top edge
  // at Y + 10.
  return [
    ...(view === "front"
      ? [
          {
            outline: strip(
              `M200 ${Y - 14}C250 ${Y - 14} 280 ${Y - 12} 294 ${Y - 8}`,
              half(Y - 8, 94),
            ),
            tone: -0.3,
            puff: -3,
            round: 6,
            lift: 0,
            plain: true,
          },
        ]
      : []),
    body,
    ...edges,
    ...edges.map(other),
    ...(view === "front" && !plain
      ? [
          {
            outline: pouch,
            puff: loose ? 1.5 : 13,
            round: loose ? 3 : 24,
            lift: 0.22,
            trims: n.stitch(
              symmetric(
                `M200 ${Y + 27}C213 ${Y + 27} 221 ${Y + 29} 227 ${Y + 33}C236 ${Y + 70} 230 ${Y + 110} 212 ${Y + 136}H200`,
              ),
            ),
          },
        ]
      : []),
    {
      outline: strip(half(Y - 10, 96), half(Y + 14, 100)),
      puff: 4,
      round: 8,
      lift: 0.35,
      plain: true,
      colour: loose ? undefined : "#23252b",
      trims: `${ribLines(n, 98, 302, Y - 12, Y + 30)}${loose ? "" : `<g transform="translate(200 ${Y + 11})"><rect x="-22" y="-3.500" width="44" height="7" rx="1" fill="#e9e6df"/></g>`}`,
    },
  ];
}

/**
 * In front the straps come first, so that their lower ends at y 190 disappear under the cups. The
 * two cups leave a gap from x 196 to 204 at their inner edges, and the last small piece bridges
 * it.
 */
export function bra(n: Needle, view: View): Piece[] {
  if (view === "back") {
    const band = strip("M200 262C240 262 280 256 306 246", "M200 296C240 296 284 290 310 278");
    return [
      { outline: band, puff: 8, round: 16, trims: n.seam("M200 262V296", 2, 0.8) },
      ...straps(n),
    ];
  }
  const cup: Piece = {
    outline:
      "M204 262C206 226 230 196 262 184C288 190 306 216 310 250C312 286 292 314 256 316C224 316 204 296 204 262Z",
    puff: 30,
    round: 36,
    lift: 0.25,
    crumple: 0.1,
    trims: `${n.seam("M206 262C232 250 284 246 310 256", 0.9, 0.5)}${n.stitch("M210 284C224 306 250 312 270 308C290 302 304 284 306 262")}`,
  };
  return [
    ...straps(n),
    {
      outline: strip("M200 270C240 276 290 262 318 244", "M200 322C246 326 292 318 322 300"),
      puff: 8,
      round: 14,
    },
    other(cup),
    cup,
    {
      outline: symmetric("M200 266H204C205 286 212 300 222 310L200 316"),
      puff: 2,
      round: 4,
      lift: 0.2,
      trims: `<g transform="translate(200 276)"><path d="M0 0C-9 -7 -10 5 0 0C10 5 9 -7 0 0Z" fill="${n.thread}" stroke="${n.line}" stroke-width=".5"/></g>`,
    },
  ];
}

function straps(n: Needle): Piece[] {
  const strap: Piece = {
    outline: "M258 190C262 160 262 130 250 108L257 105C271 130 272 160 268 190Z",
    puff: 2,
    round: 3,
    trims: n.seam("M254 108C266 132 267 160 263 190", 0.6, 0.3),
  };
  return [strap, other(strap)];
}

/** A pair of socks, or one long one for the back. */
export function socks(n: Needle, view: View): Piece[] {
  // Here x is the left edge of the leg, and the toe reaches out to about x - 80. The cuff comes
  // second because it covers the top of the leg at y 130; its ribs run 4 beyond it at both ends,
  // so they leave no bare edge.
  const sock = (x: number, lift: number): Piece[] => [
    {
      outline: `M${x} 130H${x + 62}C${x + 64} 210 ${x + 60} 270 ${x + 64} 318C${x + 66} 346 ${x + 48} 366 ${x + 22} 388L${x - 32} 432C${x - 52} 446 ${x - 76} 436 ${x - 80} 414C${x - 82} 398 ${x - 70} 386 ${x - 56} 376C${x - 30} 358 ${x - 4} 344 ${x - 2} 316C${x + 2} 270 ${x} 210 ${x} 130Z`,
      puff: 20,
      round: 24,
      lift,
      crumple: 0.3,
      lie: 4,
      folds: [
        fold([x + 2, 300], [x + 50, 330], 6, -4, 4),
        fold([x - 2, 322], [x + 40, 352], 6, 3, 4),
      ],
      trims: `${n.seam(`M${x - 52} 376C${x - 40} 396 ${x - 38} 416 ${x - 44} 440`, 1, 0.6)}${n.seam(`M${x + 64} 312C${x + 40} 318 ${x + 26} 340 ${x + 24} 386`, 1, 0.6)}`,
    },
    {
      outline: `M${x - 2} 126H${x + 64}V158H${x - 1}Z`,
      puff: 5,
      round: 8,
      lift: 0.2,
      plain: true,
      tone: -0.1,
      trims: ribLines(n, x - 2, x + 64, 122, 162),
    },
  ];
  // The sock at 150 spans about 70 to 216 and overlaps the one at 226, whose toe starts near 146.
  // It is therefore drawn second and has the greater lift.
  return view === "back" ? sock(180, 0.3) : [...sock(226, 0.3), ...sock(150, 0.5)];
}
