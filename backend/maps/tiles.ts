import { AREAS, INDIA, type Point } from "./areas";

const SIDE = 256;
/** From this zoom on there are streets, and areas have names of their own. */
const TOWN = 10;

/** Looks random, between 0 and 1, but is the same whenever the numbers are. */
const chance = (...numbers: number[]) =>
  Math.abs(Math.sin(numbers.reduce((sum, number) => sum * 1.7 + number * 12.9898, 1)) * 43758.5) %
  1;

/** Blocks between streets that go on in the neighbouring tiles. */
function streets(z: number, x: number, y: number) {
  const cuts = (at: number) => [0, 60 + chance(z, at) * 40, 150 + chance(at, z) * 50, SIDE];
  const [across, down] = [cuts(x), cuts(y)];
  const blocks = across.slice(1).flatMap((right, i) =>
    down.slice(1).map((bottom, j) => {
      const [left, top] = [(across[i] ?? 0) + 3, (down[j] ?? 0) + 3];
      const kind = chance(x, y, i, j);
      const fill =
        kind < 0.12 ? "#cfe6c4" : kind < 0.15 ? "#bfdcf0" : kind < 0.5 ? "#e9e5dd" : "#efece6";
      return `<rect x="${left}" y="${top}" width="${right - left - 3}" height="${bottom - top - 3}" rx="3" fill="${fill}"/>`;
    }),
  );
  const mainRoads = `${x % 2 ? "" : `M${across[1]} 0v${SIDE}`}${y % 2 ? "" : `M0 ${down[2]}h${SIDE}`}`;
  return `<rect width="${SIDE}" height="${SIDE}" fill="#fff"/>${blocks.join("")}<path d="${mainRoads}" stroke="#f7dd9b" stroke-width="7"/>`;
}

/** A square of the map: the country from afar, made-up streets from close by, and the names that the map knows. */
export function tile(z: number, x: number, y: number) {
  const world = SIDE * 2 ** z;
  const place = ({ lat, lng }: Point) =>
    [
      ((lng + 180) / 360) * world - x * SIDE,
      (0.5 - Math.asinh(Math.tan((lat * Math.PI) / 180)) / (2 * Math.PI)) * world - y * SIDE,
    ] as const;
  const ground =
    z >= TOWN
      ? streets(z, x, y)
      : `<rect width="${SIDE}" height="${SIDE}" fill="#cfe3f1"/><polygon points="${INDIA.map(place).join(" ")}" fill="#f1eee6" stroke="#b9b4a6" stroke-linejoin="round"/>`;
  const named = new Map(AREAS.map((area) => [z >= TOWN ? area.name : area.city, place(area)]));
  const names = [...named].map(
    ([name, [left, top]]) => `<text x="${left}" y="${top + 14}">${name}</text>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}">${ground}<g font-family="sans-serif" font-size="${z >= TOWN ? 12 : 9}" fill="#5f6368" text-anchor="middle">${names.join("")}</g></svg>`;
}
