/*
 * Draws the heading of a gallery and the block with its subtitle and text. Each shows only when
 * the brand supplies a look for it; margins and centring come from here, and brand styles come
 * later in the style arrays, so they win.
 */
import { StyleSheet, type TextStyle, View } from "react-native";
import { usable } from "../../../cms/sections";
import { BannerText } from "../../../cms/widgets/parts/BannerText";
import type { AemComponent } from "../../../utils/cms";
import { htmlDecode } from "../../../utils/text/texts";
import type { BrandLook } from "../brandLooks";

type Props = { data: AemComponent & { text?: string } };

export const LookBookTitle = ({ data, style }: Props & { style?: TextStyle }) =>
  style && (
    <BannerText isHeading style={[styles.title, style]}>
      {data.text}
    </BannerText>
  );

export function LookBookSubTitle({
  data,
  look,
}: Props & { look: BrandLook["gallery"]["subTitle"] }) {
  if (!look) return null;
  // The line break goes before the first separate "of" that follows a space: "The art of the gift
  // of joy" breaks once, after "art". The word boundary leaves "offer" alone.
  const text = htmlDecode(usable(data.contentText));
  return (
    <View style={styles.block}>
      <BannerText isHeading lines={look.lines} style={[styles.centred, look.title]}>
        {data.title}
      </BannerText>
      <BannerText style={[styles.centred, look.text]}>
        {look.breaksAtOf ? text.replace(/\s+of\b/, "\nof") : text}
      </BannerText>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 24, marginHorizontal: 20, textAlign: "center" },
  block: { gap: 6, marginTop: 14, marginBottom: 20, marginHorizontal: 20 },
  centred: { textAlign: "center" },
});
