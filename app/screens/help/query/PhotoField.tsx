/*
 * Lets the shopper attach a picture to a query and take it off again. The picture belongs to the
 * caller and changes only through `onChange`; kept here are whether the picker is open and whether
 * the last pick was too large. A press opens the picker, and its result passes the size check
 * before the caller hears of it.
 */
import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { ImagePickerModal } from "../../../components/overlays/ImagePickerModal";
import { UIStrings } from "../../../config/uiStrings";
import type { PickedImage } from "../../../platform/imagePicker";
import { themeColors } from "../../../theme/palette";
import { isPhotoTooLarge } from "../../../utils/text/inputs";
import { MyReviewUploadMedia } from "../../orders/shared/MyReviewUploadMedia";
import { orderStyles } from "../../orders/shared/styles";
import { Mistake } from "./Field";

type Props = { photo?: PickedImage; disabled?: boolean; onChange: (photo?: PickedImage) => void };

/** The one picture that a case may carry. Another one replaces it, unless it is too large. */
export function PhotoField({ photo, disabled, onChange }: Props) {
  const [isPicking, setPicking] = useState(false);
  const [isTooLarge, setTooLarge] = useState(false);
  // A picture that is too large only raises the message: `onChange` is not called, so an earlier
  // picture stays attached. One that fits clears the message and replaces the earlier one.
  const onImageSelect = (picked: PickedImage) => {
    const fits = !isPhotoTooLarge(picked);
    setTooLarge(!fits);
    if (fits) onChange(picked);
  };
  // While `disabled`, the remove handler stops at `||` and the picture stays, so a locked form
  // keeps what it holds.
  return (
    <>
      <Touch
        disabled={disabled}
        onPress={() => setPicking(true)}
        style={[orderStyles.row, styles.attachContainer]}
      >
        <Icon name="IC_PLUS" size={16} />
        <Text style={[orderStyles.inputLabel, orderStyles.underlined]}>
          {UIStrings.ATTACH_IMAGE}
        </Text>
        <Text style={orderStyles.small}>{UIStrings.MAX_2MB}</Text>
      </Touch>
      {photo && (
        <MyReviewUploadMedia data={photo} onRemoveItem={() => disabled || onChange(undefined)} />
      )}
      <Mistake text={isTooLarge && UIStrings.IMAGE_SIZE_ERROR} />
      <ImagePickerModal
        title={UIStrings.UPLOAD_PHOTO}
        visibility={isPicking}
        onChangeVisibility={setPicking}
        onImageSelect={onImageSelect}
      />
    </>
  );
}

const styles = StyleSheet.create({
  attachContainer: { alignSelf: "flex-start", padding: 10, backgroundColor: themeColors.greybg },
});
