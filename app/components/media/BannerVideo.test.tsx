/*
 * Tests the video banner through its two wrappers, with expo-video replaced by one fake player.
 * The tests press the controls, send player events by hand and move the clock, then look at which
 * source was asked for, what the owner was told and which button is shown.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { AppState, View } from "react-native";
import { show } from "../../../test/show";
import { Picture } from "./Picture";
import { VideoPlayer } from "./VideoPlayer";
import { VideoPlayer2 } from "./VideoPlayer2";

const mockListeners = new Set<[name: string, listener: (event: object) => void]>();
/**
 * `act` lets the state changes settle before the next expectation.
 */
const tellOf = (name: string, event: object = {}) =>
  act(() => {
    for (const [heard, listener] of mockListeners) if (heard === name) listener(event);
  });
/**
 * One object for all renders: the banner's effect depends on the player and would run again with
 * each new one. `clearAllMocks` empties the calls of `play` and `pause`, but the plain fields keep
 * their values from test to test.
 */
const mockPlayer = {
  play: jest.fn(),
  pause: jest.fn(),
  currentTime: 0,
  muted: false,
  playing: false,
  status: "idle",
  addListener: (...entry: [name: string, listener: (event: object) => void]) => {
    mockListeners.add(entry);
    return { remove: () => mockListeners.delete(entry) };
  },
};
const mockSource = jest.fn();
// Jest lifts this call above the imports, and lets its factory use outer variables only if their
// names begin with "mock".
jest.mock("expo-video", () => ({
  useVideoPlayer: (source: string | null) => {
    mockSource(source);
    return mockPlayer;
  },
  VideoView: () => null,
}));

let top = 0;
const button = (name: string) => screen.getByRole("button", { name });

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  top = 100;
  // Answers at once with a box 200 high at `top`, which a test can change to scroll it.
  jest
    .spyOn(View.prototype, "measureInWindow")
    .mockImplementation((tell) => tell(0, top, 390, 200));
});
afterEach(() => jest.useRealTimers());

const video = (more: object = {}) => (
  <VideoPlayer2 videoUri="https://cdn.test/a film.mp4" {...more} />
);

test("it starts by itself without sound, and its controls work", () => {
  const tell = jest.fn();
  show(video({ onVideoPlayChanged: tell }));
  expect(mockSource).toHaveBeenCalledWith("https://cdn.test/a%20film.mp4");
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
  expect(mockPlayer.muted).toBe(true);
  fireEvent.press(button("Sound on"));
  expect(mockPlayer.muted).toBe(false);
  fireEvent.press(button("Pause"));
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
  // One call at the start and one for the pause. The press on the sound adds none, as the effect
  // doesn't depend on it.
  expect(tell.mock.calls).toEqual([[true], [false]]);
});

test.each([
  ["scrolled away, it rests", {}, "Play"],
  ["scrolled away, it plays on if it may", { autoLoad: true }, "Pause"],
])("%s", (_, more, control) => {
  show(video(more));
  top = 5000;
  // Just long enough for one round of the banner's check, which runs every 1000 ms.
  act(() => jest.advanceTimersByTime(1000));
  expect(button(control)).toBeOnTheScreen();
});

test("at its end it is rewound and waits", () => {
  show(video());
  // Any value but 0, or the rewinding couldn't be seen.
  mockPlayer.currentTime = 12;
  tellOf("playToEnd");
  expect(mockPlayer.currentTime).toBe(0);
  expect(button("Play")).toBeOnTheScreen();
});

test("one that fails counts as stopped, and loads anew with the next press", () => {
  const tell = jest.fn();
  show(video({ onVideoPlayChanged: tell }));
  tellOf("statusChange", { error: { message: "no connection" } });
  expect(tell).toHaveBeenLastCalledWith(false);
  // After the error the banner no longer wants the video, so the hook gets `null` until the next
  // play.
  expect(mockSource).toHaveBeenLastCalledWith(null);
  fireEvent.press(button("Play"));
  expect(mockSource).toHaveBeenLastCalledWith("https://cdn.test/a%20film.mp4");
  expect(tell).toHaveBeenLastCalledWith(true);
});

test("it loads nothing while its poster stands for it", () => {
  const film = "https://cdn.test/film.mp4";
  show(<VideoPlayer video={film} poster="https://cdn.test/film.jpg" isPaused />);
  expect(mockSource).toHaveBeenLastCalledWith(null);
  // Without a poster, the video's first picture is all there is to see.
  show(<VideoPlayer video={film} isPaused />);
  expect(mockSource).toHaveBeenLastCalledWith(film);
});

test("its poster stays until there is something to see", () => {
  show(video({ posterUri: "https://cdn.test/film.jpg" }));
  tellOf("playingChange", { isPlaying: true });
  // `status` is still "idle" here, so `playingChange` alone left the poster up; the coming
  // `statusChange` needs `playing` to be true.
  mockPlayer.playing = true;
  expect(screen.UNSAFE_queryByType(Picture)).not.toBeNull();
  tellOf("statusChange", { status: "readyToPlay" });
  expect(screen.UNSAFE_queryByType(Picture)).toBeNull();
});

test("it waits for the shopper who has left the app", () => {
  show(video());
  act(() => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]("background"));
  expect(button("Play")).toBeOnTheScreen();
});
