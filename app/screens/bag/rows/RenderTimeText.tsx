import { Text } from "react-native";
import { themeFonts } from "../../../theme/fonts";
import { isExpress } from "../state/bagGroups";
import type { CartItem } from "../state/cartRecords";
import { bagProductStyles } from "./styles";

/** What stands out in the promise of a fast delivery. */
const FAST = /(Same Day Delivery|Next Day Delivery|Two-Day Delivery)/;
const bold = { fontFamily: themeFonts.heebo_bold };

/** When the row arrives, and where. */
export function RenderTimeText({ row }: { row: CartItem }) {
  const { timeline = "", pincode } = row.timeline ?? {};
  // Every other part is one of those phrases.
  const parts = isExpress(row) ? timeline.split(FAST) : [timeline];
  return (
    <Text style={bagProductStyles().shippingText}>
      {parts.map((part, at) =>
        at % 2 ? (
          <Text key={part} style={bold}>
            {part}
          </Text>
        ) : (
          part
        ),
      )}
      {!!pincode && (
        <>
          {" to "}
          <Text style={bold}>{pincode}</Text>
        </>
      )}
    </Text>
  );
}
