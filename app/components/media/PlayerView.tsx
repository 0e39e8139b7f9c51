import { type VideoPlayer, VideoView } from "expo-video";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

type Props = { player: VideoPlayer; fit?: "cover" | "contain"; style?: StyleProp<ViewStyle> };

/** What a player of `usePlayer` shows, without controls. It fills its box. */
export const PlayerView = ({ player, fit = "cover", style }: Props) => (
  <VideoView
    player={player}
    nativeControls={false}
    contentFit={fit}
    // On Android the usual surface of expo-video 57 doesn't follow a list that scrolls.
    surfaceType="textureView"
    playsInline
    style={[styles.video, style]}
  />
);

const styles = StyleSheet.create({ video: { width: "100%", height: "100%" } });
