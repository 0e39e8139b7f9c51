/*
 * Draws the logo, title and text blocks that head category pages, each through TitleBlock with a
 * sheet of its own. CMS data goes in whole as the block's content, while TitleHeader wraps a bare
 * string in an object of the same shape. The fixed looks take their fonts and colours from the
 * shared palette, and TitleHeader's come from the current brand theme.
 */
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { usable } from "../../sections";
import { TitleBlock } from "../kinds/TitleBlock";
import { CtaGroup, ctaLook } from "../parts/CtaGroup";
import { buttonGRIW, centred, HELD_GRIW } from "../parts/shapes";
import { ctaPressed, HERE } from "../parts/steps";

export const CLPLogo = ({ data }: { data: AemComponent }) =>
  usable(data.logo) ? <TitleBlock of={data} s={logStyle()} /> : null;

/**
 * The default covers undefined only; a null would go through to TitleBlock.
 */
export const ShopByTitleZNR = ({ aemData = {} }: { aemData?: AemComponent }) => (
  <TitleBlock of={aemData} s={shopByTitleTextZNRStyle()} />
);

/**
 * The same component gives both the texts and the single button: it is the block's content and
 * also the one entry in ctas.
 */
export function AemTitleGRIW({ componentData: of }: { componentData: AemComponent }) {
  const s = aemTitleGRStyles();
  return (
    <TitleBlock of={of} s={s}>
      <CtaGroup
        ctas={[of]}
        looks={[ctaLook(s.cta, s.ctaText, HELD_GRIW)]}
        steps={ctaPressed(HERE)}
      />
    </TitleBlock>
  );
}

/** Heads a section of Gravell's pages. */
export function TitleHeader({ title }: { title?: string }) {
  // The theme hook runs before the title is tested, because hooks must run in the same order on
  // every render.
  const { colors, fonts } = useAppTheme();
  return usable(title) ? <TitleBlock of={{ title }} s={head(colors, fonts)} /> : null;
}

/**
 * The sheets may stand below the components that call them, since a component's body runs at
 * render, after the module has been evaluated.
 */
const logStyle = sheet(() => ({
  container: { marginBottom: 22, alignItems: "center" },
  logo: { width: "90%", height: 50 },
}));

const shopByTitleTextZNRStyle = sheet(() => ({
  container: { marginTop: 30, paddingHorizontal: 20 },
  title: centred(f.din_nextlt_pro_bold, 18, c.textBlack, { marginBottom: 20, lineHeight: 26 }),
  contentText: centred(f.source_sans_pro_regular, 11, c.textBlack, { marginBottom: 20 }),
}));

const aemTitleGRStyles = sheet(() => ({
  container: { padding: 16 },
  title: centred(f.oswaldRegular, 18, c.black, { lineHeight: 26 }),
  contentText: centred(f.interRegular, 12, c.black, { marginTop: 10, lineHeight: 20 }),
  ...buttonGRIW,
}));

/**
 * Takes the theme as arguments because it differs by brand and can't be fixed at load.
 */
const head = sheet((colors: BrandColors, fonts: BrandFonts) => ({
  container: { marginTop: 30, marginBottom: 20, marginHorizontal: 20 },
  title: centred(fonts.promoStrip, 21, colors.primary),
}));
