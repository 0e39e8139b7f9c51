/*
 * Invites guests to sign up with a banner in the look of a brand, and shows nothing to a customer
 * who is logged in. Four banners share SignUpBanner, a gradient with texts and a button, and
 * differ in the colours and styles they pass to it. The BN banner has its own layout, with a
 * picture behind and a title split over two texts. Both layouts stand inside ForGuests, which
 * reads the login state from the store, and use SignUpButton, which opens the login modal.
 */
import type { ComponentProps, ReactNode } from "react";
import { View } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { Gradient } from "../../../components/media/Gradient";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { themeColors as c } from "../../../theme/palette";
import type { AemComponent } from "../../../utils/cms";
import { usable } from "../../sections";
import { BannerText } from "../parts/BannerText";
import { type CtaLook, fadingCta } from "../parts/CtaGroup";
import { SectionGate } from "../parts/SectionGate";
import {
  homeSignUpBannerBNStyle,
  homeSignUpBannerDVStyle,
  homeSignUpBannerNQStyle,
  homeSignUpBannerQLStyle,
  homeSignUpBannerTLMStyle,
} from "./signUpStyles";

/**
 * signUp is the button's label. bannerImageApp is read by the BN banner; the gradient ones do
 * without it.
 */
type Props = { dataList: AemComponent & { signUp?: string; bannerImageApp?: string } };

/**
 * For a logged-in customer the gate gets null in place of the data, which hides the children. As
 * the state comes from the store, the banner goes as soon as the login is recorded there.
 */
const ForGuests = ({ dataList, children }: Props & { children: ReactNode }) => (
  <SectionGate of={useCoreUserState().isLoggedIn ? null : dataList}>{children}</SectionGate>
);

/**
 * The look is spread before label and onPress, so it cannot replace either of them.
 */
function SignUpButton({ dataList, ...look }: Props & CtaLook) {
  const dispatch = useAppDispatch();
  return (
    <ButtonHighlight
      {...look}
      label={usable(dataList.signUp)}
      onPress={() => dispatch(showLoginModal())}
    />
  );
}

type BlockProps = Props & {
  /** One colour, or both ends of a gradient. The texts are white. */
  colors: ComponentProps<typeof Gradient>["colors"];
  /**
   * The styles for TLM and QL are passed here too, so they have to fit one of these two shapes.
   */
  s: ReturnType<typeof homeSignUpBannerDVStyle | typeof homeSignUpBannerNQStyle>;
  button: Pick<CtaLook, "underlayColor" | "underlayTextColor">;
};

/** Invites guests to sign up. */
const SignUpBanner = ({ dataList, colors, s, button }: BlockProps) => (
  <ForGuests dataList={dataList}>
    <Gradient colors={colors} angle={100} style={s.container}>
      <BannerText style={s.title}>{dataList.title}</BannerText>
      <BannerText isHeading style={s.subTitle}>
        {dataList.subTitle}
      </BannerText>
      <BannerText style={s.subText}>{dataList.contentText}</BannerText>
      <View style={s.signupmodelcontainer}>
        <SignUpButton
          {...button}
          dataList={dataList}
          style={s.buttonWhite}
          textStyle={s.buttonWhiteText}
        />
      </View>
    </Gradient>
  </ForGuests>
);

/**
 * Here and in the three banners below, the props are spread first, so the brand's own colours,
 * styles and button stand.
 */
export const HomeSignUpBannerTLM = (props: Props) => (
  <SignUpBanner
    {...props}
    colors={[c.tlm_medium_blue, c.tlm_navy_blue]}
    s={homeSignUpBannerTLMStyle()}
    button={{ underlayColor: c.tlm_light_blue, underlayTextColor: c.tlm_navy_blue }}
  />
);
export const HomeSignUpBannerDV = (props: Props) => (
  <SignUpBanner
    {...props}
    colors={[c.textBlack1, c.black]}
    s={homeSignUpBannerDVStyle()}
    button={{ underlayColor: c.textBlack3, underlayTextColor: c.textWhite }}
  />
);
export const HomeSignUpBannerQL = (props: Props) => (
  <SignUpBanner
    {...props}
    colors={[c.ql_orange, c.ql_orange_dark]}
    s={homeSignUpBannerQLStyle()}
    button={{ underlayColor: c.bn_yellow, underlayTextColor: c.textBlack1 }}
  />
);
/**
 * One colour instead of a pair, and no underlayTextColor, so the text colour under a press is left
 * to ButtonHighlight.
 */
export const HomeSignUpBannerNQ = (props: Props) => (
  <SignUpBanner
    {...props}
    colors={c.nq_green}
    s={homeSignUpBannerNQStyle()}
    button={{ underlayColor: c.nq_red }}
  />
);

/**
 * The most characters the first part of a split title can have; a title no longer than this stays
 * whole.
 */
const LINE = 12;

/** The words of a title that fit on its first line, and those behind them. */
function headAndTail(title: string) {
  // The search runs backwards from index 12, so a space right behind twelve characters still
  // counts. "Brenvik Circle" has 14 characters and its space at 7, which gives "Brenvik" and
  // "Circle".
  const cut = title.length > LINE ? title.lastIndexOf(" ", LINE) : -1;
  // A cut of -1 means the title is short or has no space that early, and 0 means its one space
  // there is at the very start; in both cases it stays whole. The space at the cut belongs to
  // neither part.
  return cut > 0 ? [title.slice(0, cut), title.slice(cut + 1)] : [title];
}

/** Also for brands without one of their own. */
export function HomeSignUpBannerBN({ dataList }: Props) {
  const s = homeSignUpBannerBNStyle();
  // The fallback gives headAndTail a string to measure when there is no usable title. For a title
  // left whole, tail is undefined.
  const [head, tail] = headAndTail(usable(dataList.title) ?? "");
  // The first part alone is marked as a heading; the tail follows as a text with a style of its
  // own.
  return (
    <ForGuests dataList={dataList}>
      <Picture source={usable(dataList.bannerImageApp)} style={s.imageContainer}>
        <View style={s.container}>
          <View style={s.Iclogo}>
            <Icon name="IC_USER" size={50} color={c.bn_night_blue} />
          </View>
          <BannerText style={s.subTitle}>{dataList.subTitle}</BannerText>
          <BannerText isHeading style={s.title}>
            {head}
          </BannerText>
          <BannerText style={s.title2}>{tail}</BannerText>
          <BannerText style={s.contentText}>{dataList.contentText}</BannerText>
          <SignUpButton dataList={dataList} {...fadingCta(s.buttonWhite, s.buttonWhiteText)} />
        </View>
      </Picture>
    </ForGuests>
  );
}
