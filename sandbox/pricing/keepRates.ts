import { isInquiry } from '../data/Booking';
import type { Listing } from '../data/Listing';
import type { World } from '../data/World';

/** Call it before a host changes prices or discounts: whoever has booked keeps the present ones, also for changes. */
export function keepRates(world: World, { id, pricing, dayDiscounts, dayPrices, promotions }: Listing): void {
  for (const booking of world.bookings) {
    if (booking.listingId !== id || isInquiry(booking)) continue;
    booking.formerRates ??= {
      pricing,
      dayDiscounts: { ...dayDiscounts },
      dayPrices,
      promotions: { ...promotions },
    };
  }
}
