import { View } from "react-native";
import type { IconName } from "../../assets/icons/registry";
import type { BrandThemePack } from "../../theme/brands";
import { IconButton } from "../buttons/IconButton";
import { Label } from "../texts/Label";
import { TOOLBAR_HEIGHT, toolbarStyles } from "./styles";

type Props = {
  icon: IconName;
  label: string;
  /** Shown in a badge unless it is 0. */
  count: number;
  /** Larger counts show as this number and a plus. */
  most?: number;
  colors: BrandThemePack["colors"];
  color?: string;
  onPress: () => void;
};

/** A button that tells how many things lie behind it. */
export function CountButton({ count, most = count, label, colors, color, ...button }: Props) {
  const styles = toolbarStyles(colors, TOOLBAR_HEIGHT);
  const shown = count > most ? `${most}+` : String(count);
  return (
    <View>
      <IconButton
        {...button}
        label={count > 0 ? `${label}, ${shown}` : label}
        area={40}
        color={color ?? colors.toolbar_action_btn}
      />
      {count > 0 && (
        <View aria-hidden style={styles.badgeContainer}>
          <Label style={styles.badgeText}>{shown}</Label>
        </View>
      )}
    </View>
  );
}
