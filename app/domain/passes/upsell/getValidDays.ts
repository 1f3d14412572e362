import { Days } from '@/core/enums/availability';
import { TimeType } from '@/core/enums/passes';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getDailyEnd } from '@/domain/passes/terms/getDailyEnd';
import { daysLeftOut, describeValidDays, isForDay } from '@/domain/passes/terms/passDays';

type PassDays = Pick<HostPassV2, 'enabledForWeekends' | 'enabledForHolidays' | 'eligibleDays'>;

/** " except weekends and holidays", or nothing for a pass that is always good. */
export function describeExceptions(pass: PassDays | undefined): string {
  const left = pass ? daysLeftOut(pass) : '';
  const isWeekends = !pass?.enabledForWeekends && (!left || left === 'Sat, Sun');
  const exceptions = [isWeekends ? 'weekends' : left, pass?.enabledForHolidays ? '' : 'holidays'];
  const words = exceptions.filter(Boolean).join(' and ');
  return words && ` except ${words}`;
}

function getTitle(pass: PassDays) {
  const { enabledForWeekends, enabledForHolidays } = pass;
  const left = daysLeftOut(pass);
  // Saturdays alone decide over "weekends".
  const isForSundays = !!left && isForDay(pass, Days.SUNDAY);
  if (!enabledForWeekends && !isForSundays)
    return enabledForHolidays ? 'Valid weekdays' : 'Valid weekdays (except holidays)';
  if (left) return `Valid ${describeValidDays(pass)}`;
  return enabledForHolidays ? 'Valid every day' : 'Valid Every day (except holidays)';
}

/** On which days a pass can be used. */
export const getValidDays = (pass: PassDays) => ({
  title: getTitle(pass),
  description: `Book any day${describeExceptions(pass)}`,
});

/** The same, or the hours of a pass that is for mornings only. */
export function getValidity(pass: ListingPass) {
  if (pass.timeType !== TimeType.MORNINGS) return getValidDays(pass);
  const end = getDailyEnd(pass).replace(/[ap]m/, ' $&');
  return { title: `Valid until ${end}`, description: `Book before ${end}` };
}
