/*
 * Holds the state of a form that sends a wedding story with one photo. A chosen photo starts its
 * upload at once, and the promise of that upload is kept beside the picture's address. Sending
 * later waits for the same promise, so the upload can run while the shopper still writes. The
 * stage goes from writing to sending, then to accepted, or back to writing when the upload gives
 * no reference or the story is not accepted.
 */
import { useEffect, useRef, useState } from "react";
import { UIStrings } from "../../../config/uiStrings";
import type { PickedImage } from "../../../platform/imagePicker";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { isPhotoTooLarge } from "../../../utils/text/inputs";
import { postImageUploadApi, submitStoryApi } from "../state/storyCalls";

const NOTE_SHOWS_FOR = 3000;

/** The picture on show and its own upload are one value, so that no story goes with another photo. */
type Photo = { uri: string; reference: Promise<string | undefined> };

function usePhoto() {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const [{ photo, error }, set] = useState<{ photo?: Photo; error?: string }>({});

  async function choose(image: PickedImage) {
    if (isPhotoTooLarge(image)) {
      // The former photo and its upload stay in place; only the error is added.
      return set((now) => ({ ...now, error: UIStrings.IMAGE_SIZE_ERROR }));
    }
    const chosen = { uri: image.uri, reference: dispatch(postImageUploadApi(image, customerId)) };
    set({ photo: chosen });
    if (await chosen.reference) return;
    // An earlier upload may fail after another photo was chosen, and the identity check then
    // leaves the newer one alone.
    set((now) => (now.photo === chosen ? { error: UIStrings.BW_UPLOAD_FAILED } : now));
  }
  return { photo, photoError: error, choose };
}

/** What a signed-in shopper writes and chooses, and its sending. */
export function useStoryForm() {
  const dispatch = useAppDispatch();
  const { mobileNo } = useCoreUserState();
  const { photo, photoError, choose } = usePhoto();
  const [coupleNames, setCoupleNames] = useState("");
  const [story, setStory] = useState("");
  const [stage, setStage] = useState<"writing" | "sending" | "accepted">("writing");
  // Two presses can come before the next drawing.
  const isSending = useRef(false);
  const [lacksFields, setLacksFields] = useState(false);
  // A second press while the note shows does not restart the timer: presses at 0 and 2000 ms still
  // hide it at 3000.
  useEffect(() => {
    if (!lacksFields) return;
    const timer = setTimeout(() => setLacksFields(false), NOTE_SHOWS_FOR);
    return () => clearTimeout(timer);
  }, [lacksFields]);

  async function submit() {
    if (isSending.current) return;
    if (!photo || !coupleNames.trim() || !story.trim()) return setLacksFields(true);
    isSending.current = true;
    setStage("sending");
    const weddingstoryImage = await photo.reference;
    const fields = { coupleNames, story, customerMobile: mobileNo };
    const isAccepted =
      !!weddingstoryImage && (await dispatch(submitStoryApi({ ...fields, weddingstoryImage })));
    setStage(isAccepted ? "accepted" : "writing");
    isSending.current = false;
  }

  return {
    photoUri: photo?.uri,
    photoError,
    choose,
    coupleNames,
    setCoupleNames,
    story,
    setStory,
    stage,
    lacksFields,
    submit,
  };
}
