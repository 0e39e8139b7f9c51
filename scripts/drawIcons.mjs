// Draws the apps' icons and marks anew after a change of logos or colours: node --import tsx scripts/drawIcons.mjs
import sharp from "sharp";
import { EMBLEMS, MAKER_INITIAL } from "../app/assets/logos/emblems.ts";
import { ICON_COLORS } from "../assets/iconColors.ts";

/** The mark's part of what a phone shows; phones cut icons to circles and rounded squares. */
const SHARE = 0.74;
/** Android shows the inner 72 of 108 points, the rest is for its movements. */
const ANDROID_VIEW = 72 / 108;

/** The mark alone, without empty edges, and the radius of the circle around it. */
async function drawMark(parts, colors) {
  const paths = parts.map((path, part) => `<path d="${path}" fill="${colors[part]}"/>`);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="2400" height="2400">${paths.join("")}</svg>`;
  const { data, info } = await sharp(Buffer.from(svg))
    .trim({ threshold: 0 })
    .raw()
    .toBuffer({ resolveWithObject: true });
  let radius = 0;
  for (let at = 0; at < info.width * info.height; at++) {
    if (!data[at * 4 + 3]) continue;
    const [x, y] = [at % info.width, Math.floor(at / info.width)];
    radius = Math.max(radius, Math.hypot(x - info.width / 2, y - info.height / 2));
  }
  return { data, info, radius };
}

async function draw(file, { data, info, radius }, size, share, background) {
  const width = Math.round((info.width * size * share) / (2 * radius));
  const mark = await sharp(data, { raw: info }).resize({ width }).png().toBuffer();
  const picture = sharp({ create: { width: size, height: size, channels: 4, background } });
  await picture
    .composite([{ input: mark }])
    .png({ palette: true })
    .toFile(file);
}

for (const [build, [ground, ...colors]] of Object.entries(ICON_COLORS)) {
  const mark = await drawMark(EMBLEMS[build] ?? [MAKER_INITIAL], colors);
  await draw(`assets/icons/${build}.png`, mark, 1024, SHARE, ground);
  await draw(`assets/marks/${build}.png`, mark, 1152, SHARE * ANDROID_VIEW, "transparent");
}
