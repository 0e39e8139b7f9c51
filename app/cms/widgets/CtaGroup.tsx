import type { ComponentProps, ComponentType } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { ButtonHighlight } from "../../components/ButtonHighlight";
import { themeColors } from "../../theme/palette";
import type { AemItem } from "../../utils/cms";
import { buttonPressed, open, type Page, press, track } from "../press";
import { isNotEmptyAem } from "../sections";

export type Cta = { ctaLabel?: string; targetLink?: string };

/** How a call to action looks, at rest and while held. */
export type CtaLook = Pick<
  ComponentProps<typeof ButtonHighlight>,
  "style" | "textStyle" | "underlayStyle" | "underlayColor" | "underlayTextColor"
>;

/** A text that only fades while it is held. */
export const fadingCta = (
  style: StyleProp<ViewStyle>,
  textStyle: StyleProp<TextStyle>,
): CtaLook => ({
  style,
  textStyle,
  underlayColor: StyleSheet.flatten(style)?.backgroundColor ?? themeColors.fullTransparent,
  underlayStyle: { opacity: 0.7 },
  underlayTextColor: StyleSheet.flatten(textStyle)?.color,
});

/** The numbered calls to action of an item, with or without a label. */
export const numberedCtas = (item: AemItem): Cta[] =>
  (["One", "Two", "Three"] as const).map((n) => ({
    ctaLabel: item[`ctaLabel${n}`],
    targetLink: item[`targetLink${n}`],
  }));

type Props = {
  ctas: readonly Cta[];
  /** The banner that they stand on; the engine hears of a press on its own ones. */
  item?: AemItem;
  /** The look of the first, the second and so on, labelled or not; the last one given is that of all further ones. */
  looks: readonly [CtaLook, ...CtaLook[]];
  /** In place of the usual button, for brands with one of their own. */
  Button?: ComponentType<{ label: string; onPress: () => void }>;
  style?: StyleProp<ViewStyle>;
  /** The title that reports name with the button, and their page when it isn't the one on show. Null: no report. */
  report?: { pfm?: string; on?: Page } | null;
  /** A press that leads nowhere is told to nobody. */
  needsLink?: boolean;
};

/** Calls to action, one below the other unless the style says otherwise. */
export function CtaGroup({
  ctas,
  item,
  looks,
  Button = ButtonHighlight,
  style,
  report,
  needsLink = false,
}: Props) {
  const labelled = [...ctas.entries()].filter(([, { ctaLabel }]) => isNotEmptyAem(ctaLabel));
  if (labelled.length === 0) return null;
  const onPress = (label: string, link?: string) => {
    if (needsLink && !link) return;
    const reports = report === null ? [] : [buttonPressed(label, report)];
    press(track(item), open(link), ...reports);
  };
  return (
    <View style={style}>
      {labelled.map(([index, { ctaLabel = "", targetLink }]) => (
        <Button
          key={`${ctaLabel}${targetLink}`}
          label={ctaLabel}
          {...(looks[index] ?? looks.at(-1))}
          onPress={() => onPress(ctaLabel, targetLink)}
        />
      ))}
    </View>
  );
}
