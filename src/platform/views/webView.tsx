import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './webViewProps';

export type { WebViewProps };

const FILL = { flex: 1, backgroundColor: 'transparent' } as const;

/** A web page inside the app, which can't be zoomed with the fingers. It fills its parent. */
export function WebView({ uri, title, onMessage, ...settings }: WebViewProps) {
  return (
    <NativeWebView
      mediaPlaybackRequiresUserAction={false}
      originWhitelist={['https://*', 'http://*', 'about:blank', 'about:srcdoc']}
      {...settings}
      source={{ uri }}
      aria-label={title}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      scalesPageToFit
      setBuiltInZoomControls={false}
      nestedScrollEnabled
      style={FILL}
      containerStyle={FILL}
    />
  );
}
