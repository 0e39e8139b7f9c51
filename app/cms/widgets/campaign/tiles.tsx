/*
 * Fits campaign components from the CMS to the shared `TileSection` and `CardSection`. Each widget
 * picks its style sheet, the list its tiles come from and a layout, and leaves the drawing to the
 * section. Some prepare the items first: they filter out those without a usable picture, split
 * them by size, or adjust the image's address. Only `PlayfulDesigns` connects scrolling to a
 * further element, the thumb under its rail.
 */
import { View } from "react-native";
import { ScrollThumb, useRail } from "../../../components/layout/ScrollThumb";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { withAlpha } from "../../../utils/catalogue/images";
import { type AemComponent, type AemItem, itemsIn } from "../../../utils/cms";
import { usable } from "../../sections";
import { CardSection } from "../kinds/CardSection";
import { TileSection } from "../kinds/TileSection";
import * as styles from "./styles";

type Props = { data: AemComponent };

/** Only where the component says that it shows. */
export const ChildCollection = ({ data }: Props) =>
  data.showSection === UIStrings.SHOW && (
    <TileSection of={data} s={styles.childcollectionStyle(W - 40)} layout="stack" />
  );

/**
 * Unlike `ChildCollection`, this one doesn't look at `showSection`, and its pictures take the full
 * width.
 */
export const TribeChildCollection = ({ data }: Props) => (
  <TileSection of={data} s={styles.childcollectionStyle(W)} layout="stack" />
);

/**
 * The items are copied with a new `appImage`, so the component's own data stays unchanged. A
 * component without items gives an empty list.
 */
export const DiscoverMoreTribeCollection = ({ data }: Props) => (
  <TileSection
    of={data}
    s={styles.discoverMoretribe()}
    heading={data.title}
    items={(data.items ?? []).map((item) => ({
      ...item,
      appImage: withAlpha(usable(item.appImage)),
    }))}
    layout="stack"
    fields={["title"]}
    caption="on"
  />
);

/** Tall banners, then short ones. */
export const ShopKidsCollection = ({ data }: Props) =>
  ["data1", "data2"].map((field) => (
    <CardSection
      key={field}
      of={data}
      s={styles.shopTheEssentials(field === "data1")}
      items={itemsIn(data[field])}
      layout="stack"
      fields={["title"]}
      caption="on"
      hasTitleColor
      tileCta={{ label: ({ ctaLabel }) => ctaLabel }}
    />
  ));

export function PlayfulDesigns({ data }: Props) {
  const { colors } = useAppTheme();
  const s = styles.playfuldesignStyle();
  // The two halves belong together: `railProps` goes to the scrolling list and `rail` to the
  // thumb. Without either, the thumb would not follow the list.
  const [rail, railProps] = useRail();
  return (
    <TileSection
      of={data}
      s={s}
      heading={data.title}
      text={data.contentText}
      items={data.items ?? []}
      picture="image"
      scroll={railProps}
      overlay={() => (
        <View style={s.iconImage}>
          <Icon name="IC_BAG" color={colors.pdpIcCart} />
        </View>
      )}
      underTiles={<ScrollThumb rail={rail} style={s.track} thumbStyle={s.thumb} />}
    />
  );
}

/**
 * An exact match, so an item with no size, or with another one, goes to the two columns.
 */
const isBanner = ({ size }: AemItem) => size === UIStrings.FIFTY;

/** Square banners, and the other pictures in two columns under them. */
export function ShopByCatOther({ data }: Props) {
  // Filtered before the split, so an item without a usable picture leaves no hole in the grid.
  // With five items, one of them without a picture and two marked as banners, two are stacked and
  // two share a row.
  const items = (data.data ?? []).filter(({ appImage }) => usable(appImage));
  return (
    <>
      <TileSection
        of={data}
        s={styles.ShopByCatOther1()}
        heading={data.sectionHeader}
        items={items.filter(isBanner)}
        layout="stack"
      />
      <TileSection
        of={data}
        s={styles.ShopByCatOther2()}
        items={items.filter((item) => !isBanner(item))}
        layout="grid"
      />
    </>
  );
}
