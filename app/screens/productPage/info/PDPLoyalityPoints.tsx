/*
 * Shows the points that buying a product would earn, with a button that explains them in a dialog.
 * The number comes from a dispatched request that is repeated when the customer, cart, brand,
 * product or size changes, and as long as it is 0 the whole row renders nothing. Whether the
 * dialog is open is kept in the row component: the info button sets it, while the dialog itself
 * and its link to the terms clear it.
 */
import { useEffect, useState } from "react";
import { Text, View } from "react-native";
import { brandMarks } from "../../../assets/logos/marks";
import { IconButton } from "../../../components/buttons/IconButton";
import type { BrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { useAppDispatch, useCoreUserState, usePDPState } from "../../../store/accessors";
import { usePdpTheme } from "../../../theme/brandTheme";
import type { ProductRecord } from "../../../utils/catalogue/product";
import { useCommonAnalytics } from "../reports";
import { productLoyaltyApi } from "../state/productCalls";
import { pdpInformationStyles } from "./styles";
import { TooltipModal } from "./TooltipModal";

const { EARN, PTS, PURCHASE, REFER, T_C, MORE_DETAIL } = UIStrings;

/** What the purchase would earn. Nothing shows until that is known. */
function usePoints({ ProductID: productId }: ProductRecord) {
  const dispatch = useAppDispatch();
  const { customerId, cartId } = useCoreUserState();
  const { selectedUserSize, selectedPdpApp: brand = "" } = usePDPState();
  // Without a size name the request still goes out, with an empty string; choosing a size later
  // changes this value and so asks again.
  const size = selectedUserSize.Name ?? "";
  const [points, setPoints] = useState(0);
  useEffect(() => {
    // Each run of the effect owns one flag, which its cleanup raises before the next run. If the
    // shopper goes from size M to L and M's answer arrives last, it is dropped and L's points
    // stay.
    let isOutdated = false;
    const question = { customerId, cartId, brand, productId, size };
    dispatch(productLoyaltyApi(question)).then((answer) => {
      // An empty answer counts as 0 and hides the row. Until an answer comes, the points of the
      // previous question remain on screen.
      if (!isOutdated) setPoints(answer || 0);
    });
    return () => {
      isOutdated = true;
    };
  }, [dispatch, customerId, cartId, brand, productId, size]);
  return points;
}

function LoyaltyLogo() {
  const { selectedPdpApp = "gr" } = usePDPState();
  const { colors } = usePdpTheme();
  const styles = pdpInformationStyles();
  // The default above covers only an undefined brand; this fallback also covers a brand that has
  // no mark in the table.
  const Mark = brandMarks[selectedPdpApp as BrandKey] ?? brandMarks.gr;
  const size = selectedPdpApp === "bn" ? 18 : 20;
  return (
    <Mark
      width={size}
      height={size}
      fill={colors.pdpLoyalityLogo}
      style={selectedPdpApp === "nq" ? styles.logoNq : styles.logoBn}
    />
  );
}

export function PDPLoyalityPoints({ pdpData }: { pdpData: ProductRecord }) {
  const points = usePoints(pdpData);
  const { selectedPdpBrandConfig } = usePDPState();
  const { colors, pdp_style } = usePdpTheme();
  const commonAnalytics = useCommonAnalytics();
  const [isExplained, setExplained] = useState(false);
  const styles = pdpInformationStyles();
  // Stands below all the hooks, because React needs the same hooks in each render and the points
  // go from 0 to a number between two renders.
  if (points <= 0) return null;

  const explain = () => {
    commonAnalytics(pdpData, "loyalty points cta");
    setExplained(true);
  };
  const openTerms = () => {
    // Navigating does not touch this state, so the dialog has to be closed here as well.
    setExplained(false);
    NavigationService.navigate(navigationRef, ROUTE_NAMES.TERMS_AND_CONDITION, {
      type: ROUTE_NAMES.TERMS_AND_CONDITION_MEMBERSHIP,
    });
  };
  return (
    <View style={styles.rowCenter}>
      <LoyaltyLogo />
      <Text style={[pdp_style.pdp.pdpInfoLoyality, styles.pdpInfoLoyality]}>
        {`${points} ${PTS}`}
      </Text>
      <IconButton
        icon="IC_ABOUT_US"
        label="About loyalty points"
        size={16}
        area={30}
        color={colors.pdpLoyalityLogo}
        onPress={explain}
        style={styles.pointInfoIc}
      />
      <TooltipModal visibility={isExplained} onChangeVisibility={setExplained}>
        <Text style={styles.tooltipText}>
          {`${EARN} `}
          <Text style={styles.tooltipTextBold}>
            {`${selectedPdpBrandConfig.brandTitle?.charAt(0) ?? ""} ${points} ${PTS}`}
          </Text>
          {` ${PURCHASE}`}
        </Text>
        <Text style={styles.tooltipText}>
          {`${REFER} `}
          <Text role="link" onPress={openTerms} style={styles.tooltipTextLink}>
            {T_C}
          </Text>
          {` ${MORE_DETAIL}`}
        </Text>
      </TooltipModal>
    </View>
  );
}
