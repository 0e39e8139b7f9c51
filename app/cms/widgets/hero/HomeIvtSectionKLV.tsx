/*
 * Draws one block from the component's data: a heading, a text and a row of buttons, all taken
 * from the one item whose dates pass the check.
 */
import { View } from "react-native";
import { type AemComponent, checkValidity } from "../../../utils/cms";
import { HOME } from "../../press";
import { BannerText } from "../parts/BannerText";
import { CtaGroup } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";
import { KlvBannerButton } from "./KlvBannerButton";
import { ivtSectionKlv } from "./slideStyles";

type Props = { componentData?: AemComponent };

/** Kelvo's red block with a loud headline: the first item of those that run now. */
export function HomeIvtSectionKLV({ componentData = {} }: Props) {
  // `find` stops at its first match, so where date ranges overlap the order of `data` decides.
  const item = componentData.data?.find(({ startDate, endDate }) =>
    checkValidity(startDate, endDate),
  );
  // Missing data and no valid item both end here, before the gate is rendered.
  if (!item) return null;
  const styles = ivtSectionKlv();
  return (
    <SectionGate of={componentData}>
      <View style={styles.containerKLV}>
        <BannerText isHeading style={styles.bannerTitle}>
          {item.title}
        </BannerText>
        <BannerText style={styles.bannerDescription}>{item.contentText}</BannerText>
        <CtaGroup
          ctas={item.items ?? []}
          looks={[{}]}
          Button={KlvBannerButton}
          needsLink
          report={{ on: HOME }}
          style={styles.ivButtonContainer}
        />
      </View>
    </SectionGate>
  );
}
