import type { Booking } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { World } from '../data/World';
import { enterFor } from './enterFor';
import { openHoldsOf, release } from './ledger';

/**
 * Before a booking is paid, its money is only held. From now on it is this amount: first on what has held it so far,
 * and the rest on what pays for more.
 */
export function holdAnew(
  world: World,
  booking: Booking,
  { amount, paidWith, at }: { amount: Cents; paidWith?: string | null; at: Date },
): void {
  const held = openHoldsOf(world, booking.id, 'booking');
  release(world, held, at);
  // Of a seeded booking the ledger knows nothing.
  const own = { amount: booking.price.total, paidWith: booking.cardId };
  let left = amount;
  for (const part of [...(held.length > 0 ? held : [own]), { amount, paidWith }]) {
    const taken = Math.min(left, part.amount);
    enterFor(world, booking, {
      kind: 'hold',
      purpose: 'booking',
      amount: taken,
      paidWith: part.paidWith,
      at,
    });
    left -= taken;
  }
}
