/*
 * Stacks a media block, a title with optional HTML text and an optional button inside a section
 * gate, which draws nothing while the component is not to be shown. `from` decides the order: for
 * the microsite the texts come above the media, elsewhere below it. Presses on the picture and on
 * the button both run through `press`, with a step that opens a link and one that reports the
 * label.
 */
import { StyleSheet, type TextStyle, View } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { useBrandState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { H } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import type { AemComponent } from "../../../utils/cms";
import { buttonPressed, nameOf, onAnalyticsPress, open, press } from "../../press";
import { isNotEmptyAem, usable } from "../../sections";
import { subBannersStyle } from "../home/subBannersStyle";
import { BannerText } from "./BannerText";
import { HtmlpParseDisplay } from "./HtmlpParseDisplay";
import { MediaBlock } from "./MediaBlock";
import { SectionGate } from "./SectionGate";

type Props = {
  data: AemComponent & { imageHeightSize?: string };
  /** With it the picture leads where the button does, else where the first item does. */
  showCTA?: boolean;
  /** Wedding pages have tall pictures. */
  isWedding?: boolean;
  from?: string;
  textAlign?: TextStyle["textAlign"];
};

/** A picture or film with its title, text and button. */
export function MediaAndDescription({ data, showCTA, isWedding, from, textAlign }: Props) {
  const { colors, fonts } = useAppTheme();
  const { selectedApp } = useBrandState();
  const { title, titleColor, contentText, appImage, appVideoAem, targetLink, items } = data;
  // The fallback keeps this a string, since the button and the press reports of both button and
  // picture use it.
  const label = usable(data.ctaLabel) ?? "";
  const isMicrosite = from === "MicrositeProvider";
  // A film outranks the picture: `MediaBlock` then takes the picture as poster and ignores
  // `onPress`, which leaves the button as the way to the link. It also rules out the wedding size
  // below.
  const hasFilm = isNotEmptyAem(appVideoAem);
  // All three conditions must hold. The height is then 76% of `H`, for example 608 where `H` is
  // 800, and it comes last in the style list so that it overrides any height set before it.
  const isTallFilm = hasFilm && data.imageHeightSize === "small" && selectedApp === "bn";
  const s = subBannersStyle(colors);
  const { bannerTitleDV, bannerDescriptionDV, aboutUs } = mediaAndDescriptionStyle;
  // Built once and placed at one of two spots below, whose conditions are opposites, so it appears
  // exactly once. A `textAlign` from the caller wins over the default for either layout.
  const texts = (
    <>
      <BannerText
        isHeading
        color={titleColor}
        style={[bannerTitleDV, isMicrosite && microsite.title]}
      >
        {title}
      </BannerText>
      {isNotEmptyAem(contentText) && (
        <View style={[bannerDescriptionDV, isMicrosite && microsite.text]}>
          <HtmlpParseDisplay
            html={contentText}
            fontFamily={fonts.font2}
            textColor={colors.mainText}
            fontSize={isMicrosite ? 14 : 12}
            lineHeight={22}
            textAlign={textAlign ?? (isMicrosite ? "justify" : "left")}
          />
        </View>
      )}
    </>
  );
  return (
    <SectionGate of={data}>
      <View style={s.videoViewContainer}>
        {isMicrosite && texts}
        <MediaBlock
          image={appImage}
          video={appVideoAem}
          style={[
            isWedding && !hasFilm ? s.weddingImageView : s.videoView,
            isTallFilm && { height: H * 0.76 },
          ]}
          label={nameOf(data)}
          onPress={() =>
            press(open(showCTA ? targetLink : items?.[0]?.targetLink), buttonPressed(label))
          }
        />
        {!isMicrosite && texts}
        {showCTA && (
          <ButtonHighlight
            label={label}
            style={[s.aboutUsTouch, isMicrosite && microsite.button]}
            textStyle={aboutUs}
            underlayColor={themeColors.textBlack3}
            underlayTextColor={themeColors.textWhite}
            onPress={() =>
              press(onAnalyticsPress(`${label} cta`), open(targetLink), buttonPressed(label))
            }
          />
        )}
      </View>
    </SectionGate>
  );
}

const mediaAndDescriptionStyle = StyleSheet.create({
  bannerTitleDV: {
    marginTop: 22,
    marginBottom: 8,
    marginHorizontal: 20,
    fontFamily: themeFonts.kaiseitokuminRegular,
    fontSize: 18,
    lineHeight: 32,
    color: themeColors.textBlack3,
  },
  bannerDescriptionDV: { width: "85%", marginHorizontal: 20, marginBottom: 17 },
  aboutUs: {
    marginVertical: 12,
    fontFamily: themeFonts.openSansSemiBold,
    fontSize: 12,
    color: themeColors.textBlack3,
  },
});

/**
 * Each of these follows its base style in the list and so overrides it. `width: "auto"` lifts the
 * 85% limit, while values not named here stay: the text keeps its margin of 20 and gains a padding
 * of 20, 40 on each side.
 */
const microsite = StyleSheet.create({
  title: { fontFamily: themeFonts.interBold, textAlign: "center" },
  text: { width: "auto", paddingHorizontal: 20 },
  button: { marginTop: 20 },
});
