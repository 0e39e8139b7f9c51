import sharp from "sharp";
import { CLOTHS, type Cloth, type ClothName, patternOf } from "./cloths";
import { CUTS, type CutName } from "./cuts/table";
import { flatPicture, needle, type Piece } from "./drawing";
import { lightUp } from "./lighting";
import { drift, flatten, mapPath, mapSvg } from "./outline";
import { type Frame, type Relief, reliefOf } from "./relief";

export type PictureView = "front" | "back" | "neck" | "hem" | "cloth";

export interface Garment {
  cut: CutName;
  cloth: ClothName;
  /** Six hexadecimal digits after "#". */
  colour: string;
  /** SVG that is stitched or painted on it. */
  art?: string;
}

const RATIO = 1.5;

function boundsOf(pieces: Piece[]): Frame {
  const points = pieces.flatMap(({ outline, bare }) => (bare ? [] : flatten(outline).flat()));
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

/** The garment's pieces as they hang: never quite straight, and each cut in its own way. */
function hang(cut: CutName, colour: string, side: "front" | "back"): Piece[] {
  const move = drift(cut.length + cut.charCodeAt(1), 1.1);
  return CUTS[cut](needle(colour), side).map((piece) => ({
    ...piece,
    outline: mapPath(piece.outline, move),
    form: piece.form && mapPath(piece.form, move),
    trims: piece.trims && mapSvg(piece.trims, move),
  }));
}

/** Where a garment lies on its canvas. */
export const extentOf = ({ cut, colour }: Garment) => boundsOf(hang(cut, colour, "front"));

/** The whole garment with air around it, or a closer look at a part of it. */
function frameOf(pieces: Piece[], view: PictureView): Frame {
  const { x, y, width: w, height: h } = boundsOf(pieces);
  const width = Math.max(w / 0.84, h / 0.84 / RATIO);
  if (view === "front" || view === "back") {
    return { x: x + (w - width) / 2, y: y + (h - width * RATIO) / 2, width, height: width * RATIO };
  }
  const close = { width: width * 0.46, height: width * 0.46 * RATIO };
  return view === "neck"
    ? { ...close, x: x + w / 2 - close.width * 0.42, y: y - close.height * 0.06 }
    : { ...close, x: x + w - close.width * 0.9, y: y + h - close.height * 0.86 };
}

const widen = ({ x, y, width, height }: Frame, by: number): Frame => ({
  x: x - by,
  y: y - by,
  width: width + 2 * by,
  height: height + 2 * by,
});

const reliefs = new Map<string, Relief>();
const KEPT = 24;

/** Folds are the same in every colour and size, and take longer than all the rest. */
function reliefFor(key: string, pieces: Piece[], close?: Frame): Relief {
  const known = reliefs.get(key);
  reliefs.delete(key);
  const whole = widen(boundsOf(pieces), 40);
  const solid = pieces.filter(({ bare }) => !bare);
  const relief =
    known ??
    (close ? reliefOf(solid, widen(close, 6), 500 / close.width) : reliefOf(solid, whole, 1.2));
  reliefs.set(key, relief);
  const oldest = reliefs.keys().next().value;
  if (reliefs.size > KEPT && oldest) reliefs.delete(oldest);
  return relief;
}

/** Pieces in cloth and light, as raw RGBA. `view` names their shape: equal names share their folds. */
export async function drawPieces(
  pieces: Piece[],
  {
    cut,
    cloth,
    colour,
    art,
    view,
    isWhole = view === "front" || view === "back",
  }: Garment & { view: string; isWhole?: boolean },
  frame: Frame,
  width: number,
) {
  const kind: Cloth = CLOTHS[cloth];
  const height = Math.round((width * frame.height) / frame.width);
  const pattern = patternOf(kind, colour);
  const adorned = art
    ? pieces.map((piece) => (piece.bare ? piece : { ...piece, trims: (piece.trims ?? "") + art }))
    : pieces;
  const flat = await sharp(Buffer.from(flatPicture(adorned, { colour, pattern, frame, width })))
    .resize(width, height, { fit: "fill" })
    .ensureAlpha()
    .raw()
    .toBuffer();
  const close = isWhole ? undefined : frame;
  const relief = reliefFor(`${cut} ${view}`, pieces, close);
  const finish = { ...kind, colour, patterned: !!pattern };
  const data = lightUp(flat, width, height, frame, relief, finish);
  return { input: data, raw: { width, height, channels: 4 as const } };
}

/** A garment without ground, as raw RGBA with its shadow, and where it lies on the canvas. */
export async function cutOut(garment: Garment, pixelsPerUnit: number) {
  const pieces = hang(garment.cut, garment.colour, "front");
  const { x, y, width, height } = boundsOf(pieces);
  const frame = { x: x - 24, y: y - 16, width: width + 56, height: height + 56 };
  const pixels = Math.max(8, Math.round(frame.width * pixelsPerUnit));
  return { frame, picture: await drawPieces(pieces, { ...garment, view: "front" }, frame, pixels) };
}

const ground = (width: number, height: number) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><linearGradient id="g" x2="0" y2="1"><stop stop-color="#f6f5f3"/><stop offset=".7" stop-color="#f1f0ed"/><stop offset="1" stop-color="#e9e7e3"/></linearGradient><rect width="${width}" height="${height}" fill="url(#g)"/></svg>`,
  );

const onGround = (picture: Awaited<ReturnType<typeof drawPieces>>) =>
  sharp(ground(picture.raw.width, picture.raw.height))
    .composite([picture])
    .webp({ quality: 82, effort: 3 })
    .toBuffer();

export interface GarmentOptions extends Garment {
  view: PictureView;
  width: number;
}

/** A product picture, two units wide and three high, as WebP. */
export async function drawGarment({ cut, cloth, colour, art, view, width }: GarmentOptions) {
  const shown = view === "cloth" ? "swatch" : cut;
  const pieces = hang(shown, colour, view === "back" ? "back" : "front");
  const frame = view === "cloth" ? { x: 0, y: 0, width: 200, height: 300 } : frameOf(pieces, view);
  const picture = await drawPieces(pieces, { cut: shown, cloth, colour, art, view }, frame, width);
  return onGround(picture);
}

export interface CloseUpOptions extends Garment {
  frame: Frame;
  width: number;
}

/** Any part of a garment's front, as WebP. */
export async function drawCloseUp({ frame, width, ...garment }: CloseUpOptions) {
  const pieces = hang(garment.cut, garment.colour, "front");
  return onGround(
    await drawPieces(pieces, { ...garment, view: JSON.stringify(frame) }, frame, width),
  );
}
