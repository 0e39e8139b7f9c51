/*
 * Draws the card of one order line in the list and turns its presses into navigation and reports.
 * offersFor names the line's action: outside the delivered status a next action becomes one
 * button, which goes to handleCtaBtn, and in other cases the return and exchange offers take that
 * place. A line created by an exchange brings the line it came from, and the card then has two
 * product rows. The line is only read here; the openers and handleCtaBtn do what a press asks for.
 */
import { useNavigation } from "@react-navigation/native";
import { memo } from "react";
import { Text, View } from "react-native";
import { ADOBE_STRING_CONSTANTS } from "../../../analytics/pages/vocabulary";
import { ListButton } from "../../../components/buttons/ListButton";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { themeColors } from "../../../theme/palette";
import { handleCtaBtn, openExchange, openOrderDetail, openReturn } from "../orderItemActions";
import { adobeClick, analyticsPress, LIST_PAGE, productsOf } from "../reports";
import { OrderProductItem } from "../shared/OrderProductItem";
import { Fact, HelpLink, Line, OrderNumberLink, Section } from "../shared/pieces";
import { StarBlock, useRating } from "../shared/Rating";
import { ReturnOffers } from "../shared/ReturnOffers";
import { orderStyles } from "../shared/styles";
import type { OrderListItem } from "../state/orderLine";
import { exchangeSide, offersFor } from "../status/offers";
import { ACTION } from "../status/orderActions";
import { OrderListItemHeader } from "./OrderListItemHeader";

/**
 * Without onOpen a row has no order number of its own. The card omits it for a single product,
 * because the header already links to that order.
 */
type RowProps = { line: OrderListItem; index: number; onOpen?: () => void };

/** A product of a card. Each side of an exchange tells how it stands, and leads to its own order. */
function ProductRow({ line, index, onOpen }: RowProps) {
  // Called for every row, even one that can't be reviewed, since React needs the same hooks at
  // each render. canReview decides only whether the stars show.
  const rating = useRating(line);
  const { wasExchanged, canReview } = offersFor(line);
  const side = exchangeSide(line);
  // Seen only where the row has a side, because the status message in this colour is passed on
  // under that condition.
  const color = wasExchanged ? themeColors.exchangeOrange : themeColors.exchangeGreen;
  return (
    <>
      <OrderProductItem
        productData={line}
        index={index}
        isExchangeProduct={side}
        link={
          onOpen && (
            <OrderNumberLink text={`${UIStrings.ORDER_NO} : ${line.orderNo}`} onPress={onOpen} />
          )
        }
      />
      <Line
        text={side && line.groupbystatusmessage}
        style={[orderStyles.medium, orderStyles.centred, { color }]}
      />
      {canReview && <StarBlock rating={rating} />}
    </>
  );
}

/** The number under which the courier knows what is on its way. */
function CourierNumber({ line, actionId }: { line: OrderListItem; actionId?: number }) {
  const { returnData, shipmentData, shipmentId } = line;
  // A tracked return with its status flag set shows lspReferenceNumber, or the return's
  // trackingNumber if that is empty: "" and "R12" give "R12" under RETURNID. Everything else gets
  // the AWB label, with a value only for a tracked shipment that has a shipmentId.
  const [label, value] =
    actionId === ACTION.TRACK_RETURN && returnData?.returnStatusFlag
      ? [UIStrings.RETURNID, returnData.lspReferenceNumber || returnData.trackingNumber]
      : [
          UIStrings.AWB_ID,
          actionId === ACTION.TRACK_SHIPMENT && shipmentId ? shipmentData?.trackingNumber : "",
        ];
  return <Fact label={label} value={value} style={orderStyles.centred} />;
}

/**
 * memo compares both props by identity, so a changed line has to arrive as a new object; one
 * altered in place would leave the card as it was.
 */
type Props = { data: OrderListItem; index: number };

/** The card of one line in the list of orders. */
export const MyOrderItem = memo(function MyOrderItem({ data: line, index }: Props) {
  const navigation = useNavigation();
  const { action } = offersFor(line);
  // This one value decides on the second row and on the order links of both rows. Parent details
  // count only while exchangeCreated is set.
  const parent = line.exchangeCreated ? line.exchangeparentorderinfo : undefined;
  // A delivered line gets the return offers even if it has a next action. Keep this a const:
  // TypeScript narrows action through it, which lets the button read action without a check.
  const hasButton =
    !!action?.nextAvailableAction && line.groupByOrderStatus !== UIStrings.DELIVERED;
  const report = (clickName: string, linkName: string) => {
    analyticsPress(clickName, line);
    adobeClick(linkName, LIST_PAGE, productsOf(line, index));
  };
  // Used by the header's order number alone. The links in the rows and the help link open the
  // order without this report.
  const open = () => {
    openOrderDetail(navigation, line);
    report("order number click", "order id click");
  };
  return (
    <View role="listitem" style={orderStyles.raised}>
      <OrderListItemHeader line={line} onOpen={open} />
      <Section>
        <ProductRow
          line={line}
          index={index}
          onOpen={parent && (() => openOrderDetail(navigation, line))}
        />
        {parent && (
          <>
            <View style={orderStyles.rule} />
            <ProductRow
              line={parent}
              index={index}
              onOpen={() => openOrderDetail(navigation, parent, { exchangeProductDetails: line })}
            />
          </>
        )}
        {hasButton ? (
          <ListButton
            buttonText={action.nextAvailableAction}
            onPress={() => handleCtaBtn(navigation, line, index)}
          />
        ) : (
          <ReturnOffers
            isOnCard
            line={line}
            onReturn={() => {
              // The route goes along as fromScreen. The delivered card on the detail screen passes
              // MY_ORDER_DETAIL in its place.
              openReturn(navigation, line, ROUTE_NAMES.MY_ORDER);
              report("return order cta", "return order");
            }}
            onExchange={() => {
              // Unlike a return, an exchange is told to adobeClick only.
              openExchange(navigation, line, ROUTE_NAMES.MY_ORDER_EXCHANGE_SUCCESS);
              adobeClick(ADOBE_STRING_CONSTANTS.EXCHANGE_ITEM, LIST_PAGE, productsOf(line));
            }}
          />
        )}
        <Line
          text={line.status === UIStrings.REASON_TYPE_CANCEL && UIStrings.ITEM_OUT_OF_STOCK}
          style={[orderStyles.small, orderStyles.centred]}
        />
        {line.status === UIStrings.COMPLETE && (
          <View style={[orderStyles.row, { alignSelf: "center" }]}>
            <Icon name="IC_COINS" size={20} color={themeColors.textOrange} />
            <Text style={[orderStyles.text, orderStyles.orange]}>{UIStrings.CLAIM_POINTS}</Text>
          </View>
        )}
        <CourierNumber line={line} actionId={action?.id} />
      </Section>
      <HelpLink onPress={() => openOrderDetail(navigation, line, { openReportItem: true })} />
    </View>
  );
});
