/*
 * Draws the delivery part of the sheet for a purchase without the bag: a header with the current
 * address, a fold-out list of saved ones, and the product with its date. The chosen address lives
 * in `delivery` and the cart in `purchase`; the only local state is whether the shopper wants the
 * list open. Picking another address runs through `validateAddress`, then `purchase.setAddress`,
 * and only then moves the default in `delivery`. Whatever needs correcting or confirming goes out
 * through `openForm`.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ADOBE_LINK_NAME } from "../../analytics/pages/vocabulary";
import { Touch } from "../../components/buttons/Touch";
import { Icon } from "../../components/media/Icon";
import { Picture } from "../../components/media/Picture";
import { UIStrings } from "../../config/uiStrings";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { getExpressDeliveryPilotText } from "../../utils/catalogue/deliveryText";
import { showSizeText } from "../../utils/catalogue/facets";
import { htmlDecode } from "../../utils/text/texts";
import { text } from "../bag/commonStyles";
import { hasStore, isFast } from "../bag/state/bagGroups";
import type { CartItem } from "../bag/state/cartRecords";
import { isMonogram, pictureOf } from "../bag/state/cartRecords";
import {
  AddressLines,
  AddressOption,
  SetAccurateLocationMap,
} from "../checkout/address/AddressParts";
import type { Delivery } from "../checkout/address/useDeliveryAddress";
import { useEstimate } from "../checkout/summary/useEstimate";
import type { SavedAddress } from "../location/state/addressSlice";
import { Chevron } from "../payment/parts";
import { onAdobePaymentSelect } from "../payment/reports";
import { type Purchase, rowsIn } from "../payment/state/purchase";
import { paymentStyles as look } from "../payment/styles";
import { splitAtDay } from "../productPage/delivery/promise";
import { validateAddress } from "./buyNowAddress";

function Product({ row, pincode }: { row: CartItem; pincode?: string }) {
  // False for a product that no store holds. Spreading false adds nothing, so the estimate is then
  // asked without any store fields.
  const store = hasStore(row) && { storeId: row.id_store ?? "", storeCode: row.store_code };
  const { estimatedDeliveryDate, expressDate, monogramDate } = useEstimate({
    pincode,
    buyNow: 1,
    ...store,
  });
  // A monogrammed product is never express, whoever delivers it: it has to be embroidered first.
  const isExpreess = isFast(row) && !isMonogram(row);
  const mode = row.deliveryMode ?? {};
  // Takes the second part of the split message. Without a `deliveryTypeMsg` this stays falsy and
  // the estimate decides the date instead.
  const promised =
    mode.deliveryTypeMsg && splitAtDay(mode.deliveryTypeMsg, mode.estimated_delivery)[1];
  // The monogram date counts only for a monogrammed row, and an empty one falls back to the
  // general estimate.
  const usualDate = (isMonogram(row) && monogramDate) || estimatedDeliveryDate;
  // The row's own promise wins over any estimate. Without one, an express row shows `expressDate`
  // and the rest `usualDate`; if the chosen value is empty, the date line is left out.
  const date = promised || (isExpreess ? expressDate : usualDate);

  return (
    <View style={[look.block, look.rule, look.row]}>
      <Picture source={pictureOf(row)} style={styles.imageshipStyle} />
      <View style={[look.grow, styles.texts]}>
        <Text
          numberOfLines={1}
          style={look.title}
        >{`${htmlDecode(row.name)}, ${showSizeText(row.size)}`}</Text>
        <View style={styles.promise}>
          {isExpreess && (
            <>
              <Icon name="IC_EXPRESS" size={18} color={themeColors.textOrange} />
              <Text style={look.link}>
                {getExpressDeliveryPilotText(mode, true) || UIStrings.EXPRESS}
              </Text>
            </>
          )}
          {!!date && <Text style={look.good}>{`${UIStrings.DELIVERY_BY} ${date}`}</Text>}
        </View>
        <Text style={look.note}>{UIStrings.FREE_DELIVERY_INDIA}</Text>
        <Text style={look.note}>{`${UIStrings.SOLD_BY} ${htmlDecode(row.shopname)}`}</Text>
      </View>
    </View>
  );
}

type Props = {
  purchase: Purchase;
  delivery: Delivery;
  analyticsPress: (clickName: string) => void;
  /** Opens the form for an address, with its map or for its faults; or for a new one. */
  openForm: (address?: SavedAddress) => void;
};

/** Where the product goes and when it arrives, and the choice of another address. */
export function ShipTo({ purchase, delivery, analyticsPress, openForm }: Props) {
  const { address: shown, addressList, setDefaultAddressId } = delivery;
  const [isWanted, setWanted] = useState(false);
  // Derived, not stored: with no address to show, the list stays open whatever `isWanted` says, so
  // the shopper always has something to choose from.
  const isOpen = isWanted || !shown;
  // The sheet sells one product, so the first row is enough. An empty cart leaves `row` undefined
  // and the product block is not drawn.
  const [row] = rowsIn(purchase.cart);

  const toggle = () => {
    // Only opening is reported; folding the list up again sends nothing.
    if (!isOpen) {
      analyticsPress("address buy now cta");
      onAdobePaymentSelect(ADOBE_LINK_NAME.CHANGE_ADDRESS);
    }
    // Negates what is seen, not `isWanted`. While no address is shown, `isOpen` is true, so a
    // press stores false and the list stays open.
    setWanted(!isOpen);
  };

  // Folds the list first, then checks, then asks the cart, and each step can end the change. The
  // address is settled by what the cart accepted, not by the press.
  const changeAddress = async (address: SavedAddress) => {
    setWanted(false);
    // Compared by identity, so picking the entry already in use costs no request and no report.
    if (address === shown) return;
    // An address that fails the check never reaches the cart; the form opens with it filled in so
    // that it can be corrected.
    if (!(await validateAddress(address)).canProceed) return openForm(address);
    const isTaken = await purchase.setAddress(address.id_address);
    onAdobePaymentSelect(ADOBE_LINK_NAME.CHANGE_ADDRESS);
    // If the cart refuses, the id of the address shown before is set again, which keeps the sheet
    // in step with the cart. For example, with 501 shown and 502 refused, the default stays 501.
    setDefaultAddressId((isTaken ? address : shown)?.id_address);
  };

  const shipToNew = () => {
    analyticsPress("buy now new address cta");
    onAdobePaymentSelect(ADOBE_LINK_NAME.SHIP_TO_NEW_ADDRESS);
    openForm();
  };

  return (
    <>
      <View style={look.block}>
        <Touch aria-expanded={isOpen} onPress={toggle} style={styles.header}>
          <Text style={styles.shipTo}>{UIStrings.SHIP_TO}</Text>
          {shown ? <AddressLines isShort address={shown} /> : <View style={look.grow} />}
          <Chevron isOpen={isOpen} />
        </Touch>
        {isOpen && (
          <>
            <Text style={styles.selectAddress}>{UIStrings.SELECT_ADDRESS}</Text>
            {addressList.map((address) => (
              <AddressOption
                key={address.id_address}
                isShort
                address={address}
                isChosen={address === shown}
                onPress={() => changeAddress(address)}
              />
            ))}
            <Touch hitSlop={12} onPress={shipToNew}>
              <Text style={styles.shipToNew}>{UIStrings.SHIPPING_BUTTON}</Text>
            </Touch>
          </>
        )}
        {delivery.showMap && <SetAccurateLocationMap onPress={() => openForm(shown)} />}
      </View>
      {row && <Product row={row} pincode={shown?.postcode} />}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", gap: 12 },
  shipTo: {
    ...text(12, themeFonts.oswaldRegular, themeColors.textGray2),
    width: 54,
    marginTop: 2,
    textTransform: "uppercase",
  },
  selectAddress: { ...text(16, themeFonts.oswaldRegular), textAlign: "center" },
  shipToNew: {
    ...text(14, themeFonts.babasNeueRegular),
    alignSelf: "flex-start",
    textDecorationLine: "underline",
  },
  imageshipStyle: { width: 50, height: 70 },
  texts: { gap: 2 },
  promise: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 6 },
});
