import { StyleSheet, View } from "react-native";
import { useAppTheme } from "../../theme/brandTheme";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import type { AemComponent } from "../../utils/cms";
import { open, press } from "../press";
import { BannerText } from "./BannerText";
import { CtaGroup } from "./CtaGroup";
import { MediaBlock } from "./MediaBlock";
import { SectionGate } from "./SectionGate";

type Props = {
  data: AemComponent & { height?: string };
  from?: string;
  fontFamily?: string;
};

/** A picture or film over its title, text and button. */
export function DiscoverMoreDV({ data, from, fontFamily }: Props) {
  const { colors, fonts } = useAppTheme();
  const isLow = data.height === "semi" && !data.appVideoAem;
  const text = { fontFamily: fontFamily ?? fonts.font2, color: colors.mainText };
  return (
    <SectionGate of={data}>
      <View style={[styles.container, { minHeight: W * (isLow ? 0.35 : 0.75) }]}>
        <MediaBlock
          image={data.appImage}
          video={data.appVideoAem}
          ratio={isLow ? 2.8 : 4 / 3}
          fit={from === "MicrositeProvider" ? "contain" : "cover"}
          autoPlay
          playsOn
          label={data.title}
          onPress={() => press(open(data.targetLink))}
        />
        <BannerText
          isHeading
          style={[styles.title, text, { fontFamily: fontFamily ?? fonts.font1 }]}
        >
          {data.title}
        </BannerText>
        <BannerText style={[styles.text, text]}>{data.contentText}</BannerText>
        <CtaGroup
          ctas={[data]}
          looks={[
            {
              style: [styles.button, { borderColor: colors.mainText }],
              textStyle: [styles.label, text],
              underlayColor: themeColors.textBlack3,
            },
          ]}
        />
      </View>
    </SectionGate>
  );
}

const styles = StyleSheet.create({
  container: { marginVertical: 20, backgroundColor: themeColors.white },
  title: { marginTop: 20, marginHorizontal: 20, fontSize: 18, lineHeight: 32 },
  text: { marginTop: 5, marginHorizontal: 20, fontSize: 12, lineHeight: 22 },
  button: { marginVertical: 15, marginHorizontal: 20, borderWidth: 1 },
  label: { marginVertical: 12, fontSize: 12 },
});
