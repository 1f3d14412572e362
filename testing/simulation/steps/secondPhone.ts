/*
 * Acts as the same guest from another phone: booking, cancelling, changing, answering a host's
 * change or choosing compensation. One act is picked by dice and run inside
 * course.wishes.doElsewhere, and its requests go out through speakAsGuest instead of this phone.
 * Each act returns the end of a sentence with the outcome, or undefined where no booking fits.
 */
import { BookingStatus } from '../../../sandbox/data/Booking';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import { HOUR, shifted } from '../../../sandbox/data/time';
import type { Course } from '../Course';
import { CHANGEABLE, findOwnBookings } from './cancelling';
import { someDay, someListing } from './places';
import { speakAsGuest } from './speak';

const CARD = { payment_source_id: 'card_1_visa' };

async function book(course: Course, dice: Dice) {
  const startTime = dice.pick([10, 11, 13]);
  const place = { pool_id: someListing(dice), date: someDay(dice) };
  // Each booking lasts two hours, so a start of 11 gives 11:00 to 13:00. A start of 10 and one of
  // 11 at the same place and day overlap.
  const times = { from: `${startTime}:00`, to: `${startTime + 2}:00` };
  const outcome = await speakAsGuest(course, 'bookPool', { ...place, ...times, ...CARD, adult_guests: 2 });
  return `books ${place.pool_id} on ${place.date} at ${startTime}: ${outcome}`;
}

async function cancel(course: Course, dice: Dice) {
  // The same states that the guest's own changes are open to, so both phones can reach for one
  // booking.
  const own = findOwnBookings(course, ...CHANGEABLE);
  if (own.length === 0) return undefined;
  const { id } = dice.pick(own);
  const data = { booking_id: id, cancel_reason: 'Other' };
  return `cancels booking ${id}: ${await speakAsGuest(course, 'cancelReservation', data)}`;
}

async function change(course: Course, dice: Dice) {
  const own = findOwnBookings(course, ...CHANGEABLE);
  if (own.length === 0) return undefined;
  const { id, end, party } = dice.pick(own);
  // One thing is changed at a time, and always upwards: a party of 4 adults becomes 5, or an end
  // of 12:00 becomes 13:00.
  const wish = dice.pick([
    { adult_guests: party.adults + 1 },
    { end_datetime: shifted(end, HOUR).toISOString() },
  ]);
  const outcome = await speakAsGuest(course, 'editBooking', { booking_id: id, ...CARD, ...wish });
  return `changes booking ${id} to ${JSON.stringify(wish)}: ${outcome}`;
}

async function answer(course: Course, dice: Dice) {
  // Changes that the guest asked for themselves are left out, as those are for the host to answer.
  const asked = findOwnBookings(course, BookingStatus.Confirmed).filter(
    ({ change }) => change?.by === 'host',
  );
  if (asked.length === 0) return undefined;
  const { id } = dice.pick(asked);
  // The field serves both as the mutation to send and as the words in the log. The const assertion
  // keeps its type narrow enough for speakAsGuest.
  const field = dice.pick(['approveEditReservation', 'declineEditReservation'] as const);
  return `${field} of booking ${id}: ${await speakAsGuest(course, field, { booking_id: id })}`;
}

async function chooseRefund(course: Course, dice: Dice) {
  // Only cancellations whose compensation is still open, so a choice made before isn't made again.
  const open = findOwnBookings(course, BookingStatus.Cancelled).filter(
    ({ cancellation }) => cancellation?.compensation === 'NotSelected',
  );
  if (open.length === 0) return undefined;
  const { id } = dice.pick(open);
  const compensation = dice.pick(['Credits110', 'FullRefund']);
  const data = { bookingHostCancellationId: id, compensation };
  return `chooses ${compensation} for ${id}: ${await speakAsGuest(course, 'selectHostCancellationCompensation', data)}`;
}

/** The same guest, on a phone of which this one knows nothing. */
export async function actOnSecondPhone(course: Course, dice: Dice) {
  const act = dice.pick([answer, book, cancel, change, chooseRefund]);
  const happened = await course.wishes.doElsewhere(() => act(course, dice));
  // Passes undefined on where the act had nothing to work with, so that no half sentence is
  // logged.
  return happened && `guest, on another phone, ${happened}`;
}
