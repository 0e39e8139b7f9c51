import { chooseSdks } from "../../../platform/sdks/sdks";
import { getCardInfo } from "./sdkSession";

test("a look-up that got no answer doesn't take the answer to the next", async () => {
  jest.useFakeTimers();
  let tell = (_event: object) => {};
  chooseSdks({
    payment: {
      addListener(_name, listener) {
        tell = (event) => listener(JSON.stringify(event));
        return () => {};
      },
      initiate() {},
      isInitialised: async () => true,
      process() {},
    },
  });
  const lost = getCardInfo("4242424242424242", "");
  jest.advanceTimersByTime(10_000);
  expect(await lost).toBeUndefined();

  const next = getCardInfo("6011111111111117", "");
  tell({ event: "process_result", payload: { action: "cardInfo", brand: "RUPAY" } });
  expect(await next).toHaveProperty("payload.brand", "RUPAY");
});
