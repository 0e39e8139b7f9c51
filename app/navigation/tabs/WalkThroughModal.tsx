/*
 * Lays a dark layer with the brand logos and a short text over the app while the store's
 * showWalkThrough is set. A press on the layer, a press on the closing text and the Back button
 * all run the same dismiss. That clears the flag, upon which WalkThroughModal draws null and the
 * layer is gone.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { Icon } from "../../components/Icon";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useCoreState } from "../../store/accessors";
import { updateShowWalkthrough } from "../../store/contents";
import { useAppTheme } from "../../theme/brandTheme";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { useBackButton } from "../useBackButton";
import { BrandLogos } from "./BrandLogos";

/** Tells a new shopper once that the app holds more than one brand. Any press ends it. */
export function WalkThroughModal() {
  // The flag is read apart from the layer, so WalkThrough and its Back handler are mounted only
  // while there is something to show.
  const { showWalkThrough } = useCoreState();
  return showWalkThrough ? <WalkThrough /> : null;
}

function WalkThrough() {
  const dispatch = useAppDispatch();
  const { colors, fonts } = useAppTheme();
  const highlight = colors.walkthrough_highlight;
  // No local state to reset: the change in the store is what unmounts this component.
  const dismiss = () => dispatch(updateShowWalkthrough(false));
  // Always true, because being mounted already means being open. The handler works only while the
  // surrounding screen has the focus.
  useBackButton(true, dismiss);
  return (
    <Pressable accessible={false} style={styles.layer} onPress={dismiss}>
      <View style={[styles.frame, { width: W - 80 }]}>
        <BrandLogos columns={2} color={themeColors.white} />
        <View style={styles.tab}>
          <Icon name="IC_BRANDS" size={28} color={highlight} />
          <Text style={[styles.tabLabel, { color: highlight, fontFamily: fonts.font1 }]}>
            {UIStrings.MORE_BRAND}
          </Text>
        </View>
      </View>
      <Text style={[styles.text, { fontFamily: fonts.font3 }]}>
        {UIStrings.SWITCH_ACCESS_CONTENT}
      </Text>
      <Text
        role="button"
        style={[styles.text, styles.link, { fontFamily: fonts.font2 }]}
        onPress={dismiss}
      >
        {UIStrings.GOT_IT}
      </Text>
    </Pressable>
  );
}

/**
 * Created once when the module loads, so whatever depends on the theme or on W is added inline in
 * WalkThrough. The layer fills its parent and covers what is drawn before it.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#000000E6",
  },
  frame: {
    alignItems: "center",
    gap: 12,
    paddingVertical: 20,
    marginBottom: 24,
    borderWidth: 2,
    borderColor: themeColors.white,
  },
  tab: { alignItems: "center", gap: 4 },
  tabLabel: { fontSize: 10, textTransform: "uppercase" },
  text: {
    fontSize: 13,
    lineHeight: 19,
    textAlign: "center",
    color: themeColors.white,
    paddingHorizontal: 50,
  },
  link: { marginTop: 8, padding: 12, textDecorationLine: "underline" },
});
