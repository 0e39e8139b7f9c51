import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { setSelectedApp } from "../store/brand/brandSlice";
import { createStore } from "../store/store";
import { brandThemes } from "./brands";
import { getBrandColors, useAppTheme, useBrandTheme, usePdpTheme } from "./brandTheme";

const { nq, klv, gr } = brandThemes;

function look<T>(hook: () => T, selected?: string) {
  const store = createStore();
  if (selected) store.dispatch(setSelectedApp({ data: selected }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  return renderHook(hook, { wrapper }).result.current;
}

test.each([
  [5, nq],
  ["5", nq],
  [17, gr],
  [35, gr],
  [0, gr],
  ["shop", gr],
  [undefined, gr],
])("shop %s has the colours of its brand, or Gravell's", (shopId, pack) => {
  expect(getBrandColors(shopId)).toBe(pack.colors);
});

test.each([
  { of: "a shop", shopId: 5, selected: "klv", key: "nq", shop: 5, pack: nq },
  { of: "innerwear", shopId: 17, selected: "klv", key: "gr", shop: 6, pack: gr },
  { of: "the marketplace", shopId: 35, selected: "klv", pack: undefined },
  { of: "the selected brand", shopId: 0, selected: "klv", key: "klv", shop: 32, pack: klv },
  { of: "no brand yet", pack: undefined },
])("the look of $of", ({ shopId, selected, key, shop, pack }) => {
  const theme = look(() => useBrandTheme(shopId), selected);
  expect([theme.selectedApp, theme.selectedStoreId]).toEqual([key, shop]);
  expect(theme.selectedBrand).toBe(pack);
  expect(theme.colors).toBe((pack ?? gr).colors);
  expect(theme.fonts).toBe((pack ?? gr).fonts);
});

test("screens take the selected brand's look, a product page without a brand Gravell's", () => {
  expect(look(useAppTheme, "klv").colors).toBe(klv.colors);
  expect(look(usePdpTheme, "klv").pdp_style).toBe(gr.pdp_style);
});
