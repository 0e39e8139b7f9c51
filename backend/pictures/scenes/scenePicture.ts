/*
 * Draws a banner: clothes arranged in a scene, between painted scenery and a layer of light. A
 * builder from `SCENES` lays things out on a stage 1000 units wide, as SVG text for the back and
 * front and a list of garments with position and size. `stageFor` runs the builder for each of the
 * brand's walls and keeps the first result without a colour clash. `drawScene` then has `place`
 * render and crop each garment, and stacks back, garments and front in that order. Builders only
 * work out numbers and text; pixels appear from `place` onwards.
 */
import sharp, { type OverlayOptions } from "sharp";
import type { BrandKey } from "../../../app/config/brandKeys";
import { mix, rgb } from "../colours";
import type { ShoeName } from "../cuts/footwear";
import { cutOut, extentOf, type Garment } from "../garmentPicture";
import { svg } from "../svg";
import { MOODS } from "./moods";
import { outfitsFor, type Subject, variantsOf } from "./outfits";
import {
  daylight,
  floor,
  frame,
  glass,
  hook,
  plinth,
  rail,
  type Stage,
  storefront,
  tabletop,
  wall,
} from "./sets";

/** Something on the stage: the middle of its canvas, its size, and how far it is turned. */
interface Item {
  garment: Garment;
  /**
   * Where the garment's own x = 200, the middle line of its canvas, lands on the stage.
   */
  x: number;
  /**
   * Where the top of the garment's canvas, its y = 0, lands on the stage; the builders subtract
   * from it to bring a collar or a sole to the right height.
   */
  y: number;
  /**
   * Stage units for each unit of the garment's canvas.
   */
  size: number;
  /**
   * Degrees, about the middle of the garment's picture.
   */
  turn?: number;
}

interface Scene {
  back: string;
  /** What its clothes must stand out from, if not the wall and what is painted on it. */
  ground?: string;
  /**
   * Drawn in this order, later ones on top.
   */
  items: Item[];
  front?: string;
}

const SHOES: readonly string[] = [
  "sneaker",
  "runner",
  "derby",
  "loafer",
  "boot",
  "heel",
  "sandal",
] satisfies ShoeName[];
const isShoe = ({ cut }: Garment) => SHOES.includes(cut);
/**
 * Sizes of small things on the shelf, relative to a garment at full size; a cut that is not listed
 * gets 0.7 there.
 */
const SMALL: Record<string, number> = {
  tote: 0.62,
  handbag: 0.55,
  backpack: 0.75,
  cap: 0.5,
  belt: 0.5,
  wallet: 0.3,
  watch: 0.24,
  glasses: 0.32,
  tie: 0.62,
  socks: 0.6,
  scarf: 0.75,
};
/**
 * Cuts that hang from the waist. `dressed` and `lengthOf` lower them; a cut left out would be
 * drawn at the collar, and the rail would show it among the tops.
 */
const LEGS = [
  "trousers",
  "jeans",
  "joggers",
  "shorts",
  "chinos",
  "skinnyJeans",
  "wideJeans",
  "leggings",
  "pyjamas",
  "sportShorts",
  "cargo",
  "palazzo",
  "skirt",
  "pleatedSkirt",
  "pencilSkirt",
];

/** An outfit from the collar at `y` down; shoes stand at `ground`. */
function dressed(outfit: Garment[], x: number, y: number, size: number, ground: number): Item[] {
  return outfit.map((garment) => {
    if (isShoe(garment)) {
      // Shoes are drawn at 0.48 of the outfit's size, and the line at 404 on their canvas is put
      // on the ground.
      return { garment, x: x + size * 6, y: ground - size * 0.48 * 404, size: size * 0.48 };
    }
    // At size 1 the canvas of a top starts 78 above the collar and that of trousers 240 below it.
    // `lengthOf` repeats both numbers, so they must change together.
    const drop = LEGS.includes(garment.cut) ? 318 : 0;
    return { garment, x, y: y + size * (drop - 78), size };
  });
}

/** The garment as large as fits in a square. */
function centred(garment: Garment, x: number, y: number, side: number): Item {
  const { width, height, x: left, y: top } = extentOf(garment);
  // The longer side decides: a garment of 200 by 400 in a square of 780 gets size 1.95.
  const size = side / Math.max(width, height);
  return {
    garment,
    x: x - (left + width / 2 - 200) * size,
    y: y - (top + height / 2) * size,
    size,
  };
}

/** How far an outfit hangs down from its collar. */
const lengthOf = (outfit: Garment[]) =>
  Math.max(
    ...outfit
      .filter((garment) => !isShoe(garment))
      .map((garment) => {
        const { y, height } = extentOf(garment);
        return y + height + (LEGS.includes(garment.cut) ? 318 : 0) - 78;
      }),
  );

/**
 * Undefined means that the subject is a single cut; the builders use this to choose between
 * outfits and variants.
 */
const people = (subject: Subject): "men" | "women" | "kids" | undefined =>
  subject === "men" || subject === "women" || subject === "kids" ? subject : undefined;

type Build = (stage: Stage, brand: BrandKey, subject: Subject) => Scene;

/**
 * At most `count` outfits, possibly fewer. Variants of a cut are wrapped as outfits of one piece,
 * so that callers can treat both alike.
 */
const outfits = (stage: Stage, brand: BrandKey, subject: Subject, count: number): Garment[][] => {
  const who = people(subject);
  return who
    ? outfitsFor(brand, who, stage.seed).slice(0, count)
    : variantsOf(brand, subject as Garment["cut"] & Subject as never, stage.seed)
        .slice(0, count)
        .map((g) => [g]);
};

/**
 * The middles of equal parts, not their borders: two between 0 and 1000 stand at 250 and 750.
 */
const spread = (count: number, from: number, to: number) =>
  Array.from({ length: count }, (_, i) => from + ((to - from) * (i + 0.5)) / count);

const bagFor = (who: ReturnType<typeof people>, { accent }: Stage): Garment =>
  who === "women"
    ? { cut: "handbag", cloth: "leather", colour: mix(accent, "#7a3b2a", 0.4) }
    : { cut: "backpack", cloth: "plain", colour: mix(accent, "#33454f", 0.6) };

/** Outfits on a rail before a painted arch, in the sun: close by, or whole down to the shoes. */
const hero: Build = (stage, brand, subject) => {
  const { width, height, seed } = stage;
  const ratio = width / height;
  // Wider pictures take more outfits: three at 16:9, four beyond 2.2, one in a tall, narrow
  // picture.
  const count = ratio > 2.2 ? 4 : ratio > 1.3 ? 3 : ratio > 0.72 ? 2 : 1;
  const top = height * 0.09;
  const ground = height * 0.94;
  const worn = outfits(stage, brand, subject, count);
  // Even seeds come close, but only if some outfit has more than two pieces.
  const close = seed % 2 === 0 && worn.some((outfit) => outfit.length > 2);
  const length = Math.max(...worn.map(lengthOf));
  // The height sets the size, for a close view by a fixed 660 units instead of the outfit's
  // length. The second limit leaves each outfit 350 units of width, so the row never gets wider
  // than the stage.
  const size = Math.min((ground - top) / (close ? 660 : length + 110), width / count / 350);
  // Measured anew rather than taken from `close`, since the limit on width can shrink a close view
  // until it fits after all. Floor and shoes appear only then.
  const whole = top + size * (length + 30) < ground;
  const xs = spread(count, width / 2 - count * size * 175, width / 2 + count * size * 175);
  // A bag fills the space beside a single outfit; it is held back from the right edge in narrow
  // pictures.
  const bag: Item[] =
    whole && count === 1 && people(subject)
      ? [
          {
            garment: bagFor(people(subject), stage),
            x: Math.min(width * 0.5 + size * 215, width - size * 90),
            y: ground - size * 0.42 * 454,
            size: size * 0.42,
          },
        ]
      : [];
  return {
    back: [
      wall(stage),
      frame(stage, width / 2, Math.min(width * 0.42, height * 0.5), height * 0.05, seed % 4 === 1),
      whole ? floor(stage, ground - size * 60) : "",
      rail(-20, width + 20, top),
      ...xs.map((x) => hook(x, top, top + size * 36, size)),
    ].join(""),
    items: [
      ...worn.flatMap((outfit, i) =>
        dressed(outfit, xs[i] ?? 500, top + size * 42, size, ground + size * 8).filter(
          ({ garment }) => whole || !isShoe(garment),
        ),
      ),
      ...bag,
    ],
    front: daylight(stage),
  };
};

/** Many tops close together on a rail. */
const railScene: Build = (stage, brand, subject) => {
  const { width, height } = stage;
  const top = height * 0.12;
  // The limit of 1.5 keeps tall pictures from being filled by a few huge garments.
  const size = Math.min((height * 0.78) / 480, 1.5);
  const step = size * 120;
  // One more than fills the width, so that the row runs off the right side. At a height of 500 the
  // size is 0.8125 and the step 97.5, which gives 12.
  const count = Math.ceil(width / step) + 1;
  const who = people(subject);
  // Leaves out shoes and legs but keeps dresses, which hang from the shoulders like tops.
  const upper = who
    ? outfitsFor(brand, who, stage.seed).flatMap((outfit) =>
        outfit.filter((g) => !isShoe(g) && !LEGS.includes(g.cut)),
      )
    : variantsOf(brand, subject as never, stage.seed);
  const xs = Array.from({ length: count }, (_, i) => i * step + step * 0.2);
  // The garments repeat when the rail has more places than there are tops. Their turns run -2, 0,
  // 2, -1, 1 degrees and start again, which looks uneven but is the same on each run.
  return {
    back: `${wall(stage)}${rail(-20, width + 20, top)}${xs.map((x) => hook(x, top, top + size * 34, size)).join("")}`,
    items: xs.map((x, i) => ({
      garment: upper[i % upper.length] as Garment,
      x,
      y: top + size * (38 - 78),
      size,
      turn: ((i * 7) % 5) - 2,
    })),
    front: daylight(stage),
  };
};

/** An outfit laid out on a table, seen from above. */
const flatlay: Build = (stage, brand, subject) => {
  const { width, height } = stage;
  const [outfit = []] = outfits(stage, brand, subject, 1);
  const shoes = outfit.filter(isShoe);
  const legs = outfit.filter((g) => LEGS.includes(g.cut));
  const upper = outfit.filter((g) => !isShoe(g) && !LEGS.includes(g.cut));
  const wide = width / height > 1.15;
  const size = wide ? Math.min(height / 560, width / 1050) : Math.min(width / 560, height / 800);
  // Compares the text of the hex value, so another spelling of the same colour would not count.
  const leather = outfit.some((g) => g.colour === "#f4f5f5") ? "#a86f3d" : "#6b4428";
  // Layout positions are measured from the middle of the picture in units of `size`, so the
  // arrangement keeps its shape when scaled.
  const at = (x: number, y: number) => ({ x: width / 2 + x * size, y: height / 2 + y * size });
  // Raises the garment by 300 of its own units, so that the given point falls on the middle of its
  // canvas instead of on the top.
  const put = (garment: Garment, x: number, y: number, scale: number, turn: number): Item => ({
    garment,
    ...at(x, y - 300 * scale),
    size: size * scale,
    turn,
  });
  // The table hides the wall, so its colour is handed on as `ground` for `stageFor` to compare the
  // clothes with.
  const ground = mix(stage.wall, "#d9c3a0", 0.45);
  return {
    back: tabletop({ ...stage, wall: ground }),
    ground,
    items: [
      ...legs.map((g) => (wide ? put(g, 190, 12, 0.92, 7) : put(g, 92, 150, 0.9, 9))),
      ...upper.map((g) => (wide ? put(g, -150, 30, 1, -5) : put(g, -60, -90, 1, -5))),
      ...shoes.map((g) => (wide ? put(g, 410, 110, 0.5, -14) : put(g, -130, 300, 0.52, -10))),
      put(
        { cut: "belt", cloth: "leather", colour: leather },
        wide ? 420 : 190,
        wide ? -150 : -240,
        0.36,
        20,
      ),
      put(
        { cut: "watch", cloth: "leather", colour: leather },
        wide ? -410 : -20,
        wide ? 130 : 330,
        0.22,
        -24,
      ),
      put(
        { cut: "glasses", cloth: "plain", colour: "#2a211c" },
        wide ? -420 : 200,
        wide ? -120 : -110,
        0.3,
        14,
      ),
    ],
    front: daylight({ ...stage, seed: 1 }),
  };
};

/** Shoes, bags and folded knitwear on blocks. */
const shelf: Build = (stage, brand, subject) => {
  const { width, height } = stage;
  const who = people(subject);
  const wide = width / height > 1.2;
  const outfitShoes = who
    ? outfitsFor(brand, who, stage.seed).flatMap((o) => o.filter(isShoe))
    : variantsOf(brand, subject as never, stage.seed);
  const bag = bagFor(who, stage);
  // The bag stands between two pairs of shoes; if the outfits have only one pair, it is shown
  // twice.
  const things = who
    ? [outfitShoes[0], bag, outfitShoes[1] ?? outfitShoes[0]]
    : outfitShoes.slice(0, 3);
  const ground = height * 0.86;
  // For each block the middle, the top and the width, as shares of the picture. The tall layout
  // staggers them, with the last one lowest and in front.
  const places = wide
    ? [
        [0.2, 0.62, 0.24],
        [0.5, 0.46, 0.24],
        [0.8, 0.7, 0.24],
      ]
    : [
        [0.27, 0.72, 0.4],
        [0.66, 0.5, 0.42],
        [0.42, 0.92, 0.5],
      ];
  const tint = mix(stage.wall, "#ffffff", 0.3);
  const size = Math.min(width, height * 1.1) / (wide ? 1050 : 820);
  return {
    back: `${wall(stage)}${frame(stage, width * 0.6, Math.min(width, height) * 0.34, height * 0.36, true)}${floor(stage, ground)}${places.map(([x = 0, y = 0, w = 0]) => plinth(width * x, height * y, width * w, height * 1.02 - height * y, tint)).join("")}`,
    items: things.flatMap((garment, i) => {
      const [x = 0, y = 0] = places[i] ?? [];
      // A cut with fewer than three variants leaves blocks empty.
      if (!garment) return [];
      const scale = size * (isShoe(garment) ? 0.8 : (SMALL[garment.cut] ?? 0.7) * 1.05);
      // The line on the garment's canvas that rests on the block: 404 is the same sole line that
      // `dressed` uses, other things stand at 466.
      const foot = isShoe(garment) ? 404 : 466;
      return [{ garment, x: width * x, y: height * y - 4 - scale * foot, size: scale }];
    }),
    front: daylight({ ...stage, seed: stage.seed + 1 }),
  };
};

/** One garment on a hanger. */
const hanger: Build = (stage, brand, subject) => {
  const { width, height } = stage;
  const who = people(subject);
  const garment = who
    ? outfitsFor(brand, who, stage.seed)[0]?.find((g) => !isShoe(g) && !LEGS.includes(g.cut))
    : variantsOf(brand, subject as never, stage.seed)[0];
  // Without a garment to hang, the wall stays bare, with no rail or hook.
  if (!garment) return { back: wall(stage), items: [] };
  const top = height * 0.1;
  const size = Math.min((height * 0.78) / 470, (width * 0.86) / 360);
  return {
    back: `${wall(stage)}${rail(width / 2 - 22, width / 2 + 22, top)}${hook(width / 2, top, top + size * 34, size)}`,
    items: [{ garment, x: width / 2, y: top + size * (38 - 78), size }],
    front: daylight(stage),
  };
};

/** A close view of one thing on the brand's colour: for category tiles and circles. */
const tile: Build = (stage, brand, subject) => {
  const { width, height } = stage;
  const who = people(subject);
  const outfit = who
    ? (outfitsFor(brand, who, stage.seed)[0] ?? [])
    : variantsOf(brand, subject as never, stage.seed).slice(0, 1);
  const [only] = outfit;
  const side = Math.min(width, height);
  // People are shown from the collar down at a fixed size: a square tile has room for 435 units
  // below the collar, and `place` cuts off the rest. A single cut is fitted in whole.
  const items = who
    ? dressed(
        outfit.filter((g) => !isShoe(g)),
        width / 2,
        height * 0.13,
        side / 500,
        height,
      )
    : only
      ? [centred(only, width / 2, height / 2, side * 0.78)]
      : [];
  return { back: `${wall(stage)}${frame(stage, width / 2, side * 0.4, height / 2, true)}`, items };
};

/** Folded clothes on top of each other. */
const stack: Build = (stage, brand, subject) => {
  const { width, height } = stage;
  const who = people(subject) ?? "men";
  const cloths = people(subject)
    ? outfitsFor(brand, who, stage.seed).flatMap((o) => o.filter((g) => !isShoe(g)))
    : variantsOf(brand, subject as never, stage.seed);
  const size = Math.min((width * 0.72) / 320, (height * 0.8) / 420);
  const ground = height * 0.88;
  const rows = 7;
  return {
    back: `${wall(stage)}${floor(stage, ground - 30)}`,
    items: Array.from({ length: rows }, (_, i) => {
      // Only cloth and colour are taken over; the cut is replaced by a folded one. The list
      // repeats when it is shorter than the stack.
      const { cloth, colour } = cloths[i % cloths.length] as Garment;
      // Sizes of 1, 0.98 and 0.96 in turn, together with the small sideways shifts below, keep the
      // pile from looking ruled.
      const own = size * (1 - (i % 3) * 0.02);
      return {
        garment: { cut: "folded", cloth, colour },
        size: own,
        x: width / 2 + (((i * 13) % 9) - 4) * size * 1.6,
        y: ground - size * i * 55 - own * 341,
      };
    }),
    front: daylight(stage),
  };
};

/** The shop from outside, with outfits in its window. */
const store: Build = (stage, brand, subject) => {
  const { width, height } = stage;
  const sill = height * 0.84;
  const top = height * 0.27;
  const size = (sill - top) / 960;
  // As many outfits as fit in 62% of the width, but at least two and at most five.
  const count = Math.max(2, Math.min(5, Math.floor((width * 0.62) / (size * 350))));
  const worn = outfits(stage, brand, people(subject) ?? "men", count);
  // Spread by the number of outfits found, not the number asked for: `gr` has a single one for
  // women, which then hangs in the middle of the window.
  const xs = spread(worn.length, width * 0.06, width * 0.7);
  return {
    back:
      storefront({ ...stage, wall: MOODS[brand].ink }, sill) +
      xs.map((x) => hook(x, top, top + size * 36, size)).join("") +
      rail(width * 0.055, width * 0.705, top),
    items: worn.flatMap((outfit, i) =>
      dressed(outfit, xs[i] ?? 0, top + size * 42, size, sill - 2),
    ),
    front: glass(stage, sill),
  };
};

/**
 * Fills the picture with the cloth of one garment.
 */
const cloth: Build = (stage, brand, subject) => {
  const who = people(subject) ?? "men";
  const [outfit = []] = outfitsFor(brand, who, stage.seed);
  // The last piece is mostly shoes, so the one before it gives the cloth: a top or a dress, or the
  // pyjamas of a `lounge` outfit.
  const { colour = stage.accent, cloth: weave = "plain" } = outfit.at(-2) ?? {};
  // The larger of the two ratios, so that a swatch area of 300 by 450 covers the picture both
  // ways.
  const size = Math.max(stage.width / 300, stage.height / 450);
  return {
    back: wall(stage),
    items: [
      {
        garment: { cut: "swatch", cloth: weave, colour },
        x: stage.width / 2,
        y: stage.height / 2 - 300 * size,
        size,
      },
    ],
  };
};

/**
 * Without garments nothing can clash, so the wall that the seed points to is always taken.
 */
const plain: Build = (stage) => ({ back: wall(stage), items: [], front: daylight(stage) });

/** Every scene by the word in its address. */
export const SCENES = {
  hero,
  rail: railScene,
  flatlay,
  shelf,
  hanger,
  tile,
  stack,
  store,
  cloth,
  plain,
};
export type SceneName = keyof typeof SCENES;

/** The part of a thing that lies within the picture, or nothing. */
async function place(
  item: Item,
  scale: number,
  width: number,
  height: number,
): Promise<OverlayOptions[]> {
  const { garment, x, y, size, turn = 0 } = item;
  const { frame: at, picture } = await cutOut(garment, size * scale);
  // From the anchor of the item to the middle of the cut-out picture, in units of the garment's
  // canvas.
  const middle = [at.x + at.width / 2 - 200, at.y + at.height / 2] as const;
  const turned = turn
    ? await sharp(picture.input, { raw: picture.raw })
        .rotate(turn, { background: "#00000000" })
        .raw()
        .toBuffer({ resolveWithObject: true })
    : { data: picture.input, info: picture.raw };
  // Read after turning, because a turned picture has a larger box. Placing it by its middle keeps
  // the garment from shifting as the box grows.
  const { width: w, height: h } = turned.info;
  const left = Math.round((x + middle[0] * size) * scale - w / 2);
  const top = Math.round((y + middle[1] * size) * scale - h / 2);
  // sharp refuses an overlay larger than the picture beneath, so the hidden part is cut away
  // first. At left = -30 a picture 100 wide loses its first 30 columns and is laid at 0 with 70.
  const seen = {
    left: Math.max(0, -left),
    top: Math.max(0, -top),
    width: Math.min(w, width - left) - Math.max(0, -left),
    height: Math.min(h, height - top) - Math.max(0, -top),
  };
  if (seen.width < 1 || seen.height < 1) return [];
  // Only an intermediate step, so it is packed quickly rather than tightly.
  const input = await sharp(turned.data, { raw: { width: w, height: h, channels: 4 } })
    .extract(seen)
    .png({ compressionLevel: 1 })
    .toBuffer();
  return [{ input, left: Math.max(0, left), top: Math.max(0, top) }];
}

export interface SceneOptions {
  brand: BrandKey;
  scene: SceneName;
  subject?: Subject;
  /** Width over height. */
  ratio: number;
  seed?: number;
  width: number;
}

/**
 * Straight-line distance with the three colour channels as axes; 0 means the same colour.
 */
const distance = (a: string, b: string) => {
  const [x, y] = [rgb(a), rgb(b)];
  return Math.hypot(x[0] - y[0], x[1] - y[1], x[2] - y[2]);
};

/** Builds the scene before the first of the brand's walls that its clothes stand out from. */
function stageFor({ brand, scene, subject = "men", ratio, seed = 0 }: SceneOptions): Scene {
  const { walls } = MOODS[brand];
  const built = walls.map((_, i) => {
    // Begins at the wall for the seed and goes round, so each wall is tried once.
    const [wall, accent] = walls[(seed + i) % walls.length] ?? ["#eeeeee", "#cccccc"];
    // The stage is 1000 units wide whatever the output size; a ratio of 2 makes it 500 high.
    const stage = { width: 1000, height: 1000 / ratio, wall, accent, seed };
    const scenery = SCENES[scene](stage, brand, subject);
    const made = { ...scenery, back: svg(stage, scenery.back) };
    const behind = made.ground ? [made.ground] : [wall, accent];
    // One garment too near to one of the colours behind it is enough to pass over this wall.
    const clash = made.items.some(({ garment }) =>
      behind.some((colour) => distance(garment.colour, colour) < 60),
    );
    return { made, clash };
  });
  // If the clothes clash with each wall, the seed's own wall is used rather than none.
  return (built.find(({ clash }) => !clash) ?? built[0] ?? { made: { back: "", items: [] } }).made;
}

/** A banner in the brand's colours, as WebP. */
export async function drawScene(options: SceneOptions) {
  const { ratio, width } = options;
  const { back, items, front } = stageFor(options);
  const height = Math.round(width / ratio);
  // At a density of 72 sharp draws one pixel for each SVG unit, so a width of 1500 needs 108. The
  // resize then evens out rounding, and brings layers drawn with a smaller `share` to full size.
  const layer = (art: string, share = 1) =>
    sharp(Buffer.from(art), { density: Math.max(1, (72 * width * share) / 1000) }).resize(
      width,
      height,
      { fit: "fill" },
    );
  const placed = items.map((item) => place(item, width / 1000, width, height));
  // `Promise.all` keeps the order of the items whichever finishes first, so tops still lie over
  // trousers.
  const overlays = (await Promise.all(placed)).flat();
  // Light and shade have no edges: drawn small and stretched they look the same, at a tenth of the work.
  if (front) {
    const input = await layer(front, 0.25).png({ compressionLevel: 1 }).toBuffer();
    // Goes last, so that the light falls on the clothes as well as on the wall.
    overlays.push({ input });
  }
  return layer(back).composite(overlays).webp({ quality: 80, effort: 3 }).toBuffer();
}
