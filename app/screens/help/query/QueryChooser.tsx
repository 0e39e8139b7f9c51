/*
 * Shows the list of reasons and, under it, the form that suits the chosen one. `QueryChooser`
 * holds the reason; `DisplaySequences` holds the query for it and shares it between the form and
 * the thanks dialog. Closing that dialog by its button clears the reason, which takes the form
 * away.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { ContactReason } from "../state/contactUsCalls";
import { helpStyles } from "../styles";
import { DisplayFormOne } from "./DisplayFormOne";
import { DisplayFormThree } from "./DisplayFormThree";
import { formStyles } from "./QueryForm";
import { QuerySubmittedModal } from "./QuerySubmittedModal";
import { QuestionsDropDown } from "./QuestionsDropDown";
import { useQuery } from "./useQuery";

function DisplaySequences({ reason, onDone }: { reason: ContactReason; onDone: () => void }) {
  const query = useQuery(reason.name);
  // Either sign is enough for the form without an order. A reason with `display_sequence` 2 and
  // `show_products` 1 gets the order form; with `show_products` 0 it gets the general one.
  const isGeneral = reason.display_sequence === 1 || reason.show_products === 0;
  return (
    <View style={formStyles.form}>
      {isGeneral ? <DisplayFormThree query={query} /> : <DisplayFormOne query={query} />}
      <QuerySubmittedModal
        visibility={query.isThanking}
        onChangeVisibility={query.setThanking}
        onDone={onDone}
      />
    </View>
  );
}

/** Asks what a query is about, and shows the form for that. */
export function QueryChooser() {
  const { fonts } = useAppTheme();
  // The form is keyed by the reason's name, so another reason mounts a new form with a new query.
  // A reason whose `display_sequence` is 0 can be chosen but opens no form.
  const [reason, setReason] = useState<ContactReason>();
  return (
    <View style={styles.chooser}>
      <Text
        role="heading"
        style={[helpStyles.heading, styles.heading, { fontFamily: fonts.promoStrip }]}
      >
        {UIStrings.WHAT_CAN_WE_HELP_YOU_WITH}
      </Text>
      <QuestionsDropDown orderReport={false} chosen={reason} onChoose={setReason} />
      {reason && reason.display_sequence !== 0 && (
        <DisplaySequences key={reason.name} reason={reason} onDone={() => setReason(undefined)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chooser: {
    gap: 20,
    paddingTop: 40,
    paddingBottom: 25,
    paddingHorizontal: 20,
    backgroundColor: themeColors.white,
  },
  heading: { textTransform: "uppercase", color: themeColors.primary },
});
