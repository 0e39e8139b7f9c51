/*
 * Lists wide pictures under a heading, each with its title laid over it. Cards without a picture
 * are left out, but the others keep their place from the CMS list, which goes into the press
 * report. A press opens the card's link and reports it under the page given in `on`, the home page
 * by default.
 */
import { type TextStyle, View } from "react-native";
import { AppConstants } from "../../../config/appConstants";
import type { BrandColors } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { bannerPressed, HOME, nameOf, open, type Page, press } from "../../press";
import { isNotEmptyAem } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { MediaBlock } from "../parts/MediaBlock";
import { SectionGate } from "../parts/SectionGate";

type Props = {
  data: AemComponent;
  icid?: string;
  /** Over the usual one. */
  titleStyle?: TextStyle;
  /** The page that reports name. */
  on?: Page;
};

/** Wide pictures below each other, each with its title and link. */
export function FixedCategoryCard({ data, icid, titleStyle, on = HOME }: Props) {
  const s = fixedCategoryCard(useAppTheme().colors);
  // The index is fixed before the filter below. With cards A, B and C where A has no picture, B
  // reports 1 and C reports 2, as in the CMS list, not 0 and 1.
  const cards = (data.data ?? []).map((card, index) => ({ card, index }));
  // After this each card has an image, which the list below also uses as its key, so two cards
  // with the same picture would share one.
  const pictured = cards.filter(({ card }) => isNotEmptyAem(card.appImage));
  return (
    <SectionGate of={data}>
      <View style={s.mainContainer}>
        <BannerText isHeading style={s.headerText}>
          {data.sectionHeader}
        </BannerText>
        {pictured.map(({ card, index }) => (
          <MediaBlock
            key={card.appImage}
            image={card.appImage}
            isShaded
            style={s.bgImage}
            label={nameOf(card)}
            onPress={() =>
              press(
                open(card.targetLink),
                bannerPressed({
                  name: nameOf(card),
                  widget: AppConstants.CHILD_CONTAINER_BANNER,
                  index,
                  icid,
                  on,
                }),
              )
            }
          >
            <BannerText style={[s.titleText, titleStyle]}>{card.title}</BannerText>
          </MediaBlock>
        ))}
      </View>
    </SectionGate>
  );
}

/**
 * `bgImage` and `titleText` both use W * 0.512 and must change together: the title starts 55
 * points above the picture's foot. On a page 390 wide the picture is 199.7 high and the title
 * begins at 144.7. `start` and `end` of 0 stretch the title over the full width, without which
 * centring would have no effect. Margins don't collapse here, so 2.7 on each side leaves 5.4
 * between pictures.
 */
const fixedCategoryCard = sheet((colors: BrandColors) => ({
  mainContainer: { marginTop: 40, marginBottom: 20 },
  headerText: {
    marginBottom: 30,
    fontFamily: themeFonts.cabin_bold,
    fontSize: 23,
    textAlign: "center",
    color: colors.mainText,
  },
  bgImage: { height: W * 0.512, marginVertical: 2.7 },
  titleText: {
    position: "absolute",
    start: 0,
    end: 0,
    top: W * 0.512 - 55,
    fontFamily: themeFonts.interBold,
    fontSize: 28,
    textAlign: "center",
    color: themeColors.white,
  },
}));
