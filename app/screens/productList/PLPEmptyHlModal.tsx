/*
 * Tells the shopper that the chosen store lacks the products and gives two ways out. Staying only
 * calls the parent's onClose; leaving calls it too and then switches the brand's store mode off in
 * the Redux store. The dialog keeps no state of its own: visibility comes from the parent, and the
 * store's name and date come from the hyperlocal state of the selected brand.
 */
import { StyleSheet, Text, View } from "react-native";
import { Dialog } from "../../components/Dialog";
import { ListButton } from "../../components/ListButton";
import { UIStrings as t } from "../../config/uiStrings";
import { useAppDispatch, useBrandState, useHyperlocalState } from "../../store/accessors";
import { useAppTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { setBrandStoreToggle } from "../location/hyperlocalSlice";

type Props = {
  visible: boolean;
  /** What was looked for: the page's title, else the search word. */
  subject: string;
  onClose: () => void;
};

/** Says that the chosen store has none of these products, and offers the whole collection. */
export function PLPEmptyHlModal({ visible, subject, onClose }: Props) {
  const dispatch = useAppDispatch();
  const { colors, fonts } = useAppTheme();
  const { selectedApp } = useBrandState();
  const { brandStoreData } = useHyperlocalState();
  // Store choices are kept per brand, so without a selected brand there is no choice, and the
  // lines below have to cope with that.
  const choice = selectedApp && brandStoreData[selectedApp];
  // The name counts only while store mode is enabled. A disabled choice, a missing store or a
  // missing name all give an empty string, so toUpperCase below always has a string to work on.
  // Spaces at the end are cut off.
  const storeName = choice?.enabled ? (choice.store?.store_name ?? "").trimEnd() : "";
  const strong = { fontFamily: fonts.font1 };
  const leaveStore = () => {
    onClose();
    // The date is taken from an enabled choice and sent along with the switch. Without one it is
    // undefined, and the empty object keeps the destructuring from failing.
    const { hyperlocalActiveDate } = choice?.enabled ? choice : {};
    dispatch(setBrandStoreToggle({ brand: selectedApp, enabled: false, hyperlocalActiveDate }));
  };
  return (
    <Dialog
      visible={visible}
      onClose={onClose}
      title={
        subject
          ? `${t.OOPS} ${t.NO_PRODUCT} "${subject}" ${t.AT_THE_STORE}`
          : `${t.OOPS} ${t.NO_PROD_FOUND} ${t.AT_THE_STORE}`
      }
    >
      <View style={styles.content}>
        <Text style={styles.text}>
          <Text style={strong}>{storeName.toUpperCase()}</Text>
          {t.CATEGORY_NOT_IN_STOCK}
        </Text>
        <Text style={styles.text}>
          {t.CLICK}
          <Text style={strong}>{`"${t.SWITCH_GLOBAL}"`}</Text>
          {t.GLOBAL_CONTENT}
        </Text>
        <Text style={styles.text}>{t.PRODUCT_STANDARD_DELIVERY}</Text>
        <View style={styles.line} />
        <ListButton buttonText={t.CONTINUE_SHOPPING} onPress={onClose} />
        <ListButton
          buttonText={t.SWITCH_GLOBAL}
          mode="filled"
          onPress={leaveStore}
          containerStyle={{ backgroundColor: colors.buttonColor, borderColor: colors.buttonColor }}
        />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, gap: 12 },
  text: { fontSize: 14, lineHeight: 20, color: themeColors.textBlack },
  line: {
    width: "50%",
    height: 1,
    alignSelf: "center",
    backgroundColor: themeColors.lightGray2,
  },
});
