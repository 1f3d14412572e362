/*
 * Turns a guest's pass and a booking into the title and description shown on one booking screen,
 * worded for the guest or for the host. The templates are looked up by screen and side, then
 * filled with the hours left after this booking, the end date, the guest limit and the valid days.
 * A pass that is nearly used up gets a fixed title instead.
 */
import { format } from 'date-fns/format';
import { interpolate } from 'korvane';
import { GuestPassAutoRenewState, GuestPassState } from '@/core/enums/passes';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { BookingPass } from './BookingPass';
import {
  BOOKING_MEMBERSHIP_TEXTS,
  type BookingMembershipScreen,
  LAST_HOURS_TITLES,
} from './bookingMembershipTexts';

type Booking = Pick<BookingConfig, 'startTime' | 'endTime'>;

function getRemainingHours({ hoursLeft }: BookingPass, { startTime, endTime }: Booking) {
  // Times count in hours: 5 hours left and a booking from 9 to 11.5 leave 2.5. Without both times
  // nothing is taken off.
  const booked = startTime && endTime ? endTime - startTime : 0;
  // A pass may hold a third of an hour.
  return Math.max(0, Math.round(((hoursLeft ?? 0) - booked) * 100) / 100);
}

/** Without a word about it, a pass goes on. */
const isEnding = ({ state, autoRenewState }: BookingPass) =>
  state === GuestPassState.CANCELED || autoRenewState === GuestPassAutoRenewState.DISABLED;

/** What a pass means for a booking, as its guest or the host reads it. */
export function getBookingMembershipWords(
  guestPass: BookingPass,
  bookingConfig: Booking,
  screen: BookingMembershipScreen,
  side: 'guest' | 'host',
) {
  const { pass, maxGuestCount, end } = guestPass;
  const { title, description, validDaysDescription } = BOOKING_MEMBERSHIP_TEXTS[screen][side];
  const remainingHours = getRemainingHours(guestPass, bookingConfig);
  // Exactly 1 hour left still gets the ordinary title, 0.99 does not.
  const runsOut = screen === 'date-time' && remainingHours < 1;
  const isLimitedInDays = pass?.enabledForWeekends === false || pass?.enabledForHolidays === false;

  // Throws on an end that is no valid date, and writes the day in the device's time zone.
  const fill = (text: string) =>
    interpolate(text, {
      remainingHours,
      renews: isEnding(guestPass) ? 'Expires' : 'Renews',
      end: format(new Date(end), 'MMMM d, yyyy'),
      maxGuests: maxGuestCount ?? pass?.maxGuests ?? 0,
      weekends: pass?.enabledForWeekends ? 'any day' : 'Monday through Friday',
      holidays: pass?.enabledForHolidays ? '' : ' except holidays',
    });

  return {
    title: runsOut ? LAST_HOURS_TITLES[side] : fill(title),
    description: fill((!runsOut && isLimitedInDays && validDaysDescription) || description),
  };
}
