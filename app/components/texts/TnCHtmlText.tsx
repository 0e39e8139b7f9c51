import { BrandConstants } from "../../config/brandConstants";
import { useBrandState } from "../../store/accessors";
import { themeColors } from "../../theme/palette";
import { HtmlText } from "./HtmlText";

type Props = {
  html: string;
  fontFamily?: string;
  textColor?: string;
  fontSize?: number;
  lineHeight?: number;
  /** "pdp": the page on which one brand has plain headings. */
  from?: string;
};

/** A description or the text of a policy, all of it in one face and size. */
export function TnCHtmlText({
  html,
  fontFamily,
  textColor = themeColors.black,
  fontSize = 12,
  lineHeight = 12,
  from,
}: Props) {
  const { selectedApp } = useBrandState();
  const isPlain = from === "pdp" && selectedApp === BrandConstants.BRAND_KEY_KELVO;
  const close = { marginVertical: 0 };
  return (
    <HtmlText
      html={html}
      baseStyle={{ fontFamily, fontSize, lineHeight, color: textColor }}
      tagsStyles={{
        p: close,
        h1: isPlain ? { ...close, fontFamily } : close,
        h2: close,
        h3: close,
        h4: close,
        h5: { ...close, marginTop: 10 },
        ul: close,
        ol: close,
      }}
    />
  );
}
