/*
 * Changes the bookings directly in the sandbox's world, with no request, and dates them by the
 * sandbox's clock.
 */
import { BookingStatus } from '../../sandbox/data/Booking';
import { bookingsOfHost, demoUser } from '../../sandbox/data/lookups';
import { HOUR, shifted } from '../../sandbox/data/time';
import type { User } from '../../sandbox/data/User';
import type { Sandbox } from '../../sandbox/startSandbox';

/** Lets the host's day begin with nothing ahead but the requests of this guest. */
export function clearDiary({ marketplace: { world, now: clock } }: Sandbox, requestsOf?: User) {
  for (const booking of bookingsOfHost(world, demoUser(world, 'host').id)) {
    // Without a guest the id is undefined, so pending requests are cancelled too.
    if (booking.guestId === requestsOf?.id && booking.status === BookingStatus.Pending) continue;
    booking.status = BookingStatus.Cancelled;
    // From 900 to 898 hours ago: two hours, long past.
    booking.start = shifted(clock(), -900 * HOUR);
    booking.end = shifted(clock(), -898 * HOUR);
  }
}
