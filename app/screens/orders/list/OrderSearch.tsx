/*
 * Lets the shopper type an order number or pick one from a list of suggestions, and hands the word
 * to onSearch. Typing changes only the box; the keyboard's search key, both buttons and a
 * suggestion all go through search, which fills the box, closes the list and then reports. The
 * list shows while the box has the focus or a press on the list is under way.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, TextInput, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";

type Props = {
  placeholder: string;
  /** What it holds at first. */
  initial?: string;
  /**
   * Shown as given, whatever is typed; narrowing them is up to the parent. Each serves as a React
   * key, so they must be unique.
   */
  suggestions: readonly string[];
  /**
   * The word comes trimmed and may be empty: the cross searches for "", which the parent has to
   * understand as no word.
   */
  onSearch: (word: string) => void;
};

/** The box in which an order is found by its number. */
export function OrderSearch({ placeholder, initial = "", suggestions, onSearch }: Props) {
  const input = useRef<TextInput>(null);
  // The initial word is read at mount only; a later change of the prop doesn't reach the box.
  const [typed, setTyped] = useState(initial);
  const [hasFocus, setFocus] = useState(false);
  // A press on a suggestion may take the focus before it is over.
  const [isPressing, setPressing] = useState(false);
  const search = (word: string) => {
    // A suggestion or the cross brings a word that isn't in the box yet.
    setTyped(word);
    // isPressing alone would keep the list up, so it is cleared here without waiting for the
    // pointer to leave.
    setPressing(false);
    input.current?.blur();
    // Only the reported word is trimmed: " 1070 " stays in the box but is searched as "1070".
    onSearch(word.trim());
  };
  return (
    <View style={styles.frame}>
      <View style={styles.autocompleteContainer}>
        <TextInput
          ref={input}
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={themeColors.textGray2}
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="search"
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={() => search(typed)}
          onFocus={() => setFocus(true)}
          onBlur={() => setFocus(false)}
          style={styles.autocompleteInputContainer}
        />
        {!!typed && (
          <IconButton
            icon="IC_CROSS"
            label="Clear"
            size={16}
            area={40}
            onPress={() => search("")}
          />
        )}
        <IconButton
          icon="IC_SEARCH"
          label="Search"
          size={20}
          area={40}
          onPress={() => search(typed)}
        />
      </View>
      {(hasFocus || isPressing) && suggestions.length > 0 && (
        <ScrollView
          keyboardShouldPersistTaps="always"
          onPointerDown={() => setPressing(true)}
          onPointerLeave={() => setPressing(false)}
          style={styles.autocompleteListView}
        >
          {suggestions.map((number) => (
            <Touch key={number} onPress={() => search(number)} style={styles.suggestion}>
              <Text style={styles.autoCompleteTextSuggestion}>{number}</Text>
            </Touch>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const box = {
  borderColor: themeColors.textInputBorderDefault,
  borderRadius: 5,
  backgroundColor: themeColors.white,
};

/**
 * The list hangs over what follows the box, hence the zIndex on the frame. An input of 40 with a
 * border of 1 above and below makes 42, so top 46 leaves a gap of 4.
 */
const styles = StyleSheet.create({
  frame: { zIndex: 1, marginHorizontal: 20, marginTop: 14 },
  autocompleteContainer: { ...box, flexDirection: "row", borderWidth: 1 },
  autocompleteInputContainer: {
    flex: 1,
    height: 40,
    paddingHorizontal: 12,
    fontFamily: themeFonts.heebo,
    fontSize: 14,
    color: themeColors.textBlack,
  },
  autocompleteListView: {
    ...box,
    position: "absolute",
    top: 46,
    width: "100%",
    maxHeight: 200,
    borderWidth: 0.5,
    boxShadow: `0px 4px 8px ${themeColors.transparentBlack2}`,
  },
  autoCompleteTextSuggestion: { fontFamily: themeFonts.babasNeueRegular, fontSize: 16 },
  suggestion: { paddingHorizontal: 12, paddingVertical: 11 },
});
