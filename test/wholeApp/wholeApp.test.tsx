/*
 * Runs one test per entry in VISITS: it starts the app, brings up that screen and waits until the
 * expected text or a complaint turns up. Either ends the wait, so the checks after it decide the
 * result. They read the shared complaints first, then the text, then walk the rendered tree for
 * stray strings and nested buttons.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ReactTestRendererNode } from "react-test-renderer";
import type { RouteName } from "../../app/navigation/params";
import { ROUTE_NAMES } from "../../app/navigation/routes";
import { navigationRef } from "../../app/navigation/service";
import { complaints, open, start, textsOnShow } from "./start";
import { VISITS, type Visit } from "./visits";

// One screen alone: npx jest wholeApp -t CART_SCREEN --selectProjects ios

/** On a phone, each of them is a crash. */
function textsOutsideText(node: ReactTestRendererNode | ReactTestRendererNode[] | null): string[] {
  if (typeof node === "string") return node ? [node] : [];
  if (Array.isArray(node)) return node.flatMap(textsOutsideText);
  // The pattern is unanchored, so a host type such as TextInput also ends the descent, and strings
  // beneath it are accepted.
  return !node || /Text|TSpan/.test(node.type) ? [] : textsOutsideText(node.children);
}

/** VoiceOver finds only the outer of two. */
function buttonsInButtons(
  node: ReactTestRendererNode | ReactTestRendererNode[] | null,
  isWithin = false,
): string[] {
  if (!node || typeof node === "string") return [];
  if (Array.isArray(node)) return node.flatMap((one) => buttonsInButtons(one, isWithin));
  const { accessible, onClick, accessibilityLabel } = node.props;
  const isButton = node.type === "View" && accessible && !!onClick;
  // Once true, the flag stays true all the way down, so a button counts as nested even with plain
  // views in between.
  const within = buttonsInButtons(node.children, isWithin || isButton);
  return isButton && isWithin ? [accessibilityLabel ?? "without a label", ...within] : within;
}

const nameOf = (route: string) => Object.entries(ROUTE_NAMES).find(([, it]) => it === route)?.[0];
const visits = (Object.entries(VISITS) as [RouteName, Visit][]).map(([route, visit]) => ({
  name: nameOf(route),
  route,
  visit,
}));

test.each(visits)("$name opens", async ({ route, visit }) => {
  const app = await start(visit);
  const { text } = visit;

  const opensSwitcher = route === ROUTE_NAMES.TAB_BRANDS;
  if (opensSwitcher) fireEvent.press(await screen.findByRole("tab", { name: route }));
  else await open(app, route, visit);

  const shown = () => [...screen.queryAllByText(text), ...screen.queryAllByLabelText(text)];
  // With no complaints and two matches this is 0 || 2, which passes; a complaint passes too,
  // sparing the full 15 seconds.
  const proof = () => expect(complaints.length || shown().length).toBeTruthy();
  await waitFor(proof, { timeout: 15_000 }).catch(() => {}); // what is amiss is told below
  await act(app.settled);

  expect(complaints).toEqual([]);
  if (shown().length === 0) throw new Error(`No ${text} among: ${textsOnShow().join(" | ")}`);
  expect(textsOutsideText(screen.toJSON())).toEqual([]);
  expect(buttonsInButtons(screen.toJSON())).toEqual([]);
  // Pressing the switcher's tab is exempt from the route check.
  if (!opensSwitcher) expect(navigationRef.getCurrentRoute()?.name).toBe(route);
});
