import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { nameOf, press, type Step } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import {
  type Cta,
  CtaGroup,
  type CtaGroupProps,
  type CtaSteps,
  ctaLook,
  type Held,
  justOpen,
} from "../parts/CtaGroup";
import { MediaBlock, type MediaProps } from "../parts/MediaBlock";
import { SectionGate } from "../parts/SectionGate";
import type { BlockSheet } from "./blockSheet";

export type StorySheet = BlockSheet<
  "container" | "media" | "caption" | "titleBox" | "ctas" | "cta",
  "subTitle" | "title" | "contentText" | "ctaText"
>;

type Props = Partial<Pick<CtaGroupProps, "looks" | "Button">> & {
  /** A component, or one of its items. */
  of: AemComponent | AemItem;
  s: StorySheet;
  /** Only between its dates. */
  dated?: boolean;
  /** Where texts and buttons stand. */
  caption?: "under" | "above" | "on" | "none";
  /** How the picture or video shows, and other addresses than `appImage` and `appVideoAem`. */
  media?: MediaProps;
  /** Puts something around it. */
  frame?: (media: ReactNode) => ReactNode;
  /** The CMS's choices, over the colours of the sheet. */
  titleColor?: string;
  textColor?: string;
  underTitle?: ReactNode;
  /** Between the texts and the buttons. Unlike the texts it can hold links. */
  underText?: ReactNode;
  /** After so many lines the text is cut. */
  textLines?: number;
  /** Left out, its own `ctaLabel` and `targetLink`. */
  ctas?: readonly Cta[];
  /** Left out, a button fades while it is held. Buttons that differ from each other take `looks`. */
  held?: Held;
  /** Left out, the picture takes no press. */
  onPicture?: Step[];
  /** Left out, a button follows its link and reports nothing. */
  onCta?: CtaSteps;
  /** Closes the block. */
  children?: ReactNode;
};

/**
 * A picture or video with its texts and buttons. A named block is a row: the sheet, what differs from the usual, and
 * the steps of each press.
 *
 *     export const Story = ({ data }: Props) => (
 *       <StoryBlock
 *         of={data}
 *         s={storyStyles()}
 *         caption="on"
 *         onPicture={[open(data.targetLink), bannerPressed({ name: nameOf(data) })]}
 *         onCta={(label, link) => [open(link), buttonPressed(label)]}
 *       />
 *     );
 *
 * The sheet decides what shows: `subTitle`, `title` and `contentText` are drawn where it has a style of that name, the
 * buttons where it has `ctaText`. `media` sizes the picture; `caption` holds texts and buttons, and on a picture it
 * covers all of it.
 */
export function StoryBlock({
  of,
  s,
  dated,
  caption = "under",
  media,
  frame = (it) => it,
  titleColor,
  textColor,
  underTitle,
  underText,
  textLines,
  ctas = [of],
  held,
  looks = s.ctaText ? [ctaLook(s.cta, s.ctaText, held)] : undefined,
  Button,
  onPicture,
  onCta = justOpen,
  children,
}: Props) {
  const picture = frame(
    <MediaBlock
      image={of.appImage}
      video={usable(of.appVideoAem)}
      label={nameOf(of)}
      onPress={onPicture && (() => press(...onPicture))}
      {...media}
      style={[s.media, media?.style]}
    />,
  );
  // Beside the picture and not in it: no button may lie in a link. A press on a text goes through.
  const words = (
    <View pointerEvents="box-none" style={[caption === "on" && StyleSheet.absoluteFill, s.caption]}>
      <View pointerEvents="none">
        <BannerText color={textColor} style={s.subTitle}>
          {s.subTitle ? of.subTitle : undefined}
        </BannerText>
        {s.title && usable(of.title) && (
          <View style={s.titleBox}>
            <BannerText isHeading color={titleColor} style={s.title}>
              {of.title}
            </BannerText>
            {underTitle}
          </View>
        )}
        <BannerText color={textColor} lines={textLines} style={s.contentText}>
          {s.contentText ? of.contentText : undefined}
        </BannerText>
      </View>
      {underText}
      {(looks || Button) && (
        <CtaGroup ctas={ctas} looks={looks ?? [{}]} Button={Button} style={s.ctas} steps={onCta} />
      )}
    </View>
  );
  return (
    <SectionGate of={of as AemComponent} dated={dated}>
      <View style={s.container}>
        {caption === "above" && words}
        <View style={styles.whole}>
          {picture}
          {caption === "on" && words}
        </View>
        {caption === "under" && words}
        {children}
      </View>
    </SectionGate>
  );
}

const styles = StyleSheet.create({ whole: { alignSelf: "stretch" } });
