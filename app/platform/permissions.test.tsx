/*
 * Checks that location requests made at the same time share one question, and that a later request
 * asks anew.
 */
import { requestForegroundPermissionsAsync } from "expo-location";
import { requestLocationPermission } from "./permissions";

jest.mock("expo-location", () => ({
  getForegroundPermissionsAsync: async () => ({ granted: false }),
  requestForegroundPermissionsAsync: jest.fn(),
}));

test("all who ask for the position at once get the answer, which an iPhone gives to the last question only", async () => {
  let answer = (_: { granted: boolean }) => {};
  // Each question replaces the answer function, so an earlier one could never be settled.
  const question = async () => new Promise<{ granted: boolean }>((resolve) => (answer = resolve));
  jest
    .mocked<() => Promise<object>>(requestForegroundPermissionsAsync)
    .mockImplementation(question);
  const ask = async () => {
    const asked = requestLocationPermission();
    // Gives the request time to get past the permission check and put its question.
    await new Promise(setImmediate);
    // Wrapped in an object, as an async function would otherwise wait for the returned promise
    // itself.
    return { asked };
  };
  const [first, second] = [await ask(), await ask()];
  answer({ granted: true });
  expect(await Promise.all([first.asked, second.asked])).toEqual([true, true]);

  const later = await ask();
  answer({ granted: false });
  expect(await later.asked).toBe(false);
});
