import type { Locale, LocaleWidth } from 'date-fns/locale';
import { enUS } from 'date-fns/locale/en-US';
import { dateFormatter } from '@/core/localization/formatters';
import { device } from '@/platform/device';

/** 1 January 2023 was a Sunday, so that year names months and weekdays by their number. */
const YEAR = 2023;

const lengthOf = (width: LocaleWidth = 'wide') =>
  width === 'wide' ? 'long' : width === 'narrow' ? 'narrow' : 'short';

/** Months and weekdays in the device's language. AM and PM stay, because screens read such times back. */
export function getDeviceDateLocale(): Locale {
  // Some languages default to a calendar of their own, whose months don't go with our day numbers.
  const name = (date: number, options: Intl.DateTimeFormatOptions) =>
    dateFormatter(device.language(), { ...options, calendar: 'gregory', timeZone: 'UTC' }).format(date);
  return {
    ...enUS,
    localize: {
      ...enUS.localize,
      month: (month, options) => name(Date.UTC(YEAR, month), { month: lengthOf(options?.width) }),
      day: (day, options) => name(Date.UTC(YEAR, 0, 1 + day), { weekday: lengthOf(options?.width) }),
    },
  };
}
