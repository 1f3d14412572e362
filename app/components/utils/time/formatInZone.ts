import { millisecondsInMinute } from 'date-fns/constants';
import { format } from 'date-fns/format';
import type { Locale, LocaleWidth } from 'date-fns/locale';
import { enUS } from 'date-fns/locale/en-US';
import { cached } from '@/core/localization/formatters';
import { device } from '@/platform/device';
import { WallClock } from './WallClock';
import { getZoneOffset, type Zone } from './zones';

/**
 * An instant as a zone's clocks show it. Empty where the instant or the zone can't be read. Screens and topics take
 * `writeTime.ts` and `serverTimes.ts`, which are made from this.
 */
export function formatInZone(instant: number, zone: Zone, pattern: string): string {
  const offset = getZoneOffset(instant, zone);
  if (Number.isNaN(instant + offset)) return '';
  return format(instant + offset, pattern, {
    in: (reading) => new WallClock(reading, offset / millisecondsInMinute),
    locale: getDeviceDateLocale(),
  });
}

/** 1 January 2023 was a Sunday, so that year names months and weekdays by their number. */
const YEAR = 2023;

/** Those that have our months, whatever they count the years from. Android writes "gregorian". */
const CALENDARS = ['gregory', 'gregorian', 'iso8601', 'buddhist', 'japanese', 'roc'];

const lengthOf = (width: LocaleWidth = 'wide') =>
  width === 'wide' ? 'long' : width === 'narrow' ? 'narrow' : 'short';

/**
 * Some languages default to a calendar whose months don't go with our day numbers, and Android keeps to it
 * whatever it is asked for. Their names are English then.
 */
const namer = cached((language, options: Intl.DateTimeFormatOptions) => {
  const inLanguage = new Intl.DateTimeFormat(language, { ...options, calendar: 'gregory', timeZone: 'UTC' });
  return CALENDARS.includes(inLanguage.resolvedOptions().calendar)
    ? inLanguage
    : new Intl.DateTimeFormat('en-US', { ...options, timeZone: 'UTC' });
});

/** Months and weekdays in the device's language. AM and PM stay, because screens read such times back. */
function getDeviceDateLocale(): Locale {
  const name = (date: number, options: Intl.DateTimeFormatOptions) =>
    namer(device.language(), options).format(date);
  return {
    ...enUS,
    localize: {
      ...enUS.localize,
      month: (month, options) => name(Date.UTC(YEAR, month), { month: lengthOf(options?.width) }),
      day: (day, options) => name(Date.UTC(YEAR, 0, 1 + day), { weekday: lengthOf(options?.width) }),
    },
  };
}
