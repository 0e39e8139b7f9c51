import { API_CONSTANTS } from "../../../api/constants";

/** The CMS's page with a brand's reels. Only two brands have one. */
export const reelsPath = (brand?: string) =>
  brand === "bn" || brand === "klv"
    ? `/${brand}/${API_CONSTANTS.VIDEO_LOOK}${API_CONSTANTS.modelJSON}`
    : undefined;
