/*
 * Holds the measures of the product page's media and of a full-screen gallery. Those of the page
 * come from the screen width, and the strip's items, the video and the layer of controls share one
 * width and height, so that the controls line up with the page in view. Colours of the brand enter
 * through the builder's argument, and the fragments at the top are shared by several entries.
 */
import { Platform, StyleSheet } from "react-native";
import { AppConstants } from "../../../config/appConstants";
import type { BrandColors } from "../../../theme/brands";
import { H, W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { themeStyles } from "../../../theme/themeStyles";

const centred = { alignItems: "center", justifyContent: "center" } as const;
const raised = { backgroundColor: themeColors.white, ...themeStyles.buttonShadow };
/**
 * Sets no offsets; each user adds its own. The rating is placed by `start` and `bottom`, while the
 * selling point gives only `bottom` and is centred by `alignSelf`.
 */
const pill = {
  ...raised,
  position: "absolute",
  flexDirection: "row",
  alignItems: "center",
} as const;

/** Of the controls on a video. */
const playStyle = () => ({ top: 0.75 * W - 36 });
/**
 * Shared by both video layouts. The product page raises `bottom` to 58, because the rating there
 * reaches up to 10 + 30 = 40.
 */
const muteStyle = { bottom: 18, start: 12, end: "auto" } as const;

export const pdpMediaStyles = sheet((colors: BrandColors) => {
  // The next page shows at the edge.
  const width = 0.85 * W;
  // On a screen 400 wide a page is 340; with its margin of 10 the strip moves by 350, which leaves
  // 50 for the next page. The selling point may then be 340 - 160 = 180 wide. The 20 is added
  // after scaling and does not grow with the screen.
  const height = width * AppConstants.PRODUCT_IMAGE_SCALE + 20;
  return {
    wrapper: { width: W, height, backgroundColor: colors.productImageBackground },
    itemImage: { width, height, marginEnd: 10 },
    bannerVideoStyle: { width, height, backgroundColor: colors.placeholder },
    playStyle: playStyle(),
    // Clear of the rating, which lies over the video.
    muteStyle: { ...muteStyle, bottom: 58 },
    /** What lies over the page in view. */
    container: { position: "absolute", width, height, pointerEvents: "box-none" },
    shareIconContainer: { position: "absolute", top: 0, end: 0, width: 64, height: 64, ...centred },
    shareIcon: { width: 40, height: 40, borderRadius: 20, ...centred, ...raised },
    authenticLogo: { position: "absolute", top: 12, end: 12 },
    ratingContainer: {
      ...pill,
      start: 18,
      bottom: 10,
      height: 30,
      paddingHorizontal: 9,
      borderRadius: 5,
    },
    ratingStar: { width: 25, alignItems: "center" },
    ratingDivider: {
      width: 1,
      height: "80%",
      marginEnd: 6,
      backgroundColor: themeColors.lightGray2,
    },
    USPContainer: {
      ...pill,
      // Above the rating, and short of the "similar" button.
      alignSelf: "center",
      bottom: 40,
      maxWidth: width - 2 * 80,
      paddingStart: 6,
      paddingEnd: 14,
      borderRadius: 20,
    },
    rightButtonContainer: { position: "absolute", end: 15, bottom: 5 },
    similarButton: { width: 60, height: 60, borderRadius: 30, ...centred, ...raised },
  };
});

/**
 * Needs no brand colours, so it is a plain sheet. The badge sits flush with the start edge, hence
 * only its end corners are round, and it takes no touches, so a press on it reaches the picture.
 */
export const PDPMediatyles = StyleSheet.create({
  labelContainer: {
    position: "absolute",
    top: 23,
    start: 0,
    borderTopEndRadius: 5,
    borderBottomEndRadius: 5,
    pointerEvents: "none",
  },
});

/**
 * The order within `loader` counts: `top` has to follow the spread fill, whose 0 would otherwise
 * replace the 56. A radius of 12.5 is half of 25 and makes the close button a circle. On a screen
 * 400 wide the play control lies at 0.75 * 400 - 36 = 264.
 */
export const productGallerydataStyle = sheet(() => ({
  container: {
    flex: 1,
    justifyContent: "center",
    paddingTop: Platform.OS === "ios" ? 20 : 0,
    backgroundColor: themeColors.black,
  },
  closeBtn: {
    position: "absolute",
    top: 30,
    start: 20,
    width: 25,
    height: 25,
    borderRadius: 12.5,
    backgroundColor: themeColors.transparentBlack3, // the cross is white, and so are many clothes
    ...centred,
  },
  iconsize: { width: 14, height: 14 },
  loader: { ...StyleSheet.absoluteFill, top: 56 },
  bannerVideoStyle: { width: W, height: H - 200 },
  playStyle: playStyle(),
  muteStyle,
}));
