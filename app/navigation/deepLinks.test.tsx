/*
 * Takes the queue of deep links through one long story: splash, menu, missing brand, repeated
 * links and a running payment. The router is mocked and each opening stays pending until the test
 * ends it, so the order can be checked step by step. The queue lives in module variables, so later
 * steps build on what earlier ones left behind.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import { getLaunchLink, onLink } from "../platform/links";
import { stateRestored } from "../store/actions";
import { setSelectedApp } from "../store/brand/brandSlice";
import { injectStore } from "../store/holder";
import { createStore } from "../store/store";
import { handleDeepLinking, initializeDeepLink } from "./deepLinks";
import { handleAEMNavigation } from "./linkRouter";
import { ROUTE_NAMES } from "./routes";
import { NavigationService, navigationRef } from "./service";

jest.mock("../platform/links");
jest.mock("./linkRouter");

const Stack = createNativeStackNavigator();
const Empty = () => null;
const opened: string[] = [];
let finish: () => void = () => {};
/** Lets promises, timers that are due and what they lead to run. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve)));

const LAUNCHED = "https://www.brenvik.example/p/shirt-1?authkey=s3cret&a=1";

test("links wait for their turn, open one after the other, and each once", async () => {
  const store = createStore();
  // Must come before initializeDeepLink, which subscribes to the store only once.
  injectStore(store);
  jest.mocked(getLaunchLink).mockResolvedValue(LAUNCHED);
  // Notes the link and hands its promise's resolver to finish; until that is called, the queue
  // counts the link as being opened.
  jest.mocked(handleAEMNavigation).mockImplementation((_navigation, link) => {
    opened.push(link ?? "");
    return new Promise((resolve) => {
      finish = resolve;
    });
  });
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={ROUTE_NAMES.SPLASH} component={Empty} />
        <Stack.Screen name={ROUTE_NAMES.MENU} component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

  // The second call must change nothing, or the launch link would be received twice.
  initializeDeepLink();
  initializeDeepLink();
  await settle();
  // The splash is still the first route, so the link stays in the queue.
  expect(opened).toEqual([]);

  act(() => NavigationService.replace(navigationRef, ROUTE_NAMES.MENU));
  await settle();
  expect(opened).toEqual([LAUNCHED]);
  // The authkey is gone from both the address and the query, while the other parameter stays.
  expect(store.getState().AfSlice.utmParameters).toEqual({
    url: "https://www.brenvik.example/p/shirt-1?a=1",
    path: ["p", "shirt-1"],
    query: { a: "1" },
  });
  expect(store.getState().BrandReducer.isNavigated).toBe(true);

  // The system reports the same link again, and a short link, which the attribution service resolves.
  const [[receive]] = jest.mocked(onLink).mock.calls as [[(link: string) => void]];
  for (const link of [LAUNCHED, "https://mallora-bn.onelink.me/x", "/c/shirts"]) receive(link);
  await settle();
  // The launch link is still at the head of the queue, so its repetition is dropped; the short
  // link is ignored, and the path waits behind.
  expect(opened).toHaveLength(1);

  // A bare path depends on the brand, which the shopper hasn't chosen yet.
  finish();
  await settle();
  receive(LAUNCHED);
  // The launch link has left the queue, but it was opened less than 3000 ms ago.
  expect(opened).toHaveLength(1);
  store.dispatch(setSelectedApp({ data: "bn" }));
  await settle();
  expect(opened).toEqual([LAUNCHED, "/c/shirts"]);

  finish();
  await settle();
  // Beyond those 3000 ms, the same path counts as a new wish.
  jest.spyOn(Date, "now").mockReturnValue(Date.now() + 60_000);
  const { PaymentAttemptReducer } = store.getState();
  const paying = { ...PaymentAttemptReducer, attempt: { phase: "inSdk" } } as const;
  store.dispatch(stateRestored({ PaymentAttemptReducer: paying }));
  handleDeepLinking({ url: "/c/shirts" });
  store.dispatch(stateRestored({ PaymentAttemptReducer }));
  // The end of the payment only schedules the opening with a time-out, so nothing has happened yet
  // at this point.
  expect(opened).toHaveLength(2); // whoever ended the payment now opens its last page
  await settle();
  expect(opened).toEqual([LAUNCHED, "/c/shirts", "/c/shirts"]);
});
