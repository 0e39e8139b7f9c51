/*
 * Renders CMS HTML with the caller's font settings, stripping paragraph spacing so that the
 * surrounding layout alone decides the gaps.
 */
import type { TextStyle } from "react-native";
import { HtmlText } from "../../../components/texts/HtmlText";
import { usable } from "../../sections";

type Props = Pick<TextStyle, "fontFamily" | "fontSize" | "lineHeight" | "textAlign"> & {
  html?: string;
  textColor?: string;
};

const bare: TextStyle = { margin: 0, marginVertical: 0, padding: 0 };

/** A text of the CMS in which links may stand. */
export function HtmlpParseDisplay({ html, textColor, ...text }: Props) {
  // Body and links share this one colour, so only the underline sets a link apart.
  const color = usable(textColor);
  return (
    <HtmlText
      html={html}
      baseStyle={{ ...text, color }}
      tagsStyles={{ p: bare, a: { color, textDecorationLine: "underline" } }}
    />
  );
}
