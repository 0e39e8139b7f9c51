import { type ComponentProps, useState } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Gradient } from "../../../components/Gradient";
import { AppConstants } from "../../../config/appConstants";
import { getState } from "../../../store/holder";
import { themeColors } from "../../../theme/palette";
import type { AemItem } from "../../../utils/cms";
import { slidePicture } from "../../openingPicture";
import { analyticPress, bannerPressed, nameOf, open, type Page, press, track } from "../../press";
import { BannerText } from "../BannerText";
import { CtaGroup } from "../CtaGroup";
import { MediaBlock } from "../MediaBlock";

/** What a carousel gives each of its slides. */
export type SlideProps = {
  data: AemItem;
  /** Of the carousel. */
  height: number;
  /** It is the one in view. */
  isShown: boolean;
  /** The first slide of a page doesn't wait for other pictures. */
  isFirst: boolean;
  /** How far the carousel has turned, for reports. */
  position: () => number;
  /** Of the whole component. */
  bannerType?: string;
  isCLP?: boolean;
  /** The campaign of the page, where it has one. */
  icid?: string;
  subBrand?: string;
  setVideoPlaying: (isPlaying: boolean) => void;
  /** The buttons go with the texts while a video plays. */
  isBareWhilePlaying?: boolean;
};

type Props = SlideProps &
  Partial<Pick<ComponentProps<typeof CtaGroup>, "ctas" | "looks" | "Button">> & {
    /** Of the slide. It may have a height of its own. */
    style?: ViewStyle;
    /** Holds texts and buttons. Without it both lie on the slide, where their own styles put them. */
    contentStyle?: StyleProp<ViewStyle>;
    titleStyle?: StyleProp<TextStyle>;
    textStyle?: StyleProp<TextStyle>;
    ctaStyle?: StyleProp<ViewStyle>;
    /** Where the picture is darkened for the texts. */
    shade?: "middle" | "foot";
    /** Where a press on the picture leads. */
    link?: string;
    /** Reports name the campaign after the slide itself. */
    hasOwnCampaign?: boolean;
    /** The page that reports name, when it isn't the one on show. */
    on?: Page;
    /** What the app's own click event names behind its campaign. Without a list there is no event. */
    clickParts?: readonly string[] | null;
  };

const BEHIND_TEXTS = [
  themeColors.transparent,
  themeColors.transparentBlack3,
  themeColors.transparentBlack3,
  themeColors.transparent,
];

function campaignOf(data: AemItem, { pageName }: Page, position: number) {
  const page = `${pageName}-${getState().BrandReducer.selectedApp}`;
  const { ctaLabelOne = "na", bannerType } = data;
  return [page, nameOf(data) ?? "na", ctaLabelOne, position, bannerType].join("|");
}

/** A picture or video across the page, with its texts and buttons. */
export function HeroSlide({
  data,
  height: carouselHeight,
  isShown,
  isFirst,
  position,
  icid,
  subBrand,
  setVideoPlaying,
  style,
  contentStyle,
  titleStyle,
  textStyle,
  ctaStyle,
  shade,
  link,
  hasOwnCampaign = false,
  on,
  clickParts = [],
  isBareWhilePlaying = false,
  ctas = [],
  looks = [{}],
  Button,
}: Props) {
  const [isPlaying, setPlaying] = useState(false);
  const height = Number(style?.height ?? carouselHeight);
  const report = (page: Page) =>
    bannerPressed({
      name: nameOf(data),
      widget: AppConstants.HERO_BANNER,
      index: position(),
      icid: icid ?? (hasOwnCampaign ? campaignOf(data, page, position()) : undefined),
      subBrand,
      on,
    })(page);
  const clicked = clickParts ? [analyticPress(data, ...clickParts)] : [];
  const content = (
    <>
      {!isPlaying && (
        <View style={[styles.texts, !contentStyle && StyleSheet.absoluteFill]}>
          {titleStyle && (
            <BannerText isHeading color={data.bannerTextColor} style={titleStyle}>
              {data.title}
            </BannerText>
          )}
          {textStyle && (
            <BannerText color={data.bannerTextColor} style={textStyle}>
              {data.contentText}
            </BannerText>
          )}
        </View>
      )}
      <CtaGroup
        ctas={ctas}
        item={data}
        looks={looks}
        Button={Button}
        report={{ on }}
        style={[styles.content, ctaStyle]}
      />
    </>
  );
  return (
    <View style={[{ height }, style]}>
      <View style={StyleSheet.absoluteFill}>
        <MediaBlock
          image={slidePicture(data)}
          video={data.bannerType === "video-banner" ? data.appVideoSrc : undefined}
          style={{ height }}
          priority={isFirst ? "high" : "normal"}
          label={nameOf(data)}
          onPress={() => press(track(data), open(link), ...clicked, report)}
          isCurrent={isShown}
          isShaded={shade === "foot"}
          onPlayChange={(playing) => {
            setPlaying(playing);
            setVideoPlaying(playing);
          }}
        />
        {shade === "middle" && <Gradient colors={BEHIND_TEXTS} style={styles.shade} />}
      </View>
      {!(isPlaying && isBareWhilePlaying) &&
        (contentStyle ? <View style={[styles.content, contentStyle]}>{content}</View> : content)}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { pointerEvents: "box-none" },
  texts: { pointerEvents: "none" },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
