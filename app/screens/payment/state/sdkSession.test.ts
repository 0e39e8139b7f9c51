/*
 * Tests the SDK session with fake timers and a fake SDK that ignores requests, so answers come
 * only through `tell`.
 */
import { chooseSdks } from "../../../platform/sdks/sdks";
import { getCardInfo, processTransaction } from "./sdkSession";

let tell = (_event: object) => {};
beforeEach(() => {
  jest.useFakeTimers();
  // A new SDK object for each test makes the session subscribe again, which points `tell` at its
  // listener.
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
});

test("a look-up that got no answer doesn't take the answer to the next", async () => {
  const lost = getCardInfo("4242424242424242", "");
  // The full patience, so the first look-up is given up. Still open, it would take the answer
  // meant for the second.
  jest.advanceTimersByTime(10_000);
  expect(await lost).toBeUndefined();

  const next = getCardInfo("6011111111111117", "");
  tell({ event: "process_result", payload: { action: "cardInfo", brand: "RUPAY" } });
  expect(await next).toHaveProperty("payload.brand", "RUPAY");
});

test("on an iPhone a transaction ends once the bank's page has left the screen", async () => {
  jest.replaceProperty(jest.requireMock("../../../platform/device"), "PLATFORM", "ios");
  const onEnd = jest.fn();
  processTransaction("MQ1", "", { action: "nbTxn" }).then(onEnd);
  tell({ event: "process_result", payload: { orderId: "MQ1", status: "charged" } });
  await jest.advanceTimersByTimeAsync(300);
  // 300 ms after the result the promise is still pending; by 700 ms it has resolved.
  expect(onEnd).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(400);
  expect(onEnd).toHaveBeenCalled();
});
