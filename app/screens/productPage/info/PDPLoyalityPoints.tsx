import { useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { brandMarks } from "../../../assets/logos/marks";
import { IconButton } from "../../../components/IconButton";
import type { BrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useAppDispatch, useCoreUserState, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import { themeFonts } from "../../../theme/fonts";
import { themeColors } from "../../../theme/palette";
import type { ProductRecord } from "../../../utils/product";
import { productLoyaltyApi } from "../productCalls";
import { commonAnalytics } from "../reports";
import { TooltipModal } from "./TooltipModal";

const { EARN, PTS, PURCHASE, REFER, T_C, MORE_DETAIL } = UIStrings;

/** What the purchase would earn. Nothing shows until that is known. */
function usePoints({ ProductID: productId }: ProductRecord) {
  const dispatch = useAppDispatch();
  const { customerId, cartId } = useCoreUserState();
  const { selectedUserSize, selectedPdpApp: brand = "" } = usePDPState();
  const size = selectedUserSize.Name ?? "";
  const [points, setPoints] = useState(0);
  useEffect(() => {
    let isOutdated = false;
    const question = { customerId, cartId, brand, productId, size };
    dispatch(productLoyaltyApi(question)).then((answer) => {
      if (!isOutdated) setPoints(answer || 0);
    });
    return () => {
      isOutdated = true;
    };
  }, [dispatch, customerId, cartId, brand, productId, size]);
  return points;
}

export function PDPLoyalityPoints({ pdpData }: { pdpData: ProductRecord }) {
  const points = usePoints(pdpData);
  const { selectedPdpApp, selectedPdpBrandConfig } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const [isExplained, setExplained] = useState(false);
  if (points <= 0) return null;

  const Mark = brandMarks[(selectedPdpApp ?? "gr") as BrandKey] ?? brandMarks.gr;
  const explain = () => {
    commonAnalytics(pdpData, "loyalty points cta");
    setExplained(true);
  };
  const openTerms = () => {
    setExplained(false);
    NavigationService.navigate(navigationRef, ROUTE_NAMES.TERMS_AND_CONDITION, {
      type: ROUTE_NAMES.TERMS_AND_CONDITION_MEMBERSHIP,
    });
  };
  return (
    <View style={styles.row}>
      <Mark width={16} height={16} fill={colors.pdpLoyalityLogo} />
      <Text style={pdp_style.pdp.pdpInfoLoyality}>{`${points} ${PTS}`}</Text>
      <IconButton
        icon="IC_ABOUT_US"
        label="About loyalty points"
        size={16}
        area={30}
        color={colors.pdpLoyalityLogo}
        onPress={explain}
      />
      <TooltipModal visibility={isExplained} onChangeVisibility={setExplained}>
        <Text style={styles.text}>
          {`${EARN} `}
          <Text style={styles.bold}>
            {`${selectedPdpBrandConfig.brandTitle?.charAt(0) ?? ""} ${points} ${PTS}`}
          </Text>
          {` ${PURCHASE}`}
        </Text>
        <Text style={styles.text}>
          {`${REFER} `}
          <Text role="link" onPress={openTerms} style={styles.link}>
            {T_C}
          </Text>
          {` ${MORE_DETAIL}`}
        </Text>
      </TooltipModal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
  text: {
    fontFamily: themeFonts.openSansRegular,
    fontSize: 14,
    lineHeight: 21,
    color: themeColors.textBlack3,
  },
  bold: { fontFamily: themeFonts.opensans_bold },
  link: { textDecorationLine: "underline" },
});
