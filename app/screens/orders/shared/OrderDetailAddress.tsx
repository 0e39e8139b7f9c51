/*
 * Prints an address as a bold first name above one block of text, with a row for each part that
 * has a value.
 */
import { View } from "react-native";
import type { OrderDeliveryAddress } from "../state/orderLine";
import { Line } from "./pieces";
import { orderStyles } from "./styles";

/** Where an order goes, and where its items are fetched again. */
export function OrderDetailAddress({ address }: { address: OrderDeliveryAddress }) {
  const { address1, address2, address3, address4, cityName, addressPincode } = address;
  // "Pune" and "411001" give "Pune - 411001"; one alone stands without the dash, and neither gives
  // "", which is filtered out below.
  const city = [cityName, addressPincode].filter(Boolean).join(" - ");
  const lines = [
    address1,
    address2,
    address3,
    address4,
    city,
    address.stateName,
    address.mobileNumber,
  ];
  return (
    <View>
      <Line text={address.addressFirstName} style={orderStyles.bold} />
      <Line text={lines.filter(Boolean).join("\n")} />
    </View>
  );
}
