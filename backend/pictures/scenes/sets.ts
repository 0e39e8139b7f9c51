/*
 * Draws the backdrops, light and props of a banner as strings of SVG, from the size, tints and
 * seed in a Stage. Apart from daylight and glass, which return a whole svg that can be laid over a
 * scene, the exported functions return fragments to be joined inside one svg. Later parts of a
 * string cover earlier ones, so a wall has to come before what stands in front of it. Gradients
 * and filters have fixed ids, which fragments in one drawing share. Nothing is random: equal input
 * gives an equal string.
 */
import { lightness, mix, shade } from "../colours";
import { svg } from "../svg";

/** Room and light of a banner. Scenes are 1000 units wide. */
export interface Stage {
  width: number;
  height: number;
  wall: string;
  accent: string;
  /**
   * Expected to be a whole number from zero up, because remainders of it choose the kind of light,
   * the turn of the branches and the grain.
   */
  seed: number;
}

/**
 * The region reaches 30% beyond the shape on each side, so that the soft edge isn't cut off. The
 * id must differ from the gradient ids too when pieces share a drawing.
 */
const blur = (id: string, size: number) =>
  `<filter id="${id}" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur stdDeviation="${size}"/></filter>`;

/** A plastered wall, lighter where the window is. */
export function wall({ width, height, wall: tint }: Stage): string {
  // A dark tint needs the larger step for the lit spot to show. The gradient id is fixed, and
  // tabletop and storefront call this function as well, so two differently tinted backdrops can't
  // share one drawing.
  const deep = lightness(tint) < 0.4 ? 0.16 : 0.1;
  return `<defs><radialGradient id="wall" cx=".28" cy=".2" r="1.05"><stop stop-color="${shade(tint, deep)}"/><stop offset=".45" stop-color="${tint}"/><stop offset="1" stop-color="${shade(tint, -0.2)}"/></radialGradient></defs><rect width="${width}" height="${height}" fill="url(#wall)"/>`;
}

/** The floor from a given height down, with the shadow line where it meets the wall. */
export function floor({ width, height, wall: tint }: Stage, y: number): string {
  // The boards take up some of the wall's tint, so floor and wall match; a dark wall gets the
  // darker brown.
  const board = lightness(tint) < 0.3 ? mix(tint, "#8a6a4c", 0.32) : mix(tint, "#b8926a", 0.3);
  return `<defs><linearGradient id="floor" x2="0" y2="1"><stop stop-color="${shade(board, -0.24)}"/><stop offset=".25" stop-color="${shade(board, -0.06)}"/><stop offset="1" stop-color="${shade(board, 0.08)}"/></linearGradient></defs><rect y="${y}" width="${width}" height="${height - y}" fill="url(#floor)"/><rect y="${y - 14}" width="${width}" height="14" fill="${shade(tint, 0.12)}"/><rect y="${y - 1}" width="${width}" height="3" fill="#000" opacity=".25"/>`;
}

/** A painted arch or disc that frames what stands before it. */
export function frame(
  { height, accent, wall: tint }: Stage,
  x: number,
  size: number,
  y: number,
  round = false,
) {
  // The meaning of y depends on the shape: the centre of a disc, but the top of an arch. With x
  // 500, size 200 and y 100 the arch spans 300 to 700, its sides end at 300 and its crown touches
  // 100. It runs to the bottom edge, so a floor drawn afterwards hides its foot.
  const tone = mix(accent, tint, 0.12);
  return round
    ? `<circle cx="${x}" cy="${y}" r="${size}" fill="${tone}"/>`
    : `<path d="M${x - size} ${height}V${y + size}A${size} ${size} 0 0 1 ${x + size} ${y + size}V${height}Z" fill="${tone}"/>`;
}

/** Late sun through a window with crossbars, over everything in the room. */
function panes({ width, height }: Stage): string {
  // Taken from the longer side. At 1000 by 400 a pane is 200 wide and 160 high; the gaps of 16 and
  // 14 between panes are the crossbars.
  const w = Math.max(width, height) * 0.2;
  const panes = [0, 1, 2].flatMap((column) =>
    [0, 1, 2, 3].map(
      (row) => `<path d="M${column * (w + 16)} ${row * (w * 0.8 + 14)}h${w}v${w * 0.8}h${-w}Z"/>`,
    ),
  );
  // The blur and the opacity sit on the group, so all twelve panes soften and fade as one patch of
  // light.
  return `<defs>${blur("pane", 6)}</defs><g filter="url(#pane)" fill="#fff3d6" opacity=".17" transform="translate(${width * 0.16} ${-height * 0.12}) skewX(-24) skewY(9)">${panes.join("")}</g>`;
}

/** Shadows of leaves, as if a plant stood before the window. */
function leaves({ width, height, seed }: Stage): string {
  // A blade starts at its own origin and is 132 long, so it turns and shrinks about the point
  // where it joins the twig.
  const blade = (x: number, y: number, turn: number, size: number) =>
    `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" d="M0 0C30 -26 92 -26 132 0C92 26 30 26 0 0Z"/>`;
  // Six pairs of blades get smaller and lean closer to the twig towards its tip: the first pair
  // stands at -48 and 44 degrees in full size, the last at -28 and 24 in size 0.7. One more blade
  // closes the end.
  const branch = (x: number, y: number, turn: number, size: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"><path d="M0 -3Q220 -16 460 0L460 3Q220 -8 0 5Z"/>${[
      40, 110, 180, 250, 320, 390,
    ]
      .map(
        (at, i) =>
          blade(at, -6, -48 + i * 4, 1 - i * 0.06) + blade(at + 24, 0, 44 - i * 4, 1 - i * 0.06),
      )
      .join("")}${blade(450, 0, 0, 0.8)}</g>`;
  // The shorter side sets the scale, so a flat banner isn't filled by one branch: 1000 by 350
  // gives 0.5.
  const size = Math.min(width, height) / 700;
  // One of 0, 6, 12, 18 or 24 degrees; seed 7 gives 12.
  const turn = (seed % 5) * 6;
  // The branches start just beyond the right or top edge, which keeps their cut ends out of sight.
  return `<defs>${blur("leaf", 9)}</defs><g filter="url(#leaf)" fill="#1a1408" opacity=".15">${branch(width * 1.02, height * 0.04, 142 + turn, size * 1.25)}${branch(width * 1.04, height * 0.42, 168 + turn, size)}${branch(width * 0.62, -height * 0.05, 118 - turn, size * 0.9)}</g>`;
}

/**
 * Remainders 0 and 2 give window light and 1 gives leaves, so seed 4 draws leaves. The darkened
 * edge comes last and lies over either.
 */
export const daylight = (stage: Stage) =>
  svg(
    stage,
    `${[panes, leaves, panes][stage.seed % 3]?.(stage)}<defs><radialGradient id="edge" cx=".45" cy=".4" r=".85"><stop offset=".6" stop-opacity="0"/><stop offset="1" stop-opacity=".2"/></radialGradient></defs><rect width="${stage.width}" height="${stage.height}" fill="url(#edge)"/>`,
  );

/** A brass rail on which things hang, with its own shadow on the wall. */
export const rail = (from: number, to: number, y: number, tint = "#c2a06a") =>
  `<defs>${blur("bar", 5)}</defs><rect x="${from + 10}" y="${y + 18}" width="${to - from}" height="9" fill="#000" opacity=".2" filter="url(#bar)"/><rect x="${from}" y="${y - 4.5}" width="${to - from}" height="9" rx="4.500" fill="${tint}"/><rect x="${from}" y="${y - 3}" width="${to - from}" height="2.400" fill="#fff" opacity=".5"/>`;

/** The hook of a hanger, from the rail down to the collar. */
export const hook = (x: number, railY: number, collarY: number, size: number) =>
  `<path d="M${x - size * 9} ${railY + size * 4}A${size * 10} ${size * 10} 0 1 1 ${x + size * 5} ${railY + size * 10}Q${x} ${railY + size * 14} ${x} ${collarY}" fill="none" stroke="#77726a" stroke-width="${size * 3.2}" stroke-linecap="round"/><path d="M${x - size * 34} ${collarY + size * 18}Q${x} ${collarY - size * 14} ${x + size * 34} ${collarY + size * 18}" fill="none" stroke="#a9794b" stroke-width="${size * 11}" stroke-linecap="round"/>`;

/** A block to stand things on, seen a little from above. */
export function plinth(x: number, y: number, width: number, height: number, tint: string): string {
  // The caller gives the middle of the block and the height of its front upper edge; the top face
  // rises 26 units above that.
  const [left, top] = [x - width / 2, y];
  return `<defs>${blur("ground", 12)}</defs><ellipse cx="${x + 16}" cy="${y + height}" rx="${width * 0.58}" ry="16" fill="#000" opacity=".3" filter="url(#ground)"/><rect x="${left}" y="${top}" width="${width}" height="${height}" fill="${shade(tint, -0.12)}"/><rect x="${left}" y="${top}" width="${width * 0.62}" height="${height}" fill="${tint}" opacity=".5"/><path d="M${left} ${top}L${left + width * 0.05} ${top - 26}H${left + width * 0.95}L${left + width} ${top}Z" fill="${shade(tint, 0.25)}"/>`;
}

/** Grain of a table or a floor seen from above. */
export function tabletop({ width, height, wall: tint, seed }: Stage): string {
  const lines = Array.from({ length: 34 }, (_, i) => {
    const y = (i / 34) * height + ((i * 37 + seed * 13) % 23);
    // From -20 to 19, so lines bend both up and down.
    const bow = ((i * 53 + seed * 7) % 40) - 20;
    return `<path d="M0 ${y}Q${width / 2} ${y + bow} ${width} ${y + bow * 0.4}" stroke-opacity="${0.03 + ((i * 7) % 5) * 0.014}"/>`;
  });
  const boards = Array.from(
    { length: 4 },
    (_, i) =>
      `<rect y="${((i + 1) * height) / 5}" width="${width}" height="2.500" fill="#000" opacity=".16"/>`,
  );
  // The accent only completes the Stage, since wall doesn't read it.
  return `${wall({ width, height, wall: tint, accent: tint, seed })}<g fill="none" stroke="#000" stroke-width="3">${lines.join("")}</g>${boards.join("")}`;
}

/** A shop seen from the pavement: a wide window, a door, an awning. */
export function storefront({ width, height, wall: tint, accent }: Stage, sill: number): string {
  const frame = lightness(tint) > 0.5 ? shade(tint, -0.72) : shade(tint, -0.25);
  const top = height * 0.2;
  // The window ends at 71% of the width and the door spans 76% to 94%. Both stand above the
  // pavement, which starts at 94% of the height, so sill has to lie between top and that line.
  const door = width * 0.76;
  const stripe = width / 16;
  // The upper edge is drawn in towards the middle, which makes the awning slope. Neighbours share
  // their slanted side: at width 1000, stripe 0 ends at 80 above and stripe 1 starts there.
  const awning = Array.from({ length: 16 }, (_, i) => {
    const x = i * stripe;
    const c = i % 2 ? "#f5f1e8" : accent;
    return `<path d="M${x + (8 - i) * 2.5} ${top - height * 0.09}H${x + stripe + (7 - i) * 2.5}L${x + stripe} ${top}V${top + 12}Q${x + stripe / 2} ${top + 34} ${x} ${top + 12}V${top}Z" fill="${c}"/>`;
  });
  return `${wall({ width, height, wall: frame, accent, seed: 0 })}
<defs><linearGradient id="inside" x2="0" y2="1"><stop stop-color="#fff6e2"/><stop offset=".6" stop-color="#f0dfc0"/><stop offset="1" stop-color="#c9ad84"/></linearGradient>${blur("awn", 14)}</defs>
<rect x="${width * 0.05}" y="${top}" width="${width * 0.66}" height="${sill - top}" fill="url(#inside)"/>
<rect x="${door}" y="${top}" width="${width * 0.18}" height="${height * 0.94 - top}" fill="url(#inside)"/>
<g fill="none" stroke="${shade(frame, 0.14)}" stroke-width="12"><rect x="${width * 0.05}" y="${top}" width="${width * 0.66}" height="${sill - top}"/><rect x="${door}" y="${top}" width="${width * 0.18}" height="${height * 0.94 - top}"/></g>
<rect x="${door + width * 0.155}" y="${height * 0.55}" width="7" height="${height * 0.12}" rx="3" fill="#d8b56a"/>
<rect x="${width * 0.05}" y="${sill}" width="${width * 0.66}" height="${height * 0.94 - sill}" fill="${shade(frame, 0.06)}"/>
<rect y="${height * 0.94}" width="${width}" height="${height * 0.06}" fill="#a9a49b"/>
<rect y="${top + 20}" width="${width}" height="46" fill="#000" opacity=".3" filter="url(#awn)"/>${awning.join("")}`;
}

/** What a shop window reflects. */
export const glass = (stage: Stage, sill: number) => {
  const { width, height } = stage;
  const top = height * 0.24;
  // The first two streaks end at sill and the third falls on the door, so this needs the same sill
  // as storefront.
  return svg(
    stage,
    `<g fill="#fff" opacity=".13"><path d="M${width * 0.12} ${top}H${width * 0.26}L${width * 0.12} ${sill}H${width * 0.05}V${top + (sill - top) * 0.4}Z"/><path d="M${width * 0.3} ${top}H${width * 0.34}L${width * 0.2} ${sill}H${width * 0.16}Z"/><path d="M${width * 0.84} ${top}H${width * 0.9}L${width * 0.8} ${height * 0.9}H${width * 0.77}V${height * 0.8}Z"/></g>`,
  );
};
