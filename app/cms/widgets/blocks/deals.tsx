import type { ComponentProps } from "react";
import { type TextStyle, View } from "react-native";
import { Gradient } from "../../../components/Gradient";
import { Picture } from "../../../components/Picture";
import { AppConstants } from "../../../config/appConstants";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { bannerPressed, buttonPressed, HOME, open } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../BannerText";
import { FlashDeal } from "../FlashDeal";
import {
  homeFlashDealBannerBN,
  homeFlashDealBannerStyles,
  homeFlashDealBannerStylesGR,
  homeFlashDealBannerStylesKLV,
  homeFlashDealBannerStylesTLM,
} from "./dealStyles";

type Props = { carouselData?: AemComponent };

/** `unnamed` stands in reports for a card without a second line. */
const dealPressed = (unnamed?: string) => (item: AemItem, index: number) => [
  open(item.targetLink),
  bannerPressed({
    name: item.subTitle?.trim() ?? unnamed,
    widget: AppConstants.FLASH_BANNER,
    index,
    on: HOME,
  }),
];

export function HomeFlashDealBanner({ carouselData: data = {} }: Props) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  const s = homeFlashDealBannerStyles();
  const isNQ = selectedApp === "nq";
  return (
    <FlashDeal
      of={data}
      s={{
        ...s,
        heading: [selectedBrand?.brand_style.homepage.sectionHeading as TextStyle, s.heading],
      }}
      background={{ source: data.bgImage, fit: "center" }}
      counter={selectedApp === "gr" ? null : {}}
      keepsBare
      fit={isNQ ? "contain" : "cover"}
      caption={isNQ ? "on" : "shaded"}
    />
  );
}

export const HomeFlashDealBannerTLM = ({ carouselData = {} }: Props) => (
  <FlashDeal
    of={carouselData}
    s={homeFlashDealBannerStylesTLM()}
    counter={{ activeStrokeColor: c.tlm_navy_blue, textColor: c.tlm_navy_blue }}
    onTile={dealPressed()}
  />
);

export const HomeFlashDealBannerKLV = ({ carouselData = {} }: Props) => (
  <FlashDeal
    of={carouselData}
    s={homeFlashDealBannerStylesKLV()}
    counter={{ activeStrokeColor: c.klv_red, textColor: c.klv_navy_blue }}
    onTile={dealPressed()}
  />
);

export const HomeFlashDealBannerGR = ({ carouselData = {} }: Props) => (
  <FlashDeal of={carouselData} s={homeFlashDealBannerStylesGR()} onTile={dealPressed("")} />
);

export const CARD_COLOURS = [
  [c.bn_bright_pink, c.bn_light_blue],
  [c.bn_yellow, c.red],
  [c.bn_turquoise_green, c.bn_yellow],
  [c.bn_light_blue, c.red],
];

function ColourCard({ item, index }: { item: AemItem; index: number }) {
  const s = homeFlashDealBannerBN();
  return (
    <>
      <View style={s.picture}>
        <Picture source={usable(item.appImage)} fit="stretch" style={s.picture} />
      </View>
      <Gradient
        colors={CARD_COLOURS[index % CARD_COLOURS.length] ?? []}
        angle={90}
        style={s.linearGradient}
      />
      <View style={s.textContainer}>
        <BannerText lines={1} style={s.contentText}>
          {item.contentText}
        </BannerText>
        <BannerText lines={2} style={s.title}>
          {item.title}
        </BannerText>
        <BannerText lines={3} style={s.subTitle}>
          {item.subTitle}
        </BannerText>
      </View>
    </>
  );
}

/** `row` is what another page does differently. */
export const HomeFlashDealBannerBN = ({
  carouselData: data = {},
  ...row
}: Props & Partial<ComponentProps<typeof FlashDeal>>) => (
  <FlashDeal
    of={data}
    s={homeFlashDealBannerBN()}
    background={undefined}
    counter={{ size: 40, activeStrokeColor: c.bn_bright_pink, textColor: c.white }}
    keepsBare
    tile={(item, index) => <ColourCard item={item} index={index} />}
    onTile={(item) => [
      open(item.targetLink),
      buttonPressed(item.title, { on: HOME, pfm: data.title }),
    ]}
    {...row}
  />
);
