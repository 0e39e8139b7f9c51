/*
 * Lays a dark layer with the brand logos, the icon of the Brands tab and a short text over the
 * whole screen. TabNavigator mounts it while showWalkThrough is set and a brand is selected, and
 * makes the tabs below unreachable for that time. The outer component only delays the drawing, and
 * the inner one holds the content and the ways out. Each of these, a press on the layer, the link
 * or the back button, dispatches the same action.
 */
import { useDeferredValue } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { BrandLogos } from "../../../components/brands/BrandLogos";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch } from "../../../store/accessors";
import { updateShowWalkthrough } from "../../../store/session/shopContent";
import type { BrandThemePack } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { H, W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { useBackButton } from "../../useBackButton";

type Colors = BrandThemePack["colors"];
type Fonts = BrandThemePack["fonts"];

/** Tells a new shopper once that the app holds more than one brand. Any press ends it. */
export function WalkThroughModal() {
  // The first render gives false and draws nothing. React then renders again with true at lower
  // priority, so the layer does not hold up the first page.
  const isDrawn = useDeferredValue(true, false); // after the page below it
  return isDrawn && <WalkThrough />;
}

/**
 * A component of its own, so that its hooks, above all the one for the back button, start only
 * when the layer is really drawn.
 */
function WalkThrough() {
  const dispatch = useAppDispatch();
  const { colors, fonts } = useAppTheme();
  const styles = walkThroughModalStyles(colors, fonts);
  const dismiss = () => dispatch(updateShowWalkthrough(false));
  // Always active, because the component exists only while the layer shows. Otherwise the back
  // button would act on the page beneath it.
  useBackButton(true, dismiss);
  // With accessible left on, a screen reader would take the whole layer as one element and the
  // link could not be reached by itself. The logos get no onChoose here, as this page only
  // explains.
  return (
    <Pressable accessible={false} aria-modal style={styles.layer} onPress={dismiss}>
      <View style={styles.frame}>
        <BrandLogos columns={2} color={themeColors.white} cell={styles.cell} />
        <View style={styles.tab}>
          <Icon name="IC_BRANDS" size={40} color={colors.walkthrough_highlight} />
          <Text style={styles.tabLabel}>{UIStrings.MORE_BRAND}</Text>
        </View>
      </View>
      <Text style={styles.text}>{UIStrings.SWITCH_ACCESS_CONTENT}</Text>
      <Text role="button" style={[styles.text, styles.link]} onPress={dismiss}>
        {UIStrings.GOT_IT}
      </Text>
    </Pressable>
  );
}

/** The page's large headlines would shine through the layer. */
const OVER_HEADLINES = "#000000CC";

/**
 * A cell's height is a quarter of what H leaves after 350, but at most 80. With H at 568 it is
 * 54.5, and from 670 upwards it stays at 80. The frame is centred and 80 narrower than W.
 */
const walkThroughModalStyles = sheet((colors: Colors, fonts: Fonts) => ({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#000000E6",
  },
  frame: {
    width: W - 80,
    alignItems: "center",
    gap: 12,
    paddingVertical: 20,
    marginBottom: 24,
    borderWidth: 2,
    borderColor: themeColors.white,
    backgroundColor: OVER_HEADLINES,
  },
  // Small phones have no room for full tiles.
  cell: { height: Math.min(80, (H - 350) / 4) },
  tab: { alignItems: "center", gap: 4 },
  tabLabel: {
    fontFamily: fonts.font1,
    fontSize: 10,
    color: colors.walkthrough_highlight,
    textTransform: "uppercase",
  },
  text: {
    fontFamily: fonts.font3,
    fontSize: 12,
    lineHeight: 18,
    textAlign: "center",
    color: themeColors.white,
    paddingHorizontal: 50,
  },
  link: {
    marginTop: 8,
    padding: 12,
    fontFamily: fonts.font2,
    textDecorationLine: "underline",
  },
}));
