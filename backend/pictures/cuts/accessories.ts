/*
 * Draws accessories as lists of pieces, each an SVG path outline with numbers for its relief and
 * optional trims such as stitches, seams and metal parts. The lookup at the end takes a name and
 * calls the matching function with the needle, which supplies the stitching, and the view. Pieces
 * are listed from back to front, and many outlines rely on a later piece to hide their ends, so
 * the order of a list is part of the drawing. Shapes share one coordinate space in which x 200 is
 * the middle line for most items.
 */
import type { Needle, Piece } from "../drawing";
import { symmetric } from "../outline";
import { fold, other, type View } from "./sewing";

/**
 * Shared by the buckle and by the metal on the tote and the handbag, so one change recolours them
 * all.
 */
const gold = "#cda863";
/**
 * x and y are the centre. The shadow goes first, shifted by 1 and 2, then frame, glint and prong.
 * The prong starts 2 left of the centre and is w / 2 + 4 long: for a width of 44 it runs from -2
 * to 24 and so rests across the right bar at 22.
 */
const buckle = (x: number, y: number, w: number, h: number) =>
  `<g transform="translate(${x} ${y})"><rect x="${-w / 2 + 1}" y="${-h / 2 + 2}" width="${w}" height="${h}" rx="4" fill="none" stroke="#000" stroke-opacity=".3" stroke-width="5"/><rect x="${-w / 2}" y="${-h / 2}" width="${w}" height="${h}" rx="4" fill="none" stroke="${gold}" stroke-width="5"/><rect x="${-w / 2 + 1.5}" y="${-h / 2 - 1}" width="${w - 3}" height="1.500" fill="#fff" opacity=".6"/><rect x="-2" y="-2" width="${w / 2 + 4}" height="4" rx="2" fill="${gold}"/></g>`;

/**
 * The strap is a closed ring, with a separate end laid over its lower part and the buckle on top
 * of both. The two stitch lines run 6 units inside the outer and inner edges and have to be moved
 * along with them.
 */
function belt(n: Needle): Piece[] {
  // Only the outer edge, drawn clockwise. The inner edge added to it runs the other way round,
  // which leaves the middle open under the nonzero fill rule; in the same direction the ring would
  // fill up.
  const ring =
    "M200 120C290 120 342 196 342 292C342 388 290 462 200 462C110 462 58 388 58 292C58 196 110 120 200 120Z";
  // The last outline is just a box around the buckle. At 44 by 46 around 180, 444 the frame, with
  // its stroke and shadow, stays within 150 to 210 and 410 to 476.
  return [
    {
      outline: `${ring}M200 156C134 156 92 216 92 292C92 366 134 426 200 426C266 426 308 366 308 292C308 216 266 156 200 156Z`,
      puff: 8,
      round: 12,
      lift: 0.3,
      trims:
        n.stitch(
          "M200 126C286 126 336 200 336 292C336 384 286 456 200 456C114 456 64 384 64 292C64 200 114 126 200 126Z",
        ) +
        n.stitch(
          "M200 150C130 150 86 212 86 292C86 370 130 432 200 432C270 432 314 370 314 292C314 212 270 150 200 150Z",
        ),
    },
    {
      outline: "M150 422L262 432L266 470L150 462Z",
      puff: 5,
      round: 8,
      lift: 0.45,
      trims: `${n.stitch("M154 428L258 437M154 456L260 464")}${[226, 242, 256].map((x) => `<g transform="translate(${x} 450)"><circle r="2.600" fill="#000" opacity=".55"/></g>`).join("")}`,
    },
    { outline: "M150 410H210V476H150Z", bare: true, trims: buckle(180, 444, 44, 46) },
  ];
}

function tote(n: Needle): Piece[] {
  // y is the top of the arch, while the feet stay at 252, so a smaller y gives a taller handle.
  // The strap is 14 units thick at the top and 12 wide at the feet.
  const handle = (y: number, tone: number): Piece => ({
    outline: `M128 252C124 ${y + 20} 156 ${y} 200 ${y}C244 ${y} 276 ${y + 20} 272 252H260C262 ${y + 34} 240 ${y + 14} 200 ${y + 14}C160 ${y + 14} 138 ${y + 34} 140 252Z`,
    puff: 5,
    round: 6,
    lift: 0.4,
    tone,
  });
  // The far handle comes first and darker, and the body hides its feet, which reach about 16 units
  // below the bag's upper edge. The near handle comes after the body and the tabs, so it lies in
  // front of them. Its top at 136 instead of 120 keeps the far one visible above it.
  return [
    handle(120, -0.15),
    {
      outline:
        "M76 236C160 244 240 244 324 236L344 436C346 452 336 462 322 462H78C64 462 54 452 56 436Z",
      puff: 18,
      round: 26,
      crumple: 0.35,
      folds: [fold([90, 250], [84, 430], 12, 4), fold([312, 250], [318, 430], 12, -4)],
      trims:
        n.stitch("M82 248C160 255 240 255 318 248") +
        n.seam("M64 410H336", 1, 0.5) +
        n.stitch("M64 415H336"),
    },
    {
      outline: "M76 234C160 242 240 242 324 234L326 250C240 258 160 258 74 250Z",
      puff: 3,
      round: 4,
      lift: 0.2,
      tone: -0.05,
    },
    ...[140, 260].map(
      (x): Piece => ({
        outline: `M${x - 11} 240H${x + 11}V288L${x} 298L${x - 11} 288Z`,
        puff: 3,
        round: 5,
        lift: 0.35,
        trims: `${n.stitch(`M${x - 8} 242V286L${x} 294L${x + 8} 286V242`)}<g transform="translate(${x} 262)"><circle r="4" fill="${gold}" stroke="#00000055"/></g>`,
      }),
    ),
    handle(136, 0),
    {
      outline: "M180 340H220V366H180Z",
      puff: 1.5,
      round: 2,
      lift: 0.2,
      tone: -0.04,
      trims: `<g transform="translate(200 353)"><rect x="-13" y="-1" width="26" height="2" fill="${gold}"/></g>`,
    },
  ];
}

/**
 * The handle's feet end at 288, below the top of the body, so they must be painted before it. The
 * flap then covers the upper body, and the clasp comes last because it straddles the flap's lower
 * edge at about 384: its plate runs from 363 to 385.
 */
function handbag(n: Needle): Piece[] {
  return [
    {
      outline:
        "M112 288C108 190 150 146 200 146C250 146 292 190 288 288H276C278 202 244 160 200 160C156 160 122 202 124 288Z",
      puff: 6,
      round: 7,
      lift: 0.4,
    },
    {
      outline:
        "M84 278C160 268 240 268 316 278C336 330 344 390 336 436C334 448 326 454 314 454H86C74 454 66 448 64 436C56 390 64 330 84 278Z",
      puff: 30,
      round: 40,
      crumple: 0.15,
      trims: n.stitch("M76 436C74 396 78 338 94 288M324 436C326 396 322 338 306 288"),
    },
    {
      outline:
        "M82 276C160 264 240 264 318 276C330 312 326 352 306 370C240 388 160 388 94 370C74 352 70 312 82 276Z",
      puff: 9,
      round: 16,
      lift: 0.45,
      trims: n.stitch(
        "M88 282C160 270 240 270 312 282C323 314 319 348 302 364C240 381 160 381 98 364C81 348 77 314 88 282Z",
      ),
    },
    {
      outline: "M170 350H230V400H170Z",
      bare: true,
      trims: `<g transform="translate(200 374)"><rect x="-15" y="-9" width="32" height="22" rx="5" fill="#000" opacity=".3"/><rect x="-16" y="-11" width="32" height="22" rx="5" fill="${gold}"/><rect x="-13" y="-9" width="26" height="3" rx="1.500" fill="#fff" opacity=".55"/><circle r="3.500" cy="2" fill="#6d5426"/></g>`,
    },
  ];
}

function backpack(n: Needle): Piece[] {
  // Drawn for one side and placed a second time with other. Both come before the body, which hides
  // the inner part, so just the outer curve shows beside the bag.
  const strap: Piece = {
    outline: "M106 190C70 230 66 330 88 420L104 416C88 330 92 240 122 200Z",
    tone: -0.2,
    puff: 5,
    round: 7,
    lift: 0.2,
  };
  // The carrying loop ends at 126 and the body starts at 118, so the body covers its open ends.
  // Body and front pocket give half an outline that starts and ends on x 200, and symmetric
  // completes it. The pocket's zip seam at 322 and the puller share one height, so move them
  // together.
  return [
    strap,
    other(strap),
    {
      outline: "M182 112C182 92 218 92 218 112V126H208V114C208 104 192 104 192 114V126H182Z",
      puff: 3,
      round: 4,
      lift: 0.2,
    },
    {
      outline: symmetric("M200 118C262 118 300 146 304 208L312 430C313 452 300 466 278 466H200"),
      puff: 30,
      round: 42,
      crumple: 0.3,
      trims: `${n.seam("M104 240C108 170 140 140 200 140C260 140 292 170 296 240", 2.6, 0.8)}${n.stitch("M110 240C114 176 144 146 200 146C256 146 286 176 290 240")}`,
    },
    {
      outline: symmetric("M200 296H280C292 296 298 304 298 316V424C298 440 290 448 276 448H200"),
      puff: 15,
      round: 20,
      lift: 0.45,
      crumple: 0.25,
      trims: `${n.seam("M106 322H294", 2.6, 0.85)}${n.stitch("M106 328H294")}<g transform="translate(270 322)"><rect x="-2" width="5" height="20" rx="2" fill="#b9b5ab"/></g>`,
    },
    {
      outline: "M176 196H224V226H176Z",
      colour: "#7b5333",
      plain: true,
      puff: 2,
      round: 3,
      lift: 0.25,
      trims: '<path d="M184 206H216M188 214H212" stroke="#d9b88a" stroke-width="2"/>',
    },
  ];
}

/**
 * Layers stacked so that each shows a strip above the next. The pale slip starts at 196, the blue
 * card at 210 and the front at 222, which leaves 14 and 12 units in sight. The lower ends of slip
 * and card lie behind the front and needn't be neat. The darker back panel reaches 10 units below
 * the front and 2 past its right side.
 */
const wallet = (n: Needle): Piece[] => [
  {
    outline: "M104 196H300C306 196 308 200 308 206V300H96V204C96 199 99 196 104 196Z",
    colour: "#e9e2d2",
    plain: true,
    puff: 2,
    round: 3,
    trims: '<path d="M100 208H304" stroke="#b9ac8e" stroke-width="5"/>',
  },
  {
    outline: "M98 210H306C312 210 314 214 314 220V310H90V218C90 213 93 210 98 210Z",
    colour: "#2c4a6e",
    plain: true,
    puff: 2,
    round: 3,
    lift: 0.35,
  },
  {
    outline:
      "M86 228H314C322 228 326 232 326 240V400C326 408 322 412 314 412H86C78 412 74 408 74 400V240C74 232 78 228 86 228Z",
    tone: -0.18,
    puff: 8,
    round: 10,
    lift: 0.4,
  },
  {
    outline:
      "M82 222H312C320 222 324 226 324 234V390C324 398 320 402 312 402H82C74 402 70 398 70 390V234C70 226 74 222 82 222Z",
    puff: 13,
    round: 15,
    lift: 0.4,
    crumple: 0.5,
    grain: 90,
    trims: `${n.stitch("M80 231H314V393H80Z")}${n.seam("M92 222V402", 1.2, 0.4)}<g transform="translate(280 372)"><rect x="-20" y="-6" width="40" height="12" rx="1" fill="#000" opacity=".14"/><rect x="-14" y="-1" width="28" height="2" fill="#fff" opacity=".16"/></g>`,
  },
];

/**
 * The narrow rear blade comes first and darker, then the front blade, then the knot. The knot
 * reaches down to 140 and hides the top of the front blade, which starts at 96. Blade and knot
 * have lie values of 45 and -45, a quarter turn apart, so they don't read as one piece of cloth.
 */
const tie = (n: Needle): Piece[] => [
  { outline: "M206 110L228 106L244 420L222 458L204 428Z", tone: -0.2, puff: 6, round: 9 },
  {
    outline: "M170 96H216L210 138L240 452L198 510L156 452L178 138Z",
    puff: 10,
    round: 16,
    lift: 0.45,
    lie: 45,
    folds: [fold([190, 136], [196, 220], 5, -3)],
    trims: n.seam("M178 138L210 138", 1, 0.6),
  },
  {
    outline: "M164 74C176 68 210 68 222 74L212 140H176Z",
    puff: 10,
    round: 12,
    lift: 0.4,
    lie: -45,
    folds: [fold([184, 80], [190, 138], 5, -4)],
  },
];

/**
 * Seen from the side with the peak to the left. The peak comes last because it overlaps the lower
 * front edge of the crown. Its three stitch rows follow the curve of its edge, each shorter and
 * further in than the one before.
 */
function cap(n: Needle): Piece[] {
  return [
    {
      outline: "M112 326C106 246 156 190 236 190C312 190 352 246 346 330C280 350 180 350 112 326Z",
      puff: 44,
      round: 54,
      trims: `${n.seam("M226 191C194 226 182 290 190 344M232 190C290 214 304 290 298 342", 1.1, 0.7)}${n.stitch("M222 192C190 227 178 290 186 343M236 190C294 214 308 290 302 341")}<g transform="translate(228 190)"><ellipse rx="10" ry="5" fill="${n.line}"/></g><g transform="translate(150 250)"><circle r="3" fill="#000" opacity=".4"/></g>`,
    },
    {
      outline: "M346 322C342 330 338 336 330 340L322 318C330 312 338 312 346 322Z",
      tone: -0.2,
      puff: 2,
      round: 3,
    },
    {
      outline:
        "M114 312C86 306 36 322 12 352C4 364 12 374 28 370C74 356 140 356 206 348C166 344 132 332 114 312Z",
      puff: 9,
      round: 14,
      lift: 0.45,
      trims:
        n.stitch("M110 320C84 316 44 330 24 354") +
        n.stitch("M116 326C90 324 56 336 38 356") +
        n.stitch("M126 334C102 334 76 342 60 354"),
    },
  ];
}

/**
 * The view changes only the dial: from the back the disc stays but loses its marks and hands. The
 * strap halves end at 230 and start again at 340, both under the case, which spans 203 to 367 and
 * must therefore come after them.
 */
function watch(n: Needle, view: View): Piece[] {
  // Both hands start at 0, 0, the point later moved to the middle of the dial. The shorter one
  // points close to ten and the longer just past one, so the time reads a little after ten.
  const hands =
    '<path d="M0 0L18 -26M0 0L-22 -12" stroke="#1d222b" stroke-width="4" stroke-linecap="round"/>';
  // One bar, 45 to 55 units above the centre, repeated every 30 degrees. The dial has a radius of
  // 66, so 11 units stay free outside the marks.
  const marks = Array.from(
    { length: 12 },
    (_, i) =>
      `<rect x="-1.500" y="-55" width="3" height="10" fill="#1d222b" transform="rotate(${i * 30})"/>`,
  ).join("");
  // Case and dial are circles around 200, 285 with radii of 82 and 66, which leaves a rim of 16.
  // The dial alone has a negative puff and no lift, setting it apart from the raised case. These
  // metal and dial pieces have their own colours, while the strap has none.
  return [
    {
      outline: "M168 96H232L240 230H160Z",
      puff: 10,
      round: 14,
      trims: n.stitch("M174 100L167 230M226 100L233 230"),
    },
    {
      outline: "M160 340H240L230 520C228 532 172 532 170 520Z",
      puff: 10,
      round: 14,
      trims: `${n.stitch("M167 340L177 516M233 340L223 516")}${[430, 456, 482].map((y) => `<g transform="translate(200 ${y})"><circle r="4" fill="#000" opacity=".5"/></g>`).join("")}`,
    },
    { outline: "M276 276H292V294H276Z", colour: "#b9bcc2", plain: true, puff: 3, round: 4 },
    {
      outline:
        "M200 203C246 203 282 239 282 285C282 331 246 367 200 367C154 367 118 331 118 285C118 239 154 203 200 203Z",
      colour: "#c6c9ce",
      plain: true,
      puff: 14,
      round: 16,
      lift: 0.45,
    },
    {
      outline:
        "M200 219C236 219 266 249 266 285C266 321 236 351 200 351C164 351 134 321 134 285C134 249 164 219 200 219Z",
      colour: "#f7f6f2",
      plain: true,
      puff: -3,
      round: 5,
      lift: 0,
      trims:
        view === "front"
          ? `<g transform="translate(200 285)">${marks}${hands}<circle r="4" fill="#c9a45c"/></g>`
          : "",
    },
  ];
}

function glasses(): Piece[] {
  // Smaller than the rim by 8 to 12 units on every side. That difference is the visible width of
  // the frame, so change the two outlines together.
  const lens: Piece = {
    outline: "M214 262C240 250 300 250 324 262C330 300 312 342 272 344C236 344 216 312 214 262Z",
    colour: "#2c333d",
    plain: true,
    puff: 9,
    round: 26,
    lift: 0.35,
  };
  // A filled shape without a hole. It looks like a frame only because the lens is painted over its
  // middle.
  const rim: Piece = {
    outline: "M206 254C240 240 306 240 334 254C342 306 318 354 272 356C228 356 204 318 206 254Z",
    puff: 5,
    round: 6,
    lift: 0.4,
  };
  // The bridge comes first, so the rims cover its ends: it runs to 210 and the right rim starts at
  // 206. Both rims must stay ahead of the lenses, or they would hide them.
  return [
    { outline: "M190 262C196 254 204 254 210 262V274C204 266 196 266 190 274Z", puff: 3, round: 3 },
    rim,
    other(rim),
    lens,
    other(lens),
  ];
}

/**
 * The rear end comes first and starts at 190, behind the loop, whose lower edge hangs to about
 * 234. The front end is painted last, from 214 down, so it seems to come out over the loop. The
 * two ends finish at different heights and lean apart, which keeps both in view.
 */
const scarf = (n: Needle): Piece[] => [
  {
    outline: "M232 190L282 200L300 500L246 506Z",
    tone: -0.1,
    puff: 12,
    round: 18,
    folds: [fold([250, 200], [270, 500], 7, -5)],
    trims: n.stitch("M248 490L300 484"),
  },
  {
    outline: "M128 196C120 132 168 96 204 96C246 96 286 132 276 200C262 246 146 246 128 196Z",
    puff: 22,
    round: 26,
    lift: 0.4,
    folds: [
      fold([134, 170], [270, 176], 9, -7, -22),
      fold([132, 196], [272, 200], 8, 6, -22),
      fold([146, 142], [260, 150], 7, 5, -14),
    ],
  },
  {
    outline: "M140 214C166 232 196 236 220 230L214 520L134 512Z",
    puff: 14,
    round: 20,
    lift: 0.45,
    folds: [fold([160, 226], [156, 510], 7, -5, 5), fold([192, 232], [190, 510], 8, 5, -4)],
    trims: n.stitch("M134 500L214 508"),
  },
];

/**
 * A new accessory needs only an entry here, since AccessoryName follows from the keys. Functions
 * that ignore the view, or like glasses the needle too, still fit the signature.
 */
const SINGLE = {
  belt,
  tote,
  handbag,
  backpack,
  wallet,
  tie,
  cap,
  watch,
  glasses,
  scarf,
} satisfies Record<string, (n: Needle, view: View) => Piece[]>;
export type AccessoryName = keyof typeof SINGLE;
export const accessory = (name: AccessoryName, n: Needle, view: View) => SINGLE[name](n, view);
