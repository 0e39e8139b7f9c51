/*
 * Fills the screen with pages that can be turned, built from the route's parameters. Pictures
 * reach the viewer by their address alone, since `renderItem` gives null for them, while a video
 * brings a player of its own. The running video and the sound are kept by address, and a change of
 * page stops the video. The spinner is drawn first and so lies beneath the pages, the close button
 * last and above them.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { IconButton } from "../../../components/IconButton";
import { VideoPlayer } from "../../../components/VideoPlayer";
import { ZoomViewer } from "../../../components/ZoomViewer";
import type { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../../navigation/service";
import { H, W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { getProductImagePath } from "../../../utils/images";

/**
 * Both sources are brought to this shape, so the viewer needs to know only an address and its
 * kind.
 */
type Page = { url: string; isVideo: boolean };
type Props = ScreenProps<typeof ROUTE_NAMES.PDP_MEDIA_GALLERY>;

/**
 * Review images win: with at least one of them, `media` is not looked at. When both are empty the
 * list is too, and the screen shows just the spinner and the close button.
 */
function pagesOf({ productId, brandKey, media = [], reviewImages = [] }: Props["route"]["params"]) {
  if (reviewImages.length > 0)
    return reviewImages.map(({ url }): Page => ({ url, isVideo: false }));
  return media.map((entry): Page => {
    if (entry.type === "video") return { url: entry.media.Path ?? "", isVideo: true };
    const { ID, Extension } = entry.media;
    return {
      url: getProductImagePath(productId, ID, Extension, brandKey, 1000) ?? "",
      isVideo: false,
    };
  });
}

/** Pictures and videos as large as the screen, to be turned and enlarged. */
export function PDPMediaGallery({ navigation, route: { params } }: Props) {
  // Neither source is filtered or sorted, so `params.index` still points at the entry that the
  // caller meant.
  const pages = pagesOf(params);
  const { top } = useSafeAreaInsets();
  // Starts undefined, so a video waits for a press even when the gallery opens on it.
  const [playing, setPlaying] = useState<string>();
  const [heard, setHeard] = useState<Record<string, boolean>>({});
  return (
    <View style={styles.screen}>
      <ActivityIndicator size="large" color={themeColors.profileOrange} style={styles.waiting} />
      {pages.length > 0 && (
        <ZoomViewer
          data={pages}
          startIndex={params.index}
          addressOf={({ url }) => url}
          onIndexChange={() => setPlaying(undefined)}
          renderItem={({ url, isVideo }) =>
            isVideo ? (
              <VideoPlayer
                video={url}
                styles={{ bannerVideoStyle: { width: W, height: H - 200 } }}
                isPaused={playing !== url}
                isMute={!heard[url]}
                setPaused={(isPaused) => setPlaying(isPaused ? undefined : url)}
                setMute={(isMuted) => setHeard((all) => ({ ...all, [url]: !isMuted }))}
              />
            ) : null
          }
        />
      )}
      <IconButton
        icon="IC_CROSS"
        label="Close"
        color={themeColors.white}
        onPress={() => NavigationService.goBack(navigation)}
        style={[styles.close, { top: top + 10 }]}
      />
    </View>
  );
}

/**
 * The close button has no `top` here, as the safe area is known only while rendering: an inset of
 * 47 puts it at 57.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "center", backgroundColor: themeColors.black },
  waiting: StyleSheet.absoluteFill,
  close: { position: "absolute", start: 10 },
});
