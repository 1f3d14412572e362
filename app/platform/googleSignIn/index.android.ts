import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  configure: () => GoogleSignin.configure(),

  async signIn() {
    // The kit would otherwise answer with the last account, without asking whose turn it is.
    await GoogleSignin.signOut();
    const result = await GoogleSignin.signIn();
    if (result.type !== 'success') return undefined;
    // Google may ask for consent once more here, and backing out of that is a rejection.
    const tokens = await GoogleSignin.getTokens().catch((error) => {
      if (error?.code !== statusCodes.SIGN_IN_CANCELLED) throw error;
    });
    if (!tokens) return undefined;
    return {
      token: tokens.accessToken,
      firstName: result.data.user.givenName,
      lastName: result.data.user.familyName,
    };
  },
};
