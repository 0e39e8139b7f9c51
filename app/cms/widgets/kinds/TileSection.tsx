import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { Picture, type PictureFit } from "../../../components/media/Picture";
import { themeColors } from "../../../theme/palette";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { open, press, type Step } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { type Cta, CtaGroup, type CtaSteps, ctaLook, type Held, justOpen } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";
import { TileList, type TileListProps } from "../parts/TileList";
import type { BlockSheet } from "./blockSheet";

export type TileSheet = BlockSheet<
  "container" | "head" | "list" | "tile" | "picture" | "caption" | "tileCta" | "cta",
  "heading" | "text" | "tileCtaText" | "ctaText"
>;

type OfTile<T> = (item: AemItem, index: number) => T;

type TileLook = {
  /** The sheet also has a style for each of `fields`, under the field's name. */
  s: TileSheet;
  /** The field with a tile's picture: "appImage" when left out. */
  picture?: string;
  fit?: PictureFit;
  /** The texts of a tile, from the top. */
  fields?: readonly string[];
  /** Of those that are cut. */
  maxLines?: Readonly<Record<string, number>>;
  /** A tile's title takes the colour that the CMS gives it. */
  hasTitleColor?: boolean;
  /** Where the texts stand: under the picture, on its lower edge, or there on a shade. */
  caption?: "under" | "on" | "shaded";
  /** The colours of that shade, from its top. */
  shade?: string[];
  /** More on the picture, such as a badge. */
  overlay?: OfTile<ReactNode>;
};

export type TileSectionProps = TileLook &
  Pick<TileListProps<AemItem>, "layout" | "columns" | "scroll" | "tileStyle" | "shows"> & {
    of: AemComponent;
    /** Only between the component's dates. */
    dated?: boolean;
    /** A picture behind all of it. */
    background?: { source?: string; fit?: PictureFit };
    /** A text, or something drawn in its place. */
    heading?: ReactNode;
    /** Follows it in the `head`, such as a countdown. */
    besideHeading?: ReactNode;
    text?: string;
    /** Between the text and the tiles, such as tabs. */
    children?: ReactNode;
    /** Between the tiles and the button, such as a thumb. */
    underTiles?: ReactNode;
    /** Left out, the component's `data`, else its `items`. */
    items?: readonly AemItem[];
    /** An item without a picture gets a tile too. */
    keepsBare?: boolean;
    /** Draws a tile that isn't a picture with texts. */
    tile?: OfTile<ReactNode>;
    /** What takes the press. */
    pressable?: "tile" | "picture";
    /** Left out, a tile follows its `targetLink` and reports nothing. */
    onTile?: OfTile<Step[]>;
    /** A button on each tile: its label, and its steps where they aren't the tile's. */
    tileCta?: { label: OfTile<string | undefined>; steps?: OfTile<Step[]>; held?: Held };
    /** Left out, the component's `ctaLabel` and `targetLink`. */
    cta?: Cta;
    /** Left out, the button fades. */
    held?: Held;
    /** Left out, the button follows its link and reports nothing. */
    onCta?: CtaSteps;
  };

const SHADE = [themeColors.transparent, themeColors.black];

function Caption({ item, look }: { item: AemItem; look: TileLook }) {
  const { s, fields = [], maxLines, hasTitleColor, caption = "under", shade = SHADE } = look;
  const texts = fields
    .filter((field) => usable(item[field]))
    .map((field) => (
      <BannerText
        key={field}
        lines={maxLines?.[field]}
        color={hasTitleColor && field === "title" ? item.titleColor : undefined}
        style={(s as Record<string, StyleProp<TextStyle>>)[field]}
      >
        {usable(item[field])}
      </BannerText>
    ));
  if (texts.length === 0) return null;
  const style = [caption !== "under" && styles.onEdge, s.caption];
  return caption === "shaded" ? (
    <Gradient colors={shade} style={style}>
      {texts}
    </Gradient>
  ) : (
    <View style={style}>{texts}</View>
  );
}

/**
 * A heading and a text over linked tiles, and a button under them. A named block is a row: the sheet, the fields that
 * it reads, and the steps of each press.
 *
 *     export const Occasions = ({ data }: Props) => (
 *       <TileSection
 *         of={data}
 *         s={occasionStyles()}
 *         heading={data.sectionHeader}
 *         layout="grid"
 *         fields={["title"]}
 *         caption="shaded"
 *         onTile={(item, index) => [open(item.targetLink), bannerPressed({ name: nameOf(item), index })]}
 *       />
 *     );
 *
 * The button shows where the sheet has `ctaText`. Items without a picture are left out, but count in `index`.
 * Personalised ones come from `useCmsItems` or `useCards`.
 */
export function TileSection(props: TileSectionProps) {
  const { of, s, background, heading, picture = "appImage", caption = "under", tileCta } = props;
  const { items = of.data ?? of.items ?? [], onTile = (item) => [open(item.targetLink)] } = props;
  const pictureOf = (item: AemItem) => usable(item[picture]);
  const isCaptionOutside = props.pressable === "picture" && caption === "under";

  const usualTile: OfTile<ReactNode> = (item, index) => {
    const words = <Caption item={item} look={props} />;
    return (
      <>
        {(caption !== "under" || pictureOf(item)) && (
          <Picture source={pictureOf(item)} fit={props.fit} style={s.picture}>
            {caption !== "under" && words}
            {props.overlay?.(item, index)}
          </Picture>
        )}
        {caption === "under" && !isCaptionOutside && words}
      </>
    );
  };
  const outside: OfTile<ReactNode> = (item, index) => (
    <>
      {isCaptionOutside && <Caption item={item} look={props} />}
      {tileCta && (
        <CtaGroup
          ctas={[{ ctaLabel: tileCta.label(item, index) }]}
          looks={[ctaLook(s.tileCta, s.tileCtaText, tileCta.held)]}
          style={caption !== "under" && styles.onEdge}
          steps={() => (tileCta.steps ?? onTile)(item, index)}
        />
      )}
    </>
  );

  const content = (
    <>
      <View style={s.head}>
        {typeof heading === "string" ? (
          <BannerText isHeading style={s.heading}>
            {heading}
          </BannerText>
        ) : (
          heading
        )}
        {props.besideHeading}
      </View>
      <BannerText style={s.text}>{props.text}</BannerText>
      {props.children}
      <TileList
        items={items}
        layout={props.layout}
        columns={props.columns}
        scroll={props.scroll}
        style={s.list}
        tileStyle={props.tileStyle ?? s.tile}
        shows={props.shows ?? ((item) => props.keepsBare || !!pictureOf(item))}
        hasLink={(item) => !isCaptionOutside || !!pictureOf(item)}
        onPress={(item, index) => press(...onTile(item, index))}
        outside={isCaptionOutside || tileCta ? outside : undefined}
      >
        {props.tile ?? usualTile}
      </TileList>
      {props.underTiles}
      {s.ctaText && (
        <CtaGroup
          ctas={[props.cta ?? of]}
          looks={[ctaLook(s.cta, s.ctaText, props.held)]}
          steps={props.onCta ?? justOpen}
        />
      )}
    </>
  );
  return (
    <SectionGate of={of} dated={props.dated}>
      <Picture
        source={usable(background?.source)}
        fit={background?.fit}
        style={[styles.clear, s.container]}
      >
        {content}
      </Picture>
    </SectionGate>
  );
}

const styles = StyleSheet.create({
  clear: { backgroundColor: themeColors.fullTransparent },
  onEdge: { position: "absolute", start: 0, end: 0, bottom: 0 },
});
