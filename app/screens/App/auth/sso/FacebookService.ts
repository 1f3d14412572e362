/*
 * Logs a person in with Facebook and resolves to an access token, or reads profile data with such
 * a token. A login starts signed out, may be repeated in web mode, and ends in `success` or
 * `cancelled`; whatever is thrown on the way passes through `handleError`.
 */
import { Logger } from '@/core/logging/Logger';
import { facebook } from '@/platform/facebook';
import type { LoginResult } from '@/platform/facebook/types';
import { SignOnCancelled } from '@/platform/SignOnCancelled';

const PERMISSIONS = ['public_profile', 'email'];

export const FacebookService = {
  /** Resolves to the access token. */
  async login(): Promise<string> {
    try {
      facebook.logOut();
      let result = await facebook.logIn(PERMISSIONS);
      // A login that fails inside Facebook's own app also comes back as cancelled.
      if (result.isCancelled && (await facebook.getLoginBehavior()) !== 'web_only') {
        facebook.setLoginBehavior('web_only');
        result = await facebook.logIn(PERMISSIONS);
      }
      // `cancelled` throws within the `try`, so a cancelled login is also logged out by
      // `handleError`. Without the `await`, a rejection from `success` would skip the `catch`.
      return result.isCancelled ? FacebookService.cancelled() : await FacebookService.success(result);
    } catch (error) {
      return FacebookService.handleError(error);
    }
  },

  handleError(error: unknown): never {
    Logger.error(`Login fail with error: ${error}`);
    facebook.logOut();
    // Rethrows the same object, so a caller can still tell a cancelled login from a failed one.
    throw error;
  },

  cancelled(): never {
    Logger.error('Login cancelled');
    throw new SignOnCancelled('Login cancelled');
  },

  async success({ grantedPermissions }: LoginResult) {
    Logger.info(`Login success with permissions:  ${grantedPermissions}`);
    // The login result is used only for its permissions; the token is a separate request and may
    // be missing.
    const token = await facebook.getAccessToken();
    if (!token) throw new Error('Facebook gave no access token');
    return token;
  },

  getUserData: (accessToken: string) =>
    facebook.readGraph({
      node: 'me',
      version: 'v2.5',
      fields: ['email', 'first_name', 'last_name', 'name', 'friends'],
      accessToken,
    }),
};
