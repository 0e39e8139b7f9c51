/*
 * Shows one set of pictures or videos in a zoomable pager, with a close button on top. The route's
 * parameters are first reduced to a plain list of pages, each an address and a video flag. That
 * address also identifies a video in the two pieces of state, which hold the one that plays and
 * those whose sound was turned on. Without pages, just the spinner and the close button remain.
 */
import { useState } from "react";
import { ActivityIndicator, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Touch } from "../../components/buttons/Touch";
import { Icon } from "../../components/media/Icon";
import { VideoPlayer } from "../../components/media/VideoPlayer";
import { ZoomViewer } from "../../components/overlays/ZoomViewer";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../navigation/service";
import { themeColors } from "../../theme/palette";
import { getProductImagePath } from "../../utils/catalogue/images";
import { productGallerydataStyle } from "./media/styles";

type Page = { url: string; isVideo: boolean };
type Props = ScreenProps<typeof ROUTE_NAMES.PDP_MEDIA_GALLERY>;

/**
 * The sources exclude each other, in this order: a preview picture, then review pictures, then the
 * product's media. With a preview and five media entries the result is one page, so params.index
 * has to count within the chosen source.
 */
function pagesOf(params: Props["route"]["params"]): Page[] {
  const { productId, brandKey, media = [], reviewImages = [], previewImage } = params;
  if (previewImage) return [{ url: previewImage, isVideo: false }];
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
  const pages = pagesOf(params);
  const { top } = useSafeAreaInsets();
  // One address at most, so starting a video pauses the one before. Turning the page clears it,
  // and coming back shows the video paused.
  const [playing, setPlaying] = useState<string>();
  // A video without an entry is muted. Entries outlast a page turn, so the choice of sound is
  // still there on return.
  const [heard, setHeard] = useState<Record<string, boolean>>({});
  const styles = productGallerydataStyle();
  return (
    <View style={styles.container}>
      <ActivityIndicator size="large" color={themeColors.profileOrange} style={styles.loader} />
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
                styles={styles}
                isPaused={playing !== url}
                isMute={!heard[url]}
                setPaused={(isPaused) => setPlaying(isPaused ? undefined : url)}
                setMute={(isMuted) => setHeard((all) => ({ ...all, [url]: !isMuted }))}
              />
            ) : null
          }
        />
      )}
      <Touch
        label="Close"
        hitSlop={12}
        onPress={() => NavigationService.goBack(navigation)}
        style={[styles.closeBtn, { marginTop: top }]}
      >
        <Icon name="IC_CROSS" size={styles.iconsize.width} color={themeColors.white} />
      </Touch>
    </View>
  );
}
