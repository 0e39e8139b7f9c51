/*
 * Tells the shopper, in the look of the current brand, that a page or another thing isn't there.
 * ErrorPage picks one entry of LOOKS and lays out its picture, "Oops", title, text and button from
 * top to bottom, skipping the optional parts that the entry leaves out. The wording comes from the
 * caller's message, else from the brand's own words, else from the usual texts. The helpers above
 * LOOKS are called while the module loads, so they have to stay above it.
 */
import type { ReactNode } from "react";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { ERROR_IMAGE } from "../../assets/icons/errorImage";
import { oops_image as OopsImage } from "../../assets/images/apologies";
import { pickByBrand } from "../../cms/pageProvider";
import { BannerText } from "../../cms/widgets/parts/BannerText";
import { type CtaLook, ctaLook, HELD } from "../../cms/widgets/parts/CtaGroup";
import { button, capitalised, centred, headingKLV, upper } from "../../cms/widgets/parts/shapes";
import { ButtonHighlight } from "../../components/buttons/ButtonHighlight";
import { ButtonKLV } from "../../components/buttons/ButtonKLV";
import { Picture } from "../../components/media/Picture";
import type { BrandKey } from "../../config/brandKeys";
import { UIStrings } from "../../config/uiStrings";
import { openHomeScreen } from "../../navigation/openers";
import { navigationRef } from "../../navigation/service";
import { themeFonts as f } from "../../theme/fonts";
import { W } from "../../theme/metrics";
import { themeColors as c } from "../../theme/palette";
import { getCDNImage } from "../../utils/catalogue/images";

/**
 * Describes the block for one brand. The parts are finished styles and elements, so ErrorPage
 * needs no test for a particular brand.
 */
type Look = {
  /**
   * Applied after BLOCK, so a key set here wins over the shared layout.
   */
  ground: ViewStyle;
  picture?: ReactNode;
  /** Left out, it doesn't say "Oops". */
  oops?: TextStyle;
  title: TextStyle;
  text: TextStyle;
  /** Where they aren't the usual ones. */
  words?: { title?: string; text?: string };
  /**
   * Left out for ql, whose page then offers no button.
   */
  button?: ReactNode;
};

/**
 * Goes through the shared navigation ref, so neither the page nor its buttons need a navigation
 * prop. The press event isn't passed on.
 */
const goHome = () => openHomeScreen(navigationRef);

/**
 * The label and the press handler come after the spread look, so a look can't replace them.
 */
const HomeButton = ({ label = UIStrings.ERROR_BUTTON, ...look }: CtaLook & { label?: string }) => (
  <ButtonHighlight {...look} label={label} onPress={goHome} />
);

/**
 * The box is fixed by width and height, and "contain" fits the whole picture inside it without
 * cropping.
 */
const Drawing = ({ file, ...size }: { file: string; width: number; height: number }) => (
  <Picture source={getCDNImage(`/media/${file}`)} fit="contain" style={size} />
);

/**
 * The bordered button that dv and nq share, differing in corner radius, font and text size. Its
 * width follows W: a W of 390 gives 350.
 */
const outlined = (radius: number, font: string, size: number) => (
  <HomeButton
    label={UIStrings.ERROR_BUTTONDV}
    {...ctaLook(
      { ...button(undefined, radius), width: W - 40, borderWidth: 1 },
      centred(font, size, c.black, { ...upper, letterSpacing: 0.86 }),
    )}
  />
);

/**
 * `more` is spread after the line height, so it can override it. Looks that set no line height
 * call centred directly.
 */
const line = (font: string, size: number, lineHeight: number, color: string, more?: TextStyle) =>
  centred(font, size, color, { lineHeight, ...more });

const WHITE = { backgroundColor: c.white };
/**
 * Sets no background, so what lies behind the block shows through above the thick rule.
 */
const RULED = { borderBottomWidth: 8, borderColor: c.textWhite1 };

/**
 * The Record type requires a look for each BrandKey, so a new brand won't compile without one. The
 * elements are created once at load and used again on each render, which works because they hold
 * nothing that depends on the props.
 */
const LOOKS: Record<BrandKey, Look> = {
  bn: {
    ground: { backgroundColor: c.selectedDisplayClr },
    picture: <ERROR_IMAGE width={166} height={100} />,
    title: line(f.interMedium, 16, 24, c.bn_night_blue, upper),
    text: line(f.interRegular, 14, 24, c.textBlack1),
    words: { title: UIStrings.ERROR_BN_TITLE, text: UIStrings.ERROR_DESCRIPTION },
    button: (
      <HomeButton
        {...ctaLook(button(c.bn_yellow, 5), line(f.interMedium, 12, 24, c.black, upper))}
      />
    ),
  },
  tlm: {
    ground: WHITE,
    picture: <OopsImage width={200} height={100} />,
    title: line(f.avenir_next_lt_pro_semibold, 16, 22, c.tlm_black_neutral, capitalised),
    text: line(f.avenir_next_lt_pro_regular, 13, 18, c.textBlack1),
    words: { text: UIStrings.ERROR_TLM_CONTEXT },
    button: (
      <HomeButton
        {...ctaLook(
          button(c.tlm_navy_blue, 5),
          centred(f.avenir_next_lt_pro_semibold, 12, c.white, upper),
          HELD.tlm,
        )}
      />
    ),
  },
  znr: {
    ground: WHITE,
    picture: <Drawing file="404_ZNR.png" width={240} height={70} />,
    title: line(f.din_nextlt_pro_medium, 16, 22, c.znr_black, capitalised),
    text: line(f.source_sans_pro_regular, 12, 18, c.znr_black_2),
    button: (
      <HomeButton
        {...ctaLook(
          button(c.znr_main_yellow, 25),
          centred(f.din_nextlt_pro_medium, 12, c.znr_black, upper),
          { underlayColor: c.znr_yellow, underlayTextColor: c.znr_black },
        )}
      />
    ),
  },
  dv: {
    ground: RULED,
    oops: line(f.kaiseitokuminRegular, 35, 44, c.black),
    title: line(f.kaiseitokuminRegular, 16, 25, c.black, capitalised),
    text: line(f.openSansRegular, 12, 22, c.textGray2),
    button: outlined(0, f.openSansSemiBold, 12),
  },
  nq: {
    ground: RULED,
    oops: centred(f.cabin_bold, 35, c.black),
    title: line(f.cabin_bold, 16, 25, c.black, upper),
    text: line(f.lato_regular, 12, 22, c.textGray2),
    button: outlined(10, f.lato_bold, 14),
  },
  klv: {
    ground: WHITE,
    oops: line(f.neue_plak_extended_extrablack, 40, 50, c.klv_navy_blue, upper),
    title: line(f.neue_plak_bold, 16, 22, c.klv_navy_blue),
    text: line(f.neue_plak_regular, 13, 18, c.klv_navy_blue),
    button: (
      <ButtonKLV
        label={UIStrings.ERROR_BUTTON}
        buttonColor={c.klv_navy_blue}
        buttonTextColor={c.white}
        textStyle={line(f.neue_plak_extrablack, 12, 18, c.white, {
          ...upper,
          letterSpacing: 1.5,
          paddingVertical: 11,
          paddingHorizontal: 24,
        })}
        onPress={goHome}
      />
    ),
  },
  ql: {
    ground: WHITE,
    picture: <Drawing file="QL-404-1.png" width={150} height={200} />,
    oops: centred(f.akshar_bold, 78, c.ql_orange),
    title: line(f.roboto_condensed_regular, 24, 28, c.ql_black),
    text: line(f.roboto_condensed_regular, 16, 20, c.darkGrey),
  },
  gr: {
    ground: RULED,
    oops: centred(f.oswaldRegular, 28, c.darkOrange2, upper),
    title: line(f.oswaldRegular, 16, 25, c.black, upper),
    text: line(f.interRegular, 14, 22, c.black),
    button: (
      <HomeButton
        {...ctaLook(button(c.black, 5), centred(f.oswaldRegular, 12, c.gr_gold, upper))}
      />
    ),
  },
};

type Props = {
  /**
   * A plain string, so it may be missing or name something outside BrandKey.
   */
  brand?: string;
  /** Replaces the usual text where something other than a page is missing, such as a product. */
  message?: { title: string; text: string };
  /** The heading of what follows below the message. Only Kelvo has one. */
  nextTitle?: string;
};

/** Says in a brand's look that there is no such page. */
export function ErrorPage({ brand, message, nextTitle }: Props) {
  // The gr look is handed in beside the table to serve as the fallback.
  const look = pickByBrand(brand, LOOKS, LOOKS.gr);
  // The empty default lets the title and text be read when a brand has no words of its own. A
  // message replaces those words as a whole, while words may be partial: tlm sets just a text, so
  // its title is the usual one.
  const { ground, picture, oops, title, text, words = {}, button } = look;
  return (
    <>
      <View style={[BLOCK, ground]}>
        {picture}
        {oops && <Text style={oops}>{UIStrings.OOPS}</Text>}
        <Text role="heading" style={title}>
          {(message ?? words).title ?? UIStrings.ERROR_TITLE}
        </Text>
        <Text style={text}>{(message ?? words).text ?? UIStrings.ERROR_CONTEXT}</Text>
        {button && <View style={{ marginTop: 10 }}>{button}</View>}
      </View>
      <BannerText isHeading style={[headingKLV, NEXT_KLV]}>
        {nextTitle}
      </BannerText>
    </>
  );
}

/**
 * Stands after headingKLV in the style list, so its colour wins. It can be declared below the
 * component because it is first read on render, when the module has finished loading.
 */
const NEXT_KLV: TextStyle = { ...capitalised, color: c.tlm_navy_blue };
/**
 * The gap adds to the button's own top margin of 10, which puts 20 between the text and the
 * button.
 */
const BLOCK: ViewStyle = {
  alignItems: "center",
  gap: 10,
  paddingVertical: 36,
  paddingHorizontal: 36,
};
