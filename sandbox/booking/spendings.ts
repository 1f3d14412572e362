import type { Booking } from '../data/Booking';
import type { Cents } from '../data/countries';
import { listingById, userById } from '../data/lookups';
import type { GuestPass } from '../data/Pass';
import type { World } from '../data/World';
import { codesOf } from '../marketing/promoCodes';
import { hostPassById } from '../passes/heldPasses';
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

const passOf = (world: World, booking: Booking) =>
  world.guestPasses.find(({ id }) => id === booking.guestPassId);

/** What is left of a month that was over when the guest bought the pass again is gone. */
const isOfFormerMonth = ({ end }: Booking, { createdAt, hasTakenOver }: GuestPass) =>
  end <= createdAt && !hasTakenOver;

/** What the guest has paid for so many hours of a visit, if nobody could use them any more when they came back now. */
export function paidForLostHours(
  world: World,
  booking: Booking,
  now: Date,
  hours = booking.passHours ?? 0,
): Cents {
  const guestPass = passOf(world, booking);
  if (!guestPass) return 0;
  const isOver = guestPass.end <= now && guestPass.state !== 'RENEWAL_FAILED';
  if (!isOver && !isOfFormerMonth(booking, guestPass)) return 0;
  const { start } = booking;
  const months = [guestPass, ...guestPass.pastMonths];
  const month = months.find((each) => each.start <= start && start < each.end) ?? guestPass;
  if (month.cancellation?.isRefunded) return 0;
  const { hoursPerMonth } = hostPassById(world, month.passId);
  return Math.round(((month.paid + month.creditsUsed) / hoursPerMonth) * hours);
}

/** From now on it takes so many of its guest's pass. Gives how many went back. */
export function takePassHours(world: World, booking: Booking, hours = 0): number {
  const guestPass = passOf(world, booking);
  if (!guestPass) return 0;
  const back = isOfFormerMonth(booking, guestPass) ? 0 : (booking.passHours ?? 0) - hours;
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
