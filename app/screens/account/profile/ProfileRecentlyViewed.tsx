/*
 * Shows a horizontal rail of product cards under a heading, and opens a product's page when its
 * card is pressed. The rail asks for the list itself once a customer id is known, then reads the
 * result from the profile state, so it appears when the store fills. Being memoised and without
 * props, it does not render again just because its parent does.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { memo, useEffect } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import { getCurrentPage } from "../../../analytics/pages/core";
import { ADOBE_LINK_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { Picture } from "../../../components/media/Picture";
import { SectionHeading } from "../../../components/shopperPage/Section";
import { pageStyles } from "../../../components/shopperPage/styles";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { openPDPScreen } from "../../../navigation/openers";
import { useAppDispatch, useCoreUserState, useProfileState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { getProductImagePath } from "../../../utils/catalogue/images";
import { getRecentlyViewed } from "../state/profileCalls";
import type { ViewedProduct } from "../state/profileSlice";

/** The products that the customer opened last. */
export const ProfileRecentlyViewed = memo(function ProfileRecentlyViewed() {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const { recentlyViewedList } = useProfileState();
  // A guest has no customer id and causes no request; a change of customer loads the list anew.
  useEffect(() => {
    if (customerId) dispatch(getRecentlyViewed(customerId));
  }, [dispatch, customerId]);
  // With an empty list the heading goes too, so no bare title is left on the page. The effect
  // above still runs, which is what lets the list fill later.
  if (recentlyViewedList.length === 0) return null;
  // Product ids are the list's keys, so a product should appear in it once.
  return (
    <View>
      <SectionHeading title={UIStrings.RECENTLY_VIEWED} />
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        initialNumToRender={3}
        data={recentlyViewedList}
        keyExtractor={({ ProductID }) => String(ProductID)}
        renderItem={({ item }) => <Card product={item} />}
        contentContainerStyle={recentlyViewedStyles.rail}
      />
    </View>
  );
});

function Card({ product: { ProductID, ShopID, Name, Media } }: { product: ViewedProduct }) {
  const navigation = useNavigation();
  const route = useRoute();
  const { colors } = useAppTheme();
  // Undefined when the product has no media or an empty image list; the path is then built from
  // the product id alone.
  const image = Media?.Images[0];
  // The page name for the click comes from this card's own route, captured at render, so it still
  // names the page that holds the rail although navigation has already been called.
  const open = () => {
    openPDPScreen(navigation, ProductID, ShopID);
    const { pageName, channel } = getCurrentPage(route.name);
    buttonClick(ADOBE_LINK_NAME.PRODUCT_CLICK, pageName, channel, { pfm: "Profile" });
  };
  return (
    <Touch onPress={open} style={recentlyViewedStyles.productItemContainer}>
      <Picture
        source={getProductImagePath(ProductID, image?.ID, image?.Extension)}
        fit="stretch"
        style={[
          recentlyViewedStyles.productItemImage,
          { backgroundColor: colors.productImageBackground },
        ]}
      />
      <Text numberOfLines={2} style={[pageStyles.label, recentlyViewedStyles.productItemName]}>
        {Name}
      </Text>
    </Touch>
  );
}

/**
 * Sets the card's width and, times the image scale, the picture's height, which keeps the two in
 * proportion: a scale of 1.2 would give 186.
 */
const WIDTH = 155;

const recentlyViewedStyles = StyleSheet.create({
  rail: { gap: 12, paddingHorizontal: 16 },
  productItemContainer: { width: WIDTH, gap: 6 },
  productItemImage: { height: WIDTH * AppConstants.PRODUCT_IMAGE_SCALE, borderRadius: 5 },
  productItemName: { lineHeight: 16, textAlign: "center" },
});
