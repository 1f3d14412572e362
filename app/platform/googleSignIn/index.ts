import { simulator } from '@/platform/simulator';
import type { GoogleAccount, GoogleSignIn } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** The account that the user picks, or how the attempt ends without one. */
    googleAccount: GoogleAccount | 'cancelled' | 'failed';
  }
}

const DEMO_ACCOUNT = { token: 'google:robin.waters@example.com', firstName: 'Robin', lastName: 'Waters' };

export const googleSignIn: GoogleSignIn = {
  configure: () => simulator.record('googleSignIn', 'configure'),

  async signIn() {
    const account = simulator.get('googleAccount') ?? DEMO_ACCOUNT;
    if (account === 'failed') throw new Error('Google Play services are not available');
    return account === 'cancelled' ? undefined : account;
  },
};
