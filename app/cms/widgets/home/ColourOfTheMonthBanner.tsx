/*
 * Shows a caption, two pictures side by side and a coloured panel with a title and buttons. The
 * component reads everything from the CMS data, renames the button links to the shape that
 * `CtaGroup` takes, and reports presses under the home page. Sizes come from the sheet at the end,
 * which scales pictures and buttons with the page's width, while margins and font sizes stay
 * fixed.
 */
import { View } from "react-native";
import { Picture } from "../../../components/media/Picture";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { HOME } from "../../press";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { CtaGroup } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";

type Props = {
  data: AemComponent & {
    colorOfTheMonth?: string;
    /**
     * The buttons name their link `ctaLink`, while `CtaGroup` is given `targetLink`, hence the
     * mapping below.
     */
    itemsButton?: { ctaLabel?: string; ctaLink?: string }[];
  };
};

/** A colour that is in: a large picture, a small one beside it, and a panel that leads to what comes in it. */
export function ColourOfTheMonthBanner({ data }: Props) {
  const { colors, fonts } = useAppTheme();
  const s = colourOfTheMonthBanner(colors, fonts);
  // These defaults cover undefined only; a null from the CMS would pass through them.
  const { colorOfTheMonth, title, titleColor, bgColor, items = [], itemsButton = [] } = data;
  // Position decides the role: the first item is the large picture, the second the small one, and
  // further items are not shown. With fewer than two, the missing one's `Picture` is still
  // rendered, without a source, and keeps its fixed size in the style.
  const [large, small] = items;
  return (
    <SectionGate of={data}>
      <View style={s.mainContainer}>
        <BannerText style={s.colorOfTheMonth}>{colorOfTheMonth}</BannerText>
        <View style={s.container}>
          <Picture source={usable(large?.image)} style={s.backgroundImage} />
          <Picture source={usable(small?.image)} style={s.backgroundLogoImage} />
        </View>
        <View
          style={[
            s.categoriesContainer,
            { backgroundColor: usable(bgColor) },
            // Only under a caption does the panel overlap the pictures.
            !usable(colorOfTheMonth) && { marginTop: 23 },
          ]}
        >
          <BannerText isHeading color={titleColor} style={s.titleText}>
            {title}
          </BannerText>
          <CtaGroup
            ctas={itemsButton.map(({ ctaLabel, ctaLink }) => ({ ctaLabel, targetLink: ctaLink }))}
            looks={[{ style: s.ctaLableTextContainer, textStyle: s.ctaLabel }]}
            style={s.listContainer}
            report={{ on: HOME }}
          />
        </View>
      </View>
    </SectionGate>
  );
}

/**
 * The panel is pulled up by 22 over the pictures. The component's own `marginTop` of 23 comes
 * later in the style array and so replaces that when there is no caption.
 */
const colourOfTheMonthBanner = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // Equals 1 on a page 375 wide and 1.04 on one of 390, where the large picture measures 249.6.
  const unit = W / 375;
  // At a unit of 1 the pictures and the margin between them take 240 + 10 + 115 = 365 of 375
  // points. Inside the panel, margins and padding leave 305, enough for two buttons with their
  // gap, 290, but not for a third, which wraps. Making the buttons wider than about 147 would
  // leave one to a row.
  return {
    mainContainer: { marginTop: 30, marginBottom: 37 },
    colorOfTheMonth: {
      paddingBottom: 21,
      fontFamily: fonts.specialfont,
      fontSize: 14,
      lineHeight: 24,
      textAlign: "center",
      color: themeColors.bn_night_blue,
    },
    container: { flexDirection: "row" },
    backgroundImage: { width: 240 * unit, height: 240 * unit },
    backgroundLogoImage: {
      width: 115 * unit,
      height: 137 * unit,
      marginStart: 10,
      marginTop: 35,
    },
    categoriesContainer: {
      justifyContent: "center",
      minHeight: W * 0.64 - 20,
      marginTop: -22,
      marginHorizontal: 15,
      padding: 20,
      borderRadius: 10,
    },
    titleText: {
      fontFamily: fonts.specialfont,
      fontSize: 21,
      lineHeight: 30,
      textAlign: "center",
    },
    listContainer: {
      flexDirection: "row",
      flexWrap: "wrap",
      justifyContent: "center",
      gap: 10,
      marginTop: 15,
    },
    ctaLableTextContainer: {
      justifyContent: "center",
      width: 140 * unit,
      minHeight: 40 * unit,
      borderRadius: 5,
      backgroundColor: colors.white,
    },
    ctaLabel: { fontFamily: fonts.font1, fontSize: 12, color: themeColors.black },
  };
});
