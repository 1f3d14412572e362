import type { GuestPass, PaidMonth } from '../data/Pass';
import type { World } from '../data/World';

/** The months that were paid for, latest first. What was given back is no part of it. */
export const monthsPaid = (guestPass: GuestPass): PaidMonth[] =>
  [guestPass, ...guestPass.pastMonths].filter(({ paid, creditsUsed }) => paid + creditsUsed > 0);

/** What the visit has cost with which a pass began, and the rest of its first month. */
export function splitMonth({ bookings }: World, { paid, creditsUsed, start, trialBookingId }: PaidMonth) {
  const visit = bookings.find(({ id }) => id === trialBookingId);
  const rest = paid + creditsUsed - (visit?.price.total ?? 0);
  return {
    activationCharge: rest > 0 ? { amount: rest / 100, date: start } : null,
    upsoldCharge: visit
      ? { amount: visit.price.total / 100, bookingId: visit.id, date: visit.createdAt }
      : null,
  };
}

/** The same months as records of their own, so that a client that keeps records by their ids tells them apart. */
export const monthRecords = (guestPass: GuestPass) =>
  monthsPaid(guestPass).map((month, index, { length }) => ({
    ...guestPass,
    ...month,
    id: `${guestPass.id}-${length - index}`,
    state: month.cancellation ? 'CANCELED' : 'PAID',
    monthPrice: month.paid + month.creditsUsed,
  }));
