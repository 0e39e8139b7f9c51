/*
 * Shows the saved addresses, the default one above the others, and starts every change to them.
 * The list itself lives in the store: the screen asks for it for each customer, and the rows, the
 * empty text and the error screen follow from that list together with the state of the last
 * reading. Adding and editing hand over to the address form, while deleting first goes through a
 * confirmation that works on the address held here.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../components/buttons/ListButton";
import { errScreen } from "../../components/loading/ErrScreen";
import { AccountPage } from "../../components/shopperPage/AccountPage";
import { addressBookReports as reports } from "../../components/shopperPage/pageReports";
import { UIStrings } from "../../config/uiStrings";
import { ROUTE_NAMES } from "../../navigation/routes";
import { NavigationService, type ScreenProps } from "../../navigation/service";
import { useAddressState, useAppDispatch, useCoreUserState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { showToast } from "../../utils/device/toast";
import { AddressDeleteConfirmModal } from "./address/AddressDeleteConfirmModal";
import { AddressItem } from "./address/AddressItem";
import {
  asDefaultRequest,
  deleteAddressApi,
  editAddressApi,
  getAddressListApi,
} from "./state/addressCalls";
import type { AddressFormParams } from "./state/addressForm";
import type { SavedAddress } from "./state/addressSlice";

/**
 * Each heading goes with the default_address value it collects, and the order here is the order on
 * the page. The comparison is strict, so an address flagged 1 lands under the first heading and
 * one flagged 0 under the second.
 */
const SECTIONS = [
  [UIStrings.DEFAULT_NEW_ADDRESS, 1],
  [UIStrings.OTHER_ADDRESS, 0],
] as const;

/** The address book. */
export function AddressScreen({ navigation }: ScreenProps<typeof ROUTE_NAMES.MY_ADDRESS>) {
  const dispatch = useAppDispatch();
  const { addressList, showSessionMap, latLongConfig } = useAddressState();
  const { isLoggedIn, customerId } = useCoreUserState();
  // Kept apart from isAsking and not cleared when the question closes, so the modal still has an
  // address to show while it goes away.
  const [held, setHeld] = useState<SavedAddress>();
  const [isAsking, setAsking] = useState(false);
  // Starts as running, so the text for an empty book doesn't flash up before the first answer is
  // in.
  const [reading, setReading] = useState<"running" | "done" | "failed">("running");

  const load = async () => {
    setReading("running");
    // A guest has no list to fetch and counts as read at once, which leads to the empty text and
    // not to the error screen.
    const isRead = !isLoggedIn || (await dispatch(getAddressListApi(customerId)));
    setReading(isRead ? "done" : "failed");
    // The toast is for a failed reading while older addresses are still on show. With an empty
    // list the error screen appears instead and offers load again, so a toast would say the same
    // thing twice.
    if (!isRead && addressList.length > 0) showToast(UIStrings.SOMETHIN_WENT_GRONG, "error");
  };
  // Lets the effect call the newest load while depending on the customer alone. Listing load
  // itself would start a reading after every render, because it is a new function each time.
  const loadLatest = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each customer
  useEffect(() => void loadLatest(), [customerId]);

  const { express, hyperlocal, standard } = latLongConfig;
  // The map step is left out unless showSessionMap is on together with at least one of the three
  // delivery kinds. With showSessionMap and only express on, this is false and the map is used;
  // with all three kinds off it is true.
  const isNotShowGoogleMap = !(showSessionMap && (express || hyperlocal || standard));
  // The caller's params are spread last, so they win over the two defaults set here.
  const openForm = (params: AddressFormParams) =>
    NavigationService.navigate(navigation, ROUTE_NAMES.ADD_ADDRESS, {
      isHyperLocal: false,
      isNotShowGoogleMap,
      ...params,
    });
  const addNewClick = () => {
    reports.press("add address", "add new address");
    openForm({ from: "newAddress", isDefault: true });
  };
  const edit = (addressData: SavedAddress) => {
    // Edits and deletions are reported for the default address only; the others open the form or
    // the question without a report.
    if (addressData.default_address) reports.press("edit address cta", "edit");
    openForm({ editClick: true, addressData });
  };
  const askToDelete = (address: SavedAddress) => {
    if (address.default_address) reports.press("delete address cta", "delete");
    // The address is stored before the question opens, because onConfirm deletes whatever is held
    // and does nothing when there is none.
    setHeld(address);
    setAsking(true);
  };
  // Tells the row whether the change went through. A missing answer counts as a failure, the same
  // as one without success.
  const setDefaultAddress = async (address: SavedAddress) => {
    const request = asDefaultRequest(address);
    const answer = await dispatch(editAddressApi(customerId, address.id_address, request));
    return Boolean(answer?.success);
  };

  const isEmpty = addressList.length === 0;
  return (
    <AccountPage title={UIStrings.ADDREES_SAVE} reports={reports}>
      <ListButton
        buttonText={UIStrings.ADD_NEW_ADDRESS}
        containerStyle={myAddressScreen.addButton}
        onPress={addNewClick}
      />
      {isEmpty && reading === "failed" ? (
        errScreen(load)
      ) : (
        <ScrollView contentContainerStyle={myAddressScreen.list}>
          {isEmpty && reading === "done" && (
            <Text style={myAddressScreen.empty}>{UIStrings.FAV_ADDRESS}</Text>
          )}
          {SECTIONS.map(([title, flag]) => {
            // Filtering on each render keeps the sections in step with the store: once the flags
            // change there, an address moves to its new heading without any state here. A section
            // without addresses leaves out its heading too.
            const addresses = addressList.filter(({ default_address }) => default_address === flag);
            return (
              addresses.length > 0 && (
                <View key={title} role="list" aria-label={title}>
                  <Text role="heading" style={myAddressScreen.heading}>
                    {title}
                  </Text>
                  {addresses.map((address) => (
                    <AddressItem
                      key={address.id_address}
                      data={address}
                      onEditClick={edit}
                      onDeleteClick={askToDelete}
                      onMarkDefault={setDefaultAddress}
                    />
                  ))}
                </View>
              )
            );
          })}
        </ScrollView>
      )}
      <AddressDeleteConfirmModal
        visibility={isAsking}
        onChangeVisibility={setAsking}
        title={UIStrings.CONFIRM_DELETE_ADDRESS}
        data={held}
        onConfirm={() => held && dispatch(deleteAddressApi(customerId, held.id_address))}
      />
    </AccountPage>
  );
}

const myAddressScreen = StyleSheet.create({
  addButton: { marginHorizontal: 20, marginTop: 20, marginBottom: 10 },
  list: { paddingBottom: 30 },
  heading: {
    marginHorizontal: 20,
    marginTop: 10,
    marginBottom: 5,
    paddingTop: 15,
    borderTopWidth: 1,
    borderColor: themeColors.profileDivider,
    fontFamily: themeFonts.heebo_bold,
    fontSize: 14,
    color: themeColors.textBlack,
    textTransform: "uppercase",
  },
  empty: {
    width: "70%",
    margin: 22,
    fontFamily: themeFonts.heebo,
    fontSize: 16,
    lineHeight: 26,
    color: themeColors.textBlack2,
  },
});
