/*
 * Lets the shopper pick a pincode and has it checked before closing. Typing, the phone's location
 * and the saved addresses all go through fill, which sets text, address and error together and
 * outdates whatever is still under way. confirm passes the result to onCheck, and its answer
 * decides whether the modal closes. The start values are read on mount only, so the modal has to
 * be mounted anew for each opening. Opening, cancelling and confirming are reported to analytics.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, Text, TextInput, View } from "react-native";
import { addShippingInfoAnalytics } from "../../../analytics/appAnalytics";
import { adobeClickPopUp } from "../../../analytics/pages/clicks";
import { adobeLoadCommon, adobeLoadPopUp } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import { Touch } from "../../../components/buttons/Touch";
import { RadioMark } from "../../../components/inputs/RadioMark";
import { Icon } from "../../../components/media/Icon";
import { ModalView } from "../../../components/overlays/ModalView";
import { analyticPressHorizontal } from "../../../components/product/productPress";
import { SpokenText } from "../../../components/texts/Spoken";
import { UIStrings } from "../../../config/uiStrings";
import { usePDPState } from "../../../store/accessors";
import { dispatch, getState } from "../../../store/holder";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { showToast } from "../../../utils/device/toast";
import { useNewest } from "../../../utils/newest";
import { onlyDigits, PINCODE_LENGTH, typedPincode } from "../../../utils/text/inputs";
import { useOnce } from "../../../utils/useOnce";
import { LocationEnableModal } from "../../location/search/LocationEnableModal";
import type { SavedAddress } from "../../location/state/addressSlice";
import { findMyCoordinates } from "../../location/state/findMyCoordinates";
import { mayLocate } from "../../location/state/mayLocate";
import type { Estimates } from "../../productPage/delivery/promise";
import { shopperFields } from "../../productPage/reports";
import { buttonLook } from "../buttonLook";
import { styles } from "./styles";

const { DELIVERY_LOCATION, PDP } = ADOBE_PAGE_NAME;
const { PRODUCT } = ADOBE_PAGE_CHANNEL;

/**
 * Empty parts are dropped before joining, so "A", "" and "B" give "A, B" without a doubled comma.
 */
const addressText = ({
  address1,
  address2,
  address3,
  address4,
  city,
  landmark,
  state,
}: SavedAddress) =>
  [address1, address2, address3, address4, city, landmark, state].filter(Boolean).join(", ");

function useOpeningReports() {
  const { pdpData } = usePDPState();
  // An effect event reads the current product without being a dependency, so the effect below can
  // keep its empty list and report on mount, not on each change of the product.
  const report = useEffectEvent(() => {
    adobeLoadCommon(DELIVERY_LOCATION, PRODUCT, { parentPage: PDP });
    addShippingInfoAnalytics({
      ...shopperFields(),
      page_type: "PDP",
      plp_product_category: pdpData.ParentCategoryName,
      items: analyticPressHorizontal(pdpData, "", "").items,
    });
  });
  useEffect(() => report(), []);
}

type Props = {
  /** For the pincode on show. */
  estimate: Estimates["monogramTimeline"];
  addresses: readonly SavedAddress[];
  /** Whose pincode is on show. */
  served: SavedAddress | undefined;
  /** Says whether the pincode is served, if that became known. */
  onCheck: (check: { pincode: number; address?: SavedAddress }) => Promise<boolean | undefined>;
  /**
   * Called after cancelling and after a served pincode, and also handed to the overlay and to the
   * location modal.
   */
  onClose: () => void;
};

/** Asks for a pincode: typed, where the phone is, or that of a saved address. Mounted when it opens. */
export function CustomPinCodeModal({ estimate, addresses, served, onCheck, onClose }: Props) {
  const { colors } = usePdpTheme();
  // The colour belongs to the label and the rest to the button, so they are split here. Cancel
  // borrows only the corner radius.
  const { color, ...look } = buttonLook(usePDPState().selectedPdpApp);
  // Without the ?? a missing estimate would put the word "undefined" into the field.
  const [text, setText] = useState(String(estimate?.pincode ?? ""));
  // The address that goes with the text. It starts as the one already served, so its row is marked
  // on opening.
  const [chosen, setChosen] = useState(served);
  const [error, setError] = useState("");
  // The keyboard's done key calls confirm too, past the disabled button, so the guard has to sit
  // in confirm itself.
  const [once, isBusy] = useOnce();
  const begin = useNewest();
  useOpeningReports();

  // A typed pincode comes without an address and so clears the chosen one; otherwise confirm would
  // send an address that doesn't belong to the text.
  const fill = (pincode: string | number = "", address?: SavedAddress) => {
    // The result isn't needed: the call alone makes a running search or check outdated, so a late
    // answer can't overwrite this input.
    begin();
    // Saved postcodes and found ones may be numbers or too long, so they get the same treatment as
    // typed text.
    setText(onlyDigits(String(pincode)).slice(0, PINCODE_LENGTH));
    setChosen(address);
    setError("");
  };
  const getCurrentLocation = async () => {
    adobeLoadPopUp(UIStrings.CURRENT_LOCATION, PDP, PRODUCT);
    // Begun before the permission question, so anything filled in while that is open already
    // cancels the search.
    const isNewest = begin();
    // Without permission the text stays as it was and no message is shown from here.
    if (!(await mayLocate())) return;
    await dispatch(findMyCoordinates());
    if (!isNewest()) return;
    // The search leaves its result in the store. It is read afresh after the wait, since values
    // from this render would be older than the search.
    const { post_code } = getState().hyperlocalReducer.locationPlaces;
    // fill also drops the chosen address, as the place found needn't be the saved one. Without a
    // postcode the field keeps its text.
    if (post_code) fill(post_code);
    else showToast(UIStrings.MSG_SOMETHING_WENT_WRONG, "error");
  };
  // The pincode is the text in the field, possibly unfinished, while the delivery time belongs to
  // the estimate on show.
  const adobeCTAEvent = (link: string) => {
    const context = { pincode: text, estDeliveryTime: estimate?.timelines?.estimated_delivery };
    adobeClickPopUp(DELIVERY_LOCATION, PDP, PRODUCT, context, link);
  };
  const cancel = () => {
    onClose();
    adobeCTAEvent("cancel");
  };
  const confirm = () =>
    once(async () => {
      // Reported before the length is checked, so presses that end in an error count as well.
      adobeCTAEvent("confirm");
      // An empty field and one of the wrong length get different messages, and neither reaches
      // onCheck.
      if (text.length !== PINCODE_LENGTH)
        return setError(text ? UIStrings.PINCODE_CHARACTER : UIStrings.PINCODE);
      // Taken after the length check. If the shopper edits the field while the check runs, fill
      // makes it outdated and its answer neither closes the modal nor shows an error.
      const isNewest = begin();
      // The address goes along so that the owner can keep it with the estimate and pass it back as
      // served.
      const isServed = await onCheck({ pincode: Number(text), address: chosen });
      if (!isNewest()) return;
      // Three outcomes: true closes, false shows that the pincode isn't served, and undefined,
      // when nothing became known, only removes the old error.
      if (isServed) onClose();
      else setError(isServed === false ? `* ${UIStrings.PINCODE_ERROR}` : "");
    });

  return (
    <ModalView visibility onChangeVisibility={onClose} title={UIStrings.DELIVERY_LOCATION}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sheet}>
        <Text style={[styles.note, !!error && styles.error]}>{UIStrings.PIN_CODE}</Text>
        <TextInput
          aria-label={UIStrings.PIN_CODE}
          value={text}
          onChangeText={(typed) => fill(typedPincode(typed, text))}
          onSubmitEditing={confirm}
          keyboardType="number-pad"
          returnKeyType="done"
          autoComplete="postal-code"
          placeholder={UIStrings.ENTER_PINCODE}
          placeholderTextColor={themeColors.textGray2}
          style={[styles.field, !!error && styles.fieldWrong]}
        />
        {!!error && <SpokenText style={[styles.note, styles.error]}>{error}</SpokenText>}
        <Touch onPress={getCurrentLocation} style={styles.choice}>
          <Icon name="IC_LOCATE" size={20} color={colors.activecolor} />
          <Text style={styles.strong}>{UIStrings.CURRENT_LOCATION}</Text>
        </Touch>
        <LocationEnableModal setPincodeModal={onClose} />
        {addresses.length > 0 && <Text style={styles.note}>{UIStrings.SAVE_ADDRESS}</Text>}
        {addresses.map((address) => {
          const { id_address, firstname, lastname, phone_mobile, postcode } = address;
          // Compared by id, because chosen may be an object from an earlier list. Pressing the
          // marked row again unmarks it but leaves its pincode in the field.
          const isChosen = id_address === chosen?.id_address;
          return (
            <Touch
              key={id_address}
              role="radio"
              aria-checked={isChosen}
              onPress={() => fill(postcode, isChosen ? undefined : address)}
              style={styles.choice}
            >
              <RadioMark isChosen={isChosen} color={colors.pdpStylingTips} />
              <View style={styles.grown}>
                <Text style={styles.strong}>{[firstname, lastname].filter(Boolean).join(" ")}</Text>
                <Text style={styles.note}>{phone_mobile}</Text>
                <Text numberOfLines={3} style={styles.note}>
                  {addressText(address)}
                </Text>
              </View>
            </Touch>
          );
        })}
      </ScrollView>
      <View style={[styles.row, styles.sheet]}>
        <Touch
          onPress={cancel}
          style={[styles.button, styles.half, styles.outlined, { borderRadius: look.borderRadius }]}
        >
          <Text style={styles.buttonText}>{UIStrings.CANCEL}</Text>
        </Touch>
        <Touch
          disabled={isBusy}
          onPress={confirm}
          style={[styles.button, styles.half, look, isBusy && styles.faded]}
        >
          <Text style={[styles.buttonText, { color }]}>{UIStrings.CONFIRM}</Text>
        </Touch>
      </View>
    </ModalView>
  );
}
