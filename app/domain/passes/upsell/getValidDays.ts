import { TimeType } from '@/core/enums/passes';
import { getDailyEnd } from '@/domain/passes/getDailyEnd';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { daysLeftOut, describeValidDays } from '@/domain/passes/passDays';
import type { HostPassV2 } from '@/domain/passes/passFragments';

type PassDays = Pick<HostPassV2, 'enabledForWeekends' | 'enabledForHolidays' | 'eligibleDays'>;

/** On which days a pass can be used. */
export function getValidDays(pass: PassDays) {
  const { enabledForWeekends, enabledForHolidays } = pass;
  const left = daysLeftOut(pass);
  if (enabledForWeekends && left) {
    return {
      title: `Valid ${describeValidDays(pass)}`,
      description: `Book any day except ${left}${enabledForHolidays ? '' : ' and holidays'}`,
    };
  }
  if (enabledForWeekends && enabledForHolidays) {
    return { title: 'Valid every day', description: 'Book any day' };
  }
  if (enabledForWeekends) {
    return { title: 'Valid Every day (except holidays)', description: 'Book any day except holidays' };
  }
  if (enabledForHolidays) return { title: 'Valid weekdays', description: 'Book any day except weekends' };
  return {
    title: 'Valid weekdays (except holidays)',
    description: 'Book any day except weekends and holidays',
  };
}

/** The same, or the hours of a pass that is for mornings only. */
export function getValidity(pass: ListingPass) {
  if (pass.timeType !== TimeType.MORNINGS) return getValidDays(pass);
  const end = getDailyEnd(pass).replace(/[ap]m/, ' $&');
  return { title: `Valid until ${end}`, description: `Book before ${end}` };
}
