import { type AnimationDocument, animation, arc, disc } from "./document";

const FRAMES = 30;
const plate = { shapes: [disc(96, "#ffffff")], at: [50, 50] };

/** A ring that draws itself while it turns, on a white plate so that it shows on every page. */
const ring = (name: string, color: string, track: string): AnimationDocument =>
  animation({
    name,
    size: 100,
    until: FRAMES,
    layers: [
      {
        shapes: [
          arc(56, color, 7, [
            [0, 15],
            [FRAMES / 2, 70],
            [FRAMES, 15],
          ]),
        ],
        at: [50, 50],
        turn: [
          [0, 0],
          [FRAMES, 360],
        ],
      },
      { shapes: [arc(56, track, 7, 100)], at: [50, 50] },
      plate,
    ],
  });

const beat = (start: number) =>
  [
    [start, [60, 60]],
    [start + 7, [120, 120]],
    [start + 14, [60, 60]],
  ] as const;

/** The maker's own, for what all brands share. */
const dots = animation({
  name: "common",
  size: 100,
  until: FRAMES,
  layers: [
    ...["#c59a37", "#161618", "#c59a37"].map((color, i) => ({
      shapes: [disc(15, color)],
      at: [28 + 22 * i, 50],
      scale: beat(i * 7),
    })),
    plate,
  ],
});

export const loaderAnimations = {
  common: dots,
  bn: ring("bn", "#0e3051", "#ffdf00"),
  brand: ring("brand", "#161618", "#dddddd"),
};
