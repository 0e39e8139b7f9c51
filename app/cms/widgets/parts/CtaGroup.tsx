import type { ComponentProps, ComponentType } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { themeColors } from "../../../theme/palette";
import { type AemItem, itemsIn } from "../../../utils/cms";
import { buttonPressed, open, type Page, press, type Step, track } from "../../press";
import { isNotEmptyAem, usable } from "../../sections";

export type Cta = { ctaLabel?: string; targetLink?: string };

/** The buttons of a card, which the CMS lists under other names. */
export const buttonsOf = ({ itemsButton }: AemItem): Cta[] =>
  itemsIn(itemsButton).map(({ ctaLabel, ctaLink }) => ({ ctaLabel, targetLink: usable(ctaLink) }));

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

/** The colours of a button while it is held. */
export type Held = Pick<CtaLook, "underlayColor" | "underlayTextColor">;

export const HELD = {
  dark: { underlayColor: themeColors.textBlack3, underlayTextColor: themeColors.textWhite },
  tlm: { underlayColor: themeColors.tlm_light_blue, underlayTextColor: themeColors.tlm_navy_blue },
  ql: { underlayColor: themeColors.ql_yellow, underlayTextColor: themeColors.textBlack1 },
} satisfies Record<string, Held>;

/** A button that takes other colours while it is held. Without any it fades. */
export const ctaLook = (
  style: StyleProp<ViewStyle>,
  textStyle: StyleProp<TextStyle>,
  held?: Held,
): CtaLook => (held ? { style, textStyle, ...held } : fadingCta(style, textStyle));

/** What a press on a call to action does. */
export type CtaSteps = (label: string, link?: string) => Step[];

/** Follows the link and tells nobody. */
export const justOpen: CtaSteps = (_, link) => [open(link)];

/** The numbered calls to action of an item, with or without a label. */
export const numberedCtas = (item: AemItem): Cta[] =>
  (["One", "Two", "Three"] as const).map((n) => ({
    ctaLabel: item[`ctaLabel${n}`],
    targetLink: item[`targetLink${n}`],
  }));

export type CtaGroupProps = {
  ctas: readonly Cta[];
  /** The banner with the buttons. If the engine chose it, the engine is told of a press. */
  item?: AemItem;
  /** The look of the first, the second and so on, labelled or not; the last one given is that of all further ones. */
  looks: readonly [CtaLook, ...CtaLook[]];
  /** In place of the usual button, for brands with one of their own. */
  Button?: ComponentType<{ label: string; onPress: () => void }>;
  style?: StyleProp<ViewStyle>;
  /** The title that reports name with the button, and their page when it isn't the one on show. Null: no report. */
  report?: { pfm?: string; on?: Page } | null;
  /** A button without a link does nothing and reports nothing. */
  needsLink?: boolean;
  /** All that a press does, in place of `item`, the link and `report`. */
  steps?: CtaSteps;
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
  steps,
}: CtaGroupProps) {
  const labelled = [...ctas.entries()].filter(([, { ctaLabel }]) => isNotEmptyAem(ctaLabel));
  if (labelled.length === 0) return null;
  const onPress = (label: string, link?: string) => {
    if (needsLink && !link) return;
    const reports = report === null ? [] : [buttonPressed(label, report)];
    press(...(steps?.(label, link) ?? [track(item), open(link), ...reports]));
  };
  return (
    <View pointerEvents="box-none" style={style}>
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
