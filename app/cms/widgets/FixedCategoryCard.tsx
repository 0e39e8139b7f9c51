/*
 * Lists wide pictures under a common heading, each with its title laid over it. Entries without a
 * picture are dropped before anything is drawn, and the rest become MediaBlocks. A press opens the
 * card's link and reports it as a banner of HOME, along with the icid that was passed in.
 */
import { StyleSheet, View } from "react-native";
import { AppConstants } from "../../config/appConstants";
import { useAppTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import type { AemComponent } from "../../utils/cms";
import { bannerPressed, HOME, nameOf, open, press } from "../press";
import { isNotEmptyAem } from "../sections";
import { BannerText } from "./BannerText";
import { MediaBlock } from "./MediaBlock";
import { SectionGate } from "./SectionGate";

type Props = { data: AemComponent; icid?: string };

/** Wide pictures below each other, each with its title and link. */
export function FixedCategoryCard({ data, icid }: Props) {
  const { colors } = useAppTheme();
  // The index reported on a press counts the cards that are left: if the second of three has no
  // picture, the third reports 1, not 2. The picture also serves as the React key, so cards need
  // different ones.
  const cards = (data.data ?? []).filter(({ appImage }) => isNotEmptyAem(appImage));
  return (
    <SectionGate of={data}>
      <View style={styles.mainContainer}>
        <BannerText isHeading style={[styles.headerText, { color: colors.mainText }]}>
          {data.sectionHeader}
        </BannerText>
        {cards.map((card, index) => (
          <MediaBlock
            key={card.appImage}
            image={card.appImage}
            ratio={1 / 0.512}
            isShaded
            style={styles.container}
            label={nameOf(card)}
            onPress={() =>
              press(
                open(card.targetLink),
                bannerPressed({
                  name: nameOf(card),
                  widget: AppConstants.CHILD_CONTAINER_BANNER,
                  index,
                  icid,
                  on: HOME,
                }),
              )
            }
          >
            <BannerText style={styles.titleText}>{card.title}</BannerText>
          </MediaBlock>
        ))}
      </View>
    </SectionGate>
  );
}

/**
 * The title is taken out of the layout and stretched from start to end, which lets it centre over
 * the picture without adding height. Margins don't collapse in React Native, so two cards stand
 * 5.4 apart.
 */
const styles = StyleSheet.create({
  mainContainer: { marginTop: 40 },
  headerText: {
    marginBottom: 30,
    fontFamily: themeFonts.cabin_bold,
    fontSize: 23,
    textAlign: "center",
  },
  container: { marginVertical: 2.7 },
  titleText: {
    position: "absolute",
    start: 0,
    end: 0,
    bottom: 20,
    fontFamily: themeFonts.interBold,
    fontSize: 28,
    textAlign: "center",
    color: themeColors.white,
  },
});
