import { type ComponentType, type ReactNode, useRef } from "react";
import { FlatList, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { ScrollThumb, useRail } from "../../../components/layout/ScrollThumb";
import { isNotEmptyAem } from "../../sections";
import { BannerText } from "../parts/BannerText";
import type { CtaLook } from "../parts/CtaGroup";
import type { FilterTabProps } from "./FilterTabs";
import { type CardLook, ProductCard } from "./ProductCard";
import type { RailTab, useRailTabs } from "./useRailTabs";

export type RailLook = {
  style?: StyleProp<ViewStyle>;
  /** Of the heading with what stands beside it. */
  headStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  /** Left out, the rail has no tabs and shows the first list only. */
  Tabs?: ComponentType<FilterTabProps>;
  tabsStyle?: StyleProp<ViewStyle>;
  /** Of the tabs' labels, in place of their own. */
  textStyle?: StyleProp<TextStyle>;
  /** With fewer tabs than this, none show. */
  minTabs?: number;
  listStyle?: StyleProp<ViewStyle>;
  card?: CardLook;
  /** Left out, no thumb follows the list. */
  thumb?: { style: StyleProp<ViewStyle>; thumbStyle: StyleProp<ViewStyle> };
  cta?: CtaLook;
};

type Props = {
  /** From `useRailTabs` or `oneList`. */
  rail: ReturnType<typeof useRailTabs>;
  look: RailLook;
  heading?: string;
  /** Follows the heading, such as a countdown. */
  children?: ReactNode;
  /** The rail, as reports name it. */
  section?: string;
  ctaLabel?: string;
  /** The button opens a screen of the app, and shows also for a tab without a link. */
  isCtaOwn?: boolean;
  onCtaPress?: (tab: RailTab) => void;
  onTabPress?: (label: string) => void;
};

const leads = (link?: string) => isNotEmptyAem(link) && link !== "/link";

/** Products that the engine chose: heading, tabs, cards, the thumb under them and a way to all of them. */
export function ProductRail({
  rail: { tabs, tab, select },
  look,
  heading,
  children,
  section,
  ctaLabel,
  isCtaOwn = false,
  onCtaPress,
  onTabPress,
}: Props) {
  const list = useRef<FlatList>(null);
  const [place, placeProps] = useRail();
  if (!tab) return null;
  const { Tabs, minTabs = 1 } = look;
  const labels = tabs.map(({ label }) => label).filter(Boolean);
  return (
    <View style={look.style}>
      <View style={look.headStyle}>
        <BannerText isHeading style={look.headingStyle}>
          {heading}
        </BannerText>
        {children}
      </View>
      {Tabs && labels.length >= minTabs && (
        <Tabs
          tabs={labels}
          defaultTab={tab.label}
          onTabChange={(label, next) => {
            select(next);
            list.current?.scrollToOffset({ offset: 0 });
            onTabPress?.(label);
          }}
          style={look.tabsStyle}
          bntext={look.textStyle}
        />
      )}
      <FlatList
        ref={list}
        horizontal
        data={tab.widget.hits ?? []}
        keyExtractor={({ _id }, at) => `${_id ?? at}`}
        renderItem={({ item, index: at }) => (
          <ProductCard {...look.card} hit={item} widget={tab.widget} index={at} section={section} />
        )}
        initialNumToRender={3}
        maxToRenderPerBatch={4}
        windowSize={5}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={look.listStyle}
        {...(look.thumb && placeProps)}
      />
      {look.thumb && <ScrollThumb rail={place} {...look.thumb} />}
      {isNotEmptyAem(ctaLabel) && (isCtaOwn || leads(tab.link)) && (
        <ButtonHighlight {...look.cta} label={ctaLabel} onPress={() => onCtaPress?.(tab)} />
      )}
    </View>
  );
}
