import { type Context, Hono } from "hono";
import { catalogue } from "../catalogue/catalogue";
import { styleCodeOf } from "../catalogue/record";
import { type Asker, byAnyone, byDevice } from "../http/callers";
import { refuse } from "../http/envelope";
import { origin } from "../http/origin";
import { designOfFile, isDesign, monogramPath } from "../pictures/personal/monogram";

const answerWith = (shot: "zoom" | "preview") => (c: Context<Asker>) => {
  const { sku, text, Pattern, color, placement } = c.var.fields;
  const design = {
    productId: catalogue.personal.find((product) => styleCodeOf(product) === sku)?.id ?? 0,
    // Letters without a font or a thread can't be stitched yet.
    initials: Pattern && color ? String(text ?? "") : "",
    pattern: Number(Pattern || 4),
    colour: String(color || "navy").toLowerCase(),
    placement: String(placement),
  };
  return isDesign(design)
    ? c.json({ bimage: origin(c) + monogramPath(shot, design) })
    : c.json({ message: "No such design" }, 400);
};

/** The outside service that shows a monogram on a garment. */
export const monogramPreviews = new Hono<Asker>()
  .post("/api/GetCustom", byAnyone, answerWith("zoom"))
  .post("/api/GetCustomPreview", byAnyone, answerWith("preview"));

/** A preview's address says all that is in it, so there is nothing to fetch or to keep. */
export const monogramUploads = new Hono<Asker>().post(
  "/monogram/productImageUpload",
  byDevice,
  (c) => {
    const image = String(c.var.fields.monogramImageURL);
    const design = designOfFile(image.split("/").at(-1) ?? "");
    const isOurs = design && image === origin(c) + monogramPath("preview", design);
    return c.json(isOurs ? { success: true, image } : refuse("TRY_AGAIN"));
  },
);
