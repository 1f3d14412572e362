import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import type { DateOptions } from '@/core/localization/formatters';
import { Localization } from '@/core/localization/Localization';
import { formatInZone } from './formatInZone';
import { type Instant, type TimeText, toInstant } from './readTime';
import { getZoneOffset, type Zone } from './zones';

// How a person reads a day or a time. A form is its own example: writeDay(day, 'Thu, Jul 4').
//
//   writeDay             a day of the calendar, in English
//   writeTranslatedDay   the same in the phone's language
//   writeInstant         what a zone's clocks show at an instant, in the phone's language
//   writeTime            the time alone: "9:05 AM"
//   writeDeadline        the same as writeInstant, and whose clocks they are, if the reader's differ
//   writeForRegion       an instant as the person's region writes it
//
// Hours of a day are written by `clockTimes.ts` ("9:30 AM - 1:00 PM"), "in 5 minutes" by `formatRelativeTime.ts`, and
// what the server and stores hold by `serverTimes.ts`.

/** Thursday, 4 July 2024. */
export const DAY_FORMS = {
  'Thursday, July 4, 2024': 'EEEE, MMMM d, yyyy',
  'Thursday, July 04, 2024': 'EEEE, MMMM dd, yyyy',
  'Thursday, July 4': 'EEEE, MMMM d',
  'Thursday, July 4th': 'EEEE, MMMM do',
  'Thursday, Jul 4': 'EEEE, MMM d',
  'Thursday, Jul 04': 'cccc, LLL dd',
  'Thu, July 4': 'iii, MMMM d',
  'Thu, July 04': 'EEE, MMMM dd',
  'Thu, Jul 4, 2024': 'EEE, MMM d, yyyy',
  'Thu, Jul 4': 'iii, MMM d',
  'July 4, 2024': 'MMMM d, yyyy',
  'July 04, 2024': 'MMMM dd, yyyy',
  'July 4': 'MMMM d',
  'Jul 4, 2024': 'LLL d, yyyy',
  'Jul 04, 2024': 'MMM dd, yyyy',
  'Jul 4': 'MMM d',
  'Jul 04': 'MMM dd',
  'July 2024': 'MMMM yyyy',
  'Jul 2024': 'MMM yyyy',
  Thursday: 'EEEE',
  Thu: 'EEE',
  July: 'MMMM',
  Jul: 'MMM',
  Q3: 'QQQ',
  '2024': 'yyyy',
  '4': 'd',
};

/** In the region's order. */
const NUMERIC_FORMS = { '07/04/2024': 'numericDate', '07/04': 'numericDay' } as const;

/** At 9:05 in the morning of that day. */
export const TIME_FORMS = {
  '9:05 AM': 'h:mm a',
  '09:05 AM': 'hh:mm a',
  '09:05': 'HH:mm',
  'Thu, Jul 4, 9:05 AM': 'EEE, MMM d, h:mm a',
  'Thursday, July 4 at 9:05 AM': "EEEE, MMMM d 'at' h:mm a",
  'Jul 04, 2024 at 9:05 AM': "MMM dd, yyyy 'at' h:mm a",
  'Jul 4 9:05 AM': 'LLL d h:mm a',
  'Jul 04, 9:05 AM': 'MMM dd, h:mm a',
  'Jul 04, 09:05 AM': 'MMM dd, hh:mm a',
  'July 4, 2024 • 9:05 AM': 'MMMM d, yyyy • h:mm a',
  '9:05 AM on Thursday, July 4': "h:mm a 'on' EEEE, MMMM d",
  '9:05 AM on July 4, 2024': "h:mm a 'on' LLLL d, yyyy",
};

const PATTERNS = { ...DAY_FORMS, ...TIME_FORMS };

export const REGION_FORMS = {
  'July 4, 2024 at 9:05 AM': {
    year: 'numeric',
    month: 'long',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    hour12: true,
  },
  'July 4, 2024': { dateStyle: 'long' },
  'Jul 4, 2024': { dateStyle: 'medium' },
  '7/4/24': { dateStyle: 'short' },
  'Jul 4': { month: 'short', day: 'numeric' },
  '9:05 AM': { hour: 'numeric', minute: '2-digit' },
} satisfies Record<string, DateOptions>;

/** One of date-fns, where a setting or an older name brings it. */
type Pattern = { pattern: string };

export type DayForm = keyof typeof DAY_FORMS | keyof typeof NUMERIC_FORMS | Pattern;
export type InstantForm = DayForm | keyof typeof TIME_FORMS;

function patternOf(form: InstantForm, region?: string | null) {
  if (typeof form === 'object') return form.pattern;
  if (form === '07/04/2024' || form === '07/04')
    return Localization(region).getValuesFromRegion()[NUMERIC_FORMS[form]];
  return PATTERNS[form];
}

/** Of a "yyyy-MM-dd" text, or of a date by its local fields. Throws for what is no day. */
export const writeDay = (day: string | Date, form: DayForm, region?: string | null) =>
  format(typeof day === 'string' ? parseISO(day) : day, patternOf(form, region));

/** Empty for what is no day. */
export const writeTranslatedDay = (day: TimeText, form: DayForm) => writeInstant(day, form, 'UTC');

/** By the device's clocks without a zone. Empty for what is no instant. */
export const writeInstant = (instant: Instant, form: InstantForm, zone: Zone) =>
  formatInZone(toInstant(instant), zone, patternOf(form));

export const writeTime = (instant: Instant, zone: Zone) => writeInstant(instant, '9:05 AM', zone);

/** Who would go by the clocks in their hand, and be hours late, reads whose clocks count: "9:05 AM, Toronto time". */
export function writeDeadline(deadline: Instant, form: InstantForm, zone: Zone, readerZone: Zone) {
  const instant = toInstant(deadline);
  const text = writeInstant(instant, form, zone);
  const isElsewhere = getZoneOffset(instant, zone) !== getZoneOffset(instant, readerZone);
  return text && isElsewhere ? `${text}, ${nameZone(zone)} time` : text;
}

/** "America/Argentina/Buenos_Aires" is "Buenos Aires". */
const nameZone = (zone: Zone) => zone?.split('/').at(-1)?.replaceAll('_', ' ');

/** By the device's clocks without a zone. Throws for what is no instant. */
export const writeForRegion = (instant: Date | number, form: keyof typeof REGION_FORMS, zone: Zone) =>
  Localization().formatDate(instant, { ...REGION_FORMS[form], timeZone: zone ?? undefined });
