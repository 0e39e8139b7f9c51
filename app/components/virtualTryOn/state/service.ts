import * as v from "valibot";
import { type Fields, mergeHeaders, send, withParams } from "../../../api/httpClient";
import { listOf, recordOf, requiredListOf, text, yesOrNo } from "../../../api/reading";
import { SETTINGS } from "../../../config/settings";
import { logDebug } from "../../../utils/logging/log";
import { vtrConfig } from "../vtrConfig";

// The service is somebody else's: it is called past the API layer, and gets none of the app's headers.

const TIMEOUT = 15_000;

const picture = v.pipe(v.string(), v.regex(/^[A-Za-z0-9+/=\s]+$/));
/** Entries belong together by their position, so none is dropped. */
const texts = v.union([
  v.array(v.fallback(text, "")),
  v.pipe(
    v.string(),
    v.transform((list) => (list ? list.split(",") : [])),
  ),
]);
export const percentage = v.custom<`${number}%`>((value) => /^-?\d+(\.\d+)?%$/.test(`${value}`));

const optionReader = recordOf({ withmirror: yesOrNo }, { id: text, thumb: text });
export type Option = v.InferOutput<typeof optionReader>;

const options = listOf(optionReader);
const optionsReader = recordOf(
  {
    skin: options,
    hair: options,
    lipstick: options,
    skin_male: options,
    hair_male: options,
    celeb_hair: options,
    celeb_lipstick: options,
    celeb_themes: options,
  },
  { themes: requiredListOf(optionReader) },
);
export type Options = v.InferOutput<typeof optionsReader>;

export const backdropReader = recordOf({ bImage: picture, mImage: picture }, { tImage: picture });
export type Backdrop = v.InferOutput<typeof backdropReader>;

const previewReader = recordOf(
  {
    bImage: picture,
    sImage: picture,
    thumb: texts,
    itemList: texts,
    itemCat: texts,
    sizeDetails: texts,
    itemAllSizes: listOf(v.looseObject({ SKU: text, Size: text, SKUSizeID: text })),
    modelSize: text,
    modelHeight: percentage,
    modelMargin: percentage,
  },
  { fImage: picture },
);
export type vtrPreviewReply = v.InferOutput<typeof previewReader>;

export type vtrPreviewRequest = {
  /** The garment, with its fit. */
  P1: string;
  /** Skin tone, hair style and lipstick. */
  P2: string;
  P3: string;
  P4: string;
  P5: 0;
  /** What the model wore last. */
  P6: string;
  /** The body's measures, or a child's age range. */
  P7: string | number;
  P8: 1;
  /** Gender and category. */
  P10: string;
  P14: string | number;
  P16: 0;
};

type Post = { data: Fields; UID?: string };

/** Resolves with nothing when the call fails or its answer can't be read. */
async function call<Schema extends v.GenericSchema>(path: string, reader: Schema, post?: Post) {
  const headers = mergeHeaders(
    post && { "Content-Type": "application/json", AuthID: SETTINGS.tryOnAuthId, UID: post.UID },
  );
  try {
    const url = vtrConfig.BASE_URL + path;
    const method = post ? "post" : "get";
    const { data } = await send({ url, method, headers, data: post?.data }, TIMEOUT);
    return v.parse(reader, data);
  } catch (error) {
    // The query may hold the shopper's measures.
    logDebug("virtualTryOn", path.split("?")[0], post?.data.EventType, String(error));
    return undefined;
  }
}

export const getThumbs = () => call("/api/getthumbs", optionsReader);

export const getLipstick = async (skinTone: string) => {
  const reader = v.looseObject({ lipstick: requiredListOf(optionReader) });
  return (await call(`/api/getlipstick/${encodeURIComponent(skinTone)}`, reader))?.lipstick;
};

export const getVData = (data: vtrPreviewRequest, UID?: string) =>
  call("/api/virtual/getVirtualData", previewReader, { data, UID });

export const getTheme = (id: string) => call(withParams("/api/GetTI/get", { id }), backdropReader);

/** The recommended size and its two sisters; none where the service knows none. */
export async function getLingerieSizes(bust: string, band: string) {
  const size = v.nullable(v.pipe(v.string(), v.parseJson()));
  const path = withParams("/api/GetSizeLingeries", { bust, band, type: 1 });
  const reply = await call(path, v.looseObject({ size }));
  return reply && v.parse(v.fallback(v.array(v.fallback(text, "")), []), reply.size);
}

export function callLogEventTNB(uuid: string | undefined, EventType: string, Data1: string) {
  const data = {
    UUID: uuid ?? "",
    DeviceID: "",
    EventType,
    Data1,
    Data2: "",
    Data3: "",
    Data4: "",
  };
  call("/api/UpdateLogs/postLogs", v.unknown(), { data, UID: SETTINGS.tryOnLogUser });
}

export const pictureUri = (base64?: string) => base64 && `data:image/png;base64,${base64}`;
export const thumbUri = ({ thumb }: Option) => `${vtrConfig.BASE_URL}/${thumb}`;
export const guideUri = (file: string) =>
  `${vtrConfig.PLUGIN_URL}/lingerie/lingerie/images/${file}`;
