import * as v from "valibot";
import { StorageHelper } from "../../../utils/storage/storage";
import { FLOW_KEYS, type Flow } from "./flows";

const FORM_KEYS = [
  "bodyDetails",
  "bodyDetailsMale",
  "showAutofillTextFlag",
  "brandValue",
  "tshirtSize",
  "dontKnowSize",
  "bustSize",
  "bandSize",
  "shapeSelection",
  "spacingSelection",
];

/** Called when a customer leaves: the next one mustn't see their measures. */
export const forgetFittings = () => StorageHelper.multiRemove([...FORM_KEYS, ...FLOW_KEYS]);

/** What the try-on keeps between openings: read once, and from then on written through. */
export async function openStorage(flow: Flow) {
  const keys = [...Object.values(flow.keys), ...FORM_KEYS];
  const read = keys.map(async (key) => [key, await StorageHelper.readItem(key)] as const);
  const entries = new Map(await Promise.all(read));
  return {
    retrieveData: (key: string) => entries.get(key) ?? undefined,
    /** A record that can't be read counts as absent. */
    retrieveRecord<Schema extends v.GenericSchema>(key: string, reader: Schema) {
      const json = v.safeParse(v.pipe(v.string(), v.parseJson()), entries.get(key));
      const record = json.success ? v.safeParse(reader, json.output) : undefined;
      return record?.success ? record.output : undefined;
    },
    saveItem(key: string, value: string | object) {
      const text = typeof value === "string" ? value : JSON.stringify(value);
      entries.set(key, text);
      StorageHelper.saveItem(key, text);
    },
  };
}

export type VtrStorage = Awaited<ReturnType<typeof openStorage>>;
