/*
 * Shows a notice with a contact button and a link to the orders, and blocks the usual ways back
 * while it has focus. On focus it turns off the swipe gestures, sets a flag in the store and takes
 * over the back button. Its cleanup gives gestures and button back, so the screens opened from
 * here work as usual. HomeScreen navigates here when this brand is selected.
 */
import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ButtonHighlight } from "../../components/buttons/ButtonHighlight";
import { Touch } from "../../components/buttons/Touch";
import { Icon } from "../../components/media/Icon";
import { BrandConstants } from "../../config/brandConstants";
import { UIStrings } from "../../config/uiStrings";
import { openContactScreen, openMyOrderScreen } from "../../navigation/openers";
import { onBackButton } from "../../platform/backButton";
import { useAppDispatch } from "../../store/accessors";
import { setZNROpen } from "../../store/brand/brandSlice";
import { useBrandTheme } from "../../theme/brandTheme";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";

/** Stands in for the home page of the withdrawn brand. Only another brand, or one of its links, leads out of it. */
export function ZNRDowntime() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Asked for by the brand's id, not by the current selection. It may be undefined, and then the
  // logo is left out.
  const Logo = useBrandTheme(BrandConstants.BRAND_ID_ZNR).selectedBrand?.logoToolbar;

  // A plain useEffect would hold the block while the contact or order screen lies on top, since
  // this one stays mounted beneath. useCallback matters too: a new function on each render would
  // undo and redo the whole effect.
  useFocusEffect(
    useCallback(() => {
      const setWaysOut = (isOpen: boolean) => {
        // This option belongs to the parent navigator, so it would go on affecting the parent's
        // other screens if the cleanup didn't set it back. The next line concerns this screen's
        // own gesture.
        navigation.getParent()?.setOptions({ swipeEnabled: isOpen });
        navigation.setOptions({ gestureEnabled: isOpen });
      };
      setWaysOut(false);
      // Sent at each focus, not just at the first; the cleanup leaves the flag alone.
      dispatch(setZNROpen(true));
      // True marks the press as handled, so the system's own back action doesn't follow. The
      // returned function must be called on leaving, or the button would stay dead on other
      // screens.
      const releaseBack = onBackButton(() => true);
      return () => {
        setWaysOut(true);
        releaseBack();
      };
    }, [navigation, dispatch]),
  );

  // The bold words are nested in the sentence's Text so that they wrap with it. The explicit space
  // after them is needed because JSX drops whitespace that contains a line break.
  return (
    <View style={ZNRDownTimeStyles.overAllView}>
      <View style={ZNRDownTimeStyles.container}>
        {Logo && <Logo width={100} height={100} />}
        <View style={ZNRDownTimeStyles.subContainer}>
          <View style={ZNRDownTimeStyles.badge}>
            <Icon name="IC_BULB" size={40} color={themeColors.white} />
          </View>
          <Text style={ZNRDownTimeStyles.txt}>
            {UIStrings.ZNRDown1} <Text style={ZNRDownTimeStyles.bold}>{UIStrings.ZNRDown2}</Text>{" "}
            {UIStrings.ZNRDown3}
          </Text>
          <Text style={ZNRDownTimeStyles.txt}>{UIStrings.ZNRDown4}</Text>
          <ButtonHighlight
            label={UIStrings.CONTACT_US}
            style={ZNRDownTimeStyles.btn}
            textStyle={ZNRDownTimeStyles.btnTxt}
            underlayColor={themeColors.textBlack3}
            onPress={() => openContactScreen(navigation)}
          />
          <Touch
            role="link"
            onPress={() => openMyOrderScreen(navigation)}
            style={ZNRDownTimeStyles.link}
          >
            <Text style={ZNRDownTimeStyles.myOrderTxt}>{UIStrings.MY_ORDERS}</Text>
          </Touch>
        </View>
      </View>
    </View>
  );
}

/**
 * The badge is a circle because its radius of 36 is half of 72. The link's minHeight of 44 keeps
 * it easy to hit although its text is only 14 high.
 */
const ZNRDownTimeStyles = StyleSheet.create({
  overAllView: { flex: 1, backgroundColor: themeColors.white },
  container: { padding: 40 },
  subContainer: { alignItems: "center", marginTop: 50 },
  badge: {
    width: 72,
    height: 72,
    alignItems: "center",
    justifyContent: "center",
    marginBottom: 24,
    borderRadius: 36,
    backgroundColor: themeColors.black,
  },
  txt: {
    marginTop: 10,
    fontFamily: themeFonts.heebo,
    fontSize: 12,
    lineHeight: 18,
    textAlign: "center",
    color: themeColors.znr_down,
  },
  bold: { fontFamily: themeFonts.heebo_bold },
  btn: {
    width: 200,
    height: 45,
    justifyContent: "center",
    marginTop: 15,
    borderRadius: 5,
    backgroundColor: themeColors.black,
  },
  btnTxt: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 14,
    textTransform: "uppercase",
    color: themeColors.white,
  },
  link: { minHeight: 44, justifyContent: "center", marginTop: 10 },
  myOrderTxt: {
    fontFamily: themeFonts.heebo_medium,
    fontSize: 14,
    textAlign: "center",
    textTransform: "uppercase",
    textDecorationLine: "underline",
    color: themeColors.znr_downOrange,
  },
});
