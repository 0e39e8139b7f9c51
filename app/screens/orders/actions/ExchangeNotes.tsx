/*
 * Shows fixed notes on how an exchange proceeds, each as a row with a round icon beside its text.
 */
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { Section } from "../shared/pieces";
import { orderStyles } from "../shared/styles";

/**
 * Shown in this order. The const assertion keeps each pair a tuple of literals, so Icon receives
 * an exact name and not just any string.
 */
const NOTES = [
  [
    "IC_PDP_DELIVERY",
    "We will arrange an exchange pick up in next 5-7 business days. Please keep your items packed and ready for pick up.",
  ],
  [
    "IC_EXCHANGE",
    "Exchange product will be picked up first and then new product will be delivered",
  ],
  [
    "IC_COINS",
    "In case the exchange product is out of stock the refund against the original order will be credited into your credits account",
  ],
] as const;

/**
 * The icon name doubles as the React key, so a further note needs an icon that isn't in the list
 * yet.
 */
export const ExchangeNotes = () => (
  <Section title={UIStrings.NOTES_FOR_EXCHANGE}>
    <View style={styles.exchangeNotes}>
      {NOTES.map(([icon, text]) => (
        <View key={icon} style={orderStyles.row}>
          <View style={styles.IconContainer}>
            <Icon name={icon} />
          </View>
          <Text style={[orderStyles.text, orderStyles.fill]}>{text}</Text>
        </View>
      ))}
    </View>
  </Section>
);

/**
 * A radius of 25 on a square of 50 makes the icon's border a circle.
 */
const styles = StyleSheet.create({
  exchangeNotes: { gap: 10, padding: 10, borderWidth: 1, borderColor: themeColors.textBlack },
  IconContainer: {
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 25,
  },
});
