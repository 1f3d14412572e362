/*
 * Checks what the phone's page asks of Android and what it hands to the kit, whose `WebView` is
 * mocked as a plain element with readable props.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Networking, type PermissionStatus, PermissionsAndroid } from 'react-native';
import { webView } from './index.android';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const open = (usesCamera?: boolean) =>
  render(
    <webView.Page
      url="https://id.test"
      testID="page"
      usesCamera={usesCamera}
      onLoad={() => {}}
      onError={() => {}}
    />,
  );

test.each<[PermissionStatus, unknown]>([
  ['granted', undefined],
  ['never_ask_again', expect.stringContaining('capture')],
])('a page that takes photos opens once the camera is %s', async (answer, script) => {
  let reply = (_answer: PermissionStatus) => {};
  // The promise stays open until `reply` is called, so the test can look at the time before the
  // answer.
  const asked = new Promise<PermissionStatus>((resolve) => {
    reply = resolve;
  });
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockReturnValue(asked);

  open(true);
  expect(ask).toHaveBeenCalledWith('android.permission.CAMERA');
  // Nothing is drawn before the answer, so the page cannot load too early.
  expect(screen.queryByTestId('page')).toBeNull();

  // Inside `act`, so that the answer has been rendered before the next look.
  await act(async () => reply(answer));
  expect(screen.getByTestId('page').props.injectedJavaScript).toEqual(script);
});

test('any other page opens at once, and asks for nothing', () => {
  // The spy may still hold the calls of the tests above, which would spoil the last check.
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockClear();
  open();
  // Otherwise the kit tells every page where the person is, and lends it the camera, once the app may use them.
  expect(screen.getByTestId('page').props).toMatchObject({
    geolocationEnabled: false,
    allowsProtectedMedia: false,
  });
  expect(ask).not.toHaveBeenCalled();
});

test('the sessions that pages have begun end with their cookies', () => {
  const clearCookies = jest.spyOn(Networking, 'clearCookies').mockImplementation();
  webView.clearCookies();
  // The kit has no default for it.
  expect(clearCookies).toHaveBeenCalledWith(expect.any(Function));
});
