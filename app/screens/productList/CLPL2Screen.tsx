/*
 * Draws a category page: tiles for its parts, an optional banner and its products. The screen owns
 * one product list for as long as it is mounted, opens it with the category found by name, and
 * hands it to ListPage together with the header and what to show for an empty list. Header and
 * ItemsFound take their data through useList, while the screen, which holds the list itself, reads
 * it with useStateOf. Page analytics are sent apart from the loading of the list.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { Text, View } from "react-native";
import { trackUtmParams } from "../../analytics/crm/app";
import { campaignFields } from "../../analytics/pages/core";
import { adobeLoadCommon } from "../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../analytics/pages/vocabulary";
import { Touch } from "../../components/buttons/Touch";
import { Picture } from "../../components/media/Picture";
import { UIStrings } from "../../config/uiStrings";
import { handleAEMNavigation } from "../../navigation/linkRouter";
import { getItemsFromMenu, useBrandMenu } from "../../navigation/menu";
import { ROUTE_NAMES } from "../../navigation/routes";
import { navigationRef, type ScreenProps } from "../../navigation/service";
import { whenIdle } from "../../platform/idle";
import { useAppDispatch, useBrandState } from "../../store/accessors";
import type { BrandFonts } from "../../theme/brands";
import { useAppTheme } from "../../theme/brandTheme";
import { themeColors } from "../../theme/palette";
import { sheet } from "../../theme/sheet";
import { getProductMediaPath } from "../../utils/catalogue/images";
import { htmlDecode } from "../../utils/text/texts";
import { CLPL2CatItem } from "./categoryLevelTwo/CLPL2CatItem";
import { ClpL2ProductList } from "./categoryLevelTwo/ClpL2ProductList";
import { createSecondLevelList, findCategory } from "./categoryLevelTwo/secondLevelList";
import { CountLine } from "./list/CountLine";
import { ListPage, useStoreChoice } from "./list/ListPage";
import { NothingFound } from "./list/NothingFound";
import { PageBreakers } from "./list/PageBreakers";
import { getPageDisplayName } from "./list/title";
import { useList, useStateOf } from "./listContext";

const { CLP_L2 } = ROUTE_NAMES;

/** A part of a brand's range: the parts that it has itself, and all their products. */
export function CLPL2Screen({ route }: ScreenProps<typeof CLP_L2>) {
  const { catName, selectedItem, urlParams } = route.params;
  const dispatch = useAppDispatch();
  const { selectedStoreId } = useBrandState();
  const storeId = useStoreChoice();
  // The initializer runs on the first render alone, so later renders keep the same list and what
  // it has loaded. A list made directly in the body would be new at each render and would set off
  // the effect below again.
  const [list] = useState(() => createSecondLevelList(dispatch));
  useEffect(() => {
    // Without a name there is nothing to look up, so the list is not opened. A new urlParams
    // object with equal content counts as a change and opens the list again, as dependencies are
    // compared by identity.
    if (catName) list.open(() => dispatch(findCategory(catName, storeId, urlParams)));
  }, [list, dispatch, catName, storeId, urlParams]);
  // An effect event sees the latest urlParams without being a dependency, which lets the effect
  // below keep an empty array and report once per mount.
  const report = useEffectEvent(() => {
    const campaign = campaignFields(urlParams);
    if (campaign.utm_tracking && urlParams) trackUtmParams(campaign.utm_tracking, urlParams);
    adobeLoadCommon(ADOBE_PAGE_NAME.CLP, ADOBE_PAGE_CHANNEL.CATEGORY, campaign);
  });
  useEffect(() => whenIdle(report), []);

  const category = useStateOf(list, (state) => state.category);
  // Without catName the title is the ALL text followed by selectedItem, and the category is not
  // consulted.
  const title = catName
    ? htmlDecode(getPageDisplayName(category, selectedStoreId))
    : `${UIStrings.ALL} ${selectedItem}`;
  return (
    <ListPage
      list={list}
      about={{ plpID: "", plpProductCategory: "" }}
      title={title}
      header={<Header catName={catName} title={title} />}
      reportsSheets={false}
      Card={ClpL2ProductList}
      nothing={
        catName && (
          <>
            <ItemsFound />
            <NothingFound />
          </>
        )
      }
    />
  );
}

function ItemsFound() {
  const { fonts } = useAppTheme();
  return (
    <View style={nQL2CategoryLandingScreen(fonts).itemsFoundContainer}>
      <CountLine isTotalOnly />
    </View>
  );
}

function Header({ catName = "", title }: { catName?: string; title: string }) {
  const { fonts } = useAppTheme();
  const styles = nQL2CategoryLandingScreen(fonts);
  const menu = useBrandMenu();
  const { media, categoryInfo } = useList((state) => state.category);
  const shown = useList((state) => state.productList[0]?._source?.DefaultCategoryName);
  // A name that the menu does not have gives an empty array, which drops the heading and the tiles
  // together.
  const parts = getItemsFromMenu(menu, catName, false)?.itemsData ?? [];
  // Only the first banner is used, and it is drawn only if it has a Path.
  const banner = media?.banners?.[0];
  // Page breakers show only when the first product's default category is this category, whatever
  // the case: "Dresses" matches "DRESSES". With no product loaded, shown is undefined, the result
  // is false and the breakers stay hidden.
  const isOwn = !!shown && categoryInfo?._source?.Name?.toLowerCase() === shown.toLowerCase();
  return (
    <>
      {isOwn &&
        media?.pageBreakers?.map((one) => (
          <View key={one.Path} style={Number(one.Sequence) !== 1 && styles.pageBreaker}>
            <PageBreakers breakerData={one} />
          </View>
        ))}
      {parts.length > 0 && (
        <>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <View style={styles.categoryContainer}>
            {parts.map((item) => (
              <CLPL2CatItem key={item.name} item={item} />
            ))}
          </View>
        </>
      )}
      {banner?.Path && (
        <Touch
          role="link"
          label={banner.Title ?? title}
          onPress={() => handleAEMNavigation(navigationRef, banner.link)}
        >
          <Picture source={getProductMediaPath(banner.Path)} style={styles.bannerImage} />
        </Touch>
      )}
      <ItemsFound />
    </>
  );
}

const nQL2CategoryLandingScreen = sheet((fonts: BrandFonts) => ({
  pageBreaker: { marginTop: 30 },
  title: {
    marginTop: 30,
    marginBottom: 10,
    fontFamily: fonts.bold,
    fontSize: 16,
    lineHeight: 38,
    textAlign: "center",
    textTransform: "uppercase",
  },
  categoryContainer: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  bannerImage: { height: 200, marginBottom: 10 },
  itemsFoundContainer: {
    alignItems: "center",
    paddingVertical: 17,
    borderTopWidth: 1,
    borderColor: themeColors.lightGray3,
  },
}));
