import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View } from "react-native";
import { Gradient } from "../../../components/media/Gradient";
import { Picture, type PictureFit } from "../../../components/media/Picture";
import { themeColors } from "../../../theme/palette";
import type { AemItem } from "../../../utils/cms";
import { open, type Step } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import type { TileListProps } from "../parts/TileList";
import type { BlockSheet } from "./blockSheet";
import type { SectionProps, SectionSheet } from "./Section";

// What the pictures of a `TileSection` and a `CardSection` have in common.

type TileSheet = SectionSheet & BlockSheet<"list" | "tile" | "picture" | "caption", never>;

export type OfTile<T> = (item: AemItem, index: number) => T;

export type TilesProps = SectionProps &
  Pick<TileListProps<AemItem>, "layout" | "columns" | "scroll" | "tileStyle"> & {
    /** The sheet also has a style for each of `fields`, under the field's name. */
    s: TileSheet;
    /** Left out, the component's `data`, else its `items`. */
    items?: readonly AemItem[];
    /** Left out, those with a picture. The others still count in `index`. */
    shows?: "all" | ((item: AemItem) => boolean);
    /** Left out, the item's `targetLink` opens and nothing is reported. */
    onTile?: OfTile<Step[]>;
    /** The field with an item's picture: "appImage" when left out. */
    picture?: string;
    fit?: PictureFit;
    /** The texts of an item, from the top. */
    fields?: readonly string[];
    /** The lines after which a field's text is cut. */
    maxLines?: Readonly<Record<string, number>>;
    /** An item's title takes the colour that the CMS gives it. */
    hasTitleColor?: boolean;
    /** Where the texts stand: under the picture, on its lower edge, or there on a shade. */
    caption?: "under" | "on" | "shaded";
    /** The colours of that shade, from its top. */
    shade?: string[];
    /** More on the picture, such as a badge. */
    overlay?: OfTile<ReactNode>;
    /** Between the tiles and the button, such as a thumb. The `children` stand above the tiles. */
    underTiles?: ReactNode;
  };

export const justOpenTile: OfTile<Step[]> = (item) => [open(item.targetLink)];

export const pictureOf = (item: AemItem, { picture = "appImage" }: TilesProps) =>
  usable(item[picture]);

/** What the list of tiles takes of a section. */
export function listProps(props: TilesProps) {
  const { of, s, shows = (item: AemItem) => !!pictureOf(item, props) } = props;
  return {
    items: props.items ?? of.data ?? of.items ?? [],
    layout: props.layout,
    columns: props.columns,
    scroll: props.scroll,
    fields: props.fields,
    style: s.list,
    tileStyle: props.tileStyle ?? s.tile,
    shows: shows === "all" ? undefined : shows,
  };
}

type PartProps = { item: AemItem; section: TilesProps };

const SHADE = [themeColors.transparent, themeColors.black];

export function Caption({ item, section }: PartProps) {
  const { s, fields = [], maxLines, hasTitleColor, caption = "under", shade = SHADE } = section;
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
  const style = [caption !== "under" && onEdge, s.caption];
  return caption === "shaded" ? (
    <Gradient colors={shade} style={style}>
      {texts}
    </Gradient>
  ) : (
    <View style={style}>{texts}</View>
  );
}

/** A tile's picture with the texts that stand on it. Texts make a tile even of an item without a picture. */
export function TilePicture({ item, index, section }: PartProps & { index: number }) {
  const { s, fit, caption = "under", overlay } = section;
  const source = pictureOf(item, section);
  const hasTexts = caption !== "under";
  if (!hasTexts && !source) return null;
  return (
    <Picture source={source} fit={fit} style={s.picture}>
      {hasTexts && <Caption item={item} section={section} />}
      {overlay?.(item, index)}
    </Picture>
  );
}

/** Along the lower edge of the picture. */
export const onEdge = { position: "absolute", start: 0, end: 0, bottom: 0 } as const;
