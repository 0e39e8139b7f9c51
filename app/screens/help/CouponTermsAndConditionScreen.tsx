import { useCallback, useEffect, useEffectEvent } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { errScreen } from "../../components/loading/ErrScreen";
import { ToolbarTitle } from "../../components/toolbar/ToolbarTitle";
import { UIStrings } from "../../config/uiStrings";
import type { ROUTE_NAMES } from "../../navigation/routes";
import type { ScreenProps } from "../../navigation/service";
import { themeFonts } from "../../theme/fonts";
import { themeColors } from "../../theme/palette";
import { NoSuchPage } from "./HelpPage";
import { fetchCouponTerms } from "./state/couponTerms";
import { useAnswer } from "./state/useAnswer";
import { helpStyles } from "./styles";

type Props = ScreenProps<typeof ROUTE_NAMES.COUPON_TERMS_AND_CONDITION>;

export function CouponTermsAndConditionScreen({ route }: Props) {
  const { promoCode, brand, shopId = 0, setModalVisibility } = route.params;
  const { value, hasFailed, retry } = useAnswer(
    useCallback(() => fetchCouponTerms(promoCode, brand, shopId), [promoCode, brand, shopId]),
  );
  const showCouponsAgain = useEffectEvent(() => setModalVisibility?.(true));
  useEffect(() => () => showCouponsAgain(), []);

  function body() {
    if (hasFailed) return errScreen(retry);
    if (!value) return null;
    const [terms] = value;
    if (!terms) return <NoSuchPage text={UIStrings.NO_COUPON_TERMS} />;
    const items = (terms.tc_content ?? "").split("||").map((item) => item.trim());
    return (
      <ScrollView contentContainerStyle={styles.terms}>
        <Text role="heading" style={[helpStyles.text, helpStyles.link, styles.heading]}>
          {`${UIStrings.TERMS_AND_CONDITIONS_OFFER} - ${terms.tc_title ?? ""}`}
        </Text>
        {items.filter(Boolean).map((item) => (
          <View key={item} style={styles.item}>
            <Text style={[helpStyles.text, styles.bullet]}>•</Text>
            <Text style={[helpStyles.text, helpStyles.fill]}>{item}</Text>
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
  terms: { gap: 10, padding: 20 },
  heading: { marginBottom: 10, fontFamily: themeFonts.heebo_bold },
  item: { flexDirection: "row", gap: 10, marginHorizontal: 10 },
  bullet: { fontFamily: themeFonts.heebo_bold, fontSize: 20 },
});
