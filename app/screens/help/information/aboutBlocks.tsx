/*
 * Builds the blocks of a page about the company and its brands: a picture with a title on it, a
 * picture with a story beneath, a statement in words, and tiles that lead to the brands.
 * `AboutUsProvider` ties each block to a kind of CMS component. The first three only show what the
 * editors wrote, passing titles and texts through `usable`. The tiles also look up the app's own
 * list of brands, and a press on one can switch the brand before it opens the home screen.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import { AemConstants } from "../../../cms/aemConstants";
import type { Builder, PageTable } from "../../../cms/pageProvider";
import { usable } from "../../../cms/sections";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import type { BrandKey } from "../../../config/brandKeys";
import { openHomeScreen } from "../../../navigation/openers";
import { switchBrand } from "../../../navigation/switchBrand";
import { useConfigState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import type { AemItem } from "../../../utils/cms";
import { helpStyles } from "../styles";

/**
 * Without a usable picture the whole block is left out, its title too, since the title lies on the
 * picture.
 */
const AboutTopBottomIVT: Builder = ({ component: { appImage, title, titleColor } }) =>
  usable(appImage) && (
    <Picture source={appImage} priority="high" style={styles.tall}>
      <View style={helpStyles.shade}>
        <Text
          role="heading"
          style={[helpStyles.bannerTitle, { color: usable(titleColor) ?? themeColors.white }]}
        >
          {usable(title)}
        </Text>
      </View>
    </Picture>
  );

/**
 * Title and text are judged separately, so a story may have one without the other, and neither
 * depends on the picture. Any `imageHeightSize` but "medium", a missing one included, gives the
 * tall picture.
 */
const AboutLeftRightIVT: Builder = ({ component }) => {
  const { appImage, imageHeightSize, title, titleColor, contentText } = component;
  // One color for both the title and the text, although its name speaks of the title. It falls
  // back to black, not to white as on the picture above.
  const ink = { color: usable(titleColor) ?? themeColors.black };
  return (
    <View style={styles.story}>
      <Picture
        source={usable(appImage)}
        style={imageHeightSize === "medium" ? styles.medium : styles.tall}
      />
      {usable(title) && (
        <Text role="heading" style={[helpStyles.heading, styles.title, ink]}>
          {title}
        </Text>
      )}
      {usable(contentText) && (
        <Text style={[helpStyles.text, helpStyles.inset, styles.text, ink]}>{contentText}</Text>
      )}
    </View>
  );
};

/**
 * Takes no color from the editors: the title keeps that of the heading style and the text is gray.
 */
const AboutTitleText: Builder = ({ component: { title, contentText } }) => (
  <View style={styles.statement}>
    {usable(title) && (
      <Text role="heading" style={[helpStyles.heading, styles.title]}>
        {title}
      </Text>
    )}
    {usable(contentText) && (
      <Text style={[helpStyles.text, styles.text, styles.quiet]}>{contentText}</Text>
    )}
  </View>
);

/**
 * The picture comes from the page, the name from the app's configuration. The two are joined by
 * comparing the tile's link with `about_us_key` exactly, so a difference in capitals already finds
 * no brand.
 */
function BrandTile({ tile }: { tile: AemItem }) {
  const navigation = useNavigation();
  const brand = useConfigState().BrandConfigList.find(
    ({ about_us_key }) => about_us_key === tile.aboutUsAppTargetLink,
  );
  // The switch comes first, so that the home screen is opened after the brand is chosen. A tile
  // whose brand is not found still shows its picture, without a name, and a press opens the home
  // screen with the brand left as it was.
  const open = () => {
    if (brand) switchBrand(brand.brandKey as BrandKey);
    openHomeScreen(navigation);
  };
  return (
    <Touch role="link" label={brand?.brandTitle} onPress={open} style={styles.tile}>
      <Picture source={tile.appImage} style={helpStyles.fill}>
        <View style={helpStyles.shade}>
          <Text style={helpStyles.bannerTitle}>{brand?.brandTitle}</Text>
        </View>
      </Picture>
    </Touch>
  );
}

/**
 * `data` need not be a list, and anything else leaves the container empty. Tiles are keyed by
 * their picture, so each needs a picture of its own.
 */
const AboutBrands: Builder = ({ component: { data } }) => (
  <View style={styles.brands}>
    {Array.isArray(data) && data.map((tile) => <BrandTile key={tile.appImage} tile={tile} />)}
  </View>
);

/**
 * A new block needs a builder above and an entry here, under the kind of component that it draws.
 */
export const AboutUsProvider: PageTable = {
  [AemConstants.AEM_TOP_BOTTOM_IMAGE]: AboutTopBottomIVT,
  [AemConstants.AEM_LEFT_RIGHT_IMAGE]: AboutLeftRightIVT,
  [AemConstants.AEM_TITLE_TEXT]: AboutTitleText,
  [AemConstants.AEM_CHILD_CONTAINER]: AboutBrands,
};

/**
 * The ratios are width to height: at a width of 400, `tall` is 532 high and `medium` 264. A tile
 * takes half the width, so two stand side by side, and its half-point padding leaves a thin gap
 * between the pictures.
 */
const styles = StyleSheet.create({
  tall: { aspectRatio: 1 / 1.33 },
  medium: { aspectRatio: 1 / 0.66 },
  story: { gap: 20, marginTop: 40 },
  statement: { gap: 10, marginVertical: 20 },
  title: { marginHorizontal: 40 },
  text: { lineHeight: 26 },
  quiet: { marginHorizontal: 60, textAlign: "center", color: themeColors.textGray2 },
  brands: { flexDirection: "row", flexWrap: "wrap", marginTop: 60 },
  tile: { width: "50%", aspectRatio: 1, paddingEnd: 0.5, paddingBottom: 0.5 },
});
