import { API_CONSTANTS } from "../../api/constants";
import { AemConstants } from "../../cms/aemConstants";
import type { PageTable } from "../../cms/pageProvider";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { TopicAccordion } from "./faq/TopicAccordion";
import { topicsOf } from "./faq/topics";
import { HelpPage, type Reveal } from "./HelpPage";

type Wanted = { topic?: number; question?: string };

const TABLE: PageTable<Wanted & Reveal> = {
  [AemConstants.AEM_ACCORDION_COMPONENT]: ({ componentKey, component, topic, question, reveal }) =>
    componentKey === "accordioncomponent" && (
      <TopicAccordion topics={topicsOf(component)} wanted={{ topic, question }} reveal={reveal} />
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
    inputs={{ topic: params?.key, question: params?.paramKey }}
  />
);
