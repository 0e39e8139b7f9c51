import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { CTStoreInAppReviewComplete, CTStoreInAppReviewInvoke } from "../../analytics/crm/app";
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
import { themeColors } from "../../theme/palette";
import { showToast } from "../../utils/device/toast";
import { useOnce } from "../../utils/useOnce";
import { Button } from "../payment/parts";
import { paymentStyles as look } from "../payment/styles";
import { appRatingViewApi } from "./state/appRatingCalls";
import { resetAppReviewDetail, setRatingData } from "./state/appReviewSlice";

const LONGEST = 500;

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
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState("");
  const [isExpanded, setExpanded] = useState(false);
  const [once] = useOnce();

  /** Praise goes to the app store, complaints to the shop. */
  const appRatingApi = async () => {
    dispatch(setRatingData({ rating }));
    if (rating > 3) {
      onClose();
      if (!/\.(dev|uat)/.test(APP_BUNDLE_ID)) invokeInAppReview(rating);
      return;
    }
    const feedback = { starRating: rating, comment, brand: BrandConstants.BRAND_KEY_ULMORA };
    if (!(await dispatch(appRatingViewApi(feedback)))?.success) showToast();
  };

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[look.block, styles.form]}
    >
      <Text style={[styles.title, styles.centred]}>{`Hey, ${userInfo.firstname || "User"}!`}</Text>
      <Text style={[look.title, styles.centred]}>{UIStrings.RATE_APP}</Text>
      <Text style={[look.note, styles.centred]}>{UIStrings.RATING_TEXT}</Text>
      <StarRating rating={rating} onChange={setRating} size={40} style={styles.middle} />
      {rating > 0 && (
        <>
          <Input
            multiline
            placeholder={UIStrings.DESCRIBE_EXPERIENCE}
            maxLength={LONGEST}
            value={comment}
            onChangeText={setComment}
            style={styles.comment}
          />
          <Text style={[look.note, styles.count]}>{`${comment.length}/${LONGEST}`}</Text>
          <Button label={UIStrings.SUBMIT_BUTTON} onPress={() => once(appRatingApi)} />
        </>
      )}
      <Text style={[look.note, styles.centred]}>
        {`${UIStrings.SOCIAL_REVIEW}${isExpanded ? UIStrings.LRN_MORE_CONTENT : ""} `}
        <Text role="button" onPress={() => setExpanded(!isExpanded)} style={look.link}>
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
  const resetModalContent = () => void dispatch(resetAppReviewDetail());
  return (
    <ModalView isCommon visibility title="" onChangeVisibility={resetModalContent}>
      {appReviewData.data?.success ? (
        <View style={[look.block, styles.sent]}>
          <Icon name="IC_MAIL" size={64} color={themeColors.textOrange} />
          <Text style={styles.title}>{UIStrings.SENT}</Text>
          <Text style={look.body}>{UIStrings.THANKU_FEEDBACK}</Text>
        </View>
      ) : (
        <RatingForm onClose={resetModalContent} />
      )}
      <RootLoader />
    </ModalView>
  );
}

const styles = StyleSheet.create({
  form: { paddingTop: 0 },
  title: { ...look.strong, fontSize: 22 },
  centred: { textAlign: "center" },
  middle: { alignSelf: "center", gap: 8 },
  comment: { minHeight: 88, paddingTop: 10, textAlignVertical: "top" },
  count: { marginTop: -8, textAlign: "right" },
  sent: { alignItems: "center", paddingBottom: 48 },
});
