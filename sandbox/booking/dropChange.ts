import { type Booking, type BookingChange, isPaid } from '../data/Booking';
import type { World } from '../data/World';
import { tellStep } from '../messages/systemMessages';
import { announceBooking } from './bookingNews';
import { holdAnew } from './holdAnew';
import { openHoldsOf, release } from './ledger';

export const answererOf = ({ by }: BookingChange) => (by === 'guest' ? 'host' : 'guest');

/** What a guest asks for reaches nobody before it is paid. */
export const openChangeOf = ({ change }: Booking) =>
  change?.isUnpaid && change.by === 'guest' ? undefined : change;

/** The booking stays as it was. Nobody hears of a change that was never asked for, or that something else ends. */
export function dropChange(
  world: World,
  booking: Booking,
  at: Date,
  ending?: 'Declined' | 'Expired' | 'Withdrawn',
): void {
  const { change } = booking;
  if (!change) return;
  delete booking.change;
  if (change.by === 'host') booking.proposalEndedAt = at;
  if (isPaid(booking)) release(world, openHoldsOf(world, booking.id, 'booking'), at);
  // The booking itself still waits for its payment, so only what the guest would have paid more is released.
  else if (change.by === 'guest' && !change.isUnpaid)
    holdAnew(world, booking, { amount: booking.price.total, at });
  announceBooking(world, booking, 'updated');
  if (!ending) return;
  const by = ending === 'Withdrawn' ? change.by : answererOf(change);
  tellStep(world, booking, { kind: `BookingEditRequest${ending}`, by, at });
}
