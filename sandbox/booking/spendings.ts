import type { Booking } from '../data/Booking';
import type { Cents } from '../data/countries';
import { listingById, userById } from '../data/lookups';
import type { World } from '../data/World';
import { codesOf } from '../marketing/promoCodes';
import { currencyOf } from './enterFor';
import { changeCredits } from './ledger';

/** What a booking uses up besides money, apart from a pass: the guest's credits, and one use of a code. */
export function spendFor(world: World, booking: Booking): void {
  moveCredits(world, booking, -booking.price.credits, booking.createdAt);
  countPromo(world, booking, 1);
}

/** All of it, and the hours of a pass, when the booking comes to nothing. */
export function giveBack(world: World, booking: Booking, at: Date): void {
  moveCredits(world, booking, booking.price.credits, at);
  giveBackUses(world, booking);
}

/** The hours of a pass, and the use of a code. */
export function giveBackUses(world: World, booking: Booking): void {
  countPromo(world, booking, -1);
  const guestPass = world.guestPasses.find(({ id }) => id === booking.guestPassId);
  if (guestPass) guestPass.hoursLeft += booking.passHours ?? 0;
}

export function moveCredits(world: World, booking: Booking, amount: Cents, at: Date): void {
  changeCredits(world, userById(world, booking.guestId), {
    purpose: 'booking',
    amount,
    currency: currencyOf(world, booking),
    bookingId: booking.id,
    at,
  });
}

function countPromo(world: World, { listingId, price }: Booking, uses: 1 | -1): void {
  for (const promo of codesOf(world, listingById(world, listingId)))
    if (price.cuts.some(({ promoId }) => promoId === promo.id)) promo.timesRedeemed += uses;
}
