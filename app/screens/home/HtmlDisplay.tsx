/*
 * Renders CMS HTML through HtmlText with paragraphs stripped of their spacing and links underlined
 * in the colour of the text.
 */
import type { TextStyle } from "react-native";
import { isNotEmptyAem } from "../../cms/sections";
import { HtmlText } from "../../components/HtmlText";

type Props = {
  html?: string;
  fontFamily?: string;
  textColor?: string;
  fontSize?: number;
  lineHeight?: number;
};

/** A short centred message of the CMS, in which links may stand. */
export function HtmlDisplay({ html, fontFamily, textColor, fontSize, lineHeight }: Props) {
  // An empty CMS colour gives undefined, and spreading that adds no color key, so neither the text
  // nor its links get one from here.
  const color = isNotEmptyAem(textColor) ? { color: textColor } : undefined;
  const bare: TextStyle = { margin: 0, marginVertical: 0, padding: 0 };
  return (
    <HtmlText
      html={html}
      baseStyle={{ ...color, fontFamily, fontSize, lineHeight, textAlign: "center" }}
      tagsStyles={{ p: bare, a: { ...color, textDecorationLine: "underline" } }}
    />
  );
}
