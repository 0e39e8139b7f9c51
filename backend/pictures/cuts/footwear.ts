import type { Needle, Piece } from "../drawing";
import { mapPath, mapSvg, type Move } from "../outline";
import { fold, type View } from "./sewing";

/** One shoe seen from its side, toe to the left, its sole on the line 400. */
type Shoe = (n: Needle) => Piece[];

const laces = (points: [number, number, number, number][], tint: string) =>
  points
    .map(([a, b, c, d]) => `<path d="M${a} ${b}L${c} ${d}" stroke="#000" stroke-opacity=".3" stroke-width="4.600" stroke-linecap="round"/><path d="M${a} ${b - 1}L${c} ${d - 1}" stroke="${tint}" stroke-width="3.400" stroke-linecap="round"/>`)
    .join("");

const sneaker: Shoe = (n) => [
  { outline: "M288 262C300 252 322 250 334 258L338 300H284Z", tone: -0.35, puff: -4, round: 10, lift: 0, plain: true },
  {
    outline: "M62 352C58 330 84 318 118 310C154 300 184 272 210 244C222 236 238 238 246 250C262 268 286 272 306 264C324 256 340 258 344 274C350 304 352 334 350 366H66C62 364 62 358 62 352Z",
    puff: 26, round: 34, crumple: 0.15,
    folds: [fold([118, 312], [150, 352], 6, -3, 3), fold([134, 304], [166, 346], 6, 3, 3), fold([316, 264], [312, 330], 10, -4, 3)],
    trims: n.stitch("M250 254C244 290 226 330 190 364") + n.stitch("M246 252C240 288 222 328 186 364") + n.stitch("M296 270C290 300 292 336 296 366"),
  },
  { outline: "M62 352C58 330 84 318 116 310C130 322 136 346 132 366H66C62 364 62 358 62 352Z", puff: 9, round: 18, lift: 0.2, tone: 0.06, plain: true, trims: n.stitch("M112 312C126 324 131 346 128 366") },
  { outline: "M206 248C214 236 236 234 248 250C236 288 212 326 176 346L148 318C172 302 190 272 206 248Z", puff: 3, round: 6, lift: 0.25, tone: -0.05, plain: true, trims: laces([[168, 318, 190, 338], [180, 304, 204, 326], [192, 288, 217, 310], [203, 270, 230, 292], [213, 254, 240, 272]], "#f4f3ef") },
  { outline: "M316 262C330 254 342 260 344 274L348 318C336 314 324 312 312 314Z", puff: 5, round: 8, lift: 0.25, colour: "#c9ccd0", plain: true },
  { outline: "M60 360C70 368 90 366 120 366H352C356 376 356 388 350 396C330 402 100 402 74 398C60 392 56 374 60 360Z", colour: "#f3f2ee", plain: true, puff: 7, round: 12, lift: 0.25, trims: '<path d="M62 384H354" stroke="#000" stroke-opacity=".16" stroke-width="1.200"/>' },
];

const runner: Shoe = (n) => [
  { outline: "M286 258C298 248 322 246 336 254L338 300H282Z", tone: -0.35, puff: -4, round: 10, lift: 0, plain: true },
  {
    outline: "M58 346C64 322 96 316 126 306C160 294 186 268 208 246C220 238 236 240 244 250C262 266 288 270 306 260C326 250 344 250 350 266C352 300 350 330 350 360H64C56 358 56 352 58 346Z",
    puff: 26, round: 34, relief: (x, y) => 0.25 * Math.sin(x * 1.3) * Math.sin(y * 1.3),
    folds: [fold([120, 310], [152, 346], 6, -3, 3)],
  },
  { outline: "M186 356C206 318 238 298 268 292L300 268C306 262 296 300 304 356Z", puff: 3, round: 5, lift: 0.3, tone: -0.3, plain: true, trims: n.stitch("M194 354C212 320 240 302 270 296") },
  { outline: "M58 346C62 328 82 322 104 316C116 328 120 344 118 360H64C56 358 56 352 58 346Z", puff: 5, round: 8, lift: 0.3, tone: -0.25, plain: true },
  { outline: "M206 250C214 240 234 238 246 252C234 286 214 318 182 338L152 312C174 298 192 274 206 250Z", puff: 3, round: 6, lift: 0.2, plain: true, tone: 0.12, trims: laces([[170, 312, 192, 330], [184, 296, 208, 316], [196, 278, 222, 298], [207, 260, 234, 278]], "#ffffff") },
  { outline: "M54 356C80 350 110 354 150 354C220 354 280 344 350 342C362 352 366 376 358 390C340 398 280 394 230 398C170 402 100 402 74 394C54 386 48 368 54 356Z", colour: "#f5f4f1", plain: true, puff: 12, round: 16, lift: 0.3, trims: '<path d="M62 376C140 384 240 366 360 370" stroke="#e0552f" stroke-width="4" fill="none"/>' },
  { outline: "M64 392C110 400 180 402 230 398C280 394 330 396 354 392L350 400C300 406 110 408 76 402Z", colour: "#3a3b3f", plain: true, puff: 2, round: 3, lift: 0.2 },
];

const derby: Shoe = (n) => [
  { outline: "M270 268C286 258 316 256 332 264L334 306H266Z", tone: -0.4, puff: -4, round: 10, lift: 0, plain: true },
  {
    outline: "M52 366C46 344 70 330 110 322C148 314 176 296 204 274C220 262 234 262 246 270C270 282 304 272 326 264C338 262 342 274 344 294C346 326 346 350 344 376H60C54 374 53 370 52 366Z",
    puff: 28, round: 34, folds: [fold([124, 322], [146, 360], 5, -2, 3)],
    trims: n.stitch("M256 276C248 310 236 340 220 376") + n.stitch("M112 324C126 336 130 356 126 376") + n.stitch("M116 322C130 335 134 356 130 376"),
  },
  { outline: "M204 276C222 262 240 264 252 274C242 306 226 332 206 352C194 344 180 332 172 314C186 302 194 290 204 276Z", puff: 3, round: 5, lift: 0.35, trims: n.stitch("M206 280C222 268 238 269 248 277C238 306 224 329 206 347") + laces([[188, 316, 208, 334], [198, 302, 220, 320], [209, 288, 232, 304]], "#231a14") },
  { outline: "M50 372C80 380 180 380 346 376L348 386H54C48 382 47 376 50 372Z", colour: "#5a4030", plain: true, puff: 2.5, round: 4, lift: 0.25, trims: '<path d="M52 377H346" stroke="#d9b88a" stroke-width=".800" stroke-dasharray="2.500 1.500"/>' },
  { outline: "M274 386H348L346 404H278Z", colour: "#33251c", plain: true, puff: 2, round: 4, lift: 0.2 },
];

const loafer: Shoe = (n) => [
  { outline: "M214 296C250 282 300 272 330 268L334 320H210Z", tone: -0.4, puff: -6, round: 14, lift: 0, plain: true },
  {
    outline: "M52 366C46 342 72 326 108 318C142 310 166 296 190 288C206 284 220 294 232 302C268 310 304 288 328 268C338 264 342 276 344 296C346 326 346 350 344 376H60C54 374 53 370 52 366Z",
    puff: 27, round: 32,
    trims: n.seam("M92 328C118 322 150 318 176 306C190 300 200 300 208 304C176 330 140 342 102 346C88 346 84 334 92 328Z", 2, 0.7) + n.stitch("M88 330C116 324 150 316 178 303C194 296 206 300 212 306C178 334 140 346 100 350C82 348 78 336 88 330Z"),
  },
  { outline: "M154 306C178 298 196 290 208 292C216 306 214 326 204 344C190 352 176 352 166 348C168 332 164 316 154 306Z", puff: 4, round: 6, lift: 0.35, trims: '<path d="M176 318L196 312L198 324L180 329Z" fill="#000" opacity=".45"/>' },
  { outline: "M50 372C80 380 180 380 346 376L348 386H54C48 382 47 376 50 372Z", colour: "#3c2c21", plain: true, puff: 2.5, round: 4, lift: 0.25 },
  { outline: "M280 386H348L346 402H284Z", colour: "#2c2019", plain: true, puff: 2, round: 4, lift: 0.2 },
];

const boot: Shoe = (n) => [
  { outline: "M236 150C262 142 318 142 340 150L340 180H236Z", tone: -0.4, puff: -4, round: 10, lift: 0, plain: true },
  {
    outline: "M52 366C46 344 72 330 112 322C152 312 196 292 214 262C226 232 232 190 234 156C262 164 312 164 342 156C346 220 348 310 346 376H60C54 374 53 370 52 366Z",
    puff: 34, round: 38, crumple: 0.3,
    folds: [fold([214, 270], [290, 262], 8, -5, 6), fold([218, 250], [300, 236], 8, 4, 5), fold([126, 322], [152, 360], 6, -3, 3)],
    trims: n.stitch("M240 168H342") + n.stitch("M116 322C130 335 134 356 130 376"),
  },
  { outline: "M262 160C258 200 258 250 272 288H310C318 250 318 200 312 160Z", colour: "#2b2724", plain: true, puff: 2, round: 4, lift: 0.25, relief: (x) => 0.5 * Math.sin(x * 1.8) },
  { outline: "M50 372C80 380 180 380 348 376L350 388H54C48 384 47 376 50 372Z", colour: "#4a3526", plain: true, puff: 3, round: 4, lift: 0.25 },
  { outline: "M272 388H350L348 408H276Z", colour: "#2e211a", plain: true, puff: 2, round: 4, lift: 0.2 },
];

const heel: Shoe = (n) => [
  { outline: "M196 306C240 290 290 262 322 236L332 270C300 310 240 336 190 340Z", tone: -0.35, puff: -5, round: 12, lift: 0, plain: true },
  {
    outline: "M58 388C66 366 100 352 134 340C156 332 176 318 194 306C202 304 206 312 202 322C230 322 290 284 318 238C328 226 340 232 342 248C344 274 338 294 326 306C290 328 246 350 206 374C180 388 120 396 70 396C60 396 56 392 58 388Z",
    puff: 17, round: 20, trims: n.stitch("M196 312C200 324 196 330 188 336"),
  },
  { outline: "M320 292C332 286 338 276 342 262C344 306 342 352 338 398H328C326 360 324 320 306 306Z", puff: 5, round: 7, lift: 0.2 },
  { outline: "M58 392C110 398 170 394 206 376C250 352 292 328 328 304L326 310C290 336 246 360 208 384C176 400 110 402 62 399Z", colour: "#b08a66", plain: true, puff: 1.5, round: 3, lift: 0.15 },
];

const sandal: Shoe = () => [
  { outline: "M54 380C90 366 180 372 230 366C280 360 320 350 346 356C354 366 352 384 346 396H62C52 394 50 386 54 380Z", colour: "#9a6a44", plain: true, puff: 9, round: 14, lift: 0.3 },
  { outline: "M96 374C104 336 130 316 160 310C186 318 200 342 204 370L172 371C166 352 158 344 148 342C136 346 128 358 126 373Z", puff: 7, round: 9, lift: 0.4 },
  { outline: "M214 370C222 330 250 300 288 290C318 296 338 320 342 356L320 355C314 332 302 318 284 316C262 322 246 342 240 367Z", puff: 7, round: 9, lift: 0.4, trims: '<g transform="translate(268 310)"><rect x="-8" y="-7" width="16" height="15" rx="2" fill="none" stroke="#c9a45c" stroke-width="3"/></g>' },
];

const SHOES = { sneaker, runner, derby, loafer, boot, heel, sandal };
export type ShoeName = keyof typeof SHOES;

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
  return view === "back"
    ? moved(pieces, (x, y) => [400 - x, y])
    : [...moved(pieces, (x, y) => [x * 0.93 + 54, y * 0.93 - 62]), ...pieces.map((piece, i) => (i ? piece : { ...piece, lift: 0.4 }))];
}
