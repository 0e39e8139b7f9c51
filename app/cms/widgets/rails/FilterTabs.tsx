/*
 * Draws tabs through one shared `TabStrip`; each exported variant only picks a style sheet and
 * whether a press is reported. The tab that shows comes from the owner as a label and is turned
 * into an index, with the first tab for a label that isn't in the list. Unusable labels become
 * empty strings and are not dropped, so that indexes still match the owner's `tabs`. A press goes
 * back to the owner through `onTabChange`.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { TabStrip } from "../../../components/inputs/TabStrip";
import { BrandConstants } from "../../../config/brandConstants";
import { useBrandState } from "../../../store/accessors";
import { buttonPressed, HOME, press } from "../../press";
import { usable } from "../../sections";
import {
  filterTabBNStyles,
  filterTabHomeKLVStyles,
  filterTabKLVStyles,
  filterTabNQStyle,
  filterTabTLMStyles,
  filterTabZNRStyles,
  newArrivalGRTabStyles,
} from "./tabStyles";

export type FilterTabProps = {
  tabs: readonly string[];
  /** The label of the tab that shows. Its owner keeps it. */
  defaultTab?: string;
  /**
   * Label first, then index: the reverse of what `TabStrip` hands over.
   */
  onTabChange: (label: string, index: number) => void;
  style?: StyleProp<ViewStyle>;
  /** Of the labels. */
  bntext?: StyleProp<TextStyle>;
};

/**
 * The parts of a brand's sheet that the strip takes. Those that a brand leaves out stay undefined
 * and add no style.
 */
type TabSheet = {
  container: ViewStyle;
  tabContainer?: ViewStyle;
  tabActive?: ViewStyle;
  tabText: TextStyle;
  tabTextActive?: TextStyle;
  /** The bar under the tab that shows, and what lies in it. */
  redViewContainer?: ViewStyle;
  /**
   * Without it nothing is drawn inside the bar.
   */
  greenViewContainer?: ViewStyle;
};

type Props = FilterTabProps & {
  s: TabSheet;
  /** The strip itself reports a press. */
  isReported?: boolean;
  disabled?: boolean;
};

/** Tabs over a rail or a block. */
const FilterTabs = ({
  tabs,
  defaultTab = "",
  onTabChange,
  style,
  bntext,
  s,
  isReported,
  disabled,
}: Props) => (
  <TabStrip
    tabs={tabs.map((label) => usable(label) ?? "")}
    index={Math.max(tabs.indexOf(defaultTab), 0)}
    onChange={(index, label) => {
      // The owner hears of the change before the press is reported.
      onTabChange(label, index);
      if (isReported) press(buttonPressed(label.toLowerCase(), { on: HOME }));
    }}
    disabled={disabled}
    style={[s.container, style]}
    tabStyle={s.tabContainer}
    activeTabStyle={s.tabActive}
    textStyle={[s.tabText, bntext]}
    activeTextStyle={s.tabTextActive}
    markerStyle={s.redViewContainer}
    marker={s.greenViewContainer && <View style={s.greenViewContainer} />}
  />
);

/**
 * In these variants `s` follows the spread, so a caller's props can't replace the sheet.
 */
export const FilterTabZNR = (props: FilterTabProps) => (
  <FilterTabs {...props} s={filterTabZNRStyles()} />
);
export const FilterTabTLM = (props: FilterTabProps) => (
  <FilterTabs {...props} s={filterTabTLMStyles()} isReported />
);
export const FilterTabNQ = (props: FilterTabProps) => (
  <FilterTabs {...props} s={filterTabNQStyle()} isReported />
);
export const FilterTabKLV = (props: FilterTabProps) => (
  <FilterTabs {...props} s={filterTabKLVStyles()} />
);
export const FilterTabHomeKLV = (props: FilterTabProps) => (
  <FilterTabs {...props} s={filterTabHomeKLVStyles()} isReported />
);

/** Also for other brands: some of their blocks look like Brenvik's. */
export function FilterTabBN({ selectedApp, ...props }: FilterTabProps & { selectedApp?: string }) {
  // Kelvo's bar is taken out of the sheet, so that the rest has just the strip's own parts, and
  // replaces the usual bar for that brand alone.
  const { redViewContainerKlv, ...s } = filterTabBNStyles();
  const isKLV = selectedApp === BrandConstants.BRAND_KEY_KELVO;
  return <FilterTabs {...props} s={isKLV ? { ...s, redViewContainer: redViewContainerKlv } : s} />;
}

const { BRAND_KEY_GRAVELL, BRAND_KEY_DRAVEMONT } = BrandConstants;

/** Gravell's segments of one control, on microsites also those of others. */
export function FilterTab(props: FilterTabProps) {
  const { selectedApp } = useBrandState();
  // The two looks for other brands are set apart here and chosen below. Gravell gets its own
  // active tab and text; Dravemont gets Gravell's active tab with the other text; the rest get
  // both of the others. A single tab is disabled, as there is nothing to switch to.
  const { tabActiveNotGR, tabTextActiveNotGR, ...s } = newArrivalGRTabStyles(0.5);
  const isGR = selectedApp === BRAND_KEY_GRAVELL;
  return (
    <FilterTabs
      {...props}
      disabled={props.tabs.length < 2}
      s={{
        ...s,
        tabActive: isGR || selectedApp === BRAND_KEY_DRAVEMONT ? s.tabActive : tabActiveNotGR,
        tabTextActive: isGR ? s.tabTextActive : tabTextActiveNotGR,
      }}
      isReported
    />
  );
}
