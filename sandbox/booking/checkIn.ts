import { type Context, orRefusal, refuse } from '../context';
import { BookingStatus } from '../data/Booking';
import { DAY, shifted } from '../data/time';
import { announceBooking } from './bookingNews';
import { findOwnBooking } from './findOwnBooking';

/** From a day before the stay until it ends. Asking again is no mistake: the first answer may have got lost. */
export function checkIn(bookingId: number, context: Context) {
  return orRefusal('CHECKED_IN_FAILED', () => {
    const { world } = context;
    const now = context.now();
    const { booking, side } = findOwnBooking(bookingId, context);
    if (side === 'host') refuse('Only your guest can check in.');
    if (!booking.checkedInAt) {
      if (booking.status !== BookingStatus.Confirmed) refuse("This reservation can't be checked in to.");
      if (booking.end <= now) refuse('This stay is over.');
      if (booking.start > shifted(now, DAY)) refuse('Check-in opens 24 hours before the start.');
      booking.checkedInAt = now;
      announceBooking(world, booking, 'updated');
    }
    return { status: 'CHECKED_IN_SUCCESS', message: 'You are checked in.' };
  });
}
