/*
 * Puts its children into a bottom sheet, on request with a heading row and a scroll view. The
 * owner's `isVisible` alone decides whether it shows, so `onClose` has to turn that false. The
 * sheet also watches the focus of its navigation screen and asks to be closed when that screen is
 * left while it is open.
 */
import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { useBrandState } from "../../store/accessors";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { H } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { IconButton } from "../buttons/IconButton";
import { BottomSheet } from "./Sheet";

type Props = {
  isVisible?: boolean;
  /** Called by the close icon, the backdrop or Back, and when its screen is left. */
  onClose: () => void;
  /** Without it there is no header and no close icon. */
  heading?: string;
  containerStyle?: StyleProp<ViewStyle>;
  ScrollEnabled?: boolean;
  children: ReactNode;
};

/** A sheet with a small heading in the brand's face. */
export function CustomModal({
  isVisible = false,
  onClose,
  heading,
  containerStyle,
  ScrollEnabled,
  children,
}: Props) {
  const { selectedApp } = useBrandState();
  const { selectedBrand } = useBrandTheme();
  // The hook stands first: behind `isVisible &&` it would be skipped while the sheet is closed,
  // and React needs the same hooks at each render.
  const isLeft = !useIsFocused() && isVisible;
  // Calls the latest `onClose` without being a dependency. An owner that passes a new function at
  // each render thus doesn't set the effect off again.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isLeft) close();
  }, [isLeft]);

  // Until a brand is selected this may be undefined; the heading then has the system's font.
  const fontFamily =
    selectedApp === "ql"
      ? themeFonts.akshar_bold
      : selectedBrand?.brand_style.homepage.carouselItemName.fontFamily;
  const header = heading ? (
    <View style={customModalStyles.customeModalCloseView}>
      <Text role="heading" style={[customModalStyles.modelHeading, { fontFamily }]}>
        {heading}
      </Text>
      <IconButton icon="IC_CROSS" label="Close" size={20} onPress={onClose} />
    </View>
  ) : undefined;
  return (
    <BottomSheet
      visible={isVisible}
      onClose={onClose}
      header={header}
      style={[{ minHeight: H / 3.5 }, containerStyle]}
    >
      {ScrollEnabled ? (
        <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
      ) : (
        children
      )}
    </BottomSheet>
  );
}

const customModalStyles = StyleSheet.create({
  customeModalCloseView: {
    flexDirection: "row",
    alignItems: "center",
    paddingStart: 20,
    padding: 6,
    borderBottomWidth: 1,
    borderBottomColor: themeColors.transparentBlack2,
  },
  modelHeading: { flex: 1, fontSize: 14, textTransform: "uppercase", color: themeColors.black },
});
