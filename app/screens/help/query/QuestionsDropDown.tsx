/*
 * Shows the chosen reason in a head row that folds a list in and out. The reasons come from a
 * request; the open list shows them, a spinner, or an error row that asks again when pressed. Only
 * the folding is kept here, since the choice goes out through `onChoose` and comes back as
 * `chosen`.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { useOwnRequest } from "../../../store/requests/useOwnRequest";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { type ContactReason, fetchReasons } from "../state/contactUsCalls";

type Props = {
  /** It asks about one ordered item. */
  orderReport: boolean;
  customProduct?: boolean;
  chosen?: ContactReason;
  onChoose: (reason: ContactReason) => void;
};

/** Lets the shopper say what their query is about. Its owner keeps the choice. */
export function QuestionsDropDown({ orderReport, customProduct, chosen, onChoose }: Props) {
  const [visible, setVisible] = useState(false);
  // Both values stand in the key object and in the call. They have to stay in step, so that an
  // answer belongs to the kind of list that is asked for.
  const {
    answer: reasonsData,
    status,
    retry,
  } = useOwnRequest({ orderReport, customProduct }, () => fetchReasons(orderReport, customProduct));
  // The parts under the head row are each tied to `visible`, so a failed or running request shows
  // nothing until the list is opened.
  return (
    <View style={styles.box}>
      <Touch aria-expanded={visible} onPress={() => setVisible(!visible)} style={styles.row}>
        <Text style={styles.text}>{chosen?.name ?? UIStrings.PLEASE_SELECT_QUERY}</Text>
        <Icon name={visible ? "IC_UP" : "IC_DOWN"} size={18} />
      </Touch>
      {visible && status === "failed" && (
        <Touch onPress={retry} style={[styles.row, styles.choice]}>
          <Text style={[styles.text, styles.failed]}>{UIStrings.SOMETHIN_WENT_GRONG}</Text>
          <Icon name="IC_REFRESH" size={18} />
        </Touch>
      )}
      {visible && status === "loading" && (
        <ActivityIndicator color={themeColors.black} style={styles.waiting} />
      )}
      {visible &&
        reasonsData?.map((reason) => (
          <Touch
            key={reason.name}
            onPress={() => {
              // Folds the list before passing the reason on; the head row shows the new name once
              // the owner hands it back. The name is also each row's key, so it has to be unique
              // within the list.
              setVisible(false);
              onChoose(reason);
            }}
            style={[styles.row, styles.choice]}
          >
            <Text numberOfLines={2} style={styles.text}>
              {reason.name}
            </Text>
          </Touch>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: themeColors.textInputBorderDefault,
    borderRadius: 4,
    backgroundColor: themeColors.white,
  },
  row: { flexDirection: "row", alignItems: "center", minHeight: 44, paddingHorizontal: 12 },
  choice: { borderTopWidth: 1, borderTopColor: themeColors.faintGray },
  text: { flex: 1, fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack },
  waiting: { minHeight: 44 },
  failed: { color: themeColors.textError },
});
