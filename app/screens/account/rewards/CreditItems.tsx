/*
 * Shows store credit in two forms: a brand tile with the balance held there, and a panel for one
 * entry of the credit history. Both take a record of the credit slice as a prop and only format
 * it. The history panel gets its label, sign and amount from signed, and its order number opens
 * the order screen through the navigation object.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import { Picture } from "../../../components/media/Picture";
import { InfoRow } from "../../../components/shopperPage/Section";
import { pageStyles } from "../../../components/shopperPage/styles";
import { TextButton } from "../../../components/shopperPage/TextButton";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import { openOrderScreen } from "../../../navigation/openers";
import { useAppTheme } from "../../../theme/brandTheme";
import { W } from "../../../theme/metrics";
import { themeColors } from "../../../theme/palette";
import { getBrandNameById } from "../../../utils/brands";
import { getProductImagePath } from "../../../utils/catalogue/images";
import { rupeesOrZero } from "../../../utils/catalogue/prices";
import { getDateDDMMMYYYY } from "../../../utils/text/times";
import type { CreditCard, CreditLogEntry } from "../state/creditSlice";
import { BrandCard } from "./BrandCard";
import { signed } from "./entries";

/**
 * a_points is absent until the credits have been fetched, so the balance goes through
 * rupeesOrZero. The head's height follows W: 79.2 when W is 360.
 */
export const CreditCardItem = ({ data }: { data: CreditCard }) => (
  <BrandCard brand={data} headHeight={0.22 * W} style={myCreditCardItemStyles.creditItemContainer}>
    <View style={pageStyles.apart}>
      <Text style={[pageStyles.label, myCreditCardItemStyles.storeCreditLabel]}>
        {UIStrings.STORE_CREDIT}
      </Text>
      <Text style={pageStyles.strong}>{rupeesOrZero(data.a_points)}</Text>
    </View>
  </BrandCard>
);

export function CreditHistoryItem({ data }: { data: CreditLogEntry }) {
  const navigation = useNavigation();
  const { colors } = useAppTheme();
  // Without item_count the count is 0 and no extra line appears. The product shown is itself one
  // of the counted items, so a count of 3 gives "+2 More" and a count of 1 gives nothing.
  const { product, item_count = 0 } = data;
  // The || lets an empty orderNo fall back to a_orderid as well. If both are empty the button is
  // left out and the status stands alone in the row.
  const order = data.orderNo || data.a_orderid;
  // The type picks the side and the amount loses its own sign: -50 with a type outside
  // UIStrings.CREDITS is a debit, shown with "-" before 50 at two decimals. An empty type counts
  // as a debit too.
  const { isCredit, label, sign, amount } = signed(data.a_type, data.a_points, 2);
  return (
    <View style={[pageStyles.panel, myCreditHistoryItemStyles.historyItemContainer]}>
      <InfoRow label={UIStrings.DATE} value={getDateDDMMMYYYY(data.a_addeddate)} />
      <InfoRow label={UIStrings.ORDER_ID}>
        <View style={pageStyles.row}>
          {!!order && (
            <TextButton text={order} onPress={() => openOrderScreen(navigation, order)} />
          )}
          <Text style={[pageStyles.hint, pageStyles.grow]}>{data.status}</Text>
        </View>
      </InfoRow>
      <InfoRow label={UIStrings.BRAND} value={getBrandNameById(data.a_shopid)} />
      <InfoRow label={UIStrings.TRANSACTION_DETAIL}>
        <View style={pageStyles.row}>
          <Picture
            source={
              product &&
              getProductImagePath(product.productId, product.media?.ID, product.media?.Extension)
            }
            style={[
              myCreditHistoryItemStyles.productImage,
              { backgroundColor: colors.productImageBackground },
            ]}
          />
          <View style={pageStyles.grow}>
            <Text style={pageStyles.text}>{product?.name}</Text>
            {item_count > 1 && <Text style={pageStyles.hint}>{`+${item_count - 1} More`}</Text>}
          </View>
        </View>
      </InfoRow>
      <InfoRow label={label}>
        <Text
          style={[pageStyles.strong, !isCredit && myCreditHistoryItemStyles.orderAmountNegative]}
        >
          {`${sign} ${UIStrings.INR} ${amount}`}
        </Text>
      </InfoRow>
    </View>
  );
}

const myCreditCardItemStyles = StyleSheet.create({
  // A lone card fills its row.
  creditItemContainer: { flexGrow: 1 },
  storeCreditLabel: { flexShrink: 1, fontSize: 10, lineHeight: 14, color: themeColors.textGray2 },
});

/**
 * The image's height is its width of 48 times PRODUCT_IMAGE_SCALE, so change both numbers together
 * to keep the proportions.
 */
const myCreditHistoryItemStyles = StyleSheet.create({
  historyItemContainer: { gap: 8 },
  productImage: { width: 48, height: 48 * AppConstants.PRODUCT_IMAGE_SCALE, borderRadius: 5 },
  orderAmountNegative: { color: themeColors.textGray2 },
});
