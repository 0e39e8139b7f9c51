import "./nativeModules";
import { format } from "node:util";
import { act, render, screen, waitFor } from "@testing-library/react-native";
import { handleAEMNavigation } from "../../app/navigation/linkRouter";
import type { RouteName } from "../../app/navigation/params";
import { NavigationService, navigationRef } from "../../app/navigation/service";
import { initAwsDetails } from "../../app/startup/remoteConfig";
import { stateRestored } from "../../app/store/actions";
import { changeAppBrand } from "../../app/store/brand/brandThunks";
import { getReduxStore } from "../../app/store/holder";
import { updateShowWalkthrough } from "../../app/store/session/shopContent";
import { type AppStore, createStore } from "../../app/store/store";
import { connectBackEnd } from "../backEnd";
import type { Visit } from "./visits";

jest.setTimeout(120_000); // the first visit loads the whole app

// The sign-in prompt would lie over every screen that a guest opens.
jest.mock("../../app/screens/home/useHomeStart", () => ({
  ...jest.requireActual("../../app/screens/home/useHomeStart"),
  useLoginPrompt: () => {},
}));

// The root asks for its configuration as soon as it is loaded.
const fresh = createStore();
connectBackEnd(fresh);
const { AppRedux }: typeof import("../../app/AppRedux") = require("../../app/AppRedux");
const store = getReduxStore() as AppStore;

/** What the app has complained about since its start. */
export const complaints: string[] = [];
for (const level of ["error", "warn"] as const) {
  jest.spyOn(console, level).mockImplementation((...details) => {
    const complaint = format(...details);
    // The app runs on its own here: answers and timers come when they come.
    if (!/\bact\(/.test(complaint)) complaints.push(complaint.slice(0, 1000));
  });
}

/** Starts the app as a shopper has it after some use, with a back end and a session of its own. */
export async function start({ brand = "bn", customer, before }: Partial<Visit>) {
  complaints.length = 0;
  const app = connectBackEnd(store);
  store.dispatch(stateRestored(fresh.getState()));
  await initAwsDetails();
  store.dispatch(changeAppBrand(brand));
  store.dispatch(updateShowWalkthrough(false));
  await app.settled();
  if (customer) await app.signIn(customer);
  await before?.(app);
  render(<AppRedux />);
  await waitFor(() => expect(navigationRef.isReady()).toBe(true), { timeout: 10_000 });
  return app;
}

/** Goes a visit's way to its screen. */
export async function open(
  app: ReturnType<typeof connectBackEnd>,
  route: RouteName,
  { link, params }: Visit,
) {
  const given = typeof params === "function" ? await params(app) : params;
  if (link) await act(() => handleAEMNavigation(navigationRef, link));
  else act(() => NavigationService.navigate(navigationRef, route, given));
}

export const textsOnShow = () =>
  screen
    .queryAllByText(/./)
    .map(({ children }) => children.filter((child) => typeof child === "string").join(""));
