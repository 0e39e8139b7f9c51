/*
 * Product rails for category pages. Two are the same carousel in frames with different margins,
 * one joins Kelvo's heading, link and countdown to a rail, and one sets up designer picks under a
 * picture. CMS data gives the texts and links, and the recommendation data gives the products.
 * Where a countdown is shown, section gates decide what disappears with it.
 */
import type { ComponentProps } from "react";
import { View } from "react-native";
import { IC_LOGO } from "../../../assets/logos/marks";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";
import { open } from "../../press";
import { usable } from "../../sections";
import { DesignerPicks } from "../kinds/DesignerPicks";
import { BannerText } from "../parts/BannerText";
import { CtaGroup, fadingCta, justOpen } from "../parts/CtaGroup";
import { DealCountdown } from "../parts/DealCountdown";
import { SectionGate } from "../parts/SectionGate";
import { box, centred, headingKLV, text, track } from "../parts/shapes";
import { ctaPressed } from "../parts/steps";
import { ProductListCarousel } from "../rails/ProductListCarousel";
import { ProductRail } from "../rails/ProductRail";
import { oneList } from "../rails/useRailTabs";

/**
 * Taken from the carousel itself, so the two frames below accept whatever it accepts and pass it
 * on unchanged.
 */
type CarouselProps = ComponentProps<typeof ProductListCarousel>;

export const ProductHorizontalList = (props: CarouselProps) => (
  <View style={frames().productHorizontalList}>
    <ProductListCarousel {...props} />
  </View>
);

export const ProductListCLP = (props: CarouselProps) => (
  <View style={frames().productListCLP}>
    <ProductListCarousel {...props} />
  </View>
);

type Props = { data?: AemComponent; productData?: RecomWidget };

/** Kelvo's rail. Its heading stands also without products. */
export function CLPRecommendations({ data = {}, productData = {} }: Props) {
  const s = clpRecommendations();
  // Used twice: as it is for the rail's section name, and as the heading if usable. Otherwise the
  // CMS title stands in, so heading and section name can differ.
  const { strategyMessage } = productData;
  // Two gates read the same component. The outer one holds the whole section, the inner one the
  // countdown alone; moving the countdown out of the inner gate would tie its end to the rail. The
  // CMS component also serves as the only entry in ctas, and looks has one entry to match it.
  return (
    <SectionGate of={data}>
      <ProductRail
        rail={oneList(productData)}
        section={strategyMessage}
        look={{ style: s.container, card: { showColor: false } }}
      >
        <View style={s.headerContainer}>
          <BannerText isHeading style={s.heading}>
            {usable(strategyMessage) ?? data.title}
          </BannerText>
          <CtaGroup ctas={[data]} looks={[fadingCta(undefined, s.cta)]} steps={justOpen} />
        </View>
        {/* The countdown ends this gate, and the rail stays. */}
        <SectionGate of={data}>
          <DealCountdown
            of={data}
            label="Ends In : "
            size={40}
            textColor={c.klv_navy_blue}
            activeStrokeColor={c.klv_red}
            style={s.multiCounterContainer}
            labelStyle={s.endsIn}
          />
        </SectionGate>
      </ProductRail>
    </SectionGate>
  );
}

type PicksProps = { dataList: AemComponent; recomProducts?: RecomWidget };

/** In Brenvik's look, whatever the brand. */
export function DesignersPick({ dataList: of, recomProducts }: PicksProps) {
  // Picture and button share this link but not their steps: the picture goes through ctaPressed
  // with the title and label, the button only opens the link. Note that it is read from ctaLink,
  // not from targetLink as in most blocks.
  const link = usable(of.ctaLink);
  return (
    <DesignerPicks
      of={of}
      products={recomProducts}
      s={designersPick()}
      titleMark={<IC_LOGO width={45} height={45} fill={c.white} />}
      onPicture={ctaPressed({ pfm: of.title })(of.ctaLabel ?? "", link)}
      onCta={[open(link)]}
    />
  );
}

const frames = sheet(() => ({
  productHorizontalList: { marginTop: 10, marginBottom: 40 },
  productListCLP: { marginTop: 10 },
}));

/**
 * The heading may shrink, so a long one gives way to the link beside it in the row and doesn't
 * push it out.
 */
const clpRecommendations = sheet(() => ({
  container: { marginBottom: 32 },
  headerContainer: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: 32,
    marginBottom: 12,
    marginEnd: 20,
    justifyContent: "space-between",
  },
  heading: { ...headingKLV, flexShrink: 1 },
  cta: text(f.neue_plak_extended_black, 12, c.klv_navy_blue, { textDecorationLine: "underline" }),
  multiCounterContainer: { justifyContent: "flex-start", marginHorizontal: 20, marginBottom: 16 },
  endsIn: text(f.neue_plak_bold, 14, c.klv_navy_blue, { marginEnd: 12 }),
}));

/**
 * Picture and panel form one card. The picture is W - 40 wide and centred, the panel has 20 on
 * both sides, so where W is 400 both are 360 wide. The upper corners are rounded on the picture,
 * the lower ones on the panel; a change to one width or radius needs the same in the other.
 */
const designersPick = sheet(() => ({
  container: { marginTop: 20, marginBottom: 40 },
  picture: {
    ...box(W - 40, W * 0.8),
    alignSelf: "center",
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  panel: {
    height: 92,
    alignItems: "center",
    justifyContent: "center",
    marginHorizontal: 20,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: c.bn_night_blue,
  },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: centred(f.interBold, 18, c.white),
  cta: { alignSelf: "center", borderBottomWidth: 2, borderColor: c.bn_yellow },
  ctaText: centred(f.interMedium, 14, c.white),
  list: { marginTop: 20 },
  track,
  thumb: { backgroundColor: c.bn_night_blue },
}));
