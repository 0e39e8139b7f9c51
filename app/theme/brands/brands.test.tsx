import { StyleSheet } from "react-native";
import { BRANDS, type BrandKey } from "../../config/brandKeys";
import { fontFiles } from "../fontFiles";
import { themeFonts } from "../fonts";
import { type BrandThemePack, brandThemes } from ".";

const packs = BRANDS.map((key) => [key, brandThemes[key]] as const);

test.each<[BrandKey, (pack: BrandThemePack) => unknown, unknown]>([
  ["bn", ({ colors }) => colors.statusBar, "#0e3051"],
  ["gr", ({ colors }) => colors.pdpSizeChartSwitch, ["#935e48", "#eec493", "#b0725d"]],
  ["znr", ({ colors }) => colors.productLabel.newarrival?.angle, 105],
  ["bn", ({ colors }) => colors.productLabel.newarrival, undefined],
  ["klv", ({ fonts }) => fonts.font1, "neue_plak_extended_extrablack"],
  ["nq", ({ fonts }) => fonts.neue_plak_light, undefined],
  ["znr", ({ qrLogo }) => qrLogo, "znr logo.svg"],
  ["ql", ({ logoUrl }) => logoUrl, "QL_logo_coupon.png"],
  ["ql", ({ statusBar }) => statusBar, "dark-content"],
  ["dv", ({ brand_style }) => brand_style.homepage.carouselItemImage, {}],
  ["znr", ({ pdp_style }) => pdp_style.stickyFooter.btnBuyNow.backgroundColor, "#000000"],
  ["tlm", ({ profileStyle }) => profileStyle.profileTab.profileHeading.color, "#24272A"],
])("%s has its own value of %s", (key, read, value) => {
  expect(read(brandThemes[key])).toEqual(value);
});

test("only Quillan's side menu has a logo of its own", () => {
  const own = packs.filter(([, pack]) => pack.logoDrawer !== pack.logoToolbar);
  expect(own.map(([key]) => key)).toEqual(["ql"]);
});

test("what a brand does not set leaves a screen's style alone", () => {
  const { carouselItemName } = brandThemes.bn.brand_style.homepage;
  const merged = StyleSheet.flatten([{ letterSpacing: 2, fontSize: 9 }, carouselItemName]);
  expect(merged).toMatchObject({ letterSpacing: 2, fontSize: 14 });
});

/** All values below one of the pack's fields, by their paths. */
function* leaves(value: unknown, path = ""): Generator<[path: string, value: unknown]> {
  if (typeof value !== "object" || !value) yield [path, value];
  else for (const [key, inner] of Object.entries(value)) yield* leaves(inner, `${path}.${key}`);
}

test.each(packs)("%s names only faces that ship with the app", (_, pack) => {
  const shipped = Object.keys(fontFiles).map((name) => themeFonts[name as keyof typeof fontFiles]);
  const { fonts, brand_style, pdp_style, profileStyle } = pack;
  const sheets = [...leaves({ brand_style, pdp_style, profileStyle })];
  const faces = sheets.filter(([path]) => path.endsWith(".fontFamily"));
  expect(faces.length).toBeGreaterThan(60);
  const named = [...leaves(fonts), ...faces].filter(([, face]) => face !== undefined);
  expect(named.filter(([, face]) => !shipped.includes(face as string))).toEqual([]);
});

test.each(packs)("%s draws no text in the colour of its surface", (_, pack) => {
  const { colors, brand_style, pdp_style } = pack;
  const pairs = {
    toolbar: [colors.toolbar_bg, colors.toolbar_action_btn],
    counter: [colors.toolbar_counter_bg, colors.toolbar_counter_text],
    tab: [colors.tabbar_bg, colors.tab_selected],
    menu: [colors.category_l2_bg_active, colors.category_l2_text_active],
    chip: [colors.plpQuickFilterBackActive, colors.plpQuickFilterTextActive],
    promo: [colors.promoStripGradient[0], colors.promoStripText],
    store: [colors.findStoreButton, colors.findStoreButtonText],
    banner: [brand_style.common.button.backgroundColor, brand_style.common.button.color],
    styleUp: [brand_style.styleUp.button.backgroundColor, brand_style.styleUp.buttonText.color],
    primary: [pdp_style.pdp.btnPrimary.backgroundColor, pdp_style.pdp.btnPrimary.color],
  };
  const hidden = Object.entries(pairs).filter(([, [surface, text]]) => !text || surface === text);
  expect(hidden).toEqual([]);
});
