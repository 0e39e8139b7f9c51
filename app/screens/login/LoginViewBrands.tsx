/*
 * Draws a wrapping row of brand wordmarks, each of which leaves the sign-in for the home page of
 * its brand. The list of keys and heights drives the rendering, while the theme of each brand
 * supplies the wordmark itself. One handler serves the whole row: it tells the caller, reports,
 * closes the modal, switches the brand and then navigates.
 */
import { StyleSheet, View } from "react-native";
import { Touch } from "../../components/Touch";
import type { BrandKey } from "../../config/brandKeys";
import { openHomeScreen } from "../../navigation/openers";
import { navigationRef } from "../../navigation/service";
import { useAppDispatch } from "../../store/accessors";
import { setFromUrlFlag } from "../../store/brandSlice";
import { changeAppBrand } from "../../store/brandThunks";
import { hideLoginModal } from "../../store/loginSlice";
import { brandThemes } from "../../theme/brands";
import { themeColors } from "../../theme/palette";
import { getBrandNameByKey } from "../../utils/brands";
import { reportLink, reportPress } from "./reports";
import type { SignIn } from "./useSignIn";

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

type Props = { signIn: SignIn; onLeave: () => void };

/** The ways out of the sign-in to the home pages of the brands. */
export function LoginViewBrands({ signIn, onLeave }: Props) {
  const dispatch = useAppDispatch();
  // None of the dispatches is awaited, so the home screen opens without waiting for whatever the
  // brand change may still be doing.
  const visit = (key: BrandKey) => {
    onLeave();
    reportLink(key, signIn.step, signIn.place);
    reportPress(`${key} brand cta`);
    dispatch(hideLoginModal());
    dispatch(changeAppBrand(key));
    dispatch(setFromUrlFlag(false));
    openHomeScreen(navigationRef);
  };
  return (
    <View style={styles.row}>
      {LOGOS.map(([key, height]) => {
        // JSX can't take an indexed expression as a tag, and it reads a lower-case tag as a
        // built-in element, hence the capitalised constant.
        const Logo = brandThemes[key].logoToolbar;
        return (
          <Touch
            key={key}
            label={getBrandNameByKey(key)}
            onPress={() => visit(key)}
            style={styles.logo}
          >
            <Logo width="80%" height={height} fill={themeColors.black} />
          </Touch>
        );
      })}
    </View>
  );
}

/**
 * On a row 350 wide a logo takes 70 plus 10 of margins. Four of them fill 320 and a fifth would
 * need 400, so the seven brands wrap into four and three.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    marginTop: 10,
    marginHorizontal: 10,
    marginBottom: 20,
  },
  logo: {
    width: "20%",
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    marginHorizontal: 5,
    borderRadius: 5,
  },
});
