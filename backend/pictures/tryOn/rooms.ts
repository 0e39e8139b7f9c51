/*
 * Draws the rooms that a try-on model stands in, from a table of colours and furnishings. Each
 * room yields three pictures of the same size in canvas units: the furnished room, its floor
 * alone, and what goes in front of a reflection. Thumbnails flatten the first and the last into
 * one square.
 */
import sharp from "sharp";
import { shade } from "../colours";
import { floor, frame, type Stage, wall } from "../scenes/sets";
import { drawOnce } from "../store";
import { smallPng, svgOf } from "./model";

const [WIDTH, HEIGHT] = [1000, 2160];
/**
 * This comes to 1598.4. Rooms 15 and 16 have shapes that meet the floor at a written 1600, which
 * must be moved along with it.
 */
const FLOOR = HEIGHT * 0.74;

/**
 * The point given is the middle of the pot's foot. Leaves get shorter as they lean, from 326 at 2
 * degrees to 222 at 54, and the pot is drawn last to hide where they start.
 */
const plant = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${[-52, -34, -16, 2, 18, 36, 54]
    .map(
      (turn, at) =>
        `<path transform="translate(0 -110) rotate(${turn})" d="M0 0C-46 -110 -34 -250 0 ${-330 + Math.abs(turn) * 2}C34 -250 46 -110 0 0Z" fill="${at % 2 ? "#4f7552" : "#3d6044"}"/>`,
    )
    .join("")}<path d="M-66 -125H66L50 0H-50Z" fill="#c9835a"/></g>`;

/**
 * Glass and frame share this outline, so a reflection placed between them fits both.
 */
const MIRROR = "M650 1770V900A150 150 0 0 1 950 900V1770Z";

type Room = {
  wall: string;
  accent: string;
  withmirror?: true;
  furnish: (stage: Stage) => string;
  before?: string;
};

/** By their ids. What is `before` stands in front of a reflection. */
export const ROOMS: Record<string, Room> = {
  14: {
    wall: "#eadfd0",
    accent: "#cfa98a",
    furnish: (stage) => frame(stage, 450, 310, 330) + floor(stage, FLOOR) + plant(50, 1700),
  },
  15: {
    wall: "#d5ddd3",
    accent: "#b99a5e",
    withmirror: true,
    furnish: (stage) =>
      `${[40, 340].map((x) => `<path d="M${x} 300h250v760h-250zM${x} 1130h250v370h-250z" fill="none" stroke="${shade(stage.wall, -0.12)}" stroke-width="7"/>`).join("")}${floor(stage, FLOOR)}<path d="${MIRROR}" fill="#e9f0f1"/><path d="M650 1600H950V1770H650Z" fill="#d5ccb8"/>`,
    before: `<path d="${MIRROR}" fill="#fff" fill-opacity=".16" stroke="#b99a5e" stroke-width="16"/>`,
  },
  16: {
    wall: "#bcd6e4",
    accent: "#f7dd9a",
    furnish: (stage) =>
      `${frame(stage, 220, 150, 560, true)}<path d="M0 1180H1000V1600H0Z" fill="#6fa3bd"/>${floor({ ...stage, wall: "#efe6d6" }, FLOOR)}<path d="M0 1330H1000${[0, 1, 2, 3, 4, 5, 6, 7].map((at) => `M${60 + at * 125} 1330V1590`).join("")}" stroke="#f8f6f1" stroke-width="22"/>`,
  },
  17: {
    wall: "#55647a",
    accent: "#c79a72",
    furnish: (stage) => frame(stage, 450, 370, 820, true) + floor(stage, FLOOR) + plant(900, 1690),
  },
};

/**
 * The room already contains a floor, drawn by furnish; the separate one has no wall or furniture.
 */
function layers({ furnish, before = "", wall: tint, accent }: Room) {
  const stage = { width: WIDTH, height: HEIGHT, wall: tint, accent, seed: 0 };
  return { room: wall(stage) + furnish(stage), floor: floor(stage, FLOOR), before };
}

const whole = (art: string, width: number) =>
  smallPng(svgOf(`0 0 ${WIDTH} ${HEIGHT}`, width, (width * HEIGHT) / WIDTH, art));

/**
 * The name holds the id but not the room's contents, so an id must stand for one room only. A room
 * without before gives an empty, transparent picture.
 */
export const roomPicture = (id: string, room: Room, layer: "room" | "floor" | "before") =>
  drawOnce(`room-${id}-${layer}.png`, () =>
    whole(layers(room)[layer], layer === "floor" ? 100 : 600),
  );

/**
 * Stretching by 1.5 makes the 1000 wide room fill the square's 1500, from -250 to 1250. Only
 * heights 350 to 1850 are shown.
 */
export function roomThumb(room: Room) {
  const art = layers(room);
  return sharp(
    svgOf(
      "-250 350 1500 1500",
      200,
      200,
      `<g transform="translate(-250 0) scale(1.500 1)">${art.room}${art.before}</g>`,
    ),
  )
    .png()
    .toBuffer();
}
