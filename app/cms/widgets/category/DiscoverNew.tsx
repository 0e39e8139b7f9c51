/*
 * Draws cards of CMS groups for category pages, once as a block without tabs and once as Kelvo's
 * rail with them. In the rail, the chosen tab decides which group's cards are read, and these go
 * through useCards together with the engine's data before they reach the section. A tap opens the
 * card's link first and then reports the banner.
 */
import { AppConstants } from "../../../config/appConstants";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import type { EngageData } from "../../placements";
import { bannerPressed, CATEGORY, nameOf, open } from "../../press";
import {
  cardsOf,
  DiscoverNew,
  head,
  homeDiscoverNewbnStyle,
  railOfCards,
  useGroupTabs,
} from "../blocks/discoverNew";
import { face } from "../kinds/blockSheet";
import { TileSection } from "../kinds/TileSection";
import { useCards } from "../parts/useCmsItems";
import { FilterTabKLV } from "../rails/FilterTabs";

/** On category pages there are no tabs, and only the first group shows. */
export const ClpDiscoverNewBN = ({
  dataList: data,
  selectedApp,
}: {
  dataList: AemComponent;
  /**
   * Only the exact value "znr" selects Zennor's sheet; anything else, undefined too, gets the home
   * page's.
   */
  selectedApp?: string;
}) => (
  <DiscoverNew
    of={data}
    s={selectedApp === "znr" ? clpDiscoverNewZNR() : homeDiscoverNewbnStyle()}
    items={cardsOf(data)}
    onTile={(item, index) => [
      open(item.targetLink),
      bannerPressed({ name: item.ctaLabel?.trim(), widget: data.title, index, on: CATEGORY }),
    ]}
  />
);

type KelvoProps = { componentData: AemComponent; engageData?: EngageData };

export function DiscoverNewKLV({ componentData: data, engageData }: KelvoProps) {
  const { list, tab, tabs, choose } = useGroupTabs(data);
  // The cards are read again for the current tab on each render, so choosing a tab needs no
  // further state here. The result is spread first into the section, and the props named after it
  // win.
  const cards = useCards(data, engageData, { own: cardsOf(data, tab), meanwhile: "own" });
  return (
    <TileSection
      {...cards}
      of={data}
      s={discoverNewKLVStyle()}
      heading={data.title}
      fields={["title"]}
      scroll={{ ref: list }}
      shows="all"
      onTile={(item, index) => [
        open(item.targetLink),
        bannerPressed({ name: nameOf(item), widget: AppConstants.DISCOVER_BANNER, index }),
      ]}
    >
      {tabs.length > 1 && <FilterTabKLV tabs={tabs} defaultTab={tabs[tab]} onTabChange={choose} />}
    </TileSection>
  );
}

const clpDiscoverNewZNR = sheet(() => {
  const s = homeDiscoverNewbnStyle();
  const textTransform = "uppercase";
  // Order matters: the home sheet is spread first and the keys below replace its own. Heading is
  // built anew, while text, picture and ctaLabel extend what they had. Where W is 400, a picture
  // is 200 by 260.
  return {
    ...s,
    heading: { ...head, ...face(f.din_nextlt_pro_bold, 19, 26), textTransform },
    text: { ...s.text, textTransform },
    picture: { ...s.picture, width: W / 2, height: W / 2 + 60, borderRadius: 8 },
    ctaLabel: { ...s.ctaLabel, borderRadius: 15, textTransform },
  };
});

/**
 * Picture and caption share the width 250, which keeps a long title within its card.
 */
const discoverNewKLVStyle = sheet(() => ({
  ...railOfCards,
  container: { marginVertical: 24 },
  heading: { ...face(f.neue_plak_bold, 24, 32, c.tlm_navy_blue), marginHorizontal: 20 },
  picture: {
    width: 250,
    height: 250 * AppConstants.PRODUCT_IMAGE_SCALE,
    borderRadius: 12,
    backgroundColor: c.placeholder,
  },
  caption: { width: 250, marginTop: 8 },
  title: { ...face(f.neue_plak_regular, 14, 20, c.klv_navy_blue), textTransform: "capitalize" },
}));
