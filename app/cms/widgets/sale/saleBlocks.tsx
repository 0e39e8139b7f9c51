/*
 * Maps CMS components onto the shared blocks for sale pages, and for two ZNR sections, by choosing
 * the sheet, the fields to show and what a press does. Where a style depends on the current theme,
 * the component reads it with a hook while rendering and passes it to the sheet or adds it to the
 * result. The other sheets use fixed fonts and colours. The blocks pass a heading on without
 * checking that there is one.
 */
import type { ComponentProps } from "react";
import { type TextStyle, View } from "react-native";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useAppTheme, useBrandTheme } from "../../../theme/brandTheme";
import { boldFace, themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { type AemComponent, filterListData, itemsIn } from "../../../utils/cms";
import { ProductListCarousel } from "../../namedWidgets/home";
import type { EngageData } from "../../placements";
import { buttonPressed, open } from "../../press";
import { bannerGrid, ProductBannerwithTitle } from "../category/ProductBannerwithTitle";
import { StoryBlock } from "../kinds/StoryBlock";
import { TileSection } from "../kinds/TileSection";
import { box, centred, glow, overAll, rail, shaded, text, upper } from "../parts/shapes";
import { tilePressed } from "../parts/steps";
import { useCmsItems } from "../parts/useCmsItems";

type Props = { carouselData: AemComponent };

/**
 * No buttons are passed on: the link of an entry's first one goes to the picture instead. An entry
 * without items still shows, with an undefined link. A component without `data` renders nothing.
 */
export const HeroBannerForSLP = ({ carouselData }: Props) =>
  [...(carouselData.data ?? []).entries()].map(([index, entry]) => (
    <StoryBlock
      key={index}
      of={entry}
      s={heroBannerStyle()}
      onPicture={[open(entry.items?.[0]?.targetLink)]}
    />
  ));

export function TextOnImageCarousel({ carouselData: of }: Props) {
  // The fonts are an argument because they change with the theme; read at module load they would
  // stay those of the first brand.
  const s = textOnImageCarousel(useAppTheme().fonts);
  return (
    <ProductBannerwithTitle
      of={of}
      s={s}
      heading={of.sectionHeader}
      fields={["title", "contentText"]}
    />
  );
}

export function ExploreDeals({ exploreDeals: of }: { exploreDeals: AemComponent }) {
  // The sheet comes from the category banners, so a change to `bannerGrid` shows here too.
  const s = bannerGrid(useAppTheme().fonts, 5);
  return <ProductBannerwithTitle of={of} s={s} heading={of.sectionHeader} layout="grid" />;
}

/**
 * Hands all its props on untouched and adds just the space above and below.
 */
export const RecommendationDV = (props: ComponentProps<typeof ProductListCarousel>) => (
  <View style={recommendationDVStyle().container}>
    <ProductListCarousel {...props} />
  </View>
);

export function SaleOnlineCard({ data }: { data: AemComponent }) {
  // The theme decides the heading's colour alone; the band and title on the pictures are the same
  // in each theme.
  const s = SaleOnlineCardStyle(useAppTheme().colors);
  return (
    <TileSection of={data} s={s} heading={data.sectionHeader} fields={["title"]} caption="on" />
  );
}

/**
 * `HomeDiscoverNewZNR` reads just `componentData`; the other two serve `ShopByCategoryZNR`.
 */
type ZennorProps = { componentData: AemComponent; engageData?: EngageData; icid?: string };

/** The CMS's own cards show until the engine has chosen others. */
export function ShopByCategoryZNR({ componentData: of, engageData, icid }: ZennorProps) {
  // The sheet has no `heading` of its own, so this is the heading's whole style, and it is
  // undefined while no brand is selected.
  const heading = useBrandTheme().selectedBrand?.brand_style.homepage.sectionHeading as TextStyle;
  // A hook, so it has to stay ahead of any early return. Its items go through `filterListData`
  // before they become tiles.
  const { items } = useCmsItems(of, engageData, { shows: () => true, meanwhile: "own" });
  return (
    <TileSection
      of={of}
      s={{ ...shopByCategoryZNRStyles(), heading }}
      heading={of.sectionHeader}
      items={filterListData(items)}
      fields={["title"]}
      maxLines={{ title: 1 }}
      caption="shaded"
      shade={["#00000000", "#00000009", "#00000026", "#00000078"]}
      hasTitleColor
      shows="all"
      onTile={tilePressed({ link: ADOBE_LINK_NAME.IMAGE_CLICK, widget: of.sectionHeader, icid })}
    />
  );
}

/**
 * The tiles are the items of the first entry in `itemsButton`, or none. The steps of a press open
 * the tile's own link, then report the title of the whole section, not that of the tile.
 */
export const HomeDiscoverNewZNR = ({ componentData: of }: ZennorProps) => (
  <TileSection
    of={of}
    s={homeDiscoverNewZNRStyle()}
    heading={of.title}
    text={of.contentText}
    items={itemsIn(of.itemsButton)[0]?.items ?? []}
    layout="stack"
    picture="image"
    fields={["ctaLabel"]}
    caption="on"
    onTile={({ targetLink }) => [
      open(targetLink),
      buttonPressed(ADOBE_LINK_NAME.PRODUCT_CLICK, { pfm: of.title }),
    ]}
  />
);

/**
 * The height follows from a picture of 374.6 by 281, so it is about three quarters of the width:
 * some 300 with W at 400.
 */
const heroBannerStyle = sheet(() => ({
  container: { marginBottom: 20 },
  media: box(W, (W * 281) / 374.6),
  caption: { marginHorizontal: 20 },
  title: centred(f.kaiseitokuminRegular, 24, c.textBlack3, { marginTop: 20 }),
  contentText: centred(f.openSansRegular, 12, c.textBlack3, { marginTop: 8, lineHeight: 22 }),
}));

/**
 * With W at 400 a picture is about 177 wide and 240 high. Two of them and the gap of 10 take 365,
 * so the third shows at the edge and tells that the row scrolls.
 */
const textOnImageCarousel = sheet((fonts: BrandFonts) => ({
  container: { marginVertical: 20 },
  heading: centred(fonts.font1, 18, c.textBlack3, { marginBottom: 16 }),
  list: rail(10),
  picture: box((W * 1.33) / 3, W * 0.75 - 60),
  caption: shaded(12),
  title: centred(boldFace(fonts.font2), 14, c.white),
  contentText: centred(boldFace(fonts.font2), 12, c.white),
}));

const recommendationDVStyle = sheet(() => ({ container: { marginVertical: 10 } }));

/**
 * The caption is a band that starts at 65 per cent of the picture, 130 down when W is 400 and the
 * picture 200 high. `bottom: "auto"` leaves the band's height to its text; pinned to the lower
 * edge it would fill the rest of the picture.
 */
const SaleOnlineCardStyle = sheet((colors: BrandColors) => ({
  container: { marginVertical: 20 },
  heading: centred(f.interBold, 18, colors.mainText, { marginBottom: 16 }),
  list: rail(10),
  picture: box(W / 2, W / 2),
  caption: {
    top: "65%",
    bottom: "auto",
    marginHorizontal: "2.5%",
    padding: 10,
    backgroundColor: c.transparentBlack5,
  },
  title: centred(f.interMedium, 14, c.white),
}));

/**
 * The tiles have a fixed size whatever the screen. `heading` is added by the component, from the
 * selected brand.
 */
const shopByCategoryZNRStyles = sheet(() => ({
  container: { marginVertical: 20 },
  list: { ...rail(10), paddingTop: 12 },
  picture: box(160, 206.4, 6),
  caption: { ...overAll, padding: 12 },
  title: centred(f.din_nextlt_pro_bold, 16, c.white, glow),
}));

/**
 * W less 40 leaves 20 on each side of the centred pictures: with W at 400 they are 360 by about
 * 461. The pill is at least 165 wide, so `textAlign` is needed to keep a short label in its
 * middle, and `overflow` lets iOS round its background.
 */
const homeDiscoverNewZNRStyle = sheet(() => ({
  container: { marginVertical: 20 },
  heading: centred(f.din_nextlt_pro_bold, 18, c.textBlack, upper),
  text: centred(f.source_sans_pro_regular, 10, c.textBlack, { margin: 10 }),
  list: { alignItems: "center", gap: 18, marginTop: 10 },
  picture: box(W - 40, (W - 40) * 1.28),
  caption: { alignItems: "center", paddingBottom: 45 },
  ctaLabel: text(f.din_nextlt_pro_bold, 12, c.textBlack, {
    ...upper,
    minWidth: 165,
    paddingVertical: 12,
    paddingHorizontal: 25,
    borderRadius: 20,
    overflow: "hidden",
    textAlign: "center",
    backgroundColor: c.white,
  }),
}));
