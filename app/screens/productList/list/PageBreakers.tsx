/*
 * Draws a banner that stands among a list's products and hands its cta to the link router when
 * pressed. Without a Path nothing is drawn, the margin included; without a cta the picture still
 * shows but can't be pressed.
 */
import { StyleSheet } from "react-native";
import type { CategoryBanner } from "../../../api/productLists";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { navigationRef } from "../../../navigation/service";
import { themeColors } from "../../../theme/palette";

/** A banner between the products of a list. */
export const PageBreakers = ({ breakerData: { Path, Title, cta } }: Props) =>
  Path ? (
    <Touch
      role="link"
      label={Title ?? "Discover more"}
      disabled={!cta}
      onPress={() => handleAEMNavigation(navigationRef, cta)}
      style={styles.banner}
    >
      <Picture source={Path} style={styles.picture} />
    </Touch>
  ) : null;

type Props = { breakerData: CategoryBanner };

/**
 * The height follows from the width, so the placeholder colour fills the right space before the
 * picture arrives: 400 wide gives 316 high.
 */
const styles = StyleSheet.create({
  banner: { marginBottom: 20 },
  picture: { width: "100%", aspectRatio: 1 / 0.79, backgroundColor: themeColors.placeholder },
});
