/*
 * Shows the wordmarks of the brands as buttons that leave the sign-in for a brand's home page.
 * `LOGOS` fixes their order and heights, and a press hands the brand's key to `visit`, which
 * resets and closes the sheet, reports the press, switches the brand and then opens the home page.
 */
import { View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import type { BrandKey } from "../../../config/brandKeys";
import { openHomeScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import { useAppDispatch } from "../../../store/accessors";
import { setFromUrlFlag } from "../../../store/brand/brandSlice";
import { changeAppBrand } from "../../../store/brand/brandThunks";
import { hideLoginModal } from "../../../store/signIn/loginSlice";
import { brandLogos } from "../../../theme/brands";
import { themeColors } from "../../../theme/palette";
import { getBrandNameByKey } from "../../../utils/brands";
import { adobeClick, analyticsPress } from "../state/reports";
import type { SignIn } from "../state/useSignIn";
import { loginModalStyles } from "../styles";

/** The heights at which the wordmarks look alike. */
const LOGOS: [key: BrandKey, height: number][] = [
  ["bn", 40],
  ["tlm", 50],
  ["dv", 50],
  ["nq", 40],
  ["klv", 40],
  ["ql", 50],
  ["gr", 50],
];

type Props = { signIn: SignIn; resetModal: () => void };

/** The ways out of the sign-in to the home pages of the brands. */
export function LoginViewBrands({ signIn, resetModal }: Props) {
  const dispatch = useAppDispatch();
  const styles = loginModalStyles(signIn.currentStep);
  // `signIn` is the one of this render, so the report still names the step on which the shopper
  // pressed, although the reset comes first. For "bn" the two reports carry "bn" and "bn brand
  // cta".
  const visit = (key: BrandKey) => {
    resetModal();
    adobeClick(key, signIn.currentStep, signIn.place);
    analyticsPress(`${key} brand cta`);
    dispatch(hideLoginModal());
    // Not awaited: the home page is opened without waiting for anything the change still has to
    // do.
    dispatch(changeAppBrand(key));
    dispatch(setFromUrlFlag(false));
    openHomeScreen(navigationRef);
  };
  return (
    <View style={styles.logoContainer}>
      {LOGOS.map(([key, height]) => {
        // The capital letter matters, as JSX takes a lower-case tag for a built-in element.
        const Logo = brandLogos[key];
        return (
          <Touch
            key={key}
            label={getBrandNameByKey(key)}
            onPress={() => visit(key)}
            style={styles.logoTouch}
          >
            <Logo width="80%" height={height} fill={themeColors.black} />
          </Touch>
        );
      })}
    </View>
  );
}
