import { readClockText, writeShortHour } from '@/components/utils/time/clockTimes';
import type { HostPassV2 } from '@/domain/passes/passFragments';

/** The latest closing time that a host can choose stands for midnight. */
const LAST_MINUTE = 23 + 59 / 60;

export const MIDNIGHT = '12am';

/** When the pass's day is over: "8pm", "7:15pm". */
export function getDailyEnd({ availableTimes: [window] }: Pick<HostPassV2, 'availableTimes'>): string {
  const hours = readClockText(window?.to);
  if (!hours || hours >= LAST_MINUTE) return MIDNIGHT;
  return writeShortHour(hours);
}
