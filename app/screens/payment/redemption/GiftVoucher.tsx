/*
 * Lets the shopper put gift vouchers on a purchase: a header opens a form for number and PIN, and
 * under it the vouchers already on the cart are listed with a cross to remove them. Digits are
 * trimmed while typing, then applyVoucher decides: a reason it gives is shown under the form, and
 * no reason closes the form. The list is read from the cart of the purchase, so an applied or
 * removed voucher shows up when that cart changes.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { BrandConstants } from "../../../config/brandConstants";
import { PaymentConstants } from "../../../config/paymentConstants";
import { UIStrings } from "../../../config/uiStrings";
import { themeColors } from "../../../theme/palette";
import { toIndianCurrency } from "../../../utils/catalogue/prices";
import { shopOf } from "../../../utils/catalogue/product";
import { onlyDigits } from "../../../utils/text/inputs";
import { useOnce } from "../../../utils/useOnce";
import { Logo } from "../options/logos";
import type { SectionProps } from "../options/MethodSection";
import { Button, Chevron, ErrorLine, Field } from "../parts";
import { rowsIn } from "../state/purchase";
import { applyVoucher, removeEGVPointApi } from "../state/redemptions";
import { paymentStyles as look } from "../styles";

const { BRAND_ID_ZNR, BRAND_ID_KELVO } = BrandConstants;

/** A field for so many digits. It complains only once it has been touched, or was `missed`. */
function useDigits(length: number, short: string) {
  const [field, setField] = useState({ value: "", error: "" });
  const onChangeText = (text: string) => {
    // The cut comes after onlyDigits, so characters that it drops don't use up the length.
    const value = onlyDigits(text).slice(0, length);
    // With a length of 6, five digits set `short` and the sixth clears it. Emptying the field also
    // sets `short`, as 0 is less than 6.
    setField({ value, error: value.length < length ? short : "" });
  };
  // Changes an empty field only, so the message about a short value stays when there is one.
  const missed = () => field.value || setField({ value: "", error: UIStrings.PAYMENT_FIELD });
  return [{ ...field, onChangeText }, missed] as const;
}

function VoucherForm({ payment, onApplied }: SectionProps & { onApplied: () => void }) {
  const [number, numberMissed] = useDigits(16, UIStrings.VALID_EGV);
  const [pin, pinMissed] = useDigits(6, UIStrings.VALID_EGV_PIN);
  const [refusal, setRefusal] = useState<string>();
  const [once] = useOnce();

  const handleSubmitEGV = () =>
    once(async () => {
      payment.analyticsPress("apply coupon cta");
      // Both run before the check below, so two empty fields are both marked, not just the first.
      numberMissed();
      pinMissed();
      setRefusal(undefined);
      if (!number.value || !pin.value) return;
      // Resolves to a reason when the voucher is refused and to undefined when it is applied.
      // onApplied then unmounts the form, so the number and PIN typed here are gone when it is
      // opened again.
      const reason = await applyVoucher(payment.purchase, {
        gcnumber: number.value,
        gcpin: pin.value,
      });
      if (reason) setRefusal(reason);
      else onApplied();
    });

  return (
    <>
      <Field
        placeholder={UIStrings.GIFT_VOUCHERSL}
        inputMode="numeric"
        mark={<Icon name="IC_GIFT" size={18} color={themeColors.textGray2} />}
        {...number}
      />
      <View style={styles.pair}>
        <Field placeholder={UIStrings.ENTER_PIN} inputMode="numeric" style={look.grow} {...pin} />
        <Button label={UIStrings.APPLY} onPress={handleSubmitEGV} />
      </View>
      <ErrorLine text={refusal} />
      <View style={look.row}>
        <Text style={look.note}>{PaymentConstants.EGV_INFO}</Text>
        <Logo file="voucher-provider.png" />
      </View>
    </>
  );
}

export function GiftVoucher({ payment }: SectionProps) {
  const { purchase } = payment;
  // It is reset below during the render itself. React then renders again at once, with false, so
  // the condition can't repeat.
  const [isWanted, setWanted] = useState(false);
  // Opening a way to pay closes the voucher's form.
  if (isWanted && payment.section) setWanted(false);
  // `every` holds for an empty list too, so a cart without rows hides the section. One row of
  // another shop is enough to show it.
  const shops = rowsIn(purchase.cart).map(shopOf);
  if (shops.every((shop) => shop === BRAND_ID_ZNR || (purchase.buyNow && shop === BRAND_ID_KELVO)))
    return null;
  const applied = purchase.cart?.appliedEGV ?? [];

  // The sections are closed along with the change, because an open payment.section would set
  // isWanted back to false in the next render.
  const toggle = () => {
    payment.closeSections();
    setWanted(!isWanted);
  };

  return (
    <View style={[look.block, look.rule]}>
      <Touch aria-expanded={isWanted} hitSlop={12} onPress={toggle} style={look.row}>
        <Icon name="IC_GIFT" size={22} />
        <Text style={[look.title, look.grow]}>{UIStrings.USE_MY_GIFT_VOUCHER}</Text>
        <Text style={look.link}>{isWanted ? "View less" : "+ Add Voucher"}</Text>
        <Chevron isOpen={isWanted} color={themeColors.textOrange} />
      </Touch>
      {isWanted && <VoucherForm payment={payment} onApplied={() => setWanted(false)} />}
      {applied.map((voucher) => (
        <View key={voucher.cardNumber} style={[look.row, styles.applied]}>
          <View style={look.grow}>
            <Text
              style={look.body}
            >{`${voucher.offerName ?? ""} ${voucher.cardNumber ?? ""}`}</Text>
            <Text
              style={look.good}
            >{`${UIStrings.FULL_AMOUNT} ${toIndianCurrency(voucher.redeemAmount)} ${UIStrings.APPLIED}`}</Text>
          </View>
          <IconButton
            icon="IC_CROSS"
            label="Remove voucher"
            size={18}
            color={themeColors.textError}
            onPress={() => removeEGVPointApi(purchase, voucher)}
          />
        </View>
      ))}
      {applied.length > 0 && <Text style={look.note}>{UIStrings.MORE_THAN_ONE_GIFT}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  applied: {
    paddingStart: 12,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: themeColors.lightgreenshade,
  },
});
