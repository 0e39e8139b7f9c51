/*
 * Takes the store locator through one visit: a search word from the route, a chosen suggestion,
 * three filters and a cleared field. After each step it compares what the screen shows with the
 * body of the latest store request.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../test/backEnd";
import { showScreen } from "../../../test/showScreen";
import { FindMyNearestStore } from "./FindMyNearestStore";

test("a place, and then each filter, asks for its stores", async () => {
  const app = await startWithBackEnd();
  await showScreen(app, FindMyNearestStore, { item: "Indira" });
  // Looks from the end of the sent requests, so each call sees the newest search and not the first
  // one.
  const asked = () => app.sent.findLast(({ path }) => path === "/location/store")?.body;
  const place = { searchWord: "Indiranagar, Bengaluru, Karnataka, India", latitude: 12.9719 };
  expect(screen.queryByText(/stores? found/)).toBeNull(); // nothing has been asked

  // Suggestions come only after the typed word has been looked up, so this waits longer than the
  // library does by default.
  fireEvent.press(await screen.findByText(place.searchWord, {}, { timeout: 3000 }));
  expect(await screen.findByText("Brenvik Indiranagar")).toBeOnTheScreen();
  expect(screen.getByText(/stores? found/)).toBeOnTheScreen();
  expect(asked()).toMatchObject({ ...place, pincode: "560038", isStoreMode: 0 });

  fireEvent.press(screen.getByText("Filters"));
  // Each tick sends a search of its own, so the answers are awaited before the next box is
  // pressed.
  for (const filter of ["Women", "Men", "Alteration"]) {
    fireEvent.press(screen.getByRole("checkbox", { name: filter }));
    await act(app.settled);
  }
  // The place stays the same, but its pincode is sent empty once a filter is ticked, and the two
  // categories travel as one string joined by a comma.
  const filtered = { pincode: "", category: "women,men", services: "alteration_1" };
  expect(asked()).toMatchObject({ ...place, ...filtered });
  expect(screen.getByText("Brenvik Koramangala")).toBeOnTheScreen();
  expect(screen.queryByText("Brenvik Jayanagar")).toBeNull();

  fireEvent.changeText(screen.getByDisplayValue(place.searchWord), "");
  expect(screen.queryByText(/stores? found/)).toBeNull(); // nothing is asked any more
});
