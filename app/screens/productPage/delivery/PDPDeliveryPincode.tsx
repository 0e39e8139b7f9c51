import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { adobeLoadPopUp } from "../../../analytics/pages/loads";
import { ADOBE_PAGE_CHANNEL, ADOBE_PAGE_NAME } from "../../../analytics/pages/vocabulary";
import type { IconName } from "../../../assets/icons/registry";
import { Icon } from "../../../components/Icon";
import { IconButton } from "../../../components/IconButton";
import { Touch } from "../../../components/Touch";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch, useCoreUserState } from "../../../store/accessors";
import { setDeliveryOptions } from "../../../store/loaderSlice";
import { showLoginModal } from "../../../store/loginSlice";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeColors } from "../../../theme/palette";
import { ExpressChangeLocation } from "../../location/ExpressChangeLocation";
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
  const { IsReturnable, IsExchange = true } = usePage().product;
  const { pdp_style } = usePdpTheme();
  const isReturnable = IsReturnable === 1;
  const isExchangeable = isReturnable && !!Number(IsExchange);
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

/** Where the product would be delivered, how and when. */
export function PDPDeliveryPincode() {
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useCoreUserState();
  const { pdp, deliveryPincode: look } = usePdpTheme().pdp_style;
  const { pincode, estimate, isExpress, text, when, hasStore, isFixed } = useDelivery();
  const [isAsking, setAsking] = useState(false);
  const strong = [look.pincodeSelect, { color: look.deliveryPincode.color }];
  const place = estimate?.pincode || pincode;
  const [before, day] = splitAtDay(when, estimate?.timelines?.estimated_delivery);

  const change = () => {
    setAsking(true);
    const { DELIVERY_LOCATION, PDP } = ADOBE_PAGE_NAME;
    adobeLoadPopUp(DELIVERY_LOCATION, PDP, ADOBE_PAGE_CHANNEL.PRODUCT);
  };
  return (
    <Block style={styles.block}>
      <Text role="heading" style={pdp.couponSectionHeading}>
        {DELIVERY_OPTION}
      </Text>
      <View style={styles.row}>
        <Text style={look.deliveryPincode}>
          {place ? DELIVERY_PINCODE : SELECT_AVAILABILITY}
          <Text
            role="button"
            onPress={isFixed ? undefined : change}
            style={[look.pincodeSelect, !isFixed && styles.underlined]}
          >
            {place || YOUR_LOCATION}
          </Text>
        </Text>
        {!hasStore && (
          <IconButton
            icon="IC_EDIT"
            label={CHANGE_DELIVERY_LOCATION}
            size={14}
            area={32}
            onPress={change}
          />
        )}
      </View>
      <View style={[styles.row, styles.promise]}>
        <Icon
          name={isExpress ? "IC_EXPRESS" : "IC_PDP_DELIVERY"}
          size={32}
          color={isExpress ? themeColors.darkGreen_2 : themeColors.black}
        />
        <View style={styles.shrink}>
          <Text style={[strong, isExpress && styles.express]}>{text}</Text>
          {pincode ? (
            !!when && (
              <Text style={look.deliveryPincode}>
                {before}
                <Text style={strong}>{day}</Text>
              </Text>
            )
          ) : (
            <Text style={look.deliveryPincode}>
              <Text
                role="button"
                onPress={() => (isLoggedIn ? setAsking(true) : dispatch(showLoginModal()))}
                style={[look.pincodeSelect, styles.underlined]}
              >
                {isLoggedIn ? ADD_DEL_ADDRESS : LOGIN}
              </Text>
              {` ${isLoggedIn ? ADD_ADDRESS_AVAIL : TO_SEE_AVAIL}`}
            </Text>
          )}
        </View>
      </View>
      <Notes />
      <ExpressChangeLocation visible={isAsking} setVisible={setAsking} />
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6 },
  row: { flexDirection: "row", alignItems: "center" },
  promise: { gap: 12, paddingVertical: 6 },
  shrink: { flexShrink: 1 },
  express: { color: themeColors.darkGreen_2 },
  underlined: { textDecorationLine: "underline" },
  notes: { flexDirection: "row", gap: 16, paddingVertical: 4 },
  note: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 8, minHeight: 40 },
  banner: { paddingVertical: 4 },
});
