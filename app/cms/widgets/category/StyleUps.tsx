/*
 * Dresses one shared selector section in four looks. Each component gives the section its own
 * styles as `s` and those of fields, options and button as `look`, then adds extras such as a
 * header picture, dashed lines or a coloured bar. Three of them take part of their look from the
 * theme of the selected brand; StyleUpGRIW takes its colours from the CMS, with fallbacks. Their
 * sheets start from the common rows and override what differs.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { Picture } from "../../../components/media/Picture";
import { BrandConstants } from "../../../config/brandConstants";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { withAlpha } from "../../../utils/catalogue/images";
import type { AemComponent } from "../../../utils/cms";
import { isAndroid } from "../../../utils/device/device";
import { buttonPressed, CATEGORY, type Step } from "../../press";
import { usable } from "../../sections";
import { DashedLine, StyleUpSection } from "../kinds/StyleUpSection";
import { ctaLook, type Held } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";
import { box, button, centred, HELD_NQ, text, upper } from "../parts/shapes";
import { TwoColourBar } from "../parts/TwoColourBar";

type Props = { data: AemComponent; categoryName?: string };

/**
 * Given to the section as a function, because openList and the label are known only there. The
 * step that opens the list stands ahead of the one that reports the press.
 */
const fromCategory = (openList: Step, ctaLabel: string) => [
  openList,
  buttonPressed(ctaLabel, { on: CATEGORY }),
];

/** The styles that the brand has for its selectors. */
function useBrandLook(held?: Held) {
  // The fallback to {} covers a theme without a selected brand or brand_style. Title, label and
  // picker are then undefined, which React Native skips in a list of styles, so a sheet's own
  // style is what remains.
  const { styleUp, styleUpPickerStyles } = useBrandTheme().selectedBrand?.brand_style ?? {};
  return {
    title: styleUp?.title as TextStyle,
    label: styleUp?.label as TextStyle,
    picker: styleUpPickerStyles?.[isAndroid() ? "inputAndroid" : "inputIOS"] as TextStyle,
    cta: ctaLook(styleUp?.button as ViewStyle, styleUp?.buttonText as TextStyle, held),
  };
}

/** The only one that searches within the page's category. */
export function StyleUpBN({ data, categoryName }: Props) {
  // image belongs to the picture above the section, so it is split off before the rest is spread
  // into the section's styles.
  const { image, ...s } = styleUpYou();
  const { cta } = useBrandLook();
  // The picture is drawn here, above the section, so bgImage is blanked in the data passed on.
  // Otherwise the section would be given the same picture too.
  return (
    <SectionGate of={data}>
      <Picture source={withAlpha(usable(data.bgImage))} style={image} />
      <StyleUpSection
        component={{ ...data, bgImage: undefined }}
        s={s}
        categoryName={categoryName}
        steps={fromCategory}
        look={{ ...s, activeColor: c.bn_night_blue, iconColor: c.textBlack1, cta }}
      />
    </SectionGate>
  );
}

/**
 * The button's colours while it is held, used by StyleUpGRDV for one of its two brands.
 */
const HELD_DV = { underlayColor: c.dv_copper_gold, underlayTextColor: c.textWhite };

export function StyleUpGRDV({ data, categoryName }: Props) {
  // Affects just the held colours of the button; the rest of the look is put together the same way
  // for both brands.
  const isDV = useBrandTheme().selectedApp === BrandConstants.BRAND_KEY_DRAVEMONT;
  const { title, label, picker, cta } = useBrandLook(isDV ? HELD_DV : undefined);
  const s = homeStyleUpStyles();
  // In the title's list later entries win: the sheet gives the base, the brand's title overrides
  // it, and flush comes last to remove the margins and padding that the brand's title brings. Put
  // earlier, flush would have no effect on them.
  return (
    <StyleUpSection
      component={data}
      s={{ ...s, title: [s.title, title, s.flush] }}
      categoryName={categoryName}
      steps={fromCategory}
      isInTurn
      look={{
        ...s,
        labelStyle: label,
        colon: ":",
        textStyle: picker,
        iconColor: picker?.color as string | undefined,
        line: <DashedLine />,
        cta,
      }}
    />
  );
}

/** Its presses are reported as on the home page. */
export function HomeStyleUpNQ({ data }: Props) {
  const { title, cta } = useBrandLook(HELD_NQ);
  const s = HomeStyleUpNQStyle();
  // Spread after data, so these replace a subTitle or contentText from the CMS. The title still
  // comes from data.
  const texts = {
    subTitle: "GET SOME INSPIRATION",
    contentText: "Tell us a bit more, and we will find your next outfit",
  };
  // Neither steps nor categoryName is passed, so the section is left to its own defaults for them.
  return (
    <StyleUpSection
      component={{ ...data, ...texts }}
      s={{ ...s, title: [title, s.flush] }}
      look={{ ...s, activeColor: c.nq_green, iconColor: c.white, line: <DashedLine />, cta }}
    >
      <TwoColourBar />
    </StyleUpSection>
  );
}

export function StyleUpGRIW({ componentData: data }: { componentData: AemComponent }) {
  // One colour for the title, captions, field text, lines and icons. It is white unless the CMS
  // has a usable textColor.
  const color = usable(data.textColor) ?? c.white;
  const { headerImage, buttonBg, buttonText, ...s } = styleUpGRIWStyles(color);
  // Each list has the sheet's style first and the CMS colour second, so the second wins. A usable
  // buttonColor replaces the gold of the sheet; without one the button stays c.gr_gold.
  const cta = ctaLook(
    [buttonBg, { backgroundColor: usable(data.buttonColor) ?? c.gr_gold }],
    [buttonText, { color: usable(data.buttonTextColor) ?? c.black }],
    { underlayColor: c.gr_gold_dark, underlayTextColor: c.white },
  );
  // The two pictures have different jobs: bgAImage1 is drawn as a header above, and bgAImage2 goes
  // to the section under the name bgImage.
  return (
    <SectionGate of={data}>
      <Picture source={usable(data.bgAImage1)} style={headerImage} />
      <StyleUpSection
        component={{ ...data, bgImage: usable(data.bgAImage2) }}
        s={s}
        steps={fromCategory}
        look={{ ...s, iconColor: color, cta }}
      />
    </SectionGate>
  );
}

/**
 * Removes a field's frame and fill. Sheets put back what they need, such as the bottom line of 1
 * in styleUpGRIWStyles.
 */
const bareField = {
  paddingHorizontal: 0,
  borderWidth: 0,
  borderRadius: 0,
  backgroundColor: c.fullTransparent,
};

/** A caption beside its field. */
const rows = {
  container: { padding: 20 },
  style: { marginTop: 20 },
  rowStyle: { flexDirection: "row", alignItems: "center" },
  fieldStyle: { ...bareField, flex: 1 },
  optionStyle: text(f.interMedium, 14, c.black, { padding: 12 }),
  // The brands' titles bring distances of their own.
  flush: { marginHorizontal: 0, marginLeft: 0, padding: 0 },
} as const;

/**
 * rowStyle and fieldStyle replace those of rows and don't extend them. Without flexDirection a row
 * falls back to React Native's column, so the caption stands above its field, not beside it.
 */
const styleUpYou = sheet(() => ({
  ...rows,
  image: { ...box(W, W / 2), marginTop: 20 },
  background: { marginBottom: 20, backgroundColor: c.bn_yellow },
  container: { padding: 30 },
  title: centred(f.interBold, 21, c.bn_night_blue),
  rowStyle: { marginBottom: 22, borderBottomWidth: 0.5, borderColor: c.bn_night_blue },
  labelStyle: text(f.interRegular, 12, c.bn_night_blue),
  fieldStyle: bareField,
  textStyle: text(f.interBold, 18, c.bn_night_blue),
  activeOptionStyle: { fontFamily: f.interBold, color: c.white },
}));

const homeStyleUpStyles = sheet(() => ({
  ...rows,
  background: { marginVertical: 15 },
  title: text(f.oswaldRegular, 21, c.black),
}));

/**
 * Has no title style, as that comes from the brand's theme. In optionStyle, paddingVertical 20 and
 * paddingStart 10 outrank the padding of 12 from rows, which then applies at the end side alone.
 */
const HomeStyleUpNQStyle = sheet(() => ({
  ...rows,
  background: { marginVertical: 15, backgroundColor: c.nq_dark_blue },
  subTitle: text(f.cabin_bold, 12, c.white),
  contentText: text(f.lato_regular, 14, c.white, { marginTop: 6 }),
  labelStyle: text(f.lato_regular, 13, c.white, { width: "25%" }),
  textStyle: text(f.opensans_bold, 14, c.white),
  optionStyle: { ...rows.optionStyle, paddingVertical: 20, paddingStart: 10 },
  activeOptionStyle: { color: c.white },
}));

/**
 * The colour is a parameter because it is known only when the component renders. rowStyle and
 * fieldStyle extend those of rows here, so captions stay beside their fields.
 */
const styleUpGRIWStyles = sheet((color: string) => ({
  ...rows,
  headerImage: box(W, W * 0.3),
  background: { backgroundColor: c.griw_styleup_bg },
  title: centred(f.oswaldRegular, 24, color),
  rowStyle: { ...rows.rowStyle, marginBottom: 20 },
  labelStyle: text(f.interRegular, 14, color, { width: "30%" }),
  fieldStyle: { ...rows.fieldStyle, borderBottomWidth: 1, borderColor: color },
  textStyle: centred(f.oswaldRegular, 16, color),
  buttonBg: { ...button(c.gr_gold, 5), marginVertical: 10 },
  buttonText: centred(f.oswaldRegular, 14, c.black, upper),
}));
