import { StyleSheet, View } from "react-native";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { type AemComponent, checkValidity } from "../../../utils/cms";
import { HOME } from "../../press";
import { BannerText } from "../BannerText";
import { CtaGroup } from "../CtaGroup";
import { SectionGate } from "../SectionGate";
import { KlvBannerButton } from "./KlvBannerButton";

type Props = { componentData?: AemComponent };

/** Kelvo's red block with a loud headline: the first item of those that run now. */
export function HomeIvtSectionKLV({ componentData = {} }: Props) {
  const item = componentData.data?.find(({ startDate, endDate }) =>
    checkValidity(startDate, endDate),
  );
  if (!item) return null;
  return (
    <SectionGate of={componentData}>
      <View style={styles.container}>
        <BannerText isHeading style={styles.title}>
          {item.title}
        </BannerText>
        <BannerText style={styles.text}>{item.contentText}</BannerText>
        <CtaGroup
          ctas={item.items ?? []}
          looks={[{}]}
          Button={KlvBannerButton}
          report={{ on: HOME }}
          style={styles.ctas}
        />
      </View>
    </SectionGate>
  );
}

const styles = StyleSheet.create({
  container: { paddingVertical: 40, paddingHorizontal: 20, backgroundColor: themeColors.klv_red },
  title: {
    fontFamily: themeFonts.neue_plak_compressed_extrablack,
    fontSize: 80,
    lineHeight: 80,
    textAlign: "center",
    color: themeColors.white,
  },
  text: {
    marginTop: 10,
    fontFamily: themeFonts.neue_plak_light,
    fontSize: 12,
    lineHeight: 22,
    textAlign: "center",
    color: themeColors.white,
  },
  ctas: { alignItems: "center", gap: 20, marginTop: 30 },
});
