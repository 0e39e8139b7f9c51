/*
 * Draws one review: stars, purchased size and fit, name and date, the text, two reaction buttons
 * and the photos. The reactions hold no counts of their own. A press sends the mark to the server
 * and, if that succeeds, calls onReact, and the new counts and marks arrive with the review that
 * the parent passes down next. A guest's press opens the login dialog instead.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { StarRating } from "../../../components/inputs/StarRating";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { addReactionReview } from "../../../store/requests/sharedRequests";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { showSizeText } from "../../../utils/catalogue/facets";
import { capitalizeWords } from "../../../utils/text/texts";
import { toTime } from "../../../utils/text/times";
import type { ProductReview } from "../state/pdpSlice";
import { MyReviewMedia } from "./MyReviewMedia";
import { ratingReviewItemStyles as styles } from "./ratingStyles";

const { FLAG, HELPFUL, HOW_IT_FITS, PURCHASED } = UIStrings;

/**
 * Built once for the module, since making a formatter costs far more than using it, and a list
 * formats one date per review.
 */
const day = new Intl.DateTimeFormat("en-IN", { dateStyle: "medium" });
function renderDateFormat(date?: string) {
  // The check has to come first: format throws a RangeError on NaN, so one unreadable date would
  // break the drawing of the whole review.
  const time = toTime(date);
  return Number.isNaN(time) ? "" : day.format(time);
}

type Reaction = {
  /**
   * Sent to the server as the type of the reaction, and also the key of the button, so each kind
   * may appear just once in the list.
   */
  kind: "helpful" | "flag";
  text: string;
  count?: number;
  /** The shopper's own mark. */
  own?: number | null;
  /**
   * The outline is drawn in black while the shopper has no mark, and the filled icon in the
   * reaction's colour once there is one.
   */
  icon: IconName;
  filled: IconName;
  color: string;
};
/**
 * Derived anew from the review on each render, so a reloaded review shows its new counts with no
 * state to keep in step.
 */
const reactionsOf = (review: ProductReview): Reaction[] => [
  {
    kind: "helpful",
    text: HELPFUL,
    count: review.review_helpful,
    own: review.customer_helpful,
    icon: "IC_HELPFUL",
    filled: "IC_HELPFUL_FILLED",
    color: themeColors.gr_gold,
  },
  {
    kind: "flag",
    text: FLAG,
    count: review.flag,
    own: review.customer_flag,
    icon: "IC_FLAG",
    filled: "IC_FLAG_FILLED",
    color: themeColors.gr_brown,
  },
];

type Props = {
  data: ProductReview;
  /** The marks and their counts have changed. */
  onReact: () => void;
};

/** A press marks the review, another takes the mark back. */
function Reactions({ data, onReact }: Props) {
  const dispatch = useAppDispatch();
  const { isLoggedIn, customerId } = useCoreUserState();
  // Shared by both buttons, so while one request runs neither can be pressed. A double press would
  // otherwise send the same mark twice, as the own mark doesn't change before the reload.
  const [isBusy, setBusy] = useState(false);
  const react = async ({ kind, own }: Reaction) => {
    // Stands before the request, so a guest's press sends nothing and leaves the buttons enabled.
    if (!isLoggedIn) return dispatch(showLoginModal());
    setBusy(true);
    // The own mark decides the direction: 1 leads to -1, which takes the mark back, while null,
    // undefined and 0 lead to 1, which sets it.
    const answer = await addReactionReview({
      reviewId: data.customer_rating_id,
      customerId,
      reaction: own ? -1 : 1,
      type: kind,
    });
    setBusy(false);
    // Without a success in the answer the counts stay as they were, and the shopper can press
    // again.
    if (answer?.success) onReact();
  };
  return (
    <View style={styles.ratingFlag}>
      {reactionsOf(data).map((reaction) => {
        const { kind, text, count = 0, own, icon, filled, color } = reaction;
        // The 20 wide icon stands in the middle of a 40 wide box, which leaves 10 on either side.
        // The row's start margin of -10 makes up for that, so the three numbers belong together.
        return (
          <Touch
            key={kind}
            aria-selected={!!own}
            disabled={isBusy}
            onPress={() => react(reaction)}
            style={styles.flag}
          >
            <View style={styles.flagIcon}>
              <Icon name={own ? filled : icon} size={20} color={own ? color : themeColors.black} />
            </View>
            <Text style={styles.ratingItemComment}>{`${text} (${count})`}</Text>
          </Touch>
        );
      })}
    </View>
  );
}

/** What one shopper says. */
export function RatingsReviewsItem({ data, onReact }: Props) {
  const { colors, pdp_style } = usePdpTheme();
  const look = pdp_style.pdp;
  // Pairs of label and value. The label serves as the React key too, so two facts must not share
  // one.
  const facts = [
    [PURCHASED, showSizeText(data.size_purchased)],
    [HOW_IT_FITS, capitalizeWords(data.fit)],
  ];
  // An empty comment gives way to the title. The names are filtered before they are joined, so a
  // missing one leaves no stray space.
  return (
    <View style={styles.ratingItemContainer}>
      <StarRating rating={data.star_rating ?? 0} size={20} color={colors.pdpRatingStar} />
      <View style={styles.ratingItemRow}>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.ratingItem}>
            <Text style={[styles.ratingItemSizeLabel, look.ratingItemSizeLabel]}>{label}</Text>
            <Text style={[styles.ratingItemSizeValue, look.ratingItemSizeValue]}>{value}</Text>
          </View>
        ))}
      </View>
      <View style={styles.ratingNameContainer}>
        <Text style={[styles.ratingItemUserName, look.ratingItemUserName]}>
          {[data.firstname, data.lastname].filter(Boolean).join(" ")}
        </Text>
        <Text style={[styles.ratingItemDate, look.ratingItemDate]}>
          {renderDateFormat(data.created_date)}
        </Text>
      </View>
      <Text style={[styles.ratingItemComment, look.ratingItemComment]}>
        {data.comment || data.title}
      </Text>
      <Reactions data={data} onReact={onReact} />
      <MyReviewMedia data={data} />
    </View>
  );
}
