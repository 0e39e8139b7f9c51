/*
 * Draws the closing notes of a page as a heading and a bulleted list, one row for each string.
 * Each string is also the React key of its row, so the notes passed in have to differ from one
 * another.
 */
import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { themeColors } from "../../theme/palette";
import { pageStyles } from "./styles";

/**
 * The bullet is a text of its own beside the note, so wrapped lines align with the first.
 */
const NoteUnorderListItem = ({ data }: { data: string }) => (
  <View style={noteItemStyles.containerStyle}>
    <Text style={[pageStyles.strong, noteItemStyles.bulletStyle]}>•</Text>
    <Text style={[pageStyles.text, noteItemStyles.textStyle]}>{data}</Text>
  </View>
);

/** The small print at the end of a page. */
export const Notes = ({ notes }: { notes: readonly string[] }) => (
  <View style={noteItemStyles.list}>
    <Text role="heading" style={pageStyles.heading}>{`${UIStrings.NOTE}:`}</Text>
    {notes.map((note) => (
      <NoteUnorderListItem key={note} data={note} />
    ))}
  </View>
);

/**
 * `flex: 1` on the text keeps a long note within the row.
 */
const noteItemStyles = StyleSheet.create({
  list: {
    gap: 8,
    marginHorizontal: 16,
    marginTop: 20,
    paddingTop: 16,
    borderTopWidth: 1,
    borderTopColor: themeColors.mercury,
  },
  containerStyle: { flexDirection: "row", gap: 8 },
  bulletStyle: { color: themeColors.textGray2 },
  textStyle: { flex: 1, fontSize: 13 },
});
