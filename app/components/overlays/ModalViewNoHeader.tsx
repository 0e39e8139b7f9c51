/*
 * Shows content in a bottom sheet without title or cross, under the plain grip that `BottomSheet`
 * draws by itself. The owner keeps `visibility` and is asked to turn it off by a drag, a press
 * beside the sheet or Back.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { H } from "../../theme/metrics";
import { sheet } from "../../theme/sheet";
import { BottomSheet } from "./Sheet";

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  /**
   * Comes after the default style, so it can replace the padding below.
   */
  modalViewStyle?: StyleProp<ViewStyle>;
  contentContainer?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const ModalViewNoHeader = ({
  visibility,
  onChangeVisibility,
  modalViewStyle,
  contentContainer,
  children,
}: Props) => (
  <BottomSheet
    visible={visibility}
    onClose={() => onChangeVisibility(false)}
    style={[noHeaderStyles().modalView, modalViewStyle]}
  >
    <View style={[noHeaderStyles().contentContainer, contentContainer]}>{children}</View>
  </BottomSheet>
);

const noHeaderStyles = sheet(() => ({
  modalView: { paddingBottom: 15 },
  contentContainer: { flexShrink: 1, maxHeight: H * 0.75 },
}));
