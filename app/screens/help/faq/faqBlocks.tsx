/*
 * Builds the blocks of a page of frequent questions: a banner with a search field, a short list of
 * questions, and topics with their first few matches. `FAQProvider` ties each block to a kind of
 * CMS component. The search text belongs to whoever renders the page: the banner changes it
 * through `setSearchTxt` and the other two blocks read it. A press on a question leads to the
 * detail page with the question's title and, within a topic, the topic's position.
 */
import { useNavigation } from "@react-navigation/native";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { AemConstants } from "../../../cms/aemConstants";
import type { Builder, PageTable } from "../../../cms/pageProvider";
import { usable } from "../../../cms/sections";
import { Touch } from "../../../components/buttons/Touch";
import { Input } from "../../../components/inputs/Input";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { H } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { helpStyles } from "../styles";
import { TopicTitle } from "./TopicAccordion";
import { type FaqCategory, matchesOf, searchWordOf, topicsOf } from "./topics";

/**
 * `searchTxt` is the text just as typed, spaces included. It is cleaned where it is compared and
 * not here, so the field never changes under the shopper's fingers.
 */
type Search = { searchTxt: string; setSearchTxt: (text: string) => void };

/** How many questions of a topic are listed. */
const LISTED = 4;

/**
 * The search follows each change of the field, so there is nothing to submit: `enterKeyHint` only
 * changes the look of the key, and the icon cannot be pressed. As the height is a minimum, the
 * banner can grow with longer texts.
 */
const FaqBanner: Builder<Search> = ({ component, searchTxt, setSearchTxt }) => (
  <Picture source={usable(component.appBgImage)} priority="high" style={{ minHeight: 0.4 * H }}>
    <View style={[helpStyles.shade, styles.banner]}>
      <Text role="heading" style={helpStyles.bannerTitle}>
        {usable(component.title)}
      </Text>
      <View style={helpStyles.row}>
        <Input
          placeholder={UIStrings.ENTER_QUETION_PLACEHOLDER}
          value={searchTxt}
          onChangeText={setSearchTxt}
          enterKeyHint="search"
          style={styles.field}
        />
        <Icon name="IC_SEARCH" size={30} color={themeColors.white} />
      </View>
      <Text style={[helpStyles.text, styles.bannerText]}>
        {usable(component.corporateContentText)}
      </Text>
    </View>
  </Picture>
);

/**
 * `topic` is a position counted from 0, and is left out for a question listed outside its topic.
 * With `isSeeMore` the question's title is not shown but is still where the press leads.
 */
type LinkProps = {
  question: string;
  topic?: number;
  isSeeMore?: boolean;
  style: StyleProp<ViewStyle>;
};

function QuestionLink({ question, topic, isSeeMore, style }: LinkProps) {
  const navigation = useNavigation();
  // The first topic has the position 0, so whoever reads `key` must tell 0 from undefined, as
  // `TopicAccordion` does with its `titlekey`.
  const open = () =>
    NavigationService.navigate(navigation, ROUTE_NAMES.FAQ_Detail, {
      key: topic,
      paramKey: question,
    });
  return (
    <Touch role="link" onPress={open} style={[helpStyles.row, styles.question, style]}>
      <Text style={[helpStyles.text, helpStyles.fill, isSeeMore && helpStyles.link]}>
        {isSeeMore ? UIStrings.SEE_MORE : question}
      </Text>
      {!isSeeMore && <Icon name="IC_NEXT_LARGE" size={18} />}
    </Touch>
  );
}

/**
 * Gives way to the results once there is a word to search for: with "re" typed the list still
 * shows, with "ret" it is gone. Only the component's first topic is used, and its questions are
 * linked without a position.
 */
const FaqQuestionAndAnswer: Builder<Search> = ({ component, searchTxt }) =>
  !searchWordOf(searchTxt) && (
    <View style={styles.popularBlock}>
      <Text role="heading" style={helpStyles.heading}>
        {usable(component.title)}
      </Text>
      {topicsOf(component)[0]?.itemsButton.map(({ title }) => (
        <QuestionLink key={title} question={title} style={styles.popular} />
      ))}
    </View>
  );

/**
 * A search that is too short becomes an empty word, which every title contains, so all questions
 * match. Of six matches four are listed and a link to more follows; with exactly four there is no
 * such link.
 */
function Category({ topic, at, searchTxt }: { topic: FaqCategory; at: number; searchTxt: string }) {
  const matches = matchesOf(topic, searchTxt);
  // Without a first match the topic says that nothing was found. Otherwise its title is also the
  // target of the link to more.
  const [first] = matches;
  return (
    <View>
      <TopicTitle topic={topic} suffix="?fmt=png8-alpha" />
      {!first && (
        <Text style={[helpStyles.text, styles.nothing]}>{UIStrings.NO_MATCHING_QUESTIONS}</Text>
      )}
      {matches.slice(0, LISTED).map(({ title }) => (
        <QuestionLink key={title} question={title} topic={at} style={styles.listed} />
      ))}
      {first && matches.length > LISTED && (
        <QuestionLink isSeeMore question={first.title} topic={at} style={styles.listed} />
      )}
    </View>
  );
}

/**
 * Topics without a match are drawn all the same and not filtered out, so `at` stays the position
 * in the full list, which the links pass on. The topics are in the container's `data` here, while
 * the block above finds them on the component itself.
 */
const FAQAccordionContainer: Builder<Search> = ({ component, searchTxt }) => (
  <View style={styles.categories}>
    <Text role="heading" style={helpStyles.heading}>
      {usable(component.title)}
    </Text>
    {topicsOf(component.data).map((topic, at) => (
      <Category key={topic.title} topic={topic} at={at} searchTxt={searchTxt} />
    ))}
  </View>
);

/**
 * The plain accordion gives the short list of questions, and the container gives the topics with
 * their matches.
 */
export const FAQProvider: PageTable<Search> = {
  [AemConstants.AEM_DETAIL_HEROBANNER]: FaqBanner,
  [AemConstants.AEM_ACCORDION_COMPONENT]: FaqQuestionAndAnswer,
  [AemConstants.AEM_ACCORDION_CONTAINER]: FAQAccordionContainer,
};

/**
 * `question` is shared by all links, with `popular` or `listed` laid over it. Sizes taken from `H`
 * are reckoned once, when the module loads.
 */
const styles = StyleSheet.create({
  banner: { gap: 20, justifyContent: "flex-start", paddingTop: 0.09 * H },
  field: { flex: 1, height: 50 },
  bannerText: { marginHorizontal: 10, textAlign: "center", color: themeColors.white },
  popularBlock: { gap: 15, marginTop: 20, marginHorizontal: 20 },
  categories: { gap: 10, marginTop: 25, marginBottom: 40, marginHorizontal: 20 },
  question: { paddingHorizontal: 17, backgroundColor: themeColors.faqDropDown },
  popular: { paddingVertical: 16, borderRadius: 5 },
  listed: {
    paddingVertical: 25,
    borderBottomWidth: 2,
    borderBottomColor: themeColors.lightGray2,
  },
  nothing: { textAlign: "center", color: themeColors.textGray2 },
});
