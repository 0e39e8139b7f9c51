/*
 * Lists banner rows from the brand's content page, followed by fixed rows from ENTRIES, each with
 * an arrow. The banners come from the store, where an effect has them fetched for the one brand
 * that has such a page. Each fixed row carries an Open function, which receives the navigation and
 * the result of useBlog only when the row is pressed. That lets the entries be module constants
 * although the blog's title and address depend on the selected brand and its menu.
 */
import { useEffect } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { AemConstants } from "../../../cms/aemConstants";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { AppConstants } from "../../../config/appConstants";
import type { BrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useBrandState, useExploreMenuState } from "../../../store/accessors";
import { fetchExploreMemuData } from "../../../store/session/shopContent";
import { useAppTheme, useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { AemComponent } from "../../../utils/cms";
import { handleAEMNavigation } from "../../linkRouter";
import { useBrandMenu } from "../../menu";
import { openOrderTrackingScreen } from "../../openers";
import { ROUTE_NAMES } from "../../routes";
import { type Navigation, NavigationService } from "../../service";

/**
 * Every entry is called with both arguments, and those that lead elsewhere than to the blog leave
 * the second out. The url is optional because a brand may have none.
 */
type Open = (navigation: Navigation, blog: { title: string; url?: string }) => void;
type Entry = { name: string; icon: IconName; open: Open };

/**
 * Binds the link now and takes the navigation later, at the press, so an entry can be declared
 * outside the component.
 */
const followLink =
  (link: string): Open =>
  (navigation) =>
    handleAEMNavigation(navigation, link);

const SALE: Entry = {
  name: UIStrings.EXP_SALE,
  icon: "IC_COUPON",
  open: followLink(ROUTE_NAMES.LINK_SALE),
};
const NEW_ARRIVALS: Entry = {
  name: UIStrings.EXP_NEW_ARRIVALS,
  icon: "IC_COUPON",
  open: followLink(ROUTE_NAMES.LINK_NEW_ARRIVALS),
};
const LOOKBOOK: Entry = {
  name: UIStrings.EXPLORE_LOOKBOOK,
  icon: "IC_LOOKBOOK",
  open: (navigation) => NavigationService.navigate(navigation, ROUTE_NAMES.LOOK_BOOK_GALLERY),
};
const BLOG: Entry = {
  name: UIStrings.BLOGS,
  icon: "IC_BLOG",
  // Without a url the press does nothing, so the order tracking screen is not opened on an empty
  // page.
  open: (navigation, { title, url }) => url && openOrderTrackingScreen(navigation, title, url),
};

/**
 * An empty list differs from a missing one: klv has [] and shows no fixed rows, while a brand that
 * is not named here, such as gr, falls back to the blog row alone.
 */
const ENTRIES: Partial<Record<BrandKey, Entry[]>> = {
  znr: [SALE, NEW_ARRIVALS],
  klv: [],
  ql: [LOOKBOOK, BLOG],
};

/**
 * Used only when the menu has no blog entry. The brands missing here, znr and klv, have no blog
 * row in ENTRIES either.
 */
const BLOG_URLS: Partial<Record<BrandKey, string>> = {
  bn: AppConstants.BN_BLOG,
  dv: AppConstants.DV_BLOG,
  gr: AppConstants.GR_BLOG,
  tlm: AppConstants.TLM_BLOG,
  ql: AppConstants.QL_BLOG,
};

/** The blog that the menu names, else the brand's own. */
function useBlog() {
  const { selectedApp } = useBrandState();
  // The name is put in upper case before the comparison, so "Blog" and "BLOG" both match. With
  // several matches the last one in the menu wins.
  const entry = useBrandMenu().findLast(
    ({ name }) => name.toUpperCase() === AppConstants.TITLE_BLOG,
  );
  // Title and url come from the same source: a menu entry without a link is not completed from
  // BLOG_URLS.
  return entry
    ? { title: entry.name, url: entry.link }
    : { title: UIStrings.BLOGS, url: selectedApp && BLOG_URLS[selectedApp] };
}

/** A short list of ways into the shop, for brands without a fourth tab of another kind. */
export function ExploreHomeScreen({ navigation }: { navigation: Navigation }) {
  const dispatch = useAppDispatch();
  const { selectedApp, selectedBrandConfig } = useBrandState();
  const { eploreMenuData } = useExploreMenuState();
  const blog = useBlog();
  const { aem_key } = selectedBrandConfig;
  // Holds the page's key itself rather than true, so the effect below can pass it on and runs
  // again when it changes. For other brands, or without a key, it is falsy and nothing is fetched.
  const hasPage = selectedApp === "klv" && aem_key;

  useEffect(() => {
    if (hasPage) dispatch(fetchExploreMemuData(hasPage));
  }, [dispatch, hasPage]);

  // The data is kept per brand. Before it arrives, or with no brand, the empty object yields no
  // components and so no banners.
  const components = Object.values(eploreMenuData[selectedApp ?? ""] ?? {}) as AemComponent[];
  // One component can hold several banners, so two components with 2 and 3 items become five rows.
  // Components of other types are skipped, and one without items adds nothing.
  const banners = components
    .filter((component) => component[":type"] === AemConstants.AEM_USP_BANNER)
    .flatMap(({ items }) => items ?? []);
  // The ?? keeps the empty list of klv, which || would keep as well, but replaces the undefined of
  // an unlisted brand.
  const entries = (selectedApp && ENTRIES[selectedApp]) ?? [BLOG];
  return (
    <View style={exploreStyles.page}>
      <ToolbarExplore title={UIStrings.EXPLORE} />
      <ScrollView>
        {banners.map(({ image, contentText, targetLink }) => (
          <Row
            key={`${contentText}${targetLink}`}
            name={contentText ?? ""}
            image={image}
            onPress={() => handleAEMNavigation(navigation, targetLink)}
          />
        ))}
        {entries.map(({ name, icon, open }) => (
          <Row key={name} name={name} icon={icon} onPress={() => open(navigation, blog)} />
        ))}
      </ScrollView>
    </View>
  );
}

type RowProps = { name: string; icon?: IconName; image?: string; onPress: () => void };

/**
 * An icon takes precedence over an image. Both sit in the same 40 by 40 box, so the names line up
 * whether a row is a banner or a fixed entry.
 */
function Row({ name, icon, image, onPress }: RowProps) {
  const { colors, fonts } = useAppTheme();
  const color = colors.exploreMenuItem;
  return (
    <Touch style={exploreStyles.row} onPress={onPress}>
      <View style={exploreStyles.icon}>
        {icon ? (
          <Icon name={icon} size={26} color={color} />
        ) : (
          <Picture source={image} fit="contain" style={exploreStyles.icon} />
        )}
      </View>
      <Text style={[exploreStyles.name, { color, fontFamily: fonts.exploreMenuItem }]}>{name}</Text>
      <Icon name="IC_NEXT_LARGE" size={18} color={color} />
    </Touch>
  );
}

/**
 * Later styles win: the brand's profile heading overrides the plain title, and the white for ql
 * comes last because its bar is orange.
 */
function ToolbarExplore({ title }: { title: string }) {
  const { colors, selectedApp, selectedBrand } = useBrandTheme();
  const isQuillan = selectedApp === "ql";
  return (
    <View
      style={[
        exploreStyles.bar,
        { backgroundColor: isQuillan ? themeColors.ql_orange : colors.toolbar_bg },
      ]}
    >
      <Text
        role="heading"
        style={[
          exploreStyles.title,
          selectedBrand?.profileStyle.profileTab.profileHeading,
          isQuillan && { color: themeColors.white },
        ]}
      >
        {title}
      </Text>
    </View>
  );
}

const exploreStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.white },
  row: {
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingHorizontal: 18,
    borderBottomWidth: 1,
    borderBottomColor: themeColors.faintGray,
  },
  icon: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  name: { flex: 1, fontSize: 13 },
  bar: {
    height: 50,
    justifyContent: "center",
    borderBottomWidth: 0.5,
    borderBottomColor: themeColors.darkBlue1,
    boxShadow: "0px 1px 1.41px rgba(0, 0, 0, 0.1)",
  },
  title: { textAlign: "center", fontSize: 16, lineHeight: 26 },
});
