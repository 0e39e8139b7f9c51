/*
 * Shows the terms of one promo code, fetched for the brand and shop that the route names.
 * `useOwnRequest` holds the state of the request, and `body` turns it into one of four views: an
 * error with a retry, nothing, a notice that there are no terms, or the list. On leaving, the
 * screen calls the route's `setModalVisibility`, if it was given one, to bring the coupons back.
 */
import { useEffect, useEffectEvent } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { errScreen } from "../../components/loading/ErrScreen";
import { ToolbarTitle } from "../../components/toolbar/ToolbarTitle";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { useOwnRequest } from "../../store/requests/useOwnRequest";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { NoSuchPage } from "./HelpPage";
import { fetchCouponTerms } from "./state/couponTerms";
import { helpStyles } from "./styles";

type Props = ScreenProps<typeof ROUTE_NAMES.COUPON_TERMS_AND_CONDITION>;

export function CouponTermsAndConditionScreen({ route }: Props) {
  const { promoCode, brand, shopId = 0, setModalVisibility } = route.params;
  const { answer, status, retry } = useOwnRequest({ promoCode, brand, shopId }, () =>
    fetchCouponTerms(promoCode, brand, shopId),
  );
  // An effect event sees the params of the latest render, which lets the effect below do without
  // dependencies.
  const showCouponsAgain = useEffectEvent(() => setModalVisibility?.(true));
  // Does nothing on mount and only returns a cleanup. It runs when the screen unmounts, so the
  // toolbar's back button needs no handler of its own for this.
  useEffect(() => () => showCouponsAgain(), []);

  // The order matters: a failure is checked first, because a missing answer alone would leave the
  // page blank without a retry.
  function body() {
    if (status === "failed") return errScreen(retry);
    if (!answer) return null;
    // Only the first record is shown. An empty list makes `terms` undefined, which leads to the
    // notice.
    const [terms] = answer;
    if (!terms) return <NoSuchPage text={UIStrings.NO_COUPON_TERMS} />;
    // The items come as one string, parted by "||". " A || B||" becomes ["A", "B", ""], and the
    // filter below drops the empty one. Without any content there is just the heading.
    const items = (terms.tc_content ?? "").split("||").map((item) => item.trim());
    return (
      <ScrollView contentContainerStyle={styles.terms}>
        <Text role="heading" style={[helpStyles.text, helpStyles.link, styles.heading]}>
          {`${UIStrings.TERMS_AND_CONDITIONS_OFFER} - ${terms.tc_title ?? ""}`}
        </Text>
        {items.filter(Boolean).map((item) => (
          <View key={item} style={styles.item}>
            <Text style={[helpStyles.text, styles.line, styles.bullet]}>•</Text>
            <Text style={[helpStyles.text, styles.line, helpStyles.fill]}>{item}</Text>
          </View>
        ))}
      </ScrollView>
    );
  }

  return (
    <View style={styles.screen}>
      <ToolbarTitle title={UIStrings.TERMS_AND_CONDITIONS} showBack />
      {body()}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors.screenBgWhite },
  terms: { padding: 20 },
  heading: { marginBottom: 20, fontFamily: themeFonts.heebo_bold },
  item: { flexDirection: "row", gap: 10, marginHorizontal: 10 },
  line: { lineHeight: 30 },
  bullet: { fontFamily: themeFonts.heebo_bold, fontSize: 20 },
});
