/*
 * Shows where the product would go, what is promised for that place, and the notes on delivery and
 * returns. DeliveryBlock draws the frame from a `delivery` object and an `onChange` callback that
 * it passes down, and it keeps no state itself. PDPDeliveryPincode supplies both: the object from
 * `useDelivery`, and a callback that opens the location dialog it holds as a child. Another source
 * of delivery data can thus reuse the same block with other children.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { adobeLoadPopUp } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import type { IconName } from "../../../assets/icons/registry";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { setDeliveryOptions } from "../../../store/requests/loaderSlice";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { ExpressChangeLocation } from "../../location/storeMode/ExpressChangeLocation";
import { Block } from "../Block";
import { usePage } from "../page";
import { splitAtDay } from "./promise";
import { useDelivery } from "./useDelivery";

const {
  ADD_ADDRESS_AVAIL,
  ADD_DEL_ADDRESS,
  CHANGE_DELIVERY_LOCATION,
  DELIVERY_OPTION,
  DELIVERY_PINCODE,
  DELIVERY_RETURN,
  EXCHANGE_BANNER_TXT,
  FREE_DELIVERY,
  FREE_RETURN,
  LOGIN,
  NON_RETURNABLE,
  SELECT_AVAILABILITY,
  STAR,
  TO_SEE_AVAIL,
  YOUR_LOCATION,
} = UIStrings;

/**
 * What the lines of the block share. It follows the return type of `useDelivery`, so a change
 * there reaches them through the types.
 */
type PartProps = {
  /** `hasPlace`: it is known where the shopper is, though not yet what that means for the delivery. */
  delivery: ReturnType<typeof useDelivery> & { hasPlace?: boolean };
  onChange: () => void;
};

/**
 * Derived from the theme hook, so it keeps step with the style pack without a type of its own.
 */
type Look = ReturnType<typeof usePdpTheme>["pdp_style"]["deliveryPincode"];

/** Emphasised, in the colour of plain text: nothing to press. */
const strong = ({ pincodeSelect, deliveryPincode }: Look) => [
  pincodeSelect,
  { color: deliveryPincode.color },
];

/**
 * Two flags act separately: `isFixed` turns the place into plain text, and `hasStore` removes the
 * edit button.
 */
function PincodeLine({ delivery, onChange }: PartProps) {
  const { deliveryPincode: look } = usePdpTheme().pdp_style;
  const { estimate, pincode, isFixed, hasStore, hasPlace } = delivery;
  // The place the estimate was made for goes before the shopper's own pincode, and `||` also skips
  // an empty one. If both are missing but `hasPlace` is set, the line reads DELIVERY_PINCODE
  // followed by YOUR_LOCATION; without `hasPlace` it begins with SELECT_AVAILABILITY.
  const place = estimate?.pincode || pincode;
  return (
    <View style={styles.row}>
      <Text style={look.deliveryPincode}>
        {place || hasPlace ? DELIVERY_PINCODE : SELECT_AVAILABILITY}
        {isFixed ? (
          <Text style={strong(look)}>{place || YOUR_LOCATION}</Text>
        ) : (
          <Text role="button" onPress={onChange} style={[look.pincodeSelect, styles.underlined]}>
            {place || YOUR_LOCATION}
          </Text>
        )}
      </Text>
      {!hasStore && (
        <IconButton
          icon="IC_EDIT"
          label={CHANGE_DELIVERY_LOCATION}
          size={12}
          area={32}
          onPress={onChange}
        />
      )}
    </View>
  );
}

/** When the product comes; while nobody knows where to, how to say that. */
function RenderTimeLine({ delivery, onChange }: PartProps) {
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useCoreUserState();
  const { deliveryPincode: look } = usePdpTheme().pdp_style;
  const { pincode, when, days } = delivery;
  const { timeline } = usePage().options;
  // The prompt appears when there is no pincode and the page has no `timeline` option. A signed-in
  // shopper is sent to choose a place, another to the login dialog. With the option set, the code
  // goes on to `when` even without a pincode.
  if (!pincode && !timeline) {
    return (
      <Text style={look.deliveryPincode}>
        <Text
          role="button"
          onPress={() => (isLoggedIn ? onChange() : dispatch(showLoginModal()))}
          style={[look.pincodeSelect, styles.underlined]}
        >
          {isLoggedIn ? ADD_DEL_ADDRESS : LOGIN}
        </Text>
        {` ${isLoggedIn ? ADD_ADDRESS_AVAIL : TO_SEE_AVAIL}`}
      </Text>
    );
  }
  // A place may be known before a time is, and the line is then left out.
  if (!when) return null;
  // The text is cut in two so that the second part can be emphasised inside the same sentence.
  const [before, day] = splitAtDay(when, days);
  return (
    <Text style={look.deliveryPincode}>
      {before}
      <Text style={strong(look)}>{day}</Text>
    </Text>
  );
}

/**
 * `text` is what the shopper reads and `about` is what a press puts into the store. They are
 * separate because the returns note changes its wording but keeps the same subject.
 */
function Note({ icon, text, about }: { icon: IconName; text: string; about: string }) {
  const dispatch = useAppDispatch();
  const { colors, pdp_style } = usePdpTheme();
  return (
    <Touch onPress={() => dispatch(setDeliveryOptions({ value: about }))} style={styles.note}>
      <Icon name={icon} size={22} color={colors.pdpDeliveryNoteIcon} />
      <Text style={[pdp_style.deliveryPincode.deliveryPincode, styles.shrink]}>{text}</Text>
    </Touch>
  );
}

/** What holds for every delivery of the product. */
function Notes() {
  // The default covers an undefined value; null becomes 0 below and means no exchange.
  const { IsReturnable, IsExchange = true } = usePage().pdpData;
  const { pdp_style } = usePdpTheme();
  // A strict test: `true` or "1" would count as not returnable.
  const isReturnable = IsReturnable === 1;
  // `Number` is needed because the string "0" is truthy by itself. Exchange also requires that the
  // product can be returned, so a 1 here has no effect on a product that can't.
  const isExchangeable = isReturnable && !!Number(IsExchange);
  // `filter` drops the `false` left by a product without exchange, so that no word or double space
  // appears between the two remaining parts.
  const returns = [FREE_RETURN, isExchangeable && "& Exchange", STAR].filter(Boolean).join(" ");
  return (
    <>
      <View style={styles.notes}>
        <Note icon="IC_PDP_DELIVERY" text={FREE_DELIVERY} about={FREE_DELIVERY} />
        <Note
          icon="IC_RETURN_CANCEL_POLICY"
          text={isReturnable ? returns : NON_RETURNABLE}
          about={DELIVERY_RETURN}
        />
      </View>
      {isExchangeable && (
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[pdp_style.deliveryPincode.deliveryPincode, styles.banner]}
        >
          {EXCHANGE_BANNER_TXT}
        </Text>
      )}
    </>
  );
}

/** Where the product would be delivered, how and when. `onChange` asks the shopper for another place. */
export function DeliveryBlock({
  delivery,
  onChange,
  children,
}: PartProps & { children: ReactNode }) {
  const { pdp, deliveryPincode: look } = usePdpTheme().pdp_style;
  const { isExpress, text } = delivery;
  // Opens the question first and then reports the pop-up as loaded on the product page.
  const change = () => {
    onChange();
    const { DELIVERY_LOCATION, PDP } = ADOBE_PAGE_NAME;
    adobeLoadPopUp(DELIVERY_LOCATION, PDP, ADOBE_PAGE_CHANNEL.PRODUCT);
  };
  // An express promise is green in both icon and text; otherwise the text takes the colour of the
  // plain delivery line.
  const color = isExpress ? themeColors.darkGreen_2 : look.deliveryPincode.color;
  return (
    <Block style={styles.block}>
      <Text role="heading" style={pdp.couponSectionHeading}>
        {DELIVERY_OPTION}
      </Text>
      <PincodeLine delivery={delivery} onChange={change} />
      <View style={[styles.row, styles.promise]}>
        <Icon
          name={isExpress ? "IC_EXPRESS" : "IC_PDP_DELIVERY"}
          size={32}
          color={isExpress ? themeColors.darkGreen_2 : themeColors.black}
        />
        <View style={styles.shrink}>
          <Text style={[look.pincodeSelect, { color }]}>{text}</Text>
          <RenderTimeLine delivery={delivery} onChange={onChange} />
        </View>
      </View>
      {children}
    </Block>
  );
}

/**
 * `isAsking` lives here and not in the block, since the dialog it controls is one of the children.
 */
export function PDPDeliveryPincode() {
  const delivery = useDelivery();
  const [isAsking, setAsking] = useState(false);
  return (
    <DeliveryBlock delivery={delivery} onChange={() => setAsking(true)}>
      <Notes />
      <ExpressChangeLocation visible={isAsking} setVisible={setAsking} from={ROUTE_NAMES.PDP} />
    </DeliveryBlock>
  );
}

/**
 * `shrink` is needed beside the icons: React Native doesn't shrink items by default, so a long
 * text would run out of its row instead of wrapping.
 */
const styles = StyleSheet.create({
  block: { gap: 6 },
  row: { flexDirection: "row", alignItems: "center" },
  promise: { gap: 12, paddingVertical: 6 },
  shrink: { flexShrink: 1 },
  underlined: { textDecorationLine: "underline" },
  notes: { flexDirection: "row", gap: 16, paddingVertical: 4 },
  note: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 8, minHeight: 40 },
  banner: { paddingVertical: 4 },
});
