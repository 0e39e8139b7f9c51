/*
 * Draws topics as bands that unfold to their questions, which in turn unfold to their answers.
 * `TopicAccordion` alone holds what is open and hands it down with callbacks; the components below
 * it report presses and keep no state. Until the first press, what is open is worked out from the
 * props at each render. From then on the shopper's own choices count instead, and answers are no
 * longer passed to `reveal`.
 */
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

/**
 * `children` follow the title in the same row, such as the arrow of a topic that folds. The suffix
 * is added only where there is an icon, so an empty address stays empty.
 */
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

/**
 * One question, with its answer beneath it while open. A press on the answer closes it as well. As
 * this second press area repeats the first, it is hidden from screen readers as a control, which
 * leaves the text inside to be reached by itself.
 */
function Question({ question, isOpen, onPress, reveal }: QuestionProps) {
  // The whole box is revealed, so the question comes into view along with its answer.
  // `collapsable={false}` keeps its native view from being optimized away, and the call waits for
  // `onLayout` because there is no position to go by before that.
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

/** An opened topic: the question whose answer shows, and whether the shopper has folded it again. */
type Opened = { question?: string; isFolded?: boolean };
/** By the topic's position. */
type AllOpened = { [topic: number]: Opened | undefined };

/**
 * `onChoose` takes the title of the question to open, or nothing to close the open one.
 */
type AccordianProps = Partial<Reveal> & {
  topic: FaqCategory;
  opened: Opened | undefined;
  onToggle: () => void;
  onChoose: (question?: string) => void;
};

const OPEN_TOPIC = [themeColors.gr_gold, themeColors.darkOrange];

/** A topic with its questions, of which one at most is open. */
function Accordian({ topic, opened, onToggle, onChoose, reveal }: AccordianProps) {
  // A topic is closed either because it has no entry or because it is folded. Only a folded one
  // still remembers its question.
  const isExpanded = !!opened && !opened.isFolded;
  const ink = isExpanded ? themeColors.white : themeColors.black;
  return (
    <View style={styles.section}>
      <Touch aria-expanded={isExpanded} onPress={onToggle}>
        <Gradient colors={isExpanded ? OPEN_TOPIC : "transparent"} angle={90} style={styles.band}>
          <TopicTitle topic={topic} suffix={UIStrings.IMAGE_EXTENSION} color={ink}>
            <Icon name={isExpanded ? "IC_UP" : "IC_DOWN"} size={20} color={ink} />
          </TopicTitle>
        </Gradient>
      </Touch>
      <View style={styles.faintLineView} />
      {isExpanded &&
        topic.itemsButton.map((question) => {
          // Capitals and spaces do not count here. Once an answer is closed, `opened.question` is
          // undefined, which compares like an empty title and so matches no question that has one.
          const isOpen = isSameQuestion(question.title, opened.question);
          return (
            <Question
              key={question.title}
              question={question}
              isOpen={isOpen}
              onPress={() => onChoose(isOpen ? undefined : question.title)}
              reveal={reveal}
            />
          );
        })}
    </View>
  );
}

type Props = Wanted & Partial<Reveal> & { topics: readonly FaqCategory[] };

/** Topics with their questions and answers. Once the shopper opens a topic, the others close. */
export function TopicAccordion({ topics, titlekey, paramKey, reveal }: Props) {
  /** What the shopper has opened. Until their first press it is undefined, and the wanted question is open. */
  const [own, setOwn] = useState<AllOpened>();
  // With a `titlekey` the position alone decides, even if the topic lacks the question: position 2
  // with "Track it?" unfolds the third topic and shows no answer.
  const isWanted = ({ itemsButton }: FaqCategory, index: number) =>
    titlekey === undefined
      ? itemsButton.some(({ title }) => isSameQuestion(title, paramKey))
      : index === titlekey;
  // Worked out anew at each render, so topics or wishes that arrive late still count before the
  // first press. If the first two of three topics have "Track it?", both get an entry with that
  // question and the third gets undefined.
  const all: AllOpened =
    own ??
    Object.fromEntries(
      topics.map((topic, at) => [at, isWanted(topic, at) ? { question: paramKey } : undefined]),
    );
  // Several answers can be open at the start, and a layout can happen more than once, but only the
  // first call may move the page. A ref will do, since nothing on the screen depends on it.
  const isRevealed = useRef(false);
  const revealFirst: Reveal["reveal"] = (answer) => {
    if (!isRevealed.current) reveal?.(answer);
    isRevealed.current = true;
  };
  return (
    <View style={styles.topics}>
      {topics.map((topic, index) => {
        const opened = all[index];
        // Folding copies all entries, so the other topics stay as they are and this one keeps its
        // question. Opening starts from an empty object, which closes the others and forgets their
        // answers. The spread comes after `question: paramKey`, so a remembered question wins over
        // the wanted one. An answer that the shopper closed is remembered as undefined, which wins
        // too, so it does not come back by itself.
        const toggle = () =>
          opened && !opened.isFolded
            ? setOwn({ ...all, [index]: { ...opened, isFolded: true } })
            : setOwn({ [index]: { question: paramKey, ...opened, isFolded: false } });
        // Choosing a question replaces this topic's entry and leaves the others alone. Topics are
        // keyed by title, so titles have to differ.
        return (
          <Accordian
            key={topic.title}
            topic={topic}
            opened={opened}
            onToggle={toggle}
            onChoose={(question) => setOwn({ ...all, [index]: { question } })}
            reveal={own ? undefined : revealFirst}
          />
        );
      })}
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
