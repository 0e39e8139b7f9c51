import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { getBundleId, PLATFORM } from "../../platform/device";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { IconButton } from "../buttons/IconButton";
import { WebView } from "../media/WebView";
import { Overlay } from "./Overlay";

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  /** The id of the video; what isn't one shows no video. */
  data: string;
  children?: ReactNode;
};

const isVideoId = (text: string) => /^[\w-]+$/.test(text);

/** Plays a video of YouTube over the page. */
export function ModalViewYoutube({ visibility, onChangeVisibility, data, children }: Props) {
  const close = () => onChangeVisibility(false);
  const width = W - 6;
  return (
    <Overlay visible={visibility} onClose={close} dim={PLATFORM === "ios" ? 0.4 : 0.1}>
      <View style={[youTubeStyles.centeredView, { width: W }]}>
        <IconButton
          icon="IC_CROSS"
          label="Close"
          onPress={close}
          style={youTubeStyles.buttonClose}
        />
        {isVideoId(data) && (
          <View style={{ width, height: W / 1.78 }}>
            <WebView
              source={{
                uri: `https://www.youtube.com/embed/${data}?autoplay=1&playsinline=1`,
                // YouTube plays no video without knowing where it is shown. Browsers tell it by themselves, an app has
                // to.
                headers: { Referer: `https://${getBundleId()}` },
              }}
              allowsInlineMediaPlayback
              mediaPlaybackRequiresUserAction={false}
            />
          </View>
        )}
        {children}
      </View>
    </Overlay>
  );
}

const youTubeStyles = StyleSheet.create({
  centeredView: {
    alignItems: "center",
    paddingBottom: 10,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: themeColors.white,
  },
  buttonClose: { alignSelf: "flex-end" },
});
