import { type ReactNode, useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Gradient } from "../../../components/media/Gradient";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { LinkedText } from "../../../components/texts/LinkedText";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { htmlDecode } from "../../../utils/text/texts";
import type { Reveal } from "../HelpPage";
import { helpStyles } from "../styles";
import { type FaqCategory, type FaqQuestion, isSameQuestion } from "./topics";

type TitleProps = { topic: FaqCategory; suffix: string; color?: string; children?: ReactNode };

/** `suffix` names the format in which the icon is wanted. */
export const TopicTitle = ({
  topic: { icon, title },
  suffix,
  color = themeColors.black,
  children,
}: TitleProps) => (
  <View style={[helpStyles.row, styles.topic]}>
    <Picture source={icon && icon + suffix} fit="contain" style={styles.icon} />
    <Text style={[helpStyles.text, styles.title, { color }]}>{title}</Text>
    {children}
  </View>
);

type QuestionProps = Partial<Reveal> & {
  question: FaqQuestion;
  isOpen: boolean;
  onPress: () => void;
};

function Question({ question, isOpen, onPress, reveal }: QuestionProps) {
  const box = useRef<View>(null);
  return (
    <View ref={box} collapsable={false} style={styles.box}>
      <Touch aria-expanded={isOpen} onPress={onPress} style={[helpStyles.row, styles.question]}>
        <Text style={[helpStyles.text, styles.questionText]}>{question.title}</Text>
        <Icon name={isOpen ? "IC_UP" : "IC_DOWN"} size={18} />
      </Touch>
      {isOpen && (
        <Touch
          role="none"
          accessible={false}
          onPress={onPress}
          onLayout={() => reveal?.(box.current)}
          style={styles.answer}
        >
          <LinkedText
            text={htmlDecode(question.contentText)}
            style={helpStyles.text}
            linkStyle={styles.link}
          />
        </Touch>
      )}
    </View>
  );
}

/** What the shopper came for. */
export type Wanted = {
  /** The topic's position. Without it, every topic with the question opens. */
  titlekey?: number;
  /** The question's title. */
  paramKey?: string;
};

type AccordianProps = Wanted &
  Partial<Reveal> & { topic: FaqCategory; index: number; setTitleKey: (index: number) => void };

const OPEN_TOPIC = [themeColors.gr_gold, themeColors.darkOrange];

/** A topic with its questions, of which one at most is open. */
function Accordian({ topic, index, titlekey, setTitleKey, paramKey, reveal }: AccordianProps) {
  const isKnown = titlekey !== undefined;
  const holdsWanted = topic.itemsButton.some(({ title }) => isSameQuestion(title, paramKey));
  const atFirst = {
    titlekey,
    isExpanded: isKnown ? index === titlekey : holdsWanted,
    question: paramKey,
  };
  // What the shopper unfolded here holds until another topic opens.
  const [own, setOwn] = useState<typeof atFirst>();
  const now = own && own.titlekey === titlekey ? own : atFirst;
  const { isExpanded } = now;

  const toggleExpand = () => {
    if (isExpanded || index === titlekey) return setOwn({ ...now, isExpanded: !isExpanded });
    setOwn(undefined);
    setTitleKey(index);
  };
  const ink = isExpanded ? themeColors.white : themeColors.black;
  return (
    <View style={styles.section}>
      <Touch aria-expanded={isExpanded} onPress={toggleExpand}>
        <Gradient colors={isExpanded ? OPEN_TOPIC : "transparent"} angle={90} style={styles.band}>
          <TopicTitle topic={topic} suffix={UIStrings.IMAGE_EXTENSION} color={ink}>
            <Icon name={isExpanded ? "IC_UP" : "IC_DOWN"} size={20} color={ink} />
          </TopicTitle>
        </Gradient>
      </Touch>
      <View style={styles.faintLineView} />
      {isExpanded &&
        topic.itemsButton.map((question) => {
          const isOpen = isSameQuestion(question.title, now.question);
          return (
            <Question
              key={question.title}
              question={question}
              isOpen={isOpen}
              onPress={() => setOwn({ ...now, question: isOpen ? undefined : question.title })}
              reveal={own ? undefined : reveal}
            />
          );
        })}
    </View>
  );
}

type Props = Wanted & Partial<Reveal> & { topics: readonly FaqCategory[] };

/** Topics with their questions and answers. Once the shopper opens a topic, the others close. */
export function TopicAccordion({ topics, titlekey: wantedKey, paramKey, reveal }: Props) {
  const [titlekey, setTitleKey] = useState(wantedKey);
  const isRevealed = useRef(false);
  const revealFirst: Reveal["reveal"] = (answer) => {
    if (!isRevealed.current) reveal?.(answer);
    isRevealed.current = true;
  };
  return (
    <View style={styles.topics}>
      {topics.map((topic, index) => (
        <Accordian
          key={topic.title}
          {...{ topic, index, titlekey, setTitleKey, paramKey }}
          reveal={revealFirst}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  topics: { gap: 10, marginTop: 10 },
  section: { gap: 10 },
  faintLineView: {
    height: 1,
    width: "83%",
    alignSelf: "center",
    backgroundColor: themeColors.lightGray2,
  },
  band: { paddingHorizontal: 20 },
  topic: { paddingVertical: 4 },
  icon: { width: "17.2%", aspectRatio: 1 },
  title: { flex: 1, fontSize: 16 },
  box: {
    marginHorizontal: 20,
    paddingHorizontal: 20,
    borderRadius: 5,
    backgroundColor: themeColors.faqDropDown,
  },
  question: { paddingVertical: 20 },
  questionText: { flex: 1, fontFamily: themeFonts.heebo_medium },
  answer: { paddingBottom: 20 },
  link: { color: themeColors.gr_brown },
});
