/*
 * Gives pickImage photos of various sizes and formats, and checks both the file it answers with
 * and the resize it asked for. Picker and manipulator are mocks, so no picture is decoded and the
 * sizes come from the table alone.
 */
import { ImageManipulator } from "expo-image-manipulator";
import { launchImageLibraryAsync } from "expo-image-picker";
import { pickImage } from "./imagePicker";

jest.mock("expo-image-picker", () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock("expo-image-manipulator", () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: { JPEG: "jpeg" },
}));

// The fifth column is the expected resize; undefined means that the original goes out untouched.
// The gallery's limit is 900: 4000 × 3000 shrinks to a width of 900, while 600 × 800 keeps its
// height and is only converted to JPEG.
test.each([
  ["a small one stays", "a.png", "image/png", [800, 600], undefined, "a.png"],
  ["a large one shrinks", "a.png", "image/png", [4000, 3000], { width: 900 }, "a.jpg"],
  ["a small one that few can see", "a.HEIC", "image/heic", [600, 800], { height: 800 }, "a.jpg"],
])("a chosen photo: %s", async (_, fileName, mimeType, [width, height], size, sentAs) => {
  const resize = jest.fn(() => ({
    renderAsync: async () => ({ saveAsync: async () => ({ uri: "file:///new", base64: "" }) }),
  }));
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({ resize } as never);
  const asset = { uri: "file:///own", fileName, mimeType, width, height };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets: [asset] } as never);
  expect(await pickImage("gallery")).toMatchObject({
    uri: size ? "file:///new" : "file:///own",
    type: size ? "image/jpeg" : mimeType,
    fileName: sentAs,
  });
  expect(resize.mock.calls).toEqual(size ? [[size]] : []);
});
