import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { AppConstants } from "../../../config/appConstants";
import { useBrandState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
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
import type { BlockSheet } from "../kinds/blockSheet";
import { BannerText } from "../parts/BannerText";
import { CtaGroup, type CtaGroupProps } from "../parts/CtaGroup";
import { MediaBlock } from "../parts/MediaBlock";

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
};

export type SlideTheme = ReturnType<typeof useAppTheme> & { selectedApp?: string };

/** What a brand shows of an item, in which styles, and whom a press tells. */
export type SlideLook = {
  /**
   * `slide` may have a height of its own. `content` holds texts and buttons; without it both lie on the slide, where
   * their own styles put them. A text shows where it has a style.
   */
  s: BlockSheet<"slide" | "content" | "ctas", "title" | "text">;
  /** The title keeps its own colour: the CMS's is only for the text. */
  keepsTitleColor?: boolean;
  /** Where the picture is darkened for the texts. */
  shade?: "middle" | "foot";
  /** A press on a button is told to the engine and reported, unless `item` and `report` say otherwise. */
  buttons?: Pick<CtaGroupProps, "ctas"> & Partial<Omit<CtaGroupProps, "style" | "steps">>;
  /** While a video plays, the buttons are hidden like the texts. */
  isBareWhilePlaying?: boolean;
  /** Where a press on the picture leads. */
  link?: string;
  /** The page that reports name, when it isn't the one on show. */
  on?: Page;
  /** Reports name the campaign after the slide itself. `noLabel` stands for a missing button label. */
  ownCampaign?: { noLabel: string };
  /** What the app's own click event names behind its campaign. Null: no event. */
  clickParts?: readonly string[] | null;
};

type Props = SlideProps & { look: (slide: SlideProps, theme: SlideTheme) => SlideLook };

const BEHIND_TEXTS = [
  themeColors.transparent,
  themeColors.transparentBlack3,
  themeColors.transparentBlack3,
  themeColors.transparent,
];

/** A press on the picture, as the reports name it. */
const pictureReport =
  (
    { data, position, icid, subBrand }: SlideProps,
    { on, ownCampaign }: SlideLook,
    selectedApp?: string,
  ): Step =>
  (page) => {
    const ownIcid =
      ownCampaign &&
      [
        `${page.pageName}-${selectedApp}`,
        nameOf(data) ?? "na",
        data.ctaLabelOne ?? ownCampaign.noLabel,
        position(),
        data.bannerType,
      ].join("|");
    return bannerPressed({
      name: nameOf(data),
      widget: AppConstants.HERO_BANNER,
      index: position(),
      icid: icid ?? ownIcid,
      subBrand,
      on,
    })(page);
  };

function SlideTexts({ data, look }: { data: AemItem; look: SlideLook }) {
  const { title, text, content } = look.s;
  const color = data.bannerTextColor;
  return (
    <View style={[styles.texts, !content && StyleSheet.absoluteFill]}>
      {title && (
        <BannerText isHeading color={look.keepsTitleColor ? undefined : color} style={title}>
          {data.title}
        </BannerText>
      )}
      {text && (
        <BannerText color={color} style={text}>
          {data.contentText}
        </BannerText>
      )}
    </View>
  );
}

/** A picture or video across the page, with its texts and buttons. */
export function HeroSlide({ look: lookOf, ...slide }: Props) {
  const { data } = slide;
  const [isPlaying, setPlaying] = useState(false);
  const { selectedApp } = useBrandState();
  const look = lookOf(slide, { ...useAppTheme(), selectedApp });
  const { s, shade, buttons, clickParts = [] } = look;
  const height = Number(StyleSheet.flatten(s.slide)?.height ?? slide.height);
  const clicked = clickParts ? [analyticPress(data, ...clickParts)] : [];
  const report = pictureReport(slide, look, selectedApp);
  const content = (
    <>
      {!isPlaying && <SlideTexts data={data} look={look} />}
      {buttons && (
        <CtaGroup
          item={data}
          looks={[{}]}
          report={{ on: look.on }}
          {...buttons}
          style={[styles.content, s.ctas]}
        />
      )}
    </>
  );
  return (
    <View style={[{ height }, s.slide]}>
      <View style={StyleSheet.absoluteFill}>
        <MediaBlock
          image={slidePicture(data, selectedApp)}
          video={data.bannerType === "video-banner" ? data.appVideoSrc : undefined}
          style={{ height }}
          priority={slide.isFirst ? "high" : "normal"}
          label={nameOf(data)}
          onPress={() => press(track(data), open(look.link), ...clicked, report)}
          isCurrent={slide.isShown}
          isShaded={shade === "foot"}
          onPlayChange={(playing) => {
            setPlaying(playing);
            slide.setVideoPlaying(playing);
          }}
        />
        {shade === "middle" && <Gradient colors={BEHIND_TEXTS} style={styles.shade} />}
      </View>
      {!(isPlaying && look.isBareWhilePlaying) &&
        (s.content ? <View style={[styles.content, s.content]}>{content}</View> : content)}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { pointerEvents: "box-none" },
  texts: { pointerEvents: "none" },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
