/*
 * Checks a guest's bookings against the ledger. `readPaid` must run before any money moves, since
 * its map supplies the part of each payment that the ledger lacks. `findMistakes` later adds the
 * ledger's entries to that and returns a sentence for each booking that doesn't add up.
 */
import { ledgerOf, openHoldsOf } from '../../sandbox/booking/ledger';
import { type Booking, BookingStatus, isPaid } from '../../sandbox/data/Booking';
import type { World } from '../../sandbox/data/World';
import { inMoney } from './sums';

const sumOf = (entries: { amount: number }[]) => entries.reduce((sum, { amount }) => sum + amount, 0);

/** The ledger begins empty, so what was paid before is remembered here. */
export const readPaid = (world: World) =>
  new Map(world.bookings.map((booking) => [booking.id, isPaid(booking) ? booking.price.total : 0]));

/**
 * Stops at the first mismatch, so a booking gives one sentence at most. The default of 0 serves
 * bookings made after `readPaid` ran.
 */
function findMistake(world: World, booking: Booking, paidBefore = 0): string | undefined {
  const { id, status, price, change } = booking;
  const moved = (kind: string) =>
    sumOf(
      ledgerOf(world).filter(
        (entry) => entry.bookingId === id && entry.purpose === 'booking' && entry.kind === kind,
      ),
    );
  // With 100 paid before, a charge of 30 and a refund of 20, this is 110, which a confirmed
  // booking's total must equal.
  const paid = paidBefore + moved('charge') - moved('refund');
  const held = sumOf(openHoldsOf(world, id, 'booking'));
  if (status === BookingStatus.Confirmed && paid !== price.total)
    return `Booking ${id} costs ${inMoney(price.total)}, and ${inMoney(paid)} was paid.`;
  const deposit = sumOf(openHoldsOf(world, id, 'deposit'));
  if (status === BookingStatus.Confirmed && deposit !== price.deposit)
    return `${inMoney(deposit)} is held as a deposit for booking ${id}, in place of ${inMoney(price.deposit)}.`;
  const isUnpaid = status === BookingStatus.Pending || status === BookingStatus.Approved;
  if (isUnpaid && paid !== 0) return `${inMoney(paid)} was charged for booking ${id}, which is not paid yet.`;
  // An open change may keep a hold on a booking that is already paid.
  if (!isUnpaid && !change && held > 0)
    return `${inMoney(held)} is still held for booking ${id}, for nothing.`;
  return undefined;
}

/** Whatever people were told: nobody pays twice, or for nothing. */
export const findMistakes = (world: World, guestId: number, paidBefore: Map<number, number>) =>
  world.bookings.flatMap((booking) =>
    booking.guestId === guestId ? (findMistake(world, booking, paidBefore.get(booking.id)) ?? []) : [],
  );
