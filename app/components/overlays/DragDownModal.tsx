import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useAppDispatch } from "../../store/accessors";
import { setDeliveryOptions } from "../../store/requests/loaderSlice";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { IconButton } from "../buttons/IconButton";
import { BottomSheet } from "./Sheet";

/** Explains a delivery notice. Closing it clears the notice that was asked for. */
export function DragDownModal({
  visible,
  title,
  context,
}: {
  visible: boolean;
  title: string;
  context: string;
}) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(visible);
  const close = () => {
    dispatch(setDeliveryOptions({}));
    setOpen(false);
  };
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
    <BottomSheet visible={isOpen} onClose={close} header={header} style={dragDownStyles.modal}>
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
