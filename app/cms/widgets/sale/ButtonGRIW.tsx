/*
 * Shows a single CMS button inside a `SectionGate`, with its label and link passed through
 * `usable` and the shared GRIW button look.
 */
import { StyleSheet } from "react-native";
import type { AemComponent } from "../../../utils/cms";
import { usable } from "../../sections";
import { CtaGroup, ctaLook } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";
import { buttonGRIW, HELD_GRIW } from "../parts/shapes";
import { ctaPressed, HERE } from "../parts/steps";

export const ButtonGRIW = ({ componentData: of }: { componentData: AemComponent }) => (
  <SectionGate of={of}>
    <CtaGroup
      ctas={[{ ctaLabel: usable(of.text), targetLink: usable(of.link) }]}
      looks={[ctaLook(buttonGRIW.cta, buttonGRIW.ctaText, HELD_GRIW)]}
      style={buttonGRIWStyles.container}
      steps={ctaPressed(HERE)}
    />
  </SectionGate>
);

/**
 * `paddingTop` wins over `padding` on its edge: 5 above, 16 on the other three.
 */
const buttonGRIWStyles = StyleSheet.create({ container: { padding: 16, paddingTop: 5 } });
