import { millisecondsInHour } from 'date-fns/constants';
import { getBookingStartTimeForQuery } from '@/components/utils/time/bookingConfigTimes';
import type { Zone } from '@/components/utils/time/zones';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { tellFailure } from '@/domain/payments/tellFailure';

/**
 * What was chosen on a page, in a chat or in a step that was left open may have begun since, and can't be booked any
 * more: the guest chooses another day and other hours for their party. Nor can what leaves the host fewer hours than
 * `notice`.
 */
export function withoutBegunVisit<Choice extends Partial<BookingConfig>>(
  choice: Choice,
  zone: Zone,
  notice = 0,
): Choice {
  const start = getBookingStartTimeForQuery(choice, zone);
  if (!start || Date.parse(start) >= Date.now() + notice * millisecondsInHour) return choice;
  return { ...choice, selectedDate: undefined, startTime: undefined, endTime: undefined };
}

/** Why a step leads to another day and time. */
export const tellOfBegunVisit = () => tellFailure('This time has already begun. Please choose a later one.');
