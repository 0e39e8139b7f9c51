import { ROUTE_NAMES } from "../../../navigation/routes";
import { NavigationService, navigationRef } from "../../../navigation/service";
import { usePDPState } from "../../../store/accessors";
import { usePage } from "../../productPage/page";

/** The `Position` of the chest. */
const CHEST = 4;

/** The one way from the page into the editor. The chosen size goes along. */
export function useOpenEditor() {
  const { pdpData, brandShopId } = usePage();
  const { selectedUserSize } = usePDPState();
  return function openEditor(imagePosition: number | string = CHEST) {
    NavigationService.push(navigationRef, ROUTE_NAMES.MONOGRAM_UI_SCREEN, {
      pdpData,
      imagePosition,
      selectedPdpSize: selectedUserSize.Name,
      shopId: pdpData.ShopID ?? brandShopId,
    });
  };
}
