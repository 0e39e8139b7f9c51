/*
 * Lets the shopper leave a mobile number and sends it off, with the outcome shown below the field.
 * Typing passes through typedMobile into state; a press checks the held number and, if it is fit,
 * sends it by storeCall under the loader. One message string serves refusals, failures and
 * success, and a change of the text empties it.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { BrandButton } from "../../../components/buttons/BrandButton";
import { Touch } from "../../../components/buttons/Touch";
import { Input } from "../../../components/inputs/Input";
import { Icon } from "../../../components/media/Icon";
import { SpokenText } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch } from "../../../store/accessors";
import { storeCall } from "../../../store/requests/sharedRequests";
import { underLoader } from "../../../store/requests/underLoader";
import { useBrandTheme } from "../../../theme/brandTheme";
import { isMobile, typedMobile } from "../../../utils/text/inputs";
import { parseErrfromList } from "../../../utils/text/messages";
import { useLocatorStyles } from "./locatorStyles";
import { adobeClick } from "./reports";

/** Asks the store to ring the shopper. */
export function CallMeBack() {
  const dispatch = useAppDispatch();
  const styles = useLocatorStyles();
  const { colors, selectedApp } = useBrandTheme();
  const [mobile, setMobile] = useState("");
  // Empty means that no line is drawn. The style follows from the text itself: whatever differs
  // from CALL_SUCCESS is shown as wrong.
  const [message, setMessage] = useState("");

  // The click is reported before the number is checked, so refused presses count too.
  const checkCall = async () => {
    adobeClick("call me back", ADOBE_PAGE_NAME.STORE_DETAILS);
    // An empty field gets MOBILE_MISSING, a filled but unfit one MOBILE_INVALID. Neither reaches
    // storeCall.
    if (!isMobile(mobile))
      return setMessage(mobile ? UIStrings.MOBILE_INVALID : UIStrings.MOBILE_MISSING);
    // Takes away the last outcome, which would otherwise stand there during the new request.
    setMessage("");
    const answer = await dispatch(underLoader(() => storeCall(mobile)));
    // No answer at all counts as a failure. The back end's own words come first, the general text
    // only if parsing them yields nothing.
    if (answer?.success) setMessage(UIStrings.CALL_SUCCESS);
    else setMessage(parseErrfromList(answer?.msg) || UIStrings.SOMETHIN_WENT_GRONG);
  };
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Input
          placeholder={UIStrings.ENTER_MOB_NUMBER}
          inputMode="numeric"
          autoComplete="tel"
          value={mobile}
          onChangeText={(text) => {
            // The updater form hands typedMobile the latest held value, even if several changes
            // come before a render.
            setMobile((held) => typedMobile(text, held));
            setMessage("");
          }}
          style={[styles.inputTextStyle, styles.callInput]}
        />
        {selectedApp === "klv" ? (
          <BrandButton
            mode="outlined"
            label={UIStrings.CALL_ME}
            onPress={checkCall}
            style={styles.ctaKLVContainer2}
          />
        ) : (
          <Touch onPress={checkCall} style={styles.callMeBack}>
            <Icon name="IC_CONTACT_US" color={colors.callMe} />
            <Text style={styles.callMebackTxt}>{UIStrings.CALL_ME}</Text>
          </Touch>
        )}
      </View>
      {!!message && (
        <SpokenText style={[styles.small, message !== UIStrings.CALL_SUCCESS && styles.wrong]}>
          {message}
        </SpokenText>
      )}
    </View>
  );
}
