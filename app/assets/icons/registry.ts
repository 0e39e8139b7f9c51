/** Path data on a 24 × 24 grid: lines of one width, and shapes filled in the same colour. */
export type Drawing = { line?: string; fill?: string };

/**
 * One string may hold several separate strokes, each begun by a capital M, which sets an absolute
 * point. That is why rows can append strokes to a shared shape without regard to where it ended.
 * Very short strokes serve as dots, such as the "M12 17v.2" in the warning sign.
 */
const line = (path: string): Drawing => ({ line: path });
/**
 * Holes depend on direction, since SVG by default fills by the nonzero rule. In the map marker the
 * outer edge runs clockwise (sweep flag 1) and the inner circle the other way (sweep flag 0),
 * which leaves the middle open. With both in one direction the hole would fill up.
 */
const fill = (path: string): Drawing => ({ fill: path });

/**
 * A circle of radius 9 around 12,12. It takes two half arcs, from 12,3 down to 12,21 and back,
 * because SVG leaves out an arc that ends where it began. Rows append their inner strokes straight
 * after the closing z, so those strokes must begin with a capital M and stay between 3 and 21 to
 * lie inside.
 */
const RING = "M12 3a9 9 0 1 1 0 18 9 9 0 0 1 0-18z";
/**
 * Mirrored about x = 12: the curves run from the tip at 12,20.5 to 3,9.1, over two arcs that meet
 * at 12,7.1, to 21,9.1 and back. The filled heart uses it as line and fill at once, so that it is
 * exactly as large as the empty one and nothing jumps when one replaces the other.
 */
const HEART =
  "M12 20.5C6 16.4 3 12.8 3 9.1a4.7 4.7 0 0 1 9-2 4.7 4.7 0 0 1 9 2c0 3.7-3 7.3-9 11.4z";
/**
 * Ten corners, five outer and five inner, mirrored about x = 12. Path numbers may run together:
 * "6.1.8" is 6.1 and then .8, which leads from 14.7,8.8 to the right-hand point at 20.8,9.6. The
 * absolute L12 17 sets the lower inner corner in the middle, whatever the relative steps before it
 * add up to.
 */
const STAR = "M12 3.2l2.7 5.6 6.1.8-4.5 4.2 1.1 6.1L12 17l-5.4 2.9 1.1-6.1-4.5-4.2 6.1-.8L12 3.2z";
/**
 * Its straight left edge runs along x = 7.5 from y = 10.5 to 20. The cuff that both helpful icons
 * add ends on that same edge, so the two must be moved together. In the filled icon only this part
 * is filled, and the cuff stays a line.
 */
const THUMB =
  "M7.5 10.5L11 3.5c1.7 0 2.6 1.1 2.3 2.7L12.7 9.5H19a1.8 1.8 0 0 1 1.8 2.2l-1.4 6.6A2.1 2.1 0 0 1 17.3 20H7.5v-9.5z";
/**
 * The cloth alone, 12 wide and 9 high, with its upper left corner at 6,4.5. The pole is a stroke
 * of its own from that corner down to y = 21. It stays a line in the filled icon too, so that it
 * doesn't vanish along with the outline.
 */
const FLAG = "M6 4.5c4-2 7 2 12 0v9c-5 2-8-2-12 0v-9z";
/**
 * Lies between x = 4 and 12 and is mirrored about y = 12. The right half of the grid stays free
 * for what tells the two sound icons apart: waves from x = 15.5 on, or a small cross from 16 to
 * 21.
 */
const SPEAKER = "M4 9.5v5h3.5l4.5 4v-13l-4.5 4H4z";

/**
 * Two keys share this one drawing. A path holds no colour, so the key that speaks of white draws
 * just the same as the other. IC_FORWARD is its mirror image, written out by hand, so a change
 * here needs the same change there.
 */
const back = line("M20 12H4M10 6l-6 6 6 6");
/**
 * Shared by three keys, IC_CHECKBOX among them, so a change shows under all three. The tick is a
 * drawing of its own, IC_TICK.
 */
const cross = line("M6 6l12 12M18 6L6 18");
/**
 * The same stroke as the level bar of the plus, so that the bar keeps its place when a plus turns
 * into a minus.
 */
const minus = line("M5 12h14");
/**
 * Both bars are 14 long and cross at 12,12. The plain key and the filter key share the drawing.
 * The plus inside a ring has shorter bars of 8 and is written out in its own row.
 */
const plus = line("M12 5v14M5 12h14");

/** All icons, drawn alike. A new one is a row here. */
export const iconRegistry = {
  // Moving about
  BACK_ARROW_WHITE: back,
  IC_BACK: back,
  IC_FORWARD: line("M4 12h16M14 6l6 6-6 6"),
  IC_NEXT_LARGE: line("M9 5l7 7-7 7"),
  IC_PREVIOUS_LARGE: line("M15 5l-7 7 7 7"),
  IC_UP: line("M5 15.5l7-7 7 7"),
  IC_DOWN: line("M5 8.5l7 7 7-7"),
  IC_CROSS: cross,
  IC_PDP_CROSS: cross,
  IC_CHECKBOX: cross,
  IC_HAMBURGER: line("M4 6.5h16M4 12h16M4 17.5h10"),
  IC_HOME: line("M4 10.5L12 4l8 6.5V20h-5.5v-6h-5v6H4v-9.5z"),
  IC_CATEGORIES: line("M4 4h6.5v6.5H4zM13.5 4H20v6.5h-6.5zM4 13.5h6.5V20H4zM13.5 13.5H20V20h-6.5z"),
  IC_EXPLORE: line(`${RING}M15.8 8.2l-2.2 5.4-5.4 2.2 2.2-5.4 5.4-2.2z`),
  IC_BRANDS: line("M4 4h7.5l8.5 8.5-7.5 7.5L4 11.5V4zM8 7.9v.2"),
  IC_STORIES: { line: "M7 4h10v16H7zM4 7v10M20 7v10", fill: "M10.5 9v6l4.5-3-4.5-3z" },
  IC_BLOG: line("M4 5h13v14H6a2 2 0 0 1-2-2V5zM17 9h3v8a2 2 0 0 1-2 2M7 9h7M7 12.5h7M7 16h4"),
  IC_LOOKBOOK: line(
    "M12 6.5C10 5 7 4.5 4 5v13c3-.5 6 0 8 1.5 2-1.5 5-2 8-1.5V5c-3-.5-6 0-8 1.5zM12 6.5v13",
  ),
  IC_LINK_OUT: line("M10 5H5v14h14v-5M14 4h6v6M20 4l-9 9"),

  // Finding
  IC_SEARCH: line("M10.8 4a6.8 6.8 0 1 1 0 13.6 6.8 6.8 0 0 1 0-13.6zM15.8 15.8L20.5 20.5"),
  IC_VOICE: line(
    "M12 3a3 3 0 0 1 3 3v5a3 3 0 0 1-6 0V6a3 3 0 0 1 3-3zM5.5 11a6.5 6.5 0 0 0 13 0M12 17.5V21M9 21h6",
  ),
  IC_FILTER: line(
    "M4 7h8.8M17.2 7H20M4 17h2.8M11.2 17H20M15 4.8a2.2 2.2 0 1 1 0 4.4 2.2 2.2 0 0 1 0-4.4zM9 14.8a2.2 2.2 0 1 1 0 4.4 2.2 2.2 0 0 1 0-4.4z",
  ),
  IC_SORT: line("M7 4v16M3.5 16.5L7 20l3.5-3.5M17 20V4M13.5 7.5L17 4l3.5 3.5"),
  IC_SIMILAR: line("M4 8h10v12.5H4V8zM8 8V3.5h12V16h-6M9 11.5v5.5M6.3 14.2h5.4"),
  IC_SCAN: line("M4 8V4h4M16 4h4v4M20 16v4h-4M8 20H4v-4M4 12h16"),
  IC_MAP_MARKER: fill(
    "M12 23.5c-5.3-5.6-8-9.6-8-13.5a8 8 0 0 1 16 0c0 3.9-2.7 7.9-8 13.5zM12 7a3 3 0 1 0 0 6 3 3 0 0 0 0-6z",
  ),
  IC_LOCATE: {
    line: "M12 5a7 7 0 1 1 0 14 7 7 0 0 1 0-14zM12 2v3M12 19v3M2 12h3M19 12h3",
    fill: "M12 9a3 3 0 1 1 0 6 3 3 0 0 1 0-6z",
  },
  IC_PIN: line(
    "M12 21c-4.6-4.8-7-8.2-7-11.3a7 7 0 0 1 14 0c0 3.1-2.4 6.5-7 11.3zM12 7.2a2.6 2.6 0 1 1 0 5.2 2.6 2.6 0 0 1 0-5.2z",
  ),

  // Shopping
  IC_HEART: line(HEART),
  IC_HEART_FILLED: { line: HEART, fill: HEART },
  IC_BAG: line("M5.2 8h13.6l1.2 13H4L5.2 8zM8.5 10.5V7a3.5 3.5 0 0 1 7 0v3.5"),
  IC_STAR: line(STAR),
  IC_STAR_FILLED: fill(STAR),
  IC_COUPON: line("M3 6h18v4a2 2 0 0 0 0 4v4H3v-4a2 2 0 0 0 0-4V6zM9 9.5v5M13 9.5h4M13 14.5h4"),
  IC_GIFT: line(
    "M4 8.5h16V13H4V8.5zM5.5 13v7.5h13V13M12 8.5v12M12 8.5C8.5 8.5 7 7.4 7 5.8S9 3.4 10.2 4.6 12 8.5 12 8.5s.6-2.7 1.8-3.9S17 4.2 17 5.8s-1.5 2.7-5 2.7z",
  ),
  IC_CARD: line("M3 5.5h18v13H3v-13zM3 9.5h18M6.5 14.8h4"),
  IC_UPI: line("M7 3h10v18H7V3zM10.5 8.5L14 11l-3.5 2.5M11 18h2"),
  IC_BANK: line("M3.5 9L12 4l8.5 5h-17zM6 9v8M10 9v8M14 9v8M18 9v8M4.5 17h15M3.5 20h17"),
  IC_WALLET: line("M4 7.5h16v12H4v-12zM4 7.5L16.5 4v3.5M20 11.5h-5v4h5"),
  IC_ORDERS: line("M12 3l8.5 4.5v9L12 21l-8.5-4.5v-9L12 3zM3.5 7.5L12 12l8.5-4.5M12 12v9"),
  IC_PDP_DELIVERY: line(
    "M4.8 17H2.5V6.5H14V17H9.2M14 10h4l3.5 3.8V17h-1.8M14 17h1.3M7 14.8a2.2 2.2 0 1 1 0 4.4 2.2 2.2 0 0 1 0-4.4zM17.5 14.8a2.2 2.2 0 1 1 0 4.4 2.2 2.2 0 0 1 0-4.4z",
  ),
  IC_EXCHANGE: line("M4 8h15M15.5 4.5L19 8l-3.5 3.5M20 16H5M8.5 12.5L5 16l3.5 3.5"),
  IC_COINS: line(`${RING}M9 8h6M9 10.7h6M10 8c4 0 4 5.3-.6 5.3L13.5 17`),
  IC_EXPRESS: line("M13.5 3.5L6 13h5l-1 7.5L17.5 11h-5l1-7.5zM2.5 8h3.5M2 12h2.5M2.5 16h3.5"),
  IC_SIZE_CHART: line("M3 8.5h18v7H3v-7zM6.6 8.5v3M10.2 8.5v4M13.8 8.5v3M17.4 8.5v4"),
  IC_SHIRT: line("M9 4L3 7.5l2 4 2.5-1V20h9v-9.5l2.5 1 2-4L15 4a3 3 0 0 1-6 0z"),
  IC_HANGER: line("M10 6a2 2 0 1 1 2 2v2.5L2.5 17h19L12 10.5"),
  IC_BODY: line(
    "M12 2.5a2 2 0 1 1 0 4 2 2 0 0 1 0-4zM6 14l3-5h6l3 5M9.5 9.5L9 21.5M14.5 9.5l.5 12M9.3 15h5.4",
  ),
  IC_BRUSH: line(
    "M20 4c-4 1.5-8 5.5-10 8.5l1.5 1.5c3-2 7-6 8.5-10zM8.5 14.5c-3 0-2 4-4.5 5.5 4 .5 6.5-1 6-4z",
  ),
  IC_ROTATE: line(
    "M16 7.5c3 .7 5 2 5 3.5 0 2.2-4 4-9 4h-2M8 7.5C5 8.2 3 9.5 3 11c0 1.2 1.1 2.2 3 3M13 12l-3 3 3 3",
  ),
  IC_BULB: line(
    "M9 20.5h6M8.8 17.5h6.4v-2.6c2-1.1 3.3-3 3.3-5.3a6.5 6.5 0 0 0-13 0c0 2.3 1.3 4.2 3.3 5.3v2.6z",
  ),

  // Doing
  IC_PLUS: plus,
  IC_MINUS: minus,
  IC_FILTER_ADD: plus,
  IC_FILTER_MINUS: minus,
  IC_PLUS_CIRCLE: line(`${RING}M12 8v8M8 12h8`),
  IC_TICK: line("M5 12.5l4.5 4.5L19 7.5"),
  IC_EDIT: line("M4 20l1-4.6L15.8 4.6l3.6 3.6L8.6 19 4 20zM13.2 7.2l3.6 3.6"),
  IC_DELETE: line("M4.5 6.5h15M9 6.5V4h6v2.5M6.5 6.5l1 14h9l1-14M10 10.5v6M14 10.5v6"),
  IC_REFRESH: line("M19.4 13a7.5 7.5 0 1 1-1.6-5.8L20 9.5M20 4.5v5h-5"),
  IC_COPY: line("M8 8h12v12H8V8zM16 8V4H4v12h4"),
  IC_SHARE: line("M12 15V3.5M8 7.2l4-4 4 4M7 10.5H4.5v10h15v-10H17"),
  IC_CAMERA: line(
    "M3.5 7.5h4L9 5h6l1.5 2.5h4v12h-17v-12zM12 9.7a3.6 3.6 0 1 1 0 7.2 3.6 3.6 0 0 1 0-7.2z",
  ),
  IC_GALLERY: line(
    "M3.5 4.5h17v15h-17v-15zM3.5 16l5-5 4 4 3-3 5 5M15.5 7.6a1.3 1.3 0 1 1 0 2.6 1.3 1.3 0 0 1 0-2.6z",
  ),
  IC_CALENDAR: line("M4 5.5h16v15H4v-15zM4 10h16M8 3v4.5M16 3v4.5"),

  // Watching and listening
  IC_PLAY: { line: RING, fill: "M9.8 7.8v8.4l6.9-4.2-6.9-4.2z" },
  IC_PAUSE: line(`${RING}M10 8.5v7M14 8.5v7`),
  IC_SOUND: line(`${SPEAKER}M15.5 9a4.3 4.3 0 0 1 0 6M18 6.5a7.8 7.8 0 0 1 0 11`),
  IC_MUTED: line(`${SPEAKER}M16 9.5l5 5M21 9.5l-5 5`),

  // Reviews and brands' pages elsewhere
  IC_HELPFUL: line(`${THUMB}M3.5 10.5h4V20h-4v-9.5z`),
  IC_HELPFUL_FILLED: { line: "M3.5 10.5h4V20h-4v-9.5z", fill: THUMB },
  IC_FLAG: line(`${FLAG}M6 4.5V21`),
  IC_FLAG_FILLED: { line: "M6 4.5V21", fill: FLAG },
  IC_VIEWS: line(
    "M2.5 12C5 7.7 8.2 5.5 12 5.5s7 2.2 9.5 6.5c-2.5 4.3-5.7 6.5-9.5 6.5S5 16.3 2.5 12zM12 9a3 3 0 1 1 0 6 3 3 0 0 1 0-6z",
  ),
  IC_FACEBOOK: fill(
    "M10 21v-8H7.2V9.7H10V7.3C10 4.5 11.6 3 14.1 3c1.1 0 2.2.2 2.2.2v2.6h-1.3c-1.2 0-1.6.8-1.6 1.6v2.3h2.8l-.5 3.3h-2.3v8H10z",
  ),
  IC_TWITTER: fill(
    "M20.5 6.8c-.6.3-1.3.5-2 .6.7-.4 1.3-1.1 1.5-1.9-.7.4-1.4.7-2.2.8a3.5 3.5 0 0 0-6 3.2c-2.9-.1-5.5-1.5-7.2-3.7-.9 1.6-.5 3.6 1.1 4.7-.6 0-1.1-.2-1.6-.4 0 1.7 1.2 3.1 2.8 3.5-.5.1-1 .2-1.6.1.4 1.4 1.7 2.4 3.3 2.4A7 7 0 0 1 3.5 17.6 9.9 9.9 0 0 0 18.8 8.8c.7-.5 1.3-1.2 1.7-2z",
  ),
  IC_INSTAGRAM: line(
    "M8 3.5h8A4.5 4.5 0 0 1 20.5 8v8a4.5 4.5 0 0 1-4.5 4.5H8A4.5 4.5 0 0 1 3.5 16V8A4.5 4.5 0 0 1 8 3.5zM12 8a4 4 0 1 1 0 8 4 4 0 0 1 0-8zM16.8 7.1v.1",
  ),
  IC_YOUTUBE: {
    line: "M6.5 5.5h11A3.5 3.5 0 0 1 21 9v6a3.5 3.5 0 0 1-3.5 3.5h-11A3.5 3.5 0 0 1 3 15V9a3.5 3.5 0 0 1 3.5-3.5z",
    fill: "M10 8.8v6.4l5.5-3.2L10 8.8z",
  },
  IC_LINKEDIN: line("M5.5 9.5V19M5.5 5.5v.2M10 19V9.5M10 13.5c0-2.5 1.5-4 3.8-4s3.7 1.5 3.7 4V19"),

  // The shopper's own
  IC_USER: line("M12 4a4 4 0 1 1 0 8 4 4 0 0 1 0-8zM4 20.5c0-4 3.4-6 8-6s8 2 8 6"),
  IC_GOOGLE: line("M18.2 6.6A8.2 8.2 0 1 0 20.2 12H12.5"),
  IC_APPLE: fill(
    "M12.2 7.6c1-.5 2-1 3.3-1 1.6 0 3 .8 3.9 2-3.2 1.9-2.7 6.2.5 7.5-.9 2.4-2.5 4.9-4.3 4.9-1.2 0-1.7-.7-3.2-.7s-2.1.7-3.2.7C6.8 21 4.3 16.9 4.3 12.9c0-3.7 2.3-6.2 5-6.2 1.2 0 2.1.5 2.9.9zM12 6c0-2.2 1.6-4 3.7-4.3C15.9 4 14.3 6 12 6z",
  ),
  IC_SETTINGS: line(
    "M12 8.3a3.7 3.7 0 1 1 0 7.4 3.7 3.7 0 0 1 0-7.4zM12 3v2.6M12 18.4V21M3 12h2.6M18.4 12H21M5.6 5.6l1.9 1.9M16.5 16.5l1.9 1.9M5.6 18.4l1.9-1.9M16.5 7.5l1.9-1.9",
  ),
  IC_LOG_OUT: line("M13.5 4H5v16h8.5M10 12h11M17.2 8.2L21 12l-3.8 3.8"),
  IC_NOTIFICATION: line("M6 16.5V11a6 6 0 0 1 12 0v5.5l1.5 2h-15l1.5-2zM10 21h4"),
  IC_NOTIFICATION_PROMOTIONS: line(
    "M3.5 10v4h3.2l9.3 4.5v-13L6.7 10H3.5zM19 9.3a4 4 0 0 1 0 5.4M7.5 14.4l1.3 5.1h2.7l-1-3.6",
  ),

  // Help and rules
  IC_FAQ: line(`${RING}M9.4 9.6a2.6 2.6 0 1 1 3.8 2.3c-.9.5-1.2.9-1.2 1.9M12 16.6v.2`),
  IC_CHAT: line(
    "M12 3.5a8.5 8.5 0 1 1-4.3 15.8L3.5 20.5l1.2-4.2A8.5 8.5 0 0 1 12 3.5zM8.5 10.5h7M8.5 13.5h4.5",
  ),
  IC_ALTERATION: line(
    "M6.5 14.5a2.8 2.8 0 1 1 0 5.6 2.8 2.8 0 0 1 0-5.6zM17.5 14.5a2.8 2.8 0 1 1 0 5.6 2.8 2.8 0 0 1 0-5.6zM8.2 15L17 4M15.8 15L7 4",
  ),
  IC_PARKING: line("M4 4h16v16H4zM10 16.5v-9h3a2.6 2.6 0 0 1 0 5.2h-3"),
  IC_STORE: line(
    "M4.5 12.6V20h15v-7.4M3 9.8L5 4h14l2 5.8a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0zM10 20v-4.5h4V20",
  ),
  IC_CONTACT_US: line(
    "M5.8 3.5h3.4l1.6 4.8-2.4 1.6a12 12 0 0 0 5.7 5.7l1.6-2.4 4.8 1.6v3.4a2.3 2.3 0 0 1-2.5 2.3A16 16 0 0 1 3.5 6a2.3 2.3 0 0 1 2.3-2.5z",
  ),
  IC_MAIL: line("M3.5 5.5h17v13h-17v-13zM3.5 6.5l8.5 7 8.5-7"),
  IC_ABOUT_US: line(`${RING}M12 11v5.5M12 7.6v.2`),
  IC_POLICIES: line(
    "M12 3l7.5 2.8V12c0 4.6-3 7.6-7.5 9-4.5-1.4-7.5-4.4-7.5-9V5.8L12 3zM8.5 12l2.5 2.5 4.5-5",
  ),
  IC_TERMS_AND_CONDITIONS: line("M6 3h8.5L18.5 7v14H6V3zM14 3v4.5h4.5M9 12h6.5M9 16h6.5"),
  IC_RETURN_CANCEL_POLICY: line("M8 4.5L3.5 9 8 13.5M4 9h10.5a5.5 5.5 0 0 1 0 11H7"),
  IC_SHIPPING_POLICY: line(
    "M4 8l8-4.5L20 8v8.5L12 21l-8-4.5V8zM4 8l8 4.3L20 8M12 12.3V21M8 5.7l8 4.4",
  ),
  IC_CLOCK: line(`${RING}M12 7v5.3l3.5 2`),
  IC_WARNING: line("M12 4l9 16H3l9-16zM12 10v4.6M12 17v.2"),
  IC_OFFLINE: line(
    "M3 9.5a13.5 13.5 0 0 1 18 0M6.3 13.2a8.6 8.6 0 0 1 11.4 0M9.6 16.6a3.8 3.8 0 0 1 4.8 0M4.5 4.5l15 15",
  ),
} satisfies Record<string, Drawing>;

/**
 * The exact keys, so that a misspelt icon name fails to compile. This works because the registry
 * is checked with "satisfies": annotated as a Record<string, Drawing>, it would lose its keys and
 * this type would accept all strings. Renaming or removing a row therefore shows up wherever the
 * name is used with this type.
 */
export type IconName = keyof typeof iconRegistry;
