/*
 * Shows content under a title, either in a `Dialog` or in a `BottomSheet` with a header built
 * here. The caller owns the visibility: closing only reports `false` through `onChangeVisibility`,
 * and the view stays until `visibility` itself changes.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { useBrandTheme } from "../theme/brandTheme";
import { themeFonts } from "../theme/fonts";
import { themeColors } from "../theme/palette";
import { Dialog } from "./Dialog";
import { IconButton } from "./IconButton";
import { BottomSheet } from "./Sheet";

type Props = {
  visibility: boolean;
  /**
   * Only ever called with `false` from here.
   */
  onChangeVisibility: (visible: boolean) => void;
  /**
   * An empty title shrinks the sheet's header from at least 70 points to a strip of at least 10,
   * without padding at the start or a shadow.
   */
  title: string;
  /** The title looks alike in all brands. */
  isCommon?: boolean;
  /**
   * Matters for the sheet only, as do `titleStyle` and `isCommon`; the centred box is given just
   * the title.
   */
  removeCloseIcon?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  /** A box in the middle of the screen in place of a sheet. */
  isCentered?: boolean;
  children?: ReactNode;
};

/** The usual sheet, with a title and a close icon. What may grow long in it brings its own scroll view. */
export function ModalView({
  visibility,
  onChangeVisibility,
  title,
  isCommon = false,
  removeCloseIcon = false,
  titleStyle,
  isCentered = false,
  children,
}: Props) {
  // Stands above the early return because hooks must run in the same order on every render.
  const { selectedBrand } = useBrandTheme();
  const close = () => onChangeVisibility(false);
  if (isCentered) {
    return (
      <Dialog visible={visibility} onClose={close} title={title}>
        <View style={styles.content}>{children}</View>
      </Dialog>
    );
  }
  // The looks replace each other and are not merged: `titleStyle` first, then the brand's, then
  // `commonTitle`. A `titleStyle` with nothing but a colour therefore also drops the common font,
  // size and capitals.
  const brandTitle = isCommon ? undefined : selectedBrand?.brand_style.common.modalHeaderText;
  // Handed to the sheet as its header, so it is also the part by which the sheet is dragged. The
  // title is rendered even when empty, since its `flex: 1` pushes the close icon to the end.
  const header = (
    <View style={[styles.header, title ? styles.titled : styles.strip]}>
      <Text role="heading" style={[styles.title, titleStyle ?? brandTitle ?? styles.commonTitle]}>
        {title}
      </Text>
      {!removeCloseIcon && <IconButton icon="IC_CROSS" label="Close" onPress={close} />}
    </View>
  );
  return (
    <BottomSheet visible={visibility} onClose={close} header={header}>
      <View style={styles.content}>{children}</View>
    </BottomSheet>
  );
}

/**
 * The header repeats the sheet's corner radius of 15, or its white background would fill the
 * rounded corners. `flexShrink` on `content` lets a long scroll view shrink to the height the
 * sheet allows.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: themeColors.white,
  },
  titled: {
    minHeight: 70,
    paddingStart: 15,
    paddingEnd: 5,
    boxShadow: "0px 3px 4px rgba(0, 0, 0, 0.08)",
  },
  strip: { minHeight: 10, paddingEnd: 5 },
  title: { flex: 1 },
  commonTitle: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 20,
    lineHeight: 26,
    color: themeColors.black,
    textTransform: "uppercase",
  },
  content: { flexShrink: 1, paddingVertical: 15 },
});
