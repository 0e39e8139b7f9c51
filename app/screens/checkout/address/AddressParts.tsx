/*
 * Draws the pieces in which checkout shows a saved address: its text, a row for choosing it from a
 * list, a warning that can be closed, and a prompt to set its pin. Presses go back to the owner
 * through callbacks, so nothing here saves or selects an address itself. The row wraps the same
 * text lines that stand alone elsewhere, and the prompt takes its colour from the confirmation
 * state in the store.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { SpokenView } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { Path, Svg } from "../../../platform/svg";
import { useAddressState } from "../../../store/accessors";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { text } from "../../bag/commonStyles";
import type { SavedAddress } from "../../location/state/addressSlice";
import { Button, Option } from "../../payment/parts";
import { paymentStyles as look } from "../../payment/styles";

/**
 * Fields may be missing and hold unknown values, so each one is joined or passed through String()
 * before it is rendered.
 */
type Lines = Partial<Record<keyof SavedAddress, unknown>>;

/**
 * Falsy parts are dropped before joining, so an empty field leaves no stray separator: ["Pune",
 * ""] by " - " gives "Pune".
 */
const joined = (parts: unknown[], by: string) => parts.filter(Boolean).join(by);

type LinesProps = {
  address: Lines;
  /** One of a list: its type, such as "office", stands beside the name. */
  isOption?: boolean;
  /** As the buy-now sheet has room for it. */
  isShort?: boolean;
};

/** Who gets the parcel, and where. */
export function AddressLines({ address, isOption, isShort }: LinesProps) {
  const { address1, address2, landmark, address3, address4, city, state, country, postcode } =
    address;
  // City "Pune" and postcode 411001 become the single part "Pune - 411001". If both are missing
  // the result is empty, and the outer join drops it.
  const town = joined([city, postcode], " - ");
  // The short form leaves out landmark and country and is cut at three lines below.
  const parts = isShort
    ? [address1, address2, address3, address4, town, state]
    : [address1, address2, landmark, address3, address4, city, state, country, postcode];
  // The double negation turns an empty number into false. A bare string or 0 outside a Text is an
  // error in React Native.
  const phone = !isShort && !!address.phone_mobile && (
    <Text style={look.note}>{String(address.phone_mobile)}</Text>
  );
  // In a list the type badge takes the place beside the name, and the phone moves to a line of its
  // own.
  return (
    <View style={[look.grow, styles.lines]}>
      <View style={[look.row, styles.name]}>
        <Text style={look.strong}>{joined([address.firstname, address.lastname], " ")}</Text>
        {isOption
          ? !!address.address_type && <Text style={look.badge}>{String(address.address_type)}</Text>
          : phone}
      </View>
      {isOption && phone}
      <Text numberOfLines={isShort ? 3 : undefined} style={isShort ? look.note : look.body}>
        {joined(parts, ", ")}
      </Text>
    </View>
  );
}

type RowProps = Omit<LinesProps, "isOption"> & {
  /**
   * Narrowed from the loose lines to a whole saved address.
   */
  address: SavedAddress;
  isChosen: boolean;
  onPress: () => void;
  /**
   * Rendered beside the option and not inside it, so that pressing such a button is not also a
   * choice of the address.
   */
  children?: ReactNode;
};

/** An address to choose, and what else can be done with it. */
export const AddressOption = ({ address, isShort, children, ...option }: RowProps) => (
  <View style={[look.rule, styles.option]}>
    <View style={look.grow}>
      <Option {...option}>
        <AddressLines isOption address={address} isShort={isShort} />
      </Option>
    </View>
    {children}
  </View>
);

/**
 * Four lines across and three down, in the 360 by 300 units of the viewBox below. A change of that
 * box needs new coordinates here.
 */
const STREETS =
  "M0 40L360 75M0 130L360 115M0 205L360 225M0 275L360 262M60 0L35 300M170 0L205 300M305 0L268 300";
const PARK = "M213 128L284 125L276 210L216 206Z";

/** Tells why no payment started: the address has to be confirmed on the map. */
export const ConfirmOnMap = ({ onClose }: { onClose: () => void }) => (
  <SpokenView style={[look.row, styles.errorContainer]}>
    <Icon name="IC_WARNING" size={20} color={themeColors.redshade2} />
    <Text style={styles.errorText}>{UIStrings.CONFIRM_ON_MAP}</Text>
    <Touch label="Close" hitSlop={12} onPress={onClose}>
      <Icon name="IC_CROSS" size={18} color="#5F2120" />
    </Touch>
  </SpokenView>
);

/** Asks for the pin without which this order can't go to the address. */
export function SetAccurateLocationMap({ onPress }: { onPress: () => void }) {
  // Colours the small pin and the text beside it; the large pin on the map stays orange.
  const color =
    useAddressState().addressConfirmedInfo === "error" ? themeColors.redshades3 : themeColors.black;
  return (
    <>
      <Touch onPress={onPress} style={styles.prompt}>
        <View style={styles.map}>
          <Svg
            width="100%"
            height={300}
            viewBox="0 0 360 300"
            preserveAspectRatio="none"
            style={StyleSheet.absoluteFill}
          >
            <Path d={PARK} fill={themeColors.lightgreenshade} />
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

/**
 * The drawing fills the map absolutely, so the large pin alone takes part in the centring, and
 * overflow clips the streets to the rounded corners.
 */
const styles = StyleSheet.create({
  lines: { gap: 2 },
  name: { flexWrap: "wrap", rowGap: 0 },
  option: { flexDirection: "row", alignItems: "flex-start", paddingTop: 12 },
  errorContainer: { minHeight: 57, paddingHorizontal: 10, backgroundColor: themeColors.redshade },
  errorText: {
    ...text(9, themeFonts.heebo_bold, themeColors.redshade2),
    flex: 1,
    textTransform: "uppercase",
  },
  prompt: { gap: 10 },
  map: {
    height: 300,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    overflow: "hidden",
    backgroundColor: themeColors.lightgreen1,
  },
});
