import { press, type Step } from "../../press";
import { CtaGroup, ctaLook, type Held } from "../parts/CtaGroup";
import { TileList } from "../parts/TileList";
import type { BlockSheet } from "./blockSheet";
import { Section } from "./Section";
import {
  Caption,
  justOpenTile,
  listProps,
  type OfTile,
  onEdge,
  pictureOf,
  TilePicture,
  type TilesProps,
} from "./tiles";

export type CardSectionProps = TilesProps & {
  s: BlockSheet<"tileCta", "tileCtaText">;
  /** Each card's own button: its label, and its steps where they aren't the picture's. */
  tileCta?: { label: OfTile<string | undefined>; steps?: OfTile<Step[]>; held?: Held };
};

/**
 * A `Section` of cards: of each only the picture, with what stands on it, and a button of its own take a press. Texts
 * under the picture can be read in peace.
 *
 *     <CardSection of={data} s={blogStyles()} fields={["title"]} tileCta={{ label: ({ ctaLabel }) => ctaLabel }} />
 */
export function CardSection(props: CardSectionProps) {
  const { s, caption = "under", onTile = justOpenTile, tileCta } = props;
  const isUnder = caption === "under";
  return (
    <Section {...props}>
      {props.children}
      <TileList
        {...listProps(props)}
        fields={isUnder ? undefined : props.fields}
        hasLink={(item) => !isUnder || !!pictureOf(item, props)}
        onPress={(item, index) => press(...onTile(item, index))}
        outside={(item, index) => (
          <>
            {isUnder && <Caption item={item} section={props} />}
            {tileCta && (
              <CtaGroup
                ctas={[{ ctaLabel: tileCta.label(item, index) }]}
                looks={[ctaLook(s.tileCta, s.tileCtaText, tileCta.held)]}
                style={!isUnder && onEdge}
                steps={() => (tileCta.steps ?? onTile)(item, index)}
              />
            )}
          </>
        )}
      >
        {(item, index) => <TilePicture item={item} index={index} section={props} />}
      </TileList>
      {props.underTiles}
    </Section>
  );
}
