import { type StyleProp, StyleSheet, Text, type TextStyle } from "react-native";
import { openWebPage } from "../../utils/device/contact";

/** An address ends before the mark that ends its sentence. */
const ADDRESS = /((?:https?:\/\/|www\.)[^\s<>"]*[^\s<>".,;:!?)])/i;

type Props = { text: string; style?: StyleProp<TextStyle>; linkStyle?: StyleProp<TextStyle> };

/** Plain text in which web addresses can be pressed. */
export const LinkedText = ({ text, style, linkStyle }: Props) => (
  <Text style={style}>
    {text.split(ADDRESS).map((part, at) =>
      at % 2 ? (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text stay where they are
          key={at}
          role="link"
          onPress={() => openWebPage(/^www/i.test(part) ? `https://${part}` : part)}
          style={[styles.link, linkStyle]}
        >
          {part}
        </Text>
      ) : (
        part
      ),
    )}
  </Text>
);

const styles = StyleSheet.create({ link: { textDecorationLine: "underline" } });
