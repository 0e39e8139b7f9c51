/*
 * Shows a social feed as picture tiles, filled either with the looks embedded in a component or
 * with its plain items. feedOf makes that choice once and returns the props for TileSection, and
 * the two blocks spread them and override layout, styles and heading. A look opens the look book
 * screen, a post opens its own link. SocialMediaFeed lays tiles in two sideways rows, or for dv in
 * a short list that can be expanded; SocialMediaFeedNQ wraps them in pairs.
 */
import { useState } from "react";
import { StyleSheet, Text, type TextStyle, View } from "react-native";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent, AemItem, LookEntry } from "../../../utils/cms";
import { open } from "../../press";
import { usable } from "../../sections";
import { face } from "../kinds/blockSheet";
import { TileSection } from "../kinds/TileSection";
import { BannerText } from "../parts/BannerText";
import { TwoColourBar } from "../parts/TwoColourBar";

type Props = { dataList?: AemComponent; isInstaFeed?: boolean; fontFamily?: string };

/**
 * One shared array, so that a component without items yields the same list in every render.
 * SocialMediaFeed compares lists by identity, and a fresh [] would never equal the one it stored.
 */
const NONE: AemItem[] = [];

/** A feed shows the looks that its component holds, or else its posts. */
function feedOf(component: AemComponent, isInstaFeed?: boolean) {
  const embedded = component.data as { items?: { ichildItems?: LookEntry[] }[] } | undefined;
  // Looks come from the first embedded item alone, and only when the caller asks for the Instagram
  // feed.
  const looks = isInstaFeed ? embedded?.items?.[0]?.ichildItems : undefined;
  // A missing or empty list of looks falls back to the posts, even with isInstaFeed set.
  const isLooks = !!looks?.length;
  // Returns a function, so navigation waits until the step runs on a press. The whole list of
  // looks goes along with the ids of the pressed one.
  const openLook = (look: LookEntry) => () =>
    NavigationService.navigate(navigationRef, ROUTE_NAMES.LOOK_BOOK_SCREEN, {
      id: look.collectionId,
      uniqueID: look.uniqueId,
      items: looks,
      isInstaFeed: true,
    });
  // Callers spread this first and put their own props after it; in the other order their items and
  // layout would be overwritten.
  const section = {
    of: component,
    text: component.contentText,
    items: isLooks ? looks : (component.items ?? NONE),
    shows: "all" as const,
    fields: [isLooks ? "title" : "handle"],
    caption: "shaded" as const,
    overlay: () => <Icon name="IC_INSTAGRAM" size={30} color={c.white} style={styles.itemIcon} />,
    onTile: (item: AemItem) => [isLooks ? openLook(item) : open(item.targetLink)],
  };
  return { isLooks, section };
}

/** Every second item, then the others: laid out in two rows, neighbours then stand one below the other. */
const byColumns = (items: AemItem[]) =>
  [0, 1].flatMap((row) => items.filter((_, at) => at % 2 === row));

/**
 * Both the tile size and the list width in SocialMediaFeed are built on this value, so the rows
 * keep breaking in the right place when it changes.
 */
const SIDE = 220;

export function SocialMediaFeed({ dataList = {}, isInstaFeed, fontFamily }: Props) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  const { isLooks, section } = feedOf(dataList, isInstaFeed);
  const { items } = section;
  // The list that is shown in full. Another one begins short again.
  const [expanded, setExpanded] = useState<AemItem[]>();
  const s = socialMediaFeedStyles();
  const pack = selectedBrand?.brand_style.socialMediaFeed;
  const font = !!fontFamily && { fontFamily };
  // Later entries win: a fontFamily from the caller overrides the brand's heading style, and false
  // entries are ignored by React Native.
  const look = { ...s, heading: [pack?.heading as TextStyle, isLooks && s.instaHeading, font] };
  // Hashtags appear only behind a usable title, never alone.
  const heading =
    usable(dataList.title) && [dataList.title, usable(dataList.hashtags) ?? ""].join(" ");

  if (selectedApp !== "dv") {
    // The fixed width forces the wrap into two rows. Seven items need four columns: 20 + 4 * 230 =
    // 940, room for four tiles of 220 with their gaps but not for a fifth. Looks are reordered to
    // run down the columns, 0 above 1; posts run along the rows.
    const width = 20 + Math.ceil(items.length / 2) * (SIDE + 10);
    return (
      <TileSection
        {...section}
        s={{ ...look, list: [s.list, { width }] }}
        heading={heading}
        items={isLooks ? byColumns(items) : items}
      />
    );
  }
  // True until the button stores this very list, and true again once another list arrives. While
  // short, five tiles show: four at half width and the fifth at full width. Tiles after the fifth
  // are half width again.
  const isShort = expanded !== items;
  return (
    <TileSection
      {...section}
      s={{
        ...look,
        list: s.viewDv,
        ctaText: isShort && [pack?.carouselMoreButton as TextStyle, font],
      }}
      heading={heading}
      items={isShort ? items.slice(0, 5) : items}
      layout="stack"
      tileStyle={(_, at) => (at === 4 ? s.itemContainerDVlast : s.itemContainerDV)}
      cta={{ ctaLabel: UIStrings.LOAD_MORE }}
      onCta={() => [() => setExpanded(items)]}
    />
  );
}

export function SocialMediaFeedNQ({ dataList = {}, isInstaFeed }: Props) {
  const { isLooks, section } = feedOf(dataList, isInstaFeed);
  const s = socialMediaFeedNQStyles();
  // With an odd count the seventh tile takes a full row, so the rest pair up: 7 tiles make three
  // pairs and a wide one, 9 add another pair below it.
  const isOdd = section.items.length % 2 === 1;
  return (
    <TileSection
      {...section}
      s={s}
      heading={
        <>
          {isLooks && <Text style={s.instagramsTitle}>{UIStrings.INSTAGRAM}</Text>}
          {isLooks && <TwoColourBar style={s.headingBar} />}
          <BannerText isHeading style={s.heading}>
            {dataList.title}
          </BannerText>
          {usable(dataList.subTitle) && (
            <View style={s.colorcontainer}>
              <BannerText style={s.instagramstyle}>{dataList.subTitle}</BannerText>
              <TwoColourBar height={3} />
            </View>
          )}
        </>
      }
      layout="stack"
      tileStyle={(_, at) => (isOdd && at === 6 ? s.itemContainerDVlast : s.itemContainerNQ)}
    />
  );
}

const styles = StyleSheet.create({ itemIcon: { position: "absolute", top: 5, end: 5 } });

const wrapping = { flexDirection: "row", flexWrap: "wrap" } as const;
/** Looks have a title, posts a handle. */
const handle = (fontFamily: string) => ({
  title: face(fontFamily, 14, 20, c.white),
  handle: face(fontFamily, 14, 20, c.white),
});

const socialMediaFeedStyles = sheet(() => ({
  container: { marginVertical: 30 },
  instaHeading: { paddingBottom: 10 },
  text: { ...face(f.openSansRegular, 14, 20), marginHorizontal: "20%", textAlign: "center" },
  list: { ...wrapping, gap: 10, paddingTop: 20, paddingStart: 20 },
  tile: { width: SIDE, height: SIDE },
  viewDv: { ...wrapping, marginTop: 20 },
  itemContainerDV: { width: "50%", height: W / 2 },
  itemContainerDVlast: { width: "100%", height: W },
  picture: { flex: 1, backgroundColor: c.placeholder },
  caption: { padding: 5, paddingTop: 20 },
  ...handle(f.interRegular),
}));

/**
 * Two tiles and the gap fill the same width as the wide tile. With W at 390 a tile is 170, and 170
 * + 10 + 170 = 350 = W - 40, which leaves 20 at either side.
 */
const socialMediaFeedNQStyles = sheet(() => ({
  container: {
    marginTop: 40,
    paddingVertical: 30,
    paddingStart: 20,
    backgroundColor: c.screenBgGray,
  },
  instagramsTitle: { ...face(f.cabin_bold, 14, 22), textTransform: "uppercase" },
  headingBar: { width: 60, marginBottom: 10 },
  heading: { ...face(f.cabin_bold, 20, 32), textTransform: "uppercase" },
  colorcontainer: { alignSelf: "flex-start" },
  instagramstyle: face(f.lato_regular, 14, 22),
  text: { ...face(f.lato_regular, 14, 22), width: "76%", marginTop: 10 },
  list: { ...wrapping, gap: 10, marginTop: 20 },
  itemContainerNQ: { width: (W - 50) / 2, height: W / 2.3 },
  itemContainerDVlast: { width: W - 40, height: W },
  picture: { flex: 1, borderRadius: 10, backgroundColor: c.placeholder },
  caption: { padding: 10, paddingTop: 20 },
  ...handle(f.openSansRegular),
}));
