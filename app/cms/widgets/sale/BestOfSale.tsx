/*
 * Draws the sale's grid of department buttons for several brands through one private component,
 * `LinkGrid`. Each exported block picks a style sheet and decides where the title stands, which
 * background counts and what a press does. `LinkGrid` turns each CMS item into a cell with a
 * `CtaGroup` of a single button. The sheets share their two-column measures and button frame and
 * override what differs.
 */
import type { ReactNode } from "react";
import { type TextStyle, View } from "react-native";
import { Picture } from "../../../components/media/Picture";
import { RidingPicture } from "../../../components/media/RidingPicture";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts as f } from "../../../theme/fonts";
import { W } from "../../../theme/metrics";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import { getIconSrc } from "../../../utils/catalogue/images";
import type { AemComponent } from "../../../utils/cms";
import { usable } from "../../sections";
import type { BlockSheet } from "../kinds/blockSheet";
import { BannerText } from "../parts/BannerText";
import { CtaGroup, type CtaSteps, ctaLook, type Held, justOpen } from "../parts/CtaGroup";
import { centred, text, upper } from "../parts/shapes";
import { ctaPressed, HERE } from "../parts/steps";

type Props = {
  of: AemComponent;
  s: BlockSheet<"container" | "grid" | "cell" | "button", "title" | "buttonText">;
  /**
   * Laid over the sheet's own background; without it the sheet's colour stays.
   */
  color?: string;
  image?: string;
  /** The title takes the first cell, beside the first button. */
  isTitleCell?: boolean;
  /** An item without a title leaves no empty cell. */
  closesUp?: boolean;
  held?: Held;
  /**
   * `justOpen` when left out.
   */
  steps?: CtaSteps;
  /** Behind the title. */
  children?: ReactNode;
};

/** A title and buttons that lead to the departments of a sale. */
function LinkGrid({ of, s, color, image, isTitleCell, closesUp, held, steps, children }: Props) {
  // With `closesUp`, three items of which the second has no title give two cells; without it they
  // give three. The filter runs before the numbering, so the keys count the cells that are drawn.
  // A component without items gives an empty grid.
  const items = (of.items ?? []).filter(({ title }) => !closesUp || usable(title));
  // Made once and placed either above the grid or in its first cell, never in both.
  const title = (
    <BannerText isHeading style={s.title}>
      {of.title}
    </BannerText>
  );
  // `!!color` turns an absent or empty colour into false, which React Native skips in a style
  // list. The children come before the title and the grid, so they are painted beneath them.
  return (
    <Picture source={image} style={[s.container, !!color && { backgroundColor: color }]}>
      {children}
      {!isTitleCell && title}
      <View style={s.grid}>
        {isTitleCell && <View style={s.cell}>{title}</View>}
        {[...items.entries()].map(([index, item]) => (
          <View key={index} style={s.cell}>
            <CtaGroup
              ctas={[{ ctaLabel: item.title, targetLink: usable(item.buttonLink) }]}
              looks={[ctaLook(s.button, s.buttonText, held)]}
              steps={steps ?? justOpen}
            />
          </View>
        ))}
      </View>
    </Picture>
  );
}

type GridProps = { bestOfSale: AemComponent };

/**
 * The title counts as a cell: with five buttons it fills three rows of two. The background comes
 * from the sheet, as no colour or picture is passed on.
 */
export const BestOFSale = ({ bestOfSale }: GridProps) => (
  <LinkGrid of={bestOfSale} s={bestOfsaleStyle()} isTitleCell />
);

export const BestOfSaleGRIW = ({ bestOfSale: of }: GridProps) => (
  <LinkGrid
    of={of}
    s={bestOfSaleGRIWStyle()}
    color={usable(of.bgColor)}
    image={usable(of.bgImageApp)}
  />
);

/**
 * The ride is a child of the grid in an absolutely placed view, so it takes no room and the title
 * keeps its position.
 */
export const BestOfSaleQL = ({ bestOfSale: of }: GridProps) => (
  <LinkGrid of={of} s={bestOfsaleQLStyle()} color={usable(of.bgColor)} steps={ctaPressed(HERE)}>
    <View style={bestOfsaleQLStyle().imgView}>
      <RidingPicture
        source={getIconSrc("scooter_delivery.png")}
        width={60}
        height={50}
        seconds={4}
      />
    </View>
  </LinkGrid>
);

/** The title stands over centred buttons, also where the brand's headings begin at the edge. */
const CENTRED: TextStyle = { textAlign: "center" };

/** Also for brands without one of their own. */
export function BestOfSaleZNR({ componentData: of }: { componentData: AemComponent }) {
  // Undefined while no brand is selected; the title then has just the centring. `CENTRED` comes
  // last in the list below so that it wins over the brand's own alignment.
  const title = useBrandTheme().selectedBrand?.brand_style.homepage.sectionHeading as TextStyle;
  return (
    <LinkGrid
      of={of}
      s={{ ...bestOfSaleZNRStyle(), title: [title, CENTRED] }}
      color={usable(of.bgColor)}
      closesUp
      held={{ underlayColor: c.znr_main_yellow_dark, underlayTextColor: c.black }}
      steps={ctaPressed(HERE)}
    />
  );
}

/**
 * Two cells must fit in one row. With W at 400 a cell is 180 wide, so two take 360 of the 362 that
 * the side paddings of 19 leave. A wider cell or padding uses up those 2 points and the grid falls
 * to one column.
 */
const twoColumns = () =>
  ({
    grid: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 19 },
    cell: { width: W / 2 - 20, justifyContent: "center", padding: 5 },
  }) as const;
/**
 * Sheets spread this first and then override parts of it, such as the border width or the minimum
 * height.
 */
const framed = { minHeight: 52, justifyContent: "center", padding: 8, borderWidth: 1 } as const;

const bestOfsaleStyle = sheet(() => ({
  ...twoColumns(),
  container: { paddingVertical: 30, backgroundColor: c.screenBgGray },
  title: centred(f.kaiseitokuminRegular, 18, c.textBlack3),
  button: { ...framed, borderColor: c.dv_old_gold },
  buttonText: centred(f.kaiseitokuminRegular, 14, c.textBlack3),
}));

const bestOfSaleGRIWStyle = sheet(() => ({
  ...twoColumns(),
  container: { paddingVertical: 30 },
  title: centred(f.oswaldRegular, 21, c.black, { ...upper, marginBottom: 16 }),
  button: { ...framed, borderColor: c.black },
  buttonText: centred(f.interRegular, 13, c.black),
}));

/**
 * The negative top margin draws the block 21 up, over the space of what stands above it.
 */
const bestOfsaleQLStyle = sheet(() => ({
  ...twoColumns(),
  container: { marginTop: -21, paddingVertical: 24, backgroundColor: c.screenBgGray },
  title: text(f.akshar_bold, 26, c.ql_black, { marginHorizontal: 24, marginBottom: 16 }),
  imgView: { position: "absolute", start: 0, end: 0, top: 12 },
  button: { ...framed, borderWidth: 0, borderRadius: 8, backgroundColor: c.white },
  buttonText: centred(f.roboto_condensed_regular, 16, c.ql_black),
}));

/**
 * Names no cell size, so a cell is as wide as its button and the row wraps where it is full, with
 * a gap of 10. The title's style is added by the component, as it depends on the selected brand.
 */
const bestOfSaleZNRStyle = sheet(() => ({
  container: { paddingVertical: 24 },
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 10, padding: 16 },
  button: { ...framed, minHeight: 42, paddingHorizontal: 20, borderColor: c.textBlack3 },
  buttonText: centred(f.source_sans_pro_regular, 15, c.textBlack3),
}));
