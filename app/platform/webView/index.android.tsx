import { WebView as NativeWebView } from 'react-native-webview';
import type { WebPageProps, WebView } from './types';

function Page({ url, testID, onLoad, onError, onNavigate }: WebPageProps) {
  return (
    <NativeWebView
      source={{ uri: url }}
      testID={testID}
      androidLayerType="hardware"
      // In a sheet, dragging the page would move the sheet.
      nestedScrollEnabled
      onLoad={() => onLoad()}
      onError={() => onError()}
      onRenderProcessGone={() => onError()}
      onShouldStartLoadWithRequest={(request) => onNavigate?.(request.url) ?? true}
      // A page opens unasked where the answer takes the app over 250 ms, and after a form that posts.
      onLoadStart={({ nativeEvent }) => void onNavigate?.(nativeEvent.url)}
    />
  );
}

export const webView: WebView = { Page };
