import { isInquiry } from '../data/Booking';
import type { Listing } from '../data/Listing';
import type { World } from '../data/World';

/** Before a host changes them: who has booked keeps the prices and discounts of then, also for a change. */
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
