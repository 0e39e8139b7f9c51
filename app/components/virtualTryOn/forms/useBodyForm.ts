/*
 * Keeps the measures while they are edited, beginning with the stored body or else the form's
 * start. The setters change the state, and many report the change too; the body is written to
 * storage on submit, after the checks have passed. The autofill flag is saved at once. The caller
 * takes the size string from submit, or undefined as a refusal.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { showAlert } from "../../../utils/device/alert";
import { reporterOf, type SceneProps } from "../sceneProps";
import {
  AUTO,
  type Body,
  type BodyForm,
  calculateBodySize,
  readBody,
  saveBody,
  sizeString,
  vtrBodyData,
  weightProblem,
} from "../state/body";
import type { Flow } from "../state/flows";
import { callLogEventTNB } from "../state/service";
import type { VtrStorage } from "../state/vtrStorage";
import { vtrConfig } from "../vtrConfig";

export type BodyFormInputs = {
  ownProps: SceneProps;
  flow: Flow;
  form: BodyForm;
  storage: VtrStorage;
};

const heightOf = ({ feet, inches }: Body) => `${feet}'${inches}"`;

/** The measures as they are being given, with their checks and reports. */
export function useBodyForm({ ownProps, flow, form, storage }: BodyFormInputs) {
  const { uuid, styleid, sessionid = "", deviceid = "" } = ownProps;
  // Read once, so isSaved tells how things stood when the form opened.
  const [saved] = useState(() => readBody(storage, form)?.body);
  const [body, setBody] = useState(saved ?? form.start);
  // Lingerie without a stored body starts as not known, and submit refuses until the shopper says
  // otherwise.
  const [knowsSize, setKnowsSize] = useState(!flow.isLingerie || !!saved);
  // Tells the first change of waist or hips from later ones, which are the ones that affect the
  // autofill note.
  const [changed, setChanged] = useState({ waist: false, hip: false });
  const [showsAutofill, setShowsAutofill] = useState(
    () => (storage.retrieveData("showAutofillTextFlag") ?? "true") === "true",
  );
  const [tshirt, setTshirt] = useState(() => ({
    isUsed: storage.retrieveData("dontKnowSize") === "true",
    brand: storage.retrieveData("brandValue") ?? "2",
    size: storage.retrieveData("tshirtSize") ?? "M",
  }));

  // Builds text such as {styleID: 7, sessionID: a, deviceID: b, weight: 60}. Session and device
  // ids that are left out are written as empty.
  const log = (event: string, pairs?: Record<string, string>) => {
    const all = { styleID: styleid, sessionID: sessionid, deviceID: deviceid, ...pairs };
    const written = Object.entries(all).map(([name, value]) => `${name}: ${value}`);
    callLogEventTNB(uuid, event, `{${written.join(", ")}}`);
  };
  const logBody = (event: string) => {
    const { weight, waist, hip, band, cup, shape, ethnicity } = body;
    const curves = form.hasCurves && { cupSize: cup, bodyShape: shape, ethnicity };
    log(event, {
      height: heightOf(body),
      weight,
      waist,
      hip,
      [form.band.reportedAs]: band,
      ...curves,
    });
  };
  const opened = useEffectEvent(() => {
    reporterOf(ownProps)("ENTER_DETAILS_PAGE");
    if (saved) logBody(vtrConfig.PERSONALISE_LOAD);
  });
  useEffect(() => opened(), []);

  // Builds on the body of the current render, so a setter must pass its changes in one call; a
  // second would start from the old body and undo the first.
  const set = (values: Partial<Body>, event: string, pairs: Record<string, string>) => {
    setBody({ ...body, ...values });
    log(event, pairs);
  };
  const noteAutofill = (shows: boolean) => {
    if (!form.hasCurves) return;
    setShowsAutofill(shows);
    storage.saveItem("showAutofillTextFlag", String(shows));
  };
  /** Says what is wrong with the weight, if anything is. */
  const checkWeight = () => {
    const problem = weightProblem(form, body.weight);
    showAlert(problem);
    return !problem;
  };

  return {
    body,
    isSaved: !!saved,
    knowsSize,
    showsAutofill,
    tshirt,
    log,
    checkWeight,
    setKnowsSize,
    // The state still holds the old height here, so the report merges the new part itself: 6
    // inches onto 5 feet logs 5'6".
    setHeight: (part: Partial<Body>) =>
      set(part, vtrConfig.HEIGHT_INPUT, { height: heightOf({ ...body, ...part }) }),
    setWeight: (weight: string) => set({ weight }, vtrConfig.WEIGHT_INPUT, { weight }),
    setCup: (cup: string) => set({ cup }, vtrConfig.CUP_SIZE_PILL, { cupSize: cup }),
    setShape: (shape: string) =>
      set(calculateBodySize(body, shape), vtrConfig.BODY_SHAPE_SELECTION, { bodyShape: shape }),
    setBand(band: string) {
      // A band picked by hand takes the place of one found through the T-shirt.
      if (!form.hasCurves) setTshirt({ ...tshirt, isUsed: false });
      set({ band }, vtrConfig.BAND_SIZE_PILL, { [form.band.reportedAs]: band });
    },
    setWaist(waist: string) {
      // From the second change on, a new waist hides the note unless the hips are AUTO.
      if (changed.waist && body.hip !== AUTO) noteAutofill(false);
      setChanged({ ...changed, waist: true });
      set({ waist }, vtrConfig.WAIST_SELECTION, { waist });
    },
    setHip(hip: string) {
      // After the first change the note follows the hips, showing for AUTO and hiding for other
      // values.
      if (changed.hip) noteAutofill(hip === AUTO);
      setChanged({ ...changed, hip: true });
      set({ hip }, vtrConfig.HIP_SELECTION, { hip });
    },
    toggleTshirt: () => setTshirt({ ...tshirt, isUsed: !tshirt.isUsed }),
    setBrandTShirtDropDownChange(choice: { brand: string } | { size: string }) {
      const chosen = { ...tshirt, ...choice };
      setTshirt(chosen);
      // The size alone decides the band; the brand is just remembered. A size that isn't in the
      // map keeps the band.
      setBody({ ...body, band: vtrBodyData.brandTshirtMap[chosen.size] ?? body.band });
    },
    /** Stores the body and returns its size string, or says why it can't. */
    submit() {
      if (!knowsSize) return void showAlert("Please fill band & cup size");
      if (!checkWeight()) return undefined;
      const sz = sizeString(form, body);
      saveBody(storage, form, body, sz);
      logBody(vtrConfig.DONE_CLICKED_PERSONALISE);
      storage.saveItem("dontKnowSize", String(tshirt.isUsed));
      storage.saveItem("brandValue", tshirt.brand);
      storage.saveItem("tshirtSize", tshirt.size);
      // A form without curves gets ",1" after its size string in the report, but not in what is
      // returned or passed to saveBody.
      const data = form.hasCurves ? sz : `${sz},1`;
      reporterOf(ownProps)("ENTER_DETAILS_PAGE_COMPLETE", `{body_data: ${data}}`);
      return sz;
    },
  };
}

export type BodyFormState = ReturnType<typeof useBodyForm>;
