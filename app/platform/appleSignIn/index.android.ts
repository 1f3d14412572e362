/*
 * Signs in with Apple through the native kit, by web page or by system dialog. Both ways bring the
 * kit's answer into the same shape and send rejections through `markCancellation`, so callers can
 * tell backing out from failing.
 */
import { appleAuth, appleAuthAndroid } from '@invertase/react-native-apple-authentication';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import { SignOnCancelled } from '@/platform/SignOnCancelled';
import type { AppleSignIn } from './types';

/** Apple's page is a dialog window, like the loader that the same press raises, and the later one lies on top. */
const LOADER_HEAD_START_MS = 400;

/**
 * Returns `never`, so using it in `catch` leaves the type of the successful answer unchanged. It
 * compares both kits' marks: the web page's message and the dialog's code.
 */
function markCancellation(error: Error & { code?: string }): never {
  // The web page's cancellation has its code in the message; `code` is "EUNSPECIFIED".
  const isCancelled =
    error.message === appleAuthAndroid.Error.SIGNIN_CANCELLED || error.code === appleAuth.Error.CANCELED;
  throw isCancelled ? new SignOnCancelled('Apple sign in was cancelled') : error;
}

export const appleSignIn: AppleSignIn = {
  async signInOnWeb(request) {
    if (!request.clientId || !request.redirectUri) {
      logSwitchedOff('Sign in with Apple', 'Apple client id and redirect address');
      return undefined;
    }
    const { Scope, ResponseType } = appleAuthAndroid;
    // Has to come before `signIn`, which takes no arguments of its own.
    appleAuthAndroid.configure({ ...request, scope: Scope.ALL, responseType: ResponseType.ALL });
    // Lets the loader's window open first, so that Apple's page ends up above it.
    await new Promise((resolve) => setTimeout(resolve, LOADER_HEAD_START_MS));

    const { id_token, state, user } = await appleAuthAndroid.signIn().catch(markCancellation);
    // `user` may be absent; spreading its missing name then adds no fields.
    return { identityToken: id_token, state, ...user?.name, email: user?.email };
  },

  async signInWithDialog() {
    const { identityToken, fullName, email, realUserStatus } = await appleAuth
      .performRequest({
        requestedOperation: appleAuth.Operation.IMPLICIT,
        requestedScopes: [appleAuth.Scope.EMAIL, appleAuth.Scope.FULL_NAME],
      })
      .catch(markCancellation);
    return {
      identityToken,
      firstName: fullName?.givenName,
      lastName: fullName?.familyName,
      email,
      realUserStatus,
    };
  },
};
