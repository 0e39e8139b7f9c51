/*
 * Shows the looks that the CMS files under the page's category as cards, with a button below that
 * opens the lookbook gallery. Groups are narrowed by their title, their looks are joined into one
 * list, and that list fills the cards. One sheet at the end dresses the cards, the badge on them
 * and the button.
 */
import { View } from "react-native";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent, LookEntry } from "../../../utils/cms";
import { buttonPressed, CATEGORY } from "../../press";
import { usable } from "../../sections";
import { LookBadge, LookCards } from "../looks/LookCards";
import { BannerText } from "../parts/BannerText";
import { CtaGroup, fadingCta } from "../parts/CtaGroup";
import { box, button, centred, headingBN, rail } from "../parts/shapes";

/**
 * The shape that dataList.data is cast to. Its fields are optional, so the code that reads it has
 * to allow for missing groups, titles and looks.
 */
type Groups = { items?: { categoryTitle?: string; ichildItems?: LookEntry[] }[] };
type Props = { dataList: AemComponent; categoryName?: string };

const openGallery = () => NavigationService.navigate(navigationRef, ROUTE_NAMES.LOOK_BOOK_GALLERY);

/** The looks of the page's category, and the way to the lookbook. */
export function ShopTheLookBNCLP({ dataList, categoryName = "" }: Props) {
  const { colors } = useAppTheme();
  const s = shopTheLookBNCLPStyles();
  // Case doesn't matter, so the category "MEN" finds the group "Men". A group without a title
  // compares as undefined, which equals no string, so it stays out even when categoryName is its
  // default "". Looks of several groups with the same title are joined in the order of the groups.
  const looks = ((dataList.data as Groups | undefined)?.items ?? [])
    .filter(({ categoryTitle }) => categoryTitle?.toLowerCase() === categoryName.toLowerCase())
    .flatMap(({ ichildItems }) => ichildItems ?? []);
  // Without looks the title and the gallery button go as well.
  if (looks.length === 0) return null;
  return (
    <View style={s.container}>
      <BannerText isHeading style={s.titlestyle}>
        {dataList.title}
      </BannerText>
      <LookCards data={looks} shows={({ appImage }) => !!usable(appImage)} s={s} fit="contain">
        {() => <LookBadge size={18} color={colors.pdpIcCart} style={s.iconstyle} />}
      </LookCards>
      <CtaGroup
        ctas={[dataList]}
        looks={[fadingCta(s.bntextcontainer, s.textStyle)]}
        steps={(label) => [
          openGallery,
          buttonPressed(label, { on: CATEGORY, pfm: dataList.title }),
        ]}
      />
    </View>
  );
}

/**
 * The badge is 34 wide with a radius of 20, more than half its side, so it comes out round. The
 * pictures are square: 300 by 300 with W at 400.
 */
const shopTheLookBNCLPStyles = sheet(() => ({
  container: { marginVertical: 30 },
  titlestyle: headingBN,
  contentContainer: rail(10),
  imageContainer: { marginBottom: 20 },
  itemImage: box(W * 0.75, W * 0.75, 15),
  iconstyle: { width: 34, height: 34, borderRadius: 20 },
  bntextcontainer: { ...button(c.bn_yellow, 10), alignSelf: "center", paddingHorizontal: 80 },
  textStyle: centred(f.interMedium, 12, c.bn_night_blue, { marginVertical: 15 }),
}));
