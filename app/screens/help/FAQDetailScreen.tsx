/*
 * Shows the FAQ's topics with their answers. The route's `key` and `paramKey` travel as inputs
 * through `HelpPage` to the block table, and from there to `TopicAccordion`, together with the
 * `reveal` that `HelpPage` adds for scrolling. Opened without params, the page has no wanted
 * question.
 */
import { API_CONSTANTS } from "../../api/constants";
import { AemConstants } from "../../cms/aemConstants";
import type { PageTable } from "../../cms/pageProvider";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { themeColors } from "../../theme/palette";
import { TopicAccordion, type Wanted } from "./faq/TopicAccordion";
import { topicsOf } from "./faq/topics";
import { HelpPage, type Reveal } from "./HelpPage";

const TABLE: PageTable<Wanted & Reveal> = {
  // A block of this type under another key renders nothing. `wanted` gathers the remaining props,
  // among them `titlekey`, `paramKey` and `reveal`.
  [AemConstants.AEM_ACCORDION_COMPONENT]: ({ componentKey, component, ...wanted }) =>
    componentKey === "accordioncomponent" && (
      <TopicAccordion topics={topicsOf(component)} {...wanted} />
    ),
};

/** All questions with their answers, opened at the one that the shopper chose. */
export const FAQDetailScreen = ({
  route: { params },
}: ScreenProps<typeof ROUTE_NAMES.FAQ_Detail>) => (
  <HelpPage<Wanted>
    title={UIStrings.BACK_TO_CATEGORIES}
    path={API_CONSTANTS.AEM_FAQ_DETAIL}
    table={TABLE}
    inputs={{ titlekey: params?.key, paramKey: params?.paramKey }}
    background={themeColors.screenBgGray}
  />
);
