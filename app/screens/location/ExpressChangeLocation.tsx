/*
 * Lets the shopper name a place for express deliveries, by typing a pincode or by picking a saved
 * address. Both ways fill the same local draft, and saving takes it through a length check, a city
 * lookup where the city isn't known, and a check that the pincode can be served. Only after all of
 * these does the place go into the store and the modal close. Any step that fails gives back a
 * text, which is shown under the field, and the stored place stays as it was.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Icon } from "../../components/Icon";
import { Input } from "../../components/Input";
import { ListButton } from "../../components/ListButton";
import { ModalView } from "../../components/ModalView";
import { Touch } from "../../components/Touch";
import { UIStrings } from "../../config/uiStrings";
import { useAddressState, useAppDispatch, useCoreUserState } from "../../store/accessors";
import { type ExpressDeliveryAddress, setExpressDeliveryAddress } from "../../store/coreUserSlice";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { isSameId } from "../../utils/ids";
import { onlyDigits } from "../../utils/inputs";
import { parseErrfromList } from "../../utils/messages";
import { getformattedAddress } from "../../utils/texts";
import { getAddressListApi, getLocationCityStateApi } from "../account/addressCalls";
import type { SavedAddress } from "../account/addressSlice";
import { getDeliveryPincodeApi } from "../account/deliveryAddressCalls";

const {
  ADD_DELIVERY_LOCATION,
  CHANGE_DELIVERY_LOCATION,
  ENTER_PINCODE,
  PINCODE,
  PINCODE_CHARACTER,
  SAVE_LOCATION,
  SEARCH_BAR_HEADING,
} = UIStrings;

/** A typed pincode names a city, and nothing closer. */
async function placeOfPincode(pincode: string) {
  // Only the first match counts. A missing answer and an empty result list both end in the problem
  // branch, with the server's message if it has one and the general text otherwise. The caller
  // tells the two outcomes apart by whether address is there.
  const answer = await getLocationCityStateApi(pincode);
  const place = answer?.results?.[0];
  return place
    ? { address: { postcode: pincode, city: place.city, state: place.state } }
    : { problem: parseErrfromList(answer?.msg) || UIStrings.SOMETHIN_WENT_GRONG };
}

function SavedAddresses({
  chosen,
  onChoose,
}: {
  chosen: ExpressDeliveryAddress;
  onChoose: (address: SavedAddress) => void;
}) {
  const { addressList } = useAddressState();
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
      {addressList.map((address) => {
        // The mark follows the draft and not the stored place, so it moves as soon as a row is
        // pressed, before anything is saved.
        const isChosen = isSameId(address.id_address, chosen.id_address);
        return (
          <Touch
            key={address.id_address}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(address)}
            style={styles.row}
          >
            <View style={[styles.mark, isChosen && styles.marked]}>
              {isChosen && <Icon name="IC_TICK" size={14} color={themeColors.white} />}
            </View>
            <View style={styles.address}>
              <Text style={styles.name}>{`${address.firstname} ${address.lastname}`.trim()}</Text>
              <Text style={styles.text}>{getformattedAddress(address)}</Text>
            </View>
          </Touch>
        );
      })}
    </ScrollView>
  );
}

function LocationForm({ onSaved }: { onSaved: () => void }) {
  const dispatch = useAppDispatch();
  const { customerId, isLoggedIn, expressDeliveryAddress } = useCoreUserState();
  // A draft that starts from the stored place. The store is not touched until deliverThere has
  // finished its checks.
  const [chosen, setChosen] = useState(expressDeliveryAddress);
  const [problem, setProblem] = useState("");
  const [isBusy, setBusy] = useState(false);
  useEffect(() => {
    // Guests have no address book, so they get neither this request nor the list below the field.
    if (isLoggedIn) dispatch(getAddressListApi(customerId));
  }, [dispatch, isLoggedIn, customerId]);

  // Replaces the whole draft instead of merging into it. Typing after picking a saved address
  // therefore drops that address's id and city, and the new pincode can't be stored with the old
  // city. The last problem goes too, since it was about the earlier choice.
  const choose = (address: ExpressDeliveryAddress) => {
    setChosen(address);
    setProblem("");
  };
  /** Gives the reason when it can't be. */
  const deliverThere = async () => {
    // The postcode may be missing or not a string, and the length check below needs a string.
    const pincode = String(chosen.postcode ?? "");
    // An empty field and a short pincode get different texts: nothing typed gives PINCODE, 5600
    // gives PINCODE_CHARACTER, and 560038 goes on to the lookups.
    if (pincode.length !== 6) return pincode ? PINCODE_CHARACTER : PINCODE;
    // A saved address already has its city, so it is used whole and keeps its other details. A
    // typed pincode has to be looked up first and yields just postcode, city and state.
    const found = chosen.city ? { address: chosen } : await placeOfPincode(pincode);
    if (!found.address) return found.problem;
    // Knowing the city doesn't mean that orders reach it, so this second question decides. It has
    // to come before the dispatch below, or a place that can't be served would be stored.
    const answer = await dispatch(getDeliveryPincodeApi({ pincode }));
    if (!answer?.success) return parseErrfromList(answer?.msg) || UIStrings.SOMETHIN_WENT_GRONG;
    dispatch(setExpressDeliveryAddress({ expressDeliveryAddress: found.address }));
    return "";
  };
  // An empty reason means success, and only then is onSaved called. Otherwise the modal stays open
  // with the draft intact, so the shopper can correct it. The button is disabled while the checks
  // run.
  const save = async () => {
    setBusy(true);
    const reason = await deliverThere();
    setBusy(false);
    setProblem(reason);
    if (!reason) onSaved();
  };
  return (
    <View style={styles.form}>
      <Text style={styles.name}>{SEARCH_BAR_HEADING}</Text>
      <Input
        placeholder={ENTER_PINCODE}
        value={String(chosen.postcode ?? "")}
        onChangeText={(text) => choose({ postcode: onlyDigits(text) })}
        onSubmitEditing={save}
        keyboardType="number-pad"
        autoComplete="postal-code"
        maxLength={6}
      />
      {!!problem && (
        <Text role="alert" style={styles.problem}>
          {problem}
        </Text>
      )}
      {isLoggedIn && (
        <SavedAddresses chosen={chosen} onChoose={(address) => choose({ ...address })} />
      )}
      <ListButton buttonText={SAVE_LOCATION} mode="filled" disabled={isBusy} onPress={save} />
    </View>
  );
}

type Props = {
  visible: boolean;
  setVisible: (visible: boolean) => void;
};

/** Asks where express deliveries should go. Only a place that orders reach is kept. */
export function ExpressChangeLocation({ visible, setVisible }: Props) {
  // A stored postcode turns the title from adding a location into changing it.
  const { postcode } = useCoreUserState().expressDeliveryAddress;
  return (
    <ModalView
      isCommon
      visibility={visible}
      onChangeVisibility={setVisible}
      title={postcode ? CHANGE_DELIVERY_LOCATION : ADD_DELIVERY_LOCATION}
    >
      <LocationForm onSaved={() => setVisible(false)} />
    </ModalView>
  );
}

/**
 * The shared base for the text styles below; each of them spreads it first and then overrides what
 * differs.
 */
const text = { fontFamily: themeFonts.heebo, fontSize: 14, color: themeColors.textBlack };
const styles = StyleSheet.create({
  form: { flexShrink: 1, gap: 14, paddingHorizontal: 20, paddingBottom: 10 },
  list: { flexGrow: 0, maxHeight: 240 },
  row: { flexDirection: "row", gap: 12, paddingVertical: 10 },
  mark: {
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 10,
    borderColor: themeColors.textGray2,
  },
  marked: { backgroundColor: themeColors.black },
  address: { flex: 1, gap: 2 },
  name: { ...text, fontFamily: themeFonts.heebo_medium },
  text,
  problem: { ...text, fontSize: 12, color: themeColors.textRed },
});
