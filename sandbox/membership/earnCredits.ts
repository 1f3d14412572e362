import { currencyOf } from '../booking/enterFor';
import { changeCredits } from '../booking/ledger';
import type { Booking } from '../data/Booking';
import { userById } from '../data/lookups';
import type { World } from '../data/World';
import { creditsEarnedBy } from '../pricing/fees';

/** Once the stay is over, for whoever is a member then. */
export function earnCredits(world: World, booking: Booking, at: Date): void {
  const guest = userById(world, booking.guestId);
  if (!guest.membership?.active) return;
  changeCredits(world, guest, {
    purpose: 'membership',
    amount: creditsEarnedBy(booking.price),
    currency: currencyOf(world, booking),
    bookingId: booking.id,
    at,
  });
}
