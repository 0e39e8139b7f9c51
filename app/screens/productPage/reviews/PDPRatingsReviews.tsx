import { StyleSheet, Text, View } from "react-native";
import { StarRating } from "../../../components/StarRating";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { usePdpTheme } from "../../../theme/brandTheme";
import { Block } from "../Block";
import { usePage } from "../page";
import { AllReviewsButton } from "./AllReviewsButton";
import { FitBar } from "./FitBar";
import { hasMore, ReviewList } from "./ReviewList";
import { useReviews } from "./useReviews";

/** What shoppers say about the product. */
export function PDPRatingsReviews() {
  const { product, measure } = usePage();
  const { colors, fonts, pdp_style } = usePdpTheme();
  const reviews = useReviews(product);
  const { overallrating, ratings = 0, no_of_reviews = 0 } = reviews.data.ratingcount ?? {};
  const showAll = () =>
    NavigationService.navigate(navigationRef, ROUTE_NAMES.RATINGS_LIST, { pdpData: product });
  return (
    <View onLayout={({ nativeEvent }) => measure("ratings", nativeEvent.layout)}>
      <Block>
        <Text role="heading" style={[pdp_style.pdp.ratingSectionHeading, styles.heading]}>
          {UIStrings.RATING_AND_REVIEW}
        </Text>
        <View style={styles.row}>
          <StarRating rating={Number(overallrating) || 0} size={30} color={colors.pdpRatingStar} />
          <Text
            style={[
              styles.count,
              { color: colors.pdpRatingCountText, fontFamily: fonts.pdpRatingCountText },
            ]}
          >
            {`${overallrating || 0} (${ratings} Ratings) | ${no_of_reviews} Reviews`}
          </Text>
        </View>
        <FitBar data={reviews.data} isExplained />
        <ReviewList product={product} reviews={reviews} />
        {hasMore(reviews) && <AllReviewsButton onPress={showAll} />}
      </Block>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { lineHeight: 26 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 10 },
  count: {
    flexShrink: 1,
    fontSize: 11,
    lineHeight: 18,
    textAlign: "right",
    textTransform: "uppercase",
  },
});
