/*
 * Listens to the connection and keeps two things apart: what was reported last, and what has held
 * for SETTLE. The notice follows the first and hides itself after that time, even if the
 * connection is still gone. The refresh of the home page depends on the second.
 */
import { useEffect, useState } from "react";
import { StyleSheet, Text } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { onConnectionChange } from "../../platform/network";
import { setHomeRefresh } from "../../screens/home/state/homeSlice";
import { useAppDispatch } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { Icon } from "../media/Icon";
import { SpokenView } from "../texts/Spoken";

/** Shorter losses of the connection don't count. */
const SETTLE = 3000;

/** Tells for a moment that the connection is gone, and has the home page load anew once it is back. */
export function NetworkStatus() {
  const dispatch = useAppDispatch();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    // These live in the effect, not in state, as changing them needs no new render.
    let last = true;
    let settled = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = onConnectionChange((online) => {
      // A repeated report mustn't restart the timer, or the notice would stay longer.
      if (online === last) return;
      last = online;
      clearTimeout(timer);
      setShown(!online);
      // Must come before the new timer, while settled still tells of the time before. After 2000
      // ms offline it is still true and nothing is refreshed; after 4000 ms it is false, so the
      // home page is.
      if (online && !settled) dispatch(setHomeRefresh(true));
      timer = setTimeout(() => {
        settled = online;
        setShown(false);
      }, SETTLE);
    });
    // Without this a pending timer would still fire after the component has gone.
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [dispatch]);
  return (
    isShown && (
      <SpokenView
        accessible
        style={[networkStatusStyle.alwaysOnTop, networkStatusStyle.redContainer]}
      >
        <Icon name="IC_OFFLINE" size={17} color={themeColors.white} />
        <Text style={networkStatusStyle.offlineText}>{UIStrings.OFFLINE_STATUS}</Text>
      </SpokenView>
    )
  );
}

const networkStatusStyle = StyleSheet.create({
  alwaysOnTop: { zIndex: 100, elevation: 100 },
  redContainer: {
    position: "absolute",
    bottom: 0,
    start: 0,
    end: 0,
    height: 40,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 5,
    backgroundColor: themeColors.red,
  },
  offlineText: { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.white },
});
