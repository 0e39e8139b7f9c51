/*
 * Shows a dialog when the chosen store has nothing to offer for a list, with two ways on: stay
 * with the store, or turn the store off for this brand. Whether it appears depends on the parent's
 * flag and on the kind of page. The store's name comes from the shopper's choice in the Redux
 * state, and the switch is dispatched back there.
 */
import { Text, View } from "react-native";
import { useSelector } from "react-redux";
import { inStoreChoice } from "../../../api/standard";
import { ListButton } from "../../../components/buttons/ListButton";
import { Dialog } from "../../../components/overlays/Dialog";
import { UIStrings as t } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { useAppDispatch, useBrandState } from "../../../store/accessors";
import type { RootState } from "../../../store/store";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { setBrandStoreToggle } from "../../location/state/hyperlocalSlice";

type Props = {
  /**
   * Not enough by itself: the page must also be among LISTS.
   */
  modalVisible: boolean;
  /** What was looked for: the page's title, else the search word. */
  title: string;
  /**
   * Missing or empty counts as the plain product list, which is in LISTS, so the dialog can then
   * show.
   */
  pageName?: string;
  /**
   * Called on closing, on continuing and on switching. The dialog has no state of its own, so the
   * parent must lower `modalVisible` here or it stays open.
   */
  closeEmptyHlModal: () => void;
};

/** Links to a search or to monogrammed products say on the page itself that there are none. */
const LISTS: readonly string[] = [
  ROUTE_NAMES.PLP,
  ROUTE_NAMES.RECOMMENDATION_PLP,
  ROUTE_NAMES.PLP_NEW_ARRIVALS,
  ROUTE_NAMES.PLP_PREDEFINE,
  ROUTE_NAMES.PLP_SALE,
  ROUTE_NAMES.PLP_STYLE_UP,
  ROUTE_NAMES.PLP_ALL,
  ROUTE_NAMES.PLP_CLP,
  ROUTE_NAMES.CLP_L2,
];

/** Says that the chosen store has none of these products, and offers the whole collection. */
export function PLPEmptyHlModal({ modalVisible, title, pageName, closeEmptyHlModal }: Props) {
  const dispatch = useAppDispatch();
  const { colors, fonts } = useAppTheme();
  const { selectedApp } = useBrandState();
  const choice = useSelector((state: RootState) => inStoreChoice(state));
  const styles = plpEmptyHlModalStyles(colors, fonts, selectedApp);
  // Without a chosen store the name is an empty text, which keeps `toUpperCase` below from
  // failing.
  const storeName = (choice?.store?.store_name ?? "").trimEnd();
  // Closes first, then turns the store off for the selected brand only. The active date is passed
  // on as the choice has it, or as undefined when there is no choice.
  const switchGlobal = () => {
    closeEmptyHlModal();
    const { hyperlocalActiveDate } = choice ?? {};
    dispatch(setBrandStoreToggle({ brand: selectedApp, enabled: false, hyperlocalActiveDate }));
  };
  // With a title such as "Bags", the heading quotes it; an empty title gets the general wording
  // instead of a pair of bare quotation marks.
  return (
    <Dialog
      visible={modalVisible && LISTS.includes(pageName || ROUTE_NAMES.PLP)}
      onClose={closeEmptyHlModal}
      title={
        title
          ? `${t.OOPS} ${t.NO_PRODUCT} "${title}" ${t.AT_THE_STORE}`
          : `${t.OOPS} ${t.NO_PROD_FOUND} ${t.AT_THE_STORE}`
      }
    >
      <View style={styles.mainContentView}>
        <Text style={styles.ContentText}>
          <Text style={styles.storeNameText}>{storeName.toUpperCase()}</Text>
          {t.CATEGORY_NOT_IN_STOCK}
        </Text>
        <Text style={styles.ContentText}>
          {t.CLICK}
          <Text style={styles.storeNameText}>{`"${t.SWITCH_GLOBAL}"`}</Text>
          {t.GLOBAL_CONTENT}
        </Text>
        <Text style={styles.ContentText}>{t.PRODUCT_STANDARD_DELIVERY}</Text>
        <View style={styles.separator} />
        <ListButton
          buttonText={t.CONTINUE_SHOPPING}
          onPress={closeEmptyHlModal}
          containerStyle={styles.continueButton}
          buttonStyle={styles.continueBtnTxt}
        />
        <ListButton
          buttonText={t.SWITCH_GLOBAL}
          mode="filled"
          onPress={switchGlobal}
          containerStyle={styles.globalSwitchButton}
          buttonStyle={styles.switchBtnTxt}
        />
      </View>
    </Dialog>
  );
}

/**
 * Takes the brand's key besides its colours and fonts, since label size and contrast differ by
 * brand: labels are 14 for "ql" and "znr", else 13.
 */
const plpEmptyHlModalStyles = sheet((colors: BrandColors, fonts: BrandFonts, brandKey?: string) => {
  // For these two the label on the filled button is black; on all others it is white.
  const isYellow = brandKey === "bn" || brandKey === "dv";
  // Spread first into both buttons, so that the filled one can replace the black border with the
  // button colour.
  const button = { borderRadius: 6, borderColor: themeColors.textBlack } as const;
  const label = { fontSize: brandKey === "ql" || brandKey === "znr" ? 14 : 13 };
  return {
    mainContentView: { paddingTop: 12, paddingHorizontal: 20, gap: 12 },
    ContentText: {
      fontFamily: fonts.pdpFreeDeliveryL2,
      fontSize: 14,
      lineHeight: 20,
      color: themeColors.textBlack,
    },
    storeNameText: { fontFamily: fonts.font1 },
    separator: {
      width: "50%",
      height: 1,
      alignSelf: "center",
      backgroundColor: themeColors.lightGray2,
    },
    continueButton: { ...button, paddingVertical: 15 },
    continueBtnTxt: label,
    globalSwitchButton: {
      ...button,
      paddingVertical: 18,
      borderColor: colors.buttonColor,
      backgroundColor: colors.buttonColor,
    },
    switchBtnTxt: { ...label, color: isYellow ? themeColors.textBlack : themeColors.white },
  };
});
