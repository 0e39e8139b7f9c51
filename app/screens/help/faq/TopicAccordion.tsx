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

type Props = Partial<Reveal> & {
  topics: readonly FaqCategory[];
  /** The question that the shopper came for, and its topic where that is known. */
  wanted?: { topic?: number; question?: string };
};

/** A topic that is folded away remembers its open question until another topic opens. */
type Open = { topic: number; question?: string; isFolded?: boolean };

const OPEN_TOPIC = [themeColors.gr_gold, themeColors.darkOrange];

/** Topics with their questions and answers. One topic is open at most, and one answer in it. */
export function TopicAccordion({ topics, wanted = {}, reveal }: Props) {
  const [chosen, setOpen] = useState<Open>();
  const hasWanted = ({ itemsButton }: FaqCategory) =>
    itemsButton.some(({ title }) => isSameQuestion(title, wanted.question));
  const open: Open = chosen ?? {
    topic: wanted.topic ?? topics.findIndex(hasWanted),
    question: wanted.question,
  };
  const toggleExpand = (topic: number) =>
    setOpen(
      topic === open.topic
        ? { ...open, isFolded: !open.isFolded }
        : { topic, question: wanted.question },
    );

  return (
    <View style={styles.topics}>
      {topics.map((topic, at) => {
        const isExpanded = at === open.topic && !open.isFolded;
        const ink = isExpanded ? themeColors.white : themeColors.black;
        return (
          <View key={topic.title} style={styles.section}>
            <Touch
              aria-expanded={isExpanded}
              onPress={() => toggleExpand(at)}
              style={styles.header}
            >
              <Gradient
                colors={isExpanded ? OPEN_TOPIC : "transparent"}
                angle={90}
                style={styles.band}
              >
                <TopicTitle topic={topic} suffix={UIStrings.IMAGE_EXTENSION} color={ink}>
                  <Icon name={isExpanded ? "IC_UP" : "IC_DOWN"} size={20} color={ink} />
                </TopicTitle>
              </Gradient>
            </Touch>
            {isExpanded &&
              topic.itemsButton.map((question) => {
                const isOpen = isSameQuestion(question.title, open.question);
                return (
                  <Question
                    key={question.title}
                    question={question}
                    isOpen={isOpen}
                    onPress={() =>
                      setOpen({ topic: at, question: isOpen ? undefined : question.title })
                    }
                    reveal={chosen ? undefined : reveal}
                  />
                );
              })}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  topics: { gap: 10, marginTop: 10 },
  section: { gap: 10 },
  header: { borderBottomWidth: 1, borderBottomColor: themeColors.lightGray2 },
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
  question: { paddingVertical: 16 },
  questionText: { flex: 1, fontFamily: themeFonts.heebo_medium },
  answer: { paddingBottom: 20 },
  link: { color: themeColors.gr_brown },
});
