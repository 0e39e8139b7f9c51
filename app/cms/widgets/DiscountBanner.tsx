/*
 * Lays an offer's title, text and countdown over one pressable picture. The same component data
 * goes to SectionGate, marked as dated, and to DealCountdown, so both work from the same offer.
 * The theme gives the fonts, and selectedApp changes only the font and size of the text line. A
 * press opens a link and sends no banner report from here.
 */
import { StyleSheet, View } from "react-native";
import { useAppTheme } from "../../theme/brandTheme";
import { W } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";
import type { AemComponent } from "../../utils/cms";
import { htmlToPlainText } from "../../utils/texts";
import { open, press } from "../press";
import { usable } from "../sections";
import { BannerText } from "./BannerText";
import { DealCountdown } from "./DealCountdown";
import { MediaBlock } from "./MediaBlock";
import { SectionGate } from "./SectionGate";

type Props = {
  data: AemComponent & {
    text?: string;
    textColor?: string;
    stripColor?: string;
    endInLabel?: string;
    /**
     * Goes before targetLink when the banner is pressed; targetLink is used if this one is null or
     * undefined.
     */
    targetLinkA?: string;
  };
  /** The brand whose hand the texts are in. */
  selectedApp?: string;
};

/** An offer across the page with the time that it still runs. */
export function DiscountBanner({ data, selectedApp }: Props) {
  const { fonts } = useAppTheme();
  const { title, text, textColor, stripColor, endInLabel, bgImage } = data;
  // This return has to stay below useAppTheme, since React needs the same hooks to run in the same
  // order on each render.
  if (text === "") return null;
  const isGR = selectedApp === "gr";
  const titleFont = { fontFamily: fonts.discount };
  // For \"gr\" the text has the services font at 18, for others the discount font at 16. The title
  // keeps the discount font at 21 in both cases.
  const textFont = { fontFamily: isGR ? fonts.services : fonts.discount, fontSize: isGR ? 18 : 16 };
  return (
    <SectionGate of={data} dated>
      <MediaBlock
        image={bgImage}
        isDimmed={!usable(textColor)}
        style={[
          styles.container,
          { height: (W * 9) / 16 + 80, backgroundColor: usable(stripColor) },
        ]}
        label={htmlToPlainText(usable(title) ?? usable(text))}
        onPress={() => press(open(data.targetLinkA ?? data.targetLink))}
      >
        <BannerText isHeading color={textColor} style={[styles.line, titleFont, styles.title]}>
          {title}
        </BannerText>
        <BannerText color={textColor} style={[styles.line, textFont]}>
          {text}
        </BannerText>
        <BannerText style={[styles.line, styles.endsIn, { fontFamily: fonts.font2 }]}>
          {usable(endInLabel) && `${endInLabel}:`}
        </BannerText>
        <View style={styles.counterView}>
          <DealCountdown
            of={data}
            label=""
            size={62}
            activeStrokeWidth={3}
            inActiveStrokeWidth={2}
            textColor={themeColors.white}
            numberTextStyle={{ fontFamily: fonts.specialfont, fontSize: 21, lineHeight: 24 }}
            labelTextStyle={{ fontFamily: fonts.font2, fontSize: 11, lineHeight: 13 }}
          />
        </View>
      </MediaBlock>
    </SectionGate>
  );
}

/**
 * The style line is the base of the three texts and comes first in their style lists, so that
 * later entries can override it. Its white goes with the dimming of the picture, which is on when
 * the data brings no usable text colour.
 */
const styles = StyleSheet.create({
  container: { justifyContent: "center" },
  line: { paddingHorizontal: 20, lineHeight: 28, textAlign: "center", color: themeColors.white },
  title: { fontSize: 21 },
  endsIn: { marginTop: 2, fontSize: 14 },
  counterView: { alignItems: "center", marginTop: 16 },
});
