/*
 * Lays out a container of CMS tiles whose sizes follow from each tile's type, link, title and
 * position. The link decides both whether a tile shows at all and which rule sizes it. A first
 * pass blanks the tiles to hide and settles where the picture comes from; the list then asks
 * tileSize for the name of a style and draws each tile as a titled picture or as a column of round
 * ones. Where the container stands on the page has to be passed in as a Place.
 */
import { StyleSheet, View } from "react-native";
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import type { BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { withAlpha } from "../../../utils/catalogue/images";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { AemConstants } from "../../aemConstants";
import { open, press } from "../../press";
import { usable } from "../../sections";
import { Section } from "../kinds/Section";
import { BannerText } from "../parts/BannerText";
import { centred, circle, text, upper, wrapping } from "../parts/shapes";
import { tilePressed } from "../parts/steps";
import { TileList } from "../parts/TileList";

/** Which of the page's containers of tiles this is. */
export type Place = {
  /**
   * This flag and isLast are read for men's tiles titled in capitals, the two women's flags for
   * men's tiles titled otherwise.
   */
  isFirst?: boolean;
  isLast?: boolean;
  isWomenFirstKey?: boolean;
  isWomenLastKey?: boolean;
};

/**
 * One matching part is enough. A missing link is searched as an empty text.
 */
const leadsTo = ({ targetLink = "" }: AemItem, ...parts: string[]) =>
  parts.some((part) => targetLink.includes(part));
const isMens = (tile: AemItem) => leadsTo(tile, UIStrings.C_MEN, UIStrings.SHOP_MEN);
const isWomens = (tile: AemItem) => leadsTo(tile, UIStrings.C_WOMEN, UIStrings.SHOP_WOMEN);
const isDetail = (tile: AemItem) => tile[":type"] === AemConstants.AEM_DETAIL_BANNER;

/** Editors choose a tile's size by its place, and by writing its title in capitals or not. */
export function tileSize(tile: AemItem, index: number, count: number, place: Place) {
  const { title = "" } = tile;
  // A title without letters, such as "501" or a missing one, equals its own upper case and so
  // counts as capitals.
  const isCapitals = title === title.toUpperCase();
  // Stands first, so a detail banner is tall whatever its link, title or position.
  if (isDetail(tile)) return "tall";
  if (isMens(tile)) {
    // Takes five tiles as an example: a men's tile "SHOES" at index 0 is tall if isFirst is set,
    // and "Shoes" there if isWomenFirstKey is. At index 4 the same goes for isLast and
    // isWomenLastKey. At 1 to 3 both are half.
    const opens = index === 0 && (isCapitals ? place.isFirst : place.isWomenFirstKey);
    const closes = index === count - 1 && (isCapitals ? place.isLast : place.isWomenLastKey);
    return opens || closes ? "tall" : "half";
  }
  // The remaining tiles run in groups of four, where indexes 1 to 3, 5 to 7 and so on are half and
  // the one that starts a group can be larger.
  if (index % 4 > 0) return "half";
  if (isCapitals) return "tall";
  // Without capitals, index 4 or 8 gives a square, while the very first tile stays half.
  return index > 0 ? "square" : "half";
}

/**
 * For men's things a dim layer lies over the picture and under a white title, so it has to come
 * before the title. The others have no layer and a black title.
 */
function AllMenShop({ data }: { data: AemItem }) {
  const s = tiles(useAppTheme().fonts);
  return (
    <Picture source={data.appImage} style={s.picture}>
      {isMens(data) && <View style={s.dim} />}
      <BannerText style={[s.title, !isMens(data) && s.blackTitle]}>{data.title}</BannerText>
    </Picture>
  );
}

/** A title over a column of round pictures, whose addresses the CMS has in `targetLink`. */
function ProductImage({ data }: { data: AemItem }) {
  // The entries below are keyed by title and link together, so two entries of one column have to
  // differ in at least one of them.
  const s = tiles(useAppTheme().fonts);
  return (
    <Picture source={data.appImage} style={s.picture}>
      <View style={s.dim} />
      <BannerText lines={2} style={s.clothesTitle}>
        {data.title}
      </BannerText>
      {(data.itemsButton as AemItem[] | undefined)?.map(({ title, targetLink }) => (
        <View key={`${title} ${targetLink}`} style={s.entry}>
          <Picture source={withAlpha(usable(targetLink))} style={s.ACimage} />
          <BannerText style={s.subClthesTitle}>{title}</BannerText>
        </View>
      ))}
    </Picture>
  );
}

/** Gravell's tiles. Only those show that lead to men's or women's things. */
export function ShopTilesGR({ data: of, place = {} }: { data: AemComponent; place?: Place }) {
  const s = tiles(useAppTheme().fonts);
  const items = (of.data ?? []).map((tile): AemItem => {
    // An empty item has no appImage, so the shows check drops it. It keeps its place in items, and
    // items.length, which tileSize takes as count, still includes it.
    if (!isMens(tile) && !isWomens(tile)) return {};
    // Detail banners have their picture in bgImage. Moving it to appImage lets the shows check and
    // both ways of drawing read the same field.
    return isDetail(tile) ? { ...tile, appImage: usable(tile.bgImage) } : tile;
  });
  return (
    <Section of={of} s={{}}>
      <TileList
        items={items}
        layout="stack"
        shows={({ appImage }) => !!usable(appImage)}
        style={s.list}
        tileStyle={(tile, index) => s[tileSize(tile, index, items.length, place)]}
        onPress={(tile) =>
          press(
            ...(isDetail(tile)
              ? [open(tile.targetLink)]
              : tilePressed({ name: tile.title })(tile, 1)),
          )
        }
      >
        {(tile) => (isDetail(tile) ? <ProductImage data={tile} /> : <AllMenShop data={tile} />)}
      </TileList>
    </Section>
  );
}

/**
 * With W at 400 a half is 199.5 by 268, so two of them leave 1 free across, as wide as the gap
 * between rows. A tall tile is 400 by 540 and a square 400 by 400.
 */
const tiles = sheet((fonts: BrandFonts) => ({
  list: { ...wrapping, rowGap: 1, marginTop: 1 },
  half: { width: W / 2 - 0.5, height: W * 0.67 },
  tall: { width: W, height: W * 1.35 },
  square: { width: W, height: W },
  picture: { flex: 1, justifyContent: "center", backgroundColor: c.placeholder },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: c.transparentBlack3 },
  title: text(fonts.font1, 18, c.white, {
    ...upper,
    width: "80%",
    marginStart: 20,
    lineHeight: 26,
    letterSpacing: 1,
  }),
  blackTitle: { color: c.black },
  clothesTitle: centred(fonts.font1, 21, c.white, {
    ...upper,
    marginHorizontal: 40,
    lineHeight: 33.6,
    letterSpacing: 1,
  }),
  entry: { alignItems: "center", marginTop: 18 },
  ACimage: { ...circle(W * 0.187), backgroundColor: c.white },
  subClthesTitle: centred(fonts.font1, 12, c.white, {
    marginTop: 6,
    lineHeight: 14,
    letterSpacing: 0.5,
  }),
}));
