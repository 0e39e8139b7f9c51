/*
 * Draws a sign-up banner for guests in the look of one brand, and nothing for a logged-in user.
 * Each exported component fixes a brand key and passes its props to `SignUpBanner`, which picks
 * the entry from `LOOKS`, arranges the CMS texts in a gradient and opens the login modal from the
 * button. There are two arrangements: a plain block, and a card standing on a picture. The small
 * builder functions `text` and `button` keep the entries short.
 */
import type { ComponentProps } from "react";
import { StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { ButtonHighlight } from "../../components/ButtonHighlight";
import { Gradient } from "../../components/Gradient";
import { Icon } from "../../components/Icon";
import { Picture } from "../../components/Picture";
import { useAppDispatch, useCoreUserState } from "../../store/accessors";
import { showLoginModal } from "../../store/loginSlice";
import { themeFonts as f } from "../../theme/fonts";
import { themeColors as c } from "../../theme/palette";
import type { AemComponent } from "../../utils/cms";
import { usable } from "../sections";
import { BannerText } from "./BannerText";
import type { CtaLook } from "./CtaGroup";
import { SectionGate } from "./SectionGate";

/**
 * `signUp` is the label of the button, and `bannerImageApp` is read only by the card arrangement.
 */
type Props = { dataList: AemComponent & { signUp?: string; bannerImageApp?: string } };
type Look = {
  /** One colour, or both ends of a gradient. */
  colors: ComponentProps<typeof Gradient>["colors"];
  style: ViewStyle;
  title: TextStyle;
  subTitle: TextStyle;
  text: TextStyle;
  /**
   * Spread into `ButtonHighlight` ahead of the label and the handler, so a look cannot replace
   * either of them.
   */
  button: CtaLook;
  /** Stands on the component's picture, with the subtitle first. */
  isCard?: boolean;
};

/**
 * The line height is 1.4 times the size, rounded: 10 gives 14, 18 gives 25, and 21 gives 29.
 * `more` comes last and may override anything, including the white colour, but a `fontSize` passed
 * there would leave the line height computed from the argument.
 */
const text = (fontFamily: string, fontSize: number, more?: TextStyle): TextStyle => ({
  fontFamily,
  fontSize,
  lineHeight: Math.round(fontSize * 1.4),
  color: c.white,
  marginVertical: 2,
  ...more,
});
/**
 * `as const` keeps the literal type; as a plain string the value would not fit `TextStyle` when
 * spread.
 */
const upper = { textTransform: "uppercase" } as const;
const block: ViewStyle = { paddingVertical: 28, paddingHorizontal: 20, marginBottom: 50 };
/**
 * Corners are square unless a radius is given. `nq` and `bn` spread the result and then set their
 * own margins, so those must come after the spread.
 */
const button = (backgroundColor: string, borderRadius = 0): ViewStyle => ({
  marginTop: 20,
  paddingVertical: 13,
  paddingHorizontal: 20,
  borderRadius,
  backgroundColor,
});

/**
 * Stands apart from the table because `tlm` spreads it, replacing only the colours and the button.
 * A change to the fonts or spacing here therefore changes `tlm` too.
 */
const dv: Look = {
  colors: [c.textBlack1, c.black],
  style: block,
  title: text(f.openSansRegular, 10, upper),
  subTitle: text(f.kaiseitokuminRegular, 18, { textTransform: "capitalize" }),
  text: text(f.openSansRegular, 12),
  button: {
    style: button(c.white),
    textStyle: text(f.openSansSemiBold, 14, { ...upper, color: c.black }),
    underlayColor: c.textBlack3,
    underlayTextColor: c.textWhite,
  },
};

/**
 * `satisfies` checks every entry against `Look` yet keeps the exact keys, which `SignUpBanner`
 * uses as the type of its `brand`. An annotation as a record of strings would let any string
 * through.
 */
const LOOKS = {
  tlm: {
    ...dv,
    colors: [c.tlm_medium_blue, c.tlm_navy_blue],
    button: {
      style: button(c.white, 5),
      textStyle: text(f.openSansSemiBold, 14, { ...upper, color: c.tlm_navy_blue }),
      underlayColor: c.tlm_light_blue,
      underlayTextColor: c.tlm_navy_blue,
    },
  },
  dv,
  ql: {
    colors: [c.ql_orange, c.ql_orange_dark],
    style: block,
    title: text(f.akshar_bold, 10, upper),
    subTitle: text(f.akshar_bold, 18, { textTransform: "capitalize" }),
    text: text(f.roboto_condensed_regular, 12),
    button: {
      style: button(c.white, 8),
      textStyle: text(f.akshar_bold, 16, { ...upper, color: c.ql_orange }),
      underlayColor: c.bn_yellow,
      underlayTextColor: c.textBlack1,
    },
  },
  nq: {
    colors: c.nq_green,
    style: { paddingVertical: 25, paddingHorizontal: 20, marginVertical: 20 },
    title: text(f.cabin, 12, upper),
    subTitle: text(f.cabin, 21, upper),
    text: text(f.lato_regular, 14, { marginEnd: 30 }),
    button: {
      style: { ...button(c.white, 6), alignSelf: "center", paddingHorizontal: 30, marginTop: 30 },
      textStyle: text(f.lato_bold, 14, { color: c.black }),
      underlayColor: c.nq_red,
    },
  },
  bn: {
    colors: c.bn_yellow,
    style: { marginHorizontal: 30, marginVertical: 40, padding: 20, borderRadius: 8 },
    title: text(f.interBold, 21, { textAlign: "center", color: c.bn_night_blue }),
    subTitle: text(f.interBold, 11, { textAlign: "center", color: c.bn_night_blue }),
    text: text(f.interRegular, 14, { textAlign: "center", color: c.textBlack1 }),
    button: {
      style: { ...button(c.bn_night_blue, 8), marginHorizontal: 8, marginTop: 30 },
      textStyle: text(f.interBold, 16, { color: c.bn_yellow }),
      underlayColor: c.black,
    },
    isCard: true,
  },
} satisfies Record<string, Look>;

/**
 * Counted in characters, not in measured width.
 */
const LINE = 12;

/** The words of a title that fit on its first line, and those behind them. */
function headAndTail(title: string) {
  // Searches backwards from index 12 for a space. "Sign up today and save" has spaces at 4, 7 and
  // 13, so the cut is 7 and the parts are "Sign up" and "today and save". A space at index 12
  // itself still counts, which allows a first part of 12 characters.
  const cut = title.length > LINE ? title.lastIndexOf(" ", LINE) : -1;
  // A title that is short, or whose first word is longer than the limit, has no cut and comes back
  // whole, as does one whose only usable space is its first character. The array then has one
  // element and the caller's `tail` is undefined.
  return cut > 0 ? [title.slice(0, cut), title.slice(cut + 1)] : [title];
}

/** Invites guests to sign up. */
function SignUpBanner({ brand, dataList }: Props & { brand: keyof typeof LOOKS }) {
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useCoreUserState();
  // Comes after both hooks, so that logging in while the banner is mounted does not change the
  // number of hooks run.
  if (isLoggedIn) return null;
  // The annotation makes `isCard` readable for every brand, since only `bn` declares it.
  const look: Look = LOOKS[brand];
  const { title, subTitle, contentText, signUp, bannerImageApp } = dataList;
  // Only the card splits its title; `usable` may return nothing, and the empty string then keeps
  // `headAndTail` working on a string.
  const [head, tail] = look.isCard ? headAndTail(usable(title) ?? "") : [title];
  // The heading role follows the reading order: the title has it on a card, the subtitle in a
  // plain block. `styles.tail` comes after the title style and so changes its font.
  const heading = (
    <>
      <BannerText isHeading={look.isCard} style={look.title}>
        {head}
      </BannerText>
      <BannerText style={[look.title, styles.tail]}>{tail}</BannerText>
    </>
  );
  // `heading` appears at two places with opposite conditions, so it is drawn once: before the
  // subtitle in a plain block, after it on a card.
  const banner = (
    <Gradient colors={look.colors} angle={100} style={look.style}>
      {look.isCard && (
        <View style={styles.icon}>
          <Icon name="IC_USER" size={50} color={c.bn_night_blue} />
        </View>
      )}
      {!look.isCard && heading}
      <BannerText isHeading={!look.isCard} style={look.subTitle}>
        {subTitle}
      </BannerText>
      {look.isCard && heading}
      <BannerText style={look.text}>{contentText}</BannerText>
      <ButtonHighlight
        {...look.button}
        label={usable(signUp)}
        onPress={() => dispatch(showLoginModal())}
      />
    </Gradient>
  );
  // On a card, the margins of 30 and 40 in the `bn` style leave the picture visible around the
  // gradient.
  return (
    <SectionGate of={dataList}>
      {look.isCard ? (
        <Picture source={usable(bannerImageApp)} style={styles.picture}>
          {banner}
        </Picture>
      ) : (
        banner
      )}
    </SectionGate>
  );
}

/**
 * The brand is fixed by the component chosen, not read from the store, so whoever picks the
 * component picks the look.
 */
export const HomeSignUpBannerTLM = (props: Props) => <SignUpBanner brand="tlm" {...props} />;
export const HomeSignUpBannerDV = (props: Props) => <SignUpBanner brand="dv" {...props} />;
export const HomeSignUpBannerNQ = (props: Props) => <SignUpBanner brand="nq" {...props} />;
export const HomeSignUpBannerQL = (props: Props) => <SignUpBanner brand="ql" {...props} />;
/** Also for brands without one of their own. */
export const HomeSignUpBannerBN = (props: Props) => <SignUpBanner brand="bn" {...props} />;

const styles = StyleSheet.create({
  picture: { marginBottom: 40 },
  icon: { alignItems: "center", marginBottom: 10 },
  tail: { fontFamily: f.cabin, marginBottom: 10 },
});
