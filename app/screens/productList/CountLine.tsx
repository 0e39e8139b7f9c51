/*
 * Prints one line with the loaded and the total number of products from the list context.
 */
import { StyleSheet, Text } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { useAppTheme } from "../../theme/brandTheme";
import { useList } from "./listContext";

/** How many products are loaded, and how many there are: "64 / 230 items found". */
export function CountLine() {
  const { fonts } = useAppTheme();
  // At zero the prefix with the slash is left out, so an empty list reads "0 items found".
  const loaded = useList((state) => state.hits.length);
  const total = useList((state) => state.total);
  return (
    <Text style={[styles.text, { fontFamily: fonts.font2 }]}>
      {`${loaded ? `${loaded} / ` : ""}${total} ${UIStrings.ITEMS_FOUND}`}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 14, lineHeight: 18 } });
