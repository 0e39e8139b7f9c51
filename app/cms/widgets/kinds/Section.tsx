import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Picture, type PictureFit } from "../../../components/media/Picture";
import { themeColors } from "../../../theme/palette";
import type { AemComponent } from "../../../utils/cms";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { type Cta, CtaGroup, type CtaSteps, ctaLook, type Held, justOpen } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";
import type { BlockSheet } from "./blockSheet";

export type SectionSheet = BlockSheet<"container" | "head" | "cta", "heading" | "text" | "ctaText">;

export type SectionProps = {
  of: AemComponent;
  s: SectionSheet;
  /** Only between the component's dates. */
  dated?: boolean;
  /** A picture behind all of it. */
  background?: { source?: string; fit?: PictureFit };
  /** A text, or something drawn in its place. */
  heading?: ReactNode;
  /** Follows it in the `head`, such as a countdown. */
  besideHeading?: ReactNode;
  text?: string;
  children?: ReactNode;
  /** Left out, the component's `ctaLabel` and `targetLink`. */
  cta?: Cta;
  /** Left out, the button fades while it is held. */
  held?: Held;
  /** Left out, the button follows its link and reports nothing. */
  onCta?: CtaSteps;
};

/** A heading and a text over anything, and where the sheet has `ctaText` a button under it. */
export function Section({ of, s, dated, background, heading, cta = of, ...props }: SectionProps) {
  return (
    <SectionGate of={of} dated={dated}>
      <Picture
        source={usable(background?.source)}
        fit={background?.fit}
        style={[styles.clear, s.container]}
      >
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
        {s.ctaText && (
          <CtaGroup
            ctas={[cta]}
            looks={[ctaLook(s.cta, s.ctaText, props.held)]}
            steps={props.onCta ?? justOpen}
          />
        )}
      </Picture>
    </SectionGate>
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: themeColors.fullTransparent } });
