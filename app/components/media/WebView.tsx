import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { WebView as NativeWebView, type WebViewProps } from "react-native-webview";
import { SERVER } from "../../config/hosts";

/** Other addresses, such as those of apps, go to the system. In development the local server has no HTTPS. */
const ORIGINS = ["https://*", SERVER];

/**
 * A web page within the app. It takes all properties of the platform's web view. A page whose process the phone has
 * ended for want of memory would stay white: on iOS it is loaded anew, on Android it needs a new view.
 */
export function WebView({ style, ...rest }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const [ended, setEnded] = useState(0);
  return (
    <NativeWebView
      key={ended}
      ref={view}
      originWhitelist={ORIGINS}
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={() => setEnded(ended + 1)}
      {...rest}
      style={[styles.page, style]}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
