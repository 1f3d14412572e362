import { toDayInZone } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';

/** The last day of a pass, which ends at its space's midnight. */
export const textForExpiration = (iso: string, listingTimezone: Zone) =>
  writeDay(toDayInZone(iso, listingTimezone), '07/04');
