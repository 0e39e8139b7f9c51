import * as v from "valibot";
import { send } from "../../../api/httpClient";
import { maybe } from "../../../api/reading";
import { TNBApiBaseUrl } from "../../../config/hosts";

/** A design as the preview service wants it. What isn't chosen is an empty text. */
export type TnbPreviewRequest = {
  /** The product's style code. */
  sku: string;
  text: string;
  Pattern: number | "";
  color: string;
  placement: string;
  type: 3;
};

const TIMEOUT = 15000;
// The service is somebody else's: it gets none of the app's headers.
const headers = { Accept: "*/*", "Content-Type": "application/json" };

const answerReader = v.looseObject({
  bimage: maybe(v.pipe(v.string(), v.regex(/^(https?:\/\/|data:image\/)/i))),
});

/** The picture's address, if the answer has one. Rejects when there is no answer that can be read. */
const pictureFrom = (route: string) => async (data: TnbPreviewRequest) => {
  const answer = await send({ url: TNBApiBaseUrl + route, method: "post", headers, data }, TIMEOUT);
  return v.parse(answerReader, answer.data).bimage;
};

/** A close-up of the monogram. */
export const getTNBProductZoomImage = pictureFrom("/api/GetCustom");
/** The whole garment with it. */
export const getTNBProductPreviewImage = pictureFrom("/api/GetCustomPreview");
