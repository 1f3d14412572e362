/*
 * Restarts by loading the page again, once the opening link has been stored.
 */
import { simulator } from '@/platform/simulator';
import { restartPastLink } from './restartPastLink';
import type { Restart } from './types';

export const restart: Restart = () =>
  restartPastLink(async () => {
    // Recorded before the check, so a test without a page still sees the attempt.
    simulator.record('restart', 'restart');
    // The rejection makes `restartPastLink` take the stored link back before it passes the error
    // on.
    if (!globalThis.location?.reload) throw new Error('There is no page to load again');
    globalThis.location.reload();
  });
