/*
 * Sends a part made by appendFile through Expo's real form patch and body conversion, so the test
 * fails if these stop accepting such a part. Only the file system is faked: its bytes spell out
 * the file's address, which shows in the body that the content was read from there.
 */
import { appendFile } from "./fileParts";

jest.unmock("./fileParts");
jest.mock("expo-file-system", () => ({
  File: function File(uri: string) {
    return { bytes: async () => Buffer.from(`content of ${uri}`) };
  },
}));

test("the phone's fetch sends a picked file with its name, type and content", async () => {
  const { installFormDataPatch } = jest.requireActual("expo/src/winter/FormData");
  const { convertFormDataAsync } = jest.requireActual("expo/src/winter/fetch/convertFormData");
  const PhoneForm = jest.requireActual("react-native/Libraries/Network/FormData").default;
  const form = new (installFormDataPatch(PhoneForm))();

  await appendFile(form, "photo", { uri: "file:///a/1", type: "image/jpeg", fileName: "me.jpg" });

  const { body } = await convertFormDataAsync(form);
  expect(Buffer.from(body).toString()).toContain(
    'name="photo"; filename="me.jpg"\r\ncontent-type: image/jpeg\r\n\r\ncontent of file:///a/1\r\n',
  );
});
