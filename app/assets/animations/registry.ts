/*
 * Builds moving pictures out of layers, whose keyframes pair a frame number with a value, and
 * gathers them by name for the app. Layers and their shapes are listed from front to back. Where
 * layers repeat, ripple and confetti work them out from a number, and congrats lays its tick over
 * a finished confetti picture.
 */
import { animation, box, disc, line } from "./document";

const ORANGE = "#ff7100";
/**
 * A paper's colour and its first frame both follow from i % 6, so papers of one colour leave
 * together. Another number of colours would undo that.
 */
const PAPERS = ["#c59a37", "#d65f34", "#00734a", "#2b7bfc", "#fa0783", "#efc13f"];

const ripple = (start: number) => ({
  shapes: [disc(55, ORANGE)],
  at: [75, 75],
  scale: [
    [start, [100, 100]],
    [start + 35, [192, 192]],
  ] as const,
  opacity: [
    [start, 50],
    [start + 35, 0],
  ] as const,
});

/**
 * Playing starts at frame 15, when ripple(0) is 15 frames old, and ends at 51, when ripple(35) is
 * 16 frames old. The end so nearly matches the beginning that a repeat shows no jump.
 */
const voice = animation({
  name: "voice",
  size: 150,
  from: 15,
  until: 51,
  layers: [
    {
      shapes: [
        box(9, 17, "#ffffff", 0, -4, 4.5),
        line("#ffffff", 2, [
          [-8, -2],
          [-8, 2],
          [-4, 8],
          [4, 8],
          [8, 2],
          [8, -2],
        ]),
        line("#ffffff", 2, [
          [0, 8],
          [0, 13],
        ]),
      ],
      at: [75, 75],
    },
    { shapes: [disc(55, ORANGE)], at: [75, 75] },
    ripple(0),
    ripple(15),
    ripple(35),
  ],
});

/** Papers that fly from one point outwards and down. Their ways are spread evenly, so that each showing is alike. */
const confetti = (name: string, count: number) =>
  animation({
    name,
    size: 300,
    until: 60,
    layers: Array.from({ length: count }, (_, i) => {
      // Steps of 137.5°, the golden angle, keep neighbours apart whatever the count: papers 0 to 3
      // head for 0°, 137.5°, 275° and 52.5°.
      const angle = (i * 137.5 * Math.PI) / 180;
      // From 60 to 139, which keeps x between 11 and 289. As 53 and 80 share no factor, the first
      // 80 papers all differ: 60, 113, 86, 139 and so on.
      const reach = 60 + ((i * 53) % 80);
      const x = 150 + reach * Math.cos(angle);
      const y = 130 + reach * Math.sin(angle);
      // Leaving at frames 0 to 5 and arriving at 25 to 32 keeps the keyframes in rising order.
      // Paper 7 leaves at 1, arrives at 32, then sinks by 90 and is gone at 60.
      return {
        shapes: [box(10, 6, PAPERS[i % PAPERS.length] as string, 0, 0, 1)],
        at: [
          [i % 6, [150, 130]],
          [25 + (i % 8), [x, y]],
          [60, [x, y + 90]],
        ] as const,
        turn: [
          [0, 0],
          [60, (i % 2 ? 1 : -1) * 540],
        ] as const,
        opacity: [
          [0, 100],
          [42, 100],
          [60, 0],
        ] as const,
      };
    }),
  });

const burst = confetti("congrats", 36);
/**
 * Only the tick's layers are taken, and they come first to lie in front. Name, size and length
 * stay those of the burst, so both pictures must agree in size and length.
 */
const congrats = {
  ...burst,
  layers: [
    ...animation({
      name: "tick",
      size: 300,
      until: 60,
      layers: [
        {
          shapes: [
            line(
              "#ffffff",
              9,
              [
                [-22, 2],
                [-6, 18],
                [24, -16],
              ],
              [
                [10, 0],
                [22, 100],
              ],
            ),
          ],
          at: [150, 150],
        },
        {
          shapes: [disc(100, "#77b132")],
          at: [150, 150],
          scale: [
            [0, [0, 0]],
            [10, [112, 112]],
            [15, [100, 100]],
          ],
        },
      ],
    }).layers,
    ...burst.layers,
  ],
};

/**
 * The box pops up and settles by frame 14, and only then does the lid lift. Shifting one of these
 * times means shifting the other.
 */
const giftBox = animation({
  name: "gift box",
  size: 300,
  until: 60,
  layers: [
    {
      shapes: [
        box(22, 30, "#c59a37"),
        box(150, 30, "#a32638", 0, 0, 4),
        disc(26, "#c59a37", -14, -24),
        disc(26, "#c59a37", 14, -24),
      ],
      at: [
        [0, [150, 150]],
        [14, [150, 150]],
        [26, [150, 90]],
        [60, [150, 96]],
      ],
      turn: [
        [14, 0],
        [26, -14],
        [60, -10],
      ],
    },
    {
      shapes: [box(22, 100, "#c59a37"), box(134, 100, "#c9324a", 0, 0, 4)],
      at: [150, 212],
      scale: [
        [0, [0, 0]],
        [8, [106, 106]],
        [14, [100, 100]],
      ],
    },
  ],
});

/**
 * The lamp is as bright at frame 50 as at 0, so its blinking repeats without a jump.
 */
const construction = animation({
  name: "construction",
  size: 300,
  until: 50,
  layers: [
    {
      shapes: [disc(26, "#ff7100")],
      at: [150, 86],
      opacity: [
        [0, 100],
        [25, 25],
        [50, 100],
      ],
    },
    {
      shapes: [
        ...[-90, -45, 0, 45, 90].map((x) =>
          line("#ffffff", 14, [
            [x - 12, 19],
            [x + 12, -19],
          ]),
        ),
        box(240, 56, "#efc13f", 0, 0, 6),
      ],
      at: [150, 140],
    },
    { shapes: [box(14, 130, "#464646", -80), box(14, 130, "#464646", 80)], at: [150, 185] },
  ],
});

/** The app's animated pictures. */
export const animationSources = {
  voice,
  construction,
  congrats,
  qrLoyaltySucessGiftBox: giftBox,
  qrLoyaltySucessCelebration: confetti("celebration", 48),
};
