/*
 * Shows the customer care page from blocks of the CMS. `HelpPage` loads the page and renders its
 * blocks through `ContactUsProvider`, which knows two kinds: the hero banner and the accordion
 * container. The accordion block supplies both the topics and the title that ends the link to the
 * full FAQ.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import { CTNeedHelp } from "../../analytics/crm/account";
import { API_CONSTANTS } from "../../api/constants";
import { AemConstants } from "../../cms/aemConstants";
import type { PageTable } from "../../cms/pageProvider";
import { Touch } from "../../components/buttons/Touch";
import { Icon } from "../../components/media/Icon";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService } from "../../navigation/service";
import { useBrandState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import type { AemComponent } from "../../utils/cms";
import { ContactUsDetailHeroBanner } from "./contact/ContactUsDetailHeroBanner";
import { TopicAccordion } from "./faq/TopicAccordion";
import { topicsOf } from "./faq/topics";
import { HelpPage } from "./HelpPage";
import { QueryChooser } from "./query/QueryChooser";
import { helpStyles } from "./styles";

/** Common questions, below a link to all of them. */
function AccordianContainer({ data: { title = "", data } }: { data: AemComponent }) {
  const navigation = useNavigation();
  const { selectedApp } = useBrandState();
  // Reports the press together with the selected brand, and then navigates.
  const open = () => {
    CTNeedHelp({ faq: true }, selectedApp);
    NavigationService.navigate(navigation, ROUTE_NAMES.FAQ);
  };
  // `title` defaults to an empty string, so for a block without one the link reads just `BACK_TO`
  // and doesn't end in "undefined".
  return (
    <View style={styles.accordian}>
      <Touch role="link" onPress={open} style={[helpStyles.row, styles.faqLink]}>
        <Icon name="IC_BACK" size={20} />
        <Text style={helpStyles.text}>{UIStrings.BACK_TO + title}</Text>
      </Touch>
      <TopicAccordion topics={topicsOf(data)} />
    </View>
  );
}

/**
 * Which component renders a block is looked up by the block's type, so the keys have to be the
 * CMS's own names.
 */
const ContactUsProvider: PageTable = {
  // The query forms have no block of their own. They hang on the hero banner, so a page without
  // that block shows no `QueryChooser` either.
  [AemConstants.AEM_DETAIL_HEROBANNER]: ({ component }) => (
    <>
      <ContactUsDetailHeroBanner data={component} />
      <QueryChooser />
    </>
  ),
  [AemConstants.AEM_ACCORDIAN_CONTAINER]: ({ component }) => (
    <AccordianContainer data={component} />
  ),
};

/** The ways to customer care: its channels, the forms for a query, and common questions. */
export const ContactUsScreen = () => (
  <HelpPage
    title={UIStrings.CONTACT_US}
    path={API_CONSTANTS.AEM_CONTACT_US}
    table={ContactUsProvider}
    background={themeColors.secondaryWhite}
  />
);

/**
 * Shared by the accordion block's parts only; the rest of the page is laid out by `HelpPage`.
 */
const styles = StyleSheet.create({
  /** The last row can be scrolled clear of the chat's button. */
  accordian: { paddingTop: 20, paddingBottom: 130 },
  faqLink: { minHeight: 44, marginHorizontal: 20 },
});
