/*
 * Large banners at the top of category pages: a single hero, a column of Gravell slides and a
 * pager of wedding slides. They take their slides from the component's data list and mostly hand
 * them to StoryBlock with a sheet of their own. Gravell's two kinds share one function for their
 * media settings. The pager tells Gravell's slides which of them is showing, and that reaches the
 * media block.
 */
import { Pager } from "../../../components/layout/Pager";
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import type { BrandColors } from "../../../theme/brands";
import { useAppTheme, useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { open } from "../../press";
import { usable } from "../../sections";
import { StoryBlock } from "../kinds/StoryBlock";
import { MediaAndDescription } from "../parts/MediaAndDescription";
import type { MediaProps } from "../parts/MediaBlock";
import { SectionGate } from "../parts/SectionGate";
import { box, button, centred, upper } from "../parts/shapes";

export function CLPHeroBannerBN({ data }: { data: AemComponent }) {
  const s = heroBanner(useAppTheme().colors);
  const [item] = data.data ?? [];
  if (!item) return null;
  // An empty targetLink counts as missing here, because || is used and not ??. With "" on the item
  // and "/men" on its first child, the picture opens "/men"; with neither, no press steps are
  // passed.
  const link = item.targetLink || item.items?.[0]?.targetLink;
  return (
    <StoryBlock
      of={item}
      s={item.title === "MEN" ? { ...s, title: [s.title, s.titleMen] } : s}
      media={{ fit: "contain", priority: "high" }}
      textLines={2}
      onPicture={link ? [open(link)] : undefined}
    />
  );
}

/**
 * The shade depends on the text: a slide with no usable contentText keeps its picture or video
 * unshaded.
 */
const slideMedia = ({ appVideoSrc, contentText }: AemItem): MediaProps => ({
  video: appVideoSrc,
  plays: "byItself",
  isShaded: !!usable(contentText),
});

/**
 * Keys join picture and text, so that pair has to differ from slide to slide.
 */
export const CLPHeroBannerGR = ({ aemData }: { aemData?: AemComponent }) =>
  aemData?.data?.map((item) => (
    <StoryBlock
      key={`${item.appImage} ${item.contentText}`}
      of={item}
      s={clpheroBannerGRstyles()}
      caption="on"
      media={slideMedia(item)}
      textColor={item.bannerTextColor}
    />
  ));

/**
 * A slide with a usable video gets no buttons. Others get the first of their items at most, and an
 * empty list if they have none.
 */
const WeddingBannerGR = ({ data, isCurrent }: { data: AemItem; isCurrent: boolean }) => (
  <StoryBlock
    of={data}
    s={weddingBannerStyle()}
    caption="on"
    media={{ ...slideMedia(data), isCurrent }}
    ctas={usable(data.appVideoSrc) ? [] : (data.items?.slice(0, 1) ?? [])}
  />
);

type Props = { dataList: AemComponent; selectedApp?: string };

/** Tall slides that turn by themselves. */
export function WeddingBanners({ dataList, selectedApp }: Props) {
  const { colors, selectedBrand } = useBrandTheme();
  const slides = dataList.data ?? [];
  const isGR = selectedApp === BrandConstants.BRAND_KEY_GRAVELL;
  // The ground behind the arrows contrasts with their colour: dark for white arrows, light for all
  // others. It stands last in the style arrays below, so it wins over a background set by the
  // brand.
  const isLight = colors.counterColor === c.white;
  const ground = { backgroundColor: isLight ? c.transparentBlack3 : c.whiteTransparent };
  const { previousButton, nextButton } = selectedBrand?.brand_style.weddingStyles ?? {};
  // This return has to stay below the theme hook, which must run on every render.
  if (slides.length === 0) return null;
  return (
    <SectionGate of={dataList}>
      <Pager
        data={slides}
        renderItem={(slide, _, isShown) =>
          isGR ? (
            <WeddingBannerGR data={slide} isCurrent={isShown} />
          ) : (
            <MediaAndDescription data={slide} isWedding />
          )
        }
        loop
        autoPlay={AppConstants.BANNER_AUTOPLAY_TIMEOUT * 1000}
        showDots={false}
        showArrows
        arrowColor={colors.counterColor}
        arrowSize={32}
        previousStyle={[previousButton, ground]}
        nextStyle={[nextButton, ground]}
      />
    </SectionGate>
  );
}

const heroBanner = sheet((colors: BrandColors) => ({
  container: { marginBottom: 40 },
  media: box(W, W * 0.53),
  title: centred(f.interBold, 28, colors.primary, { marginTop: 20 }),
  titleMen: { marginTop: 40 },
  contentText: centred(f.interRegular, 14, colors.mainText, {
    marginTop: 6,
    marginHorizontal: 45,
    lineHeight: 25,
  }),
}));

const clpheroBannerGRstyles = sheet(() => ({
  media: box(W, W * 0.8),
  caption: { justifyContent: "flex-end", paddingBottom: 10 },
  contentText: centred(f.oswaldRegular, 28, c.white, upper),
}));

/**
 * The height follows from the width: where W is 396, W / 0.66 is 600, less 64 gives 536.
 */
const weddingBannerStyle = sheet(() => ({
  media: box(W, W / 0.66 - 64),
  caption: { justifyContent: "flex-end", alignItems: "center", gap: 12, paddingBottom: 30 },
  contentText: centred(f.oswaldRegular, 28, c.white),
  cta: button(c.black, 5),
  ctaText: centred(f.oswaldRegular, 14, c.gr_gold),
}));
