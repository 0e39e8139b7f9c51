import { catalogue } from "../../catalogue/catalogue";
import { COLOURS } from "../../catalogue/colours";
import { COLLARS, FITS, SHIRT_CUTS } from "../cuts/madeToOrder";
import { closeUpPicture } from "../studio";
import { artOnTile, DENIM_PATTERNS, DENIM_SAMPLES, TILE } from "./denimArt";

const isNamed = (word: string | undefined, name: string) =>
  word === name.replaceAll(" ", "").toLowerCase();

const NECK = { x: 110, y: 52, width: 180, height: 150 };
const CLOTH = { x: 0, y: 40, width: 200, height: 200 };
/** The same for every fit, so that a slim shirt looks slim. */
const WHOLE = { x: -20, y: 50, width: 440, height: 440 };

/** The cloth for a colour, the neck once there is a collar, the whole shirt once there is a fit. */
function shirtPicture(words: string[]) {
  const [shade, collar = "spread", fit = "regularfit"] = words;
  const shirt = catalogue.personal.find(
    ({ personal, colour }) => personal?.list === "men-formal-shirts" && isNamed(shade, colour.name),
  );
  const cut = SHIRT_CUTS.find(
    (one) => isNamed(collar, COLLARS[one.collar]) && isNamed(fit, FITS[one.fit]),
  )?.cut;
  if (!shirt || !cut) return undefined;
  const garment = { cut, cloth: shirt.cloth, colour: shirt.colour.hex, width: 700 };
  if (words.length === 1) return closeUpPicture({ ...garment, cut: "swatch", frame: CLOTH });
  if (words.length === 2) return closeUpPicture({ ...garment, frame: NECK });
  return closeUpPicture({ ...garment, frame: WHOLE });
}

function patternPicture(folder?: string, name?: string) {
  const art =
    folder === "sample"
      ? DENIM_SAMPLES[Number(name) - 1]
      : Object.entries(DENIM_PATTERNS).find(([pattern]) => isNamed(name, pattern))?.[1];
  const denim = { cut: "swatch", cloth: "denim", colour: COLOURS.Indigo.hex } as const;
  return art && closeUpPicture({ ...denim, art: artOnTile(art), frame: TILE, width: 480 });
}

/** An option of a custom shirt or of custom jeans, by the words of its address below the brand. */
export const choicePicture = (words: string[]) =>
  words[0] === "pattern" ? patternPicture(words[1], words[2]) : shirtPicture(words);
