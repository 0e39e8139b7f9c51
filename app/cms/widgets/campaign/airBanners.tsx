/*
 * Renders two campaign banners on top of StoryBlock, which receives the content, a style sheet and
 * the media settings. The hero turns the component's style value into a caption position and
 * chooses between film and picture sizes. The sub banner loads products of a collection and places
 * a short strip of them after the story. Both take their button look from the sheet s, which
 * stands below the components; that works because they read it only when they render, after the
 * module has loaded.
 */
import { StyleSheet } from "react-native";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { API_CONSTANTS } from "../../../api/constants";
import { BrandConstants } from "../../../config/brandConstants";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { open } from "../../press";
import { usable } from "../../sections";
import { StoryBlock } from "../kinds/StoryBlock";
import { CtaGroup, fadingCta, justOpen } from "../parts/CtaGroup";
import { box, centred } from "../parts/shapes";
import { useShelf, WITH_COLOURS } from "../parts/useCollection";
import { ProductStrip, productClicked } from "../rails/ProductStrip";

/** A film or a tall picture. Its `style` tells where that stands; without one it has no texts. The button comes last. */
export function GRAirHeroBanner({ data }: { data: AemComponent | AemItem }) {
  // Along with the next line this maps the style to a caption position: BOTTOM gives "above",
  // since the media stands below the texts, TOP gives "under", and any other value or none gives
  // "none".
  const isBelow = data.style === AemConstants.BOTTOM;
  const others = data.style === AemConstants.TOP ? "under" : "none";
  const { container, contentText, film, picture, titleAbove, titleUnder } = s;
  // The title above the media is larger and has more space over it than the one under it. The film
  // size applies only when there is a usable video. A press on the picture follows the component's
  // own link, or the first item's link when that is null or undefined; an empty string does not
  // fall back. The cast is there because the type of a single item does not offer items.
  return (
    <StoryBlock
      of={data}
      s={{ container, contentText, title: isBelow ? titleAbove : titleUnder }}
      caption={isBelow ? "above" : others}
      media={{ plays: "byItself", style: usable(data.appVideoAem) ? film : picture }}
      onPicture={[open(data.targetLink ?? (data as AemComponent).items?.[0]?.targetLink)]}
    >
      <CtaGroup
        ctas={[data]}
        looks={[fadingCta(s.cta, s.ctaText)]}
        style={s.heroCtas}
        steps={justOpen}
      />
    </StoryBlock>
  );
}

/**
 * Fewer than the ten requested; a shorter answer is shown in full, because slice stops at the end
 * of the list.
 */
const SHOWN = 4;
/**
 * The order inside fields matters: categoryName stands after the spread, so undefined overrides
 * whatever WITH_COLOURS may hold. The const assertion keeps method as the literal "ENGINE" instead
 * of widening it to string.
 */
const COLLECTION = {
  limit: 10,
  method: "ENGINE",
  fields: {
    ...WITH_COLOURS,
    categoryName: undefined,
    pageName: API_CONSTANTS.SUBBANNER,
    brand: BrandConstants.BRAND_KEY_GRAVELL,
  },
} as const;

/** A banner over the first products of its collection. */
export function SubBannerGR({ data }: { data: AemComponent }) {
  const hits = useShelf(API_CONSTANTS.PRODUCTS_SUBBANNERPAGE, data.collectionId, COLLECTION);
  return (
    <StoryBlock
      of={data}
      s={{ ...sub, cta: s.cta, ctaText: s.ctaText }}
      media={{ image: usable(data.image), video: undefined }}
    >
      <ProductStrip
        hits={hits.slice(0, SHOWN)}
        style={s.strip}
        pictureStyle={s.product}
        report={productClicked(ADOBE_STRING_CONSTANTS.LOOKBOOK)}
      />
    </StoryBlock>
  );
}

/**
 * SubBannerGR borrows cta and ctaText from here, so a change to the button affects both banners.
 * With W at 390 a product is about 170 wide and 260 high.
 */
const s = StyleSheet.create({
  container: { alignItems: "center" },
  film: box(W, W * 0.75),
  picture: { ...box(W, W * 1.51), marginBottom: 10 },
  titleAbove: centred(f.oswaldRegular, 21, c.bn_night_blue, { marginTop: 40 }),
  titleUnder: centred(f.oswaldRegular, 18, c.black, { marginTop: 20 }),
  contentText: centred(f.interRegular, 14, c.black, {
    marginHorizontal: 50,
    marginVertical: 20,
    lineHeight: 24,
  }),
  heroCtas: { marginBottom: 40 },
  cta: {
    alignSelf: "center",
    justifyContent: "center",
    height: 40,
    paddingHorizontal: 15,
    borderWidth: 2,
    backgroundColor: c.black,
  },
  ctaText: centred(f.oswaldRegular, 12, c.gr_gold),
  strip: { gap: 20, padding: 20 },
  product: box(W / 2.3, W / 1.5),
});

/**
 * Has no button entries of its own; SubBannerGR adds them when it passes the sheet on. The media
 * height is W less a fixed amount: 390 gives 296.4.
 */
const sub = StyleSheet.create({
  container: { marginTop: 40 },
  media: box(W, W - 93.6),
  caption: { marginHorizontal: 20, marginTop: 16 },
  title: { fontFamily: f.oswaldRegular, fontSize: 22, color: c.black, marginBottom: 6 },
  contentText: { fontFamily: f.interRegular, fontSize: 12, lineHeight: 20, color: c.black },
  ctas: { alignSelf: "center", marginTop: 20, marginBottom: 10 },
});
