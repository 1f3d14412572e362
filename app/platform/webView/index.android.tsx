import { WebView as NativeWebView } from 'react-native-webview';
import type { WebPageProps, WebView } from './types';

function Page({ url, testID, onLoad, onError }: WebPageProps) {
  return (
    <NativeWebView
      source={{ uri: url }}
      testID={testID}
      androidLayerType="hardware"
      onLoad={() => onLoad()}
      onError={() => onError()}
      onRenderProcessGone={() => onError()}
    />
  );
}

export const webView: WebView = { Page };
