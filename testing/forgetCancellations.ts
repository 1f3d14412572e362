import type { World } from '../sandbox/data/World';

/** For who counts a guest's money: no refund of an earlier visit comes by itself meanwhile. */
export function forgetCancellations({ bookings }: World) {
  for (const booking of bookings) booking.cancellation = null;
}
