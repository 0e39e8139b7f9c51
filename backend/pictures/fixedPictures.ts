import sharp from "sharp";
import { svg } from "./svg";

const PEN = 'fill="none" stroke-linecap="round" stroke-linejoin="round"';

/** Pictures that the app names itself, by their path. */
const FIXED: Record<string, string> = {
  // A pale weave, for black text. It is large enough to be shown unscaled.
  "background.png": svg(
    { width: 1400, height: 2200 },
    '<pattern id="weave" width="8" height="8" patternUnits="userSpaceOnUse"><path d="M0 0h8v8H0z" fill="#f4f0e8"/><path d="M0 8L8 0" stroke="#ebe5d8"/></pattern><path d="M0 0h1400v2200H0z" fill="url(#weave)"/>',
  ),
  // A button on a product's picture.
  "Icons/tryon_icon.png": svg(
    { width: 165, height: 165 },
    `<circle cx="82" cy="85" r="69" opacity=".12"/><circle cx="82" cy="82" r="67" fill="#fff"/><path d="M71 45a11 11 0 1 1 11 11v8L48 86h68L82 64" ${PEN} stroke="#ff3f6c" stroke-width="5"/><text x="82" y="118" text-anchor="middle" font-family="sans-serif" font-size="23" font-weight="700" fill="#282c3f">TRY ON</text>`,
  ),
  // For Quillan's "page not found": a T-shirt with a question mark.
  "media/QL-404-1.png": svg(
    { width: 450, height: 600 },
    `<ellipse cx="225" cy="560" rx="150" ry="16" fill="#eee"/><g ${PEN} stroke="#1d1d1b" stroke-width="10"><path d="M195 75a30 30 0 1 1 30 30v35l-65 35h130l-65-35"/><path d="M160 170L30 240l45 90 50-22v212h200V308l50 22 45-90-130-70c-15 50-115 50-130 0z" fill="#ff6a13"/></g><path d="M180 320c0-60 92-60 92 0 0 40-47 40-47 85m0 48v2" ${PEN} stroke="#fff" stroke-width="22"/>`,
  ),
  // For Zennor's: the number 404, with a sad face for the 0.
  "media/404_ZNR.png": svg(
    { width: 720, height: 210 },
    `<g ${PEN} stroke="#111" stroke-width="26"><path d="M190 190V20L70 140h160M610 190V20L490 140h160"/></g><circle cx="360" cy="105" r="92" fill="#ffd400"/><path d="M328 76v14M392 76v14M320 148q40-40 80 0" ${PEN} stroke="#111" stroke-width="14"/>`,
  ),
};

export const fixedPicture = (path: string) =>
  Object.hasOwn(FIXED, path) &&
  sharp(Buffer.from(FIXED[path] ?? ""))
    .webp()
    .toBuffer();
