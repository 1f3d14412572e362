import { GoogleSignin } from '@react-native-google-signin/google-signin';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  configure: () => GoogleSignin.configure(),

  async signIn() {
    // The kit would otherwise answer with the last account, without asking whose turn it is.
    await GoogleSignin.signOut();
    const result = await GoogleSignin.signIn();
    if (result.type !== 'success') return undefined;
    const { accessToken } = await GoogleSignin.getTokens();
    return {
      token: accessToken,
      firstName: result.data.user.givenName,
      lastName: result.data.user.familyName,
    };
  },
};
