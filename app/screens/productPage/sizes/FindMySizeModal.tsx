/*
 * Shows the size service's page for the product in the store and acts on what comes back from it.
 * The query is built from the product, the shopper and the brand's key; links out of the page and
 * its answers return through two callbacks. The caller owns the visibility, while advice on a size
 * goes into the store.
 */
import { MAKER_DOMAIN } from "../../../config/hosts";
import { handleDeepLinking } from "../../../navigation/deepLinks";
import { openPDPScreen } from "../../../navigation/openers";
import { navigationRef } from "../../../navigation/service";
import {
  useAppDispatch,
  useConfigState,
  useCoreState,
  useCoreUserState,
  usePDPState,
} from "../../../store/accessors";
import { shopOf } from "../../../utils/catalogue/product";
import { toUrl } from "../../../utils/text/links";
import { setPrimeAiPdpSize } from "../state/adviceCalls";
import { adviceKey } from "../state/productCalls";
import { SizeServiceModal } from "./SizeServiceModal";

const PAGE = "CUSTOMERS/Dorvane_mallora/mobilewidget/size_recommendation_native.php";

/** Pages of the shop itself open in the app. */
function isOwnPage(address: string) {
  const { protocol, hostname } = toUrl(address) ?? {};
  // The dot put before both sides lets the domain itself and its subdomains match, but not a host
  // that merely ends in the same letters. Text that yields no URL has no protocol and fails here.
  return protocol === "https:" && `.${hostname}`.endsWith(`.${MAKER_DOMAIN}`);
}

type Props = { visibility: boolean; onChangeVisibility: (visible: boolean) => void };

/** Advice for the product on show. */
export function FindMySizeModal({ visibility, onChangeVisibility }: Props) {
  const dispatch = useAppDispatch();
  const { AppConfig } = useConfigState();
  const { deviceId } = useCoreState();
  const { customerId } = useCoreUserState();
  const { pdpData, productSize, selectedPdpBrandConfig, selectedPdpStoreId } = usePDPState();
  const primeAiKey = adviceKey(pdpData, selectedPdpBrandConfig.primeAi_key);
  // Stands below the hooks, so that their order stays the same whether or not there is something
  // to ask.
  if (!pdpData.ProductID || !primeAiKey || !AppConfig?.PrimeAiUrl) return null;
  return (
    <SizeServiceModal
      visibility={visibility}
      onChangeVisibility={onChangeVisibility}
      path={PAGE}
      query={{
        productid: pdpData.ProductID,
        customerid: customerId || deviceId,
        lang: "EN",
        brand: primeAiKey,
      }}
      onLeave={(address) => {
        if (!isOwnPage(address)) return;
        // Closed first, so that the modal doesn't stay over the screen the link opens.
        onChangeVisibility(false);
        handleDeepLinking(address);
      }}
      onAnswer={({ productId, size }) => {
        if (productId) {
          // A shop of 0 counts as none and gives way to the selected store, then to 0.
          openPDPScreen(navigationRef, productId, shopOf(pdpData) || (selectedPdpStoreId ?? 0));
        } else if (size) {
          const advice = { productSizeList: productSize, findSize: size, pdpData };
          dispatch(setPrimeAiPdpSize({ ...advice, visibility: true }));
        }
      }}
    />
  );
}
