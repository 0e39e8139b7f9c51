/*
 * Turns a brand's colours and fonts into the styles shared by the store panels and the express
 * sheet. The hook reads the theme of a shop and passes four values from it to the sheet builder.
 * Inside, a few small pieces are spread into many entries, and a property written after a spread
 * replaces the one it brought, so the order within an entry matters.
 */
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";

/**
 * Without a titleFont the entries that use it have no font family, and the text falls back to the
 * platform's default font.
 */
const storeLocationStyles = sheet(
  (colors: BrandColors, fonts: BrandFonts, isQuillan: boolean, titleFont?: string) => {
    // Serves as an entry of its own and as the base of storeDescription, so a change here reaches
    // both.
    const storeTemplate = {
      fontFamily: fonts.font2,
      fontSize: 14,
      lineHeight: 20,
      color: c.textBlack1,
    };
    // A base for text styles. The entry of the same name in the returned object is something else:
    // a row for a View, built from row and rule.
    const storeName = { fontFamily: fonts.font1, color: colors.localStoreName };
    const plain = { fontFamily: fonts.regular, fontSize: 13, color: c.black };
    // The const assertion keeps "row" a literal, as the style types require. The entry buttons
    // overrides the gap of 12 with 16.
    const row = { flexDirection: "row", gap: 12 } as const;
    const rule = { borderBottomWidth: 1, borderColor: c.whitishgrey };
    // The storeImage margin of -20 cancels the side padding of paragraphs, so the picture reaches
    // the panel's edges; change the two together. Its height is 0.35 of its width: 360 wide gives
    // 126 high.
    return {
      modalHeadTxt: {
        marginStart: 5,
        fontFamily: titleFont,
        fontSize: 14,
        color: c.black,
        textTransform: "uppercase",
      },
      panel: { flexShrink: 1, paddingHorizontal: 20, paddingTop: 5 },
      paragraphs: { gap: 14, paddingHorizontal: 20, paddingTop: 5 },
      flexContainer: { flex: 1, gap: 3 },
      heading: {
        marginBottom: 8,
        fontFamily: fonts.font3,
        fontSize: 12,
        color: colors.activecolor,
        textTransform: "uppercase",
      },
      storeTemplate,
      storeDescription: {
        ...storeTemplate,
        fontFamily: isQuillan ? themeFonts.akshar_bold : themeFonts.oswaldMedium,
        color: c.black,
      },

      // The chooser's stores
      findlocalStoreName: { ...storeName, fontSize: isQuillan ? 16 : 18 },
      findlocalStoreAddress: {
        fontFamily: fonts.font2,
        fontSize: 14,
        lineHeight: 20,
        color: colors.localStoreName,
      },
      localStoreName: {
        ...storeName,
        fontFamily: isQuillan ? fonts.font1 : titleFont,
        fontSize: 14,
      },
      headStoreName: { ...storeName, fontSize: 16 },
      waiting: { marginTop: 20 },
      storeList: { flexGrow: 0, maxHeight: 300 },
      choice: { ...row, ...rule, paddingVertical: 14 },
      storePair: { ...row, ...rule, paddingBottom: 20 },
      arrow: { alignSelf: "center" },
      storeItemView: { width: 80, height: 130, marginEnd: 10, borderRadius: 4 },
      storeImage: { aspectRatio: 1 / 0.35, marginHorizontal: -20 },
      storeName: { ...row, ...rule, alignItems: "center", paddingBottom: 14 },
      button: { marginHorizontal: 0, marginTop: 20 },
      buttons: { ...row, gap: 16, marginTop: 6 },
      half: { flex: 1, marginHorizontal: 0 },

      // The place of express deliveries
      expressTitle: { marginStart: 5, fontFamily: titleFont, fontSize: 16, color: c.black },
      expressHeading: { ...plain, marginBottom: 7 },
      listContainer: { flexGrow: 0, maxHeight: 170, marginTop: 10 },
      addresHeading: { ...plain, fontFamily: fonts.bold, fontSize: 16 },
      address: { ...plain, lineHeight: 19 },
      noData: {
        ...plain,
        marginTop: 20,
        fontFamily: themeFonts.openSansRegular,
        fontSize: 14,
        textAlign: "center",
      },
      saveButton: {
        marginTop: 20,
        paddingVertical: 15,
        borderRadius: 10,
        backgroundColor: colors.selected,
      },
      saveButtonText: {
        fontFamily: themeFonts.openSansRegular,
        fontSize: 14,
        color: colors.primary,
      },
    };
  },
);

/** The look of the store chooser's panels and of the express sheet. */
export function usePanelStyles(shopId?: number) {
  const { colors, fonts, selectedApp, selectedBrand } = useBrandTheme(shopId);
  // The brand may be missing, and the title font is then undefined.
  const titleFont = selectedBrand?.brand_style.homepage.carouselItemName.fontFamily;
  return storeLocationStyles(colors, fonts, selectedApp === "ql", titleFont);
}
