/*
 * Shows a picture with a coloured panel and recommended products, by feeding brand-specific props
 * to DesignerPicks. Each block builds the press steps from the component's ctaLink, so its
 * pressable parts lead to one place and differ only in what they report. Colours and fonts come
 * from a table keyed by brand, which designerPicksStyle turns into a style sheet.
 */
import type { TextStyle } from "react-native";
import { brandMarks, IC_LOGO } from "../../../assets/logos/marks";
import { useBrandState } from "../../../store/accessors";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { RecomWidget } from "../../../utils/catalogue/recommendations";
import type { AemComponent } from "../../../utils/cms";
import { buttonPressed, HOME, open } from "../../press";
import { usable } from "../../sections";
import { face } from "../kinds/blockSheet";
import { DesignerPicks } from "../kinds/DesignerPicks";
import { usePictureRatio } from "../parts/usePictureRatio";

type Props = { data: AemComponent; recomProducts?: RecomWidget };

/**
 * Serves two brands: gr gets its mark in the panel, the other case gets a logo at the title.
 */
export function HomeDesignerPicksBN({ data, recomProducts }: Props) {
  const isGR = useBrandState().selectedApp === "gr";
  // Without a known ratio the picture is laid out as a square, through the fallback to 1 below.
  const ratio = usePictureRatio(usable(data.image));
  // The picture only opens the link; the button runs this same step and then reports the click.
  const go = open(usable(data.ctaLink));
  return (
    <DesignerPicks
      of={data}
      products={recomProducts}
      s={designerPicksStyle(isGR ? "gr" : "bn")}
      ratio={ratio ?? 1}
      titleMark={!isGR && <IC_LOGO width={40} height={40} fill={c.bn_yellow} />}
      panelMark={isGR && <brandMarks.gr width={60} height={60} fill={c.gr_gold} />}
      onPicture={[go]}
      onCta={[go, buttonPressed(data.ctaLabel, { on: HOME, pfm: data.title })]}
    />
  );
}

export function HomeDesignerPicksZNR({ data, recomProducts }: Props) {
  // An empty strategyMessage also falls back to the component's title, which ?? would not do.
  const title = recomProducts?.strategyMessage || data.title;
  // The reported name is that of the pressed part, while pfm stays the shown title. Pressing the
  // title "Strategy" reports Strategy for both.
  const steps = (name?: string) => [
    open(usable(data.ctaLink)),
    buttonPressed(name, { on: HOME, pfm: title }),
  ];
  // productsClickAndLabelData is blanked after the spread, so it wins over a value in
  // recomProducts. Spreading an undefined recomProducts is harmless and leaves just that key.
  return (
    <DesignerPicks
      of={data}
      products={{ ...recomProducts, productsClickAndLabelData: undefined }}
      s={designerPicksStyle("znr")}
      title={title}
      onPicture={steps(data.ctaLabel)}
      onTitle={steps(title)}
      onCta={steps(data.ctaLabel)}
    />
  );
}

/**
 * Picture, panel and button share one list of steps, so each of them opens the link and reports
 * the button's label.
 */
export function HomeDesignerPicksQL({ data, recomProducts }: Props) {
  const steps = [open(usable(data.ctaLink)), buttonPressed(data.ctaLabel, { pfm: data.title })];
  return (
    <DesignerPicks
      of={data}
      products={recomProducts}
      s={designerPicksStyle("ql")}
      onPicture={steps}
      onPanel={steps}
      onCta={steps}
    />
  );
}

const BN = {
  panel: c.bn_night_blue,
  title: f.interBold,
  cta: f.interMedium,
  rule: c.white,
  thumb: c.bn_night_blue,
};
/**
 * gr and znr start from BN and replace panel and fonts, so a change to BN's rule or thumb reaches
 * them too.
 */
const LOOKS = {
  bn: BN,
  gr: { ...BN, panel: c.black, title: f.oswaldRegular, cta: f.oswaldRegular },
  znr: { ...BN, panel: c.znr_black, title: f.din_nextlt_pro_bold, cta: f.din_nextlt_pro_bold },
  ql: {
    panel: c.ql_orange,
    title: f.akshar_bold,
    cta: f.roboto_condensed_regular,
    rule: c.bn_yellow,
    thumb: c.ql_orange,
  },
};

const designerPicksStyle = sheet((brand: keyof typeof LOOKS) => {
  const look = LOOKS[brand];
  const radius = brand === "ql" ? 0 : 10;
  const text: TextStyle = {
    textAlign: "center",
    textTransform: brand === "gr" ? "uppercase" : "none",
  };
  // Only ql and znr fix the picture's height; bn and gr depend on the ratio their block passes.
  // Picture and panel line up because W - 40 centred equals side margins of 20, and the panel's
  // top margin of -1 closes the seam between them.
  return {
    container: { marginTop: 30, marginBottom: 40 },
    picture: {
      width: W - 40,
      ...((brand === "ql" || brand === "znr") && { height: W * 0.8 }),
      alignSelf: "center",
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
    },
    panel: {
      minHeight: brand === "ql" ? 100 : 92,
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "center",
      gap: 15,
      marginTop: -1,
      marginHorizontal: 20,
      padding: 10,
      borderBottomLeftRadius: radius,
      borderBottomRightRadius: radius,
      backgroundColor: look.panel,
    },
    titleRow: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 10 },
    title: { ...text, ...face(look.title, 18, 26, c.white), flexShrink: 1 },
    cta: { alignSelf: "center", marginTop: 4, borderBottomWidth: 1, borderColor: look.rule },
    ctaText: { ...text, ...face(look.cta, brand === "gr" ? 12 : 14, 22, c.white) },
    list: { paddingTop: 20, paddingBottom: 10 },
    track: { marginHorizontal: 20, borderRadius: 8 },
    thumb: { borderRadius: 8, backgroundColor: look.thumb },
  };
});
