import { StyleSheet } from "react-native";
import type { AemComponent } from "../../../utils/cms";
import { usable } from "../../sections";
import { buttonGRIW, HELD_GRIW } from "../category/shapes";
import { ctaPressed, HERE } from "../category/steps";
import { CtaGroup, ctaLook } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";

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

const buttonGRIWStyles = StyleSheet.create({ container: { padding: 16, paddingTop: 5 } });
