/*
 * Shows a second-level category: its parts as tiles, a banner, the number of products and the
 * products themselves. The screen creates one product list, opens it with the category that the
 * route's link leads to, and passes it to the list page together with the header and the card. The
 * header isn't handed the list but reads its state through the context hook. A change of link or
 * store opens the same list again.
 */
import { useEffect, useState } from "react";
import { Text, View } from "react-native";
import { adobeLoadCommon } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { Picture } from "../../../components/Picture";
import { Touch } from "../../../components/Touch";
import { SORT } from "../../../config/plpConstants";
import { handleAEMNavigation } from "../../../navigation/linkRouter";
import { getUrlParamInfo } from "../../../navigation/links";
import { getItemsFromMenu, useBrandMenu } from "../../../navigation/menu";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { navigationRef, type ScreenProps } from "../../../navigation/service";
import { whenIdle } from "../../../platform/idle";
import { useAppDispatch, useBrandState } from "../../../store/accessors";
import type { AppThunk } from "../../../store/store";
import type { BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { getProductMediaPath } from "../../../utils/images";
import { htmlDecode } from "../../../utils/texts";
import { CountLine } from "../CountLine";
import { NO_FILTERS } from "../filters";
import { getCategoryInfo } from "../findList";
import { ListPage, useStoreChoice } from "../ListPage";
import { useList, useStateOf } from "../listContext";
import { engineSource } from "../listSource";
import { PageBreakers } from "../PageBreakers";
import { createProductList, type ListOrigin, type ListQuery } from "../productList";
import { getPageDisplayName } from "../title";
import { CLPL2CatItem } from "./CLPL2CatItem";
import { ClpL2ProductList } from "./ClpL2ProductList";

const { CLP_L2, PLP_SALE, PLP_NEW_ARRIVALS } = ROUTE_NAMES;

/** A store has its own choice for these, not that of the web shop. */
const OWN_IN_STORES: string[] = ["just-arrived", PLP_SALE, PLP_NEW_ARRIVALS];

/**
 * Extra fields for a request. Store 12 with "just-arrived" gives `{ page, excludeESCat: true }`;
 * without a store, or for another category, the condition is falsy and spreading it adds nothing,
 * so only `page` is left.
 */
const secondLevelFields = ({ categoryName = "", storeId }: ListQuery, page: number) => ({
  page,
  ...(storeId && OWN_IN_STORES.includes(categoryName) && { excludeESCat: true }),
});

/**
 * Turns a link into what the list needs for its first request. The result is a thunk, so the
 * caller has to dispatch it and gets a promise.
 */
const findCategory =
  (link: string, storeId?: number | string): AppThunk<Promise<ListOrigin | null | undefined>> =>
  async (dispatch) => {
    const category = await dispatch(getCategoryInfo(getUrlParamInfo(link)));
    // Null and undefined are handed on as they came, so the list can still tell one from the
    // other.
    if (!category) return category;
    // The category's own id comes first; its parent's id is used only when it has none.
    const categoryId = category.categoryId ?? category.parentCategoryId;
    // Without an id the engine would list the whole shop.
    if (!categoryId) return undefined;
    return {
      category,
      categoryId,
      categoryName: category.linkRewrite,
      storeId,
      appliedFilters: NO_FILTERS,
      fp: "",
      sort: SORT.popular,
    };
  };

/** A part of a brand's range: the parts that it has itself, and all their products. */
export function CLPL2Screen({ route }: ScreenProps<typeof CLP_L2>) {
  const { catName } = route.params;
  const dispatch = useAppDispatch();
  const { selectedStoreId } = useBrandState();
  const storeId = useStoreChoice();
  // The initializer runs once per mounted screen, so renders don't replace the list and lose its
  // products.
  const [list] = useState(() =>
    createProductList(engineSource(dispatch, "CLPL2Screen", secondLevelFields)),
  );
  useEffect(() => {
    // The list gets a function rather than a finished promise, so the list itself decides when the
    // category is looked up.
    list.open(() => dispatch(findCategory(catName, storeId)));
  }, [list, dispatch, catName, storeId]);
  // The empty dependencies report one page load per mount. Another store opens the list anew but
  // doesn't count as another load.
  useEffect(() => {
    whenIdle(() => adobeLoadCommon(ADOBE_PAGE_NAME.CLP, ADOBE_PAGE_CHANNEL.CATEGORY));
  }, []);

  const category = useStateOf(list, (state) => state.category);
  const title = htmlDecode(getPageDisplayName(category, selectedStoreId));
  return (
    <ListPage
      list={list}
      about={{ plpID: "", plpProductCategory: "" }}
      title={title}
      header={<Header catName={catName} title={title} />}
      Card={ClpL2ProductList}
    />
  );
}

function Header({ catName, title }: { catName: string; title: string }) {
  const { fonts } = useAppTheme();
  const styles = nQL2CategoryLandingScreen(fonts);
  const menu = useBrandMenu();
  const { media, categoryInfo } = useList((state) => state.category);
  const shown = useList((state) => state.productList[0]?._source?.DefaultCategoryName);
  // A link that the menu doesn't know gives no parts, and then the heading goes too, since it
  // stands with the tiles.
  const parts = getItemsFromMenu(menu, catName, false)?.itemsData ?? [];
  const banner = media?.banners?.[0];
  // Page breakers show only while the first listed product names this category as its default,
  // whatever the case: "Men Shirts" matches "men shirts". An order or filter that puts a product
  // of another category first therefore hides them.
  const isOwn = categoryInfo?._source?.Name?.toLowerCase() === shown?.toLowerCase();
  return (
    <>
      {isOwn &&
        media?.pageBreakers?.map((one) => <PageBreakers key={one.Path} breakerData={one} />)}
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
      <View style={styles.itemsFoundContainer}>
        <CountLine />
      </View>
    </>
  );
}

const nQL2CategoryLandingScreen = sheet((fonts: BrandFonts) => ({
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
