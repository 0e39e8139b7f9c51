/*
 * Shows the shopper's arriving orders in a pager, one card at a time, with arrow buttons laid over
 * its sides. The pager owns the position: an arrow asks it to move through a ref, and it reports
 * the new index back, which decides which arrow is disabled. Each card formats one order and
 * offers a button that opens the tracking screen when the order yields a usable address.
 */
import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { Pager, type PagerHandle } from "../../../components/layout/Pager";
import { Icon } from "../../../components/media/Icon";
import { Picture } from "../../../components/media/Picture";
import { SectionHeading } from "../../../components/shopperPage/Section";
import { pageStyles, raised } from "../../../components/shopperPage/styles";
import { TextButton } from "../../../components/shopperPage/TextButton";
import { UIStrings } from "../../../config/uiStrings";
import { openOrderTrackingScreen } from "../../../navigation/openers";
import { themeColors } from "../../../theme/palette";
import { renderMMMDDYYYY } from "../../../utils/text/times";
import { type ArrivingOrder, trackingAddress } from "../state/accountDetailsSlice";

/** The orders on their way, one at a time. */
export function MyAccountParcelData({ parcelData }: { parcelData: ArrivingOrder[] }) {
  // The arrows move the pager through this handle, so `index` isn't set by a press but follows
  // `onIndexChange`, whichever way the page was turned.
  const pager = useRef<PagerHandle>(null);
  const [index, setIndex] = useState(0);
  // `way` does three jobs: it picks the icon and label, names the method called on the pager's
  // handle, and names the style that places the button. Renaming "previous" or "next" means
  // changing all of these together.
  const arrow = (way: "previous" | "next", disabled: boolean) => (
    <IconButton
      icon={way === "next" ? "IC_NEXT_LARGE" : "IC_PREVIOUS_LARGE"}
      label={way === "next" ? "Next parcel" : "Previous parcel"}
      size={22}
      area={36}
      color={disabled ? themeColors.lightGray3 : themeColors.black}
      disabled={disabled}
      onPress={() => pager.current?.[way]()}
      style={[myAccountStyles.arrow, myAccountStyles[way], disabled && myAccountStyles.disabled]}
    />
  );
  // With three parcels the indexes run from 0 to 2: "previous" is disabled at 0, and "next" at 2,
  // since 2 > 3 - 2. A single parcel gets no arrows.
  return (
    <View>
      <SectionHeading title={UIStrings.PARCEL_STATUS} />
      <View style={raised}>
        <Pager
          ref={pager}
          data={parcelData}
          renderItem={(order) => <MyAccountOrderItem data={order} />}
          showDots={false}
          onIndexChange={setIndex}
        />
        {parcelData.length > 1 && arrow("previous", index < 1)}
        {parcelData.length > 1 && arrow("next", index > parcelData.length - 2)}
      </View>
    </View>
  );
}

function MyAccountOrderItem({ data }: { data: ArrivingOrder }) {
  const navigation = useNavigation();
  // Without an address the button below is disabled and faded, so the handler runs with a real
  // one.
  const address = trackingAddress(data);
  const handleTrackOrderClick = () =>
    openOrderTrackingScreen(navigation, UIStrings.TRACK_SHIPMENT, address);
  // `as const` keeps the icon names as literal types and each line as a fixed triple. The icon
  // also serves as the React key, so no two lines may share one.
  const lines = [
    ["IC_PDP_DELIVERY", UIStrings.DELIVER_BY, renderMMMDDYYYY(data.deliveredDate)],
    ["IC_ORDERS", UIStrings.ORDER_NO, data.orderNo],
  ] as const;
  return (
    <View style={accountOrderItemStyles.itemContainer}>
      <Picture source={data.imagePath} fit="stretch" style={accountOrderItemStyles.productImage} />
      <View style={accountOrderItemStyles.textContainer}>
        {lines.map(([icon, label, value]) => (
          <View key={icon} style={pageStyles.row}>
            <Icon name={icon} size={18} />
            <Text style={[pageStyles.text, accountOrderItemStyles.textValue]}>
              {`${label}: `}
              <Text style={[pageStyles.strong, accountOrderItemStyles.textValue]}>{value}</Text>
            </Text>
          </View>
        ))}
        <TextButton
          text={UIStrings.TRACKIT}
          label={`${UIStrings.TRACKIT}: ${data.orderNo}`}
          disabled={!address}
          onPress={handleTrackOrderClick}
          style={[
            accountOrderItemStyles.underlineButton,
            !address && accountOrderItemStyles.untracked,
          ]}
        />
      </View>
    </View>
  );
}

/**
 * The numbers depend on the item's height of 120 and the arrow's area of 36: (120 - 36) / 2 = 42
 * centres it, and a radius of 18 makes it round.
 */
const myAccountStyles = StyleSheet.create({
  arrow: { ...raised, position: "absolute", top: 42, borderRadius: 18 },
  previous: { start: 8 },
  next: { end: 8 },
  disabled: { opacity: 0.9 },
});

/**
 * The side padding of 56 keeps the content clear of the arrows, which reach 8 + 36 = 44 from the
 * edge.
 */
const accountOrderItemStyles = StyleSheet.create({
  itemContainer: {
    height: 120,
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingHorizontal: 56,
  },
  productImage: { width: 55, height: 73.15, borderRadius: 5 },
  textContainer: { flex: 1, gap: 6 },
  textValue: { flexShrink: 1, fontSize: 13 },
  underlineButton: { alignSelf: "flex-start" },
  untracked: { opacity: 0.4 },
});
