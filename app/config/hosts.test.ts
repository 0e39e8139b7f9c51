/*
 * Checks how links are rewritten for pages within the app. The rewriting cases need EXPO_OS to be
 * other than "web", where links stay unchanged.
 */
import { reachable, SERVER } from "./hosts";

test.each([
  ["a brand's page in development", "http://bn.localhost:3000/blog/", `${SERVER}/shops/bn/blog/`],
  ["another page of the local server", `${SERVER}/track?id=1`, `${SERVER}/track?id=1`],
  ["a courier's plain page", "http://courier.example/t?id=1", "https://courier.example/t?id=1"],
])("%s is shown within the app", (_, link, shown) => {
  expect(reachable(link)).toBe(shown);
});
