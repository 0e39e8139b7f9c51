import type { ComponentProps } from "react";
import { View } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { Picture } from "../../../components/media/Picture";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { buttonPressed, HOME, open } from "../../press";
import { usable } from "../../sections";
import { FlashDeal } from "../kinds/FlashDeal";
import { BannerText } from "../parts/BannerText";
import { homeFlashDealBannerBN } from "./dealStyles";

type Props = { carouselData?: AemComponent };

export const CARD_COLOURS = [
  [c.bn_bright_pink, c.bn_light_blue],
  [c.bn_yellow, c.red],
  [c.bn_turquoise_green, c.bn_yellow],
  [c.bn_light_blue, c.red],
];

type CardProps = {
  item: AemItem;
  index: number;
  /** On category pages the texts begin at the left, and a long title is cut. */
  isFlush?: boolean;
};

export function ColourCard({ item, index, isFlush = false }: CardProps) {
  const s = homeFlashDealBannerBN();
  const align = isFlush && s.flush;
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
        <BannerText lines={1} style={[s.contentText, align]}>
          {item.contentText}
        </BannerText>
        <BannerText lines={isFlush ? 1 : 2} style={[s.title, align]}>
          {item.title}
        </BannerText>
        <BannerText lines={isFlush ? undefined : 3} style={[s.subTitle, align]}>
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
