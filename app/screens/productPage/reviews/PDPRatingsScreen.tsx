/*
 * Shows a product's reviews on a screen of their own, with the average, the fit and a filterable
 * list below the shop's title bar. The product arrives as a route parameter, and useReviews turns
 * it into the data that the parts share. The list starts short, and the button below it extends
 * the list in place instead of navigating.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { StarRating } from "../../../components/StarRating";
import { HomeTitle } from "../../../components/toolbar/HomeTitle";
import { UIStrings } from "../../../config/uiStrings";
import type { ROUTE_NAMES } from "../../../navigation/routes";
import type { ScreenProps } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { AllReviewsButton } from "./AllReviewsButton";
import { FitBar } from "./FitBar";
import { hasMore, ReviewList } from "./ReviewList";
import { useReviews } from "./useReviews";

/** All reviews of a product, with a choice of their own. */
export function PDPRatingsScreen({ route }: ScreenProps<typeof ROUTE_NAMES.RATINGS_LIST>) {
  const { pdpData } = route.params;
  const { selectedPdpStoreId } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const reviews = useReviews(pdpData);
  // Goes from false to true and isn't set back while the screen is mounted, so the list stays long
  // when the filter choice changes.
  const [isAll, setAll] = useState(false);
  // The average may be missing or not a number. Number(...) || 0 turns both undefined and NaN into
  // 0 stars, and the text beside the stars puts 0 in place of an empty value.
  const { overallrating, no_of_reviews = 0 } = reviews.data.ratingcount ?? {};
  // The fit bar gets no isExplained here, so its segments can't be pressed. The button goes away
  // once the list is long, or when there is nothing beyond the short list.
  return (
    <View style={styles.screen}>
      <HomeTitle shopId={selectedPdpStoreId} />
      <ScrollView contentContainerStyle={styles.page}>
        <Text role="heading" style={pdp_style.pdp.ratingSectionHeading}>
          {UIStrings.RATING_AND_REVIEW}
        </Text>
        <View style={styles.row}>
          <StarRating rating={Number(overallrating) || 0} size={30} color={colors.pdpRatingStar} />
          <Text style={pdp_style.pdp.collapseSectionHeading}>
            {`${overallrating || 0} | ${no_of_reviews} Reviews`}
          </Text>
        </View>
        <FitBar data={reviews.data} />
        <ReviewList product={pdpData} reviews={reviews} isAll={isAll} />
        {!isAll && hasMore(reviews) && <AllReviewsButton onPress={() => setAll(true)} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors.white },
  page: { padding: 20 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 10 },
});
