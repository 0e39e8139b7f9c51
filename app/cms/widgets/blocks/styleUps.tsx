/*
 * Draws the style-up blocks, in which the customer chooses from dropdowns and then presses a
 * button. `useStyleUp` joins two sources, the sheet at the end and the styles in the selected
 * brand's own pack, into a common look. The two components add their brand's colours, dividing
 * line and button to it and hand everything to `StyleUpSection`. Where both sources style the same
 * part they are given as an array, in which the later entry wins, so the order decides who has the
 * last word.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { pickByBrand } from "../../pageProvider";
import { face } from "../kinds/blockSheet";
import { DashedLine, StyleUpSection } from "../kinds/StyleUpSection";
import { ctaLook, HELD } from "../parts/CtaGroup";
import { TwoColourBar } from "../parts/TwoColourBar";

/** What both blocks below start from: the sheet, the brand's own styles, and the look of the choices. */
function useStyleUp() {
  // The sheet depends on the brand's key and its heading font, so a change of brand gives new
  // styles on the next render.
  const { selectedApp, selectedBrand, colors, fonts } = useBrandTheme();
  const s = homeStyleUpGRDV(selectedApp, fonts.font1);
  // With no brand selected or no pack for it, the empty object makes every lookup undefined, and
  // style arrays ignore such entries.
  const pack = (selectedBrand?.brand_style.styleUp ?? {}) as Record<string, TextStyle & ViewStyle>;
  // The sheet comes last for labels, so its width and padding beat the pack's. For fields and
  // their text the pack comes last and can override the sheet.
  const look = {
    style: s.selectContainer,
    rowStyle: s.rowContainer,
    labelStyle: [pack.label, s.styleUpLabel],
    fieldStyle: [s.pickerContainer, pack.pickerContainer],
    textStyle: [s.pickerText, pack.pickerPlaceholder],
    optionStyle: s.dropdownStyleDV,
    iconColor: c.white,
  };
  return { brand: selectedApp, colors, s, pack, look };
}

/**
 * Passes only three entries as the section's styles, and the title comes from the pack alone,
 * without the sheet's. White and navy follow the pack's button styles and therefore replace its
 * colours.
 */
export function HomeStyleUpTLM({ data }: { data: AemComponent }) {
  const { s, pack, look } = useStyleUp();
  return (
    <StyleUpSection
      component={data}
      s={{ background: s.background, container: s.container, title: pack.title }}
      look={{
        ...look,
        isUpperCase: true,
        activeColor: c.tlm_light_blue,
        line: <View style={s.dashedLineTLM} />,
        cta: ctaLook(
          [pack.button, { backgroundColor: c.white }],
          [pack.buttonText, { color: c.tlm_navy_blue }],
          HELD.tlm,
        ),
      }}
    />
  );
}

export function HomeStyleUpGRDV({ componentData }: { componentData: AemComponent }) {
  const { brand, colors, s, pack, look } = useStyleUp();
  // In brands without these colours the button fades while it is held.
  const held = colors.styleUpButtonHover
    ? { underlayColor: colors.styleUpButtonHover, underlayTextColor: colors.styleUpButtonTextHover }
    : undefined;
  // The gr overrides are spread last, so they replace the gold `activeColor` and the white
  // `iconColor` set before them. For other brands the spread value is false and adds nothing. The
  // znr block has no dividing line.
  return (
    <StyleUpSection
      component={componentData}
      s={{
        ...s,
        subTitle: [s.subTitle, pack.subTitle],
        title: [s.title, pack.title],
        contentText: [s.contentText, pack.contentText],
      }}
      look={{
        ...look,
        activeColor: c.dv_old_gold,
        line: brand !== "znr" && <DashedLine />,
        cta: ctaLook(pack.button, pack.buttonText, held),
        ...(brand === "gr" && {
          colon: ":",
          isUpperCase: true,
          activeColor: c.gr_gold_dim,
          iconColor: c.textBlack1,
        }),
      }}
    >
      {brand === "nq" && <TwoColourBar />}
    </StyleUpSection>
  );
}

/**
 * Declared below its users, which is fine because they call it only while rendering, after the
 * module has loaded.
 */
const homeStyleUpGRDV = sheet((brand: string | undefined, headingFont: string) => {
  // Ties `pickByBrand` to the current brand, so entries below give just a map of brands and a
  // value for the others. The comma in `<T,>` keeps the parser from reading it as a JSX tag.
  const by = <T,>(own: Parameters<typeof pickByBrand<T>>[1], others: T) =>
    pickByBrand(brand, own, others);
  const isTLM = brand === "tlm";
  // For znr the margin is 0, and its selects are set apart by a gap of 15 instead.
  const inset = { marginHorizontal: brand === "znr" ? 0 : 10 };
  // A brand's entry stands in place of the fallback and is not merged with it: gr gets a bottom
  // margin of 50 and no top margin, while an unlisted brand gets just the top margin of 15. For
  // tlm, label and field are stacked, hence the full-width label; other brands put them in a row,
  // where the field grows into the space left.
  return {
    background: by<ViewStyle>(
      {
        tlm: { marginTop: 15, marginBottom: 40 },
        gr: { marginBottom: 50 },
        dv: { marginTop: 15, marginBottom: 30 },
        nq: { marginTop: 15, backgroundColor: c.nq_dark_blue },
        znr: { marginBottom: 15, backgroundColor: c.znr_black },
      },
      { marginTop: 15 },
    ),
    container: {
      paddingVertical: isTLM ? 0 : 20,
      paddingHorizontal: 10,
      backgroundColor: isTLM ? c.tlm_blue_tranparent : c.transparent,
    },
    subTitle: { ...inset, ...face(f.cabin_bold, 12, 18, c.white) },
    // Some brands' packs set neither the font nor the margins of the title.
    title: {
      fontFamily: headingFont,
      fontSize: 21,
      lineHeight: 26,
      ...by<TextStyle>({ dv: {}, nq: {} }, inset),
    },
    contentText: { ...inset, ...face(f.lato_regular, 14, 20, c.white) },
    selectContainer: { ...inset, gap: brand === "znr" ? 15 : 0, paddingVertical: 20 },
    rowContainer: isTLM ? { marginTop: 5 } : { flexDirection: "row", alignItems: "center" },
    styleUpLabel: isTLM ? { width: "100%", paddingTop: 10 } : {},
    pickerContainer: {
      flexGrow: 1,
      flexShrink: 1,
      paddingHorizontal: 0,
      borderWidth: 0,
      borderRadius: 0,
      backgroundColor: c.transparent,
    },
    pickerText: by<TextStyle>(
      {
        gr: face(f.oswaldRegular, 21, 30),
        tlm: face(f.avenir_next_lt_pro_medium, 14, 20, c.white),
      },
      face(f.opensans_bold, 14, 20, c.white),
    ),
    dropdownStyleDV: {
      paddingVertical: 20,
      paddingStart: 10,
      fontFamily: by({ gr: f.oswaldMedium, tlm: f.avenir_next_lt_pro_semibold }, f.openSansRegular),
      fontSize: 16,
      color: isTLM ? c.tlm_navy_blue : c.textBlack1,
    },
    dashedLineTLM: { height: 1, backgroundColor: c.white },
  };
});
