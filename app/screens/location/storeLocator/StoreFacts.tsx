import { Text, View } from "react-native";
import type { IconName } from "../../../assets/icons/registry";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { callNumber, initiateWhatsApp } from "../../../utils/device/contact";
import type { StoreDetail } from "../state/stores";
import { useLocatorStyles } from "./styles";

// What the list and a store's page both tell of a store. Each shows nothing where the store has nothing.

type Props = { store: StoreDetail };

/** The back end writes "0" for "none". */
export const isGiven = (text?: string): text is string => Boolean(text) && text !== "0";

export function StoreNumbers({ store: { whatsapp_number: chat, phone_number: phone } }: Props) {
  const styles = useLocatorStyles();
  const { colors, selectedApp } = useBrandTheme();
  const line = (
    number: string,
    action: string,
    icon: IconName,
    color: string,
    onPress: () => void,
  ) => (
    <Touch label={`${action} ${number}`} onPress={onPress} style={styles.contact}>
      <Icon name={icon} size={18} color={color} />
      <Text style={styles.link}>{number}</Text>
    </Touch>
  );
  return (
    <>
      {isGiven(chat) &&
        chat !== UIStrings.NA &&
        line(chat, "Chat with", "IC_CHAT", themeColors.darkGreen_2, () =>
          initiateWhatsApp(chat, selectedApp),
        )}
      {isGiven(phone) &&
        line(phone, "Call", "IC_CONTACT_US", colors.callMe, () => callNumber(phone))}
    </>
  );
}

export function OpeningHours({ store: { open_timings, closing_time } }: Props) {
  const styles = useLocatorStyles();
  if (!open_timings || !closing_time) return null;
  return (
    <Text style={styles.shopTime}>
      {`${UIStrings.MON_SUN} ${open_timings} ${UIStrings.UPTO} ${closing_time}`}
    </Text>
  );
}

export function ExpressService({ store }: Props) {
  const styles = useLocatorStyles();
  const { colors } = useBrandTheme();
  if (store.express_delivery !== 1) return null;
  return (
    <View style={styles.contact}>
      <Icon name="IC_EXPRESS" size={20} color={colors.callMe} />
      <Text style={styles.text}>{UIStrings.EXPRESS_SERVICE}</Text>
    </View>
  );
}
