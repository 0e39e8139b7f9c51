/*
 * Draws a list of icons through `TileList`, with one cell renderer for linked and unlinked grids,
 * and completes image addresses that lack an extension.
 */
import { Picture } from "../../../components/media/Picture";
import { UIStrings } from "../../../config/uiStrings";
import type { AemItem } from "../../../utils/cms";
import { open, press } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { TileList } from "../parts/TileList";
import type { BlockSheet } from "./blockSheet";

type Icon = Pick<AemItem, "image" | "title" | "targetLink">;

type Props = {
  icons: readonly Icon[];
  s: BlockSheet<"grid" | "cell" | "icon", "caption">;
  columns?: number;
  /** Each opens its `targetLink`. */
  isLinked?: boolean;
};

/** Small pictures with a caption each, in rows. */
export function IconGrid({ icons, s, columns, isLinked = false }: Props) {
  // Serves as the tile's content, and without links as `outside` too, since `hasLink` is then
  // false for each icon.
  const cell = ({ image, title }: Icon) => (
    <>
      <Picture source={image} style={s.icon} />
      <BannerText style={s.caption}>{title}</BannerText>
    </>
  );
  // An icon stays if it has a picture or a usable title, so one with neither leaves no gap. The
  // centring comes first in each style array, which lets the sheet override it.
  return (
    <TileList
      items={icons.filter(({ image, title }) => image || usable(title))}
      layout="grid"
      columns={columns}
      style={[{ justifyContent: "center" }, s.grid]}
      tileStyle={[{ alignItems: "center" }, s.cell]}
      hasLink={() => isLinked}
      onPress={({ targetLink }) => press(open(targetLink))}
      outside={isLinked ? undefined : cell}
    >
      {cell}
    </TileList>
  );
}

/** The CMS names some icons without their ending. */
export const withEnding = (address: unknown) =>
  usable(address) && `${address}${UIStrings.IMAGE_EXTENSION}`;
