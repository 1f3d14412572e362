import { readClockText, writeShortHour } from '@/components/utils/time/clockTimes';
import { TimeType } from '@/core/enums/passes';
import type { HostPassV2 } from '@/domain/passes/passFragments';

/** The latest closing time that a host can choose stands for midnight. */
const LAST_MINUTE = 23 + 59 / 60;

export const MIDNIGHT = '12am';

const END_OF_MORNING = '11am';

type PassTimes = Pick<HostPassV2, 'availableTimes'> & { timeType?: TimeType | null };

/** When the pass's day is over: "8pm", "7:15pm". A pass without hours is for the whole day, or the whole morning. */
export function getDailyEnd({ availableTimes, timeType }: PassTimes): string {
  const [window] = availableTimes ?? [];
  if (!window && timeType === TimeType.MORNINGS) return END_OF_MORNING;
  const hours = readClockText(window?.to);
  if (!hours || hours >= LAST_MINUTE) return MIDNIGHT;
  return writeShortHour(hours);
}
