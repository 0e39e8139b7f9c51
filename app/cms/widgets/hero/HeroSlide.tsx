import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gradient } from "../../../components/Gradient";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { getState } from "../../../store/holder";
import { themeColors } from "../../../theme/palette";
import type { AemItem } from "../../../utils/cms";
import { analyticPress, bannerPressed, nameOf, open, type Page, press, track } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../BannerText";
import { CtaGroup } from "../CtaGroup";
import { MediaBlock } from "../MediaBlock";
import type { HeroLook } from "./heroLooks";

type Props = {
  item: AemItem;
  look: HeroLook;
  height: number;
  /** It is the one in view. */
  isShown: boolean;
  /** The first slide of a page doesn't wait for other pictures. */
  isFirst: boolean;
  /** How far the carousel has turned, for reports. */
  position: () => number;
  icid?: string;
  subBrand?: string;
  onPlayChange: (isPlaying: boolean) => void;
};

const BEHIND_TEXTS = [
  themeColors.transparent,
  themeColors.transparentBlack3,
  themeColors.transparentBlack3,
  themeColors.transparent,
];

function campaignOf(item: AemItem, { pageName }: Page, position: number) {
  const page = `${pageName}-${getState().BrandReducer.selectedApp}`;
  const { ctaLabelOne = "na", bannerType } = item;
  return [page, nameOf(item) ?? "na", ctaLabelOne, position, bannerType].join("|");
}

/** A picture or video across the page, with its texts and buttons. */
export function HeroSlide({
  item,
  look,
  height,
  isShown,
  isFirst,
  position,
  icid,
  subBrand,
  onPlayChange,
}: Props) {
  const [isPlaying, setPlaying] = useState(false);
  const isVideo = item.bannerType === "video-banner";
  const place = (isVideo && look.videoPlace) || look.place;
  const isMiddle = look.isMiddle && place === look.place;
  const image = usable(item.appImage);
  const report = (page: Page) =>
    bannerPressed({
      name: nameOf(item),
      widget: AppConstants.HERO_BANNER,
      index: position(),
      icid: icid ?? (look.ownCampaign ? campaignOf(item, page, position()) : undefined),
      subBrand,
    })(page);
  const openSlide = () => press(track(item), open(look.linkOf(item)), analyticPress(item), report);
  return (
    <View style={[{ height }, look.card]}>
      <MediaBlock
        image={image && `${image}${UIStrings.IMAGE_EXTENSION2}`}
        video={isVideo ? item.appVideoSrc : undefined}
        style={{ height }}
        priority={isFirst ? "high" : "normal"}
        label={nameOf(item)}
        onPress={openSlide}
        isCurrent={isShown}
        isShaded={!!place && !isMiddle}
        onPlayChange={(playing) => {
          setPlaying(playing);
          onPlayChange(playing);
        }}
      />
      {place && !(isPlaying && look.isBareWhilePlaying) && (
        <View style={[styles.overlay, place]}>
          {isMiddle && <Gradient colors={BEHIND_TEXTS} style={styles.shade} />}
          <View style={[styles.panel, look.panel]}>
            {!isPlaying && (
              <View style={styles.texts}>
                <BannerText isHeading color={item.bannerTextColor} style={look.title}>
                  {item.title}
                </BannerText>
                {look.text && (
                  <BannerText color={item.bannerTextColor} style={look.text}>
                    {item.contentText}
                  </BannerText>
                )}
              </View>
            )}
            <CtaGroup
              ctas={look.ctasOf(item)}
              item={item}
              looks={look.ctas}
              Button={look.Button}
              style={[styles.ctas, look.ctaRow]}
            />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: "center", pointerEvents: "box-none" },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  panel: { alignItems: "center", pointerEvents: "box-none" },
  texts: { pointerEvents: "none" },
  ctas: { alignItems: "center", pointerEvents: "box-none" },
});
