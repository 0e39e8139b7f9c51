import { useState } from "react";
import { ActivityIndicator, View } from "react-native";
import { ModalViewNoHeader } from "../../../components/ModalViewNoHeader";
import { WebView } from "../../../components/WebView";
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
import { themeColors } from "../../../theme/palette";
import { toUrl } from "../../../utils/links";
import { logWarning } from "../../../utils/log";
import { shopOf } from "../../../utils/product";
import { convertJsonToQuery } from "../../../utils/texts";
import { adviceKey } from "../productCalls";
import { findMySizeModalStyle } from "../styles/sizes";
import { setPrimeAiPdpSize } from "./adviceCalls";
import { readSizeMessage } from "./sizeMessage";

const PAGE = "CUSTOMERS/Dorvane_mallora/mobilewidget/size_recommendation_native.php";

/** Pages of the shop itself open in the app. */
function isOwnPage(address: string) {
  const { protocol, hostname } = toUrl(address) ?? {};
  return protocol === "https:" && `.${hostname}`.endsWith(`.${MAKER_DOMAIN}`);
}

type Props = { visibility: boolean; onChangeVisibility: (visible: boolean) => void };

/** The size service's own page, in which the shopper answers its questions. */
export function FindMySizeModal({ visibility, onChangeVisibility }: Props) {
  const dispatch = useAppDispatch();
  const { AppConfig } = useConfigState();
  const { deviceId } = useCoreState();
  const { customerId } = useCoreUserState();
  const { pdpData, productSize, selectedPdpBrandConfig, selectedPdpStoreId } = usePDPState();
  const [isLoading, setLoading] = useState(false);
  const primeAiKey = adviceKey(pdpData, selectedPdpBrandConfig.primeAi_key);
  const service = AppConfig?.PrimeAiUrl;
  if (!pdpData.ProductID || !primeAiKey || !service) return null;

  const styles = findMySizeModalStyle();
  const close = () => onChangeVisibility(false);
  const query = convertJsonToQuery({
    retailerid: AppConfig?.PrimeAiRetailerid,
    productid: pdpData.ProductID,
    customerid: customerId || deviceId,
    lang: "EN",
    brand: primeAiKey,
  });
  return (
    <ModalViewNoHeader
      visibility={visibility}
      onChangeVisibility={onChangeVisibility}
      contentContainer={styles.paddingStyle}
    >
      {visibility && (
        <WebView
          source={{ uri: `${service}${PAGE}${query}` }}
          incognito
          setSupportMultipleWindows={false}
          onLoadStart={() => setLoading(true)}
          onLoadEnd={() => setLoading(false)}
          style={styles.containerOpacity}
          onError={({ nativeEvent }) => logWarning("onError::::", nativeEvent)}
          onNavigationStateChange={({ url }) => {
            if (!isOwnPage(url) || toUrl(url)?.origin === toUrl(service)?.origin) return;
            close();
            handleDeepLinking(url);
          }}
          onMessage={({ nativeEvent }) => {
            const message = readSizeMessage(nativeEvent, service);
            if (!message) return;
            close();
            const { productId, size } = message;
            if (productId) {
              openPDPScreen(navigationRef, productId, shopOf(pdpData) || (selectedPdpStoreId ?? 0));
            } else if (size) {
              const advice = { productSizeList: productSize, findSize: size, pdpData };
              dispatch(setPrimeAiPdpSize({ ...advice, visibility: true }));
            }
          }}
        />
      )}
      {isLoading && (
        <View style={styles.container}>
          <ActivityIndicator
            size="large"
            color={themeColors.sizeselector}
            style={styles.activityIndicator}
          />
        </View>
      )}
    </ModalViewNoHeader>
  );
}
