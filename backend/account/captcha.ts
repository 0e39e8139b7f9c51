/*
 * Draws the digits of TEXT as a slightly distorted PNG and later checks an answer against them.
 * newCaptcha remembers the id it hands out, and isCaptchaRight accepts a text only together with
 * such an id. The ids are held in memory, so they don't outlive the process.
 */
import { randomUUID } from "node:crypto";
import sharp from "sharp";

/**
 * STROKES holds one path for each of these digits, in the same order; changing one without the
 * other makes the picture show something else than what is compared.
 */
const TEXT = "1234";
/** The digits as strokes in a box of 30 by 50: a machine without fonts draws them too. */
const STROKES = [
  "M6 14 L17 3 L17 47",
  "M4 12 C6 0 27 0 26 15 C25 26 10 33 4 46 L28 46",
  "M5 7 C14 -2 28 4 25 14 C23 22 13 22 12 23 C14 22 28 24 27 35 C25 49 9 50 3 41",
  "M21 48 L21 3 L3 33 L29 33",
];

/**
 * A whole number from -most to most, so random(4) shifts by at most 4 either way.
 */
const random = (most: number) => Math.round((Math.random() * 2 - 1) * most);

function drawing() {
  const digits = STROKES.map((path, at) => {
    // The boxes start 40 apart, at 22, 62, 102 and 142, and are 30 wide, so a shift of 4 keeps
    // neighbours apart and the last within the width of 200. Each digit turns around 15 25, the
    // middle of its box.
    const place = `translate(${22 + at * 40 + random(4)} ${14 + random(5)}) rotate(${random(14)} 15 25)`;
    return `<path d="${path}" transform="${place}" stroke="#2b2f3a" stroke-width="5"/>`;
  });
  const scratches = Array.from({ length: 5 }, () => {
    const bend = `C60 ${40 + random(50)} 130 ${40 + random(50)} 200 ${40 + random(35)}`;
    return `<path d="M0 ${40 + random(35)} ${bend}" stroke="#8b93a7" stroke-width="1.5"/>`;
  });
  // The order is the order of painting: background, scratches, then the digits on top, so that the
  // scratches never cover a digit.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="80" fill="none"
    stroke-linecap="round" stroke-linejoin="round">
    <rect width="200" height="80" fill="#eef0f4"/>${scratches.join("")}${digits.join("")}</svg>`;
}

const asked = new Set<string>();

export async function newCaptcha() {
  const requestId = randomUUID();
  asked.add(requestId);
  // The density is twice sharp's default of 72 for SVG, so the picture has 400 by 160 pixels and
  // stays sharp on dense screens.
  const picture = await sharp(Buffer.from(drawing()), { density: 144 }).png().toBuffer();
  return { requestId, image: `data:image/png;base64,${picture.toString("base64")}` };
}

/** Whoever asks for another one-time password sends no text: the picture was read before. */
export const isCaptchaRight = (requestId: unknown, text: unknown) =>
  text === "" || (asked.has(String(requestId)) && text === TEXT);
