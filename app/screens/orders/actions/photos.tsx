/*
 * Lets a shopper attach photos to an item and uploads them while the rest of the form is filled
 * in. usePhotos keeps a list in which each entry holds the promise of its link and a state for
 * display, and PhotoStrip draws that list and calls add and remove. Before sending, links waits
 * for the promises and gives the links that came through. A failed photo stays in the list, marked
 * as such, until it is removed.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { ImagePickerModal } from "../../../components/overlays/ImagePickerModal";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import type { PickedFile } from "../../../platform/fileParts";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { underLoader } from "../../../store/requests/underLoader";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { uuid } from "../../../utils/ids";
import { MyReviewUploadMedia } from "../shared/MyReviewUploadMedia";
import { ErrorLine, InlineLink } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import { returnImagesUploadApiOld } from "../state/changeCalls";
import type { OrderListItem } from "../state/orderLine";

/**
 * Failed photos count too: with two in the strip, a further one can be picked only after a
 * removal.
 */
const MOST = 2;

type Upload = {
  /**
   * Made on the device, because the photo must be found in the list before the back end has
   * answered.
   */
  id: string;
  photo: PickedFile;
  /** Where the back end keeps it; nothing when the upload failed. */
  link: Promise<string | undefined>;
  /**
   * Repeats the promise's outcome for rendering, which can't look into a promise.
   */
  state: "uploading" | "uploaded" | "failed";
};

/** The photos of an item that goes back, the latest first. Each is uploaded as soon as it is picked. */
export function usePhotos(line: OrderListItem) {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const [uploads, setUploads] = useState<Upload[]>([]);
  // Covers the photos of the current render, so one removed earlier is neither awaited nor sent.
  // The results keep the order of the list.
  const all = () => Promise.all(uploads.map(({ link }) => link));
  return {
    uploads,
    async add(photo: PickedFile) {
      const id = uuid();
      // Started before the entry is stored, so that each entry carries its promise from the
      // beginning and links can wait for it at any time.
      const link = dispatch(returnImagesUploadApiOld(customerId, line, photo));
      setUploads((others) => [{ id, photo, link, state: "uploading" }, ...others]);
      const state = (await link) ? "uploaded" : "failed";
      if (state === "failed") showToast();
      // Works on the list as it is now, since photos may have been added or removed during the
      // upload. A photo removed meanwhile matches no id and so doesn't come back.
      setUploads((now) => now.map((one) => (one.id === id ? { ...one, state } : one)));
    },
    remove: (id: string) => setUploads((now) => now.filter((one) => one.id !== id)),
    /** The addresses of the photos that arrived. Waits until no upload is under way. */
    async links() {
      // Only a running upload sends the wait through underLoader. Settled promises are read
      // directly.
      const isWaiting = uploads.some(({ state }) => state === "uploading");
      const links = await (isWaiting ? dispatch(underLoader(all)) : all());
      // A failed upload gives undefined and is dropped: one link and one failure yield a list of
      // one, so the failure doesn't block the photo that arrived.
      return links.filter((link) => link !== undefined);
    },
  };
}

/**
 * isRequired merely draws the star. Whether a photo is needed is enforced by the form's check,
 * which supplies the error.
 */
type Props = { photos: ReturnType<typeof usePhotos>; isRequired?: boolean; error?: string | false };

export function PhotoStrip({ photos: { uploads, add, remove }, isRequired, error }: Props) {
  const navigation = useNavigation();
  const [isPicking, setPicking] = useState(false);
  // With no photo or one the picker opens; with two the press just shows the limit.
  const pick = () =>
    uploads.length < MOST ? setPicking(true) : showToast(UIStrings.IMAGE_MAXIMUM_LIMIT, "error");
  const openTerms = () =>
    NavigationService.navigate(navigation, ROUTE_NAMES.TERMS_AND_CONDITION, {
      grievanceVisibility: true,
    });
  // A photo is veiled until it is uploaded, with a spinner while it is under way and an error once
  // it has failed.
  return (
    <>
      <Touch
        onPress={pick}
        style={[orderStyles.row, styles.addPhotoTouch, !!error && styles.wrong]}
      >
        <Icon name="IC_CAMERA" size={20} />
        <Text style={orderStyles.heading}>
          {UIStrings.ADD_PHOTOS}
          {isRequired && <Text style={orderStyles.orange}> *</Text>}
        </Text>
      </Touch>
      <ErrorLine text={error} />
      <Text numberOfLines={4} style={orderStyles.small}>
        {UIStrings.RETURN_IMAGE_NOTE_}
      </Text>
      <InlineLink
        text={UIStrings.TERMS_AND_CONDITIONS}
        onPress={openTerms}
        style={[orderStyles.small, styles.termsTxt]}
      />
      {uploads.length > 0 && (
        <View style={orderStyles.row}>
          {uploads.map(({ id, photo, state }) => (
            <MyReviewUploadMedia key={id} data={photo} onRemoveItem={() => remove(id)}>
              {state !== "uploaded" && (
                <View style={[StyleSheet.absoluteFill, styles.veil]}>
                  {state === "failed" ? (
                    <ErrorLine text={UIStrings.UPLOAD_FAILED} />
                  ) : (
                    <ActivityIndicator color={themeColors.black} />
                  )}
                </View>
              )}
            </MyReviewUploadMedia>
          ))}
        </View>
      )}
      <ImagePickerModal
        title={UIStrings.UPLOAD_PHOTO}
        visibility={isPicking}
        onChangeVisibility={setPicking}
        onImageSelect={add}
      />
    </>
  );
}

const styles = StyleSheet.create({
  addPhotoTouch: {
    width: "50%",
    justifyContent: "center",
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: themeColors.textGray2,
    borderRadius: 6,
  },
  termsTxt: { alignSelf: "flex-start", textTransform: "uppercase", color: themeColors.textBlack1 },
  wrong: { borderColor: themeColors.textError },
  veil: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: themeColors.whiteTransparent,
  },
});
