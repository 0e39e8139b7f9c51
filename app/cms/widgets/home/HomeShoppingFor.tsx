/*
 * Shows a picture or film in a rounded frame, with a title and a grid of choices laid over it. The
 * entries of itemsApp become tiles that carry a title and their original position, and the grid
 * appears if isFrom names the home page. Overlay and media cover the same area, so the
 * pointerEvents in the styles decide which of them a press reaches. A press on the media opens the
 * section's link, a press on a tile that tile's own, and both report a banner press.
 */
import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { themeFonts } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { bannerPressed, HOME, nameOf, open, press } from "../../press";
import { isNotEmptyAem } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { MediaBlock } from "../parts/MediaBlock";
import { SectionGate } from "../parts/SectionGate";
import { withTails } from "../parts/shapes";
import { TileList } from "../parts/TileList";

type Props = {
  /**
   * Label and link are both optional: an entry without a label gets no tile, while one without a
   * link still does.
   */
  data: AemComponent & { itemsApp?: { ctaLabel?: string; targetLink?: string }[] };
  /** Which page it stands on: only the home page offers the choices. */
  isFrom: string;
};

/** "I'm shopping for …": a round-cornered picture or film with the answers on it. */
export function HomeShoppingFor({ data, isFrom }: Props) {
  const { title, appImage, appVideoAem, targetLink, itemsApp = [] } = data;
  const s = shoppingForStyle();
  // The index is set before the filter, so a press reports the place in the CMS list. If the
  // second of three entries is filtered out, the tiles left carry 0 and 2, not 0 and 1. The label
  // is copied to title, which the tile's text and its report read.
  const choices = itemsApp
    .map((choice, index) => ({ ...choice, title: choice.ctaLabel, index }))
    .filter(({ ctaLabel }) => isNotEmptyAem(ctaLabel));
  // The content container comes after the media, so it is painted on top. A caller has to pass the
  // very string UIStrings.HOMEPAGE to get the choices; with another value the media and the title
  // stand alone.
  return (
    <SectionGate of={data}>
      <View style={s.containerKLV}>
        <MediaBlock
          image={appImage}
          video={appVideoAem}
          isDimmed
          style={s.bannerVideoStyle}
          label={nameOf(data)}
          onPress={() =>
            press(open(targetLink), bannerPressed({ name: nameOf(data), index: 1, on: HOME }))
          }
        />
        <View style={s.contentContainer}>
          <View style={s.title}>
            <BannerText isHeading style={s.bannerTitle}>
              {title}
            </BannerText>
          </View>
          {isFrom === UIStrings.HOMEPAGE && (
            <TileList
              items={choices}
              layout="grid"
              style={s.listContainer}
              tileStyle={s.itemContainer}
              onPress={({ title: name, targetLink: link, index }) =>
                press(open(link), bannerPressed({ name: name?.trim(), index }))
              }
            >
              {({ title: label }) => <Text style={s.textItem}>{label?.trim()}</Text>}
            </TileList>
          )}
        </View>
      </View>
    </SectionGate>
  );
}

/**
 * The height is 65% of the width left between the side margins of 20. For a W of 390 that is 350 *
 * 0.65 = 227.5.
 */
const shoppingForStyle = sheet(() => {
  const height = (W - 40) * 0.65;
  // The content container covers the whole media, and box-none makes it take no touches itself
  // while its tiles still do. The list has the same setting, so the gaps between tiles also let
  // presses through to the media. With the default value the overlay would swallow them.
  return {
    containerKLV: {
      marginHorizontal: 20,
      marginVertical: 10,
      borderRadius: 25,
      overflow: "hidden",
      backgroundColor: themeColors.white,
    },
    bannerVideoStyle: { height, borderRadius: 20 },
    contentContainer: {
      ...StyleSheet.absoluteFill,
      justifyContent: "center",
      pointerEvents: "box-none",
    },
    // Presses go through the title to the picture's link, or to the film's play button.
    title: { pointerEvents: "none" },
    bannerTitle: {
      fontFamily: themeFonts.neue_plak_compressed_extrablack,
      fontSize: 40,
      lineHeight: 40,
      ...withTails,
      textAlign: "center",
      color: themeColors.white,
    },
    listContainer: { marginTop: 15, pointerEvents: "box-none" },
    itemContainer: { alignItems: "center", paddingVertical: 15, paddingHorizontal: 5 },
    textItem: {
      fontFamily: themeFonts.neue_plak_regular,
      fontSize: 14,
      textAlign: "center",
      textDecorationLine: "underline",
      color: themeColors.white,
    },
  };
});
