import type { Booking } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { World } from '../data/World';
import { enterFor } from './enterFor';
import { openHoldsOf, release } from './ledger';

/** What each card or wallet holds for a booking that is not paid yet, the first one first. */
export function heldFor(world: World, { id, cardId, price }: Booking): Map<string, Cents> {
  const held = new Map<string, Cents>();
  for (const { paidWith, amount } of openHoldsOf(world, id, 'booking'))
    held.set(paidWith, (held.get(paidWith) ?? 0) + amount);
  // Of a seeded booking the ledger knows nothing.
  return held.size > 0 ? held : new Map([[cardId ?? '', price.total]]);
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
  const held = heldFor(world, booking);
  release(world, openHoldsOf(world, booking.id, 'booking'), at);
  let left = amount;
  for (const [way, most] of [...held, [paidWith, amount] as const]) {
    const taken = Math.min(left, most);
    enterFor(world, booking, { kind: 'hold', purpose: 'booking', amount: taken, paidWith: way, at });
    left -= taken;
  }
}
