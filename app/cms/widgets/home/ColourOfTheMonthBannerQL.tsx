/*
 * Stacks a title, a text, a group of answer buttons and a large picture that is a link itself. The
 * CMS items go to `CtaGroup` unchanged, so they must already carry the label and link fields it
 * reads. The picture is separate from them: it uses the section's own `appImage` and `targetLink`,
 * and its press both opens the link and reports a banner press on the home page.
 */
import { View } from "react-native";
import { AppConstants } from "../../../config/appConstants";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { bannerPressed, HOME, nameOf, open, press } from "../../press";
import { BannerText } from "../parts/BannerText";
import { CtaGroup } from "../parts/CtaGroup";
import { MediaBlock } from "../parts/MediaBlock";
import { SectionGate } from "../parts/SectionGate";

/** A question, its answers as buttons, and a large picture. */
export function ColourOfTheMonthBannerQL({ data }: { data: AemComponent }) {
  // Colours and fonts are taken from the theme on each render and passed to the sheet, so a change
  // of brand restyles the section without further code here.
  const { colors, fonts } = useAppTheme();
  const s = colourOfTheMonthBannerQL(colors, fonts);
  // The picture is reported with index 0 because it is the only one in its section, and with the
  // same `nameOf(data)` that labels it, so the two names can't drift apart. `?? []` also covers
  // null, so a section without items still shows its texts and picture.
  return (
    <SectionGate of={data}>
      <View style={s.mainContainer}>
        <BannerText isHeading color={data.titleColor} style={s.titleText}>
          {data.title}
        </BannerText>
        <BannerText style={s.contentText}>{data.contentText}</BannerText>
        <CtaGroup
          ctas={data.items ?? []}
          looks={[
            {
              style: s.ctaLableTextContainer,
              textStyle: s.ctaLabel,
              underlayColor: themeColors.ql_orange_dark,
            },
          ]}
          style={s.listContainer}
          report={{ on: HOME }}
        />
        <MediaBlock
          image={data.appImage}
          style={s.backgroundImage}
          label={nameOf(data)}
          onPress={() =>
            press(
              open(data.targetLink),
              bannerPressed({
                name: nameOf(data),
                widget: AppConstants.CHILD_CONTAINER_BANNER,
                index: 0,
                on: HOME,
              }),
            )
          }
        />
      </View>
    </SectionGate>
  );
}

/**
 * A button is W / 2 - 35 wide and has margins of 10 at both sides: on a page 390 wide that is 160,
 * or 180 with margins. Two take 360 and fit, a third wraps. The width subtracts 35 to make room
 * for those margins, so change the two together. The picture's height also follows the page's
 * width, 1.15 times it, which is 448.5 there.
 */
const colourOfTheMonthBannerQL = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  mainContainer: { alignItems: "center", marginVertical: 20 },
  titleText: {
    marginBottom: 15,
    fontFamily: fonts.font1,
    fontSize: 21,
    lineHeight: 28,
    textAlign: "center",
    color: themeColors.black,
  },
  contentText: {
    marginHorizontal: 45,
    fontFamily: fonts.font3,
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: themeColors.textBlack3,
  },
  listContainer: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  ctaLableTextContainer: {
    width: W / 2 - 35,
    marginVertical: 15,
    marginHorizontal: 10,
    padding: 15,
    borderRadius: 8,
    backgroundColor: colors.selected,
  },
  // White can't be read on every brand's colour.
  ctaLabel: { fontFamily: fonts.font1, fontSize: 16, color: colors.toolbar_counter_text },
  backgroundImage: { height: W * 1.15, backgroundColor: colors.productImageBackground },
}));
