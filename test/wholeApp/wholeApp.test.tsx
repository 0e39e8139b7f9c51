import "./nativeModules";
import { format } from "node:util";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { ReactTestRendererNode } from "react-test-renderer";
import { handleAEMNavigation } from "../../app/navigation/linkRouter";
import type { RouteName } from "../../app/navigation/params";
import { ROUTE_NAMES } from "../../app/navigation/routes";
import { NavigationService, navigationRef } from "../../app/navigation/service";
import { initAwsDetails } from "../../app/startup/remoteConfig";
import { stateRestored } from "../../app/store/actions";
import { changeAppBrand } from "../../app/store/brand/brandThunks";
import { getReduxStore } from "../../app/store/holder";
import { updateShowWalkthrough } from "../../app/store/session/shopContent";
import { type AppStore, createStore } from "../../app/store/store";
import { connectBackEnd } from "../backEnd";
import { VISITS, type Visit } from "./visits";

// One screen alone: npx jest wholeApp -t CART_SCREEN --selectProjects ios

jest.setTimeout(120_000); // the first visit loads the whole app

// It would lie over every screen that a guest opens.
jest.mock("../../app/screens/home/useHomeStart", () => ({
  ...jest.requireActual("../../app/screens/home/useHomeStart"),
  useLoginPrompt: () => {},
}));

// The root asks for its configuration as soon as it is loaded.
const fresh = createStore();
connectBackEnd(fresh);
const { AppRedux }: typeof import("../../app/AppRedux") = require("../../app/AppRedux");
const store = getReduxStore() as AppStore;

let complaints: string[] = [];
for (const level of ["error", "warn"] as const) {
  jest.spyOn(console, level).mockImplementation((...details) => {
    const complaint = format(...details);
    // The app runs on its own here: answers and timers come when they come.
    if (!/\bact\(/.test(complaint)) complaints.push(complaint.slice(0, 1000));
  });
}

/** On a phone, each of them is a crash. */
function textsOutsideText(node: ReactTestRendererNode | ReactTestRendererNode[] | null): string[] {
  if (typeof node === "string") return node ? [node] : [];
  if (Array.isArray(node)) return node.flatMap(textsOutsideText);
  return !node || /Text|TSpan/.test(node.type) ? [] : textsOutsideText(node.children);
}

const textsOnShow = () =>
  screen
    .queryAllByText(/./)
    .flatMap(({ children }) => children.filter((child) => typeof child === "string"))
    .join(" | ");

async function start({ brand = "bn", customer, before }: Visit) {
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

const nameOf = (route: string) => Object.entries(ROUTE_NAMES).find(([, it]) => it === route)?.[0];
const visits = (Object.entries(VISITS) as [RouteName, Visit][]).map(([route, visit]) => ({
  name: nameOf(route),
  route,
  visit,
}));

test.each(visits)("$name opens", async ({ route, visit }) => {
  complaints = [];
  const app = await start(visit);
  const { link, params, text } = visit;
  const given = typeof params === "function" ? await params(app) : params;

  const opensSwitcher = route === ROUTE_NAMES.TAB_BRANDS;
  if (opensSwitcher) fireEvent.press(await screen.findByRole("tab", { name: route }));
  else if (link) await act(() => handleAEMNavigation(navigationRef, link));
  else act(() => NavigationService.navigate(navigationRef, route, given));

  const shown = () => [...screen.queryAllByText(text), ...screen.queryAllByLabelText(text)];
  const proof = () => expect(complaints.length || shown().length).toBeTruthy();
  await waitFor(proof, { timeout: 15_000 }).catch(() => {}); // what is amiss is told below
  await act(app.settled);

  expect(complaints).toEqual([]);
  if (shown().length === 0) throw new Error(`No ${text} among: ${textsOnShow()}`);
  expect(textsOutsideText(screen.toJSON())).toEqual([]);
  if (!opensSwitcher) expect(navigationRef.getCurrentRoute()?.name).toBe(route);
});
