/*
 * Shows the chapters of a product as pages to swipe through, with a strip of tabs that jumps to
 * them. The CMS items are filtered into chapters first, and pages, tabs and reports count
 * positions in that filtered list. Two paths lead to a new page: a swipe reaches the index state
 * through onIndexChange, while a tab sets the state and then moves the pager through its ref. Each
 * page carries its own picture link and button.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { TabStrip } from "../../../components/inputs/TabStrip";
import { Pager, type PagerHandle } from "../../../components/layout/Pager";
import { AppConstants } from "../../../config/appConstants";
import { themeFonts as f } from "../../../theme/fonts";
import { H, W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { bannerPressed, buttonPressed, HOME, nameOf, open, press, track } from "../../press";
import { isNotEmptyAem, showSection, usable } from "../../sections";
import { KlvBannerButton } from "../hero/KlvBannerButton";
import { BannerText } from "../parts/BannerText";
import { CtaGroup } from "../parts/CtaGroup";
import { MediaBlock } from "../parts/MediaBlock";
import { SectionGate } from "../parts/SectionGate";
import { withTails } from "../parts/shapes";

/**
 * tabtitle is the text of the chapter's tab and the second choice for the name of its page.
 */
type Chapter = AemItem & { tabtitle?: string };

function SpecificationBanner({ data, index }: { data: Chapter; index: number }) {
  const { title, contentText, bannerTextColor, tabtitle, targetLinkOne, targetLink } = data;
  // The first usable one of title and tabtitle, or else what nameOf gives. It labels the picture
  // and is the name reported on a press, so a chapter with no title and the tab "Power" is
  // reported as "Power".
  const name = usable(title) ?? usable(tabtitle) ?? nameOf(data);
  // The texts lie over the picture but take no touches, so a press on the title reaches the
  // picture's link, while the button keeps its own presses. For the picture, a usable
  // targetLinkOne goes before targetLink. CtaGroup gets the chapter itself as its single call to
  // action, with one empty look to match.
  return (
    <View style={styles.page}>
      <MediaBlock
        image={data.appImage}
        style={{ height: H - 250 }}
        isDimmed
        label={name}
        onPress={() =>
          press(
            track(data),
            open(usable(targetLinkOne) ?? targetLink),
            bannerPressed({
              name: name?.trim(),
              widget: AppConstants.HERO_BANNER,
              index,
              on: HOME,
            }),
          )
        }
      />
      <View style={styles.texts}>
        <View style={styles.plain}>
          <BannerText isHeading style={styles.titleSpec}>
            {title}
          </BannerText>
          <BannerText lines={3} color={bannerTextColor} style={styles.contentTextSpec}>
            {contentText}
          </BannerText>
        </View>
        <CtaGroup
          ctas={[data]}
          looks={[{}]}
          Button={KlvBannerButton}
          needsLink
          style={styles.ivButtonContainerSpec}
          report={{ on: HOME }}
        />
      </View>
    </View>
  );
}

/** What is special about a product: a page for each chapter, with a tab. */
export function SpecificationListKLV({ dataList = {} }: { dataList?: AemComponent }) {
  // Lets a tab move the pager. It is null until the pager is mounted, hence the optional call in
  // onChange.
  const pager = useRef<PagerHandle>(null);
  // The position of the chapter on view. The tab strip is given this value but the pager is not,
  // so the pager has to be moved separately.
  const [index, setIndex] = useState(0);
  // A chapter needs a picture and has to pass showSection. If the second of five items has no
  // picture, the other four are numbered 0 to 3.
  const chapters = ((dataList.items ?? []) as Chapter[]).filter(
    (item) => isNotEmptyAem(item.appImage) && showSection(item),
  );
  // Stands after the hooks, which have to run on each render. Without it, a list with no chapters
  // would still draw the bar for the tabs.
  if (chapters.length === 0) return null;
  // A chapter without a usable tabtitle still gets a tab, with an empty text. Leaving it out would
  // shift the tabs behind it against their pages.
  return (
    <SectionGate of={dataList}>
      <View style={styles.bannerStyleSpec}>
        <Pager
          ref={pager}
          data={chapters}
          renderItem={(item, at) => <SpecificationBanner data={item} index={at} />}
          onIndexChange={(next) => {
            // Brings the marked tab in line with the page the pager now shows.
            setIndex(next);
            // The page is reported as a button press under its tab title; a chapter without one is
            // sent with an empty name.
            press(buttonPressed(chapters[next]?.tabtitle ?? "", { on: HOME }));
          }}
          dotStyle={swiperPaginationStyles.paginationInactive}
          activeDotStyle={swiperPaginationStyles.paginationActive}
          dotsStyle={[swiperPaginationStyles.containerStyle, styles.paginationContainer]}
        />
        <View style={[styles.tabs, { width: W - 55 }]}>
          <TabStrip
            tabs={chapters.map(({ tabtitle }) => usable(tabtitle) ?? "")}
            index={index}
            onChange={(next) => {
              // Set at once, so the tab is marked without waiting for word from the pager.
              setIndex(next);
              // The state alone does not move the pager: without this call the tab would change
              // and the page stay. No report is made here, as that is the work of onIndexChange.
              pager.current?.goTo(next);
            }}
            tabStyle={styles.subTitle}
            activeTabStyle={styles.selectedSubTitle}
            textStyle={styles.tabText}
            markerStyle={styles.noMarker}
          />
        </View>
      </View>
    </SectionGate>
  );
}

/**
 * Both dots are white and differ in width and opacity: 7 wide at 0.2, against 17 wide at full
 * opacity for the page on view.
 */
const swiperPaginationStyles = StyleSheet.create({
  containerStyle: { justifyContent: "flex-start", gap: 10, paddingVertical: 3 },
  paginationInactive: { width: 7, height: 7, backgroundColor: c.white, opacity: 0.2 },
  paginationActive: { width: 17, backgroundColor: c.white, opacity: 1 },
});

/**
 * The tab bar starts at 19 and is 45 high, so it ends at 64. The paddingTop of texts is the same
 * 64, which centres the texts in the room below the bar. The active tab is marked by its
 * background, and noMarker takes the strip's marker down to a height of 0.
 */
const styles = StyleSheet.create({
  bannerStyleSpec: { marginVertical: 8 },
  page: { marginHorizontal: 8, borderRadius: 11.4, overflow: "hidden" },
  texts: {
    ...StyleSheet.absoluteFill,
    justifyContent: "center",
    paddingTop: 64,
    pointerEvents: "box-none",
  },
  plain: { pointerEvents: "none" },
  titleSpec: {
    marginHorizontal: 20,
    fontFamily: f.neue_plak_condensed_extraBlack,
    fontSize: 40,
    lineHeight: 40,
    ...withTails,
    color: c.white,
  },
  contentTextSpec: {
    marginTop: 12,
    marginStart: 20,
    marginEnd: 40,
    fontFamily: f.neue_plak_regular,
    fontSize: 16,
    lineHeight: 18,
    color: c.white,
  },
  ivButtonContainerSpec: { alignItems: "flex-start", marginVertical: 30, marginHorizontal: 20 },
  paginationContainer: { position: "absolute", start: 28, bottom: 20 },
  tabs: {
    position: "absolute",
    top: 19,
    alignSelf: "center",
    height: 45,
    backgroundColor: c.transparentBlack6,
  },
  subTitle: { height: 45, paddingHorizontal: 24 },
  selectedSubTitle: { backgroundColor: c.klv_red },
  tabText: { fontFamily: f.neue_plak_regular, fontSize: 11, lineHeight: 14, color: c.white },
  noMarker: { height: 0 },
});
