/*
 * Shows a referral section in one of two forms, chosen by isLoggedIn. A customer gets a referral
 * code with copy and share buttons and a picture with a link; a guest gets an invitation whose
 * button opens the login modal. The invitation takes its texts from UIStrings, while the
 * customer's form also reads its picture and link from the CMS data. Both forms build their styles
 * from the theme's fonts and selectedApp.
 */
import { Text, View } from "react-native";
import { ButtonHighlight } from "../../../components/buttons/ButtonHighlight";
import { IconButton } from "../../../components/buttons/IconButton";
import { Icon } from "../../../components/media/Icon";
import { RidingPicture } from "../../../components/media/RidingPicture";
import { UIStrings } from "../../../config/uiStrings";
import { useReferral } from "../../../screens/home/state/useReferral";
import { useAppDispatch, useBrandState, useCoreUserState } from "../../../store/accessors";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { useAppTheme } from "../../../theme/brandTheme";
import { themeColors as c } from "../../../theme/palette";
import { getIconSrc } from "../../../utils/catalogue/images";
import type { AemComponent } from "../../../utils/cms";
import { open, press } from "../../press";
import { fadingCta } from "../parts/CtaGroup";
import { MediaBlock } from "../parts/MediaBlock";
import { SectionGate } from "../parts/SectionGate";
import { accentOf, refferAndEarn } from "./refferAndEarnStyles";

function Invitation() {
  const dispatch = useAppDispatch();
  // The default keeps selectedApp a string for refferAndEarn and accentOf when the store has none.
  const { selectedApp = "" } = useBrandState();
  const s = refferAndEarn(useAppTheme().fonts, selectedApp);
  // Three things hang on this: the gift icon at 50 instead of 80, the underlay of the button and
  // the moving scooter picture.
  const isQL = selectedApp === "ql";
  // The order of the button's spreads matters. The ql props come after those of fadingCta, so
  // their underlayColor wins and underlayStyle: undefined takes away a style set before it. For
  // other apps isQL is false, and spreading false adds no props.
  return (
    <View style={s.mainContainer}>
      <Icon name="IC_GIFT" size={isQL ? 50 : 80} color={accentOf(selectedApp)} style={s.iconGift} />
      <Text role="heading" style={s.contentText}>
        {UIStrings.REFER_EARN_WITH}
      </Text>
      <Text style={s.contentText1}>{UIStrings.WITH_REFERRAL_PROGRAM}</Text>
      <Text style={s.contentSmallText}>
        {selectedApp === "znr" ? UIStrings.ZNR_REFERRAL_REWARD : UIStrings.REFERRAL_REWARD}
      </Text>
      <ButtonHighlight
        label={UIStrings.SIGNUP_NOW}
        {...fadingCta(s.signUpContainer, s.signUp)}
        {...(isQL && { underlayColor: c.ql_orange_dark, underlayStyle: undefined })}
        onPress={() => dispatch(showLoginModal())}
      />
      {isQL && (
        <RidingPicture
          source={getIconSrc("scooter_delivery.png")}
          width={60}
          height={50}
          seconds={4}
        />
      )}
    </View>
  );
}

type Props = { componentData: AemComponent };

function Code({ componentData: { appImage, targetLink } }: Props) {
  // Called here and not in the parent, so the hook runs for logged-in customers and a guest's
  // invitation does without it.
  const { code, copy, share } = useReferral();
  const { selectedApp = "" } = useBrandState();
  const s = refferAndEarn(useAppTheme().fonts, selectedApp);
  // Shared by both buttons. They stay disabled until there is a code, so an empty one can be
  // neither copied nor shared.
  const button = { size: 24, color: c.referralcode, disabled: !code };
  // The arrow around share calls it without arguments, whatever onPress hands over, while copy is
  // passed on directly and receives what the button gives it.
  return (
    <View style={s.mainCont}>
      <Text role="heading" style={s.mainBoldText}>
        {UIStrings.REFER_EARN}
      </Text>
      <View style={s.codeContainer1}>
        <Text style={s.dashedLineView}>{UIStrings.REFERRAL_CODE}</Text>
        <Text selectable style={s.reffaralCode}>
          {code}
        </Text>
        <IconButton {...button} icon="IC_COPY" label="Copy code" onPress={copy} />
        <IconButton {...button} icon="IC_SHARE" label="Share code" onPress={() => share()} />
      </View>
      <View style={s.imageStyleView}>
        <MediaBlock
          image={appImage}
          ratio={314 / 650}
          fit="contain"
          style={s.imageStyles}
          label={UIStrings.REFER_EARN}
          onPress={() => press(open(targetLink))}
        />
      </View>
    </View>
  );
}

/** A customer's code for friends; a guest is asked to sign up for one. */
export function HomeReferAndEarn({ componentData }: Props) {
  // A login or logout swaps one component type for the other, so React unmounts the old form with
  // its state and mounts the new one from scratch.
  const { isLoggedIn } = useCoreUserState();
  return (
    <SectionGate of={componentData}>
      {isLoggedIn ? <Code componentData={componentData} /> : <Invitation />}
    </SectionGate>
  );
}
