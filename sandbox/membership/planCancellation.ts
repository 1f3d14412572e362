import { type Booking, BookingStatus, isPaid } from '../data/Booking';
import type { Cents } from '../data/countries';
import { bookingsOfGuest, listingById, userById } from '../data/lookups';
import type { World } from '../data/World';
import { creditsEarnedBy } from '../pricing/fees';
import { isOnLaterDay, isOver, type Premium } from './Premium';

const sum = (amounts: Cents[]): Cents => amounts.reduce((total, amount) => total + amount, 0);

/** Bookings without a service fee for after the end of what is paid. */
export function visitsAfterEnd(world: World, premium: Premium): Booking[] {
  // Who could not pay for the membership could not pay for these either, and is to get out of it.
  if (premium.status === 'PAYMENT_FAILED') return [];
  return bookingsOfGuest(world, premium.userId).filter(
    ({ status, start, price, listingId }) =>
      (status === BookingStatus.Confirmed || status === BookingStatus.Pending) &&
      isOnLaterDay(listingById(world, listingId), start, premium) &&
      price.waivedFee > 0,
  );
}

/** What a guest is told before cancelling, and what then happens. */
export function planCancellation(world: World, premium: Premium) {
  const visits = bookingsOfGuest(world, premium.userId).filter(
    (booking) => isPaid(booking) && !booking.refund && booking.price.waivedFee > 0,
  );
  const { memberCredit } = userById(world, premium.userId);
  return {
    creditsLost: isOver(premium) ? 0 : memberCredit,
    fees: isOver(premium) ? 0 : sum(visitsAfterEnd(world, premium).map(({ price }) => price.waivedFee)),
    totalFeesSaved: sum(visits.map(({ price }) => price.waivedFee)),
    totalCreditsEarned: sum(
      visits
        .filter(({ status }) => status === BookingStatus.Completed)
        .map(({ price }) => creditsEarnedBy(price)),
    ),
    totalPremiumBookings: visits.length,
  };
}
