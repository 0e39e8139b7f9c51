/*
 * Draws seven kinds of shoe as lists of pieces stacked from back to front, where later pieces hide
 * the edges of earlier ones. Each builder takes the needle, which makes the stitches, and returns
 * its pieces with the toe to the left. shoe() picks a builder by name and then either mirrors that
 * one shoe or puts a smaller, shifted copy behind it; both go through moved(). The order within a
 * list matters twice: it decides what covers what, and shoe() treats the first piece differently
 * from the rest.
 */
import type { Needle, Piece } from "../drawing";
import { type Move, mapPath, mapSvg } from "../outline";
import { fold, type View } from "./sewing";

/** One shoe seen from its side, toe to the left, its sole on the line 400. */
type Shoe = (n: Needle) => Piece[];

/** Laces up the slope of the instep, each from one row of eyelets to the other. */
const laces = (from: [number, number], to: [number, number], count: number, tint: string) =>
  Array.from({ length: count }, (_, i) => {
    // Runs from 0 at the first lace to 1 at the last, so both end points get a lace. The count
    // must be at least 2: with 1 this divides 0 by 0 and NaN ends up in the path. The sneaker's
    // six laces from (164, 322) to (230, 276) give t = 0.2 for the second one, which starts at
    // (177.2, 312.8).
    const t = i / (count - 1);
    const x = from[0] + (to[0] - from[0]) * t;
    const y = from[1] + (to[1] - from[1]) * t;
    // A lace ends 20 to the right of its start and 21 below it, so the start points alone place
    // the whole row.
    const bar = `d="M${x} ${y}Q${x + 15} ${y + 3} ${x + 20} ${y + 21}" fill="none" stroke-linecap="round"`;
    // The same curve is drawn twice, the translucent black first. The tint on top is 2 narrower
    // and leaves a dark rim of 1 on each side, which keeps pale laces visible on a pale upper.
    return `<path ${bar} stroke="#000" stroke-opacity=".35" stroke-width="6.600"/><path ${bar} stroke="${tint}" stroke-width="4.600"/>`;
  }).join("");

/** Upper of a low shoe; the sole hides its lower edge. */
const LOW =
  "M52 378C48 354 76 344 108 339C142 333 172 316 200 297C214 287 224 277 234 275C246 273 252 284 260 291C278 304 306 303 326 290C338 284 347 291 349 303C353 328 352 352 350 378Z";
/**
 * The lower tip at y 304 ends inside the upper, which is drawn later and covers it, so what shows
 * is the part that sticks out above the instep.
 */
const TONGUE = "M214 290C220 270 232 258 246 259C254 260 256 270 254 282L232 304Z";
/**
 * Reaches down past y 310, well below the rim of the upper, so that no gap opens between the two.
 * Its users give it a negative puff, where the upper around it gets a positive one.
 */
const OPENING = "M236 276C262 268 316 270 342 286L340 312C300 322 260 314 236 296Z";

/**
 * The toe cap and the heel patch follow the outer edge of LOW almost point for point, so a change
 * to LOW needs the same change in both. The sole comes last because its top edge at y 372 has to
 * cover the flat lower edge of the upper at 378.
 */
const sneaker: Shoe = (n) => [
  { outline: OPENING, tone: -0.45, puff: -4, round: 10, lift: 0, plain: true },
  { outline: TONGUE, puff: 6, round: 8, plain: true, tone: -0.04, lift: 0.2 },
  {
    outline: LOW,
    puff: 24,
    round: 30,
    crumple: 0.12,
    folds: [fold([132, 336], [156, 368], 6, -3, 3), fold([148, 330], [172, 364], 6, 2.6, 3)],
    trims:
      n.stitch("M262 294C252 322 232 350 206 376") + n.stitch("M266 297C256 325 236 353 211 376"),
  },
  {
    outline: "M52 378C48 354 76 344 106 339C122 348 130 362 130 380H54Z",
    puff: 8,
    round: 16,
    lift: 0.2,
    plain: true,
    trims: n.stitch("M102 341C118 350 126 363 126 378"),
  },
  {
    outline:
      "M150 330C182 316 206 294 232 276L262 292C254 318 232 340 200 358C178 356 160 346 150 330Z",
    puff: 2.5,
    round: 5,
    lift: 0.25,
    plain: true,
    trims:
      n.stitch("M158 332C170 345 182 352 199 354C228 338 248 318 257 294") +
      laces([164, 322], [230, 276], 6, "#fbfaf7"),
  },
  {
    outline:
      "M322 292C336 284 346 290 349 303L352 344C338 338 324 338 312 342C312 324 314 306 322 292Z",
    puff: 5,
    round: 9,
    lift: 0.25,
    colour: "#2f5d50",
    plain: true,
    trims:
      '<path d="M320 300C330 294 340 294 346 300" stroke="#fff" stroke-opacity=".5" stroke-width="1" fill="none"/>',
  },
  {
    outline:
      "M46 372C52 366 66 370 96 372H354C360 382 360 394 354 402C330 407 96 407 66 403C48 400 38 382 46 372Z",
    colour: "#f3f1eb",
    plain: true,
    puff: 7,
    round: 11,
    lift: 0.3,
    trims:
      '<path d="M50 392C120 396 280 396 357 392" stroke="#000" stroke-opacity=".18" stroke-width="1.400" fill="none"/><path d="M52 379C120 383 280 383 356 379" stroke="#000" stroke-opacity=".12" stroke-width="1" stroke-dasharray="3 2" fill="none"/>',
  },
];

/**
 * Shares opening, tongue and upper with the sneaker; the overlays and a thicker sole make the
 * difference. The sole rises to y 358 at the heel, so it hides more of the upper there than the
 * sneaker's does. Its stripe and grooves are trims of the sole, which lets moved() carry them
 * along.
 */
const runner: Shoe = (n) => [
  { outline: OPENING, tone: -0.45, puff: -4, round: 10, lift: 0, plain: true },
  { outline: TONGUE, puff: 6, round: 8, plain: true, tone: 0.1, lift: 0.2 },
  {
    outline: LOW,
    puff: 24,
    round: 30,
    // A fine grid of bumps: each sine repeats after 2π / 1.15, about 5.5 units, and the product
    // stays between -0.3 and 0.3.
    relief: (x, y) => 0.3 * Math.sin(x * 1.15) * Math.sin(y * 1.15),
    folds: [fold([132, 336], [156, 368], 6, -3, 3)],
  },
  {
    outline: "M176 378C196 350 222 330 250 318L292 300C304 322 306 350 302 378Z",
    puff: 3,
    round: 5,
    lift: 0.3,
    tone: -0.35,
    plain: true,
    trims: n.stitch("M184 376C202 352 228 334 256 322L288 306"),
  },
  {
    outline: "M52 378C48 354 76 344 106 339C114 350 112 366 104 380H54Z",
    puff: 6,
    round: 12,
    lift: 0.3,
    tone: -0.3,
    plain: true,
  },
  {
    outline:
      "M156 328C184 314 208 292 234 275L256 288C244 312 222 332 194 348C176 346 164 340 156 328Z",
    puff: 2.5,
    round: 5,
    lift: 0.25,
    plain: true,
    tone: 0.14,
    trims: laces([168, 320], [230, 277], 5, "#ffffff"),
  },
  {
    outline:
      "M320 292C336 284 347 291 349 303L352 350C340 352 326 350 314 344C312 324 314 306 320 292Z",
    puff: 6,
    round: 10,
    lift: 0.25,
    tone: -0.3,
    plain: true,
  },
  {
    outline:
      "M40 374C62 362 96 370 140 371C220 372 290 364 356 358C370 368 374 392 362 404C330 412 270 406 220 409C160 412 96 412 66 406C42 400 30 384 40 374Z",
    colour: "#f5f4f1",
    plain: true,
    puff: 11,
    round: 14,
    lift: 0.3,
    trims:
      '<path d="M44 392C130 400 250 384 368 384" stroke="#e0552f" stroke-width="5" fill="none"/><path d="M280 368L300 404M300 366L320 404M320 364L340 404" stroke="#000" stroke-opacity=".12" stroke-width="3"/>',
  },
];

/**
 * Has an upper of its own, but its rim runs close to that of LOW, from about (236, 276) to (326,
 * 290), so OPENING and TONGUE still fit. Keep that stretch when the shape changes. The welt ends
 * at y 391, exactly where the separate heel block starts, and the block covers just x 272 to 352,
 * so the front of the sole stays thinner.
 */
const derby: Shoe = (n) => [
  { outline: OPENING, tone: -0.5, puff: -4, round: 10, lift: 0, plain: true },
  { outline: TONGUE, puff: 5, round: 7, lift: 0.2 },
  {
    outline:
      "M42 380C40 360 66 350 100 344C138 337 172 318 202 297C216 287 226 277 236 276C248 275 254 285 262 291C280 303 306 302 326 290C338 284 346 291 348 303C351 328 350 352 348 380Z",
    puff: 25,
    round: 30,
    folds: [fold([140, 336], [158, 368], 5, -2.4, 3)],
    trims: [
      "M112 342C130 350 136 364 134 380",
      "M116 341C134 349 140 364 138 380",
      "M264 294C262 322 252 350 238 380",
      "M268 297C266 325 256 352 242 380",
    ]
      .map((d) => n.stitch(d))
      .join(""),
  },
  {
    outline:
      "M168 318C190 304 212 288 236 276L264 292C258 318 238 338 208 352C190 346 176 334 168 318Z",
    puff: 3,
    round: 5,
    lift: 0.35,
    trims:
      n.stitch("M175 320C184 334 194 342 208 347C234 334 252 316 259 294") +
      laces([186, 312], [232, 280], 4, "#221811"),
  },
  {
    outline: "M36 380C80 386 200 386 350 380L352 391H44C36 388 33 384 36 380Z",
    colour: "#5a4030",
    plain: true,
    puff: 2.5,
    round: 4,
    lift: 0.25,
    trims:
      '<path d="M40 384C120 388 250 388 350 384" stroke="#d9b88a" stroke-width="1" stroke-dasharray="2.600 1.600" fill="none"/>',
  },
  {
    outline: "M272 391H352L350 408H278Z",
    colour: "#33251c",
    plain: true,
    puff: 2,
    round: 4,
    lift: 0.2,
  },
];

/**
 * The first piece is the inside, and its lower edge at y 320 lies behind the body. The seam and
 * the stitch on the body trace nearly the same closed loop, a few units apart. The strap comes
 * after them and hides the part it crosses; its slot is translucent black, so it darkens whatever
 * colour the strap has.
 */
const loafer: Shoe = (n) => [
  {
    outline: "M214 296C250 282 300 272 330 268L334 320H210Z",
    tone: -0.4,
    puff: -6,
    round: 14,
    lift: 0,
    plain: true,
  },
  {
    outline:
      "M52 366C46 342 72 326 108 318C142 310 166 296 190 288C206 284 220 294 232 302C268 310 304 288 328 268C338 264 342 276 344 296C346 326 346 350 344 376H60C54 374 53 370 52 366Z",
    puff: 27,
    round: 32,
    trims:
      n.seam(
        "M92 328C118 322 150 318 176 306C190 300 200 300 208 304C176 330 140 342 102 346C88 346 84 334 92 328Z",
        2,
        0.7,
      ) +
      n.stitch(
        "M88 330C116 324 150 316 178 303C194 296 206 300 212 306C178 334 140 346 100 350C82 348 78 336 88 330Z",
      ),
  },
  {
    outline:
      "M154 306C178 298 196 290 208 292C216 306 214 326 204 344C190 352 176 352 166 348C168 332 164 316 154 306Z",
    puff: 4,
    round: 6,
    lift: 0.35,
    trims: '<path d="M176 318L196 312L198 324L180 329Z" fill="#000" opacity=".45"/>',
  },
  {
    outline: "M50 372C80 380 180 380 346 376L348 386H54C48 382 47 376 50 372Z",
    colour: "#3c2c21",
    plain: true,
    puff: 2.5,
    round: 4,
    lift: 0.25,
  },
  {
    outline: "M280 386H348L346 402H284Z",
    colour: "#2c2019",
    plain: true,
    puff: 2,
    round: 4,
    lift: 0.2,
  },
];

/**
 * The inside runs from about y 145 down to 180, behind a body whose rim starts at 156, so a narrow
 * band of it shows. At the ankle two folds with depths of opposite sign, -5 and 4, lie side by
 * side, which gives the crease both a hollow and a ridge.
 */
const boot: Shoe = (n) => [
  {
    outline: "M236 150C262 142 318 142 340 150L340 180H236Z",
    tone: -0.4,
    puff: -4,
    round: 10,
    lift: 0,
    plain: true,
  },
  {
    outline:
      "M52 366C46 344 72 330 112 322C152 312 196 292 214 262C226 232 232 190 234 156C262 164 312 164 342 156C346 220 348 310 346 376H60C54 374 53 370 52 366Z",
    puff: 34,
    round: 38,
    crumple: 0.3,
    folds: [
      fold([214, 270], [290, 262], 8, -5, 6),
      fold([218, 250], [300, 236], 8, 4, 5),
      fold([126, 322], [152, 360], 6, -3, 3),
    ],
    trims: n.stitch("M240 168H342") + n.stitch("M116 322C130 335 134 356 130 376"),
  },
  {
    outline: "M262 160C258 200 258 250 272 288H310C318 250 318 200 312 160Z",
    colour: "#2b2724",
    plain: true,
    puff: 2,
    round: 4,
    lift: 0.25,
    // Takes x alone, so the ridges run straight down the panel, about 3.5 units apart (2π / 1.8).
    relief: (x) => 0.5 * Math.sin(x * 1.8),
  },
  {
    outline: "M50 372C80 380 180 380 348 376L350 388H54C48 384 47 376 50 372Z",
    colour: "#4a3526",
    plain: true,
    puff: 3,
    round: 4,
    lift: 0.25,
  },
  {
    outline: "M272 388H350L348 408H276Z",
    colour: "#2e211a",
    plain: true,
    puff: 2,
    round: 4,
    lift: 0.2,
  },
];

/**
 * The post under the back narrows from 36 units at the top to 10 at the ground. The sole strip is
 * drawn last because it follows the lower edge of the upper from the toe to (328, 304) and covers
 * the join with the post.
 */
const heel: Shoe = (n) => [
  {
    outline: "M196 306C240 290 290 262 322 236L332 270C300 310 240 336 190 340Z",
    tone: -0.35,
    puff: -5,
    round: 12,
    lift: 0,
    plain: true,
  },
  {
    outline:
      "M58 388C66 366 100 352 134 340C156 332 176 318 194 306C202 304 206 312 202 322C230 322 290 284 318 238C328 226 340 232 342 248C344 274 338 294 326 306C290 328 246 350 206 374C180 388 120 396 70 396C60 396 56 392 58 388Z",
    puff: 17,
    round: 20,
    trims: n.stitch("M196 312C200 324 196 330 188 336"),
  },
  {
    outline:
      "M320 292C332 286 338 276 342 262C344 306 342 352 338 398H328C326 360 324 320 306 306Z",
    puff: 5,
    round: 7,
    lift: 0.2,
  },
  {
    outline:
      "M58 392C110 398 170 394 206 376C250 352 292 328 328 304L326 310C290 336 246 360 208 384C176 400 110 402 62 399Z",
    colour: "#b08a66",
    plain: true,
    puff: 1.5,
    round: 3,
    lift: 0.15,
  },
];

/**
 * Takes no needle, as nothing on it is stitched; a function with fewer parameters still fits the
 * type. The footbed comes first and the straps stand on it. Each strap is one closed outline that
 * goes over the foot along its outer edge and returns along the inner one, which leaves the space
 * below it open.
 */
const sandal: Shoe = () => [
  {
    outline:
      "M54 380C90 366 180 372 230 366C280 360 320 350 346 356C354 366 352 384 346 396H62C52 394 50 386 54 380Z",
    colour: "#9a6a44",
    plain: true,
    puff: 9,
    round: 14,
    lift: 0.3,
  },
  {
    outline:
      "M96 374C104 336 130 316 160 310C186 318 200 342 204 370L172 371C166 352 158 344 148 342C136 346 128 358 126 373Z",
    puff: 7,
    round: 9,
    lift: 0.4,
  },
  {
    outline:
      "M214 370C222 330 250 300 288 290C318 296 338 320 342 356L320 355C314 332 302 318 284 316C262 322 246 342 240 367Z",
    puff: 7,
    round: 9,
    lift: 0.4,
    trims:
      '<g transform="translate(268 310)"><rect x="-8" y="-7" width="16" height="15" rx="2" fill="none" stroke="#c9a45c" stroke-width="3"/></g>',
  },
];

/**
 * The keys also make up ShoeName, so a new shoe needs an entry here before shoe() accepts its
 * name.
 */
const SHOES = { sneaker, runner, derby, loafer, boot, heel, sandal };
export type ShoeName = keyof typeof SHOES;

/**
 * Applies one move to the outline, the trims and both ends of each fold, while a fold's width,
 * depth and bend keep their values. It builds new pieces, because shoe() still draws the originals
 * after the copy. A relief reads absolute coordinates and would no longer line up with the moved
 * outline; it is dropped, so the rear shoe and the back view show neither the runner's grid nor
 * the boot's ridges.
 */
const moved = (pieces: Piece[], move: Move): Piece[] =>
  pieces.map((piece) => ({
    ...piece,
    outline: mapPath(piece.outline, move),
    trims: piece.trims && mapSvg(piece.trims, move),
    relief: undefined,
    folds: piece.folds?.map((f) => ({ ...f, from: move(...f.from), to: move(...f.to) })),
  }));

/** A pair, one behind the other; from behind a single shoe that looks the other way. */
export function shoe(name: ShoeName, n: Needle, view: View): Piece[] {
  const pieces = SHOES[name](n);
  // Mirroring takes x 52 to 348, so the toe points right. In a pair the rear shoe comes first, 7%
  // smaller and shifted right and up: (350, 378) goes to (379.5, 289.54). The first piece of the
  // near shoe gets a lift of 0.4 in place of its own, while the rear copy keeps the original
  // value.
  return view === "back"
    ? moved(pieces, (x, y) => [400 - x, y])
    : [
        ...moved(pieces, (x, y) => [x * 0.93 + 54, y * 0.93 - 62]),
        ...pieces.map((piece, i) => (i ? piece : { ...piece, lift: 0.4 })),
      ];
}
