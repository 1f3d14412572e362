import { TimeType } from '@/core/enums/passes';

type PassDays = { enabledForWeekends?: boolean | null; enabledForHolidays?: boolean | null };

/** On which days a pass can be used. */
export function getValidDays({ enabledForWeekends, enabledForHolidays }: PassDays = {}) {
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
export const getValidity = (pass: PassDays & { timeType?: TimeType | null } = {}) =>
  pass.timeType === TimeType.MORNINGS
    ? { title: 'Valid until 11 am', description: 'Book before 11 am' }
    : getValidDays(pass);
