/*
 * Drives the try-on from its buttons and checks the preview requests, the panels and the stored
 * results. `open` resets storage, replaces `fetch` and mounts the scene. Preview requests pile up
 * in `previews` in the order they were sent and stay pending until a test answers them, so answers
 * can come late or out of order. Other requests are answered at once from the `answers` object,
 * which a test may alter while the scene runs.
 */
import { NavigationContainer } from "@react-navigation/native";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { show } from "../../../test/show";
import { showAlert } from "../../utils/device/alert";
import { StorageHelper } from "../../utils/storage/storage";
import { Scene } from "./Scene";
import type { SceneProps } from "./sceneProps";

jest.mock("../../utils/device/alert");

const MODEL = "The model from the front";
const thumbs = (...ids: number[]) => ids.map((id) => ({ id, thumb: `${id}.png` }));

const previews: { request: Record<string, string>; answer: (reply: object) => Promise<void> }[] =
  [];
// A preview that is left waiting would keep its time-out running.
afterEach(async () => {
  // Emptying the list while answering keeps one test's previews out of the next one's indexes.
  for (const { answer } of previews.splice(0)) await answer({});
});

/** The previews wait for the test's answer; what `answers` doesn't name fails. */
async function open(props: Partial<SceneProps>, stored: Record<string, object> = {}) {
  // Storage is cleared and filled before the scene mounts, because the scene reads it on opening.
  await StorageHelper.multiRemove((await StorageHelper.getAllKeys()) || []);
  for (const [key, it] of Object.entries(stored))
    await StorageHelper.saveItem(key, JSON.stringify(it));
  const answers: Record<string, object> = { getthumbs: { themes: [], skin_male: thumbs(1, 2, 3) } };
  globalThis.fetch = async (url, init) => {
    if (String(url).includes("getVirtualData")) {
      return new Promise((resolve) => {
        const answer = (reply: object) => act(async () => resolve(Response.json(reply)));
        previews.push({ request: JSON.parse(String(init?.body)), answer });
      });
    }
    // A name matches when the address contains it. With no match `answer` stays undefined and the
    // reply is a 500.
    const [, answer] = Object.entries(answers).find(([name]) => String(url).includes(name)) ?? [];
    return Response.json(answer ?? {}, { status: answer ? 200 : 500 });
  };
  const { unmount } = show(
    <NavigationContainer>
      <Scene styleid="7" gender="1" closePopup={() => {}} {...props} />
    </NavigationContainer>,
  );
  // The buttons appear only after the storage has been opened, so this wait must come before a
  // press.
  await screen.findByLabelText("Personalise");
  return { answers, unmount };
}

/**
 * `sizeDetails` packs one garment's sizes into a string divided by semicolons, and the 6.1 that
 * opens `modelSize` leads to the stored inches of 1.
 */
const reply = (fImage: string) => ({
  fImage,
  itemList: "7",
  sizeDetails: ["S;M;L"],
  modelSize: "6.1,80,40,'',34,40",
});
/**
 * Labels win over visible text. The lookup by label gives null when it finds nothing, and the one
 * by text then throws if it fails too.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.queryByLabelText(name) ?? screen.getByText(name)));
const stored = async (key: string) => JSON.parse(await StorageHelper.readItem(key, "{}"));

it("counts only the newest answer, and none after closing", async () => {
  const { unmount } = await open({});
  await previews[0]?.answer(reply("first"));
  await press("Customize");
  await press("Skin Tone 1");
  await press("Skin Tone 2");
  expect(previews.map(({ request }) => request.P2)).toEqual(["3", "1", "2"]);
  // The third request is answered before the second. The late answer must not replace it, so
  // storage holds `newest` at the end, and neither `late` nor `closed`.
  await previews[2]?.answer(reply("newest"));
  await previews[1]?.answer(reply("late"));
  await press("Skin Tone 3");
  unmount();
  await previews[3]?.answer(reply("closed"));
  expect(await stored("modelPrevMale")).toEqual({ front: "newest" });
  expect(await stored("bodyDetailsMale")).toMatchObject({ heightInchMale: "1", chestSize: "40" });
});

it("shows the last garment only while waiting, and tries again after an unreadable answer", async () => {
  await open({}, { modelPrevMale: { front: "other" } });
  // The stored picture of another garment fills the wait. Once the answer turns out to have no
  // picture it must go, or the shopper would take it for this garment.
  expect(screen.getByLabelText(MODEL)).toBeTruthy();
  await previews[0]?.answer({ success: true });
  await screen.findByText("Try again");
  expect(screen.queryByLabelText(MODEL)).toBeNull();
  await press("Try again");
  await previews[1]?.answer(reply("this"));
  expect(await screen.findByLabelText(MODEL)).toBeTruthy();
});

it("dresses a woman once she has given her measures, even without lipstick shades", async () => {
  await open({ gender: "0" });
  // Without the first visit's card the empty room still tells the way on.
  await press("Dismiss");
  await press("Personalise here");
  await press("NEXT");
  // The first page of the form sends nothing; the request follows `DONE`.
  expect(previews).toEqual([]);
  await press("DONE");
  await waitFor(() => expect(previews).toHaveLength(1));
  expect(screen.queryByText("Personalise here")).toBeNull();
  // The thumbs hold `skin_male` alone, so there are no shades to choose from, and P6 goes out
  // empty instead of holding up the request.
  expect(previews[0]?.request).toMatchObject({
    P2: "3",
    P3: "6",
    P6: "",
    P7: "5.8,56,30,A,Auto,Auto,0",
  });
});

it("dresses a child of another age while the other buttons stay at hand", async () => {
  await open({ gender: "2" });
  const dressed = { fImage: "AA", thumb: ["AA"] };
  await previews[0]?.answer(dressed);
  await press("Personalise");
  await press("7-9 YEARS");
  // Age ranges count from 1, so 3 is the entry at index 2 of `AGE_RANGES`.
  expect(previews[1]?.request.P7).toBe(3);
  await previews[1]?.answer(dressed);
  // The chip, the size button and the garment, which has no sizes.
  expect(screen.getAllByText("7-9 YEARS")).toHaveLength(3);
});

it("guides to a bra size, which the model then has", async () => {
  const { answers } = await open({ gender: "0", category: "1" });
  await previews[0]?.answer(reply("first"));
  await press("Personalise");
  const guideMe = () => fireEvent.press(screen.getAllByText("Guide Me")[0] as never);
  fireEvent.changeText(screen.getByLabelText("Weight"), "abc");
  guideMe();
  expect(showAlert).toHaveBeenLastCalledWith("Weight cannot be empty!");
  fireEvent.changeText(screen.getByLabelText("Weight"), "60");
  guideMe();
  fireEvent.changeText(screen.getByPlaceholderText("Bust"), "100");
  fireEvent.changeText(screen.getByPlaceholderText("Band"), "90");
  for (const name of ["NEXT", "Shape 2", "NEXT"]) await press(name);
  // `GetSizeLingeries` isn't in `answers` yet, so the lookup gets a 500 and ends in the alert.
  // Next a null size asks the shopper to measure again, and only the third reply, a JSON list
  // inside a string, gives sizes to choose from.
  await waitFor(() =>
    expect(showAlert).toHaveBeenLastCalledWith(expect.stringContaining("look up")),
  );
  answers.GetSizeLingeries = { size: null };
  await press("NEXT");
  await screen.findByText(/measure again/);
  answers.GetSizeLingeries = { size: '["34B","36A","32C"]' };
  for (const name of ["BACK", "NEXT", "NEXT", "NEXT"]) await press(name);
  await screen.findByText("Sister sizes");
  await press("32C");
  await press("Submit");
  // `32C` is split into band 32 and cup C, which follow the weight of 60 in P7.
  expect(previews[1]?.request.P7).toBe("5.8,60,32,C,Auto,Auto,0");
  expect(await stored("bodyDetails")).toMatchObject({ bandSize: "32", cupSize: "C" });
});

it("refuses a sold-out size from the floating button, but hands it to the monogram", async () => {
  const addToBag = jest.fn();
  await open({ enableShoppability: true, available_sizes: ["S"], addToBag });
  await previews[0]?.answer(reply("first"));
  await press("Shopping actions");
  await press("ADD TO BAG");
  expect(screen.getByText("Size M is out of stock")).toBeTruthy();
  await press("Add Monogram");
  const recommendedSizes = { tightFit: "S", recommendedFit: "M", looseFit: "L" };
  // The monogram takes the same size M although only S is on sale. The refused press didn't reach
  // `addToBag`, so a single call is recorded, with S and L as the neighbours of M.
  expect(addToBag.mock.calls).toEqual([[{ skuid: "M", selectedItem: "M", recommendedSizes }]]);
});
