import { findOwnBooking } from '../booking/findOwnBooking';
import type { Context, Resolvers } from '../context';
import type { Booking } from '../data/Booking';
import { hasJoined } from './bookingInvites';

/** To read, for whoever came along as well. What changes a booking goes through `findOwnBooking`. */
export function findReadableBooking(id: number, context: Context): Booking {
  const { world, viewer } = context;
  const booking = world.bookings.find((each) => each.id === id);
  return booking && hasJoined(world, booking, viewer?.id) ? booking : findOwnBooking(id, context).booking;
}

/**
 * What is between the guest and the host, such as money and the words of a cancellation. A guest who came along is told
 * nothing of it.
 */
export const hiddenFromJoined = (
  fields: Resolvers[string],
  instead: false | 0 | null = null,
): Resolvers[string] =>
  Object.fromEntries(
    Object.entries(fields).map(([name, resolve]) => [
      name,
      (booking: Booking, args: unknown, context: Context) =>
        hasJoined(context.world, booking, context.viewer?.id) ? instead : resolve(booking, args, context),
    ]),
  );
