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

/** The hours of a pass, and the use of a code. */
export function giveBackUses(world: World, booking: Booking): void {
  countPromo(world, booking, -1);
  booking.passHoursBack = takePassHours(world, booking, 0);
}

/** From now on it takes so many of its guest's pass. Gives how many went back. */
export function takePassHours(world: World, booking: Booking, hours = 0): number {
  const guestPass = world.guestPasses.find(({ id }) => id === booking.guestPassId);
  if (!guestPass) return 0;
  const { createdAt, hasTakenOver } = guestPass;
  // What is left of a month that was over when the guest bought the pass again is gone.
  const isLost = booking.end <= createdAt && !hasTakenOver;
  const back = isLost ? 0 : (booking.passHours ?? 0) - hours;
  guestPass.hoursLeft += back;
  booking.passHours = hours;
  return back;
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
