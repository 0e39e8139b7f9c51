/*
 * Wraps `ToolbarCommon` in the bar's outer container, coloured for the shop in `shopId`, and
 * passes all its props on unchanged.
 */
import { View } from "react-native";
import { useBrandTheme } from "../../theme/brandTheme";
import { TOOLBAR_HEIGHT, toolbarStyles } from "./styles";
import { ToolbarCommon, type ToolbarProps } from "./ToolbarCommon";

/** The top bar of nearly every screen. */
export function HomeTitle(props: ToolbarProps) {
  const { colors } = useBrandTheme(props.shopId);
  return (
    <View style={toolbarStyles(colors, TOOLBAR_HEIGHT).mainContainer}>
      <ToolbarCommon {...props} />
    </View>
  );
}
