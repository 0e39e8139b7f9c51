/*
 * Shows the address an order goes to and, once opened, the list in which another can be marked,
 * edited or deleted. A tap in the list changes local state alone; the confirm button validates the
 * marked address, makes it the default, has the purchase accept it and then gives the resulting id
 * back to the delivery hook. While the choice is unsettled a flag in the store says so. Adding and
 * editing happen on another screen, after which the saved id opens the list again.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { buttonClick } from "../../../analytics/pages/clicks";
import {
  ADOBE_LINK_NAME,
  ADOBE_PAGE_CHANNEL,
  ADOBE_PAGE_NAME,
} from "../../../analytics/pages/vocabulary";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useAddressState, useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { underLoader } from "../../../store/requests/underLoader";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { parseErrfromList } from "../../../utils/text/messages";
import { validateAddress } from "../../buyNow/buyNowAddress";
import { AddressDeleteConfirmModal } from "../../location/address/AddressDeleteConfirmModal";
import { deleteAddressApi } from "../../location/state/addressCalls";
import { type SavedAddress, setAddressConfirmedInfo } from "../../location/state/addressSlice";
import { setAddressTabOpen } from "../../location/state/manageAddressSlice";
import { Button, ErrorLine, Heading, Link } from "../../payment/parts";
import { type Purchase, rowsIn } from "../../payment/state/purchase";
import { paymentStyles as look } from "../../payment/styles";
import { analyticsPress, clickInCheckout } from "../reports";
import { AddressLines, AddressOption, ConfirmOnMap, SetAccurateLocationMap } from "./AddressParts";
import { makeDefault, positionFor } from "./addressChoice";
import type { Delivery } from "./useDeliveryAddress";

/** How far the page scrolls to show this block whole. */
export const ADDRESS_TOP = 20;
/** After the form has saved an address, the list shows it among the others. */
const REOPEN_AFTER = 2000;
/** The page scrolls to this far above the list's end, where the list's button is in view. */
const ABOVE_END = 120;

type Props = {
  purchase: Purchase;
  /**
   * Held by the owner, so that it and this block work from one chosen address.
   */
  delivery: Delivery;
  /** The form offers its map. */
  editClickMapShow: boolean;
  /** The address that the form has just saved. */
  savedId?: number | string;
  /**
   * Gets ADDRESS_TOP once a confirmed address has been dealt with, and a point near the list's end
   * after a tap in the list.
   */
  scrollTo: (y: number) => void;
};

/** Where the order goes, and the choice of another address. */
export function DeliveryAddress({
  purchase,
  delivery,
  editClickMapShow,
  savedId,
  scrollTo,
}: Props) {
  const dispatch = useAppDispatch();
  const { customerId } = useCoreUserState();
  const { addressConfirmedInfo } = useAddressState();
  const { address: current, addressList, setDefaultAddressId } = delivery;
  // Who opened it matters: a list of several opened by the shopper counts as choosing at once, one
  // opened after the form does so when another address gets marked.
  const [openedBy, setOpenedBy] = useState<"shopper" | "form">();
  // The address tapped in the list. Nothing is sent for it until the confirm button is pressed.
  const [pending, setPending] = useState<SavedAddress>();
  // Set by confirming with nothing marked. The error line also asks that nothing is highlighted,
  // so marking an address hides it.
  const [hasAlert, setAlert] = useState(false);
  const [toDelete, setToDelete] = useState<SavedAddress>();
  // A ref, since a new layout needs no redraw. It is undefined until the confirm button has been
  // laid out, and no scroll happens before that.
  const listEnd = useRef<number>(undefined);
  // Without a current address the list stays open whatever openedBy says, because there is nothing
  // else to show.
  const isOpen = !!openedBy || !current;
  // The mark is looked up by id in the present list, since rows are compared with it by reference
  // and the list may have been replaced meanwhile. If address 7 was marked and is no longer
  // listed, the mark falls back to the current address.
  const highlighted =
    addressList.find(({ id_address }) => id_address === pending?.id_address) ?? current;

  const openList = (by: typeof openedBy) => {
    buttonClick(
      ADOBE_LINK_NAME.CHANGE_ADDRESS,
      ADOBE_PAGE_NAME.CHECKOUT_PAYMENT_METHOD,
      ADOBE_PAGE_CHANNEL.CHECKOUT,
    );
    setOpenedBy(by);
  };
  // The mark goes together with the list; left behind, it would keep isChoosing true with no list
  // in sight.
  const closeList = () => {
    setOpenedBy(undefined);
    setPending(undefined);
  };

  // Nobody pays while another address than the order's may be marked.
  const isChoosing = (openedBy === "shopper" && addressList.length > 1) || highlighted !== current;
  // The cleanup lowers the flag on unmount too, so that it can't outlive this block.
  useEffect(() => {
    dispatch(setAddressTabOpen(isChoosing));
    return () => void dispatch(setAddressTabOpen(false));
  }, [dispatch, isChoosing]);

  // An effect event reads the list and openedBy as they are when the timer fires, not when it was
  // set. A list that the shopper has opened meanwhile stays "shopper", and a single address opens
  // nothing.
  const reopen = useEffectEvent(() => addressList.length > 1 && openList(openedBy ?? "form"));
  // Depends on savedId alone, so a changed list doesn't restart the wait. A new id or an unmount
  // cancels the running timer.
  useEffect(() => {
    const timer = savedId ? setTimeout(reopen, REOPEN_AFTER) : undefined;
    return () => clearTimeout(timer);
  }, [savedId]);

  // The params are spread last and so win over the defaults: the map prompt passes
  // isNotShowGoogleMap false, which holds even when editClickMapShow is false.
  const openForm = (
    params: { addressData?: SavedAddress; editClick?: boolean; isNotShowGoogleMap?: boolean } = {},
  ) => {
    // The first address of all is added without these two click reports.
    if (addressList.length > 0) {
      analyticsPress(params.editClick ? "edit address cta" : "add new address cta");
      clickInCheckout(params.editClick ? "edit" : UIStrings.ADD_NEW_ADDRESS_LABEL);
    }
    closeList();
    NavigationService.navigate(navigationRef, ROUTE_NAMES.ADD_ADDRESS, {
      screen: UIStrings.CHECKOUT_LABEL,
      from: purchase.buyNow ? "buyNow" : UIStrings.CHECKOUT_LABEL,
      isHyperLocal: false,
      isNotShowGoogleMap: !editClickMapShow,
      showEditGoogleMap: editClickMapShow,
      setDefaultAddressId,
      ...params,
    });
  };
  const edit = (addressData: SavedAddress) => openForm({ addressData, editClick: true });

  // The steps depend on each other: validation comes before any change, and an address that fails
  // it opens in the form instead, with nothing made default.
  const setDefaultAddress = async (address: SavedAddress) => {
    if (!(await validateAddress(address)).canProceed) return edit(address);
    closeList();
    // The edit may replace the id, so the steps below use the one returned here and not
    // address.id_address.
    const id = await makeDefault(address, purchase);
    // The order's own address stays chosen under its new id. Any other has to be accepted for the cart first.
    const isTaken = address === current || (await purchase.setAddress(id));
    // Say 5 is current and 8 is confirmed, coming back as 12. If the purchase accepts it, 12 is
    // chosen; if not, 5 stays.
    setDefaultAddressId(isTaken ? id : current?.id_address);
    scrollTo(ADDRESS_TOP);
  };

  const scrollToConfirmButton = () => {
    if (listEnd.current) scrollTo(listEnd.current - ABOVE_END);
  };

  // The position is taken from the cart's rows, as makeDefault does it. No answer at all counts as
  // a failure, just like an unsuccessful one.
  const deleteAddressConfirm = async ({ id_address }: SavedAddress) => {
    const answer = await dispatch(
      deleteAddressApi(customerId, id_address, ...positionFor(rowsIn(purchase.cart))),
    );
    if (!answer?.success) showToast(parseErrfromList(answer?.msg), "error");
  };

  // Must stay below the hooks, which have to run in the same order whether or not there are
  // addresses.
  if (addressList.length === 0) {
    return (
      <Touch onPress={() => openForm()} style={[look.block, look.row]}>
        <Icon name="IC_PIN" size={22} />
        <Text style={look.heading}>{UIStrings.DELIVER_TO}</Text>
        <Text style={[look.link, styles.underlined]}>{UIStrings.ADD_NEW_ADDRESS}</Text>
      </Touch>
    );
  }

  return (
    <View style={look.block}>
      <View style={look.ends}>
        <View style={look.grow}>
          <Heading icon="IC_PIN" title={UIStrings.DELIVER_TO} />
        </View>
        {!isOpen && (
          <IconButton
            icon="IC_EDIT"
            label={UIStrings.CHANGE_DELIVERY_ADDRESS}
            size={20}
            onPress={() => openList("shopper")}
            style={styles.pencil}
          />
        )}
      </View>

      {current && !isOpen && (
        <>
          {addressConfirmedInfo === "error" && (
            <ConfirmOnMap onClose={() => dispatch(setAddressConfirmedInfo(""))} />
          )}
          <View style={look.row}>
            <AddressLines address={current} />
          </View>
          {delivery.showMap && (
            <SetAccurateLocationMap
              onPress={() =>
                openForm({ addressData: current, editClick: true, isNotShowGoogleMap: false })
              }
            />
          )}
        </>
      )}

      {isOpen && (
        <>
          <Text style={look.note}>
            <Text style={styles.exclamation}>{"! "}</Text>
            {UIStrings.CHANGE_ADDRESS}
          </Text>
          {addressList.map((address) => (
            <AddressOption
              key={address.id_address}
              address={address}
              isChosen={address === highlighted}
              onPress={() => {
                // Marking redraws the list; the scroll uses the end measured at the last layout.
                setPending(address);
                scrollToConfirmButton();
              }}
            >
              {address !== highlighted && address !== current && (
                <IconButton
                  icon="IC_DELETE"
                  label={UIStrings.CONFIRM_DELETE_ADDRESS}
                  size={20}
                  area={36}
                  onPress={() => setToDelete(address)}
                />
              )}
              <IconButton
                icon="IC_EDIT"
                label={UIStrings.EDIT}
                size={20}
                area={36}
                onPress={() => edit(address)}
              />
            </AddressOption>
          ))}
          {hasAlert && !highlighted && <ErrorLine text={UIStrings.PLEASE_SELECT_ADDRESS} />}
          <Link label={`+ ${UIStrings.ADD_NEW_ADDRESS}`} onPress={() => openForm()} />
          <View
            onLayout={({ nativeEvent: { layout } }) => {
              // The layout is relative to the parent view, so y 600 and height 48 give 648, and a
              // tap then scrolls to 528.
              listEnd.current = layout.y + layout.height;
            }}
          >
            <Button
              label={UIStrings.CONFIRM_ADDRESS}
              onPress={() =>
                highlighted
                  ? dispatch(underLoader(() => setDefaultAddress(highlighted)))
                  : setAlert(true)
              }
            />
          </View>
        </>
      )}

      {toDelete && (
        <AddressDeleteConfirmModal
          visibility
          title={UIStrings.CONFIRM_DELETE_ADDRESS}
          data={toDelete}
          onConfirm={() => deleteAddressConfirm(toDelete)}
          onChangeVisibility={() => setToDelete(undefined)}
        />
      )}
    </View>
  );
}

/**
 * The negative margin lets the pencil's press area reach over its surroundings without making the
 * heading row taller.
 */
const styles = StyleSheet.create({
  pencil: { margin: -11 },
  exclamation: { ...look.strong, fontSize: 16, color: themeColors.red_1 },
  underlined: { textDecorationLine: "underline" },
});
