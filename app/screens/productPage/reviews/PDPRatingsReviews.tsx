/*
 * Places the reviews section on the product page and ties its parts to one set of reviews. The
 * product comes from the page context, useReviews supplies the reviews for it, and that one object
 * feeds the summary, the filter, the list and the test for the button below.
 */
import { View } from "react-native";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { usePdpTheme } from "../../../theme/brandTheme";
import { Block } from "../Block";
import { Landmark } from "../Landmark";
import { usePage } from "../page";
import { AllReviewsButton } from "./AllReviewsButton";
import { hasMore, RatingsReviews } from "./RatingsReviews";
import { ratingReviewStyles, pdpRatingsReviewsStyles as styles } from "./ratingStyles";
import { useReviews } from "./useReviews";

/** What shoppers say about the product. */
export function PDPRatingsReviews() {
  const { pdpData } = usePage();
  const { colors, fonts } = usePdpTheme();
  const reviews = useReviews(pdpData);
  // Before any rating data is there both counts fall back to 0, so the count text never reads
  // "undefined".
  const { ratings = 0, no_of_reviews = 0 } = reviews.data.ratingcount ?? {};
  // Hands over the product alone. The filter choice made here isn't passed along, and the list
  // screen calls useReviews for itself.
  const showAll = () =>
    NavigationService.navigate(navigationRef, ROUTE_NAMES.RATINGS_LIST, { pdpData });
  return (
    <Landmark position="ratingPosition">
      <Block style={styles.container}>
        <RatingsReviews
          pdpData={pdpData}
          reviews={reviews}
          count={`(${ratings} Ratings) | ${no_of_reviews} Reviews`}
          countStyle={ratingReviewStyles(colors, fonts).reviewContainer}
          isFitExplained
        />
        {hasMore(reviews) && (
          <>
            <View style={styles.divider} />
            <AllReviewsButton onPress={showAll} />
          </>
        )}
      </Block>
    </Landmark>
  );
}
