/*
 * Shows flash deals in two ways, as a home page block and as a plain stack. On the home page the
 * first item is taken from the list and drawn as a large card inside the banner block, while a
 * filter keeps that item out of the tiles below. The tiles' scroll state is shared with a thumb
 * drawn under them. The stack chooses its sheet, text field and caption by brand.
 */
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { ScrollThumb, useRail } from "../../../components/layout/ScrollThumb";
import { Gradient } from "../../../components/media/Gradient";
import { Picture } from "../../../components/media/Picture";
import { AppConstants } from "../../../config/appConstants";
import { BrandConstants } from "../../../config/brandConstants";
import { useBrandState } from "../../../store/accessors";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { press, spokenName } from "../../press";
import { usable } from "../../sections";
import { CARD_COLOURS, HomeFlashDealBannerBN } from "../blocks/ColourDeal";
import { TileSection } from "../kinds/TileSection";
import { BannerText } from "../parts/BannerText";
import { box, button, capitalised, centred, headingBN, shaded } from "../parts/shapes";
import { ctaPressed, HERE, tilePressed } from "../parts/steps";

/** All of it is one link, its button too. */
function LargeDeal({ item, pfm }: { item: AemItem; pfm?: string }) {
  const s = mensDealsTodayStyles();
  // Built while rendering and run on press: ctaPressed takes the report first, then label and
  // link, and returns the list that press gets as separate arguments.
  const steps = ctaPressed({ pfm })(item.ctaLabel ?? "", item.targetLink);
  return (
    <Touch
      role="link"
      label={spokenName(item, ["subTitle", "contentText", "ctaLabel"])}
      onPress={() => press(...steps)}
      style={s.bigItemContainer}
    >
      <Picture source={usable(item.appImage)} fit="stretch" style={s.bigItemImage} />
      <Gradient colors={CARD_COLOURS[0] ?? []} angle={90} style={s.bigLinearGradient}>
        <View style={s.bigTextContainer}>
          <BannerText style={s.bigItemSubTitle}>{item.subTitle}</BannerText>
          <BannerText style={s.bigItemTitle}>{item.title}</BannerText>
          <BannerText style={s.bigItemText}>{item.contentText}</BannerText>
          {usable(item.ctaLabel) && (
            <View style={s.ctaLabelContainer}>
              <Text style={s.ctaLabel}>{item.ctaLabel}</Text>
            </View>
          )}
        </View>
      </Gradient>
    </Touch>
  );
}

/** The home page's deals, of which the first is large and stands above the others. */
export function MensDealsToday({ carouselData: data }: { carouselData: AemComponent }) {
  const isGR = useBrandState().selectedApp === BrandConstants.BRAND_KEY_GRAVELL;
  // Both halves must come from one call, since railProps goes to the scrolling tiles and rail to
  // the thumb that belongs to them.
  const [rail, railProps] = useRail();
  const s = mensDealsTodayStyles();
  // The filter below compares by identity, so this must stay the very object from data.items; a
  // copy would show the first deal twice. Without items it is undefined, and no large card is
  // drawn.
  const [first] = data.items ?? [];
  return (
    <HomeFlashDealBannerBN
      carouselData={data}
      {...(isGR && { counter: null })}
      shows={(item) => item !== first}
      isFlush
      onTile={tilePressed()}
      scroll={railProps}
      underTiles={<ScrollThumb rail={rail} style={s.track} thumbStyle={s.thumb} />}
    >
      {first && <LargeDeal item={first} pfm={data.title} />}
    </HomeFlashDealBannerBN>
  );
}

type Props = { data: AemComponent; selectedApp?: string; icid?: string };

/** Deals below each other, without dates. */
export function FlashDealBanner({ data, selectedApp, icid }: Props) {
  // Sheet, field and caption change together. Quillan's sheet styles subTitle and has no title,
  // the other one the reverse, so a field switched alone would lose its text style.
  const isQL = selectedApp === BrandConstants.BRAND_KEY_QUILLAN;
  return (
    <TileSection
      of={data}
      s={isQL ? flashDealBannerQL() : flashDealBanner()}
      heading={data.title}
      items={data.items ?? []}
      layout="stack"
      fields={[isQL ? "subTitle" : "title"]}
      caption={isQL ? "shaded" : "on"}
      onTile={tilePressed({ ...HERE, widget: AppConstants.FLASH_BANNER, icid })}
    />
  );
}

/**
 * Picture and gradient share the width W - 50, 350 where W is 400, so that they line up as one
 * card. The white panel is pulled up by 20 against the gradient's padding of 8, and so covers the
 * lowest 12 of the picture. The subtitle's -14 is half its line height of 28, which sets the pink
 * label half above the panel's edge; change the two together.
 */
const mensDealsTodayStyles = sheet(() => ({
  bigItemContainer: {
    alignSelf: "center",
    marginVertical: 16,
    borderRadius: 10,
    overflow: "hidden",
  },
  bigItemImage: box(W - 50, W * 0.45),
  bigLinearGradient: { width: W - 50, padding: 8 },
  bigTextContainer: {
    alignItems: "center",
    gap: 8,
    marginTop: -20,
    paddingBottom: 16,
    borderRadius: 8,
    backgroundColor: c.white,
  },
  bigItemSubTitle: centred(f.interBold, 14, c.white, {
    width: W / 1.5,
    marginTop: -14,
    borderRadius: 6,
    lineHeight: 28,
    overflow: "hidden",
    backgroundColor: c.bn_bright_pink,
  }),
  bigItemTitle: centred(f.interBold, 21, c.bn_night_blue, { marginTop: 6 }),
  bigItemText: centred(f.interMedium, 14, c.bn_night_blue, { marginHorizontal: 16 }),
  ctaLabelContainer: { ...button(c.bn_night_blue, 10), width: W / 1.6, marginTop: 4 },
  ctaLabel: centred(f.interMedium, 12, c.white),
  track: { marginTop: 16, marginHorizontal: 20 },
  thumb: { backgroundColor: c.bn_yellow },
}));

const flashDealBanner = sheet(() => ({
  container: { marginVertical: 20, paddingTop: 30, backgroundColor: c.bn_night_blue },
  heading: { ...headingBN, ...capitalised, color: c.bn_yellow },
  list: { gap: 2 },
  picture: box(W, W),
  caption: { alignItems: "center", paddingBottom: 34 },
  title: centred(f.interBold, 16, c.bn_night_blue, {
    paddingVertical: 18,
    paddingHorizontal: 36,
    borderRadius: 10,
    lineHeight: 20,
    overflow: "hidden",
    backgroundColor: c.white,
  }),
}));

/**
 * Tiles are 25 narrower than the screen, hence the centring in list.
 */
const flashDealBannerQL = sheet(() => ({
  container: { marginVertical: 20 },
  heading: centred(f.akshar_bold, 26, c.ql_black, { ...capitalised, marginBottom: 16 }),
  list: { alignItems: "center", gap: 12 },
  picture: { ...box(W - 25, W / 1.45, 8), backgroundColor: c.ql_orange },
  caption: shaded(10),
  subTitle: centred(f.akshar_bold, 22, c.white),
}));
