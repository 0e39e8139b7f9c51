/*
 * Draws a store's contact numbers and opening hours in a text style that the caller supplies.
 * Missing values are sorted out here, so callers can pass a store as it came.
 */
import { type StyleProp, Text, type TextStyle } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { useBrandTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { callNumber, initiateWhatsApp } from "../../../utils/device/contact";
import type { StoreDetail } from "../state/stores";
import { useLocatorStyles } from "./locatorStyles";

// What the list and a store's page both tell of a store. Each shows nothing where the store has nothing.

type Props = { store: StoreDetail; textStyle: StyleProp<TextStyle> };

/** The back end writes "0" for "none". */
export const isGiven = (text?: string): text is string => Boolean(text) && text !== "0";

/**
 * The two numbers are judged apart, so a store may show both, one or neither. The chat number has
 * one more word for "none", UIStrings.NA, which isGiven doesn't know.
 */
export function StoreNumbers({ store, textStyle }: Props) {
  const styles = useLocatorStyles();
  const { selectedApp } = useBrandTheme();
  const { whatsapp_number: chat, phone_number: phone } = store;
  return (
    <>
      {isGiven(chat) && chat !== UIStrings.NA && (
        <Touch
          label={`Chat with ${chat}`}
          onPress={() => initiateWhatsApp(chat, selectedApp)}
          style={styles.contact}
        >
          <Text style={textStyle}>{chat}</Text>
          <Icon name="IC_CHAT" size={20} color={themeColors.darkGreen_2} />
        </Touch>
      )}
      {isGiven(phone) && (
        <Touch label={`Call ${phone}`} onPress={() => callNumber(phone)} style={styles.contact}>
          <Text style={textStyle}>{phone}</Text>
        </Touch>
      )}
    </>
  );
}

/**
 * Both times are needed, as half a range would mislead. The double negations turn an empty string
 * into false; the string itself would be returned otherwise, and React Native accepts strings only
 * within Text.
 */
export const OpeningHours = ({ store: { open_timings, closing_time }, textStyle }: Props) =>
  !!open_timings &&
  !!closing_time && (
    <Text style={textStyle}>
      {`${UIStrings.MON_SUN} ${open_timings} ${UIStrings.UPTO} ${closing_time}`}
    </Text>
  );
