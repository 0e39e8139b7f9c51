import { type ReactNode, useEffect, useState } from "react";
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { onConnectionChange } from "../../platform/network";
import { themeColors } from "../../theme/palette";
import { ImageFile, type ImageFileProps } from "./ImageFile";

/** An address, alone or in a record. */
export type PictureSource = string | { uri?: string | null } | null | undefined;
export type PictureFit = "cover" | "contain" | "stretch" | "center";

type Props = {
  source: PictureSource;
  style?: StyleProp<ViewStyle | ImageStyle>;
  fit?: PictureFit;
  /** "high" for the few pictures that a screen opens with. */
  priority?: "low" | "normal" | "high";
  /** What the picture shows, for screen readers. Left out, it is mere decoration. */
  label?: string;
  /** Shows until the picture has come, and when it can't be had. Plain grey until then when left out. */
  placeholder?: ReactNode;
  /** Drawn over the picture, also when there is none. */
  children?: ReactNode;
};

const FITS: Record<PictureFit, ImageFileProps["fit"]> = {
  cover: "cover",
  contain: "contain",
  stretch: "fill",
  center: "none",
};

const addressOf = (source: PictureSource) =>
  source && typeof source === "object" ? source.uri : source;

/** A picture in the box of its style, grey until it has come. One that fails is loaded anew once a lost connection is back. */
export function Picture({
  source,
  style,
  fit = "cover",
  priority,
  label,
  placeholder,
  children,
}: Props) {
  const address = addressOf(source);
  const [settled, setSettled] = useState<{ address: typeof address; isThere: boolean }>();
  const [tries, setTries] = useState(0);
  const isSettled = settled?.address === address;
  const isMissing = isSettled && !settled?.isThere;
  useEffect(() => {
    if (!isMissing) return;
    let wasOffline = false;
    return onConnectionChange((online) => {
      if (online && wasOffline) {
        setSettled(undefined);
        setTries((count) => count + 1);
      }
      wasOffline = !online;
    });
  }, [isMissing]);
  if (!address && !children) return null;
  const isGrey = !!address && !isSettled && !placeholder;
  return (
    <View style={[styles.box, isGrey && styles.grey, style as StyleProp<ViewStyle>]}>
      {!!address && (
        <ImageFile
          key={tries}
          address={address}
          fit={FITS[fit]}
          priority={priority}
          label={label}
          onLoad={() => setSettled({ address, isThere: true })}
          onError={() => setSettled({ address, isThere: false })}
        />
      )}
      {!(isSettled && settled?.isThere) && placeholder}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: "hidden" },
  grey: { backgroundColor: themeColors.faintGray },
});
