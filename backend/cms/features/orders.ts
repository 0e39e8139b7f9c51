import { AemConstants } from "../../../app/cms/aemConstants";
import type { Page } from "../page";

/** It only says that an order is followed by recommendations. */
export const orderPages: Page[] = [
  {
    path: "/common/order",
    components: () => [
      { ":type": AemConstants.AEM_RECOMMENDATION, showSection: AemConstants.SHOW },
    ],
  },
];
