/*
 * Sets up the shared `FlashDeal` for deal banners and for category cards, which are the same block
 * without dates or countdown. The components choose the sheet, the countdown and the layout, and
 * hand over a function that makes the press steps from the card and its index. The GRIW sheets
 * build on that of the category grid, so a change there reaches the other two wherever they do not
 * override it.
 */
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { HOME } from "../../press";
import { FlashDeal } from "../kinds/FlashDeal";
import { BannerText } from "../parts/BannerText";
import { box, centred, glow, overAll, rail, shaded, text, upper } from "../parts/shapes";
import { tilePressed } from "../parts/steps";

type Props = { carouselData: AemComponent; icid?: string };

/**
 * Leaves `dated` to the default of `FlashDeal`, unlike the GRIW banners, which set it.
 */
export const FlashDealBannerDV = ({ carouselData }: Props) => (
  <FlashDeal
    of={carouselData}
    s={flashDealBannerStyle()}
    counter={{ size: 40, label: "Ends In : " }}
    onTile={tilePressed({ widget: AppConstants.FLASH_BANNER })}
  />
);

/** The innerwear line's cards report the home page, wherever they stand. */
const cardPressed = (icid?: string) => (item: AemItem, index: number) =>
  tilePressed({
    name: item.subTitle?.trim() ?? "",
    widget: AppConstants.FLASH_BANNER,
    on: HOME,
    icid,
    subBrand: BrandConstants.ADOBE_KEY_GRAVELL_INNERWEAR,
  })(item, index);

/**
 * The last two digits are the opacity: 0, 26, 44 and 110 of 255, or about 0, 10, 17 and 43 per
 * cent black.
 */
const SHADE = ["#00000000", "#0000001A", "#0000002C", "#0000006E"];

/** Without a countdown it shows whatever its dates say. */
export const FlashDealBannerGRIW = ({ carouselData: of, icid }: Props) => (
  <FlashDeal
    of={of}
    s={flashDealBannerGRIWStyles()}
    dated={!!of.enablePromoTimer}
    counter={{ activeStrokeWidth: 2, inActiveStrokeWidth: 1 }}
    layout="grid"
    shade={SHADE}
    onTile={cardPressed(icid)}
  />
);

/**
 * What the grid and the carousel have in common. The cards come from `data`, and a component
 * without it gives an empty list. Callers add the sheet and the layout.
 */
const categories = ({ carouselData: of, icid }: Props) => ({
  of,
  dated: false,
  counter: null,
  shade: SHADE,
  items: of.data ?? [],
  onTile: cardPressed(icid),
});

export const CategoryBannerGRIW = (props: Props) => (
  <FlashDeal {...categories(props)} s={categoryBannerGRIWStyles()} layout="grid" />
);

export function CategoryBannerCarouselGRIW(props: Props) {
  // Kept in a variable because the block and the heading handed to it must use the same sheet.
  const s = categoryBannerCarouselGRIWStyles();
  return (
    <FlashDeal
      {...categories(props)}
      s={s}
      besideHeading={
        <BannerText isHeading style={s.heading}>
          {props.carouselData.sectionHeader}
        </BannerText>
      }
    />
  );
}

/**
 * The heading's `flex: 1` takes the free width of the row, which pushes what follows it to the far
 * end.
 */
const flashDealBannerStyle = sheet(() => ({
  container: { paddingVertical: 24 },
  head: { flexDirection: "row", alignItems: "center", gap: 10, margin: 20, marginTop: 0 },
  heading: text(f.kaiseitokuminRegular, 18, c.textBlack3, { flex: 1 }),
  endIn: text(f.openSansRegular, 12, c.textBlack3),
  list: rail(10),
  picture: box(300, 225),
  caption: shaded(14),
  title: centred(f.opensans_bold, 16, c.white),
  subTitle: centred(f.opensans_bold, 12, c.white),
}));

/**
 * The 20 in the tile's height is the list's two side paddings of 10. With W at 400 a tile is half
 * of 380, so 190 wide, and 142.5 high, a ratio of 4 to 3. Change the padding and the 20 together.
 */
const categoryBannerGRIWStyles = sheet(() => ({
  container: { marginTop: 10, marginBottom: 40 },
  head: { alignItems: "center" },
  heading: centred(f.oswaldRegular, 18, c.black, { marginTop: 7, marginBottom: 12 }),
  list: { paddingTop: 5, paddingHorizontal: 10 },
  tile: { height: ((W - 20) / 2) * 0.75, padding: 4 },
  picture: { flex: 1, backgroundColor: c.placeholder },
  caption: { ...overAll, gap: 2, padding: 4 },
  title: centred(f.oswaldRegular, 16, c.white, glow),
  subTitle: centred(f.interBold, 15, c.white, glow),
}));

/**
 * A key replaces the whole style of the base and is not merged with it, which is why `title` and
 * `subTitle` name `glow` again.
 */
const flashDealBannerGRIWStyles = sheet(() => ({
  ...categoryBannerGRIWStyles(),
  timer: { marginBottom: 10 },
  endIn: text(f.oswaldRegular, 14, c.textBlack3, { ...upper, paddingEnd: 10, lineHeight: 28 }),
  counterNumber: { fontFamily: f.oswaldRegular },
  counterLabel: { fontFamily: f.interRegular },
  title: centred(f.oswaldRegular, 12, c.white, glow),
  subTitle: centred(f.interRegular, 12, c.white, { ...glow, marginVertical: 2 }),
}));

/**
 * Tiles in a row have no column to fill, so they get a fixed width and height. The new `head`
 * drops the base's `alignItems: "center"`, which would keep the heading in the middle.
 */
const categoryBannerCarouselGRIWStyles = sheet(() => {
  const s = categoryBannerGRIWStyles();
  // Spread over the base's three text styles, so they keep their font, size and glow and change
  // just the alignment.
  const atStart = { textAlign: "left" } as const;
  return {
    ...s,
    head: { marginHorizontal: 16 },
    heading: { ...s.heading, ...atStart },
    tile: { width: 220, height: 292.6, padding: 4 },
    title: { ...s.title, ...atStart },
    subTitle: { ...s.subTitle, ...atStart },
  };
});
