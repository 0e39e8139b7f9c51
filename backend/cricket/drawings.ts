/*
 * Draws the pictures of a cricket campaign as SVG text and serves them by file name. Small pieces
 * such as bat, ball and lettering are nested into larger ones while the module loads, so each
 * constant must stand above those that use it. Names ending in .svg are sent as text, and the rest
 * are turned into WebP on each request, although their names end in .png.
 */
import { Hono } from "hono";
import sharp from "sharp";
import { svg } from "../pictures/svg";

const times = (count: number, draw: (at: number) => string) =>
  Array.from({ length: count }, (_, at) => draw(at)).join("");

/** From 0 to 1, without a pattern that shows, and the same at every start. */
const scatter = (seed: number) => Math.abs(Math.sin(seed * 12.9898) * 43758.5453) % 1;

/** Mown in stripes, and dark enough for white text. */
const GRASS =
  times(
    10,
    (at) =>
      `<rect y="${at * 80}" width="390" height="80" fill="${at % 2 ? "#1c6526" : "#23722c"}"/>`,
  ) +
  times(2600, (at) => {
    // The different offsets give each blade three separate seeds, so place and lean do not move
    // together. The roots reach down to 810, below the edge at 800, so that the tips also cover
    // the last strip of grass.
    const [x, y, lean] = [
      scatter(at + 1) * 390,
      scatter(at + 0.3) * 810,
      scatter(at + 0.6) * 6 - 3,
    ];
    return `<path d="M${x.toFixed(1)} ${y.toFixed(1)}l${lean.toFixed(1)} -8" stroke="${at % 2 ? "#0f4a19" : "#43943f"}" opacity=".45"/>`;
  });

/**
 * The sign of way turns the box: -1 draws it upwards from the line, 1 downwards. With 270 and 580
 * the boxes end at 244 and 606, inside the strip that runs from 235 to 615.
 */
const crease = (y: number, way: number) =>
  `<path d="M135 ${y}H255M160 ${y}v${way * 26}H230V${y}" fill="none" stroke="#fff" stroke-width="1.5" opacity=".3"/>`;
const PITCH = `${GRASS}<rect x="145" y="235" width="100" height="380" fill="#8a7c45" opacity=".5"/>${crease(270, -1)}${crease(580, 1)}`;

/** Lying, its grip at the origin. */
const BAT =
  '<g fill="none" stroke="#fff" stroke-width="2.5" stroke-linejoin="round"><rect y="-5" width="62" height="10" rx="4"/><path d="M12 -5l5 10M24 -5l5 10M36 -5l5 10M48 -5l5 10"/><path d="M62 -5Q70 -17 80 -17H182Q192 0 182 17H80Q70 17 62 5Z" fill="#fff" fill-opacity=".18"/><path d="M66 -4L104 0L66 4M104 0H176"/></g>';

/**
 * The ball is drawn with a radius of 20, so size is the radius wanted: 13 scales it by 0.65, seam
 * included.
 */
const ball = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 20})"><circle r="20" fill="#c9252c"/><g fill="none" stroke="#fff" stroke-width="1.2"><path d="M12 -16Q7 6 -14 14"/><path d="M8 -18Q3 3 -17 10M15 -13Q11 9 -10 17" stroke-dasharray="2 2"/></g></g>`;

/**
 * Centred on 195, half of the width of 390. The text goes in as markup, so & and < would have to
 * be written as entities.
 */
const words = (y: number, size: number, text: string, fill = "#fff") =>
  `<text x="195" y="${y}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${size}" fill="${fill}">${text}</text>`;

const CREST = `<g transform="translate(140 112) rotate(-42) scale(.68)">${BAT}</g><g transform="translate(250 112) rotate(-138) scale(.68)">${BAT}</g>${ball(195, 20, 13)}`;
/**
 * Used alone as logoAndHeading.svg and again inside win-big.png, so a change shows in both.
 */
const HEADING = `${CREST}${words(152, 32, "HALVIK LEAGUE")}${words(182, 19, "PREDICT AND WIN BIG", "#f3d675")}`;

const WIN_BIG = `${GRASS}<rect x="20" y="250" width="350" height="470" rx="175" fill="#0b3d16" fill-opacity=".7" stroke="#fff" stroke-width="2"/><g transform="translate(0 30)">${HEADING}</g>${words(430, 150, "6", "#f3d675")}${ball(268, 330, 20)}${words(490, 24, "HOW MANY SIXES")}${words(522, 24, "TOMORROW?")}${words(556, 14, "Call it right and win a season's kit.")}<rect x="120" y="590" width="150" height="46" rx="6" fill="#c9252c"/>${words(619, 17, "PLAY NOW")}`;

const DRAWINGS = new Map([
  ["grass.png", svg({ width: 390, height: 800 }, GRASS)],
  ["background-pitch-mobile.png", svg({ width: 390, height: 800 }, PITCH)],
  ["win-big.png", svg({ width: 390, height: 794 }, WIN_BIG)],
  ["logoAndHeading.svg", svg({ width: 390, height: 195 }, HEADING)],
  [
    "bat-left-white.svg",
    svg(
      { width: 200, height: 100 },
      `<g transform="translate(-6 76) rotate(-14)">${BAT}</g>${ball(172, 78, 11)}`,
    ),
  ],
  [
    "bat-right-white.svg",
    svg(
      { width: 180, height: 150 },
      `<g transform="translate(186 22) rotate(148)">${BAT}</g>${ball(36, 52, 11)}`,
    ),
  ],
]);

/** The campaign's own files in the brands' folder. Its balls are among the icons. */
export const cricketDrawings = new Hono().get(
  "/img/app/brands/mallora/NQ_Cricket/:file",
  async (c, next) => {
    const { file } = c.req.param();
    // Names outside the map go on to later handlers, before the cache header of seven days is set.
    const art = DRAWINGS.get(file);
    if (!art) return next();
    c.header("Cache-Control", "public, max-age=604800");
    if (file.endsWith(".svg")) return c.body(art, 200, { "Content-Type": "image/svg+xml" });
    // A density of 144 is twice the 72 that sharp assumes, which doubles the pixels each way and
    // keeps lines sharp on dense screens.
    const picture = await sharp(Buffer.from(art), { density: 144 }).webp().toBuffer();
    return c.body(new Uint8Array(picture), 200, { "Content-Type": "image/webp" });
  },
);
