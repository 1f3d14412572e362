import type { Booking } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { World } from '../data/World';
import { enterFor } from './enterFor';
import { ledgerOf } from './ledger';
import type { RefundPlan } from './planRefund';
import { moveCredits } from './spendings';

/**
 * What each card or wallet has paid of a booking's price, its own first, before all of it was refunded. That one paid
 * whatever the ledger does not know of: it begins empty, with seeded bookings that were paid before.
 */
export function paymentsOf(world: World, { id, cardId, price, refund }: Booking): Map<string, Cents> {
  const own = cardId ?? '';
  const paid = new Map([[own, price.total]]);
  const add = (way: string, amount: Cents) => paid.set(way, (paid.get(way) ?? 0) + amount);
  for (const { bookingId, purpose, kind, amount, paidWith } of ledgerOf(world).slice(
    0,
    refund?.ledgerLength,
  )) {
    if (bookingId !== id || purpose !== 'booking' || paidWith === own) continue;
    const moved = { charge: amount, refund: -amount, credit: 0, hold: 0, release: 0 }[kind];
    add(paidWith, moved);
    add(own, -moved);
  }
  return paid;
}

/** What the ledger knows of that went back since a booking was called off, or its stay refunded. */
export const givenBackFor = (world: World, { id, cancellation, refund }: Booking) => {
  const since = cancellation?.at ?? refund?.at;
  return ledgerOf(world).filter(
    ({ bookingId, kind, at }) => bookingId === id && kind === 'refund' && since && at >= since,
  );
};

/**
 * All that the guest has had back of a booking and its lifeguard. Once it is called off, what a change had made cheaper
 * before is no part of that.
 */
export function refundedSoFar(world: World, { id, cancellation, refund }: Booking) {
  const entries = ledgerOf(world).slice(cancellation?.ledgerLength);
  const sumOf = (wanted: 'credit' | 'refund') =>
    entries
      .filter(
        ({ bookingId, purpose, kind, amount }) =>
          bookingId === id &&
          (purpose === 'booking' || purpose === 'service') &&
          kind === wanted &&
          amount > 0,
      )
      .reduce((sum, { amount }) => sum + amount, 0);
  // Of a seeded booking the ledger knows nothing.
  return {
    money: Math.max(sumOf('refund'), refund?.money ?? 0),
    credits: Math.max(sumOf('credit'), refund?.credits ?? 0),
  };
}

/** Goes back the way it came, the latest first: no card gets more than it paid. Ask while the old price stands. */
export function refund(world: World, booking: Booking, amount: Cents, at: Date): void {
  let left = amount;
  for (const [paidWith, paid] of [...paymentsOf(world, booking)].reverse()) {
    const part = Math.min(left, paid);
    enterFor(world, booking, { kind: 'refund', purpose: 'booking', amount: part, paidWith, at });
    left -= part;
  }
}

/** All that there is to give back of a booking. It happens once; one that is forfeited can still be refunded. */
export function payRefund(
  world: World,
  booking: Booking,
  { money, credits, isForfeited }: RefundPlan,
  at: Date,
): void {
  const ledgerLength = ledgerOf(world).length;
  refund(world, booking, money, at);
  moveCredits(world, booking, credits, at);
  if (!isForfeited) booking.refund = { at, money, credits, ledgerLength };
}
