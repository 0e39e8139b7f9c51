/*
 * Shows the shopper's photo and lets them replace it. A press opens the picker through local
 * state, and the picked file goes straight to the upload, with no separate save step. The picture
 * is read from the profile in the store, so the card keeps no copy of the new photo and changes
 * only when the profile does.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { ImagePickerModal } from "../../../components/overlays/ImagePickerModal";
import { pageStyles } from "../../../components/shopperPage/styles";
import { UIStrings } from "../../../config/uiStrings";
import type { PickedFile } from "../../../platform/fileParts";
import {
  useAppDispatch,
  useConfigState,
  useCoreUserState,
  useProfileState,
} from "../../../store/accessors";
import { underLoader } from "../../../store/requests/underLoader";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { updateUserProfilePhotoApi } from "../../account/state/profileCalls";

/** The shopper's photo. A new one is saved at once. */
export function PhotoCard() {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  // When this is empty, the picture gets no address and the user icon fills the circle. Otherwise
  // it is joined directly to profilePicURL, with no separator added between them.
  const { profile_image } = useProfileState().userInfo;
  const { profilePicURL } = useConfigState().AppConfig ?? {};
  const [isPicking, setPicking] = useState(false);
  const uploadImage = async (photo: PickedFile) => {
    // Wrapped in a function so that the request starts when underLoader calls it, not before.
    const upload = () => dispatch(updateUserProfilePhotoApi(customerId, photo));
    const answer = await dispatch(underLoader(upload));
    // A missing answer counts as a failure too, since its success reads as undefined. Nothing is
    // announced here on success.
    if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
  };
  return (
    <View style={[pageStyles.panel, preferenceProfileAddStyles.photoCard]}>
      <Picture
        source={profile_image && `${profilePicURL}${profile_image}`}
        label="Your photo"
        style={preferenceProfileAddStyles.userProfilePhoto}
      >
        {!profile_image && <Icon name="IC_USER" size={52} color={themeColors.textGray2} />}
      </Picture>
      <Touch hitSlop={12} onPress={() => setPicking(true)} style={pageStyles.row}>
        <Icon name="IC_CAMERA" />
        <Text style={pageStyles.label}>{UIStrings.UPDATE_IMAGE}</Text>
      </Touch>
      <ImagePickerModal
        title={UIStrings.UPLOAD_PHOTO}
        visibility={isPicking}
        onChangeVisibility={setPicking}
        onImageSelect={uploadImage}
      />
    </View>
  );
}

/**
 * The radius of 50 is half of the 100 by 100 photo, which makes it a circle, so change the three
 * together. The zero bottom margin overrides the general margin of 16 on that side.
 */
const preferenceProfileAddStyles = StyleSheet.create({
  photoCard: {
    flexDirection: "row",
    alignItems: "center",
    gap: 24,
    margin: 16,
    marginBottom: 0,
    borderRadius: 10,
  },
  userProfilePhoto: {
    width: 100,
    height: 100,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: themeColors.mercury,
    borderRadius: 50,
  },
});
