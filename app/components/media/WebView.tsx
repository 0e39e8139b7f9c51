import { StyleSheet } from "react-native";
import { WebView as NativeWebView, type WebViewProps } from "react-native-webview";
import { SERVER } from "../../config/hosts";

/** Other addresses, such as those of apps, go to the system. In development the local server is a plain one. */
const ORIGINS = ["https://*", SERVER];

/** A web page within the app. It takes all properties of the platform's web view. */
export const WebView = ({ style, ...rest }: WebViewProps) => (
  <NativeWebView originWhitelist={ORIGINS} {...rest} style={[styles.page, style]} />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
