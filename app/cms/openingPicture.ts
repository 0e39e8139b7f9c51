import { UIStrings } from "../config/uiStrings";
import { fetchPicture } from "../platform/picture";
import type { AemComponentMap, AemItem } from "../utils/cms";
import { AemConstants } from "./aemConstants";
import { showSection, usable } from "./sections";

/** The brands whose slides leave their format to the picture service. */
const FORMATTED = ["tlm", "dv", "nq", "ql", "gr"];

export function slidePicture({ appImage, bannerType }: AemItem, brand = "") {
  const image = usable(appImage);
  const isFormatted = FORMATTED.includes(brand) && bannerType !== "video-banner";
  return image && isFormatted && !image.includes("?") ? image + UIStrings.IMAGE_EXTENSION2 : image;
}

/** Fetches the first slide's picture while the page is still being drawn. */
export function fetchOpeningPicture(page: AemComponentMap, brand: string) {
  const hero = Object.values(page).find(
    (component) => component[":type"] === AemConstants.AEM_HERO_BANNER && showSection(component),
  );
  const [slide] = hero?.data ?? hero?.items ?? [];
  const picture = slide && slidePicture(slide, brand);
  if (picture) fetchPicture(picture);
}
