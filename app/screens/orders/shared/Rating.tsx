/*
 * Keeps the star rating of an order line and draws the stars and the review button. `rate` shows
 * the stars and starts a timer; `flush` saves them when it runs out, or earlier when `open` needs
 * the review. What waits, what is being saved and what was saved last are refs, since they needn't
 * redraw anything; only the shown stars are state.
 */
import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ListButton } from "../../../components/buttons/ListButton";
import { StarRating } from "../../../components/inputs/StarRating";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch } from "../../../store/accessors";
import { showToast } from "../../../utils/device/toast";
import { saveReview } from "../../reviews/state/saveReview";
import { openReview } from "../orderItemActions";
import type { OrderListItem } from "../state/orderLine";
import { orderStyles } from "./styles";

type Review = Pick<OrderListItem, "reviewid" | "reviewrating">;

/**
 * A line's stars and its own review. Stars show at once and are saved when none was chosen for `delay` ms, one save
 * after the other; they go back when that fails.
 */
export function useRating(line: OrderListItem, delay = 0) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  /** The review as saved here. It replaces the line's own until the line is loaded again. */
  const saved = useRef<{ of: OrderListItem; review: Review }>(undefined);
  // `of` is compared by identity. A line that is loaded again is a new object, so the stars kept
  // here stop counting and its own rating shows.
  const [shown, setShown] = useState<{ of: OrderListItem; stars: number }>();
  const waiting = useRef<{ stars: number; timer: ReturnType<typeof setTimeout> }>(undefined);
  const saving = useRef(Promise.resolve());
  // Called inside the queued save, not before it, so a second save builds on the review that the
  // first one returned.
  const newest = () => ({ ...line, ...(saved.current?.of === line && saved.current.review) });

  const flush = () => {
    // With nothing waiting, a save may still be running; returning it lets `open` wait for that
    // one.
    if (!waiting.current) return saving.current;
    const { stars, timer } = waiting.current;
    clearTimeout(timer);
    // Emptied before the save is queued, so the same stars aren't sent twice.
    waiting.current = undefined;
    saving.current = saving.current.then(async () => {
      const answer = await dispatch(saveReview(stars, newest()));
      if (answer) saved.current = { of: line, review: { ...answer, reviewrating: stars } };
      else {
        // Back to the last rating known to be saved: 3 saved, then 5 failed, shows 3 again.
        setShown({ of: line, stars: newest().reviewrating ?? 0 });
        showToast();
      }
    });
    return saving.current;
  };

  return {
    stars: shown?.of === line ? shown.stars : (line.reviewrating ?? 0),
    rate(stars: number) {
      setShown({ of: line, stars });
      clearTimeout(waiting.current?.timer);
      waiting.current = { stars, timer: setTimeout(flush, delay) };
    },
    async open() {
      // The review page has to receive the stars just chosen.
      await flush();
      openReview(navigation, newest());
    },
  };
}

export type Rating = ReturnType<typeof useRating>;
type Props = { rating: Rating };

/**
 * Any rating above 0 turns the button from writing a review to viewing it, even before the rating
 * is saved.
 */
export const ReviewButton = ({ rating }: Props) => (
  <ListButton
    mode="filled"
    buttonText={rating.stars ? UIStrings.VIEW_REVIEW : UIStrings.REVIEW_PRODUCT}
    containerStyle={styles.reviewBtn}
    buttonStyle={styles.reviewText}
    onPress={rating.open}
  />
);

export const StarBlock = ({ rating }: Props) => (
  <View style={[orderStyles.spread, styles.stars]}>
    <StarRating rating={rating.stars} onChange={rating.rate} size={30} />
    <ReviewButton rating={rating} />
  </View>
);

const styles = StyleSheet.create({
  stars: { flexWrap: "wrap" },
  reviewBtn: { paddingHorizontal: 14, borderRadius: 4 },
  reviewText: { fontSize: 13 },
});
