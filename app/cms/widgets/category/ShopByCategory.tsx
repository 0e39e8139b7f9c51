/*
 * Shows shop categories as picture tiles in the looks of the various brands. Nearly all variants
 * go through one inner component, which gets the items from the CMS or the engine, filters them if
 * asked and passes everything else on to the tile section. A variant thus consists mainly of a
 * sheet, a layout and a press report. One variant first cuts its tiles into pages and draws each
 * page with that same component.
 */
import type { TextStyle } from "react-native";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { Pager } from "../../../components/layout/Pager";
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import { useBrandState } from "../../../store/accessors";
import { useAppTheme, useBrandTheme } from "../../../theme/brandTheme";
import { type AemComponent, type AemItem, filterListData } from "../../../utils/cms";
import type { EngageData } from "../../placements";
import { HOME, track } from "../../press";
import { Section } from "../kinds/Section";
import { TileSection } from "../kinds/TileSection";
import type { TilesProps } from "../kinds/tiles";
import { HERE, tilePressed } from "../parts/steps";
import { useCmsItems } from "../parts/useCmsItems";
import * as styles from "./shopByCategoryStyles";

type Props = { carouselData?: AemComponent; engageData?: EngageData };

/**
 * The report is spread last, so a caller can replace the link name or widget set here, as
 * RoundedImageInCLP does with its widget. Without a report, the spread adds nothing.
 */
const imagePressed = (of: AemComponent, report?: Parameters<typeof tilePressed>[0]) =>
  tilePressed({ link: ADOBE_LINK_NAME.IMAGE_CLICK, widget: of.sectionHeader, ...report });

/**
 * Puts the item's own tracking step before the usual tile steps.
 */
const tracked = (report: Parameters<typeof tilePressed>[0]) => (item: AemItem, index: number) => [
  track(item),
  ...tilePressed(report)(item, index),
];

type CategoriesProps = Props &
  Omit<TilesProps, "of"> & {
    /** Leaves out tiles whose time is over, and all but the first of a title. */
    isFiltered?: boolean;
    /** No heading without tiles. */
    needsTiles?: boolean;
  };

/** Categories as pictures with their names. The CMS's own show until the engine has chosen others. */
function CategoryTiles({ carouselData: of = {}, engageData, isFiltered, ...row }: CategoriesProps) {
  const all = useCmsItems(of, engageData, { shows: () => true, meanwhile: "own" }).items;
  const items = isFiltered ? filterListData(all) : all;
  // Stands after the hook, which has to run on every render. The test looks at the filtered list,
  // so a section whose tiles are all filtered out vanishes with its heading.
  if (row.needsTiles && items.length === 0) return null;
  // The caller's props come last and win over the defaults above them. That is how
  // ShopByCategoryNQ passes its own items and sets the heading to null.
  return (
    <TileSection
      of={of}
      heading={of.sectionHeader}
      items={items}
      fields={["title"]}
      onTile={imagePressed(of)}
      {...row}
    />
  );
}

/** A sheet with the heading that the brand's sections have. */
function useBrandHeading<Sheet>(s: Sheet) {
  const homepage = useBrandTheme().selectedBrand?.brand_style.homepage;
  // Both keys are written even if the brand has no homepage styles. They are then undefined and
  // still replace those of the sheet.
  return { ...s, head: homepage?.sectionHead, heading: homepage?.sectionHeading as TextStyle };
}

export function ShopByCategoryTLM(props: Props) {
  const s = useBrandHeading(styles.shopByCategoryTLMStyles());
  return <CategoryTiles {...props} s={s} layout="grid" isFiltered shows="all" hasTitleColor />;
}

type ZennorProps = Props & { selectedApp?: string; isCLP?: boolean };

function lookOf({ selectedApp, isCLP = false }: ZennorProps) {
  const isZNR = selectedApp === BrandConstants.BRAND_KEY_ZNR;
  // Only Zennor outside category pages gets "cover"; ShopByCategoryBN reads this value to choose
  // its columns, so the two must change together.
  return {
    s: isZNR ? styles.shopByCategoryZNRStyle(isCLP) : styles.shopByCategoryStyle(),
    fit: isZNR && !isCLP ? "cover" : "contain",
  } as const;
}

export function ShopByCategoryBN(props: ZennorProps) {
  const look = lookOf(props);
  // Four of Zennor's large cards don't fit into a row.
  const columns = look.fit === "cover" ? 2 : 4;
  return <CategoryTiles {...props} {...look} layout="grid" columns={columns} isFiltered />;
}

export const CategoryShopZNR = (props: ZennorProps) => (
  <CategoryTiles
    {...props}
    {...lookOf(props)}
    isFiltered
    onTile={imagePressed(props.carouselData ?? {}, { on: HOME })}
  />
);

export function RoundedImageInCLP({ aemData = {} }: { aemData?: AemComponent }) {
  const { colors, fonts } = useAppTheme();
  return (
    <CategoryTiles
      carouselData={aemData}
      s={useBrandHeading(styles.roundedImageInCLP(colors, fonts))}
      layout="grid"
      columns={4}
      needsTiles
      onTile={imagePressed(aemData, { widget: AppConstants.CHILD_CONTAINER_BANNER })}
    />
  );
}

/**
 * Two rows, given the four columns used for each page.
 */
const TILES_OF_PAGE = 8;

export function ShopByCategoryNQ({ carouselData = {} }: Props) {
  const { container, heading, dotStyle, activeDotStyle, ...s } = styles.shopByCategoryNQStyle();
  const tiles = carouselData.data ?? [];
  // With 19 tiles, 19 / 8 is rounded up to 3 pages of 8, 8 and 3; slice stops at the end of the
  // list by itself. No tiles give no pages, and the section is left out.
  const pages = Array.from({ length: Math.ceil(tiles.length / TILES_OF_PAGE) }, (_, page) =>
    tiles.slice(page * TILES_OF_PAGE, (page + 1) * TILES_OF_PAGE),
  );
  if (pages.length === 0) return null;
  // The heading stands here once, above the pager, and the pages are given none.
  return (
    <Section of={carouselData} s={{ container, heading }} heading={carouselData.sectionHeader}>
      <Pager
        data={pages}
        dotStyle={dotStyle}
        activeDotStyle={activeDotStyle}
        renderItem={(items) => (
          <CategoryTiles
            carouselData={carouselData}
            s={s}
            heading={null}
            items={items}
            layout="grid"
            columns={4}
            hasTitleColor
          />
        )}
      />
    </Section>
  );
}

/** Kelvo's large cards. */
export const ShopByCategoryCLP = ({ aemData, engageData }: Props & { aemData?: AemComponent }) => (
  <CategoryTiles
    carouselData={aemData}
    engageData={engageData}
    s={styles.shopByCategory()}
    layout="stack"
    fields={["title", "contentText"]}
    caption="shaded"
    shows="all"
    onTile={tracked({ ...HERE, widget: AppConstants.HERO_BANNER })}
  />
);

type QuillanProps = Props & { isCLP?: boolean; is404?: boolean; icid?: string };

/**
 * Sheet, caption place and title colour all hang on isCLP. The is404 flag has an effect only
 * together with it, as the other sheet doesn't take it.
 */
export const ShopByCategoryQL = ({ isCLP, is404 = false, icid, ...props }: QuillanProps) => (
  <CategoryTiles
    {...props}
    s={isCLP ? styles.shopByCategoryQLCLPStyles(is404) : styles.shopByCategoryQLStyles()}
    caption={isCLP ? "under" : "shaded"}
    hasTitleColor={!isCLP}
    isFiltered
    needsTiles
    onTile={imagePressed(props.carouselData ?? {}, { ...HERE, icid })}
  />
);

export function CategoryCarouselGRIW(props: Props) {
  // Read from the store and not from props, and used for the sheet alone: the reported sub-brand
  // is the same for every app.
  const isTLM = useBrandState().selectedApp === BrandConstants.BRAND_KEY_TLM;
  const subBrand = BrandConstants.ADOBE_KEY_GRAVELL_INNERWEAR;
  return (
    <CategoryTiles
      {...props}
      s={styles.categoryCarouselGRIWStyle(isTLM)}
      heading={null}
      shows="all"
      hasTitleColor
      onTile={tracked({ on: HOME, widget: undefined, subBrand })}
    />
  );
}

/** Gravell's on category pages, and every brand's on its landing page. */
export function ShopByCategory(props: Pick<Props, "carouselData">) {
  // No onTile is given, so taps use the image report that CategoryTiles builds from the section
  // header.
  return (
    <CategoryTiles
      {...props}
      s={useBrandHeading(styles.blpShopByCategoryStyles())}
      layout="grid"
      columns={3}
      picture="mobileImage"
      needsTiles
      shows="all"
      hasTitleColor
    />
  );
}
