import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useOrderReturnClickPostState } from "../../../store/accessors";
import { showToast } from "../../../utils/device/toast";
import { CommentBox, commentError } from "../shared/CommentBox";
import { BorderedLink, ErrorLine } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import { getClickPostReturnInfo } from "../state/courier";
import type { Reason } from "../state/orderSlices";
import { offersFor } from "../status/offers";
import type { FormProps } from "./OrderForm";
import { PhotoStrip, usePhotos } from "./photos";

type Errors = Partial<Record<"reason" | "comment" | "photo", string | false>>;

/** What return and exchange both need: the courier's yes, a reason, a comment and photos. */
export function useSendingBack({ line, address }: FormProps, needsReason: boolean) {
  const dispatch = useAppDispatch();
  const courier = useOrderReturnClickPostState();
  const lookUp = () => void dispatch(getClickPostReturnInfo(line, address));
  const lookUpOnce = useEffectEvent(lookUp);
  useEffect(() => lookUpOnce(), []);

  const [reason, setReason] = useState<Reason>();
  const [comment, setComment] = useState("");
  const photos = usePhotos(line);
  /** What the last press found amiss, until the shopper has changed it. */
  const [errors, setErrors] = useState<Errors>({});
  const hasPhoto = photos.uploads.some(({ state }) => state !== "failed");
  // A request whose answer was lost may have arrived all the same.
  const isGoingBack = !!line.returnId || offersFor(line).wasExchanged;
  const isAgreed = courier.isServiceable && courier.lookUp?.orderItemId === line.orderItemId;

  return {
    courier,
    lookUp,
    isReady: isAgreed && !isGoingBack,
    obstacle: isGoingBack ? UIStrings.ALREADY_GOING_BACK : courier.errorMessage,
    reason,
    setReason(chosen?: Reason) {
      setReason(chosen);
      setErrors({ comment: errors.comment });
    },
    comment,
    setComment(text: string) {
      setComment(text);
      setErrors({ ...errors, comment: "" });
    },
    photos,
    errors: { ...errors, photo: !hasPhoto && errors.photo },
    /** Waits for the uploads. Gives what there is to send, or nothing when something is amiss. */
    async check() {
      const selectedImages = await photos.links();
      const faults = {
        reason: needsReason && !reason && UIStrings.MSG_SELECT_CANCEL_REASON,
        comment: commentError(comment),
        photo: !!reason?.needsPhoto && selectedImages.length === 0 && UIStrings.PLEASE_UPLOAD_IMAGE,
      };
      setErrors(faults);
      const fault = Object.values(faults).find(Boolean);
      // The field may lie a screen above the button.
      if (fault) return showToast(fault, "error");
      return { orderFetchData: line, address, reason, comment, selectedImages };
    },
  };
}

type Props = { form: ReturnType<typeof useSendingBack> };

export const CommentAndPhotos = ({ form, hasPhotos = true }: Props & { hasPhotos?: boolean }) => (
  <>
    <CommentBox
      label={UIStrings.COMMENT}
      maxLength={200}
      value={form.comment}
      onChange={form.setComment}
      error={form.errors.comment}
    />
    {hasPhotos && (
      <PhotoStrip
        photos={form.photos}
        isRequired={form.reason?.needsPhoto}
        error={form.errors.photo}
      />
    )}
  </>
);

/** Why the courier won't come, or that it couldn't be asked. */
export const CourierNote = ({ form: { obstacle, courier, lookUp } }: Props) =>
  !!obstacle && (
    <View style={orderStyles.spread}>
      <View style={orderStyles.fill}>
        <ErrorLine text={obstacle} />
      </View>
      {courier.canRetry && <BorderedLink text={UIStrings.RETRY} onPress={lookUp} />}
    </View>
  );
