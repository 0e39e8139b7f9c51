import { type ComponentProps, useState } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { AppConstants } from "../../../config/appConstants";
import { useBrandState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import type { AemItem } from "../../../utils/cms";
import { slidePicture } from "../../openingPicture";
import {
  analyticPress,
  bannerPressed,
  nameOf,
  open,
  type Page,
  press,
  type Step,
  track,
} from "../../press";
import { BannerText } from "../parts/BannerText";
import { CtaGroup } from "../parts/CtaGroup";
import { MediaBlock } from "../parts/MediaBlock";

type CtaProps = ComponentProps<typeof CtaGroup>;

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
  /** Whom a press on a button tells, where that isn't both the engine and the reports of the slide's page. */
  ctaPress?: Pick<CtaProps, "item" | "report">;
};

type Props = SlideProps &
  Partial<Pick<CtaProps, "ctas" | "looks" | "Button" | "needsLink">> & {
    /** Of the slide. It may have a height of its own. */
    style?: ViewStyle;
    /** Holds texts and buttons. Without it both lie on the slide, where their own styles put them. */
    contentStyle?: StyleProp<ViewStyle>;
    titleStyle?: StyleProp<TextStyle>;
    /** The CMS's colour is for the text alone. */
    keepsTitleColor?: boolean;
    textStyle?: StyleProp<TextStyle>;
    ctaStyle?: StyleProp<ViewStyle>;
    /** Where the picture is darkened for the texts. */
    shade?: "middle" | "foot";
    /** Where a press on the picture leads. */
    link?: string;
    /** Reports name the campaign after the slide itself, with this in place of a missing button. */
    ownCampaign?: { noLabel: string };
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
  keepsTitleColor = false,
  textStyle,
  ctaStyle,
  shade,
  link,
  ownCampaign,
  on,
  clickParts = [],
  isBareWhilePlaying = false,
  ctas = [],
  looks = [{}],
  Button,
  needsLink,
  ctaPress,
}: Props) {
  const [isPlaying, setPlaying] = useState(false);
  const height = Number(style?.height ?? carouselHeight);
  const { selectedApp } = useBrandState();
  const campaignOn = ({ pageName }: Page) =>
    ownCampaign &&
    [
      `${pageName}-${selectedApp}`,
      nameOf(data) ?? "na",
      data.ctaLabelOne ?? ownCampaign.noLabel,
      position(),
      data.bannerType,
    ].join("|");
  const report: Step = (page) =>
    bannerPressed({
      name: nameOf(data),
      widget: AppConstants.HERO_BANNER,
      index: position(),
      icid: icid ?? campaignOn(page),
      subBrand,
      on,
    })(page);
  const clicked = clickParts ? [analyticPress(data, ...clickParts)] : [];
  const content = (
    <>
      {!isPlaying && (
        <View style={[styles.texts, !contentStyle && StyleSheet.absoluteFill]}>
          {titleStyle && (
            <BannerText
              isHeading
              color={keepsTitleColor ? undefined : data.bannerTextColor}
              style={titleStyle}
            >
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
        needsLink={needsLink}
        report={{ on }}
        {...ctaPress}
        style={[styles.content, ctaStyle]}
      />
    </>
  );
  return (
    <View style={[{ height }, style]}>
      <View style={StyleSheet.absoluteFill}>
        <MediaBlock
          image={slidePicture(data, selectedApp)}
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
