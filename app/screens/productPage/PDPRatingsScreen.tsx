/*
 * Lists a product's reviews on a screen of its own, beginning with a shortened list that a button
 * extends. The product comes from the route, while the shop for the title bar comes from the
 * store. One result of useReviews feeds the list, the count and the test for whether there is more
 * to show.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { ViewMoreButtonView } from "../../cms/widgets/parts/ViewMoreButtonView";
import { HomeTitle } from "../../components/toolbar/HomeTitle";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { usePDPState } from "../../store/accessors";
import { usePdpTheme } from "../../theme/brandTheme";
import { themeStyles } from "../../theme/themeStyles";
import { hasMore, RatingsReviews } from "./reviews/RatingsReviews";
import { ratingReviewStyles } from "./reviews/ratingStyles";
import { useReviews } from "./reviews/useReviews";

/** All reviews of a product, with a choice of their own. */
export function PDPRatingsScreen({ route }: ScreenProps<typeof ROUTE_NAMES.RATINGS_LIST>) {
  const { pdpData } = route.params;
  const { selectedPdpStoreId } = usePDPState();
  const { colors, fonts, pdp_style } = usePdpTheme();
  const styles = ratingReviewStyles(colors, fonts);
  // Called here and passed down, so that the count, the list and hasMore work on the same reviews.
  const reviews = useReviews(pdpData);
  // Goes from false to true and not back: the button that sets it disappears with the press, and
  // the divider goes with it. The count reads 0 while no number has come.
  const [isAll, setAll] = useState(false);
  return (
    <View style={themeStyles.flex}>
      <HomeTitle shopId={selectedPdpStoreId} />
      <ScrollView contentContainerStyle={styles.scrollViewContainerPadding}>
        <RatingsReviews
          pdpData={pdpData}
          reviews={reviews}
          count={`| ${reviews.data.ratingcount?.no_of_reviews ?? 0} Reviews`}
          countStyle={pdp_style.pdp.collapseSectionHeading}
          isAll={isAll}
        />
        {!isAll && hasMore(reviews) && (
          <>
            <View style={styles.divider} />
            <ViewMoreButtonView
              text={UIStrings.ALL_REVIEW}
              onPress={() => setAll(true)}
              style={styles.reviewButton}
            />
          </>
        )}
      </ScrollView>
    </View>
  );
}
