/*
 * Gives content the app's usual frame: a bottom sheet with a title row, or a box in the middle of
 * the screen. Both follow the owner's `visibility` and turn each wish to close into
 * `onChangeVisibility(false)`. The brand's theme touches only the title of the sheet.
 */
import type { ReactNode } from "react";
import { type StyleProp, Text, type TextStyle, View } from "react-native";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { H } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { IconButton } from "../buttons/IconButton";
import { Dialog } from "./Dialog";
import { BottomSheet } from "./Sheet";

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  title: string;
  /** The title looks alike in all brands. */
  isCommon?: boolean;
  /**
   * Takes away just the icon of the sheet: the backdrop, Back and a drag still close it.
   */
  removeCloseIcon?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  /** A box in the middle of the screen in place of a sheet. */
  isCentered?: boolean;
  /** How dark the screen behind gets. */
  dim?: number;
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
  dim,
  children,
}: Props) {
  const { selectedBrand } = useBrandTheme();
  const styles = modalViewStyles();
  const close = () => onChangeVisibility(false);
  // From here `isCommon`, `removeCloseIcon` and `titleStyle` have no effect, as `Dialog` draws its
  // own title and cross.
  if (isCentered) {
    return (
      <Dialog visible={visibility} onClose={close} title={title} dim={dim}>
        <View style={styles.contentContainer}>{children}</View>
      </Dialog>
    );
  }
  // One whole style is taken, not a mix: the caller's, else the brand's, else the default. A
  // `titleStyle` with only a color thus loses the default's font, size and capitals.
  const brandTitle = isCommon ? undefined : selectedBrand?.brand_style.common.modalHeaderText;
  // With an empty title the row's least height falls from 70 to 10 and its shadow goes. The empty
  // text still fills the row and keeps the cross at the end.
  const header = (
    <View style={[styles.headerContainer, !title && styles.headerContainerWithoutTitle]}>
      <Text role="heading" style={[{ flex: 1 }, titleStyle ?? brandTitle ?? styles.headerText]}>
        {title}
      </Text>
      {!removeCloseIcon && <IconButton icon="IC_CROSS" label="Close" onPress={close} />}
    </View>
  );
  return (
    <BottomSheet visible={visibility} onClose={close} header={header} dim={dim}>
      <View style={styles.contentContainer}>{children}</View>
    </BottomSheet>
  );
}

/**
 * With `H` at 800 the content gets at most 560. `flexShrink` lets it become smaller still, so that
 * a scroll view inside scrolls and isn't cut off.
 */
const modalViewStyles = sheet(() => ({
  headerContainer: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 70,
    paddingStart: 15,
    paddingEnd: 5,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: themeColors.white,
    boxShadow: "0px 5px 4px rgba(0, 0, 0, 0.1)",
  },
  headerContainerWithoutTitle: { minHeight: 10, boxShadow: "none" },
  headerText: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 20,
    lineHeight: 26,
    color: themeColors.black,
    textTransform: "uppercase",
  },
  contentContainer: { flexShrink: 1, maxHeight: H * 0.7, paddingVertical: 15 },
}));
