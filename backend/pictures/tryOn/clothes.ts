import sharp from "sharp";
import { bottom } from "../cuts/bottoms";
import { CUTS, TOPS } from "../cuts/table";
import { type TopSpec, top } from "../cuts/tops";
import { needle } from "../drawing";
import { drawPieces, type Garment } from "../garmentPicture";
import { armOf, type Build, type Side, stanceOf, waistLine } from "./figure";

/** Tight, as recommended, loose. */
export type Ease = -1 | 0 | 1;

export interface WornOptions extends Garment {
  build: Build;
  ease: Ease;
  side: Side;
}

/** The part of the canvas that the picture of a worn garment covers. */
export const WORN = { x: -60, y: 40, width: 520, height: 720 };

export const isWearable = (cut: string) => cut === "bra" || Object.hasOwn(TOPS, cut);

function fittedTop(usual: TopSpec, build: Build, ease: Ease): TopSpec {
  const room = [1, 6, 15][ease + 1] ?? 0;
  const { length, stand } = armOf(build);
  const { sleeve } = usual;
  const chest = build.chest + room;
  const shoulder = build.shoulder + ease * 3;
  const isLong = !!sleeve && sleeve.length > 150;
  return {
    ...usual,
    shoulder,
    chest,
    waist: Math.max(build.waist + room, chest - 14 + ease * 8),
    hem: Math.max(build.hip, build.waist) + room + 2,
    bottom: build.crotch - (usual.hemline === "tail" ? 52 : 36) + ease * 17,
    sleeve: sleeve && {
      ...sleeve,
      length: isLong ? length - 4 + ease * 11 : length * 0.3 + ease * 10,
      end: isLong ? 15 + ease * 1.5 : 20 * build.limb + 4 + ease * 2,
      stand: isLong ? stand - ease * 0.7 : stand + 1,
    },
  };
}

/** The garment's pieces, and where `WORN` lies on the canvas that they are cut on. */
function tailor({ cut, colour, build, ease, side }: WornOptions) {
  const n = needle(colour);
  if (cut === "trousers") {
    const band = waistLine(build) + 14;
    const pieces = bottom(
      {
        seed: 11,
        band: "belted",
        crease: true,
        crumple: 0.3,
        waist: Math.min(build.waist, build.hip),
        hip: build.hip - 2,
        knee: 26 * build.limb + ease * 5,
        hem: 20 + ease * 5,
        rise: build.crotch - band,
        length: build.floor - 42 - band + ease * 11,
        stance: stanceOf(build),
      },
      n,
      side,
    );
    return { pieces, frame: { ...WORN, y: WORN.y - band + 62 } };
  }
  if (cut === "bra") {
    const zoom = 120 / (build.chest + 2 + ease * 3);
    const frame = {
      x: 200 + (WORN.x - 200) * zoom,
      y: 105 + (WORN.y - 88) * zoom,
      width: WORN.width * zoom,
      height: WORN.height * zoom,
    };
    return { pieces: CUTS.bra(n, side), frame };
  }
  const pieces = top(fittedTop(TOPS[cut as keyof typeof TOPS], build, ease), n, side);
  // The first piece of a front is the inside of the collar, where the neck now is.
  return { pieces: side === "front" ? pieces.slice(1) : pieces, frame: WORN };
}

/** A garment cut to a body, as PNG without ground. */
export async function drawWorn(worn: WornOptions) {
  const { pieces, frame } = tailor(worn);
  const view = JSON.stringify([worn.build, worn.ease, worn.side]);
  const { input, raw } = await drawPieces(
    pieces,
    { ...worn, view, isWhole: true },
    frame,
    WORN.width * 1.25,
  );
  return sharp(input, { raw }).png({ compressionLevel: 3 }).toBuffer();
}
