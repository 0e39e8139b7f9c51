/*
 * Draws the stars, texts, photos, fit and delivery rate of one draft and reports each edit as a
 * partial draft with just the changed field. It holds no state, so an edit shows only after the
 * caller has merged it and passed the new draft back. The photos arrive as a ready element, which
 * lets the caller choose between adding and viewing them.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import { FieldError } from "../../../components/inputs/LoginTextInput";
import { StarRating } from "../../../components/inputs/StarRating";
import { Section } from "../../../components/shopperPage/Section";
import { pageStyles } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { type Draft, isReviewText, LONGEST, type Mistakes } from "../state/draft";
import { ReviewDeliveryRateProgress, ReviewFitProgress } from "./scales";

/**
 * Each row holds a draft field, its label and its placeholder. The const assertion keeps the field
 * names literal, so they can index the draft, the mistakes and LONGEST under type checking.
 */
const TEXTS = [
  ["title", UIStrings.TITLE, UIStrings.ENTER_TITLE],
  ["comment", UIStrings.REVIEW_TITLE, UIStrings.LEAVE_REVIEW],
] as const;

type Props = {
  draft: Draft;
  /** Without it the review is only shown. */
  onChange?: (change: Partial<Draft>) => void;
  /**
   * Messages by field. Those for the rating, title and comment are drawn, each under its own
   * input.
   */
  mistakes?: Mistakes;
  /** What has become of a review that was sent. */
  approval?: string;
  /**
   * Placed between the texts and the fit scale.
   */
  photos: ReactNode;
};

/** All that a review says, to be written or to be read. */
export function ReviewFields({ draft, onChange, mistakes = {}, approval, photos }: Props) {
  // The text inputs are controlled, and a text that fails isReviewText is dropped whole: typing
  // "<" after "Nice" offers "Nice<", no change is reported, and the field keeps "Nice". Clearing a
  // field still works, since the pattern accepts no characters at all. When reading, a text that
  // is empty shows as "-".
  return (
    <>
      <Section title={UIStrings.RATE_THIS_PRODUCT + (approval ? ` (${approval})` : "")}>
        <StarRating
          size={40}
          rating={draft.rating}
          onChange={onChange && ((rating) => onChange({ rating }))}
          style={writeReviewStyles.stars}
        />
        <View style={pageStyles.apart}>
          <Text style={pageStyles.hint}>{UIStrings.DISLIKE}</Text>
          <Text style={pageStyles.hint}>{UIStrings.LIKE}</Text>
        </View>
        <FieldError text={mistakes.rating} />
      </Section>
      <View style={[pageStyles.panel, writeReviewStyles.inputContainer]}>
        {TEXTS.map(([field, label, placeholder]) => (
          <View key={field} style={writeReviewStyles.field}>
            <Text style={pageStyles.label}>{label}</Text>
            {onChange ? (
              <TextInput
                aria-label={label}
                placeholder={placeholder}
                placeholderTextColor={themeColors.textGray2}
                keyboardType="ascii-capable"
                multiline={field === "comment"}
                maxLength={LONGEST[field]}
                value={draft[field]}
                onChangeText={(text) => isReviewText(text) && onChange({ [field]: text })}
                style={[
                  pageStyles.text,
                  writeReviewStyles.textInput,
                  field === "comment" && writeReviewStyles.area,
                ]}
              />
            ) : (
              <Text style={pageStyles.text}>{draft[field] || "-"}</Text>
            )}
            <FieldError text={mistakes[field]} />
          </View>
        ))}
        {photos}
        <Text style={pageStyles.label}>{UIStrings.HOW_IT_FITS}</Text>
        <ReviewFitProgress
          value={draft.fit}
          disabled={!onChange}
          onChange={(fit) => onChange?.({ fit })}
        />
      </View>
      <Section title={UIStrings.RATE_DELIVERY_EXPERIENCE}>
        <ReviewDeliveryRateProgress
          value={draft.deliveryRate}
          disabled={!onChange}
          onChange={(deliveryRate) => onChange?.({ deliveryRate })}
        />
      </Section>
    </>
  );
}

/**
 * The comment's input takes textInput first and area after it, so the later minHeight of 110 wins
 * over 44. Android centres text vertically in a tall input unless textAlignVertical says
 * otherwise.
 */
const writeReviewStyles = StyleSheet.create({
  stars: { justifyContent: "space-between" },
  inputContainer: { marginTop: 12 },
  field: { gap: 4 },
  textInput: {
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: themeColors.textInputBorderDefault,
    borderRadius: 5,
  },
  area: { minHeight: 110, textAlignVertical: "top" },
});
