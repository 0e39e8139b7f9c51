/*
 * Takes the chooser from a typed place to an entered store against a test back end, pressing the
 * last button too early on purpose.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { startWithBackEnd } from "../../../../test/backEnd";
import { show } from "../../../../test/show";
import { HyperlocalModelHead } from "./HyperlocalModelHead";

test("a double press on Proceed doesn't enter the store behind it", async () => {
  const app = await startWithBackEnd();
  const onClose = jest.fn();
  show(<HyperlocalModelHead brand="bn" onClose={onClose} />, { store: app.store });
  await act(app.settled);
  fireEvent.changeText(screen.getByRole("searchbox"), "Indira");
  fireEvent.press(await screen.findByText(/^Indiranagar, /, {}, { timeout: 3000 }));
  fireEvent.press(await screen.findByText("Brenvik Indiranagar"));

  fireEvent.press(screen.getByText("PROCEED"));
  const door = await screen.findByText("ENTER STORE");
  // Falls within the pause after the panels change, while the new button is still busy, so it must
  // have no effect.
  fireEvent.press(door);
  expect(onClose).not.toHaveBeenCalled();
  // Presses anew at each try, because a press made during the pause is lost and not kept for
  // later.
  await waitFor(() => {
    fireEvent.press(door);
    expect(onClose).toHaveBeenCalled();
  });
  expect(app.store.getState().hyperlocalReducer.brandStoreData.bn).toMatchObject({
    enabled: true,
    postcode: 560038,
    store: { store_name: "Brenvik Indiranagar" },
  });
});
