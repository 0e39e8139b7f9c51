import { press } from "../../press";
import { TileList } from "../parts/TileList";
import { Section } from "./Section";
import { Caption, justOpenTile, listProps, TilePicture, type TilesProps } from "./tiles";

/**
 * A `Section` of tiles: pictures with texts, each a link as a whole. A named block is a row: the sheet, the fields that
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
 * Personalised items come from `useCmsItems` or `useCards`. Where only the picture takes the press, or a tile has a
 * button of its own, it is a `CardSection`.
 */
export function TileSection(props: TilesProps) {
  const { caption = "under", onTile = justOpenTile } = props;
  return (
    <Section {...props}>
      {props.children}
      <TileList {...listProps(props)} onPress={(item, index) => press(...onTile(item, index))}>
        {(item, index) => (
          <>
            <TilePicture item={item} index={index} section={props} />
            {caption === "under" && <Caption item={item} section={props} />}
          </>
        )}
      </TileList>
      {props.underTiles}
    </Section>
  );
}
