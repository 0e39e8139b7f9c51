/*
 * Shows the reels of the selected brand as a full-height pager below a header. The brand gives the
 * path, the CMS page at that path gives the components, and the reels are drawn from those. Focus
 * governs the rest: without it the pager is unmounted, and with it a page load is reported once a
 * first reel is known. A link can name a reel, which affects the order, the report and the
 * identity of the pager.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import {
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
  ADOBE_STRING_CONSTANTS,
} from "../../analytics/pages/vocabulary";
import { useCmsPage } from "../../cms/page/useCmsPage";
import { face } from "../../cms/widgets/kinds/blockSheet";
import { IconButton } from "../../components/buttons/IconButton";
import { UIStrings } from "../../config/uiStrings";
import type { ParamsOf } from "../../navigation/params";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, navigationRef } from "../../navigation/service";
import { useBrandState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { H } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { Notice, Waiting } from "./feed/Notice";
import { ReelPager } from "./feed/ReelPager";
import { useFeedVisit } from "./feed/useFeedVisit";
import { inFeedOrder, reelsOf } from "./state/reels";
import { reelsPath } from "./state/reelsPath";

type Props = {
  /**
   * As a tab it may come without params, so the link's id is read with optional steps and may be
   * undefined.
   */
  route: { name: string; params?: ParamsOf<typeof ROUTE_NAMES.BN_STYLE_SNIPPET_STACK> };
};

/** The brand's short videos, each with its products. It is a tab, and a screen that links open. */
export function BnMiniVideo({ route }: Props) {
  const isFocused = useIsFocused();
  // A brand without a path for reels asks for an empty one, which ends in the notice that there
  // are none.
  const page = useCmsPage({ path: reelsPath(useBrandState().selectedApp) ?? [] });
  // Held here and not in the pager, so it outlasts the pager when that is unmounted or gets a new
  // key.
  const visit = useFeedVisit();
  const reels = reelsOf(page.components);
  const linked = route.params?.url?.id;

  const firstName = reels[0]?.collectionName;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another link is another load
  useEffect(() => {
    // Waits until the screen is in front and the first reel has a name, so the report isn't sent
    // without one. It goes out again on each return to the screen.
    if (!isFocused || firstName === undefined) return;
    adobeLoadCommon(ADOBE_PAGE_NAME.SPOTLIGHT_PAGE, ADOBE_PAGE_CHANNEL.SPOTLIGHT, {
      [ADOBE_STRING_CONSTANTS.REELIMPRESSION]: firstName,
    });
  }, [isFocused, firstName, linked]);

  // The window's, until the box is measured.
  const [height, setHeight] = useState(H);
  // Called as a function and not rendered as a component: a component defined in here would be a
  // new type at each render, and React would mount the pager anew every time.
  function content() {
    if (page.status === "loading") return <Waiting />;
    // A failure offers a retry just when there is a path to load; without one the retry would have
    // nothing to fetch, and the case falls through to the empty notice.
    if (page.status === "failed" && page.path) {
      return <Notice text={UIStrings.REELS_DID_NOT_COME} onRetry={page.retry} />;
    }
    // Also catches a page that loaded well but holds no reels.
    if (reels.length === 0) return <Notice text={UIStrings.NO_REELS} />;
    const ordered = inFeedOrder(reels, linked);
    // Another brand's path or another link changes the key, so the feed restarts instead of
    // keeping its place in the old list. Without a link the key ends in "undefined", which is
    // stable and does no harm.
    return <ReelPager key={page.path + linked} reels={ordered} height={height} visit={visit} />;
  }
  // The back button appears on the screen that links open and not in the tab, told apart by the
  // route's name. The lower box takes the space that the header leaves, and its measured height
  // becomes that of the pager.
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        {route.name === ROUTE_NAMES.BN_STYLE_SNIPPET_STACK && (
          <IconButton
            icon="IC_BACK"
            label="Back"
            size={20}
            color={themeColors.white}
            onPress={() => NavigationService.goBack(navigationRef)}
            style={styles.back}
          />
        )}
        <Text role="heading" style={styles.title}>
          {page.selectedApp === "klv" ? UIStrings.KELVO_SPOTLIGHT : UIStrings.STYLE_STORIES}
        </Text>
      </View>
      <View
        style={styles.screen}
        // A hidden screen has no height in a browser.
        onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
      >
        {/* Nothing plays behind other screens, and the feed begins anew on return. */}
        {isFocused && content()}
      </View>
    </View>
  );
}

/**
 * The screen style serves both the whole and the box below the header, so the black shows while
 * nothing is drawn. The back button's margin of -12 cancels most of the header's padding of 16 and
 * leaves 4 at the edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors.black },
  header: { flexDirection: "row", alignItems: "center", height: 52, paddingStart: 16 },
  back: { marginStart: -12 },
  title: face(themeFonts.cabin, 16, 22, themeColors.white),
});
