import { type StyleProp, Text, type TextStyle } from "react-native";
import { htmlToPlainText } from "../../../utils/text/texts";
import { isNotEmptyAem } from "../../sections";

type Props = {
  /** Light markup becomes plain text; a text marked as empty isn't drawn. */
  children?: string;
  /** The CMS's choice, over the colour of the style. */
  color?: string;
  style?: StyleProp<TextStyle>;
  /** For what heads a section or a banner. */
  isHeading?: boolean;
  lines?: number;
};

/** A text of the CMS. */
export const BannerText = ({ children, color, style, isHeading, lines }: Props) =>
  isNotEmptyAem(children) && (
    <Text
      role={isHeading ? "heading" : undefined}
      numberOfLines={lines}
      style={[style, isNotEmptyAem(color) && { color }]}
    >
      {htmlToPlainText(children)}
    </Text>
  );
