/*
 * Lays out a whole rewards page as one scrolling column: hint, brand cards, optional warning,
 * history, help strip and notes. It holds no state and fetches nothing; the page passes finished
 * nodes for the cards, the filter and the history, so their data and choices stay with that page.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { Notes } from "../../../components/shopperPage/Notes";
import { SectionHeading } from "../../../components/shopperPage/Section";
import { pageStyles } from "../../../components/shopperPage/styles";
import { themeColors } from "../../../theme/palette";

type Props = {
  hint: string;
  /** One for each brand, two in a row. */
  cards: ReactNode;
  /** Stands under the cards, in the colour of errors. */
  warning?: string;
  /**
   * The heading, filter, notes and children reach the layout through rest; the filter is handed to
   * the section heading as its action.
   */
  heading: string;
  filter: ReactNode;
  help: { text: string; button: string; onPress: () => void };
  notes: readonly string[];
  /** The history. */
  children: ReactNode;
};

/** The page of credits, and that of loyalty points. */
export const RewardsLayout = ({ hint, cards, warning, help, ...rest }: Props) => (
  <ScrollView contentContainerStyle={pageStyles.content}>
    <Text style={[pageStyles.text, styles.hint]}>{hint}</Text>
    <View style={styles.cards}>{cards}</View>
    {!!warning && <Text style={[pageStyles.text, styles.warning]}>{warning}</Text>}
    <View style={styles.history}>
      <SectionHeading title={rest.heading} action={rest.filter} />
      {rest.children}
    </View>
    <View style={styles.help}>
      <Text style={[pageStyles.text, pageStyles.grow]}>{help.text}</Text>
      <ListButton
        mode="filled"
        buttonText={help.button}
        onPress={help.onPress}
        containerStyle={styles.button}
      />
    </View>
    <Notes notes={rest.notes} />
  </ScrollView>
);

/**
 * The cards' row pads 10 at the sides and each BrandCard cell adds 6, which lines the tiles up
 * with the 16 used around the hint and the help text. Wrapping puts a third half-width cell on a
 * new row.
 */
const styles = StyleSheet.create({
  hint: { padding: 16, paddingBottom: 10 },
  cards: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 10 },
  warning: {
    marginTop: 10,
    marginHorizontal: 16,
    color: themeColors.textFailed,
    textAlign: "center",
  },
  history: { gap: 8, marginTop: 16, borderTopWidth: 1, borderTopColor: themeColors.mercury },
  help: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginTop: 20,
    padding: 16,
    backgroundColor: themeColors.faintGray,
  },
  button: { minWidth: 120 },
});
