/*
 * Shows an offer over a picture, with a title, a text, a label and a countdown, and makes the
 * whole block a link unless told otherwise. Texts, colours and links come from the CMS data, and
 * the same data feeds the countdown and the dated `SectionGate`. Callers can adapt the design
 * through `look` and `counter`, which are laid over the defaults here, so one component serves
 * several layouts.
 */
import type { ComponentProps } from "react";
import { type TextStyle, View } from "react-native";
import type { BrandColors, BrandFonts } from "../../../theme/brands";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { sheet } from "../../../theme/sheet";
import type { AemComponent } from "../../../utils/cms";
import { open, press } from "../../press";
import { usable } from "../../sections";
import type { BlockSheet } from "../kinds/blockSheet";
import { BannerText } from "../parts/BannerText";
import { DealCountdown } from "../parts/DealCountdown";
import { MediaBlock } from "../parts/MediaBlock";
import { SectionGate } from "../parts/SectionGate";

type Props = {
  data: AemComponent & {
    text?: string;
    textColor?: string;
    stripColor?: string;
    /**
     * A colon is added when it is shown: "Ends in" becomes "Ends in:".
     */
    endInLabel?: string;
    /**
     * Goes before `targetLink`, which is used only when this one yields nothing usable.
     */
    targetLinkA?: string;
  };
  /** The page's brand: Gravell's text has a font of its own. */
  selectedApp?: string;
  /** Laid over the usual styles, and `counter` over the usual countdown's. */
  look?: BlockSheet<"container", "titleDiscountBanner" | "title">;
  /**
   * Spread after the defaults, so a given `size` or `label` replaces the one here. `of` is left
   * out of the type because the countdown must run on the banner's own data.
   */
  counter?: Omit<ComponentProps<typeof DealCountdown>, "of">;
  isLink?: boolean;
};

/** An offer across the page with the time that it still runs. */
export function DiscountBanner({ data, selectedApp, look, counter, isLink = true }: Props) {
  const { colors, fonts } = useAppTheme();
  const { title, text, textColor, stripColor, endInLabel, bgImage } = data;
  // Only an empty string hides the banner; a text that is undefined still lets the title and
  // countdown show. The check stands after `useAppTheme`, since a hook may not be skipped on some
  // renders.
  if (text === "") return null;
  const s = discountBanner(colors, fonts);
  // The strip colour is last in the style array and therefore wins over a background in `look`.
  // The picture is dimmed only when the CMS gives no usable text colour, which is when the texts
  // rely on the sheet's own colours.
  return (
    <SectionGate of={data} dated>
      <MediaBlock
        image={bgImage}
        isDimmed={!usable(textColor)}
        style={[s.container, look?.container, { backgroundColor: usable(stripColor) }]}
        onPress={
          isLink ? () => press(open(usable(data.targetLinkA) ?? data.targetLink)) : undefined
        }
      >
        <BannerText
          isHeading
          color={textColor}
          style={[s.titleDiscountBanner, look?.titleDiscountBanner]}
        >
          {title}
        </BannerText>
        <BannerText
          color={textColor}
          style={[selectedApp === "gr" ? s.titleGR : s.title, look?.title]}
        >
          {text}
        </BannerText>
        <BannerText style={s.endsIn}>{usable(endInLabel) && `${endInLabel}:`}</BannerText>
        <View style={s.counterView}>
          <DealCountdown
            of={data}
            label=""
            size={62}
            activeStrokeWidth={3}
            inActiveStrokeWidth={2}
            textColor={themeColors.white}
            numberTextStyle={s.counterNumberTextStyle}
            labelTextStyle={s.counterLabelTextStyle}
            {...counter}
          />
        </View>
      </MediaBlock>
    </SectionGate>
  );
}

const discountBanner = sheet((colors: BrandColors, fonts: BrandFonts) => {
  // White is the default that the dimmed picture is meant for. `endsIn` spreads this too but sets
  // its own colour afterwards.
  const line: TextStyle = {
    paddingHorizontal: 20,
    lineHeight: 28,
    textAlign: "center",
    color: themeColors.white,
  };
  // The height is that of a 16:9 picture plus 80: on a page 390 wide, 219.4 + 80 = 299.4.
  // `titleGR` differs from `title` in font and size only, so spacing changes belong in `line`.
  return {
    container: { height: (W * 9) / 16 + 80, justifyContent: "center" },
    titleDiscountBanner: { ...line, fontFamily: fonts.discount, fontSize: 21 },
    title: { ...line, fontFamily: fonts.discount, fontSize: 16 },
    titleGR: { ...line, fontFamily: fonts.services, fontSize: 18 },
    endsIn: {
      ...line,
      marginTop: 2,
      fontFamily: fonts.font2,
      fontSize: 14,
      color: colors.homepageBackground,
    },
    counterView: { alignItems: "center", marginTop: 16 },
    counterNumberTextStyle: { fontFamily: fonts.specialfont, fontSize: 21, lineHeight: 24 },
    counterLabelTextStyle: { fontFamily: fonts.font2, fontSize: 11, lineHeight: 13 },
  };
});
