/*
 * Turns the path of an icon or logo into a picture made from SVG text written in code. The path is
 * lower-cased and put through a chain of tests on its words, and the first test that fits decides
 * the drawing, so the order of the tests and of the entries within the tables matters. A name that
 * fits none still gets a tick, so a caller receives a picture rather than an error. The finished
 * SVG is sent as it is or rendered to WebP, depending on the path's ending.
 */
import sharp from "sharp";
import { BRAND_MARKS } from "../../app/assets/logos/brandMarks";
import { BRANDS, type BrandKey } from "../../app/config/brandKeys";
import { MOODS } from "./scenes/moods";
import { serviceIcon } from "./serviceIcons";

/**
 * Used only to recognise a brand in a file name, after lower-casing. The lettering that is drawn
 * comes from BRAND_MARKS, so a change here alters which names match and not how a logo looks.
 */
const NAMES: Record<BrandKey, string> = {
  bn: "BRENVIK",
  tlm: "TOLMERE",
  znr: "ZENNOR",
  dv: "Dravemont",
  nq: "NORQUAY",
  klv: "KELVO",
  ql: "quillan",
  gr: "GRAVELL",
};

/** Line drawings on a field of 48, by words of the file names that ask for them. */
const DRAWINGS: [RegExp, string][] = [
  [
    /happy/,
    '<circle cx="24" cy="24" r="18"/><path d="M15 28C18 35 30 35 33 28M17 19V20M31 19V20"/>',
  ],
  [
    /sad|error/,
    '<circle cx="24" cy="24" r="18"/><path d="M16 33C19 27 29 27 32 33M17 19V20M31 19V20"/>',
  ],
  [
    /tape|measure|size|fit/,
    '<path d="M6 18H42V30H6ZM12 18V23M18 18V25M24 18V23M30 18V25M36 18V23"/>',
  ],
  [/non-?return/, '<path d="M12 16H30A8 8 0 0 1 30 32H20M12 16L18 10M12 16L18 22M8 40L40 8"/>'],
  [
    /return|exh?ch?ange|exhange/,
    '<path d="M12 16H30A8 8 0 0 1 30 32H14M12 16L18 10M12 16L18 22"/>',
  ],
  [
    /scooter/,
    '<circle cx="11" cy="37" r="5"/><circle cx="37" cy="37" r="5"/><path d="M16 37H30C30 31 32 29 35 29M36 32L31 11H26M5 29H18C21 29 22 33 22 37M5 15H17V25H5Z"/>',
  ],
  [
    /ship|deliver|truck/,
    '<path d="M4 12H28V32H4ZM28 20H37L44 27V32H28"/><circle cx="13" cy="35" r="4"/><circle cx="36" cy="35" r="4"/>',
  ],
  [/secure|lock|payment/, '<path d="M10 21H38V41H10ZM16 21V15A8 8 0 0 1 32 15V21M24 29V34"/>'],
  [
    /price|tag|offer|coupon|voucher/,
    '<path d="M6 22L24 5H42V24L25 42Z"/><circle cx="33" cy="14" r="3"/>',
  ],
  [/bag|cart/, '<path d="M9 16H39L42 43H6ZM17 20V13A7 7 0 0 1 31 13V20"/>'],
  [
    /shirt|cloth|cotton|fabric/,
    '<path d="M17 7L5 14L10 23L14 21V42H34V21L38 23L43 14L31 7C29 13 19 13 17 7Z"/>',
  ],
  [
    /upload|image|photo|picture/,
    '<path d="M6 10H42V38H6ZM6 32L18 21L28 30L34 25L42 32"/><circle cx="33" cy="17" r="3"/>',
  ],
  [/chat|feedback/, '<path d="M7 9H41V33H23L13 42V33H7ZM15 18H33M15 25H27"/>'],
  [/breath|air|light/, '<path d="M5 18H30A6 6 0 1 0 24 12M5 26H37A6 6 0 1 1 31 32M5 34H20"/>'],
  [
    /colou?r|dye/,
    '<path d="M24 5C32 16 37 22 37 30A13 13 0 0 1 11 30C11 22 16 16 24 5ZM18 31A6 6 0 0 0 24 37"/>',
  ],
  [/care|wash|easy/, '<path d="M5 14L10 40H38L43 14M7 20C13 15 17 25 24 20C31 15 35 25 41 20"/>'],
  [/hand|finish|craft|built|last/, '<path d="M8 40L30 18M26 8L40 22L34 28L20 14Z"/>'],
];
/**
 * The last resort when no entry of DRAWINGS fits the name.
 */
const TICK = '<circle cx="24" cy="24" r="18"/><path d="M15 25L22 32L34 17"/>';

/** The steps of a custom shirt and of custom jeans, by how their files' names begin. */
const STEP_ICONS: [RegExp, string][] = [
  [/colour?box/, '<path d="M24 12C29 19 32 23 32 28A8 8 0 0 1 16 28C16 23 19 19 24 12Z"/>'],
  [/collor/, '<path d="M17 14H31L36 21L30 30L24 23L18 30L12 21ZM17 14L24 23L31 14M24 23V37"/>'],
  [/size/, '<path d="M11 19H37V29H11ZM16 19V23M21 19V25M27 19V23M32 19V25"/>'],
  [/fit/, '<path d="M20 13L11 18L14 24L17 23V36H31V23L34 24L37 18L28 13C27 17 21 17 20 13Z"/>'],
  [/pattern/, '<path d="M14 14H34V34H14ZM14 24L24 14L34 24L24 34Z"/>'],
];

/**
 * The rim takes the disc's own colour unless one is given, so only pale discs need to pass it. The
 * art inherits ink and line width from the group, but a shape may set its own, as the bold tick
 * does with a stroke width of 4.
 */
const onDisc = (art: string, ground: string, ink: string, rim = ground) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><circle cx="24" cy="24" r="23" fill="${ground}" stroke="${rim}"/><g fill="none" stroke="${ink}" stroke-width="1.800" stroke-linecap="round" stroke-linejoin="round">${art}</g></svg>`;

/**
 * Expects a lower-cased name and gives undefined for one that it does not know, which lets the
 * caller go on to its other tests.
 */
function customisingIcon(name: string) {
  if (name.includes("zoom-icon")) {
    const lens = '<circle cx="22" cy="22" r="9"/><path d="M29 29L36 36M18 22H26M22 18V26"/>';
    return onDisc(lens, "#fff", "#282828", "#ccc");
  }
  if (name.includes("bntickmark")) {
    return onDisc('<path d="M14 25L21 32L34 17" stroke-width="4"/>', "#ffdf49", "#282828");
  }
  // The empty list stands in for a failed match, so step falls back to its default and finds no
  // drawing. A hyphen ends the word: "shirt-fit-icon-active" gives the step "fit" and the state
  // "active".
  const [, step = "", state] = /(\w+)-icon-(active|completed)/.exec(name) ?? [];
  const art = STEP_ICONS.find(([word]) => word.test(step))?.[1];
  if (!art) return undefined;
  // Art is found only if the expression above matched, so the state here is either active or
  // completed. Active steps are grey on white, completed ones white on black.
  return state === "active" ? onDisc(art, "#fff", "#707070", "#999") : onDisc(art, "#111", "#fff");
}

/**
 * Each entry holds the word to look for, the colour of the text and the text itself.
 */
const CARDS: [RegExp, string, string][] = [
  [/visa/i, "#1a3c8c", "VISA"],
  [/master/i, "#1d1d1f", "Master"],
  [/rupay/i, "#0b5c3c", "RuPay"],
  [/phonepe/i, "#5b2a8a", "PhonePe"],
  [/paytm/i, "#0a4f9c", "Paytm"],
  [/gpay/i, "#3c4043", "GPay"],
  [/card_type_default/i, "#6b7280", "CARD"],
  [/bhim/i, "#d9691a", "BHIM"],
  [/voucher-provider/i, "#7a5a1b", "Giftwell"],
];

/**
 * The keys are file names without their ending, as found under "banklogos/", and the values are
 * the grounds of the signs.
 */
const BANKS: Record<string, string> = {
  hdfc: "#004c8f",
  icici: "#ae282e",
  sbi: "#1a73b8",
  kotak: "#d8232a",
  axis: "#97144d",
  default: "#555555",
};

/** A bank's sign, which is small wherever it shows. */
function bankSign(bank: string) {
  const initial = bank === "default" ? "₹" : bank.charAt(0).toUpperCase();
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><rect width="48" height="48" rx="10" fill="${BANKS[bank]}"/><text x="24" y="36" text-anchor="middle" font-size="34" font-weight="700" font-family="sans-serif" fill="#fff">${initial}</text></svg>`;
}

/** Outline of a body with the lines along which it is measured. */
const figure = (child: boolean) => {
  // Both figures are 120 wide. The body is drawn for a height of 306, and a child's is squeezed
  // only vertically, by 192 / 306 or about 0.63, then moved down by 8. The measuring lines go
  // through the same sum, so they stay on the same parts of the body: the one at 84 lands at about
  // 60.7 for a child.
  const [w, h] = child ? [120, 192] : [120, 306];
  const s = h / 306;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}"><g fill="#e9e4dc" stroke="#8a8378" stroke-width="1.200"><ellipse cx="60" cy="${22 * s + 4}" rx="${child ? 15 : 13}" ry="${child ? 17 : 17}"/><path transform="translate(0 ${child ? 8 : 0}) scale(1 ${s})" d="M52 42H68V52C84 56 92 62 94 78L102 150L94 152L84 96C82 120 86 140 86 166L80 296H64L60 180L56 296H40L34 166C34 140 38 120 36 96L26 152L18 150L26 78C28 62 36 56 52 52Z"/></g><g stroke="#c0392b" stroke-width="1" stroke-dasharray="3 2">${[84, 122, 160].map((y) => `<path d="M28 ${y * s + (child ? 8 : 0)}H92"/>`).join("")}</g></svg>`;
};

/**
 * The heel ends at y 180 and the longest toe at y 12. The wall and toe lines in STEPS are drawn at
 * those heights, so the sole cannot be moved without them.
 */
const SOLE =
  '<path d="M96 180C78 180 72 168 74 150C77 128 66 112 64 88C62 62 78 40 100 38C126 36 142 56 140 84C138 108 124 122 124 148C124 168 114 180 96 180Z"/><ellipse cx="76" cy="27" rx="12" ry="14"/><ellipse cx="98" cy="22" rx="8" ry="10"/><ellipse cx="115" cy="26" rx="7" ry="9"/><ellipse cx="129" cy="34" rx="6" ry="8"/><ellipse cx="140" cy="46" rx="6" ry="7"/>';

/** How a foot is measured, step by step; each one adds to the drawing. */
const STEPS: [caption: string, marks: string][] = [
  ["Put your heel against a wall", '<path d="M40 180H200"/>'],
  ["Mark your longest toe", '<path d="M40 180H200M40 12H200"/>'],
  [
    "Measure from wall to mark",
    '<path d="M40 180H200M40 12H200M180 14V178M175 22L180 13L185 22M175 170L180 179L185 170"/>',
  ],
  ["Take the longer foot", '<path d="M170 96L184 112L210 78"/>'],
];
/**
 * Each step takes a strip of 240, starting at 8, 248, 488 and 728. The height of 960 is four such
 * strips, so another step needs a taller viewBox.
 */
const FOOT = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 960">${STEPS.map(
  ([caption, marks], at) =>
    `<g transform="translate(0 ${at * 240 + 8})" stroke-width="1.5"><g fill="#e9e4dc" stroke="#8a8378">${SOLE}</g><g fill="none" stroke="#c0392b">${marks}</g><text x="120" y="208" text-anchor="middle" font-family="sans-serif" font-size="13" fill="#282828">${at + 1}. ${caption}</text></g>`,
).join("")}</svg>`;

/**
 * A key counts only when no letter touches it; otherwise "gr" would be found inside "background".
 * Digits, dots, hyphens and underscores all count as borders. The full names are tried only after
 * no key has fitted, and they may stand anywhere in the name.
 */
const brandIn = (name: string): BrandKey | undefined =>
  BRANDS.find((key) => new RegExp(`(^|[^a-z])${key}([^a-z]|$)`).test(name)) ??
  BRANDS.find((key) => name.includes(NAMES[key].toLowerCase()));

/** The brand's name as it writes it, for a light ground unless it is all white. */
function mark(brand: BrandKey, isWhite: boolean): string {
  const [width, height, shapes] = BRAND_MARKS[brand];
  // Parts stored as exactly "#fff" would vanish on a light ground, so they take the brand's ink,
  // while other colours stay. A shape without a colour counts as white and is treated the same
  // way.
  const dark = (color: string) => (color === "#fff" ? MOODS[brand].ink : color);
  const paths = shapes.map(
    ([path, color = "#fff"]) => `<path d="${path}" fill="${isWhite ? "#fff" : dark(color)}"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${paths.join("")}</svg>`;
}

/** Red leather with its seam, in a square of 48. */
const BALL =
  '<circle cx="24" cy="24" r="21" fill="#b3202a"/><ellipse cx="16" cy="14" rx="7" ry="4" fill="#fff" opacity=".25" transform="rotate(-35 16 14)"/><g fill="none" stroke="#f6ead2" stroke-width="1.6"><path d="M36 7C33 22 24 34 10 39"/><path d="M32 5C29 19 21 30 7 35M40 11C36 25 28 37 14 42" stroke-dasharray="2 2.5"/></g>';
/** A ball between two rules. Its frame cuts off the ends. */
const BREAKER = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1163 40"><path d="M0 20H545" stroke="#00734a" stroke-width="3"/><path d="M618 20H1163" stroke="#c9252c" stroke-width="3"/><g transform="translate(561.5) scale(.833)">${BALL}</g></svg>`;
const TIER_COLOURS = { silver: "#9aa3ad", gold: "#c99a2e", platinum: "#4a5880" };

const medal = (colour: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><circle cx="24" cy="24" r="24" fill="${colour}"/><path d="M16 14H32L38 21L24 37L10 21ZM10 21H38M20 14L18 21L24 37L30 21L28 14" fill="none" stroke="#fff" stroke-width="2" stroke-linejoin="round"/></svg>`;

function drawing(path: string): string {
  const name = path.toLowerCase();
  const service = serviceIcon(name);
  if (service) return service;
  const customising = customisingIcon(name);
  if (customising) return customising;
  // Must come before the test for "ball", since a name with both words is meant to give the
  // divider, which has the ball in its middle.
  if (name.includes("breaker")) return BREAKER;
  if (name.includes("ball"))
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">${BALL}</svg>`;
  const tier = Object.entries(TIER_COLOURS).find(([word]) => name.includes(`tier-${word}`));
  if (tier) return medal(tier[1]);
  if (name.includes("howtomeasure")) return FOOT;
  if (name.includes("sizechart")) return figure(name.includes("kids"));
  // Brands are looked for only in logos, QR codes and icons whose whole name is two or three
  // characters, such as "icons/bn.png". Without this limit, a brand's key in the name of an
  // ordinary icon would turn it into a logo.
  const brand = /logo|qrcode|icons\/\w{2,3}\./.test(name) ? brandIn(name) : undefined;
  if (brand) return mark(brand, /white|qrcode/.test(name));
  const bank = /banklogos\/(\w+)/.exec(name)?.[1] ?? "";
  // Checks own keys only, so a word such as "constructor", which plain objects inherit, is not
  // taken for a bank. It also ensures that bankSign finds a colour.
  if (Object.hasOwn(BANKS, bank)) return bankSign(bank);
  const card = CARDS.find(([word]) => word.test(name));
  if (card) {
    // Texts of more than six characters are set smaller to fit the card: "PhonePe" with seven gets
    // 13, "Master" with six gets 16.
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 72 46"><rect x="1" y="1" width="70" height="44" rx="6" fill="#fff" stroke="#d4d5d9"/><text x="36" y="29" text-anchor="middle" font-size="${card[2].length > 6 ? 13 : 16}" font-weight="700" font-family="sans-serif" fill="${card[1]}">${card[2]}</text></svg>`;
  }
  // Narrow words stand before wider ones in the table: "non-return" would otherwise be caught by
  // "return".
  const art = DRAWINGS.find(([word]) => word.test(name))?.[1] ?? TICK;
  const ink = name.includes("white") ? "#ffffff" : "#282828";
  // An icon that the app lays on a disc is drawn smaller, clear of the rim.
  const field = name.includes("disc") ? "-16 -16 80 80" : "0 0 48 48";
  // The wider field shows 80 units instead of 48, so the same art fills 60 percent of the picture
  // and stays centred.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${field}"><g fill="none" stroke="${ink}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${art}</g></svg>`;
}

/** An icon or logo: a vector where the name asks for one, else a picture without ground. */
export async function icon(
  path: string,
  width: number,
): Promise<{ type: string; data: string | Buffer }> {
  const art = drawing(path);
  // The width is not used for vectors, which scale wherever they are shown.
  if (path.toLowerCase().endsWith(".svg")) return { type: "image/svg+xml", data: art };
  // At a density of 300 instead of the usual 72, a drawing of 48 units is first rendered about 200
  // pixels wide, which keeps its lines sharp when it is resized. Only the width is set, so the
  // height follows the drawing's proportions.
  const data = await sharp(Buffer.from(art), { density: 300 }).resize(width).webp().toBuffer();
  return { type: "image/webp", data };
}
