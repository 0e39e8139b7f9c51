/*
 * Draws a row of captioned icons, some of which open an explanation when pressed. A press puts the
 * entry's value in the store through setDeliveryOptions, and DragDownModal is mounted next to the
 * icons without any props of its own.
 */
import { Text, View } from "react-native";
import { Touch } from "../../../components/buttons/Touch";
import { SvgUriView } from "../../../components/media/SvgUriView";
import { DragDownModal } from "../../../components/overlays/DragDownModal";
import { UIStrings } from "../../../config/uiStrings";
import { useAppDispatch } from "../../../store/accessors";
import { setDeliveryOptions } from "../../../store/requests/loaderSlice";
import { getIconSrc } from "../../../utils/catalogue/images";
import { cartStyles } from "../styles";

const { FREE_DELIVERY, DELIVERY_RETURN } = UIStrings;

/** The last field names the explanation that a press opens. */
const ICONS = [
  ["secure_checkout_border_cart.svg", UIStrings.SECURE_CHECKOUT, ""],
  ["easy_returns_cart.svg", UIStrings.EASY_RETURN, DELIVERY_RETURN],
  ["free_shipping_cart.svg", UIStrings.FREE_SHIPPING, FREE_DELIVERY],
] as const;

/** Why buying here is safe. */
export function TrustIcons() {
  // An entry without a value is disabled and has the role "none", so it isn't announced as a
  // button and never dispatches. The icon's file name serves as the key, so each may appear in the
  // list only once.
  const dispatch = useAppDispatch();
  const styles = cartStyles();
  return (
    <View style={styles.shippingIconsContainer}>
      {ICONS.map(([icon, caption, value]) => (
        <Touch
          key={icon}
          role={value ? "button" : "none"}
          disabled={!value}
          onPress={() => dispatch(setDeliveryOptions({ value }))}
          style={styles.iconCtn}
        >
          <SvgUriView uri={getIconSrc(icon)} width={36} height={36} />
          <Text numberOfLines={2} style={styles.iconTxt}>
            {caption}
          </Text>
        </Touch>
      ))}
      <DragDownModal />
    </View>
  );
}
