/*
 * Tests the story form together with its calls and a back end, from the chosen photo to what the
 * customer's record holds afterwards. Each test begins with start, which signs a customer in,
 * fills in both texts and returns helpers for choosing, holding back and submitting. The picker,
 * the file access and the toast are replaced, as there is no device.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { customerById } from "../../../../backend/state";
import { startWithBackEnd } from "../../../../test/backEnd";
import { show } from "../../../../test/show";
import { ImagePickerModal } from "../../../components/overlays/ImagePickerModal";
import { UIStrings as T } from "../../../config/uiStrings";
import { performLogout } from "../../../store/signIn/logout";
import { showToast } from "../../../utils/device/toast";
import { BWPostStory } from "./BWPostStory";

// Draws nothing, but records the props of each render. That is how the tests reach onImageSelect.
jest.mock("../../../components/overlays/ImagePickerModal", () => ({ ImagePickerModal: jest.fn() }));
// The address itself becomes the content of the photo, so no file has to exist.
jest.mock("../../../platform/fileParts", () => ({
  appendFile: async (form: FormData, field: string, { uri }: { uri: string }) =>
    form.append(field, new Blob([uri], { type: "image/png" }), "photo.png"),
}));
jest.mock("../../../utils/device/toast");
jest.mock("../../../utils/logging/log");

const UPLOAD = "/user/updateProfilePic";
const STORY = "/user/weddingStory";

async function start() {
  const app = await startWithBackEnd();
  await app.signIn();
  show(<BWPostStory />, app);
  fireEvent.changeText(screen.getByLabelText(T.BW_COUPLE_NAMES), "Asha & Dev");
  fireEvent.changeText(screen.getByLabelText(T.BW_JOURNEY), "It rained.");
  return {
    ...app,
    choose: (uri: string, fileSize = 1000) =>
      act(async () => {
        // The last call has the callback of the latest render; an earlier one could work on old
        // state.
        jest.mocked(ImagePickerModal).mock.lastCall?.[0].onImageSelect({ uri, fileSize });
        // Gives the upload time to set out without waiting for its end, which a held one wouldn't
        // reach.
        for (let turn = 0; turn < 10; turn++) await new Promise(setImmediate);
      }),
    /** Holds the next upload back until its answer is given. */
    holdUpload() {
      // Does nothing until the back end has been asked; then the promise's own resolver takes its
      // place. So choose a photo before giving the answer.
      const held = { answer: (_: unknown) => {} };
      app.answer(UPLOAD, () => new Promise((done) => Object.assign(held, { answer: done })));
      return held;
    },
    submit: () => fireEvent.press(screen.getByText(T.BW_SUBMIT)),
    stories: () => app.sent.filter(({ path }) => path === STORY).map(({ body }) => body),
  };
}

test.each([{ success: true, results: { image: "first" } }, { success: false }])(
  "the story waits for the photo on show and goes once, whatever an overtaken upload says: %j",
  async (late) => {
    const app = await start();
    // Noted before any upload, to show at the end that the wedding photo didn't replace the
    // profile picture.
    const { picture } = customerById(1001) ?? {};
    const first = app.holdUpload();
    await app.choose("file://first");
    const second = app.holdUpload();
    await app.choose("file://second");
    // Pressed twice while both uploads are still open, yet only one story may arrive.
    app.submit();
    app.submit();
    // The overtaken upload answers first, once with a name and once with a refusal. Neither may
    // end the wait for the second photo or get into the story.
    first.answer(late);
    second.answer(undefined);
    await act(app.settled);

    const customer = customerById(1001);
    expect(app.stories()).toHaveLength(1);
    // The story has to name the photo that is in the customer's record, not the made-up "first".
    expect(customer?.weddingStories).toMatchObject([{ image: customer?.weddingPhotos?.[0] }]);
    expect(customer?.picture).toBe(picture);
    expect(screen.getByText(T.BW_THANKS)).toBeTruthy();
    expect(screen.getByLabelText(T.BW_JOURNEY).props.editable).toBe(false);
  },
);

test("a failed upload empties the box, and the photo before it isn't sent in its place", async () => {
  const app = await start();
  await app.choose("file://first");
  await act(app.settled);
  // A file that is too large is turned down and leaves the earlier photo in place, so the button
  // still offers to change it.
  await app.choose("file://huge", 2_000_000);
  expect(screen.getByText(`*${T.IMAGE_SIZE_ERROR}`)).toBeTruthy();
  expect(screen.getByText(T.CHANGE_PICTURE)).toBeTruthy();

  // A success without a name, which the reader of the upload doesn't accept.
  app.answer(UPLOAD, () => ({ success: true, results: {} }));
  await app.choose("file://second");
  await act(app.settled);
  expect(screen.getByText(`*${T.BW_UPLOAD_FAILED}`)).toBeTruthy();
  expect(screen.getByText(T.UPLOAD_PICTURE)).toBeTruthy();
  // The texts are filled in, so only the photo can be the missing field.
  app.submit();
  expect(screen.getByText(T.BW_FIELDS_MISSING)).toBeTruthy();
  expect(app.stories()).toEqual([]);
});

test("a refused story keeps its texts, until its writer signs out", async () => {
  const app = await start();
  // The back end takes no photo that it didn't get from this customer.
  app.answer(UPLOAD, () => ({ success: true, results: { image: "somebody-elses" } }));
  await app.choose("file://first");
  app.submit();
  await act(app.settled);
  expect(showToast).toHaveBeenCalledWith(expect.any(String), "error");
  expect(customerById(1001)?.weddingStories).toBeUndefined();
  expect(screen.getByDisplayValue("It rained.")).toBeTruthy();

  // Signing out changes the customer and thereby the form's key, which brings a new, empty form. A
  // guest can't edit it.
  await act(async () => {
    app.store.dispatch(performLogout());
    await app.settled();
  });
  expect(screen.getByLabelText(T.BW_JOURNEY).props).toMatchObject({ value: "", editable: false });
});
