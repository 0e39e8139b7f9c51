/*
 * Shows a payment page, or a waiting message, in a bottom sheet. PaymentWebView mounts GatewayPage
 * only while visible; that page watches each address the web view moves to and reports the first
 * one that carries a verdict. NonModalView is the variant without a sheet.
 */
import { type ReactNode, useRef } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { IconButton } from "../../../components/buttons/IconButton";
import { LoaderMark } from "../../../components/loading/LoaderMark";
import { WebView } from "../../../components/media/WebView";
import { BottomSheet } from "../../../components/overlays/Sheet";
import { SessionApi } from "../../../store/session/session";
import { paymentStyles as look } from "../styles";
import { verdictIn } from "./verdict";

// For payments outside the SDK's own pages. No screen opens them at present.

type SheetProps = {
  visible: boolean;
  onClose: () => void;
  /**
   * Called when the sheet itself asks to close, apart from onClose, which belongs to the cross.
   * Callers can so treat the two differently.
   */
  onBack: () => void;
  height: ViewStyle["height"];
  children: ReactNode;
};

const GatewaySheet = ({ visible, onClose, onBack, height, children }: SheetProps) => (
  <BottomSheet
    visible={visible}
    onClose={onBack}
    header={<IconButton icon="IC_CROSS" label="Close" onPress={onClose} style={styles.close} />}
    style={{ height }}
  >
    {children}
  </BottomSheet>
);

type PageProps = {
  html: string;
  /** Told once for each showing. The address is a hint: only the order's status means paid. */
  callbackURL?: (url: string) => void;
};

function GatewayPage({ html, callbackURL }: PageProps) {
  // Lives as long as the mounted page. PaymentWebView unmounts it when hidden, so the next showing
  // can report again.
  const isReported = useRef(false);
  const onNavigationStateChange = async ({ url }: { url: string }) => {
    const verdict = verdictIn(url);
    // Addresses without a verdict are steps on the way and are passed over. After the first
    // verdict later ones are ignored, as a gateway may redirect several times.
    if (!verdict || isReported.current) return;
    // Set before the await below, or a second navigation during the session call would be reported
    // too.
    isReported.current = true;
    // After "pgFailure" the session call finishes before the callback hears of it. An error there
    // is swallowed on purpose of order: the callback must come either way, or the caller would go
    // on waiting.
    if (verdict === "pgFailure") await SessionApi(true).catch(() => {});
    callbackURL?.(url);
  };
  // The waiting text comes first and fills the same area, so the web view is drawn over it.
  return (
    <View style={look.grow}>
      <View style={[StyleSheet.absoluteFill, styles.centre]}>
        <Text style={look.body}>Please Wait, We're fetching payment status</Text>
        <LoaderMark kind="common" size={50} />
      </View>
      <WebView
        source={{ html }}
        originWhitelist={["https://*", "about:*"]}
        domStorageEnabled
        javaScriptCanOpenWindowsAutomatically
        androidLayerType="software"
        onNavigationStateChange={onNavigationStateChange}
        style={styles.page}
      />
    </View>
  );
}

type Props = PageProps & { visible?: boolean; onRequestClose: () => void; screen?: string };

/**
 * Hiding the sheet discards the web view with its page, and showing it again loads the html
 * afresh.
 */
export const PaymentWebView = ({ visible = false, onRequestClose, screen, ...page }: Props) => (
  <GatewaySheet
    visible={visible}
    onClose={onRequestClose}
    onBack={onRequestClose}
    height={screen === "upi" ? 100 : "100%"}
  >
    {visible && <GatewayPage {...page} />}
  </GatewaySheet>
);

type LoadingProps = { modalVisible: boolean; onRequestClose: () => void; msg?: string };

/**
 * The empty onBack means that the sheet's own request to close is ignored: only the cross calls
 * onRequestClose.
 */
export const PaymentLoadingComponent = ({ modalVisible, onRequestClose, msg }: LoadingProps) => (
  <GatewaySheet visible={modalVisible} onClose={onRequestClose} onBack={() => {}} height="100%">
    <View style={[look.grow, styles.centre]}>{!!msg && <Text style={look.body}>{msg}</Text>}</View>
  </GatewaySheet>
);

/**
 * The outer view takes containerStyle, the inner one style. Visibility has to be a real boolean,
 * because false is itself what gets returned and React renders it as nothing.
 */
type InPlaceProps = {
  visibility: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Shows in the page itself what would else stand in a sheet. */
export const NonModalView = ({ visibility, style, containerStyle, children }: InPlaceProps) =>
  visibility && (
    <View style={containerStyle}>
      <View style={style}>{children}</View>
    </View>
  );

const styles = StyleSheet.create({
  close: { alignSelf: "flex-end" },
  centre: { alignItems: "center", justifyContent: "center", gap: 12 },
  // Some Android versions crash on an opaque web view that slides.
  page: { opacity: 0.99 },
});
