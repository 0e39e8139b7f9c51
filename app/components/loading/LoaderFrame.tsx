/*
 * Turns a loading flag and a type into one of three forms: a spinner over part of the screen, a
 * tinted layer inside the parent, or a modal window. LoaderFrame decides the form and its caller
 * supplies the content, usually LoaderPicture, which chooses between an animation from the CDN and
 * the drawn LoaderMark. Neither keeps any state, so the sign follows the flag from render to
 * render.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { BrandConstants } from "../../config/brandConstants";
import { showCricketItems } from "../../config/campaigns";
import { CdnPaths } from "../../config/cdnPaths";
import type { LoaderType } from "../../store/requests/loaderSlice";
import { themeColors } from "../../theme/palette";
import { ModalWindow } from "../layout/ModalWindow";
import { Picture } from "../media/Picture";
import { LoaderMark } from "./LoaderMark";

const { BRAND_ID_BRENVIK, BRAND_ID_DRAVEMONT, BRAND_ID_NORQUAY } = BrandConstants;

const { cdn, subPath } = CdnPaths;
/**
 * A shop missing here, or one whose entry is false because its campaign is off, gets the drawn
 * mark instead.
 */
const FROM_CDN: Record<number, string | false> = {
  [BRAND_ID_DRAVEMONT]: `${cdn}${subPath}Loader/loader-DV.gif`,
  [BRAND_ID_NORQUAY]: showCricketItems && `${cdn}${subPath}NQ_Cricket/ball.gif`,
};

type PictureProps = { shopId?: number | string | null; common?: boolean; isLarge?: boolean };

export function LoaderPicture({ shopId, common = false, isLarge = false }: PictureProps) {
  // The common mark stays at 50 even where the caller asks for a large one.
  const size = isLarge && !common ? 100 : 50;
  // Shop ids come as numbers or strings; Number() makes "5" and 5 find the same entry.
  const isBrenvik = Number(shopId) === BRAND_ID_BRENVIK;
  const own = <LoaderMark kind={common ? "common" : isBrenvik ? "bn" : "brand"} size={size} />;
  // False for the common mark, undefined for a shop without an entry; both end in the drawn mark.
  const address = !common && FROM_CDN[Number(shopId)];
  if (!address) return own;
  const style = { width: size, height: size };
  // The mark fills the same square as placeholder, so the layout doesn't jump when the animation
  // arrives.
  return <Picture source={address} fit="contain" priority="high" placeholder={own} style={style} />;
}

type Props = {
  isLoading: boolean;
  /** An unknown type counts as the empty one. */
  type: LoaderType;
  /** Lies over everything, other modals too, and takes the Back button. */
  isModal: boolean;
  /** How dark the modal makes the app behind. */
  backOpacity?: number;
  children: ReactNode;
};

/** The waiting sign in the form that its caller asked for: a spinner on a part of the screen, or the brand's picture. */
export function LoaderFrame({ isLoading, type, isModal, backOpacity = 0.3, children }: Props) {
  // Checked before isModal, so a spinner type ignores isModal, backOpacity and children. Types
  // such as "" and "nonmodal" have no entry and go on to the layer below.
  const spinner = type in spinners && spinners[type as keyof typeof spinners];
  if (spinner) {
    return (
      isLoading && (
        <View
          accessible
          role="progressbar"
          aria-label="Loading"
          style={[loaderStyles.activityloader, spinner]}
        >
          <ActivityIndicator size="large" color={themeColors.profileOrange} />
        </View>
      )
    );
  }
  const layer = (color: string) => (
    <View
      accessible
      role="progressbar"
      aria-label="Loading"
      style={[loaderStyles.activityIndicatorWrapper, { backgroundColor: color }]}
    >
      {children}
    </View>
  );
  if (!isModal) return isLoading && layer(themeColors.transparentBlack3);
  // The window stays mounted and is told through visible when to show, unlike the other two forms,
  // which are taken out of the tree.
  return <ModalWindow visible={isLoading}>{layer(`rgba(0, 0, 0, ${backOpacity})`)}</ModalWindow>;
}

const loaderStyles = StyleSheet.create({
  activityloader: {
    position: "absolute",
    start: 0,
    end: 0,
    alignItems: "center",
    justifyContent: "center",
  },
  activityIndicatorWrapper: {
    ...StyleSheet.absoluteFill,
    zIndex: 99999,
    alignItems: "center",
    justifyContent: "center",
  },
});

const spinners = StyleSheet.create({
  /** The top bar stays free. */
  checkout: { top: 54, height: "90%" },
  activityIndicator: { top: 56, bottom: 0 },
  webViewLoader: { top: 0, bottom: 0, backgroundColor: themeColors.white },
});
