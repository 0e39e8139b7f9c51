/*
 * Lays the name, the sound and share buttons, the swipe hint and the product strip over a playing
 * video. Brand and configuration come from the store, while sound, hint and the lowered position
 * come from the visit object that the pager hands to each reel. A press changes that shared object
 * or opens sharing, and is reported with the reel's name.
 */
import { StyleSheet, Text, View } from "react-native";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { shareText } from "../../../analytics/shareText";
import { brandMarks } from "../../../assets/logos/marks";
import { face } from "../../../cms/widgets/kinds/blockSheet";
import { IconButton } from "../../../components/buttons/IconButton";
import { withPreventDoubleClick } from "../../../components/buttons/withPreventDoubleClick";
import { MovingView } from "../../../components/layout/MovingView";
import { Gradient } from "../../../components/media/Gradient";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { useBrandState, useConfigState } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { H } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { getBrandNameByKey } from "../../../utils/brands";
import { MiniVideoProductCarousal } from "../products/MiniVideoProductCarousal";
import { type Reel, reelClick, reelContext } from "../state/reels";
import { ReelVideo } from "./ReelVideo";
import type { FeedVisit } from "./useFeedVisit";

/**
 * Wrapped once at module level: wrapping inside ReelView would make a new component type on each
 * render, and React would remount the button.
 */
const ShareButton = withPreventDoubleClick(IconButton, 500);

/**
 * What differs by brand: the logo, the key of the site address in the configuration, and the path
 * that a shared link opens.
 */
const BRANDS = {
  bn: { Mark: brandMarks.bn, site: "BN", path: ROUTE_NAMES.STYLE_SNIPPETS_PATH },
  klv: { Mark: brandMarks.klv, site: "KLV", path: ROUTE_NAMES.KELVO_SPOTLIGHT_PATH },
} as const;

/**
 * One second up by 20 and, as the direction alternates, one second back down, so the hint moves
 * without a jump.
 */
const bobbing = {
  animationName: {
    from: { transform: [{ translateY: 0 }] },
    to: { transform: [{ translateY: -20 }] },
  },
  animationDuration: "1000ms",
  animationIterationCount: "infinite",
  animationDirection: "alternate",
} as const;

/** The reel in view: its video, and over that its name, the controls and its products. */
export function ReelView({ reel, visit }: { reel: Reel; visit: FeedVisit }) {
  const { selectedApp } = useBrandState();
  const { AppConfig } = useConfigState();
  // A selected brand other than bn takes the klv entry, so the lookup can't come out empty.
  const { Mark, site, path } = BRANDS[selectedApp === "bn" ? "bn" : "klv"];
  // ReelView is mounted anew when the page changes. Since these two live in the visit, the next
  // reel keeps the sound and the position that the shopper chose.
  const { isMuted, isLowered } = visit;

  function handleMuteClick() {
    visit.setMuted(!isMuted);
    // isMuted is still the value of this render, from before the switch: true here means that the
    // sound has just been turned on.
    reelClick(isMuted ? ADOBE_LINK_NAME.UN_MUTE : ADOBE_LINK_NAME.MUTE, reelContext(reel));
  }
  function onShareClick() {
    // The id is encoded so that a character such as & or # can't cut the query short: "a&b"
    // becomes id=a%26b.
    const link = `${AppConfig?.WebUrl[site]}${path}?id=${encodeURIComponent(reel.collectionId)}`;
    const message = `Check this Product out from ${getBrandNameByKey(selectedApp)}`;
    shareText({ Name: reel.collectionName }, message, link);
    reelClick("share", reelContext(reel));
  }
  const control = { area: 42, size: 22, color: c.white, style: styles.control };
  // What follows the video is positioned absolutely and so lies over it. Lowering moves the
  // overlay down by a seventh of H: at H 840 that is 120, which leaves 64 of the product panel's
  // 184 in view, with the button that raises it again at the top. The pager's page cuts off the
  // rest.
  return (
    <>
      <ReelVideo video={reel.appVideo} isMuted={isMuted} />
      <Gradient colors={[c.semitransparentblack1, c.transparent]} style={styles.top}>
        <View style={styles.badge}>
          <Mark width={22} height={22} fill={c.black} />
        </View>
        <Text style={styles.name}>{reel.collectionName}</Text>
      </Gradient>
      <View style={[styles.overlay, isLowered && { bottom: -H / 7 }]}>
        <View style={styles.controls}>
          <IconButton
            {...control}
            icon={isMuted ? "IC_MUTED" : "IC_SOUND"}
            label={isMuted ? "Sound on" : "Sound off"}
            onPress={handleMuteClick}
          />
          {visit.showsHint && (
            <MovingView style={[styles.hint, bobbing]}>
              <Icon name="IC_UP" size={18} color={c.white} />
              <Text style={styles.hintText}>{UIStrings.SWIPE_UP}</Text>
            </MovingView>
          )}
          <ShareButton
            {...control}
            icon="IC_SHARE"
            label={UIStrings.SHARE}
            onPress={onShareClick}
          />
        </View>
        <MiniVideoProductCarousal reel={reel} visit={visit} />
      </View>
    </>
  );
}

/**
 * The controls' radius of 21 is half of their area of 42, which makes them round.
 */
const styles = StyleSheet.create({
  top: {
    position: "absolute",
    top: 0,
    start: 0,
    end: 0,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingTop: 8,
    paddingBottom: 32,
    paddingHorizontal: 12,
  },
  badge: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: c.white,
  },
  name: face(themeFonts.cabin_bold, 13, 18, c.white),
  overlay: { position: "absolute", start: 0, end: 0, bottom: 0, gap: 8 },
  controls: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: 6,
  },
  control: { borderRadius: 21, backgroundColor: c.semitransparentblack },
  hint: {
    alignItems: "center",
    paddingHorizontal: 14,
    paddingBottom: 4,
    borderRadius: 21,
    backgroundColor: c.semitransparentblack,
  },
  hintText: face(themeFonts.cabin_bold, 14, 18, c.white),
});
