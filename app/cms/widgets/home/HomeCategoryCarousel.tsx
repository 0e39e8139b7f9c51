/*
 * Draws rows of category tiles for the home page and microsites. Both exported components get
 * their items from `useCmsItems`, pass null to `SectionGate` when there are none, and leave the
 * tiles and press reports to the shared `Categories`. The second also chooses between a plain row
 * and one that snaps page by page, where the scroll position sets the `page` state and that state
 * colours the dots.
 */
import { useState } from "react";
import {
  type ScrollViewProps,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { Picture } from "../../../components/media/Picture";
import { useBrandState } from "../../../store/accessors";
import { useAppTheme, useBrandTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import type { FromPage } from "../../pageProvider";
import type { EngageData } from "../../placements";
import { bannerPressed, HOME, open, press, track } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { SectionGate } from "../parts/SectionGate";
import { TileList } from "../parts/TileList";
import { useCmsItems } from "../parts/useCmsItems";
import { homeCategoryCarouselnqStyle, homeCategoryCarouselStyle } from "./categoryStyles";
import { subBannersStyle } from "./subBannersStyle";

type Props = { carouselData?: AemComponent; engageData?: EngageData };

type TilesProps = {
  /**
   * The tiles actually drawn, which may differ from `listed`.
   */
  items: readonly AemItem[];
  /** Reports count the places in the CMS's own list, expired tiles too. */
  listed?: readonly AemItem[];
  style: ViewStyle;
  itemStyle: ViewStyle;
  imageStyle: ViewStyle;
  nameStyle: TextStyle;
  scroll?: ScrollViewProps;
  /** What reports call the row. */
  widget?: string;
  icid?: string;
  /** A tile without a picture shows only its name, and is no link. */
  needsPicture?: boolean;
};

/**
 * An item is looked up in `listed` by identity. If the list is A, B, C and A has expired, C is
 * drawn at 1 but reported at 2. An item that isn't in the list, or is a copy, reports its drawn
 * place, which is why `includes` is asked first: `indexOf` alone would give -1. The picture test
 * occurs twice, for the link and for the image, and both must stay the same, or a tile could be a
 * link without a picture.
 */
const Categories = ({
  items,
  listed,
  style,
  itemStyle,
  imageStyle,
  nameStyle,
  scroll,
  widget,
  icid,
  needsPicture = false,
}: TilesProps) => (
  <TileList
    items={items}
    style={style}
    tileStyle={itemStyle}
    scroll={scroll}
    hasLink={({ appImage }) => !needsPicture || Boolean(usable(appImage))}
    onPress={(item, index) =>
      press(
        track(item),
        open(item.targetLink),
        bannerPressed({
          name: item.title,
          widget,
          index: listed?.includes(item) ? listed.indexOf(item) : index,
          icid,
          on: HOME,
        }),
      )
    }
  >
    {({ appImage, title, titleColor }) => (
      <>
        {(!needsPicture || Boolean(usable(appImage))) && (
          <Picture source={usable(appImage)} priority="high" style={imageStyle} />
        )}
        <BannerText color={titleColor} style={nameStyle}>
          {title}
        </BannerText>
      </>
    )}
  </TileList>
);

/** The categories that a brand pins above all else on its home page. */
export function HomeCategoryCarousel({ carouselData = {}, engageData }: Props) {
  const { selectedApp } = useBrandState();
  // The tiles come from here, while `carouselData.data` is passed on only to count places for the
  // reports.
  const { items } = useCmsItems(carouselData, engageData, { meanwhile: "own" });
  const s = homeCategoryCarouselStyle(selectedApp);
  // No `widget` or `icid` is given, so reports from this row carry neither.
  return (
    <SectionGate of={items.length > 0 ? carouselData : null}>
      <Categories
        listed={carouselData.data}
        items={items}
        style={s.flatlistContainer}
        itemStyle={s.itemContainer}
        imageStyle={s.itemImage}
        nameStyle={s.itemName}
      />
    </SectionGate>
  );
}

/**
 * Page numbers start at 0 like the `page` state, so at 1 the middle dot is black.
 */
const PAGES = [0, 1, 2];

/** The dots of a row that turns page by page. */
function Carousel({ data, current }: { data: readonly number[]; current: number }) {
  const s = subBannersStyle(useAppTheme().colors);
  const colorOf = (at: number) => (at === current ? themeColors.black : themeColors.textGray1);
  // The dots only repeat the scroll position, so they are hidden from screen readers.
  return (
    <View aria-hidden style={s.carouselSBL}>
      {data.map((at) => (
        <View key={at} style={[s.viewStyle, { backgroundColor: colorOf(at) }]} />
      ))}
    </View>
  );
}

type MoreProps = Props & { from?: FromPage; fontFamily?: string; icid?: string };

/** The categories that Brenvik and Norquay pin there, and those on Gravell's page and on all microsites. */
export function HomeCategoryCarouselNQ({
  from,
  fontFamily,
  icid,
  carouselData = {},
  engageData,
}: MoreProps) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  const { items } = useCmsItems(carouselData, engageData);
  // The offset is divided by the page's width and rounded up. At a width of 390, offset 0 gives 0,
  // 390 gives 1 and 500 gives 2. Both values are floored first because widths can be fractional:
  // 392.73 / 392.7 would otherwise round up to 2 on the second page. Setting an unchanged number
  // causes no new tiles to be drawn.
  const [page, setPage] = useState(0);
  // Serves as the visible heading and, in lower case, as the row's name in reports, so a new
  // heading in the CMS also changes what is reported.
  const { sectionHeader } = carouselData;
  const isGR = selectedApp === "gr";
  const isMicrosite = from === "MicrositeProvider";
  // "gr" is paged everywhere, the others only on microsites, and "bn" not even there. So "nq" on
  // the home page has neither heading nor dots, on a microsite it has both, and "bn" on a
  // microsite gets the heading and a bottom margin of 24 in place of the dots.
  const isPaged = isGR || (isMicrosite && selectedApp !== "bn");
  // Chooses the tile's container only and is independent of paging: "nq" on a microsite is narrow
  // and paged at once.
  const isNarrow = selectedApp === "bn" || selectedApp === "nq";
  const s = homeCategoryCarouselnqStyle(selectedApp, fontFamily);
  return (
    <SectionGate of={items.length > 0 ? carouselData : null}>
      <View style={[s.container, isMicrosite && !isPaged && { marginBottom: 24 }]}>
        {(isPaged || isMicrosite) && (
          <BannerText
            isHeading
            style={[
              selectedBrand?.brand_style.homepage.sectionHeading as StyleProp<TextStyle>,
              s.grContainer,
            ]}
          >
            {sectionHeader}
          </BannerText>
        )}
        <Categories
          needsPicture
          listed={carouselData.data}
          items={items}
          style={s.animatedContainer}
          itemStyle={isNarrow ? s.itemContainerBN : s.itemContainerGR}
          imageStyle={s.imageContainergr}
          nameStyle={isGR ? s.subtitleGR : s.subtitleBN}
          scroll={
            isPaged
              ? {
                  snapToInterval: W,
                  decelerationRate: "fast",
                  scrollEventThrottle: 100,
                  // Rounded up, as the last page is seldom a whole one.
                  onScroll: ({ nativeEvent }) =>
                    setPage(Math.ceil(Math.floor(nativeEvent.contentOffset.x) / Math.floor(W))),
                }
              : undefined
          }
          widget={sectionHeader?.toLowerCase()}
          icid={icid}
        />
        {isPaged && (
          <View style={s.dots}>
            <Carousel data={PAGES} current={page} />
          </View>
        )}
      </View>
    </SectionGate>
  );
}
