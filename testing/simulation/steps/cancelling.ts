/*
 * A guest opens one of their upcoming bookings, calls it off and picks how to be paid back.
 * Opening stores the booking's id in course.page, and the two later steps act only on the booking
 * named there, so they give undefined until one has been opened. Both hand course.ask a press
 * along with readTruth, which reads the world, and look, which reads the phone again.
 */
import { ledgerOf } from '../../../sandbox/booking/ledger';
import { type Booking, BookingStatus } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import type { World } from '../../../sandbox/data/World';
import type { Course } from '../Course';
import { inRefund } from '../sums';
import type { Truth } from '../Wish';
import type { Steps } from './Step';

const { Approved, Cancelled, Confirmed, Pending } = BookingStatus;

/** It can still be changed, and called off. */
export const CHANGEABLE = [Approved, Confirmed, Pending];

/**
 * Upcoming means a start strictly after now, so a booking drops out of the result the moment it
 * begins, even while course.page still names it.
 */
export const findOwnBookings = ({ world, guest }: Course, ...statuses: number[]) =>
  world.bookings.filter(
    ({ guestId, status, start }) =>
      guestId === guest.id && statuses.includes(status) && start.getTime() > Date.now(),
  );

/** What the cancellation gave back, without refunds from before it. */
function refundOf(world: World, { id, cancellation }: Booking) {
  // The slice starts at the ledger length kept with the cancellation. Without a cancellation it
  // would take in the whole ledger, so the caller checks the status first. Refunds of 30 and 20
  // with no credit give inRefund(50, 0).
  const sumOf = (kind: string) =>
    ledgerOf(world)
      .slice(cancellation?.ledgerLength)
      .filter(
        (entry) =>
          entry.bookingId === id && entry.purpose === 'booking' && entry.kind === kind && entry.amount > 0,
      )
      .reduce((sum, { amount }) => sum + amount, 0);
  return inRefund(sumOf('refund'), sumOf('credit'));
}

function readCancellation(world: World, { id }: Booking): Truth {
  const booking = bookingById(world, id);
  if (booking.status !== Cancelled) return { isDone: false };
  // True only if the guest cancelled. If someone else did, the result is undefined, because this
  // press can then be neither confirmed nor denied.
  return { isDone: booking.cancellation?.by === 'guest' || undefined, sums: refundOf(world, booking) };
}

async function openPage(course: Course, booking: Booking) {
  const status = await course.phone.openBooking(booking.id);
  // A page that did not open clears the old id, so that no later step acts on a booking that is no
  // longer in view.
  course.page = status === undefined ? {} : { bookingId: booking.id };
}

function openedBooking(course: Course, ...statuses: number[]) {
  return findOwnBookings(course, ...statuses).find(({ id }) => id === course.page.bookingId);
}

async function lookAt(course: Course, dice: Dice, ...statuses: number[]) {
  const own = findOwnBookings(course, ...statuses);
  if (own.length === 0) return undefined;
  const booking = dice.pick(own);
  await openPage(course, booking);
  return `guest opens booking ${booking.id}`;
}

export const cancellingSteps: Steps = {
  'open a booking': {
    weight: 3,
    // Cancelled ones are offered too, since choosing a refund starts from an opened booking that
    // is already cancelled.
    take: (course, dice) => lookAt(course, dice, ...CHANGEABLE, Cancelled),
  },
  'call it off': {
    weight: 4,
    async take(course, dice) {
      const booking = openedBooking(course, ...CHANGEABLE, Cancelled);
      if (!booking) return undefined;
      const method = dice.pick(['cash', 'credits'] as const);
      const { world } = course;
      const name = `cancel ${booking.id}`;
      const readTruth = () => readCancellation(world, booking);
      const look = async () =>
        (await course.phone.openBooking(booking.id)) === Cancelled ? 'it is done' : 'it failed';
      await course.ask({ name, readTruth, look }, () => course.phone.callOff(method));
      return `guest calls booking ${booking.id} off, for ${method}`;
    },
  },
  'choose a refund': {
    weight: 3,
    async take(course, dice) {
      const booking = openedBooking(course, Cancelled);
      // A missing booking or cancellation also differs from 'NotSelected', so this one test covers
      // those cases and a choice already made.
      if (booking?.cancellation?.compensation !== 'NotSelected') return undefined;
      const choice = dice.pick(['Credits110', 'FullRefund'] as const);
      const readTruth = () => ({ isDone: booking.cancellation?.compensation === choice });
      const name = `have ${booking.id} back as ${choice}`;
      const look = async () =>
        (await course.phone.readChoice(booking.id)) === choice ? 'it is done' : 'it failed';
      await course.ask({ name, readTruth, look }, () => course.phone.chooseRefund(choice));
      return `guest chooses ${choice} for booking ${booking.id}`;
    },
  },
};
