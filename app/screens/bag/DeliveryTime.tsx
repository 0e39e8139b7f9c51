/*
 * Shows when a bag row arrives and, where a pincode is known, the place it goes to. An express row
 * also gets an icon and has the promise itself set in bold.
 */
import { StyleSheet, Text, View } from "react-native";
import { Icon } from "../../components/Icon";
import { themeFonts } from "../../theme/fonts";
import { isExpress } from "./bagGroups";
import type { CartItem } from "./cartRecords";
import { bagStyles } from "./styles";

/** What stands out in the promise of a fast delivery. */
const FAST = /(Same Day Delivery|Next Day Delivery|Two-Day Delivery)/;

/** When the row arrives, and where. */
export function DeliveryTime({ row }: { row: CartItem }) {
  const { timeline = "", pincode } = row.timeline ?? {};
  if (!timeline) return null;
  const isFast = isExpress(row);
  // The capturing group in FAST makes split keep the phrase as a part of its own: "Next Day
  // Delivery by 9 PM" becomes "", "Next Day Delivery" and " by 9 PM", so the test below finds just
  // the middle one.
  const parts = isFast ? timeline.split(FAST) : [timeline];
  return (
    <View style={[bagStyles.row, styles.line]}>
      {isFast && <Icon name="IC_PDP_DELIVERY" size={22} />}
      <Text style={[bagStyles.text, styles.text]}>
        {parts.map((part) => (
          <Text key={part} style={isFast && FAST.test(part) && styles.bold}>
            {part}
          </Text>
        ))}
        {!!pincode && (
          <>
            {" to "}
            <Text style={styles.bold}>{pincode}</Text>
          </>
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 16, marginStart: 13, gap: 6 },
  text: { flex: 1 },
  bold: { fontFamily: themeFonts.heebo_bold },
});
