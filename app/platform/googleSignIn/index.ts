/*
 * Simulates signing in with Google: `configure` is merely recorded, and `simulateSignOn` supplies
 * the account.
 */
import { simulateSignOn } from '@/platform/signOnSimulation/simulateSignOn';
import { simulator } from '@/platform/simulator';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  configure: () => simulator.record('googleSignIn', 'configure'),
  signIn: () => simulateSignOn('Google'),
};
