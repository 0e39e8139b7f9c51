/*
 * Checks and takes a shopper's free text. `commentError` judges a whole comment when a caller
 * asks, whereas the box tests each change while it is typed. The text itself lives with the
 * caller; the box keeps only whether it has the focus, for the colour of its border.
 */
import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { Input } from "../../../components/inputs/Input";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { myReviewComment, returnComment } from "../../../utils/text/inputs";
import { ErrorLine } from "./pieces";
import { orderStyles } from "./styles";

const SHORTEST = 5;

/** What is wrong with a comment that was written; nothing is with none. */
export function commentError(comment: string) {
  // Has to come before the length check, which "" would fail. Three spaces are not empty, so they
  // go on, trim to length 0 and are told to be too short.
  if (!comment) return "";
  if (comment.trim().length < SHORTEST) return UIStrings.ATLEAST_FIVE_ERROR;
  return returnComment.test(comment) ? "" : UIStrings.ERROR_COMMENT;
}

type Props = {
  label: string;
  placeholder?: string;
  value: string;
  /**
   * Called only with text that passes `myReviewComment`. A change that fails is dropped, and
   * `value` stays as it was.
   */
  onChange: (text: string) => void;
  maxLength: number;
  height?: number;
  error?: string | false;
};

/** A few lines of the shopper's own. It doesn't take what a comment may not hold. */
export function CommentBox({ label, placeholder, height = 120, onChange, error, ...input }: Props) {
  const [hasFocus, setFocus] = useState(false);
  return (
    <>
      <Text style={orderStyles.inputLabel}>{label}</Text>
      <Input
        {...input}
        multiline
        placeholder={placeholder ?? UIStrings.ADD_COMMENTS}
        onChangeText={(text) => myReviewComment.test(text) && onChange(text)}
        onFocus={() => setFocus(true)}
        onBlur={() => setFocus(false)}
        style={[styles.textInputPickup, { height }, hasFocus && styles.focused]}
      />
      <ErrorLine text={error} />
    </>
  );
}

const styles = StyleSheet.create({
  textInputPickup: { paddingVertical: 10, textAlignVertical: "top" },
  focused: { borderColor: themeColors.textOrange },
});
