/*
 * Counts the reports that `useProductReports` sends as a product is loaded into a real store.
 * Small components stand in for the page and do nothing but call the hook, and the analytics
 * modules are mocked so that their calls can be counted.
 */
import { act } from "@testing-library/react-native";
import { show } from "../../../test/show";
import { viewItemAnalytics } from "../../analytics/appAnalytics";
import { adobeLoadPdp } from "../../analytics/pages/loads";
import type { PageOptions } from "./page";
import { useProductReports } from "./reports";
import { setPdpData, setProductSize, startLoading, stopLoading } from "./state/pdpSlice";

jest.mock("../../analytics/pages/loads");
jest.mock("../../analytics/appAnalytics");
jest.mock("../../analytics/crm/products");

// The mocks are shared by all cases, so counts left from one would spoil the next.
beforeEach(() => jest.clearAllMocks());

function Page(reports: PageOptions["reports"]) {
  useProductReports({ isQrProduct: false, ...reports });
  return null;
}

// "once" reports one load for two, since the hook remembers that it has reported; "each" reports
// both. The views depend on `isFull` alone: two with it, none without.
test.each<[PageOptions["reports"], loads: number, views: number]>([
  [{ load: "once", isFull: true }, 1, 2],
  [{ load: "each", isFull: false }, 2, 0],
  [{ load: "never", isFull: false }, 0, 0],
])("a product that is loaded twice, with %j", (reports, loads, views) => {
  const { store } = show(<Page {...reports} />);
  const load = () => {
    // Needs its own `act`: the hook must render while loading, which clears its id. In one batch
    // the id would stay 1 and the second load would go unnoticed.
    act(() => void store.dispatch(startLoading()));
    act(() => {
      store.dispatch(setPdpData({ data: { ProductID: 1, DefaultCategoryName: "Shirts" } }));
      store.dispatch(setProductSize({ data: [{ ID: 11, Name: "M" }] }));
      store.dispatch(stopLoading());
    });
  };
  load();
  load();
  expect(adobeLoadPdp).toHaveBeenCalledTimes(loads);
  expect(viewItemAnalytics).toHaveBeenCalledTimes(views);
});

function ScannedPage() {
  useProductReports({ isQrProduct: true, load: "once", isFull: true });
  return null;
}

test("a scanned product is reported as such, though its sizes are never loaded", () => {
  const { store } = show(<ScannedPage />);
  act(
    () =>
      void store.dispatch(setPdpData({ data: { ProductID: 1, DefaultCategoryName: "Shirts" } })),
  );
  expect(adobeLoadPdp).toHaveBeenCalledTimes(1);
  // The empty string takes the place of the missing url parameters, and true marks the scan.
  expect(adobeLoadPdp).toHaveBeenCalledWith(expect.objectContaining({ ProductID: 1 }), "", true);
});
