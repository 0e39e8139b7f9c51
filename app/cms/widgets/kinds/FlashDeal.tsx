import { StyleSheet } from "react-native";
import { Picture } from "../../../components/media/Picture";
import type { AemComponent, AemItem } from "../../../utils/cms";
import { usable } from "../../sections";
import type { CounterLook } from "../home/MultipleCounter";
import { DealCountdown } from "../parts/DealCountdown";
import type { BlockSheet } from "./blockSheet";
import { TileSection } from "./TileSection";
import type { TilesProps } from "./tiles";

type DealSheet = BlockSheet<"timer" | "counter", "endIn" | "counterNumber" | "counterLabel">;
/** Size and colours of the rings, and the words before them. Null: no countdown, whatever the component says. */
export type DealCounter = (CounterLook & { label?: string }) | null;

/** What makes a `Section` a deal: it shows between its dates, and its heading counts them down. */
export const dealHead = (of: AemComponent, s: DealSheet, counter?: DealCounter) => ({
  dated: true,
  heading: of.title,
  besideHeading: counter !== null && (
    <DealCountdown
      of={of}
      size={38}
      style={s.timer}
      labelStyle={s.endIn}
      containerStyle={s.counter}
      numberTextStyle={s.counterNumber}
      labelTextStyle={s.counterLabel}
      {...counter}
    />
  ),
});

const logoOf = ({ iconImage }: AemItem) => (
  <Picture source={usable(iconImage)} style={styles.logo} />
);

/**
 * A deal on its `bgImage`, over photo cards with a logo, a `title` and a `subTitle`. It is a `TileSection`, and a row may
 * set all that one takes:
 *
 *     <FlashDeal of={data} s={dealStyles()} counter={{ activeStrokeColor: red }} onTile={dealPressed} />
 */
export const FlashDeal = ({
  counter,
  ...section
}: TilesProps & { s: DealSheet; counter?: DealCounter }) => (
  <TileSection
    {...dealHead(section.of, section.s, counter)}
    background={{ source: section.of.bgImage }}
    items={section.of.items ?? []}
    fields={["title", "subTitle"]}
    maxLines={{ title: 1 }}
    caption="shaded"
    overlay={logoOf}
    {...section}
  />
);

const styles = StyleSheet.create({
  logo: { position: "absolute", top: 10, end: 10, width: 40, height: 40, borderRadius: 20 },
});
