import { useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet } from "react-native";
import type { WebViewProps } from "react-native-webview";

/**
 * A page of another origin can't be looked into. What it posts to its parent arrives as a message; a page that posts
 * `{ address: location.href }` has its address reported.
 */
export function WebView({
  source,
  style,
  onMessage,
  onNavigationStateChange,
  onLoad,
  onLoadEnd,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const html = source && "html" in source ? source.html : undefined;
  const address = source && "uri" in source ? source.uri : undefined;

  const tell = <Event,>(listener: ((event: Event) => void) | undefined, more: object) => {
    const state = { url: address ?? "about:blank", canGoBack: false, loading: false, ...more };
    listener?.({ ...state, nativeEvent: state } as Event);
  };
  const receive = useEffectEvent(({ source: sender, data, origin }: MessageEvent) => {
    if (sender !== frame.current?.contentWindow) return;
    if (typeof data?.address === "string") tell(onNavigationStateChange, { url: data.address });
    else tell(onMessage, { data, url: origin });
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    window.addEventListener("message", listen);
    return () => window.removeEventListener("message", listen);
  }, []);

  return (
    <iframe
      ref={frame}
      title="Web page"
      src={address}
      srcDoc={html}
      // A page that is given as HTML would else have the app's own rights.
      sandbox={html ? "allow-scripts allow-forms allow-popups" : undefined}
      onLoad={() => {
        tell(onLoad, {});
        tell(onLoadEnd, {});
      }}
      style={{ flex: 1, width: "100%", border: 0, ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
