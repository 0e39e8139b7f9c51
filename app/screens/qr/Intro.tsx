/*
 * Plays a full-screen welcome in timed steps: the logo turns into view, the box shrinks to the
 * height of the bar, and then the parent is told through onDone. The logo's turn is a keyframe
 * animation with its own delay, while the box is driven by timers set once at mount. The delays
 * share the constants below, so a change to one of them shifts what follows it.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { AccessibilityInfo, StyleSheet, Text } from "react-native";
import { type MovingStyle, MovingView } from "../../components/layout/MovingView";
import { Picture } from "../../components/media/Picture";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { H, W } from "../../theme/metrics";
import { eanViewStyles } from "./styles";
import { baseUrl } from "./tiles";

const MOVE = 1000;
const FLIP_AT = 800;
/**
 * The turn ends at 800 + 1000 = 1800 ms and the logo then rests for 500 ms, so the box starts to
 * shrink at 2300 ms and onDone comes at 3300 ms.
 */
const SHRINK_AT = FLIP_AT + MOVE + 500;

/**
 * The fill mode "both" applies the first keyframe during the delay as well; without it the logo
 * would stand in full view and then jump back to start its turn.
 */
const move = (at: number, animationName: MovingStyle["animationName"]): MovingStyle => ({
  animationName,
  animationDelay: `${at}ms`,
  animationDuration: `${MOVE}ms`,
  animationTimingFunction: "ease-in-out",
  animationFillMode: "both",
});

/**
 * At 270 degrees the picture is edge-on and can't be seen, so a quarter turn brings it in facing
 * the viewer.
 */
const flipAnimation = move(FLIP_AT, {
  from: { transform: [{ rotateY: "270deg" }] },
  to: { transform: [{ rotateY: "360deg" }] },
});

type Props = { brandShopId: number; barHeight: number; onDone: () => void };

/** The brand's welcome. It fills the screen, and then sinks to the height of the bar. */
export function Intro({ brandShopId, barHeight, onDone }: Props) {
  const { fonts, selectedBrand } = useBrandTheme(brandShopId);
  const [isSinking, setSinking] = useState(false);
  // Lets the effect below keep an empty dependency list and still call the latest onDone; a new
  // callback from the parent doesn't restart the timers.
  const end = useEffectEvent(onDone);
  useEffect(() => {
    const timers = [
      setTimeout(() => setSinking(true), SHRINK_AT),
      setTimeout(() => end(), SHRINK_AT + MOVE),
    ];
    // With reduced motion the welcome ends as soon as the setting is known. The timers run on
    // until unmount clears them.
    AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => isReduced && end());
    return () => timers.forEach(clearTimeout);
  }, []);

  const styles = eanViewStyles(fonts);
  // Without a logo the source stays falsy, instead of becoming an address that ends in
  // "undefined".
  const logo = selectedBrand?.qrLogo;
  return (
    <MovingView style={[styles.bar, look.intro, sinking, { height: isSinking ? barHeight : H }]}>
      <Text
        style={[styles.text, look.welcome]}
      >{`${UIStrings.WELCOME_TO}\n${UIStrings.THE_HOUSE_OF}`}</Text>
      <MovingView style={flipAnimation}>
        <Picture
          source={logo && baseUrl + encodeURIComponent(logo)}
          fit="contain"
          priority="high"
          style={[look.logo, { width: W / 1.5 }]}
        />
      </MovingView>
    </MovingView>
  );
}

/**
 * Animates the switch from the screen's height to barHeight. It lasts as long as the gap between
 * the two timers, so onDone doesn't cut it short.
 */
const sinking: MovingStyle = {
  transitionProperty: "height",
  transitionDuration: `${MOVE}ms`,
  transitionTimingFunction: "ease-in-out",
};

const look = StyleSheet.create({
  intro: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
  welcome: { fontSize: 20 },
  logo: { height: 170, backgroundColor: "transparent" },
});
