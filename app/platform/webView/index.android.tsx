import { useEffect, useState } from 'react';
import { Networking, PermissionsAndroid } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebPageProps, WebView } from './types';

declare module 'react-native' {
  // Exported, but missing from its types.
  const Networking: { clearCookies(onDone: (hadSome: boolean) => void): void };
}

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

/** Without the camera, the kit gives no answer to a field that wants nothing else, and the page waits for good. */
const TAKE_FILES_TOO = `
  addEventListener('click', ({ target }) => target.removeAttribute('capture'), true);
  true;
`;

/**
 * The kit offers the camera to a page only if the app may use it already, and doesn't ask by itself. Nor may the
 * page's own question come meanwhile: Android drops the second of two.
 */
function useCameraAnswer(isNeeded: boolean) {
  const [answer, setAnswer] = useState<string>();
  useEffect(() => {
    if (isNeeded)
      PermissionsAndroid.request(PERMISSIONS.CAMERA).then(setAnswer, () => setAnswer(RESULTS.DENIED));
  }, [isNeeded]);
  return isNeeded ? answer : RESULTS.GRANTED;
}

function Page({ url, testID, usesCamera = false, onLoad, onError, onNavigate }: WebPageProps) {
  const answer = useCameraAnswer(usesCamera);
  if (!answer) return null;

  return (
    <NativeWebView
      source={{ uri: url }}
      testID={testID}
      injectedJavaScript={answer === RESULTS.GRANTED ? undefined : TAKE_FILES_TOO}
      // On by default: any page would learn where the person is, unasked, once the app may.
      geolocationEnabled={false}
      androidLayerType="hardware"
      // As the kit is mended, this alone lets a page ask for the camera.
      allowsProtectedMedia={usesCamera}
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

export const webView: WebView = {
  Page,
  // React Native keeps the cookies of our own requests in the pages' store.
  clearCookies: () => Networking.clearCookies(() => {}),
};
