/*
 * Lets the shopper add and remove photos while the list itself stays with the parent: each change
 * goes out through onChange as a new array. A tap on the button opens the picker or, at the limit,
 * shows a message, and a picked photo passes a size check before it joins the list. Only the
 * picker's visibility and the one message live here.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { FieldError } from "../../../components/inputs/LoginTextInput";
import { Icon } from "../../../components/media/Icon";
import { ImagePickerModal } from "../../../components/overlays/ImagePickerModal";
import { pageStyles } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import type { PickedImage } from "../../../platform/imagePicker";
import { themeColors } from "../../../theme/palette";
import { isPhotoTooLarge } from "../../../utils/text/inputs";
import { MyReviewUploadMedia } from "../../orders/shared/MyReviewUploadMedia";
import { MOST_PHOTOS } from "../state/draft";

type Props = { photos: PickedImage[]; onChange: (photos: PickedImage[]) => void };

/** The photos that go with a new review. */
export function NewPhotos({ photos, onChange }: Props) {
  const [isPicking, setPicking] = useState(false);
  const [message, setMessage] = useState("");
  // An accepted change also clears the message, which would otherwise describe an attempt that is
  // over.
  const change = (changed: PickedImage[]) => {
    setMessage("");
    onChange(changed);
  };
  const pick = () => {
    // With a limit of 5, four photos still open the picker and five bring the message.
    if (photos.length < MOST_PHOTOS) setPicking(true);
    else setMessage(UIStrings.IMAGE_COUNT.replace("{count}", String(MOST_PHOTOS)));
  };
  // The uri serves as identity and as the key when drawing. Picking b again from [a, b] gives [b,
  // a], so no key appears twice.
  const onImageSelect = (photo: PickedImage) => {
    if (isPhotoTooLarge(photo)) {
      setMessage(UIStrings.IMAGE_SIZE_ERROR);
    } else change([photo, ...photos.filter(({ uri }) => uri !== photo.uri)]);
  };
  // Comparing objects is enough, as the photo comes from the very array that is filtered.
  const deleteImage = (photo: PickedImage) => change(photos.filter((other) => other !== photo));
  return (
    <>
      <Touch onPress={pick} style={[pageStyles.row, styles.addPhotoTouch]}>
        <Icon name="IC_CAMERA" size={20} />
        <Text style={pageStyles.heading}>{UIStrings.ADD_PHOTOS}</Text>
      </Touch>
      {photos.length > 0 && (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={pageStyles.row}
        >
          {photos.map((photo) => (
            <MyReviewUploadMedia
              key={photo.uri}
              data={photo}
              onRemoveItem={() => deleteImage(photo)}
            />
          ))}
        </ScrollView>
      )}
      <FieldError text={message} />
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
  addPhotoTouch: {
    alignSelf: "flex-start",
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: themeColors.textBlack4,
    borderRadius: 10,
  },
});
