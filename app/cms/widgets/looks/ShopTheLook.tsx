/*
 * Lays out a brand's looks as a heading, a row of cards and a button to the lookbook gallery, with
 * one component for each design. The cards themselves, and the opening of a single look, belong to
 * LookCards; the components here decide which looks get a card, which picture it shows and what
 * stands on its corner. Designs that take countCategoryIdArray leave out looks whose collection
 * isn't in it, while the others show every look they are given. A press on the button goes through
 * press, which pairs the navigation with its report.
 */
import { type ReactNode, useState } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { ButtonTLM } from "../../../components/buttons/ButtonTLM";
import { Touch } from "../../../components/buttons/Touch";
import { Pager } from "../../../components/layout/Pager";
import { ScrollThumb, useRail } from "../../../components/layout/ScrollThumb";
import { Picture } from "../../../components/media/Picture";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { PLATFORM } from "../../../platform/device";
import { useBrandState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import type { LookEntry } from "../../../utils/cms";
import { buttonPressed, press } from "../../press";
import { usable } from "../../sections";
import { KlvBannerButton } from "../hero/KlvBannerButton";
import { BannerText } from "../parts/BannerText";
import { CricketBall } from "../parts/CricketBall";
import * as widgetStylesKLV from "../parts/widgetStylesKLV";
import * as widgetStylesQL from "../parts/widgetStylesQL";
import * as widgetStylesTLM from "../parts/widgetStylesTLM";
import * as widgetStylesZNR from "../parts/widgetStylesZNR";
import { LookBadge, LookCards, ShareButton } from "./LookCards";
import { shopTheLook, shoptheLookStyle } from "./shopTheLookStyles";
import { isCounted } from "./useLookCount";

/**
 * A slide's tagCarousel ties it to looks: those whose first entry in itemsImages has the same tag
 * stand under it.
 */
export type LookSlide = { appLImage?: string; title?: string; tagCarousel?: string };

type Props = { data: readonly LookEntry[]; title?: string; ctaLabel?: string };
/** The collections that have products to buy. */
type Counted = { countCategoryIdArray: readonly number[] };

/**
 * Returns the step instead of navigating, so that press can run it together with the report.
 */
const openBook = (lookBookPath?: string) => () =>
  NavigationService.navigate(navigationRef, ROUTE_NAMES.LOOK_BOOK_GALLERY, { lookBookPath });

/**
 * Acts at once and returns no handler, so it has to be wrapped, as in onPress={() =>
 * bookPressed(label)}; called bare in the JSX it would open the gallery during render. It passes
 * no path, and the label is reported in lower case.
 */
const bookPressed = (label: string) => press(openBook(), buttonPressed(label.toLowerCase()));

/** The brands' usual colours of a button that is held. */
function useHeldLook() {
  // Reads the theme through a hook, so call it at the top of a component. The result is spread
  // into ButtonHighlight, and its two names must stay those of that button's props.
  const { findStoreButtonHover, findStoreButtonTextHover } = useAppTheme().colors;
  return { underlayColor: findStoreButtonHover, underlayTextColor: findStoreButtonTextHover };
}

/**
 * A limit on places, not on cards: a look's place is counted before those without products are
 * dropped. If of five looks the first, fourth and fifth have products, only the first and fourth
 * get a card.
 */
const MOST = 4;

/**
 * What a brand changes on the common sheet. Only bntext is required; a brand that gives nothing
 * else gets the sheet's own boxes and pictures.
 */
type OwnStyles = {
  /**
   * Has no fallback, and isn't used where "nq" shows its title between the two balls.
   */
  titlestyle?: TextStyle;
  image?: ViewStyle;
  /**
   * The box of the button, not of a text; the sheet's border style takes its place when left out.
   */
  textcontainer?: ViewStyle;
  bntext: TextStyle;
  /**
   * The box around the whole section, for any brand that passes one.
   */
  containerBN?: ViewStyle;
};

/** Brenvik's, Dravemont's, Norquay's and Gravell's. Their components can bring a lookbook of their own. */
export function ShopTheLook({
  data,
  title,
  ctaLabel,
  countCategoryIdArray,
  lookBookPath = "",
  titlestyle,
  image,
  textcontainer,
  bntext,
  containerBN,
}: Props & Counted & OwnStyles & { lookBookPath?: string }) {
  const { selectedApp: brand } = useBrandState();
  const held = useHeldLook();
  const s = shopTheLook();
  // Takes the ids once and gives back the test for a look, which is then run for each card.
  const hasProducts = isCounted(countCategoryIdArray);
  // The press calls toLowerCase on the label, so it has to be a string even when the CMS sends
  // none.
  const label = usable(ctaLabel) ?? "";
  return (
    <View style={containerBN ?? s.container}>
      {brand === "nq" && usable(title) ? (
        <View style={s.containerWc}>
          <CricketBall />
          <BannerText isHeading style={s.titleRecommendedWc}>
            {title}
          </BannerText>
          <CricketBall />
        </View>
      ) : (
        <BannerText isHeading style={titlestyle}>
          {title}
        </BannerText>
      )}
      <LookCards
        data={data}
        shows={(look, at) => at < MOST && hasProducts(look)}
        s={{ ...s, itemImage: image ?? s.itemImage }}
        fit="contain"
        params={(at) => ({ currentTab: at + 1, lookBookUri: lookBookPath })}
      >
        {(look) => <ShareButton look={look} style={s.shareIcon} />}
      </LookCards>
      <ButtonHighlight
        {...held}
        label={label}
        style={textcontainer ?? s.border}
        textStyle={bntext}
        onPress={() =>
          press(openBook(lookBookPath), (page) => {
            // A copy with the platform set before the channel, so a channel "home" is reported as
            // the platform, a bar and "home". The page that press hands over stays unchanged.
            const on = { ...page, channel: `${PLATFORM}|${page.channel}` };
            // buttonPressed only builds the step, hence the second call with the page.
            buttonPressed(label.toLowerCase(), { on, brand })(page);
          })
        }
      />
    </View>
  );
}

/**
 * Asks for just the two styles that the frame reads, so each brand's larger sheet fits as it is.
 */
type FrameProps = {
  s: { container: ViewStyle; textTitle: TextStyle };
  title?: string;
  children: ReactNode;
};

const Titled = ({ s, title, children }: FrameProps) => (
  <View style={s.container}>
    <BannerText isHeading style={s.textTitle}>
      {title}
    </BannerText>
    {children}
  </View>
);

/** Large pictures to turn, each with looks of its own under it. */
export function ShopTheLookTLM({
  data,
  dataCarousel = [],
  title,
  ctaLabel,
  countCategoryIdArray,
}: Props & Counted & { dataCarousel?: readonly LookSlide[] }) {
  // The pager sets this on a turn, and it picks the tag for the row below. It is also the key of
  // the cards, so a turn mounts them anew and the row doesn't keep the scroll position of the last
  // slide.
  const [slide, setSlide] = useState(0);
  const { colors, fonts } = useAppTheme();
  const s = widgetStylesTLM.shopTheLook(fonts, colors);
  // With slides "sea" and "town", index 1 gives "town" and the row keeps only looks tagged so.
  // Without slides the tag is undefined, which matches looks whose first picture has no tag; a
  // look without pictures is never in the row.
  const tag = dataCarousel[slide]?.tagCarousel;
  const label = usable(ctaLabel) ?? "";
  return (
    <Titled s={s} title={title}>
      {dataCarousel.length > 0 && (
        <Pager
          data={dataCarousel}
          width={W - 40}
          renderItem={({ appLImage, title: caption }) => (
            <Picture source={usable(appLImage)} style={s.imageWrapper}>
              <BannerText lines={2} style={s.imageTitle}>
                {caption}
              </BannerText>
            </Picture>
          )}
          onIndexChange={setSlide}
          dotStyle={s.dotStyleTLM}
          activeDotStyle={s.activestyleTLM}
          dotsStyle={s.dotContainer}
          style={s.swiperContainer}
        />
      )}
      <LookCards
        key={slide} // the looks of another slide begin at the start
        data={data}
        row={data.filter(({ itemsImages: [first] = [] }) => first && first.tagCarousel === tag)}
        shows={isCounted(countCategoryIdArray)}
        s={s}
      >
        {() => <LookBadge size={22} style={s.iconImage} />}
      </LookCards>
      <ButtonTLM
        label={label}
        buttonStyle={s.textCtaContainer}
        textStyle={s.textCtaLable}
        buttonColor={c.tlm_navy_blue}
        buttonTextColor={colors.white}
        onPress={() => bookPressed(label)}
      />
    </Titled>
  );
}

/** The component's tag says which of a look's pictures shows. */
export function ShopTheLookKLV({
  data,
  title,
  ctaLabel,
  countCategoryIdArray,
  tags,
}: Props & Counted & { tags?: string }) {
  const s = widgetStylesKLV.shopTheLook(useAppTheme().colors);
  // No empty string as a fallback here: without a usable label the button and its box are left out
  // altogether.
  const label = usable(ctaLabel);
  return (
    <Titled s={s} title={title}>
      <LookCards
        data={data}
        shows={isCounted(countCategoryIdArray)}
        s={s}
        pictureOf={({ itemsImages }) => itemsImages?.find((one) => one.tags === tags)?.appLImage}
        params={() => ({ tags })}
      >
        {() => <LookBadge size={18} style={s.iconImage} />}
      </LookCards>
      {label && (
        <View style={s.textCtaContainer}>
          <KlvBannerButton label={label} onPress={() => bookPressed(label)} />
        </View>
      )}
    </Titled>
  );
}

/** Large pictures above the looks lead to the lookbook too. */
export function ShopTheLookQL({
  data,
  dataCarousel = [],
  title,
  ctaLabel,
}: Props & { dataCarousel?: readonly LookSlide[] }) {
  // Both halves must come from the same call: placeProps goes to the scrolling row, and place
  // carries its position to the thumb below.
  const [place, placeProps] = useRail();
  const { colors, fonts } = useAppTheme();
  const s = widgetStylesQL.shopTheLook(fonts, colors);
  // Only the button reads this. A press on a large picture reports that picture's own caption
  // instead.
  const label = usable(ctaLabel) ?? "";
  return (
    <Titled s={s} title={title}>
      {dataCarousel.map(({ appLImage, title: caption = "" }) => (
        <Touch
          key={appLImage}
          role="link"
          onPress={() => bookPressed(caption)}
          style={s.swiperContainer}
        >
          <Picture source={usable(appLImage)} style={s.imageWrapper} />
          <View style={s.titleConatiner}>
            <BannerText style={s.imageTitle}>{caption}</BannerText>
          </View>
        </Touch>
      ))}
      <LookCards data={data} s={s} scroll={placeProps}>
        {(look) => <ShareButton look={look} color={colors.selected} style={s.shareIcon} />}
      </LookCards>
      <ScrollThumb rail={place} style={s.scrollcolor} thumbStyle={s.animatedLine} />
      <ButtonHighlight
        label={label}
        style={s.textCtaContainer}
        textStyle={s.textCtaLable}
        underlayColor={c.ql_yellow}
        underlayTextColor={c.textBlack1}
        onPress={() => bookPressed(label)}
      />
    </Titled>
  );
}

/**
 * Takes no count, so looks without products get a card too and the section needn't wait for an
 * answer.
 */
export function ShopTheLookZNR({ data, title, ctaLabel }: Props) {
  const held = useHeldLook();
  const s = widgetStylesZNR.shopTheLook(useAppTheme().colors);
  // The button's two styles come from the sheet shared by the brands, the rest from this design's
  // own.
  const { btnViewZNR, btnTextZNR } = shoptheLookStyle();
  const label = usable(ctaLabel) ?? "";
  return (
    <Titled s={s} title={title}>
      <LookCards data={data} s={s}>
        {(look) => <ShareButton look={look} style={s.shareIcon} />}
      </LookCards>
      <ButtonHighlight
        {...held}
        label={label}
        style={btnViewZNR}
        textStyle={btnTextZNR}
        onPress={() => bookPressed(label)}
      />
    </Titled>
  );
}
