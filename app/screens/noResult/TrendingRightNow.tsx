/*
 * Draws a horizontal choice of CMS items as a tile section, with a heading that falls back to a
 * fixed text. The items come from useCmsItems and pass one test, shows, which decides both whether
 * the rail appears at all and which tiles it draws. A press on a tile yields three things
 * together: its tracking, the opening of its link and a banner report.
 */
import { ADOBE_LINK_NAME } from "../../analytics/pages/vocabulary";
import type { EngageData } from "../../cms/placements";
import { bannerPressed, nameOf, open, track } from "../../cms/press";
import { usable } from "../../cms/sections";
import { TileSection } from "../../cms/widgets/kinds/TileSection";
import { useCmsItems } from "../../cms/widgets/parts/useCmsItems";
import { UIStrings } from "../../config/uiStrings";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { type AemComponent, type AemItem, checkValidity } from "../../utils/cms";
import { occasionStyles } from "../search/styles";

/**
 * An item that lacks either date counts as current; the period is checked only when both are
 * there.
 */
const isCurrent = ({ startDate, endDate }: AemItem) =>
  !startDate || !endDate || checkValidity(startDate, endDate);

type Props = { dataList: AemComponent; engageData?: EngageData };

/** A rail of pictures. Naming a place of the engine is enough to have it personalised. */
export function TrendingRightNow({ dataList: of, engageData }: Props) {
  const { colors, fonts, selectedApp } = useBrandTheme();
  const s = occasionStyles(colors, fonts, selectedApp, true);
  // The component is copied with its personalisation switch forced on, whatever the CMS sent for
  // it.
  const { items } = useCmsItems({ ...of, enableAlgonomy: UIStrings.TRUE_STR }, engageData, {
    shows: () => true,
    meanwhile: "own",
  });
  // A current item needs a usable picture or, failing that, a usable title.
  const shows = (item: AemItem) =>
    isCurrent(item) && !!(usable(item.appImage) ?? usable(item.title));
  // Without this the heading would stand above an empty rail.
  if (!items.some(shows)) return null;
  const sheet = {
    container: s.trendingContainer,
    heading: s.trendingTitle,
    list: s.trendingFlatlist,
    tile: s.trendingItemContainer,
    picture: s.trendingImage,
    title: [s.itemTrendingTitle, { color: themeColors.textBlack3 }],
  };
  const widget = of.sectionHeader ?? UIStrings.TRENDING_RIGHT_NOW;
  return (
    <TileSection
      of={of}
      s={sheet}
      heading={usable(of.sectionHeader) ?? UIStrings.TRENDING_RIGHT_NOW}
      items={items}
      shows={shows}
      fields={["title"]}
      hasTitleColor
      onTile={(item, index) => [
        track(item),
        open(item.targetLink),
        bannerPressed({ link: ADOBE_LINK_NAME.IMAGE_CLICK, name: nameOf(item), widget, index }),
      ]}
    />
  );
}
