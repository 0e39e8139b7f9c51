import { useNavigation } from "@react-navigation/native";
import { Text, View } from "react-native";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { themeColors } from "../../../theme/palette";
import { OrderDetailMonogramView } from "../../monogram/madeToOrder/OrderDetailMonogramView";
import { hasWholeMonogram } from "../../monogram/madeToOrder/wholeMonogram";
import { openExchange, openOrderDetail, openReturn } from "../orderItemActions";
import { adobeClick, EXCHANGE_PAGE, productsOf } from "../reports";
import { OutlinedButton, Section } from "../shared/pieces";
import { StarBlock, useRating } from "../shared/Rating";
import { ReturnOffers } from "../shared/ReturnOffers";
import { orderStyles } from "../shared/styles";
import type { OrderListItem } from "../state/orderLine";
import { offersFor } from "../status/offers";
import { checkIsMonogramOrder } from "../status/statusWords";
import { ReturnWindow } from "./StatusCards";

const FROM = ROUTE_NAMES.MY_ORDER_DETAIL;
/** So long the shopper may think better of their stars. */
const RATING_DELAY = 1000;

/** Whether a line tells all that was chosen for it. */
const isPersonalised = (line: OrderListItem) =>
  line.personalisation === UIStrings.CUSTOM_SELECTION
    ? !!(line.ColorName && line.productCollar && line.productFit && line.size)
    : checkIsMonogramOrder(line) && hasWholeMonogram(line);

type Props = {
  line: OrderListItem;
  /** The line that was sent in exchange for it. */
  replacement?: OrderListItem;
};

/** What was chosen for the open line, and what can still be done with it: return, exchange, review. */
export function LineOptions({ line, replacement }: Props) {
  const navigation = useNavigation();
  const rating = useRating(line, RATING_DELAY);
  const { canReturn, canReview, wasExchanged } = offersFor(line);
  const report = (linkName: string) => adobeClick(linkName, EXCHANGE_PAGE, productsOf(line));
  const points = line.orderStatus === UIStrings.DELIVERED && line.loyaltyPoints;
  return (
    <>
      {isPersonalised(line) && (
        <Section>
          <OrderDetailMonogramView data={line} type={line.personalisation} />
        </Section>
      )}
      {canReturn && (
        <Section>
          <ReturnWindow line={line} />
          <ReturnOffers
            line={line}
            onReturn={() => openReturn(navigation, line, FROM)}
            onExchange={() => {
              openExchange(navigation, line, FROM);
              report(ADOBE_STRING_CONSTANTS.EXCHANGE_ITEM);
            }}
          />
        </Section>
      )}
      {wasExchanged && replacement && (
        <Section>
          <View style={orderStyles.row}>
            <OutlinedButton
              icon="IC_EXCHANGE"
              text={UIStrings.VIEW_EXCHANGE}
              onPress={() => {
                openOrderDetail(navigation, replacement);
                report("view exchange");
              }}
            />
          </View>
        </Section>
      )}
      {canReview && (
        <Section>
          <StarBlock rating={rating} />
          {!!points && (
            <View style={orderStyles.row}>
              <Icon name="IC_COINS" size={20} color={themeColors.gr_gold} />
              <Text style={orderStyles.small}>
                {UIStrings.REDEEM_POINTS.replace("x", String(points))}
              </Text>
            </View>
          )}
        </Section>
      )}
    </>
  );
}
