import type { WebViewProps as NativeWebViewProps } from 'react-native-webview';

export type WebViewProps = Pick<
  NativeWebViewProps,
  | 'allowsInlineMediaPlayback'
  | 'domStorageEnabled'
  | 'incognito'
  | 'injectedJavaScript'
  | 'javaScriptEnabled'
  | 'mediaPlaybackRequiresUserAction'
  | 'onNavigationStateChange'
  | 'originWhitelist'
  | 'sharedCookiesEnabled'
> & {
  uri: string;
  /** What a screen reader calls the page. */
  title: string;
  /** Gets each text that the page posts, with the address of the page that posted it. */
  onMessage?: (text: string, address: string) => void;
  onLoad?: () => void;
  /** The page can't be reached. */
  onError?: () => void;
};
