/*
 * Maps lookbook content from the CMS onto the shared section kinds: media banners, tile sections,
 * a card section and an icon grid. The components are thin, and their work lies in choosing a
 * sheet, a layout and the fields to show. Two of them reshape the items first, one by splitting a
 * text and one by filtering and renaming. Nothing is requested here and no hook is called
 * directly.
 */
import { View } from "react-native";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { usable } from "../../sections";
import { MediaBanner } from "../brand/banners";
import { CardSection } from "../kinds/CardSection";
import { IconGrid, withEnding } from "../kinds/IconGrid";
import { TileSection } from "../kinds/TileSection";
import { BannerText } from "../parts/BannerText";
import * as styles from "./lookbookStyles";

type Props = { data: AemComponent };

export const WeddingBannerDV = ({ data }: Props) => (
  <MediaBanner data={data} s={styles.weddingBanner()} media={{ video: undefined }} />
);

/**
 * Shares its sheet with the banner below; the two differ in the number passed in and in where the
 * caption stands.
 */
export const FlexBannerGR = ({ data }: Props) => (
  <MediaBanner data={data} s={styles.flexBannerGR(21)} />
);

export const FlexBottomBannerGR = ({ data }: Props) => (
  <MediaBanner data={data} s={styles.flexBannerGR(20)} caption="above" />
);

/** Editors write a post's headline and the line under it into one field. */
function withTwoLines(post: AemItem) {
  // "Autumn\r\nNew in" gives "Autumn" and "New in". Without a break the whole text is the first
  // line and the second is undefined; a third line is dropped. Only the pair \r\n splits, so a
  // lone \n stays inside the text. A missing subTitle falls back to an empty list, which leaves
  // both undefined.
  const [subTitleOne, subTitleTwo] = post.subTitle?.split("\r\n") ?? [];
  return { ...post, subTitleOne, subTitleTwo };
}

/**
 * The two subtitle fields exist only because withTwoLines adds them, so their names have to match
 * in both places.
 */
export const Blogs = ({ data }: Props) => (
  <TileSection
    of={data}
    s={styles.blogs()}
    items={(data.items ?? []).map(withTwoLines)}
    picture="image"
    layout="stack"
    fields={["title", "subTitleOne", "subTitleTwo"]}
    caption="shaded"
  />
);

export function UspBannerGR({ data }: Props) {
  const s = styles.uspBanner();
  // Items without a usable picture go first, so withEnding gets only usable ones and the grid has
  // no blank cells. The links are kept because this grid is linked.
  const icons = (data.items ?? [])
    .filter(({ image }) => usable(image))
    .map(({ image, altText, targetLink }) => ({
      image: withEnding(image),
      title: usable(altText),
      targetLink,
    }));
  return (
    <View style={s.mainContainer}>
      <BannerText isHeading style={s.title}>
        {data.title}
      </BannerText>
      <IconGrid icons={icons} s={s} isLinked />
    </View>
  );
}

export const SeeMoreStylingGR = ({ data }: Props) => (
  <TileSection
    of={data}
    s={styles.seeMoreStylingGR()}
    heading={data.sectionHeader}
    layout="grid"
    fields={["title"]}
    caption="on"
  />
);

/**
 * The button label is a function, so each card shows the label of its own item and not one shared
 * by the section.
 */
export const DiscoverMoreGR = ({ data }: Props) => (
  <CardSection
    of={data}
    s={styles.discoverMoreGR()}
    heading={data.sectionHeader}
    layout="stack"
    fields={["title"]}
    shows="all"
    tileCta={{ label: ({ ctaLabel }) => ctaLabel }}
  />
);
