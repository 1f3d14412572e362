import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import type { GuestPass } from '@/domain/passes/passFragments';

/** "Mar 7 - Apr 6" */
export const formatPeriod = ({ start, end }: Pick<GuestPass, 'start' | 'end'>) =>
  [start, end].map((time) => writeDay(readDeviceClock(time), 'Jul 4')).join(' - ');
