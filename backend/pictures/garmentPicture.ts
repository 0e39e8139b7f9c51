import sharp from "sharp";
import { CLOTHS, type Cloth, type ClothName, patternOf } from "./cloths";
import { CUTS, type CutName } from "./cuts/table";
import { flatPicture, needle, type Piece } from "./drawing";
import { lightUp } from "./lighting";
import { flatten } from "./outline";
import { type Frame, type Relief, reliefOf } from "./relief";
import { drawOnce } from "./store";

export type PictureView = "front" | "back" | "neck" | "hem" | "cloth";

export interface Garment {
  cut: CutName;
  cloth: ClothName;
  /** Six hexadecimal digits after "#". */
  colour: string;
}

const RATIO = 1.5;

function boundsOf(pieces: Piece[]): Frame {
  const points = pieces.flatMap(({ outline, bare }) => (bare ? [] : flatten(outline).flat()));
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

/** Where a garment lies on its canvas. */
export const extentOf = ({ cut, colour }: Garment) => boundsOf(CUTS[cut](needle(colour), "front"));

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

const reliefs = new Map<string, Relief>();

/** Folds are the same in every colour, and take longer than all the rest. */
function reliefFor(key: string, pieces: Piece[], frame: Frame, scale: number): Relief {
  const relief = reliefs.get(key) ?? reliefOf(pieces.filter(({ bare }) => !bare), frame, scale);
  reliefs.delete(key);
  reliefs.set(key, relief);
  const oldest = reliefs.keys().next().value;
  if (reliefs.size > 24 && oldest) reliefs.delete(oldest);
  return relief;
}

async function draw(pieces: Piece[], key: string, frame: Frame, width: number, look: Garment) {
  const { cloth, colour } = look;
  const kind: Cloth = CLOTHS[cloth];
  const height = Math.round((width * frame.height) / frame.width);
  const pattern = patternOf(kind, colour);
  const flat = await sharp(Buffer.from(flatPicture(pieces, { colour, pattern, frame, width })))
    .resize(width, height, { fit: "fill" })
    .ensureAlpha()
    .raw()
    .toBuffer();
  const relief = reliefFor(key, pieces, frame, 500 / frame.width);
  const data = lightUp(flat, width, height, relief, { ...kind, colour, patterned: !!pattern });
  return { input: data, raw: { width, height, channels: 4 as const } };
}

/** A garment without ground, as raw RGBA with its shadow, and where it lies on the canvas. */
export async function cutOut(garment: Garment, pixelsPerUnit: number) {
  const pieces = CUTS[garment.cut](needle(garment.colour), "front");
  const { x, y, width, height } = boundsOf(pieces);
  const frame = { x: x - 24, y: y - 16, width: width + 56, height: height + 56 };
  const pixels = Math.max(8, Math.round(frame.width * pixelsPerUnit));
  return { frame, picture: await draw(pieces, garment.cut, frame, pixels, garment) };
}

const ground = (width: number, height: number) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><linearGradient id="g" x2="0" y2="1"><stop stop-color="#f6f5f3"/><stop offset=".7" stop-color="#f1f0ed"/><stop offset="1" stop-color="#e9e7e3"/></linearGradient><rect width="${width}" height="${height}" fill="url(#g)"/></svg>`,
  );

/** A product picture, two units wide and three high, as WebP. */
export function garmentPicture({
  view,
  width,
  ...garment
}: Garment & { view: PictureView; width: number }): Promise<Buffer> {
  const { cut, cloth, colour } = garment;
  return drawOnce(`${cut}-${cloth}-${colour.slice(1)}-${view}-${width}.webp`, async () => {
    const shown = view === "cloth" ? "swatch" : cut;
    const pieces = CUTS[shown](needle(colour), view === "back" ? "back" : "front");
    const frame = view === "cloth" ? { x: 0, y: 0, width: 200, height: 300 } : frameOf(pieces, view);
    const picture = await draw(pieces, `${shown} ${view}`, frame, width, garment);
    return sharp(ground(width, Math.round(width * RATIO)))
      .composite([picture])
      .webp({ quality: 82 })
      .toBuffer();
  });
}
