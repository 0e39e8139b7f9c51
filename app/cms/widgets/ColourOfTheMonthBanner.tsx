/*
 * Draws a banner from CMS data: an optional caption, two pictures side by side, and a coloured
 * panel with a title and buttons. Sizes are worked out from the screen metric W and fonts come
 * from the theme, so both are set inline, while what stays fixed sits in the sheet at the end.
 * SectionGate receives the whole component and wraps the rest. A press on a button runs through
 * CtaGroup, which opens its link and reports it under HOME.
 */
import { StyleSheet, View } from "react-native";
import { Picture } from "../../components/Picture";
import { useAppTheme } from "../../theme/brandTheme";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import type { AemComponent } from "../../utils/cms";
import { HOME } from "../press";
import { usable } from "../sections";
import { BannerText } from "./BannerText";
import { CtaGroup } from "./CtaGroup";
import { SectionGate } from "./SectionGate";

type Props = {
  data: AemComponent & {
    colorOfTheMonth?: string;
    /**
     * These buttons keep their link in ctaLink, while CtaGroup reads targetLink, so they are
     * mapped before they are handed over.
     */
    itemsButton?: { ctaLabel?: string; ctaLink?: string }[];
  };
};

/** A colour that is in: a large picture, a small one beside it, and a panel that leads to what comes in it. */
export function ColourOfTheMonthBanner({ data }: Props) {
  const { fonts } = useAppTheme();
  const { colorOfTheMonth, title, titleColor, bgColor, items = [], itemsButton = [] } = data;
  // Only the first two items are drawn. Either may be undefined, which the optional chaining at
  // the pictures allows for.
  const [large, small] = items;
  // Scales sizes drawn for a width of 375. There the pictures take 240 + 10 + 115 = 365; at W =
  // 750 they take 480 + 10 + 230 = 720, as the margin between them doesn't grow.
  const unit = W / 375;
  const hasCaption = !!usable(colorOfTheMonth);
  return (
    <SectionGate of={data}>
      <View style={styles.mainContainer}>
        <BannerText style={[styles.colorOfTheMonth, { fontFamily: fonts.specialfont }]}>
          {colorOfTheMonth}
        </BannerText>
        <View style={styles.container}>
          <Picture
            source={usable(large?.image)}
            style={{ width: 240 * unit, height: 240 * unit }}
          />
          <Picture
            source={usable(small?.image)}
            style={[styles.backgroundLogoImage, { width: 115 * unit, height: 137 * unit }]}
          />
        </View>
        <View
          style={[
            styles.categoriesContainer,
            // Under a caption it reaches into the pictures.
            { marginTop: hasCaption ? -22 : 23, minHeight: W * 0.64 - 20 },
            { backgroundColor: usable(bgColor) },
          ]}
        >
          <BannerText
            isHeading
            color={titleColor}
            style={[styles.titleText, { fontFamily: fonts.specialfont }]}
          >
            {title}
          </BannerText>
          <CtaGroup
            ctas={itemsButton.map(({ ctaLabel, ctaLink }) => ({ ctaLabel, targetLink: ctaLink }))}
            looks={[
              {
                style: [styles.ctaLableTextContainer, { width: 140 * unit, minHeight: 40 * unit }],
                textStyle: [styles.ctaLabel, { fontFamily: fonts.font1 }],
              },
            ]}
            style={styles.listContainer}
            report={{ on: HOME }}
          />
        </View>
      </View>
    </SectionGate>
  );
}

/**
 * With W = 375 the panel has 375 - 30 - 40 = 305 left inside its margins and padding. Two buttons
 * and their gap take 140 + 10 + 140 = 290, so a third one wraps to the next row.
 */
const styles = StyleSheet.create({
  mainContainer: { marginBottom: 37 },
  colorOfTheMonth: {
    paddingBottom: 21,
    fontSize: 14,
    lineHeight: 24,
    textAlign: "center",
    color: themeColors.bn_night_blue,
  },
  container: { flexDirection: "row" },
  backgroundLogoImage: { marginStart: 10, marginTop: 35 },
  categoriesContainer: {
    justifyContent: "center",
    marginHorizontal: 15,
    padding: 20,
    borderRadius: 10,
  },
  titleText: { fontSize: 21, lineHeight: 30, textAlign: "center" },
  listContainer: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: 10,
    marginTop: 15,
  },
  ctaLableTextContainer: {
    justifyContent: "center",
    borderRadius: 5,
    backgroundColor: themeColors.white,
  },
  ctaLabel: { fontSize: 12, color: themeColors.black },
});
