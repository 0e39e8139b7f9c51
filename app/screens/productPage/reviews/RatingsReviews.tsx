/*
 * Lays out the reviews section: heading, average, fit bar, filter and list. What is drawn depends
 * on two things taken together, the rating data at hand and the status of the request, so that a
 * request still running or failed isn't shown as a product without reviews. The filter passes its
 * picks to choose and a review's reaction calls reload; both come from the reviews object that the
 * caller owns.
 */
import { Fragment } from "react";
import { type StyleProp, Text, type TextStyle, View } from "react-native";
import { StarRating } from "../../../components/inputs/StarRating";
import { RetryLine } from "../../../components/loading/RetryLine";
import { UIStrings } from "../../../config/uiStrings";
import { usePdpTheme } from "../../../theme/brandTheme";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { FitBar } from "./FitBar";
import { PDPRatingsFilter } from "./PDPRatingsFilter";
import { RatingsReviewsItem } from "./RatingsReviewsItem";
import { ratingReviewStyles } from "./ratingStyles";
import type { useReviews } from "./useReviews";

/**
 * Used by both hasMore and the cut of the list below, which have to agree: 3 reviews are all
 * listed and hasMore is false, while with 4 one is held back and hasMore is true.
 */
const FEW = 3;

type Reviews = ReturnType<typeof useReviews>;

/** The reviews that there are beyond the first ones. */
export const hasMore = ({ data }: Reviews) => (data.ratingcount?.all_reviews?.length ?? 0) > FEW;

type Props = {
  pdpData: ProductRecord;
  reviews: Reviews;
  /** How many there are, beside the average. */
  count: string;
  countStyle: StyleProp<TextStyle>;
  isFitExplained?: boolean;
  /** Lists more than the first ones. */
  isAll?: boolean;
};

/** The average, the fit and the reviews, with what chooses among them. */
export function RatingsReviews({
  pdpData,
  reviews,
  count,
  countStyle,
  isFitExplained,
  isAll = false,
}: Props) {
  const { colors, fonts, pdp_style } = usePdpTheme();
  const styles = ratingReviewStyles(colors, fonts);
  const { data, status, choice, choose, reload } = reviews;
  const { overallrating, no_of_reviews = 0, all_reviews = [] } = data.ratingcount ?? {};
  const heading = (
    <Text role="heading" style={[pdp_style.pdp.ratingSectionHeading, styles.ratingreview]}>
      {UIStrings.RATING_AND_REVIEW}
    </Text>
  );
  // Is false unless the request failed. The list below relies on that: "failure ||" shows the
  // retry line in place of the reviews, and otherwise falls through to them.
  const failure = status === "failed" && (
    <RetryLine onRetry={reload} text={UIStrings.REVIEWS_DID_NOT_COME} />
  );
  // Without data there is no average to show, and drawing on would claim 0 ratings. While waiting,
  // the heading stands alone; after a failure the retry line joins it. If older data is still
  // there when a request fails, the average and the filter stay and the retry line takes the place
  // of the list alone.
  if (!data.ratingcount && status !== "loaded") {
    return (
      <>
        {heading}
        {failure}
      </>
    );
  }
  // The sort order is left out, because sorting can't empty a list. It decides between "nothing
  // matches your choice" and "no reviews at all".
  const isNarrowed = !!choice.rating || !!choice.productSize;
  // The text for an empty list waits for the status "loaded". A slice that ends at undefined runs
  // to the end, which is how isAll lifts the limit.
  return (
    <>
      {heading}
      <View style={styles.ratingStarContainer}>
        <StarRating
          rating={Number(overallrating) || 0}
          size={30}
          color={colors.pdpRatingStar}
          style={styles.ratingBarStyle}
        />
        <Text style={countStyle}>{`${overallrating || 0} ${count}`}</Text>
      </View>
      <FitBar data={data} isExplained={isFitExplained} />
      <View style={styles.divider} />
      <PDPRatingsFilter
        pdpData={pdpData}
        totalRating={no_of_reviews}
        choice={choice}
        onChoose={choose}
      />
      {status === "loaded" && all_reviews.length === 0 && (
        <Text style={styles.noRatingFound}>
          {isNarrowed ? UIStrings.NO_REVIEW_MATCHES : UIStrings.NO_REVIEWS_FOUND}
        </Text>
      )}
      {failure ||
        all_reviews.slice(0, isAll ? undefined : FEW).map((review, at) => (
          <Fragment key={review.customer_rating_id}>
            {at > 0 && <View style={styles.listSeparator} />}
            <RatingsReviewsItem data={review} onReact={reload} />
          </Fragment>
        ))}
    </>
  );
}
