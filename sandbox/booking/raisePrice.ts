import { type Booking, type BookingPrice, isPaid } from '../data/Booking';
import type { World } from '../data/World';
import { enterFor } from './enterFor';

/** What was taken off a booking is due after all. Whatever is then refunded or changed goes by its new price. */
export function raisePrice(
  world: World,
  booking: Booking,
  price: BookingPrice,
  payment: { paidWith: string | null; at: Date },
): void {
  const kind = isPaid(booking) ? 'charge' : 'hold';
  enterFor(world, booking, {
    kind,
    purpose: 'booking',
    amount: price.total - booking.price.total,
    ...payment,
  });
  booking.price = price;
}
