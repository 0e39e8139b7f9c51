/*
 * Turns CMS components into story banners: a picture or film with texts and buttons. The blocks
 * here read the theme, build a sheet from it, derive from the component's fields which media,
 * caption and buttons to show, and leave the drawing to `StoryBlock`. What a press does is given
 * as a list of steps, such as opening a link and reporting the press, built by small helpers near
 * the top. `usable` decides whether a field counts as filled in, and brand or page differences
 * come from `selectedApp` and `from`.
 */
import { View } from "react-native";
import { InViewPort } from "../../../components/layout/InViewPort";
import { Picture } from "../../../components/media/Picture";
import { AppConstants } from "../../../config/appConstants";
import { showCricketItems } from "../../../config/campaigns";
import { UIStrings } from "../../../config/uiStrings";
import { useAppTheme, useBrandTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import type { EngageData } from "../../placements";
import {
  bannerPressed,
  buttonPressed,
  HOME,
  nameOf,
  onAnalyticsPress,
  open,
  track,
} from "../../press";
import { usable } from "../../sections";
import { StoryBlock } from "../kinds/StoryBlock";
import { TileSection } from "../kinds/TileSection";
import { BannerText } from "../parts/BannerText";
import { type Cta, type CtaSteps, ctaLook, HELD } from "../parts/CtaGroup";
import { TwoColourBar } from "../parts/TwoColourBar";
import { useCards } from "../parts/useCmsItems";
import { usePictureRatio } from "../parts/usePictureRatio";
import * as ql from "../parts/widgetStylesQL";
import * as tlm from "../parts/widgetStylesTLM";
import {
  brandStoryStyles,
  discoverMore,
  moreAboutUsHome,
  moreAboutUsHomeQL,
  moreAboutUsMicrosite,
  newCampaign,
  subBannersStyleHome,
} from "./storyStyles";

type Props = { data: AemComponent };
type PageProps = Props & { from?: string; fontFamily?: string; icid?: string };

/**
 * Bound to the component first and called with a label and link later, so the item tracked is the
 * whole component even when the pressed button comes from its `itemsApp`.
 */
const tracked =
  (data: AemComponent): CtaSteps =>
  (label, link) => [track(data as AemItem), open(link), buttonPressed(label)];
/**
 * Unlike `tracked`, this reports the press with the home page as its place and does not track the
 * item.
 */
const fromHome: CtaSteps = (label, link) => [open(link), buttonPressed(label, { on: HOME })];

/**
 * The component carries its own first button, so it heads the list. With two entries in `itemsApp`
 * the list has three, in the order in which `DiscoverMoreTLM` lists its looks.
 */
const allCtas = (data: AemComponent): Cta[] => [
  data,
  ...((data.itemsApp as Cta[] | undefined) ?? []),
];

export function DiscoverMoreDV({ data, from, fontFamily }: PageProps) {
  const { colors, fonts } = useAppTheme();
  // Half height lowers the container's minimum from 0.75 to 0.35 of `W`, and gives the media
  // `overlayStyle` unless there is a film.
  const isHalf = data.height === "semi";
  const s = discoverMore(colors, fonts, isHalf, fontFamily);
  return (
    <StoryBlock
      of={data}
      s={s}
      media={{
        plays: "byItself",
        fit: from === "MicrositeProvider" ? "contain" : "cover",
        style: isHalf && !usable(data.appVideoAem) && s.overlayStyle,
      }}
      held={HELD.dark}
      onPicture={[open(data.targetLink)]}
    />
  );
}

export function DiscoverMoreQL({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  // Texts show only for the left and right styles; any other value, or none, gives the caption
  // "none".
  const hasTexts = data.style === UIStrings.LEFT || data.style === UIStrings.RIGHT;
  return (
    <StoryBlock
      of={data}
      s={ql.discoverMore(colors, fonts)}
      caption={hasTexts ? "under" : "none"}
      titleColor={usable(data.titleColor) ?? c.ql_black}
      held={HELD.ql}
      onCta={tracked(data)}
    />
  );
}

/** The brands whose overlay takes the shape of its picture. */
const MEASURED: readonly unknown[] = ["dv", "znr", "ql", "gr"];

/**
 * The picture goes through the same steps as the buttons, with an empty label when the component
 * has none. A film hides the caption and lifts the dimming.
 */
export function DiscoverMoreTLM({ data, isCLP }: Props & { isCLP?: boolean }) {
  const { colors, fonts, selectedApp } = useBrandTheme();
  const s = tlm.discoverMoreOverlay(colors, fonts);
  // The hook has to run on every render, so brands outside `MEASURED` pass undefined instead of
  // skipping the call.
  const ratio = usePictureRatio(MEASURED.includes(selectedApp) ? data.appImage : undefined);
  const hasVideo = !!usable(data.appVideoAem);
  // On a CLP the sheet's fixed style wins over the measured one. Otherwise the height follows the
  // ratio: with `W` at 400 and a ratio of 1.6 it is 250. Without a ratio the style is false, which
  // avoids a division by undefined.
  const pictureStyle = isCLP ? s.bannerImageStyle : !!ratio && { height: W / ratio };
  const filled = ctaLook(s.cta, s.ctaText, HELD.tlm);
  // Only the underlay differs from `HELD.tlm`, so it must come after the spread.
  const outlined = ctaLook(s.laterCta, s.laterCtaText, { ...HELD.tlm, underlayColor: c.white });
  return (
    <StoryBlock
      of={data}
      s={s}
      media={{
        fit: ratio ? "contain" : "cover",
        isDimmed: !hasVideo,
        style: hasVideo ? s.bannerVideoStyle : pictureStyle,
      }}
      caption={!hasVideo && usable(data.appImage) ? "on" : "none"}
      titleColor={data.titleColor}
      textColor={data.titleColor}
      ctas={allCtas(data)}
      looks={[filled, filled, outlined]}
      onPicture={tracked(data)(data.ctaLabel ?? "", data.targetLink)}
      onCta={tracked(data)}
    />
  );
}

export function DiscoverOverlayQL({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  const s = ql.discoverMoreOverlay(colors, fonts);
  // A film rules out both the picture style and the caption, whatever `size` says.
  const hasVideo = !!usable(data.appVideoAem);
  return (
    <StoryBlock
      of={data}
      s={s}
      media={{
        style: !hasVideo && (data.size === "full" ? s.bannerImageStyle : s.bannerHomeImageStyle),
      }}
      caption={!hasVideo && usable(data.appImage) ? "under" : "none"}
      titleColor={data.titleColor}
      textColor={data.titleColor}
      ctas={allCtas(data)}
      held={HELD.ql}
      onCta={tracked(data)}
    />
  );
}

function SubBanners({ data, index, icid }: Props & { index: number; icid?: string }) {
  const { colors, fonts } = useAppTheme();
  return (
    <StoryBlock
      of={data}
      s={subBannersStyleHome(colors, fonts)}
      media={{ plays: "byItself", image: usable(data.image) }}
      held={HELD.dark}
      onPicture={[
        open(data.targetLink),
        bannerPressed({ name: nameOf(data), index, icid, on: HOME }),
      ]}
      onCta={fromHome}
    />
  );
}

/**
 * Gives a plain array, empty when there are no items. The zero-based position serves as key and is
 * also what each banner reports on a press.
 */
export const SubBannerContainer = ({ data, icid }: PageProps) =>
  [...(data.items ?? []).entries()].map(([index, item]) => (
    <SubBanners key={index} data={item as AemComponent} index={index} icid={icid} />
  ));

/**
 * One dimmed picture carries the caption and, as its child, a strip of tiles. A tile reports its
 * own position but the name of the whole component.
 */
export function SubBannerContainerTLM({ data, engageData }: Props & { engageData?: EngageData }) {
  const { fonts } = useAppTheme();
  const { items } = useCards(data, engageData, { meanwhile: "own" });
  const strip = tlm.subBannerStrip(fonts);
  // This return has to stay below the hooks, which must run in the same order whether or not there
  // is a picture.
  if (!usable(data.appImage)) return null;
  return (
    <StoryBlock
      of={data}
      s={tlm.subBannersStyleHome(fonts)}
      media={{ video: undefined, isDimmed: true }}
      caption="on"
      held={HELD.tlm}
      onPicture={[open(data.targetLink), bannerPressed({ name: data.ctaLabel, on: HOME })]}
      onCta={fromHome}
    >
      <TileSection
        of={data}
        s={strip}
        items={items}
        fields={["contentText"]}
        overlay={({ title }) => (
          <View style={strip.dim}>
            <BannerText style={strip.title}>{title}</BannerText>
          </View>
        )}
        onTile={(item, index) => [
          track(item),
          open(item.targetLink),
          bannerPressed({ name: nameOf(data), index, on: HOME }),
        ]}
      />
    </StoryBlock>
  );
}

/**
 * On a microsite, entries of the microsite sheet replace those of the home sheet as a whole, not
 * property by property. So `contentText` takes size 18 and its own margins, while `title` and
 * `media` stay as the home sheet has them.
 */
export function MoreAboutUs({ data, from, icid, fontFamily }: PageProps) {
  const { colors, fonts, selectedApp } = useBrandTheme();
  const isMicrosite = from === "MicrositeProvider";
  const isCentred = selectedApp === "ql" || selectedApp === "bn";
  const s = isCentred
    ? moreAboutUsHomeQL(colors, fonts)
    : moreAboutUsHome(colors, fonts, fontFamily);
  const microsite = moreAboutUsMicrosite(colors, fontFamily ?? fonts.font2);
  const hasVideo = !!usable(data.appVideoAem);
  // A microsite without a link shows its label as plain text instead of a button. The empty `ctas`
  // and the child below both depend on this flag, so the label is not drawn twice.
  const isLabelOnly = isMicrosite && !data.targetLink;
  // Trimmed once for both uses: the report of a picture press and the plain label.
  const cta = data.ctaLabel?.trim();
  return (
    <StoryBlock
      of={data}
      s={isMicrosite ? { ...s, ...microsite } : s}
      media={{
        plays: "byItself",
        style: selectedApp === "gr" && !hasVideo && { height: W / 0.75 },
      }}
      // The player watches for itself whether it is in view.
      frame={(media) => (
        <InViewPort
          disabled
          style={isMicrosite && hasVideo && microsite.bannerVideoContainerMargin}
        >
          {media}
        </InViewPort>
      )}
      titleColor={data.titleColor}
      ctas={isLabelOnly ? [] : [data]}
      held={isMicrosite || selectedApp === "ql" ? undefined : HELD.dark}
      onPicture={[
        open(data.targetLink),
        bannerPressed({
          name: nameOf(data),
          widget: AppConstants.DISCOVER_BANNER,
          cta,
          index: 0,
          icid,
        }),
      ]}
      onCta={(label, link) => [open(link), buttonPressed(label)]}
    >
      {isLabelOnly && <BannerText style={microsite.ctaText}>{cta}</BannerText>}
    </StoryBlock>
  );
}

export const BrandStory = ({ data }: Props) => (
  <StoryBlock of={data} s={brandStoryStyles(useAppTheme().colors)} media={{ plays: "byItself" }} />
);

/**
 * The frame clips the media to rounded corners and adds the bar only when there is a picture or
 * film to lie on. A button labelled "Shop" first reports "Shop cta", then goes through the steps
 * of `fromHome`.
 */
export function NewCampaign({ data }: Props) {
  const { selectedApp } = useBrandTheme();
  const s = newCampaign();
  return (
    <StoryBlock
      of={data}
      s={s}
      media={{ plays: "byItself" }}
      frame={(media) => (
        <View style={s.videoView}>
          {media}
          {(usable(data.appImage) || usable(data.appVideoAem)) && <TwoColourBar isOnEdge />}
        </View>
      )}
      underTitle={<TwoColourBar height={2} />}
      held={{ underlayColor: c.nq_red, underlayTextColor: c.textWhite }}
      onCta={(label, link) => [onAnalyticsPress(`${label} cta`), ...fromHome(label, link)]}
    >
      {showCricketItems && selectedApp === "nq" && (
        <Picture source={AppConstants.CRICKET_BREAKER_IMAGE} style={s.wcBreakerImg} />
      )}
    </StoryBlock>
  );
}
