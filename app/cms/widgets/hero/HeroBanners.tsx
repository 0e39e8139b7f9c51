/*
 * Shows the slides that open a page in a looping Pager, through one exported carousel per brand.
 * These choose the frame, dots, arrows and a look for each banner type, and hand them to the inner
 * HeroBanners, which fetches the items, drops those it can't show and renders a HeroSlide for each
 * of the rest. Two things come back from below: the Pager's turns, which useTurns counts for
 * reports, and whether a video plays, which halts the automatic turning.
 */
import { type ComponentProps, useRef, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Pager } from "../../../components/layout/Pager";
import { Shimmer } from "../../../components/loading/Shimmer";
import { AppConstants } from "../../../config/appConstants";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import type { FromPage } from "../../pageProvider";
import type { EngageData } from "../../placements";
import { isNotEmptyAem, showSection } from "../../sections";
import { SectionGate } from "../parts/SectionGate";
import { useCmsItems } from "../parts/useCmsItems";
import * as slide from "./brandSlides";
import {
  getImgHeight,
  homePageBanner,
  homePageBannerBN,
  homePageBannerKlv,
  homePageBannerQL,
  homePageBannerTLM,
} from "./frameStyles";
import { HeroSlide } from "./HeroSlide";

type Props = {
  dataList?: AemComponent;
  engageData?: EngageData;
  /** The campaign of the page, where it has one. */
  icid?: string;
};

type CarouselProps = Props &
  Pick<ComponentProps<typeof Pager>, "dotStyle" | "activeDotStyle" | "dotsStyle"> & {
    /** The brand's slide for each kind of item. Others don't show. */
    slides: { readonly [bannerType: string]: ComponentProps<typeof HeroSlide>["look"] };
    /**
     * The height is required as a number because the Shimmer uses it while items are pending and
     * each slide receives it too.
     */
    wrapper: ViewStyle & { height: number };
    style?: StyleProp<ViewStyle>;
    /**
     * Passing these also switches the arrows on, as passing dotsStyle does for the dots.
     */
    arrows?: { previousButton: ViewStyle; nextButton: ViewStyle };
    /** The size of the icon in an arrow's button. */
    arrowSize?: number;
    /** Milliseconds that a slide stays. With 0 only the shopper turns it. */
    autoPlayTimeout?: number;
    isCLP?: boolean;
    subBrand?: string;
  };

/** Reports count a carousel's turns through five rounds; the last two then repeat. */
export function useTurns(count: number) {
  // A ref, since a turn should change what the next report says without rendering the carousel
  // again.
  const position = useRef(0);
  const turnedTo = (index: number) => {
    // Counts forward steps around the loop. Of three slides, going from index 2 to 0 gives (0 − 2
    // + 3) % 3 = 1. Adding count keeps the sum from going negative, as JavaScript's remainder
    // keeps the sign. HeroBanners mounts no Pager for a count of 0, where the remainder would be
    // NaN.
    const steps = (index - (position.current % count) + count) % count;
    // One step short of a full round is taken as a step back. With two slides both directions look
    // alike, and the turn counts as forward.
    const isBack = count > 2 && steps === count - 1;
    // Stepping back from 0 lands on the last slide of the first round, so the position never
    // becomes negative: with three slides it is 2.
    position.current = isBack ? (position.current || count) - 1 : position.current + steps;
    // Taking off whole rounds leaves position % count at the slide in view. With three slides 14
    // becomes 8, and both stand for index 2.
    if (position.current >= 5 * count - 1) position.current -= 2 * count;
  };
  // Hands out a function instead of the number, so that a press reads the position of that moment
  // and not of the last render.
  return [() => position.current, turnedTo] as const;
}

const hasMedia = ({ appImage, appVideoSrc }: AemItem) =>
  isNotEmptyAem(appImage) || isNotEmptyAem(appVideoSrc);

/** For the copies that close the carousel's loop: they only pass by, and need no player. */
const withoutVideo = (data: AemItem) => ({ ...data, appVideoSrc: undefined });

/** The slides that open a page. They turn by themselves, except while a video plays. */
function HeroBanners({
  dataList = {},
  engageData,
  icid,
  isCLP,
  subBrand,
  slides,
  wrapper,
  style,
  arrows,
  arrowSize = 30,
  autoPlayTimeout = 5000,
  dotsStyle,
  ...dots
}: CarouselProps) {
  const { items, isPending } = useCmsItems(dataList, engageData);
  // Filtering and pairing happen in one pass: an empty array drops the item, and a kept one
  // travels with its look. Later indexes and counts refer to this shorter list, not to items.
  const shown = items.flatMap((data) => {
    const look = slides[data.bannerType ?? ""];
    return look && showSection(data) && hasMedia(data) ? [{ data, look }] : [];
  });
  const [isPlaying, setPlaying] = useState(false);
  const [position, turnedTo] = useTurns(shown.length);
  // The Pager's key is the number of slides, so a different number mounts it anew, while new data
  // of the same length goes into the existing one. A playing video sets autoPlay to 0. With
  // nothing pending and nothing to show, the gate stays empty.
  return (
    <SectionGate of={dataList}>
      {isPending && <Shimmer style={{ height: wrapper.height }} />}
      {shown.length > 0 && (
        <View style={style}>
          <Pager
            key={shown.length}
            data={shown}
            renderItem={({ data, look }, index, isShown, isCopy) => (
              <HeroSlide
                look={look}
                data={isCopy ? withoutVideo(data) : data}
                height={wrapper.height}
                isShown={isShown}
                isFirst={index === 0}
                position={position}
                bannerType={dataList.bannerType}
                isCLP={isCLP}
                icid={icid}
                subBrand={subBrand}
                setVideoPlaying={setPlaying}
              />
            )}
            loop
            autoPlay={isPlaying ? 0 : autoPlayTimeout}
            onIndexChange={turnedTo}
            {...dots}
            dotsStyle={[styles.dots, dotsStyle]}
            showDots={!!dotsStyle}
            showArrows={!!arrows}
            arrowColor={c.white}
            arrowSize={arrowSize}
            previousStyle={arrows?.previousButton}
            nextStyle={arrows?.nextButton}
            style={wrapper}
          />
        </View>
      )}
    </SectionGate>
  );
}

/**
 * The colour comes last and replaces one in the style, even when it is undefined.
 */
const coloured = (style: ViewStyle, backgroundColor?: string) => ({ ...style, backgroundColor });

/**
 * isCLP is taken out here and only stops the automatic turning; unlike in HomeBannersQL, the
 * slides are not told of it.
 */
export function HomeBannersTLM({ isCLP = false, ...props }: Props & { isCLP?: boolean }) {
  const { colors } = useAppTheme();
  const s = homePageBannerTLM(colors);
  return (
    <HeroBanners
      {...props}
      slides={{
        "hero-banner": slide.tlm.picture,
        "single-image-cta": slide.tlm.picture,
        "video-banner": slide.tlm.film,
      }}
      wrapper={s.wrapper}
      style={s.bannerStyle}
      dotStyle={coloured(s.dotStyleTLM, colors.white)}
      activeDotStyle={coloured(s.activestyleTLM, colors.counterColor)}
      dotsStyle={s.dotContainer}
      {...(isCLP && { autoPlayTimeout: 0 })}
    />
  );
}

/**
 * No dotsStyle is passed, so this carousel has arrows but no dots.
 */
export function HomeBannersDV(props: Props) {
  const s = homePageBanner(useAppTheme().colors);
  return (
    <HeroBanners
      {...props}
      slides={{ "hero-banner": slide.dv.picture, "video-banner": slide.dv.film }}
      wrapper={s.dvWrapper}
      style={s.bannerVideoMainView}
      arrows={s}
    />
  );
}

export function HomeBannerNQ(props: Props) {
  const s = homePageBanner(useAppTheme().colors);
  return (
    <HeroBanners
      {...props}
      slides={{ "hero-banner": slide.nq.picture, "video-banner": slide.nq.film }}
      wrapper={s.wrapper}
      style={s.bannerContainer}
      dotStyle={coloured(s.dotStyleNQ, c.white)}
      activeDotStyle={coloured(s.activestylesNQ, c.nq_green)}
      dotsStyle={s.dotContainer}
      arrows={s}
      autoPlayTimeout={3000}
    />
  );
}

export function HomeBannersKlv({ fromCLP = false, ...props }: Props & { fromCLP?: boolean }) {
  const s = homePageBannerKlv();
  // The frame goes by the type of the whole component, whereas the look of a slide goes by the
  // type of its own item.
  const isShort = props.dataList?.bannerType === "short-banner";
  return (
    <HeroBanners
      {...props}
      slides={{
        "short-banner": slide.klv.picture,
        "hero-banner": fromCLP ? slide.klv.panel : slide.klv.picture,
        "video-banner": fromCLP ? slide.klv.filmPanel : slide.klv.film,
      }}
      wrapper={isShort ? s.wrapperShortBanner : s.wrapper}
      style={s.bannerStyle}
      dotStyle={coloured(s.dotBN, c.whiteTransparent_1)}
      activeDotStyle={coloured(s.activestyleBN, fromCLP ? c.klv_navy_blue : c.white)}
      dotsStyle={s.dotContainer}
    />
  );
}

export function HomeBannersQL({ isCLP = false, ...props }: Props & { isCLP?: boolean }) {
  const { colors } = useAppTheme();
  const s = homePageBannerQL(colors);
  // On category pages the slides neither turn by themselves nor have arrows. Elsewhere they keep
  // the default 5000 milliseconds and get arrows of 40 instead of 30.
  return (
    <HeroBanners
      {...props}
      isCLP={isCLP}
      slides={{
        "hero-banner": slide.ql.picture,
        "single-image-cta": slide.ql.picture,
        "video-banner": slide.ql.film,
      }}
      wrapper={isCLP ? s.wrapperCLP : s.wrapper}
      style={s.bannerStyle}
      dotStyle={coloured(s.dotStyleQL, colors.white)}
      activeDotStyle={coloured(s.activeStyleQL, colors.counterColor)}
      dotsStyle={s.dotContainer}
      {...(isCLP ? { autoPlayTimeout: 0 } : { arrows: s, arrowSize: 40 })}
    />
  );
}

/** `isGRIW`: on pages of the innerwear line. */
export function HomeBannersGR({ isGRIW = false, ...props }: Props & { isGRIW?: boolean }) {
  const { colors } = useAppTheme();
  const s = homePageBanner(colors);
  // The computed height follows the spread and so replaces the sheet's, for the Shimmer and the
  // slides as well. Both dot styles share one shape and differ in colour alone.
  return (
    <HeroBanners
      {...props}
      slides={{
        "hero-banner": slide.gr.picture,
        "single-image-cta": slide.gr.picture,
        "video-banner": slide.gr.film,
      }}
      wrapper={{ ...s.wrapper, height: getImgHeight(AppConstants.GR_HOME_HERO_BANNER_SCALE) }}
      dotStyle={coloured(s.dotStyleGR, colors.grey)}
      activeDotStyle={coloured(s.dotStyleGR, colors.counterColor)}
      dotsStyle={s.dotContainer}
      arrows={s}
      subBrand={isGRIW ? "griw" : undefined}
    />
  );
}

/** Also for brands without slides of their own. */
export function HomeBannersBN({
  selectedApp,
  from = "",
  ...props
}: Props & { selectedApp?: string; from?: FromPage }) {
  const { colors } = useAppTheme();
  // The page and the brand only choose the sheet; neither is passed on to HeroBanners.
  const s = homePageBannerBN(from, selectedApp);
  return (
    <HeroBanners
      {...props}
      slides={{ "hero-banner": slide.bn.picture, "video-banner": slide.bn.film }}
      wrapper={s.wrapper}
      dotStyle={coloured(s.dotBN, c.textWhite1)}
      activeDotStyle={coloured(s.activestyleBN, colors.pdpIcCart)}
      dotsStyle={s.dotContainer}
      arrows={s}
    />
  );
}

/**
 * Lays the dots over the slides instead of below them. No top or bottom is set here, and a brand's
 * dotsStyle comes later in the array, so it can place the row or override these values.
 */
const styles = StyleSheet.create({
  dots: {
    position: "absolute",
    start: 0,
    end: 0,
    alignItems: "center",
    gap: 10,
    paddingVertical: 5,
  },
});
