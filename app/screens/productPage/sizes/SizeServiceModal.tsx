/*
 * Shows the size service's web page in a modal and hands its answer to the caller. Page is mounted
 * only while the modal is visible, so each opening starts with fresh loading and failure state.
 * Messages from the web view pass through readSizeMessage, and an accepted one first closes the
 * modal and then reaches onAnswer.
 */
import { useState } from "react";
import { ActivityIndicator, View } from "react-native";
import { errScreen } from "../../../components/loading/ErrScreen";
import { WebView } from "../../../components/media/WebView";
import { ModalViewNoHeader } from "../../../components/overlays/ModalViewNoHeader";
import { useConfigState } from "../../../store/accessors";
import { themeColors } from "../../../theme/palette";
import { logError } from "../../../utils/logging/log";
import { toUrl } from "../../../utils/text/links";
import { convertJsonToQuery } from "../../../utils/text/texts";
import { readSizeMessage } from "./sizeMessage";
import { findMySizeModalStyle } from "./styles";

type PageProps = {
  /** Below the service's address. */
  path: string;
  /**
   * Spread after retailerid in the address, so a key of that name in here would replace the
   * configured one.
   */
  query: Record<string, unknown>;
  /**
   * Both fields can be missing: the service may finish without a usable size or product, and the
   * modal closes then too.
   */
  onAnswer: (answer: { size?: string; productId?: string }) => void;
  /** The shopper follows a link out of the service. */
  onLeave?: (address: string) => void;
};
type Props = PageProps & { visibility: boolean; onChangeVisibility: (visible: boolean) => void };

/** The size service's own page, in which the shopper answers its questions. Its answer closes it. */
export const SizeServiceModal = ({ visibility, onChangeVisibility, onAnswer, ...page }: Props) => (
  <ModalViewNoHeader
    visibility={visibility}
    onChangeVisibility={onChangeVisibility}
    contentContainer={findMySizeModalStyle().paddingStyle}
  >
    {visibility && (
      <Page
        {...page}
        onAnswer={(answer) => {
          onChangeVisibility(false);
          onAnswer(answer);
        }}
      />
    )}
  </ModalViewNoHeader>
);

function Page({ path, query, onAnswer, onLeave }: PageProps) {
  const { PrimeAiUrl: service, PrimeAiRetailerid: retailerid } = useConfigState().AppConfig ?? {};
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const styles = findMySizeModalStyle();
  // The hooks above must stay before this return, since React needs them in the same order on each
  // render. A retry clears the flag, which mounts a new web view and so loads the page again.
  if (hasFailed || !service) return errScreen(() => setFailed(false));

  const fail = ({ nativeEvent }: { nativeEvent: object }) => {
    logError(nativeEvent, "SizeServiceModal", "onError");
    setFailed(true);
  };
  return (
    <>
      <WebView
        source={{ uri: `${service}${path}${convertJsonToQuery({ retailerid, ...query })}` }}
        incognito
        setSupportMultipleWindows={false}
        style={styles.containerOpacity}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        onError={fail}
        onHttpError={fail}
        onNavigationStateChange={({ url }) => {
          if (toUrl(url)?.origin !== toUrl(service)?.origin) onLeave?.(url);
        }}
        onMessage={({ nativeEvent }) => {
          const answer = readSizeMessage(nativeEvent, service);
          // An empty object still counts as an answer; only undefined, for a message to be
          // ignored, leaves the page open.
          if (answer) onAnswer(answer);
        }}
      />
      {isLoading && (
        <View style={styles.container}>
          <ActivityIndicator
            size="large"
            color={themeColors.sizeselector}
            style={styles.activityIndicator}
          />
        </View>
      )}
    </>
  );
}
