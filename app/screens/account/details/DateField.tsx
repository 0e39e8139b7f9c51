/*
 * Draws a birth date in a bordered row with a calendar icon beside it. The value goes through
 * `renderDobFormat` before it is shown, and the placeholder is handed on with it. `isLocked` only
 * turns the text and the icon grey, so a parent that locks the date must also keep the press from
 * opening a picker.
 */
import { StyleSheet, View } from "react-native";
import { Icon } from "../../../components/media/Icon";
import { pageStyles } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { renderDobFormat } from "../../../utils/text/birthday";
import { ReadOnlyBox } from "../../login/fields/ReadOnlyBox";

/** A date of birth in a box. It takes no press itself: what stands around it does. */
export const DateField = ({ value, isLocked }: { value: string; isLocked?: boolean }) => (
  <View style={styles.box}>
    <ReadOnlyBox
      value={renderDobFormat(value)}
      placeholder={UIStrings.DOB_PLACEHOLDER}
      style={[pageStyles.text, isLocked && styles.locked]}
    />
    <Icon name="IC_CALENDAR" size={20} color={isLocked ? themeColors.textGray3 : undefined} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 44,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: themeColors.textInputBorderDefault,
    borderRadius: 5,
  },
  locked: { color: themeColors.textGray2 },
});
