/*
 * Drives the try-on scene by turning changes of the fitting into service calls, stored entries and
 * reports. A choice that raises the fitting's turn starts a request, whose answer is stored and
 * then handed back to the reducer. Backdrops take a path of their own, because they change no turn
 * and need no new model picture. Both paths let a newer call or an unmount make an older answer
 * void, by a flag in one and a counter in the other.
 */
import { useEffect, useEffectEvent, useReducer, useRef, useState } from "react";
import { reporterOf, type SceneProps } from "../sceneProps";
import { bodyOfModel, readBody, saveBody } from "./body";
import {
  type Change,
  fittingAfter,
  getVdataBody,
  itemCodeOf,
  openFitting,
  shadesOf,
} from "./fitting";
import { type Flow, flowOf, type Looks, type Tab } from "./flows";
import {
  backdropReader,
  callLogEventTNB,
  getLipstick,
  getTheme,
  getThumbs,
  getVData,
  type Options,
  type vtrPreviewReply,
} from "./service";
import type { VtrStorage } from "./vtrStorage";

function keepReply(storage: VtrStorage, { keys, form }: Flow, reply: vtrPreviewReply) {
  const { fImage, bImage, itemList = [], modelHeight, modelMargin, modelSize } = reply;
  storage.saveItem(keys.pictures, { front: fImage, back: bImage });
  storage.saveItem(keys.previousStyle, itemList.join(","));
  storage.saveItem(keys.placement, { height: modelHeight, margin: modelMargin });
  // A man's form begins with the measures of the service's own model.
  if (form && !form.hasCurves && modelSize && !readBody(storage, form)) {
    // No `sz` is passed, so P7 stays empty. "5.10,73,38" fills in 5 feet, 10 inches, weight 73 and
    // chest 38; once saved, the record keeps later replies from overwriting it.
    saveBody(storage, form, bodyOfModel(modelSize));
  }
}

/** The scene's data: each choice sends one request, and only the newest one's answer counts. */
export function useFitting(props: SceneProps, storage: VtrStorage) {
  const { uuid, gender, category } = props;
  const flow = flowOf(gender, category);
  const report = reporterOf(props);
  // The initialiser runs at the first render only, so later props don't reopen the fitting.
  const [fitting, change] = useReducer(fittingAfter, undefined, () =>
    openFitting(flow, itemCodeOf(props), storage),
  );

  const callVData = useEffectEvent(async (wanted: { still: boolean }) => {
    // The effect also runs on mount, where a woman without stored measures is still at
    // "needsBody"; her "body" change raises the turn and brings the first request.
    if (fitting.status !== "waiting") return;
    let asked = fitting;
    if (flow.hasShades && !shadesOf(fitting)) {
      const { skin } = fitting.looks;
      const list = await getLipstick(skin);
      if (!wanted.still) return;
      const shades: Change = { type: "shades", shades: list && { skin, list } };
      change(shades);
      // The dispatched shades reach `fitting` only with the next render, so the same change is
      // applied here by hand. Otherwise a lipstick 4 that isn't among the skin's 8 and 9 would be
      // sent as it is, instead of 8. If the list couldn't be had, the chosen lipstick is sent and
      // the next turn asks again.
      asked = fittingAfter(fitting, shades);
    }
    const request = getVdataBody(asked, props);
    report("GETVDATA_CALLED", `{request: ${JSON.stringify(request)}}`);
    // Stored before the answer is there, so the next opening takes up these looks even if the call
    // fails.
    storage.saveItem(flow.keys.request, request);
    const reply = await getVData(request, uuid);
    if (!wanted.still) return;
    if (reply) keepReply(storage, flow, reply);
    change(reply ? { type: "shown", reply } : { type: "failed" });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the turn only triggers
  useEffect(() => {
    const wanted = { still: true };
    callVData(wanted);
    // Runs before the next turn's effect and on unmount. The call itself isn't aborted;
    // `callVData` checks the flag after each await and drops the answer.
    return () => {
      wanted.still = false;
    };
  }, [fitting.turn]);

  const [options, setOptions] = useState<Options>();
  /** Called at first, and again whenever the options are needed and still missing. */
  const loadOptions = async () => {
    const loaded = options ?? (await getThumbs());
    if (loaded) setOptions(loaded);
  };

  // Kept apart from `fitting.looks.backdrop`, which changes at the tap, whereas this id changes
  // only together with its pictures.
  const [backdrop, setBackdrop] = useState(() => ({
    id: fitting.looks.backdrop,
    pictures: storage.retrieveRecord(flow.keys.backdrop, backdropReader),
  }));
  const backdropCalls = useRef(0);
  /** Resolves with whether the call failed while its answer was still wanted. */
  const callTheme = async (id: string) => {
    backdropCalls.current += 1;
    const call = backdropCalls.current;
    report("CHANGE_THEME", `{themeId: ${id}}`);
    const pictures = await getTheme(id);
    // If A is tapped and then B, A's answer finds the counter at 2 instead of 1. It returns false,
    // not true, so that a superseded failure doesn't undo the newer choice.
    if (call !== backdropCalls.current) return false;
    if (!pictures) return true;
    // Together, so that the stored choice never names another backdrop than the stored pictures show.
    storage.saveItem(flow.keys.backdropId, id);
    storage.saveItem(flow.keys.backdrop, pictures);
    setBackdrop({ id, pictures });
    return false;
  };

  const opened = useEffectEvent(() => {
    const about = `{styleID: ${fitting.itm}, StyleCollection: CataloguePage, Gender: ${flow.word} }`;
    callLogEventTNB(uuid, "ProductViewEvent", about);
    report("VTR_LANDING_PAGE", `{styleID: ${fitting.itm}}`);
    loadOptions();
    if (!backdrop.pictures || flow.renewsBackdrop) callTheme(backdrop.id);
  });
  useEffect(() => {
    opened();
    return () => {
      // Makes a pending backdrop call outdated, so that it neither stores nor sets anything after
      // the unmount.
      backdropCalls.current += 1;
    };
  }, []);

  /** A backdrop that can't be had leaves the one that is there. */
  const selectedOption = async ({ look, key }: Tab, id: string, onRefused: () => void) => {
    change({ type: "look", look, id });
    if (look === "backdrop") {
      if (!(await callTheme(id))) return;
      // Goes back to the id whose pictures were in place at the tap.
      change({ type: "look", look, id: backdrop.id });
      return onRefused();
    }
    if (look !== "lips") {
      // `fitting` still holds the looks from before the change above, so the new id is laid over
      // them.
      const { skin, hair }: Looks = { ...fitting.looks, [look]: id };
      const profile = `{Gender: ${flow.word}, SkinTonePatchID: ${skin}, HairStyleID: ${hair}}`;
      callLogEventTNB(uuid, "ProfileUpdateEvent", profile);
    }
    report("CUSTOMIZATION_CHANGE", `{type: ${key}, itemID: ${id}}`);
  };

  return { fitting, change, options, loadOptions, backdrop, selectedOption };
}
