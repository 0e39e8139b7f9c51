/*
 * Draws what belongs to one order line: the personalisation chosen for it, the offers still open,
 * and the review and points of a delivered item. `offersFor` decides which offers appear, so no
 * rule about returns or reviews is repeated here. Each handler navigates first and then reports
 * the click with the line's products. The rating comes from the caller and is handed on to the
 * review button and the stars, so both work on the same one.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, Text, View } from "react-native";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { hasWholeMonogram } from "../../../components/madeToOrder/wholeMonogram";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import { openExchange, openOrderDetail, openReturn } from "../orderItemActions";
import { adobeClick, EXCHANGE_PAGE, productsOf } from "../reports";
import { OutlinedButton, Section } from "../shared/pieces";
import { type Rating, ReviewButton, StarBlock } from "../shared/Rating";
import { ReturnOffers } from "../shared/ReturnOffers";
import { orderStyles } from "../shared/styles";
import type { OrderListItem } from "../state/orderLine";
import { offersFor } from "../status/offers";
import { checkIsMonogramOrder } from "../status/statusWords";
import { OrderDetailMonogramView } from "./OrderDetailMonogramView";
import { ReturnWindow } from "./StatusCards";

/**
 * Handed to the return and the exchange opener alike, so both are told the same starting screen.
 */
const FROM = ROUTE_NAMES.MY_ORDER_DETAIL;
/** Whether a line tells all that was chosen for it. */
const isPersonalised = (line: OrderListItem) =>
  line.personalisation === UIStrings.CUSTOM_SELECTION
    ? !!(line.ColorName && line.productCollar && line.productFit && line.size)
    : checkIsMonogramOrder(line) && hasWholeMonogram(line);

/**
 * Shared by both components below, so that a rating travels together with its line.
 */
type Rated = { line: OrderListItem; rating: Rating };

/** What a delivered line invites to, and what it has earned. */
export function CompletedActions({ line, rating }: Rated) {
  // The match with the delivered label is exact, so a status in other letter case shows nothing.
  if (line.orderStatus !== UIStrings.DELIVERED) return null;
  // Points of 0 or none hide the coins. The double negation matters, because a bare 0 would be
  // rendered as text outside a Text element, which React Native refuses. With 120 points, the
  // first "x" in the string becomes "120".
  return (
    <View style={orderStyles.row}>
      <ReviewButton rating={rating} />
      {!!line.loyaltyPoints && (
        <View style={[orderStyles.row, styles.coinsContainer]}>
          <Icon name="IC_COINS" size={20} color={themeColors.gr_gold} />
          <Text style={styles.coinsClaim}>
            {UIStrings.REDEEM_POINTS.replace("x", String(line.loyaltyPoints))}
          </Text>
          <Icon name="IC_ABOUT_US" size={16} />
        </View>
      )}
    </View>
  );
}

type Props = Rated & {
  /** The line that was sent in exchange for it. */
  replacement?: OrderListItem;
};

/** What was chosen for the open line, and what can still be done with it: return, exchange, review. */
export function LineOptions({ line, rating, replacement }: Props) {
  const navigation = useNavigation();
  // `wasExchanged` alone doesn't bring up the exchange link. It also needs `replacement`, the line
  // that the link opens.
  const { canReturn, canReview, wasExchanged } = offersFor(line);
  // Ties every click reported from this component to the same page and to the products of the open
  // line, so handlers pass just the name of the link.
  const report = (linkName: string) => adobeClick(linkName, EXCHANGE_PAGE, productsOf(line));
  const openExchangeOrderClick = () => {
    openExchange(navigation, line, FROM);
    report(ADOBE_STRING_CONSTANTS.EXCHANGE_ITEM);
  };
  // Opens the replacement, but reports the products of the line that was exchanged, since `report`
  // is bound to that one.
  const viewExchangeDetailsScreen = (exchangeOrder: OrderListItem) => {
    openOrderDetail(navigation, exchangeOrder);
    report("view exchange");
  };
  // The sections don't exclude one another, and with nothing to offer the fragment stays empty. A
  // custom selection counts as personalised once colour, collar, fit and size are all there, so a
  // half-filled one gets no section.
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
            onExchange={openExchangeOrderClick}
          />
        </Section>
      )}
      {wasExchanged && replacement && (
        <Section>
          <View style={orderStyles.row}>
            <OutlinedButton
              icon="IC_EXCHANGE"
              text={UIStrings.VIEW_EXCHANGE}
              onPress={() => viewExchangeDetailsScreen(replacement)}
            />
          </View>
        </Section>
      )}
      {canReview && (
        <Section>
          <StarBlock rating={rating} />
        </Section>
      )}
    </>
  );
}

/**
 * `flexShrink` lets a long points text wrap instead of pushing the icon after it out of the row.
 */
const styles = StyleSheet.create({
  coinsContainer: { flex: 1, gap: 6 },
  coinsClaim: {
    flexShrink: 1,
    fontFamily: themeFonts.babasNeueRegular,
    fontSize: 14,
    color: themeColors.black,
  },
});
