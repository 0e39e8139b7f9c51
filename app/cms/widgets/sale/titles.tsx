/*
 * Turns CMS components into title blocks. Each component passes its data to `TitleBlock` together
 * with a style sheet from the lower half of the module. The sheets are constants declared after
 * the components, which works because they are first called during render, when the whole module
 * has been evaluated. Two of the components insist on a title and a text, one is content with
 * either, and one passes its data on unchecked.
 */
import type { TextStyle } from "react-native";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { htmlDecode } from "../../../utils/text/texts";
import { usable } from "../../sections";
import { TitleBlock } from "../kinds/TitleBlock";
import { centred, text, upper } from "../parts/shapes";

type Props = { aemData: AemComponent };

/**
 * Needs both fields. The `!!` makes the result a plain boolean, so a failed check leaves `false`
 * in the tree, which React skips, and never a stray string, which React Native refuses outside a
 * text element.
 */
const hasBoth = ({ title, contentText }: AemComponent) => !!usable(title) && !!usable(contentText);

export const HomeTitleLogoZNR = ({ componentData: of }: { componentData: AemComponent }) =>
  !!(usable(of.title) ?? usable(of.contentText)) && (
    <TitleBlock of={of} s={homeTitleLogoZNRStyles()} />
  );

export const HomeTitleTextNQ = ({ data }: { data: AemComponent }) => (
  <TitleBlock of={data} s={homeTitleLogoNQStyles()} isHtml />
);

export const ShopByTitleQL = ({ aemData }: Props) =>
  hasBoth(aemData) && <TitleBlock of={aemData} s={shopByTitleTextQLStyle()} />;

/**
 * The text is decoded into a copy, so the component data that the caller holds stays as it was.
 */
export const ShopByTitletextdv = ({
  aemData,
  textAlign = "left",
  fontFamily,
}: Props & Pick<TextStyle, "textAlign" | "fontFamily">) =>
  hasBoth(aemData) && (
    <TitleBlock
      of={{ ...aemData, contentText: htmlDecode(aemData.contentText) }}
      s={shopByTitletextdvStyle(textAlign, fontFamily)}
    />
  );

const container = { margin: 20, gap: 10 };

const homeTitleLogoZNRStyles = sheet(() => ({
  container: { marginVertical: 20, marginHorizontal: 24 },
  title: centred(f.din_nextlt_pro_bold, 18, c.textBlack, { ...upper, marginTop: 20 }),
  contentText: centred(f.source_sans_pro_regular, 10, c.textBlack, { marginTop: 8 }),
}));

const homeTitleLogoNQStyles = sheet(() => ({
  container,
  title: centred(f.cabin_bold, 19, c.nq_dark_blue),
  contentText: centred(f.lato_regular, 14, c.textBlack3, { lineHeight: 22 }),
  logo: { height: 50 },
}));

/**
 * `marginBottom` is more specific than the shared `margin`, so this block has 41 below it and 20
 * on the other sides.
 */
const shopByTitleTextQLStyle = sheet(() => ({
  container: { ...container, marginBottom: 41 },
  title: centred(f.akshar_bold, 26, c.ql_black),
  contentText: centred(f.roboto_condensed_regular, 16, c.ql_black, { lineHeight: 22 }),
}));

/**
 * A given `fontFamily` is applied to the text, while the title merely switches to
 * `silkscreen_bold`. Without one the pair is `kaiseitokuminRegular` and `openSansRegular`.
 * `textAlign` reaches the text alone.
 */
const shopByTitletextdvStyle = sheet((textAlign: TextStyle["textAlign"], fontFamily?: string) => ({
  container,
  title: centred(fontFamily ? f.silkscreen_bold : f.kaiseitokuminRegular, 18, c.textBlack3, {
    lineHeight: 26,
  }),
  contentText: text(fontFamily ?? f.openSansRegular, 12, c.textBlack3, {
    lineHeight: 22,
    textAlign,
  }),
}));
