/*
 * Styles the shopper's review cards, the headers of orders, and the scales for fit and delivery.
 * The sheets are put together from the small fragments below, so a change to a fragment shows in
 * each sheet that uses it. Some sheets are created once when the module loads; others are
 * functions handed to sheet().
 */
import { StyleSheet } from "react-native";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { themeStyles } from "../../../theme/themeStyles";

// Shared by all that shows reviews: the product page, the shopper's own reviews and their orders.

const { heebo, heebo_medium, heebo_bold } = themeFonts;
/**
 * Used whole and spread into other styles. "as const" keeps "row" a literal type, which style
 * types ask for; as a plain string it would be refused.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
/**
 * The row with its children pushed to both ends, as for a label and its value.
 */
const apart = { ...row, justifyContent: "space-between" } as const;
/**
 * Sets no direction, so it fits rows and columns alike. Two of its uses are circles, whose radius
 * must stay half the side: 20 for 40, and 12.5 for 25.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;
/**
 * Has no width of its own; it relies on its parent to stretch it.
 */
const line = { height: 1, backgroundColor: themeColors.screenBgGray };
/**
 * The size is fixed at 14, so a text of another size has to override it after the spread or, like
 * descText with its 16, spell out its own style.
 */
const face = (fontFamily: string, color: string) => ({ fontFamily, fontSize: 14, color });

/**
 * The list's top padding of 10 and a picture's least height of 100 add up to the 110 of
 * mediaContainer: change them together.
 */
export const myReviewMediaStyles = StyleSheet.create({
  mediaFlatList: { flexDirection: "row", paddingTop: 10 },
  mediaTouchable: { marginStart: 5 },
  mediaImage: { minWidth: 100, minHeight: 100 },
  mediaContainer: { flexDirection: "row", width: "90%", height: 110 },
  UploadMediaContainer: { width: 163, height: 110, marginTop: 8, marginEnd: 8 },
  closeIcon: { position: "absolute", top: 0, end: 0 },
});

/** The shopper's own reviews, one on a card. */
export const myReviewItemStyles = sheet(() => ({
  orderItemContainer: {
    marginBottom: 12,
    backgroundColor: themeColors.white,
    ...themeStyles.buttonShadow,
  },
  subContainerStyle: { padding: 14 },
  ratingBarStyle: { alignSelf: "center" },
  ratingBarStarStyle: { marginHorizontal: 4 },
  buttonStyle: { borderRadius: 4 },
  reviewStyle: { marginVertical: 10 },
}));

/**
 * The container's centring places the text's box; textAlign is needed as well, for the lines
 * within the box once the text wraps.
 */
export const myReviewEmptyStyle = sheet(() => ({
  container: { flex: 1, ...centred, padding: 20 },
  descText: {
    fontFamily: heebo,
    fontSize: 16,
    color: themeColors.textBlack2,
    textAlign: "center",
  },
}));

/** Above a card: what became of the order, and its number. */
export const reviewListItemHeaderStyles = StyleSheet.create({
  separator: line,
  orderItemStatusContainer: { ...row, padding: 14 },
  statusIcon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: themeColors.black,
    ...centred,
  },
  orderItemMsgContainer: { flex: 1, marginStart: 10 },
  orderItemMsg: face(heebo_bold, themeColors.textOrange),
  orderItemStatus: face(heebo, themeColors.textBlack),
  orderIdContainer: row,
  orderItemIdContainer: { borderBottomWidth: 1, borderBottomColor: themeColors.textOrange },
  orderItemId: face(heebo_bold, themeColors.textOrange),
});

/**
 * In statusText, overflow "hidden" belongs to the radius: on iOS the background of a text isn't
 * cut to rounded corners without it.
 */
export const orderListDetailHeaderStyles = StyleSheet.create({
  separator: line,
  statusContainer: { padding: 14, backgroundColor: themeColors.white },
  rows: { ...apart, paddingVertical: 4 },
  detailContainer: row,
  detailLabel: face(heebo, themeColors.textBlack1),
  detailValue: face(heebo_bold, themeColors.textBlack1),
  statusText: {
    ...face(heebo_medium, themeColors.textWhite),
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 5,
    backgroundColor: themeColors.textSuccess,
    overflow: "hidden",
  },
});

/** How a piece fits, from loose to tight. */
export const reviewFitProgressStyles = StyleSheet.create({
  fitsViewContainer: { height: 40 },
  fitContainer: { flexDirection: "row", justifyContent: "space-evenly" },
  fitItemContainer: { flex: 1 },
  fitsOption: { height: 4, backgroundColor: themeColors.lightGray2 },
  fitsHandle: { position: "absolute", alignSelf: "center" },
  fitHelpText: { textAlign: "center" },
});

/** How the delivery was, by numbers. */
export const reviewDeliveryRateProgressStyles = StyleSheet.create({
  deliveryContainer: { ...apart, padding: 10, backgroundColor: themeColors.white },
  deliveryRateItemTouch: { width: 25, height: 25, borderRadius: 12.5, ...centred },
  deliveryRateItem: face(heebo, themeColors.textGray2),
  deliveryRateItemActive: face(heebo_medium, themeColors.textWhite),
});
