import type { GuestPass, PaidMonth } from '../data/Pass';
import type { World } from '../data/World';
import { prepaidFor } from './trialPass';

/** The months that were paid for, latest first. One that was refunded is there until there is another. */
export const monthsPaid = (guestPass: GuestPass): PaidMonth[] =>
  [guestPass, ...guestPass.pastMonths.filter(({ cancellation }) => !cancellation?.isRefunded)].filter(
    ({ paid, creditsUsed, trialBookingId }) => paid + creditsUsed > 0 || trialBookingId,
  );

/** What the visit has cost with which a pass began, and the rest of its first month. */
export function splitMonth(world: World, { paid, creditsUsed, start, trialBookingId }: PaidMonth) {
  const visit = world.bookings.find(({ id }) => id === trialBookingId);
  const rest = paid + creditsUsed;
  return {
    activationCharge: rest > 0 ? { amount: rest / 100, date: start } : null,
    upsoldCharge: visit
      ? { amount: prepaidFor(world, { trialBookingId }) / 100, bookingId: visit.id, date: visit.createdAt }
      : null,
  };
}

/** The same months as records of their own, so that a client that keeps records by their ids tells them apart. */
export const monthRecords = (world: World, guestPass: GuestPass) =>
  monthsPaid(guestPass).map((month, index, { length }) => ({
    ...guestPass,
    ...month,
    // Each was paid for, also if the next one waits.
    waitsSince: undefined,
    id: `${guestPass.id}-${length - index}`,
    state: month.cancellation ? 'CANCELED' : 'PAID',
    monthPrice: month.paid + month.creditsUsed + prepaidFor(world, month),
  }));
