import sharp from "sharp";
import { catalogue, type Product } from "../../catalogue/catalogue";
import { THREADS } from "../../catalogue/personal";
import { shade } from "../colours";
import { TOPS } from "../cuts/table";
import { monogramSpot, type Spot } from "../cuts/tops";
import { drawOnce } from "../store";
import { closeUpPicture, garmentPicture } from "../studio";
import { FACES, outlineOf } from "./letters";

export interface Design {
  productId: number;
  /** Nothing for the bare spot. */
  initials: string;
  pattern: number;
  /** A thread's name in lower case. */
  colour: string;
  /** "1" is the chest, "2" the cuff or the sleeve. */
  placement: string;
}

/** A close-up of the spot, or the whole garment. */
type Shot = "zoom" | "preview";

const threadOf = (colour: string) =>
  Object.entries(THREADS).find(([name]) => name.toLowerCase() === colour)?.[1];

/** A design ends up in a drawing and in a file's name: nothing passes that isn't known. */
export const isDesign = ({ productId, initials, pattern, colour, placement }: Design) =>
  catalogue.byId(productId)?.personal?.kind === "MONOGRAM" &&
  /^[A-Z0-9]{0,3}$/.test(initials) &&
  Object.hasOwn(FACES, pattern) &&
  !!threadOf(colour) &&
  ["1", "2"].includes(placement);

const fileOf = ({ productId, pattern, colour, placement, initials }: Design) =>
  `${productId}-${pattern}-${colour}-${placement}-${initials}.webp`;

/** Where this server has the picture of a design. */
export const monogramPath = (shot: Shot, design: Design) =>
  `/images/monogram/${shot}/${fileOf(design)}`;

export function designOfFile(file: string): Design | undefined {
  const [, id, pattern, colour = "", placement = "", initials = ""] =
    /^(\d+)-(\d+)-(\w+)-(\d)-(\w*)\.webp$/.exec(file) ?? [];
  const design = { productId: Number(id), pattern: Number(pattern), colour, placement, initials };
  return isDesign(design) ? design : undefined;
}

/** Satin stitch: slanted threads that lie on the cloth and throw a little shadow. */
function stitching({ initials, pattern, colour }: Design, { x, y, turn, room }: Spot) {
  if (!initials) return "";
  const thread = threadOf(colour) ?? "";
  const { d, left, width } = outlineOf(initials, pattern, 20);
  const size = Math.min(room / width, room / 54);
  const letters = (paint: string, more = "") =>
    `<path d="${d}" fill="${paint}" stroke="${paint}" stroke-width=".8" stroke-linejoin="round" ${more}/>`;
  return `<pattern id="satin" width="1.200" height="1.200" patternUnits="userSpaceOnUse" patternTransform="rotate(-32)"><rect width="2" height="2" fill="${thread}"/><path d="M0 .3H2" stroke="${shade(thread, 0.22)}" stroke-width=".35"/><path d="M0 .9H2" stroke="${shade(thread, -0.35)}" stroke-width=".3"/></pattern><g transform="translate(${x} ${y}) rotate(${turn}) scale(${size}) translate(${-left - width / 2} 10)">${letters("#000", 'opacity=".3" transform="translate(.5 .7)"')}${letters("url(#satin)")}</g>`;
}

function stitched(design: Design) {
  const { cut, cloth, colour } = catalogue.byId(design.productId) as Product;
  const spot = monogramSpot(TOPS[cut as keyof typeof TOPS], design.placement === "1");
  return { spot, garment: { cut, cloth, colour: colour.hex, art: stitching(design, spot) } };
}

/** The spot and what lies around it, `air` times as wide as the letters may be. */
function closeUp(design: Design, air: number, width: number) {
  const { spot, garment } = stitched(design);
  const side = spot.room * air;
  const frame = { x: spot.x - side / 2, y: spot.y - side / 2, width: side, height: side };
  return closeUpPicture({ ...garment, frame, width });
}

const WIDTH = 780;
const LENS = 380;
const disc = (paint: string) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${LENS}" height="${LENS}"><circle cx="${LENS / 2}" cy="${LENS / 2}" r="${LENS / 2 - 6}" ${paint}/></svg>`,
  );

/** On the whole garment the letters are tiny, so a lens shows them once more. */
async function withLens(design: Design) {
  const [whole, close] = await Promise.all([
    garmentPicture({ ...stitched(design).garment, view: "front", width: WIDTH }),
    closeUp(design, 1.45, LENS),
  ]);
  const lens = await sharp(close)
    .ensureAlpha()
    .composite([
      { input: disc('fill="#000"'), blend: "dest-in" },
      { input: disc('fill="none" stroke="#b9b4aa" stroke-width="12"') },
      { input: disc('fill="none" stroke="#fff" stroke-width="8"') },
    ])
    .png()
    .toBuffer();
  return sharp(whole)
    .composite([{ input: lens, left: 30, top: WIDTH * 1.5 - LENS - 70 }])
    .webp({ quality: 86 })
    .toBuffer();
}

export const monogramPicture = (shot: Shot, design: Design) =>
  shot === "zoom"
    ? closeUp(design, 3.4, 640)
    : drawOnce(`monogram-${fileOf(design)}`, () => withLens(design));

type Frame = [zoom: number, drop: number, aside?: number];
/** The app draws its plus marks at fixed places, so each cut is framed to lie under them: how much larger, lower and further left. */
const SHIRT: Frame = [1.32, 0.13, 0.08];
const FRAMING: Partial<Record<Product["cut"], Frame>> = {
  polo: [1.04, 0.1],
  tee: [1.04, 0.1],
  womenTee: [1.02, 0.11],
  womenShirt: [1.28, 0.13, 0.08],
};

export async function underMarks({ cut }: Product, picture: Buffer) {
  const [zoom, drop, aside = 0] = FRAMING[cut] ?? SHIRT;
  const { width, height } = await sharp(picture).metadata();
  const [wide, high, top] = [width * zoom, height * zoom, height * drop].map(Math.round) as [
    number,
    number,
    number,
  ];
  const larger = await sharp(picture)
    .resize(wide, high)
    .extend({ top, extendWith: "copy" })
    .png()
    .toBuffer();
  return sharp(larger)
    .extract({
      left: (wide - width + width * aside * 2) >> 1,
      top: (high - height) >> 1,
      width,
      height,
    })
    .webp({ quality: 86 })
    .toBuffer();
}

/** A font's name in its own letters, at the left of a strip of 170 by 25. */
export function fontSample(name: string, pattern: number) {
  const { d, left, width } = outlineOf(name, pattern, 13);
  const art = `<svg xmlns="http://www.w3.org/2000/svg" width="510" height="75" viewBox="0 0 170 25"><path transform="translate(3 18) scale(${Math.min(1, 162 / width)}) translate(${-left} 0)" d="${d}" fill="#1b1b1d"/></svg>`;
  return sharp(Buffer.from(art)).webp({ lossless: true }).toBuffer();
}
