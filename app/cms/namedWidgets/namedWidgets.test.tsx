/*
 * Shows each widget that the home and category modules export, with empty objects for its data,
 * and expects that no error is logged. A new export is tested without a change here, since the
 * rows come from the modules themselves.
 */
import { act } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { show } from "../../../test/show";
import { logError } from "../../utils/logging/log";
import * as categoryWidgets from "./category";
import * as widgets from "./home";

jest.mock("../../utils/logging/log");
jest.mock("react-native-webview", () => ({ WebView: "WebView" }));
jest.mock("../../api/catalogueRequests", () => ({ lookBookCountApi: async () => null }));

// Pages hide a widget that fails, and only the log tells.
test.each(Object.entries({ ...widgets, ...categoryWidgets }))(
  "%s loads and bears an empty component",
  async (_, widget) => {
    // The mock is shared by all rows, so calls from an earlier widget would count against this
    // one.
    jest.mocked(logError).mockClear();
    const Widget = widget as ComponentType<Record<string, object>>;
    show(<Widget data={{}} dataList={{}} carouselData={{}} componentData={{}} />, { brand: "bn" });
    // Lets the widget's import and first effects finish before the log is read.
    await act(async () => {});
    expect(logError).not.toHaveBeenCalled();
  },
);
