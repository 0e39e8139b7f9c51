/*
 * Leads from a list of ordered lines to a query about one of them. `OrderChoice` keeps which line
 * is chosen and whether the shopper is writing, and shows either the list or `OrderDetail`. The
 * text and picture live in `query`, owned further up, so they outlast a step back to the list.
 * `OrderDetail` builds the case from the line and sends it, for a guest together with the numbers
 * that the order was found by.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { CTContactUs, CTNeedHelp } from "../../../analytics/crm/account";
import { ListButton } from "../../../components/buttons/ListButton";
import { Touch } from "../../../components/buttons/Touch";
import { Icon } from "../../../components/media/Icon";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService } from "../../../navigation/service";
import { useAppDispatch, useBrandState, useCoreUserState } from "../../../store/accessors";
import { showLoginModal } from "../../../store/signIn/loginSlice";
import { themeColors } from "../../../theme/palette";
import { orderStyles } from "../../orders/shared/styles";
import type { OrderListItem } from "../../orders/state/orderLine";
import { caseOf } from "../state/cases";
import type { GuestOrder } from "../state/contactUsCalls";
import { OrderItem } from "./OrderItem";
import { formStyles, QueryForm, SHORTEST_QUERY } from "./QueryForm";
import type { Query } from "./useQuery";

/** How many rows show until the shopper asks for all. */
const FEW = 3;

/**
 * The props left after `text` go to `Touch`, so a disabled link takes no presses.
 */
const TextLink = ({
  text,
  ...touch
}: {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}) => (
  <Touch {...touch} style={formStyles.link}>
    <Text style={[orderStyles.heading, orderStyles.underlined]}>{text}</Text>
  </Touch>
);

type Props = {
  query: Query;
  /** What a guest has found the order by. */
  guest?: GuestOrder;
};

function OrderDetail({ line, query, guest }: Props & { line: OrderListItem }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { userDetail } = useCoreUserState();
  const { selectedApp } = useBrandState();
  const [queryError, setQueryError] = useState("");
  const { reason, queryText } = query;

  // Handed to `query.send` as a function. It notes or clears the mistake on each call, and
  // undefined means that there is nothing to send.
  const checkedCase = () => {
    // The trim catches a text made only of spaces, which could otherwise be long enough. "help"
    // has four characters and is refused, "where" has five and passes.
    const isSaid = !!queryText.trim() && queryText.length >= SHORTEST_QUERY;
    setQueryError(isSaid ? "" : UIStrings.MSG_ADD_QUERY_DETAIL);
    // `guest` is undefined for a customer, and spreading it adds nothing. For a guest it adds
    // `orderId` and `mobile`, which win over fields of the same name from `caseOf`.
    return isSaid ? { ...caseOf(reason, queryText, line), ...guest } : undefined;
  };
  // Tells the analytics about the query, with the line's shop and order. It is passed to
  // `query.send` beside the case and not called here, so a press on the button alone reports
  // nothing.
  const report = () => {
    CTNeedHelp({ order: true }, selectedApp, line.id_shop);
    CTContactUs(userDetail, String(line.OrderId), queryText, selectedApp, line.id_shop);
  };
  // A guest is not signed in, so the button asks for the login instead of opening the order list.
  const viewOrders = () =>
    guest
      ? dispatch(showLoginModal())
      : NavigationService.navigate(navigation, ROUTE_NAMES.MY_ORDER);

  return (
    <>
      <View style={styles.ground}>
        <OrderItem line={line} />
        <ListButton
          buttonText={UIStrings.VIEW_MY_ORDER}
          containerStyle={[formStyles.button, styles.viewMyOrder]}
          onPress={viewOrders}
        />
      </View>
      <Text style={[orderStyles.text, styles.ground, styles.essay]}>
        {UIStrings.CURRENT_STATUS_FOR}
        {line.orderStatus}
        {UIStrings.IF_YOU_WRITE_FURTHER}
      </Text>
      <View style={[formStyles.form, styles.ground, styles.detailContainer]}>
        <QueryForm
          query={query}
          queryError={queryError}
          onSubmit={() => query.send(checkedCase, report)}
        />
      </View>
    </>
  );
}

/** The shopper picks the piece that the query is about, and then writes it. */
export function OrderChoice({ lines, query, guest }: Props & { lines: OrderListItem[] }) {
  const [showsAll, setShowsAll] = useState(false);
  const [chosen, setChosen] = useState<OrderListItem>();
  // Kept apart from `chosen`, so that Back leaves the list knowing which line was being written
  // about.
  const [isWriting, setWriting] = useState(false);
  const onItemSelected = (line: OrderListItem) => {
    // Going back and picking the same line again keeps the query; picking another one starts it
    // anew. The lines are compared as objects, not by their ids, and this must run before `chosen`
    // is replaced.
    if (chosen && line !== chosen) query.startAnew();
    setChosen(line);
    setWriting(true);
  };

  if (chosen && isWriting) {
    return (
      <>
        <TextLink
          text={UIStrings.BACK}
          disabled={query.isLocked}
          onPress={() => setWriting(false)}
        />
        <OrderDetail line={chosen} query={query} guest={guest} />
      </>
    );
  }
  // With three lines all of them show and there is no link. With five, the first three show, and
  // the link switches between three and five.
  return (
    <>
      <Text style={orderStyles.heading}>{UIStrings.SELECT_PRODUCT}</Text>
      <View style={styles.ground}>
        {(showsAll ? lines : lines.slice(0, FEW)).map((line, at) => (
          <Touch
            key={line.uniqueId ?? line.orderItemId}
            onPress={() => onItemSelected(line)}
            style={at > 0 && styles.next}
          >
            <OrderItem line={line}>
              <Icon name="IC_NEXT_LARGE" size={18} />
            </OrderItem>
          </Touch>
        ))}
      </View>
      {lines.length > FEW && (
        <TextLink
          text={showsAll ? UIStrings.VIEW_LESS_ORDERS : UIStrings.VIEW_MORE_ORDERS}
          onPress={() => setShowsAll(!showsAll)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  ground: { borderRadius: 5, backgroundColor: themeColors.screenBgGray },
  next: { borderTopWidth: 1, borderTopColor: themeColors.lightGray2 },
  viewMyOrder: { marginHorizontal: 10, marginBottom: 10 },
  essay: { padding: 10, fontSize: 16, lineHeight: 24 },
  detailContainer: { padding: 15, paddingBottom: 40 },
});
