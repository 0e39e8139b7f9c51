/*
 * Plays scripts of named steps against useClaim and counts the claims sent and the pending tiles
 * run. Focus, login and readiness live in one shared object that the mocks and the hook's
 * arguments read; a step changes it and renders again. Time is faked, so the waits cost nothing.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ApiResponse } from "../../../api/http";
import type { Action, Tile } from "../tiles";
import { useClaim } from "./useClaim";

/**
 * Jest lifts jest.mock above the imports and lets its factories use outer variables only if their
 * names begin with "mock".
 */
const mockScene = { isLoggedIn: false, isFocused: true, isReady: false };
jest.mock("@react-navigation/native", () => ({ useIsFocused: () => mockScene.isFocused }));
jest.mock("../../../store/accessors", () => ({ useCoreUserState: () => mockScene }));
jest.useFakeTimers();

function scan(answer: ApiResponse | null = { success: true, results: { claim_points: 50 } }) {
  // The object outlives a single test, so each scan starts by putting it back.
  Object.assign(mockScene, { isLoggedIn: false, isFocused: true, isReady: false });
  // The answer takes 500 ms, which leaves time for steps to fall while a claim is on its way.
  const claim = jest.fn(
    () => new Promise<typeof answer>((resolve) => setTimeout(resolve, 500, answer)),
  );
  const run = jest.fn();
  const hook = renderHook(() =>
    useClaim({ isReady: mockScene.isReady, isUnknown: false, claim, run }),
  );
  // The callback ignores the argument of rerender; it is the changed object that the next render
  // reads.
  const set = (change: Partial<typeof mockScene>) =>
    hook.rerender(Object.assign(mockScene, change));
  const keep = (action: Action) => act(() => hook.result.current.setPending({ action } as Tile));
  const wait = () => act(() => jest.advanceTimersByTimeAsync(4000));
  const steps = {
    ready: () => set({ isReady: true }),
    reload: () => set({ isReady: false }),
    signIn: () => set({ isLoggedIn: true }),
    leave: () => set({ isFocused: false }),
    back: () => set({ isFocused: true }),
    press: () => act(() => hook.result.current.claimAgain()),
    chat: () => keep("chatbot"),
    points: () => keep("viewloyalty"),
    wait,
  };
  const play = async (script: string) => {
    // The pending tile waits 3500 ms after an answer that itself took 500, so the two added waits
    // of 4000 ms let both finish.
    for (const step of `${script} wait wait`.split(" ")) await steps[step as keyof typeof steps]();
    return { claims: claim.mock.calls.length, runs: run.mock.calls.length };
  };
  return play;
}

// The rows cover each order of events. In the fifth, presses before and during the claim add none
// to the count; in the last, leaving the page drops the pending chat, while the claim still goes
// out on return.
test.each([
  ["signIn", 0, 0],
  ["ready chat", 0, 0],
  ["signIn ready", 1, 0],
  ["ready signIn reload ready wait reload ready", 1, 0],
  ["signIn press ready press press", 1, 0],
  ["ready points signIn", 1, 1],
  ["ready chat signIn wait wait leave back", 1, 1],
  ["ready chat leave signIn wait back", 1, 0],
])("%s: %i claims, %i pending tiles run", async (script, claims, runs) => {
  expect(await scan()(script)).toEqual({ claims, runs });
});

test("a claim that failed is repeated by a press, and not by the pending tile", async () => {
  const play = scan(null);
  // The null answer leaves isAttempted false, so the kept points tile isn't run; running it would
  // repeat the failed claim.
  expect(await play("ready points signIn")).toEqual({ claims: 1, runs: 0 });
  expect(await play("press")).toEqual({ claims: 2, runs: 0 });
});
