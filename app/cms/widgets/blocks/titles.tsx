/*
 * Draws titles through `TitleBlock`, one with the brand's heading style and one with fixed fonts
 * and colours. Each component builds its sheet while rendering.
 */
import type { TextStyle } from "react-native";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeFonts as f } from "../../../theme/fonts";
import { themeColors as c } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { face } from "../kinds/blockSheet";
import { TitleBlock } from "../kinds/TitleBlock";

/**
 * The default covers a missing `data` only; null would still be passed on.
 */
export function HomeTitleLogoBN({ data = {} }: { data?: AemComponent }) {
  const { selectedBrand, fonts } = useBrandTheme();
  // Undefined when no brand is selected, which the cast hides from the compiler. The sheet has no
  // title entry of its own to fall back on.
  const title = selectedBrand?.brand_style.homepage.sectionHeading as TextStyle;
  return (
    <TitleBlock of={data} s={{ ...homeTitleLogoBNStyles(fonts.font2), title }} isHtml needsTitle />
  );
}

export const KlvTitle = ({
  componentData,
  isFromHome = false,
}: {
  componentData: AemComponent;
  isFromHome?: boolean;
}) => <TitleBlock of={componentData} s={klvTitleStyles(isFromHome)} />;

const homeTitleLogoBNStyles = sheet((fontFamily: string) => ({
  container: { margin: 20 },
  contentText: { ...face(fontFamily, 14, 22), textAlign: "center" },
  logo: { height: 50, marginTop: 10 },
}));

/**
 * Coming from home only removes the top margin of 20. The negative bottom margin of the text pulls
 * what follows 12 closer.
 */
const klvTitleStyles = sheet((isFromHome: boolean) => ({
  container: { marginTop: isFromHome ? 0 : 20, marginBottom: 10 },
  title: {
    ...face(f.neue_plak_bold, 24, 32, c.klv_navy_blue),
    marginHorizontal: 20,
    textAlign: "center",
  },
  contentText: {
    ...face(f.neue_plak_regular, 14, 26),
    textAlign: "center",
    marginTop: 20,
    marginBottom: -12,
    marginHorizontal: 60,
  },
}));
