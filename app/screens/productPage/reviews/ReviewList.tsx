/*
 * Draws the filter and, below it, the reviews it leaves, cut to the first few unless the caller
 * asks for all. It keeps no state: choice, data and reload come from the reviews object, and the
 * caller holds the switch for the long list. The exported hasMore tells that caller whether the
 * cut hides anything.
 */
import { Fragment } from "react";
import { StyleSheet, Text, View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import type { ProductRecord } from "../../../utils/product";
import { PDPRatingsFilter } from "./PDPRatingsFilter";
import { RatingsReviewsItem } from "./RatingsReviewsItem";
import type { useReviews } from "./useReviews";

/**
 * The cut and hasMore share this number, so a button shown by hasMore always has something to
 * reveal: 3 reviews give false, 4 give true.
 */
const FEW = 3;

/** The reviews that there are beyond the first ones. */
export const hasMore = ({ data }: ReturnType<typeof useReviews>) =>
  (data.ratingcount?.all_reviews?.length ?? 0) > FEW;

type Props = {
  product: ProductRecord;
  /**
   * The whole result of useReviews, so that the filter and the reactions act on the same reviews
   * that are listed here.
   */
  reviews: ReturnType<typeof useReviews>;
  /** Lists more than the first ones. */
  isAll?: boolean;
};

/** The reviews, and what chooses among them. */
export function ReviewList({ product, reviews, isAll = false }: Props) {
  const { fonts } = usePdpTheme();
  const { no_of_reviews = 0, all_reviews = [] } = reviews.data.ratingcount ?? {};
  // A line goes before each review but the first. Of 5 reviews the short list shows 3 with 2 lines
  // between them, and the long one, whose slice ends at undefined, shows 5 with 4.
  return (
    <View style={styles.block}>
      <PDPRatingsFilter
        pdpData={product}
        totalRating={no_of_reviews}
        choice={reviews.choice}
        onChoose={reviews.choose}
      />
      {all_reviews.length === 0 && (
        <Text style={[styles.none, { fontFamily: fonts.pdpRatingNoData }]}>
          {UIStrings.NO_REVIEWS_FOUND}
        </Text>
      )}
      {all_reviews.slice(0, isAll ? undefined : FEW).map((review, at) => (
        <Fragment key={review.customer_rating_id}>
          {at > 0 && <View style={styles.line} />}
          <RatingsReviewsItem data={review} onReact={reviews.reload} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 14, borderTopWidth: 1, borderTopColor: themeColors.lightGray2 },
  none: { paddingVertical: 24, fontSize: 14, textAlign: "center" },
  line: { height: 1, backgroundColor: themeColors.lightGray2 },
});
