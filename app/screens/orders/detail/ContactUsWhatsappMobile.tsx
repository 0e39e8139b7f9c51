/*
 * Shows two tappable cards, one that opens the support chat and one that dials the support number.
 * Both are drawn by the same component and differ in icon, colours, title and link. A press hands
 * the card's link to `openLink`, so a further way of contact needs just another link, not another
 * handler.
 */
import { StyleSheet, Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { SETTINGS } from "../../../config/settings";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { openLink, supportChatLink } from "../../../utils/device/contact";
import { orderStyles } from "../shared/styles";

/**
 * `disc` is the background colour of the circle behind the icon, not a size or a shape.
 */
type OptionProps = {
  icon: IconName;
  iconColor: string;
  disc: string;
  title: string;
  link: string;
};

/**
 * The opening hours are fixed in here, so both cards show the same ones. The number on the call
 * card is shown as the settings hold it, and the country code +91 is added to its link alone.
 */
const ContactOption = ({ icon, iconColor, disc, title, link }: OptionProps) => (
  <Touch role="link" onPress={() => openLink(link)} style={styles.option}>
    <View style={[styles.disc, { backgroundColor: disc }]}>
      <Icon name={icon} size={28} color={iconColor} />
    </View>
    <View style={orderStyles.fill}>
      <Text style={[orderStyles.bold, styles.title]}>{title}</Text>
      <Text style={[orderStyles.small, styles.description]}>{UIStrings.AVAILABLE_10_7}</Text>
    </View>
  </Touch>
);

/** The two ways to speak with customer care. */
export const ContactUsWhatsappMobile = () => (
  <View style={styles.options}>
    <ContactOption
      icon="IC_CHAT"
      iconColor={themeColors.white}
      disc={themeColors.textSuccess}
      title={UIStrings.CHAT_WITH_US}
      link={supportChatLink}
    />
    <ContactOption
      icon="IC_CONTACT_US"
      iconColor={themeColors.black}
      disc={themeColors.faintGray}
      title={UIStrings.CALL_US_ON + SETTINGS.supportPhone}
      link={`tel:+91${SETTINGS.supportPhone}`}
    />
  </View>
);

/**
 * Both cards share the row evenly while it has room for 150 + 8 + 150 = 308 points. In a narrower
 * row the second card wraps below the first. The disc's radius of 28 is just over half of its 55,
 * which makes it a full circle.
 */
const styles = StyleSheet.create({
  options: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  option: {
    flex: 1,
    minWidth: 150, // narrower, it would cut the number in two
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    padding: 7,
    borderWidth: 1,
    borderColor: themeColors.gray_swiper,
    borderRadius: 4,
  },
  disc: { width: 55, height: 55, alignItems: "center", justifyContent: "center", borderRadius: 28 },
  title: { fontSize: 12, lineHeight: 17 },
  description: { fontSize: 11, lineHeight: 15 },
});
