import { convertNumberToTimeString, convertTimeToDecimal } from '@/components/utils/time/clockTimes';
import type { HostPassV2 } from './passFragments';

/** The latest closing time that a host can choose stands for midnight. */
const LAST_MINUTE = 23 + 59 / 60;

export const MIDNIGHT = '12am';

/** When the pass's day is over: "8pm", "7:15pm". */
export function getDailyEnd({ availableTimes: [window] }: Pick<HostPassV2, 'availableTimes'>): string {
  const hours = convertTimeToDecimal(window?.to, 'HH:mm');
  if (!hours || hours >= LAST_MINUTE) return MIDNIGHT;
  return convertNumberToTimeString(hours, { format: Number.isInteger(hours) ? 'haaa' : 'h:mmaaa' }) ?? '';
}
