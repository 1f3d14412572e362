import { dayAfter, toDayInZone } from '@/components/utils/time/serverTimes';
import { writeInstant } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';

const FOUR_WEEKS = 28;

/** "Jul 4", for a pass whose month the season cuts short: no other follows. */
export function findLastDay(passExpiration: string | null | undefined, zone?: Zone) {
  if (!passExpiration) return undefined;
  const isCutShort = toDayInZone(passExpiration, zone) < dayAfter(toDayInZone(Date.now(), zone), FOUR_WEEKS);
  return isCutShort ? writeInstant(passExpiration, 'Jul 4', zone) : undefined;
}
