/*
 * Asks for a star rating and sends the shopper one of two ways: high ratings close the modal and
 * may bring up the store's review prompt, lower ones are posted as feedback with the comment.
 * `RatingForm` keeps the unsent input in its own state. `RatingModal` watches the store, and
 * replaces the form with thanks once the review data there reports success. Closing means
 * resetting that data, as the modal has no open state of its own.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { CTStoreInAppReviewComplete, CTStoreInAppReviewInvoke } from "../../analytics/crm/app";
import { ListButton } from "../../components/buttons/ListButton";
import { Input } from "../../components/inputs/Input";
import { StarRating } from "../../components/inputs/StarRating";
import { RootLoader } from "../../components/loading/RootLoader";
import { Icon } from "../../components/media/Icon";
import { ModalView } from "../../components/overlays/ModalView";
import { BrandConstants } from "../../config/brandConstants";
import { UIStrings } from "../../config/uiStrings";
import { showStoreReview } from "../../platform/storeReview";
import {
  useAppDispatch,
  useAppRatingState,
  useConfigState,
  useProfileState,
} from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { showToast } from "../../utils/device/toast";
import { useOnce } from "../../utils/useOnce";

import { appRatingViewApi } from "./state/appRatingCalls";
import { resetAppReviewDetail, setRatingData } from "./state/appReviewSlice";

/**
 * Shared by the input's limit and the counter below it, so the two can't disagree.
 */
const LONGEST = 500;

/**
 * Catches its own failures because the caller doesn't await it; a rejected prompt would otherwise
 * go unhandled. Completion is reported just when `showStoreReview` gives a truthy result.
 */
async function invokeInAppReview(rating: number) {
  try {
    if (await showStoreReview()) CTStoreInAppReviewComplete(rating);
  } catch {
    CTStoreInAppReviewInvoke(rating);
  }
}

function RatingForm({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { userInfo } = useProfileState();
  const { APP_BUNDLE_ID } = useConfigState();
  // 0 means that no star is chosen yet. The comment and the submit button appear above 0, so a
  // rating of 0 can't be submitted.
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState("");
  const [isExpanded, setExpanded] = useState(false);
  // Guards the submit button, so that a double press doesn't post the feedback twice.
  const [once] = useOnce();

  /** Praise goes to the app store, complaints to the shop. */
  const appRatingApi = async () => {
    dispatch(setRatingData({ rating }));
    // 4 and 5 take this branch; 1, 2 and 3 go on to the feedback request.
    if (rating > 3) {
      // Closes first, so that the store's prompt doesn't appear over an open modal.
      onClose();
      // Test builds don't ask for a store review. The pattern looks for a dot followed by "dev" or
      // "uat" anywhere in the id: "com.example.uat" is skipped, "com.example" is not. An id part
      // that merely begins with these letters matches too.
      if (!/\.(dev|uat)/.test(APP_BUNDLE_ID)) invokeInAppReview(rating);
      return;
    }
    const feedback = { starRating: rating, comment, brand: BrandConstants.BRAND_KEY_ULMORA };
    // On failure the form stays with its stars and comment, ready for another try. Success needs
    // nothing here, as `RatingModal` changes its content by the store.
    if (!(await dispatch(appRatingViewApi(feedback)))?.success) showToast();
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
      <Text style={styles.nameText}>{`Hey, ${userInfo.firstname || "User"}!`}</Text>
      <Text style={styles.subText}>{UIStrings.RATE_APP}</Text>
      <Text style={styles.ratingtxt}>{UIStrings.RATING_TEXT}</Text>
      <StarRating rating={rating} onChange={setRating} size={40} style={styles.starView} />
      {rating > 0 && (
        <>
          <Input
            multiline
            placeholder={UIStrings.DESCRIBE_EXPERIENCE}
            maxLength={LONGEST}
            value={comment}
            onChangeText={setComment}
            style={styles.txtinputView}
          />
          <Text style={styles.countView}>{`${comment.length}/${LONGEST}`}</Text>
          <ListButton
            mode="filled"
            buttonText={UIStrings.SUBMIT_BUTTON}
            containerStyle={styles.buttonView}
            onPress={() => once(appRatingApi)}
          />
        </>
      )}
      <Text style={styles.txtReview}>
        {`${UIStrings.SOCIAL_REVIEW}${isExpanded ? UIStrings.LRN_MORE_CONTENT : ""} `}
        <Text role="button" onPress={() => setExpanded(!isExpanded)} style={styles.learnTxt}>
          {isExpanded ? UIStrings.SHOWLESS : UIStrings.LRN_MORE}
        </Text>
      </Text>
    </ScrollView>
  );
}

/** Asks what the shopper thinks of the app. Mounted while it shows, so it always opens empty. */
export function RatingModal() {
  const dispatch = useAppDispatch();
  const { appReviewData } = useAppRatingState();
  // Dismissing the modal and submitting a high rating both end here. `visibility` is fixed to
  // true, so the modal goes away when whoever mounted it takes it down.
  const resetModalContent = () => void dispatch(resetAppReviewDetail());
  return (
    <ModalView isCommon visibility title="" onChangeVisibility={resetModalContent}>
      {appReviewData.data?.success ? (
        <View style={[styles.body, styles.sentView]}>
          <Icon name="IC_MAIL" size={64} color={themeColors.textOrange} />
          <Text style={styles.sent}>{UIStrings.SENT}</Text>
          <Text style={styles.thankuTxt}>{UIStrings.THANKU_FEEDBACK}</Text>
        </View>
      ) : (
        <RatingForm onClose={resetModalContent} />
      )}
      <RootLoader />
    </ModalView>
  );
}

/**
 * `as const` keeps "center" as a literal type; widened to a string, it wouldn't fit the style's
 * type. This and `small` must stay above `styles`, which calls them while the module loads.
 */
const centred = (
  fontSize: number,
  color: string,
  fontFamily: string = themeFonts.din_nextlt_pro_regular,
) => ({ fontFamily, fontSize, color, textAlign: "center" }) as const;
const small = (fontSize: number) => centred(fontSize, themeColors.dimGray, themeFonts.heebo);

/**
 * In `countView` the alignment must follow the spread, or `small` would centre the text again. Its
 * width equals the input's, so the count ends at the input's right edge.
 */
const styles = StyleSheet.create({
  body: { alignItems: "center", gap: 12, paddingHorizontal: 24, paddingBottom: 16 },
  nameText: centred(18, themeColors.black),
  subText: centred(16, themeColors.black),
  ratingtxt: small(12),
  starView: { gap: 8 },
  txtinputView: {
    width: 300,
    height: 72,
    paddingTop: 10,
    borderColor: themeColors.orderStepperBorder,
    textAlignVertical: "top",
  },
  countView: { ...small(12), width: 300, marginTop: -8, textAlign: "right" },
  buttonView: { width: 205, height: 44, justifyContent: "center", borderRadius: 4 },
  txtReview: small(10),
  learnTxt: { color: themeColors.safetyBlue },
  sentView: { paddingBottom: 48 },
  sent: centred(18, themeColors.nero),
  thankuTxt: centred(16, themeColors.dimGray),
});
