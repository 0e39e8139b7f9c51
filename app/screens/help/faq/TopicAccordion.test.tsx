/*
 * Checks which topics and answers are open for what the shopper came for, and how presses change
 * that. Each answer's text begins with its topic, as in "Orders: Track it?", so the screen alone
 * tells which topic an answer belongs to.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { TopicAccordion } from "./TopicAccordion";

const topicOf = (title: string, ...questions: string[]) => ({
  title,
  icon: "",
  itemsButton: questions.map((question) => ({
    title: question,
    contentText: `${title}: ${question}`,
  })),
});
/**
 * "Track it?" and "TRACK it ?" differ in capitals and spaces but must count as one question found
 * in two topics.
 */
const TOPICS = [
  topicOf("Orders", "Track it?", "Cancel it?"),
  topicOf("Returns", "Send it?", "TRACK it ?"),
  topicOf("Points", "Earn them?"),
];

const show = (wanted: { titlekey?: number; paramKey?: string }) =>
  render(<TopicAccordion topics={TOPICS} {...wanted} />);
const press = (text: string) => fireEvent.press(screen.getByText(text));
const answers = () => screen.queryAllByText(/^\w+: /).map(({ children }) => children.join(""));
/**
 * Answers end in a question mark too, so they are taken off: with "Track it?" open in two topics
 * six texts match, two of them answers, which leaves 4.
 */
const questions = () => screen.queryAllByText(/\?$/).length - answers().length;

test.each([
  [{ paramKey: "track it?" }, 4, ["Orders: Track it?", "Returns: TRACK it ?"]],
  [{ titlekey: 1, paramKey: "Track it?" }, 2, ["Returns: TRACK it ?"]],
  [{ titlekey: 2, paramKey: "Track it?" }, 1, []],
  [{}, 0, []],
])("who comes for %j sees %i questions and the answers %j", (wanted, count, found) => {
  show(wanted);
  expect(questions()).toBe(count);
  expect(answers()).toEqual(found);
});

test("one topic and one answer stay open, and a folded topic keeps its answer until another opens", () => {
  show({ paramKey: "Track it?" });
  press("Points");
  press("Earn them?");
  expect([questions(), answers()]).toEqual([1, ["Points: Earn them?"]]);
  press("Points");
  expect(questions()).toBe(0);
  press("Points");
  expect(answers()).toEqual(["Points: Earn them?"]);
  press("Orders");
  press("Cancel it?");
  expect(answers()).toEqual(["Orders: Cancel it?"]);
  press("Points");
  // Opening Orders dropped the answer kept for Points. Points falls back to the wanted "Track
  // it?", which it does not have, so its one question shows without an answer.
  expect([questions(), answers()]).toEqual([1, []]);
});
