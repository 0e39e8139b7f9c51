/*
 * Offers the camera and the gallery side by side and hands the picked image to the owner. A press
 * first goes to the permission request of its source, which receives the picking as a callback.
 * `pick` then waits for the picker, asks the owner to close the sheet and sorts the answer into
 * image, cancelled or failed.
 */
import { StyleSheet, Text, View } from "react-native";
import type { IconName } from "../../assets/icons/registry";
import { UIStrings } from "../../config/uiStrings";
import { type PickedImage, pickImage } from "../../platform/imagePicker";
import { requestCameraPermission, requestGalleryPermission } from "../../platform/permissions";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { showToast } from "../../utils/device/toast";
import { logInfo } from "../../utils/logging/log";
import { Touch } from "../buttons/Touch";
import { Icon } from "../media/Icon";
import { ModalView } from "./ModalView";

/**
 * Taken from `pickImage` itself, so a source it doesn't accept fails to compile here.
 */
type Source = Parameters<typeof pickImage>[0];

const SOURCES: readonly {
  source: Source;
  icon: IconName;
  label: string;
  /**
   * Is given the action to run and returns no answer. As long as it doesn't run it, the sheet
   * stays open.
   */
  permit: (action: () => void) => void;
}[] = [
  {
    source: "camera",
    icon: "IC_CAMERA",
    label: UIStrings.CAMEARA,
    permit: requestCameraPermission,
  },
  {
    source: "gallery",
    icon: "IC_GALLERY",
    label: UIStrings.GALLERY,
    permit: requestGalleryPermission,
  },
];

type Props = {
  visibility: boolean;
  onChangeVisibility: (visible: boolean) => void;
  title: string;
  onImageSelect: (image: PickedImage) => void;
};

/** Lets the shopper take a picture or choose one. */
export function ImagePickerModal({ visibility, onChangeVisibility, title, onImageSelect }: Props) {
  const pick = async (source: Source) => {
    try {
      const image = await pickImage(source);
      // Reached with each answer of the picker, but not when it throws: then the sheet stays open
      // for another try.
      onChangeVisibility(false);
      if (image === "cancelled") return;
      // No image, without a cancellation, counts as a failure and is told. A shopper who cancelled
      // gets no toast.
      if (image) onImageSelect(image);
      else showToast();
    } catch (error) {
      // Errors thrown directly by `onImageSelect` end here too, as it is called within the `try`.
      logInfo(error, "ImagePickerModal", source);
      showToast();
    }
  };
  return (
    <ModalView title={title} visibility={visibility} onChangeVisibility={onChangeVisibility}>
      <View style={imagePickerModalStyles.buttonContainer}>
        {SOURCES.map(({ source, icon, label, permit }) => (
          <Touch
            key={source}
            onPress={() => permit(() => pick(source))}
            style={imagePickerModalStyles.buttonView}
          >
            <Icon name={icon} size={50} />
            <Text style={imagePickerModalStyles.buttonText}>{label}</Text>
          </Touch>
        ))}
      </View>
    </ModalView>
  );
}

const imagePickerModalStyles = StyleSheet.create({
  buttonContainer: { flexDirection: "row", gap: 5, paddingHorizontal: 20, paddingBottom: 30 },
  buttonView: {
    flex: 1,
    alignItems: "center",
    gap: 4,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: themeColors.textBlack4,
    borderRadius: 10,
  },
  buttonText: {
    fontFamily: themeFonts.babasNeueRegular,
    fontSize: 16,
    lineHeight: 21,
    color: themeColors.textBlack,
    textTransform: "uppercase",
  },
});
