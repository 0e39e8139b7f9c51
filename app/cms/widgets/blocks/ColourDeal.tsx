/*
 * Renders a section of CMS deals as tiles, each a picture over a two-colour gradient with a text
 * panel laid across both. The component's data feeds the section's head and countdown, while its
 * items go to the tile list, which calls back with an item and its index to draw a card or to
 * collect the steps of a press. Callers can replace the countdown's look, the press steps and the
 * content around the tiles without touching the cards themselves.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { Picture } from "../../../components/media/Picture";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { buttonPressed, HOME, open, press, type Step } from "../../press";
import { usable } from "../../sections";
import { type DealCounter, dealHead } from "../kinds/FlashDeal";
import { Section } from "../kinds/Section";
import type { OfTile } from "../kinds/tiles";
import { BannerText } from "../parts/BannerText";
import { TileList, type TileListProps } from "../parts/TileList";
import { homeFlashDealBannerBN } from "./dealStyles";

type Props = { carouselData?: AemComponent };

/**
 * Pairs are dealt out by position and then repeat: the card at index 5 takes 5 % 4 = 1, so yellow
 * to red. Changing the order here recolours the cards.
 */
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

function ColourCard({ item, index, isFlush = false }: CardProps) {
  const s = homeFlashDealBannerBN();
  // False unless the card is flush, and React Native skips a false entry in a style array. It
  // stands last in each array so that its left alignment beats the centred one.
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

const RINGS = { size: 40, activeStrokeColor: c.bn_bright_pink, textColor: c.white };

type DealProps = Props &
  Pick<TileListProps<AemItem>, "shows" | "scroll"> & {
    counter?: DealCounter;
    isFlush?: boolean;
    onTile?: OfTile<Step[]>;
    /** Above the cards, and under them. */
    children?: ReactNode;
    underTiles?: ReactNode;
  };

/** Brenvik's deals in colours. */
export function HomeFlashDealBannerBN({ carouselData: data = {}, ...props }: DealProps) {
  const s = homeFlashDealBannerBN();
  // Closes over the data because a press is reported with the deal's title beside the card's own.
  const homePressed = ({ targetLink, title }: AemItem) => [
    open(targetLink),
    buttonPressed(title, { on: HOME, pfm: data.title }),
  ];
  // Defaults replace undefined only, so a caller's null would go on to dealHead as it is.
  const { counter = RINGS, onTile = homePressed } = props;
  return (
    <Section of={data} s={s} {...dealHead(data, s, counter)}>
      {props.children}
      <TileList
        items={data.items ?? []}
        shows={props.shows}
        fields={["contentText", "subTitle"]}
        scroll={props.scroll}
        style={s.list}
        tileStyle={s.tile}
        onPress={(item, index) => press(...onTile(item, index))}
      >
        {(item, index) => <ColourCard item={item} index={index} isFlush={props.isFlush} />}
      </TileList>
      {props.underTiles}
    </Section>
  );
}
