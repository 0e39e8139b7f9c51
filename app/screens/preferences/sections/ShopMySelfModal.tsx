/*
 * Lets the shopper pick a brand from its logo and then goes on to that brand's shop. Whether the
 * modal is visible is up to the caller, which is told of changes through onChangeVisibility.
 */
import { useNavigation } from "@react-navigation/native";
import { Text } from "react-native";
import { BrandLogos } from "../../../components/brands/BrandLogos";
import { ModalView } from "../../../components/overlays/ModalView";
import { preferenceReports } from "../../../components/shopperPage/pageReports";
import { pageStyles } from "../../../components/shopperPage/styles";
import type { BrandKey } from "../../../config/brandKeys";
import { UIStrings } from "../../../config/uiStrings";
import { shopBrand } from "../../../navigation/shopBrand";
import { themeColors } from "../../../theme/palette";

type Props = { visibility: boolean; onChangeVisibility: (visible: boolean) => void };

/** Asks with which brand the shopper goes on. */
export function ShopMySelfModal({ visibility, onChangeVisibility }: Props) {
  const navigation = useNavigation();
  const onBrandClick = (brandKey: BrandKey) => {
    preferenceReports.adobeClick(brandKey);
    // The modal is told to close before shopBrand navigates, so that it does not stay open over
    // the next screen. The order of these calls should be kept.
    onChangeVisibility(false);
    preferenceReports.press("brand select cta");
    shopBrand(navigation, brandKey);
  };
  return (
    <ModalView isCommon title={UIStrings.MYSELF_SHOP} {...{ visibility, onChangeVisibility }}>
      <Text style={[pageStyles.text, { textAlign: "center" }]}>{UIStrings.SELECT_BRAND}</Text>
      <BrandLogos columns={3} color={themeColors.textBlack1} onChoose={onBrandClick} />
    </ModalView>
  );
}
