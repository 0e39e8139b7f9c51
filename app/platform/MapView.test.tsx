import { fireEvent, render, screen } from "@testing-library/react-native";
import { MapView } from "./MapView";

jest.mock("react-native-maps", () => {
  const { View } = jest.requireActual("react-native");
  // A class, so that the component's ref has an animateToRegion to call when the centre changes.
  class NativeMap extends View {
    animateToRegion() {}
  }
  return { __esModule: true, default: NativeMap, Marker: View };
});

const FORT = { latitude: 18.93, longitude: 72.83 };
const BANDRA = { latitude: 19.06, longitude: 72.83 };
const JUHU = { latitude: 19.1, longitude: 72.82 };

it("tells where the shopper moves the map, and not where the app does", () => {
  const onMoved = jest.fn();
  const map = (center: typeof FORT) => (
    <MapView label="Map" center={center} zoom={16} onMoved={onMoved} />
  );
  const comesToRest = (at: typeof FORT) =>
    fireEvent(screen.getByLabelText("Map"), "regionChangeComplete", at, {}); // as Apple's map, which says no more
  const { rerender } = render(map(FORT));
  fireEvent(screen.getByLabelText("Map"), "mapReady");
  // Far from FORT but without a touch before it, so it counts as the app's move.
  comesToRest({ latitude: 22, longitude: 79.5 });
  expect(onMoved).not.toHaveBeenCalled();

  fireEvent(screen.getByLabelText("Map"), "touchStart");
  comesToRest(BANDRA);
  expect(onMoved.mock.calls).toEqual([[BANDRA]]);

  // The new centre clears the earlier touch.
  rerender(map(JUHU));
  comesToRest({ ...JUHU, latitude: 19.05 }); // the way there was cut short
  expect(onMoved).toHaveBeenCalledTimes(1);
});
