/*
 * Checks that a cancelled web login becomes `SignOnCancelled`, while other rejections come through
 * as they are. Both rows share one `code`, so only the message can tell them apart.
 */
import { appleAuthAndroid } from '@invertase/react-native-apple-authentication';
import { SignOnCancelled } from '@/platform/SignOnCancelled';
import { appleSignIn } from './index.android';

// Replaces the native kit with just the members that the web login reads.
jest.mock('@invertase/react-native-apple-authentication', () => ({
  appleAuth: { Error: { CANCELED: '1001' } },
  appleAuthAndroid: {
    configure() {},
    signIn: jest.fn(),
    Scope: {},
    ResponseType: {},
    Error: { SIGNIN_CANCELLED: 'E_SIGNIN_CANCELLED_ERROR' },
  },
}));

test.each([
  [{ code: 'EUNSPECIFIED', message: 'E_SIGNIN_CANCELLED_ERROR' }, true],
  [{ code: 'EUNSPECIFIED', message: 'Activity is not found' }, false],
])("the kit's rejection %j is a cancellation: %s", async (rejection, isCancelled) => {
  jest.mocked(appleAuthAndroid.signIn).mockRejectedValue(rejection);
  const request = { clientId: 'id', redirectUri: 'https://lagunex.test', nonce: 'n', state: 's' };
  // The caught rejection becomes the value to inspect.
  const error = await appleSignIn.signInOnWeb(request).catch((thrown) => thrown);
  expect(error instanceof SignOnCancelled).toBe(isCancelled);
});
