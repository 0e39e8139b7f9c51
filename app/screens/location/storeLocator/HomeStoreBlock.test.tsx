/*
 * Checks the block's searches against a mocked storeApi whose replies the tests release by hand.
 * Each call leaves a function in answers, in call order, so a test can settle searches in whatever
 * order it needs.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { storeApi } from "../../../store/requests/sharedRequests";
import { HomeStoreBlock } from "./HomeStoreBlock";

jest.mock("../../../store/requests/sharedRequests", () => ({ storeApi: jest.fn() }));

/**
 * An entry settles the call of the same index: a list makes a successful answer, null a failed
 * one.
 */
const answers: ((results: { storeId: number; store_name: string }[] | null) => Promise<void>)[] =
  [];
beforeEach(() => {
  // Emptied in place, since the mock's closure pushes into this same array.
  answers.length = 0;
  jest.mocked(storeApi).mockImplementation(
    () =>
      new Promise((resolve) => {
        // An empty list is truthy and so still a success without stores. The act wrapper lets the
        // state settle before the next expectation.
        answers.push((results) => act(async () => resolve(results && { success: true, results })));
      }),
  );
  show(<HomeStoreBlock data={{ title: "Come by" }} type="homepage" />, { brand: "bn" });
});
const search = (text: string) => {
  fireEvent.changeText(screen.getByRole("searchbox"), text);
  fireEvent.press(screen.getByText("Show me"));
};

test("a place needs three letters; where no store is, and a failure, are told", async () => {
  search("ab");
  expect(screen.getByRole("alert")).toHaveTextContent("Please enter a pincode, city or area");
  expect(storeApi).not.toHaveBeenCalled();
  search("Atlantis");
  await answers[0]?.([]);
  expect(screen.getByRole("alert")).toHaveTextContent(/couldn't find this place/);
  // The new search must remove the old alert at once, before its own reply.
  search("Mumbai");
  expect(screen.queryByRole("alert")).toBeNull();
  await answers[1]?.(null);
  expect(screen.getByRole("alert")).toBeOnTheScreen();
});

test("the nearest store of the latest search shows, and its place stays in the field", async () => {
  search("Pune");
  search("Mumbai");
  await answers[1]?.([
    { storeId: 1, store_name: "Brenvik Colaba" },
    { storeId: 2, store_name: "Brenvik Bandra" },
  ]);
  // The reply to Pune comes after that to Mumbai and must be dropped.
  await answers[0]?.([{ storeId: 1, store_name: "Brenvik Pune" }]);
  expect(screen.getByText("Brenvik Colaba")).toBeOnTheScreen();
  expect(screen.queryByText(/Pune|Bandra|Show me/)).toBeNull();
  fireEvent.press(screen.getByRole("button", { name: "Clear" }));
  expect(screen.queryByText("Brenvik Colaba")).toBeNull();
  expect(screen.getByRole("searchbox")).toHaveDisplayValue("Mumbai");
});
