/*
 * Shows a picked photo as a small tile with a round button on its corner to remove it. The photo
 * belongs to the caller: the tile draws `data.uri` and hands the press to `onRemoveItem`, so it
 * disappears only when the caller stops rendering it.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { themeColors } from "../../../theme/palette";

type Props = {
  data: { uri?: string };
  onRemoveItem: () => void;
  /** Lie over the photo. */
  children?: ReactNode;
};

/** A photo that the shopper has picked, and can take away again. */
export const MyReviewUploadMedia = ({ data, onRemoveItem, children }: Props) => (
  <View style={styles.mediaContainer}>
    <Picture source={data.uri} label="Your photo" style={styles.mediaImage}>
      {children}
    </Picture>
    <Touch label="Remove photo" hitSlop={12} onPress={onRemoveItem} style={styles.closeIcon}>
      <Icon name="IC_CROSS" size={14} />
    </Touch>
  </View>
);

/**
 * The padding of 8 leaves 155 by 102 for the photo. The button sits in the container's corner,
 * outside that padding, so of its 20 points 12 lie over the photo and 8 stick out. Change the two
 * together.
 */
const styles = StyleSheet.create({
  mediaContainer: { width: 163, height: 110, paddingTop: 8, paddingEnd: 8 },
  mediaImage: { flex: 1, borderRadius: 4, backgroundColor: themeColors.placeholder },
  closeIcon: {
    position: "absolute",
    top: 0,
    end: 0,
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 10,
    backgroundColor: themeColors.white,
  },
});
