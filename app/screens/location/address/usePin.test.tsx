/*
 * Runs the pin hook against mocked map calls and keeps the form in a plain variable that the real
 * reducer updates. The test lets the search for a picked place come back empty while the name of
 * an earlier pin is still awaited, and then lets that name arrive.
 */
import { act, renderHook } from "@testing-library/react-native";
import { getSelectedPlace, type NamedPlace, placeAt } from "../../../api/maps";
import { type FormAction, formReducer, openedForm } from "../state/addressForm";
import { usePin } from "./usePin";

jest.mock("../../../api/maps");

test("Confirm waits for a picked place, and the pin keeps its own name when that place isn't found", async () => {
  const params = { isNotShowGoogleMap: true };
  let form = openedForm(params, [], {});
  const tell = (action: FormAction) => {
    form = formReducer(form, action);
  };
  const { result } = await renderHook(() => usePin(params, tell));
  let name = (_place: NamedPlace) => {};
  // The promise is held open, so that the test itself decides when the pin gets its name.
  jest.mocked(placeAt).mockReturnValue(
    new Promise((resolve) => {
      name = resolve;
    }),
  );
  jest.mocked(getSelectedPlace).mockResolvedValue(undefined);

  result.current.onLatLongChange({ latitude: 28.5, longitude: 77.2 });
  const picked = result.current.fetchLatLng("gone");
  expect(form.isSeeking).toBe(true);
  await picked;
  expect(form).toMatchObject({ isSeeking: false, isNaming: true });
  await act(async () => name({ countryCode: "IN", pincode: "110017" } as NamedPlace));
  expect(form).toMatchObject({ isNaming: false, values: { postcode: "110017" } });
});
