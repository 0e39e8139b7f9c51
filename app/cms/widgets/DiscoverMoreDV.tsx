/*
 * Shows a picture or film with a title, a text and one button below it, in a full or a half
 * height. The component turns its data and props into two choices, the height and the font, and
 * the sheet at the end builds the styles from them and the theme. The media and the button open
 * the same targetLink. Neither press is reported as a banner or button here, since CtaGroup gets
 * null for its report.
 */
import { type TextStyle, View } from "react-native";
import type { BrandColors, BrandFonts } from "../../theme/brands";
import { useAppTheme } from "../../theme/brandTheme";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import type { AemComponent } from "../../utils/cms";
import { open, press } from "../press";
import { usable } from "../sections";
import { BannerText } from "./BannerText";
import { CtaGroup } from "./CtaGroup";
import { MediaBlock } from "./MediaBlock";
import { SectionGate } from "./SectionGate";

type Props = {
  data: AemComponent & { height?: string };
  /**
   * Only the value \"MicrositeProvider\" matters: it fits the media whole into its box, where
   * otherwise it fills the box and may be cropped.
   */
  from?: string;
  /**
   * Replaces both theme fonts, that of the title and that of the other texts.
   */
  fontFamily?: string;
};

/** A picture or film over its title, text and button. */
export function DiscoverMoreDV({ data, from, fontFamily }: Props) {
  const { colors, fonts } = useAppTheme();
  // Any height other than \"semi\", a missing one included, gives the full size. A film keeps the
  // full height of W * 0.75 even in a half banner; only a picture gets the flat box there. With W
  // = 375 that is 281.25 for the film and 375 / 2.8, about 134, for the picture.
  const isHalf = data.height === "semi";
  const s = discoverMore(colors, fonts, isHalf, fontFamily);
  return (
    <SectionGate of={data}>
      <View style={s.containerDV}>
        <MediaBlock
          image={data.appImage}
          video={data.appVideoAem}
          style={isHalf && !usable(data.appVideoAem) ? s.overlayStyle : s.dvBannerVideoStyle}
          fit={from === "MicrositeProvider" ? "contain" : "cover"}
          autoPlay
          playsOn
          label={data.title}
          onPress={() => press(open(data.targetLink))}
        />
        <BannerText isHeading style={s.bannerTitle}>
          {data.title}
        </BannerText>
        <BannerText style={s.bannerDescription}>{data.contentText}</BannerText>
        <CtaGroup
          ctas={[data]}
          report={null}
          looks={[
            {
              style: s.aboutUsTouch,
              textStyle: s.aboutUs,
              underlayColor: themeColors.textBlack3,
            },
          ]}
        />
      </View>
    </SectionGate>
  );
}

const discoverMore = sheet(
  (colors: BrandColors, fonts: BrandFonts, isHalf: boolean, fontFamily?: string) => {
    // Shared by the three texts, which spread it first and then add their own values. The title
    // relies on that order: spread last, it would replace font1 with font2.
    const text: TextStyle = { fontFamily: fontFamily ?? fonts.font2, color: colors.mainText };
    return {
      containerDV: {
        minHeight: W * (isHalf ? 0.35 : 0.75),
        marginVertical: 20,
        backgroundColor: themeColors.white,
      },
      dvBannerVideoStyle: { height: W * 0.75, backgroundColor: themeColors.white },
      overlayStyle: { aspectRatio: 2.8, backgroundColor: colors.placeholder },
      bannerTitle: {
        ...text,
        marginTop: 20,
        marginHorizontal: 20,
        fontFamily: fontFamily ?? fonts.font1,
        fontSize: 18,
        lineHeight: 32,
      },
      bannerDescription: {
        ...text,
        marginTop: 5,
        marginHorizontal: 20,
        fontSize: 12,
        lineHeight: 22,
      },
      aboutUsTouch: {
        marginVertical: 15,
        marginHorizontal: 20,
        borderWidth: 1,
        borderColor: colors.mainText,
      },
      aboutUs: { ...text, marginVertical: 12, fontSize: 12 },
    };
  },
);
