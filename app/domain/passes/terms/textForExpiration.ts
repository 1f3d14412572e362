import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';

/** The day on which a pass expires, on the phone's own calendar. */
export const textForExpiration = (iso: string) => writeDay(readDeviceClock(iso), '07/04');
