import { Logger } from '@/core/logging/Logger';
import { googleSignIn } from '@/platform/googleSignIn';
import { SignOnCancelled } from '@/platform/SignOnCancelled';

const GOOGLE_SIGN_IN_CANCELLED = 'Google sign in was cancelled';

/** Resolves to the chosen Google account's access token and names. */
export async function signIn() {
  try {
    const account = await googleSignIn.signIn();
    if (!account) throw new SignOnCancelled(GOOGLE_SIGN_IN_CANCELLED);
    return account;
  } catch (error) {
    Logger.error(error);
    throw error;
  }
}
