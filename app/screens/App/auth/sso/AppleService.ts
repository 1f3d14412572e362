/*
 * Signs a person in with Apple, on the web or through the system dialog, and turns either answer
 * into the same account shape. Both ways only ask; `readAccount` checks the answer, logs a failure
 * and passes it on to the caller.
 */
import { config } from '@/core/config';
import { Logger } from '@/core/logging/Logger';
import { appleSignIn as apple } from '@/platform/appleSignIn';
import type { AppleAnswer } from '@/platform/appleSignIn/types';
import { device } from '@/platform/device';

type AppleAccount = { token: string; firstName: string; lastName: string; emailAllow: boolean };

export const AppleService = {
  signIn: (): Promise<AppleAccount> => AppleService.androidAppleSignIn(),

  androidAppleSignIn: () =>
    readAccount(async () => {
      // Made anew for each request and compared with the one that comes back.
      const state = device.randomUuid();
      const answer = await apple.signInOnWeb({
        clientId: config.APPLE_CLIENT_ID,
        redirectUri: config.APPLE_REDIRECT_URI,
        nonce: device.randomUuid(),
        state,
      });
      // An answer with another state belongs to another request.
      return answer?.state === state ? answer : undefined;
    }),

  appleSignIn: () =>
    readAccount(async () => {
      const answer = await apple.signInWithDialog();
      return answer.realUserStatus ? answer : undefined;
    }),
};

/**
 * An answer that `ask` turned down and one without an identity token end in the same error. Errors
 * are rethrown unchanged, so handleSso can still recognise a `SignOnCancelled`.
 */
async function readAccount(ask: () => Promise<AppleAnswer | undefined>): Promise<AppleAccount> {
  try {
    const answer = await ask();
    if (!answer?.identityToken) throw new Error('Something went wrong.');
    // Missing names become empty strings; `emailAllow` tells only whether an email came along.
    return {
      token: answer.identityToken,
      firstName: answer.firstName ?? '',
      lastName: answer.lastName ?? '',
      emailAllow: Boolean(answer.email),
    };
  } catch (error) {
    Logger.error(error);
    throw error;
  }
}
