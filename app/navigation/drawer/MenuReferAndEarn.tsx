/*
 * Shows a referral code with buttons to copy and share it, and a link to the terms. The code comes
 * from the home state; the selected brand decides the reward text and supplies the title and
 * address that are shared.
 */
import { Text, View } from "react-native";
import { shareText } from "../../analytics/shareText";
import { IconButton } from "../../components/IconButton";
import { Touch } from "../../components/Touch";
import { AppConstants } from "../../config/appConstants";
import { UIStrings } from "../../config/uiStrings";
import { useBrandState, useHomeState } from "../../store/accessors";
import { useAppTheme } from "../../theme/brandTheme";
import { copyTextToClipboard } from "../../utils/contact";
import { handleAEMNavigation } from "../linkRouter";
import type { BlockProps } from "./block";
import { bottomReferAndEarn } from "./styles";

/**
 * A bare path is read within the selected brand, and the router's row for terms and conditions
 * opens it on the CAMPAIGN_POLICY screen.
 */
const REFER_EARN_TNC_LINK = "/terms-and-conditions/refer-earn";

type Answer = { results?: { referralCode?: string } };

/** A customer's code for friends. Without one there is nothing to copy or share. */
export function MenuReferAndEarn({ navigation }: BlockProps) {
  const { colors, fonts } = useAppTheme();
  const { selectedApp, selectedBrandConfig } = useBrandState();
  // An answer without results gives an undefined code, which disables both buttons below.
  const { referralCode: code } = (useHomeState().referralCodeData as Answer).results ?? {};
  const styles = bottomReferAndEarn(colors, fonts, selectedApp);

  const shareButtonClick = () => {
    // The fallback for the title matters in the template string below, where undefined would be
    // printed as a word; join would simply drop it.
    const { brandTitle = "", host_url = "" } = selectedBrandConfig;
    const message = [
      AppConstants.REFER_EARN_TEXT_PART_1,
      brandTitle,
      AppConstants.REFER_EARN_TEXT_PART_2,
      code,
      AppConstants.REFER_EARN_TEXT_PART_3,
    ].join("");
    shareText({}, message, host_url, `${brandTitle} Refer and Earn`);
  };

  // The znr brand has its reward text in one string. For others it is put together from three, so
  // that the price in the middle can have its own style.
  return (
    <View style={styles.block}>
      <Text style={styles.heading}>{UIStrings.REFER_EARN}</Text>
      <Text style={styles.offer}>
        {selectedApp === "znr" ? (
          UIStrings.ZNR_REFERRAL_REWARD
        ) : (
          <>
            {UIStrings.INVITE_FRNDS}
            <Text style={styles.price}>{UIStrings.INVITE_PRICE}</Text>
            {UIStrings.MENU_REWARD}
          </>
        )}
      </Text>
      <View style={styles.box}>
        <Text selectable style={styles.code}>
          {code}
        </Text>
        <IconButton
          icon="IC_COPY"
          label="Copy code"
          size={20}
          disabled={!code}
          onPress={() => copyTextToClipboard(code)}
        />
        <IconButton
          icon="IC_SHARE"
          label="Share code"
          size={20}
          disabled={!code}
          onPress={shareButtonClick}
        />
      </View>
      <Touch onPress={() => handleAEMNavigation(navigation, REFER_EARN_TNC_LINK)} hitSlop={10}>
        <Text style={styles.link}>{UIStrings.LEARN_MORE_ABT_RE}</Text>
      </Touch>
    </View>
  );
}
