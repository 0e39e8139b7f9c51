/*
 * Follows a shopper from the warning strip to the phone's settings, with the strip and the
 * instructions drawn on one store. The press must open the settings once and take the strip away
 * as well.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { show } from "../../../../test/show";
import { openSettings } from "../../../platform/links";
import { startLocationModal } from "../state/locationModalSlice";
import { EnableInstructionModal, LocationEnableModal } from "./LocationEnableModal";

test("who refused their location for good is led to the phone's settings", () => {
  const { store } = show(
    <>
      <LocationEnableModal />
      <EnableInstructionModal />
    </>,
  );
  // Until this is dispatched the strip draws nothing.
  act(() => void store.dispatch(startLocationModal()));
  fireEvent.press(screen.getByRole("button", { name: "Allow access to your location" }));
  fireEvent.press(screen.getByRole("button", { name: "OPEN SETTINGS" }));
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/Location access blocked/)).toBeNull();
});
