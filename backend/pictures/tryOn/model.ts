/*
 * Composes the try-on pictures: a person or dress form in its clothes, the shadow under the feet,
 * and thumbnails of garments and faces. Art is collected as SVG text, with the garments embedded
 * as PNG, and sharp turns it into pixels. Most results go through drawOnce, so their names have to
 * tell apart all that changes the picture; face thumbnails are drawn on each call.
 */
import sharp from "sharp";
import { drawOnce } from "../store";
import { digest, wornPicture } from "../studio";
import { svg } from "../svg";
import { WORN, type WornOptions } from "./clothes";
import {
  atHead,
  type Build,
  crownOf,
  dressForm,
  type Face,
  head,
  LINEN,
  limbs,
  type Side,
} from "./figure";

const [WIDTH, HEIGHT] = [620, 1150];
/** How far down its picture a model's feet are. */
const FEET = 0.86;
/** Where the picture belongs on the screen, in percent of its height. */
export const PLACE = { height: 80, margin: 20 };

export const svgOf = (viewBox: string, width: number, height: number, art: string) =>
  Buffer.from(svg({ width, height }, art, viewBox));

/** With few colours, to be small: the app keeps these pictures. */
export const smallPng = (picture: Buffer) =>
  sharp(picture).png({ palette: true, effort: 7 }).toBuffer();

export interface ModelOptions {
  build: Build;
  face: Face;
  /** From the outermost in. */
  clothes: Omit<WornOptions, "build" | "side">[];
  isDressForm: boolean;
}

export function modelPicture(model: ModelOptions, side: Side) {
  // The digest covers the build, face and clothes; the side isn't part of the model and has to be
  // added.
  return drawOnce(`model-${digest(model)}-${side}.png`, async () => {
    const { build, face, clothes, isDressForm } = model;
    const layers = await Promise.all(
      clothes.map((garment) => wornPicture({ ...garment, build, side })),
    );
    // Later SVG elements cover earlier ones, so the list is turned to start with the innermost
    // garment. Promise.all has kept the order of clothes, whichever was drawn first.
    const worn = layers
      .reverse()
      .map(
        (layer) =>
          `<image x="${WORN.x}" y="${WORN.y}" width="${WORN.width}" height="${WORN.height}" href="data:image/png;base64,${layer.toString("base64")}"/>`,
      );
    const { behind, over } = head(isDressForm ? { ...face, skin: LINEN } : face, side);
    const body = isDressForm ? dressForm(build) : limbs(build, face.skin, side);
    // With the crown at -49, the floor at 800 and a share of 0.8, the view is 1061 high. It starts
    // at about -113, which puts the floor at 86 percent of the height.
    const tall = (build.floor - crownOf(build)) / build.share;
    const wide = (tall * WIDTH) / HEIGHT;
    const viewBox = `${200 - wide / 2} ${build.floor - tall * FEET} ${wide} ${tall}`;
    const art = atHead(build, behind) + body + worn.join("") + atHead(build, over);
    return smallPng(svgOf(viewBox, WIDTH, HEIGHT, art));
  });
}

/** As large as the screen, and dark only under the feet. */
export const shadowPicture = () =>
  drawOnce("model-shadow.png", () => {
    // In percent of the screen: 20 + 80 * 0.86 - 0.6 puts the shadow's centre at 88.2, just above
    // the soles.
    const art = `<radialGradient id="g"><stop stop-opacity=".45"/><stop offset="1" stop-opacity="0"/></radialGradient><ellipse cx="51" cy="${PLACE.margin + PLACE.height * FEET - 0.6}" rx="26" ry="2.200" fill="url(#g)"/>`;
    return sharp(svgOf("0 0 100 100", 400, 400, art))
      .png()
      .toBuffer();
  });

export const garmentThumb = (worn: WornOptions) =>
  drawOnce(`worn-thumb-${digest(worn)}.png`, async () =>
    sharp(await wornPicture(worn))
      .trim()
      .resize(120, 120, { fit: "inside" })
      .png()
      .toBuffer(),
  );

/** The model's head and neck, or a closer look at its mouth. */
export function faceThumb(face: Face, isMouth: boolean) {
  const { behind, over } = head(face, "front");
  const neck = `<path d="M-20 30V62Q-24 72 -70 82V100H70V82Q24 72 20 62V30Z" fill="${face.skin}"/><path d="M-20 30V50Q0 66 20 50V30Z" opacity=".14"/>`;
  const art = `<rect x="-99" y="-99" width="198" height="198" fill="#f6f4f0"/>${behind}${neck}${over}`;
  // The close view spans 6 to 50 in the head's own units and so ends at the chin.
  return sharp(svgOf(isMouth ? "-22 6 44 44" : "-86 -90 172 172", 200, 200, art))
    .png()
    .toBuffer();
}
