import type { Booking } from '../data/Booking';
import { listingById, userById } from '../data/lookups';
import type { World } from '../data/World';
import { currencyOf } from './enterFor';
import { changeCredits } from './ledger';

/** What a booking uses up besides money, apart from a pass: the guest's credits, and one use of a code. */
export function spendFor(world: World, booking: Booking): void {
  moveCreditsAndPromo(world, booking, 1, booking.createdAt);
}

/** All of it, and the hours of a pass, when the booking comes to nothing. */
export function giveBack(world: World, booking: Booking, at: Date): void {
  moveCreditsAndPromo(world, booking, -1, at);
  const guestPass = world.guestPasses.find(({ id }) => id === booking.guestPassId);
  if (guestPass) guestPass.hoursLeft += booking.passHours ?? 0;
}

function moveCreditsAndPromo(world: World, booking: Booking, uses: 1 | -1, at: Date): void {
  const { credits, cuts } = booking.price;
  const listing = listingById(world, booking.listingId);
  changeCredits(world, userById(world, booking.guestId), {
    purpose: 'booking',
    amount: -uses * credits,
    currency: currencyOf(world, booking),
    bookingId: booking.id,
    at,
  });
  const promo = listing.featuredPromo;
  if (promo && cuts.some(({ promoId }) => promoId === promo.id)) promo.timesRedeemed += uses;
}
