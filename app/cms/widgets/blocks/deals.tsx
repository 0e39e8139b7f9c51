/*
 * Sets up the flash deals of several brands on top of one shared FlashDeal, which gets the CMS
 * data, a sheet, the countdown's colours and the steps for a pressed card. The brand components
 * differ in little more than these settings. The general one also mixes in the styles of the
 * selected brand and adapts to the app. Missing data becomes an empty component in each of them.
 */
import type { TextStyle } from "react-native";
import { AppConstants } from "../../../config/appConstants";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { bannerPressed, HOME, open } from "../../press";
import { FlashDeal } from "../kinds/FlashDeal";
import { glow } from "../parts/shapes";
import {
  homeFlashDealBannerStyles,
  homeFlashDealBannerStylesGR,
  homeFlashDealBannerStylesKLV,
  homeFlashDealBannerStylesTLM,
} from "./dealStyles";

// In a file of its own, for others build on it: what is both imported and loaded late lands in the start's script.
export { HomeFlashDealBannerBN } from "./ColourDeal";

type Props = { carouselData?: AemComponent };

/** `unnamed`: what reports call a card without a `subTitle`. */
const dealPressed = (unnamed?: string) => (item: AemItem, index: number) => [
  open(item.targetLink),
  bannerPressed({
    name: item.subTitle?.trim() ?? unnamed,
    widget: AppConstants.FLASH_BANNER,
    index,
    on: HOME,
  }),
];

/**
 * Passes no `onTile`, so pressing a card is left to FlashDeal's own behaviour.
 */
export function HomeFlashDealBanner({ carouselData: data = {} }: Props) {
  const { selectedApp, selectedBrand } = useBrandTheme();
  const s = homeFlashDealBannerStyles();
  const homepage = selectedBrand?.brand_style.homepage;
  const isNQ = selectedApp === "nq";
  // Order matters in the style arrays: the brand's `sectionHead` follows and overrides the head,
  // whereas the heading's own style comes last, so its `flexShrink` holds against the brand's.
  // Spreading `isNQ && {...}` adds nothing when false, so the glow reaches the texts of that app
  // alone.
  return (
    <FlashDeal
      of={data}
      s={{
        ...s,
        head: [s.head, homepage?.sectionHead],
        heading: [homepage?.sectionHeading as TextStyle, s.heading],
        ...(isNQ && { title: [s.title, glow], subTitle: [s.subTitle, glow] }),
      }}
      background={{ source: data.bgImage, fit: "center" }}
      counter={selectedApp === "gr" ? null : {}}
      shows="all"
      fit={isNQ ? "contain" : "cover"}
      caption={isNQ ? "on" : "shaded"}
    />
  );
}

/**
 * A card without a subtitle is reported with an undefined name. A blank subtitle isn't undefined,
 * so it is trimmed to an empty string.
 */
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

/**
 * Sets no countdown colours, and gives unnamed cards an empty string in reports where its siblings
 * give undefined.
 */
export const HomeFlashDealBannerGR = ({ carouselData = {} }: Props) => (
  <FlashDeal of={carouselData} s={homeFlashDealBannerStylesGR()} onTile={dealPressed("")} />
);
