import type { Booking } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { World } from '../data/World';
import { enterFor } from './enterFor';
import { openHoldsOf, release } from './ledger';

/** In the order in which they came. Of a seeded booking the ledger knows nothing. */
function listHolds(world: World, { id, cardId, price }: Booking) {
  const holds = openHoldsOf(world, id, 'booking');
  return holds.length > 0 ? holds : [{ paidWith: cardId ?? '', amount: price.total }];
}

/** What each card or wallet holds for a booking that is not paid yet. */
export function heldFor(world: World, booking: Booking): Map<string, Cents> {
  const held = new Map<string, Cents>();
  for (const { paidWith, amount } of listHolds(world, booking))
    held.set(paidWith, (held.get(paidWith) ?? 0) + amount);
  return held;
}

/**
 * Before a booking is paid, its money is only held. From now on it is this amount: first on what has held it so far,
 * and the rest on what pays for more.
 */
export function holdAnew(
  world: World,
  booking: Booking,
  { amount, paidWith, at }: { amount: Cents; paidWith?: string | null; at: Date },
): void {
  const holds = listHolds(world, booking);
  release(world, openHoldsOf(world, booking.id, 'booking'), at);
  let left = amount;
  for (const { paidWith: way, amount: most } of [...holds, { paidWith, amount }]) {
    const taken = Math.min(left, most);
    enterFor(world, booking, { kind: 'hold', purpose: 'booking', amount: taken, paidWith: way, at });
    left -= taken;
  }
}
