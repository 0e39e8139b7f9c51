/*
 * Shows the confirmation of a placed order: thanks, survey, alteration stores, address and a
 * summary of what was paid. Everything comes from the results in the route's parameters; the
 * session is consulted only to see whether the buyer is still the one signed in, and the order's
 * details vanish when it isn't. The header, the lower button and the back button share one handler
 * that opens the modal for going on shopping. A short animation lies over the page at first and
 * removes itself.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { animationSources } from "../../assets/animations/registry";
import { ContinueShoppingModal } from "../../components/brands/ContinueShoppingModal";
import { Touch } from "../../components/buttons/Touch";
import { Animation } from "../../components/media/Animation";
import { Icon } from "../../components/media/Icon";
import { UIStrings } from "../../config/uiStrings";
import { openMyOrderScreen, openOrderScreen } from "../../navigation/openers";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useBackButton } from "../../navigation/useBackButton";
import { useCoreUserState } from "../../store/accessors";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { rupeesOrDash } from "../../utils/catalogue/prices";
import { openWebPage } from "../../utils/device/contact";
import { AddressLines } from "../checkout/address/AddressParts";
import { Button, Heading } from "../payment/parts";
import type { OrderConfirmation } from "../payment/state/mainCalls";
import { paymentStyles as look } from "../payment/styles";
import { AlterationScreen } from "./AlterationScreen";
import { useOrderClosing } from "./useOrderClosing";

/**
 * Milliseconds for which the animation stays mounted.
 */
const CELEBRATION = 1200;
const SCORES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** A browser blocks a page that a press opens only later. */
const SURVEY_AFTER = process.env.EXPO_OS === "web" ? 0 : 1000;

/**
 * The score is appended with an ampersand, so the survey's address must already carry a query: one
 * that ends in "?a=1" becomes "?a=1&Q_NPS=9" for a press on 9.
 */
function openSurvey(surveyurl: string, score: number) {
  const open = () => openWebPage(`${surveyurl}&Q_NPS=${score}`);
  // With no delay the page opens inside the press handler itself. Even a timer of 0 would run
  // after it, which is what a browser may block.
  if (SURVEY_AFTER) setTimeout(open, SURVEY_AFTER);
  else open();
}

const Survey = ({ link }: { link: string }) => (
  <View style={[look.block, styles.centred, { backgroundColor: themeColors.linen }]}>
    <Text style={look.heading}>{UIStrings.HURRY}</Text>
    <Text style={[look.body, styles.centredText]}>{UIStrings.QUESTION_ORDER}</Text>
    <View style={styles.scores}>
      {SCORES.map((score) => (
        <Touch
          key={score}
          role="link"
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={() => openSurvey(link, score)}
          style={styles.score}
        >
          <Text style={look.title}>{score}</Text>
        </Touch>
      ))}
    </View>
  </View>
);

/** Unknown as soon as one of them is. */
function sum(amounts: readonly (number | undefined)[] = []) {
  // A missing amount becomes NaN, and NaN survives every further addition, so 100 and undefined
  // give undefined instead of a misleading 100. An empty or missing list gives 0.
  const total = amounts.reduce<number>((all, amount) => all + (amount ?? Number.NaN), 0);
  return Number.isNaN(total) ? undefined : total;
}

/**
 * The total differs from other lines by a rule above it, stronger text and a test id on the
 * amount.
 */
const Line = ({ label, amount, isTotal }: { label: string; amount: string; isTotal?: boolean }) => (
  <View style={[look.ends, isTotal && [look.rule, styles.total]]}>
    <Text style={isTotal ? look.strong : look.body}>{label}</Text>
    <Text testID={isTotal ? "paid" : undefined} style={isTotal ? look.strong : look.body}>
      {amount}
    </Text>
  </View>
);

/**
 * Turns the order into rows: bag total, discounts, redemptions and the net amount. Rows for
 * discounts and redemptions appear only where there is something to tell.
 */
function Summary({ order, userOrderDetails: lines }: OrderConfirmation) {
  // An order without discounts passes undefined to sum and so counts as 0. Where discounts exist,
  // the list of the asked kind must exist too.
  const taken = (kind: "coupons" | "credits" | "loyalty" | "egv") =>
    sum(order.discounts?.[kind].map(({ value_tax_incl }) => value_tax_incl));
  const { INR, INR_NEGATIVE } = UIStrings;
  // Both 0 and unknown amounts are left out, so the length of the result tells whether a group has
  // any rows. Labels serve as keys and must differ within a group. Coupons of 50 and 25, for
  // instance, become one row of 75 with the negative sign.
  const given = (sign: string, amounts: [label: string, amount?: number][]) =>
    amounts.flatMap(([label, amount]) =>
      amount ? <Line key={label} label={`${label}:`} amount={rupeesOrDash(amount, sign)} /> : [],
    );
  const discounts = given(INR_NEGATIVE, [
    [
      UIStrings.PRODUCT_DISCOUNTS,
      sum(lines.map(({ totalProductDiscount }) => totalProductDiscount)),
    ],
    [UIStrings.COUPON_DISCOUNTS, taken("coupons")],
  ]);
  const redemptions = given(INR, [
    [UIStrings.CREDITS, taken("credits")],
    [UIStrings.LOYALITY_POINT, taken("loyalty")],
    [UIStrings.EGV, taken("egv")],
  ]);
  // Uses the original prices, before discounts: two pieces at 500 and one at 300 make 1300. A line
  // without a price or quantity makes the whole total unknown, while a price of 0 simply adds 0.
  const bagTotal = sum(
    lines.map(
      ({ originalPrice, productQuantity }) =>
        originalPrice && productQuantity && originalPrice * productQuantity,
    ),
  );

  // The net amount is the one the order states. It isn't worked out from the rows above, so a row
  // left out as unknown doesn't change it.
  return (
    <View style={[look.block, styles.card]}>
      <Heading icon="IC_ORDERS" title={UIStrings.ORDER_SUMMARY} />
      <Line label={UIStrings.BAG_TOTAL} amount={rupeesOrDash(bagTotal)} />
      {discounts}
      {redemptions.length > 0 && <View style={look.rule} />}
      {redemptions}
      <Line isTotal label={UIStrings.NET_PAID} amount={rupeesOrDash(order.total_paid)} />
    </View>
  );
}

/** The placed order. */
export function Thankyou({ navigation, route }: ScreenProps<typeof ROUTE_NAMES.THANKS>) {
  const { results } = route.params.data;
  const { order, address, surveyurl } = results;
  // An empty order number falls back as well as a missing one: with id_order 812 the shopper reads
  // MQ812. The same value opens the order's screen.
  const orderNumber = order.orderNo || `MQ${order.id_order}`;
  const { top, bottom } = useSafeAreaInsets();
  const { customerId } = useCoreUserState();
  // The session may end here, and the order is nobody else's to see.
  const [buyer] = useState(customerId);
  // The buyer is the customer at the first render and has no setter, so a later change of session
  // can't replace it. When the ids differ, number, survey, stores, address and summary disappear,
  // while the thanks and the buttons stay.
  const isBuyer = customerId === buyer;
  const [modalVisible, setModalVisible] = useState(false);
  const [isCelebrating, setCelebrating] = useState(true);
  const continueShopping = () => setModalVisible(true);
  useOrderClosing(results);
  // Going back opens the same modal as the two on-screen controls, so it needs no separate
  // handling.
  useBackButton(true, continueShopping);

  // Starts once, on mounting. The cleanup stops the timer if the screen goes before 1.2 s are
  // over, so it can't set state afterwards.
  useEffect(() => {
    const timer = setTimeout(() => setCelebrating(false), CELEBRATION);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Touch onPress={continueShopping} style={[look.row, styles.header]}>
        <Icon name="IC_BACK" />
        <Text style={look.title}>{UIStrings.CONTINUE_SHOPPING}</Text>
      </Touch>
      <ScrollView style={styles.body} contentContainerStyle={{ gap: 8, paddingBottom: bottom }}>
        <View style={[look.block, styles.centred, styles.thanks]}>
          <View style={styles.seal}>
            <Icon name="IC_TICK" size={36} color={themeColors.textOrange} />
          </View>
          <Text role="heading" style={styles.title}>
            {UIStrings.THANK_YOU_FOR_ORDER}
          </Text>
          {isBuyer && (
            <Touch
              role="link"
              hitSlop={12}
              onPress={() => openOrderScreen(navigation, orderNumber, UIStrings.THANKS)}
            >
              <Text style={look.body}>
                {`${UIStrings.ORDERS_NO}: `}
                <Text style={[look.strong, { color: themeColors.textOrange }]}>{orderNumber}</Text>
              </Text>
            </Touch>
          )}
          <Text style={[look.note, styles.centredText]}>{UIStrings.ORDER_INPROGRESS}</Text>
        </View>
        {isBuyer && !!surveyurl && <Survey link={surveyurl} />}
        {isBuyer && <AlterationScreen results={results} />}
        {isBuyer && address && (
          <View style={[look.block, styles.card]}>
            <Heading icon="IC_PIN" title={UIStrings.SHIPPING_ADDRESS} />
            <View style={look.row}>
              <AddressLines address={address} />
            </View>
          </View>
        )}
        {isBuyer && <Summary {...results} />}
        <View style={look.block}>
          <Button
            isOutlined
            label={UIStrings.VIEW_MY_ORDER}
            onPress={() => openMyOrderScreen(navigation)}
            style={styles.button}
            labelStyle={styles.buttonLabel}
          />
          <Button
            label={UIStrings.CONTINUE_SHOPPING}
            onPress={continueShopping}
            style={styles.button}
            labelStyle={styles.buttonLabel}
          />
        </View>
      </ScrollView>
      {isCelebrating && (
        <View style={styles.congratsAnimation}>
          <Animation source={animationSources.congrats} loop={false} style={styles.confetti} />
        </View>
      )}
      <ContinueShoppingModal modalVisible={modalVisible} setModalVisible={setModalVisible} />
    </View>
  );
}

/**
 * The const assertion keeps the literal types; as plain strings these values wouldn't fit the
 * style types where they are spread.
 */
const CENTRED = { alignItems: "center", justifyContent: "center" } as const;

/**
 * Radii of half the width make circles of the seal (68 and 34) and the scores (30 and 15). Eleven
 * scores with ten gaps of 3 need 360 across; on less they shrink, and the aspect ratio makes their
 * height follow. The animation ignores pointer events, so what lies beneath it can be pressed
 * while it plays.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themeColors.white },
  header: {
    minHeight: 48,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: themeColors.faintGray,
  },
  body: { backgroundColor: themeColors.screenBgGray },
  centred: { alignItems: "center" },
  centredText: { textAlign: "center" },
  thanks: { gap: 8, paddingVertical: 28 },
  seal: {
    ...CENTRED,
    width: 68,
    height: 68,
    marginBottom: 6,
    borderWidth: 2,
    borderColor: themeColors.textOrange,
    borderRadius: 34,
  },
  title: { ...look.strong, fontSize: 22 },
  scores: { flexDirection: "row", justifyContent: "space-between", alignSelf: "stretch", gap: 3 },
  score: {
    ...CENTRED,
    flexShrink: 1,
    width: 30,
    aspectRatio: 1,
    borderRadius: 15,
    backgroundColor: themeColors.white,
  },
  card: { marginHorizontal: 16, borderRadius: 15, boxShadow: "0px 1px 6px rgba(0, 0, 0, 0.15)" },
  button: { borderRadius: 10 },
  buttonLabel: { fontFamily: themeFonts.heebo_bold, fontSize: 16 },
  total: { paddingTop: 12 },
  congratsAnimation: { position: "absolute", top: 70, alignSelf: "center", pointerEvents: "none" },
  confetti: { width: 350, height: 350 },
});
