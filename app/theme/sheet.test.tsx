/*
 * Checks that `sheet` reuses what it built for the same arguments, and builds anew with the
 * current W and H after a window change, which the tests imitate by emitting React Native's own
 * dimensions event.
 */
import { DeviceEventEmitter, Dimensions } from "react-native";
import { H, W } from "./metrics";
import { sheet } from "./sheet";

const turnTo = (width: number, height: number) => {
  const window = { width, height, scale: 1, fontScale: 1 };
  DeviceEventEmitter.emit("didUpdateDimensions", { window, screen: window });
};

test("builds a sheet once for each set of inputs", () => {
  const build = jest.fn((colors: { text: string }, isFirst?: boolean) => ({
    row: { color: colors.text, marginTop: isFirst ? 0 : 8 },
  }));
  const styles = sheet(build);
  const light = { text: "#000" };
  const dark = { text: "#fff" };
  expect(styles(light, true)).toBe(styles(light, true));
  expect(styles(light).row).toEqual({ color: "#000", marginTop: 8 });
  expect(styles(light)).not.toBe(styles(light, true));
  expect(styles(dark, true).row.color).toBe("#fff");
  // Three sets: light with true, light alone, dark with true. Repeated calls add none.
  expect(build).toHaveBeenCalledTimes(3);
});

test("follows the window, within a phone's width", () => {
  const before = Dimensions.get("window");
  const styles = sheet(() => ({ page: { width: W, height: H } }));
  turnTo(390, 844);
  expect(styles().page).toEqual({ width: 390, height: 844 });
  turnTo(1280, 800);
  expect(styles().page).toEqual({ width: 430, height: 800 });
  // Dimensions, W and H outlive a test, so the old size is put back.
  turnTo(before.width, before.height);
});
