import * as v from "valibot";
import { listOf, text, textOrEmpty } from "../../../api/reading";

const optionalText = v.optional(textOrEmpty, "");
const questionReader = v.looseObject({ title: text, contentText: optionalText });
const topicReader = v.looseObject({
  icon: optionalText,
  title: optionalText,
  itemsButton: listOf(questionReader),
});
export type FaqQuestion = v.InferOutput<typeof questionReader>;
export type FaqCategory = v.InferOutput<typeof topicReader>;

const holderReader = v.fallback(v.looseObject({ items: listOf(topicReader) }), { items: [] });

/** The topics of an accordion, or of the `data` of its container. */
export const topicsOf = (holder: unknown): FaqCategory[] => v.parse(holderReader, holder).items;

const SHORTEST_SEARCH = 3;

/** What is searched for: nothing, as long as it is too short to tell questions apart. */
export function searchWordOf(typed: string) {
  const word = typed.trim().toLowerCase();
  return word.length < SHORTEST_SEARCH ? "" : word;
}

export const matchesOf = ({ itemsButton }: FaqCategory, typed: string) =>
  itemsButton.filter(({ title }) => title.toLowerCase().includes(searchWordOf(typed)));

const plain = (title = "") => title.replaceAll(" ", "").toLowerCase();

/** Editors write each question on several pages, not always alike. */
export const isSameQuestion = (one: string, other?: string) => plain(one) === plain(other);
