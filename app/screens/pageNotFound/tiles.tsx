/*
 * Holds the tile widgets of the 404 page. The rail and the category widget go through Suggestions,
 * which fetches the items, drops out when there are none and merges the styles before it renders a
 * tile or card section. FixedCard and ShopByOccasionZNR fill a TileSection directly. The style
 * constants stand below the components that use them, which works because they are read only at
 * render, after the whole module has been evaluated.
 */
import type { StyleProp, TextStyle } from "react-native";
import { ADOBE_LINK_NAME } from "../../analytics/pages/vocabulary";
import { IC_NQ_SMALL } from "../../assets/logos/marks";
import { pickByBrand } from "../../cms/pageProvider";
import type { EngageData } from "../../cms/placements";
import { usable } from "../../cms/sections";
import { CardSection } from "../../cms/widgets/kinds/CardSection";
import { TileSection } from "../../cms/widgets/kinds/TileSection";
import type { TilesProps } from "../../cms/widgets/kinds/tiles";
import { box, centred, rail, shaded, text, upper } from "../../cms/widgets/parts/shapes";
import { tilePressed } from "../../cms/widgets/parts/steps";
import { useCmsItems } from "../../cms/widgets/parts/useCmsItems";
import type { BrandColors } from "../../theme/brands";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeFonts as f } from "../../theme/fonts";
import { H, W } from "../../theme/metrics";
import { themeColors as c } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { withAlpha } from "../../utils/catalogue/images";
import { type AemComponent, filterListData } from "../../utils/cms";

type Props = { componentData: AemComponent; engageData?: EngageData };

/** The CMS's own until the engine has chosen others. */
const useItems = ({ componentData, engageData }: Props) =>
  useCmsItems(componentData, engageData, { shows: () => true, meanwhile: "own" }).items;

/**
 * Leaves out "of", which Suggestions sets from componentData, and insists on a title style,
 * because the title is the one field it shows.
 */
type Look = Omit<TilesProps, "of"> & {
  s: { title: StyleProp<TextStyle> };
  /** Only their pictures take a press. */
  areCards?: boolean;
};

function Suggestions({ s, areCards, ...props }: Props & Look) {
  // The choice is between component types, so switching areCards on a mounted section would
  // remount it.
  const Kind = areCards ? CardSection : TileSection;
  const { selectedBrand } = useBrandTheme();
  // Has to stay above the early return: hooks must run in the same order on each render.
  const items = useItems(props);
  // Without items the heading goes too, so no empty section is left on the page.
  if (items.length === 0) return null;
  // The caller's heading style wins over the theme's. ErrorRecommendedPageDV passes undefined for
  // brands other than bn and dv, and they fall through to the theme here. In the merged styles
  // heading comes last, or the undefined inside s would overwrite it.
  const heading = s.heading ?? (selectedBrand?.brand_style.common.modalHeaderText as TextStyle);
  return (
    <Kind
      {...props}
      of={props.componentData}
      s={{ ...SECTION, ...s, heading }}
      heading={props.componentData.sectionHeader}
      items={items.map((item) => ({ ...item, appImage: withAlpha(usable(item.appImage)) }))}
      fields={["title"]}
    />
  );
}

/** A rail of pictures with their names. */
export function ErrorRecommendedPageDV(props: Props) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  const s = ErrorStaticPageStyle;
  // Can be undefined without a selected brand, which a style array tolerates. In that array
  // icontitlecontaiiner comes second, so its size of 12 and its centring win over the brand's own.
  const name = selectedBrand?.brand_style.homepage.carouselItemName as TextStyle;
  return (
    <Suggestions
      {...props}
      s={{
        ...s.rail,
        heading: pickByBrand(selectedApp, { bn: s.centerTextBN, dv: HEADING_DV }, undefined),
        title: [selectedApp === "bn" ? s.titleTrndingBN : name, s.icontitlecontaiiner],
      }}
      areCards
      overlay={() =>
        selectedApp === "nq" && (
          <IC_NQ_SMALL width={20} height={20} fill={c.nq_green} style={s.group} />
        )
      }
    />
  );
}

/**
 * Only three brands have a look here, the others get null. The styles may be partial: Suggestions
 * puts SECTION beneath them, so dv and nq inherit the container, head and list, while gr brings a
 * list of its own.
 */
export function ErrorShopByCategory(props: Props) {
  const { selectedApp } = useBrandTheme();
  const s = ErrorStaticPageStyle;
  return pickByBrand(
    selectedApp,
    {
      gr: <Suggestions {...props} s={s.categoriesGR} layout="grid" columns={3} areCards />,
      dv: <Suggestions {...props} s={s.categoriesDV} caption="shaded" />,
      nq: <Suggestions {...props} s={s.categoriesNQ} />,
    },
    null,
  );
}

/** Brenvik's wide cards. */
export const FixedCard = ({ data }: { data: AemComponent }) => (
  <TileSection
    of={data}
    s={fixedCategoryCard(useBrandTheme().colors)}
    heading={data.sectionHeader}
    layout="stack"
    fields={["title"]}
    caption="shaded"
  />
);

/**
 * The items hook is called inside the JSX, which holds only as long as no early return or
 * condition comes before it.
 */
export function ShopByOccasionZNR(props: Props) {
  const { sectionHeader } = props.componentData;
  return (
    <TileSection
      of={props.componentData}
      s={shopByOccasionZNRStyles()}
      heading={sectionHeader}
      items={filterListData(useItems(props))}
      layout="grid"
      columns={3}
      fields={["title"]}
      onTile={tilePressed({ link: ADOBE_LINK_NAME.IMAGE_CLICK, widget: sectionHeader })}
    />
  );
}

/**
 * The base for the section styles. Spreads are shallow, so a later key replaces the whole entry:
 * GRID's list drops the rail altogether and doesn't merge with it.
 */
const SECTION = {
  container: { marginVertical: 20 },
  head: { marginHorizontal: 20, marginBottom: 14 },
  list: rail(10),
};
/**
 * This and the next two constants are read while ErrorStaticPageStyle is being built, so they have
 * to be declared before it.
 */
const HEADING_DV = text(f.kaiseitokuminRegular, 16, c.textBlack3);
const under = { marginTop: 8 };
const GRID = { list: { rowGap: 16, paddingHorizontal: 15 }, tile: { paddingHorizontal: 5 } };

/**
 * Sizes are shares of W and H. With W at 400, a rail tile is 150 wide. A gr picture is 109.6 wide:
 * three take 328.8 and the side paddings in GRID another 60, so a row of three fits.
 */
const ErrorStaticPageStyle = {
  rail: { tile: { width: W * 0.375 }, picture: box(W * 0.375, H * 0.23) },
  group: { position: "absolute", bottom: 5, end: 20 },
  icontitlecontaiiner: { ...under, fontSize: 12, textAlign: "center" },
  titleTrndingBN: text(f.interRegular, 12, c.black),
  centerTextBN: centred(f.interMedium, 18, c.bn_night_blue),
  categoriesGR: {
    ...GRID,
    picture: { ...box(W * 0.274, W * 0.274, 8), alignSelf: "center" },
    title: centred(f.interMedium, 12, c.black, under),
  },
  categoriesDV: {
    heading: HEADING_DV,
    picture: box(W * 0.528, W * 0.704, 8),
    caption: shaded(8),
    title: text(f.opensans_bold, 12, c.white),
  },
  categoriesNQ: {
    picture: box(W * 0.528, W * 0.528),
    title: centred(f.lato_bold, 12, c.black, under),
  },
} as const;

/**
 * A function of the colours, because the heading takes the brand's primary one. With W at 400 a
 * picture is 400 by 204.8.
 */
const fixedCategoryCard = sheet((colors: BrandColors) => ({
  ...SECTION,
  heading: centred(f.cabin_bold, 21, colors.primary),
  list: { gap: 10 },
  picture: box(W, W * 0.512),
  caption: shaded(20),
  title: centred(f.interBold, 28, c.white),
}));

/**
 * The 20 taken off each picture makes room for the paddings in GRID. With W at 400 three pictures
 * take 340, the list's sides 30 and the tiles' sides 30, which is exactly 400. A wider padding
 * there needs a larger deduction here.
 */
const shopByOccasionZNRStyles = sheet(() => ({
  ...SECTION,
  ...GRID,
  heading: centred(f.din_nextlt_pro_bold, 18, c.znr_black, upper),
  picture: { ...box(W / 3 - 20, 90), alignSelf: "center" },
  title: centred(f.din_nextlt_pro_medium, 14, c.znr_black, under),
}));
