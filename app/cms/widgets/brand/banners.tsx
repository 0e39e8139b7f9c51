/*
 * Shows media banners, alone or stacked, by choosing a sheet and passing CMS data to `StoryBlock`.
 * `MediaBanner` is the common base of the single banners, which differ in their sheet and in when
 * they show. `MediaStack` gathers its entries from one of two data shapes and draws each through
 * `StackEntry`, where a film takes precedence over a picture.
 */
import { View } from "react-native";
import { AppConstants } from "../../../config/appConstants";
import { useAppTheme } from "../../../theme/brandTheme";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { open } from "../../press";
import { usable } from "../../sections";
import { discoverMore } from "../blocks/storyStyles";
import { StoryBlock, type StorySheet } from "../kinds/StoryBlock";
import { HELD } from "../parts/CtaGroup";
import type { MediaProps } from "../parts/MediaBlock";
import * as styles from "./styles";

type Props = { data: AemComponent };

/**
 * `media` is merged over the self-starting default, so a caller can change how the film plays.
 */
type BannerProps = Props & {
  s: StorySheet;
  caption?: "under" | "above" | "none";
  media?: MediaProps;
};

/** A film that begins by itself or a linked picture, with texts and a button. Nothing is reported. */
export const MediaBanner = ({ data, media, ...look }: BannerProps) => (
  <StoryBlock
    {...look}
    of={data}
    media={{ plays: "byItself", ...media }}
    held={HELD.dark}
    onPicture={usable(data.targetLink) ? [open(data.targetLink)] : undefined}
  />
);

/** A banner that leads to the store locator. */
export function StoreLocator({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  return <MediaBanner data={data} s={styles.storeLocator(colors, fonts)} />;
}

export function DiscoverMore({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  // Without a text the whole banner is left out, even if it has a picture. The check follows the
  // theme hook because hooks must run on every render.
  if (!usable(data.contentText)) return null;
  return <MediaBanner data={data} s={discoverMore(colors, fonts, false)} />;
}

export function StoryBannerBLP({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  return <MediaBanner data={data} s={styles.storyBannerBLP(colors, fonts)} />;
}

/**
 * The order list decides both sequence and membership. With the order a, b and only b present, the
 * result is just b; without an order list it is empty, even if there are items.
 */
function containedIn({ ":itemsOrder": order, ":items": items }: AemComponent): AemItem[] {
  const byKey = (items ?? {}) as Record<string, AemItem>;
  return ((Array.isArray(order) ? order : []) as string[])
    .map((key) => byKey[key])
    .filter((item) => !!item);
}

function StackEntry({ item, isHero }: { item: AemItem; isHero: boolean }) {
  // `bannerVideoStyle` is split off because it belongs on the film of a non-hero entry, not in the
  // sheet handed to `StoryBlock`.
  const { bannerVideoStyle, ...s } = styles.mediaStack(useAppTheme().colors, isHero);
  const video = usable(item.appVideoAem) ?? usable(item.appVideoSrc);
  if (video) {
    const style = !isHero && bannerVideoStyle;
    return <StoryBlock of={item} s={s} media={{ plays: "byItself", video, style }} textLines={3} />;
  }
  // Of a picture's texts only the hero's `contentText` shows, as its title.
  const title = isHero ? usable(item.contentText) : undefined;
  if (!title && !usable(item.appImage)) return null;
  // The title stands in for `alt` only when that is undefined; null or an empty string is kept.
  const { appImage, targetLink, alt = item.title } = item;
  // A fresh object with three fields keeps the entry's other texts and its label away from
  // `StoryBlock`.
  return <StoryBlock of={{ appImage, alt, title }} s={s} onPicture={[open(targetLink)]} />;
}

/** Films and pictures below each other: a hero's slides, or what a container holds. */
export function MediaStack({ data, isHeroBanner = false }: Props & { isHeroBanner?: boolean }) {
  // Keys come from positions before hiding, so an entry keeps its key when a neighbour is hidden.
  // Entries not marked to show become false, which React skips.
  const items = isHeroBanner ? (data.data ?? []) : containedIn(data);
  return [...items.entries()].map(
    ([index, item]) =>
      item.showSection === AppConstants.SHOW && (
        <StackEntry key={index} item={item} isHero={isHeroBanner} />
      ),
  );
}

/**
 * Each film is shaded only when a text lies on it. Label and link are not passed on.
 */
export function CollectionVideoBanner({ data }: Props) {
  const s = styles.weddingBannerStyle(useAppTheme().fonts);
  return (
    <View>
      {[...(data.data ?? []).entries()].map(([index, { appImage, appVideoSrc, contentText }]) => (
        <StoryBlock
          key={index}
          of={{ appImage, contentText }}
          s={s}
          caption="on"
          media={{ plays: "byItself", video: appVideoSrc, isShaded: !!usable(contentText) }}
        />
      ))}
    </View>
  );
}
