import { AppConstants } from "../../../config/appConstants";
import type { AemItem } from "../../../utils/cms";
import { bannerPressed, buttonPressed, CATEGORY, nameOf, open } from "../../press";
import type { CtaSteps } from "./CtaGroup";

// What most presses on blocks do. Their reports name the category page wherever the block stands, unless told otherwise.

type Report = Parameters<typeof bannerPressed>[0];

/** For reports that name the page on show. */
export const HERE = { on: undefined };

export const tilePressed = (report?: Report) => (item: AemItem, index?: number) => [
  open(item.targetLink),
  bannerPressed({
    name: nameOf(item),
    index,
    widget: AppConstants.CHILD_CONTAINER_BANNER,
    on: CATEGORY,
    ...report,
  }),
];

export const ctaPressed =
  (report?: Parameters<typeof buttonPressed>[1]): CtaSteps =>
  (label, link) => [open(link), buttonPressed(label, { on: CATEGORY, ...report })];
