import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';

/** An older name for `writeDay` on the device's clocks, with a pattern of date-fns. */
export const formatDate = (isoText: string, pattern = 'MMM d') =>
  writeDay(readDeviceClock(isoText), { pattern });
