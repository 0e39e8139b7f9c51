/*
 * Checks both ways by which a link arrives, at launch and while the app runs: the tools' link is
 * dropped, and a shop's link passes unchanged.
 */
import { Linking } from "react-native";
import { getLaunchLink, onLink } from "./links";

jest.unmock("./links");

const TOOLS = "com.mallora.qelmallora://expo-development-client/?url=http%3A%2F%2F10.0.0.2%3A8081";
const SHIRT = "https://www.brenvik.example/p/shirt-1";

test("the link by which Expo's tools start the app is no wish of a shopper's", async () => {
  const launch = jest.spyOn(Linking, "getInitialURL");
  launch.mockResolvedValueOnce(TOOLS).mockResolvedValueOnce(SHIRT);
  expect([await getLaunchLink(), await getLaunchLink()]).toEqual([null, SHIRT]);

  const listen = jest.spyOn(Linking, "addEventListener");
  const listener = jest.fn();
  onLink(listener);
  // Calls the handler that onLink gave to Linking, as an incoming link would.
  for (const url of [TOOLS, SHIRT]) listen.mock.calls[0]?.[1]({ url });
  expect(listener.mock.calls).toEqual([[SHIRT]]);
});
