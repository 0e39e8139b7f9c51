import { UIStrings } from "../config/uiStrings";
import { fetchPicture } from "../platform/picture";
import type { AemComponentMap, AemItem } from "../utils/cms";
import { AemConstants } from "./aemConstants";
import { showSection, usable } from "./sections";

export function slidePicture({ appImage }: AemItem) {
  const image = usable(appImage);
  return image && `${image}${UIStrings.IMAGE_EXTENSION2}`;
}

/** Fetches the first slide's picture while the page is still being drawn. */
export function fetchOpeningPicture(page: AemComponentMap) {
  const hero = Object.values(page).find(
    (component) => component[":type"] === AemConstants.AEM_HERO_BANNER && showSection(component),
  );
  const [slide] = hero?.data ?? hero?.items ?? [];
  const picture = slide && slidePicture(slide);
  if (picture) fetchPicture(picture);
}
