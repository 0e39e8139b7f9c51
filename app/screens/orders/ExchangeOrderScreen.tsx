/*
 * Exchanges a line for another size, or offers a return when no size is left. `OrderForm` loads
 * the order, then `Exchange` fetches the sizes and picks what to show: an error with retry, the
 * form, or the return button. `ExchangeForm` ties the chosen size to a suggested reason and leaves
 * the reason, comment and photos to `useSendingBack`. Its button runs that hook's check, sends the
 * request and opens the success screen.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ADOBE_STRING_CONSTANTS } from "../../analytics/pages/vocabulary";
import { ListButton } from "../../components/buttons/ListButton";
import { errScreen } from "../../components/loading/ErrScreen";
import { UIStrings } from "../../config/uiStrings";
import { openExchangeOrderSuccessScreen } from "../../navigation/openers";
import { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useAppDispatch } from "../../store/accessors";
import { isInStock, type ProductSize } from "../../utils/catalogue/product";
import { showToast } from "../../utils/device/toast";
import { useOnce } from "../../utils/useOnce";
import { ExchangeNotes } from "./actions/ExchangeNotes";
import { ReasonField, ReturnAddressDetails } from "./actions/fields";
import { type FormProps, OrderForm } from "./actions/OrderForm";
import { CommentAndPhotos, CourierNote, useSendingBack } from "./actions/sendingBack";
import { isLargerOrSmaller, SizeChoice, useSizes } from "./actions/sizes";
import { openReturn } from "./orderItemActions";
import { adobeClick, EXCHANGE_PAGE, productsOf } from "./reports";
import { OrderBand } from "./shared/OrderBand";
import { OrderProductItem } from "./shared/OrderProductItem";
import { OutlinedButton, Section } from "./shared/pieces";
import { orderStyles } from "./shared/styles";
import { orderExchangeApi } from "./state/changeCalls";

/**
 * Used both as a value, naming the screen that the openers are called from, and through `typeof`
 * as the type of this screen's route.
 */
const FROM = ROUTE_NAMES.MY_ORDER_EXCHANGE;

function ExchangeForm({ sizes, ...props }: FormProps & { sizes: ProductSize[] }) {
  const { line, address, reasons } = props;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Holds the reason, comment and photos that the fields below share. Photos already added keep
  // the photo area on show even after a change to a reason that needs none.
  const form = useSendingBack(props, false);
  const [size, setSize] = useState<ProductSize>();
  // Keeps the missing-size error hidden until the first press; after that it follows `size` and
  // goes as soon as one is chosen.
  const [wasAsked, setAsked] = useState(false);
  const [isSent, setSent] = useState(false);
  const [once, isBusy] = useOnce();

  const choose = (chosen: ProductSize) => {
    const suggested = isLargerOrSmaller(line, sizes, chosen);
    // `size` is still the previous choice here, so this is the reason name suggested last time.
    // Say the larger size was chosen first and its reason filled in: choosing a smaller one finds
    // that name still set and replaces it. Had the shopper picked a different reason meanwhile,
    // the names would differ and theirs would be kept. If no listed reason bears the suggested
    // name, the reason becomes unset.
    const before = size && isLargerOrSmaller(line, sizes, size);
    setSize(chosen);
    // A reason of the shopper's own stays.
    if (form.reason?.name === before || !form.reason) {
      form.setReason(reasons.find(({ name }) => name === suggested));
    }
  };
  const nextItemClick = async () => {
    setAsked(true);
    // The size belongs to this form and not to `form`, so it is tested here, before the shared
    // check starts.
    if (!size) return showToast(UIStrings.MSG_SELECT_SIZE, "error");
    const sending = await form.check();
    if (!sending) return;
    const isMade = await dispatch(orderExchangeApi({ ...sending, size }));
    // Reports the press whatever the request returned; only the steps below depend on success.
    adobeClick(ADOBE_STRING_CONSTANTS.EXCHANGE_ITEM, EXCHANGE_PAGE, productsOf(line));
    // A failed request leaves this false, so the button can be pressed again.
    setSent(isMade);
    // The shopper may have left during the request. Without the focus test the success screen
    // would open on top of wherever they are now.
    if (isMade && navigation.isFocused()) {
      openExchangeOrderSuccessScreen(navigation, FROM, line, sending.comment);
    }
  };

  return (
    <>
      <Section>
        <SizeChoice
          line={line}
          sizes={sizes}
          chosen={size}
          onChoose={choose}
          error={wasAsked && !size && UIStrings.MSG_SELECT_SIZE}
        />
        <ReasonField
          label={UIStrings.EXCHANGE_REASONS}
          reasons={reasons}
          reason={form.reason}
          onChange={form.setReason}
        />
        <CommentAndPhotos
          form={form}
          hasPhotos={!!form.reason?.needsPhoto || form.photos.uploads.length > 0}
        />
      </Section>
      <Section title={UIStrings.CONFIRM_LOCATION}>
        <ReturnAddressDetails label={UIStrings.PICKUP_ADDRESS} address={address} />
      </Section>
      <ExchangeNotes />
      <Section>
        <ListButton
          mode="filled"
          buttonText={UIStrings.EXCHANGE_ITEM}
          disabled={!form.isReady || isBusy || isSent}
          containerStyle={styles.btnExchangeContainer}
          onPress={() => once(nextItemClick)}
        />
        {!isSent && <CourierNote form={form} />}
      </Section>
    </>
  );
}

function Exchange(props: FormProps) {
  const { line } = props;
  const navigation = useNavigation();
  const { sizes, hasFailed, retry } = useSizes(line);
  if (hasFailed) return errScreen(retry);
  return (
    <View style={orderStyles.raised}>
      <OrderBand line={line} />
      <Section>
        <OrderProductItem productData={line} />
      </Section>
      {sizes &&
        (sizes.some(isInStock) ? (
          <ExchangeForm {...props} sizes={sizes} />
        ) : (
          <Section>
            <View style={orderStyles.row}>
              <Text style={[orderStyles.text, styles.productSizeText]}>
                {UIStrings.PRODUCT_SIZE_NOT_AVAILABLE}
              </Text>
              <OutlinedButton
                icon="IC_RETURN_CANCEL_POLICY"
                text={UIStrings.RETURN_ITEM}
                onPress={() => openReturn(navigation, line, FROM)}
              />
            </View>
          </Section>
        ))}
    </View>
  );
}

/** Asks for one delivered line to be fetched, and sent again in another size. */
export const ExchangeOrderScreen = ({ route }: ScreenProps<typeof FROM>) => (
  <OrderForm title={UIStrings.EXCHANGE_ITEM} fetchData={route.params.fetchData} reasonType="return">
    {(loaded) => <Exchange {...loaded} />}
  </OrderForm>
);

const styles = StyleSheet.create({
  productSizeText: { width: "57%" },
  btnExchangeContainer: { width: "50%", alignSelf: "center" },
});
