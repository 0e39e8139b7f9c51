/*
 * Shows one order line with its status, tracking, actions, address, payment and price, then the
 * other lines of the order. `useOrderDetail` loads the data, and the screen chooses between an
 * error, the detail and an empty message. `Detail` owns what the shopper can change: the rating,
 * shared by two groups of actions, and the help area, which opens on request or from the route.
 * Leaving the screen clears the loaded order from the store.
 */
import { useEffect, useRef, useState } from "react";
import { type ScrollView, View } from "react-native";
import { PERFORM_PAGE_NAME } from "../../analytics/performance";
import { usePageTrace } from "../../cms/page/usePageReports";
import { errScreen } from "../../components/loading/ErrScreen";
import { Boundary } from "../../components/loading/lazyWidget";
import { ToolbarTitle } from "../../components/toolbar/ToolbarTitle";
import { UIStrings } from "../../config/uiStrings";
import { openContactScreen } from "../../navigation/openers";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useAppDispatch, useOrderState } from "../../store/accessors";
import { ContactUsWhatsappMobile } from "./detail/ContactUsWhatsappMobile";
import { OtherLines, ShipmentNumbers } from "./detail/facts";
import { CompletedActions, LineOptions } from "./detail/LineOptions";
import { MonogramMarks } from "./detail/MonogramPolicy";
import { OrderReportItem } from "./detail/OrderReportItem";
import { OrderListDetailHeader, OrderTracking } from "./detail/OrderTracking";
import { OrderYouMayLike } from "./detail/OrderYouMayLike";
import { OrderStatusPaymentHeader } from "./detail/StatusCards";
import { adobeClick, analyticsPress, DETAIL_PAGE, reportDetailView } from "./reports";
import { FormScroll } from "./shared/FormScroll";
import { MyOrderEmpty } from "./shared/MyOrderEmpty";
import { OrderDetailAddress } from "./shared/OrderDetailAddress";
import { OrderProductItem } from "./shared/OrderProductItem";
import { OrderDetailPriceBreakDown } from "./shared/PriceBreakDown";
import { HelpLink, Line, NeedHelp, Section } from "./shared/pieces";
import { useRating } from "./shared/Rating";
import { orderStyles } from "./shared/styles";
import { useOrderDetail } from "./shared/useOrderDetail";
import type { OrderDetailData } from "./state/detailData";
import { type OrderListItem, readLine } from "./state/orderLine";
import { resetOrderDetail } from "./state/orderSlices";
import { exchangeSide } from "./status/offers";
import { checkIsMonogramOrder } from "./status/statusWords";

/** How long the shopper can change their stars before they are saved. */
const RATING_DELAY = 1000;

type Props = ScreenProps<typeof ROUTE_NAMES.MY_ORDER_DETAIL>;

/**
 * Sends the press to both analytics channels; only the first is told which line it concerns.
 */
function report(linkName: string, line?: OrderListItem) {
  analyticsPress(`${linkName} cta`, line);
  adobeClick(linkName, DETAIL_PAGE);
}

/** The line that was sent in exchange for this one: the opener may know it, or the list beneath. */
function useReplacement({ orderItemId }: OrderListItem, given: unknown) {
  const { orderList } = useOrderState();
  return [readLine(given), ...orderList].find(
    (other) => other?.exchangeparentorderinfo?.orderItemId === orderItemId,
  );
}

function Detail({
  line,
  order,
  navigation,
  route,
}: Props & { line: OrderListItem; order: OrderDetailData }) {
  const scroll = useRef<ScrollView>(null);
  // The route sets only the starting state; a later change of this param has no effect while the
  // component stays mounted.
  const [isReporting, setReporting] = useState(route.params.fetchData.openReportItem);
  /** The help area comes into view once each time that it opens. */
  const isSought = useRef(true);
  const replacement = useReplacement(line, route.params.exchangeProductDetails);
  // Made once here and handed to both `CompletedActions` and `LineOptions`, so that they work on
  // the same rating.
  const rating = useRating(line, RATING_DELAY);
  const address = order.addressAndDeliveryDate;
  return (
    <FormScroll ref={scroll}>
      <NeedHelp
        onPress={() => {
          openContactScreen(navigation);
          report("need help", line);
        }}
      />
      <OrderStatusPaymentHeader line={line} />
      <View style={orderStyles.raised}>
        <OrderListDetailHeader line={line} />
        <Section>
          <OrderProductItem productData={line} isExchangeProduct={exchangeSide(line)} />
          {checkIsMonogramOrder(line) && <MonogramMarks />}
          <CompletedActions line={line} rating={rating} />
        </Section>
        <OrderTracking line={line} address={address} />
        <LineOptions line={line} rating={rating} replacement={replacement} />
        <HelpLink
          onPress={() => {
            // Set on closing too, which does no harm: with the area gone there is no layout event,
            // and the flag waits for the next opening.
            isSought.current = true;
            setReporting(!isReporting);
          }}
        />
        <ShipmentNumbers line={line} />
      </View>
      {isReporting && (
        <View
          style={[orderStyles.raised, orderStyles.section]}
          onLayout={({ nativeEvent }) => {
            // Layout events come again whenever the area changes size, for instance as its form
            // grows. The flag lets only the first one scroll, so the page doesn't jump while the
            // shopper types. An area at 900 scrolls to 840, which leaves 60 of what lies above in
            // view.
            if (isSought.current) scroll.current?.scrollTo({ y: nativeEvent.layout.y - 60 });
            isSought.current = false;
          }}
        >
          <ContactUsWhatsappMobile />
          <Line
            text={UIStrings.OR_RAISE_AN_ISSUE}
            style={[orderStyles.bold, orderStyles.centred]}
          />
          <OrderReportItem line={line} setReportVisible={setReporting} />
        </View>
      )}
      <View style={orderStyles.raised}>
        {address && (
          <Section title={UIStrings.DELIVER_TO}>
            <OrderDetailAddress address={address} />
          </Section>
        )}
        {!!line.paymentMode && (
          <Section title={UIStrings.PAYMENT_METHOD}>
            <Line text={line.paymentMode} style={orderStyles.bold} />
          </Section>
        )}
        <Section title={UIStrings.PRICE_DETAILS}>
          <OrderDetailPriceBreakDown priceBreakUp={line} />
        </Section>
      </View>
      <OtherLines
        title={UIStrings.ITEMS_IN_SHIPPMENT}
        lines={order.selectedOrder.itemsInSameShipment}
        order={order}
      />
      <OtherLines
        title={UIStrings.OTHER_ITEMS_IN_ORDER}
        lines={Object.values(order.otherItemsInSameOrder).flat()}
        order={order}
      />
      <Boundary name="OrderYouMayLike">
        <OrderYouMayLike />
      </Boundary>
    </FormScroll>
  );
}

/** One line of an order, with all there is to know about it and its order. */
export function MyOrderDetailScreen(props: Props) {
  const dispatch = useAppDispatch();
  const { fetchData, orderEanNumber } = props.route.params;
  const { line, orderDetailData, outcome, isMissing, errorMessage, retry } = useOrderDetail(
    fetchData,
    orderEanNumber,
  );
  useEffect(() => {
    reportDetailView();
    // Without this reset, the next detail screen could start out with the order of this one.
    return () => void dispatch(resetOrderDetail());
  }, [dispatch]);
  // The first argument is the page name while the line is awaited, and false once it has arrived
  // or is known to be missing.
  usePageTrace(!line && !isMissing && DETAIL_PAGE, PERFORM_PAGE_NAME.ORDER_DETAIL_PAGE);

  function body() {
    // A failure shows the retry screen in any case, a refusal only if a line is known. A refusal
    // without a line falls through to the empty message, which can then carry `errorMessage`.
    if (outcome === "failed" || (line && outcome === "refused")) return errScreen(retry);
    if (line && orderDetailData) {
      // The key remounts `Detail` for a different line, so the open help area, scroll flag and
      // rating of one line don't carry over to another.
      return <Detail key={line.orderItemId} line={line} order={orderDetailData} {...props} />;
    }
    // While loading, `isMissing` is false and nothing is drawn. An empty `errorMessage` also gives
    // way to the default text.
    return isMissing && <MyOrderEmpty message={errorMessage || UIStrings.ORDER_ITEM_NOT_FOUND} />;
  }
  return (
    <View style={orderStyles.container}>
      <ToolbarTitle
        title={UIStrings.ORDER_DETAIL}
        showBack
        analyticsPress={() => report("back", line)}
      />
      {body()}
    </View>
  );
}
