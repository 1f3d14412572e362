import { max } from 'date-fns/max';
import { parseISO } from 'date-fns/parseISO';
import { startOfToday } from 'date-fns/startOfToday';
import pluralize from 'pluralize';
import { numberFormatter } from '@/core/localization/formatters';
import { BookingService } from './BookingService';
import { BookingStatuses } from './BookingStatuses';
import { type FormattedTime, getFormattedTime } from './getFormattedTime';
import { CHANGEABLE } from './statusGroups';

type GuestField = 'adult_guests' | 'children_guests' | 'infant_guests' | 'pet_guests';
type Details = Record<GuestField, number> & Record<'date' | 'from' | 'to', string>;

type Booking = Details & {
  status: number;
  /** What a pending change asks for. */
  edited_fields?: { [Field in keyof Details]?: Details[Field] | null } | null;
};

const { Completed, Cancelled, CancelledAdmin, Declined, PaymentFailed, Expired } = BookingStatuses;

/** Whether it begins like a whole number: "12 guests" does. */
const isNumber = (value: unknown) => !Number.isNaN(Number.parseInt(String(value), 10));

/** Reads bookings, and writes their times, parties and numbers as texts. */
export const HelperService = {
  isNumber,
  getFormattedTime,

  /** Whether a change waits for an answer. */
  isEditedBooking: ({ edited_fields, status }: Pick<Booking, 'edited_fields' | 'status'>) =>
    !!edited_fields && CHANGEABLE.includes(status),

  isAvailableToUpdate: (booking: Pick<Booking, 'status' | 'date' | 'to'>) =>
    ![Completed, Cancelled, CancelledAdmin, Declined, PaymentFailed, Expired].includes(booking.status) &&
    !BookingService.isExpiredBooking(booking),

  /** A booking as it will be once its pending change is accepted. A day that has passed becomes today. */
  getEditedFields(booking: Booking, addOneHour = false) {
    const edited = booking.edited_fields;
    const count = (field: GuestField) => (isNumber(edited?.[field]) ? edited?.[field] : booking[field]);
    const hour = (field: 'from' | 'to') => getFormattedTime(edited?.[field] || booking[field]).timeNumber;
    return {
      adultCount: count('adult_guests'),
      childrenCount: count('children_guests'),
      infantCount: count('infant_guests'),
      petCount: count('pet_guests'),
      startTime: hour('from'),
      endTime: hour('to') + (addOneHour ? 1 : 0),
      date: max([parseISO(edited?.date || booking.date), startOfToday()]),
    };
  },

  truncate(text?: string | null, limit = 20) {
    const whole = text ?? '';
    return whole.length <= limit ? whole : `${whole.slice(0, limit - 1)}...`;
  },

  /** "2 Adults, 1 Child", or with "and": "2 Adults and 1 Child". */
  getGuestsText(adults: number, children: number, infants: number, pets: number, joiner?: string) {
    return Object.entries({ Adult: adults, Child: children, Infant: infants, Pet: pets })
      .flatMap(([word, count]) => (count ? pluralize(word, count, true) : []))
      .join(joiner ? ` ${joiner} ` : ', ');
  },

  /** Writes decimal hours: "2 pm to 5 pm". */
  getTimeText(
    start: number,
    end: number,
    word = 'to',
    field: Exclude<keyof FormattedTime, 'timeNumber'> = 'displayTime',
    upperCase = false,
  ) {
    const write = (hours: number) => {
      const text = getFormattedTime(hours, 'timeNumber')[field];
      return upperCase ? text.toUpperCase() : text;
    };
    return `${write(start)} ${word} ${write(end)}`;
  },

  /** Writes the time from the start of the first hour to the end of the last one. */
  formatTime(from: string, to: string) {
    const first = getFormattedTime(from);
    const end = getFormattedTime(getFormattedTime(to).timeNumber + 1, 'timeNumber');
    return Number.isNaN(first.timeNumber + end.timeNumber)
      ? `${from} - ${to}`
      : `${first.displayTime} - ${end.displayTime}`;
  },

  numberWithCommas: (value: number) => numberFormatter('en-US', {}).format(value),

  /**
   * Reads the parameters of a query. For a whole address, the part before "?" becomes a name, too. Nothing is decoded.
   */
  getUrlQueryParams: (text: string): Record<string, string | undefined> =>
    Object.fromEntries([...text.matchAll(/([^?=&]+)(?:=([^&]*))?/g)].map(([, name, value]) => [name, value])),

  isAfterYesterday: (day: string) => parseISO(day) >= startOfToday(),

  /** "+1 (323) 555-0142". Empty for anything but ten digits. */
  getFormattedPhoneNumber(code: string | number, digits?: string | null) {
    const [, area, exchange, line] = /^(\d{3})(\d{3})(\d{4})$/.exec(digits ?? '') ?? [];
    return area ? `+${code} (${area}) ${exchange}-${line}` : '';
  },
};
