/*
 * Dims the screen and shows the brands in a panel at its lower end. TabNavigator owns the open
 * state: it mounts this component only while the switcher is open and passes the function that
 * closes it. A press outside the panel just closes, while a choice closes, switches the brand and
 * then opens the home screen.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { BrandLogos } from "../../../components/brands/BrandLogos";
import { type MovingStyle, MovingView } from "../../../components/layout/MovingView";
import type { BrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandState } from "../../../store/accessors";
import type { BrandThemePack } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { openCommonHomeScreen } from "../../openers";
import type { Navigation } from "../../service";
import { switchBrand } from "../../switchBrand";

type Colors = BrandThemePack["colors"];
type Fonts = BrandThemePack["fonts"];
type Props = { navigation: Navigation; close: () => void };

/** Covers the screen above the tab bar, which stays in use. */
export function MoreBrands({ navigation, close }: Props) {
  const { selectedApp } = useBrandState();
  const { colors, fonts } = useAppTheme();
  const styles = moreBrandsStyles(colors, fonts);

  // The switch is called before the home screen is opened, so the navigation follows the choice.
  // Choosing the brand that is already selected takes the same path.
  const updateBrand = (brandKey: BrandKey) => {
    close();
    switchBrand(brandKey);
    openCommonHomeScreen(navigation);
  };

  // The closing area fills the layer as a sibling before the panel, so the panel is drawn over it
  // and a press on the panel's own text does not close the list.
  return (
    <MovingView style={[StyleSheet.absoluteFill, styles.area, backdrop]}>
      {/* Not around the brands: VoiceOver finds no button within another. */}
      <Pressable
        role="button"
        aria-label="Close the list of brands"
        style={StyleSheet.absoluteFill}
        onPress={close}
      />
      <View style={styles.panel}>
        <Text style={styles.text}>{UIStrings.BRANDS_DISCREPTION}</Text>
        <BrandLogos
          columns={3}
          color={themeColors.white}
          selected={selectedApp}
          cell={styles.cell}
          selectedCell={styles.selected}
          onChoose={updateBrand}
        />
      </View>
    </MovingView>
  );
}

/**
 * The plain background equals the animation's end value, so the layer stays dark once the 250 ms
 * are over instead of falling back to clear.
 */
const backdrop: MovingStyle = {
  backgroundColor: "rgba(0, 0, 0, 0.7)",
  animationName: {
    from: { backgroundColor: "rgba(0, 0, 0, 0)" },
    to: { backgroundColor: "rgba(0, 0, 0, 0.7)" },
  },
  animationDuration: "250ms",
};

/**
 * Each cell has a border of 2 even when it is not selected, only transparent. Selecting one
 * changes its colour and not its size, so the logos do not shift.
 */
const moreBrandsStyles = sheet((colors: Colors, fonts: Fonts) => ({
  area: { justifyContent: "flex-end" },
  panel: {
    gap: 12,
    paddingTop: 20,
    // The tab bar lies over the lower edge.
    paddingBottom: 80,
    backgroundColor: "#000000E6", // the page's large headlines must not shine through
  },
  text: {
    fontFamily: fonts.font3,
    fontSize: 11,
    textAlign: "center",
    color: themeColors.white,
    paddingHorizontal: 40,
  },
  cell: { borderWidth: 2, borderColor: themeColors.transparent },
  selected: { borderColor: colors.selectedBrand, backgroundColor: themeColors.black },
}));
