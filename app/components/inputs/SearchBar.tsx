/*
 * Draws a row with a search button, a text field and up to two further buttons. It holds no text
 * of its own: typing and clearing both go to `handleChange`, and the field shows whatever `value`
 * the owner passes back. The clear button exists only while there is text, the voice button only
 * when its callback is given.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { PLATFORM } from "../../platform/device";
import { themeColors } from "../../theme/palette";
import { IconButton } from "../buttons/IconButton";
import { Input } from "./Input";

type Props = {
  value: string;
  placeholder?: string;
  handleChange: (text: string) => void;
  /**
   * Gets no text to search for, so the owner uses the `value` it keeps. The button is disabled
   * while that is empty, but the keyboard's search key isn't held back here.
   */
  handleSubmit: () => void;
  /** Opens the owner's sheet for searching by voice. Left out where nothing understands speech. */
  setModalVisible?: (visible: true) => void;
  /**
   * Goes to the text field, after its own styles, and not to the row.
   */
  style?: StyleProp<TextStyle>;
  onSearchFocus?: () => void;
};

export const SearchBar = ({
  value,
  placeholder = "Search",
  handleChange,
  handleSubmit,
  setModalVisible,
  style,
  onSearchFocus,
}: Props) => (
  <View style={utilStyles.viewContainer}>
    <IconButton
      icon="IC_SEARCH"
      label={UIStrings.SEARCH}
      onPress={handleSubmit}
      disabled={!value}
    />
    <Input
      role="searchbox"
      value={value}
      placeholder={placeholder}
      onChangeText={handleChange}
      onSubmitEditing={handleSubmit}
      onFocus={onSearchFocus}
      returnKeyType="search"
      style={[utilStyles.input, style]}
    />
    {!!value && (
      <IconButton icon="IC_CHECKBOX" label="Clear" size={18} onPress={() => handleChange("")} />
    )}
    {setModalVisible && (
      <IconButton icon="IC_VOICE" label="Search by voice" onPress={() => setModalVisible(true)} />
    )}
  </View>
);

const utilStyles = StyleSheet.create({
  viewContainer: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: PLATFORM === "ios" ? 10 : 2,
  },
  input: {
    flex: 1,
    paddingHorizontal: 4,
    borderWidth: 0,
    backgroundColor: themeColors.transparent,
    // A browser draws its own ring around a field; here the box around the whole bar is enough.
    outlineStyle: "solid",
    outlineWidth: 0,
    fontSize: 16,
  },
});
