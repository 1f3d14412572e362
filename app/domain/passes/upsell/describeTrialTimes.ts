import { readClockText } from '@/components/utils/time/clockTimes';
import { TimeType } from '@/core/enums/passes';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getDailyEnd } from '@/domain/passes/terms/getDailyEnd';
import { getValidDays } from './getValidDays';

export type TrialTimes = Pick<
  HostPassV2,
  'enabledForWeekends' | 'enabledForHolidays' | 'eligibleDays' | 'availableTimes'
>;

const NOON = 12;

function getSessions({ availableTimes }: TrialTimes, timeType: TimeType) {
  const [window] = availableTimes ?? [];
  if (timeType === TimeType.MORNINGS) return 'Morning';
  return window && readClockText(window.from) >= NOON ? 'Afternoon' : 'All day';
}

/** When the pass on trial is good, which its first visit doesn't tell. A pass without a kind of hours names none. */
export const describeTrialTimes = (pass: TrialTimes, timeType: TimeType | null | undefined) => ({
  days: getValidDays(pass),
  hours: timeType && {
    title: `${getSessions(pass, timeType)} sessions`,
    description: `Use your hours until ${getDailyEnd({ ...pass, timeType })}.`,
  },
});
