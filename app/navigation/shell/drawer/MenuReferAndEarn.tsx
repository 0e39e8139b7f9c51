/*
 * Draws the referral block of the menu: a picture, the offer, the customer's code with buttons to
 * copy and share it, and a link to the terms. `useReferral` supplies the code and both actions,
 * while the brand decides the wording and the title for sharing. Without a code the two buttons
 * are disabled and the rest stays as it is.
 */
import { Text, View } from "react-native";
import { imageAssets } from "../../../assets/images/imageAssets";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { useReferral } from "../../../screens/home/state/useReferral";
import { useBrandState } from "../../../store/accessors";
import { useAppTheme } from "../../../theme/brandTheme";
import { handleAEMNavigation } from "../../linkRouter";
import type { BlockProps } from "./block";
import { bottomReferAndEarn } from "./styles";

/**
 * A path without a host, which goes through the same `handleAEMNavigation` as the links of the
 * menu's entries.
 */
const REFER_EARN_TNC_LINK = "/terms-and-conditions/refer-earn";

/** A customer's code for friends. Without one there is nothing to copy or share. */
export function MenuReferAndEarn({ navigation }: BlockProps) {
  const { colors, fonts } = useAppTheme();
  const { selectedApp, selectedBrandConfig } = useBrandState();
  const { code, copy, share } = useReferral();
  const styles = bottomReferAndEarn(colors, fonts, selectedApp);

  // For `znr` the offer is one string. For other brands it is three, so that the price can have a
  // style of its own within the sentence. JSX drops the line breaks between them, so any space
  // around the price must be in the strings.
  return (
    <View style={styles.block}>
      <View style={styles.picture}>
        <imageAssets.refer_and_earn_bg width="100%" height="100%" />
      </View>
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
        <IconButton icon="IC_COPY" label="Copy code" size={20} disabled={!code} onPress={copy} />
        <IconButton
          icon="IC_SHARE"
          label="Share code"
          size={20}
          disabled={!code}
          onPress={() => share(`${selectedBrandConfig.brandTitle} Refer and Earn`)}
        />
      </View>
      <Touch onPress={() => handleAEMNavigation(navigation, REFER_EARN_TNC_LINK)} hitSlop={10}>
        <Text style={styles.link}>{UIStrings.LEARN_MORE_ABT_RE}</Text>
      </Touch>
    </View>
  );
}
