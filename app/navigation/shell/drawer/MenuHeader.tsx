/*
 * Draws the bar at the top of the menu, with a button that reports the click and then closes the
 * menu, and beside it the brand's logo if there is one.
 */
import { View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import type { LogoDrawing } from "../../../assets/logos/drawing";
import { IconButton } from "../../../components/buttons/IconButton";
import { useBrandState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { type BlockProps, closeMenu } from "./block";
import { menuHeaderStyles } from "./styles";

type Props = BlockProps & { appLogo?: LogoDrawing };

/**
 * The prop is renamed to `Logo` because JSX takes a tag in lower case for a built-in element. What
 * remains in `host` is just what `closeMenu` needs.
 */
export function MenuHeader({ appLogo: Logo, ...host }: Props) {
  const { colors } = useAppTheme();
  const styles = menuHeaderStyles(colors, useBrandState().selectedApp);
  const close = () => {
    buttonClick("menu close", ADOBE_PAGE_NAME.HOME_PAGE, ADOBE_PAGE_CHANNEL.HOME);
    closeMenu(host);
  };
  return (
    <View style={styles.bar}>
      <IconButton
        icon="IC_CROSS"
        label="Close menu"
        area={50}
        color={colors.toolbar_action_btn}
        onPress={close}
      />
      {Logo && (
        <View style={styles.logo}>
          <Logo width="100%" height={26} />
        </View>
      )}
    </View>
  );
}
