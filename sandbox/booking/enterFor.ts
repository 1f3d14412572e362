import type { Booking } from '../data/Booking';
import { countries } from '../data/countries';
import { listingById } from '../data/lookups';
import type { World } from '../data/World';
import { enter, type LedgerEntry } from './ledger';

type Movement = Pick<LedgerEntry, 'amount' | 'at' | 'kind' | 'purpose'> & {
  /** The booking's own card or wallet, unless it says another. */
  paidWith?: string | null;
};

export const currencyOf = (world: World, { listingId }: Pick<Booking, 'listingId'>) =>
  countries[listingById(world, listingId).address.country].currency;

/** A movement of a booking's money, between its guest and the way in which it was paid. */
export function enterFor(world: World, booking: Booking, movement: Movement): void {
  enter(world, {
    ...movement,
    paidWith: movement.paidWith ?? booking.cardId ?? '',
    currency: currencyOf(world, booking),
    userId: booking.guestId,
    bookingId: booking.id,
  });
}
