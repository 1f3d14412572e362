import { GoogleSignin } from '@react-native-google-signin/google-signin';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  configure: () => GoogleSignin.configure(),

  async signIn() {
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
