// The icons of the help pages and of a scanned garment's services: line drawings on a field of 48.

const PHONE =
  '<path d="M10 6H18L22 16L17 20C19 25 23 29 28 31L32 26L42 30V38C42 41 39 42 37 42C20 41 7 28 6 11C6 8 8 6 10 6Z"/>';
const STAR =
  '<circle cx="24" cy="24" r="19"/><path d="M24 13L27.500 20.500L35 21.500L29.500 27L31 34.500L24 30.500L17 34.500L18.500 27L13 21.500L20.500 20.500Z"/>';
const SCISSORS =
  '<circle cx="12" cy="13" r="6"/><circle cx="12" cy="35" r="6"/><path d="M17 17L43 38M17 31L43 10"/>';
const BOTH_WAYS = '<path d="M7 16H41L33 8M41 32H7L15 40"/>';
const BUBBLE = '<path d="M7 9H41V33H23L13 42V33H7ZM15 18H33M15 25H27"/>';

const HELP: Record<string, string> = {
  call: PHONE,
  mail: '<path d="M5 11H43V37H5ZM5 12L24 27L43 12"/>',
  grievance: '<path d="M24 5L41 11V23C41 33 33 40 24 43C15 40 7 33 7 23V11ZM24 15V26M24 32V33"/>',
  store: '<path d="M5 19L9 7H39L43 19ZM8 19V41H40V19M19 41V28H29V41"/>',
  feedback: BUBBLE,
  delivery:
    '<path d="M24 5L42 14V34L24 43L6 34V14ZM6 14L24 23L42 14M24 23V43M15 9.500L33 18.500"/>',
  returns: BOTH_WAYS,
  payment: '<path d="M5 11H43V37H5ZM5 19H43M11 30H20"/>',
  points: STAR,
};

/** They stand on a dark bar. */
const TILES: Record<string, string> = {
  productdetailscare: '<path d="M5 14L10 40H38L43 14M7 21C13 16 17 26 24 21C31 16 35 26 41 21"/>',
  productdetails: '<path d="M11 5H37V43H11ZM17 15H31M17 23H31M17 31H26"/>',
  similaritems: '<path d="M6 14H28V42H6ZM18 14V6H42V34H28"/>',
  loyalty: STAR,
  alterations: SCISSORS,
  returnexchanges: BOTH_WAYS,
  reachtous: PHONE,
  followus:
    '<circle cx="11" cy="24" r="6"/><circle cx="36" cy="10" r="6"/><circle cx="36" cy="38" r="6"/><path d="M16 21L31 13M16 27L31 35"/>',
  feedback: BUBBLE,
  scan_overlay_close: '<path d="M11 11L37 37M37 11L11 37"/>',
  openoverlayimage:
    '<path d="M6 16H42V24H6ZM9 24V42H39V24M24 16V42M24 16C12 16 12 5 18 6C22 7 24 16 24 16C36 16 36 5 30 6C26 7 24 16 24 16"/>',
};

/**
 * Looked up after TILES has no such name, and drawn dark with a thin line instead of light.
 */
const SHEETS: Record<string, string> = { alterationspopup: SCISSORS, returnexchange: BOTH_WAYS };

const LIGHT = "#ffffff";
const DARK = "#282828";

/**
 * Missing art is handed back as undefined rather than wrapped in an empty picture; serviceIcon
 * relies on this to try a second table and to report an unknown name.
 */
function drawn(art: string | undefined, ink: string, { margin = 0, stroke = 2 } = {}) {
  // The margin widens the field on all sides and so makes the icon smaller within it: 14 gives
  // "-14 -14 76 76", with the drawing in the middle 48.
  const field = [-margin, -margin, 48 + 2 * margin, 48 + 2 * margin].join(" ");
  return (
    art &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${field}"><g fill="none" stroke="${ink}" stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round">${art}</g></svg>`
  );
}

/** `path` is in small letters. */
export function serviceIcon(path: string) {
  // "help/white-call.png" gives folder "help", white "white-" and name "call". Only the last
  // folder counts and the ending is optional. Without a match the name is empty and the others are
  // undefined, so no branch below is taken.
  const [, folder, white, name = ""] = /(\w+)\/(white-)?(\w+)(\.png)?$/.exec(path) ?? [];
  // Tested before the folder, so this name works in whichever folder it stands.
  if (name === "ymchatbotimage") return drawn(BUBBLE, LIGHT, { margin: 16, stroke: 3 });
  if (folder === "help") return drawn(HELP[name], white ? LIGHT : DARK, { margin: 14 });
  // A name in neither table, like any other folder, yields undefined. The white prefix has no
  // effect here.
  if (folder === "qrcode")
    return drawn(TILES[name], LIGHT, { stroke: 2.5 }) ?? drawn(SHEETS[name], DARK, { stroke: 1 });
}
