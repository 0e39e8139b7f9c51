import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { Path, Svg } from "../../../platform/svg";
import { useAddressState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import type { SavedAddress } from "../../account/state/addressSlice";
import { Button, Option } from "../../payment/parts";
import { paymentStyles as look } from "../../payment/styles";

type Lines = Partial<Record<keyof SavedAddress, unknown>>;

const joined = (parts: unknown[], by: string) => parts.filter(Boolean).join(by);

/** Who gets the parcel, and the address in one line. */
export function AddressLines({ address }: { address: Lines }) {
  const { address1, address2, landmark, address3, address4, city, state, postcode } = address;
  return (
    <View style={[look.grow, styles.lines]}>
      <View style={look.row}>
        <Text style={[look.strong, styles.name]}>
          {joined([address.firstname, address.lastname], " ")}
        </Text>
        {!!address.address_type && <Text style={look.badge}>{String(address.address_type)}</Text>}
      </View>
      <Text style={look.body}>
        {joined([address1, address2, landmark, address3, address4, city, state, postcode], ", ")}
      </Text>
      <Text style={look.note}>{String(address.phone_mobile ?? "")}</Text>
    </View>
  );
}

type RowProps = {
  address: SavedAddress;
  isChosen: boolean;
  onPress: () => void;
  children?: ReactNode;
};

/** An address to choose, and what else can be done with it. */
export const AddressOption = ({ address, children, ...option }: RowProps) => (
  <View style={[look.rule, styles.option]}>
    <View style={look.grow}>
      <Option {...option}>
        <AddressLines address={address} />
      </Option>
    </View>
    {children}
  </View>
);

const STREETS = "M0 30L360 60M0 100L360 85M60 0L40 130M170 0L200 130M300 0L270 130";

/** Asks for the pin without which this order can't go to the address. */
export function SetAccurateLocationMap({ onPress }: { onPress: () => void }) {
  const color =
    useAddressState().addressConfirmedInfo === "error" ? themeColors.redshades3 : themeColors.black;
  return (
    <>
      <Touch onPress={onPress} style={styles.prompt}>
        <View style={styles.map}>
          <Svg
            width="100%"
            height={130}
            viewBox="0 0 360 130"
            preserveAspectRatio="none"
            style={StyleSheet.absoluteFill}
          >
            <Path d={STREETS} stroke={themeColors.white} strokeWidth={9} />
          </Svg>
          <View>
            <Icon name="IC_PIN" size={40} color={themeColors.textOrange} />
          </View>
        </View>
        <View style={look.row}>
          <Icon name="IC_PIN" size={18} color={color} />
          <Text style={[look.note, look.grow, { color }]}>{UIStrings.LOCATE_ADDRESS_ON_MAP}</Text>
        </View>
      </Touch>
      <Button label={UIStrings.SELECT_DELIVERY_LOCATION} onPress={onPress} />
    </>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 2 },
  name: { flexShrink: 1 },
  option: { flexDirection: "row", alignItems: "flex-start", paddingTop: 12 },
  prompt: { gap: 10 },
  map: {
    height: 130,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    overflow: "hidden",
    backgroundColor: themeColors.lightgreen1,
  },
});
