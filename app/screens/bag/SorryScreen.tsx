/*
 * Tells the shopper in a sheet that express delivery isn't available for the given rows, and
 * offers two ways on: the wishlist or the global cart. Meanwhile it asks for the delivery estimate
 * of the express address and, once a usable one arrives, adds a date to each row. The sheet and
 * its buttons work without that answer. Both buttons act on all rows together and then close the
 * sheet.
 */
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ListButton } from "../../components/buttons/ListButton";
import { Picture } from "../../components/media/Picture";
import { ModalView } from "../../components/overlays/ModalView";
import { AppConstants } from "../../config/appConstants";
import { UIStrings } from "../../config/uiStrings";
import { useCoreUserState } from "../../store/accessors";
import { useOwnRequest } from "../../store/requests/useOwnRequest";
import { themeFonts } from "../../theme/fonts";
import { H } from "../../theme/metrics";
import { getProductImagePath } from "../../utils/catalogue/images";
import { inDays } from "../../utils/text/times";
import { PICTURE, text } from "./commonStyles";
import { getDeliveryPincode } from "./state/bagCalls";
import type { CartItem } from "./state/cartRecords";
import { handleMoveToGlobalCart, onBulkWishlistClick, rowKey } from "./state/rowChanges";

/**
 * Created once for the module, as building a formatter costs more than using it. The locale is
 * fixed, so dates read like "Tue, Mar 4" whatever the language of the device.
 */
const format = new Intl.DateTimeFormat("en-US", {
  weekday: "short",
  month: "short",
  day: "numeric",
});

const arrivalDate = (days: number) => format.format(inDays(days));

type Props = { data: readonly CartItem[]; onClose: () => void };

/** Rows that no store can bring: the warehouse may, or they wait in the wishlist. */
export function SorryScreen({ data, onClose }: Props) {
  const { postcode } = useCoreUserState().expressDeliveryAddress;
  // The request carries only the postcode and no product, which is why one answer serves all rows
  // and they show the same date.
  const { answer } = useOwnRequest({ postcode }, () => getDeliveryPincode({ pincode: postcode }));
  const { estimated_delivery = "" } = answer?.results?.postcode?.timelines ?? {};
  // Reads the leading whole number: 4 and "4" both give 4, and "3-5 days" gives 3. Empty text or
  // text that starts with a word gives NaN.
  const days = Number.parseInt(String(estimated_delivery), 10);
  // Tests for NaN rather than for a truthy number, so an estimate of 0 days still gets a date. An
  // empty arrival hides the whole sentence, which covers the time before the answer as well as a
  // failed one.
  const arrival = answer?.success && !Number.isNaN(days) ? arrivalDate(days) : "";

  // Makes the press handler for either button. The action is started with all rows and the sheet
  // closes at once, so a failure that shows up later can't be reported in this sheet.
  const then = (action: (rows: readonly CartItem[]) => unknown) => () => {
    action(data);
    onClose();
  };
  // The list may take up to half of H and scrolls beyond that, which keeps the two buttons below
  // it within reach however many rows there are.
  return (
    <ModalView
      visibility
      isCommon
      title={UIStrings.SORRY}
      titleStyle={styles.title}
      onChangeVisibility={onClose}
    >
      <Text style={styles.message}>{UIStrings.EXPRESS_DELIVERY_NOT_AVAILABLE}</Text>
      <ScrollView style={{ maxHeight: H / 2 }}>
        {data.map((row) => (
          <View key={rowKey(row)} style={styles.row}>
            <Picture
              source={getProductImagePath(row.id_product, row.id_image, row.image_extension)}
              fit="stretch"
              style={styles.picture}
            />
            <View style={styles.details}>
              <Text style={styles.text}>{row.brand}</Text>
              {!!arrival && (
                <Text style={styles.text}>
                  {`${AppConstants.SHIPPING_ARRIVES} `}
                  <Text style={styles.bold}>{arrival}</Text>
                  {` ${AppConstants.TO} `}
                  <Text style={styles.bold}>{postcode}</Text>
                </Text>
              )}
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        <ListButton
          buttonText={UIStrings.MOVE_TO_WISHLIST}
          onPress={then(onBulkWishlistClick)}
          containerStyle={styles.button}
        />
        <ListButton
          buttonText={`${UIStrings.SWITCH} \n ${UIStrings.MODE}`}
          mode="filled"
          onPress={then(handleMoveToGlobalCart)}
          containerStyle={styles.button}
        />
      </View>
    </ModalView>
  );
}

/**
 * The shared styles are spread first, so that sizes and margins set after them win.
 */
const styles = StyleSheet.create({
  message: { ...text(14), lineHeight: 20, marginHorizontal: 20, marginBottom: 12 },
  text: { ...text(12), lineHeight: 17 },
  row: { flexDirection: "row", gap: 14, marginHorizontal: 20, marginVertical: 8 },
  picture: { ...PICTURE, width: 105, height: 141 },
  details: { flex: 1, gap: 6, paddingTop: 4 },
  bold: text(14, themeFonts.heebo_bold),
  buttons: { flexDirection: "row", gap: 12, margin: 15, marginBottom: 5 },
  button: { flex: 1, height: 56, justifyContent: "center", borderRadius: 12 },
  title: { ...text(16, themeFonts.oswaldRegular), textTransform: "uppercase" },
});
