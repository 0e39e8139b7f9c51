/*
 * Shows category tiles and cards from one CMS component, passing the drawing to TileSection or
 * FixedCategoryCard. The tile widgets take a style sheet, split off the styles they use themselves
 * and hand the rest on as s. TITLED holds the settings they share and is spread first, so a prop
 * written after it wins.
 */
import { View } from "react-native";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { UIStrings } from "../../../config/uiStrings";
import type { AemComponent } from "../../../utils/cms";
import { CATEGORY } from "../../press";
import { usable } from "../../sections";
import { FixedCategoryCard } from "../home/FixedCategoryCard";
import { TileSection } from "../kinds/TileSection";
import { tilePressed } from "../parts/steps";
import { TwoColourBar } from "../parts/TwoColourBar";
import * as styles from "./tileStyles";

/**
 * Built once when the module loads, so the tiles share one tilePressed() handler unless a widget
 * passes its own onTile.
 */
const TITLED = { fields: ["title"], caption: "shaded", onTile: tilePressed() } as const;

export const FixedCategoryCardCLP = ({ data }: { data: AemComponent }) => (
  <FixedCategoryCard data={data} />
);

/**
 * The header is blanked in a copy, after the spread, so the caller's data keeps its own.
 */
export const Collections = ({ data }: { data: AemComponent }) => (
  <FixedCategoryCard
    data={{ ...data, sectionHeader: undefined }}
    titleStyle={styles.smallCardTitle(40).title}
    on={CATEGORY}
  />
);

/** Two half tiles, then a whole one. */
export function CategoryThumbnails({ dataList }: { dataList: AemComponent }) {
  // The style index counts from 0, so tiles 2, 5 and 8 are whole.
  const { half, whole, ...s } = styles.categoryThumbnailstyles();
  return (
    <TileSection
      {...TITLED}
      of={dataList}
      s={s}
      heading={dataList.sectionHeader}
      layout="stack"
      tileStyle={(_, index) => (index % 3 === 2 ? whole : half)}
    />
  );
}

/** Cards under a heading, the men's cards without one, or else banners. */
export function CategoryThumbnailsWomen({ dataList }: { dataList: AemComponent }) {
  const items = dataList.data ?? [];
  // The first item's link decides for the whole list; an empty list or a missing link counts as
  // not men's.
  const isMen = !!items[0]?.targetLink?.includes(UIStrings.C_MEN);
  const { mainContainer, ...s } = styles.categoryThumbnailsWomentyles(isMen);
  const hasHeading = !!usable(dataList.sectionHeader);
  if (hasHeading || isMen) {
    // Undefined leaves the card its own title style; the override is for men's cards without a
    // heading.
    const titleStyle = hasHeading ? undefined : styles.smallCardTitle(30).title;
    return (
      <View style={mainContainer}>
        <FixedCategoryCard data={dataList} titleStyle={titleStyle} />
      </View>
    );
  }
  // The fourth item comes after the sixth.
  const ordered = [items.slice(0, 3), items.slice(4, 6), items.slice(3, 4), items.slice(6)].flat();
  // Seven items a to g are shown as a, b, c, e, f, d, g. With four or fewer the order stays, since
  // the empty slices add nothing.
  return <TileSection {...TITLED} of={dataList} s={s} items={ordered} layout="stack" />;
}

export function BrowseBySubCategory({ data }: { data: AemComponent }) {
  const { lines, first, second, ...s } = styles.browseBySubCategorystyle();
  // Tiles from index 2 on find no entry in the pair and get no extra style.
  return (
    <TileSection
      {...TITLED}
      of={data}
      s={s}
      heading={data.sectionHeader}
      besideHeading={usable(data.sectionHeader) && <TwoColourBar height={3} style={lines} />}
      text={usable(data.text)}
      layout="grid"
      tileStyle={(_, index) => [first, second][index]}
      onTile={tilePressed({ link: ADOBE_LINK_NAME.WIDGET_CLICK, widget: data.sectionHeader })}
    />
  );
}
