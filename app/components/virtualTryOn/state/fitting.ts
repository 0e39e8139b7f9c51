import * as v from "valibot";
import { numeric, recordOf, text } from "../../../api/reading";
import type { SceneProps } from "../sceneProps";
import { readBody } from "./body";
import { AGE_RANGES, type Flow, type Looks } from "./flows";
import { type Fit, fitOf, type Outfit, outfitOf } from "./outfit";
import { type Option, percentage, type vtrPreviewReply, type vtrPreviewRequest } from "./service";
import type { VtrStorage } from "./vtrStorage";

export type Model = {
  front: string;
  back?: string;
  shadow?: string;
  height?: `${number}%`;
  margin?: `${number}%`;
};

/** What the shopper has chosen, and what the service made of it. */
export type Fitting = {
  flow: Flow;
  /** The garment that is being put on. */
  itm: string;
  fit: Fit;
  looks: Looks;
  /** The body's size string; empty until the shopper has given one. */
  sz: string;
  /** From 1. */
  ageRange: number;
  previousStyle: string;
  shades?: { skin: string; list: Option[] };
  /** Rises with each choice that needs a new picture. */
  turn: number;
  status: "needsBody" | "waiting" | "shown" | "failed";
  model?: Model;
  outfit?: Outfit;
};

const requestReader = recordOf({ P2: text, P3: text, P4: text, P7: numeric });
const picturesReader = recordOf({ back: v.string() }, { front: v.string() });
const placementReader = recordOf({ height: percentage, margin: percentage });

export const itemCodeOf = ({ styleid, colorcode }: SceneProps) =>
  colorcode ? `${styleid}-${colorcode}` : styleid;

/** Goes on where the flow's last opening ended. Its picture shows until the first new one is there. */
export function openFitting(flow: Flow, itm: string, storage: VtrStorage): Fitting {
  const { keys, looks, form } = flow;
  const last = storage.retrieveRecord(keys.request, requestReader);
  const sz = (form && readBody(storage, form)?.sz) ?? "";
  const pictures = storage.retrieveRecord(keys.pictures, picturesReader);
  const placement =
    flow.restoresPlacement && storage.retrieveRecord(keys.placement, placementReader);
  const needsBody = flow.needsBody && !sz;
  return {
    flow,
    itm,
    fit: "",
    looks: {
      skin: last?.P2 || looks.skin,
      hair: last?.P3 || looks.hair,
      lips: last?.P4 || looks.lips,
      backdrop: storage.retrieveData(keys.backdropId) ?? looks.backdrop,
    },
    sz,
    ageRange: last?.P7 && AGE_RANGES[last.P7 - 1] ? last.P7 : 1,
    previousStyle: storage.retrieveData(keys.previousStyle) ?? "",
    turn: 0,
    status: needsBody ? "needsBody" : "waiting",
    model: pictures && !needsBody ? { ...pictures, ...placement } : undefined,
  };
}

export type Change =
  | { type: "look"; look: keyof Looks; id: string }
  | { type: "size"; size: string; index: number }
  | { type: "age"; ageRange: number }
  | { type: "body"; sz: string; looks?: Pick<Looks, "skin" | "hair"> }
  | { type: "retry" }
  | { type: "shades"; shades: Fitting["shades"] }
  | { type: "shown"; reply: vtrPreviewReply }
  | { type: "failed" };

export function fittingAfter(fitting: Fitting, change: Change): Fitting {
  const { flow, looks, outfit } = fitting;
  const anew = (chosen?: Partial<Fitting>): Fitting => ({
    ...fitting,
    ...chosen,
    turn: fitting.turn + 1,
    status: "waiting",
  });
  switch (change.type) {
    case "look": {
      const chosen = { looks: { ...looks, [change.look]: change.id } };
      return change.look === "backdrop" ? { ...fitting, ...chosen } : anew(chosen);
    }
    case "size": {
      const garment = outfit?.garments[change.index];
      if (!garment) return fitting;
      const garments = outfit.garments.map((it) =>
        it === garment ? { ...it, worn: change.size } : it,
      );
      const itm = garment.code || fitting.itm;
      return anew({ itm, fit: fitOf(garment, change.size), outfit: { ...outfit, garments } });
    }
    case "age":
      return anew({ ageRange: change.ageRange });
    case "body": {
      if (!change.looks) return anew({ sz: change.sz });
      // A body that is described anew begins with its skin tone's first lipstick.
      const lips = flow.hasShades && fitting.sz ? "" : looks.lips;
      return anew({ sz: change.sz, fit: "", looks: { ...looks, ...change.looks, lips } });
    }
    case "retry":
      return anew();
    case "shades":
      return { ...fitting, shades: change.shades };
    case "shown": {
      const { fImage, bImage, sImage, modelHeight, modelMargin, itemList = [] } = change.reply;
      return {
        ...fitting,
        status: "shown",
        model: {
          front: fImage,
          back: bImage,
          shadow: sImage,
          height: modelHeight,
          margin: modelMargin,
        },
        outfit: outfitOf(change.reply, fitting.itm + fitting.fit),
        previousStyle: itemList.join(","),
      };
    }
    case "failed":
      // The picture that is there shows something else than what was asked for.
      return { ...fitting, status: "failed", model: undefined };
  }
}

/** The lipsticks that go with the chosen skin tone, once they are known. */
export const shadesOf = ({ shades, looks }: Fitting) =>
  shades?.skin === looks.skin ? shades.list : undefined;

/** The looks as the model wears them: a lipstick that doesn't go with the skin gives way to the first that does. */
export function wornLooks(fitting: Fitting): Looks {
  const { looks, flow } = fitting;
  const shades = shadesOf(fitting) ?? [];
  const shade = shades.find(({ id }) => id === looks.lips) ?? shades[0];
  return { ...looks, lips: shade?.id ?? looks.lips, ...flow.fixedLooks };
}

export function getVdataBody(
  fitting: Fitting,
  { gender, category }: Pick<SceneProps, "gender" | "category">,
): vtrPreviewRequest {
  const { flow, itm, fit, previousStyle, sz, ageRange } = fitting;
  const { skin, hair, lips } = wornLooks(fitting);
  return {
    P1: itm + fit,
    P2: skin,
    P3: hair,
    P4: lips,
    P5: 0,
    P6: previousStyle,
    P7: flow.form ? sz : ageRange,
    P8: 1,
    P10: gender,
    P14: category || 0,
    P16: 0,
  };
}
