/*
 * Fixed layout for a row of review media. The heights fit together: 10 of top padding and an image
 * of 100 fill the container's 110.
 */
import { StyleSheet } from "react-native";

export const myReviewMediaStyles = StyleSheet.create({
  mediaFlatList: { flexDirection: "row", paddingTop: 10 },
  mediaTouchable: { marginStart: 5 },
  mediaImage: { minWidth: 100, minHeight: 100 },
  mediaContainer: { flexDirection: "row", width: "90%", height: 110 },
  UploadMediaContainer: { width: 163, height: 110, marginTop: 8, marginEnd: 8 },
  closeIcon: { position: "absolute", top: 0, end: 0 },
});
