/*
 * Draws the buttons, chips, picture tiles and arrows that the form pages are put together from.
 * The controls don't keep the choice themselves: the parent passes the current value in and hears
 * of a tap through a callback, so the mark moves when the parent renders with a new value. A chip
 * row does keep the place of each chip as it is laid out, and scrolls by it. A tile row leaves
 * scrolling to whoever holds its ref.
 */
import { type Ref, useEffect, useRef, useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { Touch } from "../buttons/Touch";
import { Gradient } from "../media/Gradient";
import { Icon } from "../media/Icon";
import { Picture } from "../media/Picture";
import { Label } from "../texts/Label";
import { type Option, thumbUri } from "./state/service";
import { GRADIENT, vtrStyles } from "./styles";
import { vtrConfig } from "./vtrConfig";

const { primary_color, secondary_color, orange, white } = vtrConfig;

type ButtonProps = {
  title: string;
  onPress: () => void;
  isOutlined?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The disabled flag stays among the props spread onto Touch and is also read from there to dim the
 * button. The caller's style comes last in the list, so it wins over the height of 44 and the
 * least width of 120.
 */
export const Button = ({ title, isOutlined, style, ...touch }: ButtonProps) => (
  <Touch {...touch} style={[styles.button, touch.disabled && styles.disabled, style]}>
    <Gradient
      colors={isOutlined ? white : GRADIENT}
      angle={90}
      style={[styles.buttonFace, isOutlined && styles.outlined]}
    >
      <Label style={[vtrStyles.action, !isOutlined && vtrStyles.onDark]}>{title}</Label>
    </Gradient>
  </Touch>
);

export const Link = ({ title, onPress }: Pick<ButtonProps, "title" | "onPress">) => (
  <Touch onPress={onPress} hitSlop={12}>
    <Text style={vtrStyles.action}>{title}</Text>
  </Touch>
);

/**
 * A text becomes both label and value, so "34" gives { label: "34", value: "34" }. The texts have
 * to differ from one another where they end up in a ChipRow, which uses the value as its key.
 */
export const choicesOf = (values: readonly string[]) =>
  values.map((value) => ({ label: value, value }));

type ChipProps = {
  label: string;
  isChosen: boolean;
  onPress: () => void;
  isOnDark?: boolean;
  disabled?: boolean;
  width?: number;
};

export function Chip({ label, isChosen, isOnDark, width, ...touch }: ChipProps) {
  const [usual, chosen] = isOnDark ? [white, orange] : [secondary_color, primary_color];
  return (
    <Touch
      {...touch}
      role="radio"
      aria-checked={isChosen}
      style={[
        styles.chip,
        { width, borderColor: isChosen ? chosen : usual },
        touch.disabled && styles.disabled,
      ]}
    >
      <Label style={[vtrStyles.label, isOnDark && vtrStyles.onDark, isChosen && { color: chosen }]}>
        {label}
      </Label>
    </Touch>
  );
}

export const GAP = 10;
/**
 * The padding before the first item of a row. Scrolling to a chip takes it off again, so both must
 * use this one value.
 */
export const EDGE = 16;

type ChipRowProps = Pick<ChipProps, "isOnDark" | "width"> & {
  title: string;
  choices: readonly { label: string; value: string }[];
  value: string;
  onChange: (value: string) => void;
  /** The chip to scroll to; the chosen one when left out. */
  position?: number;
  onScroll?: (offset: number) => void;
};

export function ChipRow({
  title,
  choices,
  value,
  onChange,
  position,
  onScroll,
  ...look
}: ChipRowProps) {
  const row = useRef<ScrollView>(null);
  // The left edge of each chip by its index. Chips report their layouts one by one, so each adds
  // to the latest record through an updater; spreading a captured record could drop the others.
  const [starts, setStarts] = useState<Record<number, number>>({});
  // The chosen chip keeps its smaller neighbours in view.
  const start = starts[position ?? choices.findIndex((it) => it.value === value) - 2] ?? EDGE;
  // With the sixth chip chosen, 5 - 2 = 3, and a fourth chip that starts at 180 scrolls the row to
  // 180 - 16 = 164. For the first two chips, for a value that isn't among the choices and before
  // the layout is known, start falls back to EDGE and the row goes to 0. A position that is passed
  // in is used as it is, without the 2 taken off.
  useEffect(() => {
    row.current?.scrollTo({ x: start - EDGE });
  }, [start]);
  return (
    <ScrollView
      ref={row}
      horizontal
      role="radiogroup"
      aria-label={title}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => onScroll?.(nativeEvent.contentOffset.x)}
      contentContainerStyle={styles.row}
    >
      {choices.map((choice, at) => (
        <View
          key={choice.value}
          onLayout={({ nativeEvent: { layout } }) =>
            setStarts((all) => ({ ...all, [at]: layout.x }))
          }
        >
          <Chip
            {...look}
            label={choice.label}
            isChosen={choice.value === value}
            onPress={() => onChange(choice.value)}
          />
        </View>
      ))}
    </ScrollView>
  );
}

type TileRowProps = {
  ref?: Ref<ScrollView>;
  title: string;
  options?: Option[];
  value: string;
  onChange: (id: string) => void;
  /** Four in a line, as many lines as it takes. */
  isGrid?: boolean;
};

export function TileRow({ ref, title, options = [], value, onChange, isGrid }: TileRowProps) {
  // Options that are left out and an empty list look the same here. The ref is not attached in
  // this case, nor is it for a grid.
  if (options.length === 0) {
    return <Text style={[vtrStyles.text, styles.none]}>Nothing to choose from right now.</Text>;
  }
  // A tile has no text of its own, so its label is made of title and place, such as "Hair Style
  // 1".
  const tiles = options.map((option, at) => {
    const isChosen = option.id === value;
    return (
      <Touch
        key={option.id}
        role="radio"
        label={`${title} ${at + 1}`}
        aria-checked={isChosen}
        onPress={() => onChange(option.id)}
        style={[styles.tile, isGrid && styles.quarter, isChosen && styles.chosen]}
      >
        <Picture source={thumbUri(option)} style={vtrStyles.fill} />
        <View style={[styles.tick, isChosen && styles.ticked]}>
          <Icon name="IC_TICK" size={12} color={isChosen ? white : secondary_color} />
        </View>
      </Touch>
    );
  });
  const group = { role: "radiogroup", "aria-label": title } as const;
  // Four tiles of 22.5% take 90% of the line, and what is left has to hold three gaps of 10, or
  // the fourth tile wraps.
  return isGrid ? (
    <View {...group} style={[styles.row, styles.grid]}>
      {tiles}
    </View>
  ) : (
    <ScrollView
      {...group}
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {tiles}
    </ScrollView>
  );
}

type ArrowsProps = {
  /** Left out where there is nothing more to see. */
  onBack?: () => void;
  onNext?: () => void;
  /**
   * Picked by whether a handler was given, which also decides if the arrow is disabled.
   */
  colors: [enabled: string, disabled: string];
};

/** Scroll the row above them. */
export const Arrows = ({ onBack, onNext, colors }: ArrowsProps) => (
  <View style={[vtrStyles.row, vtrStyles.centred]}>
    {(
      [
        ["Previous", "IC_BACK", onBack],
        ["Next", "IC_FORWARD", onNext],
      ] as const
    ).map(([label, icon, onPress]) => (
      <Touch key={label} label={label} disabled={!onPress} onPress={onPress} style={styles.arrow}>
        <Icon name={icon} color={colors[onPress ? 0 : 1]} />
      </Touch>
    ))}
  </View>
);

/**
 * Round ends need a radius of half the height: 22 for 44, and 9 for the tick's 18.
 */
const styles = StyleSheet.create({
  button: { height: 44, minWidth: 120 },
  buttonFace: { ...vtrStyles.centred, flex: 1, paddingHorizontal: 16, borderRadius: 22 },
  outlined: { borderWidth: 1, borderColor: primary_color },
  disabled: { opacity: 0.4 },
  row: { flexDirection: "row", gap: GAP, paddingHorizontal: EDGE },
  grid: { flexWrap: "wrap" },
  chip: {
    ...vtrStyles.centred,
    minWidth: 44,
    height: 44,
    paddingHorizontal: 11,
    borderWidth: 1.5,
    borderRadius: 22,
  },
  tile: {
    width: 63,
    aspectRatio: 1,
    overflow: "hidden",
    borderWidth: 2,
    borderColor: secondary_color,
    borderRadius: 6,
    backgroundColor: white,
  },
  quarter: { width: "22.5%" },
  chosen: { borderColor: primary_color },
  tick: {
    ...vtrStyles.centred,
    position: "absolute",
    top: 3,
    start: 3,
    width: 18,
    height: 18,
    borderWidth: 1,
    borderColor: secondary_color,
    borderRadius: 9,
    backgroundColor: white,
  },
  ticked: { borderColor: primary_color, backgroundColor: primary_color },
  none: { paddingHorizontal: EDGE, paddingVertical: 28, color: vtrConfig.text_color_4 },
  arrow: { ...vtrStyles.centred, width: 70, height: 44 },
});
