/*
 * Turns a value of the store into an open sheet. All copies read the same `deliveryOpts`, and
 * `useIsInView` keeps those of other pages shut. There is no flag of its own for being open:
 * closing dispatches to the store, and the sheet goes once `deliveryOpts` is empty there.
 */
import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useRootLoaderState } from "../../store/accessors";
import { setDeliveryOptions } from "../../store/requests/loaderSlice";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { IconButton } from "../buttons/IconButton";
import { useIsInView } from "../layout/useIsInView";
import { BottomSheet } from "./Sheet";

/** Explains the delivery notice that was pressed. Each page with such notices has one; that of the page in view opens. */
export function DragDownModal() {
  const dispatch = useAppDispatch();
  const { deliveryOpts } = useRootLoaderState();
  const isInView = useIsInView();
  // Stands below the hooks, which have to run at each render. A closed sheet isn't rendered at
  // all, which is why `visible` is constant further down.
  if (!deliveryOpts || !isInView) return null;
  // Anything but the free delivery text gets the explanation of returns and exchanges, so a third
  // kind of notice needs a case of its own here.
  const [title, context] =
    deliveryOpts === UIStrings.FREE_DELIVERY
      ? [UIStrings.FREE_DELIVERY_DETAILS, UIStrings.FREE_DELIVERY_ANS]
      : [UIStrings.RETURN_EX, UIStrings.RETURN_EXCHANGE_ANS];
  const close = () => dispatch(setDeliveryOptions({}));
  // The sheet is dragged by its header, so the bar and the title row are handed over together. In
  // the content below, the bar could not be gripped.
  const header = (
    <>
      <View style={dragDownStyles.rectStyle} />
      <View style={dragDownStyles.head}>
        <Text role="heading" style={dragDownStyles.title}>
          {title}
        </Text>
        <IconButton icon="IC_CROSS" label="Close" color={themeColors.textBlack2} onPress={close} />
      </View>
    </>
  );
  return (
    <BottomSheet visible onClose={close} header={header} style={dragDownStyles.modal}>
      <Text style={dragDownStyles.contentText}>{context}</Text>
    </BottomSheet>
  );
}

const dragDownStyles = StyleSheet.create({
  modal: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  rectStyle: {
    width: 50,
    height: 4,
    marginTop: 20,
    alignSelf: "center",
    borderRadius: 4,
    backgroundColor: themeColors.bgColorSize,
  },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingStart: 24,
    paddingEnd: 5,
    borderBottomWidth: 1,
    borderBottomColor: themeColors.lightGray2,
  },
  title: {
    width: "80%",
    fontFamily: themeFonts.heebo_bold,
    fontSize: 16,
    lineHeight: 20,
    color: themeColors.textBlack,
    textTransform: "uppercase",
  },
  contentText: {
    marginHorizontal: 24,
    marginTop: 10,
    marginBottom: 30,
    fontFamily: themeFonts.heebo,
    fontSize: 12,
    lineHeight: 18,
    color: themeColors.dragGrey,
  },
});
