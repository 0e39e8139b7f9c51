/*
 * Sizes a product's pictures and videos, and places what floats over them. One width and one
 * height are worked out from W and shared by the image, the video and the container above them, so
 * that the three cover the same area. Badges and buttons are placed from the edges of what holds
 * them.
 */
import { Platform, StyleSheet } from "react-native";
import { AppConstants } from "../../../config/appConstants";
import type { BrandColors } from "../../../theme/brands";
import { H, W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { themeStyles } from "../../../theme/themeStyles";

const raised = { ...themeStyles.buttonShadow, backgroundColor: themeColors.white };
/**
 * "as const" keeps "absolute" and "row" as literal types; widened to string, they wouldn't fit a
 * style.
 */
const pill = { ...raised, position: "absolute", flexDirection: "row", alignItems: "center" } as const;
/**
 * With W at 400 the top is 300 - 36 = 264.
 */
const playStyle = () => ({ top: 0.75 * W - 36 });
/**
 * Laid over a style that sets end, the undefined takes that away, so that start alone decides the
 * side.
 */
const muteStyle = { bottom: 18, start: 12, end: undefined };

export const pdpMediaStyles = sheet((colors: BrandColors) => {
  // The next page shows at the edge.
  const width = 0.85 * W;
  // With W at 400 the width is 340; a scale of 1.25 would then give 425 + 20 = 445. The wrapper is
  // the full 400 wide, so an image and its margin of 10 leave 50 for the next one.
  const height = width * AppConstants.PRODUCT_IMAGE_SCALE + 20;
  return {
    /** What lies over the page in view. */
    container: { position: "absolute", width, height, pointerEvents: "box-none" },
    wrapper: { width: W, height, backgroundColor: colors.productImageBackground },
    itemImage: { width, height, marginEnd: 10 },
    bannerVideoStyle: { width, height, backgroundColor: colors.placeholder },
    playStyle: playStyle(),
    muteStyle,
    shareIconContainer: {
      position: "absolute",
      top: 0,
      end: 0,
      width: 64,
      height: 64,
      alignItems: "center",
      justifyContent: "center",
    },
    authenticLogo: { position: "absolute", top: 12, end: 12 },
    ratingContainer: { ...pill, start: 18, bottom: 10, height: 30, paddingHorizontal: 9, borderRadius: 5 },
    ratingStar: { width: 25, alignItems: "center" },
    ratingDivider: { width: 1, height: "80%", marginEnd: 6, backgroundColor: themeColors.lightGray2 },
    USPContainer: {
      ...pill,
      bottom: 40,
      alignSelf: "center",
      gap: 5,
      paddingHorizontal: 12,
      borderRadius: 20,
    },
    uspItemName: { paddingEnd: 4 },
    rightButtonContainer: { position: "absolute", end: 15, bottom: 5 },
    similarButton: {
      ...raised,
      width: 60,
      height: 60,
      alignItems: "center",
      justifyContent: "center",
      borderRadius: 30,
    },
    similarIcon: { height: 28, justifyContent: "center" },
  };
});
