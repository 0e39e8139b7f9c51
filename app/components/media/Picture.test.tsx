/*
 * Checks when a failed picture is tried again, with the image component replaced by one that draws
 * nothing. The test calls the handlers that were last passed on, as the device would.
 */
import { act } from "@testing-library/react-native";
import { show } from "../../../test/show";
import { onConnectionChange } from "../../platform/network";
import { ImageFile } from "./ImageFile";
import { Picture } from "./Picture";

const mockMounted = jest.fn();
jest.mock("./ImageFile", () => ({
  ImageFile: jest.fn(() => {
    // With no dependencies the effect runs once per mount, so renders aren't counted, only the
    // fresh start a new `key` brings.
    jest.requireActual("react").useEffect(mockMounted, []);
    return null;
  }),
}));

test("a picture that failed is loaded anew once a lost connection is back", () => {
  show(<Picture source="https://cdn.test/a.jpg" />);
  act(() => jest.mocked(ImageFile).mock.lastCall?.[0].onError());
  const report = (online: boolean) =>
    act(() => jest.mocked(onConnectionChange).mock.lastCall?.[0](online));
  // The connection wasn't lost, so the server doesn't have the picture: trying again would be in vain.
  report(true);
  expect(mockMounted).toHaveBeenCalledTimes(1);
  report(false);
  report(true);
  expect(mockMounted).toHaveBeenCalledTimes(2);
});
