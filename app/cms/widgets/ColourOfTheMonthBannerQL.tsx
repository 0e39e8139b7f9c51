/*
 * Stacks a title, a text, a wrapping group of buttons and one large picture, all filled from a
 * single CMS component. The buttons are the component's items, which already have the shape that
 * CtaGroup reads. The picture has a link of its own and reports its press as a banner, whereas the
 * buttons are reported by CtaGroup; both name HOME as their page.
 */
import { StyleSheet, View } from "react-native";
import { AppConstants } from "../../config/appConstants";
import type { BrandColors } from "../../theme/brands";
import { useAppTheme } from "../../theme/brandTheme";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import type { AemComponent } from "../../utils/cms";
import { bannerPressed, HOME, nameOf, open, press } from "../press";
import { BannerText } from "./BannerText";
import { CtaGroup } from "./CtaGroup";
import { MediaBlock } from "./MediaBlock";
import { SectionGate } from "./SectionGate";

/** A question, its answers as buttons, and a large picture. */
export function ColourOfTheMonthBannerQL({ data }: { data: AemComponent }) {
  const { colors, fonts } = useAppTheme();
  // Holds just the style that needs the brand's colours. The fixed ones are in the sheet at the
  // end, and fonts are added inline.
  const own = colourOfTheMonthBannerQL(colors);
  return (
    <SectionGate of={data}>
      <View style={styles.container}>
        <BannerText
          isHeading
          color={data.titleColor}
          style={[styles.title, { fontFamily: fonts.font1 }]}
        >
          {data.title}
        </BannerText>
        <BannerText style={[styles.text, { fontFamily: fonts.font2 }]}>
          {data.contentText}
        </BannerText>
        <CtaGroup
          ctas={data.items ?? []}
          looks={[
            {
              style: own.button,
              textStyle: [
                styles.label,
                { fontFamily: fonts.font1, color: colors.toolbar_counter_text },
              ],
              underlayColor: themeColors.ql_orange_dark,
            },
          ]}
          style={styles.grid}
          report={{ on: HOME }}
        />
        <MediaBlock
          image={data.appImage}
          ratio={1 / 1.15}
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
 * Two buttons fit in a row: with W = 375 each is 152.5 wide, or 172.5 with its side margins, so
 * two take 345 and a third wraps. A wider button or margin may use up the 30 that are left and put
 * each answer on a row of its own. The padding lies within the width, so it narrows the label and
 * not the row.
 */
const colourOfTheMonthBannerQL = sheet((colors: BrandColors) => ({
  button: {
    width: W / 2 - 35,
    marginVertical: 15,
    marginHorizontal: 10,
    padding: 15,
    borderRadius: 8,
    backgroundColor: colors.selected,
  },
}));

/**
 * The label has no font or colour here, because both come from the theme where the buttons are
 * drawn.
 */
const styles = StyleSheet.create({
  container: { alignItems: "center", marginTop: 20, marginBottom: 20 },
  title: {
    marginBottom: 15,
    fontSize: 21,
    lineHeight: 28,
    textAlign: "center",
    color: themeColors.black,
  },
  text: {
    marginHorizontal: 45,
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
    color: themeColors.textBlack3,
  },
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  label: { fontSize: 16 },
});
