/*
 * Draws content sections for brand pages: tile rows, pictures with films, text strips and product
 * details. `useLooks` gathers the theme values and the brand's heading and button styles, and most
 * components combine them with a sheet from `styles`. The section, tile and title kinds do the
 * layout, and `SectionGate` wraps the blocks that build their own content. `SubBanner` alone keeps
 * state here, to know which film is current.
 */
import { useState } from "react";
import { type TextStyle, View } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { Picture } from "../../../components/media/Picture";
import { AppConstants } from "../../../config/appConstants";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { type AemComponent, type AemItem, itemsIn } from "../../../utils/cms";
import { nameOf, open, press } from "../../press";
import { usable } from "../../sections";
import { IconGrid, withEnding } from "../kinds/IconGrid";
import { Section } from "../kinds/Section";
import { TileSection } from "../kinds/TileSection";
import { TitleBlock } from "../kinds/TitleBlock";
import { BannerText } from "../parts/BannerText";
import { CtaGroup, fadingCta, justOpen } from "../parts/CtaGroup";
import { MediaBlock } from "../parts/MediaBlock";
import { SectionGate } from "../parts/SectionGate";
import * as styles from "./styles";

/**
 * With no brand selected, `heading` and `button` are undefined although the casts say otherwise.
 * Callers only put them in style lists or hand them on as looks.
 */
function useLooks() {
  const { colors, fonts, selectedBrand } = useBrandTheme();
  const { homepage, common } = selectedBrand?.brand_style ?? {};
  return {
    colors,
    fonts,
    heading: homepage?.sectionHeading as TextStyle,
    button: common?.button as TextStyle,
  };
}

/** The first tile of the first column, then all of the second. */
export const Collection = ({ data }: { data: AemComponent }) => (
  <TileSection
    of={data}
    s={styles.collection(useLooks().fonts)}
    items={[...itemsIn(data.data1).slice(0, 1), ...itemsIn(data.data2)]}
    layout="stack"
    fields={["title"]}
    caption="on"
    hasTitleColor
  />
);

/** Replaces the brands' own distances. No sheet: in react-native-web 0.21 their `padding` would win over it. */
const FLUSH = { marginHorizontal: 0, paddingHorizontal: 20 };

/**
 * `FLUSH` has to follow the brand's heading style in the array to override its margins and
 * padding.
 */
export function FashionMustHave({ carouselData: of }: { carouselData: AemComponent }) {
  const { colors, fonts, heading } = useLooks();
  const s = styles.fashionMustHave(colors, fonts);
  return (
    <TileSection
      of={of}
      s={{ ...s, heading: [heading, FLUSH] }}
      heading={of.sectionHeader}
      fields={["title"]}
    />
  );
}

/**
 * Kept outside the component so that the gradient receives the same array on each render.
 */
const SHADE = [themeColors.transparent, themeColors.transparentBlack5];

/** Square pictures, each maybe with a film under it. One film plays at a time. */
export function SubBanner({ aemData: of }: { aemData: AemComponent }) {
  const { colors, heading } = useLooks();
  const s = styles.subBanner();
  // Position of the tile whose film started last, undefined until one starts.
  const [playing, setPlaying] = useState<number>();

  // Starting a film makes its tile current, so when tile 2 starts after tile 0, tile 0 stops being
  // current. A film that stops leaves the state alone; clearing it there could undo the choice of
  // the film that has just started.
  const tile = (item: AemItem, index: number) => {
    const video = usable(item.videoSrc) ?? usable(item.appVideoAem);
    // A title alone is not enough for a tile: without film and picture nothing is drawn.
    if (!video && !usable(item.appImage)) return null;
    // Only the picture opens the link, while the film below keeps its touches for playing. The
    // film's poster falls back on the tile's picture, and its style is borrowed from the media
    // stack's sheet.
    return (
      <View key={index}>
        <MediaBlock
          image={item.appImage}
          style={s.itemImage}
          label={nameOf(item)}
          onPress={() => press(open(item.targetLink))}
        />
        {video && (
          <MediaBlock
            video={video}
            image={usable(item.videoPoster) ?? item.appImage}
            style={styles.mediaStack(colors, false).bannerVideoStyle}
            plays="steadily"
            isCurrent={playing === index}
            onPlayChange={(isPlaying) => isPlaying && setPlaying(index)}
          />
        )}
        {usable(item.title) && (
          <Gradient colors={SHADE} style={s.linearGradient}>
            <BannerText lines={1} style={s.itemTitle}>
              {item.title}
            </BannerText>
          </Gradient>
        )}
      </View>
    );
  };
  return (
    <Section
      of={of}
      dated
      s={{ container: s.container, heading: [heading, s.titleContainer] }}
      background={{ source: of.bgImage }}
      heading={of.title}
    >
      <View style={s.tiles}>{of.items?.map(tile)}</View>
    </Section>
  );
}

export function BottomText({ aemData: of = {} }: { aemData?: AemComponent }) {
  // `underTitle` and `alone` are taken out of the sheet because they style the text drawn here as
  // a child. Which one applies depends on whether there is a title above it.
  const { underTitle, alone, ...s } = styles.bottomTextStyle();
  return (
    <SectionGate of={of}>
      <TitleBlock of={of} s={s}>
        <BannerText style={usable(of.title) ? underTitle : alone}>{of.contentText}</BannerText>
      </TitleBlock>
    </SectionGate>
  );
}

export function TextBanner({ aemData: of }: { aemData: AemComponent }) {
  const { button } = useLooks();
  const s = styles.textBanner();
  // `targetLinkA` is preferred when usable, otherwise the ordinary link serves. Without items the
  // list is empty.
  const ctas = (of.items ?? []).map(({ ctaLabel, targetLink, targetLinkA }) => ({
    ctaLabel,
    targetLink: usable(targetLinkA) ?? targetLink,
  }));
  // The strip's colour follows the container style, so it replaces any ground set there. The
  // picture acts as the ground for title and buttons, which are its children.
  return (
    <SectionGate of={of} dated>
      <Picture
        source={usable(of.bgImage)}
        style={[s.container, { backgroundColor: usable(of.stripColor) }]}
      >
        <BannerText isHeading color={usable(of.textColor)} style={s.title}>
          {of.title}
        </BannerText>
        <CtaGroup
          ctas={ctas}
          looks={[fadingCta(null, button)]}
          style={s.buttons}
          steps={justOpen}
        />
      </Picture>
    </SectionGate>
  );
}

/**
 * The brand is handed in by the caller instead of being read from the theme, and affects only how
 * the ground picture fits.
 */
type DetailProps = { bannerData: AemComponent; selectedApp?: string };

/** The details of a product line: texts and icons on a quiet ground, and a picture under them. */
export function DetailBanner({ bannerData: of, selectedApp }: DetailProps) {
  const s = styles.detailBannerStyle();
  // In these entries `targetLink` holds the icon's image path, not a place to go, so it is passed
  // through `withEnding` and used as the picture.
  const icons = itemsIn(of.itemsButton).map(({ title, targetLink }) => ({
    title,
    image: withEnding(targetLink),
  }));
  // The first picture is the ground that holds texts, icons and button; the second stands below it
  // and comes from the first item. The optional steps let a missing list or an empty one give
  // undefined instead of failing.
  return (
    <SectionGate of={of}>
      <Picture
        source={AppConstants.BG_IMAGE}
        fit={selectedApp === "gr" ? "cover" : "center"}
        style={s.ground}
      >
        <BannerText style={s.subTitle}>{of.subTitle}</BannerText>
        <TitleBlock of={of} s={s} />
        <IconGrid icons={icons} s={s} columns={3} />
        <CtaGroup ctas={[of]} looks={[fadingCta(s.cta, s.ctaText)]} steps={justOpen} />
      </Picture>
      <Picture source={usable(of.items?.[0]?.bannerImage)} style={s.bagimage} />
    </SectionGate>
  );
}
