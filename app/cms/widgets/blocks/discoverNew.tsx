/*
 * Shows the groups of cards that a CMS component carries, in three brand layouts, and lends its
 * group reader, tab hook and base styles to other blocks. The cards sit in the component's
 * itemsButton list: the BN block picks a group through the tab hook, while TLM and QL read the
 * first one. BN and QL pass through DiscoverNew to TileSection, and TLM goes to CardSection. Each
 * press is described as an ordered list of steps in which the link opens before the click is
 * reported. The chosen tab is the only state held here.
 */
import { useRef, useState } from "react";
import type { ScrollView, TextStyle } from "react-native";
import { ADOBE_LINK_NAME as LINK } from "../../../analytics/pages/vocabulary";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandState } from "../../../store/accessors";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent, AemItem } from "../../../utils/cms";
import type { EngageData } from "../../placements";
import {
  bannerPressed,
  buttonPressed,
  HOME,
  nameOf,
  onAnalyticsPress,
  open,
  press,
  track,
} from "../../press";
import { face } from "../kinds/blockSheet";
import { CardSection } from "../kinds/CardSection";
import { TileSection } from "../kinds/TileSection";
import type { TilesProps } from "../kinds/tiles";
import { HELD } from "../parts/CtaGroup";
import { useCards } from "../parts/useCmsItems";
import { FilterTabBN } from "../rails/FilterTabs";

type Props = { dataList: AemComponent; engageData?: EngageData; isFrom?: string; icid?: string };
type Group = { ctaLabel?: string; items?: AemItem[] };

/**
 * A component without itemsButton reads as having no groups, so callers can map or index the
 * result without a check.
 */
const groupsOf = (component: AemComponent) => (component.itemsButton as Group[] | undefined) ?? [];
/**
 * An index past the end, or a group without items, gives an empty list. With the groups Men (two
 * cards) and Women (no items), group 1 yields [].
 */
export const cardsOf = (component: AemComponent, group = 0) =>
  groupsOf(component)[group]?.items ?? [];

/** Pictures of new collections, each with its label on it. */
export const DiscoverNew = (props: TilesProps) => (
  <TileSection
    heading={props.of.title}
    text={props.of.contentText}
    picture="image"
    fields={["ctaLabel"]}
    caption="on"
    {...props}
  />
);

/** The groups of a component as tabs. */
export function useGroupTabs(data: AemComponent) {
  // The user of the hook must attach this ref to the scrolling list, as HomeDiscoverNewBN does
  // through scroll. Until it is attached, choose skips the scroll.
  const list = useRef<ScrollView>(null);
  // Other groups bring the first tab back.
  const [chosen, setChosen] = useState({ of: data.itemsButton, tab: 0 });
  // The choice counts only while the groups are the very array it was made in. Tab 1 chosen in one
  // array reads as 0 in the first render with another, so no render indexes new groups with an old
  // tab and no effect is needed for the reset.
  const tab = chosen.of === data.itemsButton ? chosen.tab : 0;
  // A group without a label keeps its place as an empty string, because a tab's position is also
  // the index passed to cardsOf.
  const tabs = groupsOf(data).map(({ ctaLabel = "" }) => ctaLabel);
  const choose = (label: string, next: number) => {
    const name = label.toLowerCase();
    setChosen({ of: data.itemsButton, tab: next });
    // The same list goes on to show the next group, so an old offset could leave its first cards
    // out of sight.
    list.current?.scrollTo({ x: 0 });
    // Both reports use the lower-case name: a tap on Women sends "women cta" first, then "women"
    // for the home page.
    press(onAnalyticsPress(`${name} cta`), buttonPressed(name, { on: HOME }));
  };
  return { list, tab, tabs, choose };
}

/**
 * One tab value feeds both cardsOf and defaultTab, which keeps the marked tab and the cards in
 * step. Without groups there is no tab row.
 */
export function HomeDiscoverNewBN({ dataList: data }: Props) {
  const { selectedApp } = useBrandState();
  const { list, tab, tabs, choose } = useGroupTabs(data);
  return (
    <DiscoverNew
      of={data}
      s={homeDiscoverNewbnStyle()}
      items={cardsOf(data, tab)}
      scroll={{ ref: list }}
      onTile={(item) => [
        open(item.targetLink),
        buttonPressed(LINK.PRODUCT_CLICK, { on: HOME, pfm: data.title }),
      ]}
    >
      {tabs.length > 0 && (
        <FilterTabBN
          tabs={tabs}
          defaultTab={tabs[tab]}
          selectedApp={selectedApp}
          onTabChange={choose}
        />
      )}
    </DiscoverNew>
  );
}

/**
 * At most three cards are stacked, so of five the last two drop out. The block's own button gets a
 * label only on the home page; elsewhere cta is an empty object.
 */
export function HomeDiscoverNewTLM({ dataList: data, engageData, isFrom }: Props) {
  const { items, picture } = useCards(data, engageData, { own: cardsOf(data) });
  const pfm = data.title;
  return (
    <CardSection
      of={data}
      s={homeDiscoverTLMStyle()}
      heading={data.title}
      text={data.contentText}
      items={items.slice(0, 3)}
      picture={picture}
      fit="contain"
      layout="stack"
      caption="on"
      onTile={(item, index) => [
        track(item),
        open(item.targetLink),
        bannerPressed({ name: nameOf(item), widget: data.title, index }),
      ]}
      tileCta={{
        label: (item) => item.ctaLabel,
        held: HELD.tlm,
        // The button reports its trimmed label under the block's title, whereas a press on the
        // tile reports a banner with its index. A card without a label passes undefined on instead
        // of failing at trim.
        steps: (item) => [
          track(item),
          open(item.targetLink),
          buttonPressed(item.ctaLabel?.trim(), { pfm }),
        ],
      }}
      cta={isFrom === UIStrings.HOMEPAGE ? { ctaLabel: UIStrings.EXPLORE_ALL } : {}}
      onCta={(label) => [open(data.targetLink), buttonPressed(label, { on: HOME, pfm })]}
    />
  );
}

/**
 * Off the home page text is passed as undefined on purpose: DiscoverNew spreads its props last, so
 * even an undefined text replaces the contentText it would otherwise show.
 */
export function HomeDiscoverNewQL({ dataList: data, isFrom, icid }: Props) {
  const isHome = isFrom === UIStrings.HOMEPAGE;
  return (
    <DiscoverNew
      of={data}
      s={homeDiscoverQLStyle(isHome)}
      text={isHome ? data.contentText : undefined}
      items={cardsOf(data)}
      onTile={(item, index) => [
        open(item.targetLink),
        bannerPressed({
          link: LINK.WIDGET_CLICK,
          name: nameOf(item),
          widget: AppConstants.DISCOVER_BANNER,
          index,
          icid,
        }),
      ]}
    />
  );
}

export const head: TextStyle = { marginHorizontal: 30, marginBottom: 10, textAlign: "center" };
export const railOfCards = {
  list: { paddingStart: 20, paddingTop: 15 },
  tile: { marginEnd: 10 },
  caption: { alignItems: "center", paddingBottom: 20 },
} as const;
const pill: TextStyle = { overflow: "hidden", paddingVertical: 12 };

/**
 * The picture scales with W from a width of 375: there it is 278 by 355, and at 750 it is 556 by
 * 710.
 */
export const homeDiscoverNewbnStyle = sheet(() => ({
  ...railOfCards,
  container: { marginVertical: 30 },
  heading: { ...head, ...face(f.interBold, 19, 26, c.bn_night_blue) },
  text: { ...head, ...face(f.interRegular, 14, 24) },
  picture: {
    width: (W * 278) / 375,
    height: (W * 355) / 375,
    borderRadius: 10,
    backgroundColor: c.placeholder,
  },
  ctaLabel: {
    ...pill,
    ...face(f.interMedium, 12, 16),
    paddingHorizontal: 25,
    borderRadius: 10,
    backgroundColor: c.white,
  },
}));

/**
 * Away from the home page the heading is larger and the bottom margin doubles from 40 to 80. The
 * picture is upright: with W at 400 it measures 320 by 420.
 */
const homeDiscoverQLStyle = sheet((isHome: boolean) => ({
  ...railOfCards,
  container: { marginTop: 20, marginBottom: isHome ? 40 : 80 },
  heading: { ...head, ...(isHome ? face(f.akshar_bold, 21, 26) : face(f.akshar_bold, 26, 32)) },
  text: { ...head, ...face(f.roboto_condensed_regular, 14, 20) },
  picture: { width: W * 0.8, height: W * 1.05 },
  ctaLabel: {
    ...pill,
    ...face(f.akshar_bold, 16, 20, c.white),
    paddingHorizontal: 30,
    borderRadius: 8,
    backgroundColor: c.ql_orange,
  },
}));

/**
 * The picture sets a height but no width, so the width must come from the layout around it. The
 * tile's button takes W / 1.8, which is 200 when W is 360.
 */
const homeDiscoverTLMStyle = sheet(() => ({
  container: { marginTop: 30, marginBottom: 40 },
  heading: { ...head, ...face(f.avenir_next_lt_pro_bold, 21, 28, c.tlm_navy_blue) },
  text: { ...head, ...face(f.avenir_next_lt_pro_medium, 14, 24) },
  tile: { marginTop: 10 },
  picture: { height: (W * 280) / 278 },
  tileCta: {
    width: W / 1.8,
    alignSelf: "center",
    marginBottom: 20,
    borderRadius: 5,
    backgroundColor: c.white,
  },
  tileCtaText: {
    ...face(f.avenir_next_lt_pro_semibold, 12, 18, c.tlm_navy_blue),
    paddingVertical: 10,
    paddingHorizontal: 20,
  },
  cta: { alignSelf: "center", marginTop: 25, borderBottomWidth: 1.5, borderColor: c.tlm_navy_blue },
  ctaText: {
    ...face(f.avenir_next_lt_pro_semibold, 14, 22, c.tlm_navy_blue),
    textTransform: "uppercase",
  },
}));
