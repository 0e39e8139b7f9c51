/*
 * Shows one order item and, below it, either a form for a new review or the review already given,
 * chosen by the route's isReadOnly. The form keeps its draft in local state, checks it on submit
 * and goes back only when the submit thunk gives a truthy answer. A given review is fetched into
 * the store's review detail, drawn from there, and can be deleted. Both branches use the same
 * ReviewFields, which is read-only when it gets no onChange.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { ListButton } from "../../components/buttons/ListButton";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { Loaded, useCustomerLoad } from "../../components/shopperPage/Loaded";
import { Notes } from "../../components/shopperPage/Notes";
import { writeReviewReports } from "../../components/shopperPage/pageReports";
import { pageStyles, raised } from "../../components/shopperPage/styles";
import { UIStrings } from "../../config/uiStrings";
import type { ParamsOf } from "../../navigation/params";
import type { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService } from "../../navigation/service";
import { useAppDispatch, useUserReviewDetailState } from "../../store/accessors";
import { getBrandNameById } from "../../utils/brands";
import { useOnce } from "../../utils/useOnce";
import { OrderProductItem } from "../orders/shared/OrderProductItem";
import type { OrderListItem } from "../orders/state/orderLine";
import { MyReviewMedia } from "../productPage/reviews/MyReviewMedia";
import { NewPhotos } from "./form/NewPhotos";
import { ReviewFields } from "./form/ReviewFields";
import { ReviewListDetailHeader } from "./form/ReviewListDetailHeader";
import { checkValidaion, type Draft, draftOf, type Mistakes } from "./state/draft";
import { getReviewDetailApi } from "./state/reviewCalls";
import { resetReviewDetail } from "./state/reviewSlices";
import { submitReview, withdrawReview } from "./state/submitReview";

/**
 * Keyed by the review's rating_approved. A review without that value is looked up as 0, which has
 * no entry, so its heading carries no status.
 */
const reviewStatusMapping: Record<number, string> = {
  1: "Review is under-processing",
  2: "Review is rejected",
  3: "Review is approved",
};

/** Time to read that the review is deleted. */
const RETURN_AFTER = 1000;

type Props = { route: { params: ParamsOf<typeof ROUTE_NAMES.WRITE_REVIEW> } };

/** Where the shopper reviews an item, or reads the review that they gave it. */
export function WriteReviewScreen({ route }: Props) {
  // The line supplies the ids for every request below and the stars that a review starts with.
  const { orderData: line, isReadOnly } = route.params;
  const dispatch = useAppDispatch();
  const scroll = useRef<ScrollView>(null);
  // Nothing happens on mount; the returned function runs on unmount and empties the review detail,
  // which would otherwise outlive the screen in the store.
  useEffect(() => () => void dispatch(resetReviewDetail()), [dispatch]);
  return (
    <AccountPage
      title={isReadOnly ? UIStrings.VIEW_REVIEW : UIStrings.REVIEW_PRODUCT}
      reports={writeReviewReports}
    >
      <ScrollView
        key={line.orderItemId}
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={pageStyles.content}
      >
        <View style={raised}>
          <ReviewListDetailHeader orderData={line} />
          <View style={{ padding: 16 }}>
            <OrderProductItem productData={line} pfm="Review" />
          </View>
        </View>
        {isReadOnly ? (
          <GivenReview line={line} />
        ) : (
          <NewReview line={line} showMistakes={() => scroll.current?.scrollTo({ y: 0 })} />
        )}
      </ScrollView>
    </AccountPage>
  );
}

/** Goes back to the opener, unless the shopper has left meanwhile. */
function useReturn() {
  const navigation = useNavigation();
  // Focus is read when the returned function runs, not when it is made. After an awaited request
  // it therefore tells whether this screen is still in front; without it a late answer would ask
  // to go back from a screen already left.
  return () => navigation.isFocused() && NavigationService.goBack(navigation);
}

function NewReview({ line, showMistakes }: { line: OrderListItem; showMistakes: () => void }) {
  const dispatch = useAppDispatch();
  const goBack = useReturn();
  // The line's stars are chosen from the start, while the texts begin empty. The line is read on
  // the first render only; another orderItemId gets a fresh draft because the ScrollView's key
  // remounts the form.
  const [draft, setDraft] = useState(draftOf(line));
  const [mistakes, setMistakes] = useState<Mistakes>({});
  const [once] = useOnce();
  const edit = (change: Partial<Draft>) => {
    // Both setters work from the previous state, so edits that come before the next render don't
    // overwrite each other.
    setDraft((before) => ({ ...before, ...change }));
    // Only the edited field loses its message: a change of { title } leaves a missing rating
    // marked.
    for (const field in change) setMistakes((before) => ({ ...before, [field]: undefined }));
  };
  const saveReviewClick = async () => {
    writeReviewReports.press("submit cta", "submit");
    const found = checkValidaion(draft);
    setMistakes(found);
    // The check gives a key for each field it looks at, with undefined where nothing is wrong, so
    // the values have to be tested and not the keys.
    if (Object.values(found).some(Boolean)) showMistakes();
    else if (await dispatch(submitReview(line, draft))) goBack();
  };
  return (
    <>
      <ReviewFields
        draft={draft}
        onChange={edit}
        mistakes={mistakes}
        photos={<NewPhotos photos={draft.photos} onChange={(photos) => edit({ photos })} />}
      />
      <View style={pageStyles.buttons}>
        <ListButton
          mode="filled"
          buttonText={UIStrings.SUBMIT_REVIEW}
          onPress={() => once(saveReviewClick)}
        />
      </View>
    </>
  );
}

function GivenReview({ line }: { line: OrderListItem }) {
  const dispatch = useAppDispatch();
  const goBack = useReturn();
  const { userReviewData: review } = useUserReviewDetailState();
  const [once, isBusy] = useOnce();
  // Only a failed load gives undefined. A line without a review id gives an empty object, which
  // counts as loaded and shows the line's stars with dashes for the texts.
  const load = useCustomerLoad(
    async (customerId) => !!(await dispatch(getReviewDetailApi(customerId, line.reviewid))),
  );
  const deleteReviewClick = async () => {
    // A failed deletion ends here, with the review still on screen.
    if (!(await dispatch(withdrawReview(line)))) return;
    // The button's task stays pending through this wait. If the shopper leaves by themselves
    // during it, goBack finds the screen out of focus and does nothing.
    await new Promise((resolve) => setTimeout(resolve, RETURN_AFTER));
    goBack();
  };
  const brand = getBrandNameById(line.id_shop) || "Mallora";
  // Several paths become one text parted by commas, so "a.jpg" and "b.jpg" give "a.jpg,b.jpg". A
  // review without media gives undefined.
  const path = review.media?.map((media) => media.path).join();
  return (
    <Loaded load={load}>
      <ReviewFields
        draft={draftOf(line, review)}
        approval={reviewStatusMapping[review.rating_approved ?? 0]}
        photos={<MyReviewMedia data={{ path }} />}
      />
      <View style={pageStyles.buttons}>
        <ListButton
          mode="filled"
          buttonText={UIStrings.DELETE_REVIEW}
          disabled={isBusy}
          onPress={() => once(deleteReviewClick)}
        />
      </View>
      <Notes
        notes={[
          `${brand} reserves the right at all times to access, read, remove and preserve any information that is believed to be necessary.`,
          "Previously collected point will be recalled if the content has been removed.",
        ]}
      />
    </Loaded>
  );
}
