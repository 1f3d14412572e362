import { ledgerOf, openHoldsOf } from '../../../sandbox/booking/ledger';
import { BookingStatus } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import type { World } from '../../../sandbox/data/World';
import { inMoney } from '../sums';
import type { Truth } from '../Wish';

export interface Price {
  /** Below 0 where money comes back. */
  charges: number;
  deposit: number;
}

export const namePrice = ({ charges, deposit }: Price) =>
  `${inMoney(Math.max(0, charges))}${deposit > 0 ? `, and a deposit of ${inMoney(deposit)}` : ''}`;

const sumOf = (entries: { amount: number }[]) => entries.reduce((sum, { amount }) => sum + amount, 0);

/** What has been taken from the guest for a booking, or is held for it. */
function readTaken(world: World, id: number): Price {
  const entries = ledgerOf(world).filter(
    ({ bookingId, purpose }) => bookingId === id && purpose === 'booking',
  );
  const { status, price } = bookingById(world, id);
  // What is held for a request from before the course stands in its price alone.
  const isOlder = entries.length === 0 && status === BookingStatus.Pending;
  return {
    charges: isOlder
      ? price.total
      : sumOf(entries.filter(({ kind }) => kind === 'charge')) + sumOf(openHoldsOf(world, id, 'booking')),
    deposit: sumOf(openHoldsOf(world, id, 'deposit')),
  };
}

/** Tells, right after a press, what it has taken and whether `isDone`. */
export function watchPress(world: World, bookingId: number, isDone: () => boolean) {
  const before = readTaken(world, bookingId);
  return (): (() => Truth) => {
    const after = readTaken(world, bookingId);
    const sums = namePrice({
      charges: after.charges - before.charges,
      deposit: after.deposit - before.deposit,
    });
    const was = isDone();
    // Something later may undo it, or do it after all: then either is true.
    return () => ({ isDone: isDone() === was ? was : undefined, sums });
  };
}
