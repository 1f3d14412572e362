import { simulator } from '@/platform/simulator';
import type { GoogleSignIn } from './types';

export const googleSignIn: GoogleSignIn = {
  configure: () => simulator.record('googleSignIn', 'configure'),
};
