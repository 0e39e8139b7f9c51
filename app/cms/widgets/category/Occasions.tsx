/*
 * Sections of category page tiles, mostly one call to a tile or card section with its own sheet,
 * caption and report. Two of them divide their data first: one cuts a single list into blocks for
 * a sideways scroll, the other draws two separate CMS lists under one heading. Names for reports
 * come from the section header, with a constant where one block may lack it.
 */
import { ScrollView, View } from "react-native";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { ScrollThumb, useRail } from "../../../components/layout/ScrollThumb";
import { AppConstants } from "../../../config/appConstants";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import { withAlpha } from "../../../utils/catalogue/images";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { nameOf } from "../../press";
import { usable } from "../../sections";
import { CardSection } from "../kinds/CardSection";
import { Section } from "../kinds/Section";
import { TileSection } from "../kinds/TileSection";
import { ctaPressed, tilePressed } from "../parts/steps";
import { TwoColourBar } from "../parts/TwoColourBar";
import * as styles from "./tileStyles";

type Props = { data: AemComponent };

/**
 * Tiles in a block, the last of which is the large one. With 7 items the first block takes 0 to 4
 * and the second 5 and 6, both small, as neither has index 4 within its block. Items from the
 * eleventh on aren't shown.
 */
const BLOCK = 5;

/** Two blocks side by side, each of four small tiles over a large one. */
export function ShopByOccasionCLP({ dataList: of }: { dataList: AemComponent }) {
  const [rail, railProps] = useRail();
  // The outer styles are used here, and the rest goes to the inner sections. Leaving container in
  // s would hand the outer spacing to each block too.
  const { container, heading, block, small, large, track, thumb, ...s } =
    styles.shopByOccasionStyle();
  const items = of.data ?? [];
  // Inner sections count from 0, so start is added before reporting: the second tile of the second
  // block is reported as 5 + 1 = 6.
  const pressed = tilePressed({ widget: of.sectionHeader });
  return (
    <Section of={of} s={{ container, heading }} heading={of.sectionHeader}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} {...railProps}>
        {[0, BLOCK]
          .filter((start) => start < items.length)
          .map((start) => (
            <View key={start} style={block}>
              <TileSection
                of={of}
                s={s}
                items={items.slice(start, start + BLOCK)}
                layout="stack"
                fields={["title"]}
                caption="shaded"
                tileStyle={(_, index) => (index === BLOCK - 1 ? large : small)}
                onTile={(item, index) => pressed(item, start + index)}
              />
            </View>
          ))}
      </ScrollView>
      <ScrollThumb rail={rail} style={track} thumbStyle={thumb} />
    </Section>
  );
}

export const Infants = ({ data }: Props) => (
  <TileSection
    of={data}
    s={styles.infants()}
    heading={data.sectionHeader}
    fields={["title"]}
    caption="shaded"
    onTile={tilePressed()}
  />
);

export function FromThePeopleBN({ data }: Props) {
  const heading = usable(data.sectionHeader);
  // Without a usable header, the section has no heading, and reports name the constant as widget.
  // A tile without a name of its own is reported under the heading.
  const widget = heading ?? AppConstants.CHILD_CONTAINER_BANNER;
  const ctaOf = ({ ctaLabel = "", targetLink }: AemItem) =>
    ctaPressed({ pfm: heading })(ctaLabel, targetLink);
  // Items are copied with a changed appImage, which leaves the CMS data as it was.
  return (
    <CardSection
      of={data}
      s={styles.fromThePeopleStyle()}
      heading={heading}
      items={(data.data ?? []).map((item) => ({
        ...item,
        appImage: withAlpha(usable(item.appImage)),
      }))}
      fields={["title"]}
      shows="all"
      onTile={(item, index) => tilePressed({ name: nameOf(item) || heading, widget })(item, index)}
      tileCta={{
        label: ({ ctaLabel }) => ctaLabel,
        steps: ctaOf,
        held: { underlayColor: c.white, underlayTextColor: c.bn_night_blue },
      }}
    />
  );
}

export const ShopByOccasionNQ = ({ data }: Props) => (
  <TileSection
    of={data}
    s={styles.shopByOccasionNQStyle()}
    heading={data.sectionHeader}
    layout="grid"
    fields={["title", "ctaLabel"]}
    caption="shaded"
    overlay={() => <TwoColourBar isOnEdge />}
    onTile={tilePressed({ link: ADOBE_LINK_NAME.WIDGET_CLICK, widget: data.sectionHeader })}
  />
);

/** Two groups of tiles across the page, in Brenvik's look whatever the brand. */
export function ShopTheEssentials({ data }: Props) {
  const { fonts } = useAppTheme();
  const name = data.sectionHeader;
  // A plain function that returns an element, not a component, so it must not call hooks. Only
  // data1 carries the heading; for data2 the expression gives false. The sheet and caption follow
  // the same test.
  const group = (field: "data1" | "data2") => (
    <CardSection
      of={data}
      s={styles.shopTheEssentials(fonts, field === "data1")}
      heading={field === "data1" && name}
      items={(data[field] ?? []) as AemItem[]}
      layout="stack"
      fields={["title"]}
      caption={field === "data1" ? "shaded" : "on"}
      onTile={tilePressed({ name })}
      tileCta={{
        label: ({ ctaLabel }) => ctaLabel,
        steps: ({ ctaLabel = "", targetLink }) => ctaPressed({ pfm: name })(ctaLabel, targetLink),
      }}
    />
  );
  return (
    <>
      {group("data1")}
      {group("data2")}
    </>
  );
}
