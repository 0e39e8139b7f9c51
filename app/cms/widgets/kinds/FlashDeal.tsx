import { StyleSheet } from "react-native";
import { Picture } from "../../../components/media/Picture";
import type { AemItem } from "../../../utils/cms";
import { usable } from "../../sections";
import type { CounterLook } from "../home/MultipleCounter";
import { DealCountdown } from "../parts/DealCountdown";
import type { BlockSheet } from "./blockSheet";
import { TileSection, type TileSectionProps, type TileSheet } from "./TileSection";

type Props = Omit<TileSectionProps, "s"> & {
  s: TileSheet & BlockSheet<"timer" | "counter", "endIn" | "counterNumber" | "counterLabel">;
  /** Size and colours of the rings, and the words before them. Null: no countdown, whatever the component says. */
  counter?: (CounterLook & { label?: string }) | null;
};

const logoOf = ({ iconImage }: AemItem) => (
  <Picture source={usable(iconImage)} style={styles.logo} />
);

/**
 * A deal, between its dates: its `title` and countdown on its `bgImage`, over photo cards with a logo, a `title` and a
 * `subTitle`. It is a `TileSection`, and a row may set all that one takes, such as a `tile` of its own:
 *
 *     <FlashDeal of={data} s={dealStyles()} counter={{ activeStrokeColor: red }} onTile={dealPressed} />
 */
export const FlashDeal = ({ of, s, counter, ...section }: Props) => (
  <TileSection
    of={of}
    s={s}
    dated
    background={{ source: of.bgImage }}
    heading={of.title}
    besideHeading={
      counter !== null && (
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
      )
    }
    items={of.items ?? []}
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
