/*
 * Simulates both Apple sign-ins with one made-up login, where no account means that the user
 * cancelled.
 */
import { SignOnCancelled } from '@/platform/SignOnCancelled';
import { simulateSignOn } from '@/platform/signOnSimulation/simulateSignOn';
import type { AppleSignIn } from './types';

const LIKELY_REAL = 2;

async function askUser() {
  const account = await simulateSignOn('Apple');
  if (!account) throw new SignOnCancelled('Apple sign in was cancelled');
  const { token, ...person } = account;
  return { identityToken: token, ...person };
}

export const appleSignIn: AppleSignIn = {
  // Hands the request's `state` back, as the real web page does, so the caller can compare them.
  signInOnWeb: async ({ state }) => ({ ...(await askUser()), state }),
  signInWithDialog: async () => ({ ...(await askUser()), realUserStatus: LIKELY_REAL }),
};
